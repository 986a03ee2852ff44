#pragma once
#include "BaseballSeason.h"

// Baseball's averages, leaders and what a club lacks, computed from the players' figures as they stand.
namespace BaseballStatsEngine {

// The league's, which a player's worth is measured by.
double GetAverageRuns9Average(const BaseballSeason& season);
double GetAverageRunsPerOut(const BaseballSeason& season);

// A club's. Means are over who has the figure at all.
double GetTeamCareerBattingAverageAverage(const BaseballTeam& team);
double GetTeamSeasonBattingAverageAverage(const BaseballTeam& team);
double GetSeasonOps(const BaseballTeam& team);
double GetLineupSeasonOps(const BaseballTeam& team);
double GetAverageEra(const BaseballTeam::PitcherList& pitchers);       // this season's

// Who has played enough to lead the league: three at-bats, or half an inning, a day.
bool IsEligible(const BaseballSeason& season, const BaseballBatter& batter);
bool IsEligible(const BaseballSeason& season, const BaseballPitcher& pitcher);
BaseballTeam::BatterList GetListEligibleBatters(const BaseballSeason& season);
BaseballTeam::PitcherList GetListEligiblePitchers(const BaseballSeason& season);

// The first with the highest, or the lowest, value; none among nobody.
template <class List, class Value> typename List::value_type GetBest(const List& players, const Value& value) {
    const auto best = std::ranges::max_element(players, {}, [&](auto& player) { return value(*player); });
    return best == players.end() ? nullptr : *best;
}

// Whom the league's votes are about, the best first, each with his club. A short season asks for half as much.
using TeamAndPlayer = std::pair<std::shared_ptr<SportsTeam>, std::shared_ptr<SportsPlayer>>;
using TeamsAndPlayers = std::vector<TeamAndPlayer>;
int ShareOfSeason(const BaseballSeason& season, int games);
TeamsAndPlayers GetAllStarBatters(const BaseballSeason& season, bool forYoungPlayers);
TeamsAndPlayers GetAllStarPitchers(const BaseballSeason& season, bool forYoungPlayers);
BaseballTeam::BatterList GetBatterMvpCandidates(const BaseballSeason& season);              // who comes next
BaseballTeam::PitcherList GetPitcherMvpCandidates(const BaseballSeason& season);
BaseballTeam::PlayerList GetTripleCrowns(const BaseballSeason& season);                     // average, RBI, home runs, ERA, wins, strikeouts; nobody in a place without anybody

template <class List, class Value> List SortByBest(List players, const Value& value) {
    std::ranges::stable_sort(players, std::greater(), [&](auto& player) { return value(*player); });
    return players;
}
template <class List> List Best(List players, std::size_t count) {
    players.resize(std::min(players.size(), count));
    return players;
}

// Whose careers are nearest to his, the nearest first. Nobody is compared who has hardly played.
BaseballTeam::PlayerList GetListSimilarPlayers(const BaseballSeason& season, const BaseballPlayer& player, std::size_t count);

// What a club needs most. Its figures are read as they are, its fielders by a coach: the less he can (up to 100), the further off he is, to the good or the bad.
enum AdviceImportance : int { Optimization, Low, High };
enum AdviceType : int { Avg, Era, Ops, Coaching, Bullpen };
AdviceImportance GetBattingTeamLevel(const BaseballTeam& team);
AdviceImportance GetPitchingTeamLevel(const BaseballTeam& team);
AdviceImportance GetBullpenTeamLevel(const BaseballTeam& team);
AdviceImportance GetOpsTeamLevel(const BaseballTeam& team);
AdviceImportance GetDefenseTeamLevel(const BaseballTeam& team, int coachSkill, bool isPositive);
AdviceImportance GetPlatoonAdviceLevel(const BaseballTeam& team, const BaseballPitcher& pitcher);      // High when hardly anybody sees him well
AdviceType GetAdviceType(const BaseballTeam& team, bool doesCoaching);

}

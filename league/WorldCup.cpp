/*
 * Runs a cup from its group days through two knockout rounds to the champion, while the sport's
 * subclass supplies teams, days and matches. After StartCup the caller alternates
 * GenerateCurrentDayGames and StartNextStep. CurrentStep and CurrentChampionshipDay decide which
 * day is played, and ListTeamStats gathers the results from which the next round is drawn.
 */
#include "WorldCup.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "Season.h"
#include "SharedList.h"
#include "SportsTeam.h"

SAVED(WorldCup, CurrentStep, CurrentChampionshipDay, CoachedContinentIdByPlayer, ListTeamStats, ListFirstRoundPlayoffs, ListFinalePlayoffs,
      ChampionTeamId, HasStarted)

// A region likes a coach of its own style, one of them a coach who keeps winning, and the country a champion of the world.
std::vector<int> WorldCup::GetListInterestedTeamsForCoach(const SportsTeam& coachTeam) const {
    constexpr int WHO_LIKES_WINNERS = 2;
    std::vector<int> interested;
    if (coachTeam.hasAward(SportsTeam::AWARD_WORLD_CUP)) interested.push_back(US_CONTINENT_ID);
    if (coachTeam.GetAwardsCount(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION) > 1) interested.push_back(WHO_LIKES_WINNERS);
    // Limited to 0 to 4, so a style can't stand for the league's own country.
    const int alike = std::clamp(coachTeam.CoachingStyle, 0, US_CONTINENT_ID - 1);
    // Style 2 with two titles would otherwise enter region 2 twice.
    if (std::ranges::count(interested, alike) == 0) interested.push_back(alike);
    return interested;
}

// Anything outside 0 to 5 becomes -1, which means that the user coaches nobody.
void WorldCup::AcceptToCoachTeam(int index) { CoachedContinentIdByPlayer = index >= 0 && index <= US_CONTINENT_ID ? index : -1; }

std::shared_ptr<SportsTeam> WorldCup::GetCoachTeam() const {
    const auto teams = GetListTeams();
    return CoachedContinentIdByPlayer < 0 || CoachedContinentIdByPlayer >= int(teams.size()) ? nullptr : teams[CoachedContinentIdByPlayer];
}

bool WorldCup::IsFromHome(const SportsPlayer& player) const {
    // Players of the league's own country carry -1, not 5. An uncoached cup has -1 as well, so
    // CanPlayForCoach must ask for the team first.
    return player.ContinentId == (CoachedContinentIdByPlayer == US_CONTINENT_ID ? -1 : CoachedContinentIdByPlayer);
}

bool WorldCup::CanPlayForCoach(const SportsPlayer& player) const {
    const auto team = GetCoachTeam();
    return team && IsFromHome(player) && !team->HasPlayer(player);
}

// Meant to run once per cup, as the days are appended to those that exist.
void WorldCup::StartCup() {
    for (auto& team : GetListTeams())
        if (!GetTeamStatsById(team->Id)) ListTeamStats.emplace_back(team->Id);          // some bring their record along
    CurrentStep = CHAMPIONSHIP;
    CurrentChampionshipDay = 0;
    HasStarted = true;
    GenerateGameDays();
}

bool WorldCup::IsWhole() const {
    const auto teams = GetListTeams();
    const auto days = GetListGameDays();
    if (IsStudentsCup() && !GetCoachTeam()) return false;
    const auto hasStats = [&](auto& team) { return std::ranges::count(ListTeamStats, team->Id, &SportsTeamStats::TeamId) == 1; };
    const auto isKnown = [&](auto& day) {
        return std::ranges::all_of(day->GetGames(), [&](auto& game) { return GetTeamById(game->homeTeamId) && GetTeamById(game->visitorTeamId); });
    };
    // A started cup needs one record for each team and a day to play; a finished one has no
    // current day and needs a known champion instead.
    return teams.size() == US_CONTINENT_ID + 1 && std::ranges::all_of(days, isKnown) &&
           (!HasStarted || (std::ranges::all_of(teams, hasStats) && (CurrentStep == FINISHED || GetCurrentGameDay()))) &&
           (CurrentStep != FINISHED || GetTeamById(ChampionTeamId));
}

std::shared_ptr<SportsTeam> WorldCup::GetTeamById(const QString& teamId) const { return FindById(GetListTeams(), teamId); }

// Points into ListTeamStats, so it mustn't be kept while records are added.
SportsTeamStats* WorldCup::GetTeamStatsById(const QString& teamId) {
    const auto stats = std::ranges::find(ListTeamStats, teamId, &SportsTeamStats::TeamId);
    return stats == ListTeamStats.end() ? nullptr : &*stats;
}

std::shared_ptr<GameDay> WorldCup::GetCurrentGameDay() const {
    const auto days = GetListGameDays();
    // Knockout rounds add their day at the end, so theirs is the last one. Without days this gives
    // -1 and thus null.
    const int day = CurrentStep == CHAMPIONSHIP ? CurrentChampionshipDay : int(days.size()) - 1;
    return CurrentStep == FINISHED || day < 0 || day >= int(days.size()) ? nullptr : days[day];
}

void WorldCup::GenerateGameDays() {
    // Each row uses the indices 0 to 5 once, and the five rows hold the 15 possible pairs once
    // each. GetRounds must not exceed five, and six teams must exist.
    constexpr int DAYS[5][3][2] = {
        {{0, 1}, {2, 3}, {4, 5}}, {{0, 2}, {1, 5}, {4, 3}}, {{0, 3}, {1, 4}, {5, 2}}, {{0, 4}, {1, 2}, {5, 3}}, {{0, 5}, {1, 3}, {2, 4}}};
    const auto teams = GetListTeams();
    for (int round = 0; round < GetRounds(); ++round) {
        const auto day = AddGameDay();
        for (auto [home, visitor] : DAYS[round]) day->AddGame(teams[home]->Id, teams[visitor]->Id);
    }
}

void WorldCup::GenerateCurrentDayGames() {
    const auto day = GetCurrentGameDay();
    if (!day) return;
    const bool isChampionship = CurrentStep == CHAMPIONSHIP;
    for (auto& game : day->GetGames()) {
        // The match must end with a winner, as both records are dereferenced right after it.
        PlayGame(*game);
        auto &winner = *GetTeamStatsById(game->GetWinnerTeamId()), &loser = *GetTeamStatsById(game->GetLoserTeamId());
        ++(isChampionship ? winner.Wins : winner.PlayoffsWins);
        ++(isChampionship ? loser.Loses : loser.PlayoffsLoses);
    }
}

void WorldCup::StartNextStep(Season& season, const LeagueServices& services) {
    switch (CurrentStep) {
    case CHAMPIONSHIP:
        // The counter moves on first: after the fifth of five days it becomes 5, equals the size
        // and opens the playoffs.
        if (++CurrentChampionshipDay == int(GetListGameDays().size())) GenerateFirstPlayoffsRound();
        break;
    case FIRST_ROUND: GenerateFinalePlayoffsRound(); break;
    case FINALE: FinishWorldCup(season, services); break;
    case FINISHED: break;
    }
}

void WorldCup::GenerateFirstPlayoffsRound() {
    // Sorting and shuffling a copy leaves the order of the records alone. The best four are chosen
    // first, then their pairs are drawn by lot.
    auto best = ListTeamStats;
    std::ranges::stable_sort(best, std::greater(), &SportsTeamStats::Percentage);
    best.resize(4);
    ListExtensions::Shuffle(best);
    for (auto& stats : best) ListFirstRoundPlayoffs.push_back(stats.TeamId);
    const auto day = AddGameDay();
    day->AddGame(best[0].TeamId, best[1].TeamId);
    day->AddGame(best[2].TeamId, best[3].TeamId);
    CurrentStep = FIRST_ROUND;
}

void WorldCup::GenerateFinalePlayoffsRound() {
    auto best = ListTeamStats;
    // Counted from zero, the two winners of the first round have one win each and the others none.
    std::ranges::stable_sort(best, std::greater(), &SportsTeamStats::PlayoffsWins);
    ListFinalePlayoffs = {best[0].TeamId, best[1].TeamId};
    AddGameDay()->AddGame(best[0].TeamId, best[1].TeamId);
    CurrentStep = FINALE;
}

// The coach of the champions brings the title home to his club.
void WorldCup::FinishWorldCup(Season& season, const LeagueServices& services) {
    CurrentStep = FINISHED;
    // The final gives its winner a second win against the loser's one, so the maximum is unique.
    ChampionTeamId = std::ranges::max_element(ListTeamStats, {}, &SportsTeamStats::PlayoffsWins)->TeamId;
    const auto champion = GetTeamById(ChampionTeamId);
    OnChampion(season, *champion);
    if (IsWorldCup()) {
        services.Persona.AddWorldCupChampionMessage(*champion);
        services.Postman.AddWorldCupChampionMessage(*champion);
    }
    const auto club = season.GetTeamById(services.PlayerTeamId);
    // Compares pointers, so both lookups must give the same object. An uncoached cup yields null
    // here, which no champion equals.
    if (club && champion == GetCoachTeam() && !IsStudentsCup()) club->AddAwardTitle(IsWorldCup() ? SportsTeam::AWARD_WORLD_CUP : SportsTeam::AWARD_ALUMNI_CUP);
}

/*
 * Holds the league's votes: the best players by merit, the coach of the year and the all-star
 * squads. Vote passes the rules from CanWin and GetMerit to Elect, gives the winners their titles,
 * lets OnElected react, and then sends the news and advances the user's challenges. A sport's
 * subclass supplies title numbers and coach scores and may override the other steps. The all-star
 * helpers are used in turn: candidates for each side first, then HoldAllStarGame with the chosen
 * squads and the score.
 */
#include "Awarder.h"
#include "ChallengesEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "Season.h"
#include "SouvenirEngine.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "SportTables.h"

namespace {

// Both the split into squads and the name of the winning side ask this, so they can't disagree.
// Any number of conferences other than 2 means young against the rest.
bool AreAllStarsOfConferences(const Season& season) { return season.Rules().Conferences == 2; }

void AdvanceChallenge(ChallengeModel::ChallengeType type) { ChallengesEngine::GetInstance().SetProgressToChallengesOfType(type, 1, true); }

}

// A title won twice stands in the list twice: with title 7 and a list of 7, 3, 7 the answer is 2.
int Awarder::CountTitles(const SportsPlayer& player, LeagueDay::Event award) const {
    return int(std::ranges::count(player.ListTitles, GetTitle(award, player)));
}

// The month asks for enough games and the rookie award for the rookie level; the other awards are
// open to everybody unless a sport overrides this.
bool Awarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    if (award == LeagueDay::PlayerOfMonth) return season.HasPlayedEnough(player);
    return award != LeagueDay::RookieOfYear || player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE;
}

// The week alone has its own merit; the player of the month is measured by the whole season so
// far.
Awarder::Merit Awarder::GetMerit(const Season&, LeagueDay::Event award) const {
    return std::mem_fn(award == LeagueDay::PlayerOfWeek ? &SportsPlayer::GetMeritOfWeek : &SportsPlayer::GetSeasonMerit);
}

void Awarder::Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const {
    const SportTables& tables = Sport::Current().Tables();
    const auto players = season.GetAllListPlayers();
    const Merit merit = GetMerit(season, award);
    const int kinds = HasWinnerOfEachKind(award) ? int(tables.Kinds().size()) : 1;
    Squad winners;
    for (int kind = 0; kind < kinds; ++kind) {
        // With a single vote the kind isn't looked at, so all kinds compete. Otherwise each round
        // admits its own: with two kinds, round 0 elects from kind 0 and round 1 from kind 1.
        const auto canWin = [&](const SportsPlayer& player) { return (kinds == 1 || tables.KindOf(player) == kind) && CanWin(season, award, player); };
        // Elect returns null if nobody may win; that kind then goes without a winner and the
        // others still get theirs.
        if (const auto winner = Elect(players, canWin, merit)) winners.push_back({season.GetPlayerTeamById(winner->Id), winner});
    }
    // Without any winner nothing changes, and on a weekly vote no new week is started either.
    if (winners.empty()) return;
    for (auto& [team, winner] : winners) {
        Logger::Log(QString("%1 is elected with %2 points").arg(winner->Name).arg(merit(*winner)));
        winner->AddTitle(GetTitle(award, *winner));
        if (award == LeagueDay::RookieOfYear) ++team->RookieYearCount;
        OnElected(season, award, *winner, *team);
    }
    // Must follow the loop above, which still reads the winner's merit of the week for the log. It
    // goes for all players, not just the winners.
    if (award == LeagueDay::PlayerOfWeek)
        for (auto& player : players) player->StartNewWeek();        // the next vote counts later games only
    Announce(award, winners, services);

    // One winner from the user's club is enough, and two of them still advance the challenge only
    // once.
    const bool hasUserWon = std::ranges::any_of(winners, [&](auto& winner) { return winner.first->Id == services.PlayerTeamId; });
    if (hasUserWon && award == LeagueDay::PlayerOfWeek) AdvanceChallenge(ChallengeModel::PLAYER_WEEK_TITLE);
    if (hasUserWon && award == LeagueDay::MostValuable) AdvanceChallenge(ChallengeModel::MVP_TITLE);
}

void Awarder::Announce(LeagueDay::Event award, const Squad& winners, const LeagueServices& services) const {
    const auto& strings = services.Strings;
    for (auto& [team, winner] : winners) switch (award) {
        case LeagueDay::PlayerOfWeek: services.Persona.AddPlayerOfTheWeekMessage(strings, *winner, *team, services.Postman); break;
        case LeagueDay::PlayerOfMonth: services.Persona.AddPlayerOfTheMonthMessage(strings, *winner, *team, services.Postman); break;
        case LeagueDay::RookieOfYear: services.Persona.AddRotyMessage(strings, *winner, *team, services.Postman); break;
        case LeagueDay::KeeperOfYear: services.Postman.SendGoalOfYearMessage(*winner, *team); break;
        case LeagueDay::DefenderOfYear: services.Persona.AddDpoyMessage(strings, *winner, *team, services.Postman); break;
        case LeagueDay::MostValuable: services.Persona.AddMvpMessage(strings, *winner, *team, services.Postman); break;
        default: break;
        }
}

void Awarder::VoteForCoachOfTheYear(Season& season, const LeagueServices& services) const {
    std::shared_ptr<SportsTeam> winner;
    // A score has to be above 0 to win, and the first club keeps a tie: of 0, 2.5 and 2.5 the
    // second club wins. If nobody gets above 0, there is no award this year.
    double best = 0;
    for (auto& team : season.GetListTeams())
        if (const double score = GetCoachScore(season, *team); score > best) best = score, winner = team;
    if (!winner) return;
    // Title, souvenir and challenge are for the user's club; the history entry and the letter
    // below go out whoever wins.
    if (winner->Id == services.PlayerTeamId) {
        winner->AddAwardTitle(SportsTeam::AWARD_COACH_YEAR);
        SouvenirEngine::GetInstance().AddSouvenir(Souvenir::COTY, "");
        AdvanceChallenge(ChallengeModel::COTY_TITLE);
    }
    season.SetCoachYearForHistory(*winner);
    services.Postman.SendCoachOfTheYearAwardMessage(*winner);
}

// Goes through the best four by season merit and leaves out the winner. If he was elected by
// another measure and isn't among them, all four get the title; a shorter list is simply used up.
void Awarder::HonourCandidates(const Season& season, const SportsPlayer& winner, int title) {
    constexpr std::size_t CANDIDATES = 4;
    auto players = season.GetAllListPlayers();
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetSeasonMerit(); });
    for (std::size_t i = 0; i < std::min(players.size(), CANDIDATES); ++i)
        if (players[i]->Id != winner.Id) players[i]->AddTitle(title);
}

double Awarder::CompareWithPromise(Season& season, const SportsTeam& team, double promised) {
    const LeagueRules& rules = season.Rules();
    std::vector<int> wins;
    for (auto* stats : season.GetListTeamsStats()) wins.push_back(stats->Wins);
    // Puts the second highest number of wins at index 1 without sorting the rest, so the league
    // needs at least two clubs. From 50, 60 and 41 wins it finds 50, and the club with 60 leads by
    // 10.
    std::ranges::nth_element(wins, wins.begin() + 1, std::greater());
    const auto& stats = *season.GetTeamStatsById(team.Id);
    // Returns the wins themselves, say 60, which outweighs any share returned below, so a great
    // year beats every kept promise.
    if (stats.Wins >= rules.WinsOfGreatYear || stats.Wins - wins[1] >= rules.LeadOfGreatYear) return stats.Wins;
    // With 82 days, 41 wins still give 0 and only 42 are compared with the promise. A club below
    // its promise gets a negative score, which can't win the coach's vote either.
    return stats.Wins <= season.DaysInSeason() / 2 ? 0 : stats.Percentage() - promised;
}

Awarder::Squad Awarder::GetAllStarCandidates(const Season& season, Side side) {
    constexpr int YOUNG = 25;
    const auto sideOf = [&](const SportsTeam& team, const SportsPlayer& player) {
        // West, or younger than 25, is the first side: a player of 24 belongs to First, one of 25
        // to Second.
        return (AreAllStarsOfConferences(season) ? team.Conference == SportsTeam::CONFERENCE_WEST : player.Age < YOUNG) ? First : Second;
    };
    Squad candidates;
    // The limit itself isn't enough: at 20, a player needs 21 games. The list isn't cut to squad
    // size; that is left to the caller.
    for (auto& team : season.GetListTeams())
        for (auto& player : team->GetListAllPlayers())
            if (sideOf(*team, *player) == side && player->SeasonGames > season.Rules().AllStarGames) candidates.push_back({team, player});
    std::ranges::stable_sort(candidates, std::greater(), [](auto& candidate) { return candidate.second->GetSeasonMerit(); });
    return candidates;
}

// The coaches of the two best clubs lead them.
QString Awarder::HoldAllStarGame(Season& season, const LeagueServices& services, const Squad& first, const Squad& second, int firstScore, int secondScore) {
    for (auto* squad : {&first, &second})
        for (auto& [team, player] : *squad) player->BecomesAllStar();
    // A sorted copy, so the season keeps its order of clubs. The first two supply the coaches, so
    // there must be at least two clubs.
    auto teams = season.GetListTeams();
    std::ranges::stable_sort(teams, std::greater(), [&](auto& team) { return season.GetTeamStatsById(team->Id)->Wins; });
    const auto& strings = services.Strings;
    // An equal score counts as a win for the second squad.
    const bool hasFirstWon = firstScore > secondScore;
    const QString winner = strings.GetString(AreAllStarsOfConferences(season) ? (hasFirstWon ? "conference_west" : "conference_east")
                                             : hasFirstWon                    ? "legends_contest_wondrisks_team"
                                                                              : "legends_contest_legends_team");
    const QString article = services.Tavrel.CreateArticleAboutAllStarGame(
        services.Persona.GetRandomReporter(), first, second, strings.GetString("dash_formatter", firstScore, secondScore), winner,
        season.LegendsContestCity, teams[0]->CoachName, teams[1]->CoachName);
    services.Postman.SendLegendsContestMessage(article);
    return article;
}

#include "Awarder.h"
#include "ChallengesEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"

namespace {

void AdvanceChallenge(ChallengeModel::ChallengeType type) { ChallengesEngine::GetInstance().SetProgressToChallengesOfType(type, 1, true); }

}

bool Awarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    if (award == LeagueDay::PlayerOfMonth) return player.SeasonGames >= season.CurrentDay / 2;
    return award != LeagueDay::RookieOfYear || player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE;
}

double Awarder::GetMerit(LeagueDay::Event award, const SportsPlayer& player) const {
    return award == LeagueDay::PlayerOfWeek ? player.GetMeritOfWeek() : player.GetSeasonMerit();
}

void Awarder::Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const {
    const auto players = season.GetAllListPlayers();
    const auto merit = [&](const SportsPlayer& player) { return GetMerit(award, player); };
    const auto winner = Elect(players, [&](auto& player) { return CanWin(season, award, player); }, merit);
    if (!winner) return;
    Logger::Log(QString("%1 is elected with %2 points").arg(winner->Name).arg(merit(*winner)));
    winner->AddTitle(GetTitle(award));
    const auto team = season.GetPlayerTeamById(winner->Id);
    OnElected(season, award, *winner, *team);

    const bool isOfUser = team->Id == services.PlayerTeamId;
    switch (award) {
    case LeagueDay::PlayerOfWeek:
        for (auto& player : players) player->StartNewWeek();        // the next vote counts later games only
        services.Persona.AddPlayerOfTheWeekMessage(services.Strings, *winner, *team, services.Postman);
        if (isOfUser) AdvanceChallenge(ChallengeModel::PLAYER_WEEK_TITLE);
        return;
    case LeagueDay::PlayerOfMonth: return services.Persona.AddPlayerOfTheMonthMessage(services.Strings, *winner, *team, services.Postman);
    case LeagueDay::RookieOfYear:
        ++team->RookieYearCount;
        return services.Persona.AddRotyMessage(services.Strings, *winner, *team, services.Postman);
    case LeagueDay::KeeperOfYear: return services.Postman.SendGoalOfYearMessage(*winner, *team);
    case LeagueDay::DefenderOfYear: return services.Persona.AddDpoyMessage(services.Strings, *winner, *team, services.Postman);
    case LeagueDay::MostValuable:
        services.Persona.AddMvpMessage(services.Strings, *winner, *team, services.Postman);
        if (isOfUser) AdvanceChallenge(ChallengeModel::MVP_TITLE);
        return;
    default: return;
    }
}

void Awarder::VoteForCoachOfTheYear(Season& season, const LeagueServices& services) const {
    std::shared_ptr<SportsTeam> winner;
    double best = 0;
    for (auto& team : season.GetListTeams())
        if (const double score = GetCoachScore(season, *team); score > best) best = score, winner = team;
    if (!winner) return;
    if (winner->Id == services.PlayerTeamId) {
        winner->AddAwardTitle(SportsTeam::AWARD_COACH_YEAR);
        AdvanceChallenge(ChallengeModel::COTY_TITLE);
    }
    season.SetCoachYearForHistory(*winner);
    services.Postman.SendCoachOfTheYearAwardMessage(*winner);
}

void Awarder::HonourCandidates(const Season& season, const SportsPlayer& winner, int title) {
    constexpr std::size_t CANDIDATES = 4;
    auto players = season.GetAllListPlayers();
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetSeasonMerit(); });
    for (std::size_t i = 0; i < std::min(players.size(), CANDIDATES); ++i)
        if (players[i]->Id != winner.Id) players[i]->AddTitle(title);
}

double Awarder::CompareWithPromise(Season& season, const SportsTeam& team, double promised) {
    constexpr int GREAT_YEAR = 70, GREAT_LEAD = 10;
    std::vector<int> wins;
    for (auto* stats : season.GetListTeamsStats()) wins.push_back(stats->Wins);
    std::ranges::nth_element(wins, wins.begin() + 1, std::greater());
    const auto& stats = *season.GetTeamStatsById(team.Id);
    if (stats.Wins >= GREAT_YEAR || stats.Wins - wins[1] >= GREAT_LEAD) return stats.Wins;
    return stats.Wins <= season.DaysInSeason() / 2 ? 0 : stats.Percentage() - promised;
}

Awarder::Squad Awarder::GetAllStarCandidates(const Season& season, int conference) {
    constexpr int ENOUGH_GAMES = 32;
    Squad candidates;
    for (auto& team : season.GetListTeams())
        for (auto& player : team->Conference == conference ? team->GetListAllPlayers() : SportsTeam::PlayerList())
            if (player->SeasonGames > ENOUGH_GAMES) candidates.push_back({team, player});
    std::ranges::stable_sort(candidates, std::greater(), [](auto& candidate) { return candidate.second->GetSeasonMerit(); });
    return candidates;
}

// The coaches of the two best clubs lead them.
QString Awarder::HoldAllStarGame(Season& season, const LeagueServices& services, const Squad& west, const Squad& east, int westScore, int eastScore) {
    for (auto* squad : {&west, &east})
        for (auto& [team, player] : *squad) player->BecomesAllStar();
    auto teams = season.GetListTeams();
    std::ranges::stable_sort(teams, std::greater(), [&](auto& team) { return season.GetTeamStatsById(team->Id)->Wins; });
    const auto& strings = services.Strings;
    const QString winner = strings.GetString(westScore > eastScore ? "conference_west" : "conference_east");
    const QString article = services.Tavrel.CreateArticleAboutAllStarGame(
        services.Persona.GetRandomReporter(), west, east, strings.GetString("dash_formatter", westScore, eastScore), winner,
        season.LegendsContestCity, teams[0]->CoachName, teams[1]->CoachName);
    services.Postman.SendLegendsContestMessage(article);
    return article;
}

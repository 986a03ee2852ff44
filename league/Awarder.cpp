#include "Awarder.h"
#include "ChallengesEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "Season.h"
#include "SportsTeam.h"

namespace {

void AdvanceChallenge(ChallengeModel::ChallengeType type) { ChallengesEngine::GetInstance().SetProgressToChallengesOfType(type, 1, true); }

}

bool Awarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    if (award == LeagueDay::PlayerOfMonth) return player.SeasonGames >= season.CurrentDay / 2;
    return award != LeagueDay::RookieOfYear || player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE;
}

void Awarder::Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const {
    const auto players = season.GetAllListPlayers();
    const auto merit = [&](const SportsPlayer& player) {
        return award == LeagueDay::PlayerOfWeek ? player.GetMeritOfWeek() : player.GetSeasonMerit();
    };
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

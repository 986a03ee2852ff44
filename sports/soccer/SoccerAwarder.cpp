#include "SoccerAwarder.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "Logger.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "SoccerGameHelper.h"
#include "SoccerStatsEngine.h"

#include <numeric>

namespace {

using SoccerPlayerList = SoccerSeason::SoccerPlayerList;
using SoccerStatsEngine::TeamAndPlayer;

int SeasonScore(const SoccerPlayer& player) { return player.GetSeasonGameScore(); }

// The best of those who may win; the first one met on a tie.
template <class CanWin, class Value> std::shared_ptr<SoccerPlayer> Elect(const SoccerSeason& season, const CanWin& canWin, const Value& value) {
    std::shared_ptr<SoccerPlayer> best;
    for (auto& player : season.GetAllSoccerPlayers())
        if (canWin(*player) && (!best || value(*player) > value(*best))) best = player;
    return best;
}

auto OutfieldPlayersWithGames(const SoccerSeason& season) {
    return [games = season.CurrentDay / 2](const SoccerPlayer& player) { return !player.IsGoalie() && player.SeasonGames >= games; };
}

void AdvanceChallenge(ChallengeModel::ChallengeType type) { ChallengesEngine::GetInstance().SetProgressToChallengesOfType(type, 1, true); }

}

void SoccerAwarder::VoteForPlayersOfWeek(SoccerSeason& season, IPersonaEngine& personaEngine, const QString& playerTeamId,
                                         IPostmanEngine& postmanEngine) {
    const auto winner = Elect(season, [](auto&) { return true; }, [](auto& player) { return player.LastGameScore; });
    if (!winner) return;
    Logger::Log("Player of the week GS: " + QString::number(winner->LastGameScore));
    winner->AddTitle(SoccerPlayer::TITLE_PLAYER_WEEK);
    for (auto& player : season.GetAllSoccerPlayers()) player->LastGameScore = 0;        // the next vote counts later games only

    const auto team = season.getPlayerTeamById(winner->Id);
    personaEngine.AddPlayerOfTheWeekMessage(*DataContainer::Instance().StringProvider, *winner, *team, postmanEngine);
    if (team->Id == playerTeamId) AdvanceChallenge(ChallengeModel::PLAYER_WEEK_TITLE);
}

void SoccerAwarder::VoteForPlayerOfMonth(SoccerSeason& season, IPersonaEngine& personaEngine, const QString&, IPostmanEngine& postmanEngine) {
    const auto winner = Elect(season, OutfieldPlayersWithGames(season), SeasonScore);
    if (!winner) return;
    Logger::Log("Player of the month PS: " + QString::number(SeasonScore(*winner)));
    winner->AddTitle(SoccerPlayer::TITLE_PLAYER_MONTH);
    personaEngine.AddPlayerOfTheMonthMessage(*DataContainer::Instance().StringProvider, *winner, *season.getPlayerTeamById(winner->Id), postmanEngine);
}

void SoccerAwarder::VoteForMvpPlayer(SoccerSeason& season, IPersonaEngine& personaEngine, const QString& playerTeamId,
                                     IPostmanEngine& postmanEngine) {
    const auto winner = Elect(season, OutfieldPlayersWithGames(season), SeasonScore);
    if (!winner) return;
    winner->AddTitle(SoccerPlayer::TITLE_MVP);
    season.MvpPlayerId = winner->Id;
    const auto team = season.getPlayerTeamById(winner->Id);
    personaEngine.AddMvpMessage(*DataContainer::Instance().StringProvider, *winner, *team, postmanEngine);
    if (team->Id == playerTeamId) AdvanceChallenge(ChallengeModel::MVP_TITLE);
}

void SoccerAwarder::VoteForRookieOfYear(SoccerSeason& season, IPersonaEngine& personaEngine, const QString&, IPostmanEngine& postmanEngine) {
    const auto isRookie = [&](const SoccerPlayer& player) {
        return player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE && player.SeasonGames > season.CurrentDay / 2;
    };
    const auto winner = Elect(season, isRookie, SeasonScore);
    if (!winner) return;
    winner->AddTitle(SoccerPlayer::TITLE_ROOKIE_YEAR);
    season.RotyPlayerId = winner->Id;
    const auto team = season.getPlayerTeamById(winner->Id);
    ++team->RookieYearCount;
    personaEngine.AddRotyMessage(*DataContainer::Instance().StringProvider, *winner, *team, postmanEngine);
}

void SoccerAwarder::VoteForGoalOfYear(SoccerSeason& season, IPersonaEngine&, const QString&, IPostmanEngine& postmanEngine) {
    const auto isKeeper = [&](const SoccerPlayer& player) { return player.IsGoalie() && player.SeasonGames >= season.DaysInSeason() / 2; };
    const auto winner = Elect(season, isKeeper, SeasonScore);
    if (!winner) return;
    winner->AddTitle(SoccerPlayer::TITLE_GOAL_YEAR);
    season.GoalYearPlayerId = winner->Id;
    postmanEngine.SendGoalOfYearMessage(*winner, *season.getPlayerTeamById(winner->Id));
}

void SoccerAwarder::VoteForPositionPlayersOfTheYear(SoccerSeason& season, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine,
                                                    ITavrelEngine& tavrelEngine, const QString&) {
    ITavrelEngine::TeamsAndPlayers winners;
    for (const auto position : {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack}) {
        const auto winner = Elect(season, [&](auto& player) { return player.Position == position; }, SeasonScore);
        if (!winner) continue;
        winner->AddTitle(SoccerPlayer::TITLE_POSITION_YEAR);
        winners.push_back({season.getPlayerTeamById(winner->Id), winner});
    }
    postmanEngine.SendPositionPlayersOfYearMessage(tavrelEngine.CreateArticleAboutPositionPlayersOfYear(personaEngine.GetRandomReporter(), winners));
}

// The young against the others. There is always a winner: when it is level, the others score once more.
void SoccerAwarder::VoteForAllStarPlayers(const IStringProvider& strings, SoccerSeason& season, IPersonaEngine& personaEngine,
                                          ITavrelEngine& tavrelEngine, IPostmanEngine& postmanEngine, const QString&) {
    const auto young = SoccerStatsEngine::GetAllStarPlayers(season, true), veterans = SoccerStatsEngine::GetAllStarPlayers(season, false);
    for (auto* squad : {&young, &veterans})
        for (auto& [team, player] : *squad) player->BecomesAllStar();

    const auto goals = [](const std::vector<TeamAndPlayer>& squad) {
        const double sum = std::accumulate(squad.begin(), squad.end(), 0.0, [](double s, auto& entry) { return s + SeasonScore(*entry.second); });
        const double mean = squad.empty() ? 0 : sum / double(squad.size());
        return std::clamp(int(mean / 50 + RandomExtension::NextInt(0, 3)), 0, 4);
    };
    const int youngGoals = goals(young);
    int veteranGoals = goals(veterans);
    if (youngGoals == veteranGoals) ++veteranGoals;

    auto teams = season.ListTeams;
    std::ranges::stable_sort(teams, std::greater(), [&](auto& team) { return season.getTeamStatsById(team->Id)->Wins; });
    const QString winner = strings.GetString(veteranGoals < youngGoals ? "legends_contest_wondrisks_team" : "legends_contest_legends_team");
    const QString score = strings.GetString("dash_formatter", youngGoals, veteranGoals);
    const QString article = tavrelEngine.CreateArticleAboutAllStarGame(
        personaEngine.GetRandomReporter(), {young.begin(), young.end()}, {veterans.begin(), veterans.end()}, score, winner,
        season.LegendsContestCity, teams[0]->CoachName, teams[1]->CoachName);
    postmanEngine.SendLegendsContestMessage(article);
}

void SoccerAwarder::SendBestPlayersWorldRanking(SoccerSeason& season, IPostmanEngine& postmanEngine) {
    auto players = season.GetAllSoccerPlayers();
    std::erase_if(players, [](auto& player) { return player->ListSeasonWars.size() < 2; });
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetBestPlayerWorldScore(); });
    players.resize(std::min<std::size_t>(players.size(), 10));
    postmanEngine.SendBestPlayersWorldRankingMessage(season, players);
}

// Who made most of his players: points beyond what the goals promise.
void SoccerAwarder::VoteForCoachOfTheYear(SoccerSeason& season, const PlayerProfile& player, IPostmanEngine& postmanEngine) {
    std::shared_ptr<SoccerTeam> winner;
    double best = 0;
    for (auto& team : season.ListTeams) {
        const double projection = SoccerGameHelper::GetPythagoreanProjection(*team);
        const int points = season.getTeamStatsById(team->Id)->GetSeasonPoints();
        Logger::Log(QString("%1 was projected at %2 points but has %3").arg(team->City).arg(projection).arg(points));
        if (points - projection + 100 > best) best = points - projection + 100, winner = team;
    }
    if (!winner) return;
    if (winner->Id == player.TeamId) {
        winner->AddAwardTitle(SportsTeam::AWARD_COACH_YEAR);
        AdvanceChallenge(ChallengeModel::COTY_TITLE);
    }
    season.SetCoachYearForHistory(*winner);
    postmanEngine.SendCoachOfTheYearAwardMessage(*winner);
}

void SoccerAwarder::VoteForTripleCrown(SoccerSeason& season) {
    const auto isOutfield = [](const SoccerPlayer& player) { return !player.IsGoalie(); };
    if (const auto scorer = Elect(season, isOutfield, [](auto& player) { return player.SeasonGoals; })) {
        scorer->AddTitle(SoccerPlayer::TITLE_SCORING_TITLE);
        Logger::Log("Our best scorer is " + scorer->Name);
    }
    if (const auto assister = Elect(season, isOutfield, [](auto& player) { return player.SeasonAssists; }))
        assister->AddTitle(SoccerPlayer::TITLE_ASSISTS_TITLE);
}

void SoccerAwarder::VoteForDefenderOfYear(SoccerSeason& season, IPersonaEngine&, IPostmanEngine& postmanEngine, ITavrelEngine&, const QString&) {
    const auto isDefender = [](const SoccerPlayer& player) { return player.Position == SoccerPlayer::Defense; };
    const auto winner = Elect(season, isDefender, [](auto& player) { return player.SeasonInterceptions; });
    if (!winner) return;
    winner->AddTitle(SoccerPlayer::TITLE_BEST_DEFENDER);
    postmanEngine.SendBestDefenderMessage(*winner, *season.getPlayerTeamById(winner->Id));
}

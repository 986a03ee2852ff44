/*
 * Prepares the half-time popup. A score is made from the running match, the coach's players are
 * ranked by it, the first and last of them become performers, and goals, shots and fouls choose
 * the advice. The popup opens last, once the fields are filled.
 */
#include "HalfTimeView.h"
#include "CoachInGameAdvices.h"
#include "JsonConverter.h"
#include "NotablePlayer.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerTables.h"
#include "SoccerTeam.h"

#include <ranges>

namespace {

constexpr std::size_t PERFORMERS = 2;

}

void HalfTimeView::Show(const SoccerGame& game, const SoccerTeam& coachTeam) {
    // Static, so the resource is read at the first call only.
    static const auto advices = JsonConverter::FromResFile<CoachInGameAdvices>("Data/soccer/CoachInGameAdvices");
    SoccerGameScore gameScore;
    gameScore.InitFromGame(game);
    // After half a match many are level: who won the ball or passed it well comes before who lost it.
    auto ranking = gameScore.GetRankedListPlayers(coachTeam.Id);
    // Equal ratings are settled by interceptions plus completed less missed passes: 10 of 15
    // passes and 2 interceptions give 2 + 20 - 15 = 7.
    std::ranges::stable_sort(ranking, std::greater(), [&lines = gameScore.GetTeamStats(coachTeam.Id)](auto& id) {
        const SoccerGameStats& line = lines.at(id);
        return std::pair(line.GetGameScoreAsSoccerRating(), line.Interceptions + 2 * line.PassesCompleted - line.PassesAttempted);
    });
    topPerformers.clear();
    worstPerformers.clear();
    for (auto& id : ranking | std::views::take(PERFORMERS)) topPerformers << DescribePerformer(coachTeam, gameScore, id);
    if (ranking.size() >= 2 * PERFORMERS)               // nobody is among both
        for (auto& id : ranking | std::views::reverse | std::views::take(PERFORMERS)) worstPerformers << DescribePerformer(coachTeam, gameScore, id);
    const bool isHome = gameScore.homeTeamId == coachTeam.Id;
    // Goals and shots go in as own side first, then the opponent, whoever plays at home.
    advice = advices.GetRelevantAdvice(gameScore.GetTeamScore(isHome), gameScore.GetTeamScore(!isHome), gameScore.GetShotsCount(isHome),
                                       gameScore.GetShotsCount(!isHome), gameScore.GetFouls(isHome)).Text;
    GamePopup::Show();
}

QVariant HalfTimeView::DescribePerformer(const SoccerTeam& team, const SoccerGameScore& gameScore, const QString& playerId) {
    // The player is dereferenced and at() throws for an unknown id, so the id has to be in both
    // the team and its stats.
    const auto player = team.GetPlayerById(playerId);
    return QVariant::fromValue(NotablePlayer(*player, team, SoccerTables::Describe(gameScore.GetTeamStats(team.Id).at(playerId))));
}

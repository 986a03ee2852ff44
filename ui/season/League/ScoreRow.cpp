/*
 * Turns matches into rows for a list. Of makes a row from two clubs and a game that may be null;
 * OfDay does so for a whole day and adds the id and isPlayed, which Of leaves at their defaults.
 * AlignScores comes last, since it measures the finished texts.
 */
#include "ScoreRow.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

ScoreRow ScoreRow::Of(const SportsTeam& home, const SportsTeam& away, const GameScore* game, const QString& coachTeamId) {
    ScoreRow row;
    row.homeName = home.ToString(), row.awayName = away.ToString();
    row.homeCrest = TeamUiUtils::GetTeamLogo(home), row.awayCrest = TeamUiUtils::GetTeamLogo(away);
    row.score = game && game->HasBeenPlayed() ? QString("%1 – %2").arg(game->GetHomeTeamScore()).arg(game->GetVisitorTeamScore()) : "–";
    row.isPlayerGame = home.Id == coachTeamId || away.Id == coachTeamId;
    return row;
}

std::vector<ScoreRow> ScoreRow::OfDay(Season& season, int day, const QString& coachTeamId) {
    std::vector<ScoreRow> rows;
    const auto gameDay = season.GetGameDay(day);
    if (!gameDay) return rows;
    for (auto& game : gameDay->GetGames()) {
        const auto home = season.GetTeamById(game->homeTeamId), away = season.GetTeamById(game->visitorTeamId);
        if (!home || !away) continue;
        rows.push_back(Of(*home, *away, game.get(), coachTeamId));
        rows.back().id = game->id;
        // The day has to be over too: with CurrentDay 5, a match of day 5 stays false even when it
        // has its score.
        rows.back().isPlayed = game->HasBeenPlayed() && day < season.CurrentDay;
    }
    // Greater puts true before false, and the stable sort keeps the other matches in their order.
    std::ranges::stable_sort(rows, std::greater(), &ScoreRow::isPlayerGame);
    AlignScores(rows);
    return rows;
}

void ScoreRow::AlignScores(std::vector<ScoreRow>& rows) {
    int longest = 0;
    for (auto& row : rows) longest = std::max(longest, int(row.score.size()));
    // With "3 – 1" (5 characters) and "12 – 10" (7), both rows get 7.
    for (auto& row : rows) row.scoreLength = longest;
}

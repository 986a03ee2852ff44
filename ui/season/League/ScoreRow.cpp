#include "ScoreRow.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "TeamUiUtils.h"

ScoreRow ScoreRow::Of(const SoccerTeam& home, const SoccerTeam& away, const QString& score, const QString& coachTeamId) {
    ScoreRow row;
    row.homeName = home.ToString(), row.awayName = away.ToString();
    row.homeCrest = TeamUiUtils::GetTeamLogo(home), row.awayCrest = TeamUiUtils::GetTeamLogo(away);
    row.score = score;
    row.isPlayerGame = home.Id == coachTeamId || away.Id == coachTeamId;
    return row;
}

std::vector<ScoreRow> ScoreRow::OfDay(SoccerSeason& season, int day, const QString& coachTeamId) {
    std::vector<ScoreRow> rows;
    const auto gameDay = season.GetGameDay(day);
    if (!gameDay) return rows;
    for (auto& game : gameDay->listGameScores) {
        const auto home = season.getTeamById(game->homeTeamId), away = season.getTeamById(game->visitorTeamId);
        if (!home || !away) continue;
        const bool isPlayed = game->HasBeenPlayed();
        rows.push_back(Of(*home, *away, isPlayed ? QString("%1 – %2").arg(game->FinalHomeTeamScore).arg(game->FinalVisitorTeamScore) : "–", coachTeamId));
        rows.back().id = game->id;
        rows.back().isPlayed = isPlayed && day < season.CurrentDay;
    }
    std::ranges::stable_sort(rows, std::greater(), &ScoreRow::isPlayerGame);
    return rows;
}

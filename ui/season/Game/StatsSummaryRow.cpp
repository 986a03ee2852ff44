#include "StatsSummaryRow.h"
#include "NumberExtensions.h"
#include "QuindrelComponent.h"
#include "SoccerGameStats.h"

std::vector<StatsSummaryRow> StatsSummaryRow::Of(const ISoccerGameStatsCalculator& game) {
    std::vector<StatsSummaryRow> rows;
    const auto add = [&](const char* key, double home, double away, bool hasDecimals = false) {
        const auto text = [&](double value) { return hasDecimals ? NumberExtensions::ToSimplePercentageString(value) : QString::number(int(value)); };
        const double highest = std::max({home, away, 0.001});
        rows.push_back({QuindrelComponent::GetString(key), text(home), text(away), home / highest, away / highest});
    };
    add("game_summary_score", game.GetHomeTeamScore(), game.GetVisitorTeamScore());
    add("game_summary_shots", game.GetShotsCount(true), game.GetShotsCount(false));
    add("game_summary_shots_goal", game.GetShotsOnGoal(true), game.GetShotsOnGoal(false));
    add("game_summary_xg", game.GetXg(true), game.GetXg(false), true);
    add("game_summary_fouls", game.GetFouls(true), game.GetFouls(false));
    add("game_summary_cards_y", game.GetYellowCards(true), game.GetYellowCards(false));
    add("game_summary_cards_r", game.GetRedCards(true), game.GetRedCards(false));
    return rows;
}

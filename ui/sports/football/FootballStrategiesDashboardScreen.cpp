/*
 * Fills two lists, for offense and defense, with the plays recorded in the learner of the coach's
 * club, each with its count and its success as a percentage; without a football team the screen
 * closes.
 */
#include "FootballStrategiesDashboardScreen.h"
#include "FootballTeam.h"
#include "NumberExtensions.h"

void FootballStrategiesDashboardScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    const auto* team = dynamic_cast<const FootballTeam*>(coachTeam.get());
    if (!team) return Finish();
    const auto& learner = team->StrategyLearner;
    const auto list = [&](const auto& nodes, bool isOffense) {
        std::vector<PlayRow> rows;
        for (auto& [id, node] : nodes) {
            const auto* play = FootballGameStrategies::Get().Find(id, isOffense);
            rows.push_back({play ? play->name : id, play ? play->description : "", GetString("plays_count", node.count()), NumberExtensions::WholePercent(node.GetSuccessRate())});
        }
        // The highest percentage comes first; equal ones keep the order of the map.
        std::ranges::stable_sort(rows, std::greater(), &PlayRow::percent);
        return rows;
    };
    offense.Set(list(learner.mapOffenseStrategyIdAndNode, true));
    defense.Set(list(learner.mapDefenseStrategyIdAndNode, false));
    emit Changed();
}

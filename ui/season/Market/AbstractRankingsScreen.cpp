/*
 * Picks the tab of a ranking and fills its rows, again on every arrival, so that a return keeps
 * the tab and renews the figures.
 */
#include "AbstractRankingsScreen.h"

void AbstractRankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    UpdateTabIndex(SelectedTabIndex);
}

void AbstractRankingsScreen::UpdateTabIndex(int index) {
    // Without tabs the upper bound would be -1, below the lower one, which std::clamp doesn't
    // allow.
    SelectedTabIndex = std::clamp(index, 0, std::max(0, int(tabs.size()) - 1));
    auto rows = tabs.isEmpty() ? std::vector<RankingRow>() : GetRows(SelectedTabIndex);
    // A list of nothing but zeros is shown as empty.
    const bool hasBegun = std::ranges::any_of(rows, [](auto& row) { return row.value != 0; });
    ranking.Set(hasBegun ? std::move(rows) : std::vector<RankingRow>());
    emit Changed();
}

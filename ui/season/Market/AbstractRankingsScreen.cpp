#include "AbstractRankingsScreen.h"
#include "NumberExtensions.h"

void AbstractRankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    UpdateTabIndex(SelectedTabIndex);
}

void AbstractRankingsScreen::UpdateTabIndex(int index) {
    SelectedTabIndex = std::clamp(index, 0, int(tabs.size()) - 1);
    auto rows = GetRows(SelectedTabIndex);
    const bool hasBegun = std::ranges::any_of(rows, [](auto& row) { return row.value != 0; });
    ranking.Set(hasBegun ? std::move(rows) : std::vector<RankingRow>());
    emit Changed();
}

QString AbstractRankingsScreen::ToText(double value, Format format) {
    switch (format) {
    case Percentage: return QString::number(NumberExtensions::WholePercent(value)) + "%";
    case Decimal: return NumberExtensions::ToSimplePercentageString(value);
    case Millions: return QString::number(int(value)) + "M";
    default: return QString::number(int(value));
    }
}

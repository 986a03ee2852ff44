#include "AbstractRankingsScreen.h"
#include "NumberExtensions.h"

void AbstractRankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    UpdateTabIndex(SelectedTabIndex);
}

void AbstractRankingsScreen::UpdateTabIndex(int index) {
    SelectedTabIndex = std::clamp(index, 0, int(tabs.size()) - 1);
    ranking.Set(GetRows(SelectedTabIndex));
    emit Changed();
}

QString AbstractRankingsScreen::ToText(double value, Format format) {
    switch (format) {
    case Percentage: return QString::number(int(value * 100)) + "%";
    case Decimal: return NumberExtensions::ToSimplePercentageString(value);
    case Millions: return QString::number(int(value)) + "M";
    default: return QString::number(int(value));
    }
}

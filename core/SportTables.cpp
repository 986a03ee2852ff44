#include "SportTables.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "NumberExtensions.h"
#include "SportsTeamStats.h"

namespace {

QString Text(const char* key) { return DataContainer::Instance().StringProvider->GetString(key); }

}

QString SportTables::ToText(double value, Format format) {
    switch (format) {
    case Percentage: return QString::number(NumberExtensions::WholePercent(value)) + "%";
    case Decimal: return NumberExtensions::ToSimplePercentageString(value);
    case Millions: return QString::number(int(value)) + "M";
    default: return QString::number(int(value));
    }
}

std::vector<SportTables::Order> SportTables::SearchOrders(int) const {
    const auto wages = [](const SportsPlayer& player) { return player.CurrentContract ? player.CurrentContract->money : player.GetPlayerPrice(); };
    return {{Text("search_sort_salary"), wages},
            {Text("search_sort_rating"), [](auto& player) { return double(player.GetPlayerRating()); }},
            {Text("search_sort_age"), [](auto& player) { return -double(player.Age); }},
            {Text("search_sort_name"), nullptr}};
}

std::vector<SportTables::Tag> SportTables::SearchTags() const {
    return {{Text("search_veterans"), [](auto& player) { return player.Age > 30; }},
            {Text("search_low_contract"), [](auto& player) { return player.CurrentContract && player.CurrentContract->money <= 5; }}};
}

std::vector<SportTables::Column> SportTables::Standings() const {
    const QStringList labels = DataContainer::Instance().StringProvider->GetStringArray("standings_columns");
    return {{labels.value(0), [](auto& stats) { return QString::number(stats.Wins); }},
            {labels.value(1), [](auto& stats) { return QString::number(stats.Loses); }},
            {labels.value(2), [](auto& stats) { return NumberExtensions::ToPercentageString(stats.Percentage()); }}};
}

/*
 * Turns a typed query, a kind of player and a row of filter chips into a list of at most 50
 * players. Each handler changes one part of the filter and then calls OnSearchClick, which
 * searches afresh from the stored state, fills the rows and chips and emits Changed once at the
 * end. The tables of the current sport supply kinds, tags, orders and skill columns, and tags and
 * orders are addressed by index, so they must be loaded before the first search.
 */
#include "SearchScreen.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"

namespace {

constexpr std::size_t PLAYERS_TO_DISPLAY_COUNT = 50;

// The positions of the chips as UpdateChips lays them out. Tags follow the three fixed chips, so
// chip 5 is tag 2.
enum ChipIndex : int { LevelChip, SortChip, FreeAgentsChip, FirstTagChip };

}

void SearchScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Other arguments leave the filter as it was, for instance on the way back from a player.
    if (const auto* list = std::any_cast<LineupArgs>(&args)) isFreeAgents = list->IsFreeAgents;
    const SportTables& tables = Sport::Current().Tables();
    kinds = tables.Kinds();
    tags = tables.SearchTags();
    // Must happen before the search, because chips and activeTags count positions in the shortened
    // list.
    std::erase_if(tags, [](auto& tag) { return tag.Label.isEmpty(); });         // nobody here is like that
    orders = tables.SearchOrders(kind);
    OnSearchClick();
}

void SearchScreen::OnQueryEdited(const QString& query) {
    searchQuery = query;
    OnSearchClick();
}

void SearchScreen::OnKindClick(int newKind) {
    kind = newKind;
    orders = Sport::Current().Tables().SearchOrders(kind);
    // The new kind brings its own list of orders, in which the old index could mean something else
    // or lie past the end.
    sort = 0;
    OnSearchClick();
}

void SearchScreen::OnChipClick(int index) {
    if (index == LevelChip) {
        const QStringList levels = QStringList(GetString("search_any_level")) + GetStringArray("player_level");
        // Row 0 of the picker is "any level", so rows are one ahead of levels: ANY_LEVEL (-1)
        // selects row 0, and picking row 3 gives level 2. A negative answer changes nothing.
        const int level = co_await picker.Show(GetString("search_level"), levels, playerLevel + 1);
        if (level >= 0) playerLevel = level - 1;
    } else if (index == SortChip) {
        QStringList labels;
        for (auto& order : orders) labels << order.Label;
        const int picked = co_await picker.Show(GetString("search_sort"), labels, sort);
        if (picked >= 0) sort = picked;
    } else if (index == FreeAgentsChip) {
        // Here and for tags a click toggles. Erasing a tag returns 0 if it was not active, and
        // then it is inserted.
        isFreeAgents = !isFreeAgents;
    } else if (const int tag = index - FirstTagChip; activeTags.erase(tag) == 0) {
        activeTags.insert(tag);
    }
    OnSearchClick();
}

void SearchScreen::OnSearchClick() {
    const SportTables& tables = Sport::Current().Tables();
    const QString query = searchQuery.toLower();
    auto players = isFreeAgents ? season->GetFreeAgentsTeam()->GetListAllPlayers() : season->GetAllListPlayers();
    // A player stays only if he passes all four tests. An empty query is contained in each name,
    // and without active tags all_of is true, so neither narrows the list.
    std::erase_if(players, [&](auto& player) {
        return (playerLevel != ANY_LEVEL && player->PlayerLevel != playerLevel) || !player->Name.toLower().contains(query) ||
               tables.KindOf(*player) != kind || !std::ranges::all_of(activeTags, [&](int tag) { return tags[tag].IsTrueFor(*player); });
    });

    const auto& order = orders[sort];
    // An order without a Value function sorts by name, in the manner of the user's language.
    // Otherwise the highest value comes first, and equals keep the order in which the season lists
    // them.
    if (order.Value) std::ranges::stable_sort(players, std::greater(), [&](auto& player) { return order.Value(*player); });
    else std::ranges::stable_sort(players, [](auto& a, auto& b) { return a->Name.localeAwareCompare(b->Name) < 0; });

    // Has to be known before the cut. With 51 matches the list shrinks to 50 and the count reads
    // "50+", with exactly 50 it reads "50".
    const bool areMore = players.size() > PLAYERS_TO_DISPLAY_COUNT;
    if (areMore) players.resize(PLAYERS_TO_DISPLAY_COUNT);
    resultsCount = GetString("search_results_count", QString::number(players.size()) + (areMore ? "+" : ""));
    headers = tables.SkillColumns(kind);
    sortedSkill = order.Skill;
    std::vector<SearchRow> rows;
    for (auto& player : players) rows.push_back(MakeRow(*player));
    results.Set(std::move(rows));
    UpdateChips();
    emit Changed();
}

void SearchScreen::UpdateChips() {
    const QString level = playerLevel == ANY_LEVEL ? GetString("search_any_level") : GetStringArray("player_level").value(playerLevel);
    // The order must match ChipIndex, as OnChipClick gets nothing but a position. The first two
    // open a menu and are never shown as on.
    std::vector<SearchChip> next{{level, false, true},
                                 {GetString("search_sorted_by", orders[sort].Label.toLower()), false, true},
                                 {GetString("search_free_agents"), isFreeAgents}};
    for (int tag = 0; tag < int(tags.size()); ++tag) next.push_back({tags[tag].Label, activeTags.contains(tag)});
    chips.Set(std::move(next));
}

SearchRow SearchScreen::MakeRow(const SportsPlayer& player) const {
    // Free agents are looked up in their own team, the same source the search took them from.
    const auto team = isFreeAgents ? season->GetFreeAgentsTeam() : season->GetPlayerTeamById(player.Id);
    return {{player, *team}, SportTables::RatingsOf(player)};
}

void SearchScreen::OnRowClick(const QString& playerId) {
    const auto team = isFreeAgents ? season->GetFreeAgentsTeam() : season->GetPlayerTeamById(playerId);
    SeePlayerDetails(team.get(), team->GetPlayerById(playerId).get(), isFreeAgents);
}

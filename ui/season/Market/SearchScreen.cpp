#include "SearchScreen.h"
#include "NavigationArgs.h"
#include "SoccerStatsEngine.h"

#include <span>

namespace {

constexpr std::size_t PLAYERS_TO_DISPLAY_COUNT = 50;

// What else a player may have to be. Several must all be true.
struct Tag {
    const char* label;
    bool (*isTrueFor)(const SoccerPlayer&);
};

constexpr Tag TAGS[] = {
    {"search_young_talents", [](auto& player) { return player.Age <= 23 && player.GetPlayerRating() > 59; }},
    {"search_veterans", [](auto& player) { return player.Age > 30; }},
    {"search_low_contract", [](auto& player) { return player.CurrentContract && player.CurrentContract->money <= 5; }},
    {"soccer_position_forwards", [](auto& player) { return player.Position == SoccerPlayer::Attack; }},
    {"soccer_position_middle", [](auto& player) { return player.Position == SoccerPlayer::Middle; }},
    {"soccer_position_defense", [](auto& player) { return player.Position == SoccerPlayer::Defense; }},
};

enum ChipIndex : int { LevelChip, SortChip, FreeAgentsChip, FirstTagChip };

double Wages(const SoccerPlayer& player) { return player.CurrentContract ? player.CurrentContract->money : player.GetPlayerPrice(); }

// The highest first, where it is a number. A skill is one of the four columns.
struct Sort {
    const char* label;
    double (*value)(const SoccerPlayer&);               // none: by name
    int skill = -1;
};

constexpr Sort FIELD_SORTS[] = {
    {"search_sort_salary", Wages},
    {"soccer_skills_shooting", [](auto& player) { return double(player.GetShootingRating(false)); }, 0},
    {"soccer_skills_assists", [](auto& player) { return double(player.GetPassingRating(false)); }, 1},
    {"soccer_skills_technicality", [](auto& player) { return double(player.GetTechnicityRating(false)); }, 2},
    {"soccer_skills_defense", [](auto& player) { return double(player.GetDefenseRating(false)); }, 3},
    {"search_sort_xg", [](auto& player) { return player.SeasonXg; }},
    {"search_sort_position", [](auto& player) { return -double(player.Position); }},
    {"search_sort_age", [](auto& player) { return -double(player.Age); }},
    {"search_sort_name", nullptr},
};
constexpr Sort GOALIE_SORTS[] = {
    {"soccer_skills_goalie", [](auto& player) { return double(player.GetGoalKeepingRating(false)); }, 0},
    {"search_sort_salary", Wages},
    {"search_sort_age", [](auto& player) { return -double(player.Age); }},
    {"search_sort_name", nullptr},
};

std::span<const Sort> GetSorts(bool areGoalies) { return areGoalies ? std::span<const Sort>(GOALIE_SORTS) : std::span<const Sort>(FIELD_SORTS); }

}

void SearchScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (const auto* list = std::any_cast<LineupArgs>(&args)) isFreeAgents = list->IsFreeAgents;
    OnSearchClick();
}

void SearchScreen::OnQueryEdited(const QString& query) {
    searchQuery = query;
    OnSearchClick();
}

void SearchScreen::OnPositionFilterToggleChanged(bool goalies) {
    areGoalies = goalies;
    sort = 0;
    OnSearchClick();
}

void SearchScreen::OnChipClick(int index) {
    if (index == LevelChip) {
        const QStringList levels = QStringList(GetString("search_any_level")) + GetStringArray("player_level");
        const int level = co_await picker.Show(GetString("search_level"), levels, playerLevel + 1);
        if (level >= 0) playerLevel = level - 1;
    } else if (index == SortChip) {
        QStringList labels;
        for (auto& order : GetSorts(areGoalies)) labels << GetString(order.label);
        const int picked = co_await picker.Show(GetString("search_sort"), labels, sort);
        if (picked >= 0) sort = picked;
    } else if (index == FreeAgentsChip) {
        isFreeAgents = !isFreeAgents;
    } else if (const int tag = index - FirstTagChip; activeTags.erase(tag) == 0) {
        activeTags.insert(tag);
    }
    OnSearchClick();
}

void SearchScreen::OnSearchClick() {
    std::vector<SoccerStatsEngine::Filter> filters;
    const auto keep = [&](const auto& isWanted) {
        filters.push_back([isWanted](SoccerTeam::PlayerList players) {
            std::erase_if(players, [&](auto& player) { return !isWanted(*player); });
            return players;
        });
    };
    keep([this](const SoccerPlayer& player) { return player.IsGoalie() == areGoalies; });
    for (const int tag : activeTags) keep(TAGS[tag].isTrueFor);
    auto players = SoccerStatsEngine::GetFilteredListPlayers(*season, playerLevel, searchQuery.toLower(), isFreeAgents, filters);

    const Sort& order = GetSorts(areGoalies)[sort];
    if (order.value) std::ranges::stable_sort(players, std::greater(), [&](auto& player) { return order.value(*player); });
    else std::ranges::stable_sort(players, [](auto& a, auto& b) { return a->Name.localeAwareCompare(b->Name) < 0; });

    const bool areMore = players.size() > PLAYERS_TO_DISPLAY_COUNT;
    if (areMore) players.resize(PLAYERS_TO_DISPLAY_COUNT);
    resultsCount = GetString("search_results_count", QString::number(players.size()) + (areMore ? "+" : ""));
    headers = QStringList(GetString(areGoalies ? "soccer_skills_goalie_short" : "soccer_skills_shooting_short"))
              << GetString("soccer_skills_assists_short") << GetString("soccer_skills_technicality_short") << GetString("soccer_skills_defense_short");
    sortedSkill = order.skill;
    std::vector<SearchRow> rows;
    for (auto& player : players) rows.push_back(MakeRow(*player));
    results.Set(std::move(rows));
    UpdateChips();
    emit Changed();
}

void SearchScreen::UpdateChips() {
    const QString level = playerLevel == ANY_LEVEL ? GetString("search_any_level") : GetStringArray("player_level").value(playerLevel);
    std::vector<SearchChip> next{{level, false, true},
                                 {GetString("search_sorted_by", GetString(GetSorts(areGoalies)[sort].label).toLower()), false, true},
                                 {GetString("search_free_agents"), isFreeAgents}};
    for (int tag = 0; tag < int(std::size(TAGS)); ++tag) next.push_back({GetString(TAGS[tag].label), activeTags.contains(tag)});
    chips.Set(std::move(next));
}

SearchRow SearchScreen::MakeRow(const SoccerPlayer& player) const {
    const auto team = isFreeAgents ? season->GetFreeAgentsTeam() : season->GetPlayerTeamById(player.Id);
    return {{player, *team}, player.GetSkills()};
}

void SearchScreen::SelectPlayer(const QString& playerId) {
    const auto team = isFreeAgents ? season->GetFreeAgentsTeam() : season->GetPlayerTeamById(playerId);
    SeePlayerDetails(team.get(), team->GetPlayerById(playerId).get(), isFreeAgents);
}

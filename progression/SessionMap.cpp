/*
 * Builds the branching map of matches that a user climbs row by row, and keeps track of how far he
 * got. Row sizes are drawn first, then levels with clubs or resting places go into one flat list,
 * and last they are linked by id to the next row. Those links decide what is playable from where
 * the user stands; a win moves him on, a defeat costs a life.
 */
#include "SessionMap.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "Sport.h"
#include "TeamData.h"

SAVED(SessionBiome, Id, DescriptionFormatter, Type, Probability, BonusValue, PositionBonus)
SAVED(SessionMapMetadata, Id, Name, Description, Background, MapColor, StartingLives, MaxLeavesLevel, MinLeavesLevelsNumber, MaxLeavesLevelsNumber, MinOps,
      UnlockedMetadataId, WinReward, ListLevelBiomes, ListBossBiomes, ListHardDifficultyBiomes, ListExtremeDifficultyBiomes)
SAVED(SessionMapMetadatas, EntryPrice, ListMetadatas)
SAVED(SessionMapLevel, NodeId, LeafLevel, ListChildrenIds, IsHealNode, IsBossNode, Team, ListAppliedBiomesId)
SAVED(SessionMap, MetadataId, Difficulty, ListLevels)
SAVED(SessionMapState, ListPlayedNodesId, CurrentNodeId, Lives, HasWon)

namespace {

constexpr int HEAL_CHANCE = 10, FIRST_HEAL_ROW = 2;

// A level leads to the one opposite. Where a row is wider than the other, its left half belongs to the left half, unless that is all there is.
bool AreLinked(int parent, int parents, int child, int children) {
    if (parents == children) return parent == child;
    // With 2 parents and 4 children, parent 0 leads to children 0 and 1, parent 1 to 2 and 3. A
    // row of one needs its exception: 1 / 2 is 0, so its single level would count as right half
    // and miss the left.
    return parents == 1 || children == 1 || (parent < parents / 2) == (child < children / 2);
}

}

SessionMapLevel* SessionMap::GetLevelByNodeId(const QString& nodeId) {
    const auto level = std::ranges::find(ListLevels, nodeId, &SessionMapLevel::NodeId);
    return level == ListLevels.end() ? nullptr : &*level;
}

bool SessionMap::IsPlayable(const SessionMapLevel& level, const QString& currentNodeId) {
    const auto* current = GetLevelByNodeId(currentNodeId);
    // Without a known current node the user has yet to enter, and row 0 is open to him.
    return current ? std::ranges::count(current->ListChildrenIds, level.NodeId) > 0 : level.LeafLevel == 0;
}

// One level, then up to twice as many in each row, in whole multiples; before the boss it narrows again.
std::vector<int> SessionMapMetadata::DrawRows() const {
    const int widest = std::max(1, MaxLeavesLevel), count = std::max(1, RandomExtension::NextInt(MinLeavesLevelsNumber, MaxLeavesLevelsNumber));
    std::vector<int> rows = {1};
    while (int(rows.size()) < count) {
        int size = RandomExtension::NextInt(rows.back(), 2 * rows.back());
        // With widest 2, a drawn 3 becomes 2. A size of 1 is left alone, for an empty row would
        // make the following ones empty too.
        if (size >= 2 && size % widest != 0) --size;
        rows.push_back(std::min(size, widest * widest));
    }
    // Needs a second row to exist; with exactly two, this replaces the opening 1, so widest 2
    // gives {2, 1}.
    if (count > 1) rows[count - 2] = widest;
    rows[count - 1] = 1;
    return rows;
}

// No city and no name comes twice before all have come.
SessionMap SessionMapMetadata::GenerateSessionMap(const TeamData& teamData) const {
    auto cities = teamData.listCities;
    auto names = teamData.getListTeamNames();
    std::erase_if(cities, [](auto& city) { return city.IsCustom(); });
    ListExtensions::Shuffle(cities);
    ListExtensions::Shuffle(names);

    SessionMap map{Id};
    const std::vector<int> rows = DrawRows();
    bool wasHealRow = false;
    for (int row = 0; row < int(rows.size()); ++row) {
        const bool isBoss = row == int(rows.size()) - 1, canHeal = row >= FIRST_HEAL_ROW && !wasHealRow && !isBoss;
        // Cleared after canHeal has read the previous row's answer; several levels of one row may
        // still become resting places.
        wasHealRow = false;
        for (int i = 0; i < rows[row]; ++i) {
            SessionMapLevel level{.NodeId = RandomExtension::GenerateShortId(), .LeafLevel = row, .IsBossNode = isBoss};
            level.IsHealNode = canHeal && RandomExtension::RollD100() <= HEAL_CHANCE;
            wasHealRow |= level.IsHealNode;
            if (!level.IsHealNode) {
                // The index counts the levels made so far and wraps round, so at least one city
                // that isn't custom and one name are needed.
                const City& city = cities[map.ListLevels.size() % cities.size()];
                const QString& name = names[map.ListLevels.size() % names.size()];
                level.Team = Sport::Current().MakeTeam(city.name, name, city.color);
                level.Team->Logo = teamData.getLogoFromTeamName(name);
            }
            map.ListLevels.push_back(std::move(level));
        }
    }
    // Children are linked by NodeId, so the levels must exist by now. first is the index where the
    // row begins: for rows {1, 2, 1} it is 0, then 1, and the boss gets no children.
    for (std::size_t row = 0, first = 0; row + 1 < rows.size(); first += rows[row++])
        for (int parent = 0; parent < rows[row]; ++parent)
            for (int child = 0; child < rows[row + 1]; ++child)
                if (AreLinked(parent, rows[row], child, rows[row + 1]))
                    map.ListLevels[first + parent].ListChildrenIds.push_back(map.ListLevels[first + rows[row] + child].NodeId);
    return map;
}

std::vector<SessionBiome> SessionMapMetadata::GetBiomes(const SessionMapLevel& level, SessionMap::SessionMapDifficulty difficulty) const {
    auto biomes = level.IsBossNode ? ListBossBiomes : ListLevelBiomes;
    if (difficulty != SessionMap::Regular) {
        // Extreme takes its own list in place of the hard one, not on top of it.
        const auto& more = difficulty == SessionMap::Extreme ? ListExtremeDifficultyBiomes : ListHardDifficultyBiomes;
        biomes.insert(biomes.end(), more.begin(), more.end());
    }
    return biomes;
}

const SessionMapMetadata* SessionMapMetadatas::GetMetadataById(const QString& id) const {
    const auto metadata = std::ranges::find(ListMetadatas, id, &SessionMapMetadata::Id);
    return metadata == ListMetadatas.end() ? nullptr : &*metadata;
}

void SessionMapState::OnLevelPlayed(const QString& nodeId, bool isWin) {
    // The current node stays, so the same levels remain open after a defeat.
    if (!isWin) return AddLives(-1);
    ListPlayedNodesId.push_back(nodeId);
    CurrentNodeId = nodeId;
}

void SessionMapState::AddLives(int bonus) { Lives = std::clamp(Lives + bonus, 0, MAX_LIVES); }

/*
 * Answers what the tier metadata and a coach's progression hold about a level, a skill or a
 * player. Which trees a player learns from depends on his kind in the tables of the current sport.
 * The progression is keyed by player id and keeps only the ids of skills and abilities; their
 * names, bonuses and limits stay in the metadata, so the two have to be brought together by id.
 */
#include "EpicTiers.h"
#include "IStringProvider.h"
#include "Saved.h"
#include "Sport.h"
#include "SportTables.h"

SAVED(EpicSportsSkill, Name, Id, Type, Rarity, OverrideBonus, OverrideDescription, OverrideImage, ExcludesAnotherBadge)
SAVED(EpicAbility, MaxLevel)
SAVED(EpicPlayerAbility, AbilityId, Level)
SAVED(EpicSeasonGoal, Id, Type, Name, Description, RewardSkillPoints)
SAVED(EpicTiersMetadata, MaxLevel, SkillPointsPerPointsDiff, EndSeasonSkillPointsReward, EndSeasonSkillPointsRewardPerLevel, RewardPayrollBonus,
      RewardTrainingPoints, RewardSkillPoints, CommonTiersColor, UncommonTiersColor, RareTiersColor, EpicTiersColor, WondriskTiersColor,
      UncommonTiersMinLevel, RareMinLevel, EpicMinLevel, SeasonGoalsPerSeason, ListSeasonGoals, BatterSkillsTree, PitcherSkillsTree, MasterySkillsTree,
      SecondMasterySkillstree, SuperheroSkillsTree, ListAbilities, AbilityUnlockPrices, PriceFactorKey)
SAVED(EpicTiersProgression, MaxLevelReached, MapPlayerIdAndUnlockedSkills, MapPlayerIdAndUnlockedAbilities, ListSeasonGoals, HasTakenReward)

namespace {

int KindOf(const SportsPlayer& player) { return Sport::Current().Tables().KindOf(player); }

// Returns a copy, and an empty value for a player who has been taught nothing, without making an
// entry for him.
template <class Map> auto Find(const Map& map, const QString& playerId) {
    const auto found = map.find(playerId);
    return found == map.end() ? typename Map::mapped_type() : found->second;
}

}

QString EpicSportsSkill::GetDescription(const IStringProvider& strings, bool isBatter) const {
    // A text of its own is shown as it stands; the bonus isn't put into it.
    if (!OverrideDescription.isEmpty()) return OverrideDescription;
    const QStringList texts = strings.GetStringArray(isBatter ? "epic_tiers_skills_batters_description" : "epic_tiers_skills_pitchers_description");
    // The type is the index, so the string arrays must keep the order of BadgeType. An index
    // beyond the array gives an empty text.
    return StringExtensions::Format(texts.value(Type), GetBonus());
}

QString EpicAbility::GetDescription(const IStringProvider& strings, bool isBatter) const {
    // Names the base explicitly, as a plain call would come back to this override without end.
    return EpicSportsSkill::GetDescription(strings, isBatter) + strings.GetString("epic_tiers_ability_per_level");
}

QString EpicTiersMetadata::GetColorForLevel(int level) const {
    // Asked first, since the highest level would otherwise fall under the epic colour. The
    // thresholds then go from the highest down, and the first one reached decides.
    if (level == MaxLevel) return WondriskTiersColor;
    return level >= EpicMinLevel ? EpicTiersColor : level >= RareMinLevel ? RareTiersColor : level >= UncommonTiersMinLevel ? UncommonTiersColor : CommonTiersColor;
}

const EpicSkillsTree& EpicTiersMetadata::GetPositionSkillsTree(const SportsPlayer& player) const {
    // Static because a reference to it is returned.
    static const EpicSkillsTree nothing;
    const int kind = KindOf(player);
    return kind == 0 ? BatterSkillsTree : kind == 1 ? PitcherSkillsTree : nothing;
}

const EpicSkillsTree& EpicTiersMetadata::GetPositionMasteryTree(const SportsPlayer& player) const {
    // Each kind but 1 gets the first mastery tree, even one whose own tree is empty, so ask
    // GetPositionSkillsTree first.
    return KindOf(player) == 1 ? SecondMasterySkillstree : MasterySkillsTree;
}

std::vector<QString> EpicTiersProgression::GetListSkillsByPlayerId(const QString& playerId) const { return Find(MapPlayerIdAndUnlockedSkills, playerId); }

std::vector<EpicPlayerAbility> EpicTiersProgression::GetListAbilitiesByPlayerId(const QString& playerId) const {
    return Find(MapPlayerIdAndUnlockedAbilities, playerId);
}

void EpicTiersProgression::AddSkillToPlayer(const SportsPlayer& player, const EpicSportsSkill& skill) {
    // Nothing stops the same skill from being added twice, and the length of this list sets the
    // player's level and next price.
    MapPlayerIdAndUnlockedSkills[player.Id].push_back(skill.Id);
}

void EpicTiersProgression::AddAbilityToPlayer(const SportsPlayer& player, const EpicAbility& ability) {
    auto& abilities = MapPlayerIdAndUnlockedAbilities[player.Id];
    const auto known = std::ranges::find(abilities, ability.Id, &EpicPlayerAbility::AbilityId);
    // A new ability starts at level 0. Learning it again raises it by one, up to its limit: 3 of 4
    // becomes 4, and 4 stays 4.
    if (known == abilities.end()) abilities.push_back({ability.Id});
    else known->Level = std::min(known->Level + 1, ability.MaxLevel);
}

#pragma once
#include "OrderedMap.h"

#include <QString>

#include <vector>

class IStringProvider;
class SportsPlayer;

// Something a player is taught for skill points, beside his training.
struct EpicSportsSkill {
    // What it acts on. A match asks for the first four, the others are for those who are behind, late or ahead.
    enum BadgeType : int {
        Skill1, Skill2, Skill3, Skill4, Skill5, Immortal, LosingSkill1, LosingSkill2, LosingSkill3, LosingSkill4, LateGameSkill1, LateGameSkill2,
        LateGameSkill3, LateGameSkill4, WinningGameSkill1, WinningGameSkill2, WinningGameSkill3, WinningGameSkill4
    };
    enum BadgeRarity : int { Common, Uncommon, Rare, Epic, Wondrisk };

    QString Name, Id;
    BadgeType Type = Skill1;
    BadgeRarity Rarity = Common;
    int OverrideBonus = 0;
    QString OverrideDescription, OverrideImage;     // an icon's name
    QString ExcludesAnotherBadge;                   // its neighbour in the tree: a player learns one of the two

    virtual ~EpicSportsSkill() = default;
    int GetBonus() const { return OverrideBonus > 0 ? OverrideBonus : Rarity + 1; }
    virtual QString GetDescription(const IStringProvider& strings, bool isBatter) const;
};

struct EpicAbility : EpicSportsSkill {
    int MaxLevel = 4;

    QString GetDescription(const IStringProvider& strings, bool isBatter) const override;
};

struct EpicPlayerAbility {
    QString AbilityId;
    int Level = 0;
};

// What a season in the tiers may be good for, beside the cup.
struct EpicSeasonGoal {
    enum GoalType : int { Mvp, Roy, Coty, FiveAllStars, FiftyWins, SixtyWins };

    QString Id;
    GoalType Type = Mvp;
    QString Name, Description;
    int RewardSkillPoints = 1000;
};

using EpicSkillsTree = std::vector<EpicSportsSkill>;        // in the order in which it is learnt

struct EpicTiersMetadata {
    int MaxLevel = 10;
    float SkillPointsPerPointsDiff = 0;
    int EndSeasonSkillPointsReward = 0, EndSeasonSkillPointsRewardPerLevel = 0;
    float RewardPayrollBonus = 0;
    int RewardTrainingPoints = 0, RewardSkillPoints = 0;
    QString CommonTiersColor, UncommonTiersColor, RareTiersColor, EpicTiersColor, WondriskTiersColor;
    int UncommonTiersMinLevel = 0, RareMinLevel = 0, EpicMinLevel = 0;
    int SeasonGoalsPerSeason = 0;
    std::vector<EpicSeasonGoal> ListSeasonGoals;
    EpicSkillsTree BatterSkillsTree, PitcherSkillsTree, MasterySkillsTree, SecondMasterySkillstree, SuperheroSkillsTree;
    std::vector<EpicAbility> ListAbilities;
    std::vector<int> AbilityUnlockPrices;           // to learn one, and to raise it from each level
    QString PriceFactorKey;                         // of the remote setting that multiplies a skill's price; most sports have none

    QString GetColorForLevel(int level) const;
    // A sport teaches the first two kinds of its players at most: batters and pitchers, passers. For all others the tree is empty.
    const EpicSkillsTree& GetPositionSkillsTree(const SportsPlayer& player) const;
    const EpicSkillsTree& GetPositionMasteryTree(const SportsPlayer& player) const;
};

// How far a coach has come, and whom he has taught what.
struct EpicTiersProgression {
    int MaxLevelReached = 0;
    OrderedMap<QString, std::vector<QString>> MapPlayerIdAndUnlockedSkills;
    OrderedMap<QString, std::vector<EpicPlayerAbility>> MapPlayerIdAndUnlockedAbilities;
    std::vector<QString> ListSeasonGoals;
    bool HasTakenReward = false;                    // of this season's champion

    std::vector<QString> GetListSkillsByPlayerId(const QString& playerId) const;
    std::vector<EpicPlayerAbility> GetListAbilitiesByPlayerId(const QString& playerId) const;
    void AddSkillToPlayer(const SportsPlayer& player, const EpicSportsSkill& skill);
    void AddAbilityToPlayer(const SportsPlayer& player, const EpicAbility& ability);
};

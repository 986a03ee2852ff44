#pragma once
#include "EpicTiers.h"
#include "SkillBonuses.h"

#include <memory>
#include <optional>

class Season;
class SportsTeam;

// The mode that climbs tier by tier, and the skills that players are taught for points in this mode and some others.
class EpicEngine {
public:
    ::EpicTiersMetadata EpicTiersMetadata;

    static EpicEngine& GetInstance() { static EpicEngine engine; return engine; }
    void Init(const ::EpicTiersMetadata& metadata) { EpicTiersMetadata = metadata; }
    static EpicTiersProgression& GetProgression();

    void OnGameEnd(bool isWinner, int winnerScore, int loserScore, SportsTeam& coachTeam, bool isPlayoffs, float multiplier) const;

    // The year's end, while the league still knows its winners and its table.
    void OnSeasonEnd(Season& season, SportsTeam& coachTeam, int ddaLevel) const;
    int GetSeasonPoints(int ddaLevel) const { return EpicTiersMetadata.EndSeasonSkillPointsReward + ddaLevel * EpicTiersMetadata.EndSeasonSkillPointsRewardPerLevel; }
    std::vector<EpicSeasonGoal> GetSeasonGoals() const;
    void GenerateSeasonGoals() const;
    const EpicSeasonGoal* GetGoalById(const QString& id) const;
    static bool IsGoalMet(const EpicSeasonGoal& goal, Season& season, const SportsTeam& coachTeam);

    // One of four for a champion who has reached a new tier, or the highest. Once a season.
    enum Reward : int { Star, Payroll, Training, Skills };
    bool CanReceiveReward(bool isChampion, int ddaLevel) const;
    void ApplyEpicReward(Season& season, SportsTeam& coachTeam, int choice) const;

    // Skills. Each costs more than the one before.
    bool CanTeach(const Season& season, const SportsPlayer& player) const;          // in this league, and in his sport
    static std::vector<QString> GetListPlayerSkills(const SportsPlayer& player);
    static bool HasPlayerUnlockedSkill(const SportsPlayer& player, const EpicSportsSkill& skill);
    static int GetPlayerLevel(const SportsPlayer& player) { return int(GetListPlayerSkills(player).size()) + 1; }
    int GetLevelUpPrice(const SportsPlayer& player) const;
    static int GetLevelUpPrice(int level);
    bool UnlockSkill(SportsTeam& coachTeam, SportsPlayer& player, const EpicSportsSkill& skill) const;          // ask first whether it is his turn
    static bool IsSkillUnlockable(const SportsPlayer& player, const EpicSkillsTree& tree, const EpicSportsSkill& skill);
    std::vector<const EpicSportsSkill*> GetListAllAvailableSkills(const SportsPlayer& player) const;
    std::vector<const EpicSportsSkill*> GetPlayerSkillsWithMetadata(const SportsPlayer& player) const;
    int GetBonusFromSkillsAndType(const SportsPlayer& player, EpicSportsSkill::BadgeType type) const;

    SkillBonuses GetBonuses(const SportsPlayer& player) const;
    template <class Player> std::vector<SkillBonuses> GetBonuses(const std::vector<std::shared_ptr<Player>>& players, bool areSkillsEnabled) const {
        std::vector<SkillBonuses> bonuses(players.size());
        for (std::size_t i = 0; areSkillsEnabled && i < players.size(); ++i) bonuses[i] = GetBonuses(*players[i]);
        return bonuses;
    }

    static std::vector<EpicPlayerAbility> GetListPlayerAbilities(const SportsPlayer& player);
    static std::optional<EpicPlayerAbility> GetPlayerAbilityById(const SportsPlayer& player, const EpicAbility& ability);
    int GetAbilityLevelUpPrice(const SportsPlayer& player, const EpicAbility& ability) const;       // 0: there is nothing more to learn
    bool UnlockAbility(SportsTeam& coachTeam, const SportsPlayer& player, const EpicAbility& ability) const;
};

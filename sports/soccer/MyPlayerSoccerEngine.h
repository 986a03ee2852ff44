/*
 * Declares the soccer side of the career mode, called through the interface it overrides. It has
 * no fields of its own: the methods work from the player, match or season they are given.
 */
#pragma once
#include "IMyPlayerSportsEngine.h"

// A soccer player's career: defender, midfielder or striker. Nobody starts in goal.
class MyPlayerSoccerEngine : public IMyPlayerSportsEngine {
public:
    std::vector<int> GetPositions() const override;
    int GetPosition(const SportsPlayer& player) const override;
    const char* GetPositionIcon(int position) const override;
    // Strikers are the rivals whatever the player's own position.
    int GetRivalPosition(const SportsPlayer& player) const override;
    std::array<int, 3> GetSkillsOfRoles() const override { return {0, 3, 2}; }
    std::shared_ptr<SportsPlayer> GeneratePlayer(int position) const override;

    // Empty if the player isn't in the statistics of either side.
    std::optional<MyPlayerGame> FindGame(const GameScore& game, const SportsPlayer& player) const override;
    QStringList GetSeasonFigures(const SportsPlayer& player) const override;
    MyPlayerCareer GetCareer(const SportsPlayer& player) const override;
    int GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const override;
    // The match may be null; conditions on titles are then still checked, the others fail.
    bool IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const override;

    int GetApprovalCoachScore(const SportsPlayer& player) const override;
    int GetApprovalTeammatesScore(const SportsPlayer& player) const override;

    // Returns the club he was swapped with, or null if no swap was found.
    std::shared_ptr<SportsTeam> Trade(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const override;

protected:
    int GetFame(const SportsPlayer& player) const override;
};

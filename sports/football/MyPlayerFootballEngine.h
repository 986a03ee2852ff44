#pragma once
#include "IMyPlayerSportsEngine.h"

// A football player's career: a passer's, since nobody else has the ball in every play.
class MyPlayerFootballEngine : public IMyPlayerSportsEngine {
public:
    std::vector<int> GetPositions() const override;
    int GetPosition(const SportsPlayer& player) const override;
    const char* GetPositionIcon(int) const override { return "sports_football"; }
    std::array<int, 3> GetSkillsOfRoles() const override { return {0, 3, 1}; }
    std::shared_ptr<SportsPlayer> GeneratePlayer(int position) const override;

    std::optional<MyPlayerGame> FindGame(const GameScore& game, const SportsPlayer& player) const override;
    QStringList GetSeasonFigures(const SportsPlayer& player) const override;
    MyPlayerCareer GetCareer(const SportsPlayer& player) const override;
    int GetCareerScore(const SportsPlayer& player) const override;
    int GetChildsPoints() const override { return 2500; }
    int GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const override;
    bool IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const override;

    int GetApprovalCoachScore(const SportsPlayer& player) const override;
    int GetApprovalTeammatesScore(const SportsPlayer& player) const override;

protected:
    int GetFame(const SportsPlayer& player) const override;
};

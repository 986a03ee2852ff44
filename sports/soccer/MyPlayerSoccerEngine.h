#pragma once
#include "IMyPlayerSportsEngine.h"

struct SoccerGameStats;

// A footballer's career: defender, midfielder or striker. Nobody starts in goal.
class MyPlayerSoccerEngine : public IMyPlayerSportsEngine {
public:
    static MyPlayerGame ToGame(const SoccerGameStats& stats);

    std::vector<int> GetPositions() const override;
    int GetPosition(const SportsPlayer& player) const override;
    int GetRivalPosition(const SportsPlayer& player) const override;
    std::shared_ptr<SportsPlayer> GeneratePlayer(int position) const override;

    int GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const override;
    int GetCareerScore(const SportsPlayer& player) const override;
    bool IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const override;

    int GetApprovalCoachScore(const SportsPlayer& player) const override;
    int GetApprovalFansScore(const SportsPlayer& player, int itemBonus) const override;
    int GetApprovalTeammatesScore(const SportsPlayer& player) const override;

    std::shared_ptr<SportsTeam> Trade(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const override;
};

#pragma once
#include "MyPlayerMetadata.h"

#include <array>
#include <memory>

class Season;
class SportsPlayer;
class SportsTeam;

// One match of his: the sport's mark for it, and the five figures that his page tells of it.
struct MyPlayerGame {
    int Score = 0;
    std::array<double, 5> Figures{};
};

// What the single player's career asks of a sport. One without an answer doesn't offer the career.
class IMyPlayerSportsEngine {
public:
    virtual ~IMyPlayerSportsEngine() = default;

    // Players. Positions are the sport's own numbers.
    virtual std::vector<int> GetPositions() const = 0;
    virtual int GetPosition(const SportsPlayer& player) const = 0;
    virtual int GetRivalPosition(const SportsPlayer& player) const { return GetPosition(player); }
    virtual std::shared_ptr<SportsPlayer> GeneratePlayer(int position) const = 0;

    // What his matches and titles are worth.
    virtual int GetStartingFranchisePoints() const { return 250; }
    virtual int GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const = 0;
    virtual int GetCareerScore(const SportsPlayer& player) const = 0;
    virtual bool IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const = 0;

    // From 1 to 100; 0 before anybody can tell.
    virtual int GetApprovalCoachScore(const SportsPlayer& player) const = 0;
    virtual int GetApprovalFansScore(const SportsPlayer& player, int itemBonus) const = 0;
    virtual int GetApprovalTeammatesScore(const SportsPlayer& player) const = 0;

    // Swaps him for a like player of another club, which is the answer; none when no club agrees.
    virtual std::shared_ptr<SportsTeam> Trade(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const = 0;
};

#pragma once
#include "NeverendingData.h"

class IPostmanEngine;
class PlayerProfile;
class SportsTeam;

// The story that runs beside the seasons.
class INeverendingEngine {
public:
    virtual ~INeverendingEngine() = default;
    virtual bool HasStory() const { return false; }             // in this sport
    virtual bool HasStartedMorvaneChapter(const PlayerProfile&) const { return false; }
    virtual void Init(const NeverendingData&) {}
    virtual bool OnSeasonDayPassed(PlayerProfile&, SportsTeam&, SportsTeam* /*rival*/, int /*day*/, bool /*isInPlayoffs*/, IPostmanEngine&) {
        return false;
    }
    virtual void OnGamePlayed(PlayerProfile&, SportsTeam&, bool /*hasWon*/, IPostmanEngine&) {}     // of the league or its playoffs
    virtual void OnSeasonFinished(PlayerProfile&, SportsTeam&, SportsTeam* /*rival*/, bool /*hasWonCup*/, IPostmanEngine&) {}
    virtual void CreateNewRival(PlayerProfile&, SportsTeam&, SportsTeam& /*rival*/, IPostmanEngine&) {}
};

#pragma once
#include "BaseProceduralTextEngine.h"
#include "NeverendingData.h"

class IPostmanEngine;
class PlayerProfile;
class SportsTeam;

// The story that runs beside the seasons.
class INeverendingEngine {
public:
    virtual ~INeverendingEngine() = default;
    virtual bool HasStory() const { return false; }             // in this sport
    virtual bool HasChallenger() const { return false; }        // after its villain
    virtual bool HasStartedMorvaneChapter(const PlayerProfile&) const { return false; }
    virtual bool HasStartedZoderurivuChapter(const PlayerProfile&) const { return false; }
    virtual bool IsMorvaneFemale() const { return false; }
    virtual void Init(const NeverendingData&) {}
    virtual QString Write(const QString& text, const BaseProceduralTextEngine::Tokens& /*names*/) const { return text; }     // in the sport's words

    // Whether somebody joins the user's club.
    virtual bool OnSeasonDayPassed(PlayerProfile&, SportsTeam&, SportsTeam* /*rival*/, int /*day*/, int /*daysInSeason*/, IPostmanEngine&) { return false; }
    virtual void OnGamePlayed(PlayerProfile&, SportsTeam&, SportsTeam* /*rival*/, bool /*hasWon*/, bool /*isInPlayoffs*/, IPostmanEngine&) {}   // of the league or its playoffs
    virtual void OnSeasonFinished(PlayerProfile&, SportsTeam&, SportsTeam* /*rival*/, bool /*hasWonCup*/, IPostmanEngine&) {}
    virtual void CreateNewRival(PlayerProfile&, SportsTeam&, SportsTeam& /*rival*/, IPostmanEngine&) {}
    virtual void DisableRivalry(PlayerProfile&, SportsTeam& /*rival*/) {}
    virtual std::optional<PreparedRandomEvent> GetRandomEvent(const PlayerProfile&, Season&, const SportsTeam&) const { return {}; }
};

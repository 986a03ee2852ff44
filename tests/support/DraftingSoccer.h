#pragma once
#include "DataContainer.h"
#include "LeagueRules.h"
#include "SoccerSport.h"

// Football under a calendar with an early draft day, which needs no other sport to be there.
class DraftingSoccer : public SoccerSport {
public:
    static constexpr int PROSPECTS_DAY = 3, DRAFT_DAY = 6;

    // From then on it is what is played, also after the program's next start.
    static DraftingSoccer& Play() {
        static DraftingSoccer sport;
        static const bool isKnown = (Sport::Add(GameType::Racing, sport), true);
        sport.rules.HasDraftReports = false;
        DataContainer::Instance().Type = isKnown ? GameType::Racing : GameType::Soccer;
        return sport;
    }
    const LeagueRules& GetRules() const override { return rules; }

    LeagueRules rules = SoccerSport::GetRules();

private:
    DraftingSoccer() {
        rules.ProspectsDay = PROSPECTS_DAY;
        rules.DraftDay = DRAFT_DAY;
        rules.UniversitiesDay = 12, rules.UniversitiesReminderDay = 14;
    }
};

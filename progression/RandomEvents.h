#pragma once
#include "RandomEvent.h"

class PlayerProfile;
class Season;

// All that can happen at a club, and what of it happens today.
class RandomEvents {
public:
    std::vector<RandomEvent> ListEvents;

    static RandomEvents& GetInstance();         // what happens to the club that is coached
    void Add(const RandomEvents& others);       // a sport's own

    const RandomEvent* GetEventById(const QString& id) const;

    // At most one a day, by that chance in percent; a new coach is promised one on his sixth day.
    std::optional<PreparedRandomEvent> GetRandomEvent(const PlayerProfile& profile, Season& season, const SportsTeam& team, int eventProbability) const;

    // About this player, or about whom it is drawn for. None when it can be about nobody.
    std::optional<PreparedRandomEvent> PrepareRandomEvent(const RandomEvent& event, const PlayerProfile& profile, const Season& season,
                                                          const SportsTeam& team, const std::shared_ptr<SportsPlayer>& player = nullptr) const;
};

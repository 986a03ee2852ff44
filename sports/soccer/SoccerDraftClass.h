#pragma once
#include "DraftClassOf.h"
#include "SoccerPlayer.h"

// For a league whose calendar has a draft day: soccer's usual one has none.
class SoccerDraftClass : public DraftClassOf<SoccerPlayer> {
public:
    static constexpr int PLAYERS_COUNT = 100;

    void GeneratePlayers(bool isWomenLeague) override;
};

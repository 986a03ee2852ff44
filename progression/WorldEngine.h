#pragma once
#include "RandomEvent.h"

class Season;

// What players may do at a place, and what comes of it.
struct WorldPlaceAction {
    QString InternalLabel;                              // for the log
    std::vector<QString> ListConditionTraits;           // by id; only who has them all
    int ProbabilityThatItWorks = 100;
    std::vector<RandomEventReward> ListRewards;
};

struct WorldPlace {
    QString Id, Name;
    int ProbabilityToDoNothing = 70;
    std::vector<QString> ListConditionTraits;
    std::vector<WorldPlaceAction> ListActions;
};

struct WorldMetadatas {
    int WorldLoopPlayersCount = 0;                      // who go out on a day
    std::vector<WorldPlace> ListPlaces;
};

// Where the players of a league go when they don't play. It concerns every club alike.
class WorldEngine {
public:
    WorldMetadatas worldMetadatas;

    static WorldEngine& GetInstance() { static WorldEngine engine; return engine; }
    void SimulateWorld(Season& season);                 // a day of it
};

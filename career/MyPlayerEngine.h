#pragma once
#include "MyFranchisePlayer.h"

#include <memory>

class IPostmanEngine;
class Season;
class SportsPlayer;
class SportsTeam;
struct SoccerGameStats;

struct MyPlayerMetadata {};

// The my-player career.
class MyPlayerEngine {
public:
    ::MyPlayerMetadata MyPlayerMetadata;

    static MyPlayerEngine& GetInstance() { static MyPlayerEngine engine; return engine; }
    std::shared_ptr<MyFranchisePlayer> GetPlayer() { return nullptr; }
    void OnGameEnd(Season&, SportsTeam&, SportsPlayer&, const SoccerGameStats&) {}
    void OnSeasonEnd(Season&, SportsTeam&) {}
    void ProlongateContract(SportsTeam&, bool /*isExtension*/, IPostmanEngine&) {}
    void AddTrainingPoints(Season&, int /*bonus*/) {}
    void AddFriend(const QString& /*friendId*/) {}
    void RestartGame() {}
};

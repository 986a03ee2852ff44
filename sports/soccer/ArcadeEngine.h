/*
 * Declares the arcade profile, which tracks opponents and results, and the single engine that
 * loads, saves and advances it.
 */
#pragma once
#include <memory>

class SoccerTeam;

// A run of quick matches outside the league.
struct ArcadeUserProfile {
    int CurrentTeamIndex = 0;               // opponents beaten
    std::shared_ptr<SoccerTeam> NextTeam;
    int Wins = 0, Losses = 0;

    int GamesPlayed() const { return Wins + Losses; }
    void Init() { GenerateNewTeam(); }
    void GenerateNewTeam();
    void OnGameEnd(bool isWin);
};

class ArcadeEngine {
public:
    static constexpr const char* PREFS_ARCADE_PROFILE = "PREFS_ARCADE_PROFILE";

    static ArcadeEngine& GetInstance();
    std::shared_ptr<ArcadeUserProfile> GetArcadeProfile();
    void SaveArcadeProfile();
    void OnGameEnd(SoccerTeam& team, bool isWin, int ownGoals, int otherGoals);
    // Drops only the copy in memory; the next GetArcadeProfile asks the store again.
    void RestartGame() { arcadeUserProfile = nullptr; }

private:
    std::shared_ptr<ArcadeUserProfile> arcadeUserProfile;
};

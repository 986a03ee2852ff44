#pragma once
#include <QString>

class SportsPlayer;
class SportsTeam;

struct PlayerGoalGenericMetadatas {};
struct BaseballGoalMetadatas {};
struct BasketGoalMetadatas {};
struct SoccerGoalMetadatas {};

// The goals that the user's favourite player sets himself.
class PlayerGoalsEngine {
public:
    static PlayerGoalsEngine& GetInstance() { static PlayerGoalsEngine engine; return engine; }
    void InitMetadata(const PlayerGoalGenericMetadatas&, const BaseballGoalMetadatas&) {}
    void InitMetadata(const PlayerGoalGenericMetadatas&, const BasketGoalMetadatas&) {}
    void InitMetadata(const PlayerGoalGenericMetadatas&, const SoccerGoalMetadatas&) {}
    void LevelUpPlayer(SportsTeam&, SportsPlayer&) {}
    QString GetFavoritePlayerId() const { return {}; }
    int GetPlayerCurrentLevel(const SportsPlayer&) const { return 0; }
    void RestartGame() {}
};

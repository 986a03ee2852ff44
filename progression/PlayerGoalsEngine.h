#pragma once
#include "PlayerGoal.h"

#include <functional>
#include <memory>
#include <optional>

class SportsPlayer;
class SportsTeam;

// The one player of the club who is more than the others: he has a goal, and grows with each that he reaches.
class PlayerGoalsEngine {
public:
    static PlayerGoalsEngine& GetInstance() { static PlayerGoalsEngine engine; return engine; }

    void InitMetadata(const PlayerGoalGenericMetadatas& generic, const PlayerGoalMetadatas& goals);
    void RestartGame() { data.reset(); }
    bool HasGoals() const { return !goalMetadatas.ListGoalMetadatas.empty(); }             // some sports have no such player

    QString GetFavoritePlayerId() { return Data().FavoritePlayerId; }
    bool HasFavoritePlayer(const std::vector<std::shared_ptr<SportsPlayer>>& players);      // one who has left doesn't count
    void DesignateAsFavoritePlayer(const SportsPlayer& player);

    int GetPlayerCurrentLevel(const SportsPlayer& player);
    int GetMaxLevel() const { return genericMetadatas.MaxLevel; }
    bool HasReachedMaxLevel(const SportsPlayer& player) { return GetPlayerCurrentLevel(player) >= GetMaxLevel(); }
    const PlayerGoal* GetPlayerGoal(const SportsPlayer& player);
    const PlayerGoalMetadata* GetPlayerGoalMetadata(const PlayerGoal& goal) const;
    void IncrementGoalCounter(const SportsPlayer& player, int count);
    // After a match: the favourite comes closer to what he wants to reach. countOf: how often somebody did what a type of goals counts.
    void OnGamePlayed(const SportsTeam& coachTeam, const std::function<int(const QString& playerId, int goalType)>& countOf);

    // For training points; who calls asks first whether the club has them, and saves the season with it.
    bool IsLevelUpAvailable(const SportsPlayer& player);
    int GetLevelUpPrice(const SportsPlayer& player);
    void LevelUpPlayer(SportsTeam& coachTeam, SportsPlayer& player);
    int GetResetGoalPrice() const { return genericMetadatas.ResetGoalPrice; }
    void ResetCurrentGoal(SportsTeam& coachTeam, const SportsPlayer& player);

private:
    PlayerGoalData& Data();
    void GenerateGoalForPlayer(const SportsPlayer& player);
    void SaveGoals();

    PlayerGoalGenericMetadatas genericMetadatas;
    PlayerGoalMetadatas goalMetadatas;
    std::optional<PlayerGoalData> data;
};

#pragma once
#include "OrderedMap.h"

#include <QString>

#include <vector>

// A kind of aim for a favourite player. What it counts is the sport's own list.
struct PlayerGoalMetadata {
    QString Id, Name, Description, SuccessText;
    int MinRange = 0, MaxRange = 0;
    bool CanRangeBeMultipliedByLevel = true;
    int Type = 0;
    int Kind = -1;                  // of players who can reach it, see SportTables::KindOf; -1: everybody
};

struct PlayerGoalMetadatas {
    std::vector<PlayerGoalMetadata> ListGoalMetadatas;
};

struct PlayerGoalGenericMetadatas {
    std::vector<int> TrainingPointsRequiredForLevelUp;      // for leaving each level
    int MaxLevel = 0, ResetGoalPrice = 0;
};

// What a player wants to reach now.
struct PlayerGoal {
    QString MetadataId;
    int Target = 0, CurrentProgress = 0;

    bool IsFinished() const { return CurrentProgress >= Target; }
    void IncrementProgress(int count);
};

// The favourite, and how far everybody has come who was one.
struct PlayerGoalData {
    QString FavoritePlayerId;
    OrderedMap<QString, int> MapPlayerIdAndlevel;
    OrderedMap<QString, PlayerGoal> MapPlayerIdAndGoal;
};

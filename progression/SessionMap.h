#pragma once
#include <QString>

#include <vector>

struct SessionMapMetadatas {};

// Where the user stands on a session map.
struct SessionMapState {
    std::vector<QString> ListPlayedNodesId;
    QString CurrentNodeId;
    int Lives = 0;
    bool HasWon = false;

    SessionMapState() = default;
    explicit SessionMapState(int lives) : Lives(lives) {}
};

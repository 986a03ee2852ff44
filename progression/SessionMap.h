#pragma once
#include <QString>

#include <memory>
#include <vector>

class SportsTeam;
struct TeamData;

// Something that may change a match on a map: its rules, or the club that waits there.
struct SessionBiome {
    enum class SessionBiomeType : int {
        HardDifficulty, ExtremeDifficulty, GeneratedContact, GeneratedPower, GeneratedPitching, ContactBonus, PowerBonus, StealBonus, PitchingBonus,
        PositionBonus
    };
    QString Id, DescriptionFormatter;
    SessionBiomeType Type = SessionBiomeType::ContactBonus;
    int Probability = 0;                    // percent, at each level
    int BonusValue = 0;
    QString PositionBonus = "C";            // whose, where it is for one position
};

// A match on a map, or a place to rest.
struct SessionMapLevel {
    QString NodeId;
    int LeafLevel = 0;                              // its row
    std::vector<QString> ListChildrenIds;           // where one can go from here
    bool IsHealNode = false, IsBossNode = false;
    std::shared_ptr<SportsTeam> Team;               // a name and a crest; its players come when somebody looks. None where one rests
    std::vector<QString> ListAppliedBiomesId;
};

// The levels lie in rows, and lines lead from one row to the next.
struct SessionMap {
    enum SessionMapDifficulty : int { Regular, Hard, Extreme };

    QString MetadataId;
    SessionMapDifficulty Difficulty = Regular;
    std::vector<SessionMapLevel> ListLevels;        // row by row; the last one is the boss

    SessionMapLevel* GetLevelByNodeId(const QString& nodeId);
    bool IsPlayable(const SessionMapLevel& level, const QString& currentNodeId);        // from where the user stands
};

// A map to choose: how long and wide it gets, who plays there, and what it pays.
struct SessionMapMetadata {
    QString Id, Name, Description, Background, MapColor;
    int StartingLives = 3;
    int MaxLeavesLevel = 2;                         // levels in the row before the boss
    int MinLeavesLevelsNumber = 10, MaxLeavesLevelsNumber = 10;         // rows
    float MinOps = 0.76f;                           // how well its clubs bat
    QString UnlockedMetadataId;                     // the map to win before
    int WinReward = 0;
    std::vector<SessionBiome> ListLevelBiomes, ListBossBiomes, ListHardDifficultyBiomes, ListExtremeDifficultyBiomes;

    SessionMap GenerateSessionMap(const TeamData& teamData) const;
    std::vector<SessionBiome> GetBiomes(const SessionMapLevel& level, SessionMap::SessionMapDifficulty difficulty) const;     // that may apply
    int GetMapReward(SessionMap::SessionMapDifficulty difficulty) const { return WinReward * (difficulty + 1); }

private:
    std::vector<int> DrawRows() const;
};

struct SessionMapMetadatas {
    int EntryPrice = 100;
    std::vector<SessionMapMetadata> ListMetadatas;

    const SessionMapMetadata* GetMetadataById(const QString& id) const;
};

// Where the user stands on a session map.
struct SessionMapState {
    static constexpr int MAX_LIVES = 10;

    std::vector<QString> ListPlayedNodesId;         // won or rested at
    QString CurrentNodeId;
    int Lives = 0;
    bool HasWon = false;

    SessionMapState() = default;
    explicit SessionMapState(int lives) : Lives(lives) {}

    void OnLevelPlayed(const QString& nodeId, bool isWin);
    void AddLives(int bonus);
    void HealMe() { AddLives(1); }
    void Win() { HasWon = true; }
    bool HasLost() const { return Lives <= 0; }
};

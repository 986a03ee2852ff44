#pragma once

class Season;
class SportsTeam;

struct EpicTiersMetadata {
    int MaxLevel = 10;
};
struct EpicTiersProgression {};

// The mode that climbs tier by tier.
class EpicEngine {
public:
    ::EpicTiersMetadata EpicTiersMetadata;

    static EpicEngine& GetInstance() { static EpicEngine engine; return engine; }
    void Init(const ::EpicTiersMetadata& metadata) { EpicTiersMetadata = metadata; }
    void OnGameEnd(bool /*isWinner*/, int /*winnerScore*/, int /*loserScore*/, SportsTeam&, bool /*isPlayoffs*/, float /*multiplier*/) {}
    void OnSeasonEnd(Season&, SportsTeam&, int /*ddaLevel*/) {}
};

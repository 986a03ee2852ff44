#pragma once
#include "GameType.h"
#include "SeasonConfig.h"

// A game in the list of the user's games.
struct GameSaveMetadata {
    enum SeasonPart : int { League, Preseason, Knockout, Offseason };

    QString GameId;
    QString TeamLogo, TeamName, TeamColor;
    int SeasonDay = 0;
    bool IsHardMode = false, IsExtremeMode = false, IsDynamicDifficultyOn = false, IsCareerMode = false, IsGodMode = false,
         IsMyPlayerMode = false;
    QString ScenarioId;
    SeasonConfig::SpecialGameMode GameMode = SeasonConfig::None;
    QString CustomModName;
    double LastModificationDate = 0;
    int SeasonsCount = 0;
    SeasonPart Part = League;
    GameType Type = GameType::Soccer;       // the only one there was when this wasn't kept yet

    GameSaveMetadata() = default;
    explicit GameSaveMetadata(const QString& gameId) : GameId(gameId) {}
};

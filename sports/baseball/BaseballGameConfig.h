#pragma once
#include "SeasonConfig.h"

// The options of one match.
struct BaseballGameConfig {
    QString UserTeamId;                     // only his matches are harder or easier
    bool IsHardMode = false, IsExtremeMode = false;
    bool IsRetroMode = false;               // home runs are rare
    bool IsSuperLegendsMode = false;        // legends are as good as people say
    int DdaLevel = 0;                       // by how much the league follows his success
    bool AreSkillsEnabled = false;          // what players were taught counts
    int ContactBonus = 0, PowerBonus = 0, StealBonus = 0, PitchingBonus = 0;       // of a match on a map
    QString PositionBonus;                  // whoever plays there …
    int PositionBonusValue = 0;             // … has so much more
    int BalanceLevel = 0;                   // -3 to 3: what the league's batters have become, its pitchers make up for

    BaseballGameConfig() = default;
    BaseballGameConfig(const SeasonConfig& seasonConfig, const QString& userTeamId)
        : UserTeamId(userTeamId), IsHardMode(seasonConfig.IsHardMode), IsExtremeMode(seasonConfig.IsExtremeMode) {}
};

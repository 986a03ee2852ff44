#pragma once

// What the user has chosen for all his games.
struct GameSettings {
    bool HasEnabledDailyBonusNotifications = true, HasMpNotifications = true;
    bool HasAcceptedTerms = false;
    bool HasEnabledSlowGames = false;
    bool HasEnabledInjuries = false;
    bool HasEnabledLeaderboards = false;
    bool IsItFirstSeason = true;
    bool HasSoundEnabled = true;
    bool HasPlayByPlayEnabled = false;
};

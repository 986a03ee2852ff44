#pragma once
#include <QString>

class IAnalyticsSender;
class INeverendingEngine;
class IPersonaEngine;
class IPostmanEngine;
class IStringProvider;
class ITavrelEngine;

// What a league needs of the rest of the game while it is played: whose club is the user's, and who writes, posts and tells.
struct LeagueServices {
    QString PlayerTeamId;
    const IStringProvider& Strings;
    IPersonaEngine& Persona;
    ITavrelEngine& Tavrel;
    IPostmanEngine& Postman;
    INeverendingEngine& Neverending;
    IAnalyticsSender& Analytics;

    static LeagueServices Current();        // those of the game that is open
};

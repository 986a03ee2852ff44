#pragma once
#include "SportsTeam.h"

class BaseballPlayer;
class BaseballSeason;
struct Scenario;

// One of a roster's players: grades from 1 to 7 for three skills, and a glove up to 99.
struct BaseballCustomRosterPlayer {
    QString Id, Name;
    int Age = 25;
    QString Avatar;                     // a picture's address
    int Jersey = -1;
    int Position = 0;                   // of a batter: 1B, 2B, 3B, SS, LF, CF, RF, C, DH
    int Stat1 = 3, Stat2 = 3, Stat3 = 3, Stat4 = 50;
    bool IsStarter = false;

    int GetPlayerLevel() const;
};

// A club that is at home in one of the league's cities, and what is different about it there.
struct BaseballCustomRosterTeam {
    QString City, OverrideCityName, Name, Logo, Color, CustomLogoUrl;
    std::vector<BaseballCustomRosterPlayer> ListBatters, ListPitchers;
};

// A league of the user's own: a file in a folder beside the games. Each is a scenario.
struct BaseballCustomRoster {
    double Version = 1;
    std::vector<BaseballCustomRosterTeam> ListTeams;

    static QString GetFolder();
    static std::vector<Scenario> FindScenarios();                               // also of files that can't be used, with what is wrong
    static bool IsCustom(const QString& scenarioId);
    static BaseballCustomRoster Read(const QString& scenarioId);                // throws, and says what is wrong

    SportsTeam::Rosters TransformModDataIntoListExistingPlayers() const;        // by city
    void ChangeClubs(BaseballSeason& season) const;

private:
    QString FindProblem() const;
};

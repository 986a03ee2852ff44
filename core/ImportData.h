#pragma once
#include <QString>

#include <optional>
#include <vector>

// A document with other names for players and clubs, written by a user.
struct ImportPlayer {
    QString Id;                     // the name he has now
    QString Name, Avatar;
    std::optional<int> Jersey;
};
struct ImportTeam {
    QString City;                   // whose club
    QString Name, Logo, Color, CustomLogo;
};
struct ImportData {
    int Version = 0;
    std::vector<ImportPlayer> ListPlayers;
    std::vector<ImportTeam> ListTeams;
};

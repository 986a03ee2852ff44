#pragma once
#include "PondleUser.h"
#include "SoccerGameConfig.h"

#include <vector>

// What the other coaches' world answers besides accounts.
struct MpApiResponse {
    QString error;                      // set when it refuses
    bool success = false;
    QString message;
    int Points = 0;

    bool IsError() const { return !error.isNull(); }
};

struct MpPondleTeam {
    QString Logo;
};

// A match that the world has played itself. The user is at home.
struct MpGameScore {
    QString id;
    QString homeTeamId, homeTeamCity, homeTeamName, visitorTeamId, visitorTeamCity, visitorTeamName;
    int homeTeamScore = 0, visitorTeamScore = 0;
    MpPondleTeam homeTeam, visitorTeam;
    int EarnedPoints = 0;

    bool IsPlayerWin() const { return homeTeamScore > visitorTeamScore; }
    QString GetWinnerCity() const { return IsPlayerWin() ? homeTeamCity : visitorTeamCity; }
    QString GetLoserCity() const { return IsPlayerWin() ? visitorTeamCity : homeTeamCity; }
};

struct MpHistoryEntry {
    enum EntryType : int { TYPE_WORLD_BEST, TYPE_CONTEST, TYPE_TOWER, TYPE_WEEKLY, TYPE_ARENA };

    PondleUser User;
    int Type = TYPE_WORLD_BEST;
    QString Label;
    qint64 Date = 0;                    // ms
};

struct MpTournamentFranchiseRanking {
    int id = 0, points = 0, ranking = 0, wins = 0;
};

struct MpTournament : MpApiResponse {
    QString title, modifiers = "";      // "0,3": see SoccerGameConfig::ImportFromModifiers
    bool isEnabled = false;
    int lastFranchiseWinner = -1;
    std::vector<MpTournamentFranchiseRanking> franchisePoints;      // by franchise id
    qint64 endDate = 0, NextResetTime = 0;                          // ms

    std::vector<int> GetModifiers() const;
};

struct MpTowerLevel {
    int Id = 0;
    QString Name, TeamCity, TeamName, TeamColor, TeamLogo;

    QString GetTeamName() const { return "The " + TeamCity + " " + TeamName; }
};

struct MpTower {
    bool IsEnabled = false;
    qint64 EndTowerModeTs = 0;          // ms
    MpTowerLevel CurrentLevel, NextLevel;
};

struct MpTowerBonusResponse : MpApiResponse {
    int EnergyBonus = 0, Multiplier = 0;
    int TowerMoney = -1, TowerEnergy = -1;      // -1: not told
    bool Error = false;
};

struct LiveEvent {
    QString Id, Name;
    bool IsEnabled = false;
    QString Description, RewardLabel, PointsLabel, Color;
    int MaxEnergy = 0;
    std::vector<int> Modifiers;
    SoccerGameConfig GameConfig;
    qint64 endDateTs = 0;               // seconds
    int WinPointsBonus = 0, LossPointsBonus = 0;    // who doesn't lose has won
    float RunsPointsFactor = 0;                     // for each goal
    int ShutoutBonus = 0, TenRunsBonus = 0;

    bool IsFinished() const;
    int GetPoints(int ownScore, int otherScore) const;
};

// The custom data of a reward item.
struct PlayfabItem {
    int points = 0;                     // training points
    QString PlayerId;                   // a legend
};

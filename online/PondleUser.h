#pragma once
#include <QDateTime>
#include <QString>

// A coach and his club as other coaches see them: the user himself, an opponent, a friend, a row of a ranking.
struct PondleUser {
    QString Id;                         // none: there is no such account
    QString gamerTag, Name;             // seven characters for friends; the coach
    bool HasTeam = false;
    QString TeamCity, TeamName, TeamColor, TeamLogo;
    int Ranking = 0, TournamentRanking = 0;
    int Elo = 0, Wins = 0, Loses = 0, MpTotalGamesPlayed = 0;
    int ContestTitles = 0, TowerTitles = 0;
    int WorldwideRank = -1;             // by the best rating ever reached
    int energy = 0;
    qint64 NextEnergy = 0;              // ms: when one more comes back; 0: he has all
    int leagueIndex = 0, divisionIndex = 0;
    int achievementLevel = 0;
    QString TeamAsJson;                 // the whole club, of opponents alone
    int franchiseId = -1;
    int tournamentEnergy = 0, tournamentLastPosition = -1, tournamentPoints = 0;
    bool isRegisteredForTournament = false, TournamentHasNotified = true;
    int towerLevel = 0, towerEnergy = 0, towerMoney = 0;
    bool isTowerChampion = false, hasTowerChoiceToMake = false, TowerHasNotified = true;
    int towerLastPosition = -1;
    int LiveEventEnergy = 0, LiveEventPoints = 0;
    bool isKing = false, isFranchiseKing = false;
    int PlayerLevel = 1;                // by matches played, from 1
    int Rank = 0, Score = 0;            // in the ranking that was asked for

    PondleUser();
    QString GetTeamName() const;
    double GetWinningPercentage() const;        // 0.75
};

// A friend the user has played.
struct MpPondleUserHistory {
    QString GamerTag, TeamCity, TeamName, TeamLogo, TeamColor;
    QDateTime LastGame;

    QString GetTeamName() const;
    void CopyFromPondleUser(const PondleUser& user, const QString& gamerTag);
};

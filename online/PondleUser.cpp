/*
 * Lists which fields of a coach's account and of a past opponent are saved, and derives a few
 * values from them. A past opponent is a small copy of an account, taken when he is stored.
 */
#include "PondleUser.h"
#include "Clock.h"
#include "NumberExtensions.h"
#include "Saved.h"

#include <QUuid>

SAVED(PondleUser, Id, gamerTag, Name, HasTeam, TeamCity, TeamName, TeamColor, TeamLogo, Ranking, TournamentRanking, Elo, Wins, Loses,
      MpTotalGamesPlayed, ContestTitles, TowerTitles, WorldwideRank, energy, leagueIndex, divisionIndex, achievementLevel, TeamAsJson, franchiseId,
      tournamentEnergy, tournamentLastPosition, tournamentPoints, isRegisteredForTournament, TournamentHasNotified, towerLevel, towerEnergy,
      towerMoney, isTowerChampion, hasTowerChoiceToMake, TowerHasNotified, towerLastPosition, LiveEventEnergy, LiveEventPoints, isKing,
      isFranchiseKing, PlayerLevel, Rank, Score, NextEnergy)
SAVED(MpPondleUserHistory, GamerTag, TeamCity, TeamName, TeamLogo, TeamColor, LastGame)

PondleUser::PondleUser() : Id(QUuid::createUuid().toString(QUuid::WithoutBraces)) {}

QString PondleUser::GetTeamName() const { return "The " + TeamCity + " " + TeamName; }
// Games won of games decided: 3 wins and 1 loss pass 3 and 4 to Ratio.
double PondleUser::GetWinningPercentage() const { return NumberExtensions::Ratio(Wins, Wins + Loses); }

QString MpPondleUserHistory::GetTeamName() const { return "The " + TeamCity + " " + TeamName; }

void MpPondleUserHistory::CopyFromPondleUser(const PondleUser& user, const QString& gamerTag) {
    // The tag comes from the caller and not from user.gamerTag; SaveFriendInHistory searches by
    // this same one.
    GamerTag = gamerTag;
    TeamCity = user.TeamCity, TeamName = user.TeamName, TeamLogo = user.TeamLogo, TeamColor = user.TeamColor;
    // GetFriendsHistory sorts by this time, so each copy moves the opponent to the front.
    LastGame = Clock::LocalNow();
}

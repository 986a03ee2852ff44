#include "MpRecords.h"
#include "Clock.h"
#include "Saved.h"

SAVED(MpApiResponse, error, success, message, Points)
SAVED(MpPondleTeam, Logo)
SAVED(MpGameScore, id, homeTeamId, homeTeamCity, homeTeamName, visitorTeamId, visitorTeamCity, visitorTeamName, homeTeamScore, visitorTeamScore,
      homeTeam, visitorTeam, EarnedPoints)
SAVED(MpHistoryEntry, User, Type, Label, Date)
SAVED(MpTournamentFranchiseRanking, id, points, ranking, wins)
SAVED(MpTournament, title, modifiers, isEnabled, lastFranchiseWinner, franchisePoints, endDate, NextResetTime)
SAVED(MpTowerLevel, Id, Name, TeamCity, TeamName, TeamColor, TeamLogo)
SAVED(MpTower, IsEnabled, EndTowerModeTs, CurrentLevel, NextLevel)
SAVED(MpTowerBonusResponse, EnergyBonus, Multiplier, TowerMoney, TowerEnergy, Error)
SAVED(LiveEvent, Id, Name, IsEnabled, Description, RewardLabel, PointsLabel, Color, MaxEnergy, Modifiers, GameConfig, endDateTs, WinPointsBonus,
      LossPointsBonus, RunsPointsFactor, ShutoutBonus, TenRunsBonus)
SAVED(PlayfabItem, points, PlayerId)

bool LiveEvent::IsFinished() const { return !IsEnabled || Clock::NowMs() >= endDateTs * 1000; }

/*
 * Names the fields of the online records for Saved.h and works out what isn't a plain field:
 * whether a live event is over, which modifiers a tournament has and what a match in an event is
 * worth.
 */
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

// What is no number is none of them.
std::vector<int> MpTournament::GetModifiers() const {
    std::vector<int> numbers;
    // Order and repeats are kept: "0,,x,3" gives 0 and 3.
    for (auto& item : modifiers.split(',', Qt::SkipEmptyParts)) {
        bool isNumber = false;
        const int number = item.toInt(&isNumber);
        if (isNumber) numbers.push_back(number);
    }
    return numbers;
}

int LiveEvent::GetPoints(int ownScore, int otherScore) const {
    // A tie takes the win bonus, and the goals' share is cut to a whole number. With a win bonus
    // of 100, a factor of 2.5 and a shutout bonus of 20, a 3:0 gives 100 + 7 + 20 = 127.
    return (ownScore >= otherScore ? WinPointsBonus : LossPointsBonus) + int(RunsPointsFactor * float(ownScore)) + (otherScore == 0 ? ShutoutBonus : 0) +
           (ownScore >= 10 ? TenRunsBonus : 0);
}

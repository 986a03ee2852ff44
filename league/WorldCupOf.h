/*
 * Keeps the selections and days of one sport under their concrete types and hands them to the
 * common cup logic as lists of base pointers.
 */
#pragma once
#include "SharedList.h"
#include "SportsTeam.h"
#include "WorldCup.h"

// A cup with the selections and days of its sport.
template <class TeamType, class GameDayType> class WorldCupOf : public WorldCup {
public:
    std::vector<std::shared_ptr<TeamType>> ListTeams;
    std::vector<std::shared_ptr<GameDayType>> listGameDays;

    TeamList GetListTeams() const override { return CastList<SportsTeam>(ListTeams); }
    std::vector<std::shared_ptr<GameDay>> GetListGameDays() const override { return CastList<GameDay>(listGameDays); }
    // The day is stored before it is returned, so games added by the caller land in the cup's own
    // day.
    std::shared_ptr<GameDay> AddGameDay() override { return listGameDays.emplace_back(std::make_shared<GameDayType>()); }
};

/*
 * Hands the playoff code its four lists, earliest round first and the final last, since TakeRounds
 * drops from the front what a league doesn't play.
 */
#pragma once
#include "SeasonOf.h"

// What the seasons of sports with four rounds of series keep, whatever is played.
template <class TeamType, class StatsType, class GameDayType> class SeriesSeasonOf : public SeasonOf<TeamType, StatsType, GameDayType> {
public:
    std::shared_ptr<TeamType> freeAgentsTeam;
    std::vector<QString> ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds, ListPlayoffsSecondRoundTeamIds;
    QString MvpPlayerId;

    std::vector<std::vector<QString>*> GetPlayoffsRounds() override {
        // These point to the season's own fields, so whoever changes a list changes the season.
        return this->TakeRounds({&ListPlayoffsWildcardTeamIds, &ListPlayoffsFirstRoundTeamIds, &ListPlayoffsSecondRoundTeamIds,
                                 &this->ListPlayoffsFinaleTeamIds});
    }
    QString GetSeasonMvpId() const override { return MvpPlayerId; }
    void RestartSeason() override {
        Season::RestartSeason();
        MvpPlayerId = QString();
    }

protected:
    std::shared_ptr<TeamType>& FreeAgents() override { return freeAgentsTeam; }
};

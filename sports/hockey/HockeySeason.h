#pragma once
#include "HockeyGameScore.h"
#include "HockeyTeam.h"
#include "HockeyTeamStats.h"
#include "SeasonOf.h"

// The hockey league: 32 clubs in the west and the east, 82 days, then four rounds of series.
class HockeySeason : public SeasonOf<HockeyTeam, HockeyTeamStats, HockeyGameDay> {
public:
    std::shared_ptr<HockeyTeam> freeAgentsTeam;
    std::vector<QString> ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds, ListPlayoffsSecondRoundTeamIds;
    QString MvpPlayerId;

    void PlayGame(GameScore& game) override;
    std::vector<std::vector<QString>*> GetPlayoffsRounds() override;
    bool IsPlayerWorthyOfTheHall(const SportsPlayer& player) const override;
    QString GetSeasonMvpId() const override { return MvpPlayerId; }

    void RestartSeason() override;
    void TrainSkill(SportsPlayer& player, SportsTeam& team, int skill) override;
    void UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& stats) override;

protected:
    std::shared_ptr<HockeyTeam>& FreeAgents() override { return freeAgentsTeam; }
};

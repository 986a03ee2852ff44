#pragma once
#include "FootballGameScore.h"
#include "FootballTeam.h"
#include "SeriesSeasonOf.h"

// The football league: 32 clubs in the west and the east, seventeen Sundays, then three rounds in which one match decides.
class FootballSeason : public SeriesSeasonOf<FootballTeam, SportsTeamStats, FootballGameDay> {
public:
    QString RookieYearId;

    void PlayGame(GameScore& game) override;
    void GenerateGameDayForDay(int day) override;
    std::vector<std::vector<QString>*> GetPlayoffsRounds() override {
        return {&ListPlayoffsFirstRoundTeamIds, &ListPlayoffsSecondRoundTeamIds, &ListPlayoffsFinaleTeamIds};
    }
    QString GetSeasonRoyId() const override { return RookieYearId; }
    void RestartSeason() override;
    std::shared_ptr<SportsPlayer> FindCupMvp(const GameScore& lastMatch) const override;
    void SignRemainingBigFreeAgents(const QString& playerTeamId) override;
};

#include "BaseballTest.h"

using BaseballSeasonTest = BaseballTest;

TEST_F(BaseballSeasonTest, ACareerStaysHealthy) {
    Season::HasAssistant = true;
    const auto season = FoundBaseballLeague();
    for (int year = 1; year <= 3; ++year) {
        SCOPED_TRACE(year);
        while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));

        int wins = 0, losses = 0;
        for (auto& stats : season->ListTeamsStats) wins += stats.Wins, losses += stats.Loses;
        EXPECT_EQ(wins, 30 * 41);
        EXPECT_EQ(losses, wins);
        ASSERT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));

        VoEngine::StartNextSeason(*season, *season->ListTeams[0]);
        VoEngine::EndOffseason(*season);
        for (auto& club : season->ListTeams) EXPECT_TRUE(club->IsPlayable({}, {})) << qPrintable(club->ToString());
    }
}

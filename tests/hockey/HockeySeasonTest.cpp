/*
 * Plays whole hockey leagues through the engine and checks what is left behind: tables, playoffs,
 * letters, articles, trade offers and saved data. A test founds a league, finishes days until the
 * moment it cares about, and then reads the season or the shared DataContainer. Finishing a day
 * changes both, so whatever is to be compared later is taken before the next day is played. Two
 * tests skip the calendar and hand a score made by hand to the code that handles it.
 */
#include "BasePostmanEngine.h"
#include "GameConsts.h"
#include "HockeySeasonHistory.h"
#include "HockeyTest.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "JsonConverter.h"
#include "LeagueServices.h"
#include "PlayerProfile.h"

#include <QRegularExpression>
#include <QSet>

using HockeySeasonTest = HockeyTest;

TEST_F(HockeySeasonTest, ACareerStaysHealthy) {
    Season::HasAssistant = true;
    const auto season = FoundHockeyLeague();
    for (int year = 1; year <= 3; ++year) {
        SCOPED_TRACE(year);
        while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));

        int wins = 0, losses = 0;
        for (auto& stats : season->ListTeamsStats) wins += stats.Wins, losses += stats.Loses;
        // Two clubs share a match, so 32 clubs with 82 games each make 32 * 41 = 1312 wins. The
        // sum is taken after the playoffs and still has to be exact, so their matches may not
        // enter these totals.
        EXPECT_EQ(wins, 32 * 41);
        EXPECT_EQ(losses, wins);
        // Fetched before the next season starts, because his name is compared with the history
        // that StartNextSeason writes.
        const auto mvp = season->GetPlayerById(season->MvpPlayerId);
        ASSERT_TRUE(mvp);
        EXPECT_GT(mvp->GetSeasonPs(), 5);
        ASSERT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));

        VoEngine::StartNextSeason(*season, *season->ListTeams[0]);
        const auto history = std::dynamic_pointer_cast<HockeySeasonHistory>(DataContainer::Instance().GetSeasonHistory().back());
        EXPECT_GT(history->MostGoals, 30);
        EXPECT_EQ(history->MvpName, mvp->Name);
        // The squads are checked after this call, since clubs may have gaps during the summer.
        VoEngine::EndOffseason(*season);

        // A new set each year: the same man may be met again next year, but not twice within one.
        QSet<QString> players;
        for (auto& club : season->ListTeams) {
            EXPECT_TRUE(club->IsPlayable({}, {})) << qPrintable(club->ToString());
            for (int place = 0; place < HockeyTeam::PLACES; ++place) EXPECT_TRUE(club->GetPlayerAt(place)) << qPrintable(club->ToString()) << place;
            for (auto& player : club->ListPlayers) {
                EXPECT_FALSE(players.contains(player->Id)) << qPrintable(player->Name) << " is in two clubs";
                players.insert(player->Id);
            }
        }
    }
}

// There are none to win any more.
TEST_F(HockeySeasonTest, AfterTheFinalNobodySpeaksOfPoints) {
    const auto season = FoundHockeyLeague();
    const HockeyTeam &club = *season->ListTeams[0], &other = *season->ListTeams[1];
    auto& container = DataContainer::Instance();
    HockeyGameScore score;
    score.homeTeamId = club.Id, score.visitorTeamId = other.Id, score.FinalHomeTeamScore = 3;
    season->CurrentPlayoffsStep = int(season->GetPlayoffsRounds().size());
    // Score and playoff step stay the same in both passes and isFinal alone differs. The pass with
    // false shows that the phrase does turn up, without which a count of zero would prove nothing.
    // As it comes first, its posts must be gone from the list when the second pass counts.
    for (const bool isFinal : {false, true}) {
        int points = 0;
        // The wording varies, so one match says little; 200 of them give the phrase ample chance
        // to appear.
        for (int i = 0; i < 200; ++i) {
            container.GetPersonaEngine().GenerateMessagesForGame(*container.StringProvider, score, club, other, isFinal, club.Id, club.GetListAllPlayers());
            for (auto& post : container.GetPersonaEngine().GetListMessages()) points += post.Content.contains("two points", Qt::CaseInsensitive);
        }
        EXPECT_EQ(points == 0, isFinal);
    }
}

TEST_F(HockeySeasonTest, WinterNamesItsHeroesAndWhoIsWatched) {
    const auto season = FoundHockeyLeague();
    const auto hero = season->GetFreeAgentsTeam()->ListPlayers[0];
    const auto club = season->ListTeams[1];
    // Both are set before StartOffseason, which is the call that has to produce the letter about
    // him.
    hero->LastTeamId = club->Id, hero->UniqueId = "legend";
    const LeagueServices services = LeagueServices::Current();
    season->StartOffseason(services);
    EXPECT_TRUE(HasLetterAbout(hero->Id));

    const auto watched = club->GetBestPlayer();
    watched->CurrentContract = std::make_shared<SportsContract>(1, 5, false, false);
    // With no next contract and no offers left over, what the summer brings him starts from
    // nothing.
    watched->NextContract = nullptr, watched->ListOfferedContract.clear();
    DataContainer::Instance().GetWatchList() = {watched->Id};
    while (season->OffseasonDay < GameConsts::OFFSEASON_FREE_AGENCY_DAY) season->AdvanceOffseason(services);
    EXPECT_TRUE(HasLetterAbout(watched->Id));
}

// Each letter names who would come, and no swap is proposed twice in a year.
TEST_F(HockeySeasonTest, SwapsAreProposedOnceAndCanBeMade) {
    const auto season = FoundHockeyLeague();
    QSet<QString> proposed;
    while (season->CurrentDay < 44) {
        // The size tells whether this day added a proposal. On other days the offers aren't looked
        // at, since one that is still open would be taken for a repetition.
        const auto before = season->listMadeTradeOffers.size();
        ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
        const auto offers = DataContainer::Instance().getListTradeOffers();
        for (std::size_t i = 0; season->listMadeTradeOffers.size() > before && i < offers.size(); ++i) {
            EXPECT_FALSE(proposed.contains(offers[i].GetOfferHash()));
            EXPECT_FALSE(offers[i].GetPrice(*season->GetTeamById(offers[i].proposingTeamId)).isEmpty()) << "for nobody";
            proposed.insert(offers[i].GetOfferHash());
        }
    }
    // Without this the test would pass if no club ever proposed anything.
    EXPECT_GT(proposed.size(), 3);
}

TEST_F(HockeySeasonTest, SeriesGoOnUntilSomebodyHasWonEnough) {
    const auto season = FoundHockeyLeague();
    while (!season->IsInPlayoffs()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    const auto table = season->GetStandings();
    const auto& cup = season->ListPlayoffsWildcardTeamIds;
    ASSERT_EQ(cup.size(), 16u);
    // The first plays the eighth: places 0 and 7 of the table stand side by side in the cup. The
    // second half of the cup begins with place 16, the first club of the other sixteen.
    EXPECT_EQ(cup[0], table[0]->Id);
    EXPECT_EQ(cup[1], table[7]->Id);
    EXPECT_EQ(cup[8], table[16]->Id);
    const int firstDay = season->CurrentDay;
    while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    // The first round needs three wins in at most five matches, the later ones four in at most
    // seven. That gives 15 days if no series drags on, and 26 at the longest.
    EXPECT_GE(season->CurrentDay - firstDay, 3 + 4 + 4 + 4);
    EXPECT_LE(season->CurrentDay - firstDay, 5 + 7 + 7 + 7);
}

TEST_F(HockeySeasonTest, TheAllStarArticleNamesWhoHasWon) {
    const auto season = FoundHockeyLeague();
    while (season->CurrentDay <= 41) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    // Kept in a variable because the iterator found next points into it. The letter then leads to
    // the article through its tagId.
    const auto letters = DataContainer::Instance().GetPostmanEngine().GetListMessagesForInbox(false);
    const auto letter = std::ranges::find(letters, BasePostmanEngine::LEGENDS_CONTEST_TAG, &PostmanMessage::tag);
    ASSERT_TRUE(letter != letters.end());
    const auto article = DataContainer::Instance().GetTavrelEngine().GetArticleById(letter->tagId);
    ASSERT_TRUE(article);
    EXPECT_TRUE(article->Content.contains(QRegularExpression("(and|to|for) the (West|East)"))) << qPrintable(article->Content);
}

TEST_F(HockeySeasonTest, EverythingIsAsItWasAfterARestart) {
    const auto season = FoundHockeyLeague();
    for (int day = 0; day < 9; ++day) ASSERT_NO_FATAL_FAILURE(FinishDay(*season, true));
    // Both texts are made before the restart. The results of a game day are compared apart from
    // the season itself.
    const QString before = JsonConverter::ToJson(season), results = JsonConverter::ToJson(season->GetGameDay(8));
    RestartProgram();
    const auto restored = HockeyDataContainer::Instance().GetSeason();
    ASSERT_TRUE(restored);
    // Compared inside EXPECT_TRUE, so a failure prints a few words and not two whole seasons.
    EXPECT_TRUE(before == JsonConverter::ToJson(restored)) << "the season has changed";
    EXPECT_TRUE(results == JsonConverter::ToJson(restored->GetGameDay(8))) << "the results have changed";
}

TEST_F(HockeySeasonTest, WhoLosesInOvertimeGetsAPoint) {
    const auto season = FoundHockeyLeague();
    const auto& loser = *season->ListTeams[1];
    HockeyGameScore game;
    game.homeTeamId = season->ListTeams[0]->Id, game.visitorTeamId = loser.Id;
    game.FinalHomeTeamScore = 3, game.FinalVisitorTeamScore = 2;
    // The visitors lose 3:2 twice, first in regular time and then in overtime. The winner gets 2 +
    // 2 = 4 points, the loser 0 + 1 = 1, and both defeats still count among Loses.
    for (const bool isLong : {false, true}) {
        game.WentToOvertime = isLong;
        // The update is called once for each club, with that club's own stats.
        for (auto& team : {season->ListTeams[0], season->ListTeams[1]})
            season->UpdateTeamStatsAfterGame(game, *team, *season->GetTeamStatsById(team->Id));
    }
    EXPECT_EQ(season->GetTeamStatsById(season->ListTeams[0]->Id)->GetSeasonPoints(), 4);
    EXPECT_EQ(season->GetTeamStatsById(loser.Id)->GetSeasonPoints(), 1);
    EXPECT_EQ(season->GetTeamStatsById(loser.Id)->Loses, 2);
}

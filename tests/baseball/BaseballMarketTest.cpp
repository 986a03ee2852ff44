/*
 * Checks how pitchers and batters are balanced in scouting, drafting and trading, and how the
 * press presents a prospect. The tests that need a league found one first, then work through
 * global engines that share its data. CountPitchers() gives the measure for most of them.
 */
#include "BaseballDraftClass.h"
#include "BaseballSport.h"
#include "BaseballTest.h"
#include "DraftScouts.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "ScoutingEngine.h"
#include "Trader.h"

class BaseballMarketTest : public BaseballTest {
protected:
    // The cast is to a reference, so a player who isn't a baseball player throws instead of going
    // uncounted.
    static int CountPitchers(const SportsTeam::PlayerList& players) {
        return int(std::ranges::count_if(players, [](auto& player) { return dynamic_cast<const BaseballPlayer&>(*player).IsPitcher(); }));
    }
};

TEST_F(BaseballMarketTest, ScoutsMarkAsManyPitchersAsBatters) {
    FoundBaseballLeague();
    auto& scouts = ScoutingEngine::GetInstance().GetDraftScouts();
    // One scout for each job, recruited before the draft is scouted automatically.
    for (const auto job : DraftScouts::JOBS) scouts.Recruit(std::make_shared<DraftScout>("Odric", 0, 40, "Emberton"), job);
    BaseballDraftClass prospects;
    prospects.GeneratePlayers(false);
    ASSERT_TRUE(prospects.AutoScoutDraft());
    // A copy of the list, from which everyone unmarked is removed; the draft class keeps its
    // players.
    auto marked = prospects.GetListPlayers();
    std::erase_if(marked, [&](auto& player) { return !prospects.IsFavorite(*player); });
    EXPECT_EQ(marked.size(), 20u);
    EXPECT_EQ(CountPitchers(marked), 10);
}

TEST_F(BaseballMarketTest, ScoutsAbroadFindBattersAndLegendsAreOfBothKinds) {
    constexpr int DRAWN = 2000;
    const auto& sport = Sport::Current();
    const auto legends = Sport::Current().GetLegends();
    SportsTeam::PlayerList found, joined;
    for (int i = 0; i < DRAWN; ++i) found.push_back(sport.MakeProspect()), joined.push_back(sport.DrawLegend(legends));
    // The division drops the fraction of the percentage. With 2000 draws the standard error is
    // about one point, well within the tolerance of 5.
    EXPECT_NEAR(CountPitchers(found) * 100 / DRAWN, 35, 5);
    EXPECT_NEAR(CountPitchers(joined) * 100 / DRAWN, 50, 5) << "though fewer of them pitch";
}

TEST_F(BaseballMarketTest, PitchersAreOfferedOnlyWhenNothingPleasesThem) {
    const auto season = FoundBaseballLeague();
    const auto& club = *season->ListTeams[5];
    // Gives the whole club one morale, lets the trade block be filled and returns those of the
    // club who are on it. At 5 batters alone may appear; at 0 pitchers must too.
    const auto listOffered = [&](int morale) {
        for (auto& player : club.GetListAllPlayers()) player->Morale = morale;
        Trader::AddBadPlayersToTeamBlock(*season, DataContainer::Instance().getPlayerTeamId());
        auto players = club.GetListAllPlayers();
        std::erase_if(players, [&](auto& player) { return !std::ranges::count(season->GetTradeBlock(club.Id), player->Id); });
        return players;
    };
    const auto unhappy = listOffered(5);
    EXPECT_FALSE(unhappy.empty());
    EXPECT_EQ(CountPitchers(unhappy), 0);
    EXPECT_GT(CountPitchers(listOffered(0)), 0);
}

TEST_F(BaseballMarketTest, NoClubOffersJackTalbrook) {
    const auto season = FoundBaseballLeague();
    const QString user = DataContainer::Instance().getPlayerTeamId();
    // Offers must exist before the renaming, otherwise the empty list at the end would prove
    // nothing about the name.
    EXPECT_FALSE(Trader::GenerateTradeOffersBetweenTeams(*season, user).empty());
    for (auto& club : season->ListTeams)
        if (club->Id != user)
            for (auto& player : club->GetListAllPlayers()) player->Name = "Jack Talbrook";
    EXPECT_TRUE(Trader::GenerateTradeOffersBetweenTeams(*season, user).empty());
}

TEST_F(BaseballMarketTest, ThePapersKnowAProspectByHisTitle) {
    const auto season = FoundBaseballLeague();
    BaseballDraftClass prospects;
    prospects.ListPlayers = {BaseballBatter::GenerateBatter("Marrick", BaseballBatter::Catcher, SportsPlayer::PLAYER_LEVEL_ROOKIE)};
    // Titles are kept by player id beside the list, so this entry must be in place before the
    // article is written.
    prospects.MapPlayerIdAndTitles[prospects.ListPlayers[0]->Id] = DraftClass::TITLE_ALL_STAR;
    auto& press = DataContainer::Instance().GetTavrelEngine();
    const QString article = press.CreateArticleAboutDraftProjections(DataContainer::Instance().GetPersonaEngine().GetRandomReporter(), prospects, season->GetListTeams());
    // The first pick goes to the first team of the list that was handed over.
    EXPECT_TRUE(press.GetArticleById(article)->Content.contains("1. Marrick (All-star of the class) to " + season->ListTeams[0]->City));
}

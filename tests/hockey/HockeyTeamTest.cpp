/*
 * Checks who stands where in a hockey squad and whether it remains able to play when men leave,
 * arrive, go down to the minor team or are traded. Each test gets a newly generated club from the
 * fixture. Lineup records who holds each place, so a test can change one entry of what it expects
 * and compare the whole. The last test levels two clubs and weakens one position, so that the
 * Trader has a single reason to act.
 */
#include "HockeyMinorTeam.h"
#include "HockeySeason.h"
#include "HockeyTest.h"
#include "Trader.h"

class HockeyTeamTest : public HockeyTest {
protected:
    // The base class is constructed before this member, so the sport is already hockey when the
    // club is made.
    const std::shared_ptr<HockeyTeam> club = MakeClub("Boston");

    std::vector<QString> Lineup() const {
        std::vector<QString> ids;
        // An empty place still gets an entry, which keeps the index equal to the place.
        for (int place = 0; place < HockeyTeam::PLACES; ++place) ids.push_back(club->GetPlayerAt(place) ? club->GetPlayerAt(place)->Id : "");
        return ids;
    }
};

TEST_F(HockeyTeamTest, EverybodyPlaysOnHisSideAndTheBestFirst) {
    for (int place = 0; place < HockeyTeam::PLACES; ++place) {
        const auto player = club->GetPlayerAt(place);
        ASSERT_TRUE(player) << place;
        EXPECT_EQ(player->Position, HockeyTeam::PositionOfPlace(place));
    }
    const auto star = club->GetPlayerAt(1);
    EXPECT_GE(star->GetPlayerRating(), club->GetPlayerAt(4)->GetPlayerRating());
    // The injury alone moves nobody; he goes to the bench when OrganizePositions runs.
    star->InjuryDays = 5;
    club->OrganizePositions();
    EXPECT_EQ(star->LineupPlace, HockeyPlayer::BENCH);
}

TEST_F(HockeyTeamTest, WhoLeavesIsReplacedInHisPlaceAndNobodyElseMoves) {
    club->SwapPlaces(*club->GetPlayerAt(0), *club->GetPlayerAt(11));        // by hand: a right wing on the left
    // Taken after the swap, so filling a gap may not put the two wings back where they belong.
    auto expected = Lineup();
    const auto leaving = club->GetPlayerAt(4);
    // The best centre on the bench, sought before the removal, because that call promotes him by
    // itself. Of two with equal ratings the first in the list is kept.
    std::shared_ptr<HockeyPlayer> next;
    for (auto& player : club->GetListPlayersAtPosition(HockeyPlayer::Center))
        if (player->LineupPlace == HockeyPlayer::BENCH && (!next || player->GetPlayerRating() > next->GetPlayerRating())) next = player;
    club->RemovePlayerById(leaving->Id);
    expected[4] = next->Id;
    EXPECT_EQ(Lineup(), expected);

    club->AddNewPlayer(leaving, true);
    EXPECT_EQ(Lineup(), expected) << "who comes begins on the bench";
    const auto goalie = club->GetPlayerAt(HockeyTeam::GOAL);
    club->SwapPlaces(*goalie, *club->GetPlayerAt(0));
    EXPECT_EQ(Lineup(), expected) << "nobody but a goalkeeper goes into goal";
}

TEST_F(HockeyTeamTest, ASquadCanAlwaysPlay) {
    const auto goalies = club->GetGoaliePlayers();
    // The first list leaves and the second comes. A goalkeeper can't go without another, and a
    // goalkeeper doesn't make up for a defender.
    EXPECT_FALSE(club->IsPlayable({goalies[0]}, {}));
    EXPECT_TRUE(club->IsPlayable({goalies[0]}, {goalies[1]}));
    const auto defenders = club->GetDefensePlayers();
    EXPECT_FALSE(club->IsPlayable({defenders[0]}, {goalies[1]}));
    club->ReleasePlayer(*defenders[1]);                 // in summer there are gaps
    // The squad is already one defender short here, yet a trade of like for like is allowed
    // because it makes nothing worse.
    EXPECT_TRUE(club->CanTrade({defenders[0]}, {defenders[1]}));
    EXPECT_FALSE(club->CanTrade({defenders[0]}, {goalies[1]}));
    club->AddNewPlayer(defenders[1], false);
    HockeyMinorTeam minorTeam;
    // The club can't spare a defender, so the call returns false; a forward can go, and must then
    // be gone from the club.
    EXPECT_FALSE(minorTeam.SendDown(*club, defenders[0]));
    const auto forward = club->GetOffensePlayers()[0];
    EXPECT_TRUE(minorTeam.SendDown(*club, forward));
    EXPECT_FALSE(club->HasPlayer(*forward));
    minorTeam.RecallPlayerFromMinorTeam(*club, forward);
    EXPECT_TRUE(club->HasPlayer(*forward) && minorTeam.ListPlayers.empty());

    club->SetListAllPlayers({});
    club->FillEmptyPlayerSpots({"Frost"});
    EXPECT_TRUE(club->IsPlayable({}, {}));
}

// Clubs swap where one is weak and the other has plenty.
TEST_F(HockeyTeamTest, ClubsSwapWhatTheyNeed) {
    const auto other = MakeClub("Denver");
    for (auto& team : {club, other}) {
        team->SetTeamMoney(400);
        for (auto& player : team->ListPlayers) {
            player->InitialGames = 82;
            player->CareerFigures = {.Goals = 25, .Assists = 25};               // rated 77
            // Potential and UniqueId both change a rating, so they are cleared to leave the
            // figures alone to decide.
            player->Potential = 0, player->UniqueId = QString();
            // Defenders and goalkeepers are rated by these base values, so they are levelled as
            // well. What remains is one weak spot, the centres of the first club.
            player->BaseBlocksPerGame = 2, player->BaseFieldGoalPercentage = 0.1, player->BaseGoalieSavesPercentage = 0.93;
        }
    }
    for (auto& player : club->GetListPlayersAtPosition(HockeyPlayer::Center)) player->CareerFigures = {.Goals = 5};         // 62
    HockeySeason season;
    season.SetConfig(std::make_shared<SeasonConfig>());
    for (auto& team : {club, other}) season.AddNewTeam(team);
    // This id belongs to neither club, so both are free to propose.
    const auto offers = Trader::GenerateTradeOffersBetweenTeams(season, "nobody's");
    ASSERT_EQ(offers.size(), 1u);
    EXPECT_EQ(offers[0].proposingTeamId, club->Id);
    const auto wanted = other->GetPlayerById(offers[0].listWantedPlayersId[0]);
    EXPECT_TRUE(wanted->IsCenterPlayer());
    Trader::AcceptTrade(offers[0], *club, *other);
    EXPECT_TRUE(club->HasPlayer(*wanted));
    EXPECT_TRUE(other->GetPlayerById(offers[0].listProposingTeamPlayersId[0]));
    EXPECT_TRUE(Trader::GenerateTradeOffersBetweenTeams(season, club->Id).empty()) << "the user decides for himself";
    // The same trade backwards, which gives both clubs their old squads for the checks below.
    Trader::AcceptTrade(TradeOffer(club->Id, other->Id, {wanted->Id}, offers[0].listProposingTeamPlayersId, false, false), *club, *other);

    // A coach is asked for whom he would sell, and for nobody else.
    const auto forSale = other->GetListPlayersAtPosition(HockeyPlayer::Center).back(), unwanted = other->GetListPlayersAtPosition(HockeyPlayer::Defense)[0];
    season.TradeBlock[other->Id] = {forSale->Id};
    EXPECT_EQ(Trader::GenerateTradeOffersBetweenTeams(season, other->Id).at(0).listWantedPlayersId, std::vector{forSale->Id});
    // The first club has no lack of defenders, so putting one up for sale brings no offer.
    season.TradeBlock[other->Id] = {unwanted->Id};
    EXPECT_TRUE(Trader::GenerateTradeOffersBetweenTeams(season, other->Id).empty());
}

/*
 * Takes football leagues through their calendar and checks playoffs, titles, payroll, draft,
 * trades and free agents. Longer tests found a league and move it on with FinishDay until the
 * season reports the state they wait for. That call is wrapped in ASSERT_NO_FATAL_FAILURE, because
 * a fatal failure ends just the helper, and a day that doesn't advance would keep the loop
 * running. Tests of a single rule set the state of the season by hand instead. Stadiums and
 * letters are reached through singletons, not through the season.
 */
#include "CommonDraftEngine.h"
#include "FootballHistory.h"
#include "FootballDraftClass.h"
#include "FootballTest.h"
#include "LeagueServices.h"
#include "Sport.h"
#include "StadiumEngine.h"
#include "Trader.h"

#include <map>

using FootballSeasonTest = FootballTest;
using Man = FootballPlayer;

// Days are counted from 0, so the playoffs begin when CurrentDay is 17. Eight clubs with one match
// a round need three rounds (8, 4, 2), which ends the season at 17 + 3 = 20.
TEST_F(FootballSeasonTest, SeventeenSundaysThenOneMatchDecides) {
    const auto season = FoundFootballLeague();
    while (!season->IsInPlayoffs()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    EXPECT_EQ(season->CurrentDay, 17);
    std::map<QString, int> homeMatches;
    for (int day = 0; day < 17; ++day)
        for (auto& game : season->GetGameDay(day)->listGameScores) ++homeMatches[game->homeTeamId];
    // Of 17 matches a club can't have exactly half at home, so a spread of 7 to 10 is accepted.
    for (auto& [club, matches] : homeMatches) EXPECT_TRUE(matches >= 7 && matches <= 10) << matches;

    const auto table = season->GetStandings();
    const auto& cup = season->ListPlayoffsTeamIds;
    ASSERT_EQ(cup.size(), 8u);
    // Place in the cup and rank in the table, both from 0. Places 4 and 5 repeat the pattern of
    // the first two for the second half of the 32 clubs: 16 + 0 and 16 + 3.
    const std::pair<int, int> SEEDS[] = {{0, 0}, {1, 3}, {2, 1}, {3, 2}, {4, 16}, {5, 19}};
    for (auto& [place, rank] : SEEDS) EXPECT_EQ(cup[place], table[rank]->Id);
    while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    EXPECT_EQ(season->CurrentDay, 20);
    const auto hero = season->GetPlayerById(season->CupMvpPlayerId);
    ASSERT_TRUE(hero);
    EXPECT_EQ(season->GetPlayerTeamById(hero->Id)->Id, season->PlayoffsChampionTeamId);
    EXPECT_TRUE(hero->isOffensive());
    EXPECT_TRUE(HasLetterAbout(hero->Id));
}

// Playing up to the first day of the playoffs is enough, as these titles have to be given by then,
// before the cup is decided.
TEST_F(FootballSeasonTest, AYearHasItsHeroes) {
    const auto season = FoundFootballLeague();
    while (!season->IsInPlayoffs()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    // Counts men and not titles: whoever holds the same title twice is counted once.
    const auto count = [&](int title, const auto& fits) {
        return std::ranges::count_if(season->GetAllListPlayers(), [&](auto& player) { return std::ranges::count(player->ListTitles, title) > 0 && fits(*player); });
    };
    const auto anybody = [](auto&) { return true; };
    // Two squads of 21, so 42 men in all. The team of the year below is also 21, made of 11 from
    // the attack and 10 from the defence.
    EXPECT_EQ(count(Man::TITLE_PLAYER_ALL_STAR, anybody), 2 * 21);
    EXPECT_EQ(count(Man::TITLE_PLAYER_ALL_STAR, [](auto& player) { return player.playerPosition == Man::Quarterback; }), 4);
    // Leans on the order of the positions: the two conditions together pick the defensive ones up
    // to and including DefensiveTackle. A new position put in between would change what is
    // counted.
    EXPECT_GE(count(Man::TITLE_PLAYER_ALL_STAR, [](auto& player) { return player.playerPosition <= Man::DefensiveTackle && player.isDefensive(); }), 2);
    EXPECT_EQ(count(Man::TITLE_TEAM_YEAR, [](auto& player) { return player.isOffensive(); }), 11);
    EXPECT_EQ(count(Man::TITLE_TEAM_YEAR, [](auto& player) { return player.isDefensive(); }), 10);
    EXPECT_EQ(count(Man::TITLE_PLAYER_POSITION_YEAR, anybody), Man::POSITIONS);
    EXPECT_EQ(count(Man::TITLE_PLAYER_MVP_CANDIDATE, anybody), 3);
    EXPECT_TRUE(season->GetPlayerById(season->MvpPlayerId)->IsMvp());
    EXPECT_TRUE(season->GetPlayerById(season->RookieYearId));
    EXPECT_FALSE(season->CoachYearTeamId.isEmpty());
}

// The bonus is read before the title is booked, so the four values belong to a champion with 0, 1,
// 2 and 3 earlier cups. The third cup pays 1.5, and the fourth is back at 0.5.
TEST_F(FootballSeasonTest, TheThirdCupPays) {
    const auto season = FoundFootballLeague();
    auto& club = *season->ListTeams[0];
    season->ListPlayoffsTeamIds = {club.Id};
    season->PlayoffsChampionTeamId = club.Id;
    for (const double bonus : {0.5, 0.5, 1.5, 0.5}) {
        EXPECT_EQ(season->GetPayrollBonus(club), bonus);
        season->AddTeamTitlesAtSeasonEnd(club, DataContainer::Instance().GetPostmanEngine());
    }
}

// Once a year, and not in spring. Whose coach builds a team comes home in a better mood.
TEST_F(FootballSeasonTest, TheAllStarTownIsPaidOnce) {
    const auto season = FoundFootballLeague();
    season->StartSpringTraining(LeagueServices::Current());
    // The host is taken once, before the first day, so the town that is paid must be the one that
    // was named in spring.
    auto& host = *season->GetHostOfLegendsContest();
    int contests = 0;
    do {
        const double money = StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(host.Id)->Money;
        ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
        // The contest shows as a jump of more than 50 within one day; smaller changes are taken
        // for ordinary income. The stadium is looked up afresh after the day, and the comparison
        // adds 1 or 0.
        contests += StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(host.Id)->Money > money + 50;
    } while (season->IsPreseason || season->CurrentDay < 6);
    EXPECT_EQ(contests, 1);

    auto& club = *season->ListTeams[0];
    const auto game = season->GetTodayTeamGameScore(club.Id);
    game->FinalHomeTeamScore = 7;
    for (const int style : {SportsTeam::COACHING_TEAM_BUILDING, 1}) {
        club.CoachingStyle = style;
        // The first style leaves the morale at 55, so it is put back to 50 before the next one is
        // tried on the same match.
        for (auto& player : club.ListPlayers) player->changeMorale(50);
        season->UpdateTeamsFromGame(*game, LeagueServices::Current());
        EXPECT_EQ(club.ListPlayers[0]->Morale, style == SportsTeam::COACHING_TEAM_BUILDING ? 55 : 50);
    }
}

// The league plays as well after ten years as at its start, and nobody is left without a club who should have one.
TEST_F(FootballSeasonTest, TenYearsChangeNothing) {
    // A static flag, so it isn't bound to the league founded on the next line.
    Season::HasAssistant = true;
    const auto season = FoundFootballLeague();
    // Average rating of one unit over the 32 clubs. The unit is passed as a pointer to the method
    // that lists it, so attack and defence share the sum.
    const auto rate = [&](FootballTeam::PlayerList (FootballTeam::*unit)() const) {
        double sum = 0;
        for (auto& team : season->ListTeams)
            for (auto& player : (*team.*unit)()) sum += player->GetPlayerRating();
        return sum / 32 / FootballGameConsts::PLAYERS_PER_SQUAD;
    };
    // Taken before the first day and compared with in all ten years. A slow drift adds up against
    // it: one point a year passes for three years and fails in the fourth.
    const double attack = rate(&FootballTeam::GetListPlayersOnOffense), defence = rate(&FootballTeam::GetListPlayersOnDefense);
    for (int year = 1; year <= 10; ++year) {
        SCOPED_TRACE(year);
        double points = 0, sacks = 0, matches = 0;
        while (!season->IsSeasonComplete()) {
            ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
            // Spring matches would blur the averages, and on day 0 no day of the regular season
            // has been finished yet.
            if (season->IsPreseason || season->CurrentDay == 0) continue;
            for (auto& game : season->GetLastGameDay()->listGameScores) {
                points += game->FinalHomeTeamScore + game->FinalVisitorTeamScore;
                sacks += game->GetSum(true, &FootballFigures::DefenseSacks) + game->GetSum(false, &FootballFigures::DefenseSacks);
                ++matches;
            }
        }
        // Divided by two because both clubs' points were added: 24 to 20 makes 44, or 22 for a
        // club. The mean of a year has to lie between 18 and 25.
        EXPECT_NEAR(points / matches / 2, 21.5, 3.5);
        EXPECT_NEAR(sacks / matches / 2, 2.3, 0.8);
        VoEngine::StartNextSeason(*season, *season->ListTeams[0]);
        // StartNextSeason must have run before this, as the last entry of the history is expected
        // to be the year that has just ended.
        const auto history = std::dynamic_pointer_cast<FootballHistory>(DataContainer::Instance().GetSeasonHistory().back());
        EXPECT_GT(history->Passing.Count, 3000);
        EXPECT_FALSE(history->RookieYear.Name.isEmpty());
        VoEngine::EndOffseason(*season);
        // Taking the lower of the two ratings means that a man counts as forgotten when both reach
        // 76. One with 80 on the field and 70 for trades may stay without a club.
        EXPECT_TRUE(std::ranges::none_of(season->GetFreeAgentsTeam()->ListPlayers, [](auto& player) {
            return std::min(player->GetPlayerRating(), player->GetPlayerRatingForTrade()) >= 76;
        }));
        EXPECT_NEAR(rate(&FootballTeam::GetListPlayersOnOffense), attack, 3);
        EXPECT_NEAR(rate(&FootballTeam::GetListPlayersOnDefense), defence, 3);
    }
}

TEST_F(FootballSeasonTest, FourRoundsAreDrafted) {
    const auto season = FoundFootballLeague();
    while (!season->IsDraftOpen()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    EXPECT_EQ(season->CurrentDay, 10);
    const LeagueServices services = LeagueServices::Current();
    const auto prospects = CommonDraftEngine::GetDraftClass(*season, services);
    // A copy of the list, taken before the draft is held, so that the prospects can still be
    // counted whatever the draft does to its class.
    const auto players = std::dynamic_pointer_cast<FootballDraftClass>(prospects)->ListPlayers;
    ASSERT_GE(players.size(), 130u);
    Sport::Current().MakeDraftEngine()->HoldDraft(*season, services);
    // Four rounds of 32 clubs take 128 men, which is why at least 130 prospects were asked for
    // above.
    EXPECT_EQ(std::ranges::count_if(players, [&](auto& player) { return season->GetPlayerTeamById(player->Id) != nullptr; }), 4 * 32);
}

TEST_F(FootballSeasonTest, QuarterbacksComeWhereTheyAreMissed) {
    constexpr int USUAL = 3, MISSED = 8;
    const auto season = FoundFootballLeague();
    // Spoils the quarterbacks of clubs 0 to 7. The class generated next has to hold one more
    // passer for each of these clubs: 3 + 8 = 11.
    for (int club = 0; club < MISSED; ++club)
        for (auto& quarterback : season->ListTeams[club]->GetListPlayersAtPosition(Man::Quarterback)) quarterback->MakeReallyBad();
    FootballDraftClass prospects;
    prospects.GeneratePlayers(false);
    EXPECT_EQ(std::ranges::count(prospects.ListPlayers, Man::Quarterback, [](auto& player) { return player->playerPosition; }), USUAL + MISSED);

    const auto passer = Man::GeneratePlayer("Passer", Man::Quarterback, Man::PLAYER_LEVEL_ROOKIE), receiver = Man::GeneratePlayer("Receiver", Man::WideReceiver, Man::PLAYER_LEVEL_ROOKIE);
    passer->MakeElitePlayer(), receiver->MakeElitePlayer();
    // The receiver stands first, so club 0 can't get its passer just by taking the head of the
    // list. Club 8 is the first whose quarterbacks were left alone, and it has to prefer the
    // receiver.
    prospects.ListPlayers = {receiver, passer};
    const auto draft = Sport::Current().MakeDraftEngine();
    EXPECT_EQ(draft->ChoosePlayerToDraft(prospects, *season->ListTeams[0]), passer);
    EXPECT_EQ(draft->ChoosePlayerToDraft(prospects, *season->ListTeams[MISSED]), receiver);
}

TEST_F(FootballSeasonTest, ATradeLeavesSixPicksAtMost) {
    const auto season = FoundFootballLeague();
    const auto& club = *season->ListTeams[0];
    // A club has four picks of its own, one a round. This makes five, so there is room for one
    // more; the next makes six and there is none, unless one is given away in return.
    season->ListTeams[1]->GivePick(0, club.Id);
    EXPECT_TRUE(season->HasRoomForPicks(club, 1, 0));
    season->ListTeams[1]->GivePick(1, club.Id);
    EXPECT_FALSE(season->HasRoomForPicks(club, 1, 0));
    EXPECT_TRUE(season->HasRoomForPicks(club, 1, 1)) << "one for another";
    // Place and round count from 0: place 31 in round 3 is the last of the 128 picks.
    EXPECT_EQ(Trader::GetCoachDraftPickValue(season->Rules(), 31, 3), 50) << "the very last one is still worth something";
}

// A good linebacker is rare: receivers are paid for him by the dozen, not one for one. Of two receivers the better one is worth more.
TEST_F(FootballSeasonTest, PlayersAreWorthWhatTheirPositionMakesThem) {
    // Draws men until one has exactly the rating asked for, so the test can speak of ratings
    // although players are random.
    const auto make = [](Man::PositionType position, int rating) {
        std::shared_ptr<SportsPlayer> player;
        do player = Man::GeneratePlayer("Man", position, SportsPlayer::PLAYER_LEVEL_NORMAL);
        while (player->GetPlayerRating() != rating);
        return player;
    };
    const auto receiver = make(Man::WideReceiver, 86), lesser = make(Man::WideReceiver, 80), linebacker = make(Man::Linebacker, 84), usual = make(Man::Linebacker, 64);
    // Tells how much the second club would lose by giving the wanted man for the given one. Above
    // zero it refuses, at zero or below it agrees.
    const auto lost = [](const auto& given, const auto& wanted) {
        return Trader::IsTradeAcceptableForSecondTeam(Sport::Current().GetRules({}), {given}, {wanted}, {}, {}, {}, -1, -1);
    };
    // The receiver is rated 86 and the linebacker 84, yet the swap is refused. The same receiver
    // does buy a linebacker of 64, so position and rating both count.
    EXPECT_GT(lost(receiver, linebacker), 0);
    EXPECT_LE(lost(receiver, usual), 0);
    EXPECT_GT(lost(lesser, receiver), 0);
}

// A good lineman is rated lower than a poor receiver.
TEST_F(FootballSeasonTest, ReceiversAreFoundForALineman) {
    const auto season = FoundFootballLeague();
    auto& club = *season->ListTeams[0];
    std::shared_ptr<Man> spare;
    while (!spare || spare->GetPlayerRating() != 70) spare = Man::GeneratePlayer("Marrick", Man::DefensiveTackle, SportsPlayer::PLAYER_LEVEL_NORMAL);
    spare->CurrentContract = std::make_shared<SportsContract>(2, 0.1, false, false);
    club.AddNewPlayer(spare, false);
    const auto found = Trader::TradeAroundGivenPlayer(*season, club, spare);
    ASSERT_FALSE(found.empty());
    // A lineman of 70 must bring a receiver above 80, so the search can't simply look for equal
    // ratings.
    EXPECT_GT(found[0]->GetPlayerRating(), 80);

    // The men found are shared with the league, so a mark on this contract is seen by the second
    // search, which has to pass him over.
    found[0]->CurrentContract->IsRestrictedByFa = true;
    EXPECT_EQ(std::ranges::count(Trader::TradeAroundGivenPlayer(*season, club, spare), found[0]), 0) << "has just signed there";
}

// While the summer is long some sleep on it, even if they won't come. In its first and last days, and in the season, everybody answers.
TEST_F(FootballSeasonTest, AFreeAgentMayThinkAboutItForADay) {
    const auto season = FoundFootballLeague();
    const auto& players = season->GetFreeAgentsTeam()->ListPlayers;
    // One worthless offer, shared by all the players and listed four times for each. The lists are
    // filled anew for each day, because managing the offers empties them when everybody answers.
    const auto joke = std::make_shared<SportsContract>(1, 0, false, false, season->ListTeams[1]->Id);
    for (const auto& [day, canWait] : {std::pair(0, false), std::pair(2, false), std::pair(5, true), std::pair(31, false)}) {
        season->IsOffseason = day > 0, season->OffseasonDay = day;
        for (auto& player : players) player->ListOfferedContract.assign(4, joke);
        season->ManageContractOffers(LeagueServices::Current());
        // An offer still listed means that its player is thinking. On day 5 at least one has to
        // be, on the other days nobody.
        EXPECT_EQ(std::ranges::any_of(players, [](auto& player) { return !player->ListOfferedContract.empty(); }), canWait) << day;
    }
}

/*
 * Takes a league through its draft and through what hangs on it: the clubs' picks, prospects and
 * their universities, scouts and the letters about them. The fixture founds the league, PlayUntil
 * ends days until the wanted one, and Class fetches the draft class, which isn't there until
 * somebody asks for it. What has to outlast the program is checked after Restart, which fetches
 * the season again. References to engines go on being used after that, but pointers to clubs and
 * players from before belong to the old league.
 */
#include "CommonDraftEngine.h"
#include "DataContainer.h"
#include "DraftScouts.h"
#include "DraftingSoccer.h"
#include "GameTest.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "PlayerProfile.h"
#include "ScoutingEngine.h"
#include "SoccerDraftClass.h"
#include "SoccerSeason.h"
#include "SoccerDataContainer.h"
#include "UniversityEngine.h"
#include "VoEngine.h"

#include <set>

class DraftTest : public GameTest {
protected:
    void Restart() {
        RestartProgram();
        season = SoccerDataContainer::Instance().GetSeason();
    }
    // Does nothing if the day has been reached; each round must raise CurrentDay, or the loop
    // would not end.
    void PlayUntil(int day) {
        while (season->CurrentDay < day) VoEngine::FinishGameDay(*season, true);
    }
    std::shared_ptr<DraftClass> Class() { return CommonDraftEngine::GetDraftClass(*season, LeagueServices::Current()); }
    const std::shared_ptr<SoccerTeam>& Club() { return season->ListTeams[0]; }
    std::vector<PostmanMessage> LettersAbout(const QString& tag) {
        // A copy, so sorting out the other tags leaves the postman's own list as it is.
        auto letters = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
        std::erase_if(letters, [&](auto& letter) { return letter.tag != tag; });
        return letters;
    }
    // Who was drafted by which club, each once and nowhere else.
    std::map<QString, int> CountDrafted() {
        std::map<QString, int> drafted;
        std::set<QString> ids;
        for (auto& team : season->ListTeams)
            for (auto& player : team->ListPlayers) {
                EXPECT_TRUE(ids.insert(player->Id).second) << "in two places";
                // A round below 1 means he wasn't drafted. A club with no drafted player gets no
                // entry, so the size of the map tells how many clubs have picked.
                if (player->DraftRound < 1) continue;
                EXPECT_EQ(player->DraftTeamId, team->Id);
                ++drafted[team->Id];
            }
        return drafted;
    }

    // Built before season, whose initialiser founds the league, because members are built in the
    // order of their declaration.
    DraftingSoccer sport;
    std::shared_ptr<SoccerSeason> season = FoundLeague();
    UniversityEngine& universities = UniversityEngine::GetInstance();
};

TEST_F(DraftTest, ClubsChooseByThemselvesWhenTheUserLetsItsDaysPass) {
    PlayUntil(DraftingSoccer::DRAFT_DAY + 3);
    EXPECT_TRUE(season->IsDraftOpen());
    EXPECT_EQ(DataContainer::Instance().GetDraftClass(), nullptr) << "nobody has asked for it";
    PlayUntil(DraftingSoccer::DRAFT_DAY + 4);
    EXPECT_TRUE(season->HasDraftedPlayers && !season->IsDraftOpen());
    const auto drafted = CountDrafted();
    EXPECT_EQ(drafted.size(), season->ListTeams.size());
    for (auto& [team, count] : drafted) EXPECT_EQ(count, 2);
    EXPECT_EQ(DataContainer::Instance().GetPlayer()->FriendshipPoints, 5);
    EXPECT_EQ(LettersAbout("Draft Rankings").size(), 1u);

    Restart();
    EXPECT_TRUE(season->HasDraftedPlayers);
    EXPECT_EQ(CountDrafted(), drafted);
    EXPECT_EQ(DataContainer::Instance().GetDraftClass(), nullptr);
    PlayUntil(20);
    EXPECT_EQ(CountDrafted(), drafted) << "once a year";
}

TEST_F(DraftTest, ADraftGoesOnWhereItWasAndATradedPickChangesHands) {
    PlayUntil(DraftingSoccer::DRAFT_DAY);
    auto draftClass = Class();
    CommonDraftEngine::StartDraft(*season, *draftClass);
    const auto weakest = season->GetTeamById(draftClass->ListTeamIds[0]), next = season->GetTeamById(draftClass->ListTeamIds[1]);
    weakest->GivePick(1, next->Id);                     // its second round
    const CommonDraftEngine engine;
    for (int pick = 0; pick < 25; ++pick)
        CommonDraftEngine::DraftPlayer(*season, *draftClass, engine.ChoosePlayerToDraft(*draftClass, *CommonDraftEngine::GetPickingTeam(*season, *draftClass)));
    // Class and season are saved separately and both are needed: the one holds the picks, the
    // other the players who are already with their clubs.
    DataContainer::Instance().SaveDraftClass(draftClass);
    DataContainer::Instance().SaveSeason(false);

    Restart();
    draftClass = Class();
    ASSERT_EQ(draftClass->ListPicks.size(), 25u);
    EXPECT_EQ(draftClass->GetListPlayers().size(), 75u);
    // With 20 clubs, picks 0 to 19 are the first round, and number 20 would be the weakest club's
    // second pick. It was given away, so the next club stands there and picks twice running.
    EXPECT_EQ(draftClass->ListPicks[20].TeamId, next->Id);
    VoEngine::FinishGameDay(*season, true);             // a match doesn't change whose turn it is
    // 25 picks are made, and 25 - 20 = 5: the second round goes through the clubs in the same
    // order as the first.
    EXPECT_EQ(CommonDraftEngine::GetPickingTeam(*season, *draftClass)->Id, draftClass->ListTeamIds[5]);

    engine.HoldDraft(*season, LeagueServices::Current());
    const auto drafted = CountDrafted();
    // The given pick makes it 1 and 3 where two each is usual. Just the Ids are taken from the old
    // pointers, as they stay the same after a restart.
    EXPECT_EQ(drafted.at(weakest->Id), 1);
    EXPECT_EQ(drafted.at(next->Id), 3);
    EXPECT_EQ(season->GetTeamById(weakest->Id)->PickOwnerId(1), weakest->Id) << "next year's is its own again";
}

// The order counts only if a club sees who is better.
TEST_F(DraftTest, AClubTakesWhomItNeedsUnlessAnotherIsFarBetter) {
    const auto draftClass = Class();
    auto& prospects = dynamic_cast<SoccerDraftClass&>(*draftClass).ListPlayers;
    auto& team = *season->ListTeams[3];
    std::erase_if(team.ListPlayers, [](auto& player) { return player->Position == SoccerPlayer::Attack; });
    const auto find = [&](auto position) { return *std::ranges::find(prospects, position, &SoccerPlayer::Position); };
    const auto striker = find(SoccerPlayer::Attack), defender = find(SoccerPlayer::Defense);
    const auto rate = [](SoccerPlayer& player, int rating) { player.ShootingRating = player.PassingRating = player.TechnicityRating = player.DefenseRating = rating; };
    // The defender comes first, so at equal ratings of 50 the striker is chosen for the lack of
    // attackers and not for his place in the list. At 75 to 50 the defender wins all the same.
    prospects = {defender, striker};
    for (const auto& [lead, chosen] : {std::pair{0, striker}, {25, defender}}) {
        rate(*striker, 50), rate(*defender, 50 + lead);
        EXPECT_EQ(CommonDraftEngine().ChoosePlayerToDraft(*draftClass, team), chosen) << lead;
    }
}

TEST_F(DraftTest, ProspectsCarryTitlesAndFriendsTellOfTheirs) {
    auto& list = universities.GetListUniversities();
    ASSERT_EQ(list.size(), 20u);
    // Set before the class is made, since that is when friends reveal their prospects: 3 reveals
    // one of them, 5 all of that university's. The index is taken for the Id below, where the maps
    // are keyed by UniversityId.
    list[3].SetFriendship(3);
    list[4].SetFriendship(5);
    const auto draftClass = Class();
    std::map<int, int> prospects, revealed;
    int allStars = 0;
    for (auto& player : draftClass->GetListPlayers()) {
        ++prospects[player->UniversityId];
        revealed[player->UniversityId] += draftClass->IsRevealed(*player);
        allStars += draftClass->GetPlayerTitleId(player->Id) == DraftClass::TITLE_ALL_STAR;
        EXPECT_TRUE(player->Age >= 17 && player->Age <= 21);
    }
    EXPECT_TRUE(allStars >= 1 && allStars <= 3);
    EXPECT_EQ(revealed[3], 1);
    EXPECT_EQ(revealed[4], prospects[4]);
    EXPECT_EQ(draftClass->listRevealedPlayers.size(), std::size_t(1 + prospects[4]));
    EXPECT_EQ(LettersAbout("University").size(), 1u);
}

TEST_F(DraftTest, ScoutsLookAtOneFavouriteADayAndInSomeSportsTheyWriteAReport) {
    sport.rules.HasDraftReports = true;
    sport.rules.DraftDay = 20;
    PlayUntil(DraftingSoccer::PROSPECTS_DAY);
    const auto draftClass = Class();
    const auto players = draftClass->GetListPlayers();
    for (int i = 0; i < 3; ++i) draftClass->AddFavoritePlayer(*players[i]);
    std::size_t revealed = 0;
    for (int day = 0; day < 15; ++day) {
        PlayUntil(season->CurrentDay + 1);
        // One more a day at the most, with three favourites waiting; a day may also bring none.
        EXPECT_LE(draftClass->listRevealedPlayers.size(), revealed + 1);
        revealed = draftClass->listRevealedPlayers.size();
    }
    ASSERT_GT(revealed, 0u);
    for (auto& id : draftClass->listRevealedPlayers) {
        EXPECT_TRUE(draftClass->IsFavorite(*draftClass->GetPlayerById(id)));
        const auto* report = draftClass->GetProspectScoutingReport(*draftClass->GetPlayerById(id));
        ASSERT_TRUE(report);
        // No scout was recruited here, so the report names none, and its rating may not pass 80.
        EXPECT_TRUE(report->ScoutId.isEmpty() && report->Rating <= 80);
    }
}

TEST_F(DraftTest, UniversitiesAreRankedByWhoWasDraftedAndTwoChangePlaces) {
    auto& list = universities.GetListUniversities();
    // Of the first league's 0 to 9, the two with the least points go down, 0 and 1; 18 and 19 come
    // up from the second. 9 has the most points of the first league and is champion, and 0, being
    // last, loses its coach.
    for (int i = 0; i < 20; ++i) list[i].RankingPoints = i;         // in each league the later ones are better
    list[0].SetFriendship(5);
    const QString fired = list[0].CoachName;
    universities.GenerateUniversitiesRanking(*Club(), {"Odric"}, DataContainer::Instance().GetPostmanEngine());
    const auto firstLeague = [&] {
        std::set<int> ids;
        for (auto& university : universities.GetListUniversities())
            if (university.IsInFirstLeague) ids.insert(university.Id);
        return ids;
    };
    EXPECT_EQ(firstLeague(), (std::set{2, 3, 4, 5, 6, 7, 8, 9, 18, 19}));
    EXPECT_EQ(list[9].ChampionTitles, 1);
    EXPECT_EQ(list[0].Friendship(), 0);
    EXPECT_EQ(list[0].CoachName, "Odric");
    const auto letters = LettersAbout("University");
    ASSERT_EQ(letters.size(), 2u);
    EXPECT_EQ(letters[0].sender, fired);
    Restart();
    EXPECT_EQ(firstLeague().count(19), 1u);
}

TEST_F(DraftTest, WhoStopsPlayingMayBecomeAScout) {
    auto& engine = ScoutingEngine::GetInstance();
    auto& player = *Club()->ListPlayers[0];
    player.Name = "Odric", player.PlayerLevel = SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    int scouts = 0;
    for (int i = 0; i < 200; ++i) scouts += engine.OnPlayerRetires(player);
    // One in five is expected, 200 / 5 = 40. The spread is about 6, so a margin of 20 is hardly
    // exceeded by chance.
    EXPECT_NEAR(scouts, 40, 20);
    const auto& scout = *engine.GetDraftScouts().ListAvailableScouts.at(0);
    EXPECT_EQ(scout.Name, "Odric");
    EXPECT_EQ(scout.ListTitles, std::vector{int(DraftScout::TITLE_ALL_STAR)});
}

TEST_F(DraftTest, ScoutsLearnGrowOldAndLeave) {
    auto& engine = ScoutingEngine::GetInstance();
    engine.FillPoolOfDraftScouts();
    auto& scouts = engine.GetDraftScouts();
    ASSERT_EQ(scouts.ListAvailableScouts.size(), 7u);
    // Copies of the pointers: recruiting takes a scout out of the pool and moves the places of
    // those behind him.
    const auto leader = scouts.ListAvailableScouts[0], other = scouts.ListAvailableScouts[1];
    scouts.Recruit(leader, DraftScouts::LEADER);
    scouts.Recruit(other, DraftScouts::BATTING);
    EXPECT_EQ(scouts.ListAvailableScouts.size(), 5u);
    EXPECT_EQ(scouts.GetScoutJob(other->Id), DraftScouts::BATTING);
    leader->LeaderSkill = leader->PitchingSkill = leader->BattingSkill = 50;
    EXPECT_EQ(leader->GetRecruitingPrice(), 1200);

    other->Age = 120;                                       // surely retires
    leader->Age = 40;
    engine.OnSeasonEnds(DataContainer::Instance().GetPostmanEngine());
    EXPECT_TRUE(scouts.LeaderScout && !scouts.BattingScout);
    // Three skills of 50 make 150, and the season adds a single point to the sum.
    EXPECT_EQ(leader->LeaderSkill + leader->PitchingSkill + leader->BattingSkill, 151);
    EXPECT_EQ(LettersAbout("Scouts").size(), 1u);
    Restart();
    // Recruiting had left five in the pool; by now it has been filled up to seven again.
    EXPECT_EQ(engine.GetDraftScouts().ListAvailableScouts.size(), 7u);
    EXPECT_EQ(engine.GetDraftScouts().LeaderScout->Id, leader->Id);
}

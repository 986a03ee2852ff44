/*
 * Plays careers of a single footballer through MyPlayerEngine, from the first lesson to the
 * seasons of her child and the change to coach. StartCareer has to come first in a test, since it
 * founds the league and fills the season; PlaySeason then runs the game days and spends the points
 * on the way. The career lives in the engine and the league in the season, tied together by the
 * player's and the club's ids. Other tests look at sponsors, their event cards, prices and items.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "IAnalyticsSender.h"
#include "MyPlayerEngine.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "VoEngine.h"

#include <QRegularExpression>

#include <set>

// One player's career, without a window.
class MyPlayerTest : public GameTest {
protected:
    // Founds a women's league in career mode and puts the new player into its first club. The
    // flags are set before the league is founded from them. Until this has run, season is null and
    // Team and Player can't be used.
    void StartCareer(SoccerPlayer::PositionType position, const QString& name) {
        const auto config = std::make_shared<SoccerSeasonConfig>();
        config->IsMyFranchisePlayerMode = config->AreInjuriesEnabled = config->IsWomenLeague = true;
        season = FoundLeague(config);
        engine.StartCareer(*season, *season->ListTeams[0], {.Name = name, .Position = position});
    }

    // The old pointer would still show the league from before the restart, so the loaded season is
    // taken in its place.
    void Restart() {
        RestartProgram();
        season = SoccerDataContainer::Instance().GetSeason();
    }

    // Found by id at each call, because the player may move to another club and a restart brings
    // new objects. Player gives null once the club no longer has the star.
    std::shared_ptr<SoccerTeam> Team() { return season->GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    std::shared_ptr<SoccerPlayer> Player() { return Team()->GetPlayerById(engine.GetPlayer()->PlayerId); }

    // What a striker needs most for its price, until the points are spent.
    void Train() {
        // Each round buys one step of the skill with the highest weight per price: weight 4 at
        // price 8 is worth 0.5, weight 3 at price 4 is worth 0.75 and wins. A skill at 99 counts
        // 0. It ends when the best choice can't be paid or nothing is left to learn.
        constexpr int WEIGHTS[] = {4, 2, 3, 1};
        const auto& star = *engine.GetPlayer();
        for (bool hasLearnt = true; hasLearnt;) {
            int best = 0;
            const auto value = [&](int skill) { return star.GetRatingByIndex(skill) < 99 ? WEIGHTS[skill] / double(star.GetUpgradePrice(skill, 1, engine.MyPlayerMetadata)) : 0; };
            for (int skill = 1; skill < 4; ++skill)
                if (value(skill) > value(best)) best = skill;
            hasLearnt = value(best) > 0 && engine.TrainPlayer(*season, best, 1);
        }
    }

    void PlaySeason() {
        // Seasons after the first begin in the offseason, which has to be closed before there are
        // days to play.
        if (season->IsOffseason) VoEngine::EndOffseason(*season);
        while (!season->IsSeasonComplete()) {
            VoEngine::FinishGameDay(*season, false);
            EXPECT_TRUE(Player()->IsOnPitch() || Player()->IsInjured()) << "he plays, whatever he can do";
            if (season->CurrentDay % 10 == 0) Train();
        }
    }

    // The mean with the weights that Train uses, which add up to 10: 40, 30, 50 and 20 give 390 /
    // 10 = 39.
    int Skill() {
        const auto& star = *engine.GetPlayer();
        return (4 * star.Stat1 + 2 * star.Stat2 + 3 * star.Stat3 + star.Stat4) / 10;
    }

    MyPlayerEngine& engine = MyPlayerEngine::GetInstance();
    std::shared_ptr<SoccerSeason> season;
};

// His sponsor's people and others have ideas; what a card promises is paid.
TEST_F(MyPlayerTest, WhoHasASponsorMeetsPeople) {
    StartCareer(SoccerPlayer::Defense, "Ann Ferrow");
    const auto& profile = *DataContainer::Instance().GetPlayer();
    season->CurrentDay = 10;
    // Draws once per day and keeps each different card once, by its id, so the size of the result
    // is the number of different cards.
    const auto meet = [&](int days) {
        std::map<QString, PreparedRandomEvent> met;
        for (int day = 0; day < days; ++day)
            if (const auto event = engine.GetRandomEvent(profile, *season, *Team())) met.emplace(event->Event.Id, *event);
        return met;
    };
    EXPECT_TRUE(meet(200).empty()) << "nobody knows him yet";
    engine.SignWithSponsor(engine.MyPlayerMetadata.ListSponsors[0]);
    std::vector<QString> first;
    // Days without a card are skipped, so ten real cards are compared. The set drops doubles, and
    // equal sizes mean there were none.
    while (first.size() < 10)
        if (const auto event = engine.GetRandomEvent(profile, *season, *Team())) first.push_back(event->Event.Id);
    EXPECT_EQ(std::set<QString>(first.begin(), first.end()).size(), first.size()) << "the same card twice in a season";
    for (auto& sponsor : engine.MyPlayerMetadata.ListSponsors) {
        engine.SignWithSponsor(sponsor);
        engine.GetPlayer()->SponsorLevel = 3;
        // In so many days the whole stock has to turn up: the generic cards and the sponsor's own,
        // with none left over from the sponsors before.
        const auto met = meet(2000);
        const auto own = engine.MyPlayerMetadata.SponsorRandomEvents.find(sponsor.Id);
        ASSERT_NE(own, engine.MyPlayerMetadata.SponsorRandomEvents.end()) << qPrintable(sponsor.Name);
        EXPECT_EQ(met.size(), engine.MyPlayerMetadata.GenericRandomEvents.size() + own->second.size()) << qPrintable(sponsor.Name);
        for (auto& [id, event] : met)
            for (int choice = 0; choice < 2; ++choice) {
                // Set back to 5000 before each choice, so that results don't add up and the upper
                // limit on points stays far away. Rewards of 100 and 50 must then leave 5150.
                const int points = engine.GetPlayer()->FranchisePoints = 5000, friends = engine.GetPlayer()->GetFriendsCount();
                int promised = 0, newFriends = 0;
                for (auto& reward : event.Event.ListChoices[choice].ListRewards) {
                    if (reward.RewardValueType == RandomEventReward::MY_PLAYER_TP) promised += reward.RewardValue;
                    if (reward.RewardValueType != RandomEventReward::MY_PLAYER_FRIEND) continue;
                    // The card names a friend by id, which must exist in the metadata.
                    EXPECT_TRUE(engine.MyPlayerMetadata.GetFriendById(reward.RewardFriendValue)) << qPrintable(reward.RewardFriendValue);
                    ++newFriends;
                }
                VoEngine::ApplyRandomEventRewards(*season, *Team(), event, choice);
                EXPECT_EQ(engine.GetPlayer()->FranchisePoints, points + promised) << qPrintable(id);
                EXPECT_EQ(engine.GetPlayer()->GetFriendsCount(), friends + newFriends) << qPrintable(id);
            }
    }
}

TEST_F(MyPlayerTest, AMidfielderIsWhereTheBallIs) {
    StartCareer(SoccerPlayer::Middle, "Tolvanen");
    EXPECT_EQ(Player()->CurrentLineupWing, SoccerPlayer::PureCenter);
}

// Twenty-four seasons, then the child, then the coach. Her name is full of what stands for something in the texts.
TEST_F(MyPlayerTest, LivesAWholeCareerAndGoesOn) {
    const QString name = "HERMA CITY2 JOB";
    StartCareer(SoccerPlayer::Attack, name);
    // The points at the start pay for exactly one lesson in this skill; the second try finds too
    // few left.
    EXPECT_TRUE(engine.TrainPlayer(*season, 0, 1)) << "the first lesson, on the first day";
    EXPECT_FALSE(engine.TrainPlayer(*season, 0, 1));

    // Pairs of season and expected Skill, with 6 to either side: after the first season 25 to 37
    // pass. A change to prices, rewards or training that makes careers too fast or too slow shows
    // here.
    constexpr std::pair<int, int> WORTH[] = {{1, 31}, {3, 51}, {5, 61}, {8, 71}, {12, 79}, {24, 93}};
    QString rivalId;
    // The loop has no end of its own and leaves when the career is finished; the ASSERT stops a
    // career that would go on for ever.
    for (int year = 1;; ++year) {
        ASSERT_LE(year, 24);
        PlaySeason();
        ASSERT_TRUE(Player());
        EXPECT_EQ(Player()->Age, 17 + year);
        for (auto [when, skill] : WORTH) EXPECT_TRUE(when != year || std::abs(Skill() - skill) <= 6) << Skill() << " after season " << year;
        rivalId = engine.GetPlayer()->RivalPlayerId;
        // The rival is missing in the first season and must be there from the second on. Up to
        // season 20 he has to be found in a club; later he may be gone.
        EXPECT_EQ(rivalId.isEmpty(), year == 1);
        EXPECT_TRUE(year == 1 || year > 20 || season->GetPlayerTeamById(rivalId)) << "season " << year;
        if (engine.IsCareerFinished(*season)) break;
        // The cup just won isn't in CupTitles yet, so CountCups adds it: 2 titles and a won final
        // show as 3. Both values are read before the move, after which Team would be another club.
        const int titles = Player()->CupTitles;
        const bool isChampion = season->PlayoffsChampionTeamId == Team()->Id;
        EXPECT_EQ(MyPlayerEngine::CountCups(*season, *Player()), titles + isChampion) << "on the page that might be his last";
        const auto clubs = season->GetListAvailableTeamsForFranchisePlayer(*DataContainer::Instance().GetPlayer(), *engine.GetPlayer());
        // She moves after seasons 5, 10, 15 and 20 and stays after the others. Either way the cup
        // must be booked.
        if (year % 5 == 0) engine.MoveForNextSeason(*season, *Team(), *clubs[0]);
        else engine.StayForNextSeason(*season, *Team());
        EXPECT_EQ(Player()->CupTitles, titles + isChampion) << "a cup belongs to the club it was won with";
    }

    const auto* rival = engine.GetPlayer()->GetFriendByPlayerId(rivalId);
    ASSERT_TRUE(rival);
    EXPECT_GE(engine.GetInboxMessagesFromFriend(rival->Id).size(), 15u) << "a letter a year";
    // Two capitals in a row count as a leftover token. Her own name is full of them and is taken
    // out first.
    const QRegularExpression token("[A-Z]{2}");
    int mentions = 0;
    for (auto& message : engine.GetInboxMessages()) {
        mentions += message.body.contains(name);
        EXPECT_FALSE(QString(message.body).remove(name).contains(token)) << qPrintable(message.body);
    }
    EXPECT_GT(mentions, 3);

    // Held here because her id is needed after she has left the league. The child's start comes
    // from her average divided by 10 without remainder: 93 gives 9, and the child shoots with 10.
    const auto mother = Player();
    const int talent = engine.GetPlayer()->GetAverageRating() / 10;
    engine.PlayWithChild(*season, *Team());
    Restart();
    ASSERT_TRUE(Player());
    EXPECT_EQ(Player()->Name, name + " Jr.");
    EXPECT_EQ(Player()->Age, 18);
    EXPECT_TRUE(Player()->Position == SoccerPlayer::Attack && Player()->IsFemale());
    EXPECT_EQ(Player()->ShootingRating, talent + 1);
    EXPECT_FALSE(season->GetPlayerTeamById(mother->Id));
    EXPECT_TRUE(engine.GetInboxMessages().empty());

    PlaySeason();
    // Ends the career after a single season, long before age would.
    engine.ForceRetirement();
    EXPECT_TRUE(engine.IsCareerFinished(*season));
    engine.StartCareerManager(*season, *Team());
    Restart();
    EXPECT_FALSE(season->SeasonConfig->IsMyFranchisePlayerMode);
    EXPECT_EQ(Team()->CoachName, name + " Jr.");
    EXPECT_FALSE(Player());
    EXPECT_TRUE(season->IsOffseason) << "and has a squad to build";
}

TEST_F(MyPlayerTest, PaysWhatThingsCost) {
    StartCareer(SoccerPlayer::Defense, "Tolvanen");
    MyFranchisePlayer& star = *engine.GetPlayer();
    const auto& metadata = engine.MyPlayerMetadata;
    // The price of two steps at once, kept to show that challenge mode doubles it.
    const int two = star.GetUpgradePrice(0, 2, metadata);
    star.IsChallengeMode = true;
    EXPECT_EQ(star.GetUpgradePrice(0, 2, metadata), 2 * two);
    star.IsChallengeMode = false;
    star.AddTrainingPoints(2'000'000);
    EXPECT_EQ(star.FranchisePoints, 1'000'000);
    // Ten steps from 97 would reach 107; the lesson is accepted and stops at 99.
    star.Stat1 = 97;
    EXPECT_TRUE(engine.TrainPlayer(*season, 0, 10));
    EXPECT_EQ(star.Stat1, 99);

    const auto items = engine.GetItemsOfToday(SoccerPlayer::Attack);
    const int before = star.FranchisePoints;
    EXPECT_TRUE(engine.BuyItem(*season, items[0], true));
    // The last argument of BuyItem takes a tenth off: 250 becomes 225.
    EXPECT_EQ(before - star.FranchisePoints, items[0].GetPrice(false) * 9 / 10);
    EXPECT_FALSE(engine.BuyItem(*season, items[0], true)) << "he has them";
    // The bonus goes to the player on the pitch and is added to the star's own value, which stays
    // as it was trained.
    EXPECT_EQ(Player()->DefenseRating, star.Stat4 + items[0].Stat4Bonus);

    // A second reward comes with the second year.
    engine.SignWithSponsor(metadata.ListSponsors[1]);
    EXPECT_FALSE(star.CanSignWithNewSponsor());
    // The same game counts for one reward in the first year and, after OnSeasonEnd, for two more
    // in the second, which makes 3.
    const MyPlayerGame game{.Score = 5, .Figures = {0, 0, 0, 0, 9}};
    engine.OnGameEnd(*season, *Team(), *Player(), &game);
    EXPECT_EQ(star.SponsorReward0Count + star.SponsorReward1Count + star.SponsorReward2Count, 1);
    star.OnSeasonEnd();
    engine.OnGameEnd(*season, *Team(), *Player(), &game);
    EXPECT_EQ(star.SponsorReward0Count + star.SponsorReward1Count + star.SponsorReward2Count, 3);
}

/*
 * Checks what happens around the matches: goals, letters, the feed, traits, scenarios, tasks,
 * collecting and random events. The engines asked here are mostly shared instances, so the fixture
 * has to switch the sport to basketball before a test body touches them. Tests that need clubs
 * found a league or make one club, change a few fields by hand and then ask an engine for its
 * answer. Others only read the lists the engines hold and compare them as sets.
 */
#include "BasketballTest.h"
#include "ChallengesEngine.h"
#include "DraftScouts.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "MyPlayerEngine.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "Scenario.h"
#include "ScoutingEngine.h"
#include "WillEngine.h"

#include <QRegularExpression>
#include <QSet>

// What a club lives on beside its matches, in basketball's own words.
using BasketballProgressionTest = BasketballTest;

TEST_F(BasketballProgressionTest, AFavoriteMayBeAskedForEverything) {
    auto& goals = PlayerGoalsEngine::GetInstance();
    const auto player = BasketballPlayer::GeneratePlayer("Frost", BasketballPlayer::Center, SportsPlayer::PLAYER_LEVEL_ALL_STAR);
    QSet<int> types;
    // Designating the same man again draws a new goal, so one player is enough to see the whole
    // range. If the five types were equally likely, a hundred draws would miss one of them about
    // once in a billion runs.
    for (int i = 0; i < 100; ++i) {
        goals.DesignateAsFavoritePlayer(*player);
        const PlayerGoal* goal = goals.GetPlayerGoal(*player);
        // Fatal, as the next lines dereference both the goal and its metadata.
        ASSERT_TRUE(goal && goals.GetPlayerGoalMetadata(*goal));
        EXPECT_GT(goal->Target, 0);
        types.insert(goals.GetPlayerGoalMetadata(*goal)->Type);
    }
    EXPECT_EQ(types, (QSet<int>{0, 1, 2, 3, 4}));
}

TEST_F(BasketballProgressionTest, AGoalThatIsReachedIsALetterOnce) {
    const auto season = FoundBasketballLeague();
    const SportsTeam& club = *season->ListTeams[0];
    // Held by reference, so that a letter which arrives later is seen when they are counted.
    auto& letters = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
    PlayerGoalsEngine::GetInstance().DesignateAsFavoritePlayer(*season->ListTeams[0]->ListPlayers[0]);
    // The callback stands in for the match statistics and gives the same number for whatever is
    // asked. With 0 the goal stays open, the first 1000 reaches it, and the second 1000 has to
    // pass without another letter.
    for (const int done : {0, 1000, 1000}) PlayerGoalsEngine::GetInstance().OnGamePlayed(club, [&](auto&, int) { return done; });
    EXPECT_EQ(std::ranges::count(letters, QString("Superstar"), &PostmanMessage::tag), 1);
}

// For a turn in the draft nobody has to pack.
TEST_F(BasketballProgressionTest, TheFeedTellsWhoWasSwapped) {
    const auto season = FoundBasketballLeague();
    const auto &club = *season->ListTeams[0], &other = *season->ListTeams[1];
    auto& feed = DataContainer::Instance().GetPersonaEngine();
    // Two men go one way and the list for the other way is empty, the case in which the post has
    // to speak of future considerations.
    feed.AddTradeMessage(club, other, {club.ListPlayers[0], club.ListPlayers[1]}, {});
    const QString post = feed.GetListMessages().back().Content;
    // The post carries the ids of the players, not their names. The phrase lacks its first letter
    // so that it matches with a capital or without.
    for (auto& told : {club.ListPlayers[0]->Id, club.ListPlayers[1]->Id, QString("uture considerations")}) EXPECT_TRUE(post.contains(told)) << qPrintable(post);
}

TEST_F(BasketballProgressionTest, ATraitMayNameOneOfTheOtherStarters) {
    const auto club = MakeClub("Boston");
    auto& will = WillEngine::GetInstance();
    const auto starters = club->GetStarters();
    will.AddTraitToPlayer(*starters[0], *club, *will.GetTraitMetadataById("roommate"));
    const auto traits = will.GetTraitsForPlayer(*starters[0]);
    ASSERT_EQ(traits.size(), 1u);
    // The search starts at the second starter, because the man who has the trait can't be his own
    // roommate. The label has to end with the name of one of the other four.
    EXPECT_TRUE(std::any_of(starters.begin() + 1, starters.end(), [&](auto& other) { return traits[0].Label.endsWith(other->Name); })) << qPrintable(traits[0].Label);
}

TEST_F(BasketballProgressionTest, AScenarioMayAskForStars) {
    const auto season = FoundBasketballLeague();
    const auto& club = *season->ListTeams[0];
    // Generated players may already be stars or hold titles, which would satisfy a condition by
    // chance.
    for (auto& player : club.ListPlayers) player->PlayerLevel = SportsPlayer::PLAYER_LEVEL_NORMAL, player->ListTitles.clear();
    const VictoryCondition mvp{.Type = VictoryCondition::MVP}, stars{.Type = VictoryCondition::ALL_STAR, .ConditionIntValue = 2};
    // One satisfied condition is enough to fail here, so both have to be open before the titles
    // are given.
    EXPECT_FALSE(mvp.IsConditionSatisfied(*season, club.Id) || stars.IsConditionSatisfied(*season, club.Id));
    club.ListPlayers[7]->AddTitle(BasketballPlayer::TITLE_MVP);
    // Two men of this level are just what the ConditionIntValue of 2 asks for; number 7 counts for
    // both conditions, as he is the MVP as well.
    for (const int player : {2, 7}) club.ListPlayers[player]->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    EXPECT_TRUE(mvp.IsConditionSatisfied(*season, club.Id) && stars.IsConditionSatisfied(*season, club.Id));
}

// What the tasks count is what a match can tell.
TEST_F(BasketballProgressionTest, TasksAreOfTheSport) {
    using enum ChallengeModel::ChallengeType;
    QSet<int> types;
    for (auto& model : ChallengesEngine::GetInstance().ChallengeModels.ListChallengeModels) types.insert(model.Type);
    // Compared as whole sets: a type that basketball can't count fails as surely as one that is
    // lacking. Several tasks of one type count once.
    EXPECT_EQ(types, (QSet<int>{SCORE_POINTS, THREE_POINTS, REBOUNDS, ASSISTS, PLAY_X_GAMES, TRAIN_PLAYER, STADIUM_MENU, STADIUM_EVENT, PLAYER_WEEK_TITLE, MVP_TITLE, COTY_TITLE,
                                CHALLENGE_ACCOMPLISHED}));
}

TEST_F(BasketballProgressionTest, ThereIsMuchToCollect) {
    const auto& career = MyPlayerEngine::GetInstance().MyPlayerMetadata;
    QSet<QString> ids;
    // Being a set, it counts two items with the same id once.
    for (auto& item : career.MyPlayerItems) ids.insert(item.Id);
    EXPECT_EQ(ids.size(), 25);                              // odd, or the shop would show half of them only
    for (auto& sponsor : career.ListSponsors) {
        // A sponsor refers to his friend by id only, so an id without a friend would show up
        // nowhere but here.
        EXPECT_TRUE(career.GetFriendById(sponsor.SigningNewFriendId)) << qPrintable(sponsor.Name);
        EXPECT_EQ(sponsor.ListRewards.size(), 3u) << qPrintable(sponsor.Name);
    }
    for (auto& category : career.BadgesCategories) EXPECT_EQ(category.ListBadges.size(), 4u) << qPrintable(category.Name);
    EXPECT_EQ(career.RivalName, "Vexholm") << "people are the same in every sport";
}

TEST_F(BasketballProgressionTest, EventsReadWell) {
    const auto season = FoundBasketballLeague();
    const SportsTeam& club = *season->ListTeams[0];
    const auto& events = RandomEvents::GetInstance();
    // Finds what a badly filled text leaves behind: three capitals in a row or a brace from a
    // placeholder that wasn't replaced, and two spaces or a space before a full stop or comma
    // where a placeholder became nothing. "thanks to , we" is caught by the last part. The texts
    // themselves therefore can't use abbreviations of three capitals.
    static const QRegularExpression TOKEN("[A-Z]{3}|[{}]|  | [.,]");
    for (const char* id : {"one-room", "one-room-window", "dead-board", "cut-net"}) {
        const auto* event = events.GetEventById(id);
        ASSERT_TRUE(event) << id;
        // The prepared event is bound to this club and its first player; the raw texts are sent
        // through it afterwards, one by one.
        const auto prepared = events.PrepareRandomEvent(*event, *DataContainer::Instance().GetPlayer(), *season, club, season->ListTeams[0]->ListPlayers[0]);
        ASSERT_TRUE(prepared) << id;
        QStringList texts{event->Text};
        // A consequence is shown only after its choice, so it is easily overlooked when reading
        // the event alone.
        for (auto& choice : event->ListChoices) texts << choice.Text << choice.Consequence;
        for (auto& text : texts) EXPECT_FALSE(prepared->GetTransformedText(text, club).contains(TOKEN)) << qPrintable(text);
    }
}

TEST_F(BasketballProgressionTest, AnEventMayWaitForAJobWithoutAScout) {
    const auto season = FoundBasketballLeague();
    // An engine of its own, so that the event added here doesn't stay in the shared one for later
    // tests.
    RandomEvents events;
    events.ListEvents.push_back({.Id = "job", .ListConditions = {{.Type = RandomEventCondition::MISSING_SCOUT}}});
    season->IsPreseason = false;
    season->CurrentDay = 5;
    // Asks anew at each call with the same day, club and number, so that only the scouts can make
    // the answer differ.
    const auto isAsked = [&] { return events.GetRandomEvent(*DataContainer::Instance().GetPlayer(), *season, *season->ListTeams[0], 100).has_value(); };
    EXPECT_TRUE(isAsked());
    auto& scouts = ScoutingEngine::GetInstance().GetDraftScouts();
    // One scout for each job leaves none open, and the condition no longer holds.
    for (const auto job : DraftScouts::JOBS) scouts.Recruit(std::make_shared<DraftScout>(), job);
    EXPECT_FALSE(isAsked());
}

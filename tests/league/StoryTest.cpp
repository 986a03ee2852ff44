/*
 * Drives the story of the rival coach through its chapters in baseball, basketball and football,
 * without playing real games. The tests call the story's hooks themselves: PassDay for a day, Meet
 * for a game against the rival, and OnSeasonFinished at the end of PlayYear. Results are read from
 * the player profile, the clubs and the postman's letters. Season, player and team are shared by
 * all helpers, so Found or Find must run before any of them.
 */
#include "BaseballNeverendingEngine.h"
#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "GameTest.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "Season.h"
#include "SportData.h"
#include "SportsTeam.h"
#include "VoEngine.h"

#include <QRegularExpression>

// The story beside the seasons, in the sports that have one.
class StoryTest : public GameTest {
protected:
    using Engine = NeverendingEngine;

    void Found(GameType sport) {
        FoundLeague(sport);
        Find();
    }
    // Has to be called again after a restart, or the tests would go on changing objects of the
    // earlier run. The team comes last because it is looked up through the other two.
    void Find() {
        season = DataContainer::Instance().GetSeason();
        player = DataContainer::Instance().GetPlayer();
        team = season->GetTeamById(player->TeamId);
    }
    // Looked up afresh on each call, so it follows a change of rival at once. PlayYear counts on a
    // null result while there is no rival.
    std::shared_ptr<SportsTeam> Rival() const { return season->GetTeamById(team->RivalTeamId); }
    static INeverendingEngine& Story() { return DataContainer::Instance().GetNeverendingEngine(); }
    static IPostmanEngine& Postman() { return DataContainer::Instance().GetPostmanEngine(); }

    bool PassDay(int day) { return Story().OnSeasonDayPassed(*player, *team, Rival().get(), day, season->DaysInSeason(), Postman()); }
    // The team records the meeting first, so that the story's hook finds it already entered.
    void Meet(bool hasWon) {
        team->HasPlayedAgainstRival(true, hasWon);
        Story().OnGamePlayed(*player, *team, Rival().get(), hasWon, false, Postman());
    }

    // Two wins and a defeat against the rival, then the cup; after each year the program is started anew.
    void PlayYear(int cups) {
        for (int day = 0; day < season->DaysInSeason(); ++day) {
            PassDay(day);
            // Gives three meetings a year. With 82 days, a third is 27 and they fall on days 4, 31
            // and 58; the first is lost because 4 is not above 5, the other two are won. A
            // remainder of one or two days is too short for a fourth.
            if (Rival() && day % (season->DaysInSeason() / 3) == 4) Meet(day > 5);
        }
        // With 0 there is no cup and with 1 just the cup; 2 and 3 each add a different award to
        // it. The awards must be in place before the story is told that the season is over.
        if (cups == 2) team->AddAwardTitle(SportsTeam::AWARD_HALVARD_AWARD);
        if (cups == 3) team->AddAwardTitle(SportsTeam::AWARD_CORWIN_AWARD);
        Story().OnSeasonFinished(*player, *team, Rival().get(), cups > 0, Postman());
        // Saving comes before the restart, since the next year goes on from what was stored. Find
        // then replaces the old pointers.
        VoEngine::SaveSeasonAndPlayer(*season, true);
        RestartProgram();
        Find();
    }

    std::shared_ptr<Season> season;
    std::shared_ptr<PlayerProfile> player;
    std::shared_ptr<SportsTeam> team;
};

TEST_F(StoryTest, GoesFromTheFirstRivalToTheLastChapter) {
    const struct {
        GameType sport;
        const char *villain, *star;
        int lastChapter;
    } STORIES[] = {
        {GameType::Baseball, "Regis Morvane", "Jack Talbrook", Engine::End},
        {GameType::Basketball, "Regina Morvane", "Anthony Varrick", Engine::MorvanesReign},
        {GameType::Football, "Michael Morvane", "Jean Ostley", Engine::MorvanesReign},
    };
    for (auto& story : STORIES) {
        SCOPED_TRACE(story.villain);
        Found(story.sport);
        // The first club in the list, or the second if the first is the player's own.
        const auto enemy = season->GetListTeams()[season->GetListTeams()[0] == team ? 1 : 0];
        Story().CreateNewRival(*player, *team, *enemy, Postman());
        EXPECT_EQ(enemy->RivalTeamId, team->Id);

        std::vector<int> chapters;
        // The limit of 40 years lets a story that stops moving fail at the checks below instead of
        // looping forever. The chapter is noted only when a year begins, so one that is entered
        // and left within the same pass leaves no entry.
        for (int year = 0; year < 40 && player->CurrentChapter < story.lastChapter; ++year) {
            chapters.push_back(player->CurrentChapter);
            PlayYear(std::clamp(year, 0, 3));
            if (player->CurrentChapter != Engine::Challenger) continue;
            player->AcceptsToPlayZoderurivuChapter();
            for (int game = 0; game < BaseballNeverendingEngine::CHALLENGES; ++game) {
                player->PrepareZoderurivuChallenge();
                // Of ten games, numbers 0, 3, 6 and 9 are lost and six are won, just enough for
                // more than half. Each game has to be prepared before it is played.
                Meet(game % 3 != 0);
            }
        }
        // Drops only neighbouring repeats, from chapters that last several years. A return to an
        // earlier chapter would still show up in the list.
        chapters.erase(std::unique(chapters.begin(), chapters.end()), chapters.end());
        EXPECT_EQ(chapters, story.lastChapter == Engine::End ? (std::vector{1, 2, 3, 4, 5, 7}) : (std::vector{1, 2, 3, 4, 5}));
        EXPECT_EQ(player->CurrentChapter, story.lastChapter);
        EXPECT_EQ(Rival()->CoachName, story.villain);
        EXPECT_TRUE(Rival()->getPlayerByName(story.star));
        EXPECT_GE(int(player->ListUnlockedSecrets.size()), story.lastChapter == Engine::End ? Engine::SECRETS : 0);
    }
}

// Whatever coaches and clubs are called, with everybody's words.
TEST_F(StoryTest, EveryLetterIsFilledAndKeepsAwkwardNames) {
    // Matches a placeholder, a word of two or more characters in capitals, digits and underscores.
    // Ordinary words and a single "I" do not match.
    static const QRegularExpression TOKEN("\\b[A-Z][A-Z0-9_]+\\b");
    // The names hold markup, quotes and words such as COACH, PLAYER and TEAM that look like
    // placeholders themselves. Text that is filled in must neither be replaced a second time nor
    // act as markup in the body.
    const QString coach = "COACH <i>HERMAN</i> & PLAYER", rivalCoach = "O'TEAM \"VILLAIN\" <b>", club = "BANDITS & STARS", city = "St. <CITY>";
    for (const GameType sport : {GameType::Baseball, GameType::Basketball, GameType::Football}) {
        Found(sport);
        const auto data = SportData::Read<NeverendingData>("config/NeverendingData");
        const auto rival = season->GetListTeams().back();
        team->CoachName = coach, rival->CoachName = rivalCoach, rival->Name = club, rival->City = city;
        team->RivalTeamId = rival->Id;

        auto fromRival = data.listRivalMessages;
        for (auto* others : {&data.listMorvaneArrivalMessages, &data.listMorvaneFirstYearMessages, &data.ListZoderurivuStartMessages})
            fromRival.insert(fromRival.end(), others->begin(), others->end());
        // Taunts are of another type, so only their subject and message are carried over into a
        // letter.
        for (auto& taunt : data.listMorvaneTauntMessages) fromRival.push_back({.subject = taunt.subject, .message = taunt.message});

        // Makes one letter the only one the story can send. It is due on day 0 of the current
        // chapter, and the ids of the last sent letters are set back to -1 so that it does not
        // count as sent. The letter is taken by value because these fields are overwritten.
        const auto check = [&](NeverendingPlotMessage letter, bool isFromRival) {
            letter.id = 1, letter.chapter = player->CurrentChapter, letter.day = 0, letter.offersReward = false;
            player->LastSentPlotMessageId = player->LastSentRivalMessageId = -1;
            NeverendingData only = data;
            only.listHiddenPlotMessages = only.listRivalMessages = {};
            (isFromRival ? only.listRivalMessages : only.listHiddenPlotMessages) = {letter};
            Story().Init(only);
            PassDay(0);
            const auto& sent = Postman().GetListAllMessages().back();
            SCOPED_TRACE(qPrintable(sent.body));
            QString subject = sent.subject, body = sent.body;
            // Works both ways: the escaped name must be there if the template asks for it, and
            // must be absent if it does not.
            EXPECT_EQ(body.contains(coach.toHtmlEscaped()), letter.message.contains("COACH"));
            EXPECT_EQ(sent.sender, isFromRival ? rivalCoach : letter.sender);
            // The names go first, as their own capitals would be taken for placeholders. The
            // subject holds them as they are, the body in escaped form.
            for (auto& name : {coach, rivalCoach, club, city}) subject.remove(name), body.remove(name.toHtmlEscaped());
            EXPECT_FALSE(subject.contains(TOKEN) || subject.isEmpty()) << qPrintable(subject);
            // Link tags are cut out before the search because their targets may contain capitals.
            EXPECT_FALSE(body.remove(QRegularExpression("<link=[^>]*>")).contains(TOKEN));
        };
        for (auto& letter : data.listHiddenPlotMessages) check(letter, false);
        for (auto& letter : fromRival) check(letter, true);
    }
}

TEST_F(StoryTest, AMeetingCountsOnceHoweverManyDaysFollow) {
    Found(GameType::Basketball);
    Story().CreateNewRival(*player, *team, *season->GetListTeams().back(), Postman());
    player->StartNewChapter(Engine::MorvanesReign);
    Meet(true);
    for (int day = 0; day < 82; ++day) PassDay(day);
    // A win over some other club. The rival is still handed to the hook below, so it is the team's
    // record that says this was no meeting.
    team->HasPlayedAgainstRival(false, true);
    Story().OnGamePlayed(*player, *team, Rival().get(), true, false, Postman());
    // The win leaves 19, and neither the 82 days nor the other game may change that; the defeat
    // that follows brings it to 20.
    EXPECT_EQ(player->MorvaneReputation, 19);
    Meet(false);
    EXPECT_EQ(player->MorvaneReputation, 20);
    EXPECT_EQ(player->MorvaneXp, 5);
}

// He gets stronger with each year in which he wins, but stays somebody whom one can beat.
TEST_F(StoryTest, TheVillainHasTwoLegendsAtMost) {
    Found(GameType::Baseball);
    Story().CreateNewRival(*player, *team, *season->GetListTeams().back(), Postman());
    player->StartNewChapter(Engine::MorvanesReign);
    // Sixty defeats give the villain far more chances to grow than the limit allows. The check
    // asks for exactly two legends, so the limit must be reached as well as kept.
    for (int meeting = 0; meeting < 60; ++meeting) Meet(false);
    EXPECT_EQ(std::ranges::count_if(Rival()->GetListAllPlayers(), [](auto& member) { return member->IsLegendary(); }), 2);
}

TEST_F(StoryTest, TheVillainGoesWhereTheRivalryIs) {
    Found(GameType::Basketball);
    const auto clubs = season->GetListTeams();
    Story().CreateNewRival(*player, *team, *clubs[3], Postman());
    player->StartNewChapter(Engine::ThreeCups);
    PassDay(13);
    EXPECT_EQ(clubs[3]->CoachName, "Regina Morvane");
    // Copied before the move, because the two clubs exchange coaches: the club the villain leaves
    // gets the coach of the one he joins.
    const QString other = clubs[4]->CoachName;
    // Changes the rival on the team alone, without telling the story, which has to catch up when
    // the next day passes.
    team->createNewRival(clubs[4]->Id);
    PassDay(14);
    EXPECT_EQ(clubs[4]->CoachName, "Regina Morvane");
    EXPECT_EQ(clubs[3]->CoachName, other);
    Story().DisableRivalry(*player, *clubs[4]);
    PassDay(15);
    EXPECT_EQ(clubs[4]->CoachName, "Charlie");
}

TEST_F(StoryTest, TheChallengerWantsMoreThanHalf) {
    Found(GameType::Baseball);
    // Throws if the league is not baseball, so Found must have opened that sport first.
    auto& story = dynamic_cast<BaseballNeverendingEngine&>(Story());
    player->StartNewChapter(Engine::Challenger);
    // Asks 400 times on the given day and counts how often a challenge comes up. About 60 are
    // expected, roughly 15 in 100, and the margin of 25 accepts 35 to 85. At that rate a day
    // inside the window practically cannot give zero, so the checks for days 11 and 75 are stable,
    // while days 10 and 76 must give none.
    const auto challenges = [&](int day) {
        season->CurrentDay = day;
        int count = 0;
        for (int i = 0; i < 400; ++i) count += story.GetRandomEvent(*player, *season, *team).has_value();
        return count;
    };
    EXPECT_EQ(challenges(40), 0) << "nobody has shaken hands";
    player->AcceptsToPlayZoderurivuChapter();
    EXPECT_NEAR(challenges(40), 60, 25);
    EXPECT_GT(challenges(11), 0);
    EXPECT_GT(challenges(75), 0);
    EXPECT_EQ(challenges(10) + challenges(76), 0);

    // Five of ten is only half and loses the chapter; six wins it. The lost round has to come
    // first, since it can be tried again, whereas the won one leads to the end of the story.
    for (const int wins : {5, 6}) {
        const int points = team->TrainingPoints;
        for (int game = 0; game < 10; ++game) {
            player->PrepareZoderurivuChallenge();
            EXPECT_FALSE(story.GetRandomEvent(*player, *season, *team)) << "one at a time";
            story.OnGamePlayed(*player, *team, nullptr, game < wins, false, Postman());
        }
        EXPECT_EQ(story.HasLostZoderurivuChapter(*player), wins == 5);
        EXPECT_EQ(team->TrainingPoints > points, wins == 6);
        EXPECT_EQ(Postman().GetListAllMessages().back().tag, BasePostmanEngine::ZODERURIVU_TAG);
        story.RetryZoderurivuChapter(*player);
        // A retry sets the count back to 0 only after a loss. After a win it changes nothing and
        // the ten games stay.
        EXPECT_EQ(player->GetZoderurivuGamesPlayed(), wins == 5 ? 0 : 10);
    }
    EXPECT_EQ(player->CurrentChapter, Engine::End);
}

/*
 * Checks the short posts of the feed and the longer articles of the press, with clubs and players
 * whose names look like tokens. The fixture puts these names into a founded league, Play runs a
 * finished match through the feed, and the tests read the posts back by priority or author.
 * Articles are fetched by the id that their creation returns. Where a test restarts the program
 * first, it is checking what was saved.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "SoccerDraftClass.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

#include <QRegularExpression>

// The feed and the press, in a league whose names look like tokens.
class PaperTest : public GameTest {
protected:
    // Runs after the members below have been initialised, so club and other can be used here. Both
    // clubs get the same city, which leaves their names to tell them apart.
    PaperTest() {
        for (auto* team : {&club, &other}) {
            team->City = "Leeds", team->CoachName = "Ann & <b>";
            for (auto& one : team->ListPlayers) one->Name = "HERMAN TEAM";
        }
        club.Name = "BANDITS";
    }
    IPersonaEngine& Feed() { return DataContainer::Instance().GetPersonaEngine(); }
    ITavrelEngine& Press() { return DataContainer::Instance().GetTavrelEngine(); }
    // The club plays at home, is the user's own, and its whole squad has taken part. A match
    // replaces the posts of the one before, so what comes back belongs to this match.
    std::vector<PersonaMessage> Play(int homeScore, int visitorScore, bool isInPlayoffs = false) {
        SoccerGameScore score;
        score.FinalHomeTeamScore = homeScore, score.FinalVisitorTeamScore = visitorScore;
        Feed().GenerateMessagesForGame(strings, score, club, other, isInPlayoffs, club.Id, {club.ListPlayers.begin(), club.ListPlayers.end()});
        return Feed().GetListMessages();
    }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    SoccerTeam &club = *season->ListTeams[0], &other = *season->ListTeams[1];
    SoccerPlayer& player = *club.ListPlayers[0];
    const IStringProvider& strings = *DataContainer::Instance().StringProvider;
};

// Each is drawn until all texts have been read: one that keeps a token, a name that doesn't fit its sentence or a "he" in a women's
// league would be shown to the player.
TEST_F(PaperTest, EveryTextReadsWell) {
    auto& postman = DataContainer::Instance().GetPostmanEngine();
    const auto teams = season->GetListTeams();
    const auto team = teams[0];
    const ITavrelEngine::TeamsAndPlayers squad = {{team, club.ListPlayers[0]}, {team, club.ListPlayers[1]}};
    player.OriginCity = "Leeds";
    const PersonaCommentator author{"j", "Ann"};
    SoccerDraftClass draft;
    draft.ListPicks = {{club.Id, 1, 90, club.ListPlayers[0]}};
    const std::vector<std::function<QString()>> articles = {
        [&] { return Press().CreateArticleAboutPowerRankings(author, teams, club.Id); },
        [&] { return Press().CreateArticleAboutPositionPlayersOfYear(author, squad); },
        [&] { return Press().CreateArticleForDraftSummary(squad, Feed(), postman); },
        [&] { return Press().CreateArticleAboutAllStarGame(author, squad, squad, "3 – 1", "the veterans", "Leeds", "Ann", "Bo"); },
        [&] {
            // The ranking article is written on the way to a letter, so its id is taken from the
            // tag of the letter just sent.
            postman.SendPostDraftRankingMessage(Feed(), Press(), draft, {{teams[1], 80}, {team, 3}}, club.Id);
            return postman.GetListAllMessages().back().tagId;
        }};
    const std::vector<std::function<void()>> occasions = {
        [&] { Play(2, 0); }, [&] { Play(0, 2); }, [&] { Play(1, 1); }, [&] { Play(3, 2, true); },
        [&] { Feed().CreateNewSeasonMessage(); },
        [&] { Feed().AddTrainingMessage(player, club); },
        [&] { Feed().AddTradeRumorMessage(player, club, other); },
        [&] { Feed().AddMinorCoachHiredMessage(club, "Odric", "Wrens"); },
        [&] { Feed().AddSentToMinorsMessage(player, club, "Wrens"); },
        [&] { Feed().AddSoccerTradeMessage(club, other, player, 12.5); },
        [&] { Feed().AddScoutingRumorMessage(player, club, "Odric"); },
        [&] { Feed().AddInternationalScoutingRumorMessage(player, club, "Odric"); },
        [&] { Feed().AddPlayerOfTheWeekMessage(strings, player, club, postman); },
        [&] { Feed().AddPlayerOfTheMonthMessage(strings, player, club, postman); },
        [&] { Feed().AddRotyMessage(strings, player, club, postman); },
        [&] { Feed().AddMvpMessage(strings, player, club, postman); }};

    // A token here is two or more capitals, digits or underscores beginning with a capital, or a
    // brace, bracket or bar; the city in capitals is let through. The words for men must stand
    // alone, so "the" and "woman" pass.
    const QRegularExpression markup("<[^>]*>"), names("HERMAN TEAM|BANDITS|" + other.Name), token("\\b(?!LEEDS)[A-Z][A-Z0-9_]+\\b|[{}|\\[\\]]"),
        man("\\b([Hh]e|[Hh]is|[Hh]im|man|men|lads)\\b"), smallStart("(^|[.!?] |<br/>)[a-z]"), largeName("[a-z,] The Leeds");
    const auto check = [&](const QString& text, int maxLength) {
        // Bold and link tags go first, because they could hide the start of a sentence. Line
        // breaks stay in for the small-start pattern and are taken out just for the length.
        const QString read = QString(text).remove(QRegularExpression("</?(b|link[^>]*)>"));
        EXPECT_LE(QString(read).remove(markup).size(), maxLength) << qPrintable(read);
        // The players' and clubs' names would match the token pattern themselves, so they are
        // removed before the search.
        for (auto* slip : {&token, &man, &smallStart, &largeName})
            EXPECT_FALSE(QString(read).remove(names).contains(*slip)) << qPrintable(read);
    };
    for (auto& one : club.ListPlayers) one->Gender = SportsPlayer::GENDER_FEMALE;
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    for (int times = 0; times < 70; ++times) {
        for (auto& occasion : occasions) {
            occasion();
            // Posts with a priority below 10 may have 150 characters, the others 100, counted
            // without tags.
            for (auto& post : Feed().GetListMessages()) check(post.Content, post.Priority < 10 ? 150 : 100);
        }
        for (auto& write : articles) {
            const auto article = Press().GetArticleById(write());
            check(article->Title, 100);
            check(article->Content, 2000);
        }
    }
}

TEST_F(PaperTest, TheFeedTellsTheUsersMatch) {
    // The summary is the post with priority 9. The result is used without a check, so a match has
    // to produce one.
    const auto summary = [](const std::vector<PersonaMessage>& posts) { return std::ranges::find(posts, 9, &PersonaMessage::Priority)->Content; };
    const auto count = [](const std::vector<PersonaMessage>& posts, const QString& author) { return std::ranges::count(posts, author, &PersonaMessage::AuthorId); };
    int ownPosts = 0;
    for (int i = 0; i < 200; ++i) {
        const auto lost = Play(1, 4);
        // The club lost 1–4 at home, yet the score is told from the winner's side.
        EXPECT_TRUE(summary(lost).contains("4–1")) << qPrintable(summary(lost));
        EXPECT_EQ(count(lost, "f"), 2);
        ownPosts += int(count(lost, club.Id));
        for (auto& post : lost) EXPECT_FALSE(post.AuthorId == "f" && post.Content.count(player.Id) > 1) << "two players, not one twice";
    }
    // Both bounds are strict: in 200 defeats the club's account must be silent at least once, and
    // still post more than 150 times.
    EXPECT_TRUE(ownPosts > 150 && ownPosts < 200) << "nearly always";

    const auto draw = Play(2, 2);
    // One post, although 200 matches were played before it.
    EXPECT_EQ(draw.size(), 1u);
    EXPECT_TRUE(summary(draw).contains("2–2"));
    EXPECT_EQ(count(Play(1, 0, true), club.Id), 0) << "in the cup others speak";
}

// "We were lucky" after a 5-0 is worse than saying nothing.
TEST_F(PaperTest, PostsFitTheMatch) {
    // The words in brackets are conditions that must all be among the given ones, in whatever
    // order. They are cut off the text, and the texts that fit keep their order.
    const std::vector<QString> texts = {"always", "[if:home] at home", "[if:away,close] just lost there"};
    using Engine = BaseProceduralTextEngine;
    EXPECT_EQ(Engine::WhatFits(texts, {}), std::vector<QString>{"always"});
    EXPECT_EQ(Engine::WhatFits(texts, {"home", "close"}), (std::vector<QString>{"always", "at home"}));
    EXPECT_EQ(Engine::WhatFits(texts, {"close", "away"}), (std::vector<QString>{"always", "just lost there"}));
}

TEST_F(PaperTest, TheFeedKeepsItsNewestPosts) {
    // This post, 24 numbered ones and the poll make 26. The feed keeps 24, so the match and "0"
    // are gone and "1" is the oldest.
    Play(1, 1);
    RestartProgram();
    for (int i = 0; i < 24; ++i) Feed().AddGenericMessage({club.Id, "BANDITS"}, QString::number(i));
    // Both options read the same, so after the restart their votes have to be equal too.
    Feed().AddPollMessage({club.Id, "BANDITS"}, "Tea?", "Yes", "Yes");
    RestartProgram();
    const auto posts = Feed().GetListMessages();
    ASSERT_EQ(posts.size(), 24u);
    EXPECT_EQ(posts[0].Content, "1");
    EXPECT_TRUE(posts.back().IsPoll && posts.back().PollOption1Votes == posts.back().PollOption2Votes);
}

TEST_F(PaperTest, TheRankingTellsWhoClimbs) {
    const auto teams = season->GetListTeams();
    // The place in the list is the new rank: from 3 to 1 gives +2, from 1 to 2 gives −1, and 3
    // stays 3. The fourth club has no former rank and gets no mark.
    teams[0]->PreviousPowerRanking = 3, teams[1]->PreviousPowerRanking = 1, teams[2]->PreviousPowerRanking = 3;
    const QString id = Press().CreateArticleAboutPowerRankings({"j", "Ann"}, teams, club.Id);
    RestartProgram();
    const QString text = Press().GetArticleById(id)->Content;
    for (const char* line : {"<b>1. Leeds BANDITS</b> (+2)<br/>", " (−1)<br/>", " (=)<br/>"}) EXPECT_TRUE(text.contains(line)) << line << qPrintable(text);
    EXPECT_TRUE(text.contains("4. " + teams[3]->ToString() + "<br/>")) << "it wasn't in the last one";
    // An id that belongs to no article gives null, even one written like a path.
    for (const char* unknown : {"", "nobody", "../PREFS_SEASON"}) EXPECT_EQ(Press().GetArticleById(unknown), nullptr) << unknown;
}

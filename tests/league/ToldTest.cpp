/*
 * Reads the texts a league produces in five sports and fails on any that still has a gap. One test
 * plays a whole year and part of the offseason, collecting posts, letters, articles and challenges
 * after each step; the other prepares random events directly. Both pass their texts to Check,
 * which looks at each different text once and remembers it.
 */
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "GameScore.h"
#include "GameTest.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "MyPlayerEngine.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "VoEngine.h"

#include <QRegularExpression>
#include <QSet>

// What a league says in a year, as it is read: nothing is left to be filled in, and nobody's name is missing.
class ToldTest : public GameTest, public testing::WithParamInterface<GameType> {
protected:
    void Check(QString text) {
        // A gap is a word of three or more capitals, a brace or square bracket, a double space, a
        // space before punctuation, empty quotes or an empty text. The spacing cases catch a name
        // that was replaced by nothing.
        static const QRegularExpression MARKUP("<[^>]*>"), GAP("\\b[A-Z]{3}[A-Z0-9_]*\\b|[{}\\[\\]]|  | [.,;:?]|“”|\"\"|^$");
        static const QRegularExpression ABBREVIATIONS("\\b(MVP|ERA|PIN)\\b");
        if (told.contains(text)) return;
        told << text;
        // Markup goes first so that capitals inside tags do not count. Abbreviations become "it"
        // because deleting them would leave a double space, itself a gap. The club's city in
        // capitals is a real name and is put back into normal spelling.
        text.remove(MARKUP).replace(ABBREVIATIONS, "it").replace(club->City.toUpper(), club->City);
        EXPECT_FALSE(text.contains(GAP)) << qPrintable(text);
    }
    void ListenAndRead() {
        auto& container = DataContainer::Instance();
        // An empty id, or one that finds no article, is passed over without a failure.
        const auto read = [&](const QString& articleId) {
            if (const auto article = articleId.isEmpty() ? nullptr : container.GetTavrelEngine().GetArticleById(articleId)) Check(article->Title), Check(article->Content);
        };
        for (auto& post : container.GetPersonaEngine().GetListMessages()) Check(post.Content), read(post.GamescoreId);
        for (auto& letter : container.GetPostmanEngine().GetListAllMessages()) Check(letter.sender), Check(letter.subject), Check(letter.body), read(letter.tagId);
        for (auto& task : ChallengesEngine::GetInstance().ListChallenges) Check(task.Title), Check(task.Description);
    }

    // Members are initialised in the order they are declared: the league must be founded before
    // the club can be looked up in it.
    const std::shared_ptr<Season> season = FoundLeague(GetParam());
    const std::shared_ptr<SportsTeam> club = season->GetTeamById(DataContainer::Instance().GetPlayer()->TeamId);
    QSet<QString> told;
};

TEST_P(ToldTest, AYearIsToldWithoutGaps) {
    season->AreInjuriesEnabled = true;
    while (!season->IsSeasonComplete()) {
        club->OrganizePositions();
        // The club's own game is played and finished as the user's before the day is closed for
        // everyone else. Texts are read after both steps; days without a game, or with one already
        // played, skip the first.
        if (const auto game = season->GetTodayTeamGameScore(club->Id); game && !game->HasBeenPlayed()) {
            season->PlayGame(*game);
            VoEngine::FinishUserGame(*season, *club, *game);
            ListenAndRead();
        }
        VoEngine::FinishGameDay(*season, false);
        ListenAndRead();
    }
    VoEngine::StartNextSeason(*season, *club);
    for (int week = 0; week < 4; ++week) VoEngine::AdvanceOffseason(*season), ListenAndRead();
    // Keeps the test from passing just because hardly anything was said. Repeated texts count
    // once.
    EXPECT_GT(told.size(), 150);
}

TEST_P(ToldTest, EventsNameWhomTheyTellOf) {
    const auto& profile = *DataContainer::Instance().GetPlayer();
    const auto& career = MyPlayerEngine::GetInstance().MyPlayerMetadata;
    const auto& events = RandomEvents::GetInstance();
    // ASSERT leaves only this lambda, so an event that cannot be prepared ends its own list while
    // the other lists are still checked.
    const auto tell = [&](const std::vector<RandomEvent>& list, const std::shared_ptr<SportsPlayer>& player) {
        for (auto& event : list) {
            const auto prepared = events.PrepareRandomEvent(event, profile, *season, *club, player);
            ASSERT_TRUE(prepared);
            Check(prepared->GetTransformedText(event.Text, *club));
            for (auto& choice : event.ListChoices) Check(prepared->GetTransformedText(choice.Text, *club)), Check(prepared->GetTransformedText(choice.Consequence, *club));
        }
    };
    tell(events.ListEvents, club->GetListAllPlayers()[0]);
    tell(career.GenericRandomEvents, club->GetListAllPlayers()[0]);
    for (auto& [sponsor, list] : career.SponsorRandomEvents) tell(list, club->GetListAllPlayers()[0]);
}

// Runs both tests for each of the five sports. The sport's name becomes part of the test name, so
// it must be unique and made of letters, digits or underscores.
INSTANTIATE_TEST_SUITE_P(Sports, ToldTest, testing::Values(GameType::Soccer, GameType::Hockey, GameType::Basketball, GameType::Football, GameType::Baseball),
                         [](auto& info) { return Sport::GetName(info.param).toStdString(); });

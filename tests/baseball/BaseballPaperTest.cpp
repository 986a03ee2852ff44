/*
 * Plays a seeded league and reads what the press, the letters and the pitcher on the mound say.
 * Check() looks for unfilled words and clumsy punctuation, while PlayersOf() collects the players
 * a text links to, so that texts can be compared with titles and boxscores. All players get the
 * same awkward name after the league is founded, which makes any text that mishandles names stand
 * out.
 */
#include "BasePostmanEngine.h"
#include "BaseballPersonaEngine.h"
#include "BaseballTest.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"

#include <QRegularExpression>

// A year in which everybody has a name that texts could trip over.
class BaseballPaperTest : public BaseballTest {
protected:
    // The apostrophe, ampersand and angle brackets show whether a name is escaped, and its
    // capitals look like words to be filled in.
    static constexpr const char* NAME = "O'HER & <OUT> PITCHER";

    BaseballPaperTest() {
        Season::HasAssistant = true;
        // Seeding comes before the founding, so that players and season are drawn from the same
        // sequence each time. The names are set afterwards, over those the players were made with.
        RandomExtension::Seed(5);
        season = FoundBaseballLeague();
        for (auto& player : season->GetAllListPlayers()) player->Name = NAME, player->Gender = SportsPlayer::GENDER_FEMALE;
    }

    static ITavrelEngine& Press() { return DataContainer::Instance().GetTavrelEngine(); }
    static std::vector<PostmanMessage>& Letters() { return DataContainer::Instance().GetPostmanEngine().GetListAllMessages(); }

    // Gives the ids in the order of the text, repeats included: "<link=player/a1>" yields "a1".
    static QStringList PlayersOf(const QString& text) {
        static const QRegularExpression LINK("<link=player/([^>]+)>");
        QStringList ids;
        for (auto match = LINK.globalMatch(text); match.hasNext();) ids << match.next().captured(1);
        return ids;
    }

    // Nothing is left to fill in, nobody is a man, and names are as they were typed.
    static void Check(QString text) {
        static const QRegularExpression TOKEN("\\b(?!ERA\\b|DH\\b|TV\\b)[A-Z]{3,}[A-Z0-9]*\\b"), CLUMSY("\\. ,|,,|  |\\[|\\{|(<br/>){3}| [.,]|the the |\\.\\. ");
        // The correctly escaped name is taken out first, as its own capitals would count as
        // unfilled words. A name that was altered or left unescaped isn't found here, so its
        // capitals remain and are reported.
        text.replace(QString(NAME).toHtmlEscaped(), "Somebody");
        for (auto* wrong : {&TOKEN, &CLUMSY}) EXPECT_FALSE(text.contains(*wrong)) << qPrintable(wrong->match(text).captured() + " in " + text);
    }

    std::shared_ptr<BaseballSeason> season;
};

// Whatever his arm and his mood are like, a pitcher has an answer, and another one the next time.
TEST_F(BaseballPaperTest, ThePitcherNeverSaysTheSameTwiceInARow) {
    const auto& persona = dynamic_cast<const BaseballPersonaEngine&>(DataContainer::Instance().GetPersonaEngine());
    const auto pitcher = season->ListTeams[0]->listPitchers[0];
    for (const int energy : {90, 40, 10})
        for (const int morale : {60, 10}) {
            pitcher->Morale = morale;
            // Starts empty for each of the six pairs of energy and morale, so an answer may return
            // under other conditions, but not twice running among the 12 visits of one pair.
            QString before;
            for (int visit = 0; visit < 12; ++visit) {
                const QString said = persona.GetMoundVisitMessage(*pitcher, energy);
                EXPECT_TRUE(!said.isEmpty() && said != before) << energy << " " << morale;
                Check(said);
                before = said;
            }
        }
}

// Each is on its winners' pages, and told once.
TEST_F(BaseballPaperTest, EveryHonourIsGivenAndTold) {
    std::map<QString, QStringList> told;            // whom the letters of a kind name
    std::map<QString, int> letters;
    // Letters stay in the list from one day to the next, so the ids already read keep each from
    // being counted twice. The loop ends with the playoffs, and the honours below must all have
    // been given by then.
    for (QSet<QString> read; !season->IsInPlayoffs();) {
        FinishDay(*season);
        for (auto& letter : Letters()) {
            if (read.contains(letter.id)) continue;
            read.insert(letter.id);
            Check(letter.body);
            const auto article = letter.tagId.isEmpty() ? nullptr : Press().GetArticleById(letter.tagId);
            if (article) Check(article->Content), Check(article->Title);
            // Letters without a tag are told apart by their subject, which is why the table below
            // mixes subjects and tags.
            const QString kind = letter.tag.isEmpty() ? letter.subject : letter.tag;
            told[kind] += PlayersOf(letter.body + (article ? article->Content : ""));
            ++letters[kind];
        }
    }
    // The first number is how many letters of a kind are expected, the second how many titles are
    // given in all: 12 letters about the week with 2 winners each make 24.
    struct Honour {
        const char* kind;
        BaseballPlayer::Title title;
        int letters, winners;
    };
    for (auto& [kind, title, count, winners] : {
             Honour{"Players of the week", BaseballPlayer::TITLE_PLAYER_WEEK, 12, 24}, {"Players of the month", BaseballPlayer::TITLE_PLAYER_MONTH, 2, 4},
             {BasePostmanEngine::LEGENDS_CONTEST_TAG, BaseballPlayer::TITLE_ALL_STAR, 1, 36},
             {BasePostmanEngine::DEFENSIVE_PLAYERS_YEAR_TAG, BaseballPlayer::TITLE_DEFENDER_YEAR, 1, 8},
             {BasePostmanEngine::POSITION_PLAYERS_YEAR_TAG, BaseballPlayer::TITLE_POSITION_YEAR, 1, 9},
             {"Players of the season", BaseballPlayer::TITLE_MVP, 1, 2}, {"Closer of the year", BaseballPlayer::TITLE_CLOSER_YEAR, 1, 1},
             {"Rookies of the year", BaseballPlayer::TITLE_ROOKIE_YEAR, 1, 2}}) {
        SCOPED_TRACE(kind);
        QStringList honoured;
        // Someone who holds a title three times is entered three times, so the size counts titles
        // and not people.
        for (auto& player : season->GetAllListPlayers())
            for (auto given = std::ranges::count(player->ListTitles, title); given > 0; --given) honoured << player->Id;
        EXPECT_EQ(letters[kind], count);
        EXPECT_EQ(honoured.size(), winners);
        for (auto& id : honoured) EXPECT_TRUE(told[kind].contains(id));
    }
    int everWon = 0;                // on the clubs' shelves, also after they have left
    for (auto& team : season->ListTeams) everWon += team->MvpCount;
    EXPECT_EQ(everWon, 2);
    EXPECT_EQ(letters["Power Rankings"], 11);
    EXPECT_EQ(letters[BasePostmanEngine::MAG_TAG], 4);
}

TEST_F(BaseballPaperTest, ReportsTellWhatTheBoxScoreSays) {
    while (season->CurrentDay < 30) FinishDay(*season);
    // Takes the last four days played, 26 to 29.
    for (int day = 26; day < 30; ++day)
        for (auto& score : season->GetGameDay(day)->GetListGameScores()) {
            const QString dayId = season->ListGamedaysIds[day];
            // Every match of a day is written under the id of that day, so each report is read and
            // checked before the next is made.
            Press().CreateArticleAboutGamescore(*season, *score, dayId);
            const auto report = Press().GetArticleById(dayId);
            ASSERT_TRUE(report);
            SCOPED_TRACE(qPrintable(report->Content));
            Check(report->Content), Check(report->Title);
            // Each boxscore holds one side's batters and the other side's pitchers, so the four
            // lists together cover everybody who played.
            const BaseballBoxscore home(score->HomeHitResults), visitor(score->VisitorHitResults);
            for (auto& id : PlayersOf(report->Content))
                EXPECT_TRUE(home.Batters.contains(id) || home.Pitchers.contains(id) || visitor.Batters.contains(id) || visitor.Pitchers.contains(id));
            int homeruns = 0;
            for (auto* side : {&home, &visitor})
                for (auto& [id, line] : side->Batters) homeruns += line.Homeruns;
            // A report may leave home runs out but not invent any; likewise with the scoring plays
            // below, of which there can't be more than runs.
            EXPECT_LE(report->Content.count("homered"), homeruns);
            EXPECT_GT(report->Content.count(", scoring"), 0);
            EXPECT_LE(report->Content.count(", scoring"), score->homeTeamScore + score->visitorTeamScore);
        }
    const QString id = season->ListGamedaysIds[29];
    // Reports go with their days: once the days are deleted, the article can't be found.
    season->DeleteAllGameDays();
    EXPECT_FALSE(Press().GetArticleById(id));
}

// Matches on every other day only: whatever an honour asks for is halved, or it isn't given.
TEST_F(BaseballPaperTest, AShortSeasonHasAChampion) {
    // The founding already made days for a full season, so after the flag is set they are deleted
    // and generated anew.
    season->SeasonConfig->IsShortSeason = true;
    season->DeleteAllGameDays();
    season->GenerateDaysForSeason(season->DaysInSeason());
    while (!season->IsSeasonComplete()) FinishDay(*season);
    EXPECT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));
    // True if at least one player in the league holds the title. The two asked for below must be
    // given even though there are fewer matches to earn them in.
    const auto hasTitle = [&](int title) { return std::ranges::any_of(season->GetAllListPlayers(), [&](auto& player) { return player->HasTitle({BaseballPlayer::Title(title)}); }); };
    EXPECT_TRUE(hasTitle(BaseballPlayer::TITLE_BATTING_TITLE));
    EXPECT_TRUE(hasTitle(BaseballPlayer::TITLE_DEFENDER_YEAR));
}

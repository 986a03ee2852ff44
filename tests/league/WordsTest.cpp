/*
 * Holds the game's texts against tables of the words that may stand in them. A table maps the name
 * of a list in a JSON file to the words filled for it. The first test pairs files with tables and
 * hands both to CheckLists, which makes a set of the words with GetWords and gives each text to
 * Check. The magazine test uses the same two helpers but finds its words by a number. The last two
 * tests need no table: one looks for plurals behind a 1 in the XML files, the other tries how
 * FillTokens sets an article before a name.
 */
#include "BaseProceduralTextEngine.h"
#include "JsonConverter.h"
#include "StringExtensions.h"

#include <gtest/gtest.h>
#include <QDirIterator>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QRegularExpression>
#include <QSet>

#include <map>

// What posts, letters and articles of all sports may say: a word in capitals stands for something, and one that nobody fills would be
// shown as it is.
namespace {

// Which words are filled on which occasion. PERSON: he, his and him can be told of somebody.
const std::map<QString, const char*> POSTS = {
    {"listMessagesFanWin", "PERSON PLAYER PLAYER2 COACH TEAM TEAM2"},
    {"listMessagesFanLoss", "PERSON PLAYER PLAYER2 COACH TEAM TEAM2"},
    {"listTeamMessagesWin", "HOMENAME HOMESCORE AWAYNAME AWAYSCORE NAME COACH CITY UCITY"},
    {"listTeamMessagesLoss", "HOMENAME HOMESCORE AWAYNAME AWAYSCORE NAME COACH CITY UCITY"},
    {"listMessagesEndSummary", "WINNER LOSER SCORE ADJSCORE"},
    {"listMessagesPlayoffsEndSummary", "WINNER LOSER SCORE ADJSCORE"},
    {"ListMessagesTiedGameEndSummary", "HOMETEAM VISITORTEAM SCORE"},
    {"listPlayersWeekMessages", "PERSON PLAYER TEAM"},
    {"listPlayersMonthMessages", "PERSON PLAYER TEAM"},
    {"listMvpMessages", "PERSON PLAYER TEAM"},
    {"listDpoyMessages", "PERSON PLAYER TEAM"},
    {"listRookiePlayerYearMessages", "PERSON PLAYER TEAM"},
    {"listTradeMessages", "PERSON PLAYER TEAM TEAM2 MONEY COACH_PLAYERS TEAM2_PLAYERS"},
    {"ListMinorCoachHiredMessages", "COACH MINOR TEAM"},
    {"ListPlayerSentToMinorsMessages", "PERSON PLAYER COACH MINOR TEAM"},
    {"ListMyUniversityJoinMessages", "COACH UNIVERSITY"},
    {"ListMyUniversityCoachFiredMessages", "UCOACH COACH UNIVERSITY"},
    {"ListTradeRumorMessages", "PERSON PLAYER TEAM TEAM2"},
    {"ListTrainingMessages", "PERSON PLAYER COACH TEAM"},
    {"ListScoutingRumors", "PERSON PLAYER SCOUT TEAM"},
    {"ListInternationalScoutingRumors", "PERSON PLAYER SCOUT TEAM CITY"},
    {"ListWorldCupEndMessages", "TEAM"},
    {"listEndSeasonMessages", ""},
    {"listOffseasonMessages", ""},
    {"listEndOffseasonMessages", ""},
    {"ListMipMessages", "PERSON PLAYER TEAM"},
    {"ListCollegeFreshmanYearMessages", "PERSON PLAYER TEAM"},
    {"listMoundVisitMessages", ""},
    {"ListInternationalBestMessages", "PERSON PLAYER COACH TEAM"},
    {"ListRetiringPlayerMessages", "PERSON PLAYER COACH TEAM"},
    {"ListHofMessages", "PERSON PLAYER COACH TEAM"},
    {"ListAlumniCupMessages", ""},
    {"ListMilestoneWinsMessages", "COACH WINS"},
    {"ListShopMessages", "SHOP PARK"},
    {"ListEventMessages", "EVENT PARK"},
};

// Baseball honours a batter and a pitcher at once.
const std::map<QString, const char*> AWARDS = {
    {"listPlayersWeekMessages", "BATTER PITCHER TEAM TEAM2"},
    {"listPlayersMonthMessages", "BATTER PITCHER TEAM TEAM2"},
    {"listMvpMessages", "BATTER PITCHER TEAM PTEAM"},
    {"listRookiePlayerYearMessages", "BATTER PITCHER TEAM PTEAM"},
    {"listCloserPitcherMessages", "PERSON PLAYER TEAM"},
    {"ListPowerContestMessages", "PERSON PLAYER1 PLAYER2 WINNER WTEAM"},
    {"ListPitchingContestMessages", "PERSON PLAYER1 PLAYER2 WINNER WTEAM"},
};

// An empty string means that the list fills nothing of its own, not that it goes unchecked.
// Without PERSON a letter may not say HEA or HER, so listHalvardAwardMessages can name its COACH
// but not speak of him that way. Names are compared with their case, and one name may have other
// words here than in POSTS: ListInternationalBestMessages has no COACH in a letter.
const std::map<QString, const char*> LETTERS = {
    {"listAcceptanceMessagesForContractExtension", "CITY COACH TEAM PLAYER"},
    {"listAcceptanceMessagesForFreeAgent", "CITY COACH TEAM PLAYER"},
    {"listRefusalMessagesForContractExtension", "PERSON PRICE_BUMP CITY COACH TEAM PLAYER"},
    {"listRefusalMessagesForFreeAgent", "PERSON PRICE_BUMP CITY COACH TEAM PLAYER"},
    {"ListUnpaidOfferMessages", "PERSON PRICE CITY COACH TEAM PLAYER"},
    {"listContractExpiringMessages", "CITY COACH TEAM PLAYER"},
    {"listFreeAgencyOpening", ""},
    {"listFreeAgencyTeam", "CITY COACH"},
    {"listFreeAgencyFromWatchlistMessages", "CITY COACH"},
    {"ListBiggestFaSignedMessages", ""},
    {"listTradeDeadlineMessages", "CITY COACH"},
    {"listTradeOffersMessages", "CITY COACH"},
    {"ListYearProjectionMessages", ""},
    {"listPowerRankingsMessages", "TEAM COACH"},
    {"listPlayoffsMessages", ""},
    {"listSpringTrainingBeginningMessages", ""},
    {"listSpringTrainingEndMessages", ""},
    {"ListInjuryReportMessages", "PERSON COACH DAYS PLAYER"},
    {"listHappyPlayerMessages", "COACH TEAM CITY"},
    {"listAngryPlayerMessages", "COACH TEAM CITY"},
    {"listNicknameMessages", "PERSON PLAYER NICKNAME TEXT"},
    {"listCoverMessages", "PERSON PLAYER COACH"},
    {"listSoonRetiringPlayerMessages", "COACH PLAYER"},
    {"listRetiringPlayersMessages", "COACH PLAYERS TEAM"},
    {"listHofMessages", "COACH PLAYER CITY"},
    {"ListHofNewPlayersMessages", "PLAYERS"},
    {"listHalvardAwardMessages", "COACH TEAM"},
    {"listCorwinAwardMessages", "COACH TEAM"},
    {"listCoachOfTheYearMessages", "COACH TEAM"},
    {"listPositionPlayersYearMessage", ""},
    {"ListSoccerGoalYearMessages", "PLAYER TEAM"},
    {"ListOffenseYearTeamMessages", ""},
    {"listDefenderYearMessages", "PERSON PLAYER TEAM COACH"},
    {"ListBestBattersWorldRankingMessages", "PLAYERS"},
    {"ListBestPlayerOfAllTimeMessages", "PLAYER"},
    {"ListInternationalBestMessages", "PLAYER TEAM"},
    {"listLegendsContestMessage", ""},
    {"listLegendsContestCityMessages", "CITY"},
    {"ListAllStarPreviewMessages", ""},
    {"ListJeuxParisMessages", "BATTER1 BATTER2 PITCHER1 PITCHER2"},
    {"ListCupChampionMessages", "TEAM PLAYER COACH"},
    {"ListCupMvpMessages", "TEAM PLAYER"},
    {"ListWorldCupEndMessages", "TEAM"},
    {"ListSuperstarGoalAchieved", "PERSON PLAYER COACH"},
    {"listTutorialMessages", "ASSISTANT TEAM COACH"},
    {"listMinorTeamReportMessages", "MINORTEAMCOACH MINORTEAM COACH TEAM WINS LOSSES"},
    {"ListMinorTeamLevelUpMessages", "MINORTEAMCOACH MINORTEAM COACH TEAM WINS LOSSES"},
    {"ListScoutLevelUpMessages", "SCOUT"},
    {"ListMinorCoachRetiresMessages", "NAME TEAM"},
    {"ListCoachRetiresMessages", "NAME"},
    {"ListNewCoachWelcomeCareerMode", "RNAME COACH TEAM"},
    {"ListChangedCoachTeamInCareerMode", "COACH OLD_TEAM TEAM"},
    {"listStadiumBeginningMessage", "COACH PARK DIRECTOR"},
    {"listStadiumExtensionsMessages", "PARK DIRECTOR"},
    {"listStadiumAwardsMessages", ""},
    {"listStadiumAfterEventMessages", "PARK DIRECTOR EVENT ATTENDANCE"},
    {"ListStadiumSpecialGuestMessages", "PERSON PARK FNAME NAME"},
    {"ListStadiumChefRetiringMessages", "FNAME NAME CRESTAURANT"},
    {"ListProdigyNudgeMessages", "COACH"},
    {"ListUnlockedSecretMessages", "COACH TEAM"},
    {"ListZoderurivuWinMessages", "COACH TEAM"},
    {"ListZoderurivuLossMessages", "COACH TEAM"},
    {"ListStadiumRenewMenuMessages", "FNAME NAME COACH PARK"},
    {"listDraftBeginningMessages", "TEAM SCOUT COACH"},
    {"ListDraftHofChildMessages", "PERSON PLAYER CHILD"},
    {"listPostDraftRankingArticles", "PERSON PLAYER UNIVERSITY TEAM RANKING"},
    {"listPostDraftRankingMessages", ""},
    {"ListPostDraftScoutingReportPositiveMessages", "REPORTRATING RATING COACH"},
    {"ListPostDraftScoutingReportNegativeMessages", "REPORTRATING RATING COACH"},
    {"ListScoutOfYearMessages", "SCOUT TEAM COACH"},
    {"ListScoutRetiringMessages", "SCOUT AGE"},
    {"ListDraftProjectionMessages", ""},
    {"ListDraftFirstProspectMessages", ""},
    {"ListCollegePreDraftMessages", "CITY COACH"},
    {"ListCollegeCoachDraftedPlayersMessages", "CITY COACH"},
    {"ListCollegeYearMessages", "COACH TEAM PLACE REPUTATION"},
    {"ListBestPitchersWorldRankingMessages", "PLAYERS"},
    {"listMvpBatterRaceMessages", "PLAYER0 TEAM0 PLAYER1 TEAM1 PLAYER2 TEAM2"},
    {"listMvpPitcherRaceMessages", "PLAYER0 TEAM0 PLAYER1 TEAM1 PLAYER2 TEAM2"},
    {"ListTiredBattersMessages", "COACH PLAYERS"},
    {"ListPowerContestMessages", "PLAYER1 PLAYER2 PLAYER3 PLAYER4 PLAYER5 WINNER WTEAM"},
    {"ListPitchingContestMessages", "PLAYER1 PLAYER2 PLAYER3 PLAYER4 PLAYER5 WINNER WTEAM"},
    {"ListUniversityNudgeMessages", ""},
    {"ListMyUniversityHiringMessages", "COACH UNIVERSITY"},
    {"ListMyUniversityReminderMessages", "COACH UNIVERSITY"},
    {"ListMyUniversityFiredMessages", "COACH UNIVERSITY"},
    {"listUniversitiesRankingMessages", "WINNERCOACH WINNER PROMOTE1 PROMOTE2 DEMOTE1 DEMOTE2 RANKINGS1 RANKINGS2"},
    {"listUniversityBestFriendFiredMessages", "COACH UNIVERSITY SENDER"},
    {"listUniversityBestPlayerMessages", "PERSON UNIVERSITY CITY PLAYER"},
};

// Titles and their texts are lists of their own and do not share words: ListPowerRankingsTitles
// may say CITY but not TEAM, and ListPowerRankingsMessages the other way round.
const std::map<QString, const char*> ARTICLES = {
    {"ListPowerRankingsTitles", "CITY"},
    {"ListPowerRankingsMessages", "TEAM"},
    {"ListAllStarTitles", ""},
    {"ListAllStarMessages", "WEST EAST ACAPTAIN LCAPTAIN COACH1 COACH2 SCORE WINNER CITY"},
    {"ListPositionPlayersYearTitles", ""},
    {"ListPositionPlayersYearMessages", "BATTERS"},
    {"ListDraftSummaryTitles", ""},
    {"ListDraftSummaryTexts", ""},
    {"ListOffenseYearTitles", ""},
    {"ListOffenseYearMessages", "PLAYERS"},
    {"ListDefendersYearTitles", ""},
    {"ListDefendersYearMessages", "PLAYERS"},
};

// Baseball needs a table of its own because the same list name is filled otherwise:
// ListAllStarMessages has batters and pitchers for both sides here, where ARTICLES has WEST and
// EAST.
const std::map<QString, const char*> BASEBALL_ARTICLES = {
    {"ListPowerRankingsTitles", "CITY"},
    {"ListPowerRankingsMessages", "TEAM"},
    {"ListAllStarTitles", ""},
    {"ListAllStarMessages", "BATTERS1 PITCHERS1 BATTERS2 PITCHERS2 ACAPTAIN LCAPTAIN COACH1 COACH2 SCORE WINNER CITY"},
    {"ListDraftSummaryTitles", ""},
    {"ListDraftSummaryTexts", ""},
    {"ListPositionPlayersYearTitles", ""},
    {"ListPositionPlayersYearMessages", "BATTERS"},
    {"ListDefendersYearTitles", ""},
    {"ListDefendersYearMessages", "BATTERS"},
    {"ListDraftProjectionTitles", ""},
    {"ListDraftProjectionMessages", "PLAYERS"},
    {"ListDraftProspectInterviewTitles", ""},
    {"ListDraftProspectInterviewIntros", "PERSON NAME UNIVERSITY COACH"},
    {"ListDraftProspectInterviewPickPosition", "PERSON NAME UNIVERSITY COACH"},
    {"ListDraftProspectInterviewInterest", "PERSON NAME UNIVERSITY COACH"},
    {"ListDraftProspectInterviewConclusions", "PERSON NAME UNIVERSITY COACH"},
};

// What the report on a baseball game is put together from.
const std::map<QString, const char*> RECAPS = {
    {"ListArticleTitles", "PTEAM LOSER OTEAM"},
    {"ArticleIntros", "GAMECITY WINNERSCORE LOSERSCORE ADJSCORE SCORE WINNER LOSER"},
    {"InningIntros", "OTEAM INNINGDIR INNING"},
    {"OutsLabels", "PERSON PITCHERD PITCHER BATTER PITCH SPEED OUTNUMBER OUT"},
    {"KLabels", "PERSON PITCHERD PITCHER BATTER PITCH SPEED OUTNUMBER"},
    {"WalkLabels", "PITCHER BATTER PITCH"},
    {"HitsLabels", "PERSON BATTER PITCHER PITCH SPEED HITVERB"},
    {"RunsLabels", "RUN"},
    {"RunsInterviews", "PERSON PITCHERD PITCHER BATTERD BATTER RUN COACH"},
    {"InningManyRunsLabel", "BATTINGTEAM PITCHINGTEAM RUNS"},
    {"InningAdditionnalInfo", "BATTINGTEAM PITCHINGTEAM"},
    {"PitcherPerformance", "PERSON PITCHERD PITCHER GHITS GRUNS GIP GK ERA WINRECORD TEAM CITY COACH"},
    {"PitcherPerformanceExpectations", "PERSON PITCHERD PITCHER GHITS GRUNS GIP GK ERA WINRECORD TEAM CITY COACH"},
    {"ArticleConclusions", "WINNERCITY LOSERCITY WINNERSCORE LOSERSCORE WWINS WLOSSES LWINS LLOSSES"},
    {"ArticleConclusionsPlayoffs", "WINNERCITY LOSERCITY WINNERSCORE LOSERSCORE"},
    {"ArticleConclusionsStanding", "TEAM GB LEAD GAME FIRSTTEAM"},
    {"ArticleConclusionsSameDivision", "FIRSTTEAM SECONDTEAM GB GAME"},
};

// What a magazine's pieces tell of, by their kind; nobody asks for the two that are empty.
constexpr const char* PIECES[] = {"PERSON PLAYER TEAM", "PERSON PLAYER TEAM TEAM2", "PERSON PLAYER TEAM", "PERSON PLAYER UNIVERSITY", "COACH TEAM RECORD PLAYER",
                                  "PERSON PLAYER TEAM", "PERSON SCOUT OCITY CONTINENT TEAM", "PERSON PLAYER", "TEAM TEAM2", "TEAM TEAM2 SCORE",
                                  "PERSON PLAYER TEAM", "PERSON ASSISTANT COACH TEAM", "TEAM", "TEAM", "PERSON CHEF FOOD PARK TEAM", "PERSON PLAYER TEAM",
                                  "PERSON PLAYER PARTNER TEAM", "PERSON FNAME NAME CITY TEAM", "", "", "FNAME NAME PARK TEAM"};

// All three lists may speak of he and him. The first two know a second player but neither coach
// nor team, so a COACH in them would fail.
const std::map<QString, const char*> TEAMMATES = {
    {"ListTeammatesLoveMessages", "PERSON PLAYER PLAYER2"},
    {"ListTeammatesHateMessages", "PERSON PLAYER PLAYER2"},
    {"ListMemoryReplies", "PERSON PLAYER COACH TEAM"},
};

// A play-by-play names people and clubs plainly.
const std::map<QString, const char*> PLAYS = {
    {"listPassFailedMessages", "QUARTERBACK"},
    {"listPassSuccessfulMessages", "QUARTERBACK RECEIVER YARDS OFFENSE DEFENSE"},
    {"listReceptionFailedMessages", "QUARTERBACK RECEIVER OFFENSE DEFENSE"},
    {"listPassAndRushMessages", "QUARTERBACK RECEIVER YARDS RUSHYARDS OFFENSE DEFENSE"},
    {"listSackMessages", "QUARTERBACK SACKERS"},
    {"listTurnChangeMessages", "TEAM"},
    {"listTurnoverMessages", "TEAM"},
    {"listTouchdownMessages", "TEAM"},
    {"listRushFailedMessages", "RECEIVER YARDS OFFENSE DEFENSE"},
    {"listRunningPlaysMessages", "QUARTERBACK RECEIVER YARDS OFFENSE DEFENSE"},
    {"listRunningQbPlaysMessages", "QUARTERBACK YARDS OFFENSE DEFENSE"},
    {"listInterceptionMessages", "QUARTERBACK DEFENDER"},
    {"listPuntMessages", "YARDS"},
    {"listFieldGoalMessages", "PLAYER YARDS"},
    {"listFieldGoalSuccessMessages", ""},
    {"listFieldGoalFailMessages", ""},
    {"listCounteredPlayMessages", ""},
    {"listFumbleMessages", "QUARTERBACK DEFENDER"},
    {"listSuccessMessages", "PLAYER"},
    {"listTrainingPointsMessages", "PLAYER BONUS"},
    {"ListMessages", "PERSON PLAYER BATTER PITCHER TEAM TEAM2 SCORE DISTANCE"},
};

// What cannot be parsed, or is no object at its top, comes back as an empty object. Callers then
// find no lists and no failure, unless they count what they got.
QJsonObject Read(const QString& path) { return QJsonDocument::fromJson(JsonConverter::LoadResourceTextfile(path)).object(); }

// Turns an entry of the tables into a set, splitting at blanks. An empty entry gives an empty set,
// because SkipEmptyParts drops the one empty part that split would leave.
QSet<QString> GetWords(const char* occasion) {
    const QStringList words = QString(occasion).split(' ', Qt::SkipEmptyParts);
    QSet<QString> filled(words.begin(), words.end());
    // PERSON brings four more words with it, so "PERSON PLAYER TEAM" allows seven. They are listed
    // here once, so that a new form of he or him needs no change to the tables.
    if (filled.contains("PERSON")) filled += QSet<QString>{"HEA", "UHEA", "HER", "OWN"};
    return filled;
}

// Reports each word in capitals that nobody fills and each trace of unfinished markup. It uses
// EXPECT throughout, so one run shows all the faults of a text and goes on to the next.
void Check(const QString& text, const QSet<QString>& filled, bool isHeading = false) {
    // WORD wants two characters at least, so "A" and "I" are left alone. Digits and underscores
    // belong to a word: PLAYER2 is not PLAYER, and PRICE_BUMP is looked up as a whole. LEFT_OPEN
    // finds a brace that is not closed, a square bracket that does not begin with "[syn:", an
    // exclamation mark, two blanks in a row and a blank at the end.
    static const QRegularExpression WORD("\\b[A-Z][A-Z0-9_]+\\b"), LEFT_OPEN("\\{[^}]*$|\\[(?!syn:)|!|  | $");
    // POOLS are allowed in any list without being named in its table, but not in a heading.
    // ABBREVIATIONS are plain English in capitals and pass everywhere; a new one has to be added
    // here or its text fails.
    static const QSet<QString> POOLS = {"GREETINGS", "NEWSPAPER", "COMPANY", "COUNTRY"}, ABBREVIATIONS = {"OK", "TV", "PIN"};
    for (auto match = WORD.globalMatch(text); match.hasNext();) {
        const QString word = match.next().captured();
        EXPECT_TRUE(filled.contains(word) || (!isHeading && POOLS.contains(word)) || ABBREVIATIONS.contains(word)) << qPrintable(word + " in: " + text);
    }
    EXPECT_FALSE(text.contains(LEFT_OPEN)) << qPrintable(text);
}

// Of a list some texts may ask for something; there must be one for everybody else.
void CheckLists(const QString& path, const std::map<QString, const char*>& occasions) {
    // All that a text may ask for. A condition that is not in this list makes its text fit nobody,
    // and the check below stops there.
    static const QStringList FACTS = {"home", "away", "close", "clear", "shutout", "overtime", "league", "playoffs", "games", "shop", "decoration",
                                      "fresh", "tired", "empty", "fine", "low", "series", "decided", "further", "one", "several", "new", "back", "club", "free"};
    // Not each sport has each file, so a missing one is passed over without a word. A new path in
    // the tests must therefore be spelt with care, as a wrong one checks nothing.
    if (!JsonConverter::HasResource(path)) return;
    SCOPED_TRACE(qPrintable(path));
    const QJsonObject lists = Read(path);
    // Goes by the lists in the file, not by the table: a list without an entry fails, while an
    // entry that no list uses goes unnoticed. That is what lets several sports share one table.
    for (auto& name : lists.keys()) {
        if (!lists[name].isArray() || name == "listNicknameCategories") continue;
        SCOPED_TRACE(qPrintable(name));
        // Must come before at(), which would throw for an unknown name. ASSERT leaves this
        // function, so the other lists of the file stay unchecked, but the test goes on with the
        // next file.
        ASSERT_TRUE(occasions.contains(name)) << "nobody tells these";
        const QSet<QString> filled = GetWords(occasions.at(name));
        // Begun anew for each list, so the same text may stand in two lists but not twice in one.
        QSet<QString> told;

        std::vector<QString> texts;
        for (const auto entry : lists[name].toArray()) {
            const QJsonObject letter = entry.toObject();
            // An entry is either a plain string or an object. The wrong reading of it gives an
            // empty string or an empty object, so both kinds go through the same lines.
            QStringList parts{entry.toString()};
            // Files spell their keys differently, hence both "message" and "Message". Parts of an
            // object are trimmed, whereas a plain string is kept as it is, and a blank at its end
            // is found by Check.
            for (auto* part : {"body", "sender", "subject", "message", "Message", "Content", "Text"}) parts << letter[part].toString().trimmed();
            parts.removeAll("");
            texts.push_back(parts.join('\n'));
            // Two letters count as the same only if all their parts agree; the same body under
            // another subject is a new text.
            EXPECT_FALSE(told.contains(texts.back())) << "twice: " << qPrintable(texts.back());
            told.insert(texts.back());

            // The text is offered alone and with all facts known, so an empty result can only come
            // from the text itself. The braces make a list of one.
            const auto text = BaseProceduralTextEngine::WhatFits({texts.back()}, FACTS);
            ASSERT_FALSE(text.empty()) << "nobody can know this: " << qPrintable(texts.back());
            // Sender and subject are checked by themselves because POOLS are not allowed there.
            // The full stop keeps an empty subject from leaving a blank at the end, which
            // LEFT_OPEN would report: "Ann" without a subject becomes "Ann ."
            Check(letter["sender"].toString() + " " + letter["subject"].toString() + ".", filled + QSet<QString>{"BEST_OFFER_CITY"}, true);
            // What WhatFits handed back is checked, not the raw entry. PRICE and BEST_OFFER_CITY
            // are known only where a player prefers another offer. The joined text held the
            // subject too, so a BEST_OFFER_CITY let through above must still pass here.
            Check(text[0], letter["isPreferringAnotherOffer"].toBool() ? filled + QSet<QString>{"PRICE", "BEST_OFFER_CITY"} : filled);
        }
        // With no facts at all something must remain, or there would be nothing to say on an
        // ordinary day. This needs the whole list and so stands behind the loop.
        EXPECT_FALSE(BaseProceduralTextEngine::WhatFits(texts, {}).empty());
    }
}

}

// Each file goes with the table for its kind of text. A new list in a file needs its entry in that
// table first, or this test fails.
TEST(Words, OfAllSportsCanBeFilled) {
    // The empty folder stands for the files directly under Data. The type has to be written out as
    // QString: with auto it would be a plain pointer, and the sums below would not compile.
    for (const QString folder : {"", "soccer/", "hockey/", "basketball/", "football/"}) {
        CheckLists("Data/" + folder + "persona", POSTS);
        CheckLists("Data/" + folder + "postman", LETTERS);
        CheckLists("Data/" + folder + "tavrel", ARTICLES);
        CheckLists("Data/" + folder + "field_persona", PLAYS);
    }
    // Baseball is not in the loop because it has files and tables of its own, while its college
    // files share the tables of the big league.
    CheckLists("Data/baseball/persona", POSTS);
    CheckLists("Data/baseball/awards", AWARDS);
    CheckLists("Data/baseball/postman", LETTERS);
    CheckLists("Data/baseball/college/postman", LETTERS);
    CheckLists("Data/baseball/college/persona", POSTS);
    CheckLists("Data/baseball/tavrel", BASEBALL_ARTICLES);
    CheckLists("Data/baseball/college/tavrel", BASEBALL_ARTICLES);
    CheckLists("Data/baseball/recaps", RECAPS);
    CheckLists("Data/baseball/BaseballInGameMessages", PLAYS);
    CheckLists("Data/baseball/config/VoskMetadata", TEAMMATES);
}

// A piece has a number for its kind, which is its place in PIECES, so the order of that array must
// agree with the numbers in the file. The kinds met among the pieces are then held against those
// that the issues ask for.
TEST(Words, EveryIssueOfTheMagazineFindsItsPieces) {
    const auto magazine = Read("Data/baseball/magazine")["TavrelMagazineData"].toObject();
    QSet<int> kinds;
    for (const auto entry : magazine["ListMagazineSamples"].toArray()) {
        const auto piece = entry.toObject();
        // A missing or unreadable Type becomes -1 and fails below; with the usual default of 0 it
        // would pass as a piece of the first kind.
        const int kind = piece["Type"].toInt(-1);
        // The kind is an index into PIECES two lines further on, so the test must stop here if it
        // is out of range. With 21 entries, 0 to 20 are allowed.
        ASSERT_TRUE(kind >= 0 && kind < int(std::size(PIECES))) << kind;
        for (auto* part : {"Title", "Text"}) Check(piece[part].toString(), GetWords(PIECES[kind]));
        kinds.insert(kind);
    }
    const auto issues = magazine["ListIssuesData"].toArray();
    // Also catches a file that was not read at all: both loops would then run over nothing and
    // find no fault.
    EXPECT_EQ(issues.size(), 4);
    for (const auto issue : issues)
        for (const auto kind : issue.toObject()["ListAllowedTypes"].toArray()) EXPECT_TRUE(kinds.contains(kind.toInt())) << kind.toInt();
}

// Fills the numbers of each text with 1 and looks for a plural behind it, so a text that comes out
// as "1 more games" fails.
TEST(Words, OfOneThingSpeakOfOne) {
    // The first pattern takes what stands between two tags. The second passes over "of 1", "your
    // 1" and "All 1", over "1 years old", and over "1 wins the" or "1 plays for", where the word
    // may be a verb. "11 games" is no match, since neither of its ones stands alone before the
    // blank.
    const QRegularExpression entry(">([^<]*)<"), several(R"re((?<!of |your |All )\b1 (?:(?:training|skill|home|friendly|more|fewer) )?(?:points|games|matches|days|years(?! old)|)re"
                                                         R"re(minutes|goals|shots|assists|balls|players|yards|clubs|strikeouts|defeats|tacklers|(?:wins|plays|passes)(?! (?:the|for)\b))\b)re");
    // Counts the texts that Format changed. Were the folder empty or nothing filled, no plural
    // could be found, and the test would pass without having looked at anything; the bound of 500
    // prevents that.
    int counted = 0;
    for (QDirIterator it(":/Data", {"*.xml"}, QDir::Files, QDirIterator::Subdirectories); it.hasNext();) {
        QFile table(it.next());
        ASSERT_TRUE(table.open(QFile::ReadOnly));
        for (auto found = entry.globalMatch(QString(table.readAll())); found.hasNext();) {
            // Six ones serve texts with up to six numbers.
            const QString text = found.next().captured(1), ofOne = StringExtensions::Format(text, 1, 1, 1, 1, 1, 1);
            EXPECT_FALSE(ofOne.contains(several)) << qPrintable(it.fileName() + ": " + ofOne);
            counted += text != ofOne;
        }
    }
    EXPECT_GT(counted, 500);
}

// A name that begins with "University of" gets an article, and one like "Larkspur College" does
// not. In the last case the text brings its own "The", so none is added, and the tags around the
// name do not hide how it begins.
TEST(Words, SayTheUniversityOf) {
    const struct { const char *text, *name, *said; } CASES[] = {
        {"The best at UNIVERSITY", "University of Pellam", "The best at the University of Pellam"},
        {"The best at UNIVERSITY", "Larkspur College", "The best at Larkspur College"},
        {"The UNIVERSITY win", "<b>University of Pellam</b>", "The <b>University of Pellam</b> win"}};
    for (auto& [text, name, said] : CASES) EXPECT_EQ(BaseProceduralTextEngine::FillTokens(text, {{"UNIVERSITY", name}}), said);
}

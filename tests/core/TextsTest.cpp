/*
 * Pins down the texts that players read: formatted numbers, filled templates, cleaned names and
 * looked-up translations. The translation tests build small tables of their own, while one test
 * reads the game's real tables from the resources. The week numbers of TimeUtils are checked at
 * the end.
 */
#include "NumberExtensions.h"
#include "StringExtensions.h"
#include "Strings.h"
#include "TimeUtils.h"
#include "TranslationService.h"

#include <gtest/gtest.h>
#include <QDirIterator>
#include <QRegularExpression>

#include <map>

// GoogleTest finds this by the argument's namespace, which for QString is the global one, and so
// prints readable text when a comparison fails.
inline void PrintTo(const QString& text, std::ostream* out) { *out << '"' << text.toStdString() << '"'; }

TEST(Texts, NumbersReadAsPeopleWriteThem) {
    // Halves round away from zero, so 2.25 gives 2.3 and -0.25 gives −0.3, but what rounds to zero
    // loses its sign. Some inputs are there for their binary form: 0.35 is stored slightly below
    // itself and must still give 0.4, and 0.58 * 100 falls just short of 58. ToMoney counts in
    // millions and picks the unit after rounding: 0.9996 would be 1000k and becomes €1m.
    const std::pair<QString, const char*> CASES[] = {
        {Strings::getOrdinalFor(1), "1st"},
        {Strings::getOrdinalFor(13), "13th"},
        {Strings::getOrdinalFor(22), "22nd"},
        {Strings::getOrdinalFor(113), "113th"},
        {Strings::formatLargeNumber(10'000), "10000"},
        {Strings::formatLargeNumber(10'001), "10.0K"},
        {Strings::FormatKNumber(2.9), "€2.9k"},
        {Strings::FormatKNumber(60), "€60k"},
        {Strings::FormatKNumber(1'305'000), "€1.3bn"},
        {Strings::pluralize("day", 1), "day"},
        {Strings::pluralize("day", 10), "days"},
        {NumberExtensions::ToSimplePercentageString(2.25), "2.3"},
        {NumberExtensions::ToSimplePercentageString(-0.25), "−0.3"},
        {NumberExtensions::ToSimplePercentageString(-0.04), "0.0"},
        {NumberExtensions::ToSimplePercentageString(0.35), "0.4"},
        {NumberExtensions::ToIntPercentageString(99.5), "100"},
        {NumberExtensions::ToPercentageString(5 / 16.0), "0.313"},
        {NumberExtensions::ToText(1.0 + 0.1 + 0.1), "1.2"},
        {NumberExtensions::ToText(100'000), "100000"},
        {NumberExtensions::ToText(-1.5), "−1.5"},
        {NumberExtensions::ToGrouped(-12'450), "−12,450"},
        {NumberExtensions::ToSigned(3), "+3"},
        {QString::number(NumberExtensions::WholePercent(29 / 50.0)), "58"},
        {NumberExtensions::ToMoney(4.25), "€4.3m"},
        {NumberExtensions::ToMoney(12), "€12m"},
        {NumberExtensions::ToMoney(0.9994), "€999k"},
        {NumberExtensions::ToMoney(0.9996), "€1m"},
        {NumberExtensions::ToMoney(999.96), "€1bn"},
        {NumberExtensions::ToMoney(-0.5), "−€500k"},
        {NumberExtensions::ToMoney(-0.0001), "€0"},
        {NumberExtensions::FromMetricToImperial(1.8), "6ft"},
        {NumberExtensions::FromMetricToImperial(1.85), "6-2"},
    };
    for (auto& [text, expected] : CASES) EXPECT_EQ(text, expected);
}

TEST(Texts, FormatsFillWhatTheyAreGiven) {
    using StringExtensions::Format;
    EXPECT_EQ(Format("{0} beat {1}, {2:0.0}", "Ulm", "Celle", 2.25), "Ulm beat Celle, 2.3");
    EXPECT_EQ(Format("{1} before {0}", "{1}", "b"), "b before {1}") << "what is filled in isn't filled again";
    // With too few arguments the template comes back whole, rather than half filled.
    EXPECT_EQ(Format("{0} and {1}", "one"), "{0} and {1}");
    // A placeholder with one form adds it unless the number is 1; with two forms, the first is for
    // 1 and the second for other numbers, 0 included.
    for (const auto& [count, expected] : {std::pair{0, "0 points in 0 matches"}, {1, "1 point in 1 match"}, {1'001, "1,001 points in 1,001 matches"}})
        EXPECT_EQ(Format("{0} point{0|s} in {0} {0|match|matches}", count), expected);
}

TEST(Texts, TypedNamesLoseWhatTheyMustNotHold) {
    EXPECT_EQ(Strings::CleanInput("  The/ \"Red\"| Lions!? "), "The Red Lions");
    // A name of nothing but forbidden characters ends up empty, so callers have to expect that.
    EXPECT_EQ(Strings::CleanInput("$\\!"), "");
}

TEST(Texts, TablesAnswerEveryKey) {
    // The first table that has a key wins, so "Twice" is never used. References reach across
    // tables: home stands in the second one. A reference to nothing becomes an empty item, which
    // keeps the later items at their index.
    const TranslationService texts({R"(<resources>
        <string name="away">Away at {0}\'s</string>
        <string-array name="places"><item>@string/home</item><item>@string/nowhere</item><item>Abroad</item></string-array>
        </resources>)", R"(<resources><string name="home">Home</string><string name="away">Twice</string></resources>)"});
    EXPECT_EQ(texts.GetString("away", "Ulm"), "Away at Ulm's");
    EXPECT_EQ(texts.GetStringArray("places"), (QStringList{"Home", "", "Abroad"}));
    EXPECT_EQ(texts.GetString("unknown", 1), "");
    EXPECT_TRUE(texts.GetStringArray("unknown").isEmpty());
}

TEST(Texts, ASportHasWordsOfItsOwn) {
    TranslationService texts({R"(<resources><string name="ground">Ground</string><string name="home">Home</string>
        <string-array name="places"><item>@string/ground</item></string-array></resources>)"});
    // The sport's words go before the general ones, also where an array of the general table
    // refers to them. Keys that the sport lacks, such as home, still come from the general table.
    texts.SetSportTable(R"(<resources><string name="ground">Rink</string></resources>)");
    EXPECT_EQ(texts.GetString("ground"), "Rink");
    EXPECT_EQ(texts.GetString("home"), "Home");
    EXPECT_EQ(texts.GetStringArray("places"), QStringList{"Rink"});
    texts.SetSportTable({});
    EXPECT_EQ(texts.GetString("ground"), "Ground") << "the next game is of another sport";
}

TEST(Texts, NoKeyOfTheGameStandsTwice) {
    const QRegularExpression entry(R"re(<(string|string-array) name="(\w+)">)re");
    std::map<QString, QString> tables;
    for (QDirIterator it(":/Data/strings"); it.hasNext();) {
        QFile table(it.next());
        ASSERT_TRUE(table.open(QFile::ReadOnly));
        for (auto found = entry.globalMatch(QString(table.readAll())); found.hasNext();) {
            // The key is the whole matched tag, so a string and a string-array may share a name.
            // As the first table wins at lookup, a second entry would be ignored without a word.
            const auto [first, isNew] = tables.try_emplace(found.next().captured(), it.fileName());
            EXPECT_TRUE(isNew) << first->first.toStdString() << " in " << first->second.toStdString() << " and " << it.fileName().toStdString();
        }
    }
    // Without this the test would also pass if the directory were empty or the pattern matched
    // nothing.
    EXPECT_GT(tables.size(), 100u);
}

TEST(TimeUtils, WeeksBelongToTheYearOfTheirThursday) {
    // 31 December 2018 is a Monday, and its Thursday is 3 January 2019: week 1. 3 January 2021 is
    // a Sunday, and its Thursday is 31 December 2020: week 53.
    EXPECT_EQ(TimeUtils::GetIso8601WeekNumber({2018, 12, 31}), 1);
    EXPECT_EQ(TimeUtils::GetIso8601WeekNumber({2021, 1, 3}), 53);
}

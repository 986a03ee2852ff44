/*
 * Scans the source folders for calls that ask for a text by a literal key, and looks each key up
 * in the string tables from the resources. A single text must exist and must not have more
 * numbered placeholders than the call has arguments; an array must have entries. The sources are
 * found relative to the path this file was compiled from, so the source tree has to be there when
 * the test runs.
 */
#include "TranslationService.h"

#include <gtest/gtest.h>
#include <QDirIterator>
#include <QFile>
#include <QRegularExpression>

namespace {

// How many arguments follow the key in a call: GetString("goals", home.Score(1, 2), "b") has two.
int CountArguments(QStringView afterKey) {
    // The view begins behind the key's closing quote, so the count starts outside a text. In the
    // example above, the comma in Score(1, 2) is at depth 1 and doesn't count, while the other two
    // are at depth 0.
    int depth = 0, count = 0;
    bool isInText = false;
    for (const QChar sign : afterKey) {
        if (sign == '"') isInText = !isInText;
        if (isInText) continue;
        if (sign == '(' || sign == '{') ++depth;
        // The depth is compared before it is lowered: a bracket that closes at depth 0 is the
        // call's own and ends the count.
        if ((sign == ')' || sign == '}') && depth-- == 0) break;
        if (sign == ',' && depth == 0) ++count;
    }
    return count;
}

// Counts up from {0 and stops at the first number that is missing: "{0} of {1:N0}" gives 2, and
// "{1}" alone gives 0.
int CountPlaceholders(const QString& text) {
    int count = 0;
    while (text.contains(QRegularExpression(QString("\\{%1[:}]").arg(count)))) ++count;
    return count;
}

}

// What the code asks of the string tables is there, and is given all it asks for.
TEST(TextsTest, EveryTextInUseExists) {
    const QString root = QFileInfo(__FILE__).path() + "/../../../";
    QByteArrayList tables;
    for (QDirIterator it(":/Data", {"*.xml"}, QDir::Files, QDirIterator::Subdirectories); it.hasNext();) {
        QFile table(it.next());
        ASSERT_TRUE(table.open(QFile::ReadOnly));
        tables << table.readAll();
    }
    const TranslationService texts(tables);
    // Only keys written out in the call are matched; one put together while the program runs is
    // passed over.
    const QRegularExpression call(R"((GetString|ToastWithTranslation|Texts\.Get|GetStringArray|Texts\.GetAll)\("([a-z0-9_]+)\")");
    int calls = 0;
    for (const char* folder : {"core", "sports", "narrative", "career", "progression", "online", "ui"}) {
        for (QDirIterator it(root + folder, {"*.cpp", "*.h", "*.qml"}, QDir::Files, QDirIterator::Subdirectories); it.hasNext();) {
            QFile file(it.next());
            ASSERT_TRUE(file.open(QFile::ReadOnly));
            const QString source = QString(file.readAll()).remove(QRegularExpression("//[^\\n]*"));
            for (auto found = call.globalMatch(source); found.hasNext(); ++calls) {
                const auto match = found.next();
                const QString key = match.captured(2);
                SCOPED_TRACE(qPrintable(it.fileInfo().fileName() + ": " + key));
                if (match.captured(1).endsWith("Array") || match.captured(1).endsWith("All")) {
                    EXPECT_FALSE(texts.GetStringArray(key).isEmpty());
                    continue;
                }
                EXPECT_FALSE(texts.GetString(key).isEmpty());
                EXPECT_LE(CountPlaceholders(texts.GetString(key)), CountArguments(QStringView(source).mid(match.capturedEnd())));
            }
        }
    }
    // A scan that finds hardly any calls, for instance because the root is wrong, would otherwise
    // pass without having checked anything.
    EXPECT_GT(calls, 20);
}

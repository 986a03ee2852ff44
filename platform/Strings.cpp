/*
 * Turns numbers and scores into short texts and strips signs from names; the functions don't call
 * each other, and only the adjectives come from outside, through the string provider.
 */
#include "Strings.h"
#include "IStringProvider.h"
#include "NumberExtensions.h"

using namespace NumberExtensions;

QString Strings::pluralize(const QString& text, int count) { return count > 1 ? text + "s" : text; }

QString Strings::numberToWords(int number) {
    static constexpr const char* WORDS[] = {"", " one", " two", " three", " four", " five", " six", " seven", " eight", " nine"};
    return number >= 0 && number < int(std::size(WORDS)) ? WORDS[number] : QString::number(number);
}

QString Strings::getOrdinalFor(int value) {
    // The teens go first: 113 % 100 is 13, so it takes "th" although its last digit is 3.
    const bool isTeen = value % 100 >= 11 && value % 100 <= 13;
    const char* ending = isTeen ? "th" : value % 10 == 1 ? "st" : value % 10 == 2 ? "nd" : value % 10 == 3 ? "rd" : "th";
    return QString::number(value) + ending;
}

QString Strings::formatLargeNumber(double value) {
    if (value >= 10'000'000) return ToText(value / 1'000'000) + "M";
    if (value >= 1'000'000) return ToFixed(value / 1'000'000, 1) + "M";
    return value > 10'000 ? ToFixed(value / 1'000, 1) + "K" : ToText(value);
}

QString Strings::FormatKNumber(double thousands) { return ThousandsToMoney(thousands); }

QString Strings::formatInningsPitcher(double innings) {
    const QString text = ToFixed(innings, 1);
    // 5.333 becomes "5.3" and then "5.1"; 5.667 becomes "5.7" and then "5.2".
    if (text.endsWith('3')) return text.chopped(1) + "1";
    if (text.endsWith('6') || text.endsWith('7')) return text.chopped(1) + "2";
    return QString::number(int(innings));
}

QString Strings::getAdjectiveForScore(const IStringProvider& strings, int winnerScore, int loserScore) {
    const int margin = std::abs(winnerScore - loserScore);
    // The entries aren't in order of margin: 7 to 2 is 5 apart and takes entry 4, while 8 apart
    // takes entry 2.
    const int index = margin <= 1 ? 1 : margin == 2 ? 0 : margin <= 4 ? 3 : margin <= 6 ? 4 : margin <= 10 ? 2 : 5;
    return strings.GetStringArray("game_adjectives").value(index);
}

QString Strings::CleanInput(const QString& text) {
    QString clean = text;
    clean.removeIf([](QChar sign) { return QStringView(u"!|$?\"\\/").contains(sign); });
    // Trimmed last, as a removed sign can leave a blank at the edge: "! Ann" becomes "Ann".
    return clean.trimmed();
}

/*
 * Fills numbered places in a text with arguments and makes small changes to strings. FormatAll
 * goes through the text once, from left to right: Shown turns an argument into text, and FitNumber
 * picks the word that goes with a number. Nothing is kept between calls, and the texts handed in
 * stay as they are.
 */
#include "StringExtensions.h"
#include "Logger.h"
#include "NumberExtensions.h"

#include <stdexcept>

namespace {

// Only an int is grouped. In a form just the places after the point count: "0.0" has its point at
// 1, so 3 - 1 - 1 = 1 decimal.
QString Shown(const QVariant& argument, QStringView form) {
    if (form.isEmpty() && argument.typeId() == QMetaType::Int) return NumberExtensions::ToGrouped(argument.toInt());
    if (form.isEmpty()) return argument.typeId() == QMetaType::Double ? NumberExtensions::ToText(argument.toDouble()) : argument.toString();
    const auto point = form.indexOf(u'.');
    return NumberExtensions::ToFixed(argument.toDouble(), point < 0 ? 0 : int(form.size() - point - 1));
}

// "point{0|s}", "{0|match|matches}": what fits one of them, and what fits all other numbers.
QString FitNumber(const QString& number, const QStringList& forms) {
    // The shown text is compared, so 0 takes the plural: "point{0|s}" gives "point" for 1 and
    // "points" for 0.
    const bool isOne = number == "1";
    return forms.size() > 1 ? forms[isOne ? 0 : 1] : isOne ? "" : forms[0];
}

}

QString StringExtensions::UcFirst(const QString& text) { return text.left(1).toUpper() + text.mid(1); }
QString StringExtensions::LcFirst(const QString& text) { return text.left(1).toLower() + text.mid(1); }
QString StringExtensions::FromHtml(const QString& text) { return QString(text).replace("<br/>", "\n"); }

int StringExtensions::ToInt(const QString& text) {
    bool isNumber = true;
    // Blanks alone aren't empty: they are trimmed to nothing, which toInt refuses, so they throw.
    const int number = text.isEmpty() ? 0 : text.trimmed().toInt(&isNumber);
    if (!isNumber) throw std::invalid_argument("\"" + text.toStdString() + "\" is no number");
    return number;
}

QString StringExtensions::Bold(const QString& text) { return "<b>" + text + "</b>"; }

QString StringExtensions::ReplaceRange(const QString& text, int index, int length, const QString& replacement) {
    return QString(text).replace(index, length, replacement);
}

QString StringExtensions::ReplaceFirst(const QString& text, const QString& search, const QString& replacement) {
    const auto at = text.indexOf(search);
    return at < 0 ? text : QString(text).replace(at, search.size(), replacement);
}

QString StringExtensions::FormatAll(const QString& text, const QVariantList& arguments) {
    QString filled;
    for (qsizetype i = 0; i < text.size(); ++i) {
        const QChar sign = text[i];
        const bool isDoubled = i + 1 < text.size() && text[i + 1] == sign;
        if ((sign == '{' || sign == '}') && isDoubled) {        // "{{" is a brace
            filled += sign;
            ++i;
            continue;
        }
        const auto end = sign == '{' ? text.indexOf('}', i) : -1;
        if (end < 0) {
            filled += sign;
            continue;
        }
        const QStringView place = QStringView(text).mid(i + 1, end - i - 1);
        const auto colon = place.indexOf(u':'), bar = place.indexOf(u'|');
        bool isNumber;
        // A bar goes before a colon, so the words after it may hold one. "{0:0.0|s}" has no plain
        // number before its bar, and the whole text comes back unfilled.
        const int index = (bar >= 0 ? place.left(bar) : colon >= 0 ? place.left(colon) : place).toInt(&isNumber);
        if (!isNumber || index < 0 || index >= arguments.size()) {
            Logger::LogWarning("Nothing to fill " + text + " with");
            return text;
        }
        filled += bar >= 0 ? FitNumber(Shown(arguments[index], {}), place.mid(bar + 1).toString().split('|'))
                           : Shown(arguments[index], colon < 0 ? QStringView() : place.mid(colon + 1));
        // The loop steps past the closing brace. What was filled in isn't looked at again, so
        // braces in an argument stay.
        i = end;
    }
    return filled;
}

#pragma once
#include <QString>
#include <QVariant>

namespace StringExtensions {

QString UcFirst(const QString& text);
QString LcFirst(const QString& text);
QString FromHtml(const QString& text);              // line breaks as such
int ToInt(const QString& text);                     // 0 for none; throws when it is no number
QString Bold(const QString& text);
QString ReplaceRange(const QString& text, int index, int length, const QString& replacement);
QString ReplaceFirst(const QString& text, const QString& search, const QString& replacement);

// Fills "{0}", "{1}" … and forms such as "{0:0.0}"; 12450 becomes "12,450", so a year of the calendar comes as a text. Words follow their
// number: "{0} point{0|s}", "{0} {0|match|matches}". A text that asks for more than it gets is shown as it stands.
QString FormatAll(const QString& text, const QVariantList& arguments);
template <class... Arguments> QString Format(const QString& text, const Arguments&... arguments) {
    return FormatAll(text, {QVariant(arguments)...});
}

}

/*
 * Formats numbers by way of their decimal digits, since rounding the binary value would go wrong
 * at halves. ToFixed does this work, and the money texts build on it with the unit that
 * CountMoneyInMillions has set for all callers.
 */
#include "NumberExtensions.h"

namespace {

constexpr const char* MINUS = "−";
// With 1000, ToMoney(4.2) is "€4.2m"; with 1 it is "€4.2k".
int unitOfMoney = 1000;                             // in thousands

}

QString NumberExtensions::ToText(double number) { return (number < 0 ? MINUS : "") + QString::number(std::abs(number), 'g', 15); }

QString NumberExtensions::ToFixed(double number, int decimals) {
    constexpr int DIGITS = 15;
    // Fifteen digits bring back the decimal that was meant: 1.005 is stored slightly too low, but
    // reads 1.00500000000000 here.
    const QByteArray text = QByteArray::number(std::abs(number), 'e', DIGITS - 1);     // d.ddddde+xx
    const int exponent = text.mid(text.indexOf('e') + 1).toInt();
    int surplus = DIGITS - 1 - exponent - decimals;     // digits to drop
    if (!std::isfinite(number) || surplus < 0) return QString::number(number, 'f', decimals);

    qint64 units = (text.left(1) + text.mid(2, DIGITS - 1)).toLongLong();
    // Cut, not rounded, or 0.449 would climb to 0.45 and then to 0.5. For 0.3125 with three
    // decimals 3125 is left, and the next line makes it 313.
    for (; surplus > 1 && units > 0; --surplus) units /= 10;
    if (surplus > 0) units = (units + 5) / 10;          // the first digit dropped decides

    const QString digits = QString::number(units).rightJustified(decimals + 1, '0');
    // What rounds to zero loses its minus: −0.04 with one decimal is "0.0".
    const QString sign = number < 0 && units > 0 ? MINUS : "";
    return decimals == 0 ? sign + digits : sign + digits.chopped(decimals) + '.' + digits.right(decimals);
}

void NumberExtensions::CountMoneyInMillions(bool areMillions) { unitOfMoney = areMillions ? 1000 : 1; }
QString NumberExtensions::ToMoney(double amount) { return ThousandsToMoney(amount * unitOfMoney); }

QString NumberExtensions::ThousandsToMoney(double thousands) {
    const double amount = std::abs(thousands);
    if (RoundHalfAway(amount) == 0) return "€0";
    const auto shorten = [](const QString& text) { return text.endsWith(".0") ? text.chopped(2) : text; };
    const QString sign = QString(thousands < 0 ? MINUS : "") + "€";
    // From 9.95 on, one decimal would round up to 10.0, so the next line shows "10k".
    if (amount < 9.95) return sign + shorten(ToFixed(amount, 1)) + "k";
    if (RoundHalfAway(amount) < 1000) return sign + ToFixed(amount, 0) + "k";
    if (amount < 999'950) return sign + shorten(ToFixed(amount / 1000, 1)) + "m";       // no 1000m
    return sign + shorten(ToFixed(amount / 1'000'000, 1)) + "bn";
}

QString NumberExtensions::ToGrouped(int number) {
    // Widened first, because the lowest int has no positive counterpart.
    QString text = QString::number(std::abs(qint64(number)));
    for (auto i = text.size() - 3; i > 0; i -= 3) text.insert(i, ',');
    return (number < 0 ? MINUS : "") + text;
}

QString NumberExtensions::ToSigned(int number) { return (number > 0 ? "+" : "") + ToGrouped(number); }

// Heights: 2.5 cm are an inch here.
QString NumberExtensions::FromMetricToImperial(double metres) {
    // 2 m are 80 inches, "6-8"; 1.5 m are 60, "5ft".
    const double inches = std::abs(metres * 100) / 2.5;
    const int feet = int(inches / 12), rest = int(std::fmod(inches, 12));
    return rest == 0 ? QString("%1ft").arg(feet) : QString("%1-%2").arg(feet).arg(rest);
}

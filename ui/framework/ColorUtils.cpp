/*
 * Turns text into colours, darkens them, and picks a shirt for the visitors that stands apart from
 * the home side's.
 */
#include "ColorUtils.h"

QColor ColorUtils::ParseColor(const QString& colorHex) {
    // A doubled hash is folded into one, so "##D3F83A" parses like "#D3F83A".
    const QColor color(QString(colorHex).replace("##", "#"));
    return color.isValid() ? color : QColor(0, 0, 0, 0);
}

QColor ColorUtils::Darker(const QColor& color, double darkAmount) {
    // Each channel stops at 0 instead of going negative.
    const auto less = [&](float channel) { return std::max(0.0, channel - darkAmount); };
    return QColor::fromRgbF(less(color.redF()), less(color.greenF()), less(color.blueF()));
}

QColor ColorUtils::GetAwayShirt(const QColor& visitors, const QColor& home) {
    constexpr double ALIKE = 0.45, PALE = 0.8;
    const double red = visitors.redF() - home.redF(), green = visitors.greenF() - home.greenF(), blue = visitors.blueF() - home.blueF();
    // A gap of 0.1 in each channel gives the root of 0.09, which is 0.3 and alike; black against
    // white gives 3.
    const bool isAlike = std::sqrt(2 * red * red + 4 * green * green + 3 * blue * blue) < ALIKE;       // as the eye weighs them
    return !isAlike ? visitors : home.lightnessF() > PALE ? Qt::black : Qt::white;
}

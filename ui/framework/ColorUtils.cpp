#include "ColorUtils.h"

QColor ColorUtils::ParseColor(const QString& colorHex) {
    const QColor color(QString(colorHex).replace("##", "#"));
    return color.isValid() ? color : QColor(0, 0, 0, 0);
}

QColor ColorUtils::Darker(const QColor& color, double darkAmount) {
    const auto less = [&](float channel) { return std::max(0.0, channel - darkAmount); };
    return QColor::fromRgbF(less(color.redF()), less(color.greenF()), less(color.blueF()));
}

#pragma once
#include <QColor>

namespace ColorUtils {
QColor ParseColor(const QString& colorHex); // of a club or a player; nothing to see when it is none
QColor Darker(const QColor& color, double darkAmount);
QColor GetAwayShirt(const QColor& visitors, const QColor& home); // their own colour, unless the home side wears much the same
}

#pragma once
#include <QColor>

namespace ColorUtils {
QColor ParseColor(const QString& colorHex); // of a club or a player; nothing to see when it is none
QColor Darker(const QColor& color, double darkAmount);
}

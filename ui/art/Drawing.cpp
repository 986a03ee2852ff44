#include "Drawing.h"

#include <QRegularExpression>

QColor Mix(const QColor& a, const QColor& b, double share) {
    const auto between = [&](int x, int y) { return int(std::lround(x + (y - x) * share)); };
    return QColor(between(a.red(), b.red()), between(a.green(), b.green()), between(a.blue(), b.blue()));
}

double Brightness(const QColor& color) { return (0.30 * color.red() + 0.59 * color.green() + 0.11 * color.blue()) / 255; }

// Warm colours go towards wine, cool ones towards the night.
QColor Shadow(const QColor& color, double share) {
    return Mix(color, color.red() > color.blue() + 40 ? QColor("#3d0c24") : QColor("#0b0f24"), share);
}

QColor Scenery(const QColor& club) { return Brightness(club) > 0.85 ? Mix(club, "#5b6b86", 0.75) : club; }

QPainterPath PathOf(const QString& text) {
    static const QRegularExpression step("([MLCZ])([^MLCZ]*)"), number("-?[0-9.]+");
    QPainterPath path;
    for (auto steps = step.globalMatch(text); steps.hasNext();) {
        const auto match = steps.next();
        std::vector<QPointF> points;
        for (auto numbers = number.globalMatch(match.capturedView(2)); numbers.hasNext();) {
            const double x = numbers.next().captured().toDouble();
            points.emplace_back(x, numbers.hasNext() ? numbers.next().captured().toDouble() : 0);
        }
        const QChar command = match.capturedView(1)[0];
        if (command == 'M' && !points.empty()) path.moveTo(points[0]);
        if (command == 'L')
            for (auto& point : points) path.lineTo(point);
        if (command == 'C')
            for (std::size_t i = 0; i + 2 < points.size(); i += 3) path.cubicTo(points[i], points[i + 1], points[i + 2]);
        if (command == 'Z') path.closeSubpath();
    }
    if (!text.startsWith('=')) return path;
    path.connectPath(QTransform::fromScale(-1, 1).map(path.toReversed()));
    path.closeSubpath();
    return path;
}

NameDice::NameDice(const QString& name) {
    for (auto letter : name) seed = (seed * 31 + letter.unicode()) % 1'000'003;
}

int NameDice::Next() {
    seed = (seed * 1'103'515'245 + 12'345) % 2'147'483'648;
    return int(seed / 65'536 % 100);
}

void Drawing::Stroke(const QPainterPath& path, const QColor& color, double width) {
    painter.strokePath(path, QPen(color, width, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
}

void Drawing::Line(const QString& path, const QColor& color, double width) { Stroke(PathOf(path), color, width); }

void Drawing::Disc(double x, double y, double r, const QColor& color, double ry) {
    QPainterPath path;
    path.addEllipse(QPointF(x, y), r, ry > 0 ? ry : r);
    Shape(path, color);
}

void Drawing::Ring(double x, double y, double r, const QColor& color, double width, double ry) {
    QPainterPath path;
    path.addEllipse(QPointF(x, y), r, ry > 0 ? ry : r);
    Stroke(path, color, width);
}

void Drawing::Box(double x, double y, double width, double height, const QColor& color, double round) {
    QPainterPath path;
    path.addRoundedRect(x, y, width, height, round, round);
    Shape(path, color);
}

void Drawing::Polygon(const QPolygonF& corners, const QColor& color) {
    QPainterPath path;
    path.addPolygon(corners);
    Shape(path, color);
}

void Drawing::Symbol(const QString& parts, const Tones& tones) {
    for (auto& part : parts.split(';', Qt::SkipEmptyParts)) {
        const Tone tone = tones.value(part[0].toLatin1());
        const QChar kind = part[1];
        const QString data = part.mid(2);
        const auto draw = [&] {
            if (QString("oOrR").contains(kind)) {
                const auto numbers = data.split(' ');
                const double x = numbers[0].toDouble(), y = numbers.value(1).toDouble(), r = numbers.value(2).toDouble();
                if (kind.toLower() == 'o') Disc(x, y, r, tone.color);
                else Ring(x, y, r, tone.color, tone.width);
            } else if (kind == '~' || kind == '&') Line(data, tone.color, tone.width);
            else Shape(kind == '=' ? "=" + data : data, tone.color);
        };
        if (QString("*&OR").contains(kind)) Both(draw);
        else draw();
    }
}

/*
 * Paints a baseball field in layers, later ones over earlier ones: the track, striped grass, sand,
 * then lines and bases. Shapes are worked out in metres from home plate and pass through At corner
 * by corner, so whoever fills in At decides on the view; DrawDiamond supplies a plain scale seen
 * from above.
 */
#include "Ballpark.h"
#include "Painters.h"

#include <cmath>

namespace {

constexpr double RIGHT = 45, LEFT = 135, STEP = 3;      // degrees, from one foul line to the other
constexpr double MOUND = 18.44;

QPointF Direction(double angle) { return {std::cos(angle * M_PI / 180), std::sin(angle * M_PI / 180)}; }

}

// It bulges towards the middle.
double Ballpark::FenceAt(double angle) { return FENCE + (DEEPEST - FENCE) * std::sin((angle - RIGHT) / (LEFT - RIGHT) * M_PI); }

QPolygonF Ballpark::Arc(double middle, double radius, double from, double to) const {
    QPolygonF arc;
    // The 0.01 keeps the last angle when rounding has pushed it just past the end. The point `to`
    // hides the parameter only inside the body; the condition still compares degrees.
    for (double angle = from; angle <= to + 0.01; angle += STEP) {
        const QPointF to = Direction(angle) * radius;
        arc << At(to.x(), middle + to.y());
    }
    return arc;
}

// Stands on a corner, and size is half its diagonal: for the bases 27.43 / √2 = 19.4, which is
// CORNER.
QPolygonF Ballpark::Square(double across, double ahead, double size) const {
    return {At(across, ahead - size), At(across + size, ahead), At(across, ahead + size), At(across - size, ahead)};
}

void Ballpark::Draw(Drawing& drawing) const {
    constexpr int WEDGES = 10;
    constexpr double TRACK = 5, INFIELD = 29, AROUND_HOME = 4, CORNER = 19.4;
    const auto line = [&](QPolygonF points, bool isClosed = false) {
        QPainterPath path;
        path.addPolygon(points);
        if (isClosed) path.closeSubpath();
        drawing.Line(path, Line, Width);
    };
    const auto fan = [&](double from, double to, double less) {
        QPolygonF edge{At(0, 0)};
        for (double angle = from; angle <= to + 0.01; angle += STEP) {
            const QPointF end = Direction(angle) * (FenceAt(angle) - less);
            edge << At(end.x(), end.y());
        }
        return edge;
    };
    drawing.Polygon(fan(RIGHT, LEFT, 0), Track);
    // A wedge spans 9 degrees, three steps of the arc, and stops TRACK metres short of the fence,
    // which leaves the track visible.
    for (int wedge = 0; wedge < WEDGES; ++wedge) {
        const double from = RIGHT + wedge * (LEFT - RIGHT) / WEDGES;
        drawing.Polygon(fan(from, from + (LEFT - RIGHT) / WEDGES, TRACK), wedge % 2 ? Grass : Stripe);
    }

    // The sand reaches behind the bases, and ends at the lines.
    QPainterPath infield, fair;
    infield.addPolygon(Arc(MOUND, INFIELD, 0, 360));
    // The circle around the mound also covers foul ground, so it is clipped to the field, 1.5
    // degrees wider on both sides to reach under the lines.
    fair.addPolygon(fan(RIGHT - 1.5, LEFT + 1.5, 0));
    drawing.Within(fair, [&] { drawing.Shape(infield, Sand); });
    drawing.Polygon(Square(0, CORNER, CORNER - 3.5), Stripe);
    drawing.Polygon(Arc(MOUND, 2.8, 0, 360), Sand);
    drawing.Polygon(Arc(0, AROUND_HOME, 0, 360), Sand);

    for (const double angle : {RIGHT, LEFT}) {
        const QPointF pole = Direction(angle) * FenceAt(angle);
        line({At(0, 0), At(pole.x(), pole.y())});
    }
    for (const auto& [across, ahead] : {std::pair(CORNER, CORNER), {0.0, 2 * CORNER}, {-CORNER, CORNER}}) drawing.Polygon(Square(across, ahead, 1.3), Line);
    drawing.Polygon({At(0, -0.9), At(0.8, 0), At(0.8, 0.8), At(-0.8, 0.8), At(-0.8, 0)}, Line);
    drawing.Polygon({At(-0.9, MOUND - 0.3), At(0.9, MOUND - 0.3), At(0.9, MOUND + 0.3), At(-0.9, MOUND + 0.3)}, Line);
}

// From above, as line-ups and matches show it: 124 metres wide, 106 deep, eight of them behind home plate.
void Painters::DrawDiamond(QPainter& painter) {
    constexpr double WIDTH = 124, DEPTH = 106, BEHIND = 8, METRE = DIAMOND_WIDTH / WIDTH;
    static_assert(DIAMOND_HEIGHT == int(DEPTH * METRE + 0.5));
    Drawing drawing(painter);
    drawing.Box(0, 0, DIAMOND_WIDTH, DIAMOND_HEIGHT, "#c9e1c3");
    // The picture's y grows downwards, so `ahead` is subtracted: home plate comes to 62 metres
    // from the left and 98 from the top.
    const Ballpark park{.At = [](double across, double ahead) { return QPointF((across + WIDTH / 2) * METRE, (DEPTH - BEHIND - ahead) * METRE); },
                        .Width = 3, .Grass = "#bfdbb8", .Stripe = "#c9e1c3", .Sand = "#e9d3b4", .Line = WHITE, .Track = "#e2cfae"};
    park.Draw(drawing);
}

/*
 * Paints a club's ground or hall at a level from 1 to 5. DrawGround and DrawHall build the scene
 * from back to front: sky or ceiling, stands, then the field through a function pointer, and signs
 * or cube last. The public painters at the end just pair a scene with a field. Stands take their
 * corners from Terrace, and fields map their own units through OnPitch, which is how the two fit
 * together. One seeded NameDice serves a whole picture, so a level repeats exactly, and an added
 * roll changes everything rolled after it.
 */
#include "Ballpark.h"
#include "Drawing.h"
#include "Painters.h"
#include "Pictures.h"

#include <array>
#include <cmath>

// Seen from above the near side line. The pitch never moves; the stands form a U around it, and each tier moves its corners
// outwards and upwards, so that a new level visibly grows out of the old one.

namespace {

using Corners = std::array<QPointF, 4>;                 // left front, left back, right back, right front
// Keep these consecutive from 1: ROWS is read at level - 1, and tiers and the height of
// floodlights are counted from BOWL.
constexpr int VILLAGE = 1, MAIN_STAND = 2, BOWL = 3, TWO_TIERS = 4, ARENA = 5;
// A side is the index of its first corner and runs to the next one, so BACK joins corners 1 and 2.
// A side 3 would read past the array.
constexpr int LEFT = 0, BACK = 1, RIGHT = 2;
const QColor NIGHT("#0b0f24"), STEEL("#e9edf2"), POST("#3b4456");

// Shares below 0 or above 1 go on beyond the ends, which the grass around the pitch needs.
QPointF Between(const QPointF& a, const QPointF& b, double share) { return a + (b - a) * share; }

QString LineText(const QPointF& a, const QPointF& b) {
    return QString("M%1 %2L%3 %4").arg(a.x(), 0, 'f', 1).arg(a.y(), 0, 'f', 1).arg(b.x(), 0, 'f', 1).arg(b.y(), 0, 'f', 1);
}

// The corners of the stands' edge after so many tiers; 0 is the edge next to the pitch, and
// fractions are fine. With 2 the left front corner goes from (108, 318) to (62, 286) and the left
// back one from (198, 210) to (168, 152).
Corners Terrace(double tiers) {
    constexpr double PITCH[][2] = {{108, 318}, {198, 210}, {442, 210}, {532, 318}};
    constexpr double GROWTH[][2] = {{-23, -16}, {-15, -29}, {15, -29}, {23, -16}};
    Corners corners;
    for (int i = 0; i < 4; ++i) corners[i] = {PITCH[i][0] + GROWTH[i][0] * tiers, PITCH[i][1] + GROWTH[i][1] * tiers};
    return corners;
}

class Stands {
public:
    // Drawing and dice are borrowed and must outlive the stands. The crowd goes on with the rolls
    // where the scenery stopped.
    Stands(Drawing& drawing, NameDice& dice) : drawing(drawing), dice(dice) {}

    void DrawStand(double low, double high, const QColor& color, std::initializer_list<int> sides = {LEFT, BACK, RIGHT}) {
        const Corners a = Terrace(low), b = Terrace(high);
        // The corners go around the side, up at one end and down at the other, so that its edges
        // don't cross. The flanks are a little darker to set them off from the back.
        for (const int i : sides) drawing.Polygon({a[i], b[i], b[i + 1], a[i + 1]}, i == BACK ? color : Mix(color, NIGHT, 0.12));
    }

    // With gangways; `crowd` percent of the seats are taken.
    void DrawSeats(double low, double high, const QColor& color, int crowd, std::initializer_list<int> sides = {LEFT, BACK, RIGHT}) {
        const QColor people[] = {WHITE, "#f7d9c0", "#8a5435"};
        DrawStand(low, high, color, sides);
        const Corners a = Terrace(low), b = Terrace(high);
        // The back has 9 blocks and a flank has 6, with 4 seats a block in each of 4 rows: 144
        // places at the back and 96 on a flank.
        for (const int i : sides) {
            const int blocks = i == BACK ? 9 : 6;
            for (int k = 1; k < blocks; ++k) {
                const double along = double(k) / blocks;
                drawing.Line(LineText(Between(a[i], a[i + 1], along), Between(b[i], b[i + 1], along)), Mix(color, WHITE, 0.35), 1.6);
            }
            for (const double row : {0.2, 0.4, 0.6, 0.8}) {
                const QPointF start = Between(a[i], b[i], row), end = Between(a[i + 1], b[i + 1], row);
                for (int seat = 0; seat < blocks * 4; ++seat) {
                    // An empty seat uses one roll and a taken one two, so changing the crowd also
                    // changes who sits in the seats after it.
                    if (dice.Next() >= crowd) continue;
                    // The half keeps people off the gangways, which lie at multiples of four
                    // seats: the first at the back is at 4 / 36, between the seats at 3.5 / 36 and
                    // 4.5 / 36.
                    const QPointF place = Between(start, end, (seat + 0.5) / blocks / 4);
                    drawing.Disc(place.x(), place.y(), 1.9, people[dice.Next() % 3]);
                }
            }
        }
    }

private:
    Drawing& drawing;
    NameDice& dice;
};

void DrawFloodlight(Drawing& drawing, double x, double foot, double top) {
    drawing.Line(LineText({x, foot}, {x, top}), POST, 4);
    drawing.Box(x - 15, top - 5, 30, 18, POST, 3);
    for (const int dx : {-9, 0, 9})
        for (const int dy : {0, 8}) drawing.Disc(x + dx, top + dy, 3.2, "#fffbe6");
}

// A point of the pitch: along it from left (0) to right (1), and from its far side (0) to the near one (1).
QPointF OnPitch(double along, double near) {
    // The far side line runs from x = 212 to 428 at y = 218, the near one from 128 to 512 at y =
    // 340. The middle (0.5, 0.5) is (320, 279), as depth is spread evenly.
    return Between(Between({212, 218}, {428, 218}, along), Between({128, 340}, {512, 340}, along), near);
}

// The unnamed colour is there because DrawGround calls each field through the same signature.
void DrawPitch(Drawing& drawing, const QColor&, bool isInShadow) {
    const QColor chalk("#f4fff2");
    const auto area = [](double left, double far, double right, double near) {
        return QPolygonF{OnPitch(left, far), OnPitch(right, far), OnPitch(right, near), OnPitch(left, near)};
    };
    const auto mark = [&](const QPolygonF& corners) {
        QPainterPath path;
        path.addPolygon(corners);
        // A polygon added to a path stays open, and without this its last side would not be drawn.
        path.closeSubpath();
        drawing.Line(path, chalk, 2.2);
    };
    drawing.Polygon(area(-0.08, -0.09, 1.08, 1.1), "#3f8f4e");
    for (int k = 0; k < 8; ++k) drawing.Polygon(area(k / 8.0, 0, (k + 1) / 8.0, 1), k % 2 ? "#4fa65a" : "#5db568");
    const QPolygonF shadow{OnPitch(-0.08, -0.09), OnPitch(0.16, -0.09), OnPitch(0.06, 1.1), OnPitch(-0.08, 1.1)};
    // The shadow comes after the grass and before the chalk, so that the lines stay bright within
    // it.
    if (isInShadow) drawing.Polygon(shadow, QColor(11, 15, 36, 45));

    mark(area(0, 0, 1, 1));
    // With left equal to right, the area shrinks to the halfway line.
    mark(area(0.5, 0, 0.5, 1));
    drawing.Ring(320, 270, 40, chalk, 2.2, 21);
    drawing.Disc(320, 270, 2.6, chalk, 1.8);
    for (const double line : {0.0, 1.0}) {
        // This is 1 at the left goal and -1 at the right one, so the same sums serve both: the
        // larger box reaches from 0 to 0.15 and from 1 to 0.85.
        const double inwards = 1 - 2 * line;
        mark(area(line, 0.2, line + 0.15 * inwards, 0.8));
        mark(area(line, 0.36, line + 0.055 * inwards, 0.64));
        // The goal rises 17 on the canvas, and its net reaches 11 away from the pitch. The bars
        // are drawn after the net to lie on top of it.
        const QPointF far = OnPitch(line, 0.42), near = OnPitch(line, 0.58), up(0, -17), back(-11 * inwards, -2);
        drawing.Polygon({far, far + up, near + up, near, near + back, far + back}, QColor(255, 255, 255, 70)); // the net
        for (auto& [from, to] : {std::pair(far, far + up), std::pair(far + up, near + up), std::pair(near + up, near)})
            drawing.Line(LineText(from, to), WHITE, 2.6);
    }
}

// A point of a football field, in yards from its far left corner.
QPointF OnGridiron(double along, double near) { return OnPitch(along / 120, near / 53.3); }

// Posts like a fork, behind the end zone.
void DrawPosts(Drawing& drawing, double end) {
    constexpr double HALF = 4.6;
    const QColor yellow("#f2c230");
    // Positions are in yards, but heights are in units of the canvas and lift the point straight
    // up. The fork spans 26.6 - 4.6 = 22 to 31.2 yards.
    const auto above = [&](double near, double height) { return OnGridiron(end, near) - QPointF(0, height); };
    for (auto& [from, to] : {std::pair(above(26.6, 0), above(26.6, 12)), std::pair(above(26.6 - HALF, 12), above(26.6 + HALF, 12)),
                             std::pair(above(26.6 - HALF, 12), above(26.6 - HALF, 46)), std::pair(above(26.6 + HALF, 12), above(26.6 + HALF, 46))})
        drawing.Line(LineText(from, to), yellow, 3);
}

void DrawGridiron(Drawing& drawing, const QColor& club, bool isInShadow) {
    const QColor chalk("#f4fff2");
    const auto area = [](double left, double right) { return QPolygonF{OnGridiron(left, 0), OnGridiron(right, 0), OnGridiron(right, 53.3), OnGridiron(left, 53.3)}; };
    drawing.Polygon({OnPitch(-0.08, -0.09), OnPitch(1.08, -0.09), OnPitch(1.08, 1.1), OnPitch(-0.08, 1.1)}, "#3f8f4e");
    // Strips 0 and 11 are the end zones in the club's colour; the ten between them alternate.
    for (int ten = 0; ten < 12; ++ten) drawing.Polygon(area(ten * 10, ten * 10 + 10), ten == 0 || ten == 11 ? Mix(club, "#4fa65a", 0.2) : ten % 2 ? "#4fa65a" : "#5db568");
    if (isInShadow) drawing.Polygon({OnPitch(-0.08, -0.09), OnPitch(0.16, -0.09), OnPitch(0.06, 1.1), OnPitch(-0.08, 1.1)}, QColor(11, 15, 36, 45));
    // Line widths tell the yards apart: 15 gets 1, 20 gets 1.8, and the goal lines at 10 and 110
    // get 2.6.
    for (int yards = 10; yards <= 110; yards += 5) drawing.Line(LineText(OnGridiron(yards, 0), OnGridiron(yards, 53.3)), chalk, yards % 10 ? 1 : yards == 10 || yards == 110 ? 2.6 : 1.8);
    for (int yards = 20; yards <= 100; yards += 10)             // a mark for each number
        for (const double near : {9.0, 43.0}) drawing.Line(LineText(OnGridiron(yards - 2.4, near), OnGridiron(yards + 2.4, near)), chalk, 3);
    for (const double near : {0.0, 53.3}) drawing.Line(LineText(OnGridiron(0, near), OnGridiron(120, near)), chalk, 2.6);
    for (const double end : {0.0, 120.0}) {
        drawing.Line(LineText(OnGridiron(end, 0), OnGridiron(end, 53.3)), chalk, 2.6);
        DrawPosts(drawing, end);
    }
}

// Home plate lies in front, and the fence bends along the far stand.
void DrawBallpark(Drawing& drawing, const QColor&, bool isInShadow) {
    drawing.Polygon({OnPitch(-0.08, -0.09), OnPitch(1.08, -0.09), OnPitch(1.08, 1.1), OnPitch(-0.08, 1.1)}, "#3f8f4e");
    // Maps the ballpark's own units to the pitch: (0, 0) lands at 0.5 along and 0.96 near, 61
    // across reaches the right edge, and 94 ahead reaches -0.04, just past the far side.
    const Ballpark park{.At = [](double across, double ahead) { return OnPitch(0.5 + across / 122, 0.96 - ahead / 94); },
                        .Width = 2, .Grass = "#4fa65a", .Stripe = "#5db568", .Sand = "#d9a66c", .Line = "#f4fff2", .Track = "#cf9a60"};
    park.Draw(drawing);
    if (isInShadow) drawing.Polygon({OnPitch(-0.08, -0.09), OnPitch(0.16, -0.09), OnPitch(0.06, 1.1), OnPitch(-0.08, 1.1)}, QColor(11, 15, 36, 45));
}

// A rounded field of the ground, as it is seen from the stands.
QPainterPath RoundOnPitch(double left, double far, double right, double near, double round) {
    // Walks around the corners from right near over left near and left far to right far, with nine
    // points on each. Rounding happens in shares of the pitch and OnPitch then skews every point,
    // so the curves follow the perspective.
    constexpr int STEPS = 8;
    QPolygonF edge;
    for (int corner = 0; corner < 4; ++corner) {
        const bool isRight = corner == 0 || corner == 3, isNear = corner < 2;
        // The centre of the corner's curve. It is twice as deep as wide, since a share of the
        // shorter side is a shorter way. For the ice the first centre is (0.88, 0.76), and its
        // curve runs from (1, 0.76) to (0.88, 1).
        const double x = isRight ? right - round : left + round, y = isNear ? near - 2 * round : far + 2 * round;
        for (int i = 0; i <= STEPS; ++i) {
            const double angle = M_PI / 2 * (corner + double(i) / STEPS);
            edge << OnPitch(x + round * std::cos(angle), y + 2 * round * std::sin(angle));
        }
    }
    QPainterPath path;
    path.addPolygon(edge);
    path.closeSubpath();
    return path;
}

void DrawIce(Drawing& drawing, const QColor& club) {
    const QColor red("#d0413a"), blue("#2f6fb5");
    const auto across = [&](double along, const QColor& color, double width) { drawing.Line(LineText(OnPitch(along, 0), OnPitch(along, 1)), color, width); };
    const QPainterPath ice = RoundOnPitch(0, 0, 1, 1, 0.12);
    // Each smaller shape covers the middle of the one before, which leaves a rim in the club's
    // colour and a white one around the ice.
    drawing.Shape(RoundOnPitch(-0.03, -0.05, 1.03, 1.07, 0.13), Shadow(club, 0.5));
    drawing.Shape(RoundOnPitch(-0.015, -0.03, 1.015, 1.03, 0.125), WHITE);
    drawing.Shape(ice, "#e3eff6");
    // The goal lines at 0.07 cross the rounded corners, which take up 0.12, so without the clip
    // their ends would stick out over the boards.
    drawing.Within(ice, [&] {
        drawing.Polygon({OnPitch(0.1, 0), OnPitch(0.3, 0), OnPitch(0.2, 1), OnPitch(-0.02, 1)}, QColor(255, 255, 255, 90));      // where the lamps shine
        drawing.Polygon({OnPitch(0.6, 0), OnPitch(0.7, 0), OnPitch(0.66, 1), OnPitch(0.54, 1)}, QColor(255, 255, 255, 90));
        for (const double goal : {0.07, 0.93}) across(goal, red, 1.8);
        for (const double line : {0.36, 0.64}) across(line, blue, 5);
        across(0.5, red, 4);
    });
    const QPointF middle = OnPitch(0.5, 0.45);
    drawing.Ring(middle.x(), middle.y(), 34, blue, 2.2, 15);
    for (const double along : {0.19, 0.81})
        for (const double near : {0.25, 0.72}) {
            const QPointF spot = OnPitch(along, near);
            drawing.Ring(spot.x(), spot.y(), 24, red, 1.8, 10);
            drawing.Disc(spot.x(), spot.y(), 2.6, red, 1.6);
        }
    for (const double goal : {0.07, 0.93}) {
        const double inwards = goal < 0.5 ? 1 : -1;
        const QPointF far = OnPitch(goal, 0.43), near = OnPitch(goal, 0.55), up(0, -9), back(-9 * inwards, -1);
        drawing.Polygon({far, OnPitch(goal + 0.03 * inwards, 0.45), OnPitch(goal + 0.03 * inwards, 0.53), near}, "#a9d3ee");
        drawing.Polygon({far, far + up, near + up, near, near + back, far + back}, QColor(255, 255, 255, 120));
        for (auto& [from, to] : {std::pair(far, far + up), std::pair(far + up, near + up), std::pair(near + up, near)}) drawing.Line(LineText(from, to), red, 2.4);
    }
}

// A point of a basketball court, in metres from its far left corner.
QPointF OnCourt(double along, double near) { return OnPitch(along / 28, near / 15); }

QPolygonF CourtArea(double left, double far, double right, double near) {
    return {OnCourt(left, far), OnCourt(right, far), OnCourt(right, near), OnCourt(left, near)};
}

// From one angle to another around a point of the court; 0 leads to the right, 90 degrees to the near side.
QPolygonF ArcOnCourt(double along, double near, double radius, int from, int to) {
    // Steps of 10 degrees reach the end only if the span is a multiple of 10. From 0 to 360 there
    // are 37 points, the last on top of the first, which closes a circle drawn as a line.
    QPolygonF arc;
    for (int angle = from; angle <= to; angle += 10) arc << OnCourt(along + radius * std::cos(angle * M_PI / 180), near + radius * std::sin(angle * M_PI / 180));
    return arc;
}

// Stands behind the end line and reaches over it.
void DrawBasket(Drawing& drawing, double end, double inwards) {
    // Measured from the end line towards the middle, so one shape serves both ends: -1.4 is 29.4
    // at the right end, behind the line, and 1.2 is 26.8, over the floor. Heights are in units of
    // the canvas.
    const auto above = [&](double along, double near, double height) { return OnCourt(end + inwards * along, near) - QPointF(0, height); };
    drawing.Line(LineText(above(-1.4, 7.5, 0), above(-1.4, 7.5, 17)), POST, 5);
    drawing.Line(LineText(above(-1.4, 7.5, 17), above(1.2, 7.5, 21)), POST, 4);
    const QPolygonF board{above(1.2, 6.2, 14), above(1.2, 6.2, 29), above(1.2, 8.8, 31), above(1.2, 8.8, 15)};
    drawing.Polygon(board, QColor(255, 255, 255, 200));
    QPainterPath edge;
    edge.addPolygon(board);
    edge.closeSubpath();
    drawing.Line(edge, WHITE, 1.8);
    const QPointF ring = above(1.9, 7.5, 18);
    drawing.Polygon({ring + QPointF(-6, 0), ring + QPointF(6, 0), ring + QPointF(3.6, 10), ring + QPointF(-3.6, 10)}, QColor(255, 255, 255, 150));
    drawing.Ring(ring.x(), ring.y(), 6, "#e0561f", 2.4, 2.4);
}

void DrawPerson(Drawing& drawing, double x, double y, const QColor& shirt) {
    const QColor skins[] = {"#f7d9c0", "#8a5435", "#d79f73"};
    // The place picks the skin, which costs no roll of the dice. It must not be negative, as the
    // remainder is an index.
    drawing.Disc(x, y, 3.4, skins[int(x) % 3]);
    drawing.Box(x - 4, y + 3, 8, 9, shirt, 2);
}

void DrawWood(Drawing& drawing, const QColor& club) {
    constexpr int PLANKS = 12;
    const QColor wood("#e3b87f"), paint = Mix(club, wood, 0.15);
    const auto line = [&](const QPolygonF& points) {
        QPainterPath path;
        path.addPolygon(points);
        drawing.Line(path, WHITE, 2);
    };
    const auto box = [&](double left, double far, double right, double near) {
        const QPolygonF corners = CourtArea(left, far, right, near);
        // The helper above leaves its path open, so the first corner is added again.
        line(corners + QPolygonF{corners[0]});
    };
    drawing.Polygon(CourtArea(-2, -1.2, 30, 16.4), Shadow(club, 0.3));
    for (int i = 0; i < PLANKS; ++i) drawing.Polygon(CourtArea(0, i * 15.0 / PLANKS, 28, (i + 1) * 15.0 / PLANKS), i % 2 ? wood : Mix(wood, "#b97f45", 0.16));
    for (const double lamp : {4.0, 17.0})                // they shine in the varnish
        drawing.Polygon({OnCourt(lamp, 0), OnCourt(lamp + 4, 0), OnCourt(lamp + 2, 15), OnCourt(lamp - 2.5, 15)}, QColor(255, 255, 255, 45));

    drawing.Polygon(ArcOnCourt(14, 7.5, 1.8, 0, 360), paint);
    line(ArcOnCourt(14, 7.5, 1.8, 0, 360));
    line({OnCourt(14, 0), OnCourt(14, 15)});
    for (const bool isLeft : {true, false}) {
        // Turns a distance from the end line into a place on the court: 5.8 stays 5.8 on the left
        // and becomes 22.2 on the right.
        const auto from = [&](double along) { return isLeft ? along : 28 - along; };
        drawing.Polygon(CourtArea(from(0), 5.05, from(5.8), 9.95), paint);
        box(from(0), 5.05, from(5.8), 9.95);
        line(ArcOnCourt(from(5.8), 7.5, 1.8, isLeft ? -90 : 90, isLeft ? 90 : 270));
        // The arc ends near 0.85 and 14.15, where short straight lines to the end line take over
        // at 0.9 and 14.1. The right arc runs from the near side to the far one, so its two ends
        // are swapped.
        const QPolygonF arc = ArcOnCourt(from(1.575), 7.5, 6.75, isLeft ? -80 : 100, isLeft ? 80 : 260);
        line(QPolygonF{OnCourt(from(0), isLeft ? 0.9 : 14.1)} + arc + QPolygonF{OnCourt(from(0), isLeft ? 14.1 : 0.9)});
    }
    box(0, 0, 28, 15);
    drawing.Box(220, 197, 200, 13, Shadow(club, 0.6), 2);
    for (int seat = 0; seat < 6; ++seat) {              // both benches, and who keeps the score
        DrawPerson(drawing, 232 + 10 * seat, 203, club);
        DrawPerson(drawing, 358 + 10 * seat, 203, WHITE);
    }
    drawing.Box(300, 204, 40, 10, STEEL, 2);
    // The baskets come last because they reach over the floor.
    DrawBasket(drawing, 0, 1);
    DrawBasket(drawing, 28, -1);
}

void DrawBoards(Drawing& drawing, const QColor& pale, const QColor& dark) {
    // Twelve boards in steps of 19.4 fill the width from 204 to 436, with a narrow gap between
    // them.
    for (int i = 0; i < 12; ++i) drawing.Box(204 + i * 19.4, 202, 18.6, 8, i % 3 == 0 ? WHITE : i % 3 == 1 ? dark : pale, 1);
}

void DrawClubHouse(Drawing& drawing, const QColor& base, const QColor& dark) {
    drawing.Shape("M262 208L262 178L378 178L378 208Z", base);
    drawing.Shape("M252 180L270 156L370 156L388 180Z", dark);
    for (const int x : {274, 298, 330, 354}) drawing.Box(x, 186, 12, 12, STEEL);
    const QColor shirts[] = {base, WHITE, dark};
    // The remainder mixes the shirts without dice: 206 gives dark, 217 white and 234 base. The
    // rail is drawn afterwards and so passes in front of the people.
    for (const int x : {206, 217, 234, 400, 410, 428}) DrawPerson(drawing, x, 201, shirts[x % 3]);
    drawing.Line("M196 211L444 211", WHITE, 3);
}

// A ground under the sky.
void DrawGround(QPainter& painter, int level, const QColor& club, void (*drawField)(Drawing&, const QColor& club, bool isInShadow)) {
    using Painters::SCENE_WIDTH, Painters::SCENE_HEIGHT;
    // Any number is accepted: 0 becomes a village and 9 an arena.
    level = std::clamp(level, VILLAGE, ARENA);
    const bool isInTown = level >= TWO_TIERS;
    // The seed holds the level alone, so clubs of one level share skyline, trees and crowd and
    // differ in their colours.
    NameDice dice("stadium" + QString::number(level));
    const QColor base = Scenery(club), sky = Mix(base, WHITE, 0.74), far = Mix(base, WHITE, 0.52), dark = Shadow(base, 0.6);
    Drawing drawing(painter);
    Stands stands(drawing, dice);

    drawing.Box(0, 0, SCENE_WIDTH, SCENE_HEIGHT, sky);
    drawing.Disc(520, 66, 38, Mix(sky, WHITE, 0.5));
    for (auto [x, y, width] : {std::tuple(60, 44, 90), std::tuple(430, 92, 80), std::tuple(250, 26, 64)})
        drawing.Cloud(x, y, width, Mix(sky, WHITE, 0.35));
    // The houses stand on 302, which the shift raises to 236. The ground drawn next starts at 210
    // and covers their feet.
    drawing.Place(0, -66, 1, [&] {
        if (!isInTown) return drawing.Shape(Pictures::Find("lands", "hills")->text(), far);
        for (double x = -10; x < SCENE_WIDTH;) {
            const int width = 22 + dice.Next() % 18, height = 40 + dice.Next() * 11 / 10;
            // One unit more than the step hides the seam to the next house.
            drawing.Box(x, 302 - height, width + 1, height, far);
            x += width;
        }
    });
    drawing.Box(0, 210, SCENE_WIDTH, 150, isInTown ? Mix("#c3cad4", base, 0.12) : QColor("#8fbf7f"));
    if (!isInTown)
        for (int x = 0; x < SCENE_WIDTH + 20; x += 26) {
            // Two rolls make a tree: its height on the canvas from 205 to 212 here, then its
            // radius from 13 to 20.
            const int y = 212 - dice.Next() % 8;
            drawing.Disc(x, y, 13 + dice.Next() % 8, "#5f9a62");
        }

    if (level == MAIN_STAND) {
        for (const int x : {140, 500}) DrawFloodlight(drawing, x, 222, 104);
        stands.DrawSeats(0, 1.1, base, 55, {BACK});
        // Drawn between seats and roof: the pillars stand before the crowd, and their tops at 160
        // vanish behind the roof's edge at 164.
        for (const int x : {200, 260, 320, 380, 440}) drawing.Line(LineText({double(x), 200}, {double(x), 160}), STEEL, 3);
        drawing.Shape("M172 164L194 142L446 142L468 164Z", dark);
    }
    if (level >= BOWL) {
        const double rows = level == BOWL ? 1.3 : level == TWO_TIERS ? 2.7 : 3.9;
        const Corners inner = Terrace(0), outer = Terrace(rows);
        // The cut is a dark wall from the slope down to 326. For a bowl, the left one rises from
        // (108, 318) to about (78, 297).
        for (const int corner : {0, 3})                 // the side stands are cut open
            drawing.Polygon({inner[corner], outer[corner], {outer[corner].x(), 326}, {inner[corner].x(), 326}}, dark);
        // The arena has an arch with cables instead of floodlights, whose tops are at 74 for a
        // bowl and 34 for two tiers. Both go before the stands, which hide their feet.
        if (level == ARENA) {
            drawing.Line("M96 150C150 -30 490 -30 544 150", STEEL, 8);
            for (auto [x, y] : {std::pair(200, 42), std::pair(260, 22), std::pair(320, 16), std::pair(380, 22), std::pair(440, 42)})
                drawing.Line(LineText({double(x), double(y)}, {double(x), 100}), STEEL, 2);
        } else
            for (const int x : {140, 500}) DrawFloodlight(drawing, x, 214, 74 - 40 * (level - BOWL));
        stands.DrawSeats(0, 1.2, base, 35 + 10 * level);
        if (level > BOWL) {
            stands.DrawStand(1.2, 1.4, STEEL);
            stands.DrawSeats(1.4, 2.5, Mix(base, WHITE, 0.18), 75);
            if (level == ARENA) {
                stands.DrawStand(2.5, 2.7, STEEL);
                stands.DrawSeats(2.7, 3.7, base, 85);
            }
            // The rim starts at rows - 0.2, where the highest seats end: 2.7 - 0.2 = 2.5 with two
            // tiers, 3.9 - 0.2 = 3.7 in the arena. Whoever moves a tier must change rows as well.
            stands.DrawStand(rows - 0.2, rows + 0.4, STEEL);
            stands.DrawStand(rows + 0.4, rows + 0.52, dark);
        }
    }
    if (level == ARENA) {
        drawing.Box(270, 98, 100, 32, "#1a2233", 3);
        drawing.Box(276, 103, 88, 22, Mix(base, WHITE, 0.2));
    }
    // The left stand exists from the bowl on, so only then does the field get its shadow.
    drawField(drawing, base, level >= BOWL);
    if (level == VILLAGE) DrawClubHouse(drawing, base, dark);
    else DrawBoards(drawing, Mix(base, WHITE, 0.7), dark);
}

// The same stands under a roof, from a village hall with a few benches to an arena with a cube over the floor.
void DrawHall(QPainter& painter, int level, const QColor& club, void (*drawFloor)(Drawing&, const QColor& club)) {
    using Painters::SCENE_WIDTH, Painters::SCENE_HEIGHT;
    constexpr double ROWS[] = {0.45, 1.1, 1.3, 2.7, 3.9};
    level = std::clamp(level, VILLAGE, ARENA);
    // Ice and wooden floor share this seed, so halls of one level have the same crowd.
    NameDice dice("rink" + QString::number(level));
    const QColor base = Scenery(club), wall = Mix(base, NIGHT, 0.55), roof = Mix(base, NIGHT, 0.74), dark = Shadow(base, 0.6);
    const double rows = ROWS[level - 1], ceiling = level >= TWO_TIERS ? 52 : 84;
    Drawing drawing(painter);
    Stands stands(drawing, dice);

    drawing.Box(0, 0, SCENE_WIDTH, SCENE_HEIGHT, wall);
    drawing.Box(0, 0, SCENE_WIDTH, ceiling, roof);
    for (int beam = -5; beam <= 5; ++beam) drawing.Line(LineText({320 + beam * 100.0, 0}, {320 + beam * 62.0, ceiling}), Mix(roof, WHITE, 0.16), 4);
    for (const double row : {0.35, 0.75}) {
        drawing.Line(LineText({0, ceiling * row}, {SCENE_WIDTH, ceiling * row}), Mix(roof, WHITE, 0.16), 3);
        // Lamps narrow with the beams: at row 0.35 they are 100 - 38 * 0.35 = 86.7 apart, just as
        // the beams are there, so each hangs on one.
        for (int lamp = -3; lamp <= 3; ++lamp) drawing.Box(320 + lamp * (100 - 38 * row) - 13, ceiling * row, 26, 5, "#fffbe6", 2);
    }
    if (level <= MAIN_STAND)                            // daylight
        for (int window = 0; window < 9; ++window) drawing.Box(98 + window * 50, ceiling + 14, 38, 22, Mix(base, WHITE, 0.6), 2);
    drawing.Box(0, 212, SCENE_WIDTH, SCENE_HEIGHT - 212, Mix("#565f73", base, 0.2));

    if (level <= MAIN_STAND) stands.DrawSeats(0, rows, base, 30 + 20 * level, {BACK});
    else {
        const Corners inner = Terrace(0), outer = Terrace(rows);
        for (const int corner : {0, 3}) drawing.Polygon({inner[corner], outer[corner], {outer[corner].x(), 326}, {inner[corner].x(), 326}}, dark);
        stands.DrawSeats(0, 1.2, base, 35 + 10 * level);
        // A bowl gets no further tier. Tier 1 has its wall at 1.2 and seats from 1.4 to 2.5; tier
        // 2 follows at 2.5 with seats from 2.7 to 3.8, within the 3.9 rows of an arena.
        for (int tier = 1; tier <= level - BOWL; ++tier) {
            const double foot = 1.2 + 1.3 * (tier - 1);
            stands.DrawStand(foot, foot + 0.2, STEEL);
            stands.DrawSeats(foot + 0.2, foot + 1.3, tier == 1 ? Mix(base, WHITE, 0.18) : base, 70 + 7 * tier);
        }
    }
    drawFloor(drawing, base);
    if (level == ARENA) {
        for (const int x : {286, 354}) drawing.Line(LineText({double(x), 0}, {double(x), 70}), STEEL, 2);
        drawing.Polygon({{272, 70}, {368, 70}, {360, 112}, {280, 112}}, "#1a2233");
        drawing.Polygon({{280, 75}, {316, 75}, {316, 105}, {285, 105}}, Mix(base, WHITE, 0.25));
        drawing.Polygon({{324, 75}, {360, 75}, {355, 105}, {324, 105}}, Mix(base, WHITE, 0.6));
    } else if (level >= BOWL) drawing.Box(286, ceiling + 6, 68, 26, "#1a2233", 3);
}

}

void Painters::DrawStadium(QPainter& painter, int level, const QColor& club) { DrawGround(painter, level, club, DrawPitch); }
// The leading colons pick the field painter above. Without them the name would mean the public
// function itself, whose signature does not fit.
void Painters::DrawGridiron(QPainter& painter, int level, const QColor& club) { DrawGround(painter, level, club, ::DrawGridiron); }
void Painters::DrawBallpark(QPainter& painter, int level, const QColor& club) { DrawGround(painter, level, club, ::DrawBallpark); }
void Painters::DrawRink(QPainter& painter, int level, const QColor& club) { DrawHall(painter, level, club, DrawIce); }
void Painters::DrawCourt(QPainter& painter, int level, const QColor& club) { DrawHall(painter, level, club, DrawWood); }

/*
 * Paints a place in three ways: by day with land and foreground, as bare buildings in tones of the
 * club's colour, and as a basketball court in the evening. All three take a list of words from
 * SceneryOf and hand it to DrawBuildings, which sets two rows of houses and the landmarks on the
 * ground line. One NameDice runs through a whole picture, so an added, dropped or moved throw
 * changes what is drawn from later ones.
 */
#include "Drawing.h"
#include "Painters.h"
#include "Pictures.h"

#include <QStringList>

// The ground is at y 300: sky, sun, land, a row of houses, landmarks, and what lies in front.

namespace {

using Painters::GROUND;
constexpr int WIDTH = Painters::SCENE_WIDTH;

// What stands on the ground, from the back to the front.
struct Buildings {
    QColor farHouses, farWindows, houses, windows, landmarks, brightSides;
};

void DrawHouses(Drawing& drawing, const QString& kind, NameDice& dice, double across, const QColor& color, const QColor& window) {
    // Starts left of the edge and may end beyond `across`. Two throws are taken per house: `a`
    // settles width, roof, windows and gap, `b` the height, which runs from 40 to about 149 for
    // towers.
    for (double x = -10; x < across;) {
        const int a = dice.Next(), b = dice.Next();
        int width = 26 + a % 16;
        double height = 24 + b * 0.22;
        if (kind == "towers") width = 22 + a % 18, height = 40 + b * 1.1;
        if (kind == "blocks") width = 30 + a % 26, height = 34 + b * 0.5;
        const double top = GROUND - height, middle = x + width / 2.0;

        QPolygonF house{{x, GROUND + 2.0}, {x, top}};
        // A town house gets a gable of 0.45 times its width. Of the others, those with `a`
        // divisible by 3 get a slope that falls from 12 above the middle to the right edge.
        if (kind == "town") house << QPointF(middle, top - width * 0.45);
        else if (a % 3 == 0) house << QPointF(middle, top) << QPointF(middle, top - 12);
        // One unit wider than the house itself, so that no seam shows between neighbours.
        drawing.Polygon(house << QPointF(x + width + 1, top) << QPointF(x + width + 1, GROUND + 2), color);
        if (a % 2)
            for (int dx = 7; dx < width - 7; dx += 9)
                for (int y = int(top) + 8; y < GROUND - 8; y += 14) drawing.Box(x + dx, y, 4, 6, window);
        x += width + (a % 4 == 0 ? 6 : 0);
    }
}

// Land, houses, foreground and landmarks. A city without a line gets them by its name.
QStringList SceneryOf(const QString& name, NameDice& dice) {
    // The words are land, houses and foreground, then landmarks with their place in percent, such
    // as "clock:28". A listed place takes no throws here.
    if (const auto* known = Pictures::Find("cities", name)) return known->text().split(' ');
    static const QStringList HOUSES{"towers", "blocks", "town"}, FRONTS{"river", "sea", "trees", "square"};
    // No name is in both lists, so an invented place has two different landmarks.
    static const QStringList LEFT{"clock", "gothic", "dome", "cathedral", "chimneys", "crane", "lighthouse"},
        RIGHT{"deco", "needle", "castle", "arches", "column", "wheel", "mill"};
    const auto& lands = Pictures::Section("lands");
    QStringList scenery{lands[dice.Next() % lands.size()].name};
    for (auto* choices : {&HOUSES, &FRONTS}) scenery << choices->at(dice.Next() % choices->size());
    scenery << LEFT[dice.Next() % LEFT.size()] + ":28";
    return scenery << RIGHT[dice.Next() % RIGHT.size()] + ":70";
}

void DrawBuildings(Drawing& drawing, NameDice& dice, const QStringList& scenery, double across, const Buildings& colors) {
    // The far row comes first and is a little larger: its ground lies at 300 * 1.08 - 18 = 306.
    // The dice runs on from it to the near row, so the two are not copies of each other.
    drawing.Place(-30, -18, 1.08, [&] { DrawHouses(drawing, scenery[1], dice, across, colors.farHouses, colors.farWindows); });
    DrawHouses(drawing, scenery[1], dice, across, colors.houses, colors.windows);
    for (auto& landmark : scenery.mid(3))
        drawing.Place(landmark.section(':', 1).toDouble() / 100 * across, GROUND, 1.12, [&] {
            // Details of tone 'i' take the colour of the near houses, so they look cut out of the
            // landmark.
            drawing.Symbol(Pictures::Find("landmarks", landmark.section(':', 0, 0))->text(),
                           {{'m', {colors.landmarks, 8}}, {'s', {colors.brightSides, 8}}, {'i', {colors.houses, 5}}});
        });
}

void DrawWater(Drawing& drawing, NameDice& dice, const QColor& water, const QColor& ripple) {
    drawing.Box(0, GROUND - 2, WIDTH, 62, water);
    for (const int y : {312, 326, 342})
        for (int x = dice.Next(); x < WIDTH; x += 150) drawing.Box(x, y - 1.5, 30 + dice.Next() % 60, 3, ripple, 1.5);
}

}

void Painters::DrawCity(QPainter& painter, const QString& name, const QColor& club) {
    NameDice dice(name);
    const QStringList scenery = SceneryOf(name, dice);
    const QString &land = scenery[0], &front = scenery[2];

    const QColor base = Scenery(club);
    // The farther away, the more white: the sky gets 0.74, distant land 0.58, the back 0.42, while
    // `near` and `dark` go towards the shadow.
    const QColor sky = Mix(base, WHITE, 0.74), glow = Mix(base, WHITE, 0.86), far = Mix(base, WHITE, 0.58), back = Mix(base, WHITE, 0.42);
    const QColor body = Shadow(base, 0.12), near = Shadow(base, 0.5), dark = Shadow(base, 0.68);

    Drawing drawing(painter);
    drawing.Box(0, 0, WIDTH, SCENE_HEIGHT, sky);
    const int sun = 120 + dice.Next() * 4;
    drawing.Disc(sun, 130, 58, glow);
    for (const int y : {48, 92, 150}) drawing.Cloud(dice.Next() * 6, y, 70 + dice.Next() % 50, Mix(sky, WHITE, 0.35));
    const auto& ground = Pictures::Find("lands", land)->parts;
    drawing.Shape(ground[0], far);
    if (ground.size() > 1) drawing.Shape(ground[1], Mix(far, WHITE, 0.5));
    DrawBuildings(drawing, dice, scenery, WIDTH, {Mix(far, back, 0.3), far, back, Mix(back, WHITE, 0.25), body, Mix(body, WHITE, 0.3)});

    if (front == "trees") {
        // Crowns at least 14 in radius, one every 24, overlap into a closed hedge, and the box
        // below hides their lower parts.
        for (int x = 0; x < WIDTH + 20; x += 24) {
            const int y = 302 - dice.Next() % 8;
            drawing.Disc(x, y, 14 + dice.Next() % 9, near);
        }
        drawing.Box(0, 306, WIDTH, 54, near);
    } else if (front == "square") {
        drawing.Box(0, GROUND - 2, WIDTH, 62, dark);
        for (int x = 40; x < WIDTH; x += 112) {
            drawing.Box(x, 272, 5, 28, dark);
            drawing.Disc(x + 2.5, 270, 6, glow);
        }
    } else {
        DrawWater(drawing, dice, near, Mix(near, back, 0.4));
        // The sun's reflection lies right below it and narrows towards the viewer: 80 wide at y
        // 306, 56 at 318, 28 at 332.
        for (const int reach : {40, 28, 14}) drawing.Box(sun - reach, 346 - reach, reach * 2, 4, Mix(near, glow, 0.45), 2);
    }
    if (front == "sea")
        drawing.Place(90 + dice.Next() * 4, 322, 0.5, [&] {
            drawing.Shape("M-50 0L50 0L36 24L-36 24Z", dark);
            drawing.Shape("M-3 -8L-3 -90L46 -8Z", glow);
            drawing.Shape("M-9 -8L-9 -70L-38 -8Z", sky);
        });
}

void Painters::DrawSkyline(QPainter& painter, const QString& name, const QColor& club, double across) {
    NameDice dice(name);
    const QColor ink = Brightness(club) > 0.6 ? Shadow(club, 0.8) : WHITE;
    const auto tone = [&](double share) { return Mix(club, ink, share); };
    Drawing drawing(painter);
    // SceneryOf takes the first throws, as in DrawCity, so an invented place keeps its landmarks.
    // A larger `across` adds houses and spreads the landmarks without widening them.
    DrawBuildings(drawing, dice, SceneryOf(name, dice), across, {tone(0.25), tone(0.1), tone(0.45), tone(0.25), tone(1), tone(0.75)});
}

// A court between the houses, when the lamps are already on.
void Painters::DrawStreet(QPainter& painter, const QString& name, const QColor& club) {
    constexpr double HORIZON = 232, FENCE = 172;
    const QColor sky("#41406b"), dusk("#7a5b80"), sunset("#c98a80"), far("#5a4a72"), houses("#332f55"), lit("#ffdb96"), steel("#8c8cab");
    const QColor asphalt("#5f6280"), chalk("#dcdcea"), night("#25233f");
    NameDice dice(name);
    Drawing drawing(painter);
    drawing.Box(0, 0, WIDTH, SCENE_HEIGHT, sky);
    drawing.Box(0, 122, WIDTH, 60, dusk);
    drawing.Box(0, 176, WIDTH, 60, sunset);
    // Clouds in the colour of the lower band lie across its upper edge and break the straight
    // line.
    for (const int y : {118, 128, 174}) drawing.Cloud(dice.Next() * 6, y, 120 + dice.Next(), y < 150 ? dusk : sunset);
    drawing.Place(0, HORIZON - GROUND, 1, [&] {
        DrawBuildings(drawing, dice, SceneryOf(name, dice), WIDTH, {far, Mix(far, lit, 0.5), houses, lit, Mix(houses, far, 0.4), Mix(far, lit, 0.25)});
    });

    for (double x = -40; x < WIDTH + 60; x += 12)
        for (const int lean : {-60, 60}) drawing.Line(QString("M%1 %2L%3 %4").arg(x).arg(FENCE).arg(std::max(0.0, x + lean)).arg(HORIZON), QColor(140, 140, 171, 60), 1);
    for (int x = 16; x < WIDTH; x += 76) drawing.Box(x, FENCE - 4, 4, HORIZON - FENCE + 6, steel);
    drawing.Box(0, FENCE - 2, WIDTH, 3, steel);

    // Covers the feet of the houses, which reach a few units below the horizon.
    drawing.Box(0, HORIZON, WIDTH, SCENE_HEIGHT - HORIZON, asphalt);
    const auto line = [&](const char* path) { drawing.Line(QString(path), chalk, 3); };
    drawing.Shape("M402 246L520 246L560 330L372 330Z", Mix(club, night, 0.2));
    line("M402 246L520 246L560 330L372 330Z");
    line("M-10 246L650 246");
    line("M318 246C250 300 240 350 250 370");
    line("M600 246C668 300 690 350 690 370");

    drawing.Line("M462 244L462 120", night, 7);                         // the basket
    drawing.Box(412, 62, 100, 66, chalk, 4);
    drawing.Box(444, 88, 36, 28, Mix(club, night, 0.2));
    drawing.Box(449, 93, 26, 23, chalk);
    for (const char* net : {"M444 124L452 152", "M453 126L457 154", "M462 127L462 154", "M471 126L467 154", "M480 124L472 152"}) drawing.Line(QString(net), WHITE, 1.6);
    drawing.Ring(462, 123, 19, "#e8703a", 4, 5);

    drawing.Line("M96 322L96 70C96 52 104 46 122 46L140 46", night, 6);       // the lamp
    QPainterPath light = PathOf(u"M132 54L166 54L298 300L2 300Z"), ground;
    ground.addEllipse(QPointF(150, 306), 150, 36);
    // Beam and pool are joined before filling, since the colour is translucent and their overlap
    // would otherwise be painted twice.
    drawing.Shape(light.united(ground), QColor(255, 219, 150, 34));
    drawing.Box(130, 42, 38, 12, lit, 4);
    drawing.Disc(236, 322, 15, "#e8803f");                              // and the ball
    drawing.Line("M221 322L251 322", night, 1.8);
    drawing.Line("M236 307L236 337", night, 1.8);
}

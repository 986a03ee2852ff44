/*
 * Paints the game's pictures on demand from a path, whose last two parts say what kind of picture
 * it is and which one. Draw reads them through Wish, works out the size and the part to show, sets
 * up the painter so that the painters can work in their natural coordinates, and hands over to the
 * one for that kind. Knows applies the same reading of a path to tell whether a picture is listed,
 * without painting it, and Logos names the crests it accepts.
 */
#include "Art.h"
#include "Painters.h"
#include "Pictures.h"

#include <QGuiApplication>
#include <QPainter>
#include <QRegularExpression>

namespace {

// The second editions are made from the first 33 emblems, so that section must never hold fewer.
constexpr int SIMPLE_LOGOS = 12, SECOND_EDITIONS = 33;
constexpr int HEAD_BELOW = 48;
constexpr QSize SQUARE(Painters::SQUARE, Painters::SQUARE), SCENE(Painters::SCENE_WIDTH, Painters::SCENE_HEIGHT),
                DIAMOND(Painters::DIAMOND_WIDTH, Painters::DIAMOND_HEIGHT);
constexpr QRectF HEAD(30, 10, 196, 196);
constexpr double SKYLINE_HEIGHT = Painters::GROUND - Painters::ROOFS;

// What a path asks for: "gfx/teams/ic_team_wolf" is a "teams" picture called "wolf".
struct Wish {
    QString kind, name;

    // A path without a slash has an empty kind, which Draw paints as a city. Prefixes are cut off
    // so that "stadium_3" becomes "3" and can be read as a number.
    explicit Wish(const QString& path) : kind(path.section('/', -2, -2)), name(path.section('/', -1)) {
        for (auto* prefix : {"ic_team_", "city_", "country_", "stadium_"})
            if (name.startsWith(prefix)) name.remove(0, int(strlen(prefix)));
    }
    bool IsFace() const { return kind == "man" || kind == "female" || kind == "kit" || kind == "singlet" || kind == "pads" || kind == "cap"; }
    bool IsGround() const { return kind == "stadiums" || kind == "gridirons" || kind == "ballparks" || kind == "rinks" || kind == "courts"; }
    bool IsSquare() const { return kind == "teams" || kind == "helmets" || kind == "items" || kind == "glyphs" || IsFace(); }
    QSize GetSize() const { return IsSquare() ? SQUARE : kind == "diamonds" ? DIAMOND : SCENE; }
};

// A side that is left open follows from the other.
QSize Complete(const QSize& wanted, const QSize& natural) {
    if (wanted.width() > 0 && wanted.height() > 0) return wanted;
    // A side of zero or less counts as open. With a natural size of 400 by 300, a width of 200
    // gives 200 * 300 / 400 = 150; fractions are dropped.
    if (wanted.width() > 0) return {wanted.width(), wanted.width() * natural.height() / natural.width()};
    if (wanted.height() > 0) return {wanted.height() * natural.width() / natural.height(), wanted.height()};
    return natural;
}

// The name of a listed avatar stands for its text; any other name is taken to be the digits
// themselves.
QString DigitsOf(const Wish& wish) {
    const auto* known = Pictures::Find("avatars", wish.name);
    return known ? known->text() : wish.name;
}

Painters::Dress DressOf(const Wish& wish) {
    using Painters::Dress;
    return wish.kind == "singlet" ? Dress::Singlet : wish.kind == "pads" ? Dress::Pads : wish.kind == "cap" ? Dress::Cap : Dress::Shirt;
}

// A country looks like one of its cities.
QString CityOf(const QString& place) {
    const auto* country = Pictures::Find("countries", place);
    return country ? country->text() : place;
}

}

QImage Art::Draw(const QString& path, const QColor& club, const QSize& wanted) {
    const Wish wish(path);
    const QSize natural = wish.GetSize(), size = Complete(wanted, natural);
    // The size is in device pixels, so the limit grows with the screen's ratio: at 2 a face less
    // than 96 wide shows only the head.
    const bool isOnlyHead = wish.IsFace() && size.width() < HEAD_BELOW * qGuiApp->devicePixelRatio();
    QRectF shown = isOnlyHead ? HEAD : QRectF({}, natural);
    // The strip from roofs to ground is as wide as the image's proportions ask, so both factors
    // below agree and a wider image shows more of the skyline.
    if (wish.kind == "skylines") shown = {0, Painters::ROOFS, SKYLINE_HEIGHT * size.width() / size.height(), SKYLINE_HEIGHT};
    const double across = size.width() / shown.width(), down = size.height() / shown.height();
    // Scenes and diamonds fill the image and lose what sticks out, square pictures fit in whole
    // with clear margins. A 200 by 100 area in a 100 by 100 image has factors 0.5 and 1: a scene
    // takes 1 and loses its sides.
    const double scale = natural != SQUARE ? std::max(across, down) : std::min(across, down);

    QImage image(size, QImage::Format_ARGB32_Premultiplied);
    // A new QImage holds undefined pixels, and the margins would show them.
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    // The last step acts first on what is painted: the middle of the shown part moves to the
    // origin, is scaled there, and then goes to the middle of the image. In another order the
    // picture would be off centre.
    painter.translate(size.width() / 2.0, size.height() / 2.0);
    painter.scale(scale, scale);
    painter.translate(-shown.center());
    // Kinds without a branch of their own, cities and countries among them, end in DrawCity.
    if (wish.kind == "teams") Painters::DrawCrest(painter, wish.name, club);
    else if (wish.kind == "helmets") Painters::DrawHelmet(painter, wish.name, club);
    else if (wish.kind == "items") Painters::DrawItem(painter, wish.name);
    else if (wish.kind == "glyphs") Painters::DrawGlyph(painter, wish.name, club);
    else if (wish.kind == "diamonds") Painters::DrawDiamond(painter);
    else if (wish.IsFace()) Painters::DrawFace(painter, DigitsOf(wish), club, DressOf(wish));
    else if (wish.kind == "stadiums") Painters::DrawStadium(painter, wish.name.toInt(), club);
    else if (wish.kind == "gridirons") Painters::DrawGridiron(painter, wish.name.toInt(), club);
    else if (wish.kind == "ballparks") Painters::DrawBallpark(painter, wish.name.toInt(), club);
    else if (wish.kind == "rinks") Painters::DrawRink(painter, wish.name.toInt(), club);
    else if (wish.kind == "courts") Painters::DrawCourt(painter, wish.name.toInt(), club);
    else if (wish.kind == "skylines") Painters::DrawSkyline(painter, CityOf(wish.name), club, shown.width());
    else if (wish.kind == "streets") Painters::DrawStreet(painter, CityOf(wish.name), club);
    else Painters::DrawCity(painter, CityOf(wish.name), club);
    return image;
}

// Speaks only for crests, grounds, faces, cities and countries. Other kinds, such as helmets or
// skylines, get false, though Draw has painters for them.
bool Art::Knows(const QString& path) {
    const Wish wish(path);
    if (wish.kind == "teams") return Logos().contains(wish.name);
    // A name that is no number reads as 0 and so falls outside 1 to 5.
    if (wish.IsGround()) return wish.name.toInt() >= 1 && wish.name.toInt() <= 5;
    if (wish.IsFace()) return Pictures::Find("avatars", wish.name);
    return (wish.kind == "cities" || wish.kind == "countries") && Pictures::Find(wish.kind, wish.name);
}

// The order is emblems, then simple_1 to simple_12, then the second editions, each named after its
// emblem with "_2" added.
QStringList Art::Logos() {
    QStringList logos;
    const auto& emblems = Pictures::Section("emblems");
    for (auto& emblem : emblems) logos << emblem.name;
    for (int i = 1; i <= SIMPLE_LOGOS; ++i) logos << "simple_" + QString::number(i);
    for (int i = 0; i < SECOND_EDITIONS; ++i) logos << emblems[i].name + "_2";
    return logos;
}

/*
 * Builds a crest from its code and the club's colour: the emblem's index and the edition choose
 * frame, pattern and kind of colouring by arithmetic. The layers then go on from the outside
 * inwards, with a shade over the right half at the end. Codes that begin with "simple" take a
 * shorter way, with a ball on a disc in place of the emblem.
 */
#include "Drawing.h"
#include "Painters.h"
#include "Pictures.h"

// Drawn around (0, 0): badge, pattern of its field, emblem.

namespace {

struct Coloring {
    QColor rim, ring, field, main, pattern, second;
};

// On the club's colour, on a dark one, or on white.
Coloring ColoringOf(int kind, const QColor& club) {
    const double light = Brightness(club);
    const bool isBright = light > 0.6;
    const QColor dark = Mix(club, "#0b0f24", 0.55 + 0.4 * light), pale = Mix(club, WHITE, 0.9);
    const QColor strong = isBright ? dark : club;               // the club's colour where it has to stand out on white
    Coloring colors;
    // Kind 0 has the club's colour as its field, kind 2 a pale one. A bright club of kind 2 fails
    // the next two tests as well: at a light of 0.7 it ends in the last line, a dark field with
    // the emblem in the club's own colour.
    if (kind == 0) colors = {dark, WHITE, club, isBright ? dark : WHITE, Mix(club, dark, 0.2)};
    else if (kind == 2 && !isBright) colors = {strong, WHITE, pale, strong, Mix(pale, club, 0.14)};
    else if (light < 0.3) colors = {strong, WHITE, club, WHITE, Mix(club, WHITE, 0.08)};
    else colors = {strong, dark, dark, light > 0.45 ? club : WHITE, Mix(dark, WHITE, 0.08)};
    const QColor tint = colors.field == dark ? club : colors.field;
    colors.second = colors.main == club ? Mix(colors.main, WHITE, 0.45) : Mix(colors.main, tint, 0.38);
    return colors;
}

}

void Painters::DrawCrest(QPainter& painter, const QString& code, const QColor& club) {
    const auto &emblems = Pictures::Section("emblems"), &frames = Pictures::Section("frames"), &patterns = Pictures::Section("patterns");
    const auto words = code.split('_');
    const bool isSimple = words[0] == "simple";
    // Counted from 0: "wolf_3" gives 2, while "wolf" and "wolf_1" both give 0.
    const int edition = std::clamp(words.value(1).toInt() - 1, 0, 99);
    int emblem = 0;
    if (!isSimple) {
        const auto* known = Pictures::Find("emblems", words[0]);
        // Find has to point into this very list, as the difference gives the index. For an unknown
        // name the whole code is thrown for, edition included, so its editions may differ in
        // emblem.
        emblem = known ? int(known - emblems.data()) : NameDice(code).Next() % int(emblems.size());
    }
    // Neighbours in the table look unlike.
    const auto& frame = frames[(emblem * 3 + edition * 4 + emblem / 10) % frames.size()];
    const auto& pattern = patterns[(emblem * 4 + edition * 5 + emblem / 11 + isSimple) % patterns.size()];
    const Coloring colors = ColoringOf(isSimple ? 0 : (emblem + edition) % 3, club);

    Drawing drawing(painter);
    drawing.Place(SQUARE / 2, SQUARE / 2, 1, [&] {
        const QPainterPath outline = PathOf("=" + frame.text());
        const auto scaled = [&](double scale) { return QTransform::fromScale(scale, scale).map(outline); };
        const QPainterPath field = scaled(0.9);
        drawing.Shape(scaled(1.06), colors.rim);
        drawing.Shape(scaled(0.95), colors.ring);
        drawing.Shape(field, colors.field);

        // White would vanish on a nearly white club, so the rim's colour takes over.
        const QColor boldPattern = Brightness(club) < 0.85 ? WHITE : colors.rim;
        drawing.Within(field, [&] { drawing.Shape(pattern.text(), isSimple ? boldPattern : colors.pattern); });

        // Frames leave their room in different places, so each brings the height of its middle and
        // the scale of the emblem.
        const double middle = frame.parts[1].toDouble(), size = frame.parts[2].toDouble();
        if (isSimple) {
            drawing.Disc(0, middle, 40, colors.rim);
            drawing.Disc(0, middle, 35, WHITE);
            drawing.Place(0, middle, 0.46,
                          [&] { drawing.Symbol(Pictures::Find("emblems", "ball")->text(), {{'m', {colors.rim, 11}}, {'i', {WHITE, 5}}}); });
        } else
            drawing.Place(0, middle, size, [&] {
                drawing.Symbol(emblems[emblem].text(), {{'m', {colors.main, 11}}, {'s', {colors.second, 8}}, {'i', {colors.field, 5}}});
            });
        // The light comes from the left.
        drawing.Within(scaled(1.06), [&] { drawing.Box(0, -SQUARE / 2, SQUARE / 2, SQUARE, QColor(11, 15, 36, 22)); });
    });
}

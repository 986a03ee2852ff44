/*
 * Paints small pictures from the text tables: items whose name carries their colours after dashes,
 * and glyphs in a single colour. An unknown name paints nothing.
 */
#include "Drawing.h"
#include "Painters.h"
#include "Pictures.h"

// One drawing for all of a kind: its name brings the colours.
void Painters::DrawItem(QPainter& painter, const QString& name) {
    const auto words = name.split('-');
    const auto* item = Pictures::Find("items", words[0]);
    if (!item) return;
    // Word 0 is the item itself, so colours start at 1: "x-ff0000-00ff00" gives a red base and a
    // green primary, while accent and sole, being absent, turn white.
    const auto color = [&](int index) {
        const QString code = "#" + words.value(index);
        return QColor::isValidColorName(code) ? QColor(code) : WHITE;
    };
    const QColor base = color(1), primary = color(2), accent = color(3), sole = color(4);
    Drawing drawing(painter);
    drawing.Place(SQUARE / 2, SQUARE / 2, 1, [&] {
        drawing.Symbol(item->text(), {{'o', {Shadow(Mix(base, "#101815", 0.6), 0.2), 9}}, {'b', {base}}, {'a', {accent, 6}}, {'p', {primary}}, {'s', {sole}}});
        // The light comes from above.
        drawing.Shape(PathOf(item->parts[1]), QColor(11, 15, 36, 26));
    });
}

void Painters::DrawGlyph(QPainter& painter, const QString& name, const QColor& color) {
    if (const auto* glyph = Pictures::Find("glyphs", name))
        Drawing(painter).Place(SQUARE / 2, SQUARE / 2, SQUARE / 24.0, [&] { Drawing(painter).Symbol(glyph->text(), {{'m', {color, 1.8}}}); });
}

/*
 * Paints a helmet in the club's colour from back to front: the cage first, so that the shell
 * covers its inner ends, then stripe, shade and shine clipped to the shell, and last the emblem. A
 * bright club gets dark trim, any other gets white, so that stripe and emblem stand out.
 */
#include "Drawing.h"
#include "Painters.h"
#include "Pictures.h"

// It looks to the right. The club's emblem is on its side, whatever shield it has on paper.
void Painters::DrawHelmet(QPainter& painter, const QString& logo, const QColor& club) {
    constexpr const char *SHELL = "M-96 24C-104 -48 -52 -98 12 -98C66 -98 98 -60 100 -14L50 -4C42 16 50 38 40 62C16 78 -14 80 -42 70C-66 62 -92 50 -96 24Z",
                         *CAGE = "M46 18L108 12C114 34 108 60 92 78L44 66M50 42L110 36M84 15C92 36 90 58 80 74";
    const bool isBright = Brightness(club) > 0.6;
    const QColor dark = Shadow(club, 0.55), bold = isBright ? dark : WHITE;
    Drawing drawing(painter);
    drawing.Place(SQUARE / 2 - 4, SQUARE / 2 + 8, 1, [&] {
        const QPainterPath shell = PathOf(QString(SHELL));
        drawing.Line(QString(CAGE), dark, 15);
        drawing.Line(QString(CAGE), Mix(club, WHITE, 0.82), 7);
        drawing.Line(shell, dark, 12);
        drawing.Shape(shell, club);
        drawing.Within(shell, [&] {
            drawing.Line("M-104 -20C-84 -84 -18 -108 60 -84", bold, 11);
            drawing.Shape("M-100 20C-70 66 0 70 60 40L60 100L-110 100Z", QColor(11, 15, 36, 40));
            drawing.Shape("M-70 -36C-56 -70 -24 -84 10 -84C-20 -74 -46 -58 -58 -30Z", QColor(255, 255, 255, 60));
        });
        drawing.Disc(18, 34, 9, dark);
        // Just the text before the first underscore is looked up, so "a_b_c" asks for "a". An
        // unknown name leaves the side bare.
        if (const auto* emblem = Pictures::Find("emblems", logo.section('_', 0, 0)))
            drawing.Place(-32, -12, 0.56, [&] {
                drawing.Symbol(emblem->text(), {{'m', {bold, 11}}, {'s', {Mix(bold, club, 0.35), 8}}, {'i', {club, 5}}});
            });
    });
}

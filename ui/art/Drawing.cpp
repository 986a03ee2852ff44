/*
 * Turns short texts into shapes and paints them. SymbolOf splits a symbol's text into parts,
 * PathOf reads an outline through PathReader, and Drawing::Symbol fills or strokes the parts in
 * the order of the text, later ones on top. Discs, rings, boxes and polygons end in the same two
 * painter calls, fillPath and strokePath.
 */
#include "Drawing.h"

QColor Mix(const QColor& a, const QColor& b, double share) {
    const auto between = [&](int x, int y) { return int(std::lround(x + (y - x) * share)); };
    return QColor(between(a.red(), b.red()), between(a.green(), b.green()), between(a.blue(), b.blue()));
}

double Brightness(const QColor& color) { return (0.30 * color.red() + 0.59 * color.green() + 0.11 * color.blue()) / 255; }

// Warm colours go towards wine, cool ones towards the night.
QColor Shadow(const QColor& color, double share) {
    // #c8102e has red 200 against blue 46 and goes towards wine; #5b6b86, with 91 against 134,
    // goes towards the night.
    return Mix(color, color.red() > color.blue() + 40 ? QColor("#3d0c24") : QColor("#0b0f24"), share);
}

// White, for example, becomes (132, 144, 164); left as it is, it would give a scene no contrast
// when mixed with more white.
QColor Scenery(const QColor& club) { return Brightness(club) > 0.85 ? Mix(club, "#5b6b86", 0.75) : club; }

QPainterPath Mirrored(const QPainterPath& path) { return QTransform::fromScale(-1, 1).map(path); }

namespace {

// "M0 -34L16 -42": reading its texts takes a good part of a picture's time.
class PathReader {
public:
    explicit PathReader(QStringView text) : text(text) {}

    bool IsAtEnd() const { return at == text.size(); }
    char ReadCommand() { return text[at++].toLatin1(); }

    // False when nothing was read, which ends the loops in PathOf at the next letter. A space
    // counts as read, so none may stand before a letter.
    bool ReadPoint(QPointF& point) {
        const auto start = at;
        point.setX(ReadNumber());
        point.setY(ReadNumber());
        return at > start;
    }

private:
    // A minus also separates, so "16-42" is two numbers. Digits gather in a whole number that is
    // divided once: "-1.25" becomes -125 / 100.
    double ReadNumber() {
        while (!IsAtEnd() && text[at] == ' ') ++at;
        const bool isNegative = !IsAtEnd() && text[at] == '-';
        if (isNegative) ++at;
        double number = 0, unit = 1;
        bool isFraction = false;
        for (; !IsAtEnd() && (text[at].isDigit() || text[at] == '.'); ++at) {
            if (text[at] == '.') isFraction = true;
            else number = number * 10 + text[at].digitValue(), unit *= isFraction ? 10 : 1;
        }
        return (isNegative ? -number : number) / unit;
    }

    QStringView text;
    qsizetype at = 0;
};

}

QPainterPath PathOf(QStringView text) {
    const bool isHalf = text.startsWith(u'=');
    QPainterPath path;
    for (PathReader reader(text.mid(isHalf)); !reader.IsAtEnd();) {
        QPointF a, b, c;
        switch (reader.ReadCommand()) {
            case 'M':
                if (reader.ReadPoint(a)) path.moveTo(a);
                break;
            case 'L':
                while (reader.ReadPoint(a)) path.lineTo(a);
                break;
            case 'C':
                while (reader.ReadPoint(a) && reader.ReadPoint(b) && reader.ReadPoint(c)) path.cubicTo(a, b, c);
                break;
            case 'Z': path.closeSubpath(); break;
        }
    }
    if (!isHalf) return path;
    // The mirrored half has to run backwards to go on where the right half ends: "=M0 -10L8 0L0
    // 10" returns over (-8, 0) and closes as a rhombus.
    path.connectPath(Mirrored(path.toReversed()));
    path.closeSubpath();
    return path;
}

// A part is a letter for its tone, a sign for its kind, then a path or the "x y r" of a circle.
// '~', '&', 'r' and 'R' are lines; '*', '&', 'O' and 'R' add a mirrored copy: "mO12 -5 3" gives
// two discs, at 12 and -12. '=' is passed on to PathOf, which joins both halves into one outline.
std::vector<SymbolPart> SymbolOf(QStringView text) {
    std::vector<SymbolPart> symbol;
    for (const QStringView part : text.tokenize(u';', Qt::SkipEmptyParts)) {
        const char tone = part[0].toLatin1(), kind = part[1].toLatin1();
        const auto isOneOf = [&](const char* kinds) { return strchr(kinds, kind) != nullptr; };
        QPainterPath path;
        if (isOneOf("oOrR")) {
            const auto numbers = part.mid(2).split(u' ');
            const double r = numbers[2].toDouble();
            path.addEllipse({numbers[0].toDouble(), numbers[1].toDouble()}, r, r);
        } else path = PathOf(part.mid(kind == '=' ? 1 : 2));
        symbol.push_back({tone, isOneOf("~&rR"), path});
        if (isOneOf("*&OR")) symbol.push_back({tone, isOneOf("&R"), Mirrored(path)});
    }
    return symbol;
}

NameDice::NameDice(const QString& name) {
    for (auto letter : name) seed = (seed * 31 + letter.unicode()) % 1'000'003;
}

int NameDice::Next() {
    // The seed stays below 2^31, so the product fits into 64 bits.
    seed = (seed * 1'103'515'245 + 12'345) % 2'147'483'648;
    // The lowest 16 bits are dropped, as they repeat in short cycles.
    return int(seed / 65'536 % 100);
}

void Drawing::Line(const QPainterPath& path, const QColor& color, double width) {
    painter.strokePath(path, QPen(color, width, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
}

void Drawing::Disc(double x, double y, double r, const QColor& color, double ry) {
    QPainterPath path;
    path.addEllipse(QPointF(x, y), r, ry > 0 ? ry : r);
    Shape(path, color);
}

void Drawing::Ring(double x, double y, double r, const QColor& color, double width, double ry) {
    QPainterPath path;
    path.addEllipse(QPointF(x, y), r, ry > 0 ? ry : r);
    Line(path, color, width);
}

void Drawing::Box(double x, double y, double width, double height, const QColor& color, double round) {
    QPainterPath path;
    path.addRoundedRect(x, y, width, height, round, round);
    Shape(path, color);
}

void Drawing::Cloud(double x, double y, double width, const QColor& color) {
    Box(x, y, width, 10, color, 5);
    Box(x + width * 0.3, y - 9, width * 0.55, 12, color, 6);
}

void Drawing::Polygon(const QPolygonF& corners, const QColor& color) {
    QPainterPath path;
    path.addPolygon(corners);
    Shape(path, color);
}

void Drawing::Symbol(const QString& parts, const Tones& tones) {
    for (auto& part : SymbolOf(parts)) {
        const Tone tone = tones.value(part.tone);
        if (part.isLine) Line(part.path, tone.color, tone.width);
        else Shape(part.path, tone.color);
    }
}

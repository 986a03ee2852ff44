#pragma once
#include <QColor>
#include <QHash>
#include <QPainter>
#include <QPainterPath>

#include <vector>

// Flat shapes in few tones: what all pictures of the game are drawn with.

struct Tone {
    QColor color;
    double width = 0;                       // of its lines
};
using Tones = QHash<char, Tone>;

inline const QColor WHITE(255, 255, 255);

QColor Mix(const QColor& a, const QColor& b, double share);     // `share` of the way from a to b
double Brightness(const QColor& color);                         // 0 to 1
QColor Shadow(const QColor& color, double share);               // darker, without turning muddy
QColor Scenery(const QColor& club);                             // what tints the background behind a club
QPainterPath PathOf(QStringView text);                          // a leading '=': a right half that is mirrored
QPainterPath Mirrored(const QPainterPath& path);

// A symbol of pictures.txt.
struct SymbolPart {
    char tone;
    bool isLine;
    QPainterPath path;
};
std::vector<SymbolPart> SymbolOf(QStringView text);

// Numbers from 0 to 99 that depend on a name alone, so that a picture is always the same.
class NameDice {
public:
    explicit NameDice(const QString& name);
    int Next();

private:
    qint64 seed = 7;
};

class Drawing {
public:
    explicit Drawing(QPainter& painter) : painter(painter) {}

    void Shape(const QPainterPath& path, const QColor& color) { painter.fillPath(path, color); }
    void Shape(const QString& path, const QColor& color) { Shape(PathOf(path), color); }
    void Line(const QPainterPath& path, const QColor& color, double width);
    void Line(const QString& path, const QColor& color, double width) { Line(PathOf(path), color, width); }
    void Disc(double x, double y, double r, const QColor& color, double ry = 0);
    void Ring(double x, double y, double r, const QColor& color, double width, double ry = 0);
    void Box(double x, double y, double width, double height, const QColor& color, double round = 0);
    void Cloud(double x, double y, double width, const QColor& color);
    void Polygon(const QPolygonF& corners, const QColor& color);
    void Symbol(const QString& parts, const Tones& tones);

    template <class Draw> void Place(double x, double y, double scale, const Draw& draw) {
        painter.save();
        painter.translate(x, y);
        painter.scale(scale, scale);
        draw();
        painter.restore();
    }
    template <class Draw> void Both(const Draw& draw) {         // and its mirror image
        draw();
        painter.save();
        painter.scale(-1, 1);
        draw();
        painter.restore();
    }
    template <class Draw> void Stretch(double across, const Draw& draw) {
        painter.save();
        painter.scale(across, 1);
        draw();
        painter.restore();
    }
    template <class Draw> void Within(const QPainterPath& edge, const Draw& draw) {
        painter.save();
        painter.setClipPath(edge, Qt::IntersectClip);
        draw();
        painter.restore();
    }

private:
    QPainter& painter;
};

#pragma once
#include "Drawing.h"

#include <functional>

// A baseball field in metres: home plate is (0, 0), first base lies to the right, second base straight ahead.
struct Ballpark {
    static constexpr double BASES = 27.43, FENCE = 80, DEEPEST = 92;       // between two bases, along the lines, and to centre field

    std::function<QPointF(double across, double ahead)> At;               // where a point of it is in the picture
    double Width = 2;                                                      // of its lines
    QColor Grass, Stripe, Sand, Line, Track;                               // the track runs along the fence

    void Draw(Drawing& drawing) const;

private:
    QPolygonF Arc(double middle, double radius, double from, double to) const;
    QPolygonF Square(double across, double ahead, double size) const;
    static double FenceAt(double angle);
};

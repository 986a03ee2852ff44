#pragma once
#include <QColor>
#include <QString>

class QPainter;

// The game's pictures. Each is a function of its name and the club's colour.
namespace Art {

inline constexpr int CREST_SIZE = 256, PORTRAIT_SIZE = 256, SCENE_WIDTH = 640, SCENE_HEIGHT = 360;

// <emblem>, <emblem>_2 (the same on another badge) or simple_1 to simple_12. Any other code gets an emblem by its name.
void DrawCrest(QPainter& painter, const QString& code, const QColor& club);

// A base-36 digit for each part of a face. Missing digits count as 0, too large ones wrap around.
void DrawPortrait(QPainter& painter, const QString& digits, const QColor& club);

void DrawCity(QPainter& painter, const QString& name, const QColor& club);      // "new_york"
void DrawStadium(QPainter& painter, int level, const QColor& club);             // 1, a village ground, to 5

}

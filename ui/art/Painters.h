#pragma once
#include <QColor>
#include <QString>

class QPainter;

// One for each kind of picture. Crests and faces are as wide as they are high.
namespace Painters {

inline constexpr int SQUARE = 256, SCENE_WIDTH = 640, SCENE_HEIGHT = 360;
inline constexpr double ROOFS = 70, GROUND = 300;                 // where buildings reach from and to

void DrawCrest(QPainter& painter, const QString& code, const QColor& club);
enum class Dress { Shirt, Singlet, Pads, Cap };                   // pads lie below the shirt; with a cap it has buttons
void DrawFace(QPainter& painter, const QString& digits, const QColor& club, Dress dress = Dress::Shirt);
void DrawCity(QPainter& painter, const QString& name, const QColor& club);
void DrawSkyline(QPainter& painter, const QString& name, const QColor& club, double across);    // its buildings alone
void DrawStreet(QPainter& painter, const QString& name, const QColor& club);                   // a basketball court there, in the evening
void DrawStadium(QPainter& painter, int level, const QColor& club);
void DrawGridiron(QPainter& painter, int level, const QColor& club);                           // with yard lines and posts
void DrawBallpark(QPainter& painter, int level, const QColor& club);                           // with a baseball diamond
void DrawRink(QPainter& painter, int level, const QColor& club);                               // a hall with ice
void DrawCourt(QPainter& painter, int level, const QColor& club);                              // or with a wooden floor
void DrawHelmet(QPainter& painter, const QString& logo, const QColor& club);                    // of American football
void DrawItem(QPainter& painter, const QString& name);
void DrawGlyph(QPainter& painter, const QString& name, const QColor& color);                   // what the icon font lacks

inline constexpr int DIAMOND_WIDTH = 640, DIAMOND_HEIGHT = 547;
void DrawDiamond(QPainter& painter);                                                           // a baseball field from above

}

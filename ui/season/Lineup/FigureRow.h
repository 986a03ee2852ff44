#pragma once
#include <QMetaType>
#include <QStringList>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

class SoccerPlayer;
struct SoccerPlayerHistory;

// A figure of a player's, in one season or several.
struct FigureRow {
    Q_GADGET
    QML_VALUE_TYPE(figureRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QStringList values MEMBER values)
public:
    QString name;
    QStringList values;
    bool operator==(const FigureRow&) const = default;
};

// What he did, as the rows of a FiguresView: this season, if he plays one, and in his whole career, or in a season that is over.
QVariantList GetFigures(const SoccerPlayer& player, bool hasSeason);
QVariantList GetFigures(const SoccerPlayerHistory& history);

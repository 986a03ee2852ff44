#pragma once
#include "SportTables.h"

#include <QMetaType>
#include <QStringList>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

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

// What he did, as the rows of a FiguresView: with a column for the season, for his career, or both.
QVariantList GetFigures(const std::vector<SportTables::Figure>& figures, bool hasSeason, bool hasCareer);

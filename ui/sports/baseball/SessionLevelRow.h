#pragma once
#include <QList>
#include <QtQml/qqmlregistration.h>

// A stop as the map shows it.
struct SessionLevelRow {
    Q_GADGET
    QML_VALUE_TYPE(sessionLevelRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(int row MEMBER row)
    Q_PROPERTY(int place MEMBER place)
    Q_PROPERTY(int places MEMBER places)
    Q_PROPERTY(QList<int> next MEMBER next)
    Q_PROPERTY(bool isHeal MEMBER isHeal)
    Q_PROPERTY(bool isBoss MEMBER isBoss)
    Q_PROPERTY(bool isPlayed MEMBER isPlayed)
    Q_PROPERTY(bool isPlayable MEMBER isPlayable)
public:
    QString name, crest; // none where one rests
    int row = 0, place = 0, places = 1; // its place among those of its row
    QList<int> next; // stops it leads to
    bool isHeal = false, isBoss = false, isPlayed = false, isPlayable = false;
    bool operator==(const SessionLevelRow&) const = default;
};

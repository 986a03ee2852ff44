#pragma once
#include <QColor>
#include <QtQml/qqmlregistration.h>

class SportsTeam;

// A club as rows, fixtures and heads show it.
struct ClubRow {
    Q_GADGET
    QML_VALUE_TYPE(clubRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QColor color MEMBER color)
public:
    ClubRow() = default;
    explicit ClubRow(const SportsTeam& team);
    bool operator==(const ClubRow&) const = default;

    QString id, name, crest; // its city; the address of its crest
    QColor color;
};

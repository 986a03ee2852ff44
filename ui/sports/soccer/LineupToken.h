#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SoccerPlayer;
class SoccerTeam;

// A player on the pitch, or beside it.
struct LineupToken {
    Q_GADGET
    QML_VALUE_TYPE(lineupToken)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString number MEMBER number)
    Q_PROPERTY(QString note MEMBER note)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(int energy MEMBER energy)
    Q_PROPERTY(double along MEMBER along)
    Q_PROPERTY(double across MEMBER across)
    Q_PROPERTY(bool isCaptain MEMBER isCaptain)
    Q_PROPERTY(bool isInjured MEMBER isInjured)
    Q_PROPERTY(bool isSelected MEMBER isSelected)
    Q_PROPERTY(bool isOutOfPlace MEMBER isOutOfPlace)
public:
    LineupToken() = default;
    LineupToken(const SoccerPlayer& player, const SoccerTeam& team, const SoccerPlayer* selected);
    bool operator==(const LineupToken&) const = default;

    QString id, name, number;
    QString note;                 // his position; and of whoever may be swapped what he can do there
    int rating = 0, energy = 0;
    double along = 0, across = 0; // shares of the pitch's length and width
    bool isCaptain = false, isInjured = false, isSelected = false, isOutOfPlace = false;
};

#pragma once
#include "ClubView.h"

// A university in the cup, with its year's record.
struct CollegeRecordRow {
    Q_GADGET
    QML_VALUE_TYPE(collegeRecordRow)
    Q_PROPERTY(int rank MEMBER rank)
    Q_PROPERTY(ClubView club MEMBER club)
    Q_PROPERTY(QString record MEMBER record)
    Q_PROPERTY(bool isOurs MEMBER isOurs)
public:
    int rank = 0;
    ClubView club;
    QString record;
    bool isOurs = false;
    bool operator==(const CollegeRecordRow&) const = default;
};

// A game of the cup that has been played.
struct CollegeResultRow {
    Q_GADGET
    QML_VALUE_TYPE(collegeResultRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString round MEMBER round)
    Q_PROPERTY(ClubView home MEMBER home)
    Q_PROPERTY(ClubView visitor MEMBER visitor)
    Q_PROPERTY(QString score MEMBER score)
    Q_PROPERTY(QString line MEMBER line)
    Q_PROPERTY(bool isOurs MEMBER isOurs)
public:
    QString id, score, round;                           // round: only above its first game
    ClubView home, visitor;
    bool isOurs = false;
    QString line;                                       // what he did in it
    bool operator==(const CollegeResultRow&) const = default;
};

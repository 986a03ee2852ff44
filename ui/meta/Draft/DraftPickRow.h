#pragma once
#include "ClubView.h"

// A choice that is still to be made.
struct DraftPickRow {
    Q_GADGET
    QML_VALUE_TYPE(draftPickRow)
    Q_PROPERTY(int place MEMBER place)
    Q_PROPERTY(ClubView club MEMBER club)
    Q_PROPERTY(QString traded MEMBER traded)
    Q_PROPERTY(bool isCoachTeam MEMBER isCoachTeam)
public:
    int place = 0;          // in its round, from 1
    ClubView club;
    QString traded;         // from whom, if it was another club's
    bool isCoachTeam = false;
    bool operator==(const DraftPickRow&) const = default;
};

#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

struct UniversityData;

// A university in the list of its league.
struct UniversityRow {
    Q_GADGET
    QML_VALUE_TYPE(universityRow)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(int place MEMBER place)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString coach MEMBER coach)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(int friendship MEMBER friendship)
    Q_PROPERTY(bool isMine MEMBER isMine)
public:
    UniversityRow() = default;
    UniversityRow(const UniversityData& university, int place);
    bool operator==(const UniversityRow&) const = default;

    static QString GetLabelForCoachStatus(int friendship);

    int id = 0, place = 0;
    QString name, coach, crest; // coach: "Lund, an acquaintance"
    int friendship = 0;
    bool isMine = false;    // the user runs it
};

#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

struct MinorCoach;

// A coach of the youth team, or one who would like to be.
struct CoachRow {
    Q_GADGET
    QML_VALUE_TYPE(coachRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QString age MEMBER age)
    Q_PROPERTY(QString bio MEMBER bio)
    Q_PROPERTY(QString skills MEMBER skills)
    Q_PROPERTY(QString price MEMBER price)
public:
    CoachRow() = default;
    CoachRow(const MinorCoach& coach, const QString& color);     // in the colour of his team
    bool operator==(const CoachRow&) const = default;

    QString id, name, portrait, age, bio, skills, price;
};

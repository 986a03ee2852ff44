#pragma once
#include <QColor>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

struct PondleUser;

// A coach among the others: a row of a ranking, an opponent, or the user himself.
struct MpCoach {
    Q_GADGET
    QML_VALUE_TYPE(mpCoach)
    Q_PROPERTY(QString tag MEMBER tag)
    Q_PROPERTY(QString club MEMBER club)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(int league MEMBER league)
    Q_PROPERTY(QString leagueName MEMBER leagueName)
    Q_PROPERTY(QStringList titles MEMBER titles)
    Q_PROPERTY(QString standing READ GetStanding)
    Q_PROPERTY(int rank MEMBER rank)
    Q_PROPERTY(int score MEMBER score)
    Q_PROPERTY(bool isUser MEMBER isUser)
public:
    QString tag, club, crest;
    int league = 0;             // 0 to 4, the last is the best
    QString leagueName;
    QStringList titles;         // his franchise, and what he has won
    int rank = 0, score = 0;
    bool isUser = false;

    QString GetStanding() const { return (QStringList{leagueName} + titles).join(", "); }
    static MpCoach Of(const PondleUser& user, const QString& userTag = {});
    bool operator==(const MpCoach&) const = default;
};

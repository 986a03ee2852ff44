#pragma once
#include <QColor>
#include <QList>
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SportsPlayer;

// A player in a squad's list.
struct LineupRow {
    Q_GADGET
    QML_VALUE_TYPE(lineupRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QColor shirt MEMBER shirt)
    Q_PROPERTY(QList<int> skills MEMBER skills)
    Q_PROPERTY(QString ownSkill MEMBER ownSkill)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(int energy MEMBER energy)
    Q_PROPERTY(int morale MEMBER morale)
    Q_PROPERTY(int training MEMBER training)
    Q_PROPERTY(bool isPlaying MEMBER isPlaying)
    Q_PROPERTY(bool isInjured MEMBER isInjured)
    Q_PROPERTY(bool isLeaving MEMBER isLeaving)
public:
    LineupRow() = default;
    LineupRow(const SportsPlayer& player, const QString& color, bool isRosterMode, bool isFreeAgent);
    bool operator==(const LineupRow&) const = default;

    QString id, name, detail, portrait;
    QColor shirt;
    QList<int> skills;
    QString ownSkill; // what the first of them is, if it isn't what stands above the list: a goalkeeper's is his goalkeeping
    int rating = 0, energy = 0, morale = 0;
    int training = -1; // of 100 on the way to his next step, for who still learns in the youth team
    bool isPlaying = false, isInjured = false, isLeaving = false; // his contract ends this season
};

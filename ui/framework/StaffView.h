#pragma once
#include <QColor>
#include <QMetaType>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

// Somebody who works for the club, as his own page shows him.
struct StaffView {
    Q_GADGET
    QML_VALUE_TYPE(staffView)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QString job MEMBER job)
    Q_PROPERTY(QString age MEMBER age)
    Q_PROPERTY(QString bio MEMBER bio)
    Q_PROPERTY(QString skills MEMBER skills)
    Q_PROPERTY(QStringList figureNames MEMBER figureNames)
    Q_PROPERTY(QStringList figures MEMBER figures)
    Q_PROPERTY(QStringList titles MEMBER titles)
    Q_PROPERTY(int level MEMBER level)
    Q_PROPERTY(bool canLevelUp MEMBER canLevelUp)
    Q_PROPERTY(double progress MEMBER progress)
    Q_PROPERTY(QString nextLevel MEMBER nextLevel)
    Q_PROPERTY(QColor color MEMBER color)
    Q_PROPERTY(QString background MEMBER background)
public:
    bool operator==(const StaffView&) const = default;

    QString title, portrait, job, age, bio, skills;
    QStringList figureNames, figures, titles;           // what he has done, and won
    int level = 1;
    bool canLevelUp = false;
    double progress = 0;                                // towards the next level
    QString nextLevel;                                  // what he still needs for it; empty when that is nothing
    QColor color;
    QString background;
};

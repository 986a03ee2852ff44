/*
 * Holds the advice and performers that QML reads at half-time; Show replaces them all before it
 * opens the popup, so nothing of an earlier match remains.
 */
#pragma once
#include "GamePopup.h"

#include <QVariantList>

class SoccerGame;
class SoccerGameScore;
class SoccerTeam;

// Between the halves: who played well, who didn't, and what the assistant thinks.
class HalfTimeView : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QVariantList topPerformers MEMBER topPerformers NOTIFY Changed)
    Q_PROPERTY(QVariantList worstPerformers MEMBER worstPerformers NOTIFY Changed)
public:
    using GamePopup::GamePopup;
    void Show(const SoccerGame& game, const SoccerTeam& coachTeam);

private:
    // Static, as it works from its arguments alone and leaves the lists to Show.
    static QVariant DescribePerformer(const SoccerTeam& team, const SoccerGameScore& gameScore, const QString& playerId);

    QString advice;
    QVariantList topPerformers, worstPerformers;    // of NotablePlayer
};

/*
 * Declares a popup for the half-time of a soccer match, whose texts are plain strings: one piece
 * of advice and two lists of performers, read by QML through properties that share one signal.
 */
#pragma once
#include "GamePopup.h"

class SoccerGame;
class SoccerGameScore;
class SoccerTeam;

// Between the halves: who played well, who didn't, and what the assistant thinks.
class HalfTimeView : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QStringList topPerformers MEMBER topPerformers NOTIFY Changed)
    Q_PROPERTY(QStringList worstPerformers MEMBER worstPerformers NOTIFY Changed)
public:
    using GamePopup::GamePopup;
    void Show(const SoccerGame& game, const SoccerTeam& coachTeam);

private:
    // A performer is known here by his id alone, hence the team and the score passed along with
    // it.
    QString DescribePerformer(const SoccerTeam& team, const SoccerGameScore& gameScore, const QString& playerId) const;

    QString advice;
    QStringList topPerformers, worstPerformers;
};

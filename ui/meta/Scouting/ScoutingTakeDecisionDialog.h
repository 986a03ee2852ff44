#pragma once
#include "GameBottomSheet.h"
#include "Question.h"

class SportsPlayer;
struct Scout;

// A scout has seen somebody. Is a look enough, or does he stay to be sure?
class ScoutingTakeDecisionDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString scoutName MEMBER scoutName NOTIFY Changed)
    Q_PROPERTY(QString prospectName MEMBER prospectName NOTIFY Changed)
    Q_PROPERTY(QString prospectDetails MEMBER prospectDetails NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(int rating MEMBER rating NOTIFY Changed)
    Q_PROPERTY(int level MEMBER level NOTIFY Changed)
    Q_PROPERTY(QStringList choices MEMBER choices NOTIFY Changed)
    Q_PROPERTY(QStringList hints MEMBER hints NOTIFY Changed)
    Q_PROPERTY(QString late MEMBER late NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    // Gives the accuracy, or -1. He can stay for as many days as are left.
    Question<int>::Awaiter ShowProspect(const Scout& scout, const SportsPlayer& prospect, int daysLeft, const QString& clubColor);
    Q_INVOKABLE void OnTakeDecisionClick(int accuracy);
    void Hide() override;

private:
    QString scoutName, prospectName, prospectDetails, portrait;
    int rating = 0, level = 0;
    QStringList choices, hints;                         // by accuracy
    QString late;                                       // why he can't stay as long as he might
    Question<int> selectionTask{this, -1};
};

#pragma once
#include "DraftPlayerRow.h"
#include "GameBottomSheet.h"

class SportsTeam;

// What the scouts say of a prospect on draft day, what a closer look would cost, and the button that drafts him.
class DraftDetailsDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(DraftPlayerRow player MEMBER player NOTIFY Changed)
    Q_PROPERTY(QString report MEMBER report NOTIFY Changed)
    Q_PROPERTY(QString potential MEMBER potential NOTIFY Changed)
    Q_PROPERTY(QString revealLabel MEMBER revealLabel NOTIFY Changed)
    Q_PROPERTY(bool canReveal MEMBER canReveal NOTIFY Changed)
    Q_PROPERTY(bool canDraft MEMBER canDraft NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    void SetPlayer(const SportsTeam& coachTeam, const DraftClass& draftClass, const SportsPlayer& prospect, bool isCoachTurn);
    const QString& GetPlayerId() const { return player.id; }
    static QString GetScoutingReport(const QString& name, int rating);

private:
    DraftPlayerRow player;
    QString report, potential, revealLabel;
    bool canReveal = false, canDraft = false;
};

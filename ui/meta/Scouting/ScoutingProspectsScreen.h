/*
 * Shows QML the finds, the one picked and how far the pick has come. The state decides which
 * clicks count: a prospect while Choosing, an undo while Undoable.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "ProspectRow.h"
#include "Rows.h"

// On the first day of the preseason one of the year's finds joins the youth team.
class ScoutingProspectsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ScoutingProspectsScreen::State state MEMBER state NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(RowsModel* prospects READ GetProspects CONSTANT)
    Q_PROPERTY(ProspectRow picked MEMBER picked NOTIFY Changed)
    Q_PROPERTY(QString undoText MEMBER undoText NOTIFY Changed)
    Q_PROPERTY(int undoDuration MEMBER UNDO_DURATION CONSTANT)
public:
    enum State : int { Choosing, Undoable, Arrived };
    Q_ENUM(State)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    // Takes back a pick that can still be undone, and does nothing once the player has arrived.
    void OnNavigateFrom() override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SCOUTING_PROSPECT"; }
    Q_INVOKABLE void OnProspectClick(const QString& playerId);
    Q_INVOKABLE void OnUndoClick();

    RowsModel* GetProspects() { return &prospects; }

private:
    // Used both for the wait in PickUnlessUndone and for what QML shows, so the two can't drift
    // apart.
    static constexpr int UNDO_DURATION = 3500;
    Background PickUnlessUndone(int mine);

    State state = Choosing;
    ClubView club;
    Rows<ProspectRow> prospects;
    ProspectRow picked;
    QString undoText;
    // The number of the latest pick or undo. A waiting pick with an older number is void.
    int lastPick = 0;
};

/*
 * Holds a ranking twice: as rows for the list and as the full users behind them. A click on a row
 * opens the profile of the user at the same index.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "MpProfilePopup.h"
#include "Rows.h"

// A ranking of all coaches, from today's best or of all time.
class MpPlayfabLeaderboardScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(RowsModel* ranking READ GetRanking CONSTANT)
    Q_PROPERTY(int userRow MEMBER userRow NOTIFY Changed)
    Q_PROPERTY(MpProfilePopup* profilePopup READ GetProfilePopup CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "EVENT_TOURNAMENT_LEADERBOARD"; }

    // The row must be an index into users, as it isn't checked here. The profile opens in visitor
    // mode.
    Q_INVOKABLE void OnUserClick(int row) { profilePopup.Show(users[row], true); }

    RowsModel* GetRanking() { return &ranking; }
    MpProfilePopup* GetProfilePopup() { return &profilePopup; }

private:
    Background Load(QString leaderboardId);

    QString title;
    // Must stay in step with ranking: sorting or filtering one alone would open the wrong profile.
    std::vector<PondleUser> users;
    Rows<MpCoach> ranking;
    int userRow = 0;            // where the list opens: at his own
    MpProfilePopup profilePopup{this};
};

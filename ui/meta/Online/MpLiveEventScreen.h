/*
 * Plugs a short event into the shared contest flow by overriding the base's hooks: end, energy,
 * rules, opponent, result and leaderboard.
 */
#pragma once
#include "AbstractMpContestScreen.h"

#include <QColor>

// An event of a few days, with rules and points of its own.
class MpLiveEventScreen : public AbstractMpContestScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(QString pointsName MEMBER pointsName NOTIFY Changed)
    Q_PROPERTY(QString reward MEMBER reward NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_LIVE_EVENT"; }

    Q_INVOKABLE void OnOpenHelpClick();

private:
    // GetEnd and GetGameConfig read liveEvent without a check, so it must be filled before either
    // is called. The factor of 1000 turns the stored end into the finer unit that GetEnd returns;
    // MpTournamentScreen returns its own end date unscaled.
    qint64 GetEnd() const override { return liveEvent->endDateTs * 1000; }
    int GetEnergy() const override { return currentMpProfile.LiveEventEnergy; }
    SoccerGameConfig GetGameConfig() const override { return liveEvent->GameConfig; }
    Opponent FindOpponent(const QString& sessionId) const override;
    Answer TellResult(const QString& sessionId, const QString& opponentTag, int homeScore, int visitorScore) const override;
    void OnGamePlayed(bool hasWon) override;
    QString GetLeaderboardId() const override { return "liveEventPoints"; }
    QString GetEndLabel() const override;
    Background Load() override;
    void UpdateUi();

    // GetEnergy doesn't depend on this, as it reads the profile instead.
    std::optional<LiveEvent> liveEvent;
    QColor color;
    QString pointsName, reward;
};

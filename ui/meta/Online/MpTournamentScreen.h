/*
 * Supplies the contest base with the tournament's values and adds the user's franchise to the
 * screen. Most of it rests on currentTournament, which may be empty, so the getters have an answer
 * for that case.
 */
#pragma once
#include "AbstractMpContestScreen.h"

// This week's tournament, and the franchise he plays it for.
class MpTournamentScreen : public AbstractMpContestScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString franchiseName MEMBER franchiseName NOTIFY Changed)
    Q_PROPERTY(QString franchiseHint MEMBER franchiseHint NOTIFY Changed)
    Q_PROPERTY(QString franchiseCrest MEMBER franchiseCrest NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_TOURNAMENT"; }

    Q_INVOKABLE void OnFranchiseClick();

private:
    // Gives 0 as long as no tournament is known.
    qint64 GetEnd() const override { return currentTournament ? currentTournament->endDate : 0; }
    // Comes from the profile and not from the tournament, so LoadUserInfo has to run for it to be
    // current.
    int GetEnergy() const override { return currentMpProfile.tournamentEnergy; }
    SoccerGameConfig GetGameConfig() const override;
    Opponent FindOpponent(const QString& sessionId) const override;
    Answer TellResult(const QString& sessionId, const QString& opponentTag, int homeScore, int visitorScore) const override;
    void OnGamePlayed(bool hasWon) override;
    QString GetLeaderboardId() const override { return "contestPoints"; }
    QString GetEndLabel() const override;
    Background Load() override;
    void UpdateUi();

    std::optional<MpTournament> currentTournament;
    // Filled together in UpdateUi, which then emits Changed once for all of them.
    QString franchiseName, franchiseHint, franchiseCrest;
};

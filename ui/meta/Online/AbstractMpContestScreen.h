/*
 * Declares the frame for online competitions. The base class decides the order of a match in
 * OnPlayGameClick, and the derived screens fill in the steps through the pure virtual methods.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "MpRecords.h"

// A competition in which the user plays one match after the other: its rule, how he stands, how long it lasts.
class AbstractMpContestScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Screens derive from it")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString rule MEMBER rule NOTIFY Changed)
    Q_PROPERTY(QString energyLabel MEMBER energyLabel NOTIFY Changed)
    Q_PROPERTY(QString rankLabel MEMBER rankLabel NOTIFY Changed)
    Q_PROPERTY(int points MEMBER points NOTIFY Changed)
    Q_PROPERTY(QString resultLabel MEMBER resultLabel NOTIFY Changed)
    Q_PROPERTY(QString endLabel READ GetEndLabel NOTIFY Changed)
public:
    Q_INVOKABLE void OnPlayGameClick();
    Q_INVOKABLE void OnLeaderboardClick();

protected:
    using Opponent = QCoro::Task<PondleUser>;
    using Answer = QCoro::Task<MpApiResponse>;

    // Compared with Clock::NowMs, so it has to count from the same start; the contest is closed
    // from this very millisecond on.
    virtual qint64 GetEnd() const = 0;          // ms
    // Zero or less keeps the user from playing. LoadUserInfo renews currentMpProfile, so a value
    // taken from there is fresh at the second check.
    virtual int GetEnergy() const = 0;
    virtual SoccerGameConfig GetGameConfig() const = 0;
    virtual Opponent FindOpponent(const QString& sessionId) const = 0;
    // The user's goals come first, as he plays at home.
    virtual Answer TellResult(const QString& sessionId, const QString& opponentTag, int homeScore, int visitorScore) const = 0;
    // Called after the server has accepted the result and before it is shown; a draw counts as not
    // won.
    virtual void OnGamePlayed(bool hasWon) = 0;
    // Serves both the leaderboard that is opened and the ranking searched for the user.
    virtual QString GetLeaderboardId() const = 0;
    virtual QString GetEndLabel() const = 0;
    virtual Background Load() = 0;

    QCoro::Task<> LoadRanking();                // his place and his points

    QString title, rule, energyLabel, rankLabel, resultLabel;
    int points = 0;
};

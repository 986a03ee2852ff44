#pragma once
#include "ChallengeModel.h"
#include "GamePopup.h"
#include "MatchEventRow.h"
#include "StatsSummaryRow.h"
#include "WatchedMatchScreen.h"

class GameScore;

// The user's match in the league. It is kept after each action, so that it goes on wherever it was left, and its result ends in the
// league's books.
class AbstractMatchScreen : public WatchedMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Each sport has its own")
    Q_PROPERTY(QString clock MEMBER clock NOTIFY Changed)
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(int gameTab MEMBER gameTab NOTIFY Changed)
    Q_PROPERTY(RowsModel* events READ GetEvents CONSTANT)
    Q_PROPERTY(RowsModel* stats READ GetStats CONSTANT)
    Q_PROPERTY(GamePopup* breakPopup READ GetBreakPopup CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

    Q_INVOKABLE void OnBoxscoreClick();
    Q_INVOKABLE void OnChangeGameTab(int tab);

    RowsModel* GetEvents() { return &events; }
    RowsModel* GetStats() { return &stats; }
    GamePopup* GetBreakPopup() { return &breakPopup; }

protected:
    // What only the sport knows, besides: OpenGame goes on with the match that was left, or with the one of today, and PlayAction keeps it.
    virtual std::shared_ptr<GameScore> DescribeSoFar() const = 0;   // as its result, were it over now
    virtual std::shared_ptr<GameScore> BookResult() = 0;            // into the league's schedule
    virtual std::vector<std::pair<ChallengeModel::ChallengeType, int>> CountForChallenges(const GameScore& result) const = 0;
    virtual int CountForGoal(const GameScore&, const QString& /*playerId*/, int /*goalType*/) const { return 0; }     // of the favourite

    std::shared_ptr<GameScore> MeetOpponent();      // of today; none when there is no match left to play
    void UpdateUi(int secondsLeft);                 // of the period: the clock, and what both sides have done
    static QString ClockText(int seconds);

    QString clock, advice;                          // advice: the assistant's, in a break
    int gameTab = 0;
    Rows<MatchEventRow> events;                     // what has been told, the newest first
    Rows<StatsSummaryRow> stats;
    GamePopup breakPopup{this};

private:
    void CloseGame() override;
    void AccomplishChallenges(const GameScore& result) const;
};

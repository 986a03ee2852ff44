#pragma once
#include "MatchBreak.h"
#include "MatchEventRow.h"
#include "StatsSummaryRow.h"
#include "WatchedMatchScreen.h"

class GameScore;
struct GameScoreArgs;

// What has been told of a match, and how many of its periods have been seen to their end. Kept while the program runs.
struct MatchReport {
    std::weak_ptr<const void> Game;
    std::vector<MatchEventRow> Told;                    // the newest first
    int Period = 1;
};

// The user's match in the league. It is kept after each action, so that it goes on wherever it was left, and its result ends in the
// league's books.
class AbstractMatchScreen : public WatchedMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Each sport has its own")
    Q_PROPERTY(QString occasion MEMBER occasion NOTIFY Changed)
    Q_PROPERTY(QString clock MEMBER clock NOTIFY Changed)
    Q_PROPERTY(int gameTab MEMBER gameTab NOTIFY Changed)
    Q_PROPERTY(RowsModel* events READ GetEvents CONSTANT)
    Q_PROPERTY(RowsModel* stats READ GetStats CONSTANT)
    Q_PROPERTY(MatchBreak* matchBreak READ GetBreak CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

    Q_INVOKABLE void OnBreakOverClick();
    Q_INVOKABLE void OnBoxscoreClick();
    Q_INVOKABLE void OnChangeGameTab(int tab);

    RowsModel* GetEvents() { return &events; }
    RowsModel* GetStats() { return &stats; }
    MatchBreak* GetBreak() { return &matchBreak; }

protected:
    // What only the sport knows, besides: OpenGame goes on with the match that was left, or with the one of today, and PlayAction keeps it.
    virtual std::shared_ptr<GameScore> DescribeSoFar() const = 0;   // as its result, were it over now
    virtual QString GetMinute() const = 0;                          // or the quarter or inning, for what is told now
    virtual MatchBreak::Performers GetPerformers() const;           // of the user's side, for the break
    void CloseGame() override;

    // On opening.
    std::shared_ptr<GameScore> MeetOpponent();                      // of today; none when there is no match left to play
    void Meet(const SportsTeam& homeTeam, const SportsTeam& visitorTeam);
    bool OpenReport(const std::shared_ptr<const void>& game, int period, bool hasBegun);    // true when nothing has been told of this match yet

    // While it is played.
    void Report(const QString& icon, const QString& text);
    void TellAgain(std::vector<MatchEventRow> all) { events.Set(std::move(all)); }      // in a sport whose records tell the match
    bool HasPeriodEnded(int period);                                // true once for each, when the next one has begun
    static bool IsBreakDue(int period) { return report.Period < period; }       // until then the last one is still on the clock
    void TakeBreak(const QString& title, const QString& resumeText, const QString& advice);
    static QString GetAdvice(int own, int other, int ownShots, int otherShots, int fouls);      // the assistant's
    void UpdateUi(int secondsLeft = -1);                            // of the period, where a clock runs; and what both sides have done
    static QString ClockText(int seconds);

    // When it is over.
    void ShowResult(const GameScoreArgs& args);

private:
    static inline MatchReport report;
    QString occasion, clock;                // occasion: the day, or the round and how its series stands
    int gameTab = 0;
    Rows<MatchEventRow> events;
    Rows<StatsSummaryRow> stats;
    MatchBreak matchBreak{this};
};

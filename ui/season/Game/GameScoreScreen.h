/*
 * Keeps what is shown after a match as plain members that QML reads through properties, nearly all
 * of them announced by the one signal Changed, so whoever alters several of them need emit it only
 * once. The two tables work differently: their models are handed out as constant pointers, and
 * only the rows inside them change. The match and both teams are held next to the texts drawn from
 * them.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "NotablePlayer.h"
#include "PeriodScoreRow.h"
#include "StatsSummaryRow.h"

class GameScore;

// The result of a match, its heroes and its figures.
class GameScoreScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(ClubView away MEMBER away NOTIFY Changed)
    Q_PROPERTY(QString score MEMBER score NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(QString summary MEMBER summary NOTIFY Changed)
    Q_PROPERTY(QString overtime MEMBER overtime NOTIFY Changed)
    Q_PROPERTY(QString table MEMBER table NOTIFY Changed)
    Q_PROPERTY(QString homeScorers MEMBER homeScorers NOTIFY Changed)
    Q_PROPERTY(QString awayScorers MEMBER awayScorers NOTIFY Changed)
    Q_PROPERTY(QVariantList notablePlayers MEMBER notablePlayers NOTIFY Changed)
    Q_PROPERTY(bool hasBoxscore MEMBER hasBoxscore NOTIFY Changed)
    Q_PROPERTY(QString report MEMBER report NOTIFY Changed)
    Q_PROPERTY(RowsModel* stats READ GetStats CONSTANT)
    Q_PROPERTY(RowsModel* periods READ GetPeriods CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_GAMESCORE"; }
    // An optional holding NONE and an empty optional are two different answers: the first names a
    // choice of music, the second names none. isJustOver decides between them, so it has to be
    // right before this is asked.
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return isJustOver ? std::optional(FxManager::NONE) : std::nullopt; }

    Q_INVOKABLE void OnShareGameScoreClick();
    Q_INVOKABLE void OpenBoxscore();
    // The article is looked up by gameDayId, so that must be set before the button can be pressed.
    Q_INVOKABLE void OnReportClick() { DisplayTavrelArticle(gameDayId); }

    // The model is a member, so the pointer is good for as long as the screen lives.
    RowsModel* GetStats() { return &stats; }
    RowsModel* GetPeriods() { return &periods; }

private:
    void UpdateGamescoreUi();
    bool IsOurs() const;
    QString DescribeResult();
    QString DescribeStep(int placeBefore) const;
    QString DescribeCup(bool hasWon);
    void HonourPlayers();
    void FindReport();
    void PlayPostGameSounds();

    // Shared ownership keeps the match and its teams alive while the screen refers to them.
    std::shared_ptr<GameScore> currentGamescore;
    std::shared_ptr<SportsTeam> homeTeam, visitorTeam;
    QString gameDayId, score, background, overtime, summary, table, homeScorers, awayScorers;
    QString report;                                     // its headline, if the paper wrote about the match
    QColor color;                                       // the user's, if it is his match
    ClubView home, away;
    QVariantList notablePlayers;
    bool hasBoxscore = false, isJustOver = false;
    Rows<StatsSummaryRow> stats;
    Rows<PeriodScoreRow> periods;
};

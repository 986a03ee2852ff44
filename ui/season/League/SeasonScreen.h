/*
 * Declares what QML sees of the league page. The plain fields are announced together by Changed;
 * the lists and the views are members whose address stays the same, so their properties are
 * CONSTANT and the lists are refilled in place. Tabs are passed as numbers, and the rows carry the
 * ids that QML hands back with a click.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "BottomView.h"
#include "DevMenu.h"
#include "Logger.h"
#include "ScoreRow.h"
#include "SeasonStatsTab.h"
#include "TutorialView.h"

// One type for two kinds of row, so that headings and clubs can share a list. A heading sets only
// its name and leaves the rest at the defaults: an empty teamId, no figures and rank 0.
struct StandingRow {
    Q_GADGET
    QML_VALUE_TYPE(standingRow)
    Q_PROPERTY(QString teamId MEMBER teamId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString form MEMBER form)
    Q_PROPERTY(QStringList figures MEMBER figures)
    Q_PROPERTY(int rank MEMBER rank)
    Q_PROPERTY(bool isPlayerTeam MEMBER isPlayerTeam)
    Q_PROPERTY(bool isLastQualified MEMBER isLastQualified)
public:
    QString teamId, name, crest, form;                  // without a club: the name of a table
    // One text for each entry of standingsColumns, in the same order, as both are made from the
    // same columns.
    QStringList figures;
    int rank = 0;                                       // 0 while there is none
    bool isPlayerTeam = false, isLastQualified = false;
    bool operator==(const StandingRow&) const = default;
};

// The league: its table, the cup while it is on, yesterday's results, and who leads it in what.
class SeasonScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(int selectedTabIndex MEMBER selectedTabIndex NOTIFY Changed)
    Q_PROPERTY(bool hasPlayoffs MEMBER hasPlayoffs NOTIFY Changed)
    Q_PROPERTY(bool hasSchedule MEMBER hasSchedule NOTIFY Changed)
    Q_PROPERTY(QString playoffsRound MEMBER playoffsRound NOTIFY Changed)
    Q_PROPERTY(QStringList standingsColumns MEMBER standingsColumns NOTIFY Changed)
    Q_PROPERTY(RowsModel* standings READ GetStandings CONSTANT)
    Q_PROPERTY(int ownRow MEMBER ownRow NOTIFY Changed)
    Q_PROPERTY(RowsModel* playoffs READ GetPlayoffs CONSTANT)
    Q_PROPERTY(RowsModel* scoreboard READ GetScoreboard CONSTANT)
    Q_PROPERTY(SeasonStatsTab* statsTab READ GetStatsTab CONSTANT)
    Q_PROPERTY(bool hasDevMenu READ HasDevMenu CONSTANT)
    Q_PROPERTY(DevMenu* devMenu READ GetDevMenu CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
public:
    // The order is also the number that QML passes to OnTabClick: Playoffs is 0, Stats is 3. A new
    // name in the middle moves those after it.
    enum Tab : int { Playoffs, Standings, Scoreboard, Stats };
    Q_ENUM(Tab)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SEASON"; }

    Q_INVOKABLE void OnTabClick(int tab);
    Q_INVOKABLE void OnTeamClick(const QString& teamId);
    Q_INVOKABLE void OnGameScoreClick(const QString& gameScoreId);
    Q_INVOKABLE void OnScheduleClick() { NavigateToScreen("Schedule"); }
    Q_INVOKABLE void OpenDevMenu() { devMenu.Show(); }

    RowsModel* GetStandings() { return &standings; }
    RowsModel* GetPlayoffs() { return &playoffs; }
    RowsModel* GetScoreboard() { return &scoreboard; }
    SeasonStatsTab* GetStatsTab() { return &statsTab; }
    // Its property is CONSTANT, so QML does not follow a later change of CanLog.
    bool HasDevMenu() const { return Logger::CanLog(); }
    DevMenu* GetDevMenu() { return &devMenu; }
    TutorialView* GetTutorial() { return &tutorial; }
    BottomView* GetBottomView() { return &bottomView; }

private:
    void UpdateStandingsUi();
    void UpdatePlayoffsUi();

    QString title, playoffsRound;
    // Starts at the standings, since the playoffs have a tab to show only while hasPlayoffs is
    // set. ownRow is an index into the standings with the headings counted, not a rank.
    int selectedTabIndex = Standings, ownRow = 0;
    bool hasPlayoffs = false, hasSchedule = false;
    QStringList standingsColumns;
    Rows<StandingRow> standings;
    Rows<ScoreRow> playoffs, scoreboard;
    // Keeps a reference to this screen and navigates through it; as a member it cannot outlive it.
    SeasonStatsTab statsTab{this};
    DevMenu devMenu{this};
    TutorialView tutorial{this, {2}};
    BottomView bottomView{this};
};

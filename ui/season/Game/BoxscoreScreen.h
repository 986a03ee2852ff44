/*
 * Declares the boxscore screen and the row that its table is made of. Headers and players share
 * one row type, so that several tables can follow each other in a single list.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "MatchEventRow.h"
#include "Rows.h"

class GameScore;

// Either a player's line or, with isHeader set, the heading of the table that follows.
struct BoxscoreRow {
    Q_GADGET
    QML_VALUE_TYPE(boxscoreRow)
    Q_PROPERTY(QString playerId MEMBER playerId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QStringList stats MEMBER stats)
    Q_PROPERTY(bool isHeader MEMBER isHeader)
public:
    // A header has an empty playerId, as it stands for nobody.
    QString playerId, name;
    QStringList stats;
    bool isHeader = false;
    bool operator==(const BoxscoreRow&) const = default;
};

// What every player did in a match.
class BoxscoreScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList tabs MEMBER tabs NOTIFY Changed)
    Q_PROPERTY(int selectedTabIndex MEMBER selectedTabIndex NOTIFY Changed)
    Q_PROPERTY(RowsModel* players READ GetPlayers CONSTANT)
    Q_PROPERTY(RowsModel* chapters READ GetChapters CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_BOXSCORE"; }

    Q_INVOKABLE void SelectTab(int tab);
    Q_INVOKABLE void SelectPlayer(const QString& playerId);

    RowsModel* GetPlayers() { return &players; }
    RowsModel* GetChapters() { return &chapters; }

private:
    // Needs the game and both teams, so it runs in OnNavigateTo after they have been checked.
    void UpdateUi();

    // 0 is the home team, 1 the visitors, 2 the told match where there is one.
    int selectedTabIndex = 0;
    // Shared, so that a result made for this screen alone lives as long as it is shown.
    std::shared_ptr<GameScore> gameScore;
    std::shared_ptr<SportsTeam> homeTeam, visitorTeam;
    QStringList tabs;
    Rows<BoxscoreRow> players;
    Rows<MatchEventRow> chapters;           // the match as it is told, in a sport that tells it
};

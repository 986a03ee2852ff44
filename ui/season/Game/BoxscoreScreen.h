#pragma once
#include "AbstractPlayerScreen.h"
#include "Rows.h"

class GameScore;

struct BoxscoreRow {
    Q_GADGET
    QML_VALUE_TYPE(boxscoreRow)
    Q_PROPERTY(QString playerId MEMBER playerId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QStringList stats MEMBER stats)
    Q_PROPERTY(bool isHeader MEMBER isHeader)
public:
    QString playerId, name;
    QStringList stats;
    bool isHeader = false;
    bool operator==(const BoxscoreRow&) const = default;
};

// What every player did in a match.
class BoxscoreScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList teams MEMBER teams NOTIFY Changed)
    Q_PROPERTY(int selectedTabIndex MEMBER selectedTabIndex NOTIFY Changed)
    Q_PROPERTY(RowsModel* players READ GetPlayers CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_BOXSCORE"; }

    Q_INVOKABLE void SelectTeam(bool isHome);
    Q_INVOKABLE void SelectPlayer(const QString& playerId);

    RowsModel* GetPlayers() { return &players; }

private:
    void UpdateUi();

    int selectedTabIndex = 0;
    std::shared_ptr<GameScore> gameScore;
    std::shared_ptr<SportsTeam> homeTeam, visitorTeam;
    QStringList teams;
    Rows<BoxscoreRow> players;
};

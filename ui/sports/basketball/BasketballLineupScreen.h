#pragma once
#include "AbstractPlayerScreen.h"
#include "BasketballTeam.h"
#include "ClubView.h"
#include "LineToken.h"
#include "LineupRow.h"
#include "Rows.h"
#include "StrategyPicker.h"
#include "TutorialView.h"

// The coach's first five on the court, the bench and the tactics, or another club's. One is pressed, then the one who shall take his place.
class BasketballLineupScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(bool isPlayerTeam MEMBER isPlayerTeam NOTIFY Changed)
    Q_PROPERTY(bool isEditable MEMBER isEditable NOTIFY Changed)
    Q_PROPERTY(QString tactics MEMBER tactics NOTIFY Changed)
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QString benchTitle MEMBER benchTitle NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(RowsModel* five READ GetFive CONSTANT)
    Q_PROPERTY(RowsModel* bench READ GetBench CONSTANT)
    Q_PROPERTY(RowsModel* benchInFull READ GetBenchInFull CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LINEUP"; }

    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnPlayerDetailsClick() { SeePlayer(selectedPlayerId); }
    Q_INVOKABLE void OnSortClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick();
    Q_INVOKABLE void OnSquadClick();

    RowsModel* GetFive() { return &five; }
    RowsModel* GetBench() { return &bench; }
    RowsModel* GetBenchInFull() { return &benchInFull; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }
    TutorialView* GetTutorial() { return &tutorial; }

private:
    void UpdateUi();
    void DisplayPlayers();
    QString FindAdvice() const;
    void SeePlayer(const QString& playerId);

    std::shared_ptr<BasketballTeam> team;
    QString title, tactics, advice, benchTitle, selectedPlayerId;
    ClubView club;
    bool isPlayerTeam = false, isEditable = false;
    Rows<LineToken> five, bench;
    Rows<LineupRow> benchInFull;        // where there is room for a list
    StrategyPicker strategyPicker{this};
    TutorialView tutorial{this, {4, 8, 9}};
};

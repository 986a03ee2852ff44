/*
 * Declares the lineup screen for the user's club or another one. A press goes through
 * OnPlayerClick, which selects, swaps or opens the player, and ShowTeam then refreshes the texts
 * and the three row models that QML holds on to.
 */
#pragma once
#include "AbstractLineupScreen.h"
#include "BasketballTeam.h"
#include "LineToken.h"
#include "LineupRow.h"
#include "Rows.h"
#include "StrategyPicker.h"

// The coach's first five on the court, the bench and the tactics, or another club's. One is pressed, then the one who shall take his place.
class BasketballLineupScreen : public AbstractLineupScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString tactics MEMBER tactics NOTIFY Changed)
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QString benchTitle MEMBER benchTitle NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(RowsModel* five READ GetFive CONSTANT)
    Q_PROPERTY(RowsModel* bench READ GetBench CONSTANT)
    Q_PROPERTY(RowsModel* benchInFull READ GetBenchInFull CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
public:
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnPlayerDetailsClick() { SeePlayer(selectedPlayerId); }
    Q_INVOKABLE void OnSortClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick() { ChooseTactics(&strategyPicker); }

    RowsModel* GetFive() { return &five; }
    RowsModel* GetBench() { return &bench; }
    RowsModel* GetBenchInFull() { return &benchInFull; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }

private:
    // The cast throws for a club of another sport; CanShow is the test that tells such clubs
    // apart.
    BasketballTeam& Team() const { return dynamic_cast<BasketballTeam&>(*team); }
    bool CanShow(const SportsTeam& club) const override { return dynamic_cast<const BasketballTeam*>(&club); }
    void ShowTeam() override;
    void DisplayPlayers();
    QString FindAdvice() const;

    // The selection is an id rather than a pointer, so it can be checked against the club each
    // time.
    QString tactics, advice, benchTitle, selectedPlayerId;
    Rows<LineToken> five, bench;
    // The same players in the same order as the bench, as both are filled in one loop.
    Rows<LineupRow> benchInFull;        // where there is room for a list
    StrategyPicker strategyPicker{this};
};

/*
 * Declares the lineup page of a baseball club: texts, seven row models and two pickers that QML
 * binds to, and the clicks it sends back. The models are members whose addresses never change;
 * ShowTeam and its helpers only replace the rows inside. CanShow decides which clubs the page
 * accepts, and all the rest relies on that through Team(). The texts and the tab are plain
 * members, so new values reach QML only once Changed is emitted.
 */
#pragma once
#include "AbstractLineupScreen.h"
#include "BaseballTables.h"
#include "BaseballTeam.h"
#include "GenericStringPickerPopup.h"
#include "LineToken.h"
#include "RosterRow.h"
#include "Rows.h"
#include "StrategyPicker.h"

// A club's nine in the field and at bat, its pitchers, and everybody's figures. One is pressed, then the one who shall take his place.
class BaseballLineupScreen : public AbstractLineupScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int tab MEMBER tab NOTIFY Changed)
    Q_PROPERTY(QString tactics MEMBER tactics NOTIFY Changed)
    Q_PROPERTY(QString verdict MEMBER verdict NOTIFY Changed)
    Q_PROPERTY(QString hints MEMBER hints NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(QString closerText MEMBER closerText NOTIFY Changed)
    Q_PROPERTY(QStringList batterColumns MEMBER batterColumns NOTIFY Changed)
    Q_PROPERTY(QStringList pitcherColumns MEMBER pitcherColumns NOTIFY Changed)
    Q_PROPERTY(RowsModel* fielders READ GetFielders CONSTANT)
    Q_PROPERTY(RowsModel* order READ GetOrder CONSTANT)
    Q_PROPERTY(RowsModel* bench READ GetBench CONSTANT)
    Q_PROPERTY(RowsModel* rotation READ GetRotation CONSTANT)
    Q_PROPERTY(RowsModel* bullpen READ GetBullpen CONSTANT)
    Q_PROPERTY(RowsModel* batters READ GetBatters CONSTANT)
    Q_PROPERTY(RowsModel* pitchers READ GetPitchers CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
public:
    Q_INVOKABLE void OnTabClick(int index);
    Q_INVOKABLE void OnBatterClick(const QString& playerId, bool isInField);
    Q_INVOKABLE void OnPitcherClick(const QString& playerId);
    // Opens the page of whoever is selected, so it is of use only after a first press.
    Q_INVOKABLE void OnPlayerDetailsClick() { SeePlayer(selectedPlayerId); }
    Q_INVOKABLE void OnCloserClick();
    Q_INVOKABLE void OnOrderNineClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick() { ChooseTactics(&strategyPicker); }
    Q_INVOKABLE void OnColumnClick(bool isOfPitchers, int column);

    RowsModel* GetFielders() { return &fielders; }
    RowsModel* GetOrder() { return &order; }
    RowsModel* GetBench() { return &bench; }
    RowsModel* GetRotation() { return &rotation; }
    RowsModel* GetBullpen() { return &bullpen; }
    RowsModel* GetBatters() { return &batters; }
    RowsModel* GetPitchers() { return &pitchers; }
    GenericStringPickerPopup* GetPicker() { return &picker; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }

private:
    // Casts to a reference, so a team of another sport would throw std::bad_cast here, and team
    // must be set. It is const yet returns a team that can be changed, because only the pointer
    // belongs to the screen.
    BaseballTeam& Team() const { return dynamic_cast<BaseballTeam&>(*team); }
    // The cast to a pointer gives null for a club of another sport, which turns into false.
    bool CanShow(const SportsTeam& club) const override { return dynamic_cast<const BaseballTeam*>(&club); }
    void ShowTeam() override;
    void ShowBatters();
    void ShowPitchers();
    void ShowRoster();
    QString FindHints() const;
    // Returns two empty ids until a second, different player is pressed.
    std::pair<QString, QString> TakeSelection(const QString& pressedId);
    static std::array<int, 3> GetColumns(bool isOfPitchers);

    // One selectedPlayerId serves batters and pitchers alike, so at most one man is selected on
    // the whole page.
    QString tactics, verdict, hints, selectedPlayerId, closerText;
    QStringList batterColumns, pitcherColumns;
    int tab = 0;
    Rows<LineToken> fielders, order, bench, rotation, bullpen;
    Rows<RosterRow> batters, pitchers;
    GenericStringPickerPopup picker{this};
    StrategyPicker strategyPicker{this};
};

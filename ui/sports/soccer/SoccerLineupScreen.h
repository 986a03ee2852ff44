/*
 * Offers a soccer line-up to QML and takes its presses back. The texts and the selection are
 * properties that share the Changed signal, while models and popups are constant pointers to
 * members whose contents change. The base class comes in through CanShow and ShowTeam, and the
 * invokable handlers lead the other way, from the page to the team.
 */
#pragma once
#include "AbstractLineupScreen.h"
#include "GenericStringPickerPopup.h"
#include "LineupRow.h"
#include "LineupToken.h"
#include "Rows.h"
#include "SoccerTeam.h"
#include "StrategyPicker.h"

// The coach's eleven on the pitch, the substitutes and the tactics, or another club's. One is dragged onto another, or pressed before him.
class SoccerLineupScreen : public AbstractLineupScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool canSwap READ CanSwap NOTIFY Changed)
    Q_PROPERTY(QString formation MEMBER formation NOTIFY Changed)
    Q_PROPERTY(QString mentality MEMBER mentality NOTIFY Changed)
    Q_PROPERTY(QString captain MEMBER captain NOTIFY Changed)
    Q_PROPERTY(QString tactics MEMBER tactics NOTIFY Changed)
    Q_PROPERTY(QString swapTitle MEMBER swapTitle NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(RowsModel* eleven READ GetEleven CONSTANT)
    Q_PROPERTY(RowsModel* others READ GetOthers CONSTANT)
    Q_PROPERTY(RowsModel* othersInFull READ GetOthersInFull CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
public:
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    // Where a press selects instead of opening a page, this still leads to the page of the
    // selected player.
    Q_INVOKABLE void OnPlayerDetailsClick() { SeePlayer(selectedPlayerId); }
    Q_INVOKABLE void OnSwap(const QString& replacementId);
    Q_INVOKABLE void SwapPlayers(const QString& toId, const QString& fromId);
    Q_INVOKABLE void OnSortClick();
    Q_INVOKABLE void OnChangeFormationClick();
    Q_INVOKABLE void OnMentalityClick();
    Q_INVOKABLE void OnPickCaptainClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick() { ChooseTactics(&strategyPicker); }

    // The model belongs to the screen, so the pointer holds no longer than the screen does.
    RowsModel* GetEleven() { return &eleven; }
    RowsModel* GetOthers() { return &others; }
    RowsModel* GetOthersInFull() { return &othersInFull; }
    GenericStringPickerPopup* GetPicker() { return &picker; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }

private:
    // The cast to a reference throws for a team of another sport, so it relies on CanShow having
    // turned such a team away.
    SoccerTeam& Team() const { return dynamic_cast<SoccerTeam&>(*team); }
    // The pointer form of the cast gives null instead of throwing, which becomes false here.
    bool CanShow(const SportsTeam& club) const override { return dynamic_cast<const SoccerTeam*>(&club); }
    // Asked by the handlers as well as by the page, so a tutorial stops swaps even on the coach's
    // own team.
    bool CanSwap() const { return isEditable && !IsTutorialInProgress(); }
    void ShowTeam() override;
    void ShowPlayers();
    SoccerTeam::PlayerList GetSubstitutes() const;
    SoccerTeam::PlayerList GetReplacements(const SoccerPlayer& player) const;

    // An empty selectedPlayerId means that nobody is selected.
    QString formation, mentality, captain, tactics, swapTitle, selectedPlayerId;
    Rows<LineupToken> eleven, others;           // others: the substitutes, or who can take the selected player's place
    Rows<LineupRow> othersInFull;               // where there is room for a list
    // One popup serves the formation, the mentality and the captain in turn.
    GenericStringPickerPopup picker{this};
    StrategyPicker strategyPicker{this};
};

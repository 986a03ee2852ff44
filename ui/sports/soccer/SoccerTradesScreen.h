/*
 * Declares the state of a negotiation and what QML sees of it. The deal, the bid and the number of
 * the running confirmation are the source; the properties are copies worked out from them in
 * UpdateUi, except for the few that are read through a getter. A change to the source therefore
 * shows only after Changed has been emitted.
 */
#pragma once
#include "AbstractSoccerScreen.h"
#include "ClubView.h"
#include "EditBudgetDialog.h"
#include "MarketPlayerRow.h"
#include "Rows.h"
#include "TeamPickerPopup.h"
#include "TradeOffer.h"
#include "TransferDeal.h"

struct LineupResultArgs;

// Sells a player to another club, or buys one of theirs. What was agreed can be undone for a moment.
class SoccerTradesScreen : public AbstractSoccerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView coachClub MEMBER coachClub NOTIFY Changed)
    Q_PROPERTY(ClubView secondClub MEMBER secondClub NOTIFY Changed)
    Q_PROPERTY(QString coachBudget MEMBER coachBudget NOTIFY Changed)
    Q_PROPERTY(QString secondBudget MEMBER secondBudget NOTIFY Changed)
    Q_PROPERTY(RowsModel* coachTeamPlayers READ GetCoachTeamPlayers CONSTANT)
    Q_PROPERTY(RowsModel* secondTeamPlayers READ GetSecondTeamPlayers CONSTANT)
    Q_PROPERTY(bool hasSelection READ HasSelection NOTIFY Changed)
    Q_PROPERTY(bool isSale MEMBER isSale NOTIFY Changed)
    Q_PROPERTY(QString price MEMBER price NOTIFY Changed)
    Q_PROPERTY(QString validateLabel MEMBER validateLabel NOTIFY Changed)
    Q_PROPERTY(QString feedbackTitle MEMBER feedbackTitle NOTIFY Changed)
    Q_PROPERTY(QString feedback MEMBER feedback NOTIFY Changed)
    Q_PROPERTY(int interest MEMBER interest NOTIFY Changed)
    Q_PROPERTY(bool isAcceptable MEMBER isAcceptable NOTIFY Changed)
    Q_PROPERTY(bool canMakeItWork MEMBER canMakeItWork NOTIFY Changed)
    Q_PROPERTY(bool canForce MEMBER canForce NOTIFY Changed)
    Q_PROPERTY(bool isMakingDeal READ IsMakingDeal NOTIFY Changed)
    Q_PROPERTY(int undoDuration READ GetUndoDuration CONSTANT)
    Q_PROPERTY(EditBudgetDialog* budgetDialog READ GetBudgetDialog CONSTANT)
    Q_PROPERTY(TeamPickerPopup* teamPicker READ GetTeamPicker CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_TRADE"; }
    // Overridden so that leaving the screen settles a deal whose countdown is still running.
    void Finish(bool shouldEnablePreviousScreen) override;

    Q_INVOKABLE void OpenTeamPicker();
    Q_INVOKABLE void OnAddCoachTeamPlayerClick() { OpenPlayerPicker(*coachTeam); }
    // Dereferences secondTeam, which OnNavigateTo fills on the first visit.
    Q_INVOKABLE void OnAddSecondTeamPlayerClick() { OpenPlayerPicker(*secondTeam); }
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnRemovePlayer(const QString& playerId);
    Q_INVOKABLE void OnEditTransferMoneyReceivedClick();
    Q_INVOKABLE void OnMakeItWorkClick();
    Q_INVOKABLE void OnValidateClick();
    Q_INVOKABLE void OnUndoClick();
    Q_INVOKABLE void OnForceTradeClick();

    RowsModel* GetCoachTeamPlayers() { return &coachTeamPlayers; }
    RowsModel* GetSecondTeamPlayers() { return &secondTeamPlayers; }
    EditBudgetDialog* GetBudgetDialog() { return &budgetDialog; }
    TeamPickerPopup* GetTeamPicker() { return &teamPicker; }

private:
    // NO_INTEREST lies outside the 0 to 100 of a real interest, so the page can tell the two
    // apart. The page and the countdown take the same UNDO_DURATION, which keeps what is shown in
    // step with what happens.
    static constexpr int NO_INTEREST = -1, UNDO_DURATION = 3500;

    bool CheckForTradePossibility();
    void FillTradeOfferFromArgs(const TradeOffer& offer);
    void OnPlayerPicked(const LineupResultArgs& result);
    // Replaces the whole deal, both players and both sums, so a price set earlier is lost. It does
    // not refresh the page.
    void OnPlayerToAddSelected(SoccerTeam& team, const std::shared_ptr<SoccerPlayer>& player);
    void OpenPlayerPicker(const SoccerTeam& team);
    void ChangeSecondTeam(const std::shared_ptr<SoccerTeam>& team);

    void UpdateUi();
    // Called from UpdateUi before the signal goes out; the flags it sets decide what the handlers
    // accept.
    void UpdateTradeNegociation();
    bool IsTradeOfferFromAi() const;

    void OnProgramEnds();
    Background FinishDealUnlessUndone(int mine);
    bool MakeTrade(bool isForced);                      // whether it could be made
    void ValidateTradeForReal(bool isForced);

    // Computed from the deal when it is read, so it needs no update of its own.
    bool HasSelection() const { return !deal.IsEmpty(); }
    bool IsMakingDeal() const { return runningDeal != 0; }
    int GetUndoDuration() const { return UNDO_DURATION; }

    std::shared_ptr<SoccerTeam> secondTeam;
    // Holds at most one player from each side as this screen fills it, with money from one side or
    // from neither.
    TransferDeal deal;
    // Stays when the deal is edited, and is compared with it each time, so going back to the same
    // terms makes it their bid again.
    std::optional<TradeOffer> tradeOffer;               // the bid that is being looked at
    // Zero in runningDeal means that nothing is waiting. lastDeal only grows, so a number does not
    // come back.
    int runningDeal = 0, lastDeal = 0;                  // each confirmation has a number: one that was undone never comes true
    // Set from the result of the trade, and keeps the screen from editing or confirming another
    // one afterwards.
    bool isTradeMade = false;

    ClubView coachClub, secondClub;
    QString coachBudget, secondBudget, price, validateLabel, feedbackTitle, feedback;
    int interest = NO_INTEREST;
    // Handlers trust these as last computed, so UpdateUi has to run after each change of the deal.
    bool isSale = false, isAcceptable = false, canMakeItWork = false, canForce = false;
    Rows<MarketPlayerRow> coachTeamPlayers, secondTeamPlayers;
    EditBudgetDialog budgetDialog{this};
    TeamPickerPopup teamPicker{this};
};

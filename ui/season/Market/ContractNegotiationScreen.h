/*
 * Holds the state of a contract talk between the coach and a player's agent and shows it to QML.
 * The proposal itself lives in a ContractTerms member, the conversation in a list of TalkRow, and
 * the flags tell the view whose turn it is and what can be pressed. Clicks come in through the
 * invokable methods, while the turns, answers and refusals are coroutines, so the screen's state
 * can change while one of them is suspended.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "ContractNegotiationMetadatas.h"
#include "ContractTerms.h"
#include "Rows.h"

class SportsPlayer;

struct TalkRow {
    Q_GADGET
    QML_VALUE_TYPE(talkRow)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(bool isFromCoach MEMBER isFromCoach)
public:
    QString text, author;
    bool isFromCoach = false;
    bool operator==(const TalkRow&) const = default;
};

// The coach and an agent talk about a new contract for one of the user's players: first the years, then the money.
// Every proposal is answered at once, and every refusal costs the player's good mood.
class ContractNegotiationScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString playerName MEMBER playerName NOTIFY Changed)
    Q_PROPERTY(QString playerSubtitle MEMBER playerSubtitle NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(int morale MEMBER morale NOTIFY Changed)
    Q_PROPERTY(RowsModel* talk READ GetTalk CONSTANT)
    Q_PROPERTY(ContractTerms* terms READ GetTerms CONSTANT)
    Q_PROPERTY(ContractNegotiationScreen::NegotiationStep currentStep MEMBER currentStep NOTIFY Changed)
    Q_PROPERTY(bool isMyTurn MEMBER isMyTurn NOTIFY Changed)
    Q_PROPERTY(bool canPropose MEMBER canPropose NOTIFY Changed)
    Q_PROPERTY(bool canGoOn MEMBER canGoOn NOTIFY Changed)
    Q_PROPERTY(QString loadingText MEMBER loadingText NOTIFY Changed)
public:
    // The values are not consecutive: Length + 1 is 2, which names no step, so the next step can't
    // be found by adding one.
    enum NegotiationStep : int { Intro = 0, Length = 1, Money = 3 };
    Q_ENUM(NegotiationStep)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_CONTRACT_NEGOTIATION"; }

    Q_INVOKABLE void OnNextStepClick();
    Q_INVOKABLE void OnSubmitContractDurationClick();
    Q_INVOKABLE void OnSubmitMoneyClick();
    Q_INVOKABLE void OnChatClick() { isImpatient = isTapped = true; }        // from now on answers come soon

    RowsModel* GetTalk() { return &talk; }
    ContractTerms* GetTerms() { return &terms; }

private:
    using Texts = ContractNegotiationMetadatas::Texts;

    bool CheckForConditions();
    Background AddIntroMessage();
    // A coroutine keeps just the reference to its texts, so what is passed as opening must live
    // until the task has ended; the same holds for Answer and Refuse.
    QCoro::Task<> StartStep(NegotiationStep step, const Texts& opening);
    QCoro::Task<> TakeTurn(int pause);
    void Agree();
    // Joined anew at each call; before the names are set it gives a single space, not an empty
    // string.
    QString GetAgent() const { return agentFirstName + " " + agentName; }
    void AddMessage(const Texts& texts, bool isFromCoach, int years, double money);
    QCoro::Task<> Answer(const Texts& texts, int years, double money);
    QCoro::Task<> Refuse(int lostMorale, const Texts& texts, double money);

    ClubView club;
    QString playerName, playerSubtitle, portrait, loadingText;
    NegotiationStep currentStep = Intro;
    bool isMyTurn = false, canPropose = false, canGoOn = false, isImpatient = false, isTapped = false;
    int morale = 0;                                             // as it shows: his answer changes it, not the thought
    std::shared_ptr<SportsPlayer> selectedPlayer;
    QString agentFirstName, agentName;
    // This and the money below start at -1, a value that no real proposal has.
    int lastContractProposedYears = -1;
    double lastContractOfferedMoney = -1;
    std::vector<TalkRow> messages;
    Rows<TalkRow> talk;
    ContractTerms terms{this};
};

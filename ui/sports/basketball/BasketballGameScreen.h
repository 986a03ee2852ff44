/*
 * Declares the screen of the user's own match, built upon AbstractMatchScreen, whose overrides
 * open the match, play it, stop it for breaks and fill the view. The court, the commentator and
 * the two sheets are members that live as long as the screen, while the match itself is shared
 * with the data container that saves it. Most of what QML reads is a copy, refreshed by
 * UpdateInGameUi or Say and announced through Changed.
 */
#pragma once
#include "AbstractMatchScreen.h"
#include "BasketballCourt.h"
#include "OnCourtPersonaEngine.h"
#include "StrategyPicker.h"
#include "TimeoutSheet.h"

class BasketballGame;
class BasketballGameScore;
struct BasketballGameSide;

// One of the user's five on the floor, and how long he will last.
struct OnFloorRow {
    Q_GADGET
    QML_VALUE_TYPE(onFloorRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int energy MEMBER energy)
public:
    QString name;
    // As the timeout sheet shows it, converted by GetEnergyShown from the match's own figure.
    int energy = 0;
    bool operator==(const OnFloorRow&) const = default;
};

// The user's match on the court.
class BasketballGameScreen : public AbstractMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString message MEMBER message NOTIFY Changed)
    Q_PROPERTY(QString messageCrest MEMBER messageCrest NOTIFY Changed)
    Q_PROPERTY(QString lead MEMBER lead NOTIFY Changed)
    Q_PROPERTY(QList<int> leads MEMBER leads NOTIFY Changed)
    Q_PROPERTY(int remainingTimeouts MEMBER remainingTimeouts NOTIFY Changed)
    Q_PROPERTY(BasketballCourt* court READ GetCourt CONSTANT)
    Q_PROPERTY(RowsModel* onFloor READ GetOnFloor CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
    Q_PROPERTY(TimeoutSheet* timeoutSheet READ GetTimeoutSheet CONSTANT)
public:
    BasketballGameScreen();

    Q_INVOKABLE void OnTimeoutClick();
    Q_INVOKABLE void OnChangeStrategiesClick();

    // The pointer stays the same for the life of the screen, hence CONSTANT; what changes is
    // within the object.
    BasketballCourt* GetCourt() { return &court; }
    RowsModel* GetOnFloor() { return &onFloor; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }
    TimeoutSheet* GetTimeoutSheet() { return &timeoutSheet; }

protected:
    bool OpenGame() override;
    bool IsGameFinished() const override;
    void PlayAction() override;
    void PlayToTheEnd() override;
    // True whenever a period has ended, at half-time or not.
    bool StopForBreak() override;
    void UpdateInGameUi() override;
    const char* GetStandSound() const override { return "organ"; }
    const char* GetEndSound() const override { return "buzzer"; }
    std::shared_ptr<GameScore> DescribeSoFar() const override;
    QString GetMinute() const override;

private:
    const BasketballGameSide& OwnSide() const;
    std::shared_ptr<BasketballGameScore> MakeScore() const;
    void SaveGame() const;
    void TakeOverTactics();
    void TellWhatCounts();
    void TellSubstitutes();
    void AskCommentator();
    Background Say(QString text, QString crest);
    void OnTimeoutDone();
    QString ScoreText() const;

    // Set by OpenGame. The other methods use it unchecked, so none of them may run before that has
    // succeeded.
    std::shared_ptr<BasketballGame> game;
    static inline int run = 0;                          // points in a row: the home side's, or below 0 the visitors'
    OnCourtPersonaEngine commentator;
    // Places in the side's Players, not ids; good for comparing within one match.
    std::vector<int> five;                              // the user's, as last seen
    // An empty message means that the commentator is silent.
    QString lead, message, messageCrest;
    QList<int> leads;                                   // of the home side, half minute by half minute
    int remainingTimeouts = 0;
    BasketballCourt court{this};
    Rows<OnFloorRow> onFloor;
    StrategyPicker strategyPicker{this};
    TimeoutSheet timeoutSheet{this};
};

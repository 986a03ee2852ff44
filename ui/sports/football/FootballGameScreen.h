/*
 * Declares the football version of the match screen: it fills in the steps that
 * AbstractMatchScreen leaves to each sport and offers QML the field, the strategy picker and the
 * latest plays.
 */
#pragma once
#include "AbstractMatchScreen.h"
#include "FootballField.h"
#include "FootballFieldPersonaEngine.h"
#include "StrategyPicker.h"

class FootballGame;
class FootballGameScore;

// The user's match on the field, play by play.
class FootballGameScreen : public AbstractMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList plays MEMBER plays NOTIFY Changed)
    Q_PROPERTY(FootballField* field READ GetField CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
public:
    FootballGameScreen();

    Q_INVOKABLE void OnChangeStrategiesClick();

    // QML gets a pointer to a member, which lives exactly as long as the screen.
    FootballField* GetField() { return &field; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }

protected:
    bool OpenGame() override;
    bool IsGameFinished() const override;
    void PlayAction() override;
    void PlayToTheEnd() override;
    bool StopForBreak() override;
    void UpdateInGameUi() override;
    const char* GetStandSound() const override { return "drums"; }
    std::shared_ptr<GameScore> DescribeSoFar() const override;
    QString GetMinute() const override;

private:
    // Builds a new score from the game on each call, so one kept from earlier does not follow
    // later plays.
    std::shared_ptr<FootballGameScore> MakeScore() const;
    void SaveGame() const;
    void TellWhatCounts();
    QString ScoreText() const;

    // Empty until OpenGame has succeeded.
    std::shared_ptr<FootballGame> game;
    FootballFieldPersonaEngine commentator;
    QStringList plays;                                  // the last five, the newest first
    FootballField field{this};
    StrategyPicker strategyPicker{this};
};

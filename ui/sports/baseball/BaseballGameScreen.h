/*
 * Gives QML the state of a running baseball match and takes the user's clicks. The base class
 * steers the match through the overrides, some of which go straight to the shared game object. The
 * duel and the message are plain values announced together by Changed, while field, line score and
 * picker are objects that stay and change inside. UpdateDuel and TellInnings work from a score
 * passed to them, of the type MakeScore returns.
 */
#pragma once
#include "AbstractMatchScreen.h"
#include "BaseballField.h"
#include "BaseballGameScore.h"
#include "BaseballInGameMessages.h"
#include "DuelistView.h"
#include "PeriodScoreRow.h"
#include "SubstitutePicker.h"

// The user's baseball match: one batter, one pitcher, and who is on the bases.
class BaseballGameScreen : public AbstractMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DuelistView batter MEMBER batter NOTIFY Changed)
    Q_PROPERTY(DuelistView pitcher MEMBER pitcher NOTIFY Changed)
    Q_PROPERTY(bool isOwnAtBat MEMBER isOwnAtBat NOTIFY Changed)
    Q_PROPERTY(QString message MEMBER message NOTIFY Changed)
    Q_PROPERTY(QString messageCrest MEMBER messageCrest NOTIFY Changed)
    Q_PROPERTY(BaseballField* field READ GetField CONSTANT)
    Q_PROPERTY(RowsModel* lineScore READ GetLineScore CONSTANT)
    Q_PROPERTY(SubstitutePicker* picker READ GetPicker CONSTANT)
public:
    BaseballGameScreen();

    Q_INVOKABLE void OnNextBatterClick();
    Q_INVOKABLE void OnMoundVisitClick();
    Q_INVOKABLE void OnPinchHitterClick();
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);

    // Hands out the address of a member, as the two getters below do. The pointer stays the same
    // as long as the screen lives, which is what CONSTANT promises to QML.
    BaseballField* GetField() { return &field; }
    RowsModel* GetLineScore() { return &lineScore; }
    SubstitutePicker* GetPicker() { return &picker; }

protected:
    void CloseGame() override;
    bool OpenGame() override;
    // Reads game without a null test, as PlayToTheEnd and GetMinute do, so game must be set before
    // the base class calls them.
    bool IsGameFinished() const override { return game->IsFinished; }
    void PlayAction() override;
    void PlayToTheEnd() override { game->PlayToEnd(); }
    void UpdateInGameUi() override;
    const char* GetStandSound() const override { return "organ"; }
    const char* GetEndSound() const override { return "organ"; }
    std::shared_ptr<GameScore> DescribeSoFar() const override { return MakeScore(); }
    // The inning stands where other sports have a minute: with currentInning at 7 the text is "7".
    QString GetMinute() const override { return QString::number(game->currentInning); }

private:
    std::shared_ptr<BaseballGameScore> MakeScore() const;
    std::shared_ptr<SportsPlayer> FindPlayer(const QString& playerId) const;
    MatchMoment GetMoment(const BaseballField::Play& play) const;
    void Comment(const BaseballField::Play& play);
    void UpdateDuel(const BaseballGameScore& soFar);
    void TellInnings(const BaseballGameScore& soFar);

    std::shared_ptr<BaseballGame> game;
    BaseballInGameMessages commentator;
    DuelistView batter, pitcher;
    bool isOwnAtBat = false;
    QString message, messageCrest;
    BaseballField field{this};
    Rows<PeriodScoreRow> lineScore;
    SubstitutePicker picker{this};
};

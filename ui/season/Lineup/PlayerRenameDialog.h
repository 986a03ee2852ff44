/*
 * Declares the sheet whose fields QML binds to and whose Edit hands back an awaitable answer. Edit
 * has to come first, since selectedPlayer is null until then and the other steps write through it.
 */
#pragma once
#include "GameBottomSheet.h"
#include "Question.h"

class SportsPlayer;

// A player's name, number, nickname and picture: if (co_await renameDialog.Edit(player, true)) … something has changed.
class PlayerRenameDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString jersey MEMBER jersey NOTIFY Changed)
    Q_PROPERTY(QString nickname MEMBER nickname NOTIFY Changed)
    Q_PROPERTY(QString avatarUrl MEMBER avatarUrl NOTIFY Changed)
    Q_PROPERTY(QString nameProblem MEMBER nameProblem NOTIFY Changed)
    Q_PROPERTY(QString avatarProblem MEMBER avatarProblem NOTIFY Changed)
    Q_PROPERTY(bool isFromCoachTeam MEMBER isFromCoachTeam NOTIFY Changed)
    Q_PROPERTY(bool canHaveNickname MEMBER canHaveNickname NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    Question<bool>::Awaiter Edit(const std::shared_ptr<SportsPlayer>& player, bool fromCoachTeam);
    Q_INVOKABLE void OnValidateClick();
    // Also the way out without applying anything: the awaiter then gets false and nothing is
    // saved.
    void Hide() override;

private:
    QCoro::Task<> SetAvatar();
    void GreetSpecialNames();

    std::shared_ptr<SportsPlayer> selectedPlayer;
    QString title, name, jersey, nickname, avatarUrl, nameProblem, avatarProblem;
    // hasChanged isn't shown to QML: it turns true when a valid name is applied and becomes the
    // answer that Hide gives.
    bool isFromCoachTeam = false, canHaveNickname = false, hasChanged = false;
    Question<bool> editing{this, false};
};

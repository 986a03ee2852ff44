/*
 * Declares the screen on which the user writes one post. The page binds to the account, the price
 * hint and the finished post, and calls the two click handlers; the unlock dialog is a member that
 * OnValidateClick waits for.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "PersonaRow.h"

// The user's own word in the feed: for his club, as its coach, as a fan, or as a question to everybody.
class PersonaCreatorScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(PersonaCreatorScreen::Account account MEMBER account NOTIFY Changed)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(PersonaRow post MEMBER post NOTIFY Changed)
    Q_PROPERTY(bool isPosted MEMBER isPosted NOTIFY Changed)
    Q_PROPERTY(int minCharacters READ GetMinCharacters CONSTANT)
    Q_PROPERTY(int maxCharacters READ GetMaxCharacters CONSTANT)
    Q_PROPERTY(ConfirmPopup* unlockDialog READ GetUnlockDialog CONSTANT)
public:
    // The values index the table of features in the source file, so a new account needs a row at
    // the same position.
    enum Account : int { Club, Coach, Fan, Poll };
    Q_ENUM(Account)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_PERSONA_CREATOR"; }
    Q_INVOKABLE void OnAccountClick(int index);
    Q_INVOKABLE void OnValidateClick(QString text, QString choice1, QString choice2);

    // The page reads both limits as properties, and OnValidateClick applies them again to the
    // simplified text, which can be shorter than what was typed.
    static int GetMinCharacters() { return 3; }
    static int GetMaxCharacters() { return 140; }
    ConfirmPopup* GetUnlockDialog() { return &unlockDialog; }

private:
    bool IsUnlocked() const;
    void Unlock();

    Account account = Club;
    QString hint;
    PersonaRow post;
    // Once set, OnValidateClick returns at once, so a visit yields one post.
    bool isPosted = false;
    ConfirmPopup unlockDialog{this};
};

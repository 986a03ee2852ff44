/*
 * Declares what QML shows of the favourite player's goal, with two popups: one celebrates a new
 * level, the other asks before a goal is replaced. The values are copies taken from the goals
 * engine and are announced together through Changed.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "PlayerCard.h"

class SportsPlayer;

// The club's superstar: what he wants to reach next, and what he becomes when he does.
class FavoritePlayerScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(PlayerCard card MEMBER card NOTIFY Changed)
    Q_PROPERTY(int level MEMBER level NOTIFY Changed)
    Q_PROPERTY(int maxLevel MEMBER maxLevel NOTIFY Changed)
    Q_PROPERTY(QString goal MEMBER goal NOTIFY Changed)
    Q_PROPERTY(QString description MEMBER description NOTIFY Changed)
    Q_PROPERTY(QString progress MEMBER progress NOTIFY Changed)
    Q_PROPERTY(int percentage MEMBER percentage NOTIFY Changed)
    Q_PROPERTY(QString levelUpText MEMBER levelUpText NOTIFY Changed)
    Q_PROPERTY(QString successTitle MEMBER successTitle NOTIFY Changed)
    Q_PROPERTY(QString successText MEMBER successText NOTIFY Changed)
    Q_PROPERTY(GamePopup* success READ GetSuccess CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_FAVORITE_PLAYER"; }

    Q_INVOKABLE void OnLevelUpClick();
    Q_INVOKABLE void OnResetGoalClick();
    Q_INVOKABLE void OnHelpClick();

    GamePopup* GetSuccess() { return &success; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    // Needs a favoritePlayer, and reads the card, the level and the goal afresh.
    void UpdateUi();

    // Looked up anew at each navigation to the screen, and null if the coach's team no longer has
    // him.
    std::shared_ptr<SportsPlayer> favoritePlayer;
    PlayerCard card;
    int level = 0, maxLevel = 0, percentage = 0;
    // The success texts are set on a level up and stay until the next.
    QString goal, description, progress, levelUpText, successTitle, successText; // progress: none when the goal is met
    GamePopup success{this};
    ConfirmPopup confirm{this};
};

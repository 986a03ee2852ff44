/*
 * Declares a screen of three pages, of which page names the current one. The user moves from
 * FirstDialog to Offer and, by accepting, to Record; one who has accepted before arrives at Record
 * directly. The other properties belong to these pages and share the signal Changed.
 */
#pragma once
#include "AbstractPlayerScreen.h"

// Enough for the pointer below; the full type is needed only where it is used.
class BaseballNeverendingEngine;

// Somebody under the stands: what he tells, what he asks for, and how the ten games stand.
class ZoderurivuScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ZoderurivuScreen::Page page MEMBER page NOTIFY Changed)
    Q_PROPERTY(QString firstDialog MEMBER firstDialog NOTIFY Changed)
    Q_PROPERTY(QString record MEMBER record NOTIFY Changed)
    Q_PROPERTY(QString ambience MEMBER ambience NOTIFY Changed)
    Q_PROPERTY(int games MEMBER games NOTIFY Changed)
    Q_PROPERTY(int wins MEMBER wins NOTIFY Changed)
    Q_PROPERTY(int losses MEMBER losses NOTIFY Changed)
    Q_PROPERTY(bool canRetry MEMBER canRetry NOTIFY Changed)
    Q_PROPERTY(bool isWon MEMBER isWon NOTIFY Changed)
public:
    enum Page : int { FirstDialog, Offer, Record };
    Q_ENUM(Page)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_ZODERURIVU"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::ZODERURIVU; }

    Q_INVOKABLE void OnContinueFirstDialogClick();
    Q_INVOKABLE void OnAcceptToPlayZoderurivu();
    Q_INVOKABLE void OnRefuseToPlayZoderurivu();
    Q_INVOKABLE void OnRetryZoderurivuClick();

private:
    void UpdateUi();
    void ShowRecord();

    // Set on each arrival. The screen closes when it is null, so the other methods use it without
    // asking. The screen doesn't own it.
    const BaseballNeverendingEngine* neverendingEngine = nullptr;       // none in another sport
    Page page = FirstDialog;
    QString firstDialog, record, ambience;
    int games = 0, wins = 0, losses = 0;
    bool canRetry = false, isWon = false;
};

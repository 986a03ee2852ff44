/*
 * Declares the front page of the ground, whose many small texts and flags are all computed in C++
 * so that QML has only to show them. Everything that can change is announced by the single signal
 * Changed, and the private Show methods fill the fields that UpdateUi does not set itself. Clicks
 * without any condition navigate straight from here, the others are defined with their checks in
 * the source file.
 */
#pragma once
#include "StadiumBaseScreen.h"
#include "StadiumNameSheet.h"

// The ground at a glance: what the last match brought, what is being built, what comes next.
class StadiumMainScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString picture MEMBER picture NOTIFY Changed)
    Q_PROPERTY(int level MEMBER level NOTIFY Changed)
    Q_PROPERTY(int levels MEMBER levels CONSTANT)
    Q_PROPERTY(QString seats MEMBER seats NOTIFY Changed)
    Q_PROPERTY(QString bonus MEMBER bonus NOTIFY Changed)
    Q_PROPERTY(QString lastGame MEMBER lastGame NOTIFY Changed)
    Q_PROPERTY(QString lastCrowd MEMBER lastCrowd NOTIFY Changed)
    Q_PROPERTY(QString lastMoney MEMBER lastMoney NOTIFY Changed)
    Q_PROPERTY(QString building MEMBER building NOTIFY Changed)
    Q_PROPERTY(QString shops MEMBER shops NOTIFY Changed)
    Q_PROPERTY(QString decorations MEMBER decorations NOTIFY Changed)
    Q_PROPERTY(QString menu MEMBER menu NOTIFY Changed)
    Q_PROPERTY(QString kitchen MEMBER kitchen NOTIFY Changed)
    Q_PROPERTY(QString monuments MEMBER monuments NOTIFY Changed)
    Q_PROPERTY(QString museum MEMBER museum NOTIFY Changed)
    Q_PROPERTY(QString event MEMBER event NOTIFY Changed)
    Q_PROPERTY(bool canAddEvent MEMBER canAddEvent NOTIFY Changed)
    Q_PROPERTY(QString spotPrice MEMBER spotPrice NOTIFY Changed)
    Q_PROPERTY(bool canPaySpot MEMBER canPaySpot NOTIFY Changed)
    Q_PROPERTY(bool canGrow MEMBER canGrow NOTIFY Changed)
    Q_PROPERTY(bool canPayUpgrade MEMBER canPayUpgrade NOTIFY Changed)
    Q_PROPERTY(double upgradeShare MEMBER upgradeShare NOTIFY Changed)
    Q_PROPERTY(QString upgradeText MEMBER upgradeText NOTIFY Changed)
    Q_PROPERTY(StadiumNameSheet* nameSheet READ GetNameSheet CONSTANT)
public:
    // Adds the award check to what the base class does on arrival.
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_STADIUM_MAIN"; }

    // A coroutine: it returns to the caller while the name sheet is open and goes on once the
    // coach has answered.
    Q_INVOKABLE void OnRenameClick();
    Q_INVOKABLE void OnUpgradeClick();
    Q_INVOKABLE void OnReportClick() { NavigateToScreen("Stadium/StadiumReport"); }
    Q_INVOKABLE void OnAddShopClick();
    Q_INVOKABLE void OnAddDecorationClick();
    // Buys at once without asking; if the engine refuses, nothing is recorded or refreshed.
    Q_INVOKABLE void OnUnlockShopSpotClick();
    Q_INVOKABLE void OnFoodClick() { NavigateToScreen("Stadium/StadiumFood"); }
    Q_INVOKABLE void OnAddEventClick();
    Q_INVOKABLE void OnKitchenClick() { NavigateToScreen("Stadium/StadiumKitchen"); }
    Q_INVOKABLE void OnSouvenirsClick() { NavigateToScreen("Stadium/StadiumSouvenirs"); }
    Q_INVOKABLE void OnMuseumClick() { NavigateToScreen("Stadium/StadiumMuseum"); }

    // The sheet belongs to the screen, and QML gets only a pointer to open and answer the same one
    // that OnRenameClick waits for.
    StadiumNameSheet* GetNameSheet() { return &nameSheet; }

private:
    void UpdateUi() override;
    void ShowLastGame();
    void ShowWhatStands();
    void ShowWhatWaits();                                   // in kitchen, museum and among the monuments, where the sport has them
    bool IsBusy();                                          // and says with what

    // Empty is a meaningful value for several of these: no bonus, nothing being built, no spot for
    // sale, or a feature this sport does not have.
    QString name, picture, seats, bonus, lastGame, lastCrowd, lastMoney, building, shops, decorations, menu, kitchen, monuments, museum, event, spotPrice, upgradeText;
    // One more than the highest size, since sizes start at zero. It never changes, which is why
    // its property is constant.
    int level = 1, levels = Stadium::MAX_SIZE + 1;
    // Computed on refresh and not when read, so any change of money, shops or events must be
    // followed by UpdateUi.
    bool canAddEvent = false, canPaySpot = false, canGrow = false, canPayUpgrade = false;
    double upgradeShare = 0;
    // Held by value, so it comes and goes with the screen.
    StadiumNameSheet nameSheet{this};
};

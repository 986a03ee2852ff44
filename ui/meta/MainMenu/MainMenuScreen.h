/*
 * Holds the state of the main menu and the clicks that lead out of it. The fields about the last
 * game have a meaning only while canContinue is true, as they aren't filled otherwise. Simple ways
 * out are written here, those that touch saves or settings in the .cpp.
 */
#pragma once
#include "AbstractScreen.h"
#include "GamePopup.h"

// The first screen: go on with the last game, start a new one, or choose among all.
class MainMenuScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool canContinue MEMBER canContinue NOTIFY Changed)
    Q_PROPERTY(QString lastTeam MEMBER lastTeam NOTIFY Changed)
    Q_PROPERTY(QString lastCrest MEMBER lastCrest NOTIFY Changed)
    Q_PROPERTY(QString lastDay MEMBER lastDay NOTIFY Changed)
    Q_PROPERTY(QString stadium MEMBER stadium NOTIFY Changed)
    Q_PROPERTY(bool hasSound MEMBER hasSound NOTIFY Changed)
    Q_PROPERTY(QString termsProblem MEMBER termsProblem NOTIFY Changed)
    Q_PROPERTY(GamePopup* privacyPopup READ GetPrivacyPopup CONSTANT)
public:
    GamePopup* GetPrivacyPopup() { return &privacyPopup; }

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::MAIN; }
    void Finish(bool) override {}               // nothing lies below it

    Q_INVOKABLE void OnContinueClick();
    Q_INVOKABLE void OnNewGameClick();
    Q_INVOKABLE void OnLoadGameClick() { NavigateToScreen("MainMenu/LoadGames"); }
    Q_INVOKABLE void OnTermsClick() { GoToAboutPage("terms"); }
    Q_INVOKABLE void OnPrivacyPolicyClick() { GoToAboutPage("privacy"); }
    // Called with the state of the checkbox; unticked, it sets termsProblem and leaves the popup
    // open.
    Q_INVOKABLE void OnValidateTermsClick(bool isTicked);
    Q_INVOKABLE void OnSoundClick();

private:
    bool canContinue = false, hasSound = true;
    // lastGameId is no property: QML shows the game, but OnContinueClick alone needs its id.
    QString lastGameId, lastTeam, lastCrest, lastDay, stadium, termsProblem;
    GamePopup privacyPopup{this};
};

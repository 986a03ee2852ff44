#pragma once
#include "FxManager.h"
#include "QuindrelComponent.h"

#include <optional>

class QQuickItem;
class RowsModel;
class ScreenManager;
class SportsPlayer;
class SportsTeam;

// A page of the game. Its template creates it and shows what it knows.
class AbstractScreen : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Screens derive from it")
    Q_PROPERTY(QString ball READ GetBall NOTIFY Changed)
    Q_PROPERTY(QString openRow READ GetOpenRow NOTIFY Changed)
    Q_PROPERTY(bool doRowsOpen READ DoRowsOpen NOTIFY Changed)
public:
    // Called before the template shows anything, and again (fromBack) when the screen above has closed.
    virtual void OnNavigateTo(INavigationArgs args, bool fromBack) = 0;
    virtual void OnNavigateFrom() {}                  // when it is covered or closed, if it was in sight
    virtual QString GetScreenNameForAnalytics() const { return {}; }
    virtual std::optional<FxManager::AvailableMusics> GetMusic() const { return {}; }      // without one of its own that of the screen below goes on
    virtual bool HasWayBack() const { return false; } // of its own, with no screen below it

    // A list names its rows and the screen they lead to. Where there is room for both, that stands beside the list.
    struct Choice {
        const RowsModel* Rows = nullptr;
        QString Screen;
    };
    virtual Choice GetChoice() const { return {}; }
    bool DoRowsOpen() const { return !GetChoice().Screen.isEmpty(); }       // else pressing one does something else, such as choosing a player
    bool HasRowsToOpen() const;
    virtual void OnRowClick(const QString& /*id*/) {}
    Q_INVOKABLE void OpenRow(const QString& id);
    QString FindNextRow() const;    // the first at first; later the one that is open, or took its place
    QString GetOpenRow() const { return openRow; }

    void NavigateToScreen(const QString& name, const INavigationArgs& args = {});
    void SeePlayerDetails(const SportsTeam* team, const SportsPlayer* player, bool isFreeAgent);
    void DisplayTavrelArticle(const QString& articleId);
    void GoToHelpPage(int id);
    void GoToAboutPage(const QString& page);    // "terms", "privacy", "licences"
    Q_INVOKABLE virtual void Finish(bool shouldEnablePreviousScreen = true);

    static void SetDefaultAvatarToPlayer(const SportsPlayer& player, bool isFemale, bool shouldSave);

    static QString GetBall();       // the icon of the sport that is played

    ::ScreenManager* ScreenManager = nullptr;
    QQuickItem* View = nullptr;
    bool IsOfRow = false;           // opened from a list, beside which it may stand
    bool IsChosen = true;           // false while it only fills the place beside its list

private:
    QString openRow;
    int openIndex = 0;
};

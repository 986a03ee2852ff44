#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "HockeyLines.h"
#include "TutorialView.h"

// The coach's four lines, three pairs and goalkeepers, or another club's.
class HockeyLineupScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(bool isPlayerTeam MEMBER isPlayerTeam NOTIFY Changed)
    Q_PROPERTY(QString verdict MEMBER verdict NOTIFY Changed)
    Q_PROPERTY(HockeyLines* lines READ GetLines CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LINEUP"; }

    Q_INVOKABLE void OnSortLinesClick();
    Q_INVOKABLE void OnSquadClick();
    Q_INVOKABLE void OnPlayerDetailsClick();

    HockeyLines* GetLines() { return &lines; }
    TutorialView* GetTutorial() { return &tutorial; }

private:
    void UpdateUi();
    QString FindWeakestUnit() const;

    std::shared_ptr<HockeyTeam> team;
    QString title, verdict;
    ClubView club;
    bool isPlayerTeam = false;
    HockeyLines lines{this};
    TutorialView tutorial{this, {4, 8, 9}};
};

#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"

class MyFranchisePlayer;
class SportsPlayer;
struct MyPlayerMetadata;

// A screen of the single player's career, about the player whom the user is. Without one it closes.
class AbstractMyFranchisePlayerScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString points MEMBER points NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

protected:
    virtual void OnPlayerFound() {}
    virtual void UpdateUi() = 0;
    void Refresh(); // on each arrival, and after each change
    static const MyPlayerMetadata& GetMetadata();
    bool IsPitcher() const;
    QString WordsOf(const char* text) const;

    std::shared_ptr<MyFranchisePlayer> franchisePlayer;
    std::shared_ptr<SportsPlayer> selectedPlayer;

private:
    ClubView club;
    QString points;
};

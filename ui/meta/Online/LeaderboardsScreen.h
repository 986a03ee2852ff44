/*
 * Declares the leaderboard screen and its row. The state tells QML which of four views to show,
 * while ranking holds the rows of the selected tab and pages holds what has been loaded so far.
 */
#pragma once
#include "AbstractSoccerScreen.h"
#include "MpRewards.h"
#include "Rows.h"

#include <map>

// A season, or a match, among those of other coaches.
struct LeaderboardRow {
    Q_GADGET
    QML_VALUE_TYPE(leaderboardRow)
    Q_PROPERTY(int place MEMBER place)
    Q_PROPERTY(QString club MEMBER club)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(int value MEMBER value)
    Q_PROPERTY(bool isUser MEMBER isUser)
    Q_PROPERTY(bool hasReward MEMBER hasReward)
public:
    // Counted from 1, as it is read by people.
    int place = 0;
    QString club, crest;
    int value = 0;
    // Marks the row whose display name is the user's gamer tag, and the rows high enough for a
    // prize.
    bool isUser = false, hasReward = false;
    bool operator==(const LeaderboardRow&) const = default;
};

// How the user's seasons and goals compare with other coaches', once he wants to know, and the prizes he has won there.
class LeaderboardsScreen : public AbstractSoccerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(LeaderboardsScreen::State state MEMBER state NOTIFY Changed)
    Q_PROPERTY(int selectedTabIndex MEMBER SelectedTabIndex NOTIFY Changed)
    Q_PROPERTY(RowsModel* ranking READ GetRanking CONSTANT)
    Q_PROPERTY(MpRewards* rewards READ GetRewards CONSTANT)
public:
    // Agreement lasts until the user accepts; Loading then ends in Shown or Failed, and choosing a
    // tab without a page starts it again.
    enum State : int { Agreement, Loading, Shown, Failed };
    Q_ENUM(State)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LEADERBOARDS"; }

    Q_INVOKABLE void OnAcceptClick();
    // Also the way to try again after a failure, since a failed tab has no page.
    Q_INVOKABLE void UpdateTabIndex(int index);
    Q_INVOKABLE void OnLeaderboardClick() { ToastWithTranslation("leaderboards_reward_hint"); }

    RowsModel* GetRanking() { return &ranking; }
    MpRewards* GetRewards() { return &rewards; }

private:
    using Page = std::vector<PlayerLeaderboardEntry>;

    Background LoadPage(int index);
    void ShowPage(const Page& page);

    State state = Agreement;
    int SelectedTabIndex = 0;
    // By tab index; an entry exists only for a tab whose page has arrived.
    std::map<int, Page> pages;
    Rows<LeaderboardRow> ranking;
    MpRewards rewards{this};
    bool hasMadeFirstLoading = false;
};

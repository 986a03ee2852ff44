/*
 * Declares the page of the current sponsor and the row type for its rewards. UpdateUi fills a
 * model of such rows, and the sponsor and the years are announced by Changed.
 */
#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "Rows.h"
#include "SponsorRow.h"

// An unlocked row holds the points in detail and a number such as 3× in count. A locked one holds
// the level it needs in detail, and its count stays empty.
struct RewardRow {
    Q_GADGET
    QML_VALUE_TYPE(rewardRow)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString count MEMBER count)
    Q_PROPERTY(bool isUnlocked MEMBER isUnlocked)
public:
    QString text, detail, count; // count: how often it was paid
    bool isUnlocked = false;
    bool operator==(const RewardRow&) const = default;
};

// What his sponsor pays for: one thing more with every year together.
class MyPlayerSponsorDetailsScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SponsorRow sponsor MEMBER sponsor NOTIFY Changed)
    Q_PROPERTY(QString years MEMBER years NOTIFY Changed)
    Q_PROPERTY(RowsModel* rewards READ GetRewards CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_SPONSOR_DETAILS"; }
    Q_INVOKABLE void OnChangeSponsorClick();

    RowsModel* GetRewards() { return &rewards; }

private:
    void UpdateUi() override;

    SponsorRow sponsor;
    QString years;
    Rows<RewardRow> rewards;
};

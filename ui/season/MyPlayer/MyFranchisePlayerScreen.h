/*
 * Offers QML the player's ratings, figures, approvals and links as ready-made texts, and takes the
 * clicks on them. UpdateUi fills the page, while the members of the upgrade dialog are worked out
 * when a skill or a quantity is clicked. The rows and popups belong to the screen and are reached
 * through pointers that stay the same; the other members reach QML by Changed.
 */
#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "BadgeRow.h"
#include "ConfirmPopup.h"
#include "Rows.h"

// The row's place in the list is the skill's number, which OnUpgradeStatClick expects as its
// index.
struct LessonRow {
    Q_GADGET
    QML_VALUE_TYPE(lessonRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(QString bonus MEMBER bonus)
    Q_PROPERTY(QString price MEMBER price)
    Q_PROPERTY(bool isAffordable MEMBER isAffordable)
public:
    QString name, bonus, price; // bonus: of his boots; no price: nothing left to learn
    int rating = 0;
    // Worked out for a single lesson; a dearer choice of five or ten is checked again in the
    // dialog.
    bool isAffordable = false;
    bool operator==(const LessonRow&) const = default;
};

// What one party thinks of him; the rows are made anew at each update, in the order coach, fans,
// teammates.
struct ApprovalRow {
    Q_GADGET
    QML_VALUE_TYPE(approvalRow)
    Q_PROPERTY(QString who MEMBER who)
    Q_PROPERTY(QString hint MEMBER hint)
    Q_PROPERTY(int score MEMBER score)
public:
    QString who, hint;
    int score = 0; // 0: too early to tell
    bool operator==(const ApprovalRow&) const = default;
};

// The home of the single player's career: what he can, what he has earned and what others make of him.
class MyFranchisePlayerScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString nickname MEMBER nickname NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(QString position MEMBER position NOTIFY Changed)
    Q_PROPERTY(QString careerScore MEMBER careerScore NOTIFY Changed)
    Q_PROPERTY(QString ageNotice MEMBER ageNotice NOTIFY Changed)
    Q_PROPERTY(QString injury MEMBER injury NOTIFY Changed)
    Q_PROPERTY(int rating MEMBER rating NOTIFY Changed)
    Q_PROPERTY(RowsModel* skills READ GetSkills CONSTANT)
    Q_PROPERTY(RowsModel* approvals READ GetApprovals CONSTANT)
    Q_PROPERTY(QStringList figureNames MEMBER figureNames NOTIFY Changed)
    Q_PROPERTY(QStringList figures MEMBER figures NOTIFY Changed)
    Q_PROPERTY(QString lastGame MEMBER lastGame NOTIFY Changed)
    Q_PROPERTY(QString itemName MEMBER itemName NOTIFY Changed)
    Q_PROPERTY(QString itemHint MEMBER itemHint NOTIFY Changed)
    Q_PROPERTY(QString itemPicture MEMBER itemPicture NOTIFY Changed)
    Q_PROPERTY(QString sponsorName MEMBER sponsorName NOTIFY Changed)
    Q_PROPERTY(QString sponsorHint MEMBER sponsorHint NOTIFY Changed)
    Q_PROPERTY(QString sponsorIcon MEMBER sponsorIcon NOTIFY Changed)
    Q_PROPERTY(BadgeRow badge MEMBER badge NOTIFY Changed)
    Q_PROPERTY(QString friends MEMBER friends NOTIFY Changed)
    Q_PROPERTY(bool hasNewMessages MEMBER hasNewMessages NOTIFY Changed)
    Q_PROPERTY(QString legendHint MEMBER legendHint NOTIFY Changed)
    Q_PROPERTY(QString detailsHint MEMBER detailsHint NOTIFY Changed)
    Q_PROPERTY(QString upgradeTitle MEMBER upgradeTitle NOTIFY Changed)
    Q_PROPERTY(QString upgradeHint MEMBER upgradeHint NOTIFY Changed)
    Q_PROPERTY(int upgradeChoice MEMBER upgradeChoice NOTIFY Changed)
    Q_PROPERTY(bool canUpgrade MEMBER canUpgrade NOTIFY Changed)
    Q_PROPERTY(GamePopup* upgradeDialog READ GetUpgradeDialog CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER"; }

    Q_INVOKABLE void OnUpgradeStatClick(int index);
    // Takes the place in the list of quantities, 0 to 2, not the number of lessons.
    Q_INVOKABLE void OnUpgradeChangeQuantityClick(int choice);
    // Buys what the two methods above have chosen, so one of his skills must have been clicked
    // before.
    Q_INVOKABLE void OnUpgradeValidateClick();
    Q_INVOKABLE void OnItemsClick();
    Q_INVOKABLE void OnSponsorClick();
    Q_INVOKABLE void OnBadgesClick() { NavigateToScreen("MyPlayer/MyPlayerBadges"); }
    Q_INVOKABLE void OnFriendsClick() { NavigateToScreen("MyPlayer/MyPlayerFriends"); }
    Q_INVOKABLE void OnSeePlayerDetailsClick();
    Q_INVOKABLE void OnHelpClick();
    // Waits for the popup, so it returns to QML before anything is decided.
    Q_INVOKABLE void OnAskForTradeClick();
    Q_INVOKABLE void OnBuyLegendFranchisePointsClick();

    RowsModel* GetSkills() { return &skills; }
    RowsModel* GetApprovals() { return &approvals; }
    GamePopup* GetUpgradeDialog() { return &upgradeDialog; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    void UpdateUi() override;
    void UpdateFigures();
    void UpdateDoors();
    // Needs selectedUpgradeIndex and upgradeChoice to be set, and leaves it to the caller to emit
    // Changed.
    void UpdateUpgradePriceUi();
    // At most what is missing to 99, so it can be less than the quantity chosen.
    int GetUpgradeQuantity() const;
    QString FindTradeProblem() const; // the key of what is in the way
    QString GetCoachsAnswer() const;

    QString name, nickname, portrait, position, careerScore, ageNotice, injury, lastGame, itemName, itemHint, itemPicture, sponsorName, sponsorHint, sponsorIcon,
        friends, legendHint, detailsHint, upgradeTitle, upgradeHint;
    QStringList figureNames, figures;
    // Where no last unlocked badge is found it holds a heading and a hint instead.
    BadgeRow badge;
    // upgradeChoice is an index, 0 for a single lesson. Both choices outlive the dialog, and
    // opening it again sets them anew.
    int rating = 0, selectedUpgradeIndex = 0, upgradeChoice = 0;
    bool hasNewMessages = false, canUpgrade = false;
    Rows<LessonRow> skills;
    Rows<ApprovalRow> approvals;
    GamePopup upgradeDialog{this};
    ConfirmPopup confirm{this};
};

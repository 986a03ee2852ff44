/*
 * Describes the clubhouse to QML: a row value for each door, and the screen that owns the rows,
 * the popups and the bottom bar. The page reads the cells and hands back the index of the clicked
 * one.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "BottomView.h"
#include "ClubView.h"
#include "DailyBonusView.h"
#include "MessagePopup.h"
#include "Rows.h"
#include "TutorialView.h"

struct ClubhouseRow {
    Q_GADGET
    QML_VALUE_TYPE(clubhouseRow)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString screen MEMBER screen)
    Q_PROPERTY(QString whyShut MEMBER whyShut)
public:
    // An empty whyShut marks an open door, and OnCellClick relies on that. The screen is empty for
    // an entry that has none.
    QString label, icon, screen, whyShut;
    bool operator==(const ClubhouseRow&) const = default;
};

// Where the club is run: a door for each of its offices.
class ClubhouseScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(RowsModel* cells READ GetCells CONSTANT)
    Q_PROPERTY(DailyBonusView* dailyBonus READ GetDailyBonus CONSTANT)
    Q_PROPERTY(MessagePopup* notice READ GetNotice CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MANAGE_TEAM"; }

    Q_INVOKABLE void OnCellClick(int index);
    // Public because the rivalry entry calls it from a table outside the class.
    void OnRivalryClick();

    RowsModel* GetCells() { return &cells; }
    DailyBonusView* GetDailyBonus() { return &dailyBonus; }
    MessagePopup* GetNotice() { return &notice; }
    TutorialView* GetTutorial() { return &tutorial; }
    BottomView* GetBottomView() { return &bottomView; }

private:
    ClubView club;
    QString background;
    Rows<ClubhouseRow> cells;
    // The views below are members handed out by address, so their properties can be CONSTANT: the
    // pointers stay the same while the screen lives.
    DailyBonusView dailyBonus{this};
    MessagePopup notice{this};
    TutorialView tutorial{this, {}};
    BottomView bottomView{this};
};

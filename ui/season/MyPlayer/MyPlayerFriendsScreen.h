/*
 * Declares the friends page: a list, and a popup with the messages of one friend. OnFriendClick
 * fills selectedName and messages before it shows the popup, and both keep their values until the
 * next click.
 */
#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "FriendRow.h"
#include "GamePopup.h"
#include "Rows.h"

// His friends, and the rival, with all they have written.
class MyPlayerFriendsScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* friends READ GetFriends CONSTANT)
    Q_PROPERTY(QString selectedName MEMBER selectedName NOTIFY Changed)
    Q_PROPERTY(QStringList messages MEMBER messages NOTIFY Changed)
    Q_PROPERTY(GamePopup* details READ GetDetails CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_FRIENDS"; }
    Q_INVOKABLE void OnFriendClick(const QString& id);

    RowsModel* GetFriends() { return &friends; }
    GamePopup* GetDetails() { return &details; }

private:
    void OnPlayerFound() override;
    void UpdateUi() override;

    Rows<FriendRow> friends;
    QString selectedName;
    QStringList messages; // the newest first
    // A member, so that it lives as long as the screen; QML gets its address through GetDetails.
    GamePopup details{this};
};

/*
 * Keeps the friends twice: as they came from the service, for requests, and as rows, for the view.
 * A click on a friend challenges him at once, while the menu offers the other actions through a
 * picker.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "GenericStringPickerPopup.h"
#include "MpProfilePopup.h"
#include "PlayfabService.h"
#include "Rows.h"

// The user's friends. Whom he picks is played by the screen below.
class MpFriendsScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* friends READ GetFriends CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(MpProfilePopup* profilePopup READ GetProfilePopup CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_FRIENDS"; }

    Q_INVOKABLE void OnAddClick(const QString& gamerTag);
    Q_INVOKABLE void OnFriendClick(int row) { PlayGame(GetFriendDisplayLabel(listFriends[std::size_t(row)])); }
    Q_INVOKABLE void OnMenuClick(int row);

    RowsModel* GetFriends() { return &friends; }
    GenericStringPickerPopup* GetPicker() { return &picker; }
    MpProfilePopup* GetProfilePopup() { return &profilePopup; }

private:
    static QString GetFriendDisplayLabel(const FriendInfo& friendInfo);
    // Also serves as the plain load of the list when the tag is empty.
    Background AddFriend(QString gamerTag);
    QCoro::Task<> LoadFriends();
    // The friend is passed by value, so the coroutine keeps its own copy while LoadFriends
    // replaces the list.
    QCoro::Task<> RemoveFriend(FriendInfo friendInfo);
    QCoro::Task<> ShowProfile(FriendInfo friendInfo);
    void ShowFriends();
    void PlayGame(const QString& gamerTag);

    // Row n here and row n in friends are the same person, so after a change to this list
    // ShowFriends has to run.
    std::vector<FriendInfo> listFriends;
    Rows<MpCoach> friends;
    GenericStringPickerPopup picker{this};
    MpProfilePopup profilePopup{this};
};

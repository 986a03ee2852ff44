pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: Texts.Get("mp_friends")
    scrolls: false

    MpFriendsScreen { id: screen }

    Card {
        RowLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Field {
                id: tag

                objectName: "FriendTag"
                Layout.fillWidth: true
                name: Texts.Get("mp_friend_tag")
                placeholder: "A1B2C3D"
                input.maximumLength: 7
                input.onAccepted: screen.OnAddClick(tag.text)
            }

            AppButton {
                objectName: "AddButton"
                Layout.alignment: Qt.AlignBottom
                Layout.minimumHeight: 52
                text: Texts.Get("mp_friends_add")
                onClicked: screen.OnAddClick(tag.text)
            }
        }
    }

    ListCard {
        listName: "Friends"
        model: screen.friends
        delegate: FriendCell {
            required property int index

            width: ListView.view?.width ?? 0
            onClicked: screen.OnFriendClick(index)
            onMenuClicked: screen.OnMenuClick(index)
        }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "people"
            title: screen.loadingText || Texts.Get("mp_friends_none")
            message: screen.loadingText === "" ? Texts.Get("mp_friends_none_hint") : ""
        }
    }

    StringPickerView { picker: screen.picker }
    MpProfileView { profile: screen.profilePopup }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: Texts.Get("my_player_friends")
    scrolls: false

    MyPlayerFriendsScreen { id: screen }

    ListCard {
        listName: "Friends"
        model: screen.friends
        delegate: ListCell {
            id: cell

            required property friendRow row

            width: ListView.view?.width ?? 0
            text: row.name
            textFont: row.isRead ? Theme.body : Theme.heading
            detail: row.subtitle
            chevron: true
            leading: Portrait { size: 40; source: cell.row.portrait }
            trailing: Rectangle { objectName: "Unread"; visible: !cell.row.isRead; width: 8; height: 8; radius: 4; color: Theme.bad }
            onClicked: screen.OnFriendClick(row.id)
        }
        empty: EmptyState { iconName: "people"; title: Texts.Get("my_player_friends_none"); message: Texts.Get("my_player_friends_none_hint") }
    }

    SheetView {
        popup: screen.details
        title: screen.selectedName

        ColumnLayout {
            spacing: Theme.s3

            Repeater {
                model: screen.messages

                Rectangle {
                    id: message

                    required property string modelData

                    Layout.fillWidth: true
                    Layout.leftMargin: Theme.s4
                    Layout.rightMargin: Theme.s4
                    implicitHeight: text.implicitHeight + 2 * Theme.s3
                    radius: Theme.radiusCard - Theme.s1
                    color: Theme.sunken

                    AppText {
                        id: text

                        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; margins: Theme.s4 }
                        text: message.modelData
                        lineHeight: 1.25
                        wrapMode: Text.Wrap
                    }
                }
            }

            AppText {
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                visible: screen.messages.length === 0
                text: Texts.Get("my_player_friends_silent")
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }

            Item { implicitHeight: Theme.s2 }
        }
    }
}

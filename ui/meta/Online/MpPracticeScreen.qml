pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: Texts.Get("mp_friendly")

    MpPracticeScreen { id: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Field {
                id: tag

                objectName: "GamerTag"
                name: Texts.Get("mp_friend_tag")
                placeholder: "A1B2C3D"
                problem: screen.tagProblem
                input.maximumLength: 7
                input.onAccepted: screen.OnValidateFriendlyGameClick(tag.text)
            }

            AppButton {
                objectName: "ValidateButton"
                Layout.fillWidth: true
                kind: AppButton.Next
                text: Texts.Get("mp_friend_play")
                onClicked: screen.OnValidateFriendlyGameClick(tag.text)
            }
        }
    }

    SectionTitle { visible: friends.count > 0; text: Texts.Get("mp_friends_recent") }

    Card {
        visible: friends.count > 0
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                id: friends

                model: screen.friends

                FriendCell {
                    required property int index

                    objectName: "Friend" + index
                    onClicked: screen.PlayGame(row.tag)
                    onMenuClicked: screen.OnMenuClick(row.tag)
                }
            }
        }
    }

    SectionTitle { text: Texts.Get("mp_practice_title") }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: Texts.GetAll("mp_practice_levels")

                ListCell {
                    required property int index
                    required property string modelData

                    objectName: "Practice" + index
                    text: modelData
                    detail: Texts.GetAll("mp_practice_hints")[index]
                    chevron: true
                    onClicked: screen.OnPlayPracticeGameClick(index)
                }
            }
        }
    }

    StringPickerView { picker: screen.picker }
}

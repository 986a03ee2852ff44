pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// Somebody who works for the club: what he has done, his story, and what he could learn.
ScreenPage {
    id: page

    required property AbstractStaffScreen staff
    readonly property staffView person: staff.person

    screen: staff
    title: person.title
    hasBand: true
    clubColor: person.color
    picture: person.background
    actions: IconButton {
        objectName: "EditStaffButton"
        iconName: "edit"
        text: Texts.Get("staff_edit")
        tone: page.tone
        onClicked: page.staff.OnEditClick()
    }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                spacing: Theme.s3

                Portrait { size: 64; source: page.person.portrait; shirt: page.person.color }

                ColumnLayout {
                    spacing: 2

                    AppText { Layout.fillWidth: true; text: page.person.job; font: Theme.heading; wrapMode: Text.Wrap }
                    AppText { Layout.fillWidth: true; text: page.person.age; font: Theme.label; color: Theme.inkSoft }
                }
            }

            RowLayout {
                Repeater {
                    model: page.person.figureNames

                    Stat {
                        required property int index
                        required property string modelData

                        name: modelData
                        value: page.person.figures[index]
                    }
                }

                Stat { name: Texts.Get("staff_level"); value: page.person.level; Stars { level: page.person.level } }
            }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: page.person.bio; lineHeight: 1.2; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; visible: text !== ""; text: page.person.skills; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }

            Meter { visible: page.person.nextLevel !== ""; Layout.fillWidth: true; to: 1; value: page.person.progress }
            AppText { visible: text !== ""; Layout.fillWidth: true; text: page.person.nextLevel; font: Theme.label; wrapMode: Text.Wrap }

            AppButton {
                objectName: "TrainStaffButton"
                visible: page.person.canLevelUp
                Layout.fillWidth: true
                text: Texts.Get("staff_level_up")
                onClicked: page.staff.OnTrainingClick()
            }
        }
    }

    Flow {
        visible: page.person.titles.length > 0
        Layout.fillWidth: true
        spacing: Theme.s2

        Repeater {
            model: page.person.titles

            Tag {
                required property string modelData

                iconName: "emoji_events"
                text: modelData
                fill: Theme.card
            }
        }
    }

    SheetView {
        popup: page.staff.editDialog
        title: page.person.title

        ColumnLayout {
            spacing: Theme.s4

            component StoryField: Field { Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4 }

            StoryField {
                objectName: "StaffName"
                name: Texts.Get("player_rename_name")
                text: page.staff.editedName
                problem: page.staff.nameProblem
                onEdited: page.staff.editedName = text
            }

            StoryField {
                objectName: "StaffNickname"
                visible: page.staff.hasNickname
                name: Texts.Get("player_rename_nickname")
                text: page.staff.editedNickname
                onEdited: page.staff.editedNickname = text
            }

            StoryField {
                objectName: "StaffBio"
                name: Texts.Get("staff_bio")
                text: page.staff.editedBio
                onEdited: page.staff.editedBio = text
            }

            AppButton {
                objectName: "ValidateStaffButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: 0
                text: Texts.Get("player_rename_save")
                onClicked: page.staff.OnValidateEditClick()
            }
        }
    }

    ConfirmPopupView { confirm: page.staff.confirm; danger: false }
}

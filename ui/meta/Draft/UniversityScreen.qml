pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

ScreenPage {
    id: page

    screen: screen
    title: screen.name
    hasBand: true
    clubColor: screen.color
    actions: IconButton {
        objectName: "EditButton"
        visible: screen.canEdit
        iconName: "edit"
        text: Texts.Get("university_edit")
        tone: page.tone
        onClicked: screen.OnEditClick()
    }

    UniversityScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            AppText { Layout.fillWidth: true; text: "“" + screen.motto + "”"; font: Theme.heading; wrapMode: Text.Wrap }

            RowLayout {
                Stat { name: Texts.Get("university_ranking"); value: screen.ranking }
                Stat { name: Texts.Get("university_champion_titles"); value: screen.titles }
                Stat { name: Texts.Get("university_drafted"); value: screen.drafted }
            }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                IconDisc { name: screen.friendship > 0 ? "favorite" : "person"; tone: screen.color }

                ColumnLayout {
                    spacing: 2

                    AppText { objectName: "Coach"; Layout.fillWidth: true; text: screen.coach; font: Theme.heading }
                    AppText { Layout.fillWidth: true; text: screen.coachYears; font: Theme.label; color: Theme.inkSoft }
                }
            }

            RowLayout {
                spacing: Theme.s3

                AppText { objectName: "CoachStatus"; Layout.fillWidth: true; text: screen.coachStatus; font: Theme.labelStrong }
                Stars { level: screen.friendship }
            }

            AppText { Layout.fillWidth: true; text: Texts.Get("university_specialties"); font: Theme.label; color: Theme.inkSoft }

            Flow {
                Layout.fillWidth: true
                spacing: Theme.s2

                Repeater {
                    model: screen.specialties

                    Tag {
                        required property string modelData
                        readonly property bool isSecret: modelData === ""

                        iconName: isSecret ? "lock_outline" : "check"
                        text: isSecret ? Texts.Get("university_specialty_secret") : modelData
                        tone: isSecret ? Theme.inkSoft : Theme.ink
                    }
                }
            }

            AppButton {
                objectName: "FriendshipButton"
                Layout.fillWidth: true
                text: Texts.Get("university_improve_friendship")
                onClicked: screen.OnImproveFriendshipClick()
            }
        }
    }

    Card {
        AppText { anchors.fill: parent; text: screen.description; lineHeight: 1.2; wrapMode: Text.Wrap }
    }

    SheetView {
        popup: screen.friendshipDialog
        title: Texts.Get("university_improve_friendship")

        ColumnLayout {
            spacing: Theme.s4

            AppText {
                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                text: screen.friendshipHint
                lineHeight: 1.2
                wrapMode: Text.Wrap
            }

            AppButton {
                objectName: "ValidateFriendshipButton"
                enabled: screen.canPay
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: 0
                text: Texts.Get(screen.canPay ? "university_call" : "university_too_few_points")
                onClicked: screen.OnValidateFriendshipClick()
            }
        }
    }

    SheetView {
        popup: screen.editDialog
        title: screen.name

        ColumnLayout {
            spacing: Theme.s4

            component TextField: Field { Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4 }

            TextField { objectName: "UniversityName"; name: Texts.Get("player_rename_name"); text: screen.editedName; onEdited: screen.editedName = text }
            TextField { objectName: "UniversityMotto"; name: Texts.Get("university_motto"); text: screen.editedMotto; onEdited: screen.editedMotto = text }
            TextField {
                objectName: "UniversityDescription"
                name: Texts.Get("university_description")
                text: screen.editedDescription
                onEdited: screen.editedDescription = text
            }

            AppButton {
                objectName: "ValidateEditionButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: 0
                text: Texts.Get("player_rename_save")
                onClicked: screen.OnValidateEditionClick()
            }
        }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Draft

// What the year's points go into, and what that will bring.
Card {
    id: card

    required property MyUniversityDesk desk
    readonly property bool isDeciding: desk.task === MyUniversityDesk.Budget

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s4

        Notice { text: card.desk.tooLate }

        Repeater {
            model: card.desk.purposes

            ColumnLayout {
                id: purpose

                required property int index
                required property myUniversityRow row

                objectName: "Purpose" + index
                spacing: card.isDeciding ? 0 : Theme.s1

                RowLayout {
                    spacing: Theme.s3

                    Icon { size: 20; name: purpose.row.icon; color: Theme.inkSoft }
                    AppText { Layout.fillWidth: true; text: purpose.row.name; font: Theme.heading }
                    AppText { visible: !card.isDeciding; text: purpose.row.value; font: Theme.title }

                    Stepper {
                        visible: card.isDeciding
                        Layout.fillWidth: false
                        Layout.preferredWidth: Theme.scaled(140)
                        value: purpose.row.value
                        canLess: purpose.row.value > 0
                        canMore: purpose.row.canChoose
                        onLess: card.desk.OnStepClick(purpose.index, -1)
                        onMore: card.desk.OnStepClick(purpose.index, 1)
                    }
                }

                AppText { Layout.fillWidth: true; Layout.leftMargin: 20 + Theme.s3; text: purpose.row.detail; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }
        }
    }
}

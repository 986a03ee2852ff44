pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Scouting

SheetView {
    id: view

    required property ScoutingTakeDecisionDialog dialog

    popup: dialog
    title: dialog.scoutName

    ColumnLayout {
        spacing: 0

        RowLayout {
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            Layout.bottomMargin: Theme.s3
            spacing: Theme.s3

            Portrait { size: 64; source: view.dialog.portrait }

            ColumnLayout {
                spacing: 2

                AppText { Layout.fillWidth: true; text: view.dialog.prospectName; font: Theme.title }
                AppText { Layout.fillWidth: true; text: view.dialog.prospectDetails; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            }

            RatingBadge { objectName: "ProspectRating"; size: RatingBadge.Large; isScouted: true; value: view.dialog.rating }
        }

        Repeater {
            model: view.dialog.choices

            ListCell {
                id: choice

                required property int index
                required property string modelData

                objectName: "DecisionButton" + index
                text: modelData
                detail: view.dialog.hints[index]
                leading: IconDisc { name: ["visibility", "search", "travel_explore"][choice.index] }
                onClicked: view.dialog.OnTakeDecisionClick(index)
            }
        }

        AppText {
            Layout.margins: Theme.s4
            Layout.fillWidth: true
            visible: text !== ""
            text: view.dialog.late
            font: Theme.label
            color: Theme.inkSoft
            wrapMode: Text.Wrap
        }
    }
}

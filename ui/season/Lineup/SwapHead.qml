import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

// Above those beside the line-up: for whom one of them may come in, and that man's page; or all are sorted at once.
RowLayout {
    id: head

    property string title
    property bool hasSelected
    property bool canSort
    signal detailsClicked
    signal sortClicked

    Layout.leftMargin: Theme.s4
    Layout.rightMargin: Theme.s2
    Layout.minimumHeight: Theme.touch

    AppText { Layout.fillWidth: true; text: head.title; font: Theme.labelStrong }

    AppButton {
        objectName: "DetailsButton"
        visible: head.hasSelected
        opens: "Lineup/PlayerDetails"
        kind: AppButton.Plain
        text: Texts.Get("lineup_details")
        onClicked: head.detailsClicked()
    }

    AppButton {
        objectName: "SortButton"
        visible: head.canSort && !head.hasSelected
        kind: AppButton.Plain
        text: Texts.Get("lineup_sort")
        onClicked: head.sortClicked()
    }
}

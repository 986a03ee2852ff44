import QtQuick
import QtQuick.Layouts

// One card around a whole list. On a page that does not scroll it takes the rest of the height, if it needs it, and scrolls.
Item {
    id: place

    property alias model: list.model
    property alias delegate: list.delegate
    property alias list: list
    property alias listName: list.objectName
    signal rowReached // by keys

    // The user's: the list opens there, and keeps it in its middle until somebody scrolls
    property int ownRow: -1

    function showOwnRow() {
        if (ownRow >= 0 && !list.moving && !list.activeFocus)
            Qt.callLater(list.positionViewAtIndex, ownRow, ListView.Center); // qmllint disable
    }

    onOwnRowChanged: showOwnRow()

    // What the rows have in common, such as a filter: others are read from the first one on
    property string subject

    onSubjectChanged: Qt.callLater(list.positionViewAtBeginning) // qmllint disable

    // What stands above the rows and stays there, such as the names of columns
    property alias head: headSlot.data

    // Shown while there are no rows: what will be here, and how to get it
    property alias empty: emptySlot.data

    Layout.fillWidth: true
    Layout.fillHeight: true
    implicitHeight: card.implicitHeight
    height: 0 // until its page gives it one: not all rows are made

    Card {
        id: card

        width: parent.width
        height: Math.min(place.height, implicitHeight)
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ColumnLayout {
                id: headSlot

                visible: list.count > 0 && children.length > 0
            }

            ListView {
                id: list

                Layout.fillWidth: true
                Layout.fillHeight: true
                Layout.preferredHeight: contentHeight
                visible: count > 0
                clip: true
                reuseItems: true
                boundsBehavior: contentHeight > height ? Flickable.DragAndOvershootBounds : Flickable.StopAtBounds
                activeFocusOnTab: true
                highlightMoveDuration: 0
                Keys.forwardTo: [scrolling]
                onHeightChanged: place.showOwnRow()
                onContentHeightChanged: place.showOwnRow() // rows grow when their texts wrap

                Scrolling { id: scrolling; view: list; onRowReached: place.rowReached() }
            }

            ColumnLayout {
                id: emptySlot

                Layout.margins: Theme.s6
                visible: list.count === 0 && children.length > 0
            }
        }
    }
}

import QtQuick
import kit
import Quindrel

// A list that leads: in a wide window what its rows lead to stands beside it. The row that does so is marked, and keys choose, too.
ListCard {
    id: place

    required property AbstractScreen screen
    readonly property bool leads: screen.doRowsOpen && Theme.list(Window.width) > 0
    readonly property string openRow: screen.openRow

    function follow() {
        if (!resting.running)
            list.currentIndex = model.Find(screen.openRow);
    }

    list.highlightResizeDuration: 0
    list.highlight: leads ? mark : null
    onOpenRowChanged: follow()
    onRowReached: if (leads) resting.restart()

    Component {
        id: mark

        Item {
            z: 2 // also over who is marked for something else

            Rectangle {
                anchors { fill: parent; leftMargin: Theme.s2 - 2; rightMargin: Theme.s2 - 2 }
                radius: Theme.radiusControl
                color: Qt.alpha(Theme.ink, 0.08)
            }

            Rectangle {
                anchors.verticalCenter: parent.verticalCenter
                x: Theme.s2 - 2
                width: 4
                height: parent.height - 2 * Theme.s3
                radius: 2
                color: Theme.ink
            }
        }
    }

    Timer {
        id: resting

        interval: Theme.quick // a key that is held runs past the others
        onTriggered: {
            const row = place.list.currentIndex;
            if (row >= 0 && row < place.list.count) // it may be gone by now
                place.screen.OpenRow(place.model.IdAt(row));
        }
    }

    Connections {
        target: place.model
        function onDataChanged() { place.follow(); } // in another order
    }
}

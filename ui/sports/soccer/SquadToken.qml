import QtQuick
import kit
import Quindrel.soccer

// A player who can be dragged onto another one to take his place.
Item {
    id: place

    required property lineupToken row
    required property SoccerLineupScreen lineup
    required property Item zone // what he stands on: lifted above its neighbours while he is dragged
    property bool isInList: false
    signal clicked

    implicitWidth: token.implicitWidth
    implicitHeight: token.implicitHeight
    z: drag.active ? 1 : 0

    // The id of who is dragged travels as the drag's key.
    DropArea {
        id: target

        anchors.fill: parent
        onDropped: event => place.lineup.SwapPlayers(place.row.id, event.keys[0])
    }

    PlayerToken {
        id: token

        Drag.keys: [place.row.id]
        Drag.hotSpot: Qt.point(width / 2, height / 3)
        width: place.width
        text: place.row.name
        number: place.row.number
        rating: place.row.rating
        energy: place.row.energy
        note: place.row.note
        isMisplaced: place.row.isOutOfPlace
        shirt: place.lineup.club.color
        isCaptain: place.row.isCaptain
        isInjured: place.row.isInjured
        checked: place.row.isSelected || (target.containsDrag && !drag.active)
        onClicked: place.clicked()

        DragHandler {
            id: drag

            enabled: place.lineup.canSwap
            xAxis.enabled: !place.isInList || active // a list scrolls sideways itself
            onActiveChanged: {
                place.zone.z = active ? 1 : 0;
                if (active) {
                    token.Drag.start();
                } else {
                    token.Drag.drop();
                    token.x = token.y = 0;
                }
            }
        }
    }
}

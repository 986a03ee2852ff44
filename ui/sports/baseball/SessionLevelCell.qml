import QtQuick
import QtQuick.Templates as T
import kit
import Quindrel.baseball

// A stop on the map: the crest of who waits there, a bed, or the last match. Where one can go it has a halo.
T.AbstractButton {
    id: cell

    required property int index
    required property sessionLevelRow modelData
    readonly property bool isOpen: modelData.isPlayed || modelData.isPlayable
    readonly property int size: modelData.isBoss ? 76 : 56

    objectName: "Level" + index
    text: modelData.name
    enabled: modelData.isPlayable
    implicitWidth: size
    implicitHeight: size
    scale: down ? 0.96 : 1

    Behavior on scale {
        NumberAnimation { duration: Theme.quick; easing.type: Easing.OutCubic }
    }

    background: Rectangle {
        radius: width / 2
        color: cell.isOpen ? Theme.card : Theme.mix(Theme.card, Theme.sunken, 0.7)
        border { width: cell.modelData.isBoss ? 4 : 0; color: Theme.ink }

        Rectangle {
            visible: cell.modelData.isPlayable
            z: -1
            anchors { fill: parent; margins: -6 }
            radius: width / 2
            color: Theme.volt
            border { width: 2; color: Theme.ink }
        }

        StateLayer { control: cell; radius: width / 2; gap: 9 }
    }

    contentItem: Item {
        Crest {
            visible: !cell.modelData.isHeal
            anchors.centerIn: parent
            size: cell.size - 16
            source: cell.modelData.crest
            opacity: cell.isOpen ? 1 : 0.5
        }

        Icon {
            visible: cell.modelData.isHeal
            anchors.centerIn: parent
            size: 30
            name: "favorite"
            color: cell.isOpen ? Theme.bad : Theme.inkFaint
        }

        Rectangle {
            visible: cell.modelData.isPlayed || cell.modelData.isBoss
            anchors { right: parent.right; bottom: parent.bottom; margins: -4 }
            width: 24
            height: 24
            radius: 12
            color: cell.modelData.isPlayed ? Theme.good : Theme.ink

            Icon {
                anchors.centerIn: parent
                size: 16
                name: cell.modelData.isPlayed ? "check" : "emoji_events"
                color: cell.modelData.isPlayed ? Theme.inverse : Theme.volt
            }
        }
    }
}

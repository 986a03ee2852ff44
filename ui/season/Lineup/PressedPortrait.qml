import QtQuick
import QtQuick.Templates as T
import kit
import Quindrel.Lineup

// A face to choose.
T.AbstractButton {
    id: button

    required property int index
    required property facePartRow row

    objectName: "FacePart"
    checked: row.isChosen

    Rectangle {
        anchors.centerIn: parent
        width: 80
        height: 80
        radius: 26
        color: button.checked ? Theme.ink : "transparent"

        Portrait { anchors.centerIn: parent; size: 72; source: button.row.portrait }
        StateLayer { control: button; radius: parent.radius }
    }
}

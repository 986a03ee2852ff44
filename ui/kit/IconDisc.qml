import QtQuick

// An icon that leads a row, in the club's colour.
Rectangle {
    property alias name: icon.name
    property color tone: Theme.club

    implicitWidth: 40
    implicitHeight: 40
    radius: 12
    color: Theme.washOf(tone)

    Icon {
        id: icon

        anchors.centerIn: parent
        size: 22
        color: Theme.textOf(parent.tone)
    }
}

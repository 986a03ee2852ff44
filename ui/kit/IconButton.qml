import QtQuick
import QtQuick.Templates as T
import kit

// Give it a text: it is not shown but read aloud.
T.Button {
    id: button

    property string iconName
    property color tone: Theme.ink
    property color fill: "transparent"
    property int badge: 0
    property alias opens: door.to

    implicitWidth: Theme.touch
    implicitHeight: Theme.touch

    Door {
        id: door

        entry: button
    }

    contentItem: Icon {
        name: button.iconName
        color: button.enabled ? button.tone : Theme.inkFaint
    }

    background: Rectangle {
        radius: height / 2
        color: button.fill

        StateLayer {
            control: button
            sound: Sounds.Menu
            tone: button.tone
            ring: button.fill.a > 0 ? Theme.ink : button.tone
            radius: height / 2
        }
    }

    Rectangle {
        visible: button.badge > 0
        x: Math.min(parent.width / 2 + 3, parent.width - width)
        y: 3
        width: Math.max(height, count.implicitWidth + 8)
        height: 18
        radius: 9
        color: Theme.volt

        AppText {
            id: count

            anchors.centerIn: parent
            text: button.badge
            font: Theme.micro
        }
    }
}

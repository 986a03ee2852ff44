import QtQuick

// Lies over a page while the game works.
PageLayer {
    id: veil

    property bool shown: false
    property string text
    property string icon: "sports"
    property string told        // stays while the veil fades

    visible: shown || opacity > 0
    opacity: shown ? 1 : 0

    Behavior on opacity {
        NumberAnimation { duration: Theme.calm }
    }

    Binding {
        target: veil.parent as AppPage
        property: "isWorking"
        value: veil.shown
    }

    Binding on told {
        when: veil.shown
        value: veil.text
        restoreMode: Binding.RestoreNone
    }

    Rectangle {
        anchors.fill: parent
        color: Theme.paper
    }

    Column {
        anchors.centerIn: parent
        spacing: Theme.s4

        Rectangle {
            anchors.horizontalCenter: parent.horizontalCenter
            width: 64
            height: 64
            radius: 32
            color: Theme.ink

            Icon {
                anchors.centerIn: parent
                size: 40
                name: veil.icon
                color: Theme.volt

                RotationAnimation on rotation {
                    running: veil.visible
                    from: 0
                    to: 360
                    duration: 1200
                    loops: Animation.Infinite
                }
            }
        }

        AppText {
            anchors.horizontalCenter: parent.horizontalCenter
            width: Math.min(implicitWidth, veil.width - 2 * Theme.s6)
            text: veil.told
            font: Theme.heading
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
    }
}

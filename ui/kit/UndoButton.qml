import QtQuick

// Takes back what is about to happen. Its line is what is left of the time to think again.
AppButton {
    id: button

    property int duration

    kind: AppButton.Quiet
    iconName: "undo"

    Rectangle {
        property real share

        anchors { left: parent.left; leftMargin: Theme.radiusControl; bottom: parent.bottom; bottomMargin: 5 }
        width: share * (button.width - 2 * Theme.radiusControl)
        height: 3
        radius: 1.5
        color: Theme.ink

        NumberAnimation on share {
            running: button.visible
            from: 1
            to: 0
            duration: button.duration
        }
    }
}

import QtQuick
import QtQuick.Layouts

// A value between less and more.
RowLayout {
    id: stepper

    property string value
    property bool canLess: true
    property bool canMore: true
    signal less
    signal more

    Layout.fillWidth: true
    spacing: Theme.s3

    IconButton {
        objectName: "LessButton"
        iconName: "remove"
        text: "Less"
        fill: Theme.sunken
        enabled: stepper.canLess
        autoRepeat: true
        onClicked: stepper.less()
    }

    CountingText {
        Layout.fillWidth: true
        value: stepper.value
        font: Theme.title
        horizontalAlignment: Text.AlignHCenter
    }

    IconButton {
        objectName: "MoreButton"
        iconName: "add"
        text: "More"
        fill: Theme.sunken
        enabled: stepper.canMore
        autoRepeat: true
        onClicked: stepper.more()
    }
}

import QtQuick
import QtQuick.Templates as T
import kit

T.Button {
    id: button

    enum Kind { Next, Solid, Quiet, Plain, Danger }

    property int kind: AppButton.Solid
    property string iconName
    property bool busy: false
    property int sound: kind === AppButton.Next ? Sounds.NextStep : Sounds.Press
    property alias opens: door.to

    readonly property color fill: [Theme.volt, Theme.ink, Theme.sunken, "transparent", Theme.bad][kind]
    readonly property color tone: kind === AppButton.Solid || kind === AppButton.Danger ? Theme.inverse : Theme.ink
    readonly property bool hasIcon: iconName !== "" || busy
    readonly property int iconWidth: hasIcon ? 20 + Theme.s2 : 0
    readonly property color mark: enabled ? tone : Theme.inkFaint

    implicitWidth: Math.max(Theme.touch, iconWidth + label.implicitWidth + leftPadding + rightPadding)
    implicitHeight: Math.max(kind === AppButton.Next ? 52 : Theme.touch, label.implicitHeight + topPadding + bottomPadding)
    horizontalPadding: Theme.s4
    verticalPadding: Theme.s2
    font: Theme.heading
    scale: down ? 0.98 : 1

    Door {
        id: door

        entry: button
    }

    Behavior on scale {
        NumberAnimation { duration: Theme.quick; easing.type: Easing.OutCubic }
    }

    Row {
        anchors.centerIn: parent
        spacing: Theme.s2

        Icon {
            visible: button.hasIcon
            anchors.verticalCenter: parent.verticalCenter
            size: 20
            name: button.busy ? "autorenew" : button.iconName
            color: button.mark

            RotationAnimation on rotation {
                running: button.busy
                from: 0
                to: 360
                duration: 900
                loops: Animation.Infinite
                alwaysRunToEnd: true
            }
        }

        AppText {
            id: label

            visible: text !== ""
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, button.availableWidth - button.iconWidth)
            text: button.text
            font: button.font
            color: button.mark
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            maximumLineCount: 2
        }
    }

    background: Rectangle {
        radius: Theme.radiusControl
        color: button.enabled ? button.fill : Theme.sunken

        StateLayer {
            control: button
            tone: button.mark
            radius: Theme.radiusControl
            sound: button.sound
        }
    }
}

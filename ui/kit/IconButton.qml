pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import kit

// Give it a text: it is read aloud, and shown where the pointer rests.
T.Button {
    id: button

    property string iconName
    property color tone: Theme.ink
    property color fill: "transparent"
    property int badge: 0
    property alias opens: door.to

    property T.ToolTip tip: null

    function showName() {
        tip = name.createObject(button) as T.ToolTip;
    }

    function hideName() {
        resting.stop();
        tip?.destroy();
        tip = null;
    }

    hoverEnabled: true
    onHoveredChanged: hovered ? resting.restart() : hideName()
    onPressed: hideName()

    SequentialAnimation {
        id: resting

        PauseAnimation { duration: 600 }
        ScriptAction { script: button.showName() }
    }

    Component {
        id: name

        T.ToolTip {
            x: (button.width - width) / 2
            y: button.height
            margins: Theme.s2
            horizontalPadding: Theme.s3
            verticalPadding: Theme.s2
            implicitWidth: contentWidth + leftPadding + rightPadding
            implicitHeight: contentHeight + topPadding + bottomPadding
            visible: true
            contentItem: AppText { text: button.text; font: Theme.label; color: Theme.inverse }
            background: Rectangle { color: Theme.ink; radius: Theme.radiusMark }
        }
    }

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
        x: Math.min(parent.width / 2 + 3, parent.width + Theme.s1 - width)
        y: 21 - height // grows upwards, where it hides nothing
        width: Math.max(height, count.implicitWidth + Theme.s2)
        height: Math.max(18, count.implicitHeight + 2)
        radius: height / 2
        color: Theme.volt

        AppText {
            id: count

            anchors.centerIn: parent
            text: button.badge
            font: Theme.micro
        }
    }
}

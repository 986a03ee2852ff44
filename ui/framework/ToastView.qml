import QtQuick
import kit
import Quindrel

// Where toasts appear: above the bottom bar of whatever screen is open. One that has been read makes way for the next,
// which may be the answer to what has just been pressed.
Toast {
    id: toast

    property bool isRead: false
    readonly property bool makesWay: isRead && ToastService.isAnotherWaiting

    anchors { horizontalCenter: parent?.horizontalCenter; bottom: parent?.bottom; bottomMargin: 88 }
    width: Math.min(implicitWidth, Theme.column(parent.width))
    visible: opacity > 0
    opacity: 0
    text: ToastService.text
    iconName: ToastService.icon
    onMakesWayChanged: if (makesWay) {
        showing.stop();
        leaving.restart();
    }

    Connections {
        target: ToastService
        function onShown() {
            toast.isRead = false;
            leaving.stop();
            showing.restart();
        }
    }

    SequentialAnimation {
        id: showing

        NumberAnimation { target: toast; property: "opacity"; to: 1; duration: Theme.calm; easing.type: Easing.InSine }
        PauseAnimation { duration: 1500 }
        PropertyAction { target: toast; property: "isRead"; value: true }
        PauseAnimation { duration: 2500 }
        ScriptAction { script: leaving.restart() }
    }

    SequentialAnimation {
        id: leaving

        NumberAnimation { target: toast; property: "opacity"; to: 0; duration: Theme.calm; easing.type: Easing.OutSine }
        PauseAnimation { duration: 1 }              // without motion it would end while makesWay is still changing
        ScriptAction { script: ToastService.OnToastHidden() }
    }
}

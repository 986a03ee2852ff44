import QtQuick
import kit
import Quindrel

// Where toasts appear: above the bottom bar of whatever screen is open.
Toast {
    id: toast

    anchors { horizontalCenter: parent?.horizontalCenter; bottom: parent?.bottom; bottomMargin: 88 }
    width: Math.min(implicitWidth, Theme.column(parent.width))
    visible: opacity > 0
    opacity: 0
    text: ToastService.text
    iconName: ToastService.icon

    Connections {
        target: ToastService
        function onShown() {
            showing.restart();
        }
    }

    SequentialAnimation {
        id: showing

        NumberAnimation { target: toast; property: "opacity"; to: 1; duration: Theme.calm; easing.type: Easing.InSine }
        PauseAnimation { duration: 4000 }
        NumberAnimation { target: toast; property: "opacity"; to: 0; duration: Theme.calm; easing.type: Easing.OutSine }
        ScriptAction { script: ToastService.OnToastHidden() }
    }
}

import QtQuick
import kit

// Part of everything that leads to a screen. While the game has no such screen, the entry is not shown;
// one that also informs stays, and shows that it cannot be pressed.
QtObject {
    id: door

    required property Item entry
    property string to
    property bool isInforming: false
    readonly property bool isShut: to !== "" && !Screens.Exists(to)

    readonly property Binding hiding: Binding {
        target: door.entry
        property: "visible"
        value: false
        when: door.isShut && !door.isInforming
    }
}

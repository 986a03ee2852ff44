import QtQuick
import kit

// A player with the crest of those he plays for.
Item {
    property alias portrait: face.source
    property alias crest: badge.source
    property alias shirt: face.shirt

    implicitWidth: 132
    implicitHeight: 104

    Portrait { id: face; size: 104 }
    Crest { id: badge; anchors { right: parent.right; bottom: parent.bottom } size: 52 }
}

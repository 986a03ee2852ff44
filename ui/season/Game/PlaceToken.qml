import QtQuick
import kit
import Quindrel.Game

// A player in his place, and a word about it.
Column {
    id: token

    required property lineToken row
    property color shirt
    signal clicked

    PlayerToken {
        objectName: token.row.id
        text: token.row.name
        number: token.row.number
        rating: token.row.rating
        energy: token.row.energy
        shirt: token.shirt
        isInjured: token.row.isInjured
        checked: token.row.isSelected
        onClicked: token.clicked()
    }

    AppText {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: text !== ""
        text: token.row.position
        font: Theme.micro
        color: token.row.isOutOfPlace ? Theme.bad : Theme.inkSoft
    }
}

import QtQuick
import kit
import Quindrel
import Quindrel.Game

// A player in his place. Who stands on the wrong side says so.
Column {
    id: token

    required property lineToken row
    required property HockeyLines lines

    PlayerToken {
        objectName: token.row.id
        text: token.row.name
        number: token.row.number
        rating: token.row.rating
        energy: token.row.energy
        shirt: token.lines.shirt
        isInjured: token.row.isInjured
        checked: token.row.isSelected
        onClicked: token.lines.OnPlayerClick(token.row.id)
    }

    AppText {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: token.row.isOnWrongSide
        text: Texts.Get("hockey_wrong_side")
        font: Theme.micro
        color: Theme.bad
    }
}

import QtQuick
import kit
import Quindrel.MyPlayer

// The harder a badge was, the warmer its colour.
Rectangle {
    id: badge

    required property badgeRow row

    implicitWidth: 44
    implicitHeight: 44
    radius: 22
    color: row.isUnlocked ? [Theme.gradeGreen, Theme.gradeYellow, Theme.gradeOrange, Theme.ink][row.difficulty] : Theme.sunken

    Icon {
        anchors.centerIn: parent
        size: 24
        name: badge.row.isUnlocked ? badge.row.icon : "lock_outline"
        color: !badge.row.isUnlocked ? Theme.inkFaint : badge.row.difficulty === 3 ? Theme.volt : Theme.ink
    }
}

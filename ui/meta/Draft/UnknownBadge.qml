import QtQuick
import kit

// Stands where a rating will be.
Rectangle {
    property int size: RatingBadge.Medium

    implicitWidth: size === RatingBadge.Large ? 56 : 34
    implicitHeight: size === RatingBadge.Large ? 52 : 26
    radius: size === RatingBadge.Large ? 16 : Theme.radiusMark
    color: Theme.sunken

    AppText {
        anchors.centerIn: parent
        text: "?"
        font: parent.size === RatingBadge.Large ? Theme.title : Theme.labelStrong
        color: Theme.inkSoft
    }
}

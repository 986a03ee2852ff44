import QtQuick
import kit

// The first letter of a league, on its colour.
Rectangle {
    id: mark

    property int league
    property string name
    property int size: 40

    implicitWidth: size
    implicitHeight: size
    radius: Theme.radiusControl
    color: Theme.leagues[league] ?? Theme.leagues[0]

    AppText {
        anchors.centerIn: parent
        text: mark.name.charAt(0)
        font: Theme.display(mark.size / 2 / Theme.textScale, Font.ExtraBold, 0)
        color: mark.color === Theme.ink ? Theme.volt : Theme.ink
    }
}

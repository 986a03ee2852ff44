import QtQuick

// A glyph of the icon font, asked for by its name: "sports_soccer", "bolt".
Text {
    property string name
    property int size: 24

    width: size
    height: size
    text: name
    textFormat: Text.PlainText
    color: Theme.ink
    font.family: "Material Icons"
    font.pixelSize: size
    horizontalAlignment: Text.AlignHCenter
    verticalAlignment: Text.AlignVCenter
    Accessible.ignored: true
}

import QtQuick

// A glyph of the icon font, asked for by its name: "sports_soccer", "bolt".
Text {
    property string name
    property int size: 24
    readonly property bool isDrawn: name === "bat" || name === "glove" // the font has none

    width: size
    height: size
    text: isDrawn ? "" : name
    textFormat: Text.PlainText
    color: Theme.ink
    font.family: "Material Icons"
    font.pixelSize: size
    horizontalAlignment: Text.AlignHCenter
    verticalAlignment: Text.AlignVCenter
    Accessible.ignored: true

    Image {
        visible: parent.isDrawn
        anchors.centerIn: parent
        width: parent.size
        height: parent.size
        source: parent.isDrawn ? "image://art/gfx/glyphs/" + parent.name + "?club=" + ("" + parent.color).slice(-6) : ""
        sourceSize { width: parent.size; height: parent.size }
    }
}

import QtQuick

// Names typed by people stand here as typed, whatever they contain.
Text {
    textFormat: Text.PlainText
    color: Theme.ink
    font: Theme.body
    elide: Text.ElideRight
    verticalAlignment: Text.AlignVCenter
}

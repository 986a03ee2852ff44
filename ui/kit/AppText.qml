import QtQuick

// Names typed by people stand here as typed, whatever they contain.
Text {
    textFormat: Text.PlainText
    color: Theme.ink
    font: Theme.body
    elide: wrapMode === Text.NoWrap ? Text.ElideRight : Text.ElideNone // else it would never grow a second line again
    verticalAlignment: Text.AlignVCenter
}

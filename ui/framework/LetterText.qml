import QtQuick
import kit

// The text of a letter, a post or an article: bold words, and links to players.
Text {
    textFormat: Text.StyledText
    color: Theme.ink
    linkColor: Theme.textOf(Theme.club)
    font: Theme.body
    lineHeight: 1.3
    wrapMode: Text.Wrap
}

import QtQuick
import kit

// The text of a letter, a post or an article: bold words, and links to players.
Text {
    property string body

    textFormat: Text.RichText
    text: "<style>a{color:" + linkColor + ";text-decoration:none;font-weight:600}</style>" + body
    color: Theme.ink
    linkColor: Theme.textOf(Theme.club)
    font: Theme.body
    lineHeight: 1.3
    wrapMode: Text.Wrap
}

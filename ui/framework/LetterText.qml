pragma ComponentBehavior: Bound
import QtQuick
import kit

// The text of a letter, a post or an article: bold words, and links to players.
Text {
    id: letter

    property string body
    readonly property var links: body.split('<a href="').slice(1).map(rest => rest.split("</a>")[0].split('">')) // where to, and its words
    property int reached: -1 // by the keyboard

    function plain(styled: string): string {
        return styled.replace(/<br\/?>/g, "\n").replace(/<[^>]*>/g, "").replace(/&lt;/g, "<");
    }

    // A score stays on one line.
    function highlighted(): string {
        let link = -1;
        return body.replace(/(\d)–(?=\d)/g, "$1–\u2060").replace(/<a /g, start => ++link === reached ? start + 'class="reached" ' : start);
    }

    textFormat: Text.RichText // in styled text the lines below links would be misplaced
    text: "<style>a{color:" + linkColor + ";text-decoration:none;font-weight:600} .reached{color:" + Theme.inverse + ";background-color:" + Theme.ink + "}</style>"
          + highlighted()
    color: Theme.ink
    linkColor: Theme.textOf(Theme.club)
    font: Theme.body
    lineHeight: 1.3
    wrapMode: Text.Wrap
    Accessible.role: Accessible.StaticText
    Accessible.name: plain(body)

    // Keys go from link to link as from button to button, also backwards.
    Repeater {
        model: letter.links

        Item {
            required property int index
            required property var modelData

            anchors.fill: parent
            activeFocusOnTab: true
            onActiveFocusChanged: {
                if (activeFocus)
                    letter.reached = index;
                else if (letter.reached === index)
                    letter.reached = -1;
            }
            Accessible.role: Accessible.Link
            Accessible.name: letter.plain(modelData[1])
            Accessible.onPressAction: letter.linkActivated(modelData[0])
            Keys.onReturnPressed: letter.linkActivated(modelData[0])
            Keys.onEnterPressed: letter.linkActivated(modelData[0])
        }
    }
}

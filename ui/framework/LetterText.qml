import QtQuick
import kit

// The text of a letter, a post or an article: bold words, and links to players. Tab goes from one link to the next.
Text {
    id: letter

    property string body
    readonly property var links: body.split('<a href="').slice(1).map(rest => rest.split('"')[0])
    property int reached: -1 // by the keyboard

    function step(by: int): bool {
        const isInside = reached + by >= 0 && reached + by < links.length;
        if (isInside)
            reached += by;
        return isInside;
    }

    function highlighted(): string {
        let link = -1;
        return body.replace(/<a /g, start => ++link === reached ? start + 'class="reached" ' : start);
    }

    textFormat: Text.RichText // in styled text the lines below links would be misplaced
    text: "<style>a{color:" + linkColor + ";text-decoration:none;font-weight:600} .reached{color:" + Theme.inverse + ";background-color:" + Theme.ink + "}</style>"
          + highlighted()
    color: Theme.ink
    linkColor: Theme.textOf(Theme.club)
    font: Theme.body
    lineHeight: 1.3
    wrapMode: Text.Wrap
    activeFocusOnTab: links.length > 0
    onActiveFocusChanged: reached = activeFocus ? 0 : -1
    Keys.onTabPressed: event => event.accepted = step(1)
    Keys.onBacktabPressed: event => event.accepted = step(-1)
    Keys.onReturnPressed: linkActivated(links[reached])
    Keys.onEnterPressed: linkActivated(links[reached])
    Accessible.role: Accessible.StaticText
    Accessible.name: body.replace(/<br\/?>/g, "\n").replace(/<[^>]*>/g, "").replace(/&lt;/g, "<")
}

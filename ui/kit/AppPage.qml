import QtQuick
import QtQuick.Layouts

// A screen: its head, one column of content, and what stays at its foot. The column scrolls under the head.
// With a club's colour the head wears it, down to the middle of the first raised card.
FocusScope {
    id: page

    property string title
    property string subtitle // small below the title, or alone in the middle
    property alias crest: crest.source
    property bool hasBack: true
    property bool isWorking: false // a veil lies over it: no key presses anything
    property bool isBeside: false // another page, whose way back is its own
    property int level: 0 // of pages that lie above each other
    property int layers: 0 // that cover it now, and what stands beside it
    signal backClicked

    z: level + (layers > 0 ? 0.5 : 0)

    default property alias content: column.content
    property alias actions: actionRow.data
    property alias foot: footSlot.data

    // The width that the raised card would like in a wide window, where it leads
    property alias lead: column.lead

    // A page that holds one long list does not scroll: the list does.
    property alias scrolls: column.scrolls

    property bool hasBand: false
    property alias clubColor: band.clubColor
    property alias number: band.number
    property alias picture: band.picture
    readonly property color tone: hasBand ? band.tone : Theme.ink

    Rectangle {
        anchors.fill: parent
        color: Theme.paper
    }

    // Nothing below is pressed through the gaps.
    MouseArea {
        anchors.fill: parent
        hoverEnabled: true
        onClicked: page.forceActiveFocus()
    }

    ClubBand {
        id: band

        visible: page.hasBand
        width: parent.width
        height: Math.max(head.height + (column.raised ? 0 : Theme.s2), horizon + column.overlap)
        horizon: head.height + (column.raised ? column.above + column.raised.y - column.contentY : 0)
    }

    Item {
        id: head

        anchors { left: parent.left; right: parent.right; top: parent.top }
        height: headRow.visible ? Math.max(Theme.touch, headRow.implicitHeight) + Theme.s3 : 0

        // Always in the same corner, however wide the window and narrow the column
        IconButton {
            id: back

            objectName: "BackButton"
            visible: page.hasBack && !page.isBeside
            anchors.verticalCenter: headRow.verticalCenter
            x: Theme.s4 - Theme.s3
            iconName: "arrow_back"
            text: "Back"
            tone: page.tone
            onClicked: page.backClicked()
        }

        RowLayout {
            id: headRow

            readonly property real margin: (head.width - column.span) / 2

            visible: page.title !== "" || back.visible || actionRow.children.length > 0
            anchors.bottom: parent.bottom
            x: Math.max(margin, back.visible ? back.x + back.width + spacing : 0)
            width: head.width - margin - x
            height: Math.max(Theme.touch, implicitHeight)
            spacing: Theme.s2

            Crest {
                id: crest

                visible: source != ""
                size: Theme.touch
            }

            // As wide as there is room, whatever its texts would like: they wrap.
            Item {
                Layout.fillWidth: true
                implicitHeight: title.lines + subtitle.lines

                AppText {
                    id: title

                    readonly property real lines: text === "" ? 0 : implicitHeight

                    width: parent.width
                    text: page.title
                    font: measured.width <= width ? Theme.headline : longestWord.width <= width ? Theme.title : Theme.heading
                    wrapMode: Text.Wrap
                    maximumLineCount: 3
                    elide: Text.ElideRight
                    color: page.tone
                    Accessible.role: Accessible.Heading
                    Accessible.name: text

                    TextMetrics { id: measured; text: page.title; font: Theme.headline }
                    TextMetrics { id: longestWord; text: page.title.split(" ").reduce((longest, word) => word.length > longest.length ? word : longest, ""); font: Theme.title }
                }

                AppText {
                    id: subtitle

                    readonly property real lines: text === "" ? 0 : implicitHeight

                    objectName: "Subtitle"
                    y: title.lines
                    width: parent.width
                    text: page.subtitle
                    font: Theme.label
                    wrapMode: Text.Wrap
                    color: page.hasBand ? page.tone : Theme.inkSoft
                    horizontalAlignment: page.title === "" ? Text.AlignHCenter : Text.AlignLeft
                }
            }

            RowLayout {
                id: actionRow

                Layout.fillWidth: false
                // The margin of an icon that looks smaller than it is
                Layout.rightMargin: (children[children.length - 1] as IconButton) ? -Theme.s2 : 0
                spacing: 0
            }
        }
    }

    ScrollColumn {
        id: column

        anchors { left: parent.left; right: parent.right; top: page.hasBand && !raised ? band.bottom : head.bottom; bottom: footSlot.top }
        above: page.hasBand && !raised ? Theme.s4 : Theme.s2
        focus: true
    }

    Item {
        id: footSlot

        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: childrenRect.height
    }
}

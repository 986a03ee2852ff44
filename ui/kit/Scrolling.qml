import QtQuick
import QtQuick.Templates as T

// Part of everything that scrolls: a wheel moves rows that run sideways, too, keys turn pages, and while it moves a thin bar tells how
// far it has come. Scrolling { id: scrolling; view: list }, and in the view Keys.forwardTo: [scrolling].
Item {
    id: scrolling

    required property Flickable view
    readonly property ListView rows: (view as ListView)?.orientation === ListView.Vertical ? view as ListView : null
    readonly property bool isSideways: view.contentWidth > view.width && view.contentHeight <= view.height
    signal rowReached // by keys, which go from row to row where there are some

    function scrollBy(distance: real) {
        view.contentY = Math.max(0, Math.min(view.contentY + distance, view.contentHeight - view.height));
    }

    // What the focus has reached is seen.
    function reveal(item: Item) {
        let above = item;
        while (above && above !== view.contentItem)
            above = above.parent;
        if (!above || above === item || !view.interactive)
            return;
        const top = item.mapToItem(view, 0, 0).y;
        if (top < 0)
            scrollBy(top - Theme.s4);
        else if (top + item.height > view.height)
            scrollBy(top + item.height - view.height + Theme.s4);
    }

    function goBy(count: real) {
        rows.currentIndex = Math.max(0, Math.min(rows.currentIndex + count, rows.count - 1));
        const row = rows.currentItem as T.Control;
        row?.forceActiveFocus();
        if (row)
            row.focusReason = Qt.TabFocusReason; // which is seen
        rowReached();
    }

    parent: view
    anchors.fill: parent
    Keys.onPressed: event => {
        const lines = { [Qt.Key_Down]: 1, [Qt.Key_Up]: -1 }[event.key] ?? 0;
        const pages = { [Qt.Key_PageDown]: 1, [Qt.Key_PageUp]: -1, [Qt.Key_Home]: -9999, [Qt.Key_End]: 9999 }[event.key] ?? 0;
        event.accepted = lines !== 0 || pages !== 0;
        if (rows?.count > 0 && event.accepted)
            goBy(lines + pages * Math.max(1, Math.floor(rows.height / (rows.currentItem?.height ?? 1)) - 1));
        else if (!rows && event.accepted)
            scrollBy(lines * 60 + pages * (view.height - 60));
    }

    // From whichever row is pressed, or reached by the tab key, they go on.
    Connections {
        target: scrolling.view.Window.window
        function onActiveFocusItemChanged() {
            const rows = scrolling.rows, row = scrolling.view.Window.activeFocusItem;
            if (!rows)
                scrolling.reveal(row);
            else if (row?.parent === rows.contentItem && row !== rows.currentItem)
                rows.currentIndex = rows.indexAt(row.x + 1, row.y + 1);
        }
    }

    // At its end the page goes on.
    MouseArea {
        anchors.fill: parent
        enabled: scrolling.isSideways
        acceptedButtons: Qt.NoButton
        onWheel: event => {
            const turned = event.angleDelta.y;
            event.accepted = turned < 0 ? !scrolling.view.atXEnd : turned > 0 && !scrolling.view.atXBeginning;
            if (event.accepted)
                scrolling.view.flick(turned * 6, 0);
        }
    }

    Rectangle {
        id: bar

        anchors { right: parent.right; rightMargin: 2 }
        visible: opacity > 0 && height < parent.height
        y: scrolling.view.visibleArea.yPosition * parent.height
        width: 4
        height: scrolling.view.visibleArea.heightRatio * parent.height
        radius: 2
        color: Theme.inkFaint
        opacity: 0

        Connections {
            target: scrolling.view
            function onContentYChanged() { showing.restart(); }
        }

        SequentialAnimation {
            id: showing

            PropertyAction { target: bar; property: "opacity"; value: 1 }
            PauseAnimation { duration: 600 }
            NumberAnimation { target: bar; property: "opacity"; to: 0; duration: Theme.calm }
        }
    }
}

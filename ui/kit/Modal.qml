import QtQuick
import QtQuick.Templates as T
import kit

// What opens over a page: a scrim, and one item above it, made anew each time it opens.
// A press beside it leaves; so does the back key, which the game handles.
PageLayer {
    id: modal

    property bool shown: false
    property Item opener // gets the focus back
    property bool isOpenedByKey: false
    readonly property real openness: fade.value
    default property Component content
    signal dismissed

    visible: shown || fade.value > 0
    onPressed: dismissed()
    onDismissed: Sounds.OnClick(Sounds.Menu)
    onShownChanged: {
        if (shown)
            opener = Window.activeFocusItem;
        isOpenedByKey = (Window.activeFocusItem as T.Control)?.visualFocus ?? false;
        (shown ? modal : opener)?.forceActiveFocus(isOpenedByKey ? Qt.TabFocusReason : Qt.OtherFocusReason);
    }
    // The linter takes callLater for a value.
    onActiveFocusChanged: Qt.callLater(keepFocus) // qmllint disable

    // Tab and the arrows go round within what is open. Another page that has opened above keeps what it gets.
    function keepFocus() {
        if (!shown || activeFocus || isCovered() || isAbove(Window.activeFocusItem))
            return;
        const left = Window.activeFocusItem as T.Control;
        findEdge(left?.focusReason === Qt.BacktabFocusReason).forceActiveFocus(left?.visualFocus ? Qt.TabFocusReason : Qt.OtherFocusReason);
    }

    function goOn(forwards: bool) {
        const next = Window.activeFocusItem.nextItemInFocusChain(forwards);
        (isWithin(next) ? next : findEdge(!forwards)).forceActiveFocus(forwards ? Qt.TabFocusReason : Qt.BacktabFocusReason);
    }

    // The first that keys can reach in it, or the last. Where there is none it has the focus itself.
    function findEdge(isLast: bool): Item {
        const first = nextItemInFocusChain();
        if (!isWithin(first))
            return modal;
        let found = first;
        for (let next = found.nextItemInFocusChain(); isLast && next !== first && isWithin(next); next = next.nextItemInFocusChain())
            found = next;
        return found;
    }

    function isWithin(item: Item): bool {
        while (item && item !== modal)
            item = item.parent;
        return item !== null;
    }

    // Whoever opens it by a key sees where he is.
    function showFocus() {
        if (isOpenedByKey && Window.activeFocusItem === modal)
            goOn(true);
    }

    Keys.onTabPressed: goOn(true)
    Keys.onBacktabPressed: goOn(false)
    Keys.onDownPressed: goOn(true)
    Keys.onUpPressed: goOn(false)
    Keys.onRightPressed: goOn(true)
    Keys.onLeftPressed: goOn(false)

    function isAbove(item: Item): bool {
        while (item && !(item as AppPage))
            item = item.parent;
        return !item || item.z > parent.z;
    }

    function isCovered(): bool {
        for (let i = 0; i < parent.children.length; ++i) {
            const other = parent.children[i] as Modal;
            if (other && other.shown && other.z > z)
                return true;
        }
        return false;
    }

    QtObject {
        id: fade

        property real value: modal.shown ? 1 : 0

        Behavior on value {
            NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
        }
    }

    Rectangle {
        anchors.fill: parent
        color: Qt.alpha(Theme.scrim, Theme.scrim.a * modal.openness)
    }

    Lazy {
        anchors.fill: parent
        active: fade.value > 0
        content: modal.content
        onItemChanged: Qt.callLater(modal.showFocus) // qmllint disable
    }

    // While it closes its answer has been given.
    MouseArea {
        anchors.fill: parent
        visible: !modal.shown
    }
}

import QtQuick
import QtQuick.Templates as T
import kit

// What opens over a page: a scrim, and one item above it, made anew each time it opens.
// A press beside it leaves; so does the back key, which the game handles.
PageLayer {
    id: modal

    property bool shown: false
    property Item opener // gets the focus back
    readonly property real openness: fade.value
    default property Component content
    signal dismissed

    visible: shown || fade.value > 0
    onPressed: dismissed()
    onDismissed: Sounds.OnClick(Sounds.Menu)
    onShownChanged: {
        if (shown)
            opener = Window.activeFocusItem;
        const reason = (Window.activeFocusItem as T.Control)?.visualFocus ? Qt.TabFocusReason : Qt.OtherFocusReason;
        (shown ? modal : opener)?.forceActiveFocus(reason);
    }
    // The linter takes callLater for a value.
    onActiveFocusChanged: Qt.callLater(keepFocus) // qmllint disable

    // Tab goes round within what is open. Another page that has opened above keeps what it gets.
    function keepFocus() {
        if (!shown || activeFocus || isCovered() || isAbove(Window.activeFocusItem))
            return;
        const reason = (Window.activeFocusItem as T.Control)?.visualFocus ? Qt.TabFocusReason : Qt.OtherFocusReason;
        const first = nextItemInFocusChain();
        let item = first;
        while (item && item !== modal)
            item = item.parent;
        (item ? first : modal).forceActiveFocus(reason);
    }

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
    }
}

import QtQuick

// Covers the whole page, wherever in it it is declared, and what stands beside that. Nothing below is pressed.
FocusScope {
    id: layer

    property AppPage page
    property bool isCovering: page !== null && visible
    signal pressed

    x: -(page?.x ?? 0)
    width: (page ?? layer).parent?.width ?? 0
    height: parent?.height ?? 0
    onIsCoveringChanged: page.layers += isCovering ? 1 : -1
    Component.onCompleted: {
        let above = parent;
        while (above && !(above as AppPage))
            above = above.parent;
        if (above)
            parent = page = above as AppPage;
    }

    MouseArea {
        anchors.fill: parent
        hoverEnabled: true
        onClicked: layer.pressed()
        onWheel: event => event.accepted = true
    }
}

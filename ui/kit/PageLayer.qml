import QtQuick

// Covers the whole page, wherever in it it is declared. Nothing below is pressed.
FocusScope {
    id: layer

    signal pressed

    Component.onCompleted: {
        let page = parent;
        while (page && !(page as AppPage))
            page = page.parent;
        if (page)
            parent = page;
        anchors.fill = parent;
    }

    MouseArea {
        anchors.fill: parent
        hoverEnabled: true
        onClicked: layer.pressed()
        onWheel: event => event.accepted = true
    }
}

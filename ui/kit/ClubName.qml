import QtQuick

// A club's name on two lines, smaller where there is no room for one of its words. Only a very long one has more.
Item {
    id: name

    property alias text: label.text
    property alias color: label.color
    property alias horizontalAlignment: label.horizontalAlignment
    property alias font: metrics.font

    // Asked with the font, so that it is measured anew when that changes.
    function longestWord(font: font): real {
        return Math.max(1, ...text.split(" ").map(word => metrics.advanceWidth(word)));
    }

    implicitHeight: label.implicitHeight

    FontMetrics {
        id: metrics

        font: Theme.heading
    }

    AppText {
        id: label

        readonly property real share: Math.max(0.6, Math.min(1, parent.width / name.longestWord(metrics.font)))

        width: parent.width
        font: Qt.font({ family: metrics.font.family, weight: metrics.font.weight, pixelSize: metrics.font.pixelSize * share })
        wrapMode: Text.WordWrap
        maximumLineCount: 4
    }
}

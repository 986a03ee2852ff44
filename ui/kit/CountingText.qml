import QtQuick

// A figure whose numerals roll when it changes, so that the change is seen.
AppText {
    id: figure

    property string value
    property real standing: 1 // the share of its signs that stand already

    text: standing === 1 ? value : value.replace(/\d/g, (digit, place) => place < standing * value.length ? digit : Math.floor(Math.random() * 10))
    onValueChanged: if (rolling.isReady) rolling.restart()
    Component.onCompleted: rolling.isReady = true

    NumberAnimation {
        id: rolling

        property bool isReady: false

        target: figure
        property: "standing"
        from: 0
        to: 1
        duration: Theme.slow
    }
}

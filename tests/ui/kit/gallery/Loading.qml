import QtQuick.Layouts
import kit

AppPage {
    title: "Season"

    Card { RowLayout { anchors.fill: parent; Stat { name: "Points"; value: "28" } } }

    LoadingVeil { shown: true; text: "The other matches are being played" }
}

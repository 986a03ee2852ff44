import QtQuick
import QtQuick.Layouts
import kit
import Quindrel.Lineup

// A player's face, name and rating, on his club's colour.
RowLayout {
    id: head

    required property playerCard card
    required property color tone
    property string detail

    Layout.bottomMargin: Theme.s1
    spacing: Theme.s4

    // By the page's width: a layout that changes itself while it is laid out keeps wrong heights.
    Portrait {
        size: head.parent?.width < Theme.scaled(330) ? 64 : 88
        source: head.card.portrait
        shirt: head.card.shirt

        Sparkle { visible: head.card.isLegendary; z: -1; width: head.width; height: head.height; color: head.tone }
    }

    ColumnLayout {
        spacing: 0

        AppText {
            Layout.fillWidth: true
            visible: text !== ""
            text: head.card.nickname
            font: Theme.heading
            color: head.tone
        }

        AppText {
            Layout.fillWidth: true
            text: head.card.name
            font: Theme.headline
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: Theme.title.pixelSize
            color: head.tone
        }

        AppText {
            Layout.fillWidth: true
            text: head.card.position + ", " + head.card.age
            font: Theme.label
            wrapMode: Text.Wrap
            maximumLineCount: 2
            color: head.tone
        }

        AppText {
            Layout.fillWidth: true
            visible: text !== ""
            text: head.detail
            font: Theme.label
            color: head.tone
        }
    }

    RatingBadge { size: RatingBadge.Large; value: head.card.rating }
}

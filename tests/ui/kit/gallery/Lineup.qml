pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

AppPage {
    id: page

    title: "Line-up"
    hasBack: false
    scrolls: false
    actions: RatingBadge { value: 74 }

    RowLayout {
        spacing: Theme.s2

        Chip { text: "4-3-3"; opensMenu: true }
        Chip { text: "Balanced"; opensMenu: true }
        Item { Layout.fillWidth: true }
        AppButton { kind: AppButton.Plain; text: "Auto"; font: Theme.labelStrong; rightPadding: 0 }
    }

    Pitch {
        id: pitch

        Layout.fillWidth: true
        Layout.fillHeight: true

        Repeater {
            model: [[0.08, 0.5], [0.31, 0.87], [0.265, 0.64], [0.265, 0.36], [0.31, 0.13], [0.47, 0.5], [0.6, 0.76], [0.6, 0.24], [0.8, 0.86], [0.885, 0.5], [0.8, 0.14]]

            PlayerToken {
                required property int index
                required property var modelData

                x: pitch.px(modelData[0], modelData[1]) - width / 2
                y: pitch.py(modelData[0], modelData[1]) - height / 2
                width: Math.min(implicitWidth, pitch.width / 4 - 2)
                text: index === 5 ? "Featherstonehaugh" : "Halvorsund"
                number: index + 1
                rating: 50 + index * 4
                energy: 30 + index * 7
                checked: index === 4
                isCaptain: index === 9
            }
        }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

AppPage {
    id: page

    hasBand: true
    clubColor: Theme.ink
    title: "Game 5"

    component Five: Item {
        id: five

        required property Court court
        required property color shirt

        Repeater {
            model: [[0.62, 0.5], [0.7, 0.16], [0.72, 0.84], [0.86, 0.3], [0.9, 0.64]]

            PlayerToken {
                required property int index
                required property var modelData

                x: five.court.px(modelData[0], modelData[1]) - width / 2
                y: five.court.py(modelData[0], modelData[1]) - height / 2
                number: index + 7
                text: "Halvorsund"
                rating: 55 + index * 9
                shirt: five.shirt
            }
        }
    }

    Court {
        id: match

        Layout.fillWidth: true
        raised: true
        keyColor: "#B3202C"
    }

    Court {
        id: half

        Layout.alignment: Qt.AlignHCenter
        upright: true
        isHalf: true

        Five { court: half; shirt: Theme.club }
    }

    Court {
        id: whole

        Layout.alignment: Qt.AlignHCenter
        upright: true
        keyColor: "#F2B61C"

        Five { court: whole; shirt: "#F2B61C" }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

AppPage {
    id: page

    hasBand: true
    clubColor: Theme.ink
    subtitle: "First Division, round 13"
    actions: IconButton { text: "Statistics"; iconName: "bar_chart"; tone: page.tone }
    foot: ActionBar {
        IconButton { text: "Tactics"; iconName: "tune"; fill: Theme.sunken }
        AppButton { Layout.fillWidth: true; iconName: "pause"; text: "Pause" }
        IconButton { text: "Faster"; iconName: "fast_forward"; fill: Theme.sunken }
    }

    Fixture {
        Layout.fillWidth: true
        home: ({ name: "Marenport", crest: "image://art/gfx/teams/ic_team_bee?club=2346d6" })
        away: ({ name: "Tarnbrook", crest: "image://art/gfx/teams/ic_team_castle?club=b3202c" })
        tone: page.tone

        AppText { Layout.alignment: Qt.AlignHCenter; text: "2\u2009–\u20091"; font: Theme.score; color: page.tone }
        Tag { Layout.alignment: Qt.AlignHCenter; text: "67:12"; font: Theme.labelStrong; fill: Theme.volt }
    }

    Pitch {
        id: pitch

        Layout.fillWidth: true
        upright: false
        raised: true

        Repeater {
            model: [[0.08, 0.5], [0.31, 0.2], [0.5, 0.7], [0.8, 0.4]]

            PlayerToken {
                required property int index
                required property var modelData

                x: pitch.px(modelData[0], modelData[1]) - width / 2
                y: pitch.py(modelData[0], modelData[1]) - height / 2
                number: index + 7
                text: "Dussolier"
                rating: 40 + index * 15
                energy: 20 + index * 25
                checked: index === 2
                isCaptain: index === 1
            }
        }
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            StepTrail { icons: ["shield", "trending_flat", "directions_run", "trending_flat", "sports_soccer"]; current: 3 }

            PressureChart {
                values: [0.3, 0.5, 0.2, -0.3, -0.6, -0.8, -0.4, 0.2, 0.4, 0.7, 0.9, 0.5]
                homeColor: "#2346D6"
                awayColor: "#B3202C"
            }
        }
    }
}

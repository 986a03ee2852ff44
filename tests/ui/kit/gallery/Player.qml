pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

AppPage {
    id: page

    hasBand: true
    clubColor: "#F2C230"
    number: "10"
    actions: [
        IconButton { text: "Add to favourites"; iconName: "star_outline"; tone: page.tone },
        IconButton { text: "More"; iconName: "more_vert"; tone: page.tone }
    ]
    foot: ActionBar {
        AppButton { Layout.fillWidth: true; text: "Offer new contract" }
        AppButton { kind: AppButton.Quiet; text: "Sell" }
    }

    RowLayout {
        spacing: Theme.s4

        Portrait { size: 88; shirt: "#F2C230"; source: "image://art/gfx/portraits/man/avatar_man_7?club=f2c230" }

        ColumnLayout {
            spacing: 0

            AppText { Layout.fillWidth: true; text: "Ennio"; font: Theme.heading; color: page.tone }
            AppText { Layout.fillWidth: true; text: "Valcarra"; font: Theme.headline; color: page.tone }
            AppText { Layout.fillWidth: true; text: "Midfielder, 24, left foot"; font: Theme.label; color: page.tone }
        }

        RatingBadge { size: RatingBadge.Large; value: 88 }
    }

    Card {
        raised: true

        RowLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Stat { name: "Energy"; value: "84%"; Meter { Layout.fillWidth: true; Layout.topMargin: 7; value: 84; fill: Theme.energyFill(value) } }
            Stat { name: "Morale"; value: "Happy"; Morale { implicitWidth: 20; implicitHeight: 20; value: 78 } }
            Stat { name: "Last match"; value: "80" }
        }
    }

    TabStrip { labels: ["Skills", "Season", "Contract"] }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Repeater {
                model: ["Shooting", "Assists", "Technique", "Defence"]
                delegate: StatProgressView { required property string modelData; name: modelData; rating: 61; potential: 88 }
            }
        }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

AppPage {
    id: page

    title: "Marenport"
    subtitle: "4th in the First Division"
    hasBack: false
    hasBand: true
    clubColor: "#2346D6"
    picture: "image://art/gfx/cities/city_london?club=2346d6"
    actions: IconButton { text: "Inbox"; iconName: "mail_outline"; tone: page.tone; badge: 128 }

    foot: BottomBar {
        entries: [
            { text: "Home", icon: "home" },
            { text: "Season", icon: "emoji_events" },
            { text: "Club", icon: "stadium" },
            { text: "Online", icon: "public", opens: "Nowhere" },
            { text: "More", icon: "menu", badge: true }
        ]
    }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                AppText { Layout.fillWidth: true; text: "Next match"; font: Theme.labelStrong }
                AppText { text: "League, round 13"; font: Theme.label; color: Theme.inkSoft }
            }

            Fixture {
                Layout.fillWidth: true
                home: ({ name: "Marenport", crest: "image://art/gfx/teams/ic_team_bee?club=2346d6" })
                away: ({ name: "Llanfair Wanderers", crest: "image://art/gfx/teams/ic_team_dragon?club=b3202c" })

                AppText { Layout.alignment: Qt.AlignHCenter; text: "15:00"; font: Theme.headline }
                AppText { Layout.alignment: Qt.AlignHCenter; text: "Today"; font: Theme.label; color: Theme.inkSoft }
            }

            RowLayout {
                spacing: Theme.s2

                AppButton { Layout.fillWidth: true; kind: AppButton.Next; iconName: "play_arrow"; text: "Play match" }
                AppButton { Layout.fillHeight: true; kind: AppButton.Quiet; text: "Line-up" }
            }
        }
    }

    SectionTitle { text: "Waiting for you" }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            ListCell { text: "€2.4m bid for Pirelai"; detail: "Highfell Rangers wait until Friday"; chevron: true; leading: IconDisc { name: "swap_horiz" } }
            ListCell { text: "Tolvanen is tired"; detail: "47% energy, he starts today"; chevron: true; leading: IconDisc { name: "bolt" } }
            ListCell { text: "Imbeki wants a new deal"; detail: "His contract ends in June"; chevron: true; leading: IconDisc { name: "edit" } }
        }
    }
}

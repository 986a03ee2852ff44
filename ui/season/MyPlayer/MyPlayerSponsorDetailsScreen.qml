pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: Texts.Get("my_player_sponsors_my")
    foot: ActionBar {
        AppButton {
            objectName: "ChangeSponsorButton"
            Layout.fillWidth: true
            kind: AppButton.Quiet
            text: Texts.Get("my_player_sponsors_change")
            onClicked: screen.OnChangeSponsorClick()
        }
    }

    MyPlayerSponsorDetailsScreen { id: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            SponsorHead { row: screen.sponsor }
            AppText { Layout.fillWidth: true; text: screen.years; font: Theme.labelStrong; wrapMode: Text.Wrap }
        }
    }

    SectionTitle { text: Texts.Get("my_player_sponsors_rewards") }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.rewards

                ListCell {
                    id: reward

                    required property rewardRow row

                    enabled: false
                    text: row.text
                    detail: row.detail
                    leading: Icon { name: reward.row.isUnlocked ? "check_circle" : "lock"; color: reward.row.isUnlocked ? Theme.good : Theme.inkFaint }
                    trailing: AppText { text: reward.row.count; font: Theme.figure }
                }
            }
        }
    }
}

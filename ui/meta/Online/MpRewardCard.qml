import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

// A prize that waits.
Card {
    id: card

    required property MpRewards rewards

    objectName: "RewardCard"
    visible: rewards.hasReward

    RowLayout {
        anchors.fill: parent
        spacing: Theme.s3

        IconDisc { name: "card_giftcard" }
        ColumnLayout {
            spacing: 2

            AppText {
                Layout.fillWidth: true
                text: Texts.Get(card.rewards.isLegend ? "mp_reward_legend" : "mp_reward_training")
                font: Theme.heading
                wrapMode: Text.Wrap
            }
            AppText {
                objectName: "RewardReason"
                Layout.fillWidth: true
                visible: text !== ""
                text: card.rewards.reason
                font: Theme.label
                color: Theme.inkSoft
                wrapMode: Text.Wrap
            }
        }
        AppButton { objectName: "ConsumeItemButton"; text: Texts.Get("leaderboards_get_reward"); onClicked: card.rewards.OnConsumeItemClick() }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

// What counts in a competition, how one stands, and the next match.
Card {
    id: card

    required property AbstractMpContestScreen contest
    property string pointsName: Texts.Get("tournament_points")

    raised: true

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s4

        AppText { Layout.fillWidth: true; text: card.contest.rule; lineHeight: 1.25; wrapMode: Text.Wrap }

        RowLayout {
            spacing: Theme.s3

            Stat { name: Texts.Get("tournament_place"); value: card.contest.rankLabel || "–" }
            Stat { objectName: "Points"; name: card.pointsName; value: Texts.Group(card.contest.points) }
            Stat { name: Texts.Get("tournament_energy"); value: card.contest.energyLabel }
        }

        Notice { objectName: "Result"; text: card.contest.resultLabel; iconName: "sports_soccer" }

        AppButton {
            objectName: "PlayButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            iconName: "play_arrow"
            busy: card.contest.loadingText !== ""
            text: busy ? card.contest.loadingText : Texts.Get("tournament_play")
            onClicked: card.contest.OnPlayGameClick()
        }

        AppText {
            objectName: "End"
            Layout.fillWidth: true
            visible: text !== ""
            text: card.contest.endLabel
            font: Theme.label
            color: Theme.inkSoft
            horizontalAlignment: Text.AlignHCenter
            lineHeight: 1.2

            Timer { running: true; repeat: true; onTriggered: card.contest.Changed() }
        }
    }
}

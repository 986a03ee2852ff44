import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    foot: ActionBar {
        AppButton {
            objectName: "WelcomeButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            text: Texts.Get("player_arrival_welcome")
            onClicked: screen.Finish()
        }
    }

    PlayerArrivalScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s2

            Portrait { Layout.alignment: Qt.AlignHCenter; size: 140; source: screen.portrait; shirt: screen.club.color }
            AppText { Layout.fillWidth: true; text: screen.nickname; color: Theme.inkSoft; horizontalAlignment: Text.AlignHCenter }
            AppText { Layout.fillWidth: true; text: screen.name; font: Theme.headline; fontSizeMode: Text.HorizontalFit; horizontalAlignment: Text.AlignHCenter }
            AppText { Layout.fillWidth: true; text: screen.position; font: Theme.label; horizontalAlignment: Text.AlignHCenter }
            RatingBadge { Layout.alignment: Qt.AlignHCenter; size: RatingBadge.Large; value: screen.rating }
            AppText { Layout.fillWidth: true; Layout.topMargin: Theme.s2; text: Texts.Get("player_arrival_hint"); wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }
        }
    }

    Confetti { falls: true; clubColor: screen.club.color }
}

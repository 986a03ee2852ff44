pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: Texts.Get("my_player_sponsors")

    MyPlayerSponsorsScreen { id: screen }

    Repeater {
        model: screen.sponsors

        Card {
            id: sponsor

            required property int index
            required property sponsorRow row

            ColumnLayout {
                anchors.fill: parent
                spacing: Theme.s3

                SponsorHead { row: sponsor.row }

                AppText { Layout.fillWidth: true; text: sponsor.row.hint; font: Theme.labelStrong; wrapMode: Text.Wrap }

                AppButton {
                    objectName: "SponsorButton" + sponsor.index
                    visible: sponsor.row.isUnlocked && !sponsor.row.isMine
                    Layout.fillWidth: true
                    kind: AppButton.Quiet
                    text: Texts.Get("my_player_sponsors_sign")
                    onClicked: screen.OnSponsorClick(sponsor.row.id)
                }
            }
        }
    }

    ConfirmPopupView { confirm: screen.confirm; danger: false }
}

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

ScreenPage {
    screen: screen
    title: Texts.Get("mp_login_title")
    hasBack: false
    foot: BottomBarView { bar: screen.bottomView; current: BottomBarView.Multiplayer }

    MpLoginScreen { id: screen }

    Card {
        padding: Theme.s6

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            EmptyState {
                Layout.fillWidth: true
                iconName: "public"
                title: Texts.Get("mp_login_heading")
                message: Texts.Get("mp_login_hint")
            }

            AppButton {
                objectName: "JoinButton"
                Layout.fillWidth: true
                kind: AppButton.Next
                busy: screen.loadingText !== ""
                text: busy ? screen.loadingText : Texts.Get("mp_login_join")
                onClicked: screen.OnJoinClick()
            }

            AppButton {
                objectName: "SettingsButton"
                Layout.fillWidth: true
                visible: screen.isAddressDoubtful
                kind: AppButton.Quiet
                text: Texts.Get("mp_login_address")
                onClicked: screen.OnSettingsClick()
            }
        }
    }
}

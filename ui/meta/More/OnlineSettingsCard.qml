import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.More

SettingsSection {
    id: section

    required property OnlineSettings online
    required property bool isWanted

    title: Texts.Get("online_settings_title")

    Toggle { objectName: "PostLeaderboardsToggle"; text: Texts.Get("settings_leaderboards"); detail: Texts.Get("settings_leaderboards_hint"); checked: section.online.hasLeaderboards; onToggled: section.online.OnToggleLeaderboardsClick() }

    Field {
        id: address

        objectName: "ServerAddress"
        Layout.margins: Theme.s4
        name: Texts.Get("online_address")
        placeholder: Texts.Get("online_address_placeholder")
        text: section.online.address
        problem: section.online.addressProblem
        input.onEditingFinished: section.online.OnAddressEntered(address.text)

        // Once it has its place the page follows the focus there.
        Timer { running: section.isWanted; interval: 100; onTriggered: address.input.forceActiveFocus() }
    }

    AppText {
        Layout.fillWidth: true
        Layout.leftMargin: Theme.s4
        Layout.rightMargin: Theme.s4
        Layout.bottomMargin: Theme.s3
        text: Texts.Get("online_address_hint")
        color: Theme.inkSoft
        wrapMode: Text.Wrap
    }
}

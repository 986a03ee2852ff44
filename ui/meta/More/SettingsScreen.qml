import kit
import Quindrel
import Quindrel.More

ScreenPage {
    screen: screen
    title: Texts.Get("more_settings")

    SettingsScreen { id: screen }

    SettingsSection {
        title: Texts.Get("settings_all_games")

        Toggle { objectName: "SoundToggle"; text: Texts.Get("settings_sound"); checked: screen.hasSound; onToggled: screen.OnToggleSoundClick() }
        Toggle { objectName: "SlowGameToggle"; text: Texts.Get("settings_slow_games"); detail: Texts.Get("settings_slow_games_hint"); checked: screen.hasSlowGames; onToggled: screen.OnToggleSlowGamesClick() }
        Toggle { objectName: "ReminderToggle"; visible: !screen.isInArcadeMode; text: Texts.Get("settings_reminder"); detail: Texts.Get("settings_reminder_hint"); checked: screen.hasReminder; onToggled: screen.OnToggleReminderClick() }
    }

    ReadingSettingsCard {}

    SettingsSection {
        visible: !screen.isInArcadeMode
        title: Texts.Get("settings_this_league")

        Toggle { objectName: "InjuriesToggle"; text: Texts.Get("create_team_injuries"); checked: screen.hasInjuries; onToggled: screen.OnToggleInjuriesClick() }
        Toggle { objectName: "TradeLettersToggle"; visible: screen.doClubsMakeOffers; text: Texts.Get("settings_trade_letters"); detail: Texts.Get("settings_trade_letters_hint"); checked: screen.hasTradeLetters; onToggled: screen.OnToggleTradeLettersClick() }
        ListCell { objectName: "NamesButton"; text: Texts.Get("settings_names"); detail: Texts.Get("settings_names_hint"); chevron: true; onClicked: screen.OnNamesClick() }
        ListCell { objectName: "PromoCodesButton"; text: Texts.Get("settings_promo_codes"); detail: Texts.Get("settings_promo_codes_hint"); chevron: true; onClicked: screen.OnPromoCodesClick() }
    }

    OnlineSettingsCard { visible: screen.hasOnline; online: screen.online; isWanted: screen.isAboutServer }

    SettingsSection {
        title: Texts.Get("danger_zone_title")

        ListCell { objectName: "RestoreBackupButton"; text: Texts.Get("danger_zone_restore"); detail: Texts.Get("danger_zone_restore_hint"); leading: IconDisc { name: "history"; tone: Theme.bad } onClicked: screen.OnDangerRestoreBackupClick() }
        ListCell { objectName: "BugReportButton"; visible: screen.canReport; text: Texts.Get("send_bug_report"); detail: Texts.Get("send_bug_report_hint"); leading: IconDisc { name: "bug_report" } onClicked: screen.online.OnSendBugReportClick() }
        ListCell { objectName: "RestoreCloudButton"; visible: screen.canReport; text: Texts.Get("danger_zone_cloud"); detail: Texts.Get("danger_zone_cloud_hint"); leading: IconDisc { name: "healing" } onClicked: screen.online.OnDangerRestoreCloudSaveClick() }
    }

    ImportNamesDialogView { dialog: screen.namesDialog; onHelpClicked: screen.OnNamesHelpClick() }
    PromoCodesDialogView { dialog: screen.promoDialog }
    ConfirmPopupView { confirm: screen.restorePopup }
    ConfirmPopupView { confirm: screen.online.popup }
    LoadingVeil { icon: screen.ball; shown: screen.online.isBusy }
}

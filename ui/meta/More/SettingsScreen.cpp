/*
 * Shows the user's settings, flips them, and brings back the backup of a game. OnNavigateTo fills
 * the fields from where the values are kept: sound from FxManager, slow games and the reminder
 * from the game settings, injuries and trade letters from the season. A toggle flips its field and
 * writes it back to the same place, and those that wait for a save emit Changed before it.
 * Restoring the backup ends in the loading screen, since the season held until then is outdated.
 */
#include "SettingsScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "GameSaves.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "SoccerSeasonConfig.h"

void SettingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    hasSound = FxManager::Instance().IsSoundEnabled();
    const GameSettings settings = GetGameSettings();
    hasSlowGames = settings.HasEnabledSlowGames;
    hasReminder = settings.HasEnabledDailyBonusNotifications;
    hasInjuries = season->AreInjuriesEnabled;
    hasTradeLetters = season->IsAcceptingTradeNotifications;
    // The pointer form of any_cast gives null for other arguments instead of throwing, and the
    // flag then keeps its value.
    if (const auto* wanted = std::any_cast<SettingsArgs>(&args)) isAboutServer = wanted->IsAboutServer;
    online.Load();
    // The lambda holds this screen, which is no risk to its lifetime as online is a member and
    // goes with it.
    online.OnRestored = [this] { ScreenManager->DisplayScene("GameScene"); };
    emit Changed();
}

// Needs both: a sport that has online play, and a game outside arcade mode.
bool SettingsScreen::HasOnline() const { return Sport::Current().HasOnlinePlay() && !IsInArcadeMode(); }
bool SettingsScreen::CanReport() const { return !IsInArcadeMode(); }
bool SettingsScreen::DoClubsMakeOffers() const { return season->Rules().DoClubsMakeOffers(); }

void SettingsScreen::OnToggleSoundClick() {
    hasSound = !hasSound;
    FxManager::Instance().SetSoundEnabled(hasSound);
    emit Changed();
}

void SettingsScreen::OnToggleSlowGamesClick() {
    // A fresh copy is taken for each toggle, so settings changed elsewhere since the screen opened
    // aren't overwritten with old ones.
    auto settings = GetGameSettings();
    hasSlowGames = settings.HasEnabledSlowGames = !hasSlowGames;
    emit Changed();
    co_await SaveGameSettings(settings);
}

void SettingsScreen::OnToggleReminderClick() {
    auto settings = GetGameSettings();
    hasReminder = settings.HasEnabledDailyBonusNotifications = !hasReminder;
    emit Changed();
    co_await SaveGameSettings(settings);
}

// In the league that is played too.
void SettingsScreen::OnToggleInjuriesClick() {
    auto settings = GetGameSettings();
    // The assignments run from right to left, so season, settings and field all get the same
    // flipped value.
    hasInjuries = settings.HasEnabledInjuries = season->AreInjuriesEnabled = !hasInjuries;
    // A soccer season has the switch in its config as well, and the two have to agree. For other
    // sports the cast gives null and there is nothing more to set.
    if (auto* config = dynamic_cast<SoccerSeasonConfig*>(season->SeasonConfig.get())) config->AreInjuriesEnabled = hasInjuries;
    emit Changed();
    // The season is saved as well as the settings because both were changed above.
    co_await SaveSeasonAsync(false);
    co_await SaveGameSettings(settings);
}

void SettingsScreen::OnToggleTradeLettersClick() {
    hasTradeLetters = season->IsAcceptingTradeNotifications = !hasTradeLetters;
    emit Changed();
    co_await SaveSeasonAsync(false);
}

void SettingsScreen::OnNamesHelpClick() { NavigateToScreen("More/Help", HelpArgs{.ReferenceId = "names"}); }

// The game opens as from the main menu, which also makes the next backup: this one is used up.
void SettingsScreen::OnDangerRestoreBackupClick() {
    const bool isSure = co_await restorePopup.Show(GetString("danger_zone_restore_question"), GetString("danger_zone_restore_verb"),
                                                   GetString("danger_zone_restore_consequence"));
    if (!isSure) co_return;
    auto& container = DataContainer::Instance();
    // Three outcomes: RestoreBackup gives true and the text is cleared, it gives false and this
    // one stays, or it throws and the catch puts another in its place.
    QString trouble = "danger_zone_error";
    try {
        if (GameSaves::RestoreBackup()) trouble.clear();
    } catch (const std::exception& error) {
        Logger::LogException(error);
        trouble = "danger_zone_failed";
    }
    if (!trouble.isEmpty()) {
        ToastWithTranslation(trouble);
        co_return;
    }
    // The season is fetched again from the container, because the one this screen holds dates from
    // before the restore.
    const auto then = container.GetSeason();
    const auto team = then ? then->GetTeamById(container.getPlayerTeamId()) : nullptr;
    // The entry in the list of saves still describes the game before the restore, so it is renewed
    // from the restored one. Without a season or a team this is left out, and the game is loaded
    // all the same.
    if (team) GameSaves::UpdateGameSaveMetadata(GameSaves::GetLastGameSaveId(), *then, *team);
    ToastWithTranslation("danger_zone_restored");
    NavigateToScreen("MainMenu/Loading");
}

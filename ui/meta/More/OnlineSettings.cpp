/*
 * Keeps the online part of the settings: the leaderboard switch, the address of the server, and
 * the two ways to get help with a game. Load copies the stored values into the fields that QML
 * shows, and the handlers change a field, emit Changed and then store or send. The report and the
 * cloud restore are coroutines of one shape: ask in the popup, set busy, log in, talk to
 * PlayfabService inside a try, clear busy, then tell how it went. After a restore OnRestored hands
 * control back to the owner of this component.
 */
#include "OnlineSettings.h"
#include "DataContainer.h"
#include "GameSave.h"
#include "Logger.h"
#include "OnlineWorld.h"
#include "OsTaskHelper.h"
#include "PlayfabService.h"
#include "Sport.h"

#include <QCoreApplication>
#include <QSysInfo>

// Has to run before the fields mean anything; SettingsScreen calls it on each arrival, so a value
// changed elsewhere is read again.
void OnlineSettings::Load() {
    hasLeaderboards = GetGameSettings().HasEnabledLeaderboards;
    address = OnlineWorld::Instance().GetAddress();
    emit Changed();
}

void OnlineSettings::OnToggleLeaderboardsClick() {
    // This is a copy, so the new value isn't stored until SaveGameSettings has it.
    auto settings = GetGameSettings();
    hasLeaderboards = settings.HasEnabledLeaderboards = !hasLeaderboards;
    // QML hears of it before the wait, so the switch moves at once however long the saving takes.
    emit Changed();
    co_await SaveGameSettings(settings);
    PlayfabService::Instance().Login();
}

// Stores an address that passes IsSafe, or an empty one, which stands for playing here. A refused
// text stays in the field beside its problem, so that it can be corrected, while OnlineWorld keeps
// the address it had.
void OnlineSettings::OnAddressEntered(const QString& text) {
    auto& world = OnlineWorld::Instance();
    // The old address must be read before SetAddress replaces it, as the last line compares the
    // two. Trimming comes first, so the same address with a blank behind it isn't taken for
    // another one.
    const QString before = world.GetAddress(), entered = text.trimmed();
    const bool isSafe = entered.isEmpty() || OnlineWorld::IsSafe(entered);
    if (isSafe) world.SetAddress(entered);
    address = isSafe ? world.GetAddress() : entered;
    addressProblem = isSafe ? "" : GetString("online_address_unsafe");
    emit Changed();
    // Leaving the field without a change shows no toast.
    if (isSafe && address != before) ToastWithTranslation(address.isEmpty() ? "online_address_here" : "online_address_set");
}

// The match that is on may be what hangs.
void OnlineSettings::OnSendBugReportClick() {
    const bool isSure = co_await popup.Show(GetString("send_bug_report_question"), GetString("send_bug_report_verb"), GetString("send_bug_report_consequence"));
    if (!isSure) co_return;
    // The text is made before the current match is deleted, so the report holds player and season
    // as they were when the user asked for help.
    const QString report = GameSave(DataContainer::Instance().GetPlayer(), DataContainer::Instance().GetSeason()).ToText();
    Sport::Current().DeleteCurrentGame();
    SetBusy(true);
    QString place;
    // An upload can succeed and still give an empty place, so success needs a flag of its own.
    bool isSent = false;
    try {
        co_await PlayfabService::Instance().LogIn();
        place = co_await PlayfabService::Instance().UploadFile(report);
        isSent = true;
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
    }
    // Stands behind the try so that busy ends after a failure as well as after a success.
    SetBusy(false);
    if (!isSent) {
        ToastWithTranslation("send_bug_report_error");
        co_return;
    }
    const QString message = GetString("send_bug_report_text", PlayfabService::Instance().GetGamerTag(), QSysInfo::prettyProductName(),
                                      QCoreApplication::applicationVersion());
    const QString title = GetString("send_bug_report_title");
    // Without a place the message goes out as it is; with one, the place is added to the text, so
    // whoever reads it can find the file.
    if (place.isEmpty()) OsTaskHelper::ShareText(title, message, "send_bug_report_arrived");
    else OsTaskHelper::ShareText(title, message + ' ' + GetString("send_bug_report_file", place), "send_bug_report_kept");
}

void OnlineSettings::OnDangerRestoreCloudSaveClick() {
    const bool isSure = co_await popup.Show(GetString("danger_zone_cloud_question"), GetString("danger_zone_cloud_verb"), GetString("danger_zone_cloud_consequence"));
    if (!isSure) co_return;
    SendEvent("EVENT_DANGER_ZONE_CLOUD_RESTORE");
    SetBusy(true);
    std::shared_ptr<GameSave> game;
    // Holds for the case in which nothing is thrown but FromText gives null: a save has arrived
    // and can't be read.
    QString problem = "danger_zone_cloud_unreadable";
    try {
        co_await PlayfabService::Instance().LogIn();
        const QString text = co_await PlayfabService::Instance().DownloadRemoteCloudSave();
        game = GameSave::FromText(text);
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
        // A Refusal means that the server was reached and said no, so there is no save to fetch.
        // The cast of a pointer gives null for other exceptions, which are reported as no answer.
        const bool hasAnswered = dynamic_cast<const PlayfabService::Refusal*>(&error);
        problem = hasAnswered ? "danger_zone_cloud_none" : "online_no_answer";
    }
    SetBusy(false);
    // Up to here the open game is untouched, so a failed download costs the user nothing.
    if (!game) {
        ToastWithTranslation(problem);
        co_return;
    }
    game->Install();
    ToastWithTranslation("danger_zone_cloud_done");
    // The owner must have set this, as an empty std::function throws when called. It comes after
    // Install, so the scene it opens finds the restored game.
    OnRestored();
}

// Each change of isBusy goes through here, so that QML is told of it.
void OnlineSettings::SetBusy(bool isOn) {
    isBusy = isOn;
    emit Changed();
}

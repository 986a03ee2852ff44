/*
 * Loads the list of past winners once per forward visit and turns each entry into a row of
 * finished texts. Clicking an entry copies the winner's tag.
 */
#include "MpHistoryScreen.h"
#include "MpRecords.h"
#include "OsTaskHelper.h"
#include "PondleApi.h"
#include "TeamUiUtils.h"
#include "TimeUtils.h"

namespace {

// A label that came with the entry goes before the type. An entry without one takes its title from
// the type, and an unlisted type falls to the default text.
QString GetTitleFromType(const MpHistoryEntry& entry) {
    if (!entry.Label.isEmpty()) return entry.Label;
    switch (entry.Type) {
    case MpHistoryEntry::TYPE_CONTEST: return QuindrelComponent::GetString("mp_profile_kob");
    case MpHistoryEntry::TYPE_TOWER: return QuindrelComponent::GetString("mp_profile_tower");
    case MpHistoryEntry::TYPE_WEEKLY: return QuindrelComponent::GetString("mp_profile_weekly_champion");
    default: return QuindrelComponent::GetString("mp_world_best_long");
    }
}

}

void MpHistoryScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    // On the way back the rows from the first visit are kept.
    if (!fromBack) Load();
}

Background MpHistoryScreen::Load() {
    StartLoading(GetString("mp_leaderboard_loading"));
    // Filled aside and handed over only when complete, so a failure halfway shows no partial list.
    std::vector<WonTitleRow> rows;
    try {
        const QString sessionId = co_await GetSessionId();
        const auto history = co_await PondleApi::GetPlayersHistory(sessionId);
        // An empty history counts as a failure: the user gets the error and the screen closes.
        if (history.empty()) throw std::runtime_error("No history loaded");
        for (auto& entry : history)
            rows.push_back({.title = GetTitleFromType(entry),
                            .winner = entry.User.TeamCity + " " + entry.User.TeamName,
                            .tag = entry.User.gamerTag,
                            .date = TimeUtils::TimestampToDateTime(double(entry.Date)).toString("d MMM yyyy"),
                            .crest = TeamUiUtils::GetTeamLogo(entry.User.TeamLogo, entry.User.TeamColor)});
    } catch (const std::exception& error) {
        OnError(error, "mp_rankings_error");
        Finish();
        co_return;
    }
    entries.Set(std::move(rows));
    HideLoading();
}

void MpHistoryScreen::OnEntryClick(const QString& gamerTag) {
    OsTaskHelper::CopyToClipboard(gamerTag);
    ToastWithTranslation("mp_gamer_tag_hint_friend");
}

/*
 * Shows the running live event and supplies what is particular to its matches: the request for an
 * opponent, the report of the score and the events sent afterwards. The event's own data is drawn
 * first, then again when the profile and ranking have been loaded.
 */
#include "MpLiveEventScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "PondleApi.h"
#include "PondleService.h"

void MpLiveEventScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpContestScreen::OnNavigateTo(args, fromBack);
    // On the way back the same event is kept, but it may have ended meanwhile, so the check below
    // runs on each visit.
    if (!fromBack) liveEvent = PondleService::GetCurrentLiveEvent();
    if (!liveEvent || liveEvent->IsFinished()) {
        ToastWithTranslation("mp_live_closed");
        return Finish();
    }
    UpdateUi();
    Load();
}

Background MpLiveEventScreen::Load() {
    try {
        co_await LoadUserInfo();
        co_await LoadRanking();
    } catch (const std::exception& error) {
        OnError(error, "tournament_load_error");
    }
    // Reached after a failure too, so the energy shown is that of the profile as it then stands.
    UpdateUi();
}

// Needs liveEvent to be set; OnNavigateTo makes sure of that before this or Load runs.
void MpLiveEventScreen::UpdateUi() {
    title = liveEvent->Name;
    rule = liveEvent->Description;
    color = ColorUtils::ParseColor(liveEvent->Color);
    pointsName = liveEvent->PointsLabel;
    reward = liveEvent->RewardLabel;
    energyLabel = GetString("tournament_rank_formatter", currentMpProfile.LiveEventEnergy, liveEvent->MaxEnergy);
    emit Changed();
}

QString MpLiveEventScreen::GetEndLabel() const {
    const QString end = liveEvent ? GetTimeLeft(GetEnd()) : "";
    // With no time left the label is empty, not a sentence with a gap in it.
    return end.isEmpty() ? end : GetString("mp_live_end_formatter", end);
}

void MpLiveEventScreen::OnOpenHelpClick() { NavigateToScreen("More/Help", HelpArgs{.ReferenceId = "mp_daily", .IsMpHelp = true}); }

MpLiveEventScreen::Opponent MpLiveEventScreen::FindOpponent(const QString& sessionId) const { return PondleApi::PlayLiveEventGame(sessionId); }

MpLiveEventScreen::Answer MpLiveEventScreen::TellResult(const QString& sessionId, const QString& opponentTag, int homeScore, int visitorScore) const {
    return PondleApi::OnLiveEventGameEnded(sessionId, opponentTag, homeScore, visitorScore);
}

// A won match sends both events, a lost or drawn one only the first.
void MpLiveEventScreen::OnGamePlayed(bool hasWon) {
    SendEvent("EVENT_LIVE_EVENT_PLAY");
    if (hasWon) SendEvent("EVENT_LIVE_EVENT_PLAY_WIN");
}

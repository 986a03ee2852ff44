/*
 * Keeps the challenge list in step with the one ChallengesEngine. A fresh visit updates the engine
 * and picks the tab; after that a return, a tab click or a collected reward ends in UpdateUi,
 * which rebuilds titles, rows, end time and points and then emits Changed.
 */
#include "ChallengesScreen.h"
#include "ChallengesEngine.h"
#include "FxManager.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TimeUtils.h"

void ChallengesScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    auto& engine = ChallengesEngine::GetInstance();
    if (!fromBack) {
        engine.UpdateChallenges(false);
        scenario.SetRunning(*season);
        tab = engine.IsOnStarterRoad() ? Starter : Daily;
        if (tab == Daily) UnlockAchievement(Achievement::ROAD, true);       // also in a game whose road once closed by itself
    }
    UpdateUi();
}

void ChallengesScreen::UpdateUi() {
    const auto& engine = ChallengesEngine::GetInstance();
    // In the order of the enum Tab, because tab and the loop below index into it.
    const std::vector<Challenge> lists[] = {engine.GetDailyChallenges(), engine.GetWeeklyChallenges(), engine.GetStarterChallenges()};
    tabs = GetStringArray("challenge_tabs");
    if (!engine.IsOnStarterRoad()) tabs[Starter] = GetString("challenge_starter_advanced");
    for (int i = 0; i < tabs.size(); ++i)
        if (const auto waiting = std::ranges::count(lists[i], Challenge::WAITING, &Challenge::State)) tabs[i] = GetString("challenge_tab_waiting", tabs[i], int(waiting));

    const auto& shown = lists[tab];
    std::vector<ChallengeRow> next;
    std::ranges::transform(shown, std::back_inserter(next), ChallengeRow::Of);
    rows.Set(std::move(next));
    endTs = tab == Starter || shown.empty() ? 0 : shown.front().EndChallengeTs;
    trainingPoints = coachTeam->TrainingPoints;
    emit Changed();
}

void ChallengesScreen::OnTabClick(int index) {
    tab = index;
    UpdateUi();
}

QString ChallengesScreen::GetTimeLeft() const {
    if (endTs == 0) return {};
    // Timestamps are in milliseconds, and a time already past counts as 0. With 93784 seconds
    // left, days is 1 and the remaining 7384 seconds read 02:03:04. The days are split off first
    // because QTime starts again at midnight.
    const int seconds = int(std::max(0.0, endTs - TimeUtils::GetCurrentTimestamp()) / 1000), days = seconds / (24 * 3600);
    const QString time = QTime(0, 0).addSecs(seconds % (24 * 3600)).toString("HH:mm:ss");
    return days > 0 ? GetString("challenge_days_left", days, time) : GetString("challenge_time_left", time);
}

void ChallengesScreen::OnCollectClick(const QString& id) {
    if (HasGameInProgress()) {
        ToastWithTranslation("challenge_reward_error");
        return;
    }
    const auto& all = ChallengesEngine::GetInstance().ListChallenges;
    const auto found = std::ranges::find(all, id, &Challenge::Id);
    if (found == all.end()) return;
    // A copy, so that the events and the toast below don't depend on what FinishChallenge does to
    // the list.
    const Challenge challenge = *found;
    ChallengesEngine::GetInstance().FinishChallenge(id, *coachTeam);
    SendEvent("EVENT_CHALLENGE_REWARDED");
    SendEvent(challenge.IsStarter ? "EVENT_CHALLENGE_STARTER" : challenge.IsDaily ? "EVENT_CHALLENGE_DAILY" : "EVENT_CHALLENGE_WEEKLY");
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    Toast(GetString("challenge_rewarded", challenge.Title, challenge.RewardValue));
    UpdateUi();
}

/*
 * Shows one day of the season at a time. Each change of day goes through ShowDay, which keeps the
 * index in range, refills the list and tells QML.
 */
#include "ScheduleScreen.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "SportsTeam.h"

void ScheduleScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Coming back from a match keeps the day that was open. On day 0 this asks for -1, which
    // ShowDay turns into 0.
    if (!fromBack) ShowDay(season->CurrentDay - 1);
}

bool ScheduleScreen::HasNextDay() const { return season && currentDay + 1 < int(season->ListGamedaysIds.size()); }

void ScheduleScreen::ShowDay(int day) {
    // With 30 days the range is 0 to 29. The inner max keeps the upper limit at 0 for an empty
    // season, as std::clamp needs one not below the lower.
    currentDay = std::clamp(day, 0, std::max(0, int(season->ListGamedaysIds.size()) - 1));
    dayLabel = GetString("schedule_day", currentDay + 1);
    games.Set(ScoreRow::OfDay(*season, currentDay, coachTeam->Id));
    emit Changed();
}

void ScheduleScreen::OnGameScoreClick(const QString& gameScoreId) {
    const auto day = season->GetGameDay(currentDay);
    if (day && currentDay < season->CurrentDay)
        NavigateToScreen("Game/GameScore", GameScoreArgs{.GameDayId = day->id, .GameScoreId = gameScoreId});
}

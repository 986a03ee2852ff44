/*
 * Chooses what the card announces as the next milestone and computes how much of the season is
 * over. UpdateUi decides by phase: the playoffs first, then the preseason, then the regular
 * season, where the nearest event ahead wins. Nothing follows the season by itself, so it has to
 * be called again when the day changes.
 */
#include "NextStepsCard.h"
#include "AbstractPlayerScreen.h"
#include "DataContainer.h"
#include "Season.h"

void NextStepsCard::UpdateUi(Season& season) {
    const LeagueRules& rules = season.Rules();
    // CurrentDay counts from 0, hence the day + 1 in the progression. In the preseason both
    // numbers refer to its own, separate length.
    const int day = season.CurrentDay, days = season.IsPreseason ? rules.PreseasonDays : season.DaysInSeason();
    // Each key needs a partner with the ending _hint, whose text takes the target day.
    const auto show = [&](const QString& key, int target) {
        title = GetString(key);
        text = GetString(key + "_hint", target);
    };
    progression = season.IsOffseason || season.IsInPlayoffs() ? "" : GetString("next_step_day_progression", day + 1, days);
    // The cast avoids an integer division, which would give 0 until the last day: day 45 of 180
    // gives 0.25. The cap holds the bar at full when the day runs past the end.
    share = std::min(1.0, double(day) / days);
    // Must come before the plain playoffs branch, which would otherwise speak of the next round to
    // a club that is already out.
    if (season.IsInPlayoffs() && season.IsOutOfPlayoffs(DataContainer::Instance().getPlayerTeamId())) {
        title = GetString("next_step_playoffs");
        text = GetString("simulating_day");
    } else if (season.IsInPlayoffs()) {
        title = GetString("next_step_in_cup");
        text = AbstractPlayerScreen::GetStringOfRound(season, "next_step_in_cup_hints", season.GetPlayoffsRound());
    } else if (season.IsPreseason) show("next_step_opening_day", days);
    else {
        // Whatever comes first: the market closes, the all-stars are elected, young players are chosen, or the cup begins.
        std::pair<int, const char*> next{days, nullptr};
        // Pairs compare by their number first, so min keeps the earliest target. With 160 days, a
        // window that ends on day 99 gives 100; an all-star vote that starts on day 70 then
        // replaces it.
        for (auto& window : rules.TradeWindows)
            if (day <= window.second) next = std::min(next, {window.second + 1, "next_step_trade_deadline"});
        for (auto& vote : rules.Votes)
            if (vote.What == LeagueDay::AllStars && day < vote.First) next = std::min(next, {vote.First, "next_step_all_star"});
        if (season.HasDraft() && day < season.DraftDay()) next = std::min(next, {season.DraftDay() + 1, "next_step_draft"});
        // A null key means that no event lies ahead before the season ends, so the playoffs are
        // announced.
        if (next.second) show(next.second, next.first);
        else {
            title = GetString("next_step_playoffs");
            // The number is the places each table gives directly: 16 clubs with 4 wildcards in 2
            // conferences make (16 - 4) / 2 = 6.
            text = GetString(rules.Conferences > 1 ? "next_step_playoffs_hint_tables" : "next_step_playoffs_hint", days,
                             (rules.PlayoffsClubs - rules.Wildcards) / rules.Conferences);
            if (rules.Wildcards > 0) text += " " + GetString("next_step_playoffs_hint_wildcards", rules.Wildcards);
        }
    }
    emit Changed();
}

#include "NextStepsCard.h"
#include "SoccerGameConsts.h"
#include "SoccerSeason.h"

void NextStepsCard::UpdateUi(const SoccerSeason& season) {
    const int day = season.CurrentDay, days = season.IsPreseason ? SoccerGameConsts::PRESEASON_DAYS : season.DaysInSeason();
    const auto show = [&](const QString& key, int target) {
        title = GetString(key);
        text = GetString(key + "_hint", target);
    };
    progression = season.IsOffseason || season.IsInPlayoffs() ? "" : GetString("next_step_day_progression", day + 1, days);
    share = std::min(1.0, double(day) / days);
    if (season.IsInPlayoffs()) {
        title = GetString("next_step_in_cup");
        text = GetStringArray("next_step_in_cup_hints").value(season.CurrentPlayoffsStep - 1);
    } else if (season.IsPreseason) show("next_step_opening_day", days);
    else if (day < 7) show("next_step_trade_deadline", 7);
    else if (day < 19) show("next_step_all_star", 19);
    else if (day < 25) show("next_step_trade_deadline", 25);
    else show("next_step_playoffs", days);
    emit Changed();
}

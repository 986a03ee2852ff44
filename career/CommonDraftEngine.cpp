#include "CommonDraftEngine.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"

// In the order given to them; before there is one, the weakest club picks first.
CommonDraftEngine::TeamList CommonDraftEngine::GetSortedTeamsForDraft(Season& season, TeamList teams) {
    const bool hasOrder = !teams.empty() && teams.front()->DraftOrder >= 0;
    std::ranges::stable_sort(teams, {}, [&](auto& team) {
        if (hasOrder) return double(team->DraftOrder);
        const auto* stats = season.GetTeamStatsById(team->Id);
        return stats ? stats->Percentage() : 0;
    });
    return teams;
}

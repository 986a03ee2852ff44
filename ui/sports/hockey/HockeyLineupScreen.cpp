/*
 * Fills the hockey lineup view and picks the unit that most needs reinforcement. ShowTeam works
 * out the verdict, hangs callbacks on a new lineup and hands it to lines; swaps go straight into
 * the team, and OnChanged saves them. A lineup that isn't editable gets only the callback for
 * looking at a player.
 */
#include "HockeyLineupScreen.h"
#include "HockeyStatsEngine.h"
#include "TutorialSteps.h"

void HockeyLineupScreen::ShowTeam() {
    verdict = FindWeakestUnit();
    auto lineup = HockeyLines::Of(Team());
    lineup.OnLook = [this](const QString& playerId) { SeePlayer(playerId); };
    if (isEditable) {
        // While the tutorial runs Swap stays unset, though tactics and saving are still wired.
        if (!IsTutorialInProgress())
            lineup.Swap = [this](const QString& one, const QString& other) { Team().SwapPlaces(*Team().GetPlayerById(one), *Team().GetPlayerById(other)); };
        lineup.OnTacticsOpened = [this] {
            tutorial.OnTutorialConditionComplete(*coachTeam, metaObject()->className(), TutorialStep::Strategies);
        };
        lineup.OnChanged = [this] { SaveAndUpdate(); };
    }
    lines.Show(lineup, Team().Color);
}

// Forwards, defencemen or goalkeepers: the one that needs somebody most. Of two the one that more clubs have better.
QString HockeyLineupScreen::FindWeakestUnit() const {
    struct Unit {
        const char* Verdicts;
        HockeyTeam::PlayerList (HockeyTeam::*Players)() const;
    };
    constexpr Unit UNITS[] = {{"hockey_offense_verdicts", &HockeyTeam::GetOffensePlayers},
                              {"hockey_defense_verdicts", &HockeyTeam::GetDefensePlayers},
                              {"hockey_goalie_verdicts", &HockeyTeam::GetGoaliePlayers}};
    // A higher level means greater need, and the same number picks the text from the unit's
    // verdict array.
    const auto levelOf = [&](const Unit& unit) { return HockeyStatsEngine::GetUnitLevel((Team().*unit.Players)()); };
    const auto countBetter = [&](const Unit& unit) {
        const double own = HockeyStatsEngine::GetUnitRating((Team().*unit.Players)());
        const auto& clubs = dynamic_cast<const HockeySeason&>(*season).ListTeams;
        // Strictly better, so the own club never counts itself: a 70 among clubs of 65, 70 and 74
        // gives 1.
        return std::ranges::count_if(clubs, [&](auto& club) { return HockeyStatsEngine::GetUnitRating((*club.*unit.Players)()) > own; });
    };
    // The level decides and the count only breaks ties: of (2, 5), (2, 9) and (1, 12) the second
    // wins. Full equals go to the first in UNITS.
    const auto& weakest = *std::ranges::max_element(UNITS, {}, [&](const Unit& unit) { return std::pair(levelOf(unit), countBetter(unit)); });
    return GetStringArray(weakest.Verdicts).value(levelOf(weakest));
}

void HockeyLineupScreen::OnSortLinesClick() {
    Team().OrganizePositions();
    SaveAndUpdate();
    ToastWithTranslation("hockey_sort_lines_done");
}

void HockeyLineupScreen::OnPlayerDetailsClick() {
    SeePlayer(lines.property("selectedPlayerId").toString());
}

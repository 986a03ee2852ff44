#include "HockeyLineupScreen.h"
#include "ChallengesEngine.h"
#include "HockeyStatsEngine.h"
#include "NavigationArgs.h"
#include "TeamUiUtils.h"
#include "TutorialSteps.h"

void HockeyLineupScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack) {
        const auto* wanted = std::any_cast<LineupArgs>(&args);
        team = std::dynamic_pointer_cast<HockeyTeam>(wanted && !wanted->TeamId.isEmpty() ? season->GetTeamById(wanted->TeamId) : coachTeam);
        if (!team) return Finish();
        isPlayerTeam = team == coachTeam;
        ChallengesEngine::GetInstance().AccomplishStarterChallenge(0);
    } else tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
    UpdateUi();
}

void HockeyLineupScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*team);
    title = isPlayerTeam ? GetString("lineup") : team->City;
    verdict = FindWeakestUnit();
    auto lineup = HockeyLines::Of(*team);
    lineup.OnLook = [this](const QString& playerId) { SeePlayerDetails(team.get(), team->GetPlayerById(playerId).get(), false); };
    if (isPlayerTeam && !HasGameInProgress()) {
        if (!IsTutorialInProgress())
            lineup.Swap = [this](const QString& one, const QString& other) { team->SwapPlaces(*team->GetPlayerById(one), *team->GetPlayerById(other)); };
        lineup.OnTacticsOpened = [this] {
            tutorial.OnTutorialConditionComplete(*coachTeam, metaObject()->className(), TutorialStep::Strategies);
        };
        lineup.OnChanged = [this] {
            SaveSeason(false);
            UpdateUi();
        };
    }
    lines.Show(lineup, team->Color);
    emit Changed();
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
    const auto levelOf = [&](const Unit& unit) { return HockeyStatsEngine::GetUnitLevel((*team.*unit.Players)()); };
    const auto countBetter = [&](const Unit& unit) {
        const double own = HockeyStatsEngine::GetUnitRating((*team.*unit.Players)());
        const auto& clubs = dynamic_cast<const HockeySeason&>(*season).ListTeams;
        return std::ranges::count_if(clubs, [&](auto& club) { return HockeyStatsEngine::GetUnitRating((*club.*unit.Players)()) > own; });
    };
    const auto& weakest = *std::ranges::max_element(UNITS, {}, [&](const Unit& unit) { return std::pair(levelOf(unit), countBetter(unit)); });
    return GetStringArray(weakest.Verdicts).value(levelOf(weakest));
}

void HockeyLineupScreen::OnSortLinesClick() {
    team->OrganizePositions();
    SaveSeason(false);
    UpdateUi();
    ToastWithTranslation("hockey_sort_lines_done");
}

void HockeyLineupScreen::OnSquadClick() { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = team->Id, .IsRosterMode = true}); }

void HockeyLineupScreen::OnPlayerDetailsClick() {
    if (const auto player = team->GetPlayerById(lines.property("selectedPlayerId").toString())) SeePlayerDetails(team.get(), player.get(), false);
}

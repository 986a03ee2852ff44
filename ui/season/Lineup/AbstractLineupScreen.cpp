#include "AbstractLineupScreen.h"
#include "ChallengesEngine.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StrategyPicker.h"
#include "TeamUiUtils.h"
#include "TutorialSteps.h"

void AbstractLineupScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack) {
        const auto* wanted = std::any_cast<LineupArgs>(&args);
        team = wanted && !wanted->TeamId.isEmpty() ? season->GetTeamById(wanted->TeamId) : coachTeam;
        if (!team || !CanShow(*team)) return Finish();
        ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_LINEUP);
    } else tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
    UpdateUi();
}

void AbstractLineupScreen::UpdateUi() {
    isPlayerTeam = team == coachTeam;
    isEditable = isPlayerTeam && !HasGameInProgress();
    club = TeamUiUtils::GetClub(*team);
    title = isPlayerTeam ? GetString("lineup") : team->City;
    ShowTeam();
    emit Changed();
}

void AbstractLineupScreen::SaveAndUpdate() {
    SaveSeason(false);
    UpdateUi();
}

void AbstractLineupScreen::ChooseTactics(StrategyPicker* picker) {
    tutorial.OnTutorialConditionComplete(*coachTeam, metaObject()->className(), TutorialStep::Strategies);
    const bool isChanged = co_await picker->Show(coachTeam);
    if (isChanged) SaveAndUpdate();
}

void AbstractLineupScreen::OnSquadClick() { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = team->Id, .IsRosterMode = true}); }

void AbstractLineupScreen::SeePlayer(const QString& playerId) {
    if (const auto player = team->GetPlayerById(playerId)) SeePlayerDetails(team.get(), player.get(), false);
}

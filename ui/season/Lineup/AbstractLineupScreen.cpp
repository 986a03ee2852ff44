/*
 * Settles whose line-up is shown and what the user may do with it. On the way in the arguments
 * choose the club, and CanShow may refuse it; on the way back the club stays and the tutorial gets
 * its turn. Both ways end in UpdateUi, which sets the flags and the title before ShowTeam, so that
 * a subclass can read them there.
 */
#include "AbstractLineupScreen.h"
#include "ChallengesEngine.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StrategyPicker.h"
#include "TeamUiUtils.h"
#include "TutorialSteps.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

void AbstractLineupScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack) {
        const auto* given = std::any_cast<LineupArgs>(&args);
        const LineupArgs wanted = given ? *given : LineupArgs();
        isSelection = wanted.IsWorldCup();
        team = FindTeam(wanted);
        if (!team || !CanShow(*team)) return Finish();
        if (IsChosen) ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_LINEUP);
    } else tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
    UpdateUi();
}

std::shared_ptr<SportsTeam> AbstractLineupScreen::FindTeam(const LineupArgs& wanted) const {
    const auto cup = WorldCupEngine::GetInstance().GetCurrentWorldCup();
    // A cup that is not there gives null like an unknown club, and the screen closes.
    if (wanted.IsWorldCup()) return cup ? cup->GetTeamById(wanted.WorldCupTeamId) : nullptr;
    if (wanted.IsFreeAgents) return season->GetFreeAgentsTeam();
    // An empty id stands for the coach's own club.
    return wanted.TeamId.isEmpty() ? coachTeam : season->GetTeamById(wanted.TeamId);
}

void AbstractLineupScreen::UpdateUi() {
    // Compares the objects, not their ids: only the very club held in coachTeam counts as his own
    // and can be edited.
    isPlayerTeam = team == coachTeam;
    isEditable = isPlayerTeam && !HasGameInProgress();
    isAdvised = isPlayerTeam && !IsInMyPlayerMode();
    club = TeamUiUtils::GetClub(*team);
    title = isPlayerTeam ? GetString("lineup") : isSelection ? team->Name : team->City;
    ShowTeam();
    emit Changed();
}

void AbstractLineupScreen::SaveAndUpdate() {
    SaveSeason(false);
    UpdateUi();
}

void AbstractLineupScreen::ChooseTactics(StrategyPicker* picker) {
    tutorial.OnTutorialConditionComplete(*coachTeam, metaObject()->className(), TutorialStep::Strategies);
    // The method is suspended here until the picker answers, and its caller goes on meanwhile.
    // Without a change nothing is saved or redrawn.
    const bool isChanged = co_await picker->Show(coachTeam);
    if (isChanged) SaveAndUpdate();
}

void AbstractLineupScreen::OnSquadClick() {
    // For a cup the id must also go into WorldCupTeamId, which FindTeam looks at first; otherwise
    // that stays empty and TeamId decides.
    NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = team->Id, .IsRosterMode = true, .WorldCupTeamId = isSelection ? team->Id : ""});
}

void AbstractLineupScreen::SeePlayer(const QString& playerId) {
    const auto player = team->GetPlayerById(playerId);
    if (player && !isSelection) SeePlayerDetails(team.get(), player.get(), team == season->GetFreeAgentsTeam());
}

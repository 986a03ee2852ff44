/*
 * Finds the user's own player on each arrival and keeps him for the derived career screens. They
 * fill in their part through OnPlayerFound and UpdateUi, which run only once both player pointers
 * are set.
 */
#include "AbstractMyFranchisePlayerScreen.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void AbstractMyFranchisePlayerScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    franchisePlayer = IsInMyPlayerMode() ? MyPlayerEngine::GetInstance().GetPlayer() : nullptr;
    selectedPlayer = franchisePlayer ? coachTeam->GetPlayerById(franchisePlayer->PlayerId) : nullptr;
    // Leaves before the hooks run, so they may use the player without asking. The qualified call
    // skips any Finish of a derived screen.
    if (!selectedPlayer) return AbstractPlayerScreen::Finish();
    if (!fromBack) OnPlayerFound();
    Refresh();
}

void AbstractMyFranchisePlayerScreen::Refresh() {
    club = TeamUiUtils::GetClub(*coachTeam);
    points = NumberExtensions::ToGrouped(franchisePlayer->FranchisePoints);
    // Runs before the signal, so one Changed covers the shared values and those of the derived
    // screen.
    UpdateUi();
    emit Changed();
}

const MyPlayerMetadata& AbstractMyFranchisePlayerScreen::GetMetadata() { return MyPlayerEngine::GetInstance().MyPlayerMetadata; }

QString AbstractMyFranchisePlayerScreen::WordsOf(const char* text) const { return MyPlayerEngine::Rules().WordsOf(text, *selectedPlayer); }
bool AbstractMyFranchisePlayerScreen::IsPitcher() const { return MyPlayerEngine::Rules().IsPitcher(*selectedPlayer); }

/*
 * Finds the player a details page is about and redraws the page. Club and player are looked up
 * anew on each arrival, and the screen closes if either is missing. OnPlayerFound runs only on the
 * way in, and before Refresh, so a subclass can prepare what its UpdateUi needs.
 */
#include "AbstractDetailsScreen.h"
#include "DataContainer.h"
#include "MinorTeam.h"
#include "SharedList.h"
#include "Season.h"
#include "SportsTeam.h"

void AbstractDetailsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Without such arguments the earlier ones stay, so the same player is looked for again.
    if (const auto* wanted = std::any_cast<PlayerDetailsArgs>(&args)) detailsArgs = *wanted;
    selectedTeam = detailsArgs.IsFreeAgents ? season->GetFreeAgentsTeam() : season->GetTeamById(detailsArgs.TeamId);
    selectedPlayer = selectedTeam ? FindPlayer() : nullptr;
    if (!selectedPlayer) return Finish(); // he may have left while another screen was open
    if (!fromBack) OnPlayerFound();
    Refresh();
}

void AbstractDetailsScreen::Refresh() {
    card = PlayerCard(*selectedPlayer, *selectedTeam, detailsArgs.IsFreeAgents);
    UpdateUi();
    emit Changed();
}

std::shared_ptr<SportsPlayer> AbstractDetailsScreen::FindPlayer() const {
    const QString& id = detailsArgs.PlayerId;
    if (detailsArgs.IsMinorTeam) return DataContainer::Instance().GetMinorTeam()->GetPlayerById(id);
    if (!detailsArgs.IsHof) return selectedTeam->GetPlayerById(id);
    // Uses find, as not every club need have an entry; null then closes the screen.
    const auto famous = season->MapHallOfFame.find(selectedTeam->Id);
    return famous == season->MapHallOfFame.end() ? nullptr : FindById(famous->second, id);
}

/*
 * Fills the screen for one offer and hands the finished contract to the player. Navigation finds
 * the team and the player, decides whether this is an extension, and starts the terms, which then
 * hold the years and the money the user edits. Validation asks those terms whether the offer
 * stands, adds it to the player's list of offers, closes the screen and saves.
 */
#include "ContractOfferScreen.h"
#include "NavigationArgs.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

namespace {

constexpr int MAX_YEARS = 3;

// What he would hardly refuse.
double GetStartingSalary(const SportsPlayer& player, bool isExtension) {
    const bool isOurs = isExtension || (player.CurrentContract && player.CurrentContract->isInternational);
    return isOurs ? player.GetPlayerPrice() : player.GetAskedSalary();
}

}

void ContractOfferScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    // any_cast on a pointer gives null for another type, so wrong arguments, like a missing team
    // or player, end in Finish().
    const auto* offer = std::any_cast<ContractOfferArgs>(&args);
    const auto team = !offer ? nullptr : offer->IsFreeAgent ? season->GetFreeAgentsTeam() : season->GetTeamById(offer->TeamId);
    selectedPlayer = team ? team->GetPlayerById(offer->PlayerId) : nullptr;
    if (!selectedPlayer) return Finish();

    isExtensionContract = team == coachTeam && selectedPlayer->CurrentContract && !selectedPlayer->CurrentContract->isInternational;
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    playerName = selectedPlayer->Name;
    playerPositionTitle = GetString("contract_player_header", PlayerUiHelper::GetLevelAndPositionLabel(*selectedPlayer), selectedPlayer->Age);
    portrait = TeamUiUtils::GetPortrait(*selectedPlayer, team->Color);
    rating = Sport::Current().Tables().RatingOf(*selectedPlayer);
    // Three years, or more if he wants more: a wish of 5 gives max(3, 5) = 5.
    const int mostYears = std::max(MAX_YEARS, season->GetYearsForContract(*selectedPlayer));        // an older man may want more
    terms.Start(season, coachTeam, selectedPlayer, isExtensionContract, GetStartingSalary(*selectedPlayer, isExtensionContract), mostYears);
    emit Changed();
}

void ContractOfferScreen::OnValidateClick() {
    const bool canBeSent = terms.CheckForMoney();
    // A second click, or terms that fail, must not add another contract to the list.
    if (!canBeSent || hasValidated) co_return;
    hasValidated = true;
    selectedPlayer->ListOfferedContract.push_back(std::make_shared<SportsContract>(
        terms.contractProposedYears, terms.contractOfferedMoney, isExtensionContract, false, coachTeam->Id, coachTeam->Popularity()));
    Toast(GetString("contract_offer_sent", selectedPlayer->Name));
    Finish();
    co_await SaveSeasonAsync(false);
}

/*
 * Turns the stadium's season into texts ready for display and handles two decisions, the prices
 * and the extension. UpdateUi reads everything anew from the stadium and the engine, then
 * announces it with one signal. Both click handlers are coroutines that wait for an answer and
 * change nothing here when it is no.
 */
#include "StadiumReportScreen.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Strings.h"

void StadiumReportScreen::UpdateUi() {
    const auto& crowds = stadium->ListSeasonAttendances;
    // Before the first match the list is empty, and back() needs at least one entry.
    lastAttendance = NumberExtensions::ToGrouped(crowds.empty() ? 0 : crowds.back());
    averageAttendance = NumberExtensions::ToGrouped(stadium->GetAverageAttendance());
    ticketHolders = NumberExtensions::ToGrouped(stadium->SeasonTicketHolders);
    places.clear();
    for (const auto ranking : Engine().GetRankings()) places << Strings::getOrdinalFor(Engine().GetPlace(*stadium, ranking));
    CountShirts();
    prices = GetString(stadium->GetAveragePrice() == Stadium::StadiumPrice::LOW ? "stadium_prices_low" : "stadium_prices_medium");

    tourists = Engine().AreTouristsEnabled() ? Engine().GetTouristReport(*stadium) : "";

    canBuild = stadium->CanPayExtension() && season->IsOffseason;
    // Money is judged before the calendar: a club that can't pay reads so in any part of the year,
    // and one that can pay reads the off-season text during the season.
    const char* state = canBuild ? "stadium_extension_label" : stadium->CanPayExtension() ? "stadium_extension_label_offseason" : "stadium_extension_not_enough_money";
    extension = stadium->CanBuildExtension() ? GetString(state, stadium->Name, ToMoney(stadium->GetExtensionPrice())) : "";
    emit Changed();
}

// All of them, and whose sell best of those who are still there.
void StadiumReportScreen::CountShirts() {
    constexpr std::size_t SHOWN = 3;
    const int total = stadium->GetTotalJerseySales();
    shirts = total == 0 ? "" : NumberExtensions::ToGrouped(total);
    shirtNames.clear(), shirtCounts.clear();
    auto sold = stadium->mapPlayerIdAndJerseySales.values_container();
    // Whoever has left goes out before the cut to three, so former players take no place, and the
    // lookup by id below finds a player for each entry.
    std::erase_if(sold, [this](auto& entry) { return !coachTeam->GetPlayerById(entry.first); });
    std::ranges::stable_sort(sold, std::greater(), [](auto& entry) { return entry.second; });
    // With two sellers left, min(2, 3) keeps both; resize alone would add empty entries.
    sold.resize(std::min(sold.size(), SHOWN));
    for (auto& [playerId, count] : sold) {
        shirtNames << GetString("stadium_shirts_with", coachTeam->GetPlayerById(playerId)->Name);
        shirtCounts << NumberExtensions::ToGrouped(count);
    }
}

void StadiumReportScreen::OnPricesClick() {
    const bool isEdited = co_await pricesSheet.Edit(*stadium);
    if (!isEdited) co_return;
    // The sheet holds only copies, so they must be in the stadium before it is saved and shown
    // again.
    pricesSheet.Apply(*stadium);
    SaveListStadiums();
    UpdateUi();
}

void StadiumReportScreen::OnExtensionBuildClick() {
    const bool isBuilt = co_await BuildExtension();
    if (!isBuilt) co_return;
    Toast(GetString("stadium_extension_success", stadium->Name));
    Finish();
}

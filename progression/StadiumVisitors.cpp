/*
 * Measures how well a stadium meets the wishes of tourists and lets that decide what follows.
 * GetTouristNeeds works out the figures; the report speaks of the weakest, ReceiveTourists adds
 * their average to the stadium's points, and ManageSpecialGuests builds the chance of a guest on
 * it. These methods dereference the tourist metadata, so AreTouristsEnabled has to hold first.
 * Changes to the stadium are not saved here.
 */
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "RandomExtension.h"
#include "Season.h"
#include "StadiumEngine.h"

bool StadiumEngine::AreTouristsEnabled() const {
    const auto season = DataContainer::Instance().GetSeason();
    return season && season->Rules().HasTourists && StadiumData.GetPopulationMetaById(StadiumPopulationMetadata::POPULATION_TOURIST_ID);
}

// The bigger the stadium, the more they expect.
StadiumEngine::Needs StadiumEngine::GetTouristNeeds(const Stadium& stadium) const {
    const auto& tourists = *StadiumData.GetPopulationMetaById(StadiumPopulationMetadata::POPULATION_TOURIST_ID);
    // Percentage of the need that is met, which may exceed 100. With 6 offered, a need of 4 per
    // level and size 2, it is 6 of 12, so 50. Size can be 0, hence the + 1, and the maximum avoids
    // dividing by zero.
    const auto share = [&](int offered, int needPerLevel) { return int(float(offered) / float(std::max(1, needPerLevel) * (stadium.Size + 1)) * 100); };

    int food = 0;
    for (auto& dish : StadiumData.ListStadiumFood)
        if (stadium.HasOnMenu(dish)) food += int(GetFoodFactor(stadium, dish, &tourists) * float(dish.TouristValue));
    const int shops = int(std::ranges::count(GetListStadiumShops(stadium), StadiumShop::TYPE_MEMORABILIA, &StadiumShop::Type));
    const auto known = std::ranges::find(stadium.listPopulations, tourists.Id, &StadiumPopulationData::PopulationMetaId);
    return {.Food = share(food, tourists.FoodNeedPerLevel),
            .Shops = share(shops, tourists.ShopNeedsPerLevel),
            .Monuments = share(CountDecorations(stadium), tourists.MonumentsNeedsPerLevel),
            .Events = known == stadium.listPopulations.end() ? StadiumPopulationData().EventNeed : known->EventNeed};
}

QString StadiumEngine::GetTouristReport(const Stadium& stadium) const {
    const auto& tourists = *StadiumData.GetPopulationMetaById(StadiumPopulationMetadata::POPULATION_TOURIST_ID);
    const Needs needs = GetTouristNeeds(stadium);
    const std::pair<int, const std::vector<QString>*> wishes[] = {
        {needs.Food, tourists.RequireAChef && !stadium.Chef && AreChefsAvailable() ? &tourists.ListMessagesMissingChef : &tourists.ListMessagesFoodMissing},
        {needs.Shops, &tourists.ListMessagesMemorabiliaMissing},
        {needs.Monuments, &tourists.ListMessagesMonumentsMissing},
        {needs.Events, &tourists.ListMessagesEventsMissing}};
    // The first of equal shares wins, in the order listed above. With 80, 40, 40 and 100 the
    // report is about shops.
    const auto& [share, texts] = *std::ranges::min_element(wishes, {}, [](auto& wish) { return wish.first; });
    const auto& report = share < 100 ? *texts : tourists.ListMessagesAllNeedsFilled;
    // Picked by the number of attendances, not by dice, so the choice stays the same until that
    // number changes: 7 attendances and 3 texts give index 1.
    return report.empty() ? QString() : report[std::size_t(stadium.ListSeasonAttendances.size()) % report.size()];
}

const StadiumGuest* StadiumEngine::GetGuest(const Stadium& stadium) const {
    return stadium.StadiumGuestId.isEmpty() ? nullptr : StadiumData.GetGuestById(stadium.StadiumGuestId);
}

void StadiumEngine::ReceiveTourists(Stadium& stadium) const {
    const auto& tourists = *StadiumData.GetPopulationMetaById(StadiumPopulationMetadata::POPULATION_TOURIST_ID);
    auto& population = stadium.GetPopulationDataById(tourists.Id);
    // Comes before GetTouristNeeds, which reads the EventNeed of this same record; the event's end
    // is entered only after the points are given.
    population.OnGamePlayed(tourists);
    stadium.TouristsValuePoints += GetTouristNeeds(stadium).GetAverage();
    if (stadium.UpcomingEvent) population.OnEventEnded(tourists);
}

// On two days of the season somebody known may come, likelier to where tourists like it.
void StadiumEngine::ManageSpecialGuests(Stadium& stadium, const HomeGame& game, IPostmanEngine& postmanEngine) const {
    const bool isFirstDay = game.SeasonDay == StadiumData.seasonDayForSpecialGuest, isSecondDay = game.SeasonDay == StadiumData.seasonDay2ForSpecialGuest;
    if ((!isFirstDay && !isSecondDay) || !stadium.StadiumGuestId.isEmpty() || StadiumData.ListPotentialGuests.empty()) return;
    // Size 3 with an average of 80 gives 3 + 8 = 11 on the first day and 5 on the second. Size 0
    // gives no chance at all.
    const int chance = stadium.Size == 0 ? 0 : stadium.Size + GetTouristNeeds(stadium).GetAverage() / 10;
    if (RandomExtension::RollD100() >= (isFirstDay ? chance : chance / 2)) return;
    const auto& guests = StadiumData.ListPotentialGuests;
    const StadiumGuest& guest = guests[RandomExtension::NextInt(int(guests.size()) - 1)];
    stadium.StadiumGuestId = guest.Id;
    // The guest is set either way; only the message is left out when ShouldBuild is true.
    if (!game.ShouldBuild) postmanEngine.SendSpecialGuestMessage(stadium, guest);
}

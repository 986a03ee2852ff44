/*
 * Finds records of the stadium catalogue by id or type, and rates food in stars. The getters share
 * one linear search, which gives a pointer into the vector searched, or null when nothing matches.
 * Such a pointer holds only while that vector isn't changed.
 */
#include "StadiumData.h"
#include "Saved.h"

SAVED(StadiumFood, Id, Name, SuperCategory, Category, FansValue, FamilyValue, TouristValue)
SAVED(StadiumShop, Id, Name, Description, Type, Level, SizeRequired, ListUnlockedFoods)
SAVED(StadiumEvent, Id, Name, Description, Help, fieldHint, EventAttractionName, Price, type, Bonus, FansPoints, FamilyPoints)
SAVED(StadiumData, ListGenerators, MonumentGenerator, ListShops, ListEvents, ListStadiumFood, ListAwardsTitles, ListAwardsMessages,
      AreChefsAvailable, StadiumChefData, seasonDayForSpecialGuest, seasonDay2ForSpecialGuest, ListStadiumPopulationMetadatas,
      ListPotentialGuests, ListSouvenirMetadatas, ListSouvenirTextMetadatas)
SAVED(StadiumGuest, BonusType, BonusValue)
SAVED(StadiumPopulationMetadata, Id, Name, Description, ShopNeedsPerLevel, MonumentsNeedsPerLevel, DaysBeforeEventNeedLapses,
      EventNeedDecreasePerDay, FoodNeedPerLevel, CanHaveTheirOwnFoodTrend, DefaultFoodFactor, FoodTrendTrendyFactor, FoodTrendUntrendyFactor,
      FoodLassitudeFactor, RequireAChef, ListMessagesMissingChef, ListMessagesFoodMissing, ListMessagesMemorabiliaMissing,
      ListMessagesMonumentsMissing, ListMessagesEventsMissing, ListMessagesAllNeedsFilled)

int StadiumFood::GetStars() const {
    // TouristValue doesn't count. A sum up to 3 gives one star, 4 or 5 two, and 6 or more three: 2
    // for fans and 3 for families make 5, so two stars.
    const int value = FansValue + FamilyValue;
    return value > 5 ? 3 : value > 3 ? 2 : 1;
}

namespace {

// The member serves as projection: it is read from one record after another and compared with the
// id, and the first match wins. Records come in as const, so the result points to const.
template <class Records, class Id, class Member> auto Find(const Records& records, const Id& id, Member member) {
    const auto found = std::ranges::find(records, id, member);
    return found == records.end() ? nullptr : &*found;
}

}

const StadiumFood* StadiumData::GetFoodById(int id) const { return Find(ListStadiumFood, id, &StadiumFood::Id); }
const StadiumGuest* StadiumData::GetGuestById(const QString& id) const { return Find(ListPotentialGuests, id, &StadiumGuest::Id); }
const StadiumPopulationMetadata* StadiumData::GetPopulationMetaById(int id) const {
    return Find(ListStadiumPopulationMetadatas, id, &StadiumPopulationMetadata::Id);
}
const SouvenirMetadata* StadiumData::GetSouvenirMetadataByType(Souvenir::SouvenirType type) const {
    return Find(ListSouvenirMetadatas, type, &SouvenirMetadata::Type);
}

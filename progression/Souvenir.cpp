#include "Souvenir.h"
#include "Saved.h"
#include "TimeUtils.h"

SAVED(Souvenir, Id, Type, Label, PlayerName, Year)
SAVED(StadiumSouvenir, Id, Section, SouvenirType, MonumentType, Rarity, EntityId, EntityName, Description, EndBuilding, Year)
SAVED(SouvenirMetadata, Type, Label, Color, Image, Price, ListCompatibleTypes)
SAVED(SouvenirTextMetadata, Type, Descriptions, ListAllStarSections, ListMvpSections, ListPlayerAndDefenderYearSections)

// One that would take longer than any was begun while the clock was wrong, and stands.
bool StadiumSouvenir::IsBuilding() const {
    const auto seconds = TimeUtils::TimestampToDateTime(TimeUtils::GetCurrentTimestamp()).secsTo(EndBuilding);
    return seconds > 0 && seconds <= HOURS_TO_BUILD * 3600;
}

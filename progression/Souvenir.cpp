/*
 * Names the saved fields of souvenirs and monuments, and lets TimeUtils tell from EndBuilding and
 * the 24 hours of work whether a monument is still being built.
 */
#include "Souvenir.h"
#include "Saved.h"
#include "TimeUtils.h"

SAVED(Souvenir, Id, Type, Label, PlayerName, Year)
SAVED(StadiumSouvenir, Id, Section, SouvenirType, MonumentType, Rarity, EntityId, EntityName, Description, EndBuilding, Year)
SAVED(SouvenirMetadata, Type, Label, Color, Image, Price, ListCompatibleTypes)
SAVED(SouvenirTextMetadata, Type, Descriptions, ListAllStarSections, ListMvpSections, ListPlayerAndDefenderYearSections)

bool StadiumSouvenir::IsBuilding() const { return TimeUtils::IsAwaited(EndBuilding, HOURS_TO_BUILD); }

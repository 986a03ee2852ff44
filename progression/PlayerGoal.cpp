/*
 * Names the fields of the goal records for SAVED, and moves a goal on without passing its target:
 * 8 of 10 plus 5 gives 10.
 */
#include "PlayerGoal.h"
#include "Saved.h"

SAVED(PlayerGoalMetadata, Id, Name, Description, SuccessText, MinRange, MaxRange, CanRangeBeMultipliedByLevel, Type, Kind)
SAVED(PlayerGoalMetadatas, ListGoalMetadatas)
SAVED(PlayerGoalGenericMetadatas, TrainingPointsRequiredForLevelUp, MaxLevel, ResetGoalPrice)
SAVED(PlayerGoal, MetadataId, Target, CurrentProgress)
SAVED(PlayerGoalData, FavoritePlayerId, MapPlayerIdAndlevel, MapPlayerIdAndGoal)

void PlayerGoal::IncrementProgress(int count) { CurrentProgress = std::min(Target, CurrentProgress + std::abs(count)); }

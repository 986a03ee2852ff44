/*
 * Names the fields of the saga and season pass progress for Saved.h.
 */
#include "MpProgression.h"
#include "Saved.h"

SAVED(SagaProgression, CurrentSagaMapId, CurrentSagaMapLevelId, CurrentSeriesWins, CurrentSeriesLoses, CurrentSagaMapProgression,
      MapSagaIdAndStars)
SAVED(BattlePassProgression, CurrentWeek, LastClaimedFreeRewardLevel, LastClaimedPremiumRewardLevel, ListSeasonTitles)

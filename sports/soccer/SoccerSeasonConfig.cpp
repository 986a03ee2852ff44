/*
 * Names both fields that soccer adds to the config for saving.
 */
#include "SoccerSeasonConfig.h"
#include "Saved.h"

SAVED(SoccerSeasonConfig, CountryId, AreInjuriesEnabled)

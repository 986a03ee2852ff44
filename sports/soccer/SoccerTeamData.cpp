/*
 * Names the fields of SoccerCountry and SoccerTeamData for SAVED.
 */
#include "SoccerTeamData.h"
#include "Saved.h"

SAVED(SoccerCountry, Id, Name, ListCities)
SAVED(SoccerTeamData, ListCountries)

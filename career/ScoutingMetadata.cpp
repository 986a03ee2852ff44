/*
 * Names for SAVED the fields of continents, scouting tables and reports. Each list holds all data
 * members of its struct, so a new member needs an entry here to be handled like the others.
 */
#include "ScoutingMetadata.h"
#include "Saved.h"
#include "ScoutingReport.h"

// Continents are part of ScoutingMetadata through ListContinents, while reports are stored
// separately: SaveListScouts writes them next to the scouts and prospects they refer to by id.
SAVED(Continent, Id, Name, Image, ListCities, ListNames, WorldCupTeamName, WorldCupTeamLogo, WorldCupTeamColor)
SAVED(ScoutingMetadata, ProspectProbability, ScoutRatingLowAccuracy, ScoutRatingMediumAccuracy, ScoutRatingHighAccuracy,
      ScoutSkillMediumThreshold, ScoutSkillHighThreshold, ProbabilityForRetiredToScout, ListScoutLevelUpRequiredProspects,
      ListScoutLevelUpRequiredPicks, ListScoutLevelUpTrainingPrices, ListDraftScoutLevelUpRequiredProspects, ProbabilityToSendRumorMessage,
      RefreshDraftScoutsPrice, ListContinents, ListScoutBios, ListEpithets, ListNicknames, ListJobs, ListTeamSizes, ListFirstNewspapers,
      ListSecondNewspapers, ListCompanies, ListFirstFakeTeams, ListSecondFakeTeams, ListFirstBooks, ListSecondBooks, ListRetiredPlayerScoutBios,
      ListCoachBios, YsoldeBio, QuindrelBio, ListReportIntroductions, ListRatingContactReports, ListRatingPowerReports, ListRatingSpeedReports,
      ListRatingPitchingReports, ListRatingCommandReports, ListRatingStrikeoutsReports, ListRatingDefenseReports, ListRatingBadAdjectives,
      ListRatingBelowAverageAdjectives, ListRatingAboveAverageAdjectives, ListRatingGreatAdjectives, ListRatingReportLabel,
      ListDraftReportAmazingPlayers, ListDraftReportAwfulPlayers, ListDraftReportBadPlayers, ListDraftReportMediumPlayers,
      ListDraftReportGoodPlayers, ListDraftReportGreatPlayers)
SAVED(ScoutingReport, ScoutId, PlayerId, AccuracyLevel, Rating, VariationFactor, ReportText)

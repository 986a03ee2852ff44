/*
 * Plain data that steers scouting: chances, thresholds and prices, and the words for bios and
 * reports. InitMetadata copies a whole set into the engine, replacing the defaults given here.
 */
#pragma once
#include <QString>

#include <vector>

// A region of the world: its people and places.
struct Continent {
    // Also the position in ListContinents, because LookForProspect uses it as an index.
    int Id = 0;
    QString Name, Image;
    std::vector<QString> ListCities, ListNames;
    QString WorldCupTeamName, WorldCupTeamLogo, WorldCupTeamColor;
};

// The tables and word pools of scouting.
struct ScoutingMetadata {
    double ProspectProbability = 10;
    // Percentage points by which an estimate may miss, less 5 for each level above the first: at
    // level 5 a LOW look still has 50 - 20 = 30.
    int ScoutRatingLowAccuracy = 50, ScoutRatingMediumAccuracy = 25, ScoutRatingHighAccuracy = 10;
    int ScoutSkillMediumThreshold = 40, ScoutSkillHighThreshold = 80;
    int ProbabilityForRetiredToScout = 0;
    // For scouts, required prospects and training prices are read at Level - 1, so levels 1 to 4
    // need an entry each.
    std::vector<int> ListScoutLevelUpRequiredProspects, ListScoutLevelUpRequiredPicks, ListScoutLevelUpTrainingPrices,
        ListDraftScoutLevelUpRequiredProspects;
    int ProbabilityToSendRumorMessage = 3, RefreshDraftScoutsPrice = 250;
    std::vector<Continent> ListContinents;

    // People's stories, and the words they are made of.
    std::vector<QString> ListScoutBios, ListEpithets, ListNicknames, ListJobs, ListTeamSizes, ListFirstNewspapers, ListSecondNewspapers,
        ListCompanies, ListFirstFakeTeams, ListSecondFakeTeams, ListFirstBooks, ListSecondBooks, ListRetiredPlayerScoutBios, ListCoachBios;
    QString YsoldeBio, QuindrelBio;

    // What reports are made of.
    std::vector<QString> ListReportIntroductions, ListRatingContactReports, ListRatingPowerReports, ListRatingSpeedReports,
        ListRatingPitchingReports, ListRatingCommandReports, ListRatingStrikeoutsReports, ListRatingDefenseReports, ListRatingBadAdjectives,
        ListRatingBelowAverageAdjectives, ListRatingAboveAverageAdjectives, ListRatingGreatAdjectives, ListRatingReportLabel;
    std::vector<QString> ListDraftReportAmazingPlayers, ListDraftReportAwfulPlayers, ListDraftReportBadPlayers, ListDraftReportMediumPlayers,
        ListDraftReportGoodPlayers, ListDraftReportGreatPlayers;
};

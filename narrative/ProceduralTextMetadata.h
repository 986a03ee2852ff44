/*
 * Holds the vocabulary of generated texts in three forms: samples that build their own word or
 * pair, synonyms looked up by token, and plain lists of plot phrases from which the caller draws.
 */
#pragma once
#include <QString>

#include <vector>

// A pool of words, or of pairs of words.
struct ProceduralTextSample {
    enum SampleType : int { ONE_WORD, TWO_WORDS };
    SampleType Type = ONE_WORD;
    // The second list counts only with TWO_WORDS, which needs it filled.
    std::vector<QString> ListWords, ListSecondWords;

    QString GenerateText() const;
};

struct ProceduralTextSynonym {
    QString Token;                          // in lower case
    std::vector<QString> ListSynonyms;
    // If true, the token joins the draw: two synonyms then make three choices.
    bool IsTokenAValidChoice = true;

    QString GetTokenOrSynonym() const;
};

// All that generated texts draw from.
struct ProceduralTextMetadata {
    ProceduralTextSample ListUniversities, ListSportsTeamNames, ListFirstNames, ListFirstNamesMale, ListFirstNamesFemale, ListLastNames,
        ListSimpleMovies, ListComplexMovies, ListItemEpithets, ListItemSuffixes, ListBooks, ListBands, ListRestaurants, ListCities,
        ListGreetings, ListNewspapers, ListCompanies, ListHotels, ListCountries, ListPlacesToVisit, ListFashionBrands, ListJobs;
    std::vector<ProceduralTextSynonym> ListSynonyms;
    std::vector<QString> ListPlotNpcGoals, ListPlotNemesisGoals, ListPlotNpcRelationship, ListPlotPlaces, ListPlotGoalTransitions,
        ListPlotTimePeriods, ListPlotActivities;

    // Null if the token has no entry. The pointer leads into ListSynonyms, so it must not be kept
    // once that list changes.
    const ProceduralTextSynonym* GetSynonymForToken(const QString& token) const;
};

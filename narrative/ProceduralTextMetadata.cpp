/*
 * Draws random words for generated texts and looks up synonyms. A sample yields a word or a pair,
 * while a synonym is first found by its token and then asked for a replacement.
 */
#include "ProceduralTextMetadata.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(ProceduralTextSample, Type, ListWords, ListSecondWords)
SAVED(ProceduralTextSynonym, Token, ListSynonyms, IsTokenAValidChoice)
SAVED(ProceduralTextMetadata, ListUniversities, ListSportsTeamNames, ListFirstNames, ListFirstNamesMale, ListFirstNamesFemale, ListLastNames,
      ListSimpleMovies, ListComplexMovies, ListItemEpithets, ListItemSuffixes, ListBooks, ListBands, ListRestaurants, ListCities, ListGreetings,
      ListNewspapers, ListCompanies, ListHotels, ListCountries, ListPlacesToVisit, ListFashionBrands, ListJobs, ListSynonyms, ListPlotNpcGoals,
      ListPlotNemesisGoals, ListPlotNpcRelationship, ListPlotPlaces, ListPlotGoalTransitions, ListPlotTimePeriods, ListPlotActivities)

QString ProceduralTextSample::GenerateText() const {
    // Without first words the result is empty for either type, even if there are second words.
    if (ListWords.empty()) return "";
    const QString word = ListExtensions::Sample(ListWords);
    // The halves are drawn separately: 3 first and 4 second words can make 12 pairs.
    return Type == ONE_WORD ? word : word + " " + ListExtensions::Sample(ListSecondWords);
}

QString ProceduralTextSynonym::GetTokenOrSynonym() const {
    // A copy, so that adding the token leaves the stored list as it was.
    auto choices = ListSynonyms;
    if (IsTokenAValidChoice) choices.push_back(Token);
    return ListExtensions::Sample(choices);
}

const ProceduralTextSynonym* ProceduralTextMetadata::GetSynonymForToken(const QString& token) const {
    // Only the token asked for is lowered: "Big" finds a stored "big", but a stored "Big" would
    // not be found. The first match wins.
    const auto found = std::ranges::find(ListSynonyms, token.toLower(), &ProceduralTextSynonym::Token);
    return found == ListSynonyms.end() ? nullptr : &*found;
}

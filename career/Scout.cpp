/*
 * Moves a scout through the stages of following a prospect and counts his successes. StartScouting
 * ties him to a prospect and makes him wait, StaysFor answers with a number of days, and
 * ContinueScouting uses them up day by day. HasFinishedScoutingReport then frees him for the next
 * prospect and counts the report. Both success counters go through Count, which notices when a new
 * level comes within reach.
 */
#include "Scout.h"
#include "IPostmanEngine.h"
#include "ProceduralTextMetadata.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "ScoutingMetadata.h"
#include "SportsPlayer.h"

SAVED(Scout, Id, Gender, FirstName, Name, Nickname, Bio, Age, CurrentContinentId, OriginContinent, OriginCity, UniversityId, ScoutedPlayerId,
      ScoutedPlayerDaysSpent, ScoutedPlayerBaseRating, IsWaitingADecision, DaysRemainingToScout, Level, ScoutedPlayers, DraftedPlayers,
      IsFormerPlayer, Avatar, MinPlayerSkillLevel, Personality, listTags)

Scout::Scout()
    : Id(RandomExtension::GenerateId()), Gender(RandomExtension::NextInt(GENDER_FEMALE, GENDER_MALE)), Age(RandomExtension::NextInt(32, 52)),
      Personality(PersonalityArchetype(RandomExtension::NextInt(Innocent, Creator))) {}

Scout::Scout(const QString& name, int continentId, const QString& originCity) : Scout() {
    Name = name;
    CurrentContinentId = OriginContinent = continentId;
    OriginCity = originCity;
}

void Scout::GenerateFirstNameFromGender(const ProceduralTextMetadata& metadata) {
    FirstName = (IsFemale() ? metadata.ListFirstNamesFemale : metadata.ListFirstNamesMale).GenerateText();
}

bool Scout::HasPositiveAttitude() const {
    switch (Personality) {
    case Sage: case Explorer: case Outlaw: case Magician: case Everyman: case Ruler: return false;
    default: return true;
    }
}

void Scout::StartScouting(const SportsPlayer& prospect, int baseRating) {
    ScoutedPlayerId = prospect.Id;
    ScoutedPlayerBaseRating = baseRating;
    ScoutedPlayerDaysSpent = 1;
    IsWaitingADecision = true;
}

void Scout::StaysFor(int days) {
    DaysRemainingToScout = days;
    IsWaitingADecision = false;
}

// After StaysFor(3) this returns false, false, true, while the days spent climb from 1 to 4;
// FinishReport derives the accuracy from them.
bool Scout::ContinueScouting() {
    ++ScoutedPlayerDaysSpent;
    return --DaysRemainingToScout <= 0;
}

void Scout::HasFinishedScoutingReport(const ScoutingMetadata& metadata, IPostmanEngine& postmanEngine) {
    CloseScoutingSeason();
    Count(ScoutedPlayers, metadata, postmanEngine);
}

void Scout::OnProspectDrafted(const ScoutingMetadata& metadata, IPostmanEngine& postmanEngine) { Count(DraftedPlayers, metadata, postmanEngine); }

void Scout::CloseScoutingSeason() {
    ScoutedPlayerId.clear();
    ScoutedPlayerDaysSpent = ScoutedPlayerBaseRating = DaysRemainingToScout = 0;
    IsWaitingADecision = false;
}

// Comparing before and after the increment sends the letter once, on the step that meets the
// condition. With 5 reports required and one drafted player, going from 4 to 5 sends it, and 5 to
// 6 doesn't.
void Scout::Count(int& successes, const ScoutingMetadata& metadata, IPostmanEngine& postmanEngine) {
    const bool couldAlready = CanLevelUp(metadata);
    ++successes;
    if (!couldAlready && CanLevelUp(metadata)) postmanEngine.SendScoutLevelUpMessage(*this);
}

bool Scout::CanLevelUp(const ScoutingMetadata& metadata) const {
    // The level check must come first: the table is indexed by Level - 1, and at() throws if it
    // has no entry for the last level.
    return !HasReachedMaxLevel() && DraftedPlayers > 0 && ScoutedPlayers >= metadata.ListScoutLevelUpRequiredProspects.at(Level - 1);
}

int Scout::GetNextTrainingLevelPrice(const ScoutingMetadata& metadata) const { return metadata.ListScoutLevelUpTrainingPrices.at(Level - 1); }

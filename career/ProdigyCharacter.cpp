/*
 * Does the arithmetic behind a prodigy: it reads and raises skills, keeps moods within bounds,
 * tests whether an event may happen, pays out what a choice brings and reads values off a curve.
 * The engine asks a condition about a character, and a reward then changes that character, mostly
 * through the bounded setters defined here. The SAVED lists name the fields of each struct and
 * have to be kept in step with the header. Nothing here decides when a character is saved; that is
 * left to the engine.
 */
#include "ProdigyCharacter.h"
#include "Saved.h"

SAVED(ProdigyEquipment, Id, Name, IsEnabled, IsForPitchers, IsForBatters, Type, Rarity, ItemColor, DecorationColor, Skill1Bonus, Skill2Bonus, Skill3Bonus, Skill4Bonus)
SAVED(ProdigyGameResult, WasProdigyHome, OpponentTeamName, HomeScore, VisitorScore, ProdigyScoringLine, GameScore, ProdigyPointsReward, ProdigySkillsReward)
SAVED(ProdigyCharacter, Id, FirstName, Name, Level, Position, University, LevelSkills, LevelMorale, LevelConfidence, ProdigyPoints, SkillPoints, Skill1, Skill2,
      Skill3, Skill4, Popularity, LoveLevel, ListPersonalityTraits, ListOwnedItemsId, ListShopItemsId, ListEquipedItems, ListPreviousEventsId, LastGameResult,
      NextGameTime, NextShopRefreshTime, GamesSinceLastPotentialEvent, WeekendDiscountItemId, GamesPlayedThisSeason, AtBat, Hits, Homeruns, Runs, Innings,
      Strikeouts, Walks, Steals, EntourageCoachName, EntourageBestFriend, EntourageGirlfriend, ListEntourageTeammates, WaitingEventId)
SAVED(ProdigyRandomEventCondition, Type, Value, PreviousEventId, RequiredTrait)
SAVED(ProdigyEventReward, Type, Value, NewTrait)
SAVED(ProdigyRandomEventChoice, Text, Consequence, ListRewards)
SAVED(ProdigyRandomEvent, Id, Title, IsUnique, ForPitchersOnly, ForBattersOnly, ListConditions, Text, ListChoices)
SAVED(ProdigyCurve, X, Y)
SAVED(ProdigyMetadata, HighSchoolName, SkillPricesCurve, SimulationScoringCurve, RewardProdigyPointsCurve, RewardSkillsPointsCurve, TimeBetweenGames,
      DaysInSeason, ListEndHighSchoolMessages, ListEndUniversityYearMessages, ListEndProdigyMessages, DropRateLegendary, DropRateEpic, DropRateRare,
      DropRateUncommon, EquipmentCommonPrice, EquipmentUncommonPrice, EquipmentRarePrice, EquipmentEpicPrice, EquipmentLegendaryPrice, PriceToRefreshShop,
      ListEvents, ProbabilityForRandomEvent, EquipmentHoursBetweenRefresh, ListEquipments, InitialItemId, ListSummerChoices, ListTrainingPrices,
      ListTrainingSkillsPoints)

int ProdigyEquipment::GetBonus(int skill) const {
    // The order must match ProdigyCharacter::GetSkill, since the engine adds the two for the same
    // index. An index out of range takes the nearest end, so 7 reads Skill4Bonus.
    const int bonuses[] = {Skill1Bonus, Skill2Bonus, Skill3Bonus, Skill4Bonus};
    return bonuses[std::clamp(skill, 0, 3)];
}

int ProdigyCharacter::GetSkill(int index) const {
    const int skills[] = {Skill1, Skill2, Skill3, Skill4};
    return skills[std::clamp(index, 0, SKILLS - 1)];
}

void ProdigyCharacter::ImproveSkill(int index, int bonus) {
    // Pointers rather than copies, so that the reference below changes the character's own field.
    int* skills[] = {&Skill1, &Skill2, &Skill3, &Skill4};
    int& skill = *skills[std::clamp(index, 0, SKILLS - 1)];
    // 98 with a bonus of 5 stops at 100. The lower ceiling of the current year is not known here;
    // TrainPlayer keeps to it.
    skill = std::min(100, skill + bonus);
}

// The moods and LoveLevel stop at both ends, and what goes beyond is lost: 9 plus 3 gives 10, and
// 2 off again gives 8.
void ProdigyCharacter::ChangeSkillsLevel(int change) { LevelSkills = std::clamp(LevelSkills + change, 0, 10); }
void ProdigyCharacter::ChangeMoraleLevel(int change) { LevelMorale = std::clamp(LevelMorale + change, 0, 10); }
void ProdigyCharacter::ChangeConfidenceLevel(int change) { LevelConfidence = std::clamp(LevelConfidence + change, 0, 10); }
void ProdigyCharacter::AddPopularity(int value) { Popularity = std::min(100, Popularity + value); }
void ProdigyCharacter::AddLoveLevel(int value) { LoveLevel = std::clamp(LoveLevel + value, 0, 10); }
void ProdigyCharacter::ResetSeasonStats() { AtBat = Hits = Homeruns = Runs = Innings = Strikeouts = Walks = Steals = 0; }

bool ProdigyRandomEventCondition::IsTrueFor(const ProdigyCharacter& character) const {
    switch (Type) {
    // An upper bound, unlike the other comparisons with Value: 2 holds in years 0 to 2.
    case MAX_LEVEL: return Value >= float(character.Level);
    case MIN_LEVEL: return Value <= float(character.Level);
    case POPULARITY: return Value <= float(character.Popularity);
    case LEVEL_SKILL: return Value <= float(character.LevelSkills);
    case LEVEL_MORALE: return Value <= float(character.LevelMorale);
    case LEVEL_CONFIDENCE: return Value <= float(character.LevelConfidence);
    // An event counts from the moment it is drawn, since GenerateEventIfNeeded lists it before
    // there is an answer.
    case PREVIOUS_EVENT: return std::ranges::count(character.ListPreviousEventsId, PreviousEventId) > 0;
    case TRAIT: return std::ranges::count(character.ListPersonalityTraits, RequiredTrait) > 0;
    case LOVE_MIN_LEVEL: return Value <= float(character.LoveLevel);
    case NO_LOVE: return character.LoveLevel == 0;
    }
    // A type outside the enum is never met, which keeps its event from being drawn.
    return false;
}

void ProdigyEventReward::Apply(ProdigyCharacter& character) const {
    // The fraction is cut off towards zero, so 2.9 gives 2 and -0.5 changes nothing.
    const int value = int(Value);
    switch (Type) {
    // A loss larger than what he has leaves 0 and no debt: 3 points and a Value of -5 give 0.
    case ProdigyPoints: character.ProdigyPoints = std::max(0, character.ProdigyPoints + value); break;
    case SkillPoints: character.SkillPoints = std::max(0, character.SkillPoints + value); break;
    case Trait: character.ListPersonalityTraits.push_back(NewTrait); break;
    case Popularity: character.AddPopularity(value); break;
    case LevelSkill: character.ChangeSkillsLevel(value); break;
    case LevelMorale: character.ChangeMoraleLevel(value); break;
    case LevelConfidence: character.ChangeConfidenceLevel(value); break;
    case LoveLevel: character.AddLoveLevel(value); break;
    }
}

float ProdigyCurve::At(double where) const {
    const float x = float(where);
    // A curve without points, or with unpaired ones, reads as 0 everywhere.
    if (X.empty() || X.size() != Y.size()) return 0;
    // X has to be in rising order for this search. It finds the first point beyond x, so X[next]
    // is greater than X[next - 1] and the division below is never by zero, even if two points
    // share an X.
    const auto next = std::ranges::upper_bound(X, x) - X.begin();
    // Outside its points the curve stays flat at the nearest end.
    if (next == 0) return Y.front();
    if (next == std::ssize(X)) return Y.back();
    // With X of 0 and 1 and Y of 10 and 20, an x of 0.25 gives 10 + 10 * 0.25 / 1 = 12.5.
    return Y[next - 1] + (Y[next] - Y[next - 1]) * (x - X[next - 1]) / (X[next] - X[next - 1]);
}

const ProdigyEquipment* ProdigyMetadata::GetEquipmentById(const QString& id) const {
    // The result points into ListEquipments, so it must not be kept once that list is replaced or
    // changed. If two items share an id, the first wins.
    const auto item = std::ranges::find(ListEquipments, id, &ProdigyEquipment::Id);
    return item == ListEquipments.end() ? nullptr : &*item;
}

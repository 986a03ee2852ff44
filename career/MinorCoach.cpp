/*
 * Rolls new coaches, puts a price and a rating on them, and turns their wins into levels. The
 * constructor settles gender and personality, and GenerateMinorCoach builds on that, because the
 * first name follows the gender. The rival clubs at the end get a new coach skill and an empty
 * record after a season.
 */
#include "MinorCoach.h"
#include "DataContainer.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(MinorCoach, Id, FirstName, Name, Bio, Gender, Age, RetirementAge, IsImmortal, IsLegendary, Level, CoachingBonus, PitchingBonus, BatterBonus,
      DefenseBonus, Wins, Loses, ListTitles, UniversityId, Avatar, CustomAvatarUrl, Personality, listTags)
SAVED(AiMinorTeam, Id, Name, City, Color, Logo, CoachName, Wins, Loses, CoachSkill)

MinorCoach::MinorCoach()
    : Id(RandomExtension::GenerateShortId()), Gender(RandomExtension::NextInt(GENDER_FEMALE, GENDER_MALE)),
      Personality(PersonalityArchetype(RandomExtension::NextInt(Innocent, Creator))) {}

MinorCoach MinorCoach::GenerateMinorCoach(const QString& name, const QString& bio, int universities) {
    MinorCoach coach;
    coach.Name = name;
    coach.Age = RandomExtension::NextInt(24, 72);
    coach.RetirementAge = RandomExtension::NextInt(64, 85);
    coach.CoachingBonus = RandomExtension::RollGaussianD100() / 10;
    for (int* bonus : {&coach.BatterBonus, &coach.PitchingBonus, &coach.DefenseBonus}) *bonus = RandomExtension::RollGaussianD100();
    coach.GenerateFirstNameFromGender(DataContainer::Instance().ProceduralTextEngine.ProceduralTextMetadata);
    // Leaves him at least three years: aged 72 with a rolled retirement at 64, he stays until 75.
    coach.RetirementAge = std::max(coach.Age + 3, coach.RetirementAge);
    coach.Bio = QString(bio).replace("AGE", QString::number(coach.Age));
    // Without universities the upper bound stays at 0 instead of falling to -1.
    coach.UniversityId = RandomExtension::NextInt(0, std::max(0, universities - 1));
    coach.Avatar = coach.DrawPortrait();
    return coach;
}

void MinorCoach::GenerateFirstNameFromGender(const ProceduralTextMetadata& metadata) {
    FirstName = (IsFemale() ? metadata.ListFirstNamesFemale : metadata.ListFirstNamesMale).GenerateText();
}

bool MinorCoach::IsOptimist() const {
    constexpr PersonalityArchetype OPTIMISTS[] = {Innocent, Explorer, Hero, Lover, Jester, Caregiver};
    return std::ranges::count(OPTIMISTS, Personality) > 0;
}

int MinorCoach::GetPrice() const {
    if (IsLegendary) return 5000;
    const auto price = [](int bonus) { return 0.062 * bonus * bonus + 1.5501 * bonus + 8.724; };
    // Coaching counts linearly, the other two quadratically: coaching 5 with pitching and batting
    // at 50 comes to 809 after the fraction is cut.
    return int(CoachingBonus * 31.667 + 7.2222 + 161.11 + price(PitchingBonus) + price(BatterBonus));
}

int MinorCoach::GetOverallRating() const {
    // Coaching runs from 0 to 10, so it is multiplied by ten to weigh as much as the others.
    return std::clamp((PitchingBonus + CoachingBonus * 10 + BatterBonus + DefenseBonus) / 4, 1, 120);
}

int MinorCoach::GetRequiredWinsForLevel(int level) {
    int wins = 0;
    // The integer division comes first, so the steps go in pairs: levels 2 to 5 need 100, 200, 400
    // and 600 wins in total.
    for (int i = 1; i < level; ++i) wins += (i + 1) / 2 * 100;
    return wins;
}

void MinorCoach::LevelUp() {
    if (RandomExtension::RollD100() < 20) CoachingBonus = std::min(10, CoachingBonus + 1);
    for (int* bonus : {&PitchingBonus, &BatterBonus, &DefenseBonus}) *bonus = std::min(100, *bonus + 5);
    // Nothing stops the level here, so CanLevelUp has to be asked first; beyond MAX_LEVEL the
    // equality in HasReachedMaxLevel would no longer hold.
    ++Level;
}

AiMinorTeam::AiMinorTeam() : Id(RandomExtension::GenerateShortId()) {}
void AiMinorTeam::GenerateCoachSkill() { CoachSkill = RandomExtension::NextInt(-10, 10); }

void AiMinorTeam::UpgradeTeamAfterSeason() {
    Wins = Loses = 0;
    GenerateCoachSkill();
}

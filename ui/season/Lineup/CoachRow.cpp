/*
 * Turns a coach into finished texts in one go, so the row can outlive him but doesn't follow his
 * later changes.
 */
#include "CoachRow.h"
#include "MinorCoach.h"
#include "QuindrelComponent.h"
#include "TeamUiUtils.h"

// The coaching bonus is given tenfold: 2 appears as 20.
CoachRow::CoachRow(const MinorCoach& coach, const QString& color)
    : id(coach.Id), name(coach.Name), portrait(TeamUiUtils::GetPortrait(coach, coach.Age, color)), age(QuindrelComponent::GetString("minor_team_coach_subtitle", coach.Age)), bio(coach.Bio),
      skills(QuindrelComponent::GetString("minor_team_skills", coach.CoachingBonus * 10, coach.BatterBonus, coach.PitchingBonus)),
      price(QuindrelComponent::GetString("draft_scouts_scout_price", coach.GetPrice())) {}

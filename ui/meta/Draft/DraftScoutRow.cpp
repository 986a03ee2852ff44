/*
 * Turns a scout into texts that a list can show as they are. The static helpers are shared with
 * the page of a single scout, so both word the job, subtitle and skills alike.
 */
#include "DraftScoutRow.h"
#include "DraftScouts.h"
#include "QuindrelComponent.h"
#include "ScoutingEngine.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"

// Without a job the row describes a candidate. The portrait is drawn with the colour of the given
// team.
DraftScoutRow::DraftScoutRow(const DraftScout& scout, const SportsTeam& team, const QString& job)
    : id(scout.Id), name(scout.GetCompleteName()), portrait(TeamUiUtils::GetPortrait(scout, scout.Age, team.Color)), job(job),
      subtitle(GetSubtitle(scout)), skills(GetSkills(scout)), bio(scout.Bio),
      price(QuindrelComponent::GetString("draft_scouts_scout_price", scout.GetRecruitingPrice())),
      canLevelUp(scout.CanLevelUp(ScoutingEngine::GetInstance().ScoutingMetadata)) {}

// A number outside the list gives an empty string.
QString DraftScoutRow::GetJob(int type) { return QuindrelComponent::GetStringArray("draft_scouts_jobs").value(type); }

QString DraftScoutRow::GetSubtitle(const DraftScout& scout) {
    return QuindrelComponent::GetString("draft_scouts_scout_subtitle", scout.Age, UniversityEngine::GetInstance().GetUniversityName(scout.UniversityId));
}

QString DraftScoutRow::GetSkills(const DraftScout& scout) {
    // The arguments fill the placeholders of the text by position: leader, pitching, batting.
    return QuindrelComponent::GetString("draft_scouts_scout_skills", scout.LeaderSkill, scout.PitchingSkill, scout.BattingSkill);
}

/*
 * Turns a continent and its scout into the texts and flags of one card. The status follows the
 * same order as the click: a scout who waits for a decision says so, even if he is busy as well.
 */
#include "ScoutingRow.h"
#include "QuindrelComponent.h"
#include "ScoutingEngine.h"
#include "TeamUiUtils.h"

using Component = QuindrelComponent;

// In the initializers continent means the parameter, not the field of that name. canLevelUp reads
// the field isWaiting, which must therefore stay declared before it.
ScoutingRow::ScoutingRow(const Continent& continent, const Scout& scout, const QString& clubColor)
    : continent(continent.Name), picture(TeamUiUtils::GetTeamBackground(continent.Image, clubColor)),
      name(Component::GetString("international_title_scout_name", scout.Name, scout.Nickname)),
      portrait(TeamUiUtils::GetPortrait(scout, scout.Age, clubColor)),
      status(Component::GetString(scout.IsWaitingADecision ? "international_title_scout_status_waiting"
                                  : scout.IsBusy()         ? "international_title_scout_status_prospect"
                                                           : "international_title_scout_status_scouting")),
      isWaiting(scout.IsWaitingADecision),
      canLevelUp(!isWaiting && scout.CanLevelUp(ScoutingEngine::GetInstance().ScoutingMetadata)) {}

/*
 * Fills the sheet about one stop from the map and the level, then announces the change and shows
 * it.
 */
#include "SessionLevelDetailsDialog.h"
#include "SessionMapEngine.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void SessionLevelDetailsDialog::SetLevel(const SessionMap& map, const SessionMapLevel& level) {
    club = TeamUiUtils::GetClub(*level.Team);
    battingStars = SessionMapEngine::GetBattingStars(map, level);
    pitchingStars = SessionMapEngine::GetPitchingStars(map, level);
    modifiers.clear();
    for (auto& biome : SessionMapEngine::GetAppliedBiomes(map, level)) modifiers << biome.DescriptionFormatter;
    // Two biomes with the same text are listed once.
    modifiers.removeDuplicates();
    emit Changed();
    Show();
}

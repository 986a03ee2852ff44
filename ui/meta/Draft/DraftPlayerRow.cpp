/*
 * Builds the row of a prospect from the player, his university and what the draft class knows of
 * him.
 */
#include "DraftPlayerRow.h"
#include "ColorUtils.h"
#include "DraftClass.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "SportsPlayer.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"

DraftPlayerRow::DraftPlayerRow(const DraftClass& draftClass, const SportsPlayer& player)
    : id(player.Id), name(player.Name), isRevealed(draftClass.IsRevealed(player)), isFavorite(draftClass.IsFavorite(player)) {
    auto& universities = UniversityEngine::GetInstance();
    // With an unknown university its name, crest and colour stay empty, and so does the portrait,
    // which needs that colour.
    if (const auto* metadata = universities.UniversityMetadatas.GetMetadataById(player.UniversityId)) {
        university = universities.GetUniversityName(*metadata);
        crest = TeamUiUtils::GetCrest(*metadata);
        color = ColorUtils::ParseColor(metadata->Color);
        portrait = TeamUiUtils::GetPortrait(player, metadata->Color);
    }
    // Has to come after the block above, which fills in the university.
    detail = QuindrelComponent::GetString("draft_player_details", PlayerUiHelper::GetPlayerPositionAcronym(player), player.Age, university);
    summary = QuindrelComponent::GetString("draft_player_summary", PlayerUiHelper::GetPlayerPositionLabel(player), player.Age);
    // value() gives an empty string for an index outside the list, so no title is needed.
    title = QuindrelComponent::GetStringArray("draft_player_titles").value(draftClass.GetPlayerTitleId(player.Id));
    // The rating stays 0 until he is revealed, and a negative one is shown as 0.
    if (isRevealed) rating = std::max(0, player.GetDraftRating());
}

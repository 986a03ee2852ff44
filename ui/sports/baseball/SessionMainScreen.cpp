/*
 * Runs the map that the user is on. OnNavigateTo loads it and reads what stays the same, such as
 * name and starting lives, while UpdateUi rebuilds the stops and the progress from the player's
 * saved state after each step. A click on a stop either rests there at once or prepares the
 * opposing team and opens the details sheet, from which the match is played. The rows shown and
 * the map's ListLevels share one order, so an index from QML fits both.
 */
#include "SessionMainScreen.h"
#include "BaseballGameScore.h"
#include "BaseballTeam.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "SessionLevelRow.h"
#include "SessionMapEngine.h"
#include "TeamUiUtils.h"

void SessionMainScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Coming back from another screen, such as the score of a match, keeps the map already held
    // here.
    if (!fromBack) selectedMap = SessionMapEngine::Load();
    if (!selectedMap) return Finish();
    const auto& metadata = *DataContainer::Instance().SessionMapMetadatas->GetMetadataById(selectedMap->MetadataId);
    name = metadata.Name;
    color = QColor(metadata.MapColor);
    background = TeamUiUtils::GetTeamBackground(metadata.Background, metadata.MapColor);
    startingLives = metadata.StartingLives;
    reward = GetString("session_map_won_hint", metadata.GetMapReward(selectedMap->Difficulty));
    UpdateUi();
}

void SessionMainScreen::UpdateUi() {
    const auto& state = *DataContainer::Instance().GetPlayer()->SessionMapState;
    const auto& all = selectedMap->ListLevels;
    // A loss is checked first and outweighs a win.
    stage = state.HasLost() ? Lost : state.HasWon ? Won : Playing;
    lives = state.Lives;
    // Takes the last level to be in the last row; rows count from 0, hence the 1.
    rows = all.back().LeafLevel + 1;
    // Counts the stop ahead, not those behind: with 10 rows and 3 stops played it says 4, and
    // after the tenth it stays at 10 instead of 11.
    progress = GetString("session_stop_of", std::min(rows, int(state.ListPlayedNodesId.size()) + 1), rows);
    levels.clear();
    for (int place = 0; auto& level : all) {
        // Starts counting anew when the row changes, so the levels of a row must be neighbours in
        // the list: rows 0, 1, 1, 2 give places 0, 0, 1, 0.
        if (!levels.isEmpty() && levels.last().value<SessionLevelRow>().row != level.LeafLevel) place = 0;
        SessionLevelRow row{.row = level.LeafLevel, .place = place++, .places = int(std::ranges::count(all, level.LeafLevel, &SessionMapLevel::LeafLevel)),
                            .isHeal = level.IsHealNode, .isBoss = level.IsBossNode, .isPlayed = std::ranges::count(state.ListPlayedNodesId, level.NodeId) > 0,
                            .isPlayable = stage == Playing && selectedMap->IsPlayable(level, state.CurrentNodeId)};
        row.name = level.IsHealNode ? GetString("session_rest") : level.Team->ToString();
        if (level.Team) row.crest = TeamUiUtils::GetTeamLogo(*level.Team);
        // Children are known by node id, but QML needs their indexes in the list to draw the ways
        // between stops.
        for (int next = 0; next < int(all.size()); ++next)
            if (std::ranges::count(level.ListChildrenIds, all[next].NodeId)) row.next << next;
        levels << QVariant::fromValue(row);
    }
    emit Changed();
}

void SessionMainScreen::OnNodeClick(int index) {
    if (!levels[index].value<SessionLevelRow>().isPlayable) return;
    SessionMapLevel& level = selectedMap->ListLevels[index];
    if (level.IsHealNode) {
        SessionMapEngine::Rest(level);
        ToastWithTranslation("session_rested");
        return UpdateUi();
    }
    // Comes before SetLevel, which reads the level's team.
    SessionMapEngine::GenerateFullTeamForLevel(*selectedMap, level, *season);
    selectedLevel = index;
    details.SetLevel(*selectedMap, level);
}

// It is over at once; what counts is how it ended.
void SessionMainScreen::OnPlaySelectedNodeClick() {
    // The sheet opens only after OnNodeClick has set selectedLevel, so an open sheet means that
    // the index is valid.
    if (!details.IsShown()) return;
    details.Hide();
    const auto match = SessionMapEngine::Play(*selectedMap, selectedMap->ListLevels[selectedLevel], *coachTeam);
    UpdateUi();
    NavigateToScreen("Game/GameScore", GameScoreArgs{.MpGameScore = match.Score, .MpHomeTeam = match.Home, .MpVisitorTeam = match.Visitor});
    FxManager::Instance().PlaySound(match.HasWon ? "victory" : "defeat");
}

void SessionMainScreen::OnEndClick() {
    // Only a won map is handed to the engine to finish; in any other stage the screen just closes.
    if (stage == Won) SessionMapEngine::Finish(*selectedMap);
    Finish();
}

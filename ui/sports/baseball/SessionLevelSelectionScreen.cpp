/*
 * Lets the user leaf through the session maps and enter one. On arrival a map that is already
 * under way is opened at once; otherwise Select copies the chosen map's metadata into the members
 * that QML shows. OnEnterClick relies on what Select left behind, namely selected and lock, and
 * goes on to the map's own screen only if the engine accepts the entry.
 */
#include "SessionLevelSelectionScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "PlayerProfile.h"
#include "ScreenManager.h"
#include "SessionMapEngine.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

namespace {
const SessionMapMetadatas& Maps() { return *DataContainer::Instance().SessionMapMetadatas; }
}

int SessionLevelSelectionScreen::GetCount() { return int(Maps().ListMetadatas.size()); }

void SessionLevelSelectionScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Has to come before Select, which divides by the number of maps.
    if (GetCount() == 0) return Finish();
    if (SessionMapEngine::Load()) OpenMap();
    else Select(selected);
}

void SessionLevelSelectionScreen::OpenMap() {
    // Taken before Finish, so that nothing of this screen is needed once it has been closed.
    auto* screens = ScreenManager;
    Finish(false);
    screens->LoadScreen("Session/SessionMain", {}, true);
}

void SessionLevelSelectionScreen::Select(int index) {
    // Adding the count keeps a step back from going negative: with 5 maps, -1 becomes 4, and 5
    // becomes 0.
    selected = (index + GetCount()) % GetCount();
    const SessionMapMetadata& map = Maps().ListMetadatas[selected];
    name = map.Name, description = map.Description;
    color = QColor(map.MapColor);
    background = TeamUiUtils::GetTeamBackground(map.Background, map.MapColor);
    // A single number when both ends are equal, otherwise a range: 5 and 7 give "5–7".
    stops = map.MinLeavesLevelsNumber == map.MaxLeavesLevelsNumber ? QString::number(map.MinLeavesLevelsNumber)
                                                                    : QString("%1–%2").arg(map.MinLeavesLevelsNumber).arg(map.MaxLeavesLevelsNumber);
    lives = QString::number(map.StartingLives);
    reward = GetString("session_points", map.WinReward);
    price = GetString("session_games_levels_price", Maps().EntryPrice);
    const auto* before = SessionMapEngine::IsLocked(map) ? Maps().GetMetadataById(map.UnlockedMetadataId) : nullptr;
    // Empty means open, and OnEnterClick tests just that.
    lock = before ? GetString("session_locked", before->Name) : QString();
    isWon = DataContainer::Instance().GetPlayer()->HasPlayedSessionMap(map.Id);
    emit Changed();
}

void SessionLevelSelectionScreen::OnEnterClick() {
    if (!lock.isEmpty()) return;
    if (!SessionMapEngine::Enter(Maps().ListMetadatas[selected], *coachTeam)) {
        ToastWithTranslation("session_games_levels_enter_error");
        FxManager::Instance().PlaySound(FxManager::MENU_CLICK);
    } else OpenMap();
}

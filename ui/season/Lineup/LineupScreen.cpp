/*
 * Lists a team's players, or the free agents, and leads on to what can be done with them. The
 * arguments of the navigation set the mode, ShowTeam builds the texts and rows from it, and a
 * click on a row either opens the player or hands him back to the screen that asked. Handlers that
 * change what is shown, such as the filter or the rival, end in UpdateUi.
 */
#include "LineupScreen.h"
#include "DataContainer.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "OsTaskHelper.h"
#include "ScreenManager.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

void LineupScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // Arguments of another type, or none, leave the mode as it was. It is set before the base
    // class takes over, so that whatever is drawn from there already knows it.
    if (const auto* wanted = std::any_cast<LineupArgs>(&args)) {
        isFreeAgents = wanted->IsFreeAgents;
        isInPickerMode = wanted->IsPlayerPicker;
        continentToFilterId = wanted->ContinentToFilterId;
    }
    AbstractLineupScreen::OnNavigateTo(args, fromBack);
}

// The title is set for free agents and the coach's own team only; for others it is left as it
// stands.
void LineupScreen::ShowTeam() {
    if (isFreeAgents) title = GetString("free_agents");
    else if (isPlayerTeam) title = GetString("clubhouse_roster");
    const bool canBeRival = !isPlayerTeam && !isFreeAgents && !isSelection && !IsInMyPlayerMode() && !IsInArcadeMode();
    rivalry = !canBeRival ? QString() : IsRival() ? GetString("rival_record", coachTeam->RivalryWins, coachTeam->RivalryLosses) : GetString("rival_make");
    positionFilter = filteredPosition ? GetStringArray("player_positions").value(*filteredPosition) : GetString("free_agents_filter_all");

    const SportTables& tables = Sport::Current().Tables();
    // A copy, so sorting and filtering don't disturb the team itself.
    auto shown = team->GetListAllPlayers();
    // False sorts before true, so those who play come first, each group by position: a starter at
    // position 5 stands above a substitute at position 1. Free agents go by position alone, and
    // equals keep the team's order.
    std::ranges::stable_sort(shown, {}, [&](auto& player) { return std::pair(!isFreeAgents && !tables.IsPlaying(*player), tables.PositionOf(*player)); });
    // The id only switches the filter on; the cup decides who may play for the coach. Without a
    // current cup nobody is removed.
    if (const auto cup = continentToFilterId ? WorldCupEngine::GetInstance().GetCurrentWorldCup() : nullptr)
        std::erase_if(shown, [&](auto& player) { return !cup->CanPlayForCoach(*player); });
    // The filter's number is compared with PositionOf and also picks its label from
    // player_positions, so the two must keep the same order.
    if (filteredPosition) std::erase_if(shown, [&](auto& player) { return tables.PositionOf(*player) != *filteredPosition; });
    std::vector<LineupRow> rows;
    for (auto& player : shown) rows.emplace_back(*player, team->Color, !isSelection, isFreeAgents);
    players.Set(std::move(rows));
}

AbstractScreen::Choice LineupScreen::GetChoice() const {
    const bool isTour = IsTutorialInProgress();         // it shows one page at a time
    return {&players, isInPickerMode || isSelection || isTour ? "" : "Lineup/PlayerDetails"};
}

void LineupScreen::OnRowClick(const QString& playerId) {
    // The team's id goes back along with the player's, for whoever opened the picker.
    if (isInPickerMode) ScreenManager->GoBack(true, LineupResultArgs{team->Id, playerId});
    else SeePlayer(playerId);
}

void LineupScreen::OnFilterFreeAgentsClick() {
    const QStringList choices = QStringList(GetString("free_agents_filter_all")) + GetStringArray("player_positions");
    // "All" stands at 0 and moves the positions down by one: position 2 is preselected as entry 3,
    // and entry 3 is stored as 2. An answer of 0 or less removes the filter.
    const int choice = co_await picker.Show(GetString("free_agents_filter"), choices, filteredPosition ? *filteredPosition + 1 : 0);
    filteredPosition = choice > 0 ? std::optional(choice - 1) : std::nullopt;
    UpdateUi();
}

void LineupScreen::OnHelpClick() {
    menu.Hide();
    ToastWithTranslation("lineup_help");
}

void LineupScreen::OnAwardsClick() {
    menu.Hide();
    NavigateToScreen("Clubhouse/Awards", AwardsArgs{team->Id});
}

bool LineupScreen::IsRival() const { return team->Id == coachTeam->RivalTeamId; }

void LineupScreen::MakeTeamRival() {
    menu.Hide();
    // Leaves the existing rivalry, and the save, alone if it is this team already.
    if (IsRival()) return;
    coachTeam->createNewRival(team->Id);
    Logger::Log("Welcome your new rival");
    SaveSeason(false);
    Toast(GetString("rival_made", team->ToString()));
    UpdateUi();
}

void LineupScreen::OnFreeAgentsClick() {
    menu.Hide();
    NavigateToScreen("Lineup/Lineup", LineupArgs{.IsFreeAgents = true});
}

bool LineupScreen::HasMinorTeam() const { return DataContainer::Instance().GetMinorTeam() != nullptr; }

void LineupScreen::OnMinorTeamClick() {
    menu.Hide();
    NavigateToScreen("Clubhouse/MinorTeam");
}

void LineupScreen::OnTrainingClick() {
    menu.Hide();
    NavigateToScreen("Clubhouse/Training");
}

void LineupScreen::OnSearchClick() { NavigateToScreen("Lineup/Search", LineupArgs{.IsFreeAgents = isFreeAgents}); }

void LineupScreen::OnEditTeamClick() {
    menu.Hide();
    const bool isChanged = co_await editTeamSheet.Edit(team);
    // Nothing is redrawn when the sheet reports no change.
    if (isChanged) UpdateUi();
}

void LineupScreen::OnShareLineupClick() {
    menu.Hide();
    OsTaskHelper::ShareText(GetString("share_lineup"), Sport::Current().Tables().LineupInText(*team));
    SendEvent("EVENT_SHARE_LINEUP");
}

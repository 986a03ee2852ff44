/*
 * Runs the draft screen through its phases: marking favourites while scouting, waiting on draft
 * day, then picking club by club. PlayDraft is a coroutine that lets the other clubs choose and
 * stops at the coach's turn; his pick goes through Draft and starts it again. The counter loop
 * tells a running coroutine that it has been replaced or that the user has left. The draft class
 * is the shared state, saved after each pick or mark, and the Display methods rebuild the rows
 * from it.
 */
#include "DraftScreen.h"
#include "ChallengesEngine.h"
#include "CommonDraftEngine.h"
#include "DataContainer.h"
#include "Delay.h"
#include "DraftClass.h"
#include "DraftScouts.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "NavigationArgs.h"
#include "PlayerUiHelper.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Sport.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

namespace {

constexpr int PICK_DURATION = 350;
// How many coming picks are listed once the draft is running.
constexpr std::size_t NEXT_PICKS = 8;
constexpr int MANY_REVEALED = 10;

}

void DraftScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // The class, the phase and the filters are still those from before. Leaving has ended the
    // coroutine, so a running draft needs a new one.
    if (fromBack) {
        DisplayPlayersList();
        if (phase == Drafting) PlayDraft();
        return;
    }
    if (!season->IsDraftClassOpen()) return Finish();
    draftClass = CommonDraftEngine::GetDraftClass(*season, LeagueServices::Current());
    draftEngine = Sport::Current().MakeDraftEngine();
    // Collects each position once, and only those that this class really has.
    for (auto& player : draftClass->GetListPlayers())
        if (const QString position = PlayerUiHelper::GetPlayerPositionLabel(*player); !positions.contains(position)) positions << position;
    const QStringList known = GetStringArray("player_positions");
    // Sorts by place in the known list. A label missing there has index -1 and would come first.
    std::ranges::stable_sort(positions, {}, [&](auto& position) { return known.indexOf(position); });

    if (season->IsDraftOpen()) {
        // Set before DisplayTurn, which reads the phase to decide how many picks to list.
        phase = DraftDay;
        CommonDraftEngine::StartDraft(*season, *draftClass);
        startLabel = GetString(draftClass->ListPicks.empty() ? "draft_start" : "draft_continue");
        DisplayTurn();
    }
    DisplayPlayersList();
}

// The clubs wait until he is back.
void DraftScreen::OnNavigateFrom() { ++loop; }

// Favourites first, then by position.
void DraftScreen::DisplayPlayersList() {
    std::vector<DraftPlayerRow> rows;
    auto players = draftClass->GetListPlayers();
    const auto positionOf = [](auto& player) { return PlayerUiHelper::GetPlayerPositionLabel(*player); };
    // false sorts before true, so a favourite with (false, 3) precedes another player with (true,
    // 0). The stable sort keeps the order of the class among equals.
    std::ranges::stable_sort(players, {}, [&](auto& player) { return std::pair(!draftClass->IsFavorite(*player), positions.indexOf(positionOf(player))); });
    for (auto& player : players) {
        // No wanted position means no filter by position. The favourites filter applies on top of
        // it.
        const bool isWanted = wantedPositions.empty() || wantedPositions.contains(positionOf(player));
        if (isWanted && (!areFavoritesWanted || draftClass->IsFavorite(*player))) rows.emplace_back(*draftClass, *player);
    }
    prospects.Set(std::move(rows));

    // Favourites take chip 0 and the positions follow in order; OnChipClick depends on this
    // layout.
    std::vector<DraftChip> next{{GetString("draft_favorites"), areFavoritesWanted}};
    for (auto& position : positions) next.push_back({position, wantedPositions.contains(position)});
    chips.Set(std::move(next));
    // Offered only before draft day, as long as it has not been used and would reach somebody.
    canAutoScout = phase == Scouting && !draftClass->HasUsedAutoScouting && draftClass->CountAutoScoutedPlayers() > 0;
    if (int(draftClass->listRevealedPlayers.size()) >= MANY_REVEALED) UnlockAchievement(Achievement::TEN_REPORTS, true);
    emit Changed();
}

void DraftScreen::OnChipClick(int index) {
    // Chip 3 stands for positions[2]. If erase removes nothing, the position was not wanted yet,
    // so the tap adds it.
    if (index == 0) areFavoritesWanted = !areFavoritesWanted;
    else if (const QString position = positions[index - 1]; wantedPositions.erase(position) == 0) wantedPositions.insert(position);
    DisplayPlayersList();
}

// Before the day a tap marks him, on the day it shows what is known of him.
void DraftScreen::OnPlayerClick(const QString& playerId) {
    if (phase == Scouting) return OnFavoriteClick(playerId);
    const auto player = draftClass->GetPlayerById(playerId);
    // The player may no longer be in the class when the tap arrives.
    if (!player) return;
    details.SetPlayer(*coachTeam, *draftClass, *player, isCoachTurn);
    details.Show();
}

void DraftScreen::OnFavoriteClick(const QString& playerId) {
    constexpr std::size_t EXPLAINED = 2;
    const auto player = draftClass->GetPlayerById(playerId);
    if (!player) return;
    if (draftClass->IsFavorite(*player)) draftClass->RemoveFavoritePlayer(*player);
    else {
        draftClass->AddFavoritePlayer(*player);
        ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::TRAIN_PLAYER);
        // Counted after adding, so the hint appears for the first two favourites. Having removed
        // some, the user can see it again.
        if (draftClass->listFavoritePlayers.size() <= EXPLAINED) Toast(GetString("draft_set_favorite_player", player->Name));
    }
    DataContainer::Instance().SaveDraftClass(draftClass);
    DisplayPlayersList();
}

void DraftScreen::OnUniversityClick(const QString& playerId) {
    const auto player = draftClass->GetPlayerById(playerId);
    if (player) NavigateToScreen("Clubhouse/University", UniversityArgs{player->UniversityId});
}

void DraftScreen::OnStartDraftDayClick() {
    // Must come first: DisplayTurn grants the coach his turn only in this phase.
    phase = Drafting;
    PlayDraft();
}

// One club after the other, until it is his turn.
Background DraftScreen::PlayDraft() {
    // Taking a new number makes any older run stop, so two runs never pick side by side.
    for (const int mine = ++loop; mine == loop;) {
        const auto team = CommonDraftEngine::GetPickingTeam(*season, *draftClass);
        DisplayTurn();
        DisplayPlayersList();
        if (!team) FinishDraft();
        // On the coach's turn the coroutine ends instead of waiting. His pick starts another one.
        if (!team || isCoachTurn) co_return;
        co_await Delay(PICK_DURATION);
        // Checked again because the user may have left, or a new run may have started, during the
        // delay.
        if (mine == loop) Draft(draftEngine->ChoosePlayerToDraft(*draftClass, *team));
    }
}

void DraftScreen::Draft(const std::shared_ptr<SportsPlayer>& player) {
    // Asked before the pick is made, since afterwards another club may be next.
    const auto team = CommonDraftEngine::GetPickingTeam(*season, *draftClass);
    CommonDraftEngine::DraftPlayer(*season, *draftClass, player);
    DataContainer::Instance().SaveDraftClass(draftClass);
    // Without a player the pick has still been passed on and saved, but there is nobody to
    // announce.
    if (!player) return;
    lastPick = GetString("draft_last_pick", player->Name, PlayerUiHelper::GetPlayerPositionAcronym(*player), team->City);
    if (details.IsShown() && details.GetPlayerId() == player->Id) {
        details.Hide();
        // During his own pick isCoachTurn is still true, so he is told only when another club took
        // the player he was looking at.
        if (!isCoachTurn) Toast(GetString("draft_gone", player->Name, team->City));
    }
}

void DraftScreen::DisplayTurn() {
    const auto team = CommonDraftEngine::GetPickingTeam(*season, *draftClass);
    if (!team) return;
    const int clubs = int(draftClass->ListTeamIds.size()), pick = int(draftClass->ListPicks.size());
    // exchange returns the old value, so the sound plays when his turn begins and not on each
    // redraw.
    const bool wasCoachTurn = std::exchange(isCoachTurn, phase == Drafting && team->Id == coachTeam->Id);
    if (isCoachTurn && !wasCoachTurn) FxManager::Instance().PlaySound(FxManager::SUCCESS);
    club = TeamUiUtils::GetClub(*team);
    // With 30 clubs and 64 picks made: 64 / 30 + 1 is round 3, and 64 % 30 + 1 is place 5.
    round = GetString("draft_round", Strings::getOrdinalFor(pick / clubs + 1), pick % clubs + 1, clubs);

    // Walks ahead from the current pick to the first one the coach's club owns. If two other clubs
    // come first, before ends at 2; if no such pick is left, next ends as null.
    int before = 0;
    auto next = team;
    while (next && next->Id != coachTeam->Id) next = CommonDraftEngine::GetOwnerOfPick(*season, *draftClass, pick + ++before);
    const bool hasChosen = std::ranges::count(draftClass->ListPicks, coachTeam->Id, &DraftPick::TeamId) > 0;
    // Without a coming pick, the text depends on whether the club has already chosen somebody or
    // never had a turn.
    turn = !next ? GetString(hasChosen ? "draft_no_turn_left" : "draft_no_turn") : before == 0 ? GetString("draft_your_turn") : GetString("draft_before_you", before);
    // Before the start, the rest of the round is listed: with 30 clubs and 64 picks made, 30 - 4 =
    // 26.
    order.Set(ListNextPicks(phase == DraftDay ? clubs - pick % clubs : NEXT_PICKS));
}

std::vector<DraftPickRow> DraftScreen::ListNextPicks(std::size_t count) const {
    std::vector<DraftPickRow> rows;
    const std::size_t clubs = draftClass->ListTeamIds.size(), first = draftClass->ListPicks.size();
    for (std::size_t pick = first; pick < first + count; ++pick) {
        const auto owner = CommonDraftEngine::GetOwnerOfPick(*season, *draftClass, pick);
        // No owner means the draft ends here, so the list can be shorter than count.
        if (!owner) break;
        // The order of clubs repeats in each round, so the remainder finds whose pick it was at
        // first. A different owner means it was traded.
        const auto original = season->GetTeamById(draftClass->ListTeamIds[pick % clubs]);
        rows.push_back({int(pick % clubs) + 1, TeamUiUtils::GetClub(*owner), owner->Id == original->Id ? "" : GetString("draft_traded", original->City),
                        owner->Id == coachTeam->Id});
    }
    return rows;
}

void DraftScreen::OnRevealPlayerClick() {
    const auto player = draftClass->GetPlayerById(details.GetPlayerId());
    // Stops before paying if he is already revealed, so the price is not taken twice.
    if (!player || draftClass->IsRevealed(*player) || coachTeam->TrainingPoints < DraftClass::DRAFT_REVEAL_PRICE) return;
    auto& container = DataContainer::Instance();
    {
        // Payment, reveal and the saves share this block, which is over before the screen is
        // refreshed.
        const IDataSaver::Together together(*container.DataSaver);
        VoEngine::AddTrainingPoints(*coachTeam, -DraftClass::DRAFT_REVEAL_PRICE, "draft_reveal");
        draftClass->ForceRevealPlayer(coachTeam.get(), *player, container.GetPostmanEngine());
        ScoutingEngine::GetInstance().SaveDraftScouts();
        container.SaveDraftClass(draftClass);
        SaveSeason(false);
    }
    SendEvent("EVENT_DRAFT_REVEAL");
    // The sheet holds a snapshot. Filling it again shows the rating and checks the remaining
    // points against the price.
    details.SetPlayer(*coachTeam, *draftClass, *player, isCoachTurn);
    DisplayPlayersList();
}

void DraftScreen::OnDraftPlayerClick() {
    const auto player = draftClass->GetPlayerById(details.GetPlayerId());
    if (!player || !isCoachTurn) return;
    // The filters served this choice; afterwards the list shows the whole class again.
    wantedPositions.clear();
    areFavoritesWanted = false;
    Draft(player);
    PlayDraft();
}

// A staff that is complete can choose for him.
void DraftScreen::OnAutoPickClick() {
    menu.Hide();
    // The turn is checked first, so outside it there is no message about missing scouts.
    if (!isCoachTurn || !HasScouts()) return;
    const auto player = draftEngine->ChoosePlayerToDraft(*draftClass, *coachTeam);
    // Can be dereferenced because HasScouts has just found the staff complete.
    const auto& leader = *ScoutingEngine::GetInstance().GetDraftScouts().LeaderScout;
    if (player) Toast(GetString("draft_auto_pick_success", leader.Name, player->Name));
    Draft(player);
    PlayDraft();
}

// Tells the user itself when somebody is missing, so callers simply return.
bool DraftScreen::HasScouts() {
    const bool isComplete = !ScoutingEngine::GetInstance().GetDraftScouts().HasMissingScout();
    if (!isComplete) ToastWithTranslation("draft_auto_pick_error");
    return isComplete;
}

void DraftScreen::OnAutoScoutClick() {
    menu.Hide();
    if (!HasScouts()) return;
    draftClass->AutoScoutDraft();
    DataContainer::Instance().SaveDraftClass(draftClass);
    DisplayPlayersList();
}

// Reached from PlayDraft once no club is left to pick. The league's work comes first, and closing
// the screen comes last.
void DraftScreen::FinishDraft() {
    CommonDraftEngine::FinishDraft(*season, *draftClass, LeagueServices::Current());
    UnlockAchievement(Achievement::FIRST_DRAFT, true);
    SendEvent("EVENT_DRAFT_END");
    Toast(GetString("draft_finish", coachTeam->Name));
    Finish();
}

void DraftScreen::OnListPicksClick() {
    menu.Hide();
    // While scouting, a negative DraftOrder means there is no order to show yet.
    if (coachTeam->DraftOrder < 0 && phase == Scouting) {
        ToastWithTranslation("draft_no_order_yet");
        co_return;
    }
    const auto teams = CommonDraftEngine::GetSortedTeamsForDraft(*season, season->GetListTeams());
    QStringList names;
    // The size before adding gives the number, so the list starts at 1. Names and teams share
    // their order, which lets picked index teams.
    for (auto& team : teams) names << QString("%1. %2").arg(names.size() + 1).arg(team->teamCompleteName());
    const int picked = co_await picker.Show(GetString("draft_order"), names, -1);
    // Opens the lineup of the picked club while scouting; in the later phases the list is just for
    // reading.
    if (picked >= 0 && phase == Scouting) NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = teams[picked]->Id});
}

void DraftScreen::OnScoutsClick() {
    menu.Hide();
    NavigateToScreen("Scouting/DraftScouts");
}

void DraftScreen::OnUniversitiesClick() {
    menu.Hide();
    NavigateToScreen("Clubhouse/UniversitiesList");
}

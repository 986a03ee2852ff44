#include "LineupScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "OsTaskHelper.h"
#include "PlayerUiHelper.h"
#include "ScreenManager.h"
#include "SharedList.h"
#include "Season.h"
#include "SoccerTeam.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"
#include "TutorialSteps.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

#include <ranges>

namespace {

using PlayerList = SoccerTeam::PlayerList;

// The first eleven, then the others, each line by line.
PlayerList Sorted(PlayerList players) {
    std::ranges::stable_sort(players, {}, [](auto& player) { return std::pair(!player->IsOnPitch(), player->Position); });
    return players;
}

QString Describe(const SoccerPlayer& player, bool isOnBench) {
    const QString bench = isOnBench ? " (Bench)" : "";
    if (player.IsGoalie()) return QString("%1%2, GK: %3\n").arg(player.Name, bench).arg(player.GoalkeeperRating);
    return QString("%1 (%2)%3, %4,%5 %6, %7\n")
        .arg(player.Name, PlayerUiHelper::GetPlayerPositionAcronym(player), bench)
        .arg(player.GetShootingRating(false)).arg(player.GetPassingRating(false))
        .arg(player.GetTechnicityRating(false)).arg(player.GetDefenseRating(false));
}

}

void LineupScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack) {
        const auto* wanted = std::any_cast<LineupArgs>(&args);
        isFreeAgents = wanted && wanted->IsFreeAgents;
        isInPickerMode = wanted && wanted->IsPlayerPicker;
        isRosterMode = wanted && (wanted->IsRosterMode || wanted->IsPlayerPicker);
        continentToFilterId = wanted ? wanted->ContinentToFilterId : std::nullopt;
        isSelection = wanted && wanted->IsWorldCup();
        if (isSelection) selectedTeam = FindSelection(wanted->WorldCupTeamId);
        else selectedTeam = isFreeAgents ? season->GetFreeAgentsTeam() : wanted && !wanted->TeamId.isEmpty() ? season->GetTeamById(wanted->TeamId) : coachTeam;
        if (!selectedTeam) {
            Finish();
            return;
        }
        footballTeam = std::dynamic_pointer_cast<SoccerTeam>(selectedTeam);
        currentDisplayType = isRosterMode || isFreeAgents || !footballTeam ? Roster : Pitch;
        isPlayerTeam = selectedTeam == coachTeam;
        isEditable = isPlayerTeam && !HasGameInProgress();
        ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_LINEUP);
    } else tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
    UpdateUi();
}

std::shared_ptr<SportsTeam> LineupScreen::FindSelection(const QString& teamId) {
    const auto cup = WorldCupEngine::GetInstance().GetCurrentWorldCup();
    return cup ? cup->GetTeamById(teamId) : nullptr;
}

void LineupScreen::UpdateUi() {
    // Somebody may have left since.
    if (isEditable && footballTeam) footballTeam->CheckLineupSanity();
    if (!selectedTeam->GetPlayerById(selectedPlayerId)) selectedPlayerId.clear();

    club = TeamUiUtils::GetClub(*selectedTeam);
    title = isFreeAgents ? GetString("free_agents") : isPlayerTeam ? GetString(isRosterMode ? "clubhouse_roster" : "lineup") : isSelection ? selectedTeam->Name : selectedTeam->City;
    const bool canBeRival = !isPlayerTeam && !isFreeAgents && !isSelection && !IsInMyPlayerMode() && !IsInArcadeMode();
    rivalry = !canBeRival ? QString() : IsRival() ? GetString("rival_record", coachTeam->RivalryWins, coachTeam->RivalryLosses) : GetString("rival_make");
    if (IsPitch()) DisplayPitch();
    else DisplayRoster();
    emit Changed();
}

void LineupScreen::Display(PlayerTypeDisplay type) {
    currentDisplayType = type;
    selectedPlayerId.clear();
    UpdateUi();
}

void LineupScreen::DisplayPitch() {
    const auto selected = footballTeam->GetPlayerById(selectedPlayerId);
    const auto toTokens = [&](const PlayerList& players) {
        std::vector<LineupToken> tokens;
        for (auto& player : players) tokens.emplace_back(*player, *footballTeam, selected.get());
        return tokens;
    };
    eleven.Set(toTokens(footballTeam->GetListPlayingPlayers()));

    PlayerList beside;
    if (selected) beside = GetReplacements(*selected);
    else std::ranges::copy_if(Sorted(footballTeam->ListPlayers), std::back_inserter(beside), [](auto& player) { return !player->IsOnPitch(); });
    others.Set(toTokens(beside));
    std::vector<LineupRow> rows;
    for (auto& player : beside) rows.emplace_back(*player, selectedTeam->Color, false, false);
    othersInFull.Set(std::move(rows));
    swapTitle = beside.empty() ? GetString("lineup_nobody_else") : selected ? GetString("lineup_swap", selected->Name) : GetString("lineup_substitutes");

    const auto& strategies = footballTeam->GetStrategies();
    const auto leader = footballTeam->GetPlayerById(footballTeam->TeamCaptainId);
    formation = GetStringArray("soccer_formations").value(footballTeam->CurrentFormation);
    mentality = GetStringArray("team_mentalities").value(footballTeam->Mentality);
    captain = leader ? GetString("lineup_captain", leader->Name) : GetString("lineup_team_captain");
    tactics = GetString("lineup_tactics", GetStringArray("strategy_offense_pacing").value(strategies.OffensePacingStrategy),
                        GetStringArray("strategy_tackles").value(strategies.TackleStrategy).toLower());
}

void LineupScreen::DisplayRoster() {
    const SportTables& tables = Sport::Current().Tables();
    auto players = selectedTeam->GetListAllPlayers();
    std::ranges::stable_sort(players, {}, [&](auto& player) { return std::pair(!tables.IsPlaying(*player), tables.PositionOf(*player)); });
    if (const auto cup = continentToFilterId ? WorldCupEngine::GetInstance().GetCurrentWorldCup() : nullptr)
        std::erase_if(players, [&](auto& player) { return !cup->CanPlayForCoach(*player); });
    if (filteredPosition) std::erase_if(players, [&](auto& player) { return tables.PositionOf(*player) != *filteredPosition; });
    std::vector<LineupRow> rows;
    for (auto& player : players) rows.emplace_back(*player, selectedTeam->Color, isRosterMode, isFreeAgents);
    roster.Set(std::move(rows));
    positionFilter = filteredPosition ? GetStringArray("player_positions").value(*filteredPosition) : GetString("free_agents_filter_all");
}

// Goalkeepers for a goalkeeper, the others for the others; his own line first, and the best of it.
PlayerList LineupScreen::GetReplacements(const SoccerPlayer& player) const {
    PlayerList replacements;
    std::ranges::copy_if(footballTeam->ListPlayers, std::back_inserter(replacements),
                         [&](auto& other) { return *other != player && other->IsGoalie() == player.IsGoalie(); });
    std::ranges::stable_sort(replacements, {}, [&](auto& other) { return std::pair(other->Position != player.Position, -other->PlayerLevel); });
    return replacements;
}

// On his own line-up the coach picks whom to replace; elsewhere a player's page opens.
void LineupScreen::OnPlayerClick(const QString& playerId) {
    if (!CanSwap()) return SelectPlayer(playerId);
    selectedPlayerId = playerId == selectedPlayerId ? QString() : playerId;
    UpdateUi();
}

void LineupScreen::SelectPlayer(const QString& playerId) {
    if (isInPickerMode) ScreenManager->GoBack(true, LineupResultArgs{selectedTeam->Id, playerId});
    else if (!isSelection) SeePlayerDetails(selectedTeam.get(), selectedTeam->GetPlayerById(playerId).get(), isFreeAgents);
}

void LineupScreen::OnSwap(const QString& replacementId) {
    if (selectedPlayerId.isEmpty()) OnPlayerClick(replacementId);
    else SwapPlayers(selectedPlayerId, replacementId);
}

void LineupScreen::SwapPlayers(const QString& toId, const QString& fromId) {
    const auto to = footballTeam->GetPlayerById(toId), from = footballTeam->GetPlayerById(fromId);
    if (!CanSwap() || !to || !from || to == from) return;
    if (to->IsGoalie() != from->IsGoalie()) return ToastWithTranslation("lineup_swap_goalie");
    footballTeam->InsertAtPlayerPosition(*from, *to);
    selectedPlayerId.clear();
    SaveSeason(false);
    UpdateUi();
}

void LineupScreen::OnSortClick() {
    footballTeam->OrganizePositions();
    selectedPlayerId.clear();
    SaveSeason(false);
    UpdateUi();
    ToastWithTranslation("lineup_sorted");
}

void LineupScreen::OnChangeFormationClick() {
    const int choice = co_await picker.Show(GetString("formations_titles"), GetStringArray("soccer_formations"), -1);
    if (choice < 0) co_return;
    footballTeam->CurrentFormation = SoccerTeam::FormationPattern(choice);
    footballTeam->OrganizePositions();
    selectedPlayerId.clear();
    SaveSeason(false);
    UpdateUi();
}

void LineupScreen::OnMentalityClick() {
    const int choice = co_await picker.Show(GetString("mentality"), GetStringArray("team_mentalities"), footballTeam->Mentality);
    if (choice < 0) co_return;
    footballTeam->Mentality = SoccerTeam::TeamMentality(choice);
    SaveSeason(false);
    UpdateUi();
}

void LineupScreen::OnPickCaptainClick() {
    auto players = footballTeam->GetListPlayingPlayers();
    std::ranges::stable_sort(players, [](auto& left, auto& right) { return left->Name.localeAwareCompare(right->Name) < 0; });
    QStringList names;
    for (auto& player : players) names << player->Name;
    const int choice = co_await picker.Show(GetString("lineup_team_captain"), names, -1);
    if (choice < 0) co_return;
    footballTeam->TeamCaptainId = players[choice]->Id;
    SaveSeason(false);
    UpdateUi();
}

void LineupScreen::OnOpenStrategyPickerClick() {
    tutorial.OnTutorialConditionComplete(*coachTeam, metaObject()->className(), TutorialStep::Strategies);
    const bool isChanged = co_await strategyPicker.Show(coachTeam);
    if (!isChanged) co_return;
    SaveSeason(false);
    UpdateUi();
}

void LineupScreen::OnFilterFreeAgentsClick() {
    const QStringList choices = QStringList(GetString("free_agents_filter_all")) + GetStringArray("player_positions");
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
    NavigateToScreen("Clubhouse/Awards", AwardsArgs{selectedTeam->Id});
}

void LineupScreen::MakeTeamRival() {
    menu.Hide();
    if (IsRival()) return;
    coachTeam->createNewRival(selectedTeam->Id);
    Logger::Log("Welcome your new rival");
    SaveSeason(false);
    Toast(GetString("rival_made", selectedTeam->ToString()));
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
    const bool isChanged = co_await editTeamSheet.Edit(selectedTeam);
    if (isChanged) UpdateUi();
}

void LineupScreen::OnShareLineupClick() {
    menu.Hide();
    QString text = selectedTeam->teamCompleteName() + "\n";
    if (footballTeam) {
        text += "Name, KICK., PASS., TECH., DEF.\n";
        auto players = footballTeam->ListPlayers;
        std::ranges::stable_sort(players, {}, [](auto& player) { return std::pair(!player->IsOnPitch(), player->CurrentLineupPosition); });
        for (int i = 0; i < int(players.size()); ++i) text += Describe(*players[i], i > 10);
    } else
        for (auto& player : selectedTeam->GetListAllPlayers())
            text += QString("%1 (%2), %3\n").arg(player->Name, PlayerUiHelper::GetPlayerPositionAcronym(*player)).arg(player->GetPlayerRating());
    OsTaskHelper::ShareText(GetString("share_lineup"), text);
    SendEvent("EVENT_SHARE_LINEUP");
}

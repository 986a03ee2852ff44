/*
 * Fills the page from the team and turns presses and drags into changes of the line-up. A press
 * selects a player, which makes ShowPlayers offer those who can take his place; a press on one of
 * them, or a drag, ends in SwapPlayers. Handlers that change the team finish with SaveAndUpdate,
 * while a mere selection finishes with UpdateUi. The selection is kept as an id and looked up anew
 * on each refresh, so it may turn out to belong to nobody.
 */
#include "SoccerLineupScreen.h"
#include "SoccerTables.h"
#include "TutorialSteps.h"

#include <ranges>

using PlayerList = SoccerTeam::PlayerList;

void SoccerLineupScreen::ShowTeam() {
    if (isEditable) Team().CheckLineupSanity();                             // somebody may have left since
    // Goes before ShowPlayers, which would otherwise work with the id of somebody who is not in
    // this team.
    if (!Team().GetPlayerById(selectedPlayerId)) selectedPlayerId.clear();
    ShowPlayers();

    const auto& strategies = Team().GetStrategies();
    const auto leader = Team().GetPlayerById(Team().TeamCaptainId);
    // The enum value is the index, so the texts must stand in the order of the enum. An index
    // outside the array gives an empty text.
    formation = GetStringArray("soccer_formations").value(Team().CurrentFormation);
    mentality = GetStringArray("team_mentalities").value(Team().Mentality);
    captain = leader ? GetString("lineup_captain", leader->Name) : GetString("lineup_team_captain");
    tactics = GetString("lineup_tactics", GetStringArray("strategy_offense_pacing").value(strategies.OffensePacingStrategy),
                        GetStringArray("strategy_tackles").value(strategies.TackleStrategy).toLower());
}

void SoccerLineupScreen::ShowPlayers() {
    const auto selected = Team().GetPlayerById(selectedPlayerId);
    const auto places = SoccerTables().Lineup(Team())[0].Places;
    std::vector<LineupToken> onPitch, tokens;
    for (auto& place : places) {
        LineupToken& token = onPitch.emplace_back(*Team().GetPlayerById(place.PlayerId), Team(), selected.get());
        token.along = place.Along, token.across = place.Across;
    }
    std::vector<LineupRow> rows;
    // Tokens and rows come from the same loop, so both views list the same players in the same
    // order.
    for (auto& player : selected ? GetReplacements(*selected) : GetSubstitutes()) {
        tokens.emplace_back(*player, Team(), selected.get());
        rows.emplace_back(*player, Team().Color, false, false);
    }
    // Asks rows whether it is empty, so it has to stay above the move that hands the rows over.
    swapTitle = rows.empty() ? GetString("lineup_nobody_else") : selected ? GetString("lineup_swap", selected->Name) : GetString("lineup_substitutes");
    eleven.Set(std::move(onPitch));
    others.Set(std::move(tokens));
    othersInFull.Set(std::move(rows));
}

PlayerList SoccerLineupScreen::GetSubstitutes() const {
    PlayerList substitutes;
    std::ranges::copy_if(Team().ListPlayers, std::back_inserter(substitutes), [](auto& player) { return !player->IsOnPitch(); });
    // Players of one position keep the order they have in the team's list.
    std::ranges::stable_sort(substitutes, {}, &SoccerPlayer::Position);
    return substitutes;
}

// Goalkeepers for a goalkeeper, the others for the others; his own line first, and the best of it.
PlayerList SoccerLineupScreen::GetReplacements(const SoccerPlayer& player) const {
    PlayerList replacements;
    std::ranges::copy_if(Team().ListPlayers, std::back_inserter(replacements),
                         [&](auto& other) { return *other != player && other->IsGoalie() == player.IsGoalie(); });
    // False sorts before true and the level is negated. For a defender, defenders of level 3 and 5
    // and a midfielder of level 9 give (false, -3), (false, -5) and (true, -9), so the order is 5,
    // 3, 9.
    std::ranges::stable_sort(replacements, {}, [&](auto& other) { return std::pair(other->Position != player.Position, -other->PlayerLevel); });
    return replacements;
}

// On his own line-up the coach picks whom to replace; elsewhere a player's page opens.
void SoccerLineupScreen::OnPlayerClick(const QString& playerId) {
    if (!CanSwap()) return SeePlayer(playerId);
    // Pressing the selected player again lets go of him, and the substitutes come back.
    selectedPlayerId = playerId == selectedPlayerId ? QString() : playerId;
    UpdateUi();
}

void SoccerLineupScreen::OnSwap(const QString& replacementId) {
    // With nobody selected there is no place to fill yet, so this press counts as the selection
    // itself.
    if (selectedPlayerId.isEmpty()) OnPlayerClick(replacementId);
    else SwapPlayers(selectedPlayerId, replacementId);
}

void SoccerLineupScreen::SwapPlayers(const QString& toId, const QString& fromId) {
    const auto to = Team().GetPlayerById(toId), from = Team().GetPlayerById(fromId);
    // QML can call this directly for a drag, so it checks the right to swap again. An unknown id,
    // or a player dropped on himself, changes nothing.
    if (!CanSwap() || !to || !from || to == from) return;
    if (to->IsGoalie() != from->IsGoalie()) return ToastWithTranslation("lineup_swap_goalie");
    Team().InsertAtPlayerPosition(*from, *to);
    selectedPlayerId.clear();
    SaveAndUpdate();
}

void SoccerLineupScreen::OnSortClick() {
    Team().OrganizePositions();
    selectedPlayerId.clear();
    SaveAndUpdate();
    ToastWithTranslation("lineup_sorted");
}

void SoccerLineupScreen::OnChangeFormationClick() {
    // The handler is suspended here until the popup answers; a negative answer leaves the team as
    // it was.
    const int choice = co_await picker.Show(GetString("formations_titles"), GetStringArray("soccer_formations"), Team().CurrentFormation);
    if (choice < 0) co_return;
    Team().CurrentFormation = SoccerTeam::FormationPattern(choice);
    // Follows the assignment so that the players are arranged with the new formation in place.
    Team().OrganizePositions();
    selectedPlayerId.clear();
    SaveAndUpdate();
}

void SoccerLineupScreen::OnMentalityClick() {
    const int choice = co_await picker.Show(GetString("mentality"), GetStringArray("team_mentalities"), Team().Mentality);
    if (choice < 0) co_return;
    Team().Mentality = SoccerTeam::TeamMentality(choice);
    SaveAndUpdate();
}

void SoccerLineupScreen::OnPickCaptainClick() {
    auto players = Team().GetListPlayingPlayers();
    std::ranges::stable_sort(players, [](auto& left, auto& right) { return left->Name.localeAwareCompare(right->Name) < 0; });
    QStringList names;
    // Names are taken after the sort, so that the index chosen in the popup fits players as well.
    for (auto& player : players) names << player->Name;
    const int choice = co_await picker.Show(GetString("lineup_team_captain"), names, -1);
    if (choice < 0) co_return;
    Team().TeamCaptainId = players[choice]->Id;
    SaveAndUpdate();
}

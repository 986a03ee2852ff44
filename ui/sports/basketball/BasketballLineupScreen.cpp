#include "BasketballLineupScreen.h"
#include "BasketballStatsEngine.h"
#include "ChallengesEngine.h"
#include "NavigationArgs.h"
#include "PlayerUiHelper.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"
#include "TutorialSteps.h"

#include <ranges>

void BasketballLineupScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack) {
        const auto* wanted = std::any_cast<LineupArgs>(&args);
        team = std::dynamic_pointer_cast<BasketballTeam>(wanted && !wanted->TeamId.isEmpty() ? season->GetTeamById(wanted->TeamId) : coachTeam);
        if (!team) return Finish();
        isPlayerTeam = team == coachTeam;
        isEditable = isPlayerTeam && !HasGameInProgress();
        ChallengesEngine::GetInstance().AccomplishStarterChallenge(0);
    } else tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
    UpdateUi();
}

void BasketballLineupScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*team);
    title = isPlayerTeam ? GetString("lineup") : team->City;
    advice = isPlayerTeam ? FindAdvice() : "";
    const auto& strategies = BasketballGameStrategies::Get();
    tactics = GetString("lineup_tactics", strategies.GetStrategyById(team->MainOffenseStrategy, true).Name,
                        strategies.GetStrategyById(team->MainDefenseStrategy, false).Name);
    DisplayPlayers();
    emit Changed();
}

// While a starter is selected the bench begins with who knows his place.
void BasketballLineupScreen::DisplayPlayers() {
    const auto positionOf = [](int position) { return GetStringArray("player_positions_acronyms").value(position); };
    const auto isSelected = [&](auto& player) { return player->Id == selectedPlayerId; };
    const auto selected = std::ranges::find_if(team->ListPlayers, isSelected);
    if (selected == team->ListPlayers.end()) selectedPlayerId.clear();

    const auto starters = team->GetStarters();
    const auto places = Sport::Current().Tables().Lineup(*team)[0].Places;
    std::vector<LineToken> onCourt;
    for (int place = 0; place < int(starters.size()); ++place) {
        const auto& player = starters[place];
        const bool isOutOfPlace = player->Position != place;
        const QString position = isOutOfPlace ? GetString("lineup_out_of_place", positionOf(player->Position), positionOf(place)) : positionOf(place);
        LineToken& token = onCourt.emplace_back(*player, position, isOutOfPlace, isSelected(player));
        token.along = places[place].Along, token.across = places[place].Across;
    }
    five.Set(std::move(onCourt));

    BasketballTeam::PlayerList others{team->ListPlayers.begin() + int(starters.size()), team->ListPlayers.end()};
    const int wanted = std::ranges::find_if(starters, isSelected) - starters.begin();
    const auto distance = [&](auto& player) { return wanted < int(starters.size()) ? std::abs(player->Position - wanted) : 0; };
    std::ranges::stable_sort(others, {}, [&](auto& player) { return std::tuple(distance(player), player->Position, -player->GetPlayerRating()); });
    std::vector<LineToken> beside;
    std::vector<LineupRow> rows;
    for (auto& player : others) {
        beside.emplace_back(*player, positionOf(player->Position), false, isSelected(player));
        rows.emplace_back(*player, team->Color, false, false);
    }
    bench.Set(std::move(beside));
    benchInFull.Set(std::move(rows));
    benchTitle = selectedPlayerId.isEmpty() ? GetString("lineup_substitutes") : GetString("lineup_swap", (*selected)->Name);
}

// About the place where most other clubs have somebody better.
QString BasketballLineupScreen::FindAdvice() const {
    constexpr int GOOD = 5, FAIR = 15;
    const auto [place, rank] = BasketballStatsEngine::GetWeakestPlace(dynamic_cast<const BasketballSeason&>(*season), *team);
    const QString position = GetStringArray("player_positions").value(place).toLower();
    return GetString(rank <= GOOD ? "lineup_advice_good" : rank <= FAIR ? "lineup_advice_fair" : "lineup_advice_weak", position, rank - 1);
}

void BasketballLineupScreen::SeePlayer(const QString& playerId) {
    if (const auto player = team->GetPlayerById(playerId)) SeePlayerDetails(team.get(), player.get(), false);
}

void BasketballLineupScreen::OnPlayerClick(const QString& playerId) {
    if (!isEditable || IsTutorialInProgress()) return SeePlayer(playerId);
    const auto selected = team->GetPlayerById(selectedPlayerId), pressed = team->GetPlayerById(playerId);
    selectedPlayerId = selected ? "" : playerId;
    if (selected && pressed && selected != pressed) {
        team->SwapPlayers(*std::dynamic_pointer_cast<BasketballPlayer>(selected), *std::dynamic_pointer_cast<BasketballPlayer>(pressed));
        SaveSeason(false);
    }
    UpdateUi();
}

void BasketballLineupScreen::OnSortClick() {
    team->OrganizePositions();
    selectedPlayerId.clear();
    SaveSeason(false);
    UpdateUi();
    ToastWithTranslation("lineup_sorted");
}

void BasketballLineupScreen::OnOpenStrategyPickerClick() {
    tutorial.OnTutorialConditionComplete(*coachTeam, metaObject()->className(), TutorialStep::Strategies);
    const bool isChanged = co_await strategyPicker.Show(coachTeam);
    if (!isChanged) co_return;
    SaveSeason(false);
    UpdateUi();
}

void BasketballLineupScreen::OnSquadClick() { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = team->Id, .IsRosterMode = true}); }

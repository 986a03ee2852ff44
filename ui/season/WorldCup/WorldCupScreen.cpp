/*
 * Leads the coach through a world cup or alumni cup, from the invitation to the champion. The
 * state of the cup decides the page: the handlers change that state and call UpdateUi, which picks
 * the page from it. WorldCupEngine plays the days, and those without the user's team are played
 * through before the next game is shown. Whoever leaves from the champion page ends the cup for
 * good; from the other pages it is kept.
 */
#include "WorldCupScreen.h"
#include "ChallengesEngine.h"
#include "FxManager.h"
#include "NavigationArgs.h"
#include "PlayerUiHelper.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

void WorldCupScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    auto& engine = WorldCupEngine::GetInstance();
    worldCup = engine.GetCurrentWorldCup();
    // A new cup is made only on a fresh visit and while the engine has it open. Coming back
    // without a cup closes the screen.
    if (!fromBack && !worldCup && engine.IsOpen(*season)) worldCup = engine.CreateWorldCup(*season);
    if (!worldCup) return Finish();
    // A player picked in the lineup screen arrives here as arguments. He is added before UpdateUi,
    // so that the squad count includes him.
    if (const auto* picked = std::any_cast<LineupResultArgs>(&args)) AddPlayer(picked->PlayerId);
    UpdateUi();
}

QString WorldCupScreen::GetBall() const { return Sport::GetIcon(Sport::CurrentType()); }
// Builds the text key from the kind of cup: "_start_hint" becomes world_cup_start_hint or
// alumni_cup_start_hint. It reads worldCup, so there must be one.
QString WorldCupScreen::Say(const char* what) const { return GetString(QString(worldCup->IsWorldCup() ? "world_cup" : "alumni_cup") + what); }

void WorldCupScreen::UpdateUi() {
    name = Say("");
    ListSelections();
    // The finished cup has to be asked first: UpdateCurrentGameUi calls back here when no game is
    // left, and the two would call each other without end. That method also emits Changed itself,
    // hence the return in its branch.
    if (worldCup->CurrentStep == WorldCup::FINISHED) UpdateChampionUi();
    else if (worldCup->HasStarted) return UpdateCurrentGameUi();
    else if (worldCup->GetCoachTeam()) UpdateSquadUi();
    else if (hasAcceptedToStart) DisplayTeamOffers();
    else page = Invitation, hint = Say("_start_hint");
    emit Changed();
}

// The best so far first.
void WorldCupScreen::ListSelections() {
    std::vector<WorldCupTeamRow> rows;
    auto teams = worldCup->CurrentStep == WorldCup::CHAMPIONSHIP ? worldCup->GetListTeams() : std::vector<std::shared_ptr<SportsTeam>>();
    // Highest percentage first. Teams that are level keep the order of the cup, as the sort is
    // stable: 0.50, 0.75, 0.50 puts the second in front and leaves the other two as they were.
    // Before the start there is no sorting and no record.
    if (worldCup->HasStarted) std::ranges::stable_sort(teams, std::greater(), [&](auto& team) { return worldCup->GetTeamStatsById(team->Id)->Percentage(); });
    for (auto& team : teams)
        rows.push_back({int(rows.size()), TeamUiUtils::GetTeamLogo(*team), worldCup->HasStarted ? GetRecord(team->Id) : QString(), team->Name});
    selections.Set(std::move(rows));
}

void WorldCupScreen::OnReadyToStartClick() {
    // Not stored in the cup; only the choice of a team is saved.
    hasAcceptedToStart = true;
    UpdateUi();
}

void WorldCupScreen::DisplayTeamOffers() {
    const auto teams = worldCup->GetListTeams();
    const auto& continents = ScoutingEngine::GetInstance().ScoutingMetadata.ListContinents;
    std::vector<WorldCupTeamRow> rows;
    // The id is the index into teams and comes back in OnSelectTeamClick. In a world cup it also
    // picks the continent's name, except for the home selection, which is tested first and has its
    // own text. An alumni cup shows the team's name and its coach instead.
    for (int id : worldCup->GetListInterestedTeamsForCoach(*coachTeam))
        rows.push_back({id, TeamUiUtils::GetTeamLogo(*teams[id]), !worldCup->IsWorldCup() ? teams[id]->Name : id == WorldCup::US_CONTINENT_ID ? GetString("world_cup_home") : continents[id].Name,
                        worldCup->IsWorldCup() ? teams[id]->Name : GetString("alumni_cup_coach", teams[id]->CoachName)});
    offers.Set(std::move(rows));
    page = TeamOffers;
    hint = GetString("world_cup_pick_team_hint");
}

void WorldCupScreen::OnSelectTeamClick(int continentId) {
    worldCup->AcceptToCoachTeam(continentId);
    WorldCupEngine::GetInstance().SaveWorldCup();
    UpdateUi();
}

void WorldCupScreen::UpdateSquadUi() {
    const auto team = worldCup->GetCoachTeam();
    selection = TeamUiUtils::GetClub(*team);
    squad = GetString("world_cup_squad", int(team->GetListAllPlayers().size()));
    page = Squad;
    hint = Say("_pick_lineup_hint");
}

void WorldCupScreen::OnSeeLineupClick() { NavigateToScreen("Lineup/Lineup", LineupArgs{.WorldCupTeamId = worldCup->GetCoachTeam()->Id}); }

// From clubs that have somebody to give.
void WorldCupScreen::OnAddPlayerClick() {
    // A copy of the list, so that striking out clubs leaves the season's own list alone.
    auto clubs = season->GetListTeams();
    std::erase_if(clubs, [&](auto& club) {
        return club == coachTeam || std::ranges::none_of(club->GetListAllPlayers(), [&](auto& player) { return worldCup->CanPlayForCoach(*player); });
    });
    if (clubs.empty()) {
        ToastWithTranslation("world_cup_pick_lineup_nobody");
        co_return;
    }
    const auto club = co_await teamPicker.Show(clubs, false);
    if (!club) co_return;
    // The lineup screen only picks. The player is added later, when its result reaches
    // OnNavigateTo.
    const int continentId = worldCup->CoachedContinentIdByPlayer;
    NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = club->Id, .IsPlayerPicker = true,
                                                 .ContinentToFilterId = continentId == WorldCup::US_CONTINENT_ID ? -1 : continentId});
}

void WorldCupScreen::AddPlayer(const QString& playerId) {
    const auto player = season->GetPlayerById(playerId);
    if (!player) return;
    // The cup may refuse, and then nothing is saved.
    if (!worldCup->AddPlayer(*player)) return ToastWithTranslation("world_cup_pick_lineup_full");
    WorldCupEngine::GetInstance().SaveWorldCup();
    Toast(GetString("world_cup_pick_lineup_add_success", player->Name));
}

void WorldCupScreen::OnRemovePlayerClick() {
    // Kept over the wait, and names follows the same order, so the choice is an index into both:
    // choice 2 means players[2]. A negative choice leaves the squad as it is.
    const auto players = worldCup->GetCoachTeam()->GetListAllPlayers();
    QStringList names;
    for (auto& player : players) names << QString("%1 (%2)").arg(player->Name, PlayerUiHelper::GetPlayerPositionAcronym(*player));
    const int choice = co_await playerPicker.Show(GetString("world_cup_pick_lineup_remove"), names, -1);
    if (choice < 0) co_return;
    if (worldCup->RemovePlayer(players[choice]->Id)) {
        WorldCupEngine::GetInstance().SaveWorldCup();
        Toast(GetString("world_cup_pick_lineup_remove_success", players[choice]->Name));
    } else ToastWithTranslation("world_cup_pick_lineup_needed");
    UpdateUi();
}

void WorldCupScreen::OnLineupSetClick() {
    worldCup->StartCup();
    WorldCupEngine::GetInstance().SaveWorldCup();
    UpdateUi();
}

// The match of the day that the user coaches, or none.
std::shared_ptr<GameScore> WorldCupScreen::FindOwnGame() const {
    const auto team = worldCup->GetCoachTeam();
    const auto day = worldCup->GetCurrentGameDay();
    // Before a team is chosen or when no day is left there is no own game, and callers must expect
    // null.
    if (!team || !day) return nullptr;
    const auto games = day->GetGames();
    const auto own = std::ranges::find_if(games, [&](auto& game) { return game->IsPlayedBy(team->Id); });
    return own == games.end() ? nullptr : *own;
}

// On days without the user's selection the others play among themselves.
void WorldCupScreen::UpdateCurrentGameUi() {
    while (!FindOwnGame() && worldCup->CurrentStep != WorldCup::FINISHED) WorldCupEngine::GetInstance().PlayDay(*season);
    // The loop above stops at a game of the user's or at the end of the cup. In the second case
    // UpdateUi goes on to the champion.
    const auto game = FindOwnGame();
    if (!game) return UpdateUi();
    home = TeamUiUtils::GetClub(*worldCup->GetTeamById(game->homeTeamId));
    visitor = TeamUiUtils::GetClub(*worldCup->GetTeamById(game->visitorTeamId));
    homeRecord = GetRecord(game->homeTeamId), visitorRecord = GetRecord(game->visitorTeamId);
    page = Games;
    // Listed once more, because the days just played may have changed the records since UpdateUi
    // listed them.
    ListSelections();
    hint = GetString(worldCup->CurrentStep == WorldCup::CHAMPIONSHIP  ? "world_cup_games_championship_hint"
                     : worldCup->CurrentStep == WorldCup::FIRST_ROUND ? "world_cup_games_playoffs_first_hint"
                                                                      : "world_cup_games_finale_hint");
    // Gives the alumni cup its own hint for the finale; for a world cup Say yields the same key as
    // above.
    if (worldCup->CurrentStep == WorldCup::FINALE) hint = Say("_games_finale_hint");
    emit Changed();
}

QString WorldCupScreen::GetRecord(const QString& teamId) const {
    const auto& stats = *worldCup->GetTeamStatsById(teamId);
    // Six wins and two losses read 6–2. Outside the championship the record is empty.
    return worldCup->CurrentStep == WorldCup::CHAMPIONSHIP ? QString("%1–%2").arg(stats.Wins).arg(stats.Loses) : QString();
}

void WorldCupScreen::OnPlayNextGameClick() {
    const auto team = worldCup->GetCoachTeam();
    // Held before the day is played, since FindOwnGame asks for the current day and UpdateUi may
    // already play further ones. The score screen and the sound need this very game.
    const auto game = FindOwnGame();
    if (!game) return UpdateUi();
    WorldCupEngine::GetInstance().PlayDay(*season);
    UpdateUi();
    NavigateToScreen("Game/GameScore", GameScoreArgs{.MpGameScore = game, .MpHomeTeam = worldCup->GetTeamById(game->homeTeamId),
                                                     .MpVisitorTeam = worldCup->GetTeamById(game->visitorTeamId), .IsWorldCup = true});
    FxManager::Instance().PlaySound(game->GetWinnerTeamId() == team->Id ? "victory" : "defeat");
}

// The rest is played without the user.
void WorldCupScreen::OnSkipClick() {
    // The cup can be skipped before it has begun, so it is started first. The loop then relies on
    // PlayDay to bring it to FINISHED.
    if (!worldCup->HasStarted) worldCup->StartCup();
    while (worldCup->CurrentStep != WorldCup::FINISHED) WorldCupEngine::GetInstance().PlayDay(*season);
    UpdateUi();
}

void WorldCupScreen::UpdateChampionUi() {
    const auto team = worldCup->GetTeamById(worldCup->ChampionTeamId);
    champion = TeamUiUtils::GetClub(*team);
    // Compares the objects, not the ids. Without a coached team this is false, as the champion is
    // never null here.
    hasWon = team == worldCup->GetCoachTeam();
    hint = Say(hasWon ? "_result_champion_coach" : "_result_champion_not_coach");
    page = Champion;
    // Only a world cup that the user has won counts for the event and the challenge, not an alumni
    // cup.
    if (!hasWon || !worldCup->IsWorldCup()) return;
    SendEvent("EVENT_WORLD_CUP_WIN");
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::WIN_WORLD_CUP);
}

// Whoever has seen the champion has seen the cup to its end, whichever way he goes.
void WorldCupScreen::Finish(bool shouldEnablePreviousScreen) {
    // Depends on the page shown, so leaving earlier keeps the cup for the next visit. The cup can
    // be missing here, as OnNavigateTo also closes the screen when there is none.
    if (page == Champion && worldCup) WorldCupEngine::GetInstance().DeleteWorldCup(*season);
    AbstractPlayerScreen::Finish(shouldEnablePreviousScreen);
}

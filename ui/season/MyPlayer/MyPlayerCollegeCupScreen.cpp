/*
 * Takes the player through his university's cup on one screen: start, game of the day, champion
 * and at last a summary. OnPlayerFound picks up the current cup or creates one, and UpdateUi
 * chooses the page from the cup's state, so nothing about the progress is kept here. Clicks start
 * the cup, play a day or end it. When it is ended worldCup is given up, and page alone says where
 * he is.
 */
#include "MyPlayerCollegeCupScreen.h"
#include "BaseProceduralTextEngine.h"
#include "FxManager.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "TeamUiUtils.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

void MyPlayerCollegeCupScreen::OnPlayerFound() {
    auto& engine = WorldCupEngine::GetInstance();
    // A new cup is made only if none is there and his career still has one to play; otherwise
    // worldCup stays null and UpdateUi closes the screen.
    worldCup = engine.GetCurrentStudentsCup();
    if (!worldCup && MyPlayerEngine::GetInstance().HasCollegeCupToPlay()) worldCup = engine.CreateStudentsCup(*season);
}

// The club waits until the cup is over, so the way back leads to the main menu.
void MyPlayerCollegeCupScreen::Finish(bool) {
    if (!worldCup) AbstractPlayerScreen::Finish(true);
    else ScreenManager->DisplayScene("MainMenuScene");
}

void MyPlayerCollegeCupScreen::UpdateUi() {
    // Must come first: in the summary worldCup is null already, and the next line would close the
    // screen.
    if (page == Summary) return;
    if (!worldCup) return AbstractPlayerScreen::Finish(true);
    university = TeamUiUtils::GetClub(*worldCup->GetCoachTeam());
    portrait = TeamUiUtils::GetPortrait(*selectedPlayer, university.color.name());
    if (worldCup->HasStarted) UpdateCurrentGameUi();
    else {
        page = Start;
        title = GetString("my_player_college_cup_start", selectedPlayer->Name);
        hint = GetString("my_player_college_cup_start_hint");
    }
    ListTable();
    ListResults();
}

// The game of the day in which he plays, or none.
std::shared_ptr<GameScore> MyPlayerCollegeCupScreen::FindOwnGame() const {
    const auto day = worldCup->GetCurrentGameDay();
    const auto games = day ? day->GetGames() : std::vector<std::shared_ptr<GameScore>>();
    const auto own = std::ranges::find_if(games, [&](auto& game) { return game->IsPlayedBy(worldCup->GetCoachTeam()->Id); });
    return own == games.end() ? nullptr : *own;
}

// What his team has no part in any more is played without him.
void MyPlayerCollegeCupScreen::UpdateCurrentGameUi() {
    constexpr const char* HINTS[] = {"my_player_college_cup_championship_hint", "my_player_college_cup_playoffs_first_hint", "my_player_college_cup_final_hint"};
    while (!FindOwnGame() && worldCup->CurrentStep != WorldCup::FINISHED) WorldCupEngine::GetInstance().PlayDay(*season);
    const auto game = FindOwnGame();
    if (!game) return UpdateChampionUi();
    page = CurrentGame;
    title = GetStringArray("my_player_college_cup_rounds").value(worldCup->CurrentStep);
    // The step is the index of both title and hint, so HINTS must follow the order of the cup's
    // steps.
    hint = GetString(HINTS[worldCup->CurrentStep]);
    home = TeamUiUtils::GetClub(*worldCup->GetTeamById(game->homeTeamId));
    visitor = TeamUiUtils::GetClub(*worldCup->GetTeamById(game->visitorTeamId));
    // Later rounds empty both records, so none is left over from the championship.
    const bool hasRecords = worldCup->CurrentStep == WorldCup::CHAMPIONSHIP;
    homeRecord = hasRecords ? GetRecord(game->homeTeamId) : QString(), visitorRecord = hasRecords ? GetRecord(game->visitorTeamId) : QString();
}

void MyPlayerCollegeCupScreen::UpdateChampionUi() {
    const auto team = worldCup->GetTeamById(worldCup->ChampionTeamId);
    page = Champion;
    champion = TeamUiUtils::GetClub(*team);
    hasWon = team == worldCup->GetCoachTeam();
    title = GetString("my_player_college_cup_champion", StringExtensions::UcFirst(BaseProceduralTextEngine::WithArticle(champion.name)));
    hint = GetString(hasWon ? "my_player_college_cup_win" : "my_player_college_cup_loss");
}

QString MyPlayerCollegeCupScreen::GetRecord(const QString& teamId) const {
    const auto* stats = worldCup->GetTeamStatsById(teamId);
    // 3 wins and 1 loss give 3–1; without stats the text is empty.
    return stats ? QString("%1–%2").arg(stats->Wins).arg(stats->Loses) : QString();
}

// The year's best first; only before it is known who goes on.
void MyPlayerCollegeCupScreen::ListTable() {
    std::vector<CollegeRecordRow> rows;
    if (worldCup->CurrentStep == WorldCup::CHAMPIONSHIP) {
        // Sorted in a copy, so the cup's own list keeps its order.
        auto records = worldCup->ListTeamStats;
        // Stable, so teams with the same percentage keep the order of the cup's list; they still
        // get different ranks, since the rank is the row's number.
        std::ranges::stable_sort(records, std::greater(), &SportsTeamStats::Percentage);
        for (auto& record : records)
            if (const auto team = worldCup->GetTeamById(record.TeamId))
                rows.push_back({int(rows.size()) + 1, TeamUiUtils::GetClub(*team), GetRecord(team->Id), team == worldCup->GetCoachTeam()});
    }
    table.Set(std::move(rows));
}

// Empty for a game in which the rules don't find him. The text takes five figures, so the rules
// must supply at least as many.
QString MyPlayerCollegeCupScreen::DescribeOwnLine(const GameScore& game) const {
    const auto own = MyPlayerEngine::Rules().FindGame(game, *selectedPlayer);
    if (!own) return {};
    const auto& figures = own->Figures;
    return GetString(WordsOf("my_player_college_cup_line"), figures[0], figures[1], figures[2], figures[3], figures[4]);
}

// The last round first.
void MyPlayerCollegeCupScreen::ListResults() {
    const QStringList rounds = GetStringArray("my_player_college_cup_rounds");
    const auto days = worldCup->GetListGameDays();
    std::vector<CollegeResultRow> rows;
    for (int round = int(days.size()) - 1; round >= 0; --round) {
        // The first played game of a round takes the name and the exchange leaves it empty for the
        // rest: of four games only the top one has the heading. A round without a played game gets
        // none.
        QString name = rounds.value(round);
        for (auto& game : days[round]->GetGames()) {
            if (!game->HasBeenPlayed()) continue;
            rows.push_back({game->id, QString("%1–%2").arg(game->GetHomeTeamScore()).arg(game->GetVisitorTeamScore()), std::exchange(name, {}),
                            TeamUiUtils::GetClub(*worldCup->GetTeamById(game->homeTeamId)), TeamUiUtils::GetClub(*worldCup->GetTeamById(game->visitorTeamId)),
                            game->IsPlayedBy(worldCup->GetCoachTeam()->Id), DescribeOwnLine(*game)});
        }
    }
    results.Set(std::move(rows));
}

void MyPlayerCollegeCupScreen::OnReadyToStartClick() {
    // A second click does nothing, so a running cup can't be started over.
    if (worldCup->HasStarted) return;
    worldCup->StartCup();
    WorldCupEngine::GetInstance().SaveWorldCup();
    Refresh();
}

void MyPlayerCollegeCupScreen::OnPlayNextGameClick() {
    // Fetched before the day is played, because afterwards FindOwnGame would look at the day that
    // is current then.
    const auto game = worldCup ? FindOwnGame() : nullptr;
    if (!game) return;
    WorldCupEngine::GetInstance().PlayDay(*season);
    FxManager::Instance().PlaySound(game->GetWinnerTeamId() == worldCup->GetCoachTeam()->Id ? "victory" : "defeat");
    SeeResult(game);                                    // what it means is here when he comes back
}

void MyPlayerCollegeCupScreen::OnResultClick(const QString& gameId) {
    if (!worldCup) return;
    for (auto& day : worldCup->GetListGameDays())
        if (const auto game = day->GetGameById(gameId)) return SeeResult(game);
}

void MyPlayerCollegeCupScreen::SeeResult(const std::shared_ptr<GameScore>& game) {
    NavigateToScreen("Game/GameScore", GameScoreArgs{.MpGameScore = game, .MpHomeTeam = worldCup->GetTeamById(game->homeTeamId),
                                                     .MpVisitorTeam = worldCup->GetTeamById(game->visitorTeamId), .IsWorldCup = true});
}

// Only the champion page may end the cup. The page must be set before Refresh: UpdateUi then stops
// at once and leaves the texts set here as they are.
void MyPlayerCollegeCupScreen::OnFinishCupForGood() {
    if (page != Champion) return;
    MyPlayerEngine::GetInstance().FinishCollegeCup(*season);
    worldCup = nullptr;
    page = Summary;
    title = GetString("my_player_summary_title", selectedPlayer->Name);
    hint = GetString("my_player_summary_college_hint", coachTeam->teamCompleteName());
    portrait = TeamUiUtils::GetPortrait(*selectedPlayer, coachTeam->Color);
    Refresh();
}

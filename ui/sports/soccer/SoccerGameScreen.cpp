#include "SoccerGameScreen.h"
#include "ArcadeEngine.h"
#include "ChallengesEngine.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "Delay.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "PlayerGoalsEngine.h"
#include "PlayfabService.h"
#include "ScreenManager.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "SoccerTables.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

#include <ranges>
#include <tuple>

namespace {

int GoalsOf(const SoccerGame& game) { return game.HomeScore + game.VisitorScore; }
int ShotsOf(const SoccerGame& game) { return game.GetShotsCount(true) + game.GetShotsCount(false); }
int CardsOf(const SoccerGame& game) { return game.GetYellowCards(true) + game.GetYellowCards(false) + game.GetRedCards(true) + game.GetRedCards(false); }

}

SoccerGameScreen::~SoccerGameScreen() = default;

void SoccerGameScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractSoccerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) {
        UpdateInGameUi();
        if (std::exchange(shouldResumePlayWhenComingBack, true)) Resume();
        return;
    }
    if (!OpenGame()) return Finish(true);
    home = TeamUiUtils::GetClub(*homeTeam), away = TeamUiUtils::GetClub(*visitorTeam);
    away.color = ColorUtils::GetAwayShirt(away.color, home.color);
    const double speed = DataContainer::Instance().AnalyticsSender->GetRemoteConfigDouble("firebase_game_speed", 1);
    actionDuration = int((GetGameSettings().HasEnabledSlowGames ? GAMELOOP_DURATION_SLOW : GAMELOOP_DURATION) * speed);
    sounds.emplace();
    const bool isNew = currentGame->ActionsPlayed == 0;
    action = GetString(isNew ? "match_kick_off" : "match_goes_on");
    if (report.Game.lock() != currentGame) {
        report = {.Game = currentGame, .HasSeenHalfTime = currentGame->Period() > 1};
        if (!isNew) Report("play_arrow", action);
    }
    events.Set(report.Said);
    UpdateInGameUi();
    DataContainer::Instance().AnalyticsSender->OnLevelStart(season->CurrentDay);
    Resume();
}

// The match that was left, or the one of today. False when there is none to play.
bool SoccerGameScreen::OpenGame() {
    auto& soccer = SoccerDataContainer::Instance();
    if (IsInArcadeMode()) {
        homeTeam = ArcadeEngine::GetInstance().GetArcadeProfile()->NextTeam;
        visitorTeam = coachTeam;
    } else {
        const auto scheduled = season->GetTodayTeamGameScore(coachTeam->Id);
        if (!scheduled || scheduled->HasBeenPlayed()) return false;
        homeTeam = season->GetTeamById(scheduled->homeTeamId);
        visitorTeam = season->GetTeamById(scheduled->visitorTeamId);
    }
    currentGame = soccer.GetCurrentGame();
    const bool isTheirs = currentGame && currentGame->HomeTeam && currentGame->HomeTeam->Id == homeTeam->Id && currentGame->VisitorTeam->Id == visitorTeam->Id;
    if (isTheirs) {
        homeTeam = currentGame->HomeTeam, visitorTeam = currentGame->VisitorTeam;
    } else {
        currentGame = std::make_shared<SoccerGame>(homeTeam, visitorTeam);
        currentGame->GameConfig = SoccerGameConfig(*season->SeasonConfig, coachTeam->Id, season->IsInPlayoffs());
        currentGame->PrepareStrategiesForCoachGames();
        if (const int malus = DataContainer::Instance().AnalyticsSender->GetRemoteConfigInt("firebase_easymode_malus", 0); malus > 0)
            currentGame->GameConfig.EasyModeMalus = malus;
    }
    currentGame->GameMetadata = soccer.SoccerGameMetadata;
    currentGame->CoachTeamId = coachTeam->Id;
    return true;
}

void SoccerGameScreen::OnNavigateFrom() { Pause(); }

void SoccerGameScreen::Finish(bool shouldEnablePreviousScreen) {
    Pause();
    AbstractPlayerScreen::Finish(shouldEnablePreviousScreen);
}

void SoccerGameScreen::Pause() {
    ++loop;
    isPaused = true;
    held = 0;
    moment = {};
    emit Changed();
}

void SoccerGameScreen::Resume() {
    if (!isPaused || isFinishingGame) return;
    isPaused = false;
    emit Changed();
    PlayLoop();
}

// It waits before each action, so that whoever pauses and goes on is never ahead of the clock.
Background SoccerGameScreen::PlayLoop() {
    for (const int mine = ++loop; mine == loop;) {
        co_await Delay(actionDuration + std::exchange(held, 0));
        if (mine == loop) GoOn();
    }
}

// Half time and the final whistle come when what happened last has been seen.
void SoccerGameScreen::GoOn() {
    moment = {};
    if (!report.HasSeenHalfTime && currentGame->Period() > 1) StopForHalfTime();
    else if (!currentGame->IsFinished()) PlayAction();
    else if (!report.HasSeenFullTime) BlowFinalWhistle();
    else CheckToCloseGame();
}

void SoccerGameScreen::PlayAction() {
    SoccerGame& game = *currentGame;
    const int goals = GoalsOf(game), shots = ShotsOf(game), cards = CardsOf(game);
    const bool wasHomeBall = game.IsBallAtHomeTeam;
    const auto* owner = GetBallOwner();
    playedBy = owner ? owner->Id : QString();
    ballBefore = ball;
    game.PlayNextAction();
    action = DescribeAction(owner, wasHomeBall, goals, shots);
    scorer = NameOf(game.LastLoopGoalPlayerId);
    sounds->OnAction(game.MessageToDisplay); // before the ball, or its sound would keep the crowd quiet
    if (ShotsOf(game) > shots) sounds->OnKick();
    else sounds->OnPass();
    ReportMessage(CardsOf(game) > cards);
    UpdatePressure();
    HoldWhatCounts();
    UpdateInGameUi();
    SoccerDataContainer::Instance().SaveCurrentGame(currentGame);
}

// A chance for a breath, a goal until everybody has seen whose it is.
void SoccerGameScreen::HoldWhatCounts() {
    const SoccerGame& game = *currentGame;
    if (game.LastLoopGoalPlayerId.isEmpty()) {
        const bool isChance = game.LastLoopStopPlayerId.isEmpty() && game.CurrentBallPositionY == SoccerPlayer::ReadyToShoot;
        held = isChance ? CHANCE_HELD : 0;
        return;
    }
    held = GOAL_HELD;
    for (const auto& [team, club] : {std::pair(homeTeam, home), std::pair(visitorTeam, away)})
        if (const auto player = team->GetPlayerById(game.LastLoopGoalPlayerId))
            moment = {GetString("match_goal_card"), player->Name, TeamUiUtils::GetPortrait(*player, team->Color), club.color};
}

void SoccerGameScreen::StopForHalfTime() {
    report.HasSeenHalfTime = true;
    Pause();
    sounds->OnWhistle("half_time");
    Report("schedule", GetString("half_time"));
    halfTimeView.Show(*currentGame, currentGame->GetPlayerTeam(coachTeam->Id));
}

void SoccerGameScreen::BlowFinalWhistle() {
    report.HasSeenFullTime = true;
    held = FULL_TIME_HELD;
    moment.title = period = action = GetString("match_full_time");
    sounds->OnWhistle("full_time");
    Report("sports", action);
    emit Changed();
}

QString SoccerGameScreen::NameOf(const QString& playerId) const {
    for (auto& team : {homeTeam, visitorTeam})
        if (const auto player = team->GetPlayerById(playerId)) return player->Name;
    return {};
}

QString SoccerGameScreen::DescribeAction(const SoccerPlayer* ownerBefore, bool wasHomeBall, int goalsBefore, int shotsBefore) const {
    const SoccerGame& game = *currentGame;
    const auto name = [](const SoccerPlayer* player) { return player ? player->Name : QString(); };
    const auto* owner = GetBallOwner();
    if (GoalsOf(game) > goalsBefore) return GetString("match_goal", NameOf(game.LastLoopGoalPlayerId));
    if (ShotsOf(game) > shotsBefore) return GetString("match_save", NameOf(game.LastLoopStopPlayerId));
    if (game.IsBallAtHomeTeam != wasHomeBall) return GetString("match_interception", name(owner));
    if (game.CurrentBallPositionY == SoccerPlayer::ReadyToShoot) return GetString("match_chance", name(owner));
    if (owner == ownerBefore) return GetString("match_dribble", name(owner));
    return GetString("match_pass", name(ownerBefore), name(owner));
}

// Names stand in bold there; here the whole line is plain.
void SoccerGameScreen::ReportMessage(bool isCard) {
    message = currentGame->MessageToDisplay;
    if (message.isEmpty()) return;
    message.remove("<b>").remove("</b>");
    const bool isGoal = !currentGame->LastLoopGoalPlayerId.isEmpty(), isSave = !currentGame->LastLoopStopPlayerId.isEmpty();
    Report(isGoal ? "sports_soccer" : isSave ? "pan_tool" : isCard ? "style" : "sports", message);
}

void SoccerGameScreen::Report(const QString& icon, const QString& text) {
    report.Said.insert(report.Said.begin(), {QString::number(std::max(1, currentGame->GameProgress() * 90 / 100)) + "′", icon, text});
    events.Set(report.Said);
}

void SoccerGameScreen::UpdateInGameUi() {
    const SoccerGame& game = *currentGame;
    score = QString("%1\u2009–\u2009%2").arg(game.HomeScore).arg(game.VisitorScore);
    progress = std::clamp(game.GameProgress(), 0, 100);
    period = game.IsOvertime() && !game.IsFinished() ? GetString("match_overtime") : GetString("match_minute", std::max(1, progress * 90 / 100));
    remainingSubs = game.RemainingSubs;
    actionsPlayed = game.ActionsPlayed;
    stats.Set(StatsSummaryRow::Of(SoccerTables::Compare(game)));
    UpdatePitchUi();
    emit Changed();
}

void SoccerGameScreen::OnPauseOrResumeClick() {
    if (IsOver()) return OnSkipGameClick();
    if (isPaused) {
        halfTimeView.Hide();
        Resume();
        return;
    }
    Pause();
    SendEvent("EVENT_GAME_PAUSE");
}

void SoccerGameScreen::OnSkipGameClick() {
    Pause();
    while (!currentGame->IsFinished()) currentGame->PlayNextAction();
    CheckToCloseGame();
    SendEvent("EVENT_GAME_SKIP");
    co_return;
}

void SoccerGameScreen::OnSubClick() {
    if (!currentGame->CanSub() || currentGame->IsFinished()) {
        ToastWithTranslation("game_replace_error");
        co_return;
    }
    const bool wasPaused = isPaused;
    Pause();
    const auto& team = currentGame->GetPlayerTeam(coachTeam->Id);
    const auto& lines = currentGame->GetTeamStats(team.Id == currentGame->HomeTeam->Id);
    auto playing = team.GetListPlayingPlayers();
    std::erase_if(playing, [](auto& player) { return player->CurrentLineupPosition == SoccerPlayer::Goalkeeper; });
    std::ranges::stable_sort(playing, {}, [](auto& player) { return player->CurrentLineupPosition; });
    const int leaving = co_await subPicker.Show(GetString("game_replace_x"), playing, team, lines);
    if (leaving >= 0) {
        auto candidates = currentGame->GetPotentialSubs(coachTeam->Id);
        const int line = playing[leaving]->CurrentLineupPosition;
        std::ranges::stable_sort(candidates, {}, [&](auto& player) {
            return std::tuple(player->IsInjured(), player->IsGoalie(), std::abs(player->Position - line), -player->GetPlayerRating());
        });
        co_await Delay(300);
        const int coming = co_await subPicker.Show(GetString("game_replace_with"), candidates, team, lines);
        if (coming >= 0) {
            currentGame->SubPlayer(coachTeam->Id, playing[leaving]->Id, candidates[coming]->Id);
            Report("swap_vert", GetString("match_substitution", candidates[coming]->Name, playing[leaving]->Name));
            SoccerDataContainer::Instance().SaveCurrentGame(currentGame);
        }
        UpdateInGameUi();
    }
    if (!wasPaused) Resume();
}

// The match goes on meanwhile, and may be over.
void SoccerGameScreen::OnChangeStrategiesClick() {
    const bool isChanged = co_await strategyPicker.Show(homeTeam->Id == coachTeam->Id ? homeTeam : visitorTeam);
    if (isChanged && !isFinishingGame) SoccerDataContainer::Instance().SaveCurrentGame(currentGame);
}

void SoccerGameScreen::OnBoxscoreClick() {
    shouldResumePlayWhenComingBack = !isPaused;
    Pause();
    const auto live = std::make_shared<SoccerGameScore>();
    live->InitFromGame(*currentGame);
    const auto today = season->CurrentGameDay();
    NavigateToScreen("Game/Boxscore", BoxscoreArgs{.GameDayId = today ? today->id : "", .GamescoreId = live->id, .ArbitraryGameScore = live});
}

void SoccerGameScreen::OnChangeGameTab(int tab) {
    gameTab = tab;
    emit Changed();
}

void SoccerGameScreen::CheckToCloseGame() {
    if (!currentGame->IsFinished() || isFinishingGame) return;
    GameScoreArgs args;
    if (!IsInArcadeMode() && !season->IsInPlayoffs() && !season->IsPreseason) args.PlaceBefore = GetPlaceInTable(*coachTeam);
    const auto result = CloseGame();
    isFinishingGame = true;
    if (IsInArcadeMode()) {
        args.MpGameScore = result;
        args.MpHomeTeam = homeTeam, args.MpVisitorTeam = coachTeam;
    } else {
        args.GameDayId = season->CurrentGameDay()->id;
        args.GameScoreId = season->GetTodayTeamGameScore(coachTeam->Id)->id;
        args.HasJustFinishedGame = true;
    }
    auto* screens = ScreenManager;
    Finish(false);
    screens->LoadScreen("Game/GameScore", args, true);
}

// For the rankings among all coaches, when he takes part in them.
void SoccerGameScreen::SendPlayfabStats(const SoccerGameScore& result) const {
    if (!GetGameSettings().HasEnabledLeaderboards || IsInMyPlayerMode()) return;
    const bool isHome = result.homeTeamId == coachTeam->Id;
    int mostGoals = 0;
    for (auto& [id, player] : result.GetTeamStats(isHome))
        if (player.Position != SoccerPlayer::Goalkeeper) mostGoals = std::max(mostGoals, player.Goals);
    PlayfabService::Instance().PostGameStatsOnLeaderboard(*coachTeam, result.GetTeamScore(isHome), mostGoals, result.GetStopsCount(isHome));
}

// The result counts for the league, and the match is no longer kept: both or neither.
std::shared_ptr<SoccerGameScore> SoccerGameScreen::CloseGame() {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    const auto winner = currentGame->WinnerTeam();
    container.AnalyticsSender->OnLevelComplete(winner && winner->Id == coachTeam->Id, season->CurrentDay);

    const auto result = std::make_shared<SoccerGameScore>();
    result->InitFromGame(*currentGame);
    Guarded([&] {
        const auto players = currentGame->GetPlayerTeam(coachTeam->Id).GetListPlayingPlayers();
        container.GetPersonaEngine().GenerateMessagesForGame(*container.StringProvider, *result, *homeTeam, *visitorTeam, season->IsInPlayoffs(),
                                                             coachTeam->Id, {players.begin(), players.end()});
    });
    if (IsInArcadeMode()) {
        const int own = result->FinalVisitorTeamScore, other = result->FinalHomeTeamScore;
        ArcadeEngine::GetInstance().OnGameEnd(*coachTeam, own > other, own, other);
    } else {
        season->UpdateTeamsFromGame(*result, LeagueServices::Current());
        season->UpdateGameScoreForTeamAndDay(*result);
        season->PrepareToFinishDay();
        AccomplishChallenges(*result);
        Guarded([&] { SendPlayfabStats(*result); });
        UnlockPlayerGoals(*result);
    }
    VoEngine::SaveSeasonAndPlayer(*season, !IsInArcadeMode());
    SoccerDataContainer::Instance().SaveCurrentGame(nullptr);
    return result;
}

void SoccerGameScreen::AccomplishChallenges(const SoccerGameScore& result) {
    const bool isHome = homeTeam->Id == coachTeam->Id;
    auto& challenges = ChallengesEngine::GetInstance();
    const std::pair<ChallengeModel::ChallengeType, int> progress[] = {{ChallengeModel::PLAY_X_GAMES, 1},
                                                                      {ChallengeModel::SCORE_POINTS, result.GetTeamScore(isHome)},
                                                                      {ChallengeModel::SAVES, result.GetStopsCount(isHome)},
                                                                      {ChallengeModel::ASSISTS, result.GetAssists(isHome)}};
    for (const auto& [type, count] : progress) challenges.AddProgressToChallengesOfType(type, float(count), false);
    challenges.AccomplishStarterChallenge(1);
    if (season->CurrentDay >= 7) challenges.AccomplishStarterChallenge(4);
    if (season->CurrentDay >= 20) challenges.AccomplishStarterChallenge(9);
    challenges.SaveChallenges();
}

void SoccerGameScreen::UnlockPlayerGoals(const SoccerGameScore& result) {
    PlayerGoalsEngine::GetInstance().OnGamePlayed(*coachTeam, [&](const QString& playerId, int goalType) {
        const auto& played = result.GetTeamStats(coachTeam->Id);
        const auto stats = played.find(playerId);
        if (stats == played.end()) return 0;
        const int counts[] = {stats->second.Goals, stats->second.Assists, stats->second.Interceptions, stats->second.PassesCompleted};
        return counts[goalType];
    });
}

/*
 * Runs one soccer match from opening to result. OpenGame resumes the stored match or makes a new
 * one; each PlayAction notes the state, lets the game play one action and tells what happened by
 * comparing the state after it. From that come the text, sounds, report, pressure bars and pauses,
 * and then the match is saved. UpdateInGameUi copies the game into the fields QML reads.
 * Substitutions and tactics change the same currentGame through coroutines, and CloseGame makes
 * the final score of it.
 */
#include "SoccerGameScreen.h"
#include "ArcadeEngine.h"
#include "DataContainer.h"
#include "Delay.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "PlayerUiHelper.h"
#include "PlayfabService.h"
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

constexpr int CHANCE_HELD = 400;           // milliseconds

int GoalsOf(const SoccerGame& game) { return game.HomeScore + game.VisitorScore; }
int ShotsOf(const SoccerGame& game) { return game.GetShotsCount(true) + game.GetShotsCount(false); }
// His place, and of who has played how well, and whether he has to take care.
QString Describe(const SoccerPlayer& player, const SoccerStatsByPlayer& lines) {
    const auto text = [](const char* key, const auto&... values) { return QuindrelComponent::GetString(key, values...); };
    const QString position = PlayerUiHelper::GetPlayerPositionAcronym(player);
    // An injury hides grade and cards: only the position and the injury days are told.
    if (player.IsInjured()) return text("lineup_injured", position, player.InjuryDays);
    const auto found = lines.find(player.Id);
    if (found == lines.end() || !found->second.HasPlayed()) return position;
    const SoccerGameStats& line = found->second;
    const QString today = text("game_replace_grade", position, QString::number(line.GetGameScoreAsSoccerRating(), 'f', 1));
    // Sent off outranks booked, so somebody with both a yellow and a red card reads as sent off.
    if (line.HasRedCard()) return text("game_replace_sent_off", today);
    return line.YellowCards > 0 ? text("game_replace_booked", today) : today;
}

// Rows keep the order of the players, because the number the picker gives back is used as an index
// into that same vector.
std::vector<SubstituteRow> DescribeAll(const std::vector<std::shared_ptr<SoccerPlayer>>& players, const SoccerTeam& team, const SoccerStatsByPlayer& lines) {
    std::vector<SubstituteRow> rows;
    for (auto& player : players) rows.emplace_back(*player, team, Describe(*player, lines));
    return rows;
}

int RedCardsOf(const SoccerGame& game) { return game.GetRedCards(true) + game.GetRedCards(false); }
// Red cards count here too, so an action that brings one raises both totals.
int CardsOf(const SoccerGame& game) { return game.GetYellowCards(true) + game.GetYellowCards(false) + RedCardsOf(game); }

}

bool SoccerGameScreen::OpenGame() {
    auto& soccer = SoccerDataContainer::Instance();
    const auto league = soccer.GetSeason();
    std::shared_ptr<SoccerTeam> homeTeam, visitorTeam;
    if (IsInArcadeMode()) {
        // In arcade mode the opponent is at home and the coach's team visits; CloseGame relies on
        // these sides.
        homeTeam = ArcadeEngine::GetInstance().GetArcadeProfile()->NextTeam, visitorTeam = league->GetTeamById(coachTeam->Id);
        Meet(*homeTeam, *visitorTeam);
    } else {
        const auto today = league ? MeetOpponent() : nullptr;
        if (!today) return false;
        homeTeam = league->GetTeamById(today->homeTeamId), visitorTeam = league->GetTeamById(today->visitorTeamId);
    }

    currentGame = soccer.GetCurrentGame();
    // Ids are compared, not objects, and each in its role: a stored match of A at home to B isn't
    // taken for B at home to A.
    const bool isToday = currentGame && currentGame->HomeTeam && currentGame->HomeTeam->Id == homeTeam->Id && currentGame->VisitorTeam->Id == visitorTeam->Id;
    if (!isToday) {
        currentGame = std::make_shared<SoccerGame>(homeTeam, visitorTeam);
        // Only a new match gets its settings and prepared strategies here; a resumed one keeps
        // what it has.
        currentGame->GameConfig = SoccerGameConfig(*season->SeasonConfig, coachTeam->Id, season->IsInPlayoffs());
        currentGame->PrepareStrategiesForCoachGames();
        if (const int malus = DataContainer::Instance().AnalyticsSender->GetRemoteConfigInt("firebase_easymode_malus", 0); malus > 0)
            currentGame->GameConfig.EasyModeMalus = malus;
    }
    currentGame->GameMetadata = soccer.SoccerGameMetadata;
    currentGame->CoachTeamId = coachTeam->Id;

    // The bars are static and outlive the screen, so they are emptied only when OpenReport returns
    // true. The assignment also gives them the length that UpdatePressure indexes into.
    if (OpenReport(currentGame, currentGame->Period(), currentGame->ActionsPlayed > 0)) pressure = QList<double>(PRESSURE_BARS);
    return true;
}

bool SoccerGameScreen::IsGameFinished() const { return currentGame->IsFinished(); }

// Goes through the rest without text, sounds, pauses or saving between actions; the loop relies on
// PlayNextAction to bring the game to its finish.
void SoccerGameScreen::PlayToTheEnd() {
    while (!currentGame->IsFinished()) currentGame->PlayNextAction();
}

void SoccerGameScreen::PlayAction() {
    SoccerGame& game = *currentGame;
    // PlayNextAction changes the game in place, so whatever is compared afterwards has to be read
    // before it.
    const int goals = GoalsOf(game), shots = ShotsOf(game), cards = CardsOf(game), redCards = RedCardsOf(game);
    const bool wasHomeBall = game.IsBallAtHomeTeam;
    const auto* owner = GetBallOwner();
    playedBy = owner ? owner->Id : QString();
    // UpdatePitchUi overwrites ball and needs the old place to show where the ball came from.
    ballBefore = ball;
    game.PlayNextAction();
    action = DescribeAction(owner, wasHomeBall, goals, shots);
    scorer = NameOf(game.LastLoopGoalPlayerId);
    sounds->OnAction(game.MessageToDisplay); // before the ball, or its sound would keep the crowd quiet
    if (ShotsOf(game) > shots) sounds->OnKick();
    else sounds->OnPass();
    ReportMessage(wasHomeBall, CardsOf(game) > cards, RedCardsOf(game) > redCards);
    UpdatePressure();
    HoldWhatCounts();
    SoccerDataContainer::Instance().SaveCurrentGame(currentGame);
}

// A chance for a breath, a goal until everybody has seen whose it is.
void SoccerGameScreen::HoldWhatCounts() {
    const SoccerGame& game = *currentGame;
    if (game.LastLoopGoalPlayerId.isEmpty()) {
        // The ball on the shooting line without a goal or a save is a chance; all else short of a
        // goal is held for 0.
        const bool isChance = game.LastLoopStopPlayerId.isEmpty() && game.CurrentBallPositionY == SoccerPlayer::ReadyToShoot;
        return Hold(isChance ? CHANCE_HELD : 0);
    }
    // The scorer may be in either team, and the pair keeps his team together with the club color
    // for the card.
    for (const auto& [team, club] : {std::pair(game.HomeTeam, home), std::pair(game.VisitorTeam, away)})
        if (const auto player = team->GetPlayerById(game.LastLoopGoalPlayerId))
            Hold(GOAL_HELD, {GetString("match_goal_card"), player->Name, TeamUiUtils::GetPortrait(*player, team->Color), club.color});
}

bool SoccerGameScreen::StopForBreak() {
    if (!HasPeriodEnded(currentGame->Period())) return false;
    const SoccerGame& game = *currentGame;
    sounds->OnWhistle("half_time");
    Report("schedule", GetString("half_time"));
    // The opponent's goals are the total less the coach's: 3 in all with 1 of his own leave 2.
    TakeBreak(GetString("half_time"), GetString("half_time_resume"),
              GetAdvice(game.GetScoreByTeamId(coachTeam->Id), GoalsOf(game) - game.GetScoreByTeamId(coachTeam->Id), game.GetShotsCount(isHome), game.GetShotsCount(!isHome), game.GetFouls(isHome)));
    return true;
}

// After half a match many are level: who won the ball or passed it well comes before who lost it.
MatchBreak::Performers SoccerGameScreen::GetPerformers() const {
    constexpr std::size_t TOLD = 2;
    const auto soFar = MakeScore();
    const auto& lines = soFar->GetTeamStats(coachTeam->Id);
    auto ranking = soFar->GetRankedListPlayers(coachTeam->Id);
    // Interceptions plus completed less missed passes settle equal ratings: 20 of 26 passes and 3
    // interceptions give 3 + 40 - 26 = 17. Whoever is still equal keeps the order of
    // GetRankedListPlayers.
    std::ranges::stable_sort(ranking, std::greater(), [&](auto& id) {
        const SoccerGameStats& line = lines.at(id);
        return std::pair(line.GetGameScoreAsSoccerRating(), line.Interceptions + 2 * line.PassesCompleted - line.PassesAttempted);
    });
    MatchBreak::Performers performers;
    const auto tell = [&](auto& list, const QString& id) { list.push_back({id, SoccerTables::Describe(lines.at(id))}); };
    for (auto& id : ranking | std::views::take(TOLD)) tell(performers.Top, id);
    // With three players the second would be in both lists, hence at least four. Reversed, the
    // lowest ranked comes first.
    if (ranking.size() >= 2 * TOLD)                     // nobody is among both
        for (auto& id : ranking | std::views::reverse | std::views::take(TOLD)) tell(performers.Worst, id);
    return performers;
}

QString SoccerGameScreen::NameOf(const QString& playerId) const {
    for (auto& team : {currentGame->HomeTeam, currentGame->VisitorTeam})
        if (const auto player = team->GetPlayerById(playerId)) return player->Name;
    return {};
}

QString SoccerGameScreen::DescribeAction(const SoccerPlayer* ownerBefore, bool wasHomeBall, int goalsBefore, int shotsBefore) const {
    const SoccerGame& game = *currentGame;
    const auto name = [](const SoccerPlayer* player) { return player ? player->Name : QString(); };
    const auto* owner = GetBallOwner();
    // The order of these tests matters: a goal or a save also gives the ball to the other side and
    // would otherwise read as an interception.
    if (GoalsOf(game) > goalsBefore) return GetString("match_goal", NameOf(game.LastLoopGoalPlayerId));
    if (ShotsOf(game) > shotsBefore) return GetString("match_save", NameOf(game.LastLoopStopPlayerId));
    if (game.IsBallAtHomeTeam != wasHomeBall) return GetString("match_interception", name(owner));
    if (game.CurrentBallPositionY == SoccerPlayer::ReadyToShoot) return GetString("match_chance", name(owner));
    if (owner == ownerBefore) return GetString("match_dribble", name(owner));
    return GetString("match_pass", name(ownerBefore), name(owner));
}

// Names stand in bold there; here the whole line is plain. A goal is told of who had the ball, a save and a foul of the others.
void SoccerGameScreen::ReportMessage(bool wasHomeBall, bool isCard, bool isRed) {
    message = currentGame->MessageToDisplay;
    if (message.isEmpty()) return;
    message.remove("<b>").remove("</b>");
    const bool isGoal = !currentGame->LastLoopGoalPlayerId.isEmpty(), isSave = !currentGame->LastLoopStopPlayerId.isEmpty();
    // With the ball at home a goal gives true, a save or a foul false; with the ball away it is
    // the other way round.
    isHomeMessage = wasHomeBall == isGoal;
    // Goal goes before save and save before card in the choice of icon, while a red card changes
    // the text whatever the icon.
    Report(isGoal ? "sports_soccer" : isSave ? "pan_tool" : isCard ? "style" : "sports", isRed ? GetString("match_red_card", message) : message);
}

// Progress is a percentage: 50 gives minute 45, and 1 gives 0, which max lifts to 1. It isn't
// clamped here, so progress past 100 gives minutes past 90.
QString SoccerGameScreen::GetMinute() const { return GetString("match_minute", std::max(1, currentGame->GameProgress() * 90 / 100)); }

void SoccerGameScreen::UpdateInGameUi() {
    const SoccerGame& game = *currentGame;
    score = QString("%1\u2009–\u2009%2").arg(game.HomeScore).arg(game.VisitorScore);
    progress = std::clamp(game.GameProgress(), 0, 100);
    // Finished is asked before overtime, so a match decided in overtime shows the end text.
    period = game.IsFinished() ? GetEndText() : game.IsOvertime() ? GetString("match_overtime") : GetString("match_minute", std::max(1, progress * 90 / 100));
    remainingSubs = game.RemainingSubs;
    actionsPlayed = game.ActionsPlayed;
    UpdatePitchUi();
    UpdateUi();
}

void SoccerGameScreen::OnSubClick() {
    if (!currentGame->CanSub() || currentGame->IsFinished()) {
        ToastWithTranslation("game_replace_error");
        co_return;
    }
    const bool wasPaused = isPaused;
    // Paused before the lists are built, since actions played between the two questions could
    // change who is on the pitch. wasPaused keeps a match that had already been stopped from
    // starting again.
    Pause();
    const auto& team = currentGame->GetPlayerTeam(coachTeam->Id);
    const auto& lines = currentGame->GetTeamStats(team.Id == currentGame->HomeTeam->Id);
    auto playing = team.GetListPlayingPlayers();
    std::erase_if(playing, [](auto& player) { return player->CurrentLineupPosition == SoccerPlayer::Goalkeeper; });
    std::ranges::stable_sort(playing, {}, [](auto& player) { return player->CurrentLineupPosition; });
    const int leaving = co_await subPicker.Show(GetString("game_replace_x"), DescribeAll(playing, team, lines));
    // A negative index ends the exchange here, and the team stays as it was.
    if (leaving >= 0) {
        auto candidates = currentGame->GetPotentialSubs(coachTeam->Id);
        const int line = playing[leaving]->CurrentLineupPosition;
        std::ranges::stable_sort(candidates, {}, [&](auto& player) {
            return std::tuple(player->IsInjured(), player->IsGoalie(), std::abs(player->Position - line), -player->GetPlayerRating());
        });
        co_await Delay(300);
        const int coming = co_await subPicker.Show(GetString("game_replace_with"), DescribeAll(candidates, team, lines));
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
    const bool isChanged = co_await strategyPicker.Show(isHome ? currentGame->HomeTeam : currentGame->VisitorTeam);
    // The match may have been closed or replaced while the picker was open; saving it then would
    // make it the current one again.
    if (isChanged && SoccerDataContainer::Instance().GetCurrentGame() == currentGame) SoccerDataContainer::Instance().SaveCurrentGame(currentGame);
}

// Built anew at each call from the game as it stands, so the score so far, the half-time ranking
// and the final result share one way of counting.
std::shared_ptr<SoccerGameScore> SoccerGameScreen::MakeScore() const {
    const auto score = std::make_shared<SoccerGameScore>();
    score->InitFromGame(*currentGame);
    return score;
}

std::shared_ptr<GameScore> SoccerGameScreen::DescribeSoFar() const { return MakeScore(); }

// A quick match counts for its own run alone.
void SoccerGameScreen::CloseGame() {
    const auto result = MakeScore();
    if (!IsInArcadeMode()) {
        Guarded([&] { SendPlayfabStats(*result); });
        return AbstractMatchScreen::CloseGame();
    }
    // As OpenGame set them in arcade mode, home is the opponent, so the coach's goals are the
    // visitor's. A draw counts as not won: 1:1 gives false.
    const auto opponent = currentGame->HomeTeam, own = currentGame->VisitorTeam;
    {
        // Covers the saves of this block and ends before ShowResult.
        const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
        const int ownGoals = result->FinalVisitorTeamScore, otherGoals = result->FinalHomeTeamScore;
        DataContainer::Instance().AnalyticsSender->OnLevelComplete(ownGoals > otherGoals, season->CurrentDay);
        VoEngine::SpeakAboutGame(*season, *coachTeam, *result, *opponent, *own);
        ArcadeEngine::GetInstance().OnGameEnd(*own, ownGoals > otherGoals, ownGoals, otherGoals);
        VoEngine::SaveSeasonAndPlayer(*season, false);
        SoccerDataContainer::Instance().SaveCurrentGame(nullptr);
    }
    ShowResult({.MpGameScore = result, .MpHomeTeam = opponent, .MpVisitorTeam = own});
}

// For the rankings among all coaches, when he takes part in them.
void SoccerGameScreen::SendPlayfabStats(const SoccerGameScore& result) const {
    if (!GetGameSettings().HasEnabledLeaderboards || IsInMyPlayerMode()) return;
    // Stays 0 when no field player has scored; a goalkeeper's goals aren't counted.
    int mostGoals = 0;
    for (auto& [id, player] : result.GetTeamStats(isHome))
        if (player.Position != SoccerPlayer::Goalkeeper) mostGoals = std::max(mostGoals, player.Goals);
    PlayfabService::Instance().PostGameStatsOnLeaderboard(*coachTeam, result.GetTeamScore(isHome), mostGoals, result.GetStopsCount(isHome));
}

/*
 * Plays the user's football match one action at a time, and connects the game with the field, the
 * commentary, the reports and the saved state. OpenGame takes up the current game or makes a new
 * one, and has to succeed before the other methods, which use game unchecked. PlayAction then
 * advances the game and passes the result on, and StopForBreak deals with the end of a quarter.
 */
#include "FootballGameScreen.h"
#include "FootballDataContainer.h"
#include "FootballGameConsts.h"
#include "JsonConverter.h"

namespace {

using Action = FootballGameAction;
using namespace FootballGameConsts;

constexpr int QUARTER_HELD = 1200;                      // milliseconds
// Turns played seconds into clock seconds: if a quarter lasted 300, each would count as 3.
constexpr double SECONDS_SHOWN = 15 * 60.0 / QUARTER_DURATION;     // a quarter is played quicker than the clock tells

}

FootballGameScreen::FootballGameScreen()
    : commentator(JsonConverter::FromResFile<OnFieldData>("Data/football/field_persona"), quint64(QDateTime::currentMSecsSinceEpoch())) {}

bool FootballGameScreen::OpenGame() {
    auto& football = FootballDataContainer::Instance();
    const auto league = football.GetSeason();
    const auto today = league ? MeetOpponent() : nullptr;
    if (!today) return false;
    const auto homeTeam = league->GetTeamById(today->homeTeamId), visitorTeam = league->GetTeamById(today->visitorTeamId);

    game = football.GetCurrentGame();
    // The stored game is resumed only if both teams are those of today's match; one left from
    // another match is replaced.
    const bool isToday = game && game->Home.TeamId == homeTeam->Id && game->Visitor.TeamId == visitorTeam->Id;
    // Only the opponent's positions are put in order here. The user's own team keeps the line-up
    // he gave it.
    if (!isToday) {
        (isHome ? visitorTeam : homeTeam)->OrganizePositions();
        game = std::make_shared<FootballGame>(homeTeam, visitorTeam, FootballGameConfig(*season->SeasonConfig, coachTeam->Id));
    }
    OpenReport(game, game->CurrentQuarter, game->PlaysPlayed > 0);
    field.Start(*game);
    return true;
}

bool FootballGameScreen::IsGameFinished() const { return game->IsFinished; }
void FootballGameScreen::SaveGame() const { FootballDataContainer::Instance().SaveCurrentGame(game); }
QString FootballGameScreen::ScoreText() const { return QString("%1–%2").arg(game->Home.Score).arg(game->Visitor.Score); }

std::shared_ptr<FootballGameScore> FootballGameScreen::MakeScore() const {
    const auto score = std::make_shared<FootballGameScore>();
    score->InitFromGame(*game);
    return score;
}

std::shared_ptr<GameScore> FootballGameScreen::DescribeSoFar() const { return MakeScore(); }

// Only the game itself advances here: the field, the commentary and the save are left as they
// were.
void FootballGameScreen::PlayToTheEnd() {
    while (!game->IsFinished) game->PlayNextAction();
}

void FootballGameScreen::PlayAction() {
    game->PlayNextAction();
    // Comes before the sounds, the text and the moment, which the field works out in Show.
    field.Show(*game);
    field.PlaySounds(*sounds);
    action = field.GetAction();
    const auto& moment = field.GetMoment();
    // A touchdown has a title and gets GOAL_HELD in place of the field's own time.
    Hold(moment.title.isEmpty() ? field.GetHeld() : GOAL_HELD, moment);
    commentator.OnPlay(*game);
    plays = commentator.GetMessages();
    TellWhatCounts();
    // Saved after each play, so that OpenGame can resume from the last one.
    SaveGame();
}

// Points and lost balls.
void FootballGameScreen::TellWhatCounts() {
    const Action& last = game->LastAction;
    const QString what = field.GetAction();
    // The order matters, as a play is reported once at most. Touchdowns go first, and what reaches
    // the last branch as a turnover is neither a field goal, an interception nor a fumble, so it
    // is told as lost on downs.
    if (last.IsTouchdown) Report("sports_football", GetString("gridiron_told_score", ScoreText(), GetString("gridiron_told_touchdown", field.GetMoment().name)));
    else if (last.Type == Action::FieldGoal && last.IsGood) Report("sports_score", GetString("gridiron_told_score", ScoreText(), what));
    else if (last.Type == Action::FieldGoal) Report("close", what);
    else if (last.Type == Action::Interception || last.IsFumble) Report("swap_horiz", what);
    else if (last.IsTurnover && last.Type != Action::Punt) Report("block", GetString("gridiron_told_downs", game->GetSide(last.IsHomeAttacking).Team->City));
}

QString FootballGameScreen::GetMinute() const {
    // Any quarter beyond the regular ones is overtime.
    return game->CurrentQuarter > QUARTERS ? GetString("gridiron_overtime_short") : GetString("gridiron_quarter_short", game->CurrentQuarter);
}

// At half-time the assistant has a word.
bool FootballGameScreen::StopForBreak() {
    if (!HasPeriodEnded(game->CurrentQuarter)) return false;
    sounds->OnWhistle("half_time");
    // CurrentQuarter is already the one about to start, so with four quarters half-time is when it
    // reads 3. Other breaks only hold a title, which names the quarter before.
    if (game->CurrentQuarter != QUARTERS / 2 + 1) {
        Hold(QUARTER_HELD, {.title = game->CurrentQuarter > QUARTERS ? GetString("match_overtime") : GetString("gridiron_quarter_over", game->CurrentQuarter - 1)});
        return true;
    }
    Report("sports_football", GetString("gridiron_told_second_half", game->Visitor.Team->City));
    const auto soFar = MakeScore();
    // Figures and points are passed with the user's side first, whether he plays at home or away.
    const auto &own = soFar->GetFigures(isHome), &other = soFar->GetFigures(!isHome);
    TakeBreak(GetString("half_time"), GetString("half_time_resume"),
              GetAdvice(soFar->GetTeamScore(isHome), soFar->GetTeamScore(!isHome), own.TotalYards(), other.TotalYards(),
                        soFar->GetSum(isHome, &FootballFigures::PassingInterceptions)));
    return true;
}

void FootballGameScreen::UpdateInGameUi() {
    score = QString("%1\u2009–\u2009%2").arg(game->Home.Score).arg(game->Visitor.Score);
    progress = game->GameProgress();
    period = game->IsFinished ? GetString("gridiron_over") : game->IsOvertime() ? GetString("match_overtime") : GetString("gridiron_quarter", game->CurrentQuarter);
    // The clock counts down: in a quarter of 300 seconds with 100 played, 200 are left and 600 are
    // shown, ten minutes.
    UpdateUi(int((QUARTER_DURATION - game->SecondsPlayed) * SECONDS_SHOWN));
}

// They are the club's own, and hold from the next play on.
void FootballGameScreen::OnChangeStrategiesClick() {
    Pause();
    const bool isChanged = co_await strategyPicker.Show(coachTeam);
    if (!isChanged) co_return;
    auto& side = game->GetSide(isHome);
    // The game's side has strategies of its own, so a change made on the team has to be copied
    // over to count in this match.
    side.CoachingOffenseStrategy = side.Team->CoachingOffenseStrategy;
    side.CoachingDefenseStrategy = side.Team->CoachingDefenseStrategy;
    // The choice now stands in both the game and the team, hence the two saves.
    SaveGame();
    SaveSeason(false);
}

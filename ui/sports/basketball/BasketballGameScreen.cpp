/*
 * Plays the user's match action by action. OpenGame finds today's opponent and takes up the saved
 * match or makes a new one; after that PlayAction moves the match on by one action, shows it on
 * the court, tells of it, gives the commentator his chance and saves. Breaks and timeouts
 * interrupt that flow, and UpdateInGameUi copies score, clock, lead and energy out of the match
 * for the screen. The run of points, the last seen five and the message on show are kept here,
 * since they are about the telling and not the match.
 */
#include "BasketballGameScreen.h"
#include "BasketGameConsts.h"
#include "BasketballDataContainer.h"
#include "BasketballGame.h"
#include "BasketballSeason.h"
#include "Delay.h"
#include "JsonConverter.h"

namespace {

using Action = BasketballGameAction;
using namespace BasketGameConsts;

constexpr int BUZZER_HELD = 1200, MESSAGE_SHOWN = 3500;         // milliseconds
constexpr int RUN_WORTH_TELLING = 8;                            // points in a row

}

BasketballGameScreen::BasketballGameScreen()
    : commentator(JsonConverter::FromResFile<PersonaCourtSamples>("Data/basketball/PersonaCourtSamples"), quint64(QDateTime::currentMSecsSinceEpoch())) {
    // A change made on the sheet is told, saved and drawn at once, while the match still stands.
    // Both connections have this screen as their context, so they end with it.
    connect(&timeoutSheet, &TimeoutSheet::PlayerReplaced, this, [this] {
        TellSubstitutes();
        SaveGame();
        UpdateInGameUi();
    });
    connect(&timeoutSheet, &TimeoutSheet::Closed, this, &BasketballGameScreen::OnTimeoutDone);
}

bool BasketballGameScreen::OpenGame() {
    auto& basketball = BasketballDataContainer::Instance();
    const auto league = basketball.GetSeason();
    const auto today = league ? MeetOpponent() : nullptr;
    if (!today) return false;
    const auto homeTeam = league->GetTeamById(today->homeTeamId), visitorTeam = league->GetTeamById(today->visitorTeamId);

    game = basketball.GetCurrentGame();
    // Both clubs must be on the same sides as today. A match of the same two with home and away
    // exchanged is not taken up, and a new one is made.
    const bool isToday = game && game->Home.TeamId == homeTeam->Id && game->Visitor.TeamId == visitorTeam->Id;
    if (!isToday) {
        (isHome ? visitorTeam : homeTeam)->OrganizePositions();
        game = std::make_shared<BasketballGame>(homeTeam, visitorTeam, BasketGameConfig(*season->SeasonConfig, coachTeam->Id));
    }
    // Done for a match taken up again as well: the club's setting may have changed since it was
    // saved.
    TakeOverTactics();
    // The run is static and outlives the screen, so it has to be put back to 0 here when another
    // report begins.
    if (OpenReport(game, game->CurrentQuarter, game->ActionsPlayed > 0)) run = 0;
    // Taken before the first action, so that the starters are not told of as substitutes.
    five = OwnSide().OnFloor;
    court.Start(home, away);
    court.Show(*game);
    return true;
}

bool BasketballGameScreen::IsGameFinished() const { return game->IsFinished; }
const BasketballGameSide& BasketballGameScreen::OwnSide() const { return game->GetSide(isHome); }
void BasketballGameScreen::SaveGame() const { BasketballDataContainer::Instance().SaveCurrentGame(game); }
QString BasketballGameScreen::ScoreText() const { return QString("%1–%2").arg(game->Home.Score).arg(game->Visitor.Score); }

std::shared_ptr<BasketballGameScore> BasketballGameScreen::MakeScore() const {
    const auto score = std::make_shared<BasketballGameScore>();
    score->InitFromGame(*game);
    return score;
}

std::shared_ptr<GameScore> BasketballGameScreen::DescribeSoFar() const { return MakeScore(); }

// All others are asked of the club itself, action by action.
void BasketballGameScreen::TakeOverTactics() { game->GameConfig.HasManualSubsEnabled = OwnSide().Team->HasManualSubsEnabled; }

// Who has left sends nobody in: that is his assistant's then.
void BasketballGameScreen::PlayToTheEnd() {
    // Set on the match alone; the club keeps its own setting for the next one.
    game->GameConfig.HasManualSubsEnabled = false;
    while (!game->IsFinished) game->PlayNextAction();
}

void BasketballGameScreen::PlayAction() {
    // The order matters: the court must have been shown the new action before its sounds, words,
    // hold and moment are asked for. Saving comes last, when the action has been told.
    game->PlayNextAction();
    court.Show(*game);
    court.PlaySounds(*sounds);
    action = court.GetAction();
    Hold(court.GetHeld(), court.GetMoment());
    TellWhatCounts();
    AskCommentator();
    SaveGame();
}

void BasketballGameScreen::TellWhatCounts() {
    const Action& last = game->LastAction;
    TellSubstitutes();
    if (last.Type == Action::Steal) Report("back_hand", court.GetAction());
    if (last.Type == Action::Block) Report("pan_tool", court.GetAction());
    // An action without points leaves the run as it is; it neither adds to it nor breaks it.
    if (last.Points == 0) return;
    if (last.IsThree) Report("sports_basketball", GetString("court_told_score", ScoreText(), court.GetAction()));
    // The visitors' points count below 0, so one number holds both whose run it is and how long.
    // At 6, a home three makes 9, while two points of the visitors make -2.
    const int points = last.IsHomeAttacking ? last.Points : -last.Points, before = run;
    run = (before > 0) == (points > 0) ? before + points : points;
    // Told once, when the run crosses the limit of 8: from 6 to 9 it is told, from 9 to 11 no
    // more, because it was beyond the limit before.
    if (std::abs(run) >= RUN_WORTH_TELLING && (before > 0) == (points > 0) && std::abs(before) < RUN_WORTH_TELLING)
        Report("trending_up", GetString("court_run", std::abs(run), game->GetSide(last.IsHomeAttacking).Team->City));
}

// Of the user's side.
void BasketballGameScreen::TellSubstitutes() {
    // The exchange stores the new five while handing back the old one, so a change already told
    // from the timeout sheet is not told again after the next action. The numbers are places in
    // the side's Players.
    const std::vector<int> before = std::exchange(five, OwnSide().OnFloor);
    QStringList fresh;
    for (const int player : five)
        if (!std::ranges::count(before, player)) fresh << OwnSide().Players[player]->Name;
    if (!fresh.isEmpty()) Report("sync_alt", GetString("court_substitutes", fresh.join(", ")));
}

QString BasketballGameScreen::GetMinute() const {
    // The minute that is running, counted from 1: after 60 seconds it is still the 1st, after 61
    // the 2nd. Second 0 is taken as second 1.
    const int played = (game->CurrentQuarter - 1) * QUARTER_DURATION + game->secondsPlayed;
    return GetString("match_minute", (std::max(1, played) - 1) / 60 + 1);
}

// The match knows nothing of him; he sees what is seen.
void BasketballGameScreen::AskCommentator() {
    const Action& last = game->LastAction;
    // Without an attacker there is nobody to look up, and a number below 0 must not reach Players.
    if (last.Attacker < 0) return;
    const SportsPlayer &attacker = *game->GetSide(last.IsHomeAttacking).Players[last.Attacker], &defender = *game->GetSide(!last.IsHomeAttacking).Players[last.Defender];
    // Asked before the action is passed on. Text that was there already has its own Say under way,
    // and a second one would have the first wipe its message too early.
    const bool isOfDefense = last.Type == Action::Steal || last.Type == Action::Block, wasSilent = !commentator.GetTextToDisplay();
    if (last.Type == Action::Basket && last.IsThree) commentator.OnThreePointer(attacker);
    else if (last.Type == Action::Basket && last.IsPaint) commentator.OnDunk(attacker, defender);
    else if (last.Type == Action::Steal) commentator.OnSteal(attacker, defender);
    else if (last.Type == Action::Block) commentator.OnBlock(attacker, defender);
    // The crest is that of the side which did it. When the home side attacks and is robbed of the
    // ball, both flags are true, so the visitors' crest is shown.
    if (const auto text = commentator.GetTextToDisplay(); text && wasSilent) Say(*text, last.IsHomeAttacking != isOfDefense ? home.crest : away.crest);
}

Background BasketballGameScreen::Say(QString text, QString crest) {
    message = text.remove("<b>").remove("</b>"), messageCrest = crest;
    emit Changed();
    // The caller goes on from here while the message stays up. Only after the wait is the
    // commentator told that his text has been shown.
    co_await Delay(MESSAGE_SHOWN);
    commentator.OnTextDisplayed();
    message = "";
    emit Changed();
}

// Each quarter ends with the buzzer. At half-time the assistant has a word.
bool BasketballGameScreen::StopForBreak() {
    if (!HasPeriodEnded(game->CurrentQuarter)) return false;
    sounds->OnWhistle("buzzer");
    // The match has already moved on to the next quarter by now, so the one that ended is one
    // less.
    const QString ended = GetString("court_quarter_over", game->CurrentQuarter - 1);
    Report("timer", GetString("court_told_score", ScoreText(), ended));
    // Half-time is when the second half's first quarter is the current one: with four quarters,
    // the 3rd. Other ends of a period get just a short hold.
    if (game->CurrentQuarter != QUARTERS / 2 + 1) {
        Hold(BUZZER_HELD, {.title = ended});
        return true;
    }
    const auto soFar = MakeScore();
    const BasketballFigures own = soFar->GetSum(isHome), other = soFar->GetSum(!isHome);
    TakeBreak(GetString("half_time"), GetString("half_time_resume"), GetAdvice(own.Points(), other.Points(), own.Rebounds(), other.Rebounds(), own.Turnovers));
    return true;
}

void BasketballGameScreen::UpdateInGameUi() {
    score = QString("%1\u2009–\u2009%2").arg(game->Home.Score).arg(game->Visitor.Score);
    progress = game->GameProgress();
    const bool isBreakDue = IsBreakDue(game->CurrentQuarter);
    // While the break is due the match already counts the next quarter, but the screen stays with
    // the ended one and its clock at 0. With 3 current and a break due, 2 is shown.
    const int quarter = game->CurrentQuarter - isBreakDue;
    period = game->IsFinished ? GetString("court_over") : quarter > QUARTERS ? GetString("match_overtime") : GetString("court_quarter", quarter);
    remainingTimeouts = game->remainingTimeouts;
    leads = QList<int>(game->Leads.begin(), game->Leads.end());
    const int ahead = game->Home.Score - game->Visitor.Score;
    // The sign picks the club and the size gives the lead: 80 to 85 makes -5, so the visitors'
    // city is told with 5.
    lead = ahead == 0 ? GetString("court_level") : GetString(game->IsFinished ? "court_won" : "court_lead", game->GetSide(ahead > 0).Team->City, std::abs(ahead));
    std::vector<OnFloorRow> rows;
    for (const int player : OwnSide().OnFloor) rows.push_back({OwnSide().Players[player]->Name, TimeoutSheet::GetEnergyShown(OwnSide().Squad[player].GameEnergy)});
    onFloor.Set(std::move(rows));
    UpdateUi(isBreakDue ? 0 : QUARTER_DURATION - game->secondsPlayed);
}

void BasketballGameScreen::OnTimeoutClick() {
    // A refused timeout returns before the pause, so the match simply runs on. A granted one stays
    // paused until the sheet is closed and OnTimeoutDone resumes it.
    if (!game->CanAskForTimeout()) return;
    Pause();
    game->AskForTimeout();
    SaveGame();
    sounds->OnWhistle("buzzer");
    Report("timer", GetString("court_timeout", OwnSide().Team->City));
    UpdateInGameUi();
    timeoutSheet.Show(*coachTeam, game);
}

void BasketballGameScreen::OnTimeoutDone() {
    game->OnTimeoutDone();
    SaveGame();
    Resume();
}

// They are the club's own, and hold from the next action on.
void BasketballGameScreen::OnChangeStrategiesClick() {
    const bool isChanged = co_await strategyPicker.Show(coachTeam);
    if (!isChanged) co_return;
    // The substitution setting is a copy within the match, so a change at the club has to be
    // carried over by hand.
    TakeOverTactics();
    SaveSeason(false);
}

/*
 * Shows the user's hockey game action by action. OpenGame resumes the stored game or builds a new
 * one, and from then on that shared game object holds the state. PlayAction plays one action,
 * words it, lets TellWhatCounts add sounds, reports and pauses, and saves. UpdateInGameUi turns
 * the same state into the score, the penalty box and, through UpdateRink, the places of the
 * skaters and the puck. The lines sheet works on the user's side of that game, so its changes go
 * straight into it.
 */
#include "HockeyGameScreen.h"
#include "HockeyDataContainer.h"
#include "HockeyGame.h"
#include "HockeySeason.h"
#include "TeamUiUtils.h"

namespace {

using Action = HockeyGameAction;
using namespace HockeyGameConsts;

constexpr int CHANCE_HELD = 250, CHANGE_HELD = 300, PENALTY_HELD = 900;

// Along the rink as the attackers see it: theirs by how far they have come, the others between them and the goal.
struct Place { double along, across; };
// The along values are added to the depth of the action: at a shot, 0.8, the first attacker stands
// at 0.78 and the first checker at 0.71, before the small shift in UpdateRink.
constexpr Place ATTACKERS[] = {{-0.02, 0.2}, {0, 0.5}, {-0.02, 0.8}}, POINTS[] = {{-0.2, 0.34}, {-0.2, 0.66}};
constexpr Place CHECKERS[] = {{-0.09, 0.28}, {-0.12, 0.52}, {-0.09, 0.74}}, GUARDS[] = {{0.08, 0.4}, {0.08, 0.62}};
constexpr double CREASE = 0.06;

}

bool HockeyGameScreen::OpenGame() {
    auto& hockey = HockeyDataContainer::Instance();
    const auto league = hockey.GetSeason();
    const auto today = league ? MeetOpponent() : nullptr;
    if (!today) return false;
    const auto homeTeam = league->GetTeamById(today->homeTeamId), visitorTeam = league->GetTeamById(today->visitorTeamId);

    game = hockey.GetCurrentGame();
    // The stored game is taken up only if both clubs match, each on its own side. Otherwise the
    // opponent's positions are organized first, before the new game is built from the two clubs.
    const bool isToday = game && game->Home.TeamId == homeTeam->Id && game->Visitor.TeamId == visitorTeam->Id;
    if (!isToday) {
        (isHome ? visitorTeam : homeTeam)->OrganizePositions();
        game = std::make_shared<HockeyGame>(homeTeam, visitorTeam);
        game->GameConfig = HockeyGameConfig(*season->SeasonConfig, coachTeam->Id);
    }
    OpenReport(game, game->CurrentPeriod, game->ActionsPlayed > 0);
    return true;
}

bool HockeyGameScreen::IsGameFinished() const { return game->IsFinished; }

void HockeyGameScreen::PlayToTheEnd() {
    while (!game->IsFinished) game->PlayNextAction();
}

// The puck is stolen again and again: that passes quickly, and only the first time in words.
void HockeyGameScreen::PlayAction() {
    // Kept before it is overwritten, because the words depend on both values: steal, steal, save
    // gives the text of the first steal, leaves it for the second and changes it for the save.
    const bool wasStolen = isStolen;
    game->PlayNextAction();
    isStolen = game->LastAction.Type == Action::Steal && game->LastAction.PenaltyMinutes == 0 && !game->LastAction.HasNewLines;
    if (isStolen) Hurry();
    if (!isStolen || !wasStolen) action = DescribeAction();
    TellWhatCounts();
    HockeyDataContainer::Instance().SaveCurrentGame(game);
}

// A goal is held until everybody has seen whose it is; a save, a change of lines and a penalty for a breath.
void HockeyGameScreen::TellWhatCounts() {
    const Action& last = game->LastAction;
    const auto& attack = game->GetSide(last.IsHomeAttacking);
    const QString attacker = NameOf(last.IsHomeAttacking, last.Attacker);
    if (last.Type == Action::Goal) {
        const QString stand = QString("%1–%2").arg(game->Home.Score).arg(game->Visitor.Score);
        const QString assistant = NameOf(last.IsHomeAttacking, last.Assistant);
        Report("sports_hockey", assistant.isEmpty() ? GetString("rink_goal", stand, attacker) : GetString("rink_goal_assisted", stand, attacker, assistant));
        const auto& club = last.IsHomeAttacking ? home : away;
        const auto& scorer = *attack.Players[last.Attacker];
        Hold(GOAL_HELD, {GetString("match_goal_card"), scorer.Name, TeamUiUtils::GetPortrait(scorer, attack.Team->Color), club.color});
        sounds->OnWhistle("horn");
        return sounds->OnAction(attacker);
    }
    sounds->OnAction("");
    sounds->OnTouch(last.HasNewLines ? "blades" : last.Type == Action::Save ? "post" : last.Type == Action::Hit || last.Type == Action::Block ? "boards" : "pass");
    if (last.Type == Action::Save) Hold(CHANCE_HELD);
    if (last.HasNewLines) Hold(CHANGE_HELD);
    if (last.PenaltyMinutes == 0) return;
    const QString defender = NameOf(!last.IsHomeAttacking, last.Defender);
    Report("timer", last.AreBothPenalized ? GetString("rink_fight", defender, attacker) : GetString("rink_penalty", defender, last.PenaltyMinutes));
    sounds->OnWhistle("half_time");
    Hold(PENALTY_HELD);
}

// At 0 seconds the previous period is taken as full. With periods of 1200 seconds, the start of
// the second gives (0 + 1200) / 60 + 1 = 21, and so does half a minute later: (1200 + 30) / 60 + 1
// = 21. The start of the first gives 1.
QString HockeyGameScreen::GetMinute() const {
    const int played = game->secondsPlayed > 0 ? game->secondsPlayed : PERIOD_DURATION;        // the last second of a period is already over
    const int period = game->secondsPlayed > 0 ? game->CurrentPeriod : game->CurrentPeriod - 1;
    return GetString("match_minute", ((period - 1) * PERIOD_DURATION + played) / 60 + 1);
}

// A negative index stands for nobody and gives an empty name, by which TellWhatCounts recognizes a
// goal without an assistant.
QString HockeyGameScreen::NameOf(bool ofHome, int player) const { return player < 0 ? QString() : game->GetSide(ofHome).Players[player]->Name; }

QString HockeyGameScreen::DescribeAction() const {
    const Action& last = game->LastAction;
    const QString attacker = NameOf(last.IsHomeAttacking, last.Attacker), defender = NameOf(!last.IsHomeAttacking, last.Defender);
    switch (last.Type) {
    case Action::Goal: return GetString("rink_action_goal", attacker);
    case Action::Save: return GetString("rink_action_save", defender);
    case Action::Block: return GetString("rink_action_block", defender);
    case Action::Hit: return GetString("rink_action_hit", defender, attacker);
    case Action::Steal: return GetString("rink_action_steal", defender, attacker);
    case Action::FaceoffWon: return GetString("rink_action_faceoff_won", attacker);
    default: return GetString("rink_action_faceoff_lost", game->GetSide(!last.IsHomeAttacking).Team->City);
    }
}

// After the first and the second period the assistant has a word.
bool HockeyGameScreen::StopForBreak() {
    if (!HasPeriodEnded(game->CurrentPeriod) || game->WentToOvertime) return false;
    const auto shotsOf = [&](bool ofHome) { return game->Count(ofHome, &HockeyFigures::Shots); };
    sounds->OnWhistle("horn");
    TakeBreak(GetString("rink_break"), GetString("rink_break_resume"),
              GetAdvice(OwnSide().Score, game->GetSide(!isHome).Score, shotsOf(isHome), shotsOf(!isHome), game->Count(isHome, &HockeyFigures::PenaltiesTime)));
    return true;
}

HockeyGameSide& HockeyGameScreen::OwnSide() const { return game->GetSide(isHome); }

void HockeyGameScreen::UpdateInGameUi() {
    score = QString("%1\u2009–\u2009%2").arg(game->Home.Score).arg(game->Visitor.Score);
    progress = game->GameProgress();
    period = game->WentToOvertime ? GetString("match_overtime") : GetString("rink_period", game->CurrentPeriod);
    shots = GetString("rink_shots", game->Count(true, &HockeyFigures::Shots), game->Count(false, &HockeyFigures::Shots));
    actionsPlayed = game->ActionsPlayed;
    std::vector<PenaltyRow> box;
    for (const bool ofHome : {true, false}) {
        const auto& side = game->GetSide(ofHome);
        (ofHome ? homeLine : awayLine) = GetString("rink_line_on_ice", side.Line + 1, side.Pair + 1);
        for (auto& penalty : side.PenaltyBox) box.push_back({NameOf(ofHome, penalty.Player), ClockText(penalty.Seconds), ofHome});
    }
    penalties.Set(std::move(box));
    UpdateRink();
    UpdateUi(PERIOD_DURATION - game->secondsPlayed);
}

// Who had the puck stands where he lost it or shot; it is on its way to who has it now. Everybody keeps his row while he is on the
// ice, and leaves it empty while he sits in the box.
void HockeyGameScreen::UpdateRink() {
    const Action& last = game->LastAction;
    // The faceoff test leans on the order of the enum: whatever is declared up to FaceoffWon
    // counts as one.
    const bool isShot = last.Type == Action::Goal || last.Type == Action::Save || last.Type == Action::Block, isFaceoff = last.Type <= Action::FaceoffWon;
    // Other actions get one of four depths, 0.42 to 0.72, from the action number: action 1 gives 7
    // % 4 = 3 and so 0.72, action 2 gives 0.62. No chance is involved, so a redraw finds the same
    // depth.
    const double depth = isFaceoff ? 0.5 : isShot ? 0.8 : 0.42 + 0.1 * (game->ActionsPlayed * 7 % 4);
    // Places are worked out as if the attackers moved towards 1. When the visitors attack, both
    // axes are turned, so (0.78, 0.2) becomes (0.22, 0.8).
    const auto seenByHome = [&](QPointF place) { return last.IsHomeAttacking ? place : QPointF(1, 1) - place; };
    const bool isKept = last.Type == Action::FaceoffWon || last.Type == Action::None;

    std::vector<RinkCellRow> cells;
    const auto add = [&](bool ofHome, int player, Place place, double from) {
        const bool isAttacking = ofHome == last.IsHomeAttacking;
        const auto& side = game->GetSide(ofHome);
        // An absent or penalized man still gets a row, so each side fills six rows in the same
        // order.
        if (player < 0 || side.IsPenalized(player)) return cells.push_back({.isHome = ofHome});
        const HockeyPlayer& man = *side.Players[player];
        // A shift between -0.024 and 0.024 that changes with the action: number 9 at action 4
        // gives 75 % 5 - 2 = -2, and so -0.024.
        const double outOfLine = 0.012 * ((man.JerseyNumber * 7 + game->ActionsPlayed * 3) % 5 - 2);
        const QPointF spot = seenByHome({std::clamp(from + place.along + outOfLine, 0.04, 0.96), place.across + outOfLine});
        // After a won faceoff, or with no action yet, the attacker keeps the puck; otherwise it is
        // now with the defender named in the action.
        const bool hadPuck = isAttacking && player == last.Attacker, hasPuck = isKept ? hadPuck : !isAttacking && player == last.Defender;
        if (hadPuck) puckFrom = spot;
        if (hasPuck) puck = spot;
        cells.push_back({man.Id, man.Name, man.JerseyNumber, spot.x(), spot.y(), ofHome, hasPuck && last.Type != Action::Goal, hadPuck,
                         (hadPuck && last.Type == Action::Goal) || (hasPuck && last.Type == Action::Save)});
    };
    // Has to come before the reset below. A second call for the same action would lose the earlier
    // spot, since puck is then already the new one.
    puckBefore = puck;
    puck = puckFrom = {0.5, 0.5};
    for (const bool ofHome : {true, false}) {
        const bool isAttacking = ofHome == last.IsHomeAttacking;
        const auto& side = game->GetSide(ofHome);
        for (std::size_t i = 0; i < std::size(ATTACKERS); ++i)
            add(ofHome, i < side.Attackers.size() ? side.Attackers[i] : -1, (isAttacking ? ATTACKERS : CHECKERS)[i], depth);
        for (std::size_t i = 0; i < std::size(POINTS); ++i)
            add(ofHome, i < side.Defenders.size() ? side.Defenders[i] : -1, (isAttacking ? POINTS : GUARDS)[i], depth);
        add(ofHome, side.Goalie(), {isAttacking ? CREASE : 1 - CREASE, 0.5}, 0);
    }
    // Has to follow the loop, which may put the puck at the defender. A goal shows it at the
    // defenders' end instead: 0.94, or 0.06 when the visitors score.
    if (last.Type == Action::Goal) puck = seenByHome({0.94, 0.5});
    skaters.Set(std::move(cells));
}

void HockeyGameScreen::OnLinesClick() {
    Pause();
    UpdateLines();
    linesSheet.Show();
}

// What is set here holds from the next change of lines to the final horn.
void HockeyGameScreen::UpdateLines() {
    HockeyGameSide& side = OwnSide();
    HockeyLines::Lineup lineup;
    for (const int player : side.Lineup) lineup.Places.push_back(player < 0 ? nullptr : side.Players[player]);
    // Goalies who are not playing are left out, so they cannot be swapped in from this sheet.
    for (int player = 0; player < int(side.Players.size()); ++player)
        if (!std::ranges::count(side.Lineup, player) && !side.Players[player]->IsGoalie()) lineup.Bench.push_back(side.Players[player]);
    // These point into the side itself, so a tactic chosen on the sheet is written straight into
    // the game.
    lineup.Offense = &side.OffenseStrategies;
    lineup.Defense = &side.DefenseStrategies;
    lineup.Swap = [this](const QString& one, const QString& other) {
        const auto number = [&](const QString& id) { return int(std::ranges::find(OwnSide().Squad, id, &HockeyGameStats::PlayerId) - OwnSide().Squad.begin()); };
        // The positions in Squad serve as the player numbers used in Lineup. Exchange is given the
        // man in the lineup first, whichever was pressed first; if both are in it, the order stays
        // as pressed.
        const int first = number(one), second = number(other);
        const bool isFirstDressed = std::ranges::count(OwnSide().Lineup, first) > 0;
        OwnSide().Exchange(isFirstDressed ? first : second, isFirstDressed ? second : first);
    };
    lineup.OnChanged = [this] {
        HockeyDataContainer::Instance().SaveCurrentGame(game);
        UpdateLines();
    };
    lines.Show(lineup, coachTeam->Color);
}

std::shared_ptr<GameScore> HockeyGameScreen::DescribeSoFar() const {
    const auto score = std::make_shared<HockeyGameScore>();
    score->InitFromGame(*game);
    return score;
}

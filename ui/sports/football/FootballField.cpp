/*
 * Turns the last action of a football game into what the field shows: where the players stand, the
 * path of the ball, the texts, the drive and how long to hold the play. Show settles the attacking
 * side and the line first, because the later steps measure from them, and tells QML once when all
 * is ready. Places are in yards from the home goal line, so whatever the game counts as distance
 * to goal passes through YardsOf. PlaySounds reads what Weigh left behind and belongs after Show.
 */
#include "FootballField.h"
#include "FootballGame.h"
#include "FootballGameConsts.h"
#include "FootballTables.h"
#include "GameFxManager.h"
#include "NumberExtensions.h"
#include "TeamUiUtils.h"

namespace {

using Action = FootballGameAction;
using NumberExtensions::ToSigned;
using namespace FootballGameConsts;

// A pass leaves the passer at 70, comes down at 70 + 240 = 310, and any run after the catch ends
// at 430.
constexpr int SNAP = 70, FLIGHT = 240, ARRIVED = 430;          // milliseconds of the ball's way, within the half second of a play
constexpr int FIRST_DOWN_HELD = 150, RARE_HELD = 650, FOURTH_DOWN_HELD = 500;
constexpr double PASSER_DEPTH = 5, KICKER_DEPTH = 12, POSTS = 110;

// Rests on the order of the enumerators: a type placed between PassFailed and PassAndRush counts
// as a pass here.
bool IsPass(const Action& last) { return last.Type >= Action::PassFailed && last.Type <= Action::PassAndRush; }
bool IsKick(const Action& last) { return last.Type == Action::Punt || last.Type == Action::FieldGoal; }

}

void FootballField::Start(const FootballGame& game) {
    // Both clubs must be filled before Show, since Weigh takes the colour of a touchdown from
    // them.
    home = TeamUiUtils::GetClub(*game.Home.Team), away = TeamUiUtils::GetClub(*game.Visitor.Team);
    home.name = game.Home.Team->Name, away.name = game.Visitor.Team->Name;
    Show(game);
}

void FootballField::Show(const FootballGame& game) {
    const Action& last = game.LastAction;
    // The game may already have given the ball to the other side, so the action itself tells who
    // attacked. Only before the first play is the game asked.
    isHomeAttacking = last.Type == Action::None ? game.IsHomeAttacking : last.IsHomeAttacking;
    playsPlayed = game.PlaysPlayed;
    // With 30 yards to the goal the line is at 70 for the home side and at 30 for the visitors.
    line = YardsOf(isHomeAttacking, last.From);
    // Goes before FollowBall, which sends the ball to the carrierAcross found here.
    PlaceEverybody(game);
    FollowBall(last);
    Describe(game);
    TellSituation(game);
    TellDrive(game);
    Weigh(game);
    emit Changed();
}

// Both elevens as they stood at the snap, but those whose play it was: they are where it ended.
void FootballField::PlaceEverybody(const FootballGame& game) {
    const Action& last = game.LastAction;
    const double forwards = isHomeAttacking ? 1 : -1;
    const bool isIntercepted = last.Type == Action::Interception;
    // For a home pass from 35 with Yards at 12, caught is 47, while end is where the play stopped
    // after any run.
    const double caught = line + forwards * last.Yards, end = GetEnd(last);
    std::vector<FieldPlayerRow> cells;
    // The middle of the field serves for plays in which no runner sets it.
    carrierAcross = 0.5;
    for (const bool isAttacking : {true, false}) {
        const bool ofHome = isAttacking == isHomeAttacking;
        const auto& side = game.GetSide(ofHome);
        std::vector<int> eleven = isAttacking ? side.Offense : side.Defense, positions;
        // The eleven is a copy, so the kicker takes the first place on show without changing the
        // side's own offense.
        if (isAttacking && IsKick(last) && last.Runner >= 0) eleven[0] = last.Runner;           // he comes on for the passer
        for (const int player : eleven) positions.push_back(side.Players[player]->playerPosition);
        const auto places = FootballTables::Formation(positions);
        for (std::size_t i = 0; i < eleven.size(); ++i) {
            const auto& man = *side.Players[eleven[i]];
            const bool isActing = isAttacking ? eleven[i] == last.Runner || eleven[i] == last.Passer : std::ranges::count(last.Defenders, eleven[i]) > 0;
            double yards = line + forwards * (isAttacking ? -places[i].first : places[i].first), across = isHomeAttacking ? places[i].second : 1 - places[i].second;
            if (isAttacking && eleven[i] == last.Runner && !IsKick(last)) {
                // On an incomplete or intercepted pass he stands where the ball came down,
                // otherwise where the play ended.
                yards = IsPass(last) || isIntercepted ? caught : end;
                if (last.Type == Action::PassAndRush || last.Type == Action::Pass) yards = end;
                // He drifts a little towards the middle, from 0.2 to 0.26 for example, and the
                // ball and the tacklers use the same value.
                carrierAcross = across = std::clamp(across + (across < 0.5 ? 0.06 : -0.06), 0.08, 0.92);
            }
            if (isAttacking && last.Type == Action::Sack && eleven[i] == last.Passer) yards = end;
            // On a sack the comparison with -1 leaves no attacker starred; the defenders named in
            // the action are starred instead.
            const bool isStar = isActing && (isAttacking ? eleven[i] == (last.Type == Action::Sack ? -1 : last.Runner) : last.Type == Action::Sack || isIntercepted);
            cells.push_back({man.Id, man.JerseyNumber, yards, across, ofHome, isActing, isStar});
        }
    }
    // Whoever stopped it stands beside the ball.
    const bool hasCarrier = !IsKick(last) && last.Type != Action::None;
    // Defenders named in the action are moved 1.8 yards beyond this point as the attack sees it:
    // to 48.8 for a ball at 47 when the home side attacks, to 45.2 when the visitors do.
    const double ballYards = isIntercepted || last.Type == Action::ReceptionFailed || last.Type == Action::PassFailed ? caught : end;
    for (auto& cell : cells)
        if (hasCarrier && cell.isActing && cell.isHome != isHomeAttacking && last.Type != Action::PassFailed)
            cell.yards = ballYards + forwards * 1.8, cell.across = (last.Type == Action::Sack ? 0.5 : carrierAcross) + 0.03;
    // Rows were built attackers first. Sorting puts the home eleven on top, and a stable sort
    // keeps the order within each eleven.
    std::ranges::stable_sort(cells, std::greater(), &FieldPlayerRow::isHome);       // each keeps his row when the ball changes sides
    players.Set(std::move(cells));
}

// Who scores runs on for a few steps.
double FootballField::GetEnd(const Action& last) const {
    constexpr int BEHIND_THE_LINE = -4;
    // A touchdown ends at 104 for the home side and at -4 for the visitors, inside the end zone;
    // other ends are kept between -6 and 106.
    return std::clamp(YardsOf(isHomeAttacking, last.IsTouchdown ? BEHIND_THE_LINE : last.To), -6.0, 106.0);
}

// From the centre to the passer, and on to wherever it came down or was stopped.
void FootballField::FollowBall(const Action& last) {
    const double forwards = isHomeAttacking ? 1 : -1, end = GetEnd(last);
    way = {QVariant::fromValue(FieldBallStop{{line, 0.5}})};
    const auto to = [&](double yards, double across, int time, double height = 0) { way << QVariant::fromValue(FieldBallStop{{yards, across}, time, height}); };
    // Set before the early return, so that a game without a play yet has a value too.
    middle = (line + end) / 2;
    if (last.Type == Action::None) return;
    if (IsKick(last)) {
        // A punter stands 12 yards behind the line, a field goal is kicked from 6.
        to(line - forwards * KICKER_DEPTH / (last.Type == Action::Punt ? 1 : 2), 0.5, 2 * SNAP);
        const bool isPunt = last.Type == Action::Punt;
        // The posts are at 110 for the home side and at 100 - 110 = -10 for the visitors. A miss
        // passes beside them, at 0.68 of the width.
        const double target = isPunt ? YardsOf(isHomeAttacking, last.To) : isHomeAttacking ? POSTS : 100 - POSTS;
        to(target, isPunt || last.IsGood ? 0.5 : 0.68, ARRIVED, 14);
        middle = isPunt ? (line + target) / 2 : target;
        return;
    }
    to(line - forwards * PASSER_DEPTH, 0.5, SNAP);
    if (last.Type == Action::Sack) return to(end, 0.5, ARRIVED);
    if (last.Type == Action::Rush || last.Type == Action::RushFailed) return to(end, carrierAcross, ARRIVED);
    // A failed pass is drawn to a fixed spot, 9 yards on and near the sideline, whatever Yards
    // says.
    const double thrown = last.Type == Action::PassFailed ? 9 : last.Yards;
    // The arc is a third of the throw but at least 3 yards high: 10 for a throw of 30, 3 for one
    // of 6.
    to(line + forwards * thrown, last.Type == Action::PassFailed ? 0.96 : carrierAcross, SNAP + FLIGHT, std::max(3.0, std::abs(thrown) / 3));
    // Only a completed pass has this last stretch; the others end where the throw came down.
    if (last.Type == Action::Pass || last.Type == Action::PassAndRush) to(end, carrierAcross, ARRIVED);
}

// "Ottawa 34": on whose side of the field, and how far from that goal line.
QString FootballField::SpotOf(const FootballGame& game, double yards) const {
    if (int(yards) == 50) return GetString("gridiron_midfield");
    // Yards 66 lie in the visitors' half and are told as their city and 34.
    return GetString("gridiron_spot", game.GetSide(yards < 50).Team->City, int(yards < 50 ? yards : 100 - yards));
}

void FootballField::TellSituation(const FootballGame& game) {
    const FootballSituation& now = game.Situation;
    // This is about the next down, so it goes by the game's attacking side and not by that of the
    // last play. With 66 to the goal and 10 to go, the home side is at 34 and must reach 44.
    const double at = YardsOf(game.IsHomeAttacking, now.DistanceToGoal), gain = YardsOf(game.IsHomeAttacking, now.DistanceToGoal - now.YardsToGo);
    const bool isGoalToGo = now.YardsToGo >= now.DistanceToGoal;
    // Down counts from 0, and the number shown from 1.
    downNumber = now.Down + 1;
    down = GetString(isGoalToGo ? "gridiron_down_goal" : "gridiron_down", GetStringArray("gridiron_downs").value(now.Down), now.YardsToGo);
    spot = SpotOf(game, at);
    const bool isElsewhere = game.LastAction.IsTurnover || game.LastAction.IsHalfOver;
    // The goal line stands in for the line to gain when there is no nearer one to reach, and also
    // after a turnover or the end of a half.
    lineToGain = isGoalToGo || isElsewhere ? (game.IsHomeAttacking ? 100 : 0) : gain;
    isBallOfHome = game.IsHomeAttacking;
    helmet = TeamUiUtils::GetHelmet(*game.GetSide(isBallOfHome).Team);
}

void FootballField::TellDrive(const FootballGame& game) {
    isDriveOfHome = isHomeAttacking;
    std::vector<DrivePlayRow> rows;
    // Drive holds distances to the goal, so each play is a pair of neighbours: 75, 68, 52 make two
    // plays and 23 yards. Fewer than two entries make none.
    for (std::size_t i = 1; i < game.Drive.size(); ++i)
        rows.push_back({YardsOf(isHomeAttacking, game.Drive[i - 1]), std::clamp(YardsOf(isHomeAttacking, game.Drive[i]), 0.0, 100.0)});
    // Counted before the rows are moved away; asking for zero plays first also keeps front and
    // back off an empty drive.
    const int plays = int(rows.size()), gained = plays == 0 ? 0 : game.Drive.front() - game.Drive.back();
    drivePlays.Set(std::move(rows));
    drive = GetString(plays == 0 ? "gridiron_drive_none" : plays == 1 ? "gridiron_drive_one" : "gridiron_drive", game.GetSide(isHomeAttacking).Team->City, plays,
                      gained);
}

void FootballField::Describe(const FootballGame& game) {
    const Action& last = game.LastAction;
    const auto &attack = game.GetSide(isHomeAttacking), &defence = game.GetSide(!isHomeAttacking);
    // An index below zero means nobody took that part, and gives an empty name.
    const auto nameOf = [](const FootballGameSide& side, int player) { return player < 0 ? QString() : side.Players[player]->Name; };
    const QString passer = nameOf(attack, last.Passer), runner = nameOf(attack, last.Runner), defender = nameOf(defence, last.Defenders.empty() ? -1 : last.Defenders[0]);
    isMarkOfHome = isHomeAttacking;
    markName = runner;
    const auto tell = [&](const QString& what, const QString& shown) { action = what, mark = shown; };
    switch (last.Type) {
    case Action::None: return tell(GetString("match_kick_off"), "");
    case Action::PassFailed:
    case Action::ReceptionFailed: return tell(GetString("gridiron_incomplete", passer, runner), GetString("gridiron_mark_incomplete"));
    case Action::Pass:
    // A catch of 12 yards with a run of 5 is marked as 17.
    case Action::PassAndRush: return tell(GetString("gridiron_pass", passer, runner), ToSigned(last.Yards + last.RushYards));
    case Action::Rush:
    case Action::RushFailed: return tell(GetString("gridiron_run", runner), ToSigned(last.RushYards));
    case Action::Punt: return tell(GetString("gridiron_punt", runner), GetString("gridiron_mark_punt"));
    case Action::FieldGoal:
        return tell(GetString(last.IsGood ? "gridiron_field_goal" : "gridiron_field_goal_missed", runner, last.Yards),
                    GetString(last.IsGood ? "gridiron_mark_good" : "gridiron_mark_no_good"));
    case Action::Sack:
    case Action::Interception: break;
    }
    // Only a sack or an interception gets this far, and the credit passes to the first defender
    // named.
    isMarkOfHome = !isHomeAttacking;
    markName = defender;
    const bool isSack = last.Type == Action::Sack;
    // A fumble is asked for first, so a sack that lost the ball is told as a fumble.
    tell(GetString(last.IsFumble ? "gridiron_fumble" : isSack ? "gridiron_sack" : "gridiron_interception", defender, passer),
         GetString(last.IsFumble ? "gridiron_mark_fumble" : isSack ? "gridiron_mark_sack" : "gridiron_mark_interception"));
}

// A touchdown is held until everybody has seen whose it is; what changes the match for a breath, and so does a fourth down to come.
void FootballField::Weigh(const FootballGame& game) {
    const Action& last = game.LastAction;
    const bool isLost = last.IsTurnover && !last.IsTouchdown && !IsKick(last), isRare = isLost || IsKick(last) || last.Type == Action::Sack;
    const bool isFirstDown = !last.IsTurnover && game.Situation.Down == 0 && last.Type != Action::None;
    // Cleared on each play, or the last touchdown would be celebrated again.
    moment = {};
    // The first match wins: a sack that brings up fourth down is held 650 milliseconds, not 500.
    held = isRare ? RARE_HELD : game.Situation.Down == 3 ? FOURTH_DOWN_HELD : isFirstDown ? FIRST_DOWN_HELD : 0;
    sound = IsKick(last) ? "kick" : IsPass(last) ? "pass" : "pads";
    if (!last.IsTouchdown) return;
    const auto& side = game.GetSide(isHomeAttacking);
    // Needs a valid Runner of the attacking side whenever IsTouchdown is set.
    const FootballPlayer& scorer = *side.Players[last.Runner];
    moment = {GetString("gridiron_touchdown"), scorer.Name, TeamUiUtils::GetPortrait(scorer, side.Team->Color), (isHomeAttacking ? home : away).color};
}

void FootballField::PlaySounds(GameFxManager& sounds) const {
    // Only a touchdown gives the moment a name, so the name tells the whistle from the ordinary
    // sound.
    if (!moment.name.isEmpty()) sounds.OnWhistle("half_time");
    else sounds.OnTouch(sound);
    sounds.OnAction(moment.name);
}

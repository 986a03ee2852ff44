#include "BasketballCourt.h"
#include "BasketGameConsts.h"
#include "BasketballGame.h"
#include "GameFxManager.h"
#include "TeamUiUtils.h"

#include <cmath>

namespace {

using Action = BasketballGameAction;
using namespace BasketGameConsts;

constexpr int RUN = 190, PASS = 70, BOUNCE = 80;        // milliseconds of the ball's way, within the half second of an action
constexpr int SEEN = 200, BIG_MOMENT_HELD = 1800;
constexpr int LATE = 120, CLOSE = 6;                    // seconds and points that make a basket a big moment

// Metres from the rim: out to the middle of the court, and aside.
constexpr double LENGTH = 28, WIDTH = 15, RIM = 1.7;
struct Spot { double out, aside; };
constexpr Spot FREE_THROW{4.1, 0};

// By place, from the point guard to the centre.
constexpr Spot WAITING[] = {{8.3, 0}, {4.7, -6}, {4.6, 5.9}, {1.8, -4.2}, {1.2, 2.8}};
constexpr Spot FROM_AFAR[] = {{7.3, -1.2}, {4.7, -5.9}, {1.9, 6.9}, {6.5, -3.7}, {6.6, 3.3}};
constexpr Spot FROM_NEAR[] = {{4.9, 0.8}, {4.1, -2.5}, {3.7, 3.5}, {2.7, -3.4}, {2.8, 2.5}};
constexpr Spot AT_THE_RIM[] = {{1.3, 0}, {1.1, -0.7}, {1.1, 0.6}, {0.8, -1}, {0.6, 1.1}};
constexpr Spot BEHIND_FREE_THROW[] = {{8.3, -2}, {7.4, -5}, {7.4, 4.6}, {1.8, -3}, {1.8, 3}};
constexpr Spot ALONG_THE_KEY[] = {{8.6, 1}, {3.2, -3}, {3.2, 3}, {0.5, -3}, {0.5, 3}};

// The guard stands between his man and the basket, or at his shoulder under it.
Spot BesideOf(const Spot& man, double distance) {
    const double away = std::hypot(man.out, man.aside);
    if (away < 3) return {man.out + distance * 0.75, man.aside + (man.aside < 0 ? -1 : 1) * distance * 0.5};
    return {man.out * (1 - distance / away), man.aside * (1 - distance / away)};
}

Spot PlaceOfAttacker(const Action& last, int place, bool isActing) {
    if (last.Type == Action::Foul) return isActing ? FREE_THROW : BEHIND_FREE_THROW[place];
    if (!isActing || last.Type == Action::Steal || last.Type == Action::None) return WAITING[place];
    return (last.IsThree ? FROM_AFAR : last.IsPaint ? AT_THE_RIM : FROM_NEAR)[place];
}

}

void BasketballCourt::Start(const ClubView& homeClub, const ClubView& awayClub) {
    home = homeClub, away = awayClub;
    way.clear();
    for (auto& floor : floors) floor.clear();
}

void BasketballCourt::Show(const BasketballGame& game) {
    isHalf = game.GameConfig.IsStreetGame;
    isHomeAttacking = game.LastAction.Attacker < 0 ? game.IsHomeAttacking : game.LastAction.IsHomeAttacking;
    actionsPlayed = game.ActionsPlayed;
    KeepFloors(game);
    PlaceEverybody(game);
    FollowBall(game.LastAction);
    Mark(game.LastAction);
    Describe(game);
    Weigh(game);
    emit Changed();
}

// Everybody keeps to his side of the floor when they run to the other basket. In the street there is only one.
QPointF BasketballCourt::FromHome(QPointF seenByAttack) const {
    return isHomeAttacking || isHalf ? seenByAttack : QPointF(1 - seenByAttack.x(), seenByAttack.y());
}

// Who was replaced at the end of an action still stands where he played it.
void BasketballCourt::KeepFloors(const BasketballGame& game) {
    for (const bool ofHome : {true, false}) {
        const int player = ofHome == isHomeAttacking ? game.LastAction.Attacker : game.LastAction.Defender;
        const auto& side = game.GetSide(ofHome);
        auto& floor = floors[!ofHome];
        if (player < 0 || side.IsOnFloor(player) || !std::ranges::count(floor, player)) floor = side.OnFloor;
    }
}

void BasketballCourt::PlaceEverybody(const BasketballGame& game) {
    const Action& last = game.LastAction;
    const auto& attackers = floors[!isHomeAttacking];
    const int acting = int(std::ranges::find(attackers, last.Attacker) - attackers.begin());        // the place of who has the ball
    const bool isOfDefense = last.Type == Action::Steal || last.Type == Action::Block || (last.Type == Action::Miss && last.IsReboundOfDefense);
    const int star = last.Type == Action::Miss ? last.Rebounder : isOfDefense ? last.Defender : last.Attacker;

    cells.clear();
    for (const bool isAttacking : {true, false}) {
        const bool ofHome = isAttacking == isHomeAttacking;
        const auto& floor = floors[!ofHome];
        for (int place = 0; place < int(floor.size()); ++place) {
            const bool isActing = floor[place] == (isAttacking ? last.Attacker : last.Defender);
            Spot spot = PlaceOfAttacker(last, place, place == acting);
            if (!isAttacking) spot = last.Type == Action::Foul && place != acting ? ALONG_THE_KEY[place] : BesideOf(spot, isActing ? 1.9 : 1.5);
            const BasketballPlayer& man = *game.GetSide(ofHome).Players[floor[place]];
            const double step = isActing ? 0 : 0.15 * ((man.JerseyNumber * 7 + actionsPlayed * 3) % 5 - 2);      // nobody stands still
            const QPointF at = FromHome({1 - (RIM + spot.out + step) / LENGTH, 0.5 + (spot.aside + step) / WIDTH});
            const bool isStar = floor[place] == star && isAttacking != isOfDefense;
            if (isStar) markName = man.Name;
            cells.push_back({man.Id, man.JerseyNumber, at.x(), at.y(), ofHome, isActing, isStar});
        }
    }
    std::ranges::stable_sort(cells, std::greater(), &CourtPlayerRow::isHome);       // each keeps his row when the ball changes sides
    players.Set(cells);
}

QPointF BasketballCourt::PlaceOf(bool isAttacking, int player) const {
    const bool ofHome = isAttacking == isHomeAttacking;
    const auto& floor = floors[!ofHome];
    const auto place = std::ranges::find(floor, player);
    if (place == floor.end()) return {0.5, 0.5};                // at the first whistle nobody has it
    const CourtPlayerRow& cell = cells[place - floor.begin() + (ofHome ? 0 : floors[0].size())];
    return {cell.along, cell.across};
}

// From where it was to who had it, from there to the basket or to who stopped it, and to who has it now.
void BasketballCourt::FollowBall(const Action& last) {
    BallStop start = way.isEmpty() ? BallStop{{0.5, 0.5}} : way.last().value<BallStop>();
    start.time = 0, start.height = 0;
    way = {QVariant::fromValue(start)};
    int time = 0;
    const auto to = [&](QPointF at, int duration, double height = 0) { way << QVariant::fromValue(BallStop{at, time += duration, height, height == 0}); };
    if (last.Assistant >= 0) to(PlaceOf(true, last.Assistant), RUN), to(PlaceOf(true, last.Attacker), PASS);
    else to(PlaceOf(true, last.Attacker), RUN);
    if (last.Type == Action::None) return;
    if (last.Type == Action::Steal || last.Type == Action::Block) to(PlaceOf(false, last.Defender), PASS);
    else to(FromHome({1 - RIM / LENGTH, 0.5}), last.IsThree ? 180 : last.IsPaint ? 80 : 130, last.IsThree ? 2.4 : last.IsPaint ? 0.6 : 1.6);
    if (last.Rebounder >= 0) to(PlaceOf(!last.IsReboundOfDefense, last.Rebounder), BOUNCE);
}

// A word on the court: whose play it was, and what.
void BasketballCourt::Mark(const Action& last) {
    isBasket = last.Type == Action::Basket || (last.Type == Action::Foul && last.Points > 0);
    const auto star = std::ranges::find(cells, true, &CourtPlayerRow::isStar);
    markAt = isBasket ? way.last().value<BallStop>().at : star == cells.end() ? QPointF(0.5, 0.5) : QPointF(star->along, star->across);
    isMarkOfHome = star != cells.end() && star->isHome;
    switch (last.Type) {
    case Action::Basket: mark = last.IsPaint ? GetString("court_mark_dunk") : QString("+%1").arg(last.Points); break;
    case Action::Foul: mark = GetString("court_mark_free_throws", last.Points); break;
    case Action::Miss: mark = GetString("court_mark_rebound"); break;
    case Action::Block: mark = GetString("court_mark_block"); break;
    case Action::Steal: mark = GetString("court_mark_steal"); break;
    default: mark = "";
    }
}

void BasketballCourt::Describe(const BasketballGame& game) {
    const Action& last = game.LastAction;
    const auto nameOf = [&](bool isAttacking, int player) { return player < 0 ? QString() : game.GetSide(isAttacking == isHomeAttacking).Players[player]->Name; };
    const QString attacker = nameOf(true, last.Attacker), defender = nameOf(false, last.Defender), assistant = nameOf(true, last.Assistant);
    switch (last.Type) {
    case Action::Basket:
        action = GetString(last.IsThree ? "court_three" : last.IsPaint ? "court_dunk" : "court_basket", attacker);
        if (!assistant.isEmpty()) action = GetString("court_fed", action, assistant);
        break;
    case Action::Foul: action = GetString("court_free_throws", attacker, last.Points); break;
    case Action::Miss: action = GetString("court_miss", attacker, nameOf(!last.IsReboundOfDefense, last.Rebounder)); break;
    case Action::Block: action = GetString("court_block", defender, attacker); break;
    case Action::Steal: action = GetString("court_steal", defender, attacker); break;
    default: action = attacker.isEmpty() ? GetString("court_buzzer") : GetString("court_keeps", attacker);
    }
}

// Late in a close match a three or a dunk is a moment of its own, and at any time a dunk that takes the lead; so is what ends a match
// in the street.
void BasketballCourt::Weigh(const BasketballGame& game) {
    const Action& last = game.LastAction;
    const bool isOvertime = game.CurrentQuarter > QUARTERS, isBuzzer = isOvertime && game.secondsPlayed == 0;
    const bool isLate = game.CurrentQuarter >= QUARTERS && (game.secondsPlayed >= QUARTER_DURATION - LATE || isBuzzer);
    const int lead = game.GetSide(isHomeAttacking).Score - game.GetSide(!isHomeAttacking).Score;
    const bool takesLead = last.IsPaint && game.CurrentQuarter > 1 && lead > 0 && lead <= last.Points;
    const bool decides = isHalf ? game.IsFinished : takesLead || (isLate && std::abs(lead) <= CLOSE);
    const bool isThree = last.Type == Action::Basket && last.IsThree, isDunk = last.Type == Action::Basket && last.IsPaint;
    const bool isRare = isThree || last.Type == Action::Steal || last.Type == Action::Block || last.Type == Action::Foul;
    moment = {};
    held = isRare ? SEEN : 0;
    sound = last.Type == Action::None ? "bounce" : last.Type == Action::Steal ? "shoes" : "rim";
    if (!decides || !(isThree || isDunk)) return;
    const BasketballPlayer& scorer = *game.GetSide(isHomeAttacking).Players[last.Attacker];
    const ClubView& club = isHomeAttacking ? home : away;
    held = BIG_MOMENT_HELD;
    moment = {GetString(isThree ? "court_moment_three" : "court_moment_dunk"), scorer.Name,
              TeamUiUtils::GetPortrait(scorer, game.GetSide(isHomeAttacking).Team->Color), club.color};
}

void BasketballCourt::PlaySounds(GameFxManager& sounds) const {
    if (isBasket) sounds.OnWhistle("net");
    else sounds.OnTouch(sound);
    sounds.OnAction(moment.name);
}

/*
 * Makes a picture of a baseball match out of the game's state. Show() puts the runners on their
 * bases, while Watch() lets the game go on and compares it with what was noted before to find out
 * who moved, who is out and where the ball went. FollowBall() chooses the ball's goal, height and
 * time from the result. The members are set before Changed() is emitted, so that a listener sees
 * one consistent play.
 */
#include "BaseballField.h"
#include "FxManager.h"
#include "GameFxManager.h"

#include <cmath>

namespace {

// As BaseballBatter::PositionType has them, then the pitcher.
constexpr QPointF FIELDERS[] = {{25, 29}, {11, 39}, {-25, 29}, {36, 56}, {0, 70}, {-36, 56}, {-11, 39}, {0, -3.5}, {0, 18.4}};
// Right field is taken as the first of three outfielders in a row, so FIELDERS must keep them
// together.
constexpr int OUTFIELD = BaseballBatter::RightField, CATCHER = BaseballBatter::Catcher;
constexpr int NOBODY = -1, HOME = 4;

}

QVariantList BaseballField::GetFielders() {
    QVariantList places;
    // `fielder` is an index into this list, so the order matters to whoever shows it.
    for (const QPointF& place : FIELDERS) places << place;
    return places;
}

void BaseballField::Show(const BaseballGame& game) {
    runners.clear();
    // Index 0 is first base, which a row calls 1. From and to are the same, so nobody runs.
    for (int base = 0; base < int(game.Bases.size()); ++base)
        if (const int runner = game.Bases[base]; runner != NOBODY)
            runners << QVariant::fromValue(RunnerRow{game.TeamAtBat().Batters[runner]->JerseyNumber, double(base + 1), double(base + 1)});
    outs = game.numberOfOuts, isHomeAtBat = game.IsHomeAtBat;
    mark.clear();
    emit Changed();
}

// Who has run how far is read from the records, and from the bases while the half-inning goes on.
BaseballField::Play BaseballField::Watch(BaseballGame& game) {
    const BaseballGameSide& side = game.TeamAtBat();
    // Noted before the pitch, and the bases as a copy, since the game may be in the next
    // half-inning afterwards. `side` still means the team that batted.
    const int inning = game.currentInning, outsBefore = game.numberOfOuts, atBat = side.Lineup[side.CurrentBatterIndex].Batter;
    const std::vector<int> bases = game.Bases;
    // The side may have no entry for this inning yet, which counts as no records.
    const auto told = [&] { return inning <= int(side.HitResults.size()) ? side.HitResults[inning - 1].size() : 0; };
    const std::size_t before = told();
    Play play{{}, side.Batters[atBat], game.TeamPitching().Pitchers[game.TeamPitching().Pitcher], game.IsHomeAtBat, {}};
    play.Result = game.PlayNextPitch();
    if (before < told()) play.Records.assign(side.HitResults[inning - 1].begin() + std::ptrdiff_t(before), side.HitResults[inning - 1].end());

    // Once the sides have changed, the bases belong to the other team and tell nothing about these
    // runners. After the end of the match they are still read.
    const bool goesOn = game.IsFinished || (game.IsHomeAtBat == play.IsHomeAtBat && game.currentInning == inning);
    runners.clear();
    const auto run = [&](int runner, int from, double otherwise, bool isOutOtherwise) {
        const BaseballBatter& player = *side.Batters[runner];
        RunnerRow row{player.JerseyNumber, double(from), otherwise, isOutOtherwise};
        const auto base = std::ranges::find(game.Bases, runner);
        // The later word wins: first what was assumed, then the base he stands on, then the
        // records. A runner from first who is found on second goes from 1 to 2; if he is recorded
        // as out he stops at 1.8.
        if (goesOn && base != game.Bases.end()) row.to = double(base - game.Bases.begin() + 1), row.isOut = false;
        for (auto& record : play.Records) {
            if (record.hitterId != player.Id) continue;
            if (record.result == GameHit::RUN) row.to = HOME, row.isOut = false;
            if (record.result == GameHit::RUNNER_OUT || record.result == GameHit::CAUGHT_STEALING) row.to = from + 0.8, row.isOut = true;
        }
        runners << QVariant::fromValue(row);
    };
    for (int base = 0; base < int(bases.size()); ++base)
        if (bases[base] != NOBODY) run(bases[base], base + 1, base + 1, false);
    // After a caught stealing the batter's turn isn't over, so he gets no row. Otherwise he is out
    // unless a base or a run says differently, and he leaves the plate for it only if the ball was
    // in play.
    if (play.Result != GameHit::CAUGHT_STEALING) {
        const bool runs = play.Result == GameHit::OUT || play.Result == GameHit::SACRIFICE;
        run(atBat, 0, runs ? 0.8 : 0, true);
    }
    // Added up from the records instead of asked from the game, so that the third out shows as 3
    // even when the sides have changed.
    outs = outsBefore + int(std::ranges::count_if(play.Records, &GameHit::isOut));
    isHomeAtBat = play.IsHomeAtBat;
    FollowBall(play.Result);
    // Tells one play from the next even if both look alike.
    ++plays;
    emit Changed();
    return play;
}

// In play it goes to somebody, between two of them or over the fence; else it ends in the catcher's mitt.
void BaseballField::FollowBall(GameHit::Result result) {
    constexpr int HIT = 800, RUNNERS = 1000, HOMERUN = 2200;
    constexpr double GROUND = 1, FLY = 16, DRIVE = 8, OVER_THE_FENCE = 30;
    // 0 degrees is straight ahead and positive is to the right: 30 degrees and 70 metres give
    // about (35, 60.6).
    const auto towards = [&](double degrees, double metres) { return QPointF(std::sin(degrees * M_PI / 180), std::cos(degrees * M_PI / 180)) * metres; };
    const auto nearest = [&] {
        // The squared distance is enough to compare. It is measured to `ball`, which must be set
        // before.
        const auto distance = [&](const QPointF& place) { return QPointF::dotProduct(place - ball, place - ball); };
        return int(std::ranges::min_element(FIELDERS, {}, distance) - FIELDERS);
    };
    // The result is the index, so the texts have to be in the order of GameHit::Result.
    mark = GetStringArray("hit_marks").value(result);
    switch (result) {
    case GameHit::SINGLE:
        ball = towards(dice.NextInt(-34, 34), dice.NextInt(46, 54)), height = GROUND, length = HIT;
        break;
    case GameHit::DOUBLE: case GameHit::TRIPLE:
        // To either side but not through the middle, where a fielder stands 70 metres out.
        ball = towards(dice.NextInt(12, 40) * (dice.NextInt(0, 1) ? 1 : -1), dice.NextInt(70, 76)), height = DRIVE, length = RUNNERS;
        break;
    case GameHit::HOMERUN:
        ball = towards(dice.NextInt(-36, 36), 95), height = OVER_THE_FENCE, length = HOMERUN;
        break;
    case GameHit::OUT: case GameHit::ERROR: case GameHit::SACRIFICE: {
        const bool isFly = result == GameHit::SACRIFICE || dice.NextInt(0, 1);
        // On the ground the ball goes to one of the infielders or the pitcher, who is 8. The
        // catcher, 7, is left out.
        const int who = isFly ? OUTFIELD + dice.NextInt(0, 2) : std::array{0, 1, 2, 6, 8}[std::size_t(dice.NextInt(0, 4))];
        ball = FIELDERS[who] + QPointF(dice.NextInt(-5, 5), dice.NextInt(-4, 4)), height = isFly ? FLY : GROUND, length = SHORT;
        break;
    }
    // Walks, strikeouts and caught stealings come here.
    default:
        ball = FIELDERS[CATCHER], height = 0, length = SHORT;
    }
    // Nobody goes after a ball that is over the fence.
    fielder = result == GameHit::HOMERUN ? NOBODY : nearest();
}

void BaseballField::PlaySounds(GameFxManager& sounds, const Play& play) const {
    const bool isMissed = play.Result == GameHit::WALK || play.Result == GameHit::STRIKEOUT || play.Result == GameHit::CAUGHT_STEALING;
    sounds.OnTouch(isMissed ? "mitt" : "bat");
    // For runs of either side.
    if (play.CountRuns() > 0) sounds.OnWhistle("cheer");
    sounds.OnAction("");
}

/*
 * Plays a basketball match one action at a time. PlayNextAction moves the clock, then lets the
 * ball owner be robbed, fouled or shoot; StartNextTurn gives the ball to the other side, unless an
 * offensive rebound keeps it. Players are known by their index in Players and Squad, which run in
 * parallel, while OnFloor maps the five places to such indices. assistingPlayer, -1 for nobody,
 * can last from one action to the next. Time passes only in AddSecondsPlayed, which may end the
 * match, so what players earn is written down before StartNextTurn.
 */
#include "BasketballGame.h"
#include "BasketGameConsts.h"
#include "BasketballGameHelper.h"
#include "BasketballSeason.h"
#include "RandomExtension.h"
#include "Saved.h"

#include <array>
#include <numeric>

SAVED(BasketballGameAction, Type, IsHomeAttacking, Attacker, Defender, Assistant, Rebounder, IsReboundOfDefense, IsThree, IsPaint, Points, HasSubstitutes)
SAVED(BasketGameConfig, CoachTeamId, IsHardMode, IsExtremeMode, IsStreetGame, HasManualSubsEnabled)
SAVED(BasketballGame, Home, Visitor, GameConfig, IsFinished, CurrentQuarter, secondsPlayed, ActionsPlayed, IsHomeAttacking, currentBallOwnerIndex,
      assistingPlayer, remainingTimeouts, secondsSinceLastManualTimeout, LastAction, Leads, WentToOvertime)

using namespace BasketGameConsts;

namespace {

// Energy under which a man is relieved, by the rotation his club follows; with EMPTY only a man at
// 0 goes.
constexpr int TIRED_ON_BENCH_DUTY = 40, TIRED = 20, EXHAUSTED = 10, EMPTY = 1;
constexpr int SPARED_FROM_RESTS = 75;                   // the rating that keeps the user's own player on the floor
constexpr int LATE_IN_GAME = 320;                       // of the fourth quarter: who starts also ends
constexpr int TIMEOUT_HOLDS = 180;                      // for so long nobody but the coach changes his five

bool Rolls(double chance) { return chance > RandomExtension::RollD100(); }      // the chance is in percent
bool Happens(double chance) { return RandomExtension::NextDouble() < chance; }

}

// Starts as if the last timeout were long over, so no hold on the coach's five is in force at the
// beginning.
BasketballGame::BasketballGame() : remainingTimeouts(TIMEOUTS_START_NUMBER), secondsSinceLastManualTimeout(TIMEOUT_HOLDS) {}

BasketballGame::BasketballGame(const std::shared_ptr<BasketballTeam>& homeTeam, const std::shared_ptr<BasketballTeam>& visitorTeam,
                               const BasketGameConfig& config) : BasketballGame() {
    Home = {homeTeam, config.IsStreetGame};
    Visitor = {visitorTeam, config.IsStreetGame};
    GameConfig = config;
}

// The saved match knows its clubs by id. False when one can't be bound or a saved index is out of
// range; the size is cast to int so that -1, for no assistant, passes.
bool BasketballGame::BindToSeason(const BasketballSeason& season) {
    return Home.Bind(season.GetTeamById(Home.TeamId)) && Visitor.Bind(season.GetTeamById(Visitor.TeamId)) && currentBallOwnerIndex >= 0 &&
           currentBallOwnerIndex < STARTERS_COUNT && assistingPlayer < int(GetSide(IsHomeAttacking).Players.size());
}

int BasketballGame::GameProgress() const {
    if (GameConfig.IsStreetGame) return std::min(100, std::max(Home.Score, Visitor.Score) * 100 / BLACKTOP_PTS);
    // 270 seconds into the third quarter are 1350 of 2160, so 62 percent; overtime stays at 100.
    return std::min(100, ((CurrentQuarter - 1) * QUARTER_DURATION + secondsPlayed) * 100 / (QUARTERS * QUARTER_DURATION));
}

// Who has the ball shoots, unless his man reaches for it first.
void BasketballGame::PlayNextAction() {
    constexpr int REACH = 15;
    if (IsFinished) return;
    ++ActionsPlayed;
    LastAction = {};
    const int quarter = CurrentQuarter;
    AddSecondsPlayed(ACTION_DURATION);
    if (IsFinished || CurrentQuarter != quarter) return;        // what comes after the buzzer doesn't count
    // Places face each other: the man at place 2 is guarded by the other side's man at place 2.
    const int attacker = Attack().OnFloor[currentBallOwnerIndex], defender = Defense().OnFloor[currentBallOwnerIndex];
    LastAction.IsHomeAttacking = IsHomeAttacking;
    LastAction.Attacker = attacker;
    LastAction.Defender = defender;
    if (Rolls(REACH)) PlayStealAction(attacker, defender);
    else DoShoot(attacker, defender);
}

// In percent. Adds up what a side's two tactics give for this type: a main bonus of 6 and a
// secondary one of 3 make 9, and 0 comes back when neither matches.
double BasketballGame::GetBonusForStrategyType(StrategyType type, bool isOffense) {
    const auto& strategies = BasketballGameStrategies::Get();
    const BasketballTeam& team = isOffense ? *Attack().Team : *Defense().Team;
    const auto& main = strategies.GetStrategyById(isOffense ? team.MainOffenseStrategy : team.MainDefenseStrategy, isOffense);
    const auto& secondary = strategies.GetStrategyById(isOffense ? team.SecondaryOffenseStrategy : team.SecondaryDefenseStrategy, isOffense);
    return (main.Type == type ? main.MainBonus : 0) + (secondary.Type == type ? secondary.SecondaryBonus : 0);
}

// When he neither gets the ball nor fouls, the turn goes on: the same man has it at the next
// action, 3 seconds later.
void BasketballGame::PlayStealAction(int attacker, int defender) {
    BasketGameStats &robbed = Attack().Squad[attacker], &thief = Defense().Squad[defender];
    if (Happens(BasketballGameHelper::GetStealChance(*Attack().Players[attacker], *Defense().Players[defender]))) {
        LastAction.Type = BasketballGameAction::Steal;
        ++robbed.Turnovers;
        robbed.GameSuccess -= 2;
        thief.OnSteal();
        thief.GameSuccess += 2;
    } else if (Happens(0.25) && !GameConfig.IsStreetGame) {
        LastAction.Type = BasketballGameAction::Foul;
        ++thief.Fouls;
        PlayFreeThrows(attacker);
        ReplaceTiredPlayers(true);
    } else return;
    StartNextTurn();
}

void BasketballGame::PlayFreeThrows(int attacker) {
    BasketGameStats& shooter = Attack().Squad[attacker];
    for (int shot = 0; shot < 2; ++shot) {
        ++shooter.FreeThrowsAttempts;
        if (!Happens(Attack().Players[attacker]->BaseFreeThrowsPercentage)) continue;
        ++shooter.FreeThrowsMade;
        ++LastAction.Points;
    }
    Attack().Score += LastAction.Points;
}

void BasketballGame::DoShoot(int attacker, int defender) {
    using Type = BasketballGameStrategy;
    const BasketballPlayer &shooter = *Attack().Players[attacker], &guard = *Defense().Players[defender];
    BasketGameStats& line = Attack().Squad[attacker];

    // How often he tries a three follows from how well he hits them: 0.36 against a defensive
    // bonus of 4 gives 0.32. Bad shooters, under 0.2, try half as often.
    double threes = shooter.Base3FieldGoalPercentage - GetBonusForStrategyType(Type::Three, false) / 100;
    if (shooter.IsBigMan()) threes += GetBonusForStrategyType(Type::Three, true) / 100;
    if (shooter.Base3FieldGoalPercentage < 0.2) threes *= 0.5;
    LastAction.IsThree = Happens(threes);

    const double passes = GetBonusForStrategyType(Type::Assists, true) - GetBonusForStrategyType(Type::Assists, false);
    if (Happens(ASSISTED_SHOT_PERCENTAGE + passes / 100)) {
        assistingPlayer = FindAssistant(attacker);
        line.ShotBonus += Attack().Squad[assistingPlayer].ShotAssistBonus;
    }
    if (!LastAction.IsThree) {
        // Tall positions go to the basket more: position 2 starts from 35 + 20 = 55 percent before
        // the tactics.
        const int height = 10 * shooter.Position + (shooter.Position == BasketballPlayer::PowerForward ? 5 : shooter.Position == BasketballPlayer::Center ? 10 : 0);
        LastAction.IsPaint = Rolls(35 + height + GetBonusForStrategyType(Type::Paint, true) - GetBonusForStrategyType(Type::Paint, false));
    }

    // The exchange spends the shooter's bonus on this attempt, whether it goes in or not: 12
    // against a handicap of 10 leaves 2.
    const double chance = BasketballGameHelper::GetShotChance({.Shooter = shooter,
                                                               .Defender = guard,
                                                               .Assistant = assistingPlayer < 0 ? nullptr : Attack().Players[assistingPlayer].get(),
                                                               .IsThree = LastAction.IsThree,
                                                               .IsPaint = LastAction.IsPaint,
                                                               .GameEnergy = line.GameEnergy,
                                                               .Bonus = std::exchange(line.ShotBonus, 0) - GetHandicap()});
    ++(LastAction.IsThree ? line.ThreePointersAttempts : line.FieldGoalsAttempts);
    if (!Happens(chance)) return OnShotFailed(attacker);
    // Only a shot that would have gone in is put to the block, so blocks turn baskets into misses.
    if (!Happens(BasketballGameHelper::GetBlockChance(shooter, guard, LastAction.IsThree))) return OnShotMade(attacker);
    // Must come before OnShotFailed, which can swap the sides, and Defense() would then be the
    // shooter's own.
    ++Defense().Squad[defender].Blocks;
    OnShotFailed(attacker);
    // Written last, since OnShotFailed sets Miss.
    LastAction.Type = BasketballGameAction::Block;
}

// In percent: a match full of points wears everybody out, and a hard level takes from the coach's men.
int BasketballGame::GetHandicap() const {
    // A coach's side with 125 points on the hard level has 10 + 5 = 15.
    const int score = Attack().Score;
    int handicap = score > 130 ? 25 : score > 120 ? 10 : 0;
    if (Attack().TeamId == GameConfig.CoachTeamId) handicap += GameConfig.IsExtremeMode ? 10 : GameConfig.IsHardMode ? 5 : 0;
    return handicap;
}

// Who passes much has most of the assists.
int BasketballGame::FindAssistant(int attacker) const {
    const BasketballGameSide& side = Attack();
    double sum = 0;
    for (const int player : side.OnFloor)
        if (player != attacker) sum += side.Players[player]->BaseAssistsPerGame;
    // Each has a stretch of the sum as long as his assists: with 6, 2, 1 and 1 the first takes
    // draws under 6 of 10.
    double drawn = RandomExtension::NextDouble(0, sum);
    for (const int player : side.OnFloor)
        if (player != attacker && (drawn -= side.Players[player]->BaseAssistsPerGame) < 0) return player;
    // Reached when nobody has any assists or rounding leaves a rest: the first on the floor who
    // isn't the shooter.
    return side.OnFloor[0] == attacker ? side.OnFloor[1] : side.OnFloor[0];
}

void BasketballGame::OnShotMade(int attacker) {
    BasketballGameSide& side = Attack();
    BasketGameStats& line = side.Squad[attacker];
    LastAction.Type = BasketballGameAction::Basket;
    LastAction.Assistant = assistingPlayer;
    LastAction.Points = (LastAction.IsThree ? 3 : 2) - GameConfig.IsStreetGame;
    side.Score += LastAction.Points;
    ++(LastAction.IsThree ? line.ThreePointersMade : line.FieldGoalsMade);
    line.GameSuccess += LastAction.IsThree ? 2 : 1;
    if (assistingPlayer >= 0) {
        side.Squad[assistingPlayer].OnAssist();
        ++side.Squad[assistingPlayer].GameSuccess;
    }
    // Last, as the clock that runs in it may close the match and hand the lines to FinishGame.
    StartNextTurn();
}

// Under both baskets there are rebounds that nobody gets credit for: many hands were on the ball.
void BasketballGame::OnShotFailed(int attacker) {
    constexpr int MANY_REBOUNDS = 16;
    using Type = BasketballGameStrategy;
    BasketballGameSide &attack = Attack(), &defense = Defense();
    LastAction.Type = BasketballGameAction::Miss;
    --attack.Squad[attacker].GameSuccess;
    // His index must be used before the ball moves on, because both ways out of here set it anew.
    if (assistingPlayer >= 0) attack.Squad[assistingPlayer].OnShotAssistFailed();

    const int rebounder = GetRebounder(attack, LastAction.IsThree ? attacker : -1, true), guard = GetRebounder(defense, -1, false);
    const double bonus = GetBonusForStrategyType(Type::Rebounds, true) - GetBonusForStrategyType(Type::Rebounds, false);
    const auto isCredited = [](const BasketGameStats& line) { return line.Rebounds() < MANY_REBOUNDS || RandomExtension::RollD100() <= 8; };
    if (!Happens(BasketballGameHelper::GetOffensiveReboundChance(*attack.Players[rebounder], *defense.Players[guard], bonus))) {
        BasketGameStats& line = defense.Squad[guard];
        LastAction.Rebounder = guard;
        LastAction.IsReboundOfDefense = true;
        if (RandomExtension::RollD100() > 40 && isCredited(line)) ++line.DefensiveRebounds;
        ++line.GameSuccess;
        return StartNextTurn();
    }
    BasketGameStats& line = attack.Squad[rebounder];
    LastAction.Rebounder = rebounder;
    if (isCredited(line)) {
        ++line.OffensiveRebounds;
        ++line.GameSuccess;
    }
    KeepOffensiveRebound(rebounder);
}

// The best of them is the likeliest. excluded: who shot from afar isn't there.
int BasketballGame::GetRebounder(const BasketballGameSide& side, int excluded, bool isOffense) const {
    const auto rate = [&](int player) { return isOffense ? side.Players[player]->BaseOffenseReboundsPerGame : side.Players[player]->BaseDefenseReboundsPerGame; };
    std::array<int, STARTERS_COUNT> players{};
    int count = 0;
    double sum = 0;
    for (const int player : side.OnFloor)
        if (player != excluded) players[count++] = player, sum += rate(player);
    // The order matters because the sum is cut to a whole number: with rates 4, 3 and 1.5 the draw
    // ends at 8, and what is lost comes off the last man.
    std::ranges::stable_sort(players.begin(), players.begin() + count, std::greater(), rate);
    double drawn = RandomExtension::NextDouble(0, std::trunc(sum));
    for (int i = 0; i < count; ++i)
        if ((drawn -= rate(players[i])) < 0) return players[i];
    // For a five without any rate above 0, where no draw goes below zero.
    return players[RandomExtension::NextInt(count - 1)];
}

// He goes up again, or passes to somebody who stands free.
void BasketballGame::KeepOffensiveRebound(int rebounder) {
    // Without StartNextTurn the same side attacks again, and the 8 seconds of a new turn don't
    // pass.
    const auto& floor = Attack().OnFloor;
    const int place = int(std::ranges::find(floor, rebounder) - floor.begin());
    if (RandomExtension::RollD100() < 20) {
        currentBallOwnerIndex = place;
        assistingPlayer = -1;
        return;
    }
    // Draws among the other four and steps over his own place: at place 2, draws 0 and 1 stay, 2
    // and 3 become 3 and 4.
    const int other = RandomExtension::NextInt(int(floor.size()) - 2);
    currentBallOwnerIndex = other + (other >= place);
    assistingPlayer = rebounder;
}

// The order counts: sides change first, so that the owner is chosen among the new attackers, and
// time comes last, as the end of a quarter sets the owner back to place 0.
void BasketballGame::StartNextTurn() {
    IsHomeAttacking = !IsHomeAttacking;
    ChooseBallOwner();
    assistingPlayer = -1;
    AddSecondsPlayed(NEXT_TURN_DURATION);
}

// Anybody, unless the tactics look for somebody, all the more if he has hardly shot yet. Stars find the ball by themselves.
void BasketballGame::ChooseBallOwner() {
    using Type = BasketballGameStrategy;
    const BasketballGameSide& side = Attack();
    const auto shots = [&](int place) { return side.Squad[side.OnFloor[place]].Shots(); };
    // Fewer than five shots for each quarter already played: under 10 in the third. In the first
    // nobody is due.
    const auto isDue = [&](int place) { return shots(place) < 5 * (CurrentQuarter - 1); };
    const auto anybody = [] { return RandomExtension::NextInt(STARTERS_COUNT - 1); };
    currentBallOwnerIndex = anybody();

    // Every wish gets its roll, in the order listed, and a later one overrules an earlier; where
    // more is wanted, a bonus of 10 counts as 20.
    struct Wish { StrategyType type; int first, second; bool isDue; };
    const bool isLastDue = isDue(4);
    for (const auto& [type, first, second, isWantedMore] : {Wish{Type::BigMen, 3, 4, isLastDue}, Wish{Type::Guards, 0, 1, isDue(0) || isDue(1)},
                                                            Wish{Type::SmallForward, 2, 2, isDue(2)}, Wish{Type::Forwards, 2, 3, isDue(2) || isDue(3)},
                                                            Wish{Type::ShootingGuardAndSmallForward, 1, 2, isLastDue}})
        if (Rolls(GetBonusForStrategyType(type, true) * (isWantedMore ? 2 : 1)))
            currentBallOwnerIndex = first == second || RandomExtension::GetRandomBool() ? first : second;

    // The first star whose roll succeeds gets the ball, whatever the tactics chose. Above 25
    // points a man has two rolls, at 7 and then at 3 percent.
    for (int place = 0; place < STARTERS_COUNT; ++place) {
        const double points = side.Players[side.OnFloor[place]]->GetCareerPtsPerGame();
        if (!(points > 25 && Rolls(7)) && !(points > 20 && Rolls(3))) continue;
        currentBallOwnerIndex = place;
        break;
    }
    if (shots(currentBallOwnerIndex) > 32 && Rolls(50)) currentBallOwnerIndex = anybody();
}

// On the floor everybody gets tired, on the bench fresh.
void BasketballGame::AddSecondsPlayed(int seconds) {
    const int before = secondsPlayed;
    secondsPlayed += seconds;
    secondsSinceLastManualTimeout += seconds;
    constexpr int HALF_MINUTE = 30;
    // Leads has one entry for each half minute begun: 45 seconds into the second quarter are 585 /
    // 30 + 1 = 20. The last is overwritten until the next begins.
    const auto halfMinutes = std::size_t((CurrentQuarter - 1) * QUARTER_DURATION + secondsPlayed) / HALF_MINUTE + 1;
    if (Leads.size() < halfMinutes) Leads.resize(halfMinutes);
    Leads.back() = Home.Score - Visitor.Score;
    for (auto* side : {&Home, &Visitor})
        for (int player = 0; player < int(side->Squad.size()); ++player) {
            // By call, not by second: a 3-second action tires as much as an 8-second turn.
            int& energy = side->Squad[player].GameEnergy;
            if (!side->IsOnFloor(player)) energy = std::min(energy + 1, side->Players[player]->GetMostGameEnergy());
            else if (RandomExtension::RollD100() < 50) energy = std::max(0, energy - 1);
        }
    // The street ends here, without EndQuarter and ClosingGame, so FinishGame isn't called for
    // these players.
    if (GameConfig.IsStreetGame) {
        IsFinished = std::max(Home.Score, Visitor.Score) >= BLACKTOP_PTS;
        return;
    }
    if (CurrentQuarter == QUARTERS && before < LATE_IN_GAME && secondsPlayed >= LATE_IN_GAME) ReplaceTiredPlayers(false);
    if (secondsPlayed >= QUARTER_DURATION) EndQuarter();
}

void BasketballGame::EndQuarter() {
    currentBallOwnerIndex = 0;
    ++CurrentQuarter;
    // At half-time the men on the floor recover to at least half their first energy: from 25 to 40
    // if that was 80, while 50 stays 50.
    if (CurrentQuarter == 3)
        for (auto* side : {&Home, &Visitor})
            for (const int player : side->OnFloor)
                side->Squad[player].GameEnergy = std::max(side->Squad[player].GameEnergy, side->Players[player]->GetFirstGameEnergy() / 2);
    if (CurrentQuarter <= QUARTERS) ReplaceTiredPlayers(false);
    secondsPlayed = 0;
    if (CurrentQuarter <= QUARTERS) return;
    // Overtime is always quarter 5, played at full length; after another draw it begins again with
    // the clock at 0.
    CurrentQuarter = QUARTERS + 1;
    if (Home.Score != Visitor.Score) ClosingGame();
    else WentToOvertime = true;
}

// checkCoachTeamTimeout is true after fouls: then the coach's five is left alone for 180 seconds
// after his own timeout.
void BasketballGame::ReplaceTiredPlayers(bool checkCoachTeamTimeout) {
    if (GameConfig.IsStreetGame) return;
    for (auto* side : {&Home, &Visitor}) {
        const bool isCoached = side->TeamId == GameConfig.CoachTeamId;
        if (isCoached && (GameConfig.HasManualSubsEnabled || (checkCoachTeamTimeout && secondsSinceLastManualTimeout < TIMEOUT_HOLDS))) continue;
        if (ReplaceTiredPlayers(*side)) LastAction.HasSubstitutes = true;
    }
}

bool BasketballGame::ReplaceTiredPlayers(BasketballGameSide& side) {
    const auto rotation = side.Team->GetRotationStrategyForQuarter(CurrentQuarter);
    const bool keepsStarters = rotation == BasketballTeam::KeepStarters || rotation == BasketballTeam::ForceKeepStarters;
    auto floor = side.OnFloor;
    // The starters are the first five of the squad, 0 to 4, in the order of their places.
    if (keepsStarters && CurrentQuarter == QUARTERS && secondsPlayed >= LATE_IN_GAME) std::iota(floor.begin(), floor.end(), 0);
    else {
        auto bench = side.GetBench();
        const auto limit = [&](int player) {
            const bool isUsersOwn = side.Players[player]->IsMyFranchisePlayer;      // he wants to see him play, but not as a burden
            // Energy never goes below 0, so a limit of 0 keeps him on.
            if (isUsersOwn && side.Players[player]->GetPlayerRating() >= SPARED_FROM_RESTS) return 0;
            if (keepsStarters && side.Squad[player].IsStarter) return rotation == BasketballTeam::KeepStarters ? EMPTY : EXHAUSTED;
            if (rotation == BasketballTeam::MakeRookiesPlay && side.Players[player]->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE) return EXHAUSTED;
            return rotation == BasketballTeam::MakeBenchPlay ? TIRED_ON_BENCH_DUTY : TIRED;
        };
        // Whoever comes in leaves the bench list, so nobody fills two places, and the loop ends
        // once it is empty.
        for (int place = 0; place < int(floor.size()) && !bench.empty(); ++place) {
            if (side.Squad[floor[place]].GameEnergy >= limit(floor[place])) continue;
            const auto same = std::ranges::find(bench, place, [&](int player) { return int(side.Players[player]->Position); });
            const auto replacement = same == bench.end() ? bench.begin() : same;
            floor[place] = *replacement;
            bench.erase(replacement);
        }
    }
    return std::exchange(side.OnFloor, floor) != floor;
}

// Reached only with unequal scores. IsFinished stops further actions, so that no player gets
// FinishGame twice.
void BasketballGame::ClosingGame() {
    IsFinished = true;
    for (auto* side : {&Home, &Visitor}) {
        const bool hasWon = HasHomeTeamWon() == (side == &Home);
        for (std::size_t i = 0; i < side->Players.size(); ++i) side->Players[i]->FinishGame(hasWon, side->Squad[i]);
    }
}

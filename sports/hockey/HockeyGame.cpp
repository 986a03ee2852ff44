#include "HockeyGame.h"
#include "HockeyGameHelper.h"
#include "HockeySeason.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(HockeyGameAction, Type, IsHomeAttacking, Attacker, Assistant, Defender, PenaltyMinutes, AreBothPenalized, HasNewLines)
SAVED(HockeyGame, Home, Visitor, IsHomeAttacking, IsFastBreak, CurrentPeriod, secondsPlayed, ActionsPlayed, IsFinished, WentToOvertime, LastAction,
      GameConfig)
SAVED(HockeyGameConfig, UserTeamId, IsHardMode, IsExtremeMode)

using namespace HockeyGameConsts;

namespace {

constexpr int RARELY = 9;           // of a hundred

// When the next line comes on, in seconds of a period.
struct Change { int at, which; };
constexpr Change LINES[] = {{0, 0}, {484, 1}, {924, 2}, {1188, 3}}, PAIRS[] = {{0, 0}, {660, 1}, {1100, 2}};

bool Roll(int chance) { return RandomExtension::RollD100() <= chance; }
bool Happens(double chance) { return RandomExtension::NextDouble() < chance; }

template <class List> int Pick(const List& players) {
    return players.empty() ? -1 : players[RandomExtension::NextInt(int(players.size()) - 1)];
}

// Those of a line who don't sit in the box.
QVarLengthArray<int, 6> Free(const HockeyGameSide& side, const std::vector<int>& line) {
    QVarLengthArray<int, 6> players;
    for (const int player : line)
        if (!side.IsPenalized(player)) players.push_back(player);
    return players;
}

}

HockeyGame::HockeyGame(const std::shared_ptr<HockeyTeam>& homeTeam, const std::shared_ptr<HockeyTeam>& visitorTeam)
    : Home(homeTeam), Visitor(visitorTeam) {}

bool HockeyGame::BindToSeason(const HockeySeason& season) {
    return Home.Bind(season.GetTeamById(Home.TeamId)) && Visitor.Bind(season.GetTeamById(Visitor.TeamId));
}

int HockeyGame::Count(bool isHome, int HockeyFigures::*figure) const {
    int count = 0;
    for (auto& line : GetSide(isHome).Squad) count += line.*figure;
    return count;
}

int HockeyGame::GameProgress() const {
    return std::min(100, ((CurrentPeriod - 1) * PERIOD_DURATION + secondsPlayed) * 100 / (PERIODS * PERIOD_DURATION));
}

// The side with the puck tries to shoot; most of the time somebody takes it away before.
void HockeyGame::PlayNextAction() {
    if (IsFinished) return;
    ++ActionsPlayed;
    const int attacker = FindAttacker();
    const auto defenders = FindDefenders();
    const int defender = defenders.empty() ? -1 : defenders[0];
    LastAction = {.IsHomeAttacking = IsHomeAttacking, .Attacker = attacker, .Defender = defender};

    if (Roll(RARELY) && !WinsFaceoff()) {
        LastAction.Type = HockeyGameAction::FaceoffLost;
        return LosePuck(false);                 // before the clock runs
    }
    if (attacker < 0) {                         // a club without skaters
        LosePuck(false);
        return PassTime();
    }
    if (defender >= 0 && StealsPuck(attacker, defender, defenders.size() > 1)) return;
    if (defender >= 0 && Happens(HockeyGameHelper::GetBlockChance(*Defence().Players[defender], *Attack().Players[attacker], Defence().Defense()))) {
        LastAction.Type = HockeyGameAction::Block;
        ++Defence().Squad[defender].Blocks;
    } else Shoot(attacker);
    LosePuck(false);
    PassTime();
}

// Mostly a forward, and where the line looks for one of its three, him a little oftener.
int HockeyGame::FindAttacker() {
    const HockeyGameSide& side = Attack();
    const bool isForward = Roll(84);
    const auto players = Free(side, isForward ? side.Attackers : side.Defenders);
    if (players.empty()) return Pick(isForward ? side.Defenders : side.Attackers);
    const int picked = Pick(players);
    if (!isForward || side.Offense() < HockeyOffense::RightWing || !Roll(5)) return picked;
    const auto wanted = side.Offense() == HockeyOffense::RightWing ? HockeyPlayer::RightWing
                        : side.Offense() == HockeyOffense::Center  ? HockeyPlayer::Center
                                                                   : HockeyPlayer::LeftWing;
    const auto found = std::ranges::find_if(players, [&](int player) { return side.Players[player]->Position == wanted; });
    return found == players.end() ? picked : *found;
}

// One, sometimes nobody, and two against a side that is short of men.
HockeyGame::Players HockeyGame::FindDefenders() {
    constexpr int OPENING = 32;
    const HockeyGameSide &attack = Attack(), &defence = Defence();
    const auto penalizedMore = int(defence.PenaltyBox.size()) - int(attack.PenaltyBox.size());
    if (IsFastBreak && Roll(OPENING)) return {};
    if (penalizedMore > 0 && Roll(OPENING)) return {};

    Players defenders;
    if (const int first = Pick(Free(defence, Roll(84) ? defence.Defenders : defence.Attackers)); first >= 0) defenders.push_back(first);
    if (penalizedMore < 0 && Roll(OPENING)) {
        auto others = Free(defence, defence.Defenders);
        others.removeIf([&](int player) { return defenders.contains(player); });
        if (const int second = Pick(others); second >= 0) defenders.push_back(second);
    }
    return defenders;
}

// The centres take most of them.
bool HockeyGame::WinsFaceoff() {
    HockeyGameSide &attack = Attack(), &defence = Defence();
    if (attack.Attackers.empty() || defence.Attackers.empty()) return RandomExtension::GetRandomBool();
    const auto taker = [](const HockeyGameSide& side, std::size_t wing) { return side.Attackers[std::min(wing, side.Attackers.size() - 1)]; };
    const int first = taker(attack, Roll(79) ? 1 : RandomExtension::GetRandomBool() ? 0 : 2), second = taker(defence, 1);
    const bool hasWon = Happens(HockeyGameHelper::GetFaceoffChance(*attack.Players[first], *defence.Players[second]));
    ++(hasWon ? attack.Squad[first].FaceoffWins : attack.Squad[first].FaceoffLosses);
    ++(hasWon ? defence.Squad[second].FaceoffLosses : defence.Squad[second].FaceoffWins);
    return hasWon;
}

bool HockeyGame::StealsPuck(int attacker, int defender, bool isDoubleTeam) {
    HockeyGameSide& defence = Defence();
    const HockeyPlayer& thief = *defence.Players[defender];
    const auto offense = Attack().Offense();
    if (!Happens(HockeyGameHelper::GetStealChance(thief, isDoubleTeam, offense, defence.Defense()))) return false;

    LastAction.Type = HockeyGameAction::Steal;
    if (Happens(HockeyGameHelper::GetFoulChance(thief))) {
        if (Roll(RARELY)) PenalizeFoul(attacker, defender);
        else if (WinsFaceoff()) {
            LastAction.Type = HockeyGameAction::FaceoffWon;
            return true;                        // the puck stays, and the clock stands
        }
    } else if (Happens(HockeyGameHelper::GetHitChance(thief, defence.Defense()))) {
        LastAction.Type = HockeyGameAction::Hit;
        ++defence.Squad[defender].Hits;
    }
    LosePuck(Happens(HockeyGameHelper::GetFastBreakChance(thief, offense)));
    PassTime();
    return true;
}

// Two, three or five minutes; for a fight both go.
void HockeyGame::PenalizeFoul(int attacker, int defender) {
    const int roll = RandomExtension::RollD100();
    LastAction.PenaltyMinutes = roll < 60 ? 2 : roll < 90 ? 3 : 5;
    LastAction.AreBothPenalized = roll >= 90;
    Defence().Penalize(defender, 60 * LastAction.PenaltyMinutes);
    if (LastAction.AreBothPenalized) Attack().Penalize(attacker, 60 * LastAction.PenaltyMinutes);
}

void HockeyGame::Shoot(int attacker) {
    HockeyGameSide &attack = Attack(), &defence = Defence();
    const int assistant = FindAssistant(attacker), goalie = defence.Goalie();
    const auto& players = attack.Players;
    LastAction.Assistant = assistant;
    LastAction.Defender = goalie;
    ++attack.Squad[attacker].Shots;
    const bool isSaved = goalie >= 0 && Happens(HockeyGameHelper::GetSaveChance({.Shooter = *players[attacker],
                                                                                 .Assistant = assistant < 0 ? nullptr : players[assistant].get(),
                                                                                 .Goalie = *defence.Players[goalie],
                                                                                 .IsGoalieTired = defence.GoalieEnergy <= 0,
                                                                                 .Malus = ShotMalus(attacker),
                                                                                 .Offense = attack.Offense(),
                                                                                 .Defense = defence.Defense()},
                                                                                HockeyGameHelper::GetHandicap(GameConfig, attack.TeamId, defence.TeamId)));
    defence.GoalieEnergy -= isSaved ? 1 : 2;
    LastAction.Type = isSaved ? HockeyGameAction::Save : HockeyGameAction::Goal;
    if (isSaved) ++defence.Squad[goalie].Saves;
    else ScoreGoal();
}

// Who passes much has most of the assists; some goals need none.
int HockeyGame::FindAssistant(int attacker) {
    const HockeyGameSide& side = Attack();
    if (!Roll(95)) return -1;
    double sum = 0;
    for (auto* line : {&side.Attackers, &side.Defenders})
        for (const int player : *line)
            if (player != attacker) sum += side.Players[player]->BaseAssistsPerGame;
    double drawn = RandomExtension::NextDouble() * sum;
    for (auto* line : {&side.Attackers, &side.Defenders})
        for (const int player : *line)
            if (player != attacker && (drawn -= side.Players[player]->BaseAssistsPerGame) < 0) return player;
    return -1;
}

// From the wrong side one shoots worse, and in a match full of goals everybody does.
double HockeyGame::ShotMalus(int attacker) {
    const auto& line = Attack().Attackers;
    const auto place = std::ranges::find(line, attacker) - line.begin();
    const int mostGoals = std::max(Home.Score, Visitor.Score);
    return (place == Attack().Players[attacker]->Position ? 0 : 0.04) + (mostGoals >= 6 ? 0.10 : mostGoals == 5 ? 0.05 : 0);
}

void HockeyGame::ScoreGoal() {
    HockeyGameSide &attack = Attack(), &defence = Defence();
    ++attack.Score;
    ++attack.Squad[LastAction.Attacker].Goals;
    if (LastAction.Assistant >= 0) ++attack.Squad[LastAction.Assistant].Assists;
    if (LastAction.Defender >= 0) ++defence.Squad[LastAction.Defender].GoalsAgainst;
    const auto count = [](HockeyGameSide& side, int HockeyFigures::*figure) {
        for (auto* line : {&side.Attackers, &side.Defenders})
            for (const int player : *line) ++(side.Squad[player].*figure);
    };
    count(attack, &HockeyFigures::GoalsOnIce);
    count(defence, &HockeyFigures::GoalsAgainstOnIce);
}

void HockeyGame::LosePuck(bool startsFastBreak) {
    IsHomeAttacking = !IsHomeAttacking;
    IsFastBreak = startsFastBreak;
}

void HockeyGame::PassTime() {
    secondsPlayed += ACTION_DURATION;
    Home.PassTime(ACTION_DURATION);
    Visitor.PassTime(ACTION_DURATION);
    if (secondsPlayed >= PERIOD_DURATION) return EndPeriod();
    ChangeLines();
    if (WentToOvertime && Home.Score != Visitor.Score) CloseGame();
}

void HockeyGame::ChangeLines() {
    for (auto* side : {&Home, &Visitor}) {
        for (auto [at, line] : LINES)
            if (at == secondsPlayed) side->ChangeLine(line), LastAction.HasNewLines = true;
        for (auto [at, pair] : PAIRS)
            if (at == secondsPlayed) side->ChangePair(pair), LastAction.HasNewLines = true;
    }
}

void HockeyGame::EndPeriod() {
    for (auto* side : {&Home, &Visitor})
        for (auto& player : side->Squad)
            if (player.HasPlayed && side->Team->CoachingStyle == SportsTeam::COACHING_TEAM_BUILDING) ++player.CoachingBonus;
    if (CurrentPeriod >= PERIODS && Home.Score != Visitor.Score) return CloseGame();
    CurrentPeriod = std::min(CurrentPeriod + 1, PERIODS + 1);
    WentToOvertime = CurrentPeriod > PERIODS;
    secondsPlayed = 0;
    ChangeLines();
}

void HockeyGame::CloseGame() {
    IsFinished = true;
    for (auto* side : {&Home, &Visitor}) {
        const bool hasWon = HasHomeTeamWon() == (side == &Home);
        for (std::size_t i = 0; i < side->Players.size(); ++i) side->Players[i]->FinishGame(hasWon, side->Squad[i]);
    }
}

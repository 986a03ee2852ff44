/*
 * Runs one side of a match: who is in the lineup, on the ice and in the penalty box. A man is
 * known by his number in Squad, which is also his number in Players, and -1 marks an empty place.
 * Team and Players aren't saved, so a match that was read needs Bind before it goes on. Exchange
 * alters only Lineup; the men on the ice stay until the next ChangeLine or ChangePair.
 */
#include "HockeyGame.h"
#include "Saved.h"

SAVED(HockeyPenalty, Player, Seconds)
SAVED(HockeyGameSide, TeamId, Score, Squad, Lineup, OffenseStrategies, DefenseStrategies, Line, Pair, Attackers, Defenders, PenaltyBox, GoalieEnergy)
UNSAVED(HockeyGameSide, Team, Players)

HockeyGameSide::HockeyGameSide(const std::shared_ptr<HockeyTeam>& team)
    : TeamId(team->Id), Lineup(HockeyTeam::PLACES, -1), OffenseStrategies(team->listOffenseStrategies),
      DefenseStrategies(team->listDefenseStrategies), Team(team), Players(team->ListPlayers) {
    OffenseStrategies.resize(HockeyGameConsts::LINES_COUNT);
    DefenseStrategies.resize(HockeyGameConsts::PAIRS_COUNT);
    for (auto& player : Players) {
        // The size before the line is added is this man's number, so this has to stand ahead of
        // emplace_back.
        if (player->LineupPlace != HockeyPlayer::BENCH) Lineup[player->LineupPlace] = int(Squad.size());
        auto& line = Squad.emplace_back();
        line.PlayerId = player->Id;
        line.Position = player->Position;
    }
    if (Goalie() >= 0) {
        GoalieEnergy = Players[Goalie()]->goalieDurability;
        Squad[Goalie()].HasPlayed = true;
    }
    ChangeLine(0);
    ChangePair(0);
}

// The players of the league, in the order of the squad that was read. Whoever has left since leaves no match to go on with.
bool HockeyGameSide::Bind(const std::shared_ptr<HockeyTeam>& team) {
    if (!team) return false;
    Team = team;
    Players.clear();
    for (auto& line : Squad) Players.push_back(team->GetPlayerById(line.PlayerId));
    const auto isKnown = [&](int player) { return player >= -1 && player < int(Players.size()); };
    const auto isOfSquad = [&](int player) { return player >= 0 && isKnown(player); };
    // Team and Players are replaced by now, even if the answer is false. Lineup may hold -1, the
    // men on the ice and in the box may not.
    return !std::ranges::count(Players, nullptr) && Lineup.size() == HockeyTeam::PLACES && std::ranges::all_of(Lineup, isKnown) &&
           std::ranges::all_of(Attackers, isOfSquad) && std::ranges::all_of(Defenders, isOfSquad) &&
           std::ranges::all_of(PenaltyBox, isOfSquad, &HockeyPenalty::Player) && Line >= 0 && Line < int(OffenseStrategies.size()) && Pair >= 0 &&
           Pair < int(DefenseStrategies.size());
}

bool HockeyGameSide::IsOnIce(int player) const {
    return player == Goalie() || std::ranges::count(Attackers, player) > 0 || std::ranges::count(Defenders, player) > 0;
}

void HockeyGameSide::Exchange(int player, int replacement) {
    const auto place = [&](int who) { return std::ranges::find(Lineup, who); };
    const auto from = place(player), to = place(replacement);
    // Both men must fit where they would go. One from outside the lineup has no place to give, so
    // the other just drops out. No goalkeeper is moved into a place.
    const auto fits = [&](int who, auto where) {
        return where == Lineup.end() || (!Players[who]->IsGoalie() && HockeyTeam::CanPlayAt(*Players[who], int(where - Lineup.begin())));
    };
    if (from == Lineup.end() || player == replacement || !fits(replacement, from) || !fits(player, to)) return;
    *from = replacement;
    if (to != Lineup.end()) *to = player;
}

void HockeyGameSide::ChangeLine(int line) {
    Line = line;
    Attackers.clear();
    for (int place = 3 * line; place < 3 * (line + 1); ++place)
        if (const int player = Lineup[place]; player >= 0) Attackers.push_back(player), Squad[player].HasPlayed = true;
}

void HockeyGameSide::ChangePair(int pair) {
    Pair = pair;
    Defenders.clear();
    for (int place = HockeyTeam::FIRST_DEFENDER + 2 * pair; place < HockeyTeam::FIRST_DEFENDER + 2 * (pair + 1); ++place)
        if (const int player = Lineup[place]; player >= 0) Defenders.push_back(player), Squad[player].HasPlayed = true;
}

void HockeyGameSide::Penalize(int player, int seconds) {
    if (player < 0) return;
    // Whole minutes only: 90 seconds count as 1.
    Squad[player].PenaltiesTime += seconds / 60;
    // A new penalty replaces what is left of an old one, so nobody sits in the box twice.
    std::erase_if(PenaltyBox, [&](auto& penalty) { return penalty.Player == player; });
    PenaltyBox.push_back({player, seconds});
}

void HockeyGameSide::PassTime(int seconds) {
    for (auto& penalty : PenaltyBox) penalty.Seconds -= seconds;
    std::erase_if(PenaltyBox, [](auto& penalty) { return penalty.Seconds <= 0; });
}

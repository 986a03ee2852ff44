/*
 * Sets up one side of a match and chooses its plays. Squad and Players run in parallel: the same
 * index means the same man in both, and Offense, Defense, Kicker and Punter hold such indexes. The
 * constructor fills them from the club. Team and Players aren't saved, so a side that was read
 * back needs Bind before Find, Pick or GetOffensiveStrategy can work.
 */
#include "FootballGame.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(FootballGameSide, TeamId, Score, Squad, Offense, Defense, Kicker, Punter, CoachingOffenseStrategy, CoachingDefenseStrategy, PassingPlays,
      PassingYards, RushingPlays, RushingYards, OtherPlays, TrainingPoints, Plays)
UNSAVED(FootballGameSide, Team, Players, Skills)

using Strategy = FootballGameStrategy;

namespace {

// One of the fitting strategies by chance, as a pointer into the list that was given. Both callers
// dereference it at once, so their condition has to fit at least one strategy.
template <class Condition> const Strategy* Pick(const std::vector<Strategy>& strategies, const Condition& fits) {
    std::vector<const Strategy*> fitting;
    for (auto& strategy : strategies)
        if (fits(strategy)) fitting.push_back(&strategy);
    return ListExtensions::Sample(fitting);
}

}

FootballGameSide::FootballGameSide(const std::shared_ptr<FootballTeam>& team)
    : TeamId(team->Id), CoachingOffenseStrategy(team->CoachingOffenseStrategy), CoachingDefenseStrategy(team->CoachingDefenseStrategy), Team(team),
      Players(team->ListPlayers) {
    for (auto& player : Players) {
        auto& line = Squad.emplace_back();
        line.PlayerId = player->Id;
        line.Position = player->playerPosition;
        // Special team men count as having played from the start; the others are marked when they
        // enter one of the elevens below.
        line.HasPlayed = player->isInSpecialTeam();
        // The first kicker of the squad gets the job, and later ones are passed over. The index is
        // that of the line just added.
        if (player->playerPosition == FootballPlayer::Kicker && Kicker < 0) Kicker = int(Squad.size()) - 1;
        if (player->playerPosition == FootballPlayer::KickoffReturner && Punter < 0) Punter = int(Squad.size()) - 1;
    }
    const auto enter = [&](const FootballTeam::PlayerList& players, std::vector<int>& eleven) {
        for (auto& player : players) {
            // The index found is used on Squad straight away, so whoever is on an eleven must also
            // be in the club's ListPlayers.
            eleven.push_back(int(std::ranges::find(Players, player) - Players.begin()));
            Squad[eleven.back()].HasPlayed = true;
        }
    };
    enter(team->GetListPlayersOnOffense(), Offense);
    enter(team->GetListPlayersOnDefense(), Defense);
    // Bind asks for the same minimum when a match is taken up again.
    if (Offense.size() < 2 || Defense.empty()) throw std::runtime_error("A club without a squad can't play");
}

// The players of the league, in the order of the squad that was read. Whoever has left since leaves no match to go on with.
bool FootballGameSide::Bind(const std::shared_ptr<FootballTeam>& team) {
    if (!team) return false;
    Team = team;
    Players.clear();
    // A man who isn't found must still take up his place, or the indexes of those after him would
    // shift. Team and Players are already replaced when false is returned.
    for (auto& line : Squad) Players.push_back(team->GetPlayerById(line.PlayerId));
    // The indexes come from saved data, so each is checked before it's used on Players; for Kicker
    // and Punter -1 is allowed and means nobody.
    const auto isOfSquad = [&](int player) { return player >= 0 && player < int(Players.size()); };
    return !std::ranges::count(Players, nullptr) && Offense.size() >= 2 && !Defense.empty() && std::ranges::all_of(Offense, isOfSquad) &&
           std::ranges::all_of(Defense, isOfSquad) && (Kicker == -1 || isOfSquad(Kicker)) && (Punter == -1 || isOfSquad(Punter));
}

// The first man of the position in the order of the list given. What comes back is his index in
// the squad, not his place in that list; -1 when there is none.
int FootballGameSide::Find(const std::vector<int>& players, FootballPlayer::PositionType position) const {
    const auto player = std::ranges::find(players, position, [&](int player) { return Players[player]->playerPosition; });
    return player == players.end() ? -1 : *player;
}

// A random one among those who play any of the positions, again as a squad index, or -1.
int FootballGameSide::Pick(const std::vector<int>& players, const std::vector<int>& positions) const {
    std::vector<int> fitting;
    std::ranges::copy_if(players, std::back_inserter(fitting), [&](int player) { return std::ranges::count(positions, Players[player]->playerPosition) > 0; });
    return fitting.empty() ? -1 : ListExtensions::Sample(fitting);
}

// On the fourth down a kick, unless the goal is near. Else what has worked best when as much hung on it, what the coach likes, or
// anything: who always calls the same is found out.
const Strategy& FootballGameSide::GetOffensiveStrategy(const FootballSituation& situation, bool isOvertime) const {
    // Down counts from 0, so 3 is the fourth. With 20 to go it's a field goal, with 50 a punt,
    // with 20 in overtime a punt as well; with 5 or less a normal play follows.
    constexpr int LAST_DOWN = 3, NEAR_GOAL = 5, FIELD_GOAL_RANGE = 34;
    const auto& all = FootballGameStrategies::Get();
    const auto& plays = all.listOffenseStrategies;
    if (situation.Down == LAST_DOWN && situation.DistanceToGoal > NEAR_GOAL) {
        const bool canScore = situation.DistanceToGoal <= FIELD_GOAL_RANGE && !isOvertime;
        // The result of the search isn't checked: the list must hold a FieldGoal and a Punt.
        return *std::ranges::find(plays, canScore ? Strategy::FieldGoal : Strategy::Punt, &Strategy::type);
    }
    const QString best = Team->StrategyLearner.GetBestStrategy(situation, true);
    const auto* known = !best.isNull() && RandomExtension::RollD100() >= 70 ? all.Find(best, true) : nullptr;
    // A learnt kick is dropped here, as kicks are decided above. So is an id that is no longer
    // among the plays, for which Find gives null.
    if (known && !known->IsKick()) return *known;
    const bool isAsCoachLikes = RandomExtension::RollD100() <= 59;
    // The leading :: is needed, since the member Pick would hide the helper of that name.
    return *::Pick(plays, [&](auto& play) { return isAsCoachLikes ? play.type == CoachingOffenseStrategy : !play.IsKick(); });
}

// What has stopped these attackers before, what the coach likes, or anything.
const Strategy& FootballGameSide::GetDefensiveStrategy(const FootballSituation& situation, const FootballStrategyLearner& attackers) const {
    const auto& all = FootballGameStrategies::Get();
    // The learner belongs to the attackers, and false asks it for the defence's answer.
    const QString best = attackers.GetBestStrategy(situation, false);
    if (const auto* known = !best.isNull() && RandomExtension::RollD100() >= 50 ? all.Find(best, false) : nullptr) return *known;
    const bool isAsCoachLikes = RandomExtension::RollD100() <= 69;
    return *::Pick(all.listDefenseStrategies, [&](auto& answer) { return !isAsCoachLikes || answer.counter == CoachingDefenseStrategy; });
}

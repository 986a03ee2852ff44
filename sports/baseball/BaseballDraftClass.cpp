/*
 * Fills a draft class with rookies, ranks them, and settles how scouts and clubs judge them.
 * GeneratePlayers adds batters, pitchers and perhaps a Hall of Fame member's child before it
 * ranks, so that all are ranked together. ChooseAutoScouted walks down such a ranking with a quota
 * for each kind. BaseballDraftEngine picks for a club in two steps: the coach's strategies find
 * the favourite batter and pitcher, then the club's needs and the ratings decide between them.
 */
#include "BaseballDraftClass.h"
#include "BaseballBatter.h"
#include "BaseballPitcher.h"
#include "BaseballRatingHelper.h"
#include "BaseballStatsEngine.h"
#include "DataContainer.h"
#include "DraftScouts.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(BaseballDraftClass, ListPlayers)

using namespace BaseballRatingHelper;

namespace {

// What a club's coach looks for; two of six are after what may become of a prospect.
double GetBattersStrategySorter(const BaseballBatter& batter, int strategy) {
    // Each strategy has its own scale, so its values can be compared only among batters sorted by
    // the same one.
    switch (strategy) {
    case 0: return int(GetHittingRating(batter) * 2.5 + GetPowerRating(batter));
    case 1: return GetPowerRating(batter);
    case 2: return GetHittingRating(batter) + GetPowerRating(batter) + GetDefenseRating(batter);
    case 3: return batter.GetPlayerRating();
    // Any other strategy ends here too. An OPS of 0.750 with a potential of 4 makes 75 + 8 = 83,
    // so a step of potential weighs as much as 0.020 of OPS.
    default: return int(batter.CareerOps() * 100) + 2 * batter.Potential;
    }
}

double GetPitchersStrategySorter(const BaseballPitcher& pitcher, int strategy) {
    switch (strategy) {
    case 0: return GetEraRating(pitcher);
    case 1: return GetEraRating(pitcher) + GetCommandRating(pitcher) + GetStrikeoutsRating(pitcher);
    case 2: return GetDefenseRating(pitcher) + 2 * GetEraRating(pitcher);
    case 3: return GetDraftRating(pitcher);
    // Potential counts double, as for batters: a 5 is worth ten points of ERA rating.
    default: return GetEraRating(pitcher) + 2 * pitcher.Potential;
    }
}

int GetBatterQuality(const BaseballBatter& batter) {
    const double value = batter.CareerOps() + batter.Potential / 100.0;
    // The order of the questions matters: above 0.85 must be asked before above 0.8. What is left
    // for 40 is 0.75 to 0.80.
    int quality = value < 0.6 ? -20 : value < 0.7 ? 0 : value < 0.75 ? 20 : value > 0.85 ? 70 : value > 0.8 ? 60 : 40;
    // Between 20 and 60 a rating changes nothing; 75 adds 15, and 10 takes away 10.
    const auto standsOut = [](int rating) { return rating > 60 ? rating - 60 : rating < 20 ? rating - 20 : 0; };
    // Speed counts half of what the glove does. A value of 0.78 with a glove of 75 and a speed
    // rating of 80 makes 40 + 15 + 10 = 65.
    return quality + standsOut(batter.DefenseRating) + standsOut(GetSpeedRating(batter)) / 2;
}

}

void BaseballDraftClass::GeneratePlayers(bool) {
    const auto& lastNames = DataContainer::Instance().GetListLastNames();
    for (int i = 0; i < BATTERS_COUNT; ++i) {
        const auto position = BaseballBatter::PositionType(RandomExtension::NextInt(BaseballBatter::FirstBase, BaseballBatter::Catcher));
        ListPlayers.push_back(BaseballBatter::GenerateBatter(ListExtensions::Sample(lastNames), position, SportsPlayer::PLAYER_LEVEL_ROOKIE));
    }
    // The last argument is false for the first two thirds and true for the rest: of 15 pitchers,
    // from the eleventh on.
    for (int i = 0; i < PITCHERS_COUNT; ++i)
        ListPlayers.push_back(BaseballPitcher::GeneratePitcher(ListExtensions::Sample(lastNames), SportsPlayer::PLAYER_LEVEL_ROOKIE, 3 * i >= 2 * PITCHERS_COUNT));
    AddProspectsFromHallOfFame();

    std::vector<std::pair<double, std::shared_ptr<BaseballPlayer>>> ranking;
    // Each gets his chance factor once, before sorting. Drawn while comparing, it would change
    // from one comparison to the next and the sort would have no firm order. A rating of 80 lands
    // between about 76 and 84.
    for (auto& player : ListPlayers) ranking.push_back({player->GetDraftRating() * RandomExtension::NextDouble(0.95, 1.05), player});
    std::ranges::stable_sort(ranking, std::greater(), [](auto& entry) { return entry.first; });
    // Written back over the same list, which fits because the ranking has one entry for each
    // player.
    std::ranges::transform(ranking, ListPlayers.begin(), [](auto& entry) { return entry.second; });
}

void BaseballDraftClass::AddProspectsFromHallOfFame() {
    constexpr int CHANCE = 20;
    const auto season = DataContainer::Instance().GetSeason();
    // A young league has no season or no members yet, and sampling needs something to choose from.
    if (!season || season->MapHallOfFame.empty()) return;
    const auto members = ListExtensions::Sample(season->MapHallOfFame.values_container()).second;
    const auto member = ListExtensions::Sample(members);
    // The draw may give no member at all. Otherwise about one class in five gets a child.
    if (!member || RandomExtension::RollD100() >= CHANCE) return;
    // The child of a "Jr" keeps the name as it is, so that it doesn't end in "Jr Jr".
    const QString name = member->Name.endsWith(" Jr") ? member->Name : member->Name + " Jr";
    const auto* batter = dynamic_cast<const BaseballBatter*>(member.get());
    std::shared_ptr<BaseballPlayer> child;
    // A batter's child asks for his parent's position, though GenerateBatter may still make him a
    // designated hitter.
    if (batter) child = BaseballBatter::GenerateBatter(name, batter->preferedPosition, SportsPlayer::PLAYER_LEVEL_ROOKIE);
    else child = BaseballPitcher::GeneratePitcher(name, SportsPlayer::PLAYER_LEVEL_ROOKIE, true);
    ListPlayers.push_back(child);
    DataContainer::Instance().GetPostmanEngine().SendDraftHofChildMessage(*member, *child);
}

int BaseballDraftClass::GetDraftPickQuality(const SportsPlayer& player, int draftRound) const {
    constexpr int LATER_ROUND = 20;
    // The same player is a better pick the later he is taken: each round adds 20.
    if (const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player)) return GetEraRating(*pitcher) + LATER_ROUND * draftRound + pitcher->Potential;
    // A batter's quality can start below zero, hence the floor. The cast to a reference throws if
    // the player is neither pitcher nor batter.
    return std::max(0, GetBatterQuality(dynamic_cast<const BaseballBatter&>(player)) + LATER_ROUND * draftRound);
}

DraftScout* BaseballDraftClass::GetScoutOf(DraftScouts& scouts, const SportsPlayer& player) const {
    return dynamic_cast<const BaseballPlayer&>(player).IsPitcher() ? scouts.PitchingScout.get() : scouts.BattingScout.get();
}

// As many batters as pitchers. A poor leader looks for arms, a good one for bats.
DraftClass::PlayerList BaseballDraftClass::ChooseAutoScouted(const PlayerList& ranking, const DraftScout& leader) const {
    static constexpr int BATTERS[] = {5, 10, 15};           // by his accuracy
    // The accuracy is used as an index unchecked, so it must be 0, 1 or 2.
    int batters = BATTERS[leader.ScoutingAccuracy], pitchers = AUTO_SCOUTED - batters;
    PlayerList chosen;
    // Goes from the best down and takes a player while his kind has places left; the reference
    // makes --left count down the right quota. If one kind runs short, the other doesn't fill its
    // places, and fewer are chosen.
    for (auto& player : ranking)
        if (int& left = dynamic_cast<const BaseballPlayer&>(*player).IsPitcher() ? pitchers : batters; left > 0) --left, chosen.push_back(player);
    return chosen;
}

void BaseballDraftClass::ApplySpecialty(SportsPlayer& player, int specialty) const {
    // Only whole numbers are added: 5 in 100 of 55 hits is 2, and of 19 nothing. A negative share
    // lowers the figure, which is what helps a pitcher with hits and home runs.
    const auto improve = [](int& figure, double share) { figure += int(share * figure); };
    if (specialty == Defense) dynamic_cast<BaseballPlayer&>(player).DefenseRating += 10;
    // A specialty of the other kind does nothing: a batter gains nothing from Strikeouts.
    if (auto* batter = dynamic_cast<BaseballBatter*>(&player)) {
        if (specialty == Contact) improve(batter->CareerFigures.Hits, 0.05);
        if (specialty == Power) improve(batter->CareerFigures.Homeruns, 0.05);
        if (specialty == Steals) improve(batter->CareerFigures.Steals, 0.05);
    } else if (auto* pitcher = dynamic_cast<BaseballPitcher*>(&player)) {
        if (specialty == HitsAllowed) improve(pitcher->CareerFigures.Hits, -0.05);
        if (specialty == HomerunsAllowed) improve(pitcher->CareerFigures.Homeruns, -0.05);
        if (specialty == Strikeouts) improve(pitcher->CareerFigures.Strikeouts, 0.05);
    }
}

// The best batter, or the best pitcher where pitching is what the club lacks; unless the other is better by far.
std::shared_ptr<SportsPlayer> BaseballDraftEngine::ChoosePlayerToDraft(const DraftClass& draftClass, const SportsTeam& sportsTeam) const {
    constexpr int BY_FAR = 20;
    const auto& team = dynamic_cast<const BaseballTeam&>(sportsTeam);
    const auto prospects = draftClass.GetListPlayers();
    // The strategy only finds the favourite among the batters. Its score isn't used against the
    // pitcher's, which is on another scale.
    const auto batter = BaseballStatsEngine::GetBest(CastList<BaseballBatter>(prospects), [&](auto& one) { return GetBattersStrategySorter(one, team.draftBattersStrategy); });
    const auto pitcher = BaseballStatsEngine::GetBest(CastList<BaseballPitcher>(prospects), [&](auto& one) { return GetPitchersStrategySorter(one, team.draftPitchersStrategy); });
    // Without prospects of either kind this returns null, so the caller has to reckon with it.
    if (!pitcher) return batter;
    if (!batter) return pitcher;
    const auto advice = BaseballStatsEngine::GetAdviceType(team, false);
    const bool lacksPitching = advice == BaseballStatsEngine::Era || advice == BaseballStatsEngine::Bullpen;
    const int lead = pitcher->GetPlayerRating() - batter->GetPlayerRating();
    // A club that lacks pitching takes the pitcher even if he is up to 19 points worse, and the
    // batter from 20 on. Other clubs take the pitcher only if he is at least 20 points better.
    if (lacksPitching ? lead > -BY_FAR : lead >= BY_FAR) return pitcher;
    return batter;
}

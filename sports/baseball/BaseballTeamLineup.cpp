#include "BaseballGameConsts.h"
#include "BaseballTeam.h"

#include <array>

using namespace BaseballGameConsts;

namespace {

// What counts in each order of the line-up; who is fresh and in good spirits comes a little sooner.
double GetLineupValue(const BaseballBatter& batter, TeamStrategyLearner::LineupOrder order) {
    const double form = batter.Morale + batter.Energy;
    switch (order) {
    case TeamStrategyLearner::Ops: return batter.CareerOpsForRating() + form / 200;
    case TeamStrategyLearner::Obp: return batter.ObpForRating() + form / 400;
    case TeamStrategyLearner::Slg: return batter.SluggingAverageForRating() + form / 500;
    default: return batter.CareerWoba() + form / 400;
    }
}

// A day off for the weariest, but not for all at once. Nobody can stand in for a catcher.
BaseballTeam::BatterList FindWhoNeedsRest(BaseballTeam::BatterList batters) {
    constexpr std::size_t DAYS_OFF = 3;
    std::erase_if(batters, [](const std::shared_ptr<BaseballBatter>& batter) {
        constexpr int WEARY = 55;
        return batter->Energy >= WEARY || batter->preferedPosition == BaseballBatter::Catcher || batter->IsMyFranchisePlayer;
    });
    std::ranges::stable_sort(batters, {}, [](auto& batter) { return batter->Energy; });
    batters.resize(std::min(batters.size(), DAYS_OFF));
    return batters;
}

// Fit before injured, the best first.
template <class List, class Value> void SortByValue(List& players, const Value& value) {
    using Key = std::tuple<bool, bool, double>;
    std::vector<std::pair<Key, typename List::value_type>> keyed;
    for (auto& player : players) keyed.push_back({value(*player), player});
    std::ranges::stable_sort(keyed, std::greater(), [](auto& entry) -> auto& { return entry.first; });
    std::ranges::transform(keyed, players.begin(), [](auto& entry) { return entry.second; });
}

}

void BaseballTeam::OrganizePositions() {
    OrganizePitchers();
    OrganizeBatters(teamStrategyLearner.getLineupSortStrategy());
}

// The best who is at home at a place gets it, the best of the rest what is left; then the nine bat in the same order. Who plays one
// man's career wants to see him play, and where he belongs.
void BaseballTeam::OrganizeBatters(TeamStrategyLearner::LineupOrder order) {
    const BatterList resting = FindWhoNeedsRest(listBatters);
    const auto rests = [&](const BaseballBatter& batter) { return std::ranges::count(resting, &batter, &std::shared_ptr<BaseballBatter>::get) > 0; };
    SortByValue(listBatters, [&](const BaseballBatter& batter) { return std::tuple(!batter.IsInjured(), !rests(batter), GetLineupValue(batter, order)); });
    for (auto& batter : listBatters) batter->currentPosition = BaseballBatter::Bench;
    std::vector<PositionType> open;
    for (int position = 0; position < BaseballBatter::POSITIONS_COUNT; ++position) {
        const auto isAtHome = [&](auto& batter) { return batter->preferedPosition == position && !batter->IsInjured() && !rests(*batter); };
        const auto own = std::ranges::find_if(listBatters, [&](auto& batter) { return batter->IsMyFranchisePlayer && isAtHome(batter); });
        const auto best = own != listBatters.end() ? own : std::ranges::find_if(listBatters, isAtHome);
        if (best == listBatters.end()) open.push_back(PositionType(position));
        else (*best)->currentPosition = PositionType(position);
    }
    for (const auto position : open) {
        const auto best = std::ranges::find(listBatters, BaseballBatter::Bench, &BaseballBatter::currentPosition);
        if (best != listBatters.end()) (*best)->currentPosition = position;
    }
    std::ranges::stable_partition(listBatters, [](auto& batter) { return batter->currentPosition != BaseballBatter::Bench; });
}

// The best starters are the rotation, five where that leaves enough for the bullpen. Whoever has rested longest is next: of several, the user's own.
void BaseballTeam::OrganizePitchers() {
    PitcherList starters = listPitchers;
    std::erase_if(starters, [](auto& pitcher) { return !pitcher->IsStarter; });
    std::ranges::stable_sort(starters, {}, [](auto& pitcher) { return std::pair(!pitcher->IsMyFranchisePlayer, pitcher->Era()); });
    const int places = std::clamp(int(listPitchers.size()) - MIN_RELIEVERS_COUNT, MIN_STARTERS_COUNT, IDEAL_STARTERS_COUNT);
    for (int rank = 0; auto& starter : starters) starter->IsSetAsReliever = rank++ >= places;
    SortByValue(listPitchers, [](const BaseballPitcher& pitcher) { return std::tuple(pitcher.IsInRotation(), !pitcher.IsInjured(), pitcher.Energy + 0.5 * pitcher.IsMyFranchisePlayer); });
}

// Who is gone from the nine is followed by the man at home at his place, or by the first substitute. Nine men stand at nine places.
void BaseballTeam::FillLineup(const BatterList& former) {
    const std::size_t places = std::min<std::size_t>(BATTING_LINEUP_COUNT, listBatters.size());
    const auto isSubstitute = [](auto& batter) { return batter->currentPosition == BaseballBatter::Bench && !batter->IsInjured(); };
    for (std::size_t place = 0; place < std::min(places, former.size()); ++place) {
        if (std::ranges::count(listBatters, former[place])) continue;
        const PositionType position = std::exchange(former[place]->currentPosition, BaseballBatter::Bench);
        const auto first = listBatters.begin() + place;
        auto successor = std::find_if(first, listBatters.end(), [&](auto& batter) { return isSubstitute(batter) && batter->preferedPosition == position; });
        if (successor == listBatters.end()) successor = std::find_if(first, listBatters.end(), isSubstitute);
        if (successor != listBatters.end()) std::rotate(first, successor, successor + 1);
    }

    std::array<bool, BaseballBatter::POSITIONS_COUNT + 1> isTaken{};
    BatterList placeless;
    for (std::size_t i = 0; i < listBatters.size(); ++i) {
        PositionType& position = listBatters[i]->currentPosition;
        if (i >= places) position = BaseballBatter::Bench;
        else if (position == BaseballBatter::Bench || std::exchange(isTaken[position], true)) placeless.push_back(listBatters[i]);
    }
    for (auto& batter : placeless) {
        const bool isAtHome = !isTaken[batter->preferedPosition];
        batter->currentPosition = isAtHome ? batter->preferedPosition : PositionType(std::ranges::find(isTaken, false) - isTaken.begin());
        isTaken[batter->currentPosition] = true;
    }
}

void BaseballTeam::SwapBatters(BaseballBatter& one, BaseballBatter& other) {
    const auto find = [&](const BaseballBatter& batter) { return std::ranges::find(listBatters, &batter, &std::shared_ptr<BaseballBatter>::get); };
    const auto first = find(one), second = find(other);
    if (first == listBatters.end() || second == listBatters.end()) return;
    std::iter_swap(first, second);
    const bool isSubstitution = one.currentPosition == BaseballBatter::Bench || other.currentPosition == BaseballBatter::Bench;
    if (isSubstitution) std::swap(one.currentPosition, other.currentPosition);
}

void BaseballTeam::SwapPositions(BaseballBatter& one, BaseballBatter& other) {
    if (one.currentPosition != BaseballBatter::Bench && other.currentPosition != BaseballBatter::Bench) std::swap(one.currentPosition, other.currentPosition);
    else SwapBatters(one, other);
}

// A starter may change places with a reliever, and then works as one; a reliever never starts.
void BaseballTeam::SwapPitchers(const BaseballPitcher& one, const BaseballPitcher& other) {
    const auto find = [&](const BaseballPitcher& pitcher) { return std::ranges::find(listPitchers, &pitcher, &std::shared_ptr<BaseballPitcher>::get); };
    const auto first = find(one), second = find(other);
    if (first == listPitchers.end() || second == listPitchers.end()) return;
    const bool changesRole = one.IsInRotation() != other.IsInRotation();
    if (changesRole && !(one.IsStarter && other.IsStarter)) return;
    if (changesRole) {
        std::swap((*first)->IsSetAsReliever, (*second)->IsSetAsReliever);
        (*first)->IsSetAsCloser = (*second)->IsSetAsCloser = false;
    }
    std::iter_swap(first, second);
}

void BaseballTeam::SetCloser(const BaseballPitcher& closer) {
    const bool isNamed = !closer.IsSetAsCloser && !closer.IsInRotation();
    for (auto& pitcher : listPitchers) pitcher->IsSetAsCloser = isNamed && pitcher.get() == &closer;
}

void BaseballTeam::RotateStarters() {
    const auto bullpen = std::ranges::find_if(listPitchers, std::not_fn(&BaseballPitcher::IsInRotation), [](auto& pitcher) -> auto& { return *pitcher; });
    if (bullpen != listPitchers.begin()) std::rotate(listPitchers.begin(), listPitchers.begin() + 1, bullpen);
    std::stable_sort(bullpen, listPitchers.end(), [](auto& one, auto& other) { return one->Energy > other->Energy; });
}

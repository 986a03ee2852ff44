#pragma once
#include "Saved.h"

#include <algorithm>
#include <functional>
#include <memory>
#include <numeric>
#include <vector>

// How selections for a cup are made, line by line: each takes copies of the best it may. A league knows hardly anybody from elsewhere, so who
// lacks a man invents one like those the league has, and whoever would be much weaker than the strongest finds some like theirs.
template <class Player> struct SelectionsOf {
    using List = std::vector<std::shared_ptr<Player>>;
    struct Line {
        std::function<bool(const Player&)> Has;
        int Count;
    };

    std::function<bool(const Player&, int selection)> IsOwn;
    std::function<std::shared_ptr<Player>(const Player& model, int selection)> Invent;

    // known: the best first.
    std::vector<List> Choose(const List& known, int selections, const std::vector<Line>& lines) const {
        std::vector<List> squads(selections);
        for (auto& line : lines) {
            const auto chosen = ChooseLine(known, selections, line);
            for (int i = 0; i < selections; ++i) squads[i].insert(squads[i].end(), chosen[i].begin(), chosen[i].end());
        }
        return squads;
    }

private:
    static double Strength(const List& players) {
        return std::accumulate(players.begin(), players.end(), 0.0, [](double sum, auto& player) { return sum + player->GetPlayerRating(); }) / double(players.size());
    }

    std::vector<List> ChooseLine(const List& known, int selections, const Line& line) const {
        constexpr int MAX_GAP = 2;
        List all;
        std::ranges::copy_if(known, std::back_inserter(all), [&](auto& player) { return line.Has(*player); });
        std::vector<List> chosen(selections);
        for (int i = 0; i < selections; ++i) {
            for (auto& player : all)
                if (int(chosen[i].size()) < line.Count && IsOwn(*player, i)) chosen[i].push_back(std::make_shared<Player>(DeepCopy(*player)));
            while (int(chosen[i].size()) < line.Count) chosen[i].push_back(Invent(*all[all.size() / 2], i));
        }
        const auto best = *std::ranges::max_element(chosen, {}, Strength);
        for (int i = 0; i < selections; ++i)
            for (int newcomers = 0; newcomers < line.Count && Strength(chosen[i]) < Strength(best) - MAX_GAP; ++newcomers) {
                int weakest = 0;
                const auto gap = [&](int place) { return best[place]->GetPlayerRating() - chosen[i][place]->GetPlayerRating(); };
                for (int place = 1; place < line.Count; ++place)
                    if (gap(place) > gap(weakest)) weakest = place;
                chosen[i][weakest] = Invent(*best[weakest], i);
            }
        return chosen;
    }
};

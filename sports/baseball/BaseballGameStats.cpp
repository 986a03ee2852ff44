/*
 * Turns the record of what one side did at bat into lines for its batters and for the pitchers and
 * fielders against it. The entries are read once, in order, since who is pitching and who holds
 * which place in the batting order follow from those before. The queries then only read the
 * finished lines.
 */
#include "BaseballGameStats.h"
#include "Saved.h"

#include <algorithm>

SAVED(GameHit, hitterId, result, fielderId, IsUnearned)

int PitcherGameStats::GetGameScore() const {
    const double innings = Innings();
    // Six innings with 5 strikeouts, 4 hits, 2 runs and a walk: 50 + 18 + 5 + 4 - 8 - 8 - 1 = 60.
    // Without an out it is 0, however bad the rest.
    return Outs == 0 ? 0 : 50 + Outs + Strikeouts + std::max(0, int(2 * (innings - 4))) - 2 * Hits - 4 * AllRuns() - Walks;
}

// Everything counts for the pitcher who was named last.
BaseballBoxscore::BaseballBoxscore(const GameHits& hits) {
    QString pitcherId;
    // Who batted last in each of the nine places.
    std::array<QString, 9> order;
    std::size_t appearances = 0;
    for (auto& inning : hits)
        for (auto& hit : inning) {
            if (hit.result == GameHit::PITCHING) {
                pitcherId = hit.hitterId;
                // Only the first pitcher named finds the list empty, so he alone is the starter.
                if (Pitchers.empty()) Pitchers[pitcherId].IsStarter = true;
                continue;
            }
            BatterGameStats& batter = Batters[hit.hitterId];
            PitcherGameStats& pitcher = Pitchers[pitcherId];
            if (hit.EndsPlateAppearance()) {
                // Places repeat every nine appearances: the twelfth has index 11 and belongs to
                // place 2, counted from 0. Another name there than last time means a substitution.
                const QString before = std::exchange(order[appearances++ % order.size()], hit.hitterId);
                if (!before.isEmpty() && before != hit.hitterId) {
                    // When B bats for A and later C for B, C gets A's id too, so a chain leads
                    // back to who began.
                    const QString first = Batters[before].ReplacedId;
                    Batters[hit.hitterId].ReplacedId = first.isEmpty() ? before : first;
                }
            }
            pitcher.Outs += hit.isOut();
            // The at-bat and the hit are counted here for all hits; the cases below add only what
            // is special to doubles, triples and home runs.
            if (hit.IsHit()) {
                ++batter.AtBat;
                ++batter.Hits;
                ++pitcher.Hits;
            }
            switch (hit.result) {
            case GameHit::OUT: ++batter.AtBat; break;
            case GameHit::STRIKEOUT:
                ++batter.AtBat;
                ++batter.Strikeouts;
                ++pitcher.Strikeouts;
                break;
            case GameHit::WALK:
                ++batter.Walks;
                ++pitcher.Walks;
                break;
            case GameHit::DOUBLE: ++batter.DoubleHits; break;
            case GameHit::TRIPLE: ++batter.TripleHits; break;
            case GameHit::HOMERUN:
                ++batter.Homeruns;
                ++pitcher.Homeruns;
                break;
            // The entry's batter is here the man who scored. Runs batted in have entries of their
            // own.
            case GameHit::RUN:
                ++batter.Runs;
                ++(hit.IsUnearned ? pitcher.NotEarnedRuns : pitcher.Runs);
                break;
            case GameHit::RBI: ++batter.Rbi; break;
            case GameHit::STEAL: case GameHit::CAUGHT_STEALING:
                ++batter.StealsAttempts;
                batter.Steals += hit.result == GameHit::STEAL;
                if (!hit.fielderId.isEmpty()) {
                    auto& [attempts, made] = StealsAgainst[hit.fielderId];
                    ++attempts;
                    made += hit.result == GameHit::STEAL;
                }
                break;
            // An at-bat without a hit, and charged to the fielder by his id.
            case GameHit::ERROR:
                ++batter.AtBat;
                ++batter.SafeOnErrors;
                ++Errors[hit.fielderId];
                break;
            default: break;
            }
        }
}

BatterGameStats BaseballBoxscore::GetBatter(const QString& playerId) const {
    // Looked up without adding a line: a player who did nothing gets an empty one.
    const auto line = Batters.find(playerId);
    return line == Batters.end() ? BatterGameStats() : line->second;
}

PitcherGameStats BaseballBoxscore::GetPitcher(const QString& playerId) const {
    const auto line = Pitchers.find(playerId);
    return line == Pitchers.end() ? PitcherGameStats() : line->second;
}

int BaseballBoxscore::CountHits() const {
    int hits = 0;
    for (auto& [id, batter] : Batters) hits += batter.Hits;
    return hits;
}

int BaseballBoxscore::CountErrors() const {
    int errors = 0;
    for (auto& [id, count] : Errors) errors += count;
    return errors;
}

QString BaseballBoxscore::GetNotableBatter() const {
    const auto points = [](const auto& line) {
        const BatterGameStats& batter = line.second;
        return batter.TotalBases() + batter.Runs;
    };
    // Total bases plus runs; on equal points the one listed first is taken.
    const auto best = std::ranges::max_element(Batters, {}, points);
    return best == Batters.end() || points(*best) == 0 ? QString() : best->first;
}

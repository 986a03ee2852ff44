/*
 * Turns a match into the stored result of a fixture and answers questions from it. InitFromGame
 * reads both sides of the game in turn, while Copy takes the same figures from another result.
 * GetSum and GetBestPlayer read the stored player lines, so they find nothing until one of those
 * two has filled them.
 */
#include "FootballGameScore.h"
#include "FootballGame.h"
#include "Saved.h"

SAVED(FootballSideFigures, PassingPlays, PassingYards, RushingPlays, RushingYards, OtherPlays)
SAVED(FootballGameScore, FinalHomeTeamScore, FinalVisitorTeamScore, WentToOvertime, HomeFigures, VisitorFigures, HomeTeamStats, VisitorTeamStats)
SAVED(FootballGameDay, listGameScores)

void FootballGameScore::InitFromGame(const FootballGame& game) {
    homeTeamId = game.Home.TeamId;
    visitorTeamId = game.Visitor.TeamId;
    FinalHomeTeamScore = game.Home.Score;
    FinalVisitorTeamScore = game.Visitor.Score;
    WentToOvertime = game.WentToOvertime;
    for (const bool isHome : {true, false}) {
        const auto& side = game.GetSide(isHome);
        (isHome ? HomeFigures : VisitorFigures) = {side.PassingPlays, side.PassingYards, side.RushingPlays, side.RushingYards, side.OtherPlays};
        auto& lines = isHome ? HomeTeamStats : VisitorTeamStats;
        lines.clear();
        // A man with an empty line is left out, so a place in this list says nothing about his
        // place in the squad; PlayerId tells who he is.
        std::ranges::copy_if(side.Squad, std::back_inserter(lines), [](auto& line) { return !line.IsEmpty(); });
    }
}

// Takes over the id too, but leaves homeTeamId and visitorTeamId as they are.
void FootballGameScore::Copy(const FootballGameScore& other) {
    id = other.id;
    FinalHomeTeamScore = other.FinalHomeTeamScore;
    FinalVisitorTeamScore = other.FinalVisitorTeamScore;
    WentToOvertime = other.WentToOvertime;
    HomeFigures = other.HomeFigures;
    VisitorFigures = other.VisitorFigures;
    HomeTeamStats = other.HomeTeamStats;
    VisitorTeamStats = other.VisitorTeamStats;
}

int FootballGameScore::GetSum(bool isHome, int FootballFigures::*figure) const {
    int sum = 0;
    for (auto& line : GetTeamStats(isHome)) sum += line.*figure;
    return sum;
}

// Null when the side has no lines. The pointer leads into the stored list, so it is stale once
// InitFromGame or Copy fills that list again. Of equals, the first counts.
const FootballGameStats* FootballGameScore::GetBestPlayer(bool isHome) const {
    const auto& lines = GetTeamStats(isHome);
    const auto best = std::ranges::max_element(lines, {}, [](auto& line) { return line.PassingYards + line.GainedYards(); });
    return best == lines.end() ? nullptr : &*best;
}

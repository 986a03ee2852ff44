/*
 * Copies the outcome of a match out of the running game: the scores, the overtime flag and both
 * squads' lines, so that a result needs nothing more from the game it came from. Totals of a squad
 * are summed on request.
 */
#include "BasketballGameScore.h"
#include "BasketballGame.h"
#include "Saved.h"

SAVED(BasketballGameScore, FinalHomeTeamScore, FinalVisitorTeamScore, HomeTeamStats, VisitorTeamStats, WentToOvertime)
SAVED(BasketballGameDay, listGameScores)

void BasketballGameScore::InitFromGame(const BasketballGame& game) {
    homeTeamId = game.Home.TeamId;
    visitorTeamId = game.Visitor.TeamId;
    FinalHomeTeamScore = game.Home.Score;
    FinalVisitorTeamScore = game.Visitor.Score;
    WentToOvertime = game.WentToOvertime;
    HomeTeamStats = game.Home.Squad;
    VisitorTeamStats = game.Visitor.Squad;
}

// Takes the id along but not the team ids, so the target keeps its own clubs.
void BasketballGameScore::Copy(const BasketballGameScore& other) {
    id = other.id;
    FinalHomeTeamScore = other.FinalHomeTeamScore;
    FinalVisitorTeamScore = other.FinalVisitorTeamScore;
    WentToOvertime = other.WentToOvertime;
    HomeTeamStats = other.HomeTeamStats;
    VisitorTeamStats = other.VisitorTeamStats;
}

BasketballFigures BasketballGameScore::GetSum(bool isHome) const {
    BasketballFigures sum;
    for (auto& line : GetTeamStats(isHome)) sum += line;
    return sum;
}

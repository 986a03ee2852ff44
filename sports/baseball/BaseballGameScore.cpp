/*
 * Takes a match's result over into the schedule's record, which can be saved and copied, and
 * counts the runs of an inning from its hits.
 */
#include "BaseballGameScore.h"
#include "BaseballGame.h"
#include "Saved.h"

SAVED(BaseballGameScore, homeTeamScore, visitorTeamScore, HomeHitResults, VisitorHitResults, SavedById)
SAVED(BaseballGameDay, listGameScores)

void BaseballGameScore::InitFromGame(const BaseballGame& game) {
    homeTeamId = game.Home.TeamId;
    visitorTeamId = game.Visitor.TeamId;
    homeTeamScore = game.Home.Score;
    visitorTeamScore = game.Visitor.Score;
    HomeHitResults = game.Home.HitResults;
    VisitorHitResults = game.Visitor.HitResults;
    if (const auto* saver = game.FindSaver()) SavedById = saver->Id;
}

// The clubs' ids aren't copied; they stay as they are in this score.
void BaseballGameScore::Copy(const BaseballGameScore& other) {
    id = other.id;
    homeTeamScore = other.homeTeamScore;
    visitorTeamScore = other.visitorTeamScore;
    HomeHitResults = other.HomeHitResults;
    VisitorHitResults = other.VisitorHitResults;
    SavedById = other.SavedById;
}

int BaseballGameScore::GetRunsScoredInInning(const GameHits& hits, int inning) {
    // An inning that wasn't played has no runs. Below 1 the index would fall before the list.
    return inning > int(hits.size()) ? 0 : int(std::ranges::count(hits[inning - 1], GameHit::RUN, &GameHit::result));
}

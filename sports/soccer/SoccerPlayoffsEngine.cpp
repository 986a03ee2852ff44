/*
 * Runs the soccer knockout on lists of club ids in which neighbours are a pair. StartPlayoffs
 * seeds the first list from the standings and at once calls CheckIfPlayoffsDayIsNeeded, which
 * drives the rest: while a pair is undecided it adds a day of matches, otherwise it fills the next
 * round's list, moves the step on and looks again. The state lives in the season: the step, the
 * lists and the clubs' playoff wins, which have to start each round at zero.
 */
#include "SoccerPlayoffsEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "SoccerGameConsts.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

namespace {

int PlayoffsWins(SoccerSeason& season, const QString& teamId) {
    const auto* stats = season.getTeamStatsById(teamId);
    return stats ? stats->PlayoffsWins : 0;
}

// The clubs of a round, as pairs.
std::vector<QString>& ClubsOfStep(SoccerSeason& season, int step) {
    switch (step) {
    case SoccerSeason::Wildcard: return season.ListPlayoffsWildcardTeamIds;
    case SoccerSeason::FirstRound: return season.ListPlayoffsFirstRoundTeamIds;
    case SoccerSeason::SecondRound: return season.ListPlayoffsSecondRoundTeamIds;
    // Steps outside the first three rounds land here too, Finished included.
    default: return season.ListPlayoffsFinaleTeamIds;
    }
}

}

// The table's first meets the last of the sixteen, the second the last but one.
void SoccerPlayoffsEngine::StartPlayoffs(SoccerSeason& season) {
    const auto table = season.GetStandings();
    const int qualified = std::min(int(table.size()), SoccerGameConsts::TEAMS_IN_PLAYOFFS);
    season.ListPlayoffsTeamIds.clear();
    // With 16 qualified, i = 0 pairs places 1 and 16, and i = 7 pairs places 8 and 9. The better
    // club goes first, which makes it the home side. An odd number leaves the middle club out.
    for (int i = 0; i < qualified / 2; ++i) {
        season.ListPlayoffsTeamIds.push_back(table[i]->Id);
        season.ListPlayoffsTeamIds.push_back(table[qualified - 1 - i]->Id);
    }
    season.ListPlayoffsWildcardTeamIds = season.ListPlayoffsTeamIds;
    CheckIfPlayoffsDayIsNeeded(season);
}

// Each morning: a match for every pair that has no winner; with none left to play, the next round.
void SoccerPlayoffsEngine::CheckIfPlayoffsDayIsNeeded(SoccerSeason& season) {
    while (season.CurrentPlayoffsStep >= SoccerSeason::Wildcard && season.CurrentPlayoffsStep <= SoccerSeason::Finale) {
        const auto& clubs = ClubsOfStep(season, season.CurrentPlayoffsStep);
        std::shared_ptr<SoccerGameDay> gameDay;
        // Comparing i + 1 with the size lets an empty list pass without a match; size() - 1 would
        // wrap round.
        for (std::size_t i = 0; i + 1 < clubs.size(); i += 2)
            gameDay = CreatePlayoffsSeriesGameIfNeeded(season, clubs[i], clubs[i + 1], 1, gameDay);
        if (gameDay) return season.AddGameDay(gameDay);

        // Has to run before the step moves, since it reads the round just played. The finale is
        // left out because ClubsOfStep would return its own list as the next one.
        if (season.CurrentPlayoffsStep != SoccerSeason::Finale) AddTeamForNextPlayoffsRound(season);
        season.StartNextPlayoffsStep();
    }
    // Stops here before the knockout has begun, and when the season is already closed.
    if (season.CurrentPlayoffsStep != SoccerSeason::Finished || season.arePlayoffsFinished) return;
    auto& container = DataContainer::Instance();
    season.FinishPlayoffs(container.GetPlayer().get(), season.getTeamById(container.getPlayerTeamId()).get());
}

std::shared_ptr<SoccerGameDay> SoccerPlayoffsEngine::CreatePlayoffsSeriesGameIfNeeded(SoccerSeason& season, const QString& firstTeamId,
                                                                                      const QString& secondTeamId, int winsRequired,
                                                                                      std::shared_ptr<SoccerGameDay> gameDay) {
    // A decided pair hands the day back untouched, so the day stays null when no pair needs a
    // match.
    if (std::max(PlayoffsWins(season, firstTeamId), PlayoffsWins(season, secondTeamId)) >= winsRequired) return gameDay;
    if (!gameDay) gameDay = std::make_shared<SoccerGameDay>();
    const auto game = std::make_shared<SoccerGameScore>();
    game->homeTeamId = firstTeamId;
    game->visitorTeamId = secondTeamId;
    gameDay->AddGameScore(game);
    return gameDay;
}

// Winners go on; whom they meet, and where, is drawn.
void SoccerPlayoffsEngine::AddTeamForNextPlayoffsRound(SoccerSeason& season) {
    const auto& played = ClubsOfStep(season, season.CurrentPlayoffsStep);
    auto& next = ClubsOfStep(season, season.CurrentPlayoffsStep + 1);
    next = played;
    // One club of each pair has a win and the other has none, so sorting by wins puts the winners
    // in the first half: 16 clubs leave 8.
    std::ranges::stable_sort(next, std::greater(), [&](const QString& teamId) { return PlayoffsWins(season, teamId); });
    next.resize(played.size() / 2);
    ListExtensions::Shuffle(next);
    // Comes after the sort, which needs the old wins. Wins carried over would make the new pairs
    // look decided before they play.
    for (auto& teamId : played)
        if (auto* stats = season.getTeamStatsById(teamId)) stats->ReinitPlayoffsStats();
}

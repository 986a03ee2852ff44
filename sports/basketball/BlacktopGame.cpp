/*
 * Sets up a street match between the coach's team and a made-up opponent, then plays it one action
 * at a time. Both steps roll with the match's own seed, under a guard that must stand before Seed
 * is called.
 */
#include "BlacktopGame.h"
#include "BasketGameConsts.h"
#include "BasketballSeason.h"
#include "BlacktopTeams.h"
#include "Clock.h"
#include "RandomExtension.h"

using BasketGameConsts::STARTERS_COUNT;

BlacktopGame::BlacktopGame(const BasketballSeason& season, const std::shared_ptr<BasketballTeam>& coachTeam, const BlacktopTeam& opponent)
    : seed(Clock::NowMs()) {
    const RandomExtension::Undisturbed dice;
    RandomExtension::Seed(seed);
    BasketGameConfig config(*season.SeasonConfig, coachTeam->Id);
    config.IsStreetGame = true;
    game = {coachTeam, BlacktopTeams::CreateBlacktopTeam(season, *coachTeam, opponent), config};
}

bool BlacktopGame::CanBePlayed(const BasketballSeason& season, const BasketballTeam& coachTeam, const BlacktopTeam& opponent) {
    return coachTeam.GetStarters().size() == STARTERS_COUNT && BlacktopTeams::ListCandidates(season, coachTeam, opponent).size() >= STARTERS_COUNT;
}

void BlacktopGame::PlayNextAction() {
    const RandomExtension::Undisturbed dice;
    // Each action needs a new seed, or it would start from the same dice as the last.
    RandomExtension::Seed(++seed);
    game.PlayNextAction();
}

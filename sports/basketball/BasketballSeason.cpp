/*
 * Plays a match through to its end and copies the result into the score, and trains skills,
 * keeping the defence course apart from step-by-step training.
 */
#include "BasketballSeason.h"
#include "BasketballGame.h"
#include "BasketballTables.h"
#include "DataContainer.h"
#include "Saved.h"

SAVED(BasketballSeason, ListTeams, ListTeamsStats, freeAgentsTeam, ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds,
      ListPlayoffsSecondRoundTeamIds, CurrentPlayoffsStep, IsAcceptingTradeNotifications, MvpPlayerId)

void BasketballSeason::PlayGame(GameScore& gameScore) {
    BasketballGame game(GetTeamById(gameScore.homeTeamId), GetTeamById(gameScore.visitorTeamId), {*SeasonConfig, DataContainer::Instance().getPlayerTeamId()});
    while (!game.IsFinished) game.PlayNextAction();
    // Filled in after the last action, so the score never holds half a match from here.
    dynamic_cast<BasketballGameScore&>(gameScore).InitFromGame(game);
}

// The defence course isn't learnt step by step.
void BasketballSeason::TrainSkill(SportsPlayer& sportsPlayer, SportsTeam& team, int skill) {
    if (skill != BasketballTables::DefenseCourse) return TrainPlayer(GetListTeams(), sportsPlayer, team, BasketballTables::TrainingOf(skill));
    auto& player = dynamic_cast<BasketballPlayer&>(sportsPlayer);
    const int price = player.GetDefenseTrainingPrice();
    // Checked before anything is paid, so a second course or too few points leaves player and club
    // as they were. With exactly the price in hand the course can still be bought.
    if (player.HasTrainedDefense || team.TrainingPoints < price) return;
    team.AddTrainingPoints(-price);
    player.TrainDefense(false);
}

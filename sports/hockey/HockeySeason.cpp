/*
 * Plays hockey matches, trains players and counts overtime losses for the league table. A match
 * runs in a game object that lives only for the call; its outcome survives by being copied into
 * the caller's score. Training and table updates hand the common part to the base season and add
 * what hockey does differently.
 */
#include "HockeySeason.h"
#include "DataContainer.h"
#include "HockeyGame.h"
#include "Saved.h"

SAVED(HockeySeason, ListTeams, ListTeamsStats, freeAgentsTeam, ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds,
      ListPlayoffsSecondRoundTeamIds, CurrentPlayoffsStep, IsAcceptingTradeNotifications, MvpPlayerId)

void HockeySeason::PlayGame(GameScore& gameScore) {
    const auto home = GetTeamById(gameScore.homeTeamId), visitor = GetTeamById(gameScore.visitorTeamId);
    const QString userTeamId = DataContainer::Instance().getPlayerTeamId();
    // Positions are arranged before the game object is built from the two clubs, and only for
    // clubs the computer manages.
    for (auto& team : {home, visitor})
        if (IsManagedByComputer(team->Id, userTeamId)) team->OrganizePositions();
    HockeyGame game(home, visitor);
    game.GameConfig = HockeyGameConfig(*SeasonConfig, userTeamId);
    while (!game.IsFinished) game.PlayNextAction();
    dynamic_cast<HockeyGameScore&>(gameScore).InitFromGame(game);
}

// The fifth is the defence course, which isn't learnt step by step.
void HockeySeason::TrainSkill(SportsPlayer& player, SportsTeam& team, int skill) {
    constexpr SportsPlayer::SportsTrainingType STEPS[] = {SportsPlayer::Stat1, SportsPlayer::Stat2, SportsPlayer::Stat3, SportsPlayer::Stat4};
    if (skill < int(std::size(STEPS))) return TrainPlayer(GetListTeams(), player, team, STEPS[skill]);
    auto& skater = dynamic_cast<HockeyPlayer&>(player);
    const int price = skater.GetDefenseTrainingPrice();
    // The price is checked before anything is deducted: with 5 points and a price of 6, neither
    // player nor club changes.
    if (skater.IsGoalie() || skater.HasTrainedDefense || team.TrainingPoints < price) return;
    team.TrainingPoints -= price;
    skater.TrainDefense(false);
}

void HockeySeason::UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& stats) {
    const bool hasLostInOvertime = dynamic_cast<const HockeyGameScore&>(game).WentToOvertime && game.GetLoserTeamId() == team.Id;
    // An overtime loss is also an ordinary loss, which is why the standings subtract OvertimeLoses
    // from Loses. Playoff matches don't add to it.
    if (hasLostInOvertime && !IsInPlayoffs()) ++dynamic_cast<HockeyTeamStats&>(stats).OvertimeLoses;
    Season::UpdateTeamStatsAfterGame(game, team, stats);
}

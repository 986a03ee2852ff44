/*
 * Carries a played game over to both clubs and the season. UpdateTeamsFromGame leads through it:
 * first the Elo, then points, training and table for each club in turn, then the supporters, and
 * at last the best player of the cup, who depends on the wins just counted. The step for a single
 * club runs twice with the roles swapped and treats the user's club differently from those run by
 * the computer.
 */
#include "DataContainer.h"
#include "EpicEngine.h"
#include "FrontOfficeEngine.h"
#include "IAnalyticsSender.h"
#include "INeverendingEngine.h"
#include "LeagueServices.h"
#include "MinorTeam.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"

namespace {

// How much a match moves the Elo; strong clubs move less.
int EloStep(int homeElo) { return homeElo <= 2100 ? 32 : homeElo < 2400 ? 24 : 16; }

// The draw is tested first, so the winner is asked for only where there is one.
bool HasWon(const GameScore& game, const SportsTeam& team) { return !game.IsDraw() && game.GetWinnerTeamId() == team.Id; }

}

void Season::UpdateTeamsFromGame(const GameScore& game, const LeagueServices& services) {
    const auto home = GetTeamById(game.homeTeamId), visitor = GetTeamById(game.visitorTeamId);
    // If one of the clubs is unknown, the game changes nothing for the other either.
    if (!home || !visitor) return;
    // A draw goes in as an empty id, which leaves both ratings alone.
    UpdateEloFromGame(*home, *visitor, game.IsDraw() ? QString() : game.GetWinnerTeamId());
    UpdateTeamFromGame(game, *home, *visitor, services);
    UpdateTeamFromGame(game, *visitor, *home, services);
    if (!game.IsDraw()) UpdatePopularity(game, HasWon(game, *home) ? *home : *visitor, HasWon(game, *home) ? *visitor : *home);
    // Has to come after both updates above, since OnFinalPlayed compares the playoff wins they
    // count.
    if (IsInPlayoffs() && !ListPlayoffsFinaleTeamIds.empty()) OnFinalPlayed(game);
}

// What one gains the other loses, with the step taken from the home team's Elo. At 2000 against
// 2400 the home team is expected to get 1 / 11, about 0.09: a win brings it floor(32 * 0.91) = 29,
// a defeat floor(-2.9) = -3.
void Season::UpdateEloFromGame(SportsTeam& homeTeam, SportsTeam& visitorTeam, const QString& winnerTeamId) {
    if (winnerTeamId.isEmpty()) return;
    const float distance = float(visitorTeam.Elo - homeTeam.Elo) / 400.0f;
    const double expected = 1 / (std::pow(10.0, distance) + 1);
    const double delta = std::floor(EloStep(homeTeam.Elo) * ((winnerTeamId == homeTeam.Id ? 1 : 0) - expected));
    homeTeam.addElo(delta);
    visitorTeam.addElo(-delta);
}

void Season::UpdateTeamFromGame(const GameScore& game, SportsTeam& team, SportsTeam& opponent, const LeagueServices& services) {
    const bool isHome = team.Id == game.homeTeamId, isPlayerTeam = team.Id == services.PlayerTeamId, hasWon = HasWon(game, team);
    team.AddPointsScored(game.GetTeamScore(isHome));
    team.AddPointsAllowed(game.GetTeamScore(!isHome));
    // The user's line-up is left as he set it, except in the franchise player mode.
    if (!isPlayerTeam || SeasonConfig->IsMyFranchisePlayerMode) team.OrganizePositions();

    auto& container = DataContainer::Instance();
    if (isPlayerTeam) {
        // The minor team has a game only outside the preseason, and in the playoffs only if the
        // rules let reserves play.
        const auto minorTeam = IsPreseason || (IsInPlayoffs() && !Rules().DoReservesPlayInPlayoffs) ? nullptr : container.GetMinorTeam();
        if (minorTeam) {
            const bool hasMinorTeamWon = minorTeam->HandleMinorTeam(team, hasWon, services.Postman);
            const int points = hasMinorTeamWon ? minorTeam->GeneratePoints(container.GetIdleGeneratorsData()) : 0;
            if (points >= 1) {
                team.AddTrainingPoints(points);
                services.Analytics.OnTrainingPointsEarned(points, "minor");
            }
            container.SaveMinorTeam();
        }
        if (!IsPreseason) {
            // A draw against the rival is passed on as if he hadn't been met, since it has no
            // winner.
            team.HasPlayedAgainstRival(opponent.Id == team.RivalTeamId && !game.IsDraw(), hasWon);
            OnUserPlayed(team, hasWon, services);
        }
        if (AreSkillsEnabled() && (!IsPreseason || Rules().DoesPreseasonTeachSkills)) EarnSkillPoints(game, team, hasWon);
    } else if (Rules().DoWinnersTrain) DoAiTraining(team, hasWon);

    if (auto* stats = GetTeamStatsById(team.Id)) UpdateTeamStatsAfterGame(game, team, *stats);
}

// What the user's match means beside the table.
void Season::OnUserPlayed(SportsTeam& team, bool hasWon, const LeagueServices& services) {
    // This bonus is for playing and doesn't ask for the result.
    if (team.CoachingStyle == SportsTeam::COACHING_TEAM_BUILDING) team.ApplyMoraleBonus(Rules().TeamBuildingMorale);
    const auto player = DataContainer::Instance().GetPlayer();
    if (player && HasRivalries())
        services.Neverending.OnGamePlayed(*player, team, GetTeamById(team.RivalTeamId).get(), hasWon, IsInPlayoffs(), services.Postman);
    if (Rules().HasFrontOffice) FrontOfficeEngine::GetInstance().OnGameEnd(hasWon);
}

void Season::EarnSkillPoints(const GameScore& game, SportsTeam& team, bool hasWon) const {
    // The franchise mode is asked first, so its 0.9 holds even if the college mode is on too.
    const float share = SeasonConfig->IsMyFranchisePlayerMode ? 0.9f : IsCollegeMode() ? 0.75f : 1;
    EpicEngine::GetInstance().OnGameEnd(hasWon, game.GetWinnerScore(), game.GetLoserScore(), team, IsInPlayoffs(), share);
}

// Supporters change clubs: a twentieth of the loser's goes to the winner, and more of a rival's.
void Season::UpdatePopularity(const GameScore&, SportsTeam& winner, SportsTeam& loser) {
    // It is enough that one of the two names the other as its rival.
    const bool areRivals = winner.RivalTeamId == loser.Id || loser.RivalTeamId == winner.Id;
    const int change = CountMovingFans(loser.Popularity() / 20.0, areRivals);
    // The winner gains at least 1 even if the change is 0, while the loser gives up only the
    // change, so together they may end up with more.
    winner.AddPopularity(std::max(1, change));
    loser.AddPopularity(-change);
}

void Season::UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& stats) {
    const bool hasWon = HasWon(game, team);
    // A draw adds neither a win nor a defeat, so a series stands as before. Playoff wins have
    // their own count because they decide the series and are reset after a round.
    if (!game.IsDraw()) {
        if (IsInPlayoffs()) ++(hasWon ? stats.PlayoffsWins : stats.PlayoffsLoses);
        else ++(hasWon ? stats.Wins : stats.Loses);
    }
    // The draw is passed separately, as hasWon is false for both clubs then.
    team.UpdateStreak(hasWon, IsInPlayoffs(), game.IsDraw());
    stats.Streak = team.Streak;
}

// Clubs run by the computer put what a win earns into their best player, as long as he can learn.
void Season::DoAiTraining(SportsTeam& team, bool hasWon) {
    if (!hasWon) return;
    team.AddTrainingPoints(RandomExtension::NextInt(15, Rules().MostPointsOfWin));
    SportsPlayer* best = nullptr;
    int bestRating = 0;
    // Has to stay in scope as long as best, which is a plain pointer taken from this list.
    const auto players = team.GetListAllPlayers();
    for (auto& player : players) {
        if (!player->CanTrainForClub()) continue;
        const int rating = player->GetPlayerRatingForTrade();
        // Without a best yet, the first who can learn is taken whatever his rating; of equals the
        // earlier one stays.
        if (!best || rating > bestRating) best = player.get(), bestRating = rating;
    }
    // One training a win at most. If the points don't suffice, they stay with the club for a later
    // win.
    if (best && team.TrainingPoints >= best->GetNextTrainingLevelPrice()) Season::TrainPlayer(*best, team);
}

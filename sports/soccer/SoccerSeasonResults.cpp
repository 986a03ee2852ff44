/*
 * Plays a soccer match to its end and carries the result into the season.
 * GenerateScoreForGameScore simulates the game, fills the score and hands both to
 * UpdateTeamsFromGame, which settles Elo and then updates the two clubs one after the other:
 * points, training, popularity, win counts and streak. In the cup final it also names the MVP.
 * Separate helpers copy a score into today's stored match and turn a club's season into a single
 * number.
 */
#include "DataContainer.h"
#include "IAnalyticsSender.h"
#include "IPostmanEngine.h"
#include "RandomExtension.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerMinorTeam.h"
#include "SoccerSeason.h"

namespace {

// How much a match moves the Elo; strong clubs move less.
int EloStep(int homeElo) { return homeElo <= 2100 ? 32 : homeElo < 2400 ? 24 : 16; }

// Beating a popular club wins supporters, losing costs some; a rival counts for more.
int PopularityChange(double share, bool isRival) { return std::max(1, int(share * (isRival ? 1.2 : 1.0))); }

}

// If either club is unknown, the method returns with gameScore untouched and nothing else changed.
void SoccerSeason::GenerateScoreForGameScore(SoccerGameScore& gameScore, const QString& playerTeamId, IAnalyticsSender& analyticsSender,
                                             IPostmanEngine& postmanEngine) {
    const auto home = getTeamById(gameScore.homeTeamId), visitor = getTeamById(gameScore.visitorTeamId);
    if (!home || !visitor) return;
    home->OrganizePositions();
    visitor->OrganizePositions();

    SoccerGame game(home, visitor);
    game.GameConfig = SoccerGameConfig(*SeasonConfig, playerTeamId, IsInPlayoffs());
    while (!game.IsFinished()) game.PlayNextAction();
    // Has to come before the update, which picks the cup MVP from this score.
    gameScore.InitFromGame(game);
    UpdateTeamsFromGame(game, gameScore, playerTeamId, postmanEngine, analyticsSender);
}

void SoccerSeason::UpdateTeamsFromGame(SoccerGame& game, const SoccerGameScore& gameScore, const QString& playerTeamId,
                                       IPostmanEngine& postmanEngine, IAnalyticsSender& analyticsSender) {
    const auto winner = game.WinnerTeam();
    // A draw is passed on as an empty id, which leaves both Elo values as they are.
    UpdateEloFromGame(*game.HomeTeam, *game.VisitorTeam, winner ? winner->Id : QString());
    UpdateTeamFromGame(game, playerTeamId, *game.HomeTeam, postmanEngine, analyticsSender);
    UpdateTeamFromGame(game, playerTeamId, *game.VisitorTeam, postmanEngine, analyticsSender);

    // The finalist list is filled only once the playoffs have got that far, so it tells the final
    // from earlier rounds.
    const bool isFinal = IsInPlayoffs() && !ListPlayoffsFinaleTeamIds.empty();
    const auto* best = isFinal && winner ? gameScore.GetBestAttacker() : nullptr;
    // The best attacker is looked up in the winner's squad; if he isn't found there, nobody gets
    // the title from this match.
    const auto player = best ? winner->GetSoccerPlayerById(best->PlayerId) : nullptr;
    if (!player) return;
    player->AddTitle(SoccerPlayer::TITLE_CUP_MVP);
    CupMvpPlayerId = player->Id;
}

void SoccerSeason::UpdateEloFromGame(SoccerTeam& homeTeam, SoccerTeam& visitorTeam, const QString& winnerTeamId) {
    if (winnerTeamId.isEmpty()) return;
    const float distance = float(visitorTeam.Elo - homeTeam.Elo) / 400.0f;
    const double expected = 1 / (std::pow(10.0, distance) + 1);
    // Home 2000 against visitor 2400 gives a distance of 1 and an expected score of 1/11, about
    // 0.09. A home win moves floor(32 * 0.91) = 29 points, a home loss floor(-2.9) = -3. Both
    // clubs use the home club's step, so one gets exactly what the other gives.
    const double delta = std::floor(EloStep(homeTeam.Elo) * ((winnerTeamId == homeTeam.Id ? 1 : 0) - expected));
    homeTeam.addElo(delta);
    visitorTeam.addElo(-delta);
}

void SoccerSeason::UpdateTeamFromGame(SoccerGame& game, const QString& playerTeamId, SoccerTeam& team, IPostmanEngine& postmanEngine,
                                      IAnalyticsSender& analyticsSender) {
    const bool isHome = team.Id == game.HomeTeam->Id, isPlayerTeam = team.Id == playerTeamId;
    const SoccerTeam& opponent = isHome ? *game.VisitorTeam : *game.HomeTeam;
    const bool hasWon = game.WinnerTeam() && game.WinnerTeam()->Id == team.Id;
    team.AddPointsScored(game.GetScoreByTeamId(team.Id));
    team.AddPointsAllowed(game.GetScoreByTeamId(opponent.Id));
    // Computer clubs get a fresh lineup after the match. The user's club isn't touched, and in
    // franchise player mode no club is rearranged here.
    if (!isPlayerTeam && !SeasonConfig->IsMyFranchisePlayerMode) team.OrganizePositions();

    auto& container = DataContainer::Instance();
    if (isPlayerTeam) {
        // The minor team only plays alongside regular season matches.
        const auto minorTeam = IsPreseason || IsInPlayoffs() ? nullptr : container.GetMinorTeam();
        if (minorTeam) {
            const bool hasMinorTeamWon = minorTeam->HandleMinorTeam(team, hasWon, postmanEngine);
            const int points = hasMinorTeamWon ? minorTeam->GeneratePoints(container.GetIdleGeneratorsData()) : 0;
            if (points >= 1) {
                team.AddTrainingPoints(points);
                analyticsSender.OnTrainingPointsEarned(points, "minor");
            }
            // Saved after a defeat too, since HandleMinorTeam has run either way.
            container.SaveMinorTeam();
        }
        team.HasPlayedAgainstRival(opponent.Id == team.RivalTeamId, hasWon);
    } else DoAiTraining(team, hasWon);

    if (auto* stats = getTeamStatsById(team.Id)) UpdateTeamStatsAfterGame(game, team, *stats);
}

void SoccerSeason::UpdateTeamStatsAfterGame(const SoccerGame& game, SoccerTeam& team, SoccerTeamStats& stats) {
    const bool isHome = team.Id == game.HomeTeam->Id;
    const SoccerTeam& opponent = isHome ? *game.VisitorTeam : *game.HomeTeam;
    const bool isRival = opponent.Id == team.RivalTeamId;
    // Playoff goals stay out of the season's goal counts, just as playoff wins and losses have
    // counters of their own.
    if (!IsInPlayoffs()) {
        stats.GoalsScored += game.GetScoreByTeamId(team.Id);
        stats.GoalsTaken += game.GetScoreByTeamId(opponent.Id);
    }

    const auto winner = game.WinnerTeam();
    const bool hasWon = winner && winner->Id == team.Id;
    if (!winner) ++stats.Ties;
    else if (hasWon) {
        // Gains depend on the opponent's popularity: beating a club at 100 brings 5, or 6 if it is
        // the rival. At 10 the share of 0.5 would be cut to 0, so it is raised to 1.
        team.AddPopularity(PopularityChange(opponent.Popularity() / 20.0, isRival));
        ++(IsInPlayoffs() ? stats.PlayoffsWins : stats.Wins);
    } else {
        // Losses depend on the club's own popularity: at 44 it loses 2, and against a rival 2.4,
        // cut to 2 again.
        team.AddPopularity(-PopularityChange(team.Popularity() / 22.0, isRival));
        ++(IsInPlayoffs() ? stats.PlayoffsLoses : stats.Loses);
    }
    team.UpdateStreak(hasWon, IsInPlayoffs(), !winner);
    stats.Streak = team.Streak;
}

// Clubs run by the computer put what a win earns into their best player, as long as he can learn.
void SoccerSeason::DoAiTraining(SoccerTeam& team, bool hasWon) {
    if (!hasWon) return;
    // Points are added even if nobody can be trained; what isn't spent adds up over later wins
    // until the next level is affordable.
    team.AddTrainingPoints(RandomExtension::NextInt(15, 22));
    SoccerPlayer* best = nullptr;
    int bestRating = 0;
    for (auto& player : team.ListPlayers) {
        if (!player->CanBeTrained(SoccerPlayer::TrainShooting)) continue;
        const int rating = player->GetPlayerRating();
        // The strict comparison keeps the first of several players with equal rating.
        if (!best || rating > bestRating) best = player.get(), bestRating = rating;
    }
    if (best && team.TrainingPoints >= best->GetNextTrainingLevelPrice()) Season::TrainPlayer(*best, team);
}

void SoccerSeason::UpdateGameScoreForTeamAndDay(const SoccerGameScore& gameScore) {
    const auto stored = GetGameScoreForTeamAndDay(gameScore);
    if (!stored) return;
    stored->Copy(gameScore);
    // Marks the day as changed, but only when the match was found among today's.
    changedGamedays.insert(CurrentGameDay()->id);
}

std::shared_ptr<SoccerGameScore> SoccerSeason::GetGameScoreForTeamAndDay(const SoccerGameScore& gameScore) {
    const auto stored = GetTodayTeamGameScore(gameScore.homeTeamId);
    // Both ids are compared because the lookup by club alone could return a match between other
    // sides than the ones asked for.
    return stored && stored->homeTeamId == gameScore.homeTeamId && stored->visitorTeamId == gameScore.visitorTeamId ? stored : nullptr;
}

// The bonuses stack: a champion with 60 points that was in the playoffs and the final scores 420 +
// 50 + 75 + 100 = 645. A club without stats starts from 0.
int SoccerSeason::GetSeasonScore(const QString& teamId) const {
    const auto stats = std::ranges::find(ListTeamsStats, teamId, &SoccerTeamStats::TeamId);
    int score = stats == ListTeamsStats.end() ? 0 : 7 * stats->GetSeasonPoints();
    if (std::ranges::count(ListPlayoffsTeamIds, teamId)) score += 50;
    if (std::ranges::count(ListPlayoffsFinaleTeamIds, teamId)) score += 75;
    if (teamId == PlayoffsChampionTeamId) score += 100;
    return score;
}

#include "SoccerGameScreen.h"
#include "SoccerGame.h"
#include "SoccerTeam.h"

#include <ranges>

// Where everybody and the ball are shown. Places are seen by the home side: how far from its goal, how far from the top.

namespace {

using Player = SoccerPlayer;

constexpr int ACTIONS_OF_A_BAR = 3;

QPointF PlaceOf(int line, int wing, bool isHome) {
    constexpr double LINES[] = {0.05, 0.22, 0.42, 0.66, 0.86};
    QPointF place(LINES[std::clamp(line, 0, 4)], (std::clamp(wing, 0, 4) + 0.5) / 5);
    if (line == Player::ReadyToShoot) place.setY((place.y() + 1) / 3);      // from the wings towards the goal
    return isHome ? place : QPointF(1, 1) - place;
}

// Both sides move with the ball and close up around it, and nobody stands quite in line.
QPointF StandingOf(const Player& player, bool isHome, QPointF ball) {
    const QPointF place = PlaceOf(player.CurrentLineupPosition, player.CurrentLineupWing, isHome);
    if (player.CurrentLineupPosition == Player::Goalkeeper) return {place.x(), place.y() + 0.1 * (ball.y() - place.y())};
    const double outOfLine = 0.014 * (player.JerseyNumber * 7 % 5 - 2);
    return {place.x() + 0.16 * (ball.x() - 0.5) + outOfLine, place.y() + 0.14 * (ball.y() - place.y()) + outOfLine};
}

}

// Who has beaten his man keeps the ball, even where others stand nearer.
const SoccerPlayer* SoccerGameScreen::GetBallOwner() const {
    if (const auto dribbling = currentGame->GetTeamWithBall().GetPlayerById(currentGame->movingPlayerId)) return dribbling.get();
    const int line = std::min<int>(currentGame->CurrentBallPositionY, Player::Attack), wing = currentGame->CurrentBallPositionX;
    const auto playing = currentGame->GetTeamWithBall().GetListPlayingPlayers();
    const auto distance = [&](auto& player) { return 10 * std::abs(player->CurrentLineupPosition - line) + std::abs(player->CurrentLineupWing - wing); };
    const auto nearest = std::ranges::min_element(playing, {}, distance);
    return nearest == playing.end() ? nullptr : nearest->get();
}

// What has just happened is what is shown, though the match's ball is elsewhere already: in the net, in the keeper's hands.
// Who is through on goal runs there with the ball, who dribbles is on his way, and who shoots is still where he shot.
void SoccerGameScreen::UpdatePitchUi() {
    const SoccerGame& game = *currentGame;
    const bool isGoal = !game.LastLoopGoalPlayerId.isEmpty(), isSave = !game.LastLoopStopPlayerId.isEmpty(), isShot = isGoal || isSave;
    isHomeAction = game.IsBallAtHomeTeam != isGoal;         // after a goal the others have the ball
    ballLine = isGoal ? Player::ReadyToShoot : isSave ? Player::Goalkeeper : game.CurrentBallPositionY;
    const QPointF spot = isGoal ? QPointF(isHomeAction, 0.5) : PlaceOf(ballLine, game.CurrentBallPositionX, isHomeAction);

    const auto* owner = GetBallOwner();
    const QString ownerId = isGoal ? game.LastLoopGoalPlayerId : isSave ? game.LastLoopStopPlayerId : owner ? owner->Id : QString();
    const bool isChance = !isShot && ballLine == Player::ReadyToShoot, isDribbling = !isShot && ownerId == game.movingPlayerId;
    isBallPlayed = isShot || (!playedBy.isEmpty() && playedBy != ownerId);

    ball = spot, ballFrom = ballBefore;
    std::vector<PitchCellRow> cells;
    for (const bool isHome : {true, false}) {
        const auto& lines = game.GetTeamStats(isHome);
        for (auto& player : (isHome ? game.HomeTeam : game.VisitorTeam)->GetListPlayingPlayers()) {
            const bool hasBall = player->Id == ownerId, hasPlayedBall = isBallPlayed && player->Id == playedBy;
            QPointF place = StandingOf(*player, isHome, spot);
            if (isShot && hasPlayedBall) place = ballBefore;
            else if (hasBall && isChance) place = spot;
            else if (hasBall && isDribbling) place = (place + spot) / 2;
            if (hasBall && !isGoal) ball = place;
            if (hasPlayedBall) ballFrom = place;
            const auto line = lines.find(player->Id);
            cells.push_back({player->Name, player->JerseyNumber, place.x(), place.y(), isHome, hasBall, hasPlayedBall,
                             line != lines.end() && line->second.HasRedCard(), hasBall && isShot});
        }
    }
    pitch.Set(std::move(cells));
}

// How near the other goal the ball was, three actions a bar. Overtime pushes the first minutes out.
void SoccerGameScreen::UpdatePressure() {
    constexpr double DANGER[] = {0, 0.1, 0.35, 0.75, 1};
    const SoccerGame& game = *currentGame;
    const int done = game.ActionsPlayed - 1, bar = done / ACTIONS_OF_A_BAR;
    if (bar >= PRESSURE_BARS && done % ACTIONS_OF_A_BAR == 0) pressure.append(0), pressure.removeFirst();
    const bool isShot = !game.LastLoopGoalPlayerId.isEmpty() || !game.LastLoopStopPlayerId.isEmpty();
    const bool isHome = game.IsBallAtHomeTeam != isShot;
    double& now = pressure[std::min(bar, PRESSURE_BARS - 1)];
    now = std::clamp(now + (isHome ? 0.5 : -0.5) * DANGER[isShot ? 4 : game.CurrentBallPositionY], -1.0, 1.0);
}

/*
 * Steps through a match between two generated clubs and shows who stands where and who has the
 * ball. OnNavigateTo has to come first, since the other methods dereference the game it makes.
 * Each action changes the game alone, and UpdateUi then builds the whole grid and the text from it
 * again.
 */
#include "SoccerScreen.h"
#include "Logger.h"
#include "SoccerGame.h"
#include "SoccerSeasonConfig.h"
#include "SoccerTeam.h"

namespace {

std::shared_ptr<SoccerTeam> MakeTeam(const QString& city) {
    SoccerSeasonConfig config;
    config.IsUsingRandomRosters = true;
    const auto team = std::make_shared<SoccerTeam>(city, "Testers", "#000000");
    team->GenerateTeam({}, config);
    return team;
}

}

void SoccerScreen::OnNavigateTo(INavigationArgs, bool fromBack) {
    // Coming back from another screen keeps the match that is under way.
    if (fromBack) return;
    currentGame = std::make_shared<SoccerGame>(MakeTeam("Northtest"), MakeTeam("Southtest"));
    UpdateUi();
}

void SoccerScreen::PlayNextAction() {
    // Once the match is over a press neither logs nor redraws.
    if (currentGame->IsFinished()) return;
    Logger::Log(currentGame->GetTeamWithBall().City + " has the ball");
    currentGame->PlayNextAction();
    Logger::Log(currentGame->GetTeamWithBall().City + " has the ball after the action");
    UpdateUi();
}

// Both clubs' lines as they stand against each other, the home keeper at the top.
void SoccerScreen::UpdateUi() {
    struct Line { bool isHome; SoccerPlayer::PositionType position; };
    // The order of the lines is the order of the cells: the home keeper's line comes first, and
    // each defence is next to the attack it faces.
    constexpr Line LINES[] = {{true, SoccerPlayer::Goalkeeper}, {true, SoccerPlayer::Defense}, {false, SoccerPlayer::Attack}, {true, SoccerPlayer::Middle},
                              {false, SoccerPlayer::Middle}, {true, SoccerPlayer::Attack}, {false, SoccerPlayer::Defense}, {false, SoccerPlayer::Goalkeeper}};
    // Indexed by the ball's X, so the names must follow the order of the wing positions.
    constexpr const char* WINGS[] = {"Left", "CenterLeft", "PureCenter", "CenterRight", "Right"};
    const auto& game = *currentGame;
    const auto ballLine = std::min(game.CurrentBallPositionY, SoccerPlayer::Attack);     // about to shoot: still with the attackers
    std::vector<PitchCell> next;
    for (const auto& line : LINES)
        for (int x = SoccerPlayer::Left; x <= SoccerPlayer::Right; ++x) {
            // An empty place still gets a cell, without a name, so that the later ones do not move
            // up.
            const auto* player = (line.isHome ? game.HomeTeam : game.VisitorTeam)->GetPlayerAtCoords(SoccerPlayer::WingPosition(x), line.position);
            // All three must agree, because both clubs have a cell for the same wing and position.
            const bool hasBall = line.isHome == game.IsBallAtHomeTeam && x == game.CurrentBallPositionX && line.position == ballLine;
            next.push_back({player ? player->Name : QString(), line.isHome, hasBall});
        }
    cells.Set(std::move(next));
    // The scores fill the two lowest markers first. The last call fills the other three in one
    // pass, so a percent sign in a city's name is not taken for a marker.
    debugText = QString("Score is %1-%2\nBall owner is %3\nCurrent position is X %4 and Y %5")
                    .arg(game.HomeScore).arg(game.VisitorScore).arg(game.GetTeamWithBall().City, WINGS[game.CurrentBallPositionX],
                         game.CurrentBallPositionY == SoccerPlayer::ReadyToShoot ? "ReadyToShoot" : SoccerPlayer::PositionName(game.CurrentBallPositionY));
    emit Changed();
}

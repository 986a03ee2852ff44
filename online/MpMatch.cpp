/*
 * Reads a club from JSON, refuses one that breaks the limits, and plays a match against it.
 * ReadClub gives the opponent, Prepare sets up the game with the rules, and Play runs it to its
 * end and returns the score. The two IsSound checks stand between the parsed text and the rest of
 * the game.
 */
#include "MpMatch.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"

#include <QRegularExpression>
#include <QSet>
#include <QUuid>

namespace {

constexpr int ELEVEN = 11, MOST_PLAYERS = 60, LONGEST_NAME = 60;

bool IsWithin(int value, int lowest, int highest) { return value >= lowest && value <= highest; }
bool IsName(const QString& text) { return text.size() <= LONGEST_NAME; }

// The bounds are inclusive: a rating of 99 passes, 100 refuses the player and with him the whole
// club. The positions are checked as a range, which relies on Goalkeeper being the lowest and
// Attack the highest value of the enum.
bool IsSound(const SoccerPlayer& player) {
    const int ratings[] = {player.ShootingRating, player.PassingRating,        player.TechnicityRating,        player.DefenseRating,       player.GoalkeeperRating,
                           player.TrainingBonus,  player.TrainingAssistsLevel, player.TrainingTechnicityLevel, player.TrainingDefenseLevel};
    return !player.Id.isEmpty() && IsName(player.Id) && IsName(player.FirstName) && IsName(player.Name) &&
           std::ranges::all_of(ratings, [](int rating) { return IsWithin(rating, 0, 99); }) &&
           IsWithin(player.Position, SoccerPlayer::Goalkeeper, SoccerPlayer::Attack) &&
           IsWithin(player.CurrentLineupPosition, SoccerPlayer::Goalkeeper, SoccerPlayer::Attack) && IsWithin(player.Age, 0, 99) &&
           IsWithin(player.PotentialBonus, -99, 99) && IsWithin(player.InjuryDays, 0, 999);
}

bool IsSound(const SoccerTeam& team) {
    // The "#" of a color is optional, and a logo may be empty.
    static const QRegularExpression color("^#?[0-9a-fA-F]{6}$"), logo("^[a-z0-9_]*$");
    QSet<QString> ids;
    for (auto& player : team.ListPlayers) {
        if (!player || !IsSound(*player)) return false;
        ids += player->Id;
    }
    // The set drops repeated ids, so twelve players with eleven different ids are refused.
    return IsWithin(int(team.ListPlayers.size()), ELEVEN, MOST_PLAYERS) && ids.size() == int(team.ListPlayers.size()) &&
           team.CountPlayingPlayers() <= ELEVEN && IsName(team.City) && IsName(team.Name) && IsName(team.CoachName) && IsName(team.Logo) &&
           logo.match(team.Logo).hasMatch() && color.match(team.Color).hasMatch();
}

}

std::shared_ptr<SoccerTeam> MpMatch::ReadClub(const QString& teamAsJson) {
    const RandomExtension::Undisturbed dice;
    std::shared_ptr<SoccerTeam> team;
    const QByteArray json = teamAsJson.toUtf8();
    // The size counts UTF-8 bytes and is checked before parsing, so a text that is too large is
    // never parsed. The test for null has to come before IsSound, which dereferences the team.
    if (json.size() > LARGEST_CLUB || !SavedJson::Read(json, team) || !team || !IsSound(*team)) return nullptr;
    // It may be a copy of the user's own, and its pictures lie on somebody else's computer.
    team->Id = QUuid::createUuid().toString(QUuid::WithoutBraces);
    team->CustomLogoUrl = team->CustomBackgroundUrl = QString();
    // Both spellings passed the check; from here on there is one: "a0b1c2" becomes "#a0b1c2".
    if (!team->Color.startsWith('#')) team->Color.prepend('#');
    return team;
}

SoccerGameConfig MpMatch::Rules(const std::vector<int>& modifiers) {
    SoccerGameConfig rules;
    rules.IsEliminationGame = true;
    rules.ImportFromModifiers(modifiers);
    return rules;
}

std::shared_ptr<SoccerGame> MpMatch::Prepare(const std::shared_ptr<SoccerTeam>& coachTeam, const std::shared_ptr<SoccerTeam>& opponent,
                                             const SoccerGameConfig& rules) {
    // Only the user's club is copied; the game works on the very opponent that was handed in.
    const auto game = std::make_shared<SoccerGame>(DeepCopy(coachTeam), opponent);
    // This replaces the whole config, so the user's team and the mode must be set after it.
    game->GameConfig = rules;
    game->GameConfig.UserTeamId = coachTeam->Id;
    game->GameConfig.IsMpMode = true;
    return game;
}

std::shared_ptr<SoccerGameScore> MpMatch::Play(SoccerGame& game) {
    while (!game.IsFinished()) game.PlayNextAction();
    // The score is taken after the loop, from the finished game. One that is already finished is
    // scored without another action.
    const auto score = std::make_shared<SoccerGameScore>();
    score->InitFromGame(game);
    return score;
}

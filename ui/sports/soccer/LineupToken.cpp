/*
 * Turns a player into the values his lineup token shows. The note starts with his position, or a
 * remark that he plays out of it; for the selected player and for those off the pitch AbilityAt
 * adds the rating that counts on the line in question. The constructor leaves along and across at
 * 0.
 */
#include "LineupToken.h"
#include "QuindrelComponent.h"
#include "SoccerTeam.h"
#include "Sport.h"
#include "SportTables.h"

namespace {

// What counts in a line: "Passing 62". A goalkeeper's rating says it.
QString AbilityAt(const SoccerPlayer& player, int line) {
    const auto tell = [](const char* skill, int rating) { return "\n" + QuindrelComponent::GetString(skill) + " " + QString::number(rating); };
    switch (line) {
    case SoccerPlayer::Goalkeeper: return {};
    case SoccerPlayer::Defense: return tell("soccer_skills_defense", player.GetDefenseRating(true));
    case SoccerPlayer::Middle: return tell("soccer_skills_assists", player.GetPassingRating(true));
    default: return tell("soccer_skills_shooting", player.GetShootingRating(true));
    }
}

}

// Selection goes by address, so selected must point to the very object passed as player, not to a
// copy.
LineupToken::LineupToken(const SoccerPlayer& player, const SoccerTeam& team, const SoccerPlayer* selected)
    : id(player.Id), name(player.Name), number(QString::number(player.JerseyNumber)), rating(Sport::Current().Tables().RatingOf(player)), energy(player.Energy),
      isCaptain(player.Id == team.TeamCaptainId), isInjured(player.IsInjured()), isSelected(&player == selected) {
    const auto positionOf = [](int line) { return QuindrelComponent::GetStringArray("player_positions_acronyms").value(line); };
    isOutOfPlace = player.IsOnPitch() && player.Position != player.CurrentLineupPosition;
    note = isOutOfPlace ? QuindrelComponent::GetString("lineup_out_of_place", positionOf(player.Position), positionOf(player.CurrentLineupPosition))
                        : positionOf(player.Position);
    // With somebody on the pitch selected, a substitute is judged by that line: a midfielder shows
    // his shooting when a forward is selected. Otherwise his own position counts.
    if (isSelected || !player.IsOnPitch())
        note += AbilityAt(player, selected && selected->IsOnPitch() ? selected->CurrentLineupPosition : player.Position);
}

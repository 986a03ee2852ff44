/*
 * Fills a token from a player, asking the current sport's tables for rating and energy, so that
 * one token serves different sports; along and across stay 0 until somebody places him.
 */
#include "LineToken.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsPlayer.h"

LineToken::LineToken(const SportsPlayer& player, const QString& position, bool isOutOfPlace, bool isSelected)
    : id(player.Id), name(player.Name), number(QString::number(player.JerseyNumber)), position(position), rating(Sport::Current().Tables().RatingOf(player)),
      energy(Sport::Current().Tables().EnergyOf(player)), isInjured(player.IsInjured()), isSelected(isSelected), isOutOfPlace(isOutOfPlace) {}

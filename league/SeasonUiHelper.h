#pragma once
#include "GameType.h"

#include <QString>

// A season's days in a word or two.
namespace SeasonUiHelper {
QString GetDayLabel(GameType sport, int day);       // from 0: "Day 3", or "Week 3" where a league counts them
}

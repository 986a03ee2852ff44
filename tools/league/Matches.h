#pragma once
#include <QTextStream>

// Matches between clubs of the shipped rosters, each against clubs of its own country as in its league.
// With them the match's tuning values are found.
void PrintMatches(int games, QTextStream& out);

// What each tactic does to a club that plays it against one that plays none.
void PrintTactics(int games, QTextStream& out);

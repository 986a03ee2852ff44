#pragma once
#include <QTextStream>

class Season;

// Matches between the clubs of a league, whatever is played there: what happens in one, and how often the better club wins.
void PrintMatches(Season& season, int games, QTextStream& out);

// What each choice of each tactic does to the home club.
void PrintTactics(Season& season, int games, QTextStream& out);

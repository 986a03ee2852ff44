#pragma once
#include <QTextStream>

// How often each scenario of the sport is won by a good coach: he has the league's strongest squad from his second season on,
// sends out the best of it, and knows which tactics help.
void PrintScenarios(int games, QTextStream& out);

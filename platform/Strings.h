#pragma once
#include <QString>

class IStringProvider;

// Numbers and results in words.
namespace Strings {
QString pluralize(const QString& text, int count);
QString numberToWords(int number);                      // " three": it brings its blank; digits from 10 on
QString getOrdinalFor(int value);                       // 1st, 22nd, 113th
QString formatLargeNumber(double value);                // 12.5K
QString FormatKNumber(double thousands);                // a stadium's money: €60k, €1.3m
QString formatInningsPitcher(double innings);           // thirds: 5.1, 5.2
QString getAdjectiveForScore(const IStringProvider& strings, int winnerScore, int loserScore);
QString CleanInput(const QString& text);                // names as typed by the user
}

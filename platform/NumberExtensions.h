#pragma once
#include <QString>

#include <cmath>

// Numbers as texts, always with a point and a real minus. They are rounded as people do it: halves away from zero, of the decimal number that
// was meant (5 wins of 16 are 0.313).
namespace NumberExtensions {

QString ToText(double number);                          // as many decimals as it has
QString ToFixed(double number, int decimals);
inline QString ToIntPercentageString(double number) { return ToFixed(number, 0); }
inline QString ToSimplePercentageString(double number) { return ToFixed(number, 1); }
inline QString ToDoublePercentageString(double number) { return ToFixed(number, 2); }
inline QString ToPercentageString(double number) { return ToFixed(number, 3); }

QString ToMoney(double amount);                         // €2.9k, €500k, €4.2m, €1.3bn
QString ThousandsToMoney(double thousands);
void CountMoneyInMillions(bool areMillions);            // or in thousands, in a league of students
QString ToGrouped(int number);                          // 12,450 and −1
QString ToSigned(int number);                           // +3, 0, −3
QString FromMetricToImperial(double metres);

inline double Ratio(double part, double whole) { return whole == 0 ? 0 : part / whole; }     // of nothing: 0
inline int WholePercent(double ratio) { return int(ratio * 100 + 1e-9); }     // the fraction dropped, but 29 of 50 are 58
inline double RoundHalfToEven(double number) { return std::nearbyint(number); }
inline double RoundHalfAway(double number) { return std::round(number); }
inline float Remap(float x, float a, float b, float c, float d) { return (x - a) / (b - a) * (d - c) + c; }

}

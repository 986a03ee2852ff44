#pragma once
#include "GameType.h"
#include "Season.h"

#include <QTextStream>

// What a supporter would notice: over the years a line a year, of one season everything. Each sport has its own.
class Report {
public:
    static std::unique_ptr<Report> Of(GameType sport, Season& season, QTextStream& out);
    virtual ~Report() = default;

    virtual void CountDay() = 0;                        // the one that was just played
    virtual void PrintHeading() = 0;
    virtual void PrintYear(int year, double ms) = 0;    // and begins the next one
    virtual void PrintSeason() = 0;
};

std::unique_ptr<Report> MakeSoccerReport(Season& season, QTextStream& out);
std::unique_ptr<Report> MakeBasketballReport(Season& season, QTextStream& out);
std::unique_ptr<Report> MakeFootballReport(Season& season, QTextStream& out);
std::unique_ptr<Report> MakeHockeyReport(Season& season, QTextStream& out);
std::unique_ptr<Report> MakeBaseballReport(Season& season, QTextStream& out);

inline QString Fixed(double value, int digits = 1) { return QString::number(value, 'f', digits); }
inline QString Range(const std::vector<double>& values) {
    const auto [low, high] = std::ranges::minmax(values);
    return Fixed(low, 0) + "-" + Fixed(high, 0);
}

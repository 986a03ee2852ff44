#pragma once
#include "GameType.h"
#include "Season.h"

#include <QHash>
#include <QSet>
#include <QTextStream>

// What a supporter would notice: over the years a line a year, of one season everything. All sports tell of clubs, each that has a report of
// its own also of its matches.
class Report {
public:
    static std::unique_ptr<Report> Of(GameType sport, Season& season, QTextStream& out);
    Report(Season& season, QTextStream& out);
    virtual ~Report() = default;

    void CountDay();                                    // the one that was just played
    void PrintHeading();
    void PrintYear(int year, double ms);                // and begins the next one
    virtual void PrintSeason();

protected:
    using ClubsOfPlayers = QHash<QString, QString>;     // by their towns
    ClubsOfPlayers WhoPlaysWhere() const;
    virtual void CountMatches() {}
    virtual QString GetHeading() const { return "    ms"; }
    virtual void PrintFigures(double ms);

    QTextStream& out;

private:
    Season& league;
    ClubsOfPlayers yesterday;
    int moves = 0, gaps = 0;            // players who changed clubs, and squads short of somebody
    QSet<QString> offers;               // to the user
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

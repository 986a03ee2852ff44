/*
 * Declares the football answers to the virtual functions of SportTables, so code that holds a
 * SportTables can present football without knowing the sport. Players, histories and game scores
 * come in by const reference, and lists of figures, rankings or table entries go out by value. The
 * class declares no data of its own, and Tactics is the one function here that takes its team
 * non-const.
 */
#pragma once
#include "SportTables.h"

// Used here only by reference, in Describe, so a forward declaration is enough.
struct FootballGameStats;

class FootballTables : public SportTables {
public:
    // Unscoped, so its values convert by themselves to the plain int that the kind parameters
    // take.
    enum PlayerKind : int { Passers, Runners, Linemen, Defenders, Kickers };

    QStringList Kinds() const override;
    int KindOf(const SportsPlayer& player) const override;
    int RatingOf(const SportsPlayer& player) const override;
    int PositionOf(const SportsPlayer& player) const override;
    std::vector<Skill> Skills(const SportsPlayer& player) const override;
    QStringList SkillColumns(int kind) const override;
    // Overriding only one of the two overloads would hide the other from calls made through
    // FootballTables.
    std::vector<Figure> Figures(const SportsPlayer& player) const override;
    std::vector<Figure> Figures(const AbstractPlayerHistory& history) const override;
    QString CareerInBrief(const SportsPlayer& player) const override;
    bool IsPlaying(const SportsPlayer& player) const override;
    std::vector<Ranking> Rankings() const override;
    std::vector<TeamRanking> TeamRankings() const override;
    std::vector<Order> SearchOrders(int kind) const override;
    std::vector<Tag> SearchTags() const override;
    std::vector<Winner> Winners(const SportsSeasonHistory& year) const override;
    std::vector<Feat> Feats(const SportsSeasonHistory& year) const override;
    std::vector<Comparison> Summary(const GameScore& game) const override;
    std::vector<Table> Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const override;
    QString Scorers(const GameScore& game, const SportsTeam& team) const override;
    std::vector<Praise> NotablePlayers(const GameScore& game, const SportsTeam& team) const override;
    std::vector<Tactic> Tactics(SportsTeam& team) const override;
    int EnergyOf(const SportsPlayer&) const override { return -1; }
    QString Ground() const override { return "Gridiron"; }
    QString Shirts() const override { return "pads"; }

    static QString Describe(const FootballGameStats& line);     // "212 yards thrown, 2 touchdowns"
    // Where each of an eleven stands, by position, as its own side sees it: yards behind the line, and a share of the width from the left.
    static std::vector<std::pair<double, double>> Formation(const std::vector<int>& positions);
};

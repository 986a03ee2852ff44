/*
 * Declares soccer's answers to the SportTables interface: skills, figures, rankings, standings,
 * box scores and tactics, handed back as values for a player, team, season or game. Callers pass
 * the general sports types. KindOf sorts a player into a PlayerKind, the terms in which
 * SkillColumns and SearchOrders take their kind. Two static functions serve a running match and
 * need no SoccerTables object.
 */
#pragma once
#include "SportTables.h"

// Used by reference only, so a declaration is enough and the match headers need not be included
// here.
class ISoccerGameStatsCalculator;
struct SoccerGameStats;

class SoccerTables : public SportTables {
public:
    // A plain enum turns into int by itself, so FieldPlayer goes as 0 and Goalkeeper as 1 where a
    // kind is an int.
    enum PlayerKind : int { FieldPlayer, Goalkeeper };

    QStringList Kinds() const override;
    int KindOf(const SportsPlayer& player) const override;
    int PositionOf(const SportsPlayer& player) const override;
    std::vector<Skill> Skills(const SportsPlayer& player) const override;
    QStringList SkillColumns(int kind) const override;
    std::vector<Figure> Figures(const SportsPlayer& player) const override;
    std::vector<Figure> Figures(const AbstractPlayerHistory& history) const override;
    std::vector<Figure> Worth(const Season& season, const SportsPlayer& player) const override;
    QString CareerInBrief(const SportsPlayer& player) const override;
    Talent TalentOf(const SportsPlayer& player) const override;
    bool CanBeFavorite(const SportsPlayer& player) const override { return KindOf(player) == FieldPlayer; }
    bool IsPlaying(const SportsPlayer& player) const override;
    int InjuryMalus(const SportsPlayer& player) const override;
    std::vector<Ranking> Rankings() const override;
    std::vector<TeamRanking> TeamRankings() const override;
    std::vector<Order> SearchOrders(int kind) const override;
    std::vector<Tag> SearchTags() const override;
    std::vector<Column> Standings() const override;
    QString Record(const SportsTeamStats& stats) const override;
    QString CoachRecord(const SportsSeasonHistory& year) const override;
    std::vector<Winner> Winners(const SportsSeasonHistory& year) const override;
    std::vector<Feat> Feats(const SportsSeasonHistory& year) const override;
    std::vector<Comparison> Summary(const GameScore& game) const override;
    std::vector<Table> Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const override;
    QString Scorers(const GameScore& game, const SportsTeam& team) const override;
    std::vector<Praise> NotablePlayers(const GameScore& game, const SportsTeam& team) const override;
    // Tactics and Instructions take their object without const, unlike the other overrides, so a
    // const team or player can't be passed to them.
    std::vector<Tactic> Tactics(SportsTeam& team) const override;
    std::vector<Tactic> Instructions(SportsPlayer& player) const override;
    std::vector<Formation> Lineup(const SportsTeam& team) const override;
    QString LineupInText(const SportsTeam& team) const override;

    // While a match is on.
    static std::vector<Comparison> Compare(const ISoccerGameStatsCalculator& game);
    static QString Describe(const SoccerGameStats& line);       // what counts at his place, as far as there is any of it
};

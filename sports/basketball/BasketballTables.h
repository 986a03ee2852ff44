/*
 * Declares what basketball adds to the general SportTables interface: ratings, skills, rankings,
 * match summaries, box scores, prizes and tactics. It declares no data members, and its overrides
 * are const, so what they need comes in as arguments: a player, a match, a team or a year's
 * history. Tactics alone takes its team by non-const reference.
 */
#pragma once
#include "SportTables.h"

struct BasketGameStats;

class BasketballTables : public SportTables {
public:
    // The order gives each skill its number, from Shooting = 0 to DefenseCourse = 5. A new entry
    // in the middle renumbers those behind it. Being unscoped, they pass straight into the int
    // that TrainingOf takes.
    enum SkillIndex : int { Shooting, Threes, Rebounds, Passing, Defense, DefenseCourse };
    static SportsPlayer::SportsTrainingType TrainingOf(int skill);

    int RatingOf(const SportsPlayer& player) const override;
    int PositionOf(const SportsPlayer& player) const override;
    std::vector<Skill> Skills(const SportsPlayer& player) const override;
    QStringList SkillColumns(int kind) const override;
    std::vector<Figure> Figures(const SportsPlayer& player) const override;
    std::vector<Figure> Worth(const Season& season, const SportsPlayer& player) const override;
    QString CareerInBrief(const SportsPlayer& player) const override;
    bool CanBeFavorite(const SportsPlayer&) const override { return true; }
    bool IsPlaying(const SportsPlayer& player) const override;
    // The same 20 for everybody: the player is ignored, so neither his injury nor his rating
    // changes it.
    int InjuryMalus(const SportsPlayer&) const override { return 20; }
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
    std::vector<Formation> Lineup(const SportsTeam& team) const override;
    QString Ground() const override { return "Court"; }
    QString Shirts() const override { return "singlet"; }

    static QString Describe(const BasketGameStats& line);       // "28 points, 9 rebounds"
};

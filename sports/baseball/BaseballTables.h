#pragma once
#include "BaseballGameStats.h"
#include "SportTables.h"

class BaseballPlayer;

class BaseballTables : public SportTables {
public:
    enum PlayerKind : int { Batter, Pitcher };
    enum SkillType : int { Contact, Power, Speed, Defense, Position };      // a pitcher's are his stuff, strikeouts, command and glove

    QStringList Kinds() const override;
    int KindOf(const SportsPlayer& player) const override;
    int PositionOf(const SportsPlayer& player) const override;
    std::vector<Skill> Skills(const SportsPlayer& player) const override;
    QStringList SkillColumns(int kind) const override;
    std::vector<Figure> Figures(const SportsPlayer& player) const override;
    std::vector<Figure> Figures(const AbstractPlayerHistory& history) const override;
    std::vector<Figure> Worth(const Season& season, const SportsPlayer& player) const override;
    std::vector<int> ComparedRankings(const SportsPlayer& player) const override;
    QString CareerInBrief(const SportsPlayer& player) const override;
    std::vector<std::shared_ptr<SportsPlayer>> PlaysLike(const Season& season, const SportsPlayer& player) const override;
    Talent TalentOf(const SportsPlayer& player) const override;
    bool CanBeFavorite(const SportsPlayer&) const override { return true; }
    bool IsPlaying(const SportsPlayer& player) const override;
    bool HasPlayedEnough(const Season& season, const SportsPlayer& player) const override;
    std::vector<Ranking> Rankings() const override;
    std::vector<TeamRanking> TeamRankings() const override;
    std::vector<Order> SearchOrders(int kind) const override;
    std::vector<Tag> SearchTags() const override;
    std::vector<Winner> Winners(const SportsSeasonHistory& year) const override;
    std::vector<Feat> Feats(const SportsSeasonHistory& year) const override;
    std::vector<Comparison> Summary(const GameScore& game) const override;
    Table PeriodByPeriod(const GameScore& game) const override;
    std::vector<Chapter> Retell(const GameScore& game) const override;
    std::vector<Table> Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const override;
    QString Scorers(const GameScore& game, const SportsTeam& team) const override;
    std::vector<Praise> NotablePlayers(const GameScore& game, const SportsTeam& team) const override;
    std::vector<Tactic> Tactics(SportsTeam& team) const override;
    std::vector<Formation> Lineup(const SportsTeam& team) const override;
    QString Ground() const override { return "Diamond"; }
    QString Shirts() const override { return "cap"; }

    // What a roster can show of each man, as the user has chosen.
    struct RosterColumn {
        QString Label;
        std::function<QString(const SportsPlayer&)> Value;
    };
    static std::vector<RosterColumn> RosterColumns(PlayerKind kind);

    // A match as it is told.
    using PlayerOfId = std::function<std::shared_ptr<SportsPlayer>(const QString&)>;
    static QString GetHalfTitle(int inning, bool isHome);
    static QString TellHits(const std::vector<GameHit>& hits, const PlayerOfId& find, QString pitcherId = {});       // who has thrown before isn't named again
    static QString TellInning(const GameHits& hits, int inning, const PlayerOfId& find);

    static QString Innings(const PitcherFigures& figures);      // 6.2 are six innings and two outs
    static QString Rate(double value);                          // .312, as they say it
    static QString WithWholeRates(QString sentence);            // no line of it ends in the middle of one
    static QString Hand(const BaseballPlayer& player);          // R, L, or S for who bats from both sides
    static QString Describe(const BatterGameStats& line);       // "2 for 4, a home run"
    static QString Describe(const PitcherGameStats& line);      // "6.1 innings, hits 4 …"
};

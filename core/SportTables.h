#pragma once
#include "SportsPlayer.h"

#include <functional>

class GameScore;
class Season;
class SportsTeam;
struct AbstractPlayerHistory;
struct SportsSeasonHistory;
struct SportsTeamStats;

// What the season's screens ask of a sport, in words and numbers, without a window. What all sports have (age, wages, contract) the
// screens know themselves. An empty answer means that there is no such thing, and its place on the screen stays away.
class SportTables {
public:
    enum Format : int { Count, Percentage, Decimal, Millions, TwoDecimals, Average };      // 14, 31%, 7.4, 50M, 2.85, .312
    static QString ToText(double value, Format format);

    using OfPlayer = std::function<double(const SportsPlayer&)>;

    virtual ~SportTables() = default;

    // Players whose skills and figures are the same ones: field players and goalkeepers, batters and pitchers. One kind: {}.
    virtual QStringList Kinds() const { return {}; }
    virtual int KindOf(const SportsPlayer&) const { return 0; }

    // A player's rating as it is shown: unknown until he has played for it.
    static constexpr int UNKNOWN = -1;
    virtual int RatingOf(const SportsPlayer& player) const;

    // Positions as in "player_positions", in the order of squad lists.
    virtual int PositionOf(const SportsPlayer&) const { return 0; }

    // A player's skills, with the training that raises each (Season::TrainSkill). Lists show the ratings of the first ones in columns;
    // a course that teaches a skill at once may follow them.
    struct Skill {
        QString Name;
        int Rating = 0;
        int Potential = 0;                      // where training and years may bring him
        int Level = 0, Price = 0;               // of the training
        bool CanBeTrained = false;
        QString Course;                         // what one course teaches, in place of steps
        QStringList Choices;                    // of which he learns one; it is trained as the skill with its number added
    };
    virtual std::vector<Skill> Skills(const SportsPlayer&) const { return {}; }
    virtual QStringList SkillColumns(int /*kind*/) const { return {}; }
    static QList<int> RatingsOf(const SportsPlayer& player);

    // What he has done, in this season and in his career; an empty text stays blank. And in a season that is over.
    struct Figure {
        QString Label, Season, Career;
    };
    virtual std::vector<Figure> Figures(const SportsPlayer&) const { return {}; }
    virtual std::vector<Figure> Figures(const AbstractPlayerHistory&) const { return {}; }

    virtual std::vector<Figure> Worth(const Season&, const SportsPlayer&) const { return {}; }      // what he is worth to his club

    virtual std::vector<int> ComparedRankings(const SportsPlayer&) const { return {}; }              // where he is measured by who leads them
    virtual QString CareerInBrief(const SportsPlayer&) const { return {}; }                          // "goals 212, assists 40"
    virtual std::vector<std::shared_ptr<SportsPlayer>> PlaysLike(const Season&, const SportsPlayer&) const { return {}; }       // three, or nobody

    // What he is gifted with, and what the coach can tell him alone.
    struct Talent {
        QString Name, Description, Icon;
    };
    virtual Talent TalentOf(const SportsPlayer&) const { return {}; }
    virtual bool CanBeFavorite(const SportsPlayer&) const { return false; }
    virtual bool IsPlaying(const SportsPlayer&) const { return false; }         // he is in the line-up
    virtual int InjuryMalus(const SportsPlayer&) const { return 0; }

    // The league's players by one figure, the highest first unless it says so. Who leads it is named on the season's page if the ranking has a title
    // for him: "Most goals".
    struct Ranking {
        QString Label, LeaderTitle;
        OfPlayer Value;
        Format Shown = Count;
        int Kind = ANY;                         // only players of this kind
        OfPlayer Tries = nullptr;               // what a share is taken of: with fewer than one a match it says nothing
        bool IsLowestFirst = false;
        std::function<bool(const Season&, const SportsPlayer&)> Counts = nullptr;       // none: whoever has played enough
    };
    static constexpr int ANY = -1;
    virtual bool HasPlayedEnough(const Season& season, const SportsPlayer& player) const;
    virtual std::vector<Ranking> Rankings() const { return {}; }

    // The clubs by one figure. The season's page tells the user's place in those with a short name.
    struct TeamRanking {
        QString Label, ShortName;
        std::function<double(const SportsTeam&)> Value;
        Format Shown = Count;
        bool IsLowestFirst = false;
    };
    virtual std::vector<TeamRanking> TeamRankings() const { return {}; }
    static std::vector<std::shared_ptr<SportsPlayer>> Rank(const Season& season, const Ranking& ranking);
    static std::vector<std::shared_ptr<SportsTeam>> Rank(const Season& season, const TeamRanking& ranking);

    // The search: its orders for a kind of players, the first is the usual one, and what else a player may have to be.
    struct Order {
        QString Label;
        OfPlayer Value;                         // the highest first; none: by name
        int Skill = -1;                         // its column is marked
    };
    struct Tag {
        QString Label;
        std::function<bool(const SportsPlayer&)> IsTrueFor;
    };
    virtual std::vector<Order> SearchOrders(int kind) const;
    virtual std::vector<Tag> SearchTags() const;

    // The league's table, behind rank, crest and name. The last column counts.
    struct Column {
        QString Label;
        std::function<QString(const SportsTeamStats&)> Value;
    };
    virtual std::vector<Column> Standings() const;
    virtual QString Record(const SportsTeamStats& stats) const;         // "12-4"

    // A season that is over: the user's record, who was elected, and what may be a record of the league.
    struct Winner {
        QString Text, Name, TeamId;             // "Player of the year: {0}, {1}": his name and city
    };
    struct Feat {
        QString Label;
        double Value = 0;
        QString Name, TeamId;                   // of a player, or only a club
        bool IsLowestBest = false;
        Format Shown = Count;
    };
    virtual QString CoachRecord(const SportsSeasonHistory& year) const;
    virtual std::vector<Winner> Winners(const SportsSeasonHistory&) const { return {}; }
    virtual std::vector<Feat> Feats(const SportsSeasonHistory&) const { return {}; }

    // A match: what both sides did, one under the other; and what each player of a side did, in a table for each kind.
    struct Comparison {
        QString Label;
        double Home = 0, Visitor = 0;
        Format Shown = Count;
    };
    struct Line {
        QString PlayerId, Name;
        QStringList Values;
    };
    struct Table {
        QString Title;
        QStringList Columns;
        std::vector<Line> Lines;
        int TotalsCount = 0;                    // of the last columns, where the others are periods
    };
    struct Praise {
        QString PlayerId, Text;                 // "2 goals, 1 assist"
    };
    // Whoever played for a club may have left it since.
    static std::shared_ptr<SportsPlayer> FindWhoPlayed(const SportsTeam& team, const QString& playerId);
    virtual std::vector<Comparison> Summary(const GameScore&) const { return {}; }
    virtual Table PeriodByPeriod(const GameScore&) const { return {}; }        // the visitors' line, then the home side's
    struct Chapter {
        QString Title, Text;
    };
    virtual std::vector<Chapter> Retell(const GameScore&) const { return {}; }
    virtual std::vector<Table> Boxscore(const GameScore&, const SportsTeam&, bool /*isHome*/) const { return {}; }
    virtual QString Scorers(const GameScore&, const SportsTeam&) const { return {}; }
    virtual std::vector<Praise> NotablePlayers(const GameScore&, const SportsTeam&) const { return {}; }     // two at most

    // A club's tactics, and who plays where. A choice holds at once.
    struct Tactic {
        QString Title, Description;
        QStringList Choices;
        std::function<int()> Get;
        std::function<void(int)> Set;
        QStringList Hints;                      // what each choice means, in place of the description
    };
    struct Place {
        QString PlayerId;
        double Along = 0, Across = 0;           // shares of the ground's length and width
    };
    struct Formation {                          // the eleven, a line, a pair, a unit
        QString Title;
        std::vector<Place> Places;
    };
    virtual std::vector<Tactic> Tactics(SportsTeam&) const { return {}; }
    virtual std::vector<Tactic> Instructions(SportsPlayer&) const { return {}; }        // for one player
    virtual std::vector<Formation> Lineup(const SportsTeam&) const { return {}; }
    virtual QString LineupInText(const SportsTeam& team) const;                         // a line for each player, to be sent to somebody
    virtual int EnergyOf(const SportsPlayer& player) const;                             // -1 where nobody gets tired from match to match
    virtual QString Ground() const { return "Pitch"; }      // a component of ui/kit
    virtual QString Shirts() const { return "kit"; }        // of its players' portraits; "singlet" has no sleeves, "pads" are worn below
};

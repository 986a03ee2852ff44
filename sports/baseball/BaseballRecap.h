#pragma once
#include "BaseProceduralTextEngine.h"
#include "BaseballSeason.h"

// A sentence of a match report, and when it fits; -1 stands for always.
struct TavrelSample {
    QString Text;
    int Type = -1;                                  // of a match, of runs
    int Outs = -1, Hits = -1, HitsCount = -1, KCount = -1;                      // so far in the inning
    int Performance = 0, PlayerRatingCategory = 0, GameScoreType = 0;           // of a pitcher
    bool Behind = false;                            // in the table
    bool CanBeUsedForPersona = false;               // it can stand alone
};

struct RecapTexts {
    using Samples = std::vector<TavrelSample>;

    Samples ListArticleTitles, ArticleIntros, InningIntros, OutsLabels, HitsLabels, KLabels, RunsLabels, RunsInterviews, WalkLabels, InningAdditionnalInfo,
        InningManyRunsLabel, PitcherPerformance, PitcherPerformanceExpectations, ArticleConclusions, ArticleConclusionsPlayoffs,
        ArticleConclusionsStanding, ArticleConclusionsSameDivision;
};

// The report on a match that is in the books: the half-innings that decided it, batter by batter, both starters, and the table.
class BaseballRecap {
public:
    QString Title, Text;
    std::vector<QString> Interviews;                // that can be quoted alone

    BaseballRecap(const RecapTexts& texts, BaseballSeason& season, const BaseballGameScore& score);

private:
    enum GameType : int { Generic, Dominant, BackAndForth, Rally, Close, ExtraInnings };
    enum ScoringType : int { FirstRuns, MoreRuns, TyingRuns, LeadingRuns, Homerun };

    struct Runs {                                   // of the side at bat, and of the other
        int Own = 0, Other = 0;
    };
    struct Hotspot {
        int Inning = 0;
        bool IsHome = false;
        Runs Before;
        int RunsCount = 0;
    };
    struct Standing {
        int Rank = 1, GamesBehind = 0, Lead = 0;
        std::shared_ptr<SportsTeam> First;
    };
    using Tokens = BaseProceduralTextEngine::Tokens;

    GameType FindHotspots();
    static ScoringType GetScoringType(Runs before, int runs);
    const BaseballTeam& TeamAt(bool isHome) const { return isHome ? home : visitor; }
    QString DescribeInning(const Hotspot& hotspot);
    QString DescribePlay(const GameHit& hit, const BaseballBatter& batter, const BaseballPitcher& pitcher, int outs, int strikeouts, int hits, bool isFollow) const;
    QString DescribeRuns(const std::vector<QString>& scorers, const GameHit& hit, ScoringType type, const BaseballTeam& batting, const BaseballBatter& batter,
                         const BaseballPitcher& pitcher);
    QString DescribeStarter(bool isHome) const;
    QString Conclude(const BaseballTeam& winner, const BaseballTeam& loser) const;
    Standing GetStanding(const BaseballTeam& team) const;
    QString DescribeStanding(const BaseballTeam& team) const;
    static QString DescribePitcher(const BaseballPitcher& pitcher);
    static QString DescribeBatter(const BaseballBatter& batter);

    const RecapTexts& texts;
    BaseballSeason& season;
    const BaseballGameScore& score;
    const BaseballTeam &home, &visitor;
    GameType gameType = Generic;
    std::vector<Hotspot> hotspots;
};

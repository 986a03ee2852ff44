/*
 * Keeps a match's final score, its summary and the lines of both sides, and answers for them
 * through the GameScore and ISoccerGameStatsCalculator interfaces. The inherited sums work here
 * because GetTeamStats and the score getters are overridden to read the stored fields.
 */
#pragma once
#include "GameDayOf.h"
#include "SoccerGameStats.h"

class SoccerGame;
class SoccerTeam;

// The result of one scheduled match, with every player's line.
class SoccerGameScore : public GameScore, public ISoccerGameStatsCalculator {
public:
    int FinalHomeTeamScore = 0, FinalVisitorTeamScore = 0;
    bool WentToOvertime = false;
    // Any text here makes HasBeenPlayed true, even at 0-0.
    QString Summary;                            // "Completed" once played
    // Not filled by InitFromGame, and dropped by PrepareForSave.
    std::shared_ptr<SoccerTeam> HomeTeam, VisitorTeam;
    SoccerStatsByPlayer HomeTeamStats, VisitorTeamStats;

    void InitFromGame(const SoccerGame& game);
    void Copy(const SoccerGameScore& other);
    void PrepareForSave() override;

    bool HasBeenPlayed() const override;
    bool IsDraw() const override { return FinalHomeTeamScore == FinalVisitorTeamScore; }
    int GetHomeTeamScore() const override { return FinalHomeTeamScore; }
    int GetVisitorTeamScore() const override { return FinalVisitorTeamScore; }
    bool HasGoneToOvertime() const override { return WentToOvertime; }
    const SoccerStatsByPlayer& GetTeamStats(bool isHome) const override { return isHome ? HomeTeamStats : VisitorTeamStats; }
    // Any id other than the home side's gives the visitors' lines, an unknown one too.
    const SoccerStatsByPlayer& GetTeamStats(const QString& teamId) const { return GetTeamStats(teamId == homeTeamId); }
    // A draw isn't a home win, so it gives the visitors' lines.
    const SoccerStatsByPlayer& GetWinnerTeamStats() const { return GetTeamStats(FinalHomeTeamScore > FinalVisitorTeamScore); }

    // Player ids of a club, the best first, without its keepers.
    std::vector<QString> GetRankedListPlayers(const QString& teamId) const;
    std::vector<QString> GetRankedListAttackers(const QString& teamId) const;
    std::vector<QString> GetRankedListDefenders(const QString& teamId) const;
    // Null when nobody's score is above 0.
    const SoccerGameStats* GetBestAttacker() const;     // of the winners
    const SoccerGameStats* GetBestDefender() const;
};

class SoccerGameDay : public GameDayOf<SoccerGameScore> {};

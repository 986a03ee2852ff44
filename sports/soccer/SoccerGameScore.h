#pragma once
#include "GameDay.h"
#include "GameScore.h"
#include "SoccerGameStats.h"

class SoccerGame;
class SoccerTeam;

// The result of one scheduled match, with every player's line.
class SoccerGameScore : public GameScore, public ISoccerGameStatsCalculator {
public:
    int FinalHomeTeamScore = 0, FinalVisitorTeamScore = 0;
    QString Summary;                            // "Completed" once played
    std::shared_ptr<SoccerTeam> HomeTeam, VisitorTeam;
    SoccerStatsByPlayer HomeTeamStats, VisitorTeamStats;

    SoccerGameScore();
    void InitFromGame(const SoccerGame& game);
    void Copy(const SoccerGameScore& other);
    void PrepareForSave();

    bool HasBeenPlayed() const;
    int GetGameScoreForPitcher(const SportsTeam&) const override { return 0; }
    QString GetWinnerTeamId() const override;   // the visitor on a tie: ask for the draw first
    QString GetLoserTeamId() const override;
    int GetHomeTeamScore() const override { return FinalHomeTeamScore; }
    int GetVisitorTeamScore() const override { return FinalVisitorTeamScore; }
    int GetTeamScore(bool isHome) const { return isHome ? FinalHomeTeamScore : FinalVisitorTeamScore; }
    int GetWinnerScore() const { return std::max(FinalHomeTeamScore, FinalVisitorTeamScore); }
    int GetLoserScore() const { return std::min(FinalHomeTeamScore, FinalVisitorTeamScore); }
    const SoccerStatsByPlayer& GetTeamStats(bool isHome) const override { return isHome ? HomeTeamStats : VisitorTeamStats; }
    const SoccerStatsByPlayer& GetTeamStats(const QString& teamId) const { return GetTeamStats(teamId == homeTeamId); }
    const SoccerStatsByPlayer& GetWinnerTeamStats() const { return GetTeamStats(FinalHomeTeamScore > FinalVisitorTeamScore); }

    // Player ids of a club, the best first, without its keepers.
    std::vector<QString> GetRankedListPlayers(const QString& teamId) const;
    std::vector<QString> GetRankedListAttackers(const QString& teamId) const;
    std::vector<QString> GetRankedListDefenders(const QString& teamId) const;
    const SoccerGameStats* GetBestAttacker() const;     // of the winners
    const SoccerGameStats* GetBestDefender() const;
};

class SoccerGameDay : public GameDay {
public:
    std::vector<std::shared_ptr<SoccerGameScore>> listGameScores;

    const std::vector<std::shared_ptr<SoccerGameScore>>& GetListGameScores() const { return listGameScores; }
    void AddGameScore(const std::shared_ptr<SoccerGameScore>& gameScore) { listGameScores.push_back(gameScore); }
    std::shared_ptr<SoccerGameScore> GetGameScoreByTeamId(const QString& teamId) const;
    std::shared_ptr<SoccerGameScore> GetGameScoreById(const QString& gamescoreId) const;
    void PrepareForSave() override;
};

#pragma once
#include <QString>

#include <algorithm>

// The result of a game.
class GameScore {
public:
    QString id, homeTeamId, visitorTeamId;

    GameScore();
    virtual ~GameScore() = default;
    virtual bool HasBeenPlayed() const = 0;
    virtual int GetHomeTeamScore() const = 0;
    virtual int GetVisitorTeamScore() const = 0;
    virtual bool HasGoneToOvertime() const { return false; }
    virtual void PrepareForSave() {}                    // drops the detail that only recent days keep

    virtual bool IsDraw() const { return false; }       // where there are draws, winner and loser are asked for afterwards
    bool HasHomeTeamWon() const { return GetHomeTeamScore() > GetVisitorTeamScore(); }
    QString GetWinnerTeamId() const { return HasHomeTeamWon() ? homeTeamId : visitorTeamId; }
    QString GetLoserTeamId() const { return HasHomeTeamWon() ? visitorTeamId : homeTeamId; }
    int GetTeamScore(bool isHome) const { return isHome ? GetHomeTeamScore() : GetVisitorTeamScore(); }
    int GetWinnerScore() const { return std::max(GetHomeTeamScore(), GetVisitorTeamScore()); }
    int GetLoserScore() const { return std::min(GetHomeTeamScore(), GetVisitorTeamScore()); }
    bool IsPlayedBy(const QString& teamId) const { return homeTeamId == teamId || visitorTeamId == teamId; }
};

#pragma once
#include <QString>

class SportsTeam;

// The result of a game.
class GameScore {
public:
    QString id, homeTeamId, visitorTeamId;

    virtual ~GameScore() = default;
    virtual int GetGameScoreForPitcher(const SportsTeam& pitcherTeam) const = 0;
    virtual QString GetWinnerTeamId() const = 0;
    virtual QString GetLoserTeamId() const = 0;
    virtual int GetHomeTeamScore() const = 0;
    virtual int GetVisitorTeamScore() const = 0;
};

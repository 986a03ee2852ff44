#pragma once
#include "GameScore.h"

#include <memory>
#include <vector>

// A day of the schedule, kept as a record of its own.
class GameDay {
public:
    QString id;

    GameDay();
    virtual ~GameDay() = default;
    virtual std::vector<std::shared_ptr<GameScore>> GetGames() const = 0;
    virtual void AddGame(const QString& homeTeamId, const QString& visitorTeamId) = 0;
    std::shared_ptr<GameScore> GetGameById(const QString& gameId) const;
    void PrepareForSave();
};

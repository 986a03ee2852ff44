/*
 * Fills in the day of the schedule for one kind of result. The games are kept with their own type
 * for the code of the sport and are handed to the general code of GameDay as GameScore.
 */
#pragma once
#include "GameDay.h"
#include "SharedList.h"

// A day with the results of its sport.
template <class ScoreType> class GameDayOf : public GameDay {
public:
    using Score = ScoreType;
    using ScoreList = std::vector<std::shared_ptr<Score>>;

    ScoreList listGameScores;

    const ScoreList& GetListGameScores() const { return listGameScores; }
    void AddGameScore(const std::shared_ptr<Score>& gameScore) { listGameScores.push_back(gameScore); }
    std::shared_ptr<Score> GetGameScoreByTeamId(const QString& teamId) const {
        // If a team has two games on the day, the one added first is found.
        return First([&](const Score& game) { return game.IsPlayedBy(teamId); });
    }
    std::shared_ptr<Score> GetGameScoreById(const QString& gamescoreId) const {
        return First([&](const Score& game) { return game.id == gamescoreId; });
    }

    // A new list at each call: adding to it doesn't add a game to the day.
    std::vector<std::shared_ptr<GameScore>> GetGames() const override { return CastList<GameScore>(listGameScores); }
    void AddGame(const QString& homeTeamId, const QString& visitorTeamId) override {
        // The id comes from GameScore's constructor, so only the teams are set here.
        const auto game = std::make_shared<Score>();
        game->homeTeamId = homeTeamId;
        game->visitorTeamId = visitorTeamId;
        AddGameScore(game);
    }

private:
    template <class Condition> std::shared_ptr<Score> First(const Condition& isIt) const {
        // The condition gets the game itself, so the list must not hold null pointers.
        const auto game = std::ranges::find_if(listGameScores, [&](auto& game) { return isIt(*game); });
        return game == listGameScores.end() ? nullptr : *game;
    }
};

#pragma once
#include "DataContainer.h"
#include "IDataSaver.h"

#include <functional>

// The match that is on, kept between runs. Read from its record it gets the league's own clubs; one they can't play on is forgotten.
template <class Game, class SeasonType> class CurrentGameOf {
public:
    std::shared_ptr<Game> Get() {
        if (game) return game;
        game = Saver().template Load<std::shared_ptr<Game>>(PREFS_CURRENT_GAME, true);
        const auto season = game ? std::dynamic_pointer_cast<SeasonType>(DataContainer::Instance().GetSeason()) : nullptr;
        if (season && !game->BindToSeason(*season)) game = nullptr;
        return game;
    }
    void Save(const std::shared_ptr<Game>& newGame) {       // none: it is over
        game = newGame;
        if (!game) return Saver().Delete(PREFS_CURRENT_GAME, true);
        // With its end the players' season has what they did in it: both are kept, or a program that ends now would lose one of them.
        const IDataSaver::Together together(Saver());
        Saver().Save(PREFS_CURRENT_GAME, game, true);
        if (std::invoke(&Game::IsFinished, *game)) DataContainer::Instance().SaveSeason(false);
    }
    void Forget() { game = nullptr; }

private:
    static constexpr const char* PREFS_CURRENT_GAME = "PREFS_CURRENT_GAME";
    static IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

    std::shared_ptr<Game> game;
};

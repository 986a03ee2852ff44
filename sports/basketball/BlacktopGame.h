#pragma once
#include "BasketballGame.h"

struct BlacktopTeam;

// A match in the street: the coach's five against whoever waits there, first to 21. It has dice of its own and leaves nothing behind,
// so the league's next day comes as it would have come without it.
class BlacktopGame {
public:
    BlacktopGame(const BasketballSeason& season, const std::shared_ptr<BasketballTeam>& coachTeam, const BlacktopTeam& opponent);
    static bool CanBePlayed(const BasketballSeason& season, const BasketballTeam& coachTeam, const BlacktopTeam& opponent);    // five a side

    void PlayNextAction();
    const BasketballGame& Game() const { return game; }

private:
    quint64 seed;
    BasketballGame game;
};

#pragma once
#include "DraftClass.h"
#include "SharedList.h"

// A class whose prospects are one list of players of their sport.
template <class PlayerType> class DraftClassOf : public DraftClass {
public:
    std::vector<std::shared_ptr<PlayerType>> ListPlayers;

    PlayerList GetListPlayers() const override { return CastList<SportsPlayer>(ListPlayers); }
    void RemovePlayerFromList(const SportsPlayer& player) override { Remove(ListPlayers, static_cast<const PlayerType&>(player)); }
};

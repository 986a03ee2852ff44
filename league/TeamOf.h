#pragma once
#include "SharedList.h"
#include "SportsTeam.h"

// A club with one list of players of its sport, so that nobody has to cast.
template <class PlayerType> class TeamOf : public SportsTeam {
public:
    using Player = PlayerType;
    using PlayerList = std::vector<std::shared_ptr<Player>>;

    PlayerList ListPlayers;

    std::shared_ptr<Player> GetPlayerById(const QString& playerId) const { return FindById(ListPlayers, playerId); }

    SportsTeam::PlayerList GetListAllPlayers() const override { return CastList<SportsPlayer>(ListPlayers); }
    void SetListAllPlayers(const SportsTeam::PlayerList& players) override { ListPlayers = CastList<Player>(players); }

protected:
    std::shared_ptr<SportsPlayer> FindPlayer(const QString& playerId) const override { return GetPlayerById(playerId); }
};

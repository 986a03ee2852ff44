#pragma once
#include <QString>

#include <memory>
#include <vector>

class SportsPlayer;

// What a club and its minor team have in common.
class ITeam {
public:
    virtual ~ITeam() = default;
    virtual QString GetId() const = 0;
    virtual void RemoveGivenPlayers(const std::vector<std::shared_ptr<SportsPlayer>>& players) = 0;
};

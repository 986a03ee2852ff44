#pragma once
#include "Npc.h"

class SportsPlayer;

// Who has ended his career at the user's club.
class RetiredPlayer : public Npc {
public:
    QString Position;
    int JerseyNumber = 0;
    bool IsNumberRetired = false, IsStarter = false, IsHallOfFame = false, IsMvp = false, IsAllStar = false;

    RetiredPlayer() = default;
    RetiredPlayer(const SportsPlayer& player, bool isHallOfFame);

    bool HasLeftYoung() const { return !IsHallOfFame && Age < 25; }        // no club wanted him: that was hardly a career
};

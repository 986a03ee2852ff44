#pragma once
#include "Npc.h"

class RetiredPlayer : public Npc {
public:
    QString Position;
    int JerseyNumber = 0;
    bool IsNumberRetired = false, IsStarter = false, IsHallOfFame = false, IsMvp = false, IsAllStar = false;

    RetiredPlayer() = default;
    RetiredPlayer(const QString& id, const QString& name) : Npc(id) { Name = name; }
};

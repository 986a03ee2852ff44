/*
 * Declares a draft class of 75 basketball players and the specialties by which a prospect can be
 * improved.
 */
#pragma once
#include "BasketballPlayer.h"
#include "DraftClassOf.h"

// 75 rookies a year.
class BasketballDraftClass : public DraftClassOf<BasketballPlayer> {
public:
    static constexpr int PLAYERS_COUNT = 75;
    enum Specialty : int { Shooting, Rebounds, Assists, Defense };

    void GeneratePlayers(bool isWomenLeague) override;
    void ApplySpecialty(SportsPlayer& player, int specialty) const override;
};

#pragma once
#include "CommonDraftEngine.h"
#include "DraftClassOf.h"
#include "FootballPlayer.h"

// Four rounds for 32 clubs: 130 rookies a year, now and then with the son of a great man among them.
class FootballDraftClass : public DraftClassOf<FootballPlayer> {
public:
    static constexpr int PLAYERS_COUNT = 130, AUTO_SCOUTED = 16;
    enum Specialty : int { Passing, Running, Receiving, Defense };          // of a university

    void GeneratePlayers(bool isWomenLeague) override;
    int GetDraftPickQuality(const SportsPlayer& player, int draftRound) const override;
    int ChanceToRevealProspect() const override;
    std::size_t CountAutoScoutedPlayers() const override { return AUTO_SCOUTED; }
    DraftScout* GetScoutOf(DraftScouts& scouts, const SportsPlayer& player) const override;
    void ApplySpecialty(SportsPlayer& player, int specialty) const override;

private:
    void AddProspectsFromHallOfFame();
};

class FootballDraftEngine : public CommonDraftEngine {
    int GetValue(const SportsPlayer& prospect, const SportsTeam& team) const override;
};

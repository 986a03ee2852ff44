#pragma once
#include "BaseballPlayer.h"
#include "CommonDraftEngine.h"
#include "DraftClassOf.h"

// 70 batters and 30 pitchers a year, in the order in which the league's staff ranks them; now and then the son of a great player.
class BaseballDraftClass : public DraftClassOf<BaseballPlayer> {
public:
    static constexpr int BATTERS_COUNT = 70, PITCHERS_COUNT = 30, AUTO_SCOUTED = 20;
    enum Specialty : int { Contact, Power, Steals, Defense, HitsAllowed, HomerunsAllowed, Strikeouts };

    void GeneratePlayers(bool isWomenLeague) override;
    int GetDraftPickQuality(const SportsPlayer& player, int draftRound) const override;
    int ChanceToRevealProspect() const override { return GetChanceOfScouts(); }
    std::size_t CountAutoScoutedPlayers() const override { return AUTO_SCOUTED; }
    PlayerList ChooseAutoScouted(const PlayerList& ranking, const DraftScout& leader) const override;
    DraftScout* GetScoutOf(DraftScouts& scouts, const SportsPlayer& player) const override;
    void ApplySpecialty(SportsPlayer& player, int specialty) const override;

private:
    void AddProspectsFromHallOfFame();
};

class BaseballDraftEngine : public CommonDraftEngine {
public:
    std::shared_ptr<SportsPlayer> ChoosePlayerToDraft(const DraftClass& draftClass, const SportsTeam& team) const override;
};

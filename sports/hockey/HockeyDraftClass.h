#pragma once
#include "CommonDraftEngine.h"
#include "DraftClassOf.h"
#include "HockeyPlayer.h"

// A hundred rookies a year.
class HockeyDraftClass : public DraftClassOf<HockeyPlayer> {
public:
    static constexpr int PLAYERS_COUNT = 100, AUTO_SCOUTED = 20;

    void GeneratePlayers(bool isWomenLeague) override;
    int ChanceToRevealProspect() const override { return GetChanceOfScouts(); }
    std::size_t CountAutoScoutedPlayers() const override { return AUTO_SCOUTED; }
    DraftScout* GetScoutOf(DraftScouts& scouts, const SportsPlayer& player) const override;
};

class HockeyDraftEngine : public CommonDraftEngine {
public:
    std::shared_ptr<SportsPlayer> ChoosePlayerToDraft(const DraftClass& draftClass, const SportsTeam& team) const override;

private:
    int GetValue(const SportsPlayer& prospect, const SportsTeam& team) const override;
};

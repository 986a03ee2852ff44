#pragma once
#include "SoccerPlayer.h"
#include "Sport.h"

class SoccerSport : public Sport {
public:
    bool Exists() const override { return true; }
    std::shared_ptr<TeamData> ReadTeamData() const override;
    std::shared_ptr<MinorTeam> MakeMinorTeam() const override;
    std::shared_ptr<IPostmanEngine> MakePostmanEngine() const override;
    std::shared_ptr<IPersonaEngine> MakePersonaEngine() const override;
    std::shared_ptr<ITavrelEngine> MakeTavrelEngine() const override;

    void Init() override;
    void RestartGame() override;
    std::shared_ptr<Season> GetSeason() override;
    void FinishGameDay(Season& season, IAnalyticsSender& analyticsSender, bool shouldSave) override;
    void StartNextSeason(Season& season, SportsTeam& coachTeam) override;
    void SaveSeason(bool saveGameDays) override;
    bool CleanTradeOffers(const Season& season, std::vector<TradeOffer>& offers) override;

    std::vector<std::shared_ptr<SportsPlayer>> GetLegends() override;
    bool CanBeReward(const SportsPlayer& legend) const override { return GetLegendaryTiers(legend) == 0; }
    int GetLegendaryTiers(const SportsPlayer& legend) const override;
    int GetShopContractYears() const override { return 7; }
    const IMyPlayerSportsEngine* GetMyPlayerRules() const override;

    void LevelUpFavoritePlayer(SportsPlayer& player, int level) override { dynamic_cast<SoccerPlayer&>(player).LevelUpFavoritePlayer(level); }

    QString GetPlayerPositionLabel(const SportsPlayer& player) const override;
    QString GetPlayerPositionAcronym(const SportsPlayer& player) const override;
};

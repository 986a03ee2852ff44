#pragma once
#include "BaseballGameConfig.h"
#include "BaseballGameScore.h"
#include "BaseballTeam.h"
#include "SeasonOf.h"
#include "SportsTeamStats.h"

struct BaseballSeasonConfig : SeasonConfig {
    bool IsRetroMode = false;               // home runs are rare
};

// The baseball league: 30 clubs in three divisions, 82 days in series of two, then a knockout in which six clubs wait for two of four.
class BaseballSeason : public SeasonOf<BaseballTeam, SportsTeamStats, BaseballGameDay> {
public:
    std::shared_ptr<BaseballTeam> freeAgentsTeam;
    std::vector<QString> ListPlayoffsWildcardTeamIds, ListPlayoffsSecondRoundTeamIds;
    int ShouldBalancePitching = 0;          // -2 to 3, see BaseballGameConfig
    QString MvpBatterId, MvpPitcherId, RookieYearId;

    void PlayGame(GameScore& game) override;
    BaseballGameConfig GetGameConfig(const GameScore& game) const;
    void GenerateGameDayForDay(int day) override;
    std::vector<std::vector<QString>*> GetPlayoffsRounds() override {
        return {&ListPlayoffsWildcardTeamIds, &ListPlayoffsTeamIds, &ListPlayoffsSecondRoundTeamIds, &ListPlayoffsFinaleTeamIds};
    }
    void GiveSpecialPlayer(SportsTeam& playerTeam) override;
    void GiveStar(SportsTeam& playerTeam) override;
    void OnInternationalPickDone(SportsTeam& playerTeam, const std::shared_ptr<SportsPlayer>& prospect) override;
    QString GetSeasonMvpId() const override { return MvpBatterId; }
    QString GetSeasonRoyId() const override { return RookieYearId; }
    void OnDayPlayed() override { BalancePitching(); }
    std::shared_ptr<SportsPlayer> FindCupMvp(const GameScore& lastMatch) const override;
    void OnFounded(SportsTeam& playerTeam) override;
    void SendOwnNews(SportsTeam& playerTeam, const LeagueServices& services) override;
    void OnContractDecided(const SportsPlayer& player, bool hasSigned) override;
    void UpdatePopularity(const GameScore& game, SportsTeam& winner, SportsTeam& loser) override;
    int CountMovingFans(double usual, bool areRivals) const override { return int(usual) + areRivals; }
    void UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& stats) override;
    void AddTeamTitlesAtSeasonEnd(SportsTeam& playerTeam, IPostmanEngine& postmanEngine) override;
    bool IsPlayerWorthyOfTheHall(const SportsPlayer& player) const override;
    std::shared_ptr<SportsTeam> FindClubOfHero(const SportsPlayer& player, const std::shared_ptr<SportsTeam>& lastTeam) const override;
    void TrainSkill(SportsPlayer& player, SportsTeam& team, int skill) override;
    void RestartSeason() override;
    void InviteFreshmen() override;
    void CompleteSquad(SportsTeam& team, bool isManagedByComputer) override;

    BaseballTeam::BatterList AllListBatters() const;
    BaseballTeam::PitcherList AllListPitchers() const;

protected:
    std::shared_ptr<BaseballTeam>& FreeAgents() override { return freeAgentsTeam; }

private:
    void Sign(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player, int years) const;
    void BalancePitching();
    void PlayFantasyDraftClass();
    void SpreadLegends();
    void FoundDivisions(SportsTeam& playerTeam);
};

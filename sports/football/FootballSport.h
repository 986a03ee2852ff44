/*
 * Declares football as one of the sports the game can be played with. Code that knows only Sport
 * reaches football's rules, classes, tables and texts through these overrides. Some of them create
 * objects that the caller then shares, others return references or a pointer to constant objects
 * that live as long as the program. Matches and seasons come in as their general types and are
 * cast back to football's own inside.
 */
#pragma once
#include "Sport.h"

class FootballSport : public Sport {
public:
    /* Defined in FootballRules.cpp, apart from the other methods. */
    const LeagueRules& GetRules(const SeasonConfig& config) const override;
    const Awarder& GetAwarder() const override;
    std::shared_ptr<SportsTeam> MakeTeam(const QString& city, const QString& name, const QString& color) const override;
    std::shared_ptr<Season> MakeSeason() const override;
    SportsTeam::Rosters ReadRosters(const SeasonConfig& config) const override;
    std::shared_ptr<SportsSeasonHistory> DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const override;
    std::shared_ptr<SeasonStatsHistory> DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const override;
    std::shared_ptr<MinorTeam> MakeMinorTeam() const override;
    std::shared_ptr<DraftClass> MakeDraftClass() const override;
    std::shared_ptr<CommonDraftEngine> MakeDraftEngine() const override;

    std::shared_ptr<IPostmanEngine> MakePostmanEngine() const override;
    std::shared_ptr<IPersonaEngine> MakePersonaEngine() const override;
    std::shared_ptr<ITavrelEngine> MakeTavrelEngine() const override;
    std::shared_ptr<INeverendingEngine> MakeNeverendingEngine() const override;

    bool HasDynamicDifficulty() const override { return true; }

    void Init() override;
    void RestartGame() override;
    /* Empty or filled according to the match FootballDataContainer holds at that moment. */
    std::optional<Score> GetCurrentScore() const override;
    void DeleteCurrentGame() override;
    ChallengeCounts CountForChallenges(const GameScore& result, bool isHome) const override;

    std::vector<std::shared_ptr<SportsPlayer>> GetLegends() override;

    int GetShopContractYears() const override { return 7; }
    /* The object stays the sport's own; callers just look at it. */
    const IMyPlayerSportsEngine* GetMyPlayerRules() const override;

    const SportTables& Tables() const override;
    QString GetPlayerPositionLabel(const SportsPlayer& player) const override;
    QString GetPlayerPositionAcronym(const SportsPlayer& player) const override;
};

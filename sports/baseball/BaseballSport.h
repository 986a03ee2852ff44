/*
 * Gives the general Sport interface its baseball side, so that code holding a Sport can get rules,
 * clubs, seasons, tables and engines without naming the sport. What the factory methods make comes
 * back as a shared_ptr, mostly to a general base type, so the caller shares ownership and sees the
 * base interface. Most methods are const and leave this object's own members as they are. Those
 * that are not, such as Init, RestartGame, DeleteCurrentGame and LevelUpFavoritePlayer, are free
 * to change it.
 */
#pragma once
#include "Sport.h"

/* Naming the type is enough for a shared_ptr in a declaration; whoever uses the player returned by
   MakePlayerFromAbroad needs the full class. */
class BaseballPlayer;

class BaseballSport : public Sport {
public:
    const LeagueRules& GetRules(const SeasonConfig& config) const override;
    const Awarder& GetAwarder() const override;
    std::shared_ptr<SportsTeam> MakeTeam(const QString& city, const QString& name, const QString& color) const override;
    std::shared_ptr<Season> MakeSeason() const override;
    std::shared_ptr<SeasonConfig> MakeConfig() const override;
    std::vector<Scenario> FindOwnScenarios() const override;
    QString GetScenariosFolder() const override;
    SportsTeam::Rosters ReadRosters(const SeasonConfig& config) const override;
    std::shared_ptr<SportsSeasonHistory> DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const override;
    std::shared_ptr<SeasonStatsHistory> DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const override;
    std::shared_ptr<MinorTeam> MakeMinorTeam() const override;
    std::shared_ptr<DraftClass> MakeDraftClass() const override;
    std::shared_ptr<CommonDraftEngine> MakeDraftEngine() const override;

    std::shared_ptr<WorldCup> MakeWorldCup() const override;
    std::shared_ptr<WorldCup> MakeAlumniCup() const override;
    std::shared_ptr<WorldCup> MakeStudentsCup() const override;

    std::shared_ptr<IPostmanEngine> MakePostmanEngine() const override;
    std::shared_ptr<IPersonaEngine> MakePersonaEngine() const override;
    std::shared_ptr<ITavrelEngine> MakeTavrelEngine() const override;
    std::shared_ptr<INeverendingEngine> MakeNeverendingEngine() const override;

    void Init() override;
    void RestartGame() override;
    std::optional<Score> GetCurrentScore() const override;
    void DeleteCurrentGame() override;
    ChallengeCounts CountForChallenges(const GameScore& result, bool isHome) const override;
    int CountForGoal(const GameScore& result, bool isHome, const QString& playerId, int goalType) const override;

    std::shared_ptr<SportsPlayer> MakeProdigy(const ProdigyCharacter& character) const override;
    Honours GetHonours(const SportsPlayer& player) const override;
    /* A plain pointer, unlike the factories' results: it passes no ownership, so the caller must
       not delete it. */
    const IMyPlayerSportsEngine* GetMyPlayerRules() const override;
    std::vector<std::shared_ptr<SportsPlayer>> GetLegends() override;
    std::shared_ptr<SportsPlayer> DrawLegend(const std::vector<std::shared_ptr<SportsPlayer>>& legends) const override;
    void LevelUpFavoritePlayer(SportsPlayer& player, int level) override;

    std::shared_ptr<SportsPlayer> MakeProspect() const override;
    /* Static and no override: it can be called without a sport object, and it returns the baseball
       type, so the caller needs no cast. */
    static std::shared_ptr<BaseballPlayer> MakePlayerFromAbroad(bool isBatter);
    std::vector<ScoutedSkill> GetScoutedSkills(const SportsPlayer& player) const override;

    const SportTables& Tables() const override;
    QString GetPlayerPositionLabel(const SportsPlayer& player) const override;
    QString GetPlayerPositionAcronym(const SportsPlayer& player) const override;

    int GetMoraleToLeave(const SportsPlayer& player) const override;
    double AdjustOfferPrice(const SportsTeam& team, const SportsPlayer& player, double price) const override;
    double GetPriceByFigures(const SportsPlayer& player, double price) const override;
    /* The list itself is const, but the club and the men the list points to can be changed through
       these parameters. */
    bool SearchForFreeAgents(SportsTeam& team, const std::vector<std::shared_ptr<SportsPlayer>>& players, int offseasonDay,
                             bool isLookingForBigFish) override;
};

/*
 * Declares the soccer implementation of the Sport interface, through which general code can work
 * without naming a soccer type. The class has no fields, so its methods share state only through
 * the singletons that the implementation uses. The factory methods return shared pointers to the
 * base types, and later calls take those objects back and cast them to their soccer types. Objects
 * of different sports must therefore not be mixed.
 */
#pragma once
#include "SoccerPlayer.h"
#include "Sport.h"

class SoccerSport : public Sport {
public:
    const LeagueRules& GetRules(const SeasonConfig& config) const override;
    const Awarder& GetAwarder() const override;
    std::shared_ptr<SportsTeam> MakeTeam(const QString& city, const QString& name, const QString& color) const override;
    std::shared_ptr<Season> MakeSeason() const override;
    std::shared_ptr<SeasonConfig> MakeConfig() const override;
    QStringList GetCountries() const override;
    // Changes the config in place; GetCities and ReadRosters depend on the country set here, so it
    // has to be chosen before they are called.
    void SetCountry(SeasonConfig& config, const QString& country) const override;
    std::vector<City> GetCities(const SeasonConfig& config) const override;             // of its country
    SportsTeam::Rosters ReadRosters(const SeasonConfig& config) const override;
    std::shared_ptr<SportsSeasonHistory> DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const override;
    std::shared_ptr<SeasonStatsHistory> DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const override;

    std::shared_ptr<TeamData> ReadTeamData() const override;
    std::shared_ptr<MinorTeam> MakeMinorTeam() const override;
    std::shared_ptr<DraftClass> MakeDraftClass() const override;
    std::shared_ptr<WorldCup> MakeWorldCup() const override;
    std::shared_ptr<IPostmanEngine> MakePostmanEngine() const override;
    std::shared_ptr<IPersonaEngine> MakePersonaEngine() const override;
    std::shared_ptr<ITavrelEngine> MakeTavrelEngine() const override;

    bool HasArcadeMode() const override { return true; }
    bool HasDynamicDifficulty() const override { return true; }
    bool HasOnlinePlay() const override { return true; }

    // Registers the soccer player class, then initialises the container, then adds the soccer
    // random events.
    void Init() override;
    void RestartGame() override;
    // Holds no value when no game is in progress.
    std::optional<Score> GetCurrentScore() const override;
    void DeleteCurrentGame() override;
    ChallengeCounts CountForChallenges(const GameScore& result, bool isHome) const override;
    int CountForGoal(const GameScore& result, bool isHome, const QString& playerId, int goalType) const override;
    bool CarryOut(const Trader::Deal& deal, const LeagueRules& rules, SportsTeam& coachTeam, SportsTeam& secondTeam) const override;

    // Hands out deep copies, so a caller may change a legend without touching the stored rosters.
    std::vector<std::shared_ptr<SportsPlayer>> GetLegends() override;
    // Only a legend of tier 0 can be a reward; one of tier 1 or above cannot.
    bool CanBeReward(const SportsPlayer& legend) const override { return GetLegendaryTiers(legend) == 0; }
    int GetLegendaryTiers(const SportsPlayer& legend) const override;
    int GetShopContractYears() const override { return 7; }
    // The pointer refers to an object that lives as long as the program, and the caller must not
    // delete it.
    const IMyPlayerSportsEngine* GetMyPlayerRules() const override;

    void LevelUpFavoritePlayer(SportsPlayer& player, int level) override { dynamic_cast<SoccerPlayer&>(player).LevelUpFavoritePlayer(level); }

    std::shared_ptr<SportsPlayer> MakeProspect() const override;
    std::vector<ScoutedSkill> GetScoutedSkills(const SportsPlayer& player) const override;

    const SportTables& Tables() const override;
    QString GetPlayerPositionLabel(const SportsPlayer& player) const override;
    QString GetPlayerPositionAcronym(const SportsPlayer& player) const override;
};

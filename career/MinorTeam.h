#pragma once
#include "ITeam.h"
#include "IdleGenerator.h"
#include "MinorCoach.h"
#include "OrderedMap.h"
#include "SharedList.h"

#include <optional>

class IPostmanEngine;
class SportsPlayer;
class SportsTeam;
struct City;
struct SeasonConfig;
struct TeamName;
struct UniversityData;

class IMinorTeam : public ITeam {
public:
    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;

    virtual double GetCurrentPayroll() const = 0;
    virtual double GetNextYearPayroll() const = 0;
    virtual bool HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) = 0;   // its match; won?
    virtual PlayerList GetListPlayers() const = 0;
    virtual std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId) const = 0;
};

// The club's second team whatever the sport: its division of ten, its coach, and what its wins earn. Its players are the sport's.
class MinorTeam : public IMinorTeam {
public:
    static constexpr int REVENUE_TYPE_TRAINING = 0, REVENUE_TYPE_MONEY = 1, REVENUE_TYPE_FANS = 2;
    static constexpr int TITLE_CHAMPION = 0;
    static constexpr int PROBABILITY_RETIRED_HIRE = 10, PROBABILITY_RETIRED_UNIVERSITY_HIRE = 50;

    QString id;
    QString Name, City, Color, Logo, CoachName;     // without a city of its own it has its club's
    int Wins = 0, Losses = 0;
    double Fans = 4, Money = 0;
    std::vector<int> ListFansGenerators, ListMoneyGenerators, ListTrainingPointsGenerators;     // one entry for each level
    std::vector<AiMinorTeam> ListAiTeams;
    std::vector<int> ListTitles;
    OrderedMap<QString, int> MapPlayerIdAndTraining;
    std::optional<::MinorCoach> MinorCoach;
    int Difficulty = 0;
    std::vector<::MinorCoach> listAvailableCoaches;

    MinorTeam();
    MinorTeam(const QString& name, const QString& color);
    virtual void GenerateTeam(const SeasonConfig&) {}           // its first players
    void CreateNewMinorTeam(const std::vector<TeamName>& teamNames, const std::vector<::City>& cities, const std::vector<QString>& lastNames);

    QString GetId() const override { return id; }
    double GetCurrentPayroll() const override;
    double GetNextYearPayroll() const override;
    std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId) const override;
    virtual void SetListPlayers(const PlayerList& players) = 0;
    void AddPlayerToMinorTeam(const std::shared_ptr<SportsPlayer>& player);
    void RemoveGivenPlayers(const PlayerList& players) override;
    // From the club and back. Neither happens with somebody who isn't there, or whom the club can't spare.
    bool SendDown(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player);
    virtual void RecallPlayerFromMinorTeam(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player);
    QString GetTeamCompleteName(const SportsTeam& coachTeam) const;
    PlayerList RetireOldPlayers();
    double WinningPercentage() const { return Wins + Losses == 0 ? 0 : double(Wins) / (Wins + Losses); }

    // What a win earns: fans and money for itself, training points for the club.
    int GeneratePoints(const IdleGeneratorsData& generators);
    IdleGenerator getGeneratorForRevenueType(const IdleGeneratorsData& generators, const std::vector<int>& owned, int revenueType) const;
    bool addFanGenerator(const IdleGeneratorsData& generators) { return AddGenerator(generators, ListFansGenerators, REVENUE_TYPE_FANS, Fans); }
    bool addMoneyGenerator(const IdleGeneratorsData& generators) { return AddGenerator(generators, ListMoneyGenerators, REVENUE_TYPE_MONEY, Fans); }
    bool addTrainingGenerator(const IdleGeneratorsData& generators) {
        return AddGenerator(generators, ListTrainingPointsGenerators, REVENUE_TYPE_TRAINING, Money);
    }
    void LevelUpMaxGenerators(const IdleGeneratorsData& generators);

    bool HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) override;
    void OnDayPassed();                                                     // with a match or without
    virtual void GivePotentialTrainingToPlayers();
    void ResetFaContracts();
    virtual void UpgradeTeamAfterSeason(bool isPreseason);
    virtual void ChangeTeamInCareerMode(const SportsTeam& newTeam);
    virtual double GetWinChance(bool hasBigLeagueTeamWon) const;            // without a coach
    virtual bool CanPlayerBeTrained(const SportsPlayer&) const { return false; }
    virtual int GetTrainingThreshold(const SportsPlayer&) const { return 50; }
    virtual int GetTrainingPointPerWin() const { return 1; }
    virtual int GetTrainingOfLesson(const SportsPlayer& player) const;     // that he collects until he has learnt something

    // Coaches: one is hired, the others can be. A hired one also stays among those until next year.
    const std::vector<::MinorCoach>& GetListAvailableCoaches(bool force);
    const ::MinorCoach& GenerateDefaultCoach();
    void RecruitCoach(const ::MinorCoach& coach);
    ::MinorCoach& GetCurrentCoach();
    bool OnPlayerRetires(const SportsPlayer& player);
    bool OnUniversityCoachRetires(const QString& name, int universityId, const QString& universityName);

    // The division.
    void GenerateAiTeams(const std::vector<TeamName>& teamNames, const std::vector<::City>& cities, const std::vector<QString>& lastNames);
    int GetDivisionRank() const;
    std::vector<AiMinorTeam> GetStandings(const SportsTeam& coachTeam) const;

protected:
    void ForgetPlayersWhoLeft();

private:
    // Books the result, lets the division play its day, and tells when the coach has won enough to learn something new.
    void FinishMinorGame(bool hasWon, const SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    bool AddGenerator(const IdleGeneratorsData& generators, std::vector<int>& owned, int revenueType, double& currency);
    void GenerateAiGames(std::vector<AiMinorTeam*> teams);
};

// A minor team with players of its sport, so that nobody has to cast.
template <class PlayerType> class MinorTeamOf : public MinorTeam {
public:
    std::vector<std::shared_ptr<PlayerType>> ListPlayers;

    using MinorTeam::MinorTeam;
    PlayerList GetListPlayers() const override { return CastList<SportsPlayer>(ListPlayers); }
    void SetListPlayers(const PlayerList& players) override { ListPlayers = CastList<PlayerType>(players); }
};

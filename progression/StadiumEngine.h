#pragma once
#include <QString>

#include <memory>
#include <vector>

class IPersonaEngine;
class IPostmanEngine;
class ITavrelEngine;
class PlayerProfile;
class Season;
class SportsTeam;

struct StadiumData {};

// A club's ground, with money of its own.
class Stadium {
public:
    static constexpr int MAX_SIZE = 4;

    QString TeamId, Name;
    int Size = 0;
    double Money = 7;
    QString DirectorName = "";

    void AddMoney(double bonus, bool /*isGameEarning*/) { Money = Money + bonus > 0 ? Money + bonus : 0; }
    int GetExtensionPrice() const;
    bool CanBuildExtension() const { return Size < MAX_SIZE; }
};

class IStadiumContainer {
public:
    virtual ~IStadiumContainer() = default;
    virtual std::vector<Stadium>& GetListStadiums() { return stadiums; }
    virtual Stadium* GetNullableStadiumByTeamId(const QString& /*teamId*/) { return nullptr; }
    virtual Stadium* GetStadiumByTeamId(const QString& teamId) { return GetNullableStadiumByTeamId(teamId); }
    virtual void SaveListStadiums() {}
    virtual void RestartGame() {}

private:
    std::vector<Stadium> stadiums;
};

// What a home game brings, and what a club builds from it.
class StadiumEngine {
public:
    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;
    struct HomeGame {
        int SeasonDay = 0, HomeTeamFans = 0, VisitorTeamFans = 0, Streak = 0;
        bool ShouldBuild = false;
        QString GameDayId, GamescoreId;
        bool IsRivalryOrPlayoffs = false;
        int VisitorConference = 0;
    };

    static StadiumEngine& GetInstance() { static StadiumEngine engine; return engine; }
    IStadiumContainer StadiumContainer;

    void InitStadiumData(const StadiumData&) {}
    std::vector<Stadium>& GenerateStadiumsForTeams(const TeamList&, const std::vector<QString>& /*names*/,
                                                   const std::vector<QString>& /*patterns*/) { return StadiumContainer.GetListStadiums(); }
    double OnGameEnded(Stadium&, const HomeGame&, IPersonaEngine&, IPostmanEngine&) { return 0; }     // the money earned
    void GiveAwards(Season&, const QString& /*coachTeamId*/, IPersonaEngine&, ITavrelEngine&, IPostmanEngine&) {}
    void GiveMoneyForLegendsContest(SportsTeam*, int /*money*/) {}
    void ManageChefChallenge(Season&, PlayerProfile&) {}
    void ManageJerseySales(const TeamList&) {}
    void OnSeasonEnded(std::vector<Stadium>&, const QString& /*playerTeamId*/, IPostmanEngine&) {}
};

#pragma once
#include "StadiumContainer.h"

class IPostmanEngine;
class Season;
class SportsTeam;
struct LeagueServices;

// What a home match brings, what can be built from it, and who has the best ground. StadiumEngine.cpp has the matches and the
// year, StadiumBuilding.cpp prices, builders and cooks.
class StadiumEngine {
public:
    struct HomeGame {
        int HomeTeamFans = 0, VisitorTeamFans = 0;
        int Streak = 0;                                                 // of the home club: 3 wins, or -3
        bool IsRivalryOrPlayoffs = false;
        double ShareOfMoney = 1;                                        // the longer the season, the less one match brings
        bool ShouldBuild = false;                                       // the computer decides what
        QString GameDayId, GamescoreId;
    };
    enum Ranking : int { ATTENDANCE, FOOD, SHOPPING, FAMILY };          // what stadiums are compared by
    static constexpr Ranking RANKINGS[] = {ATTENDANCE, FOOD, SHOPPING, FAMILY};

    ::StadiumData StadiumData;
    ::StadiumContainer StadiumContainer;

    static StadiumEngine& GetInstance();

    // The league.
    void GenerateStadiumsForTeams(const Season& season);
    void OnGameSaveLoaded();                                            // a league from before there were stadiums gets its own
    double OnGameEnded(Stadium& stadium, const HomeGame& game, IPostmanEngine& postmanEngine);          // the money earned
    void GiveMoneyForLegendsContest(const SportsTeam* host);
    void GiveAwards(const LeagueServices& services);
    void OnSeasonEnded(const QString& playerTeamId);
    std::vector<const Stadium*> GetRanking(Ranking ranking);            // the best first
    static Stadium::Award GetAward(Ranking ranking);                    // that its first gets at the season's end
    int GetPlace(const Stadium& stadium, Ranking ranking);              // from 1; who has nothing yet is last
    int GetRankingValue(const Stadium& stadium, Ranking ranking) const;

    // What stands there.
    std::vector<const StadiumShop*> GetListStadiumShops(const Stadium& stadium) const;     // decorations too
    int CountShops(const Stadium& stadium) const;
    int CountDecorations(const Stadium& stadium) const;
    double GetMoneyMadeByShops(const Stadium& stadium) const;           // in a match like any other

    // Building.
    double GetShopPrice(const Stadium& stadium, const StadiumShop& shop) const;            // or a decoration's
    double GetShopRevenue(const StadiumShop& shop) const;                                  // in a match like any other
    int GetShopExtraSpotPrice(const Stadium& stadium) const;
    bool BuyExtraSpot(Stadium& stadium) const;
    std::vector<const StadiumShop*> GetShopsToBuild(const Stadium& stadium, bool isDecoration) const;   // for whom there is room at this size
    void BuildSomethingIfNeeded(Stadium& stadium) const;

    // The menu.
    std::vector<int> GetListAvailableFoodItems(const Stadium& stadium) const;
    void ReorganizeStadiumMenu(Stadium& stadium) const;
    float GetFoodFactor(const Stadium& stadium, const StadiumFood& food) const;
    int GetFanPoints(const Stadium& stadium) const;
    int GetFamilyPoints(const Stadium& stadium) const;

private:
    int GetShopsAttendanceBonus(const Stadium& stadium) const;
    int CountShopsOfLevel(const Stadium& stadium, int level) const;
    double GetShopPriceOfLevel(const Stadium& stadium, int level) const;
    int SumMenu(const Stadium& stadium, int StadiumFood::*value) const;
    void AddNewShop(Stadium& stadium) const;
    void AddNewDecoration(Stadium& stadium) const;
};

#pragma once
#include "StadiumContainer.h"

class IPostmanEngine;
class PlayerProfile;
class Season;
class SportsPlayer;
class SportsTeam;
struct LeagueServices;

// What a home match brings, what can be built from it, and who has the best ground. StadiumEngine.cpp has the matches and the
// year, StadiumBuilding.cpp prices, builders and menus, StadiumVisitors.cpp tourists and guests, StadiumKitchen.cpp chefs and their show,
// StadiumMonuments.cpp what reminds of great days.
class StadiumEngine {
public:
    struct HomeGame {
        int HomeTeamFans = 0, VisitorTeamFans = 0;
        int Streak = 0;                                                 // of the home club: 3 wins, or -3
        bool IsRivalryOrPlayoffs = false;
        double ShareOfMoney = 1;                                        // the longer the season, the less one match brings
        int SeasonDay = 0;
        bool ShouldBuild = false;                                       // the computer decides what
        QString GameDayId, GamescoreId;
    };
    enum Ranking : int { ATTENDANCE, FOOD, SHOPPING, FAMILY, TOURISTS, MUSEUM };       // what stadiums are compared by

    ::StadiumData StadiumData;
    ::StadiumContainer StadiumContainer;

    static StadiumEngine& GetInstance();

    // The league.
    void GenerateStadiumsForTeams(const Season& season);
    void OnGameSaveLoaded();                                            // a league from before there were stadiums gets its own
    double OnGameEnded(Stadium& stadium, const HomeGame& game, IPostmanEngine& postmanEngine);          // the money earned
    void GiveMoneyForLegendsContest(const SportsTeam* host);
    void GiveAwards(const LeagueServices& services);
    void ManageJerseySales(const Season& season);                       // of one day
    void OnSeasonEnded(const QString& playerTeamId);
    std::vector<Ranking> GetRankings() const;                           // those of this sport
    std::vector<const Stadium*> GetRanking(Ranking ranking);            // the best first
    static Stadium::Award GetAward(Ranking ranking);                    // that its first gets at the season's end
    int GetPlace(const Stadium& stadium, Ranking ranking);              // from 1; who has nothing yet is last
    int GetRankingValue(const Stadium& stadium, Ranking ranking) const;

    // What stands there.
    std::vector<const StadiumShop*> GetListStadiumShops(const Stadium& stadium) const;     // decorations too
    int CountShops(const Stadium& stadium) const;
    int CountDecorations(const Stadium& stadium) const;
    double GetMoneyMadeByShops(const Stadium& stadium) const;           // in a match like any other
    double GetMoneyMadeByDecorations(const Stadium& stadium) const;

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
    // For the home crowd, or for visitors of their own kind.
    float GetFoodFactor(const Stadium& stadium, const StadiumFood& food, const StadiumPopulationMetadata* population = nullptr) const;
    int GetFanPoints(const Stadium& stadium) const;
    int GetFamilyPoints(const Stadium& stadium) const;

    // Tourists come to some sports, and now and then somebody known.
    struct Needs {                                                      // in percent; what there is too much of counts, too
        int Food = 0, Shops = 0, Monuments = 0, Events = 0;
        int GetAverage() const { return (Food + Shops + Monuments + Events) / 4; }
    };
    bool AreTouristsEnabled() const;
    Needs GetTouristNeeds(const Stadium& stadium) const;
    QString GetTouristReport(const Stadium& stadium) const;             // what they miss most
    const StadiumGuest* GetGuest(const Stadium& stadium) const;

    // Chefs. Who is on the market stays there until he is hired, or the program ends.
    bool AreChefsAvailable() const { return StadiumData.AreChefsAvailable; }
    const std::vector<StadiumChef>& GetListAvailableChefs();
    bool RecruitChef(SportsTeam& coachTeam, const QString& chefId);     // for training points
    void FillEmptyChefsSpot(const QString& coachTeamId);

    // The cooking show, once a season.
    void ManageChefChallenge(const Season& season, const PlayerProfile& player);       // opens it, on its day
    bool IsChefChallengeAvailable(const Season& season, const QString& coachTeamId);
    bool IsChefChallengeInProgress(const QString& coachTeamId);
    void StartChefChallenge(const QString& coachTeamId);
    std::vector<const StadiumMeal*> GetListAvailableMealsForTheme(FoodIngredient theme) const;     // three at most
    void OnMealPickedByCoach(const QString& mealId, const QString& coachTeamId);        // all cook, and are graded; who is out picks nothing
    void EndCurrentRound();
    bool CloseChefShow(SportsTeam& coachTeam);                          // pays when it is finished
    QString ReplaceShowText(const QString& text, const Stadium& coachStadium);

    // Monuments, each from a great day. Built within a day of the wall clock.
    const StadiumSouvenir* BuildSouvenir(Season& season, Stadium& stadium, const Souvenir& souvenir, StadiumSouvenir::SouvenirSection section,
                                         StadiumSouvenir::SouvenirMonumentType type);   // none when it can't be paid or has no place
    bool HasDayToRemember(const Stadium& stadium);                      // a great one without a monument, and the money for it
    std::vector<StadiumSouvenir> GetListSouvenirsBySection(StadiumSouvenir::SouvenirSection section);
    const StadiumSouvenir* GetCurrentlyBuildingSouvenir();
    const StadiumSouvenir* GetSouvenirById(const QString& id);
    static QString GetSouvenirName(Season& season, const Souvenir& souvenir);     // whom or what it honours

private:
    StadiumChef GenerateChef(bool hasBio) const;
    void StartCurrentRound();
    int GradeChef(const Stadium& stadium, const StadiumChefChallenge& show, const StadiumMeal* meal, bool isCoach) const;
    int GetMuseumValue(const Stadium& stadium) const;
    void ReceiveTourists(Stadium& stadium) const;
    void ManageSpecialGuests(Stadium& stadium, const HomeGame& game, IPostmanEngine& postmanEngine) const;
    QString DescribeSouvenir(const Souvenir& souvenir, const StadiumSouvenir& monument, const SportsPlayer* player) const;
    int GetShopsAttendanceBonus(const Stadium& stadium) const;
    int CountShopsOfLevel(const Stadium& stadium, int level) const;
    double GetShopPriceOfLevel(const Stadium& stadium, int level) const;
    int SumMenu(const Stadium& stadium, int StadiumFood::*value) const;
    void AddNewShop(Stadium& stadium) const;
    void AddNewDecoration(Stadium& stadium) const;

    std::vector<StadiumChef> availableChefs;
};

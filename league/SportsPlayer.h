#pragma once
#include "GameConsts.h"
#include "SportsContract.h"

#include <QStringList>

#include <memory>
#include <vector>

class MyFranchisePlayer;
class Season;
struct SeasonConfig;

// What every player has whatever the sport, and the rules that act on one player: how he answers an offer, what he wants,
// what his training costs, when he retires. Ratings, price and growth are the sport's.
class SportsPlayer {
public:
    static constexpr int PLAYER_LEVEL_ROOKIE = 0, PLAYER_LEVEL_NORMAL = 1, PLAYER_LEVEL_ELITE = 2, PLAYER_LEVEL_ALL_STAR = 3;
    static constexpr float ROOKIE_LEVEL_COEFF = 0.85f, ELITE_LEVEL_COEFF = 1.1f, ALL_STAR_LEVEL_COEFF = 1.3f;
    static constexpr int GENDER_FEMALE = 0, GENDER_MALE = 1;
    static constexpr int LOW_MORALE_NEGOTIATION_STOP = 25;
    static constexpr int MORALE_LOST_BY_REFUSAL = 16, MORALE_LOST_BY_REPETITION = 32;      // in talks about his contract

    enum SportsTrainingType : int { Stat1, Stat2, Stat3, Stat4, Stat5 };

    QString Id;
    QString FirstName = "", Name = "", Nickname = "";
    int Age;
    int PlayerLevel = PLAYER_LEVEL_NORMAL;
    QString UniqueId;               // of a legend
    bool IsShiny = false;
    QString EventId;
    int Morale = 50, Energy = 100;
    int Potential = 0;
    int TrainingBonus = 0;          // the general training level
    int TrainingBonusStats2 = 0, TrainingBonusStats3 = 0, TrainingBonusStats4 = 0, TrainingBonusStats5 = 0;
    double InitialGames = 0;        // of earlier seasons
    int SeasonGames = 0;
    int SeasonsCount = 1;
    int Personality = 0;
    double Greedyness;
    double MinAskedPriceForContract = 0;
    std::shared_ptr<SportsContract> CurrentContract, NextContract;
    std::vector<std::shared_ptr<SportsContract>> ListOfferedContract;
    std::vector<int> ListTitles;
    int DraftRound = -1;
    QString DraftTeamId;
    int DraftPick = -1, DraftYear = -1;
    int UniversityId;
    QString LastTeamId;
    int Popularity = 0;
    int JerseyNumber = 1;
    int Gender = GENDER_MALE;
    int InjuryDays = 0;
    int CupTitles = 0;
    std::vector<int> PastRatings;               // at the end of each season, the last one last
    int ContinentId = -1;
    QString OriginCity;
    bool IsCoverAthlete = false, IsBestPlayerOfAllTime = false, IsMyFranchisePlayer = false, IsNeter = false;

    // Kept by the sports that have them.
    std::vector<double> ListSeasonWars;         // wins above replacement of finished seasons

    SportsPlayer();
    virtual ~SportsPlayer() = default;
    void GenerateNewId();

    // A copy of a player is that player: the same class and the same id.
    bool operator==(const SportsPlayer& other) const;
    virtual QString ToString() const;

    // What only the sport knows.
    virtual int GetPlayerPrice() const = 0;
    virtual int GetPlayerRating() const = 0;
    virtual bool IsReadyForRetirement() const = 0;
    virtual bool IsMvp() const = 0;
    virtual void EvolvePlayerIfNeeded() = 0;
    virtual void CheckForTitles() = 0;
    virtual bool IsPlayingAtPosition(const QString& position) const = 0;
    virtual void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore) = 0;
    virtual bool IsHot() const = 0;
    virtual bool IsCold() const = 0;
    virtual bool HasReceivedSixthStarTraining() const = 0;
    virtual int GetGeneralTrainingLevel() const = 0;
    virtual bool ShouldRetireBecauseOfPerformance() const = 0;
    virtual double GetSeasonMerit() const = 0;                  // what he did this season, for whoever elects the best …
    virtual double GetMeritOfWeek() const = 0;                  // … and since the last election of the week
    virtual void StartNewWeek() = 0;
    virtual void OnPlayerGenerated() {}                         // completes one from the rosters
    virtual void SaveSeasonWar() {}

    double PlayedGames() const { return InitialGames + SeasonGames; }
    double ContractFormatted() const { return CurrentContract ? CurrentContract->money : 0; }
    bool IsFemale() const { return Gender == GENDER_FEMALE; }
    bool IsLegendary() const { return !UniqueId.isEmpty(); }
    bool IsInjured() const { return InjuryDays > 0; }
    QString GetGenderQualifier() const;
    QString GetGenderArticle() const;
    QString GetGenderOwning() const;
    QString GetTitleLabel(const QStringList& titles) const;

    void changeMorale(int newMoral);
    void addOrRemoveMorale(int moralBonus) { changeMorale(Morale + moralBonus); }
    void changeEnergy(int newEnergy);
    void addOrRemoveEnergy(int bonus) { changeEnergy(Energy + bonus); }
    void AddPopularity(int bonus);
    void upgradePlayerLevel(int newLevel);
    void setPlayerPotential(int newPotential);
    void BecomesBestPlayerOfAllTime();
    void AddCupTitle() { ++CupTitles; }

    static int GetRandomPlayerLevel();
    virtual double GetCoeffByLevel() const;
    virtual float GetBasePrice() const;
    virtual void GeneratePotential();
    virtual int GetPlayerRatingForTrade() const { return GetPlayerRating(); }
    virtual int GetDraftRating() const { return GetPlayerRating(); }    // what scouts see in him, up to 80
    int GetPlayerPriceForTrade() const;
    double GetAskedSalary() const;                                      // of a club that he isn't at

    virtual void UpdatePlayerAfterSeason(bool fromPreSeason);
    virtual void AddTitle(int title);
    virtual void BecomesAllStar();
    virtual void BecomesCoverAthlete();

    // Contracts.
    virtual int GetYearsWantedForContract() const;
    virtual bool HasPlayedFor(int games) const { return SeasonGames >= games; }     // … this season, or what counts as much
    virtual void GoesToFreeAgency();
    bool isEligibleForExtension() const;
    bool IsContractSoonExpiring() const;
    double getNextYearMoneyContract() const;
    bool hasAlreadyReceivedOfferFromTeam(const QString& teamId) const { return getContractOfferedByTeam(teamId) != nullptr; }
    std::shared_ptr<SportsContract> getContractOfferedByTeam(const QString& teamId) const;
    void addOneYearToContract();
    void AcceptContract(const std::shared_ptr<SportsContract>& contract, bool isFreeAgent);
    std::shared_ptr<SportsContract> EvaluateListOffers(bool isFreeAgent, bool isOffseason, const SeasonConfig& config);
    bool EvaluateContractOffer(const SportsContract& offer, bool isFreeAgent, bool isOffseason, const SeasonConfig& config) const;
    bool EvaluateContractOfferYears(const Season& season, int years, bool isExtension, int fansContractFactor) const;
    bool EvaluateExtensionContractOfferMoney(const Season& season, double money, int years, bool isExtension,
                                             int fansContractFactor, bool hasNoTradeClause, bool hasPlayerOption) const;

    bool ShouldRetireBecauseOfAge(int ageToRetire) const;
    bool WillSoonRetireBecauseOfAge() const;

    virtual double GetTransferPrice() const { return 0; }               // where clubs buy players
    virtual bool HasPotentialToTrain() const { return Potential > 0; }  // in the minor team

    // Training.
    int GetTrainingLevel(SportsTrainingType type) const;
    virtual bool CanTrainForClub() const { return TrainingBonus < GameConsts::TRAINING_MAX_LEVEL; }     // run by the computer
    virtual bool CanTrain(SportsTrainingType type) const { return GetTrainingLevel(type) < GameConsts::TRAINING_MAX_LEVEL; }
    virtual void TrainPlayer();
    virtual void TrainPlayer(SportsTrainingType type);
    virtual int GetNextTrainingLevelPrice() const;
    virtual int GetNextTrainingLevelPrice(SportsTrainingType type) const;
    virtual int GetNextTrainingLevelPriceAt(int currentLevel) const;
    virtual int GetSixthStarTrainingPrice() const;
    virtual bool CanReceiveSixthStarTraining() const;
    virtual void UpgradeSixthStarTraining();

    // Wins above replacement: from three seasons on they tell what is to come.
    static double GetWeightedWarFromWars(const std::vector<double>& wars, int age);
    virtual double GetProjectedWar() const;
    double GetWarForAge(int age) const;

    virtual void GetAnInjury(bool isHardCoreInjury, int days);
    void RestForInjury(bool isTrying);

    virtual void UpdateFromFranchisePlayer(const MyFranchisePlayer& franchisePlayer);
    virtual void UpdateFromFranchisePlayer(int stat1, int stat2, int stat3, int stat4, int stat5);
};

#pragma once
#include "ProdigyCharacter.h"

#include <memory>

class PlayerProfile;
struct SeasonConfig;
class SportsTeam;
struct ProceduralTextMetadata;
struct UniversityMetadata;

// The career of a prodigy, game by game, until he joins the user's club. One a game.
class ProdigyEngine {
public:
    ::ProdigyMetadata ProdigyMetadata;

    static ProdigyEngine& GetInstance() { static ProdigyEngine engine; return engine; }
    void InitMetadata(const ::ProdigyMetadata& metadata, const ProceduralTextMetadata&) { ProdigyMetadata = metadata; }
    void RestartGame() { current.reset(); }

    bool IsInvited(const PlayerProfile& player, const SeasonConfig& config) const;      // by a coach, from the second season on, until he has joined
    ProdigyCharacter* GetCharacter();                               // none before he is found
    void CreateCharacter(const QString& position, const QString& firstName, const QString& lastName);
    void SaveProdigy();

    // Skills cost skill points, which training turns points into. Each year lets him grow further.
    static int GetMaxSkillLevel(int level) { return 25 * level + 25; }
    int GetUpgradePrice(int skill, int quantity);
    bool TrainPlayer(int skill, int quantity);
    bool DoTraining(int index);
    int GetItemsBonus(const ProdigyCharacter& character, int skill) const;

    // Games.
    bool IsYearOver();
    void SimulateGame();

    // What happens to him besides.
    const ProdigyRandomEvent* GenerateEventIfNeeded();
    const ProdigyRandomEvent* GetWaitingEvent();                    // until there is an answer
    QString GetText(const QString& text) const;                     // with the names of those around him
    void ApplyChoice(const ProdigyRandomEventChoice& choice);

    // Equipment.
    void GenerateShopItems();
    void GenerateShopItemsIfNeeded();
    bool RefreshShop();                                             // for points
    std::vector<const ProdigyEquipment*> GetItemsAvailableInShop();
    int GetFullPrice(const ProdigyEquipment& item) const;
    int GetItemPrice(const ProdigyEquipment& item);                 // less for the weekend's bargain
    bool IsItemDiscounted(const ProdigyEquipment& item) { return GetCharacter()->WeekendDiscountItemId == item.Id; }
    bool BuyItem(const QString& id);
    void EquipItem(const QString& id);

    // From year to year.
    void StartNextYear(const UniversityMetadata* university, const QString& coachName);
    bool IsProdigyCareerOver();
    void EndProdigy(SportsTeam& coachTeam, PlayerProfile& player);

private:
    void GeneratePlayerEntourage();
    std::pair<int, int> GeneratePitcherScoringLine(ProdigyGameResult& result);      // runs, and how well he played
    std::pair<int, int> GenerateBatterScoringLine(ProdigyGameResult& result);
    void GiveRewardAfterGame(ProdigyGameResult& result);

    std::optional<std::shared_ptr<ProdigyCharacter>> current;
};

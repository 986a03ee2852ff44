#pragma once
#include "GameType.h"

#include <QString>

#include <memory>
#include <vector>

class GameDay;
class IAnalyticsSender;
class IMyPlayerSportsEngine;
class INeverendingEngine;
class IPersonaEngine;
class IPostmanEngine;
class ITavrelEngine;
class MinorTeam;
class Season;
class SportsPlayer;
class SportsTeam;
struct TeamData;
struct TradeOffer;

// What the core asks of the sport that is played. A sport that isn't there answers none.
class Sport {
public:
    virtual ~Sport() = default;
    static Sport& Of(GameType type);
    static Sport& Current();

    virtual bool Exists() const { return false; }

    // Its own kinds of things.
    virtual std::shared_ptr<IPostmanEngine> MakePostmanEngine() const;
    virtual std::shared_ptr<IPersonaEngine> MakePersonaEngine() const;
    virtual std::shared_ptr<ITavrelEngine> MakeTavrelEngine() const;
    virtual std::shared_ptr<INeverendingEngine> MakeNeverendingEngine() const;
    virtual std::shared_ptr<TeamData> ReadTeamData() const;
    virtual std::shared_ptr<MinorTeam> MakeMinorTeam() const { return nullptr; }

    // The running game.
    virtual void Init() {}                              // reads its resources
    virtual void RestartGame() {}
    virtual std::shared_ptr<Season> GetSeason() { return nullptr; }
    virtual void FinishGameDay(Season&, IAnalyticsSender&, bool /*shouldSave*/) {}
    virtual void StartNextSeason(Season&, SportsTeam&) {}
    virtual void SaveSeason(bool /*saveGameDays*/) {}
    virtual bool CleanTradeOffers(const Season&, std::vector<TradeOffer>&) { return false; }     // whether one was dropped

    // Its legends, and what it does for favourites.
    virtual std::vector<std::shared_ptr<SportsPlayer>> GetLegends() { return {}; }
    virtual bool CanBeReward(const SportsPlayer&) const { return true; }
    virtual int GetLegendaryTiers(const SportsPlayer&) const { return 0; }
    virtual int GetShopContractYears() const { return 5; }
    virtual void LevelUpFavoritePlayer(SportsPlayer&, int /*level*/) {}
    virtual const IMyPlayerSportsEngine* GetMyPlayerRules() const { return nullptr; }            // of the single player's career

    // Free agency.
    virtual double AdjustOfferPrice(const SportsPlayer&, double price) const { return price; }
    virtual bool SearchForFreeAgents(SportsTeam&, const std::vector<std::shared_ptr<SportsPlayer>>&, int /*offseasonDay*/,
                                     bool /*isLookingForBigFish*/) { return false; }             // true: it has done so in its own way

    // Words.
    virtual QString GetPlayerPositionLabel(const SportsPlayer&) const { return ""; }
    virtual QString GetPlayerPositionAcronym(const SportsPlayer&) const { return ""; }
};

#pragma once
#include "ChallengeModel.h"
#include "GameType.h"
#include "SportsTeam.h"

class Awarder;
class CommonDraftEngine;
class DraftClass;
class GameScore;
class IMyPlayerSportsEngine;
class INeverendingEngine;
class IPersonaEngine;
class IPostmanEngine;
class ITavrelEngine;
class MinorTeam;
class SportTables;
class WorldCup;
struct City;
struct ProdigyCharacter;
struct Scenario;
struct ScoutingMetadata;
struct SeasonStatsHistory;
struct SportsSeasonHistory;
struct TeamData;
namespace Trader { struct Deal; }

// What a league and its screens ask of the sport that is played: its numbers, its own kinds of things, its words.
class Sport {
public:
    virtual ~Sport() = default;
    static Sport& Of(GameType type);                    // throws when it isn't there
    static Sport& Current();
    static GameType CurrentType();
    static GameType TypeOf(const Season& season);       // as it was stored
    static QString GetName(GameType type);              // "soccer", for folders and commands; people read GetLabel
    static QString GetFolder(GameType type) { return "Data/" + GetName(type) + "/"; }
    static QString GetLabel(GameType type);
    static QString GetIcon(GameType type) { return "sports_" + GetName(type); }                 // its ball, or what it is played with
    static std::vector<GameType> All();                 // that can be played
    static void Add(GameType type, Sport& sport);       // or puts it in the place of the one there is

    // The league.
    virtual const LeagueRules& GetRules(const SeasonConfig& config) const = 0;          // of a league founded with these options
    virtual const Awarder& GetAwarder() const = 0;
    virtual std::shared_ptr<SportsTeam> MakeTeam(const QString& city, const QString& name, const QString& color) const = 0;
    virtual std::shared_ptr<Season> MakeSeason() const = 0;
    virtual std::shared_ptr<SeasonConfig> MakeConfig() const;
    virtual QStringList GetCountries() const { return {}; }                             // with a league of their own
    virtual void SetCountry(SeasonConfig&, const QString& /*country*/) const {}
    virtual std::vector<Scenario> FindOwnScenarios() const;                             // files of the user's
    virtual QString GetScenariosFolder() const { return {}; }                           // where he may put them
    virtual std::vector<City> GetCities(const SeasonConfig& config) const;              // where its clubs may be at home
    virtual SportsTeam::Rosters ReadRosters(const SeasonConfig&) const { return {}; }
    virtual std::shared_ptr<SportsSeasonHistory> DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const = 0;
    virtual std::shared_ptr<SeasonStatsHistory> DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const = 0;

    // Its own kinds of things.
    virtual std::shared_ptr<IPostmanEngine> MakePostmanEngine() const;
    virtual std::shared_ptr<IPersonaEngine> MakePersonaEngine() const;
    virtual std::shared_ptr<ITavrelEngine> MakeTavrelEngine() const;
    virtual std::shared_ptr<INeverendingEngine> MakeNeverendingEngine() const;
    virtual std::shared_ptr<TeamData> ReadTeamData() const;
    virtual std::shared_ptr<MinorTeam> MakeMinorTeam() const { return nullptr; }
    virtual std::shared_ptr<DraftClass> MakeDraftClass() const { return nullptr; }      // in a sport that drafts
    virtual std::shared_ptr<CommonDraftEngine> MakeDraftEngine() const;

    // What not every sport offers.
    virtual bool HasArcadeMode() const { return false; }
    virtual bool HasDynamicDifficulty() const { return false; }
    virtual bool HasOnlinePlay() const { return false; }
    virtual bool HasPlayersPast() const { return true; }                                        // what a player did season by season
    virtual std::shared_ptr<WorldCup> MakeWorldCup() const { return nullptr; }                   // where nations play each other
    virtual std::shared_ptr<WorldCup> MakeAlumniCup() const { return nullptr; }                  // … or former students
    virtual std::shared_ptr<WorldCup> MakeStudentsCup() const { return nullptr; }                // … or students, before a career

    // The running game.
    virtual void Init() {}                              // reads its resources
    virtual void RestartGame() {}
    struct Score {
        int Home = 0, Visitor = 0;
    };
    virtual std::optional<Score> GetCurrentScore() const { return {}; }        // of a match that was left and goes on
    bool HasCurrentGame() const { return GetCurrentScore().has_value(); }
    virtual void DeleteCurrentGame() {}
    using ChallengeCounts = std::vector<std::pair<ChallengeModel::ChallengeType, int>>;
    virtual ChallengeCounts CountForChallenges(const GameScore&, bool /*isHome*/) const { return {}; }       // what one side did for the user's tasks
    virtual int CountForGoal(const GameScore& /*result*/, bool /*isHome*/, const QString& /*playerId*/, int /*goalType*/) const { return 0; }  // the favourite for his

    virtual SportsTeam::PlayerList GetCloseTeammates(const SportsTeam&) const { return {}; }      // whom a player's traits may name

    struct Honours {
        int AllStar = 0, PositionYear = 0, DefenderYear = 0;                                     // how often
        bool IsMvp = false;
    };
    virtual Honours GetHonours(const SportsPlayer&) const { return {}; }                         // what a monument tells of him

    // Its legends, and what it does for favourites.
    virtual std::vector<std::shared_ptr<SportsPlayer>> GetLegends() { return {}; }
    virtual bool CanBeReward(const SportsPlayer&) const { return true; }
    virtual std::shared_ptr<SportsPlayer> DrawLegend(const std::vector<std::shared_ptr<SportsPlayer>>& legends) const;
    virtual int GetLegendaryTiers(const SportsPlayer&) const { return 0; }
    virtual int GetShopContractYears() const { return 5; }
    virtual void LevelUpFavoritePlayer(SportsPlayer&, int /*level*/) {}
    virtual const IMyPlayerSportsEngine* GetMyPlayerRules() const { return nullptr; }            // of the single player's career

    // The market. A deal of the user's is carried out and told; false, and nothing changes, when a player has left.
    virtual bool CarryOut(const Trader::Deal& deal, const LeagueRules& rules, SportsTeam& coachTeam, SportsTeam& secondTeam) const;
    virtual int GetMoraleToLeave(const SportsPlayer&) const { return 9; }                       // a club of the computer's offers whoever is no happier
    virtual double AdjustOfferPrice(const SportsTeam&, const SportsPlayer&, double price) const { return price; }
    virtual double GetPriceByFigures(const SportsPlayer&, double price) const;                   // to a club that believes in them
    virtual bool SearchForFreeAgents(SportsTeam&, const std::vector<std::shared_ptr<SportsPlayer>>&, int /*offseasonDay*/,
                                     bool /*isLookingForBigFish*/) { return false; }             // true: it has done so in its own way

    virtual std::shared_ptr<SportsPlayer> MakeProdigy(const ProdigyCharacter&) const { return nullptr; }        // as he joins a club

    // Young players seen by scouts: one from abroad, and what a report says of whom.
    struct ScoutedSkill {
        std::vector<QString> ScoutingMetadata::*Phrases;
        int Rating;
    };
    virtual std::shared_ptr<SportsPlayer> MakeProspect() const { return nullptr; }
    virtual std::vector<ScoutedSkill> GetScoutedSkills(const SportsPlayer&) const { return {}; }

    // Words, and the tables of the season's screens.
    virtual const SportTables& Tables() const;
    virtual QString GetPlayerPositionLabel(const SportsPlayer&) const { return ""; }
    virtual QString GetPlayerPositionAcronym(const SportsPlayer&) const { return ""; }

protected:
    template <class Game> static std::optional<Score> ScoreOf(const std::shared_ptr<Game>& game) {
        return game ? std::optional(Score{game->Home.Score, game->Visitor.Score}) : std::nullopt;
    }
};

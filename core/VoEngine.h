#pragma once
#include "GameType.h"

#include <QCoro/QCoroTask>
#include <QString>

#include <memory>
#include <optional>
#include <vector>

class GameScore;
class MyFranchisePlayer;
class PlayerProfile;
class Season;
class SportsPlayer;
class SportsTeam;
struct ImportData;
struct PreparedRandomEvent;
struct RandomEventReward;
struct SeasonConfig;
struct TeamName;
struct TradeOffer;
namespace Trader { struct Deal; }

// What screens and programs ask of the engine, whatever the sport.
namespace VoEngine {

// The start: wires the services, chooses the last game and hands every engine its configuration, for the sport of that game.
void Start();
void ChangeSport(GameType type);                    // before a game of it is opened
void OnGameSaveLoaded();

// Days and seasons. A league is founded for a user's game that has no club yet; when that fails it throws, and leaves no half a club.
std::shared_ptr<Season> FoundLeague(const std::shared_ptr<SportsTeam>& team, const std::shared_ptr<SeasonConfig>& config, bool areInjuriesEnabled);
std::shared_ptr<GameScore> FinishUserGame(Season& season, const SportsTeam& coachTeam, const GameScore& score);     // the league's record of it
void SpeakAboutGame(const Season& season, const SportsTeam& coachTeam, const GameScore& score, const SportsTeam& homeTeam, const SportsTeam& visitorTeam);
void FinishGameDay(Season& season, bool shouldSave);
void StartNextSeason(Season& season, SportsTeam& coachTeam, SportsTeam* newTeam = nullptr);       // to which the coach moves
void AdvanceOffseason(Season& season);              // the weeks between two years …
void EndOffseason(Season& season);                  // … whose end opens the preseason
void SaveSeasonAndPlayer(Season& season, bool saveGameDays);
QCoro::Task<> SaveSeasonAndPlayerAsync(std::shared_ptr<Season> season, bool saveGameDays);
void StartStadiumNewSeason(const PlayerProfile& player);
void CleanTradeOffers(const Season& season, std::vector<TradeOffer> offers);
// The user's; false, and nothing changes, when a player has left.
bool MakeTrade(const Season& season, SportsTeam& coachTeam, SportsTeam& secondTeam, const Trader::Deal& deal);

// Rewards.
std::shared_ptr<SportsPlayer> AddLegendaryPlayerToTeam(SportsTeam& team, bool isFromShop, const QString& specificLegendId = {});
std::shared_ptr<SportsPlayer> AddLegendaryPlayerToTeam(SportsTeam& team, const std::shared_ptr<SportsPlayer>& legend, bool isFromShop);
std::shared_ptr<SportsPlayer> AddSoccerLegendaryPlayer(SportsTeam& team, bool isFromShop, int tiers);
QString ApplyRandomEventRewards(Season& season, SportsTeam& coachTeam, const PreparedRandomEvent& event, int choiceIndex);  // the next event's id
QString ApplyEventReward(Season& season, SportsTeam& coachTeam, SportsPlayer* eventPlayer, const std::vector<RandomEventReward>& rewards,
                         const std::vector<std::pair<QString, QString>>& tokens, QString nextRandomEventId);
void AddTrainingPoints(SportsTeam& team, int amount, const QString& source);
QCoro::Task<bool> UnlockLogo(std::shared_ptr<Season> season, std::shared_ptr<SportsTeam> team, TeamName logo);       // whether it was paid
QCoro::Task<> LevelUpFavoritePlayer(std::shared_ptr<Season> season, std::shared_ptr<SportsTeam> coachTeam, std::shared_ptr<SportsPlayer> player);

// Careers.
void ChangeTeamInFranchiseMode(Season& season, const MyFranchisePlayer& franchisePlayer, SportsTeam& coachTeam, SportsTeam& newTeam);
void ChangeTeamInCareerMode(Season& season, SportsTeam& coachTeam, SportsTeam& newTeam);

// Other names for players and clubs, from a document of the user's.
void ImportNames(const ImportData& importData);
bool ValidateImageUrl(const QString& url);

}

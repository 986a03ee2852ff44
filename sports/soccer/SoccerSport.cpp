/*
 * Gives the game its soccer pieces: it builds the soccer kinds of team, season, engine and draft
 * class, and answers questions put in terms of the general sports types. Arguments arrive as base
 * references and are cast to the soccer type, so an object of another sport ends in std::bad_cast,
 * except in the position labels, which come out empty. The class holds no data of its own; the
 * countries, the rosters, the season and the game in progress are reached through the
 * SoccerDataContainer singleton. The country chosen in a config decides which cities and rosters
 * are read.
 */
#include "SoccerSport.h"
#include "ArcadeEngine.h"
#include "BasePersonaEngine.h"
#include "BaseTavrelEngine.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "MyPlayerSoccerEngine.h"
#include "RandomEvents.h"
#include "RandomExtension.h"
#include "ScoutingMetadata.h"
#include "SoccerAwarder.h"
#include "SoccerDataContainer.h"
#include "SoccerDraftClass.h"
#include "SoccerGame.h"
#include "SoccerMinorTeam.h"
#include "SoccerPostmanEngine.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SoccerSeasonHistory.h"
#include "SoccerTables.h"
#include "SoccerTeamData.h"
#include "SoccerTrader.h"
#include "SportData.h"
#include "SoccerWorldCup.h"

namespace {

// The pointer form of dynamic_cast gives null for a player of another sport, which here means an
// empty label and no exception. The position serves as the index into the text array, so the texts
// must stand in the order of PositionType; value() gives an empty string past the end.
QString OfPosition(const char* texts, const SportsPlayer& player) {
    const auto* footballer = dynamic_cast<const SoccerPlayer*>(&player);
    return footballer ? DataContainer::Instance().StringProvider->GetStringArray(texts).value(footballer->Position) : "";
}

// Gives a pointer into the container's list, not a copy, so it must not be kept across a change of
// that list. A CountryId that matches nothing gives null, which GetCities and ReadRosters turn
// into an empty result.
const SoccerCountry* CountryOf(const SeasonConfig& config) {
    const auto& countries = SoccerDataContainer::Instance().GetSoccerTeamData().ListCountries;
    const auto country = std::ranges::find(countries, dynamic_cast<const SoccerSeasonConfig&>(config).CountryId, &SoccerCountry::Id);
    return country == countries.end() ? nullptr : &*country;
}

}

// The awarder is built on the first call and lives until the program ends, so the reference can be
// kept. MyPlayerSoccerEngine and SoccerTables are handed out in the same way below.
const Awarder& SoccerSport::GetAwarder() const {
    static const SoccerAwarder awarder;
    return awarder;
}

std::shared_ptr<SportsTeam> SoccerSport::MakeTeam(const QString& city, const QString& name, const QString& color) const {
    return std::make_shared<SoccerTeam>(city, name, color);
}

std::shared_ptr<Season> SoccerSport::MakeSeason() const { return std::make_shared<SoccerSeason>(); }

std::shared_ptr<SeasonConfig> SoccerSport::MakeConfig() const { return std::make_shared<SoccerSeasonConfig>(); }

QStringList SoccerSport::GetCountries() const {
    QStringList names;
    for (auto& country : SoccerDataContainer::Instance().GetSoccerTeamData().ListCountries) names << country.Name;
    return names;
}

// The name must match exactly, as GetCountries lists it. An unknown name leaves the config with
// the country it had, and the caller is not told.
void SoccerSport::SetCountry(SeasonConfig& config, const QString& name) const {
    const auto& countries = SoccerDataContainer::Instance().GetSoccerTeamData().ListCountries;
    const auto country = std::ranges::find(countries, name, &SoccerCountry::Name);
    if (country != countries.end()) dynamic_cast<SoccerSeasonConfig&>(config).CountryId = country->Id;
}

std::vector<City> SoccerSport::GetCities(const SeasonConfig& config) const {
    const auto* country = CountryOf(config);
    return country ? country->ListCities : std::vector<City>();
}

SportsTeam::Rosters SoccerSport::ReadRosters(const SeasonConfig& config) const {
    // The config knows the country by id while the container is asked by name, hence the detour
    // through the country record.
    const auto* country = CountryOf(config);
    return country ? SoccerDataContainer::Instance().GetExistingPlayersFromCountry(country->Name) : SportsTeam::Rosters();
}

std::shared_ptr<SportsSeasonHistory> SoccerSport::DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const {
    auto& soccerSeason = dynamic_cast<SoccerSeason&>(season);
    // The coach's team must have its statistics in this season, as the result is dereferenced at
    // once.
    const SoccerTeamStats& stats = *soccerSeason.GetTeamStatsById(coachTeam.Id);
    const bool wasInPlayoffs = std::ranges::count(season.ListPlayoffsTeamIds, coachTeam.Id) > 0;
    const auto history = std::make_shared<SoccerSeasonHistory>(year, season.PlayoffsChampionTeamId, wasInPlayoffs, coachTeam.Id, stats.Wins,
                                                               stats.Loses, stats.Ties);
    // The constructor receives only the coach's record and the champion; what concerns the whole
    // season is filled in by this second step, so the history is complete only after it.
    history->SetSeasonStats(soccerSeason);
    return history;
}

std::shared_ptr<SeasonStatsHistory> SoccerSport::DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const {
    return std::make_shared<SoccerSeasonStatsHistory>(dynamic_cast<SoccerSeason&>(season), year, coachTeam.Id);
}

std::shared_ptr<TeamData> SoccerSport::ReadTeamData() const {
    return std::make_shared<SoccerTeamData>(SportData::Read<SoccerTeamData>("teams"));
}

std::shared_ptr<MinorTeam> SoccerSport::MakeMinorTeam() const {
    const auto team = std::make_shared<SoccerMinorTeam>();
    // The team is generated from the config of the running season. With no season yet, the caller
    // gets a default-constructed team and no error.
    if (const auto season = SoccerDataContainer::Instance().GetSeason()) team->GenerateTeam(*season->SeasonConfig);
    return team;
}
std::shared_ptr<WorldCup> SoccerSport::MakeWorldCup() const { return std::make_shared<SoccerWorldCup>(); }

std::shared_ptr<DraftClass> SoccerSport::MakeDraftClass() const { return std::make_shared<SoccerDraftClass>(); }
std::shared_ptr<IPostmanEngine> SoccerSport::MakePostmanEngine() const { return std::make_shared<SoccerPostmanEngine>(); }
std::shared_ptr<IPersonaEngine> SoccerSport::MakePersonaEngine() const { return std::make_shared<BasePersonaEngine>(); }
std::shared_ptr<ITavrelEngine> SoccerSport::MakeTavrelEngine() const { return std::make_shared<BaseTavrelEngine>(); }

void SoccerSport::Init() {
    // Links the registry entry of the base player to that of SoccerPlayer. The address of the
    // entry is kept, so the entry must stay where it is afterwards.
    SavedClass::Find(typeid(SportsPlayer)).usual = &SavedClass::Find(typeid(SoccerPlayer));
    SoccerDataContainer::Instance().Init();
    RandomEvents::GetInstance().Add(JsonConverter::FromResFile<RandomEvents>("Data/soccer/RandomEvents"));
}

void SoccerSport::RestartGame() {
    SoccerDataContainer::Instance().RestartGame();
    ArcadeEngine::GetInstance().RestartGame();
}

// An empty optional means that no game is in progress, which a caller can thus tell from a game
// that stands at 0–0.
std::optional<Sport::Score> SoccerSport::GetCurrentScore() const {
    const auto game = SoccerDataContainer::Instance().GetCurrentGame();
    return game ? std::optional(Score{game->HomeScore, game->VisitorScore}) : std::nullopt;
}
// Storing null is what clears the game; GetCurrentScore then finds none and gives an empty
// optional.
void SoccerSport::DeleteCurrentGame() { SoccerDataContainer::Instance().SaveCurrentGame(nullptr); }

// Copies: who joins a club leaves the pool as it is.
std::vector<std::shared_ptr<SportsPlayer>> SoccerSport::GetLegends() {
    // Never read, but needed: the object acts through its lifetime, which has to span the copying
    // below. As an unnamed temporary it would be gone before the next line.
    const RandomExtension::Aside dice;
    const auto& rosters = SoccerDataContainer::Instance().GetExistingPlayers();
    // The legends are the players filed under the free agents' name in the existing rosters.
    // Without that entry the list is empty.
    const auto legends = rosters.find(SportsTeam::FREE_AGENTS_NAME);
    if (legends == rosters.end()) return {};
    return DeepCopy(legends->second);
}

int SoccerSport::GetLegendaryTiers(const SportsPlayer& legend) const { return dynamic_cast<const SoccerPlayer&>(legend).LegendaryTiers; }

const IMyPlayerSportsEngine* SoccerSport::GetMyPlayerRules() const {
    static const MyPlayerSoccerEngine rules;
    return &rules;
}

// A refused trade returns false before any player is marked or any message is sent. ValidateTrade
// therefore has to come first.
bool SoccerSport::CarryOut(const Trader::Deal& deal, const LeagueRules& rules, SportsTeam& coachTeam, SportsTeam& secondTeam) const {
    if (!SoccerTrader::ValidateTrade(rules, dynamic_cast<SoccerTeam&>(coachTeam), dynamic_cast<SoccerTeam&>(secondTeam), deal.Given, deal.Received, deal.MoneyGiven, deal.MoneyReceived))
        return false;
    // The |= only ever sets the mark: a player who already bears it keeps it through a later deal
    // that is not forced.
    for (auto* players : {&deal.Given, &deal.Received})
        for (auto& player : *players) player->IsNeter |= deal.IsForced;
    auto& feed = DataContainer::Instance().GetPersonaEngine();
    // The message is told from the side that gives a player, and carries just the first one. If
    // the coach gives nobody, teams and money change places: with Given empty, Received {A} and
    // MoneyGiven 10, it reads secondTeam, coachTeam, A, 10. An accepted deal must therefore hold a
    // player on at least one side.
    if (!deal.Given.empty()) feed.AddSoccerTradeMessage(coachTeam, secondTeam, *deal.Given[0], deal.MoneyReceived);
    else feed.AddSoccerTradeMessage(secondTeam, coachTeam, *deal.Received[0], deal.MoneyGiven);
    return true;
}

std::shared_ptr<SportsPlayer> SoccerSport::MakeProspect() const {
    // A drawn number is cast to a position, which relies on the enum values from Goalkeeper up to
    // Attack having no gaps.
    const auto position = SoccerPlayer::PositionType(RandomExtension::NextInt(SoccerPlayer::Goalkeeper, SoccerPlayer::Attack));
    return SoccerPlayer::GeneratePlayer("", position, SportsPlayer::PLAYER_LEVEL_ROOKIE, 0, nullptr);
}

std::vector<Sport::ScoutedSkill> SoccerSport::GetScoutedSkills(const SportsPlayer& player) const {
    const auto& footballer = dynamic_cast<const SoccerPlayer&>(player);
    const auto skills = footballer.GetSkills();
    // Pairs each skill with the list of reports that words it, by index, so the order of GetSkills
    // matters and it must give at least four. The first skill takes the pitching reports for a
    // goalkeeper and the contact reports for a field player.
    return {{footballer.IsGoalie() ? &ScoutingMetadata::ListRatingPitchingReports : &ScoutingMetadata::ListRatingContactReports, skills[0]},
            {&ScoutingMetadata::ListRatingPowerReports, skills[1]},
            {&ScoutingMetadata::ListRatingSpeedReports, skills[2]},
            {&ScoutingMetadata::ListRatingDefenseReports, skills[3]}};
}

const SportTables& SoccerSport::Tables() const {
    static const SoccerTables tables;
    return tables;
}

QString SoccerSport::GetPlayerPositionLabel(const SportsPlayer& player) const { return OfPosition("player_positions", player); }
QString SoccerSport::GetPlayerPositionAcronym(const SportsPlayer& player) const { return OfPosition("player_positions_acronyms", player); }

Sport::ChallengeCounts SoccerSport::CountForChallenges(const GameScore& result, bool isHome) const {
    const auto& match = dynamic_cast<const SoccerGameScore&>(result);
    return {{ChallengeModel::SCORE_POINTS, match.GetTeamScore(isHome)},
            {ChallengeModel::SAVES, match.GetStopsCount(isHome)},
            {ChallengeModel::ASSISTS, match.GetAssists(isHome)}};
}

int SoccerSport::CountForGoal(const GameScore& result, bool isHome, const QString& playerId, int goalType) const {
    const auto& played = dynamic_cast<const SoccerGameScore&>(result).GetTeamStats(isHome);
    const auto line = played.find(playerId);
    // A player without a line in this game counts 0, whatever the goal type.
    if (line == played.end()) return 0;
    // goalType is an index into this array and must be 0 to 3, so the order is part of the
    // contract: type 2 for a player with 4 interceptions gives 4. A new type has to be added at
    // the end.
    const int counts[] = {line->second.Goals, line->second.Assists, line->second.Interceptions, line->second.PassesCompleted};
    return counts[goalType];
}

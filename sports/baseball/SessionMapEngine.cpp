/*
 * Runs a session map from the paid entry to the end: a path of matches and resting places that is
 * played with a copy of the coach's club. The map is saved as a record of its own, while lives and
 * progress are in the player's SessionMapState, and Load wants both. After Enter, a level's club
 * must be filled by GenerateFullTeamForLevel before Play or the stars can use it. The biomes
 * rolled there either change the club at once or reach the match through GetGameConfig.
 */
#include "SessionMapEngine.h"
#include "BaseballGame.h"
#include "BaseballGameConsts.h"
#include "BaseballGameScore.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "VoEngine.h"

namespace {

constexpr const char* PREFS_SESSION_MAP = "PREFS_SESSION_MAP";
constexpr const char* SOURCE = "Session";

DataContainer& Container() { return DataContainer::Instance(); }
// Dereferences the metadata without a test. Load makes sure that it exists before it hands out a
// map.
const SessionMapMetadata& GetMetadata(const SessionMap& map) { return *Container().SessionMapMetadatas->GetMetadataById(map.MetadataId); }
void Save(const SessionMap& map) { Container().DataSaver->Save(PREFS_SESSION_MAP, map, true); }
void Delete() { Container().DataSaver->Delete(PREFS_SESSION_MAP, true); }
// For levels with a club only; a resting place may have none.
const BaseballTeam& GetTeam(const SessionMapLevel& level) { return dynamic_cast<const BaseballTeam&>(*level.Team); }

// A record that was read can be shown and played: row by row, and a club wherever nobody rests.
bool IsWhole(const SessionMap& map) {
    constexpr std::size_t MOST_LEVELS = 1000;
    int row = 0;
    const auto isKnown = [&](const SessionMapLevel& level) {
        // A level is in the row of the one before it or in the next: 0, 0, 1, 2 passes, while 0, 2
        // and 1, 0 don't.
        const bool isInPlace = level.LeafLevel == row || level.LeafLevel == row + 1;
        row = level.LeafLevel;
        return isInPlace && (level.IsHealNode || dynamic_cast<const BaseballTeam*>(level.Team.get()));
    };
    return !map.ListLevels.empty() && map.ListLevels.size() <= MOST_LEVELS && std::ranges::all_of(map.ListLevels, isKnown);
}

double GetLineupOps(const BaseballTeam& team) {
    double sum = 0;
    for (auto& batter : team.BattingLineup()) sum += batter->CareerOps();
    // Divides by the full lineup, so a club with too few batters comes out lower than its batters
    // are.
    return sum / BaseballGameConsts::BATTING_LINEUP_COUNT;
}

// The longer a career, the less a few hits would change.
void ChangeClub(BaseballTeam& team, const SessionBiome& biome) {
    using enum SessionBiome::SessionBiomeType;
    // Figures stop at zero: 5 hits with a bonus of -8 become 0.
    const auto add = [](int& figure, int bonus) { figure = std::max(0, figure + bonus); };
    if (biome.Type == GeneratedPitching)
        for (auto& pitcher : team.listPitchers) add(pitcher->CareerFigures.Hits, -biome.BonusValue);
    if (biome.Type != GeneratedContact && biome.Type != GeneratedPower) return;
    for (auto& batter : team.listBatters) {
        add(biome.Type == GeneratedContact ? batter->CareerFigures.Hits : batter->CareerFigures.Homeruns, biome.BonusValue);
        batter->BaseCareerOps = batter->CareerOps();        // he has always been like that
    }
}

// As the user has lined it up, without whoever is hurt; in summer with somebody for each place that is empty.
std::shared_ptr<BaseballTeam> CopyClub(const SportsTeam& coachTeam) {
    // A deep copy, so neither the removal of the hurt nor the match changes the coach's own club.
    const auto club = std::make_shared<BaseballTeam>(DeepCopy(dynamic_cast<const BaseballTeam&>(coachTeam)));
    auto hurt = club->GetListAllPlayers();
    // Drops the healthy from the list, so that those who remain are the ones to remove.
    std::erase_if(hurt, [](auto& player) { return !player->IsInjured(); });
    club->RemoveGivenPlayers(hurt);
    club->FillEmptyPlayerSpots(Container().GetListLastNames());
    return club;
}

}

// One that can't be played on is gone for good: another can be entered.
std::optional<SessionMap> SessionMapEngine::Load() {
    const auto player = Container().GetPlayer();
    if (!player || !player->SessionMapState) return {};
    auto map = Container().DataSaver->Load<SessionMap>(PREFS_SESSION_MAP, true);
    if (IsWhole(map) && Container().SessionMapMetadatas->GetMetadataById(map.MetadataId)) return map;
    Delete();
    return {};
}

bool SessionMapEngine::IsLocked(const SessionMapMetadata& metadata) {
    // A map that names no other map is open from the start.
    return !metadata.UnlockedMetadataId.isEmpty() && !Container().GetPlayer()->HasPlayedSessionMap(metadata.UnlockedMetadataId);
}

// Returns false with nothing changed if the map is locked or the points don't suffice.
bool SessionMapEngine::Enter(const SessionMapMetadata& metadata, SportsTeam& coachTeam) {
    const int price = Container().SessionMapMetadatas->EntryPrice;
    if (IsLocked(metadata) || coachTeam.TrainingPoints < price) return false;
    // Stands before the three saves so that it spans them all: the season without the price, the
    // new map, and the player's state.
    const IDataSaver::Together together(*Container().DataSaver);
    VoEngine::AddTrainingPoints(coachTeam, -price, SOURCE);
    Container().SaveSeason(false);
    Save(metadata.GenerateSessionMap(Container().GetTeamData()));
    Container().GetPlayer()->StartSessionMap(metadata.StartingLives);
    Container().SavePlayer();
    return true;
}

// Needs no match: the level counts as won once he is healed. There must be a SessionMapState.
void SessionMapEngine::Rest(const SessionMapLevel& level) {
    auto& state = *Container().GetPlayer()->SessionMapState;
    state.HealMe();
    state.OnLevelPlayed(level.NodeId, true);
    Container().SavePlayer();
}

// An all-star among whoever comes: up to ten clubs are tried for one that bats as well as the map wants.
void SessionMapEngine::GenerateFullTeamForLevel(SessionMap& map, SessionMapLevel& level, const Season& season) {
    constexpr int TRIES = 10;
    constexpr double HIGHEST_OPS = 0.9;
    auto& team = dynamic_cast<BaseballTeam&>(*level.Team);
    // A club that has batters is kept. Without this, coming back to a level would roll its biomes
    // a second time on top of the first.
    if (!team.listBatters.empty()) return;
    const auto& metadata = GetMetadata(map);
    // A map that wants 0.95 settles for 0.9. If no try gets there, the tenth club stays.
    for (int tries = 0; tries < TRIES && GetLineupOps(team) < std::min<double>(HIGHEST_OPS, metadata.MinOps); ++tries) {
        team.SetListAllPlayers({});
        team.GenerateTeam({}, *season.SeasonConfig);
        team.AddRandomBatter(Container().GetListLastNames(), BaseballBatter::ShortStop, SportsPlayer::PLAYER_LEVEL_ALL_STAR, SportsPlayer::ALL_STAR_LEVEL_COEFF);
        team.OrganizePositions();
    }
    for (auto& player : team.GetListAllPlayers()) player->Gender = season.GetPlayersGender();
    for (auto& biome : metadata.GetBiomes(level, map.Difficulty)) {
        // With a probability of 30, a roll of 30 applies the biome and 31 skips it.
        if (RandomExtension::RollD100() > biome.Probability) continue;
        ChangeClub(team, biome);
        // Noted by id, because GetAppliedBiomes can't otherwise tell which rolls succeeded.
        level.ListAppliedBiomesId.push_back(biome.Id);
    }
    Save(map);
}

std::vector<SessionBiome> SessionMapEngine::GetAppliedBiomes(const SessionMap& map, const SessionMapLevel& level) {
    auto biomes = GetMetadata(map).GetBiomes(level, map.Difficulty);
    std::erase_if(biomes, [&](auto& biome) { return !std::ranges::count(level.ListAppliedBiomesId, biome.Id); });
    return biomes;
}

BaseballGameConfig SessionMapEngine::GetGameConfig(const SessionMap& map, const SessionMapLevel& level, const QString& userTeamId) {
    using enum SessionBiome::SessionBiomeType;
    BaseballGameConfig config;
    config.UserTeamId = userTeamId;
    // Bonuses of the same kind add up: power bonuses of 3 and 5 give 8.
    for (auto& biome : GetAppliedBiomes(map, level)) switch (biome.Type) {
    case HardDifficulty: config.IsHardMode = true; break;
    case ExtremeDifficulty: config.IsExtremeMode = true; break;
    case ContactBonus: config.ContactBonus += biome.BonusValue; break;
    case PowerBonus: config.PowerBonus += biome.BonusValue; break;
    case StealBonus: config.StealBonus += biome.BonusValue; break;
    case PitchingBonus: config.PitchingBonus += biome.BonusValue; break;
    case PositionBonus:
        config.PositionBonus = biome.PositionBonus;
        config.PositionBonusValue += biome.BonusValue;
        break;
    default: break;                                         // it has changed the club
    }
    return config;
}

// A victory over the boss pays at once: whoever closes the game on the victory page has his points.
SessionMapEngine::Match SessionMapEngine::Play(const SessionMap& map, const SessionMapLevel& level, SportsTeam& coachTeam) {
    // The level's club is at home and the coach's visits, so the user has won when the home team
    // hasn't. Both are copies, and the match leaves the saved map as it was.
    BaseballGame game(std::make_shared<BaseballTeam>(DeepCopy(GetTeam(level))), CopyClub(coachTeam), GetGameConfig(map, level, coachTeam.Id));
    game.PlayToEnd();
    const Match match{game.Home.Team, game.Visitor.Team, std::make_shared<BaseballGameScore>(), !game.HasHomeTeamWon()};
    match.Score->InitFromGame(game);

    auto& state = *Container().GetPlayer()->SessionMapState;
    const IDataSaver::Together together(*Container().DataSaver);
    // Comes before HasLost is asked below, so that this match is already counted. A lost map is
    // deleted at once, while a won one stays until Finish.
    state.OnLevelPlayed(level.NodeId, match.HasWon);
    if (match.HasWon && level.IsBossNode) {
        state.Win();
        VoEngine::AddTrainingPoints(coachTeam, GetMetadata(map).GetMapReward(map.Difficulty), SOURCE);
        Container().SaveSeason(false);
    }
    if (state.HasLost()) Delete();
    Container().SavePlayer();
    return match;
}

void SessionMapEngine::Finish(const SessionMap& map) {
    const IDataSaver::Together together(*Container().DataSaver);
    Container().GetPlayer()->FinishSessionMap(map.MetadataId);
    Container().SavePlayer();
    Delete();
}

int SessionMapEngine::GetStars(double stars, const SessionMap& map, const SessionMapLevel& level) {
    const BaseballGameConfig config = GetGameConfig(map, level, {});
    // The fraction is cut off and at least 1 star given before the mode adds its own: 3.1 is 3, or
    // 5 in extreme mode, and 0.4 in hard mode is 2. More than 5 is never shown.
    return std::min(5, std::max(1, int(stars)) + (config.IsExtremeMode ? 2 : config.IsHardMode ? 1 : 0));
}

int SessionMapEngine::GetBattingStars(const SessionMap& map, const SessionMapLevel& level) {
    constexpr double WEAK = 0.58, STEP = 0.045;         // most clubs bat 0.72: three stars
    // (0.72 - 0.58) / 0.045 is 3.1, hence the three stars.
    return GetStars((GetLineupOps(GetTeam(level)) - WEAK) / STEP, map, level);
}

int SessionMapEngine::GetPitchingStars(const SessionMap& map, const SessionMapLevel& level) {
    constexpr double WORST_ERA = 6;
    const auto starters = GetTeam(level).ListStarters();
    // Only the first starter counts: an average of 3.5 gives 2.5, so 2 stars. Without a starter,
    // or from 6 runs upwards, GetStars still gives 1 before the mode is added.
    return GetStars(starters.empty() ? 0 : WORST_ERA - starters[0]->Era(), map, level);
}

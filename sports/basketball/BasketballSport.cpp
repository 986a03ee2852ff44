/*
 * Joins the general sports game to the basketball classes: makes clubs, seasons and engines, reads
 * rosters and legends, and counts a match for challenges and goals. Callers hold general types, so
 * methods that need basketball data cast down, and a failed reference cast throws std::bad_cast.
 * The awarder, the tables and the rules for one's own player are built once and shared, while the
 * Make methods give a new object on each call. The current game isn't kept here but in
 * BasketballDataContainer.
 */
#include "BasketballSport.h"
#include "BasePersonaEngine.h"
#include "BasePostmanEngine.h"
#include "BaseTavrelEngine.h"
#include "BasketHistory.h"
#include "BasketballAwarder.h"
#include "BasketballDataContainer.h"
#include "BasketballDraftClass.h"
#include "BasketballGame.h"
#include "BasketballMinorTeam.h"
#include "BasketballSeason.h"
#include "BasketballTables.h"
#include "JsonConverter.h"
#include "MyPlayerBasketEngine.h"
#include "NeverendingEngine.h"
#include "RandomEvents.h"
#include "RandomExtension.h"
#include "TableTexts.h"

namespace {

QString OfPosition(const char* texts, const SportsPlayer& player) {
    const auto* basketballer = dynamic_cast<const BasketballPlayer*>(&player);
    // The position's number is the index into the texts, so they must stand in the enum's order:
    // Center is 4 and takes the fifth. A player of another sport, or a list too short, gives an
    // empty string.
    return basketballer ? TableTexts::Texts(texts).value(basketballer->Position) : "";
}

}

const Awarder& BasketballSport::GetAwarder() const {
    static const BasketballAwarder awarder;
    return awarder;
}

std::shared_ptr<SportsTeam> BasketballSport::MakeTeam(const QString& city, const QString& name, const QString& color) const {
    return std::make_shared<BasketballTeam>(city, name, color);
}

std::shared_ptr<Season> BasketballSport::MakeSeason() const { return std::make_shared<BasketballSeason>(); }
std::shared_ptr<MinorTeam> BasketballSport::MakeMinorTeam() const { return std::make_shared<BasketballMinorTeam>(); }
std::shared_ptr<DraftClass> BasketballSport::MakeDraftClass() const { return std::make_shared<BasketballDraftClass>(); }
SportsTeam::Rosters BasketballSport::ReadRosters(const SeasonConfig&) const { return JsonConverter::FromResFile<SportsTeam::Rosters>("Data/basketball/rosters"); }

std::shared_ptr<SportsSeasonHistory> BasketballSport::DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const {
    // The coach's club must have stats in this season, as the result is dereferenced at once.
    const auto& stats = *season.GetTeamStatsById(coachTeam.Id);
    const bool wasInPlayoffs = std::ranges::count(season.ListPlayoffsTeamIds, coachTeam.Id) > 0;
    const auto history = std::make_shared<BasketHistory>(year, season.PlayoffsChampionTeamId, wasInPlayoffs, coachTeam.Id, stats.Wins, stats.Loses);
    // The constructor takes the club's own year, its wins, losses and playoffs; what concerns the
    // whole league is added here and needs the basketball season.
    history->SetSeasonStats(dynamic_cast<BasketballSeason&>(season));
    return history;
}

// Nobody looks up what a player did years ago.
std::shared_ptr<SeasonStatsHistory> BasketballSport::DescribePlayers(Season&, const SportsTeam&, int) const { return std::make_shared<SeasonStatsHistory>(); }

std::shared_ptr<IPostmanEngine> BasketballSport::MakePostmanEngine() const { return std::make_shared<BasePostmanEngine>(); }
std::shared_ptr<IPersonaEngine> BasketballSport::MakePersonaEngine() const { return std::make_shared<BasePersonaEngine>(); }
std::shared_ptr<ITavrelEngine> BasketballSport::MakeTavrelEngine() const { return std::make_shared<BaseTavrelEngine>(); }
std::shared_ptr<INeverendingEngine> BasketballSport::MakeNeverendingEngine() const { return std::make_shared<NeverendingEngine>(); }

void BasketballSport::Init() {
    // The address of the found entry is kept, so that entry must stay where it is for as long as
    // the general one points to it.
    SavedClass::Find(typeid(SportsPlayer)).usual = &SavedClass::Find(typeid(BasketballPlayer));
    RandomEvents::GetInstance().Add(JsonConverter::FromResFile<RandomEvents>("Data/basketball/RandomEvents"));
}
void BasketballSport::RestartGame() { BasketballDataContainer::Instance().RestartGame(); }
std::optional<Sport::Score> BasketballSport::GetCurrentScore() const { return ScoreOf(BasketballDataContainer::Instance().GetCurrentGame()); }
// Storing null in place of the game is what deletes it.
void BasketballSport::DeleteCurrentGame() { BasketballDataContainer::Instance().SaveCurrentGame(nullptr); }

// Five men share a floor, and sooner or later a room.
SportsTeam::PlayerList BasketballSport::GetCloseTeammates(const SportsTeam& team) const {
    const auto starters = dynamic_cast<const BasketballTeam&>(team).GetStarters();
    // Lists of different pointer types don't convert into each other, so the starters are copied
    // one by one as general players.
    return {starters.begin(), starters.end()};
}

std::vector<std::shared_ptr<SportsPlayer>> BasketballSport::GetLegends() {
    // Being a named local, it lasts until the return and so covers both the reading and the
    // calculation below; a temporary would be gone after this line.
    const RandomExtension::Undisturbed dice;
    const auto legends = JsonConverter::FromResFile<std::vector<std::shared_ptr<SportsPlayer>>>("Data/basketball/legends");
    // For a basketball player this calculates his base stats, so it has to come after his fields
    // have been read.
    for (auto& legend : legends) legend->OnPlayerGenerated();
    return legends;
}

void BasketballSport::LevelUpFavoritePlayer(SportsPlayer& player, int level) {
    // A level brings only its own gift: reaching 3 doesn't make up for a skipped 2, so levels have
    // to be reported one at a time. Other levels change nothing.
    if (level == 2) player.TrainPlayer();
    if (level == 3) dynamic_cast<BasketballPlayer&>(player).TrainDefense(true);
}

const IMyPlayerSportsEngine* BasketballSport::GetMyPlayerRules() const {
    static const MyPlayerBasketEngine rules;
    return &rules;
}

const SportTables& BasketballSport::Tables() const {
    static const BasketballTables tables;
    return tables;
}

QString BasketballSport::GetPlayerPositionLabel(const SportsPlayer& player) const { return OfPosition("player_positions", player); }
QString BasketballSport::GetPlayerPositionAcronym(const SportsPlayer& player) const { return OfPosition("player_positions_acronyms", player); }

Sport::ChallengeCounts BasketballSport::CountForChallenges(const GameScore& result, bool isHome) const {
    const BasketballFigures own = dynamic_cast<const BasketballGameScore&>(result).GetSum(isHome);
    // Threes are counted as shots made, not as points: four of them add 4 here, and their 12
    // points are part of the points.
    return {{ChallengeModel::SCORE_POINTS, own.Points()}, {ChallengeModel::ASSISTS, own.Assists}, {ChallengeModel::REBOUNDS, own.Rebounds()},
            {ChallengeModel::THREE_POINTS, own.ThreePointersMade}};
}

int BasketballSport::CountForGoal(const GameScore& result, bool isHome, const QString& playerId, int goalType) const {
    const auto& lines = dynamic_cast<const BasketballGameScore&>(result).GetTeamStats(isHome);
    const auto line = std::ranges::find(lines, playerId, &BasketGameStats::PlayerId);
    // Someone without a line in this match has done nothing towards his goal.
    if (line == lines.end()) return 0;
    const int counts[] = {line->Points(), line->Rebounds(), line->Assists, line->Blocks, line->Steals};
    // The goal's type is the index into the counts, 0 for points up to 4 for steals, with blocks
    // before steals. Type 2 gives assists; a type outside 0 to 4 gives 0 and doesn't read past the
    // array.
    return goalType >= 0 && goalType < int(std::size(counts)) ? counts[goalType] : 0;
}

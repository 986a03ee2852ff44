/*
 * Supplies the football versions of whatever the general game needs from a sport. The Make methods
 * return a new object at each call, while the awarder, the tables and the rules of the player's
 * own career are single constant objects made at first use. Init ties the generic player class to
 * the footballer and loads the random events. The current match lives in FootballDataContainer,
 * and the methods about it pass the request on. Histories, labels and challenge counts are worked
 * out from the season, player or result handed in.
 */
#include "FootballSport.h"
#include "BasePersonaEngine.h"
#include "BasePostmanEngine.h"
#include "BaseTavrelEngine.h"
#include "FootballAwarder.h"
#include "FootballDataContainer.h"
#include "FootballDraftClass.h"
#include "FootballHistory.h"
#include "FootballMinorTeam.h"
#include "FootballTables.h"
#include "IStringProvider.h"
#include "JsonConverter.h"
#include "MyPlayerFootballEngine.h"
#include "NeverendingEngine.h"
#include "RandomEvents.h"
#include "RandomExtension.h"

namespace {

// The text array has to follow the order of PositionType, as the position is the index. Whoever is
// no footballer gets an empty label.
QString OfPosition(const char* texts, const SportsPlayer& player) {
    const auto* footballer = dynamic_cast<const FootballPlayer*>(&player);
    return footballer ? DataContainer::Instance().StringProvider->GetStringArray(texts).value(footballer->playerPosition) : "";
}

}

// The object is made at the first call and shared afterwards, so it must hold nothing that belongs
// to one game.
const Awarder& FootballSport::GetAwarder() const {
    static const FootballAwarder awarder;
    return awarder;
}

std::shared_ptr<SportsTeam> FootballSport::MakeTeam(const QString& city, const QString& name, const QString& color) const {
    return std::make_shared<FootballTeam>(city, name, color);
}

std::shared_ptr<Season> FootballSport::MakeSeason() const { return std::make_shared<FootballSeason>(); }
std::shared_ptr<MinorTeam> FootballSport::MakeMinorTeam() const { return std::make_shared<FootballMinorTeam>(); }
std::shared_ptr<DraftClass> FootballSport::MakeDraftClass() const { return std::make_shared<FootballDraftClass>(); }
std::shared_ptr<CommonDraftEngine> FootballSport::MakeDraftEngine() const { return std::make_shared<FootballDraftEngine>(); }
SportsTeam::Rosters FootballSport::ReadRosters(const SeasonConfig&) const { return JsonConverter::FromResFile<SportsTeam::Rosters>("Data/football/rosters"); }

// The coach's club must have statistics in this season, because the result of the lookup is
// dereferenced at once. The remaining figures are copied from the season by SetSeasonStats, which
// therefore needs it before it is restarted.
std::shared_ptr<SportsSeasonHistory> FootballSport::DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const {
    const auto& stats = *season.GetTeamStatsById(coachTeam.Id);
    // The list of playoff clubs is searched by id, so a club that was knocked out early still
    // counts as having been there.
    const bool wasInPlayoffs = std::ranges::count(season.ListPlayoffsTeamIds, coachTeam.Id) > 0;
    const auto history = std::make_shared<FootballHistory>(year, season.PlayoffsChampionTeamId, wasInPlayoffs, coachTeam.Id, stats.Wins, stats.Loses);
    history->SetSeasonStats(dynamic_cast<FootballSeason&>(season));
    return history;
}

std::shared_ptr<SeasonStatsHistory> FootballSport::DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const {
    return std::make_shared<FootballSeasonStatsHistory>(dynamic_cast<FootballSeason&>(season), year, coachTeam.Id);
}

std::shared_ptr<IPostmanEngine> FootballSport::MakePostmanEngine() const { return std::make_shared<BasePostmanEngine>(); }
std::shared_ptr<IPersonaEngine> FootballSport::MakePersonaEngine() const { return std::make_shared<BasePersonaEngine>(); }
std::shared_ptr<ITavrelEngine> FootballSport::MakeTavrelEngine() const { return std::make_shared<BaseTavrelEngine>(true); }
std::shared_ptr<INeverendingEngine> FootballSport::MakeNeverendingEngine() const { return std::make_shared<NeverendingEngine>(); }

// Both class entries are found by typeid, and the generic one keeps a pointer to the footballer's.
// The events are added to the shared RandomEvents instance.
void FootballSport::Init() {
    SavedClass::Find(typeid(SportsPlayer)).usual = &SavedClass::Find(typeid(FootballPlayer));
    RandomEvents::GetInstance().Add(JsonConverter::FromResFile<RandomEvents>("Data/football/RandomEvents"));
}
void FootballSport::RestartGame() { FootballDataContainer::Instance().RestartGame(); }
std::optional<Sport::Score> FootballSport::GetCurrentScore() const { return ScoreOf(FootballDataContainer::Instance().GetCurrentGame()); }
// Saving a null match is how the current one is cleared.
void FootballSport::DeleteCurrentGame() { FootballDataContainer::Instance().SaveCurrentGame(nullptr); }

std::vector<std::shared_ptr<SportsPlayer>> FootballSport::GetLegends() {
    constexpr int OLDEST = 26;                  // when they join a club
    // Has to be declared before the file is read: it lives until the function returns and so
    // covers the making of the legends.
    const RandomExtension::Undisturbed dice;
    auto legends = JsonConverter::FromResFile<std::vector<std::shared_ptr<SportsPlayer>>>("Data/football/legends");
    // A legend of 35 becomes 26, and one of 24 stays as he is.
    for (auto& legend : legends) legend->Age = std::min(legend->Age, OLDEST);
    return legends;
}

// The pointer leads to a static object, so the caller must not delete it.
const IMyPlayerSportsEngine* FootballSport::GetMyPlayerRules() const {
    static const MyPlayerFootballEngine rules;
    return &rules;
}

const SportTables& FootballSport::Tables() const {
    static const FootballTables tables;
    return tables;
}

QString FootballSport::GetPlayerPositionLabel(const SportsPlayer& player) const { return OfPosition("player_positions", player); }
QString FootballSport::GetPlayerPositionAcronym(const SportsPlayer& player) const { return OfPosition("player_positions_acronyms", player); }

// Counts one side of the match, the one isHome names. A result of another sport makes the cast
// throw.
Sport::ChallengeCounts FootballSport::CountForChallenges(const GameScore& result, bool isHome) const {
    const auto& match = dynamic_cast<const FootballGameScore&>(result);
    return {{ChallengeModel::SCORE_POINTS, match.GetTeamScore(isHome)},
            {ChallengeModel::PASSING_YARDS, match.GetFigures(isHome).PassingYards},
            {ChallengeModel::RUSHING_YARDS, match.GetFigures(isHome).RushingYards}};
}

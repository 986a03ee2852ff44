/*
 * Connects hockey to a game that handles sports through base types. It creates the hockey versions
 * of teams, seasons, drafts and minor teams, reads rosters and legends from resource files, and
 * describes a finished season for the archives. Callers hand base references back in, and the
 * methods cast them down, so objects of another sport must not be mixed in.
 */
#include "HockeySport.h"
#include "BasePersonaEngine.h"
#include "BasePostmanEngine.h"
#include "BaseTavrelEngine.h"
#include "DataContainer.h"
#include "HockeyAwarder.h"
#include "HockeyDataContainer.h"
#include "HockeyDraftClass.h"
#include "HockeyGame.h"
#include "HockeyMinorTeam.h"
#include "HockeySeason.h"
#include "HockeySeasonHistory.h"
#include "HockeyTables.h"
#include "IStringProvider.h"
#include "JsonConverter.h"
#include "RandomExtension.h"

namespace {

// Looks up the text list by key and takes the entry at the player's position number, so the list
// must follow the order of the position enum. A player who isn't a hockey player gets an empty
// string.
QString OfPosition(const char* texts, const SportsPlayer& player) {
    const auto* skater = dynamic_cast<const HockeyPlayer*>(&player);
    return skater ? DataContainer::Instance().StringProvider->GetStringArray(texts).value(skater->Position) : "";
}

}

const Awarder& HockeySport::GetAwarder() const {
    // Built on the first call and shared from then on, so the returned reference stays valid.
    static const HockeyAwarder awarder;
    return awarder;
}

std::shared_ptr<SportsTeam> HockeySport::MakeTeam(const QString& city, const QString& name, const QString& color) const {
    return std::make_shared<HockeyTeam>(city, name, color);
}

std::shared_ptr<Season> HockeySport::MakeSeason() const { return std::make_shared<HockeySeason>(); }
std::shared_ptr<MinorTeam> HockeySport::MakeMinorTeam() const { return std::make_shared<HockeyMinorTeam>(); }
std::shared_ptr<DraftClass> HockeySport::MakeDraftClass() const { return std::make_shared<HockeyDraftClass>(); }
std::shared_ptr<CommonDraftEngine> HockeySport::MakeDraftEngine() const { return std::make_shared<HockeyDraftEngine>(); }
SportsTeam::Rosters HockeySport::ReadRosters(const SeasonConfig&) const { return JsonConverter::FromResFile<SportsTeam::Rosters>("Data/hockey/rosters"); }

std::shared_ptr<SportsSeasonHistory> HockeySport::DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const {
    // The club must have a line in the season's table, as the pointer is dereferenced at once.
    const auto& stats = *season.GetTeamStatsById(coachTeam.Id);
    const bool wasInPlayoffs = std::ranges::count(season.ListPlayoffsTeamIds, coachTeam.Id) > 0;
    const auto history = std::make_shared<HockeySeasonHistory>(year, season.PlayoffsChampionTeamId, wasInPlayoffs, coachTeam.Id, stats.Wins, stats.Loses);
    // The constructor above took only the general outcome; this second step adds the table, the
    // awards and the leaders, and needs the season still filled.
    history->SetSeasonStats(dynamic_cast<HockeySeason&>(season));
    return history;
}

std::shared_ptr<SeasonStatsHistory> HockeySport::DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const {
    // The club's id tells the archive where to file the minor team's players.
    return std::make_shared<HockeySeasonStatsHistory>(dynamic_cast<HockeySeason&>(season), year, coachTeam.Id);
}

std::shared_ptr<IPostmanEngine> HockeySport::MakePostmanEngine() const { return std::make_shared<BasePostmanEngine>(); }
std::shared_ptr<IPersonaEngine> HockeySport::MakePersonaEngine() const { return std::make_shared<BasePersonaEngine>(); }
std::shared_ptr<ITavrelEngine> HockeySport::MakeTavrelEngine() const { return std::make_shared<BaseTavrelEngine>(); }

// Ties the saved-class entry of the base player to the hockey player's entry, as its usual class.
void HockeySport::Init() { SavedClass::Find(typeid(SportsPlayer)).usual = &SavedClass::Find(typeid(HockeyPlayer)); }
void HockeySport::RestartGame() { HockeyDataContainer::Instance().RestartGame(); }
std::optional<Sport::Score> HockeySport::GetCurrentScore() const { return ScoreOf(HockeyDataContainer::Instance().GetCurrentGame()); }
// There is no separate delete: a null game is saved in place of the current one.
void HockeySport::DeleteCurrentGame() { HockeyDataContainer::Instance().SaveCurrentGame(nullptr); }

std::vector<std::shared_ptr<SportsPlayer>> HockeySport::GetLegends() {
    // Has to stay alive to the end of the function, so that both loading and the generation step
    // run within its scope.
    const RandomExtension::Undisturbed dice;
    const auto legends = JsonConverter::FromResFile<std::vector<std::shared_ptr<SportsPlayer>>>("Data/hockey/legends");
    // Loaded legends go through the generation hook before anyone sees them.
    for (auto& legend : legends) legend->OnPlayerGenerated();
    return legends;
}

const SportTables& HockeySport::Tables() const {
    static const HockeyTables tables;
    return tables;
}

QString HockeySport::GetPlayerPositionLabel(const SportsPlayer& player) const { return OfPosition("player_positions", player); }
QString HockeySport::GetPlayerPositionAcronym(const SportsPlayer& player) const { return OfPosition("player_positions_acronyms", player); }

// Counts one side only: isHome selects whose score, assists and saves are returned.
Sport::ChallengeCounts HockeySport::CountForChallenges(const GameScore& result, bool isHome) const {
    const auto& match = dynamic_cast<const HockeyGameScore&>(result);
    return {{ChallengeModel::SCORE_POINTS, match.GetTeamScore(isHome)},
            {ChallengeModel::ASSISTS, match.GetSum(isHome, &HockeyFigures::Assists)},
            {ChallengeModel::SAVES, match.GetSum(isHome, &HockeyFigures::Saves)}};
}

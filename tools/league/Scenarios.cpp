/*
 * Plays each scenario that has victory conditions from its founding to its last season, as often
 * as asked, and counts the wins. For every try Found starts a new save and league, and IsWon takes
 * it through match days, offseasons and new seasons until the scenario's seasons are used up.
 * Before each match day the club's squad, tactics and skills are seen to, in this order. The
 * user's club is found through the player in DataContainer, and the sport through Sport::Current,
 * so both must be set up before.
 */
#include "Scenarios.h"
#include "DataContainer.h"
#include "EpicEngine.h"
#include "GameConsts.h"
#include "GameSaves.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "Saved.h"
#include "Scenario.h"
#include "Season.h"
#include "SoccerTeam.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "VoEngine.h"

#include <numeric>

namespace {

// Of the better half, who play. What they are worth is told by their positions.
double Strength(const SportsTeam& team) {
    // Sorts the ratings from the best down and averages the first half, rounded down: 80, 70, 60,
    // 50, 40 give two players and 75. With one player or none the half is empty, and the 1 in the
    // divisor makes the result 0 instead of a division by zero.
    std::vector<int> ratings;
    for (auto& player : team.GetListAllPlayers()) ratings.push_back(player->GetPlayerRatingForTrade());
    std::ranges::sort(ratings, std::greater());
    const auto half = std::ptrdiff_t(ratings.size() / 2);
    return std::accumulate(ratings.begin(), ratings.begin() + half, 0.0) / double(std::max<std::ptrdiff_t>(1, half));
}

std::shared_ptr<Season> Found(const Scenario& scenario) {
    GameSaves::AddNewSave();
    const Sport& sport = Sport::Current();
    // The country and the scenario's id are written into a copy, so the next try starts from the
    // scenario's own config.
    const auto config = DeepCopy(scenario.SeasonConfig);
    config->ScenarioId = scenario.Id;
    City town;
    QStringList countries = sport.GetCountries();
    ListExtensions::Shuffle(countries);
    // A sport without countries still needs one pass through the loop to get its cities.
    if (countries.isEmpty()) countries << QString();
    for (auto& country : countries) {
        sport.SetCountry(*config, country);
        const auto cities = sport.GetCities(*config);
        const auto forced = std::ranges::find(cities, config->ForcedTeam, &City::name);
        // The town the scenario insists on is not in this country, so the next one is tried.
        // Without such a town the first country drawn is taken.
        if (config->IsForcingTeam && forced == cities.end()) continue;
        town = config->IsForcingTeam ? *forced : ListExtensions::Sample(cities);
        // Leaving here keeps the matching country set in config, which FoundLeague gets below.
        break;
    }
    if (town.name.isEmpty()) throw std::runtime_error("Nobody plays in " + config->ForcedTeam.toStdString());
    const auto team = sport.MakeTeam(town.name, "Triers", town.color);
    team->Conference = town.conference;
    return VoEngine::FoundLeague(team, config, false);
}

// Where players can be taught, whoever plays first learns first.
void TeachSkills(const Season& season, SportsTeam& own) {
    // CanTeach is asked once for each player, but every skill is tested just before it is
    // unlocked, so the test sees what the earlier ones in this pass have changed. The order of the
    // trees is therefore the order in which skills are bought.
    const auto& engine = EpicEngine::GetInstance();
    const auto& metadata = engine.EpicTiersMetadata;
    for (auto& player : own.GetListAllPlayers()) {
        if (!engine.CanTeach(season, *player)) continue;
        for (auto* tree : {&metadata.GetPositionSkillsTree(*player), &metadata.GetPositionMasteryTree(*player), &metadata.SuperheroSkillsTree})
            for (auto& skill : *tree)
                if (EpicEngine::IsSkillUnlockable(*player, *tree, skill)) engine.UnlockSkill(own, *player, skill);
    }
}

// The best squad changes places with his own, or one of the five best that has the stars a scenario wants, unless the scenario asks
// something of that club too. Whom he has taught stays with him.
void GetStrongestSquad(const Season& season, SportsTeam& own, const Scenario& scenario) {
    // A copy, so that erasing and sorting leave the season's own list as it is.
    auto teams = season.GetListTeams();
    std::erase_if(teams, [&](auto& team) { return std::ranges::count(scenario.ListVictoryConditions, team->City, &VictoryCondition::ConditionStringValue) > 0; });
    std::ranges::sort(teams, std::greater(), [](auto& team) { return Strength(*team); });
    // Conditions that are not about an MVP or all-stars pass at once. If a scenario has none of
    // those two, the first club passes and the strongest is taken.
    const auto hasStars = [&](auto& team) {
        return std::ranges::all_of(scenario.ListVictoryConditions, [&](auto& condition) {
            const bool isAboutPlayers = condition.Type == VictoryCondition::MVP || condition.Type == VictoryCondition::ALL_STAR;
            return !isAboutPlayers || condition.IsConditionSatisfied(season, team->Id);
        });
    };
    // At least five clubs must be left after the erasing above. If none of the five has the stars,
    // the strongest is taken all the same; if that is his own club, nothing changes.
    const auto wanted = std::find_if(teams.begin(), teams.begin() + 5, hasStars);
    const auto best = wanted == teams.begin() + 5 ? teams[0] : *wanted;
    if (best->Id == own.Id) return;
    auto squad = best->GetListAllPlayers(), leaving = own.GetListAllPlayers();
    // Puts the untaught first and returns the part with the taught, which is a view into leaving.
    // They must therefore be copied to squad before they are erased. With 20 players of his own, 3
    // of them taught, and 22 at the other club, he ends with 25 and the other with 17.
    const auto taught = std::ranges::stable_partition(leaving, [](auto& player) { return EpicEngine::GetListPlayerSkills(*player).empty(); });
    squad.insert(squad.end(), taught.begin(), taught.end());
    leaving.erase(taught.begin(), leaving.end());
    best->SetListAllPlayers(leaving);
    own.SetListAllPlayers(squad);
    for (auto* team : {best.get(), &own}) team->OrganizePositions();
}

// What helps most, see PrintTactics.
void ChooseTactics(SportsTeam& own) {
    // Clubs of other sports fail the cast and keep their tactics.
    auto* club = dynamic_cast<SoccerTeam*>(&own);
    if (!club) return;
    club->GetStrategies().TackleStrategy = SoccerGameStrategies::AggressiveTackle;
    club->GetStrategies().LongRangShootingStrategy = SoccerGameStrategies::RareLongShots;
    club->GetStrategies().PassingStrategy = SoccerGameStrategies::ShortPassing;
}

bool IsWon(const Scenario& scenario) {
    const auto season = Found(scenario);
    const auto player = DataContainer::Instance().GetPlayer();
    const auto team = season->GetTeamById(player->TeamId);
    Season::HasAssistant = true;
    // Ends only when the last allowed season is complete, before another one starts. The offseason
    // is asked about first, so StartNextSeason is reached only outside it.
    while (!season->IsSeasonComplete() || player->SeasonsCount < scenario.SeasonConfig->MaxSeasons) {
        if (season->IsOffseason && season->OffseasonDay < GameConsts::OFFSEASON_MIN_DAYS - 1) VoEngine::AdvanceOffseason(*season);
        else if (season->IsOffseason) VoEngine::EndOffseason(*season);
        else if (season->IsSeasonComplete()) VoEngine::StartNextSeason(*season, *team);
        else {
            // Limits the exchange to the opening day of the regular season, from the second season
            // on. It comes before TeachSkills, so newcomers can learn before their first match.
            const bool isNewSquadDue = player->SeasonsCount > 1 && !season->IsPreseason && season->CurrentDay == 0;
            if (isNewSquadDue) GetStrongestSquad(*season, *team, scenario);
            ChooseTactics(*team);
            TeachSkills(*season, *team);
            VoEngine::FinishGameDay(*season, false);
        }
    }
    return scenario.IsWon(*season, team->Id);
}

}

void PrintScenarios(int games, QTextStream& out) {
    const auto scenarios = DataContainer::Instance().ScenarioMetadatas->ListScenarios;
    for (auto& scenario : scenarios) {
        if (!scenario.HasVictoryConditions) continue;
        int won = 0;
        for (int i = 0; i < games; ++i) won += IsWon(scenario);
        out << QString("%1 won %2 of %3\n").arg(scenario.Name, -28).arg(won, 3).arg(games);
        // A scenario takes many whole seasons, so each result is shown as soon as it is known.
        out.flush();
    }
}

/*
 * Judges whether a coach has won a scenario by holding its conditions against the season as it
 * stands. Nothing is remembered between calls: cups, playoff places, player honours and stadium
 * money are read afresh, so the answer depends on when it is asked.
 */
#include "Scenario.h"
#include "DataContainer.h"
#include "Saved.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"

SAVED(VictoryCondition, Type, ConditionIntValue, ConditionStringValue, OtherCityThatMustReachedPlayoffs)
SAVED(Scenario, Id, Name, Description, RosterToUse, Background, Foreground, UseCityBackground, SeasonConfig, HasVictoryConditions,
      ListVictoryConditions)
UNSAVED(Scenario, Problem)
SAVED(ScenarioMetadatas, ListScenarios)

bool VictoryCondition::IsConditionSatisfied(const Season& season, const QString& coachTeamId) const {
    // coachTeamId must name a club of this season, since its players are read before the kind of
    // condition is looked at.
    const auto team = season.GetTeamById(coachTeamId);
    const auto players = team->GetListAllPlayers();
    const GameType type = DataContainer::Instance().Type;
    // In other sports MVP fails outright and the all-stars count as 0, which still meets an
    // ALL_STAR condition that asks for 0.
    const bool electsStars = type == GameType::Baseball || type == GameType::Basketball;
    switch (Type) {
    case CUPS_WON:                                      // this year's isn't on the shelf yet
        // The comparison adds 1 when it holds: two cups on the shelf and this year's title make 3,
        // enough for a condition of 3.
        return team->GetAwardsCount(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION) + (season.PlayoffsChampionTeamId == coachTeamId) >= ConditionIntValue;
    case COACH_TEAM_PLAYOFFS: return std::ranges::count(season.ListPlayoffsTeamIds, coachTeamId) > 0;
    case OTHER_TEAM_PLAYOFFS:
        return std::ranges::any_of(season.ListPlayoffsTeamIds, [&](auto& id) {
            const auto other = season.GetTeamById(id);
            return other && other->City == ConditionStringValue;
        });
    case KEEP_PLAYER: return true;
    case MVP: return electsStars && std::ranges::any_of(players, [](auto& player) { return player->IsMvp(); });
    case ALL_STAR: {
        const auto isStar = [](auto& player) { return player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR; };
        return (electsStars ? std::ranges::count_if(players, isStar) : 0) >= ConditionIntValue;
    }
    case STADIUM_MONEY: {
        const auto* stadium = StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(coachTeamId);
        return stadium && int(stadium->Money) >= ConditionIntValue;
    }
    }
    return false;
}

bool Scenario::IsWon(const Season& season, const QString& coachTeamId) const {
    // An empty list counts as won, and HasVictoryConditions is not consulted.
    return std::ranges::all_of(ListVictoryConditions, [&](auto& condition) { return condition.IsConditionSatisfied(season, coachTeamId); });
}

const Scenario* ScenarioMetadatas::GetScenarioById(const QString& id) const {
    const auto scenario = std::ranges::find(ListScenarios, id, &Scenario::Id);
    return scenario == ListScenarios.end() ? nullptr : &*scenario;
}

/*
 * Turns a scenario into the texts that the popup's QML properties show. SetRunning first fills
 * them as for any scenario, then puts the player's progress in place of the plain limit.
 */
#include "ScenarioDetails.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "Scenario.h"
#include "Season.h"

QString ScenarioDetails::GetLimit(const Scenario& scenario) {
    return scenario.SeasonConfig->IsTimeLimited ? GetString("scenarios_time_limited", scenario.SeasonConfig->MaxSeasons) : QString();
}

void ScenarioDetails::SetScenario(const Scenario& scenario) {
    name = scenario.Name;
    limit = GetLimit(scenario);
    description = scenario.Description;
    // The same object can be filled again, and old conditions would otherwise stay in the list.
    conditions.clear();
    // The condition's type is the index into the translated array, so the order of those texts
    // must match the type's numbers.
    if (scenario.HasVictoryConditions)
        for (auto& condition : scenario.ListVictoryConditions)
            conditions << StringExtensions::Format(GetStringArray("scenario_victory_conditions").value(condition.Type), condition.ConditionIntValue,
                                                   condition.ConditionStringValue);
    emit Changed();
}

void ScenarioDetails::SetRunning(const Season& season) {
    auto& container = DataContainer::Instance();
    const Scenario* scenario = container.ScenarioMetadatas->GetScenarioById(season.SeasonConfig->ScenarioId);
    // With no scenario found, the former texts stay and nothing is emitted.
    if (!scenario) return;
    SetScenario(*scenario);
    // An empty limit means no end, so no count is shown. In the third of ten seasons the text gets
    // 3 and 10.
    if (!limit.isEmpty()) limit = GetString("scenarios_season", container.GetPlayer()->SeasonsCount, scenario->SeasonConfig->MaxSeasons);
    emit Changed();
}

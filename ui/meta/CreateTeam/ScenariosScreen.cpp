#include "ScenariosScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "SeasonConfig.h"
#include "TeamUiUtils.h"

namespace {

ScenarioRow Describe(const Scenario& scenario) {
    const SeasonConfig& config = *scenario.SeasonConfig;
    const QString limit = config.IsTimeLimited ? QuindrelComponent::GetString("scenarios_time_limited", config.MaxSeasons) : QString();
    return {scenario.Id, scenario.Name, limit, TeamUiUtils::GetTeamBackground(scenario.Background, "#002244")};
}

}

void ScenariosScreen::OnNavigateTo(INavigationArgs, bool) {
    std::vector<ScenarioRow> rows;
    std::ranges::transform(DataContainer::Instance().ScenarioMetadatas.ListScenarios, std::back_inserter(rows), Describe);
    scenarios.Set(std::move(rows));
}

void ScenariosScreen::OnScenarioClick(const QString& id) {
    const Scenario& scenario = *DataContainer::Instance().ScenarioMetadatas.GetScenarioById(id);
    selected = Describe(scenario);
    description = scenario.Description;
    conditions.clear();
    if (scenario.HasVictoryConditions)
        for (auto& condition : scenario.ListVictoryConditions)
            conditions << StringExtensions::Format(GetStringArray("scenario_victory_conditions").value(condition.Type), condition.ConditionIntValue,
                                                   condition.ConditionStringValue);
    details.Show();
    emit Changed();
}

void ScenariosScreen::OnSelectScenarioClick() {
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    ScreenManager->GoBack(true, ScenarioPickResult{selected.id});
}

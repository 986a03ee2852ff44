#include "ScenariosScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "NavigationArgs.h"
#include "Scenario.h"
#include "ScreenManager.h"
#include "SeasonConfig.h"
#include "Sport.h"
#include "TeamUiUtils.h"

namespace {

ScenarioRow Describe(const Scenario& scenario) {
    const SeasonConfig& config = *scenario.SeasonConfig;
    const QString limit = !scenario.Problem.isEmpty() ? scenario.Problem : config.IsTimeLimited ? QuindrelComponent::GetString("scenarios_time_limited", config.MaxSeasons) : QString();
    return {scenario.Id, scenario.Name, limit, TeamUiUtils::GetTeamBackground(scenario.Background, "#002244")};
}

}

void ScenariosScreen::OnNavigateTo(INavigationArgs, bool) {
    std::vector<ScenarioRow> rows;
    auto& known = DataContainer::Instance().ScenarioMetadatas->ListScenarios;
    const Sport& sport = Sport::Current();
    folder = sport.GetScenariosFolder();
    const auto own = sport.FindOwnScenarios();          // the files may have changed
    std::erase_if(known, [](auto& scenario) { return scenario.SeasonConfig->IsModdedConfig; });
    known.insert(known.end(), own.begin(), own.end());
    std::ranges::transform(known, std::back_inserter(rows), Describe);
    scenarios.Set(std::move(rows));
    emit Changed();
}

void ScenariosScreen::OnScenarioClick(const QString& id) {
    const Scenario& scenario = *DataContainer::Instance().ScenarioMetadatas->GetScenarioById(id);
    if (!scenario.Problem.isEmpty()) return Toast(scenario.Problem);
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

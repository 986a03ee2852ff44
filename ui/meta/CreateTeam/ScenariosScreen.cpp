/*
 * Lists the ready-made scenarios together with the user's own and returns the chosen id to the
 * screen before. A tap on a row remembers the id and opens the details; confirming there goes back
 * with it.
 */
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
    // A problem takes the place of the limit, so the row itself says why it cannot be chosen.
    const QString hint = scenario.Problem.isEmpty() ? ScenarioDetails::GetLimit(scenario) : scenario.Problem;
    return {scenario.Id, scenario.Name, hint, TeamUiUtils::GetTeamBackground(scenario.Background, "#002244")};
}

}

void ScenariosScreen::OnNavigateTo(INavigationArgs, bool) {
    std::vector<ScenarioRow> rows;
    auto& known = DataContainer::Instance().ScenarioMetadatas->ListScenarios;
    const Sport& sport = Sport::Current();
    folder = sport.GetScenariosFolder();
    const auto own = sport.FindOwnScenarios();          // the files may have changed
    // The list is shared and outlives this screen. Without removing the user's scenarios first,
    // each visit would add them once more.
    std::erase_if(known, [](auto& scenario) { return scenario.SeasonConfig->IsModdedConfig; });
    known.insert(known.end(), own.begin(), own.end());
    std::ranges::transform(known, std::back_inserter(rows), Describe);
    scenarios.Set(std::move(rows));
    emit Changed();
}

void ScenariosScreen::OnScenarioClick(const QString& id) {
    const Scenario& scenario = *DataContainer::Instance().ScenarioMetadatas->GetScenarioById(id);
    // A scenario with a problem never becomes the selected one.
    if (!scenario.Problem.isEmpty()) return Toast(scenario.Problem);
    selected = id;
    details.SetScenario(scenario);
    details.Show();
}

void ScenariosScreen::OnSelectScenarioClick() {
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    ScreenManager->GoBack(true, ScenarioPickResult{selected});
}

/*
 * Moves the profile through the tutorial and shows the step that suits the open screen. Opening a
 * screen can complete a step through InitIfNeeded; actions such as training do so through
 * OnTutorialConditionComplete, which then calls InitIfNeeded to show what follows. Progress is
 * saved after each step.
 */
#include "TutorialView.h"
#include "DataContainer.h"
#include "GlobalPlayerProfile.h"
#include "IAnalyticsSender.h"
#include "Sport.h"
#include "TutorialSteps.h"

namespace {

void CompleteStep(const TutorialStep& step) {
    auto& container = DataContainer::Instance();
    container.AnalyticsSender->OnTutorialStepFinished(step.Id);
    container.GetGlobalPlayerProfile().CompleteTutorialStep();
    container.SaveGlobalPlayerProfile();
}

void FinishTutorial() {
    auto& container = DataContainer::Instance();
    // InitIfNeeded can come here twice in one run, so the completion is saved and reported only
    // the first time.
    if (container.GetGlobalPlayerProfile().HasFinishedTutorial) return;
    container.GetGlobalPlayerProfile().FinishTutorial();
    container.SaveGlobalPlayerProfile();
    container.AnalyticsSender->OnTutorialCompleted();
}

}

void TutorialView::InitIfNeeded(const SportsTeam& team, const QString& screenName) {
    // A reference, so that the step read after CompleteStep is the one the profile holds by then.
    const auto& profile = DataContainer::Instance().GetGlobalPlayerProfile();
    marker.clear();
    if (!profile.IsTutorialInProgress()) {
        Hide();
        return;
    }
    const TutorialStep* step = TutorialSteps::GetCurrentStep(profile);
    if (!step) return;

    // The name only has to contain the condition, so a folder in front of it does no harm.
    if (step->Condition == TutorialStep::Screen && screenName.contains(step->ConditionScreenName)) {
        CompleteStep(*step);
        if (step->IsEndOfTutorial) FinishTutorial();
        step = TutorialSteps::GetCurrentStep(profile);
    }
    // Who has strayed is shown the way again: the last step that this screen knows.
    while (step && !std::ranges::count(ListStepsThatCanBeDisplayed, step->Id)) step = TutorialSteps::Find(step->Id - 1);
    // With the current step 6 on a screen that knows 3 and 4, the search goes 6, 5, 4 and shows 4.
    // If it passes step 1 without a match, there is nothing to show here.
    if (!step) return Hide();
    ShowStep(*step, team);
    // The last step ends the tutorial as soon as it is shown, without waiting for its own
    // condition.
    if (step->IsEndOfTutorial) FinishTutorial();
}

void TutorialView::OnTutorialConditionComplete(const SportsTeam& team, const QString& screenName, int conditionType) {
    const auto& profile = DataContainer::Instance().GetGlobalPlayerProfile();
    const TutorialStep* step = TutorialSteps::GetCurrentStep(profile);
    // An action that the current step doesn't wait for changes nothing, so screens may report each
    // one.
    if (!profile.IsTutorialInProgress() || !step || step->Condition != conditionType) return;
    CompleteStep(*step);
    InitIfNeeded(team, screenName);
}

void TutorialView::ShowStep(const TutorialStep& step, const SportsTeam& team) {
    const auto& engine = DataContainer::Instance().ProceduralTextEngine;
    // Without a context player the PLAYER token is filled with an empty text.
    text = engine.FillTokens(engine.ReplaceAllProceduralText(GetString(step.Text)),
                             {{"COACH", team.CoachName}, {"PLAYER", contextPlayer ? contextPlayer->Name : ""}});
    icon = step.Icon.isEmpty() ? Sport::GetIcon(Sport::CurrentType()) : step.Icon;
    marker = step.ElementToEnable;
    Show();
}

void TutorialView::Hide() {
    marker.clear();
    GamePopup::Hide();
}

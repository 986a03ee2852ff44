#include "TutorialSteps.h"
#include "GlobalPlayerProfile.h"

#include <algorithm>

const std::vector<TutorialStep>& TutorialSteps::ListSteps() {
    static const std::vector<TutorialStep> steps = {
        {.Id = 1, .Text = "tutorial_season", .Icon = "emoji_events", .ElementToEnable = "season", .ConditionScreenName = "SeasonScreen"},
        {.Id = 2, .Text = "tutorial_table", .Icon = "leaderboard", .ElementToEnable = "next_game", .ConditionScreenName = "NextGameScreen"},
        {.Id = 3, .Text = "tutorial_play", .Icon = "sports_soccer", .ElementToEnable = "play", .IsEndOfTutorial = true,
         .ConditionScreenName = "GameScreen"},
    };
    return steps;
}

const TutorialStep* TutorialSteps::GetCurrentStep(const GlobalPlayerProfile& playerProfile) {
    const auto step = std::ranges::find(ListSteps(), playerProfile.CurrentTutorialStep, &TutorialStep::Id);
    return step == ListSteps().end() ? nullptr : &*step;
}

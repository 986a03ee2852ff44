/*
 * Holds the fixed list of tutorial steps and looks them up by id, for a profile that stores just
 * the number of its current step.
 */
#include "TutorialSteps.h"
#include "GlobalPlayerProfile.h"

#include <algorithm>

const std::vector<TutorialStep>& TutorialSteps::ListSteps() {
    using Step = TutorialStep;
    // Ids run from 1 without gaps, because TutorialView goes back through them one by one. A step
    // that names no Condition waits for its ConditionScreenName to open; 6 and 8 wait for
    // something the coach does. The fields must be given in the order of their declaration, as C++
    // demands of designated initializers.
    static const std::vector<Step> steps = {
        {.Id = 1, .Text = "tutorial_season", .Icon = "emoji_events", .ElementToEnable = "season", .ConditionScreenName = "SeasonScreen"},
        {.Id = 2, .Text = "tutorial_table", .Icon = "leaderboard", .ElementToEnable = "next_game", .ConditionScreenName = "NextGameScreen"},
        {.Id = 3, .Text = "tutorial_lineup", .Icon = "groups", .ElementToEnable = "lineup", .ConditionScreenName = "LineupScreen"},
        {.Id = 4, .Text = "tutorial_player", .Icon = "person", .ConditionScreenName = "PlayerDetailsScreen"},
        {.Id = 5, .Text = "tutorial_details", .Icon = "fitness_center", .ElementToEnable = "train", .ConditionScreenName = "PlayerTrainingScreen"},
        {.Id = 6, .Text = "tutorial_training", .Icon = "trending_up", .Condition = Step::Training},
        {.Id = 7, .Text = "tutorial_trained", .Icon = "arrow_back", .ConditionScreenName = "LineupScreen"},
        {.Id = 8, .Text = "tutorial_tactics", .Icon = "tune", .ElementToEnable = "strategies", .Condition = Step::Strategies},
        {.Id = 9, .Text = "tutorial_home", .Icon = "home", .ConditionScreenName = "NextGameScreen"},
        {.Id = 10, .Text = "tutorial_play", .ElementToEnable = "play", .IsEndOfTutorial = true,
         .ConditionScreenName = "GameScreen"},
    };
    return steps;
}

// Null when the profile's number matches no step.
const TutorialStep* TutorialSteps::GetCurrentStep(const GlobalPlayerProfile& playerProfile) { return Find(playerProfile.CurrentTutorialStep); }

// The pointer leads into a static list and stays valid while the program runs. Id 0 gives null,
// which ends a walk backwards.
const TutorialStep* TutorialSteps::Find(int id) {
    const auto step = std::ranges::find(ListSteps(), id, &TutorialStep::Id);
    return step == ListSteps().end() ? nullptr : &*step;
}

/*
 * Spends a team's training points on one player. A click on a row asks for a choice where the row
 * offers several, then for confirmation, and TrainPlayer applies the training, reports it, saves
 * and shows the result. The row is a copy taken at the click, while its price is checked against
 * the team's current points after the answer. The tutorial step completes after a training, or at
 * once if no row can be both trained and paid for.
 */
#include "PlayerTrainingScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IAnalyticsSender.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TutorialSteps.h"

// A new coach whose club can pay for no training has seen enough.
void PlayerTrainingScreen::OnPlayerFound() {
    const auto rows = SkillRow::Of(*selectedPlayer, coachTeam->TrainingPoints);
    if (std::ranges::none_of(rows, [](auto& skill) { return skill.canBeTrained && skill.isAffordable; })) CompleteTutorialStep();
}

void PlayerTrainingScreen::CompleteTutorialStep() {
    tutorial.OnTutorialConditionComplete(*coachTeam, metaObject()->className(), TutorialStep::Training);
}

void PlayerTrainingScreen::UpdateUi() {
    trainingPoints = coachTeam->TrainingPoints;
    skills.Set(SkillRow::Of(*selectedPlayer, trainingPoints));
}

void PlayerTrainingScreen::OnTrainingPlayerClick(int trainingType) {
    constexpr int BEST = 99;
    // A copy, since the popups suspend this method and the rows can be rebuilt meanwhile;
    // TrainPlayer rebuilds them itself while it still reads the old row.
    const SkillRow skill = skills[trainingType];
    const bool isBest = skill.course.isEmpty() && skill.rating >= BEST;
    int choice = 0;
    if (!skill.choices.isEmpty()) {
        const int current = int(skill.choices.indexOf(PlayerUiHelper::GetPlayerPositionLabel(*selectedPlayer)));
        choice = co_await picker.Show(GetString("training_choice_title", selectedPlayer->Name), skill.choices, current);
        // Ending on a negative choice also keeps choices[choice] below within the list.
        if (choice < 0 || choice == current) co_return;         // he plays there already
    }
    // The first match wins: sixth star, choice, course, best, ordinary. An ordinary rating of 70
    // is asked as 70 to 71; from 99 on the text for the best is used, so no 100 is promised.
    const QString question = skill.isSixthStar            ? GetString("sixth_star_question", selectedPlayer->Name)
                             : !skill.choices.isEmpty()   ? GetString("training_choice_question", selectedPlayer->Name, skill.choices[choice].toLower())
                             : !skill.course.isEmpty()    ? GetString("training_course_question", selectedPlayer->Name)
                             : isBest                     ? GetString("training_best_question", selectedPlayer->Name, skill.name.toLower(), BEST)
                                                          : GetString("training_question", selectedPlayer->Name, skill.name.toLower(), skill.rating, skill.rating + 1);
    QString consequence = GetString(skill.course.isEmpty() ? "training_use_for_player" : "training_use", skill.price, trainingPoints);
    if (isBest) consequence.prepend(GetString("training_best_hint", BEST) + " ");
    const bool isSure = co_await confirm.Show(question, GetString("training_verb"), consequence);
    // Rows that can't be trained or paid for get the question too; this is where they stop.
    if (isSure && skill.canBeTrained && coachTeam->TrainingPoints >= skill.price) TrainPlayer(trainingType, skill, choice);
}

void PlayerTrainingScreen::TrainPlayer(int trainingType, const SkillRow& trained, int choice) {
    if (trained.isSixthStar) Season::TrainSixthStar(*selectedPlayer, *coachTeam);
    else season->TrainSkill(*selectedPlayer, *coachTeam, trainingType + choice);
    auto& challenges = ChallengesEngine::GetInstance();
    challenges.AddProgressToChallengesOfType(ChallengeModel::TRAIN_PLAYER, 1, true);
    challenges.AccomplishStarterChallenge(ChallengesEngine::TRAIN_PLAYER);
    DataContainer::Instance().AnalyticsSender->OnTrainingPointsSpent(trained.price, "training_" + QString::number(trainingType));
    if (detailsArgs.IsMinorTeam) SaveSeasonAndMinorTeam();
    else SaveSeason(false);
    Refresh();
    SendEvent("EVENT_TRAINING_PLAYER");
    if (selectedPlayer->IsLegendary()) SendEvent("EVENT_TRAINING_LEGENDARY");
    FxManager::Instance().PlaySound(FxManager::TRAINING);
    // trained is the row from before the training, so the new rating is read from skills instead.
    Toast(trained.isSixthStar          ? GetString("sixth_star_success", selectedPlayer->Name)
          : !trained.choices.isEmpty() ? GetString("training_choice_success", selectedPlayer->Name, trained.choices[choice].toLower())
          : trained.course.isEmpty()   ? GetString("training_level_up", selectedPlayer->Name, trained.name.toLower(), skills[trainingType].rating)
                                       : GetString("training_course_success", selectedPlayer->Name));
    CompleteTutorialStep();
}

/*
 * Names the task fields that are saved, and moves a task on to waiting when its target is reached.
 */
#include "Challenge.h"
#include "Saved.h"

SAVED(Challenge, Id, StarterId, ModelTemplateId, Title, Description, Type, State, IsDaily, IsWeekly, IsStarter, ValueToAchieve, Progress, Reward,
      RewardValue, EndChallengeTs, UnlockedChallengeId, PlayerId)

void Challenge::SetProgress(float progress) {
    // Capped at the target, which makes the comparison below exact: 7 of 5 becomes 5 and waits.
    Progress = std::min(progress, ValueToAchieve);
    if (Progress == ValueToAchieve) State = WAITING;
}

#pragma once
#include "ChallengeModel.h"

// A task of the user's: it counts up to its target, then waits until its reward is collected.
struct Challenge {
    enum ChallengeState : int { IN_PROGRESS, WAITING, COMPLETED };
    enum ChallengeReward : int { TRAINING_POINTS };

    QString Id;
    int StarterId = -1;
    QString ModelTemplateId, Title, Description;
    ChallengeModel::ChallengeType Type = ChallengeModel::SCORE_POINTS;
    ChallengeState State = IN_PROGRESS;
    bool IsDaily = false, IsWeekly = false, IsStarter = false;
    float ValueToAchieve = 0, Progress = 0;
    ChallengeReward Reward = TRAINING_POINTS;
    int RewardValue = 0;
    double EndChallengeTs = 0;
    int UnlockedChallengeId = -1;
    QString PlayerId;                       // of whom it speaks, if of one player

    bool IsExpired(double currentTs) const { return !IsStarter && EndChallengeTs < currentTs; }        // the road waits for whoever stays away
    void AddProgress(float progress) { SetProgress(Progress + progress); }
    void SetProgress(float progress);
    int GetProgressPercentage() const { return ValueToAchieve > 0 ? int(Progress * 100 / ValueToAchieve) : 100; }
    bool IsTiedToMp() const { return ChallengeModel::IsTiedToMp(Type); }
    bool IsStadiumRelated() const { return ChallengeModel::IsStadiumRelated(Type); }
};

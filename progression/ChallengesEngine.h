#pragma once
#include <QCoro/QCoroTask>

struct ChallengeModel {
    enum ChallengeType : int { PLAYER_WEEK_TITLE = 8, MVP_TITLE = 9, COTY_TITLE = 10 };
};
struct ChallengeModels {};

// The tasks of the day and the week.
class ChallengesEngine {
public:
    static ChallengesEngine& GetInstance() { static ChallengesEngine engine; return engine; }
    void InitData(const ChallengeModels&, const ChallengeModels& /*starters*/) {}
    void InitFirstStarterChallenge() {}
    void AccomplishStarterChallenge(int /*id*/) {}
    void SetProgressToChallengesOfType(ChallengeModel::ChallengeType, float /*progress*/, bool /*shouldSave*/) {}
    QCoro::Task<> ResetChallenges() { co_return; }
};

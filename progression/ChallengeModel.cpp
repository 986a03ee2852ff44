/*
 * Names the template fields that are saved, finds templates by id or by place on the road, and
 * works out what a task pays.
 */
#include "ChallengeModel.h"
#include "Saved.h"

SAVED(ChallengeModel, Id, Title, Description, Type, XFactor, XMinValue, XMaxValue, IsDaily, IsWeekly, StarterId, UnlockedChallengeId,
      IsLastStarterChallenge, IsEligibleForMyPlayer, IsEligibleForPlayerProcedural, PlayerProceduralMessage)
SAVED(ChallengeModels, ListChallengeModels)

namespace {

constexpr int STARTER_REWARD = 50;

// Returns the first match, or null if there is none. The pointer leads into the list itself, so it
// holds only as long as that list isn't changed.
template <class Field, class Value> const ChallengeModel* Find(const ChallengeModels& models, Field field, const Value& value) {
    const auto model = std::ranges::find(models.ListChallengeModels, value, field);
    return model == models.ListChallengeModels.end() ? nullptr : &*model;
}

}

// A step of the road pays the same whatever its number. Otherwise the fraction is cut: a factor of
// 0.5 and 25 to reach pay 12.
int ChallengeModel::GetReward(int x) const { return Type == STARTER ? STARTER_REWARD : int(XFactor * float(x)); }

bool ChallengeModel::IsTiedToMp(ChallengeType type) {
    return type == PLAY_MP_GAMES || type == PLAY_SAGA_MODE || type == PLAY_CONTEST_GAMES || type == PLAY_ROAD_GAMES || type == SUMMER_GAMES;
}

const ChallengeModel* ChallengeModels::GetTemplateModelById(const QString& modelTemplateId) const {
    return Find(*this, &ChallengeModel::Id, modelTemplateId);
}

const ChallengeModel* ChallengeModels::GetStarter(int starterId) const { return Find(*this, &ChallengeModel::StarterId, starterId); }

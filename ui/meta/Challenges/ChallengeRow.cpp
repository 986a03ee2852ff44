/*
 * Turns a challenge into the row that a list shows, with an icon for its type and progress where
 * there is some to tell.
 */
#include "ChallengeRow.h"
#include "Challenge.h"
#include "NumberExtensions.h"

namespace {

const char* GetIcon(ChallengeModel::ChallengeType type) {
    switch (type) {
    case ChallengeModel::SCORE_POINTS: return "my_location";
    case ChallengeModel::ASSISTS: return "call_split";
    case ChallengeModel::SAVES: return "pan_tool";
    case ChallengeModel::TRAIN_PLAYER: return "fitness_center";
    case ChallengeModel::PLAYER_WEEK_TITLE: case ChallengeModel::MVP_TITLE: return "star";
    case ChallengeModel::COTY_TITLE: return "emoji_events";
    case ChallengeModel::STADIUM_EVENT: return "celebration";
    case ChallengeModel::STADIUM_MENU: return "restaurant";
    case ChallengeModel::CHALLENGE_ACCOMPLISHED: return "done_all";
    case ChallengeModel::STARTER: return "flag";
    // A type without a case of its own gets this general icon.
    default: return "sports";
    }
}

}

ChallengeRow ChallengeRow::Of(const Challenge& challenge) {
    // The values are matched by position, so their order must follow that of ChallengeRow.
    ChallengeRow row{challenge.Id, GetIcon(challenge.Type), challenge.Title, challenge.Description, challenge.RewardValue,
                     challenge.State == Challenge::WAITING};
    // A challenge that is still waiting, or is done in a single go, keeps the row's default
    // progress. Otherwise 1200 of 5000 reads "1,200/5,000".
    if (!row.isWaiting && challenge.ValueToAchieve > 1) {
        row.progress = NumberExtensions::ToGrouped(int(challenge.Progress)) + "/" + NumberExtensions::ToGrouped(int(challenge.ValueToAchieve));
        row.percentage = challenge.GetProgressPercentage();
    }
    return row;
}

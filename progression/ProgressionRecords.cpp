#include "EpicEngine.h"
#include "ExpeditionEngine.h"
#include "INeverendingEngine.h"
#include "RandomEvent.h"
#include "Saved.h"
#include "SessionMap.h"
#include "StadiumEngine.h"
#include "WorldEngine.h"

SAVED(StadiumData)
SAVED(Stadium, TeamId, Name, Size, Money, DirectorName)
SAVED(EpicTiersMetadata, MaxLevel)
SAVED(EpicTiersProgression)
SAVED(NeverendingData)
SAVED(WillTraitMetadata, Id, Name, RewardLabel, NeedsOtherPlayer, Condition, Description, IsHidden)
SAVED(WillData, listWillTraitMetadatas)
SAVED(WorldMetadatas)
SAVED(ExpeditionsData)
SAVED(SessionMapMetadatas)
SAVED(SessionMapState, ListPlayedNodesId, CurrentNodeId, Lives, HasWon)
SAVED(RandomEventSavedData, EventId, ChoiceId, Tokens)

int Stadium::GetExtensionPrice() const {
    static constexpr int PRICES[] = {700, 10'000, 300'000, 1'000'000, 3'000'000};
    return PRICES[std::clamp(Size, 0, MAX_SIZE)];
}

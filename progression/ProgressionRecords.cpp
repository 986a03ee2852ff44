#include "EpicEngine.h"
#include "ExpeditionEngine.h"
#include "INeverendingEngine.h"
#include "RandomEvent.h"
#include "Saved.h"
#include "SessionMap.h"
#include "WorldEngine.h"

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

#include "EpicEngine.h"
#include "ExpeditionEngine.h"
#include "INeverendingEngine.h"
#include "Saved.h"
#include "SessionMap.h"
#include "WorldEngine.h"

SAVED(EpicTiersMetadata, MaxLevel)
SAVED(EpicTiersProgression)
SAVED(NeverendingData)
SAVED(WorldMetadatas)
SAVED(ExpeditionsData)
SAVED(SessionMapMetadatas)
SAVED(SessionMapState, ListPlayedNodesId, CurrentNodeId, Lives, HasWon)


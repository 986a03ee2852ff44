/*
 * Gives SAVED the fields of several progression records, and for four of them just the type.
 */
#include "EpicEngine.h"
#include "INeverendingEngine.h"
#include "Saved.h"
#include "SessionMap.h"
#include "WorldEngine.h"

SAVED(EpicTiersMetadata, MaxLevel)
SAVED(EpicTiersProgression)
SAVED(NeverendingData)
SAVED(WorldMetadatas)
SAVED(SessionMapMetadatas)
SAVED(SessionMapState, ListPlayedNodesId, CurrentNodeId, Lives, HasWon)


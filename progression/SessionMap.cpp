#include "SessionMap.h"
#include "Saved.h"

SAVED(SessionMapMetadatas)
SAVED(SessionMapState, ListPlayedNodesId, CurrentNodeId, Lives, HasWon)

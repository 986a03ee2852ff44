#include "WorldEngine.h"
#include "Saved.h"

SAVED(WorldMetadatas)

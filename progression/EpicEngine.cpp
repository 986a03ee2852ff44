#include "EpicEngine.h"
#include "Saved.h"

SAVED(EpicTiersMetadata, MaxLevel)
SAVED(EpicTiersProgression)

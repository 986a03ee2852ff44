#include "ITavrelEngine.h"
#include "Saved.h"
#include "VoskEngine.h"

SAVED(TavrelData)
SAVED(VoskMetadata)

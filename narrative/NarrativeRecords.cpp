#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "Saved.h"
#include "VoskEngine.h"

SAVED(PersonaFlavorData)
SAVED(TavrelData)
SAVED(VoskMetadata)

#include "DraftClass.h"
#include "Saved.h"

SAVED(DraftClass)

#include "NeverendingData.h"
#include "Saved.h"

SAVED(NeverendingData)

/*
 * Hands VoskMetadata to the SAVED macro without naming any fields.
 */
#include "Saved.h"
#include "VoskEngine.h"

SAVED(VoskMetadata)

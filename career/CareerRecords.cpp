/*
 * Applies SAVED to two records, naming only Position of ProdigyCharacter.
 */
#include "ProdigyEngine.h"
#include "Saved.h"

SAVED(ProdigyMetadata)
SAVED(ProdigyCharacter, Position)

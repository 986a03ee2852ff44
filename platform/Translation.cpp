/*
 * Names the fields of a translation that are saved: its language and its text.
 */
#include "Translation.h"
#include "Saved.h"

SAVED(Translation, Language, Text)

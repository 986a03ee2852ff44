#include "RetiredPlayer.h"
#include "Saved.h"

SAVED(RetiredPlayer, Position, JerseyNumber, IsNumberRetired, IsStarter, IsHallOfFame, IsMvp, IsAllStar)

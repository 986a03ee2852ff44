#include "MyFranchisePlayer.h"
#include "MyPlayerEngine.h"
#include "ProdigyEngine.h"
#include "Saved.h"

SAVED(MyFranchisePlayer, PlayerId)
SAVED(MyPlayerMetadata)
SAVED(ProdigyMetadata)
SAVED(ProdigyCharacter, Position)

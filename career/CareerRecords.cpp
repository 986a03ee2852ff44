#include "MyFranchisePlayer.h"
#include "MyPlayerEngine.h"
#include "ProdigyEngine.h"
#include "Saved.h"

SAVED(MyFranchisePlayer, PlayerId, DoesNotWantToManageStadium)
SAVED(MyPlayerMetadata)
SAVED(ProdigyMetadata)
SAVED(ProdigyCharacter, Position)

#include "GameDay.h"
#include "GameScore.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(GameDay, id)
SAVED(GameScore, id, homeTeamId, visitorTeamId)

GameDay::GameDay() : id(RandomExtension::GenerateId()) {}

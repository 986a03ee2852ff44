/*
 * Lists, through SAVED, the fields of a game's line and of the user's settings; every field the
 * two structs declare is named, in whatever order.
 */
#include "GameSaveMetadata.h"
#include "GameSettings.h"
#include "Saved.h"

SAVED(GameSaveMetadata, GameId, TeamLogo, TeamName, TeamColor, SeasonDay, IsHardMode, IsExtremeMode, IsDynamicDifficultyOn, IsCareerMode,
      IsGodMode, IsMyPlayerMode, ScenarioId, GameMode, CustomModName, LastModificationDate, SeasonsCount, Type, Part)
SAVED(GameSettings, HasEnabledDailyBonusNotifications, HasMpNotifications, HasAcceptedTerms, HasEnabledSlowGames, HasEnabledInjuries,
      HasEnabledLeaderboards, IsItFirstSeason, HasSoundEnabled, HasPlayByPlayEnabled)

/*
 * Hands each option of a league, by name, to the SAVED macro; all the fields declared in
 * SeasonConfig are listed, and a new one has to be added here by hand as well.
 */
#include "SeasonConfig.h"
#include "Saved.h"

SAVED(SeasonConfig, OriginYear, IsHardMode, IsExtremeMode, IsChallengeMode, IsDynamicDifficultyOn, AreTradesOpen, ArePayrollBonusEnabled,
      IsWomenLeague, IsRivalryEnabled, IsGodMode, IsUsingFantasyDraft, IsMyFranchisePlayerMode, SpecialSelectedGameMode, IsSuperLegendsMode,
      IsUsingRandomRosters, CanPlayMpMode, CanConfigureSave, IsTimeLimited, MaxSeasons, IsForcingTeam, ForcedTeam, HasLimitedPayroll,
      HasEasyTrade, MaxPayroll, AreLegendsDisabledInDailyBonus, ScenarioId, IsCoachCareerMode, AreAutoPortraitsEnabled,
      AreHardInjuriesEnabled, IsShortSeason, Is16TeamsLeague, AreSkillsForcedEnabled, IsModdedConfig, ModId, ModName)

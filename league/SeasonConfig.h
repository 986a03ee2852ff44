/*
 * Holds the rules a league is played by, as plain flags and numbers with defaults, and answers the
 * questions that depend on several of them. Code elsewhere asks IsCollegeMode or
 * IsRegularDifficulty instead of combining the flags itself, so a rule about modes is changed in
 * one place.
 */
#pragma once
#include <QString>

// The options a league was founded with.
struct SeasonConfig {
    // A league has one of these modes at a time, so college and epic exclude each other. The
    // values run from 0 for None to 3 for Arcade, and one put in between would shift those after
    // it.
    enum SpecialGameMode : int { None, EpicTiers, College, Arcade };

    int OriginYear = 2023;
    bool IsHardMode = false, IsExtremeMode = false, IsChallengeMode = false;
    bool IsDynamicDifficultyOn = false;
    bool AreTradesOpen = true, ArePayrollBonusEnabled = true;
    bool IsWomenLeague = false;
    bool IsRivalryEnabled = true;
    bool IsGodMode = false;
    bool IsUsingFantasyDraft = false;
    bool IsMyFranchisePlayerMode = false;
    SpecialGameMode SpecialSelectedGameMode = None;
    bool IsSuperLegendsMode = false;
    bool IsUsingRandomRosters = false;
    bool CanPlayMpMode = true;
    bool CanConfigureSave = false;
    bool IsTimeLimited = false;
    int MaxSeasons = -1;
    bool IsForcingTeam = false;
    QString ForcedTeam = "Seattle";
    bool HasLimitedPayroll = false;
    bool HasEasyTrade = false;
    int MaxPayroll = 150;
    bool AreLegendsDisabledInDailyBonus = false;
    QString ScenarioId;
    bool IsCoachCareerMode = false;
    bool AreAutoPortraitsEnabled = false;
    bool AreHardInjuriesEnabled = false;
    bool IsShortSeason = false;
    bool Is16TeamsLeague = false;
    bool AreSkillsForcedEnabled = false;
    bool IsModdedConfig = false;
    int ModId = 0;
    QString ModName;

    virtual ~SeasonConfig() = default;

    bool IsCollegeMode() const { return SpecialSelectedGameMode == College; }           // clubs are universities, players students
    bool IsEpicMode() const { return SpecialSelectedGameMode == EpicTiers; }
    bool AreSkillsEnabled() const { return IsEpicMode() || IsCollegeMode() || IsMyFranchisePlayerMode || AreSkillsForcedEnabled; }    // players are taught some
    bool CanMeetOtherCoaches() const { return CanPlayMpMode && !IsCoachCareerMode && !IsGodMode && !IsMyFranchisePlayerMode; }
    bool IsRegularDifficulty() const { return !IsHardMode && !IsExtremeMode; }
    void ChangeToRegularDifficulty() { IsHardMode = IsExtremeMode = false; }
    // Both flags are written whichever was set before: from extreme to hard, leaving IsExtremeMode
    // alone would keep the two on together.
    void ChangeToHardDifficulty() { IsHardMode = true, IsExtremeMode = false; }
    void ChangeToExtremeDifficulty() { IsHardMode = false, IsExtremeMode = true; }
    void LoadMod(int modId, const QString& modName) { ModId = modId, ModName = modName; }
};

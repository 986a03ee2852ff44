#pragma once
#include "Npc.h"

// A coach of the minor team or of the front office: what he is good at, how far he has come, when he retires.
struct MinorCoach : INpc {
    static constexpr int MAX_LEVEL = 5;

    QString Id, FirstName, Name, Bio;
    int Gender;
    int Age = 0, RetirementAge = 0;
    bool IsImmortal = false, IsLegendary = false;
    int Level = 1;
    int CoachingBonus = 0;                                      // 0 to 10: helps to win
    int PitchingBonus = 0, BatterBonus = 0, DefenseBonus = 0;   // 0 to 100: help players to grow
    int Wins = 0, Loses = 0;
    std::vector<int> ListTitles;
    int UniversityId = 0;
    QString Avatar, CustomAvatarUrl;
    PersonalityArchetype Personality;
    std::vector<NpcTag> listTags;

    MinorCoach();
    static MinorCoach GenerateMinorCoach(const QString& name, const QString& bio, int universities);
    void GenerateFirstNameFromGender(const ProceduralTextMetadata& metadata);

    QString GetId() const override { return Id; }
    QString GetFirstName() const override { return FirstName.isEmpty() ? Name : FirstName; }
    QString GetName() const override { return Name; }
    QString GetCompleteName() const override { return FirstName.isEmpty() ? Name : FirstName + " " + Name; }
    QString GetAvatar() const override { return CustomAvatarUrl.isEmpty() ? Avatar : CustomAvatarUrl; }
    NpcType GetNpcType() const override { return Coach; }
    bool IsFemale() const override { return Gender == GENDER_FEMALE; }
    PersonalityArchetype GetPersonality() const override { return Personality; }
    bool IsOptimist() const;                                    // errs on the bright side
    std::vector<NpcTag>& Tags() override { return listTags; }

    void OnSeasonFinished() { ++Age; }
    bool IsRetiring() const { return !IsImmortal && Age >= RetirementAge; }
    void OnGameEnd(bool isWin) { ++(isWin ? Wins : Loses); }
    void AddTitle(int title) { ListTitles.push_back(title); }
    int GetPrice() const;                                       // to hire, in training points
    int GetOverallRating() const;

    static int GetRequiredWinsForLevel(int level);
    bool HasReachedMaxLevel() const { return Level == MAX_LEVEL; }
    bool CanLevelUp() const { return !HasReachedMaxLevel() && Wins >= GetRequiredWinsForLevel(Level + 1); }
    int GetNextTrainingLevelPrice() const { return 300 * Level + 300; }
    void LevelUp();
};

// A club of the minor team's division.
struct AiMinorTeam {
    QString Id, Name, City, Color, Logo, CoachName;
    int Wins = 0, Loses = 0, CoachSkill = 0;

    AiMinorTeam();
    void GenerateCoachSkill();
    void OnGamePlayed(bool isWin) { ++(isWin ? Wins : Loses); }
    void UpgradeTeamAfterSeason();
    double GetWinPercentage() const { return Wins + Loses == 0 ? 0 : double(Wins) / (Wins + Loses); }
};

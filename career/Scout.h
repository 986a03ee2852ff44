#pragma once
#include "Npc.h"

class IPostmanEngine;
class SportsPlayer;
struct ScoutingMetadata;

// A scout, abroad or (as a DraftScout) at the draft: where he comes from, whom he follows, how far he has come.
struct Scout : INpc {
    static constexpr int MAX_LEVEL = 5;
    enum MinPlayerLevel : int { LOW, MEDIUM, HIGH };

    QString Id;
    int Gender;
    QString FirstName, Name, Nickname, Bio;
    int Age;
    int CurrentContinentId = -1, OriginContinent = -1;          // abroad
    QString OriginCity;
    int UniversityId = 0;                                       // at the draft
    QString ScoutedPlayerId;                                    // whom he follows
    int ScoutedPlayerDaysSpent = 0;
    int ScoutedPlayerBaseRating = 0;                            // what he thought at first sight
    bool IsWaitingADecision = false;                            // how long to stay
    int DaysRemainingToScout = 0;
    int Level = 1;
    int ScoutedPlayers = 0;                                     // he has reported on …
    int DraftedPlayers = 0;                                     // … and those who came to the club
    bool IsFormerPlayer = false;
    QString Avatar;
    MinPlayerLevel MinPlayerSkillLevel = LOW;                   // he doesn't mention weaker ones
    PersonalityArchetype Personality;
    std::vector<NpcTag> listTags;

    Scout();
    Scout(const QString& name, int continentId, const QString& originCity);
    void GenerateFirstNameFromGender(const ProceduralTextMetadata& metadata);

    QString GetId() const override { return Id; }
    QString GetFirstName() const override { return FirstName; }
    QString GetFirstNameOrName() const { return FirstName.isEmpty() ? Name : FirstName; }
    QString GetName() const override { return Name; }
    QString GetCompleteName() const override { return FirstName.isEmpty() ? Name : FirstName + " " + Name; }
    QString GetAvatar() const override { return Avatar; }
    NpcType GetNpcType() const override { return INpc::Scout; }
    bool IsFemale() const override { return Gender == GENDER_FEMALE; }
    PersonalityArchetype GetPersonality() const override { return Personality; }
    std::vector<NpcTag>& Tags() override { return listTags; }
    bool HasPositiveAttitude() const;                           // tends to overrate

    // Following a prospect: a first look, up to three days more, a report.
    bool IsBusy() const { return !ScoutedPlayerId.isEmpty(); }
    void StartScouting(const SportsPlayer& prospect, int baseRating);
    void StaysFor(int days);
    bool ContinueScouting();                                    // true: time is up
    void HasFinishedScoutingReport(const ScoutingMetadata& metadata, IPostmanEngine& postmanEngine);
    void OnProspectDrafted(const ScoutingMetadata& metadata, IPostmanEngine& postmanEngine);
    void CloseScoutingSeason();

    virtual bool CanLevelUp(const ScoutingMetadata& metadata) const;
    int GetNextTrainingLevelPrice(const ScoutingMetadata& metadata) const;     // of any scout below the last level
    bool HasReachedMaxLevel() const { return Level == MAX_LEVEL; }
    void LevelUp() { ++Level; }

protected:
    // He writes a letter when this was what he still needed to learn something new.
    void Count(int& successes, const ScoutingMetadata& metadata, IPostmanEngine& postmanEngine);
};

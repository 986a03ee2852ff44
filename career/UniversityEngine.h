#pragma once
#include <QString>

#include <algorithm>
#include <memory>
#include <vector>

class SportsPlayer;
class SportsTeam;

struct UniversityMetadata {
    int Id = 0;
    QString Name, City, Color;
    int PlayerTitleId = -1;
};

struct UniversityMetadatas {
    std::vector<UniversityMetadata> ListMetadatas;

    const UniversityMetadata* GetMetadataById(int id) const;
};

// A university of the league, as it stands.
struct UniversityData {
    int Id = 0;
    QString CoachName, OverrideName;
    int friendship = 0;

    int Friendship() const { return friendship; }
    void SetFriendship(int value) { friendship = std::clamp(value, 0, 5); }
    void ApplySpecialtiesOnPlayer(SportsPlayer&) const {}
    void OnListPlayersGenerated(const std::vector<std::shared_ptr<SportsPlayer>>&) {}
    void OnPlayerAwarded() {}
};

// The university that the user runs beside his club, and what it spends.
struct MyUniversityData {
    int UniversityId = 0, BudgetHiring = 0, BudgetTraining = 0;
};

// The universities that young players come from.
class UniversityEngine {
public:
    ::UniversityMetadatas UniversityMetadatas;

    static UniversityEngine& GetInstance();
    void InitMetadata(const ::UniversityMetadatas& metadatas) { UniversityMetadatas = metadatas; }
    std::vector<UniversityData>& GetListUniversities() { return universities; }
    UniversityData* GetUniversityById(int id);
    MyUniversityData* GetMyUniversityData() { return nullptr; }
    QString GetUniversityName(const UniversityMetadata& metadata, const UniversityData* university);

    void GenerateUniversitiesForTeams(const std::vector<QString>& /*lastNames*/) {}
    void OnCollegeSeasonFinished(const SportsTeam&, int /*ranking*/, bool /*madePlayoffs*/, bool /*isChampion*/) {}
    void OnCollegeModeDraftPlayed(int /*coachDraftedPlayers*/) {}
    void RestartGame() { universities.clear(); }

private:
    std::vector<UniversityData> universities;
};

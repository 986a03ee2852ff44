#pragma once
#include <QString>

#include <vector>

class SportsPlayer;
class SportsTeam;

struct UniversityMetadata {
    int Id = 0;
    QString Name, Color;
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
    int Friendship = 0;
};

// The universities that young players come from.
class UniversityEngine {
public:
    ::UniversityMetadatas UniversityMetadatas;

    static UniversityEngine& GetInstance();
    void InitMetadata(const ::UniversityMetadatas& metadatas) { UniversityMetadatas = metadatas; }
    const std::vector<UniversityData>& GetListUniversities() const { return universities; }
    const UniversityData* GetUniversityById(int id) const;
    QString GetUniversityName(const UniversityMetadata& metadata, const UniversityData* university) const;

    void GenerateUniversities(const std::vector<QString>& /*lastNames*/) {}
    void OnCollegeSeasonFinished(const SportsTeam&, int /*ranking*/, bool /*madePlayoffs*/, bool /*isChampion*/) {}
    void OnCollegeModeDraftPlayed(int /*coachDraftedPlayers*/) {}
    void RestartGame() { universities.clear(); }

private:
    std::vector<UniversityData> universities;
};

#pragma once
#include "MyUniversityData.h"

#include <algorithm>
#include <memory>
#include <optional>

class IPersonaEngine;
class IPostmanEngine;
class Season;
class SportsPlayer;
class SportsTeam;

struct LeagueRules;

struct UniversityMetadata {
    int Id = 0;
    QString Name, City, Description, Motto, Color;
    int PlayerTitleId = -1;                         // that its best man may carry into the draft
};

struct UniversityMetadatas {
    std::vector<UniversityMetadata> ListMetadatas;

    const UniversityMetadata* GetMetadataById(int id) const;
};

// A university of the league, as it stands: its coach, what it teaches, how it ranks.
struct UniversityData {
    static constexpr int BEST_FRIEND = 5;

    int Id = 0;
    QString CoachName;
    QString OverrideName, OverrideDescription, OverrideMotto, OverrideColor, OverrideLogoUrl;       // the user's own
    int ChampionTitles = 0;
    int StatsPlayersWithTitles = 0, StatsProspects = 0;
    bool IsInFirstLeague = false;
    int CoachYearAtUniversity = 0;
    int friendship = 0;
    int RankingPoints = 0;
    int Ranking = 0, LastYearRanking = -1;          // 0 is the best
    int DraftedPlayers = 0, TotalDraftedPlayers = 0;
    int FirstStrategy = 0, SecondStrategy = 0;      // what it is known for
    std::vector<QString> listUniversityRankedPlayers;

    UniversityData() = default;
    UniversityData(int id, const QString& coachName, int ranking, bool isFirstLeague, const LeagueRules& rules);

    int Friendship() const { return friendship; }
    void SetFriendship(int value) { friendship = std::clamp(value, 0, BEST_FRIEND); }
    void OnListPlayersGenerated(const std::vector<std::shared_ptr<SportsPlayer>>& players);
    void OnPlayerAwarded();
    void SetRanking(int ranking);
    void PromoteToNewLeague();
    void DemoteToSecondLeague(const QString& newCoachName, const LeagueRules& rules);

private:
    void DrawSpecialties(const LeagueRules& rules);
};

// The universities that young players come from: two leagues of ten, ranked once a year by those who were drafted.
class UniversityEngine {
public:
    ::UniversityMetadatas UniversityMetadatas;

    static UniversityEngine& GetInstance();
    void InitMetadata(const ::UniversityMetadatas& metadatas);
    void RestartGame() { universities.clear(); }

    std::vector<UniversityData>& GetListUniversities();         // none in a sport without a draft
    std::vector<const UniversityData*> GetRankedListUniversities();
    UniversityData* GetUniversityById(int id);
    void SaveListUniversities();
    void ImportGameSave(const std::vector<UniversityData>& list);
    void GenerateUniversitiesForTeams(const Season& season, const std::vector<QString>& lastNames);

    void OnPlayerDrafted(const SportsPlayer& player);
    void OnDraftEnded();
    void GenerateUniversitiesRanking(const SportsTeam& coachTeam, const std::vector<QString>& lastNames, IPostmanEngine& postmanEngine);

    // The one that the user runs, beside his club or, in the universities' league, as his club.
    bool IsMyUniversityEnabled() const;                         // in this sport
    MyUniversityData* GetMyUniversityData();                    // none: he has never run one
    void SaveMyUniversityData();
    bool IsManagingUniversity();
    bool CanTakeOwnership(const UniversityData& university, const SportsTeam& coachTeam);
    void CoachTakesOwnership(const SportsTeam& coachTeam, int universityId, IPersonaEngine& personaEngine);
    void LeaveMyUniversity();
    void FinishSeasonForMyUniversity(bool isCollegeMode);
    int OnMyUniversityBudgetSet(SportsTeam& coachTeam, IPostmanEngine& postmanEngine, bool isCollegeMode);      // the points that his players get
    void JoinMyUniversityInCollegeMode(const SportsTeam& coachTeam, IPersonaEngine& personaEngine);
    void OnCollegeSeasonFinished(const SportsTeam& coachTeam, int ranking, bool madePlayoffs, bool isChampion);
    void OnCollegeModeDraftPlayed(int coachDraftedPlayers);

    // As the user calls and describes them.
    QString GetUniversityName(const UniversityMetadata& metadata);
    QString GetUniversityName(int id);                          // empty for one that isn't there
    QString GetUniversityDescription(const UniversityMetadata& metadata);
    QString GetUniversityMotto(const UniversityMetadata& metadata);

private:
    void CalculateUniversitiesRankings(bool resetsPoints);
    QString Called(const UniversityMetadata& metadata, QString UniversityData::*own, QString UniversityMetadata::*usual);

    std::vector<UniversityData> universities;
    std::optional<MyUniversityData> myUniversity;
};

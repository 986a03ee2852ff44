#pragma once
#include "Challenge.h"

class IPostmanEngine;
class Season;
class SportsTeam;

// The tasks of the day and of the week, and the road that leads a new coach through his club. Days are those of the wall clock.
class ChallengesEngine {
public:
    static ChallengesEngine& GetInstance() { static ChallengesEngine engine; return engine; }

    ::ChallengeModels ChallengeModels, StarterChallengeModels;
    std::vector<Challenge> ListChallenges;

    void InitData(const ::ChallengeModels& models, const ::ChallengeModels& starterModels);
    void OnGameSaveLoaded();
    void InitFirstStarterChallenge(bool isCollegeMode = false);     // for a new league: a university hasn't got the doors that the road leads through
    bool UpdateChallenges(bool isMpDisabled);               // what is over goes, what is due is drawn; whether anything changed
    void ResetChallenges();

    std::vector<Challenge> GetDailyChallenges() const;
    std::vector<Challenge> GetWeeklyChallenges() const;
    std::vector<Challenge> GetStarterChallenges() const;
    int GetWaitingChallenges(bool isCollegeMode) const;     // how many rewards can be collected
    bool IsOnStarterRoad() const;                           // a step up to the last one is open

    // What is not saved here is saved with the match.
    void AddProgressToChallengesOfType(ChallengeModel::ChallengeType type, float progress, bool shouldSave, const QString& playerId = {});
    void SetProgressToChallengesOfType(ChallengeModel::ChallengeType type, float progress, bool shouldSave);
    void AccomplishStarterChallenge(int id);
    void FinishChallenge(const QString& challengeId, SportsTeam& coachTeam);    // collects its reward
    void SaveChallenges() const;

    void ReplaceMpChallengesIfNeeded(const Season& season);

    // A rare task about one player, which the leading coach of the front office announces.
    const Challenge* AddProceduralChallengeForPlayerIfNeeded(const SportsTeam& team);
    const Challenge* GetProceduralChallengeForPlayerId() const;
    bool GenerateProceduralChallengeIfNeeded(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine);     // told by the leader coach

private:
    Challenge& GenerateChallengeFromModel(const ChallengeModel& model, bool isDaily, int x = 0);
    void GenerateDailyChallenges(bool isMpDisabled);
    void GenerateWeeklyChallenges(bool isMpDisabled);
    void Draw(std::size_t count, bool isDaily, bool isMpDisabled);
};

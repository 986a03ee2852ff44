#pragma once
#include "Challenge.h"

class IPostmanEngine;
class Season;
class SportsTeam;

// The tasks of the day and of the week, and the road that leads a new coach through his club. Days are those of the wall clock.
class ChallengesEngine {
public:
    static ChallengesEngine& GetInstance() { static ChallengesEngine engine; return engine; }

    // A new coach's road and the honours beside it, by the numbers of their models.
    enum StarterChallenge : int {
        SEE_LINEUP, PLAY_MATCH, SEE_FRONT_OFFICE, SEE_MINOR_TEAM, PLAY_AFTER_A_WEEK, TRAIN_PLAYER, SEE_TROPHIES, OPEN_SHOP, BOOK_EVENT, PLAY_AT_HALF_TIME,
        READ_HELP, START_NEXT_SEASON, WIN_CUP, WIN_HALVARD, WIN_CORWIN, SEE_HERO, WIN_WORLD_CUP, SEE_BEST_EVER, TAKE_DAILY_BONUS
    };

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

    void OnGamePlayed(const Season& season, const std::vector<std::pair<ChallengeModel::ChallengeType, int>>& counts);      // the user's, in the league

    // What is not saved here is saved with the match.
    void AddProgressToChallengesOfType(ChallengeModel::ChallengeType type, float progress, bool shouldSave, const QString& playerId = {});
    void SetProgressToChallengesOfType(ChallengeModel::ChallengeType type, float progress, bool shouldSave);
    void AccomplishStarterChallenge(StarterChallenge id);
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

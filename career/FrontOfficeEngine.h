#pragma once
#include "BaseballCoaches.h"

class SportsTeam;

// The coaches in the club's office: a leader, and one each for batters, pitchers and the field. They stay when the head coach moves.
class FrontOfficeEngine {
public:
    static constexpr int IDEAL_COACHES_COUNT = 12;          // who would like to come

    static FrontOfficeEngine& GetInstance() { static FrontOfficeEngine engine; return engine; }

    BaseballCoaches& GetCoaches();
    void SaveCoaches();
    const std::vector<MinorCoach>& GetListAvailableCoaches(const std::vector<QString>& lastNames, bool force);     // force: others
    bool TrainCoach(SportsTeam& coachTeam, MinorCoach& coach);                                                      // false: too dear

    void OnGameEnd(bool isWin);
    void OnSeasonEnds(const std::vector<QString>& lastNames, IPostmanEngine& postmanEngine);
    void ChangeTeamInCareerMode();
    void RestartGame() { coaches.reset(); }

private:
    void FillList(const std::vector<QString>& lastNames);

    std::optional<BaseballCoaches> coaches;
};

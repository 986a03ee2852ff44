#pragma once
#include <QString>

#include <vector>

// A kind of task: what it counts, how much of it, and what it pays.
struct ChallengeModel {
    enum ChallengeType : int {
        SCORE_POINTS, HR, STRIKEOUTS, COMPLETE_GAME, STADIUM_EVENT, TRAIN_PLAYER, PLAY_X_GAMES, PLAY_MP_GAMES, PLAYER_WEEK_TITLE, MVP_TITLE,
        COTY_TITLE, STARTER, PLAY_SAGA_MODE, PLAY_CONTEST_GAMES, PLAY_ROAD_GAMES, PASSING_YARDS, RUSHING_YARDS, THREE_POINTS, REBOUNDS, ASSISTS,
        BLOCKS, SAVES, CHALLENGE_ACCOMPLISHED, TRAIN_COACHES, SUMMER_GAMES, STADIUM_MENU, STEALS_X_BASES
    };

    QString Id, Title;
    QString Description;                    // " X " is the number to reach
    ChallengeType Type = SCORE_POINTS;
    float XFactor = 0;                      // training points for each of them
    float XMinValue = 1, XMaxValue = 1;     // the upper one is never drawn
    bool IsDaily = true, IsWeekly = true;
    int StarterId = -1;                     // its place on a new coach's road
    std::vector<int> UnlockedChallengeId;   // the places that open behind it
    bool IsLastStarterChallenge = false;
    bool IsEligibleForMyPlayer = false;
    bool IsEligibleForPlayerProcedural = false;     // about one player: drawn by itself
    QString PlayerProceduralMessage;

    int GetReward(int x) const;
    bool IsTiedToMp() const { return IsTiedToMp(Type); }
    bool IsStadiumRelated() const { return IsStadiumRelated(Type); }
    static bool IsTiedToMp(ChallengeType type);
    static bool IsStadiumRelated(ChallengeType type) { return type == STADIUM_EVENT || type == STADIUM_MENU; }
};

struct ChallengeModels {
    std::vector<ChallengeModel> ListChallengeModels;

    const ChallengeModel* GetTemplateModelById(const QString& modelTemplateId) const;
    const ChallengeModel* GetStarter(int starterId) const;
};

#pragma once
#include "SessionMap.h"

#include <memory>
#include <optional>

class BaseballGameScore;
class BaseballTeam;
class Season;
struct BaseballGameConfig;

// An evening on a map of matches: three lives, and a club to beat at each stop. What happens there is kept as it happens. The season
// doesn't count any of it, but for the points it costs and brings.
class SessionMapEngine {
public:
    struct Match {
        std::shared_ptr<BaseballTeam> Home, Visitor;        // who has played: the user is the guest
        std::shared_ptr<BaseballGameScore> Score;
        bool HasWon = false;
    };

    static std::optional<SessionMap> Load();                // the map the user is on
    static bool Enter(const SessionMapMetadata& metadata, SportsTeam& coachTeam);       // false: it is locked or too dear
    static bool IsLocked(const SessionMapMetadata& metadata);
    static void Rest(const SessionMapLevel& level);                 // one life more
    static void GenerateFullTeamForLevel(SessionMap& map, SessionMapLevel& level, const Season& season);   // once; they wait for the user
    static Match Play(const SessionMap& map, const SessionMapLevel& level, SportsTeam& coachTeam);
    static void Finish(const SessionMap& map);              // a map that was won

    static std::vector<SessionBiome> GetAppliedBiomes(const SessionMap& map, const SessionMapLevel& level);
    static int GetBattingStars(const SessionMap& map, const SessionMapLevel& level);        // 1 to 5
    static int GetPitchingStars(const SessionMap& map, const SessionMapLevel& level);

private:
    static BaseballGameConfig GetGameConfig(const SessionMap& map, const SessionMapLevel& level, const QString& userTeamId);
    static int GetStars(double stars, const SessionMap& map, const SessionMapLevel& level);
};

#pragma once
#include <QString>

class Season;

struct Achievements {};

// What the user has achieved in all his games.
class AchievementsEngine {
public:
    static AchievementsEngine& GetInstance() { static AchievementsEngine engine; return engine; }
    void Init(const Achievements&) {}
    bool HasUnlockedAchievement(const QString& /*id*/) const { return false; }
    bool UnlockAchievement(const Season&, int /*index*/, bool /*save*/) { return false; }       // whether it is new
};

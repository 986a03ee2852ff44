#pragma once
#include <QString>

#include <memory>
#include <vector>

class Season;
struct SeasonConfig;

// What has to be true at the end of a scenario's last season.
struct VictoryCondition {
    enum VictoryConditionType : int { CUPS_WON, COACH_TEAM_PLAYOFFS, OTHER_TEAM_PLAYOFFS, KEEP_PLAYER, MVP, ALL_STAR, STADIUM_MONEY };

    VictoryConditionType Type = CUPS_WON;
    int ConditionIntValue = 0;
    QString ConditionStringValue;                       // the other club's city
    QString OtherCityThatMustReachedPlayoffs;

    bool IsConditionSatisfied(const Season& season, const QString& coachTeamId) const;
};

// A ready-made start: a league with options of its own, and perhaps something to reach in it.
struct Scenario {
    QString Id, Name, Description, RosterToUse, Background, Foreground;
    bool UseCityBackground = false;
    std::shared_ptr<::SeasonConfig> SeasonConfig;
    bool HasVictoryConditions = false;
    std::vector<VictoryCondition> ListVictoryConditions;
    QString Problem;                                    // why nobody can play it: it is the user's own, and has a mistake

    bool IsWon(const Season& season, const QString& coachTeamId) const;
};

struct ScenarioMetadatas {
    std::vector<Scenario> ListScenarios;

    const Scenario* GetScenarioById(const QString& id) const;
};

#pragma once
#include <QString>

class SportsPlayer;
struct SportsContract;

// Players in a word or two: "Elite Midfielder".
namespace PlayerUiHelper {
QString GetLevelAndPositionLabel(const SportsPlayer& player);
QString GetPlayerPositionLabel(const SportsPlayer& player);
QString GetPlayerPositionAcronym(const SportsPlayer& player);
QString GetYearsLabel(int years);       // of a contract: "3 years"
QString GetWagesLabel(const SportsContract& contract);      // "€4m", or that there are none
}

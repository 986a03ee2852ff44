#pragma once
#include <QString>

class SportsPlayer;

// Players in a word or two: "Elite Midfielder".
namespace PlayerUiHelper {
QString GetLevelAndPositionLabel(const SportsPlayer& player);
QString GetPlayerPositionLabel(const SportsPlayer& player);
QString GetPlayerPositionAcronym(const SportsPlayer& player);
QString GetYearsLabel(int years);       // of a contract: "3 years"
}

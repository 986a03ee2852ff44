#pragma once
// What a line does with the puck, and a pair against it.
enum class HockeyOffense : int { FastOffense, Assists, MoreShots, RightWing, Center, LeftWing };
enum class HockeyDefense : int { PhysicalDefense, Passes, Interceptions, Wings, Center };

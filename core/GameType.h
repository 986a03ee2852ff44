/*
 * Numbers the sports 0 to 5; inserting one shifts later values.
 */
#pragma once

enum class GameType : int { Baseball, Basketball, Football, Hockey, Soccer, Racing };

#pragma once

namespace AppConsts {
inline constexpr const char* PREFS_SETTINGS = "PREFS_SETTINGS";
inline constexpr const char* PREFS_PUSH = "PREFS_PUSH";
inline constexpr bool IsInternationalScoutingEnabled() { return true; }
}

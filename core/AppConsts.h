#pragma once

namespace AppConsts {
inline constexpr const char* PREFS_SETTINGS = "PREFS_SETTINGS";
inline constexpr const char* PREFS_PUSH = "PREFS_PUSH";

// Web pages of the game. One without an address isn't offered.
inline constexpr const char *ABOUT_URL = "", *TERMS_URL = "", *PRIVACY_POLICY_URL = "", *DISCORD_URL = "", *NEWSLETTER_URL = "";
}

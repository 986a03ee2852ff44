/*
 * Fills the popup's fields from one user and then opens it. The way to the next rank is worked out
 * apart, from a table of match counts held in the backend's title data.
 */
#include "MpProfilePopup.h"
#include "ColorUtils.h"
#include "NumberExtensions.h"
#include "OsTaskHelper.h"
#include "PlayfabService.h"
#include "Saved.h"
#include "Strings.h"
#include "TeamUiUtils.h"

void MpProfilePopup::Show(const PondleUser& user, bool isVisitor) {
    // Replaces the whole coach, so the titles appended below start from a fresh one and not from
    // the profile shown before.
    coach = MpCoach::Of(user);
    name = user.Name;
    color = ColorUtils::ParseColor(user.TeamColor);
    background = TeamUiUtils::GetTeamBackground(user.TeamCity, user.TeamColor);
    level = user.PlayerLevel;
    rankLabel = GetString("mp_rank_hint", Strings::getOrdinalFor(level));
    record = QString("%1–%2 (%3)").arg(user.Wins).arg(user.Loses).arg(NumberExtensions::ToPercentageString(user.GetWinningPercentage()));
    if (user.ContestTitles > 0) coach.titles << GetString("mp_profile_contest_titles", user.ContestTitles);
    if (user.TowerTitles > 0) coach.titles << GetString("mp_profile_tower_titles", user.TowerTitles);
    worldRank = user.WorldwideRank;
    isVisitorMode = isVisitor;
    UpdateNextRank(user);
    GamePopup::Show();
}

// The world says how many matches complete each rank. Past the last the bar stays full.
void MpProfilePopup::UpdateNextRank(const PondleUser& user) {
    std::vector<int> ranks;
    const QString known = PlayfabService::Instance().GetTitleDataValue("mp_ranks");
    const bool isKnown = !known.isEmpty() && SavedJson::Read(known.toUtf8(), ranks);
    // Reset first, so that an early return leaves no text from the previous user.
    nextRank.clear();
    progress = 1;
    // Levels count from 1 and the table from 0. With three entries, levels 1 to 3 have a target
    // and level 4 has none.
    if (!isKnown || user.PlayerLevel < 1 || user.PlayerLevel > int(ranks.size())) return;
    // With ranks 10, 25 and 50, a coach at level 2 with 18 matches has target 25 and previous 10:
    // 7 matches are left, and the bar gets 8 of 15. Level 1 starts from 0.
    const int target = ranks[user.PlayerLevel - 1], previous = user.PlayerLevel == 1 ? 0 : ranks[user.PlayerLevel - 2];
    nextRank = GetString("mp_profile_next_rank", target - user.MpTotalGamesPlayed);
    progress = NumberExtensions::Ratio(user.MpTotalGamesPlayed - previous, target - previous);
}

void MpProfilePopup::OnTagClick() {
    OsTaskHelper::CopyToClipboard(coach.tag);
    ToastWithTranslation("mp_gamer_tag_hint_friend");
}

/*
 * Downloads crests, then avatars, one at a time, and stops as soon as another season is open.
 * Crests are saved together after the last one.
 */
#include "ImportedPictures.h"
#include "DataContainer.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

QCoro::Task<> ImportedPictures::Fetch() {
    const auto season = DataContainer::Instance().GetSeason();
    // Asked again after each wait, since the user may have changed games meanwhile.
    const auto isOpen = [season] { return season && DataContainer::Instance().GetSeason() == season; };
    if (!isOpen()) co_return;

    bool hasNewCrests = false;
    const auto teams = season->GetListTeams();
    for (auto& team : teams) {
        const QString address = team->CustomLogoUrl;
        if (!VoEngine::ValidateImageUrl(address)) continue;
        const QString crest = co_await TeamUiUtils::TryToDownloadCustomLogo(address);
        if (!isOpen()) co_return;
        // The crest may have been changed or removed during the download; the newer choice wins.
        if (crest.isEmpty() || team->CustomLogoUrl != address) continue;
        team->CustomLogoUrl = crest;
        hasNewCrests = true;
    }
    if (hasNewCrests) DataContainer::Instance().SaveSeason(false);

    // A copy, so the loop holds even if the avatars change during a wait.
    const auto avatars = DataContainer::Instance().GetPlayerAvatars();
    for (auto& [playerId, avatar] : avatars) {
        if (VoEngine::ValidateImageUrl(avatar)) co_await TeamUiUtils::GetCustomAvatar(avatar, playerId);
        if (!isOpen()) co_return;
    }
}

/*
 * Puts the names, numbers and pictures of a user's document into the running season. ImportNames
 * indexes the entries by the name a player has now or by a club's city, then goes through the
 * season's players and clubs and takes over the values that pass their checks. A value that
 * doesn't pass is left out and the rest of its entry still counts. The season is saved at the end.
 */
#include "ImportData.h"
#include "DataContainer.h"
#include "RegexUtilities.h"
#include "Saved.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"

SAVED(ImportPlayer, Id, Name, Avatar, Jersey)
SAVED(ImportTeam, City, Name, Logo, Color, CustomLogo)
SAVED(ImportData, Version, ListPlayers, ListTeams)

namespace {

// Two families of the story keep their names.
bool IsFixedName(const QString& name) { return name.contains("Morvane") || name.contains("Talbrook"); }

// Names are shown as they are typed; marks of a markup have no place in them.
QString Clean(const QString& name) { return QString(name).remove('<').remove('>').trimmed(); }

// The later of two entries for the same one counts.
template <class Entry, class Key> QHash<QString, const Entry*> ByKey(const std::vector<Entry>& entries, Key key) {
    // The pointers lead into the caller's vector, which has to outlive the table and stay
    // unchanged.
    QHash<QString, const Entry*> byKey;
    for (auto& entry : entries) byKey[entry.*key] = &entry;
    return byKey;
}

}

// A picture from the web, none of the game's own.
bool VoEngine::ValidateImageUrl(const QString& url) { return !url.startsWith("default/") && RegexUtilities::ValidateImageUrl(url); }

void VoEngine::ImportNames(const ImportData& importData) {
    auto& container = DataContainer::Instance();
    const auto season = container.GetSeason();
    if (!season) return;
    constexpr int LONGEST_NAME = 40, HIGHEST_NUMBER = 99;

    const auto players = ByKey(importData.ListPlayers, &ImportPlayer::Id);
    bool hasNewAvatars = false;
    for (auto& player : season->GetAllListPlayers()) {
        // Looked up by the name he has before the change, and once for each player, so a chain
        // works: with A to B and B to C, the old B still becomes C.
        const auto* entry = players.value(player->Name);
        if (!entry) continue;
        const QString name = Clean(entry->Name);
        // A fixed name can neither be given away nor taken; one of 41 signs is too long.
        if (!name.isEmpty() && name.size() <= LONGEST_NAME && !IsFixedName(name) && !IsFixedName(player->Name)) player->Name = name;
        if (entry->Jersey && *entry->Jersey >= 0 && *entry->Jersey <= HIGHEST_NUMBER) player->JerseyNumber = *entry->Jersey;
        // The picture comes last, as a refused one ends the work on this player.
        if (!ValidateImageUrl(entry->Avatar)) continue;
        container.AddNewAvatar(player->Id, entry->Avatar, false);
        hasNewAvatars = true;
    }
    if (hasNewAvatars) container.SavePlayerAvatars();

    const auto teams = ByKey(importData.ListTeams, &ImportTeam::City);
    for (auto& team : season->GetListTeams()) {
        const auto* entry = teams.value(team->City);
        if (!entry) continue;
        const QString name = Clean(entry->Name);
        if (name.size() >= 2 && name.size() <= 31 && SportsTeam::CanBeCalled(name)) team->Name = name;
        if (!entry->Logo.isEmpty()) team->Logo = entry->Logo;
        if (ValidateImageUrl(entry->CustomLogo)) team->CustomLogoUrl = entry->CustomLogo;
    }
    SaveSeasonAndPlayer(*season, false);
}

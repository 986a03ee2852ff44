/*
 * Lists the folders that Read goes through, shared ones first, so that later ones can override
 * them.
 */
#include "SportData.h"
#include "DataContainer.h"
#include "Sport.h"

std::vector<QString> SportData::GetFolders() {
    std::vector<QString> folders{"Data/", Sport::GetFolder(Sport::CurrentType())};
    if (const QString ofLeague = DataContainer::Instance().GetLeagueFolder(); !ofLeague.isEmpty()) folders.push_back(ofLeague);
    return folders;
}

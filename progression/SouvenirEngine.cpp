/*
 * Keeps the user's souvenirs, reading them from the saved data at first use and writing the whole
 * list back after an addition. Honours given by the league pass through a filter on the user's own
 * club before they join it.
 */
#include "SouvenirEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"

namespace {
constexpr const char* PREFS_SOUVENIRS = "PREFS_SOUVENIRS";
constexpr std::size_t MOST = 200;
}

const std::vector<Souvenir>& SouvenirEngine::GetListSouvenirs() {
    if (!listSouvenirs) listSouvenirs = DataContainer::Instance().DataSaver->Load<std::vector<Souvenir>>(PREFS_SOUVENIRS, true);
    return *listSouvenirs;
}

const Souvenir* SouvenirEngine::GetSouvenirById(const QString& id) {
    const auto souvenir = std::ranges::find(GetListSouvenirs(), id, &Souvenir::Id);
    // The search above has filled listSouvenirs. The pointer holds until the next addition or
    // restart.
    return souvenir == listSouvenirs->end() ? nullptr : &*souvenir;
}

void SouvenirEngine::AddSouvenir(Souvenir::SouvenirType type, const QString& labelOrId, const QString& name) {
    if (StadiumEngine::GetInstance().StadiumData.ListSouvenirMetadatas.empty()) return;        // nothing is made of it in this sport
    // Called for its loading: the optional must be filled before something is pushed to it.
    GetListSouvenirs();
    const auto profile = DataContainer::Instance().GetPlayer();
    listSouvenirs->push_back({.Id = RandomExtension::GenerateShortId(), .Type = type, .Label = labelOrId, .PlayerName = name,
                              .Year = profile ? profile->SeasonsCount : 0});
    // At 201 the oldest goes, as new ones join at the end.
    if (listSouvenirs->size() > MOST) listSouvenirs->erase(listSouvenirs->begin());
    DataContainer::Instance().DataSaver->Save(PREFS_SOUVENIRS, *listSouvenirs, true);
}

void SouvenirEngine::OnPlayerHonoured(Souvenir::SouvenirType type, const SportsPlayer& player) {
    const auto season = DataContainer::Instance().GetSeason();
    const auto team = season ? season->GetTeamById(DataContainer::Instance().getPlayerTeamId()) : nullptr;
    // Players of other clubs leave no souvenir, nor does an honour without a season.
    if (team && team->GetPlayerById(player.Id)) AddSouvenir(type, player.Id, player.Name);
}

/*
 * Reads stadiums, monuments and the cooking show from the saver on first use, then serves them
 * from memory. Callers change what they are handed in place and call the matching save to write it
 * back.
 */
#include "StadiumContainer.h"
#include "DataContainer.h"
#include "IDataSaver.h"

namespace {
constexpr const char *PREFS_STADIUMS = "PREFS_STADIUMS", *PREFS_STADIUM_SOUVENIRS = "PREFS_STADIUM_SOUVENIRS",
                     *PREFS_STADIUM_CHEF_CHALLENGE = "PREFS_STADIUM_CHEF_CHALLENGE";

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }
}

std::vector<Stadium>& StadiumContainer::GetListStadiums() {
    if (!listStadiums)
        listStadiums = std::make_shared<std::vector<Stadium>>(DataContainer::Instance().DataSaver->Load<std::vector<Stadium>>(PREFS_STADIUMS, true));
    return *listStadiums;
}

Stadium* StadiumContainer::GetStadiumByTeamId(const QString& teamId) {
    auto& stadiums = GetListStadiums();
    // The pointer goes into the list itself, so it holds only until stadiums are added or removed.
    const auto found = std::ranges::find(stadiums, teamId, &Stadium::TeamId);
    return found == stadiums.end() ? nullptr : &*found;
}

void StadiumContainer::SaveListStadiums() { DataContainer::Instance().DataSaver->Save(PREFS_STADIUMS, GetListStadiums(), true); }

std::vector<StadiumSouvenir>& StadiumContainer::GetListSouvenirs() {
    if (!listSouvenirs) listSouvenirs = Saver().Load<std::vector<StadiumSouvenir>>(PREFS_STADIUM_SOUVENIRS, true);
    return *listSouvenirs;
}

void StadiumContainer::SaveListSouvenirs() { Saver().Save(PREFS_STADIUM_SOUVENIRS, GetListSouvenirs(), true); }

StadiumChefChallenge* StadiumContainer::GetChefChallenge() {
    // The outer optional tells whether storage was read, the inner pointer whether a show runs, so
    // a missing show is looked up once.
    if (!chefChallenge) chefChallenge = Saver().Load<std::shared_ptr<StadiumChefChallenge>>(PREFS_STADIUM_CHEF_CHALLENGE, true);
    return chefChallenge->get();
}

void StadiumContainer::SaveChefChallenge(const StadiumChefChallenge& challenge) {
    chefChallenge = std::make_shared<StadiumChefChallenge>(challenge);
    SaveChefChallenge();
}

// The optional is dereferenced here, so GetChefChallenge or the overload above must have filled it
// first.
void StadiumContainer::SaveChefChallenge() { Saver().Save(PREFS_STADIUM_CHEF_CHALLENGE, *chefChallenge, true); }

void StadiumContainer::ResetChefChallenge() {
    // This fills the optional with a null pointer instead of emptying it, so GetChefChallenge
    // answers null without reading storage again.
    chefChallenge = nullptr;
    Saver().Delete(PREFS_STADIUM_CHEF_CHALLENGE, true);
}

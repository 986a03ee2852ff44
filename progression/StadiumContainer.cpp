#include "StadiumContainer.h"
#include "DataContainer.h"
#include "IDataSaver.h"

namespace {
constexpr const char* PREFS_STADIUMS = "PREFS_STADIUMS";
}

std::vector<Stadium>& StadiumContainer::GetListStadiums() {
    if (!listStadiums)
        listStadiums = std::make_shared<std::vector<Stadium>>(DataContainer::Instance().DataSaver->Load<std::vector<Stadium>>(PREFS_STADIUMS, true));
    return *listStadiums;
}

Stadium* StadiumContainer::GetStadiumByTeamId(const QString& teamId) {
    auto& stadiums = GetListStadiums();
    const auto found = std::ranges::find(stadiums, teamId, &Stadium::TeamId);
    return found == stadiums.end() ? nullptr : &*found;
}

void StadiumContainer::SaveListStadiums() { DataContainer::Instance().DataSaver->Save(PREFS_STADIUMS, GetListStadiums(), true); }

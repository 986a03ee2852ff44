/*
 * Keeps the league's chronicles in one list for the whole program and writes it to storage after
 * each addition or clearing. The list is read on first use through GetChronicles, which the other
 * methods call before they rely on its content.
 */
#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(Chronicle, Type, TeamId, Team2Id, PlayerId, BigWinScore)

namespace {

constexpr const char* PREFS_CHRONICLES = "PREFS_CHRONICLES";

}

ChroniclerEngine& ChroniclerEngine::GetInstance() {
    static ChroniclerEngine engine;
    return engine;
}

const std::vector<Chronicle>& ChroniclerEngine::GetChronicles() {
    if (!isLoaded) listChronicles = DataContainer::Instance().DataSaver->Load<std::vector<Chronicle>>(PREFS_CHRONICLES, true);
    isLoaded = true;
    return listChronicles;
}

void ChroniclerEngine::SaveChronicles() { DataContainer::Instance().DataSaver->Save(PREFS_CHRONICLES, listChronicles, true); }

void ChroniclerEngine::AddChronicle(const Chronicle& chronicle) {
    // Loads what is stored first; without this, saving would replace the older chronicles with the
    // new one alone.
    GetChronicles();
    listChronicles.push_back(chronicle);
    SaveChronicles();
}

const Chronicle* ChroniclerEngine::GetRandomChronicleByType(Chronicle::ChronicleType type) {
    std::vector<const Chronicle*> ofType;
    for (auto& chronicle : GetChronicles())
        if (chronicle.Type == type) ofType.push_back(&chronicle);
    // The pointer leads into listChronicles, so adding or clearing chronicles can make it invalid.
    return ListExtensions::Sample(ofType);
}

void ChroniclerEngine::ClearChronicles() {
    if (GetChronicles().empty()) return;
    listChronicles.clear();
    SaveChronicles();
}

void ChroniclerEngine::RestartGame() {
    listChronicles.clear();
    // Storage stays as it is; the next GetChronicles reads it again.
    isLoaded = false;
}

/*
 * Keeps the list of won titles in memory and in the saver: LoadTitles fills it, AddTitle appends
 * and saves it whole, and the others count or sort it afresh at each call.
 */
#include "DataContainer.h"
#include "IDataSaver.h"
#include "Saved.h"
#include "World.h"

SAVED(WonTitle, Tag, Type, Label, Date, FranchiseId)

namespace {

constexpr const char* PREFS_TITLES = "WORLD_TITLES";
constexpr std::size_t LONGEST_HISTORY = 100;

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

}

void World::LoadTitles() { titles = Saver().Load<std::vector<WonTitle>>(PREFS_TITLES, false); }

void World::AddTitle(const QString& gamerTag, MpHistoryEntry::EntryType type, const QString& label, qint64 date) {
    const auto winner = FindByTag(gamerTag);
    // The club is noted as it is at the win, so CountWins still credits it when the winner later
    // has another one; -1 stands where the tag is unknown.
    titles.push_back({gamerTag, type, label, date, winner ? winner->User.franchiseId : -1});
    Saver().Save(PREFS_TITLES, titles, false);
}

std::vector<MpHistoryEntry> World::GetHistory() const {
    std::vector<MpHistoryEntry> history;
    for (auto& title : titles)
        if (const auto winner = FindByTag(title.Tag)) history.push_back({Describe(*winner), title.Type, title.Label, title.Date});
    // Newest first, and before the cut, so what goes beyond a hundred is the oldest. Equal dates
    // stay in the order they were added.
    std::ranges::stable_sort(history, std::greater(), &MpHistoryEntry::Date);
    history.resize(std::min(history.size(), LONGEST_HISTORY));
    return history;
}

int World::CountWins(int franchiseId) const {
    return int(std::ranges::count_if(titles, [&](auto& title) { return title.FranchiseId == franchiseId && title.Type == MpHistoryEntry::TYPE_CONTEST; }));
}

void World::DescribeTitles(PondleUser& user) const {
    const auto count = [&](int type) {
        return int(std::ranges::count_if(titles, [&](auto& title) { return title.Tag == user.gamerTag && title.Type == type; }));
    };
    // Other titles count as -1, so the latest tower title comes out. Without titles this is end(),
    // which is why TowerTitles is tested before it is read.
    const auto champion = std::ranges::max_element(titles, {}, [](auto& title) { return title.Type == MpHistoryEntry::TYPE_TOWER ? title.Date : -1; });
    user.ContestTitles = count(MpHistoryEntry::TYPE_CONTEST);
    user.TowerTitles = count(MpHistoryEntry::TYPE_TOWER);
    user.isTowerChampion = user.TowerTitles > 0 && champion->Tag == user.gamerTag;
}

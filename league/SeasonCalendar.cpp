#include "DataContainer.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "Season.h"
#include "SportsTeam.h"

// Days are kept as records of their own; a few are in memory. The one asked for and those with results that aren't saved yet
// stay there.
std::shared_ptr<GameDay> Season::GetGameDay(int day) {
    constexpr int MAX_LOADED_DAYS = 7;
    if (day < 0 || day >= int(ListGamedaysIds.size())) return nullptr;
    const QString& id = ListGamedaysIds[day];
    if (listGamedays.size() > MAX_LOADED_DAYS)
        listGamedays.removeIf([&](auto loaded) { return loaded.key() != id && !changedGamedays.contains(loaded.key()); });
    return GetGameDayById(id);
}

std::shared_ptr<GameDay> Season::GetGameDayById(const QString& gameDayId) {
    const auto loaded = listGamedays.constFind(gameDayId);
    if (loaded != listGamedays.cend()) return *loaded;
    return listGamedays[gameDayId] = DataContainer::Instance().GetGameDay(gameDayId);
}

std::shared_ptr<GameScore> Season::GetTodayTeamGameScore(const QString& teamId) {
    const auto today = GetGameDay(CurrentDay);
    if (!today) return nullptr;
    const auto games = today->GetGames();
    const auto game = std::ranges::find_if(games, [&](auto& game) { return game->IsPlayedBy(teamId); });
    return game == games.end() ? nullptr : *game;
}

void Season::AddGameDay(const std::shared_ptr<GameDay>& gameDay) {
    listGamedays[gameDay->id] = gameDay;
    ListGamedaysIds.push_back(gameDay->id);
    DataContainer::Instance().saveGameDay(*gameDay);
}

// Everybody plays every day, against whom is drawn. Of an odd number of clubs one rests.
void Season::GenerateGameDayForDay(int) {
    TeamList teams = GetListTeams();
    ListExtensions::Shuffle(teams);
    const auto gameDay = MakeGameDay();
    for (std::size_t i = 0; i + 1 < teams.size(); i += 2) gameDay->AddGame(teams[i]->Id, teams[i + 1]->Id);
    AddGameDay(gameDay);
}

void Season::GenerateDaysForSeason(int count) {
    for (int day = 0; day < count; ++day) GenerateGameDayForDay(day);
}

void Season::DeleteAllGameDays() {
    listGamedays.clear();
    changedGamedays.clear();
    for (auto& id : std::exchange(ListGamedaysIds, {})) Guarded([&] { DataContainer::Instance().DeleteGameDay(id); });
}

void Season::SaveGamedays() {
    for (auto& id : std::exchange(changedGamedays, {}))
        if (const auto gameDay = listGamedays.value(id)) DataContainer::Instance().saveGameDay(*gameDay);
}

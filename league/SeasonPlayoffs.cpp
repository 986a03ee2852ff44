#include "Awarder.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeamStats.h"

namespace {

int PlayoffsWins(Season& season, const QString& teamId) {
    const auto* stats = season.GetTeamStatsById(teamId);
    return stats ? stats->PlayoffsWins : 0;
}

}

void Season::StartPlayoffs() {
    Sport::Current().GetAwarder().OnLeagueFinished(*this);
    SetDraftOrder();
    Logger::Log("Starting the Playoffs");
    arePlayoffsFinished = false;
    PlayoffsChampionTeamId = QString();
    seasonType = SEASON_TYPE_PLAYOFFS;
    PlayoffsDay = currentPlayoffsStep = CurrentPlayoffsStep = 1;
    SeedPlayoffs();
    CheckIfPlayoffsDayIsNeeded();
}

// The best of each table: its first meets the last of them, the second the last but one.
void Season::SeedPlayoffs() {
    auto& firstRound = *GetPlayoffsRounds().front();
    const std::size_t places = Rules().PlayoffsClubs / Rules().Conferences;
    firstRound.clear();
    for (auto table = GetStandings(); !table.empty();) {
        const auto end = std::ranges::find_if(table, [group = table[0]->StandingsGroup()](auto& team) { return team->StandingsGroup() != group; });
        const std::size_t qualified = std::min<std::size_t>(end - table.begin(), places);
        for (std::size_t i = 0; i < qualified / 2; ++i) {
            firstRound.push_back(table[i]->Id);
            firstRound.push_back(table[qualified - 1 - i]->Id);
        }
        table.erase(table.begin(), end);
    }
    ListPlayoffsTeamIds = firstRound;
}

void Season::CheckIfPlayoffsDayIsNeeded() {
    const auto rounds = GetPlayoffsRounds();
    const int lastRound = int(rounds.size());
    while (CurrentPlayoffsStep >= 1 && CurrentPlayoffsStep <= lastRound) {
        const auto& clubs = *rounds[CurrentPlayoffsStep - 1];
        const int winsRequired = Rules().PlayoffsWins[CurrentPlayoffsStep - 1];
        std::shared_ptr<GameDay> gameDay;
        for (std::size_t i = 0; i + 1 < clubs.size(); i += 2) {
            const int wins = PlayoffsWins(*this, clubs[i]), otherWins = PlayoffsWins(*this, clubs[i + 1]);
            if (std::max(wins, otherWins) >= winsRequired) continue;
            const bool isReturn = (wins + otherWins) % 2 == 1;      // a series goes back and forth between the two grounds
            if (!gameDay) gameDay = MakeGameDay();
            gameDay->AddGame(clubs[i + isReturn], clubs[i + !isReturn]);
        }
        if (gameDay) return AddGameDay(gameDay);

        if (CurrentPlayoffsStep != lastRound) AddTeamForNextPlayoffsRound();
        currentPlayoffsStep = ++CurrentPlayoffsStep;
    }
    if (IsInPlayoffs() && !arePlayoffsFinished) FinishPlayoffs();
}

// Winners join whoever waits in the next round. Whom they meet, and where, is drawn.
void Season::AddTeamForNextPlayoffsRound() {
    const auto rounds = GetPlayoffsRounds();
    const auto played = *rounds[CurrentPlayoffsStep - 1];
    auto winners = played;
    std::ranges::stable_sort(winners, std::greater(), [&](const QString& teamId) { return PlayoffsWins(*this, teamId); });
    winners.resize(played.size() / 2);
    auto& next = *rounds[CurrentPlayoffsStep];
    next.insert(next.end(), winners.begin(), winners.end());
    ListExtensions::Shuffle(next);
    for (auto& teamId : played)
        if (auto* stats = GetTeamStatsById(teamId)) stats->ReinitPlayoffsStats();
}

void Season::FinishPlayoffs() {
    Logger::Log("Finishing playoffs");
    const auto& finalists = ListPlayoffsFinaleTeamIds;
    if (finalists.size() < 2) throw std::runtime_error("A knockout without a final");
    PlayoffsChampionTeamId = PlayoffsWins(*this, finalists[1]) >= PlayoffsWins(*this, finalists[0]) ? finalists[1] : finalists[0];
    arePlayoffsFinished = true;

    auto& container = DataContainer::Instance();
    const auto player = container.GetPlayer();
    if (const auto* stats = player ? GetTeamStatsById(player->TeamId) : nullptr) {
        const bool hasImpressed = std::ranges::count(*GetPlayoffsRounds()[Rules().RoundForReputation - 1], player->TeamId) > 0;
        player->UpdateCareerModeReputation(player->TeamId == PlayoffsChampionTeamId, hasImpressed, stats->Percentage());
    }
    container.GetPostmanEngine().SendCupChampionMessage(*GetTeamById(PlayoffsChampionTeamId));
}

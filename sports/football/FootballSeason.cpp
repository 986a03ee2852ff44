/*
 * Runs what is particular to a football season on top of the general series season. A match day is
 * drawn by pairing shuffled clubs, and a match is then played through in one go and its result
 * written into the score that was passed in. Later the cup's best player is read from the last
 * match, and strong free agents who are left over get placed with clubs run by the computer.
 */
#include "FootballSeason.h"
#include "DataContainer.h"
#include "FootballGame.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "Saved.h"

SAVED(FootballSeason, ListTeams, ListTeamsStats, freeAgentsTeam, ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds,
      ListPlayoffsSecondRoundTeamIds, CurrentPlayoffsStep, IsAcceptingTradeNotifications, MvpPlayerId, RookieYearId)

namespace {

constexpr int STAR_RATING = 76;

}

// The score must be a FootballGameScore, or the cast throws after the match has been played.
void FootballSeason::PlayGame(GameScore& gameScore) {
    FootballGame game(GetTeamById(gameScore.homeTeamId), GetTeamById(gameScore.visitorTeamId), {*SeasonConfig, DataContainer::Instance().getPlayerTeamId()});
    while (!game.IsFinished) game.PlayNextAction();
    dynamic_cast<FootballGameScore&>(gameScore).InitFromGame(game);
}

// Pairs are drawn. With so few matches each home one counts: who has had fewer of them is the host.
void FootballSeason::GenerateGameDayForDay(int) {
    // Counted afresh from the days already made; a club without a home match is missing here, and
    // value() gives 0 for it.
    QHash<QString, int> homeMatches;
    for (auto& id : ListGamedaysIds)
        if (const auto day = GetGameDayById(id))
            for (auto& game : day->listGameScores) ++homeMatches[game->homeTeamId];
    // A copy, so that the shuffle leaves the league's own order alone.
    auto teams = ListTeams;
    ListExtensions::Shuffle(teams);
    const auto gameDay = MakeGameDay();
    // With an odd number of clubs the last one has no match that day.
    for (std::size_t i = 0; i + 1 < teams.size(); i += 2) {
        // Used as an index of 0 or 1: with 3 home matches against 2 the second club is host; on a
        // tie it is the first.
        const bool isSecondHost = homeMatches.value(teams[i + 1]->Id) < homeMatches.value(teams[i]->Id);
        gameDay->AddGame(teams[i + isSecondHost]->Id, teams[i + !isSecondHost]->Id);
    }
    AddGameDay(gameDay);
}

void FootballSeason::RestartSeason() {
    SeriesSeasonOf::RestartSeason();
    RookieYearId = QString();
}

// The winners' best attacker of that day.
std::shared_ptr<SportsPlayer> FootballSeason::FindCupMvp(const GameScore& lastMatch) const {
    const auto& game = dynamic_cast<const FootballGameScore&>(lastMatch);
    const FootballGameStats* best = nullptr;
    // Whether the home club won also names the side whose lines are wanted, so these are the
    // winners' lines.
    for (auto& line : game.GetTeamStats(game.HasHomeTeamWon()))
        if (line.Position < FootballPlayer::DefensiveEnd && (!best || line.GameScore > best->GameScore)) best = &line;
    return best ? GetTeamById(game.GetWinnerTeamId())->GetPlayerById(best->PlayerId) : nullptr;
}

// No star stays without a club: he signs for a year where his position is weakest.
void FootballSeason::SignRemainingBigFreeAgents(const QString& playerTeamId) {
    // A copy, as the loop below takes men out of the free agents' list.
    auto stars = GetFreeAgentsTeam()->ListPlayers;
    // Both ratings must reach 76: 80 overall but 74 for trade is not enough.
    std::erase_if(stars, [](auto& player) { return std::min(player->GetPlayerRating(), player->GetPlayerRatingForTrade()) < STAR_RATING; });
    std::ranges::stable_sort(stars, std::greater(), [](auto& player) { return player->GetPlayerRatingForTrade(); });
    for (auto& player : stars) {
        std::shared_ptr<FootballTeam> weakest;
        double need = -1000;
        // Needs are asked again for each star, since the one before may have filled the gap.
        for (auto& team : ListTeams) {
            if (!IsManagedByComputer(team->Id, playerTeamId)) continue;
            if (const double weight = team->listTeamNeeds()[player->playerPosition].second; weight > need) need = weight, weakest = team;
        }
        if (!weakest) return;
        // The price is the ceiling and nothing the floor: a club with 3 to spend on a man worth 5
        // pays 3, and one in debt pays 0.
        const double money = std::clamp<double>(weakest->moneyForFreeAgents(), 0, player->GetPlayerPrice());
        player->AcceptContract(std::make_shared<SportsContract>(1, std::trunc(money), false, false, weakest->Id), true);
        weakest->AddNewPlayer(player, false);
        GetFreeAgentsTeam()->RemovePlayerById(player->Id);
        Logger::Log(QString("%1 had no team, so he signed for %2 for %3").arg(player->Name, weakest->City).arg(money));
    }
}

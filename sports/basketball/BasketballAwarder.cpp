/*
 * Decides basketball's awards on top of the common Awarder. Vote handles the players by position
 * and the all-star game itself and passes everything else to Awarder::Vote; the overrides supply
 * what is particular to basketball: the title, who may win, by which merit, and what follows an
 * election. The most valuable player is also noted in the season, where BasketHistory looks for
 * him. The titles for points, rebounds and assists have no vote and are given in OnLeagueFinished.
 */
#include "BasketballAwarder.h"
#include "BasketballGameHelper.h"
#include "BasketballSeason.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "RandomExtension.h"

namespace {

// The best of each position, the very best first.
ITavrelEngine::TeamsAndPlayers ElectByPosition(const BasketballSeason& season) {
    auto players = season.GetAllListPlayers();
    // Since the list runs from best to worst, the first man met at a position wins it.
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetSeasonEfficiency(); });
    ITavrelEngine::TeamsAndPlayers elected;
    for (auto& player : players) {
        const auto hasHisPosition = [&](auto& other) { return dynamic_cast<BasketballPlayer&>(*other.second).Position == player->Position; };
        // A man must have more games than GamesForTitles, and a position already filled is passed
        // over. One without such a man stays out of the list.
        if (player->SeasonGames <= season.Rules().GamesForTitles || std::ranges::any_of(elected, hasHisPosition)) continue;
        player->AddTitle(BasketballPlayer::TITLE_POSITION_YEAR);
        elected.push_back({season.GetPlayerTeamById(player->Id), player});
    }
    return elected;
}

}

void BasketballAwarder::Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const {
    if (award == LeagueDay::PlayersOfPositions) {
        const auto elected = ElectByPosition(dynamic_cast<BasketballSeason&>(season));
        return services.Postman.SendPositionPlayersOfYearMessage(services.Tavrel.CreateArticleAboutPositionPlayersOfYear(services.Persona.GetRandomReporter(), elected));
    }
    if (award != LeagueDay::AllStars) return Awarder::Vote(season, award, services);

    const auto select = [&](Side side) {
        constexpr std::size_t SQUAD = 10;
        Squad squad = GetAllStarCandidates(season, side);
        // Only shortens: with eight candidates all eight go, and no empty places are added.
        squad.resize(std::min(squad.size(), SQUAD));
        return squad;
    };
    // An all-star game has no draw: 120 to 120 becomes 121 to 120.
    const int west = RandomExtension::NextInt(100, 140), east = RandomExtension::NextInt(100, 140);
    const auto article = services.Tavrel.GetArticleById(
        HoldAllStarGame(season, services, select(First), select(Second), west + (west == east), east));
    if (article) services.Persona.AddGenericMessage({article->AuthorId, article->Author}, article->Title, 10);
}

// PlayersOfPositions isn't among them, as ElectByPosition gives its title itself.
int BasketballAwarder::GetTitle(LeagueDay::Event award, const SportsPlayer&) const {
    switch (award) {
    case LeagueDay::PlayerOfWeek: return BasketballPlayer::TITLE_PLAYER_WEEK;
    case LeagueDay::PlayerOfMonth: return BasketballPlayer::TITLE_PLAYER_MONTH;
    case LeagueDay::RookieOfYear: return BasketballPlayer::TITLE_ROOKIE_YEAR;
    case LeagueDay::DefenderOfYear: return BasketballPlayer::TITLE_DEFENDER_YEAR;
    case LeagueDay::AllStars: return BasketballPlayer::TITLE_ALL_STAR;
    case LeagueDay::BestOfCup: return BasketballPlayer::TITLE_CUP_MVP;
    case LeagueDay::MostValuable: return BasketballPlayer::TITLE_MVP;
    default: return NO_TITLE;
    }
}

// What counts is an average: who has hardly played has none.
bool BasketballAwarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    // A week without any merit wins nothing, even when nobody did better.
    if (award == LeagueDay::PlayerOfWeek) return player.GetMeritOfWeek() > 0;
    if (award == LeagueDay::DefenderOfYear) return player.SeasonGames > season.Rules().GamesForTitles;
    return Awarder::CanWin(season, award, player) && season.HasPlayedEnough(player);
}

Awarder::Merit BasketballAwarder::GetMerit(const Season& season, LeagueDay::Event award) const {
    if (award != LeagueDay::DefenderOfYear) return Awarder::GetMerit(season, award);
    return [](const SportsPlayer& sportsPlayer) {
        const auto& player = dynamic_cast<const BasketballPlayer&>(sportsPlayer);
        // 1.5 steals, a rating of 90, 1 block and 9 rebounds make 1.5 + 3 + 1 + 3 = 8.5.
        return player.GetSeasonStealsPerGame() + player.DefenseRating / 30.0 + player.GetSeasonBlocksPerGame() + player.GetSeasonReboundsPerGame() / 3;
    };
}

void BasketballAwarder::OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const {
    if (award != LeagueDay::MostValuable) return;
    dynamic_cast<BasketballSeason&>(season).MvpPlayerId = winner.Id;
    ++team.MvpCount;
    HonourCandidates(season, winner, BasketballPlayer::TITLE_MVP_CANDIDATE);
}

double BasketballAwarder::GetCoachScore(Season& season, const SportsTeam& team) const {
    return CompareWithPromise(season, team, BasketballGameHelper::GetPythagoreanProjection(dynamic_cast<const BasketballTeam&>(team)));
}

void BasketballAwarder::OnLeagueFinished(Season& season) const {
    const auto players = dynamic_cast<BasketballSeason&>(season).GetAllListPlayers();
    // Averages decide, so GamesForTitles keeps out who shone in a few games. One man can take all
    // three titles, and without a winner none is given.
    const auto honour = [&](int title, const auto& value) {
        if (const auto winner = Elect(players, [&](auto& player) { return player.SeasonGames > season.Rules().GamesForTitles; }, value)) winner->AddTitle(title);
    };
    honour(BasketballPlayer::TITLE_SCORING_TITLE, [](auto& player) { return player.GetSeasonPtsPerGame(); });
    honour(BasketballPlayer::TITLE_REBOUNDS_TITLE, [](auto& player) { return player.GetSeasonReboundsPerGame(); });
    honour(BasketballPlayer::TITLE_AST_TITLE, [](auto& player) { return player.GetSeasonAssistsPerGame(); });
}

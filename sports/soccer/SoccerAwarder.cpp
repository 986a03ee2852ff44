/*
 * Decides who wins the soccer awards and passes the results on. Vote handles three events itself
 * and leaves the others to the base class, for which the overrides here supply titles,
 * eligibility, merit, announcements and what to remember about a winner. The end of the league is
 * a separate step that hands out the titles for goals and assists. It reads season figures, so it
 * has to come before they are reset.
 */
#include "SoccerAwarder.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "SoccerGameHelper.h"
#include "SoccerStatsEngine.h"

#include <numeric>

namespace {

int SeasonScore(const SoccerPlayer& player) { return player.GetSeasonGameScore(); }

}

// The three events handled here don't fit the vote for a single winner: they produce a match
// between two squads, one winner for each outfield position, or a ranking.
void SoccerAwarder::Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const {
    auto& soccerSeason = dynamic_cast<SoccerSeason&>(season);
    switch (award) {
    case LeagueDay::AllStars: return VoteForAllStarPlayers(soccerSeason, services);
    case LeagueDay::PlayersOfPositions: return VoteForPositionPlayersOfTheYear(soccerSeason, services);
    case LeagueDay::WorldRanking: return SendBestPlayersWorldRanking(soccerSeason, services);
    default: return Awarder::Vote(season, award, services);
    }
}

int SoccerAwarder::GetTitle(LeagueDay::Event award, const SportsPlayer&) const {
    switch (award) {
    case LeagueDay::PlayerOfWeek: return SoccerPlayer::TITLE_PLAYER_WEEK;
    case LeagueDay::PlayerOfMonth: return SoccerPlayer::TITLE_PLAYER_MONTH;
    case LeagueDay::RookieOfYear: return SoccerPlayer::TITLE_ROOKIE_YEAR;
    case LeagueDay::KeeperOfYear: return SoccerPlayer::TITLE_GOAL_YEAR;
    case LeagueDay::DefenderOfYear: return SoccerPlayer::TITLE_BEST_DEFENDER;
    case LeagueDay::AllStars: return SoccerPlayer::TITLE_ALL_STAR;
    case LeagueDay::BestOfCup: return SoccerPlayer::TITLE_CUP_MVP;
    case LeagueDay::MostValuable: return SoccerPlayer::TITLE_MVP;
    // The yearly title by position isn't listed, because VoteForPositionPlayersOfTheYear adds it
    // itself.
    default: return NO_TITLE;
    }
}

bool SoccerAwarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    const bool isGoalie = dynamic_cast<const SoccerPlayer&>(player).IsGoalie();
    switch (award) {
    // Open to everyone, goalkeepers included, and without a minimum of games.
    case LeagueDay::PlayerOfWeek: return true;
    case LeagueDay::DefenderOfYear: return dynamic_cast<const SoccerPlayer&>(player).Position == SoccerPlayer::Defense;
    // In a season of 38 days a goalkeeper needs at least 19 games.
    case LeagueDay::KeeperOfYear: return isGoalie && player.SeasonGames >= season.DaysInSeason() / 2;
    // Measured by the days played so far, not by the whole season: on day 20 a rookie needs more
    // than 10 games.
    case LeagueDay::RookieOfYear: return Awarder::CanWin(season, award, player) && player.SeasonGames > season.CurrentDay / 2;
    // Goalkeepers are kept out of the remaining awards.
    default: return !isGoalie && season.HasPlayedEnough(player);
    }
}

Awarder::Merit SoccerAwarder::GetMerit(const Season& season, LeagueDay::Event award) const {
    if (award != LeagueDay::DefenderOfYear) return Awarder::GetMerit(season, award);
    // Defenders are compared by interceptions, the other awards by the measure of the base class.
    return [](const SportsPlayer& player) { return dynamic_cast<const SoccerPlayer&>(player).SeasonInterceptions; };
}

void SoccerAwarder::Announce(LeagueDay::Event award, const Squad& winners, const LeagueServices& services) const {
    if (award != LeagueDay::DefenderOfYear) return Awarder::Announce(award, winners, services);
    // One message goes out for each winner, together with his team.
    for (auto& [team, winner] : winners) services.Postman.SendBestDefenderMessage(*winner, *team);
}

void SoccerAwarder::OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam&) const {
    auto& soccerSeason = dynamic_cast<SoccerSeason&>(season);
    // The season remembers these three winners by id, so that they can be found without searching
    // the titles.
    if (award == LeagueDay::MostValuable) soccerSeason.MvpPlayerId = winner.Id;
    if (award == LeagueDay::RookieOfYear) soccerSeason.RotyPlayerId = winner.Id;
    if (award == LeagueDay::KeeperOfYear) soccerSeason.GoalYearPlayerId = winner.Id;
}

// Points beyond what the goals promise.
double SoccerAwarder::GetCoachScore(Season& season, const SportsTeam& team) const {
    const double projection = SoccerGameHelper::GetPythagoreanProjection(dynamic_cast<const SoccerTeam&>(team));
    const int points = season.GetTeamStatsById(team.Id)->GetSeasonPoints();
    Logger::Log(QString("%1 was projected at %2 points but has %3").arg(team.City).arg(projection).arg(points));
    // 100 means exactly as projected: a team projected at 60 points that has 66 scores 106.
    return points - projection + 100;
}

void SoccerAwarder::VoteForPositionPlayersOfTheYear(SoccerSeason& season, const LeagueServices& services) {
    ITavrelEngine::TeamsAndPlayers winners;
    const auto players = season.GetAllListPlayers();
    for (const auto position : {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack}) {
        const auto winner = Elect(players, [&](auto& player) { return player.Position == position; }, SeasonScore);
        // No candidate for a position just shortens the list; the article is still written with
        // the others.
        if (!winner) continue;
        winner->AddTitle(SoccerPlayer::TITLE_POSITION_YEAR);
        winners.push_back({season.GetPlayerTeamById(winner->Id), winner});
    }
    // The article has to exist first, since the message is built from it.
    services.Postman.SendPositionPlayersOfYearMessage(
        services.Tavrel.CreateArticleAboutPositionPlayersOfYear(services.Persona.GetRandomReporter(), winners));
}

// The young against the others. There is always a winner: when it is level, the others score once more.
void SoccerAwarder::VoteForAllStarPlayers(SoccerSeason& season, const LeagueServices& services) {
    const auto young = SoccerStatsEngine::GetAllStarPlayers(season, true), veterans = SoccerStatsEngine::GetAllStarPlayers(season, false);
    const auto goals = [](const std::vector<SoccerStatsEngine::TeamAndPlayer>& squad) {
        const double sum = std::accumulate(squad.begin(), squad.end(), 0.0, [](double s, auto& entry) { return s + SeasonScore(*entry.second); });
        // An empty squad counts as 0 instead of dividing by zero.
        const double mean = squad.empty() ? 0 : sum / double(squad.size());
        // A mean of 75 gives 1.5; with a draw of 2 that is 3.5, cut to 3 goals. The clamp keeps
        // the result between 0 and 4.
        return std::clamp(int(mean / 50 + RandomExtension::NextInt(0, 3)), 0, 4);
    };
    const int youngGoals = goals(young);
    int veteranGoals = goals(veterans);
    // Applied after the clamp, so 4:4 becomes 4:5, the one way to reach five goals.
    if (youngGoals == veteranGoals) ++veteranGoals;

    HoldAllStarGame(season, services, {young.begin(), young.end()}, {veterans.begin(), veterans.end()}, youngGoals, veteranGoals);
}

void SoccerAwarder::SendBestPlayersWorldRanking(SoccerSeason& season, const LeagueServices& services) {
    auto players = season.GetAllListPlayers();
    // Players with fewer than two entries in ListSeasonWars are left out before the ranking, so
    // they can't take one of the ten places.
    std::erase_if(players, [](auto& player) { return player->ListSeasonWars.size() < 2; });
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetBestPlayerWorldScore(); });
    // The minimum keeps a short list as it is; resizing it up to ten would append null pointers,
    // which the message would then receive.
    players.resize(std::min<std::size_t>(players.size(), 10));
    services.Postman.SendBestPlayersWorldRankingMessage(season, {players.begin(), players.end()});
}

void SoccerAwarder::OnLeagueFinished(Season& season) const {
    const auto players = dynamic_cast<SoccerSeason&>(season).GetAllListPlayers();
    // Both titles below are for outfield players.
    const auto isOutfield = [](const SoccerPlayer& player) { return !player.IsGoalie(); };
    // Elect may return null if nobody qualifies, and then no title is given.
    if (const auto scorer = Elect(players, isOutfield, [](auto& player) { return player.SeasonGoals; })) {
        scorer->AddTitle(SoccerPlayer::TITLE_SCORING_TITLE);
        Logger::Log("Our best scorer is " + scorer->Name);
    }
    // Elected separately from the scorer, so the same man can win both titles.
    if (const auto assister = Elect(players, isOutfield, [](auto& player) { return player.SeasonAssists; }))
        assister->AddTitle(SoccerPlayer::TITLE_ASSISTS_TITLE);
}

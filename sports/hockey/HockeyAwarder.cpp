#include "HockeyAwarder.h"
#include "HockeyGameHelper.h"
#include "HockeySeason.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "RandomExtension.h"

namespace {

using PlayerList = HockeyTeam::PlayerList;

PlayerList ByMerit(PlayerList players) {
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetSeasonPs(); });
    return players;
}

// The eighteen best of a conference, and a goalkeeper if none is among them.
ITavrelEngine::TeamsAndPlayers AllStars(const HockeySeason& season, int conference) {
    constexpr std::size_t SQUAD = 18;
    constexpr int ENOUGH_GAMES = 32;
    PlayerList candidates;
    for (auto& team : season.ListTeams)
        if (team->Conference == conference)
            std::ranges::copy_if(team->ListPlayers, std::back_inserter(candidates), [](auto& player) { return player->SeasonGames > ENOUGH_GAMES; });
    candidates = ByMerit(candidates);
    PlayerList squad(candidates.begin(), candidates.begin() + std::min(candidates.size(), SQUAD));
    const auto isGoalie = [](auto& player) { return player->IsGoalie(); };
    if (const auto goalie = std::ranges::find_if(candidates, isGoalie); goalie != candidates.end() && std::ranges::none_of(squad, isGoalie))
        squad.push_back(*goalie);
    ITavrelEngine::TeamsAndPlayers stars;
    for (auto& player : squad) stars.push_back({season.GetPlayerTeamById(player->Id), player});
    return stars;
}

void VoteForAllStars(HockeySeason& season, const LeagueServices& services) {
    const auto west = AllStars(season, SportsTeam::CONFERENCE_WEST), east = AllStars(season, SportsTeam::CONFERENCE_EAST);
    for (auto* squad : {&west, &east})
        for (auto& [team, player] : *squad) player->BecomesAllStar();

    auto teams = season.ListTeams;
    std::ranges::stable_sort(teams, std::greater(), [&](auto& team) { return season.GetTeamStatsById(team->Id)->Wins; });
    const int westGoals = RandomExtension::NextInt(3, 9), eastGoals = RandomExtension::NextInt(3, 8);
    const bool hasWestWon = westGoals > eastGoals;
    const auto& strings = services.Strings;
    const QString article = services.Tavrel.CreateArticleAboutAllStarGame(
        services.Persona.GetRandomReporter(), west, east, strings.GetString("dash_formatter", westGoals, eastGoals + !hasWestWon),
        strings.GetString(hasWestWon ? "conference_west" : "conference_east"), season.LegendsContestCity, teams[0]->CoachName, teams[1]->CoachName);
    services.Postman.SendLegendsContestMessage(article);
}

}

void HockeyAwarder::Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const {
    if (award == LeagueDay::AllStars) VoteForAllStars(dynamic_cast<HockeySeason&>(season), services);
    else Awarder::Vote(season, award, services);
}

int HockeyAwarder::GetTitle(LeagueDay::Event award) const {
    switch (award) {
    case LeagueDay::PlayerOfWeek: return HockeyPlayer::TITLE_PLAYER_WEEK;
    case LeagueDay::PlayerOfMonth: return HockeyPlayer::TITLE_PLAYER_MONTH;
    case LeagueDay::RookieOfYear: return HockeyPlayer::TITLE_ROOKIE_YEAR;
    case LeagueDay::KeeperOfYear: return HockeyPlayer::TITLE_GOAL_YEAR;
    default: return HockeyPlayer::TITLE_MVP;
    }
}

bool HockeyAwarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    if (award == LeagueDay::PlayerOfWeek) return player.GetMeritOfWeek() > 0;
    if (award == LeagueDay::KeeperOfYear) return dynamic_cast<const HockeyPlayer&>(player).IsGoalie();
    return Awarder::CanWin(season, award, player);
}

// The three who came next are remembered too.
void HockeyAwarder::OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const {
    constexpr std::size_t CANDIDATES = 4;
    if (award != LeagueDay::MostValuable) return;
    auto& hockeySeason = dynamic_cast<HockeySeason&>(season);
    hockeySeason.MvpPlayerId = winner.Id;
    ++team.MvpCount;
    const auto players = ByMerit(hockeySeason.GetAllListPlayers());
    for (std::size_t i = 0; i < std::min(players.size(), CANDIDATES); ++i)
        if (players[i]->Id != winner.Id) players[i]->AddTitle(HockeyPlayer::TITLE_MVP_CANDIDATE);
}

// A year that stands out speaks for itself; else who won more than his goals promised.
double HockeyAwarder::GetCoachScore(Season& season, const SportsTeam& team) const {
    constexpr int GREAT_YEAR = 70, GREAT_LEAD = 10;
    std::vector<int> wins;
    for (auto* stats : season.GetListTeamsStats()) wins.push_back(stats->Wins);
    std::ranges::nth_element(wins, wins.begin() + 1, std::greater());
    const auto& stats = *season.GetTeamStatsById(team.Id);
    if (stats.Wins >= GREAT_YEAR || stats.Wins - wins[1] >= GREAT_LEAD) return stats.Wins;
    if (stats.Wins <= season.DaysInSeason() / 2) return 0;
    return stats.Percentage() - HockeyGameHelper::GetPythagoreanProjection(dynamic_cast<const HockeyTeam&>(team));
}

void HockeyAwarder::OnLeagueFinished(Season& season) const {
    constexpr int ENOUGH_GAMES = 50;
    const auto players = dynamic_cast<HockeySeason&>(season).GetAllListPlayers();
    const auto hasPlayed = [](const HockeyPlayer& player) { return player.SeasonGames > ENOUGH_GAMES; };
    const auto honour = [&](int title, const auto& canWin, const auto& value) {
        if (const auto winner = Elect(players, canWin, value)) winner->AddTitle(title);
    };
    honour(HockeyPlayer::TITLE_GOALS_TITLE, hasPlayed, [](auto& player) { return player.SeasonFigures.Goals; });
    honour(HockeyPlayer::TITLE_ASSISTS_TITLE, hasPlayed, [](auto& player) { return player.SeasonFigures.Assists; });
    honour(HockeyPlayer::TITLE_POINTS_TITLE, hasPlayed, [](auto& player) { return player.SeasonFigures.Points(); });
    honour(HockeyPlayer::TITLE_DEFENDER_TITLE, [&](auto& player) { return player.IsDefensivePlayer() && hasPlayed(player); },
           [](auto& player) { return player.GetSeasonDps(); });
}

/*
 * Holds football's votes on a league day. Vote sends the teams of the year, the best men at each
 * position and the all-star game to football's own methods, and leaves any other award to the base
 * class, for which the overrides below say who may win, which title it brings and what is noted
 * down afterwards. The two elections of the year give out titles first, then have a reporter's
 * article written and hand that article to the postman. Merit at a man's own position ranks the
 * players in both of them and in the all-star squads.
 */
#include "FootballAwarder.h"
#include "FootballGameConsts.h"
#include "FootballGameHelper.h"
#include "FootballSeason.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "RandomExtension.h"

using Man = FootballPlayer;

namespace {

// Given to Select as the conference, it switches the conference check off, so the whole league is
// eligible.
constexpr int ANY = -1;
// Matches a man must have played to be elected at the end of the year; GetCoachScore uses the same
// number as a least count of wins.
constexpr int HALF_SEASON = 9;          // matches

}

void FootballAwarder::Vote(Season& sportsSeason, LeagueDay::Event award, const LeagueServices& services) const {
    constexpr int ENOUGH_GAMES = 5;
    auto& season = dynamic_cast<FootballSeason&>(sportsSeason);
    // The attack is elected before the defence, as two separate votes with an article each.
    if (award == LeagueDay::TeamsOfYear) {
        ElectTeamOfYear(season, true, services);
        return ElectTeamOfYear(season, false, services);
    }
    if (award == LeagueDay::PlayersOfPositions) return ElectPlayersOfPositions(season, services);
    if (award != LeagueDay::AllStars) return Awarder::Vote(season, award, services);
    // The result is drawn before the match is told. A draw is avoided by one more point for the
    // west: 12 to 12 becomes 13 to 12.
    const int west = RandomExtension::NextInt(3, 40), east = RandomExtension::NextInt(3, 40);
    const auto article = services.Tavrel.GetArticleById(HoldAllStarGame(season, services, Select(season, ENOUGH_GAMES, SportsTeam::CONFERENCE_WEST),
                                                                        Select(season, ENOUGH_GAMES, SportsTeam::CONFERENCE_EAST), west + (west == east), east));
    // The lookup may find no article, and then there is no message either.
    if (article) services.Persona.AddGenericMessage({article->AuthorId, article->Author}, article->Title, 10);
}

// The best of each position on the field, the passers first, then the ten best defenders.
Awarder::Squad FootballAwarder::Select(const FootballSeason& season, int enoughGames, int conference) {
    // PLACES is indexed by position, so its eight entries must follow the order of the positions
    // from Quarterback to TightEnd. They add up to eleven men.
    constexpr int PLACES[] = {2, 2, 1, 1, 1, 1, 2, 1}, DEFENDERS = 10;
    Squad attackers, defenders;
    for (auto& team : season.ListTeams)
        for (auto& player : team->ListPlayers)
            if ((conference == ANY || team->Conference == conference) && player->SeasonGames >= enoughGames && !player->isInSpecialTeam())
                (player->isOffensive() ? attackers : defenders).push_back({team, player});
    const auto man = [](auto& candidate) -> auto& { return dynamic_cast<const Man&>(*candidate.second); };
    // The sort is stable, so men of equal merit stay in the order of the clubs and their lists.
    for (auto* list : {&attackers, &defenders})
        std::ranges::stable_sort(*list, std::greater(), [&](auto& candidate) { return man(candidate).GetMeritAtPosition(); });
    Squad squad;
    // The count of places starts afresh for each position and runs down over the attackers, best
    // first. With too few candidates the squad just gets smaller.
    for (int position = Man::Quarterback; position <= Man::TightEnd; ++position)
        for (int places = PLACES[position]; auto& candidate : attackers)
            if (man(candidate).playerPosition == position && places-- > 0) squad.push_back(candidate);
    // Defenders are taken by merit alone, whatever their positions. The smaller of both numbers
    // keeps the end of the range inside the list.
    squad.insert(squad.end(), defenders.begin(), defenders.begin() + std::min<std::size_t>(defenders.size(), DEFENDERS));
    return squad;
}

void FootballAwarder::ElectTeamOfYear(FootballSeason& season, bool isOffense, const LeagueServices& services) const {
    Squad squad = Select(season, HALF_SEASON, ANY);
    // Select returns both halves together, so the other half is taken out here before titles are
    // given.
    std::erase_if(squad, [&](auto& member) { return dynamic_cast<Man&>(*member.second).isOffensive() != isOffense; });
    if (squad.empty()) return;
    for (auto& [team, player] : squad) player->AddTitle(Man::TITLE_TEAM_YEAR);
    services.Postman.SendTeamYearMessage(services.Tavrel.CreateArticleAboutTeamOfYear(services.Persona.GetRandomReporter(), squad, isOffense), isOffense);
}

void FootballAwarder::ElectPlayersOfPositions(FootballSeason& season, const LeagueServices& services) const {
    Squad elected;
    const auto players = season.GetAllListPlayers();
    for (int position = 0; position < Man::POSITIONS; ++position) {
        // Unlike Select, this loop covers all positions, so the men of the special teams can win
        // here too.
        const auto canWin = [&](auto& player) { return player.playerPosition == position && player.SeasonGames >= HALF_SEASON; };
        const auto winner = Elect(players, canWin, [](auto& player) { return player.GetMeritAtPosition(); });
        // A position where nobody has played enough matches goes without a winner, and the others
        // are still elected.
        if (!winner) continue;
        winner->AddTitle(Man::TITLE_PLAYER_POSITION_YEAR);
        elected.push_back({season.GetPlayerTeamById(winner->Id), winner});
    }
    services.Postman.SendPositionPlayersOfYearMessage(services.Tavrel.CreateArticleAboutPositionPlayersOfYear(services.Persona.GetRandomReporter(), elected));
}

int FootballAwarder::GetTitle(LeagueDay::Event award, const SportsPlayer&) const {
    switch (award) {
    case LeagueDay::BestOfCup: return Man::TITLE_CUP_MVP;
    case LeagueDay::PlayerOfWeek: return Man::TITLE_PLAYER_WEEK;
    case LeagueDay::PlayerOfMonth: return Man::TITLE_PLAYER_MONTH;
    case LeagueDay::RookieOfYear: return Man::TITLE_PLAYER_ROTY;
    case LeagueDay::AllStars: return Man::TITLE_PLAYER_ALL_STAR;
    case LeagueDay::PlayersOfPositions: return Man::TITLE_PLAYER_POSITION_YEAR;
    case LeagueDay::MostValuable: return Man::TITLE_PLAYER_MVP;
    default: return NO_TITLE;
    }
}

bool FootballAwarder::CanWin(const Season&, LeagueDay::Event award, const SportsPlayer& player) const {
    // The week is judged by its own merit, the other awards by that of the season. Zero merit wins
    // nothing, and being a rookie matters for the rookie award alone.
    if (award == LeagueDay::PlayerOfWeek) return player.GetMeritOfWeek() > 0;
    return player.GetSeasonMerit() > 0 && (award != LeagueDay::RookieOfYear || player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE);
}

void FootballAwarder::OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const {
    auto& league = dynamic_cast<FootballSeason&>(season);
    if (award == LeagueDay::RookieOfYear) league.RookieYearId = winner.Id;
    // From here on it is about the most valuable player: his id is kept, his club's count goes up,
    // and the other candidates are honoured with a title of their own.
    if (award != LeagueDay::MostValuable) return;
    league.MvpPlayerId = winner.Id;
    ++team.MvpCount;
    HonourCandidates(season, winner, Man::TITLE_PLAYER_MVP_CANDIDATE);
}

// Thirteen wins speak for themselves; else who won more than his club's points promised.
double FootballAwarder::GetCoachScore(Season& season, const SportsTeam& team) const {
    constexpr int GREAT_YEAR = 13;
    const auto& stats = *season.GetTeamStatsById(team.Id);
    // Thirteen wins score 13, eight score 0, and nine to twelve give the difference between the
    // percentage and the projection.
    if (stats.Wins >= GREAT_YEAR) return stats.Wins;
    return stats.Wins < HALF_SEASON ? 0 : stats.Percentage() - FootballGameHelper::GetPythagoreanProjection(team);
}

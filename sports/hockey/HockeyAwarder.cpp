#include "HockeyAwarder.h"
#include "HockeyGameHelper.h"
#include "HockeySeason.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "RandomExtension.h"

namespace {

// The eighteen best of a conference, and a goalkeeper if none is among them.
template <class Squad> Squad Select(Squad candidates) {
    constexpr std::size_t SQUAD = 18;
    const auto isGoalie = [](auto& candidate) { return dynamic_cast<HockeyPlayer&>(*candidate.second).IsGoalie(); };
    Squad squad(candidates.begin(), candidates.begin() + std::min(candidates.size(), SQUAD));
    if (const auto goalie = std::ranges::find_if(candidates, isGoalie); goalie != candidates.end() && std::ranges::none_of(squad, isGoalie))
        squad.push_back(*goalie);
    return squad;
}

}

void HockeyAwarder::Vote(Season& season, LeagueDay::Event award, const LeagueServices& services) const {
    if (award != LeagueDay::AllStars) return Awarder::Vote(season, award, services);
    const int westGoals = RandomExtension::NextInt(3, 9), eastGoals = RandomExtension::NextInt(3, 8);
    const auto article = services.Tavrel.GetArticleById(HoldAllStarGame(season, services, Select(GetAllStarCandidates(season, First)),
                                                                        Select(GetAllStarCandidates(season, Second)), westGoals,
                                                                        eastGoals + (westGoals <= eastGoals)));
    if (article) services.Persona.AddGenericMessage({article->AuthorId, article->Author}, article->Title, 10);
}

int HockeyAwarder::GetTitle(LeagueDay::Event award, const SportsPlayer&) const {
    switch (award) {
    case LeagueDay::PlayerOfWeek: return HockeyPlayer::TITLE_PLAYER_WEEK;
    case LeagueDay::PlayerOfMonth: return HockeyPlayer::TITLE_PLAYER_MONTH;
    case LeagueDay::RookieOfYear: return HockeyPlayer::TITLE_ROOKIE_YEAR;
    case LeagueDay::KeeperOfYear: return HockeyPlayer::TITLE_GOAL_YEAR;
    case LeagueDay::AllStars: return HockeyPlayer::TITLE_ALL_STAR;
    case LeagueDay::BestOfCup: return HockeyPlayer::TITLE_CUP_MVP;
    case LeagueDay::MostValuable: return HockeyPlayer::TITLE_MVP;
    default: return NO_TITLE;
    }
}

bool HockeyAwarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    if (award == LeagueDay::PlayerOfWeek) return player.GetMeritOfWeek() > 0;
    if (award == LeagueDay::KeeperOfYear) return dynamic_cast<const HockeyPlayer&>(player).IsGoalie();
    return Awarder::CanWin(season, award, player);
}

void HockeyAwarder::OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const {
    if (award != LeagueDay::MostValuable) return;
    dynamic_cast<HockeySeason&>(season).MvpPlayerId = winner.Id;
    ++team.MvpCount;
    HonourCandidates(season, winner, HockeyPlayer::TITLE_MVP_CANDIDATE);
}

double HockeyAwarder::GetCoachScore(Season& season, const SportsTeam& team) const {
    return CompareWithPromise(season, team, HockeyGameHelper::GetPythagoreanProjection(dynamic_cast<const HockeyTeam&>(team)));
}

void HockeyAwarder::OnLeagueFinished(Season& season) const {
    const auto players = dynamic_cast<HockeySeason&>(season).GetAllListPlayers();
    const auto hasPlayed = [&](const HockeyPlayer& player) { return player.SeasonGames > season.Rules().GamesForTitles; };
    const auto honour = [&](int title, const auto& canWin, const auto& value) {
        if (const auto winner = Elect(players, canWin, value)) winner->AddTitle(title);
    };
    honour(HockeyPlayer::TITLE_GOALS_TITLE, hasPlayed, [](auto& player) { return player.SeasonFigures.Goals; });
    honour(HockeyPlayer::TITLE_ASSISTS_TITLE, hasPlayed, [](auto& player) { return player.SeasonFigures.Assists; });
    honour(HockeyPlayer::TITLE_POINTS_TITLE, hasPlayed, [](auto& player) { return player.SeasonFigures.Points(); });
    honour(HockeyPlayer::TITLE_DEFENDER_TITLE, [&](auto& player) { return player.IsDefensivePlayer() && hasPlayed(player); },
           [](auto& player) { return player.GetSeasonDps(); });
}

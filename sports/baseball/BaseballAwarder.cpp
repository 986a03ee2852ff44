#include "BaseballAwarder.h"
#include "BaseballStatsEngine.h"

int BaseballAwarder::GetTitle(LeagueDay::Event award, const SportsPlayer&) const {
    switch (award) {
    case LeagueDay::PlayerOfWeek: return BaseballPlayer::TITLE_PLAYER_WEEK;
    case LeagueDay::PlayerOfMonth: return BaseballPlayer::TITLE_PLAYER_MONTH;
    case LeagueDay::RookieOfYear: return BaseballPlayer::TITLE_ROOKIE_YEAR;
    case LeagueDay::DefenderOfYear: return BaseballPlayer::TITLE_DEFENDER_YEAR;
    case LeagueDay::PlayersOfPositions: return BaseballPlayer::TITLE_POSITION_YEAR;
    case LeagueDay::AllStars: return BaseballPlayer::TITLE_ALL_STAR;
    case LeagueDay::BestOfCup: return BaseballPlayer::TITLE_CUP_MVP;
    case LeagueDay::MostValuable: return BaseballPlayer::TITLE_MVP;
    default: return NO_TITLE;
    }
}

bool BaseballAwarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    if (award == LeagueDay::PlayerOfWeek) return player.GetMeritOfWeek() > 0;
    return award != LeagueDay::RookieOfYear || Awarder::CanWin(season, award, player);
}

void BaseballAwarder::OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const {
    if (award != LeagueDay::MostValuable) return;
    const bool isPitcher = dynamic_cast<const BaseballPlayer&>(winner).IsPitcher();
    auto& baseball = dynamic_cast<BaseballSeason&>(season);
    (isPitcher ? baseball.MvpPitcherId : baseball.MvpBatterId) = winner.Id;
    ++(isPitcher ? dynamic_cast<BaseballTeam&>(team).MvpPitchersCount : dynamic_cast<BaseballTeam&>(team).MvpBattersCount);
}

double BaseballAwarder::GetCoachScore(Season& season, const SportsTeam& team) const {
    const double scored = team.PointsScored * team.PointsScored, allowed = team.PointsAllowed * team.PointsAllowed;
    return CompareWithPromise(season, team, scored + allowed == 0 ? 0 : scored / (scored + allowed));
}

// Who leads the league at its end, among those who have played enough.
void BaseballAwarder::OnLeagueFinished(Season& season) const {
    using namespace BaseballStatsEngine;
    const auto& baseball = dynamic_cast<BaseballSeason&>(season);
    const auto batters = GetListEligibleBatters(baseball);
    const auto pitchers = GetListEligiblePitchers(baseball);
    const auto honour = [](const auto& winner, int title) {
        if (winner) winner->AddTitle(title);
    };
    honour(GetBest(batters, std::mem_fn(&BaseballBatter::SeasonAverage)), BaseballPlayer::TITLE_BATTING_TITLE);
    honour(GetBest(batters, [](auto& batter) { return batter.SeasonFigures.Rbi; }), BaseballPlayer::TITLE_RBI_TITLE);
    honour(GetBest(batters, [](auto& batter) { return batter.SeasonFigures.Homeruns; }), BaseballPlayer::TITLE_HR_TITLE);
    honour(GetBest(pitchers, [](auto& pitcher) { return -pitcher.SeasonEra(); }), BaseballPlayer::TITLE_ERA_TITLE);
    honour(GetBest(pitchers, [](auto& pitcher) { return pitcher.SeasonFigures.Wins; }), BaseballPlayer::TITLE_WINS_TITLE);
    honour(GetBest(pitchers, [](auto& pitcher) { return pitcher.SeasonFigures.Strikeouts; }), BaseballPlayer::TITLE_K_TITLE);
}

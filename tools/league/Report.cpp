/*
 * Counts what happens in a league day by day and prints it as one row a year, with columns that
 * suit every sport plus those a subclass adds. Of picks the subclass for the sport, or the plain
 * Report where there is none. The caller runs CountDay after each day played, so that a day is
 * compared with the one before. PrintYear then prints the totals and sets them back to zero, so it
 * has to come once, at a year's end.
 */
#include "Report.h"
#include "DataContainer.h"
#include "LeagueRules.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "TradeOffer.h"

#include <numeric>

std::unique_ptr<Report> Report::Of(GameType sport, Season& season, QTextStream& out) {
    switch (sport) {
    case GameType::Basketball: return MakeBasketballReport(season, out);
    case GameType::Football: return MakeFootballReport(season, out);
    case GameType::Hockey: return MakeHockeyReport(season, out);
    case GameType::Baseball: return MakeBaseballReport(season, out);
    case GameType::Soccer: return MakeSoccerReport(season, out);
    default: return std::make_unique<Report>(season, out);
    }
}

// WhoPlaysWhere reads league, so league must stay declared before yesterday in the class. The
// snapshot taken here lets even the first CountDay find moves.
Report::Report(Season& season, QTextStream& out) : out(out), league(season), yesterday(WhoPlaysWhere()) {}

Report::ClubsOfPlayers Report::WhoPlaysWhere() const {
    ClubsOfPlayers clubs;
    for (auto& team : league.GetListTeams())
        for (auto& player : team->GetListAllPlayers()) clubs[player->Id] = team->City;
    return clubs;
}

void Report::CountDay() {
    CountMatches();
    const auto today = WhoPlaysWhere();
    // Whoever was in no squad the day before counts as no move, which also covers the first day
    // after PrintYear has emptied yesterday.
    for (auto [playerId, club] : today.asKeyValueRange())
        if (const auto before = yesterday.find(playerId); before != yesterday.end() && *before != club) ++moves;
    // Gaps add up over the days: one place left open for ten days counts ten. An offer, kept by
    // its id, counts once however long it stands.
    for (auto& team : league.GetListTeams()) gaps += team->CountMissingPlayers({}, {});
    for (auto& offer : DataContainer::Instance().getListTradeOffers()) offers += offer.id;
    yesterday = today;
}

void Report::PrintHeading() {
    out << "\nyear  champion         | wins  squads  payroll free | supporters   trades offers gaps | " << GetHeading() << "\n";
}

void Report::PrintYear(int year, double ms) {
    std::vector<double> wins, squads, payrolls, fans;
    for (auto& team : league.GetListTeams()) {
        wins.push_back(league.GetTeamStatsById(team->Id)->Wins);
        squads.push_back(double(team->GetListAllPlayers().size()));
        payrolls.push_back(team->currentPayroll());
        fans.push_back(team->Popularity());
    }
    const auto champion = league.GetTeamById(league.PlayoffsChampionTeamId);
    const double meanFans = std::accumulate(fans.begin(), fans.end(), 0.0) / double(fans.size());
    // Without transfer money a trade of one player for one moves two, so 6 moves are shown as 3
    // trades. Range needs at least one value, so the league must have clubs.
    out << QString("%1  %2 | %3 %4 %5 %6").arg(year, 4).arg((champion ? champion->City : "none").left(16), -16).arg(Range(wins), -5).arg(Range(squads), 6)
               .arg(Range(payrolls), 8).arg(league.GetFreeAgentsTeam()->GetListAllPlayers().size(), 4)
        << QString(" | %1 %2 %3 %4 %5 | ").arg(Fixed(meanFans, 0), 4).arg(Range(fans), -7).arg(league.Rules().HasTransferMoney ? moves : moves / 2, 6).arg(offers.size(), 6).arg(gaps, 4);
    PrintFigures(ms);
    out.flush();
    moves = gaps = 0;
    offers.clear();
    yesterday.clear();                  // the winter's signings are no trades
}

void Report::PrintFigures(double ms) { out << QString("%1\n").arg(Fixed(ms, 0), 6); }

void Report::PrintSeason() {
    out << "\n     club                            record\n";
    for (int rank = 1; auto& team : league.GetStandings())
        out << QString("%1  %2 %3\n").arg(rank++, 3).arg(team->teamCompleteName().left(30), -31).arg(Sport::Current().Tables().Record(*league.GetTeamStatsById(team->Id)));
}

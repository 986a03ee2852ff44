/*
 * Adds soccer's own columns to the yearly row and prints one season in full. The base class drives
 * it: CountDay calls CountMatches, which adds up matches, goals and draws, and PrintYear calls
 * PrintFigures, which prints them beside averages taken from the squads at that moment and then
 * clears them. PrintSeason stands apart from these counts: it reads the season's standings and
 * awards, and compares the squads with those noted when the report was made. So a report must be
 * made before the season whose transfers it is to tell.
 */
#include "Report.h"
#include "SoccerSeason.h"
#include "SoccerStatsEngine.h"

#include <ranges>

namespace {

class SoccerReport : public Report {
public:
    // The base class keeps the same season privately and as a plain Season; this reference gives
    // access to what only soccer has. WhoPlaysWhere can be called here because the base is already
    // built.
    SoccerReport(SoccerSeason& season, QTextStream& out) : Report(season, out), season(season), clubs(WhoPlaysWhere()) {}

    void CountMatches() override {
        // There may be no last game day, and a day may hold games not played yet; neither counts.
        // A 2:2 adds one match, four goals and one draw.
        if (const auto today = season.GetLastGameDay())
            for (auto& game : today->listGameScores)
                if (game->HasBeenPlayed()) {
                    ++matches;
                    goals += game->FinalHomeTeamScore + game->FinalVisitorTeamScore;
                    draws += game->FinalHomeTeamScore == game->FinalVisitorTeamScore;
                }
    }

    // PrintHeading puts this behind the common columns, so a changed width in PrintFigures needs
    // the same change here.
    QString GetHeading() const override {
        return "goals draws | eleven keepers defence midfield attack | rating  age  lines        funds | stars  idle | "
               "top scorer         player of the year     ms";
    }

    void PrintFigures(double ms) override {
        double rating = 0, age = 0, players = 0;
        int stars = 0;
        std::vector<double> funds, lines;
        for (auto& team : season.ListTeams) {
            for (auto& player : team->ListPlayers) {
                rating += player->GetPlayerRating(), age += player->Age, ++players;
                stars += player->GetPlayerRating() >= STAR;
            }
            // Each club adds three sizes to one list, so the range shows the thinnest and the
            // fullest line of the whole league, whichever lines these are.
            for (const auto line : {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack})
                lines.push_back(double(team->GetListPlayersAtPosition(line).size()));
            funds.push_back(team->TransferMoney);
        }
        const auto& free = season.GetFreeAgentsTeam()->ListPlayers;
        // Stars without a club, by the same limit as those counted in the squads above.
        const auto idle = std::ranges::count_if(free, [](auto& player) { return player->GetPlayerRating() >= STAR; });
        const auto withGoals = [](const std::shared_ptr<SoccerPlayer>& player) {
            return player ? QString("%1 %2").arg(player->Name.left(14)).arg(player->SeasonGoals) : "nobody";
        };
        using enum SoccerPlayer::PositionType;
        // The averages are floating-point: 1064 goals and 95 draws in 380 matches print as 2.80
        // and 25%. A year without matches prints nan and doesn't stop the program.
        out << QString("%1 %2% | %3 %4 %5 %6 %7").arg(Fixed(double(goals) / matches, 2), 5).arg(Fixed(100.0 * draws / matches, 0), 4)
                   .arg(RatingOnPitch({Goalkeeper, Defense, Middle, Attack}), 6).arg(RatingOnPitch({Goalkeeper}), 7).arg(RatingOnPitch({Defense}), 7)
                   .arg(RatingOnPitch({Middle}), 8).arg(RatingOnPitch({Attack}), 6)
            << QString(" | %1 %2 %3 %4 | %5 %6").arg(Fixed(rating / players), 6).arg(Fixed(age / players), 4).arg(Range(lines), 6).arg(Range(funds), 12)
                   .arg(stars, 5).arg(idle, 5)
            << QString(" | %1  %2 %3\n").arg(withGoals(SoccerStatsEngine::GetBestGoalsPlayer(season)), -17)
                   .arg(withGoals(season.GetPlayerById(season.MvpPlayerId)), -18).arg(Fixed(ms, 0), 6);
        // The base class clears only its own counts, so these must be cleared here or the next
        // year would include this one.
        matches = goals = draws = 0;
    }

    void PrintSeason() override {
        PrintTable();
        PrintHonours();
        PrintTransfers();
    }

private:
    // The average of those who play there.
    QString RatingOnPitch(std::initializer_list<SoccerPlayer::PositionType> lines) const {
        // All players are pooled, so a line weighs as much as it has players: a keeper of 60 and
        // ten others of 70 give 69.1, not 65.
        double sum = 0, count = 0;
        for (auto& team : season.ListTeams)
            for (const auto line : lines)
                for (auto& player : team->GetListPlayingPlayersAtPosition(line)) sum += player->GetPlayerRating(), ++count;
        return Fixed(sum / count);
    }

    // Tells a player who has no club by his name alone, and an id that belongs to nobody as
    // "nobody".
    QString NameOf(const QString& playerId) {
        const auto player = season.GetPlayerById(playerId);
        const auto team = season.GetPlayerTeamById(playerId);
        return player ? player->Name + (team ? " (" + team->City + ")" : "") : "nobody";
    }

    void PrintTable() {
        out << "\n     club                              W  D  L    goals   pts   Elo  rating  age  squad  payroll  funds\n";
        for (int rank = 1; auto& team : season.GetStandings()) {
            const auto& stats = *season.GetTeamStatsById(team->Id);
            double rating = 0, age = 0;
            for (auto& player : team->ListPlayers) rating += player->GetPlayerRating(), age += player->Age;
            // As a double it keeps the fractions of the averages below.
            const auto players = double(team->ListPlayers.size());
            // Goals for and against are joined first, so that the width of 7 holds for the pair
            // and the column stays straight.
            out << QString("%1  %2 %3 %4 %5  %6  %7  %8  %9").arg(rank++, 3).arg((team->City + " " + team->Name).left(30), -31)
                       .arg(stats.Wins, 3).arg(stats.Ties, 2).arg(stats.Loses, 2)
                       .arg(QString("%1:%2").arg(stats.GoalsScored).arg(stats.GoalsTaken), 7).arg(stats.GetSeasonPoints(), 4)
                       .arg(team->Elo, 4).arg(Fixed(rating / players), 6)
                << QString("  %1  %2  %3  %4\n").arg(Fixed(age / players)).arg(players, 4).arg(Fixed(team->currentPayroll()), 7)
                       .arg(Fixed(team->TransferMoney), 5);
        }
    }

    void PrintHonours() {
        const auto champion = season.GetTeamById(season.PlayoffsChampionTeamId);
        const auto coach = season.GetTeamById(season.CoachYearTeamId);
        const auto scorer = SoccerStatsEngine::GetBestGoalsPlayer(season);
        out << "\nchampion           " << (champion ? champion->ToString() : "none") << "\nplayer of the year " << NameOf(season.MvpPlayerId)
            << "\nrookie of the year " << NameOf(season.RotyPlayerId) << "\nkeeper of the year " << NameOf(season.GoalYearPlayerId)
            << "\nplayer of the cup  " << NameOf(season.CupMvpPlayerId) << "\ntop scorer         " << NameOf(scorer->Id) << ", "
            << scorer->SeasonGoals << " goals\ncoach of the year  " << (coach ? coach->CoachName + " (" + coach->City + ")" : "nobody") << "\n";
    }

    // Compares only the start with now: who moved twice is listed once, from his first club to his
    // present one, and who came back is not listed. Players unknown at the start are left out.
    // This can differ from the moves in Report, which are counted daily.
    void PrintTransfers() {
        std::vector<std::pair<std::shared_ptr<SoccerPlayer>, QString>> moved;
        for (auto& team : season.ListTeams)
            for (auto& player : team->ListPlayers)
                if (const auto from = clubs.find(player->Id); from != clubs.end() && *from != team->City) moved.emplace_back(player, team->City);
        // Best first; players of equal rating stay in the order of their clubs.
        std::ranges::stable_sort(moved, std::greater(), [](auto& move) { return move.first->GetPlayerRating(); });
        out << "\nplayers who changed clubs: " << moved.size() << "\n";
        // The heading gives the number of all who moved, the list only the first 12. Each has an
        // entry in clubs, or he would not have been put in moved.
        for (auto& [player, to] : moved | std::views::take(12))
            out << QString("  %1 %2  %3 to %4\n").arg(player->GetPlayerRating()).arg(player->Name, -14).arg(clubs[player->Id], to);
    }

    // The lowest rating that counts as a star in the columns "stars" and "idle".
    static constexpr int STAR = 75;
    SoccerSeason& season;
    const ClubsOfPlayers clubs;             // before the season
    int matches = 0, goals = 0, draws = 0;
};

}

// The cast to a reference throws std::bad_cast if the season is not soccer's, so a wrong sport is
// noticed here and not while printing.
std::unique_ptr<Report> MakeSoccerReport(Season& season, QTextStream& out) {
    return std::make_unique<SoccerReport>(dynamic_cast<SoccerSeason&>(season), out);
}

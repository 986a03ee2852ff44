/*
 * Turns a match into a stored result and ranks its players. InitFromGame takes the result from the
 * game, Copy carries it over to another score object, and PrepareForSave cuts the links to the
 * teams. The rankings read the stored lines, leave out goalkeepers, and differ in the score they
 * sort by.
 */
#include "SoccerGameScore.h"
#include "Saved.h"
#include "SoccerGame.h"
#include "SoccerTeam.h"

SAVED(SoccerGameScore, FinalHomeTeamScore, FinalVisitorTeamScore, Summary, HomeTeam, VisitorTeam, HomeTeamStats, VisitorTeamStats, WentToOvertime)
SAVED(SoccerGameDay, listGameScores)

namespace {

template <class Value> std::vector<QString> Ranked(const SoccerStatsByPlayer& lines, const Value& value) {
    std::vector<const SoccerGameStats*> ranked;
    for (auto& [playerId, line] : lines)
        if (line.Position != SoccerPlayer::Goalkeeper) ranked.push_back(&line);
    // Stable, so players with equal scores keep the order of their lines.
    std::ranges::stable_sort(ranked, std::greater(), value);
    std::vector<QString> ids;
    for (auto* line : ranked) ids.push_back(line->PlayerId);
    return ids;
}

// Null when no outfield player scores above 0; of equals the first stays. The pointer leads into
// lines and lasts no longer than they do.
const SoccerGameStats* Best(const SoccerStatsByPlayer& lines, int (SoccerGameStats::*score)() const) {
    const SoccerGameStats* best = nullptr;
    for (auto& [playerId, line] : lines)
        if (line.Position != SoccerPlayer::Goalkeeper && (line.*score)() > (best ? (best->*score)() : 0)) best = &line;
    return best;
}

}

void SoccerGameScore::InitFromGame(const SoccerGame& game) {
    // Needed later by GetTeamStats, which tells the sides apart by homeTeamId.
    homeTeamId = game.HomeTeam->Id;
    visitorTeamId = game.VisitorTeam->Id;
    FinalHomeTeamScore = game.HomeScore;
    FinalVisitorTeamScore = game.VisitorScore;
    WentToOvertime = game.HasGoneToOvertime();
    HomeTeamStats = game.HomeTeamStats;
    VisitorTeamStats = game.VisitorTeamStats;
    Summary = "Completed";
}

// The team ids and team pointers aren't copied, so the target must already have its own homeTeamId
// for lookups by club to work.
void SoccerGameScore::Copy(const SoccerGameScore& other) {
    id = other.id;
    FinalHomeTeamScore = other.FinalHomeTeamScore;
    FinalVisitorTeamScore = other.FinalVisitorTeamScore;
    WentToOvertime = other.WentToOvertime;
    HomeTeamStats = other.HomeTeamStats;
    VisitorTeamStats = other.VisitorTeamStats;
    Summary = other.Summary;
}

// Afterwards the clubs are known by their ids alone.
void SoccerGameScore::PrepareForSave() { HomeTeam = VisitorTeam = nullptr; }

// A goalless draw has been played too.
bool SoccerGameScore::HasBeenPlayed() const { return !Summary.isEmpty() || FinalHomeTeamScore > 0 || FinalVisitorTeamScore > 0; }

std::vector<QString> SoccerGameScore::GetRankedListPlayers(const QString& teamId) const {
    return Ranked(GetTeamStats(teamId), &SoccerGameStats::GetGameScoreAsSoccerRating);
}
std::vector<QString> SoccerGameScore::GetRankedListAttackers(const QString& teamId) const {
    return Ranked(GetTeamStats(teamId), &SoccerGameStats::GetOffenseGameScore);
}
std::vector<QString> SoccerGameScore::GetRankedListDefenders(const QString& teamId) const {
    return Ranked(GetTeamStats(teamId), &SoccerGameStats::GetDefenseGameScore);
}
const SoccerGameStats* SoccerGameScore::GetBestAttacker() const { return Best(GetWinnerTeamStats(), &SoccerGameStats::GetOffenseGameScore); }
const SoccerGameStats* SoccerGameScore::GetBestDefender() const { return Best(GetWinnerTeamStats(), &SoccerGameStats::GetDefenseGameScore); }

/*
 * Runs a competition of one week, which a player has to join before he can draw an opponent, and
 * adds up the points of its competitors for their franchises. Scores of players and rivals both go
 * through Count, so one rule holds for all. Franchise points are kept nowhere: Describe sums them
 * anew from the standing each time, by the franchise each coach is in at that moment.
 */
#include "Tournament.h"
#include "Clock.h"
#include "JsonConverter.h"
#include "MpFranchises.h"
#include "MpMatch.h"
#include "TimeUtils.h"

namespace {

constexpr qint64 DAY = qint64(TimeUtils::DAY_MS), HOUR = DAY / 24;
constexpr qint64 FIRST_MONDAY = 4 * DAY;        // 5 January 1970
constexpr int POINTS_FOR_WIN = 3, MOST_FOR_GOALS = 2;
constexpr int MAX_POINTS_TO_LEAVE_FRANCHISE = 25;

// Its name and its rule.
const MpTournament& TournamentOf(int number) {
    static const auto tournaments = JsonConverter::FromResFile<std::vector<MpTournament>>("Data/online/tournaments");
    return tournaments[std::size_t(number) % tournaments.size()];
}

}

Tournament::Tournament(World& world)
    : Competition(world, {.Record = "WORLD_TOURNAMENT", .Energy = 2, .EnergyPeriod = 6 * HOUR, .MatchesOfRivals = 6, .Title = MpHistoryEntry::TYPE_CONTEST,
                          .LastPosition = &PondleUser::tournamentLastPosition, .HasNotified = &PondleUser::TournamentHasNotified}) {}

int Tournament::GetNumber(qint64 time) const { return int((time - FIRST_MONDAY) / (7 * DAY)); }
qint64 Tournament::GetStart(int number) const { return FIRST_MONDAY + number * 7 * DAY; }
QString Tournament::GetTitle(int number) const { return TournamentOf(number).title; }

void Tournament::Describe(PondleUser& user, const CoachAccount& account) const {
    const auto competitor = Find(account);
    user.tournamentEnergy = GetEnergy(account);
    user.isRegisteredForTournament = competitor;
    user.tournamentPoints = competitor ? competitor->Points : 0;
}

MpTournament Tournament::Describe() {
    // First of all, so that the sums below include what the rivals have won up to now.
    PlayRivals(Clock::NowMs());
    MpTournament tournament = TournamentOf(standing.Number);
    tournament.isEnabled = true;
    tournament.endDate = GetEnd();
    // The next full six hours of UTC: at 13:00 it is 13 / 6 + 1 = 3, times 6, so 18:00.
    tournament.NextResetTime = (Clock::NowMs() / (6 * HOUR) + 1) * 6 * HOUR;
    for (auto& franchise : MpFranchises::All().ListFranchises) tournament.franchisePoints.push_back({.id = franchise.Id, .wins = world.CountWins(franchise.Id)});
    // A franchise's id serves as its index here, so the list must hold each one at the place of
    // its id, counted from 0. Coaches who are gone or have no franchise add nothing.
    for (auto& competitor : standing.Competitors)
        if (const auto coach = world.FindByTag(competitor.Tag); coach && coach->User.franchiseId >= 0)
            tournament.franchisePoints[std::size_t(coach->User.franchiseId)].points += competitor.Points;
    // Equals share a place, and the next one falls behind them all: 30, 30 and 10 points give 1, 1
    // and 3.
    for (auto& franchise : tournament.franchisePoints)
        franchise.ranking = 1 + int(std::ranges::count_if(tournament.franchisePoints, [&](auto& other) { return other.points > franchise.points; }));
    return tournament;
}

void Tournament::Join(const CoachAccount& account) {
    Enter(account);
    Save();
}

PondleUser Tournament::Draw(const CoachAccount& account) {
    if (!Find(account)) throw World::Refusal("He has not entered");
    return DrawOpponent(account);
}

std::optional<int> Tournament::OnPlayed(const CoachAccount& account, const QString& opponentTag, int ownScore, int otherScore) {
    Competitor* const competitor = TakeResult(account, opponentTag);
    if (!competitor) return std::nullopt;
    const int points = Count(*competitor, ownScore, otherScore, Clock::NowMs());
    Save();
    return points;
}

// A win, and more for each goal after the first.
int Tournament::Count(Competitor& competitor, int ownScore, int otherScore, qint64 time) {
    if (ownScore <= otherScore) return 0;
    // The goals of the other side don't matter once it is a win: 1:0 gives 3 points, 2:1 gives 4,
    // and 3:0 as well as 6:5 give 5.
    const int points = POINTS_FOR_WIN + std::min(ownScore - 1, MOST_FOR_GOALS);
    ++competitor.Wins;
    AddPoints(competitor, points, time);
    return points;
}

void Tournament::PlayRival(Competitor& rival, qint64 time) {
    const auto [ownScore, otherScore] = world.Play(rival.Tag, SampleOther(rival), MpMatch::Rules(TournamentOf(standing.Number).GetModifiers()));
    Count(rival, ownScore, otherScore, time);
}

void Tournament::JoinFranchise(CoachAccount& account, int franchiseId) {
    if (!MpFranchises::All().GetFranchiseById(franchiseId)) throw World::Refusal("There is no such franchise");
    // Below 0 means none, as LeaveFranchise sets it. Both refusals come before anything is changed
    // or saved.
    if (account.User.franchiseId >= 0) throw World::Refusal("He has to leave his own first");
    account.User.franchiseId = franchiseId;
    world.Save(account);
}

// Not with the points he has won for it.
void Tournament::LeaveFranchise(CoachAccount& account) {
    const auto competitor = Find(account);
    // His points count for whichever franchise he is in, so a change would carry them along. With
    // 25 he may still go, with 26 he has to wait for the next tournament; who hasn't entered this
    // one can always leave.
    if (competitor && competitor->Points > MAX_POINTS_TO_LEAVE_FRANCHISE) throw World::Refusal("He has won too much for his franchise");
    account.User.franchiseId = -1;
    world.Save(account);
}

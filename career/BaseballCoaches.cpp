/*
 * Holds the club's coaches in four optional posts and the candidates in a list. Hiring moves a man
 * from the list to a post. Whoever leaves, dismissed or retiring, empties his post and isn't put
 * back on the list. Games and season ends reach only those in a post, not the candidates.
 */
#include "BaseballCoaches.h"
#include "IPostmanEngine.h"
#include "Saved.h"

SAVED(BaseballCoaches, LeaderCoach, BattingCoach, PitchingCoach, DefenseCoach, ListAvailableCoaches)

std::optional<MinorCoach>& BaseballCoaches::GetCoachByType(CoachType job) {
    return job == LEADER ? LeaderCoach : job == BATTING ? BattingCoach : job == PITCHING ? PitchingCoach : DefenseCoach;
}

void BaseballCoaches::SetCoachAtJob(const QString& coachId, CoachType job) {
    const auto coach = std::ranges::find(ListAvailableCoaches, coachId, &MinorCoach::Id);
    // An unknown id changes nothing: the coach who has the job keeps it.
    if (coach == ListAvailableCoaches.end()) return;
    GetCoachByType(job) = *coach;
    // Erased only after the copy, for the iterator is worthless from here on.
    ListAvailableCoaches.erase(coach);
}

void BaseballCoaches::RetireCoach(const QString& coachId) {
    if (const auto job = GetCoachJob(coachId)) GetCoachByType(*job).reset();
}

const MinorCoach* BaseballCoaches::GetCoachByName(const QString& name) {
    for (const auto job : ALL_JOBS)
        if (const auto& coach = GetCoachByType(job); coach && coach->Name == name) return &*coach;
    return nullptr;
}

std::optional<BaseballCoaches::CoachType> BaseballCoaches::GetCoachJob(const QString& coachId) {
    for (const auto job : ALL_JOBS)
        if (const auto& coach = GetCoachByType(job); coach && coach->Id == coachId) return job;
    return {};
}

void BaseballCoaches::OnGameEnd(bool isWin) {
    for (const auto job : ALL_JOBS)
        if (auto& coach = GetCoachByType(job)) coach->OnGameEnd(isWin);
}

void BaseballCoaches::OnSeasonEnds(IPostmanEngine& postmanEngine) {
    for (const auto job : ALL_JOBS) {
        auto& coach = GetCoachByType(job);
        if (!coach) continue;
        coach->OnSeasonFinished();
        if (!coach->IsRetiring()) continue;
        // The message reads the coach, so it must go out before the reset destroys him.
        postmanEngine.SendCoachRetireMessage(*coach);
        coach.reset();
    }
}

/*
 * Runs a season's draft of new players: tells when it is open, which picks a club holds and in
 * what order the clubs choose, and holds it when it is due. The checks build on each other, from
 * HasDraft through IsDraftClassOpen to IsDraftOpen, and share CurrentDay and HasDraftedPlayers.
 * The dated messages go out when CurrentDay equals a day in Rules(), so a day that is skipped
 * loses its message.
 */
#include "CommonDraftEngine.h"
#include "DataContainer.h"
#include "DraftClass.h"
#include "DraftScouts.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeamStats.h"
#include "UniversityEngine.h"

namespace {

constexpr int DRAFT_LENGTH = 4;

}

bool Season::HasDraft() const { return DraftDay() < LeagueRules::NEVER && !IsCollegeMode(); }

bool Season::IsDraftClassOpen() const {
    const bool isSeason = !IsPreseason && !IsOffseason && !IsInPlayoffs();
    return HasDraft() && isSeason && !HasDraftedPlayers && CurrentDay >= Rules().ProspectsDay;
}

bool Season::IsDraftOpen() const {
    // With DraftDay() at 100 the draft is open on days 100 to 103 and shut on 104.
    const int day = CurrentDay - DraftDay();
    return IsDraftClassOpen() && day >= 0 && day < DRAFT_LENGTH;
}

std::vector<int> Season::GetPicks(const SportsTeam& team) const {
    std::vector<int> rounds;
    if (!HasDraft() || HasDraftedPlayers) return rounds;
    // These are the club's own picks that it hasn't traded away. Picks got from other clubs are
    // counted in HasRoomForPicks.
    for (int round = 0; round < DraftRoundsNumber(); ++round)
        if (team.PickOwnerId(round) == team.Id) rounds.push_back(round);
    return rounds;
}

// In a first season, where it would if that ended now.
int Season::GetDraftPosition(const SportsTeam& team) const {
    if (team.DraftOrder >= 0) return team.DraftOrder;
    // Clubs with equal wins share a position: 10, 12, 12 and 20 wins give 0, 1, 1 and 3.
    const auto records = GetListTeamsStats();
    const auto own = std::ranges::find(records, team.Id, &SportsTeamStats::TeamId);
    return int(std::ranges::count_if(records, [&](auto* record) { return record->Wins < (*own)->Wins; }));
}

bool Season::HasRoomForPicks(const SportsTeam& team, int received, int sent) const {
    // A pick can come from another club, so the whole league is searched for those the team owns.
    // A trade that doesn't raise their number passes even above the limit. With MostPicks at 10
    // and 9 held, three for two is allowed and four for two isn't.
    int picks = 0;
    for (auto& club : GetListTeams())
        for (int round = 0; round < DraftRoundsNumber(); ++round) picks += club->PickOwnerId(round) == team.Id;
    return received <= sent || picks + received - sent <= Rules().MostPicks;
}

// The weakest club picks first.
void Season::SetDraftOrder() {
    auto stats = GetListTeamsStats();
    // The sort is stable, so clubs with equal wins keep the order of their records.
    std::ranges::stable_sort(stats, {}, &SportsTeamStats::Wins);
    int order = 0;
    for (auto* record : stats)
        if (const auto team = GetTeamById(record->TeamId)) team->DraftOrder = order++;
}

void Season::ManageDraftClass(SportsTeam& playerTeam, const LeagueServices& services) {
    if (!HasDraft() || IsInPlayoffs()) return;
    const bool isCoached = !SeasonConfig->IsMyFranchisePlayerMode;
    if (isCoached) TellAboutDraft(playerTeam, services);
    if (CurrentDay == Rules().UniversitiesDay && (isCoached || !Rules().AreUniversitiesOnlyForCoaches))
        UniversityEngine::GetInstance().GenerateUniversitiesRanking(playerTeam, DataContainer::Instance().GetListLastNames(), services.Postman);
}

// The day's look at a favourite, and what the league and its universities write to a coach.
void Season::TellAboutDraft(SportsTeam& playerTeam, const LeagueServices& services) {
    auto& container = DataContainer::Instance();
    auto& scouting = ScoutingEngine::GetInstance();
    const auto draftClass = container.GetDraftClass();
    if (draftClass && draftClass->PotentiallySendScoutReport(playerTeam, services.Postman)) {
        container.SaveDraftClass(draftClass);
        scouting.SaveDraftScouts();
    }
    if (CurrentDay == Rules().ProspectsDay) services.Postman.SendDraftBeginningMessage(playerTeam, scouting.GetDraftScouts().LeaderScout.get());
    if (draftClass && CurrentDay == Rules().DraftForecastDay)
        services.Postman.SendDraftProjectionsMessage(services.Tavrel.CreateArticleAboutDraftProjections(
            services.Persona.GetRandomReporter(), *draftClass, CommonDraftEngine::GetSortedTeamsForDraft(*this, GetListTeams())));
    if (draftClass && CurrentDay == Rules().ProspectInterviewDay)
        services.Postman.SendDraftFirstProspectMessage(services.Tavrel.CreateArticleForDraftFirstProspect(services.Persona.GetRandomReporter(), draftClass->GetListPlayers()));
    if (CurrentDay == Rules().UniversitiesReminderDay) services.Postman.SendUniversitiesNudgeMessage();
}

// Who doesn't choose himself, or not to the end, finds that the clubs have done so, his too.
void Season::HoldDraftIfDue(const LeagueServices& services) {
    // HasDraftedPlayers prevents a second draft in the same year; RestartSeason clears it for the
    // next.
    const bool isDue = HasDraft() && !HasDraftedPlayers && !IsPreseason && CurrentDay >= DraftDay();
    // A user who chooses himself has the open days for it, and once they are over the draft is
    // held for him. If the computer runs his club too, it is held on the first day.
    if (isDue && (!IsDraftOpen() || IsManagedByComputer(services.PlayerTeamId, services.PlayerTeamId)))
        Sport::Current().MakeDraftEngine()->HoldDraft(*this, services);
}

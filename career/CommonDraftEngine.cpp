/*
 * Runs a draft from the pool of prospects to the signed contracts. The draft class carries the
 * state: the order of the clubs in ListTeamIds and the choices made in ListPicks, whose length
 * alone tells which club and round come next. StartDraft must come first, for without an order
 * GetPickingTeam finds nobody. DraftPlayer then follows until no club is picking, and FinishDraft
 * makes contracts of the picks. HoldDraft does all this in a row, and can also carry on a draft
 * that has begun.
 */
#include "CommonDraftEngine.h"
#include "DataContainer.h"
#include "DraftClass.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "PlayerProfile.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "UniversityEngine.h"

int CommonDraftEngine::GetValue(const SportsPlayer& prospect, const SportsTeam&) const { return prospect.GetDraftRating(); }

// The best man, unless another is nearly as good and would play where the club lacks somebody.
std::shared_ptr<SportsPlayer> CommonDraftEngine::ChoosePlayerToDraft(const DraftClass& draftClass, const SportsTeam& team) const {
    constexpr double POINTS_PER_NEED = 4;
    const auto needs = team.listTeamNeeds();
    const auto value = [&](const std::shared_ptr<SportsPlayer>& player) {
        // Only the most urgent of the places he can fill counts, not their sum. A man of 70 who
        // meets a need of 2 is worth 70 + 4 * 2 = 78 and goes before one of 75 whom nobody needs.
        double need = 0;
        for (auto& [position, weight] : needs)
            if (player->IsPlayingAtPosition(position)) need = std::max(need, weight);
        return GetValue(*player, team) + POINTS_PER_NEED * need;
    };
    const auto players = draftClass.GetListPlayers();
    // Among equals the first in the list wins; an empty list gives its end, and so no player.
    const auto best = std::ranges::max_element(players, {}, value);
    return best == players.end() ? nullptr : *best;
}

std::shared_ptr<DraftClass> CommonDraftEngine::GetDraftClass(const Season& season, const LeagueServices& services) {
    const auto draftClass = DataContainer::Instance().GetDraftClass();
    const std::size_t choices = season.GetListTeams().size() * season.DraftRoundsNumber();
    // Before the start there must be a prospect for each choice: 30 clubs and 2 rounds need 60.
    // Once begun, a class is kept however short its list, since every man drafted leaves it and a
    // new class would lose the picks.
    const bool isComplete = draftClass && (draftClass->HasBegun() || draftClass->GetListPlayers().size() >= choices);
    return isComplete ? draftClass : DraftClass::GenerateDraftClass(season, services);
}

// In the order given to them; before there is one, the weakest club picks first.
CommonDraftEngine::TeamList CommonDraftEngine::GetSortedTeamsForDraft(Season& season, TeamList teams) {
    // The first club answers for all of them; a negative DraftOrder means that no order has been
    // given.
    const bool hasOrder = !teams.empty() && teams.front()->DraftOrder >= 0;
    // Stable, so that clubs with equal keys stay as they came. A club without statistics counts as
    // 0 and stands among the weakest. The cast to double gives both returns the one type that a
    // lambda must have.
    std::ranges::stable_sort(teams, {}, [&](auto& team) {
        if (hasOrder) return double(team->DraftOrder);
        const auto* stats = season.GetTeamStatsById(team->Id);
        return stats ? stats->Percentage() : 0;
    });
    return teams;
}

// The order holds to the end, whatever is played meanwhile.
void CommonDraftEngine::StartDraft(Season& season, DraftClass& draftClass) {
    // Without this a second call would append every club again and double the length of a round.
    if (draftClass.HasBegun()) return;
    for (auto& team : GetSortedTeamsForDraft(season, season.GetListTeams())) draftClass.ListTeamIds.push_back(team->Id);
}

std::shared_ptr<SportsTeam> CommonDraftEngine::GetPickingTeam(const Season& season, const DraftClass& draftClass) {
    // Picks count from 0, so the number already made is the index of the next one.
    return GetOwnerOfPick(season, draftClass, draftClass.ListPicks.size());
}

// Whose choice it is: a club may have traded it away.
std::shared_ptr<SportsTeam> CommonDraftEngine::GetOwnerOfPick(const Season& season, const DraftClass& draftClass, std::size_t pick) {
    const std::size_t clubs = draftClass.ListTeamIds.size();
    // No clubs means that the draft hasn't started; the test also keeps the divisions below from
    // dividing by zero. With 30 clubs and 2 rounds, picks 0 to 59 exist and 60 ends the draft.
    if (clubs == 0 || pick >= clubs * season.DraftRoundsNumber()) return nullptr;
    // The order is the same in every round. Of 30 clubs, pick 31 belongs to the club at index 31 %
    // 30 = 1, in round 31 / 30 = 1, counted from 0.
    const auto team = season.GetTeamById(draftClass.ListTeamIds[pick % clubs]);
    const auto owner = season.GetTeamById(team->PickOwnerId(int(pick / clubs)));
    return owner ? owner : team;
}

void CommonDraftEngine::DraftPlayer(const Season& season, DraftClass& draftClass, const std::shared_ptr<SportsPlayer>& player) {
    const auto team = GetPickingTeam(season, draftClass);
    if (!team) throw std::runtime_error("The draft is over");
    // Counted from 0 here, but from 1 in the pick: after 45 picks of 30 clubs this is 1, and the
    // pick says 2. A picking team was found, so there is at least one club to divide by.
    const int round = int(draftClass.ListPicks.size() / draftClass.ListTeamIds.size());
    DraftPick pick{team->Id, round + 1};
    // Without a player the pick is still recorded, only empty. The turn passes on that way, and
    // HoldDraft comes to its end even when nobody is left to choose.
    if (player) {
        Logger::Log(player->Name + " is drafted by " + team->City);
        pick.Points = draftClass.GetDraftPickQuality(*player, round);
        pick.Player = player;
        player->DraftRound = pick.Round;
        draftClass.RemovePlayerFromList(*player);
    }
    draftClass.ListPicks.push_back(pick);
}

void CommonDraftEngine::HoldDraft(Season& season, const LeagueServices& services) const {
    const auto draftClass = GetDraftClass(season, services);
    StartDraft(season, *draftClass);
    while (const auto team = GetPickingTeam(season, *draftClass)) DraftPlayer(season, *draftClass, ChoosePlayerToDraft(*draftClass, *team));
    FinishDraft(season, *draftClass, services);
}

// Contracts, season, universities and the user's profile change together. What is written about it may fail without them.
void CommonDraftEngine::FinishDraft(Season& season, const DraftClass& draftClass, const LeagueServices& services) {
    auto& container = DataContainer::Instance();
    {
        // Lives as long as this block, which therefore has to hold all the saving and end before
        // the messages.
        const IDataSaver::Together together(*container.DataSaver);
        for (auto& pick : draftClass.ListPicks) {
            const auto team = season.GetTeamById(pick.TeamId);
            // Empty picks bring nobody, and a man already in the club isn't signed a second time.
            if (!pick.Player || !team || team->HasPlayer(*pick.Player)) continue;
            pick.Player->CurrentContract = std::make_shared<SportsContract>(1, 0, false, true);
            pick.Player->DraftTeamId = team->Id;
            pick.Player->addOrRemoveMorale(50);
            team->AddNewPlayer(pick.Player, season.IsManagedByComputer(team->Id, services.PlayerTeamId));
            UniversityEngine::GetInstance().OnPlayerDrafted(*pick.Player);
        }
        for (auto& team : season.GetListTeams()) team->ForgetGivenPicks();
        season.SetHasDraftedPlayers(true);
        container.SaveSeason(false);
        // The container may let go of its class here, while the messages below still read the
        // picks. The caller has to keep it alive, as HoldDraft does with its own pointer.
        container.SaveDraftClass(nullptr);
        UniversityEngine::GetInstance().OnDraftEnded();
        if (const auto player = container.GetPlayer()) player->OnDraftEnd();
        container.SavePlayer();
    }
    Guarded([&] { SendPostDraftMessage(season, draftClass, services); });
}

// Whose choices were the best. Among the first, the user's scouts may have found the scout of the year.
void CommonDraftEngine::SendPostDraftMessage(Season& season, const DraftClass& draftClass, const LeagueServices& services) {
    constexpr std::size_t PRAISED = 7;
    if (season.SeasonConfig->IsMyFranchisePlayerMode) return;
    std::vector<std::pair<std::shared_ptr<SportsTeam>, int>> ranking;
    for (auto& team : season.GetListTeams()) {
        int points = 0;
        for (auto& pick : draftClass.ListPicks) points += pick.TeamId == team->Id ? pick.Points : 0;
        ranking.emplace_back(team, points);
    }
    std::ranges::stable_sort(ranking, std::greater(), [](auto& entry) { return entry.second; });
    // Comes after the sorting, so that clubs which both reach the limit still stand by their true
    // points: 150 becomes 50, while 300 and 270 both become 80.
    for (auto& [team, points] : ranking) points = std::min(80, points / 3);
    ITavrelEngine::TeamsAndPlayers choices;
    for (auto& pick : draftClass.ListPicks)
        if (pick.Player) choices.emplace_back(season.GetTeamById(pick.TeamId), pick.Player);
    services.Tavrel.CreateArticleForDraftSummary(choices, services.Persona, services.Postman);
    services.Postman.SendPostDraftRankingMessage(services.Persona, services.Tavrel, draftClass, ranking, services.PlayerTeamId);

    if (const auto coachTeam = season.GetTeamById(services.PlayerTeamId)) ScoutingEngine::GetInstance().GeneratePostDraftScoutingReport(*coachTeam, draftClass, services.Postman);

    // The smaller number keeps a league of fewer than seven clubs from being filled up with empty
    // entries. One of those left is drawn, and the title is given only if it is the user's club.
    ranking.resize(std::min(ranking.size(), PRAISED));
    const auto praised = ListExtensions::Sample(ranking).first;
    if (praised && praised->Id == services.PlayerTeamId) ScoutingEngine::GetInstance().AddScoutOfYearTitle(*praised, services.Postman);
}

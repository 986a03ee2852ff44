/*
 * Lists clubs by city with the money they have, and answers the caller of Show with the club
 * clicked. The sorted list is kept beside the rows, because a click brings back only an id.
 */
#include "TeamPickerPopup.h"
#include "DataContainer.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

Question<std::shared_ptr<SportsTeam>>::Awaiter TeamPickerPopup::Show(TeamList teams, bool shouldFilterForTrade) {
    listTeams = std::move(teams);
    // Clubs of the same city keep the order in which they were passed.
    std::ranges::stable_sort(listTeams, [](const auto& a, const auto& b) { return a->City.compare(b->City, Qt::CaseInsensitive) < 0; });
    const bool hasTransfers = DataContainer::Instance().GetSeason()->Rules().HasTransferMoney;
    std::vector<TeamPickerRow> next;
    for (const auto& team : listTeams) {
        const QString wages = NumberExtensions::ToMoney(team->moneyForFreeAgents());
        const QString money = hasTransfers ? GetString("trade_team_payroll", wages, NumberExtensions::ToMoney(team->GetTransferMoney())) : GetString("swap_money", wages);
        next.push_back({team->Id, team->City, TeamUiUtils::GetTeamLogo(*team), money, shouldFilterForTrade && !team->EconomyIsRebuilding});
    }
    // The hint appears only if at least one row is pale, so never outside a trade.
    hint = std::ranges::any_of(next, &TeamPickerRow::isPale) ? GetString("team_picker_pale") : "";
    rows.Set(std::move(next));
    GamePopup::Show();
    return selection.Ask();
}

void TeamPickerPopup::OnTeamClick(const QString& teamId) {
    // The base's Hide is called, not our own, which would dismiss the question before the club is
    // given.
    GamePopup::Hide();
    const auto team = std::ranges::find(listTeams, teamId, &SportsTeam::Id);
    // An id that isn't in the list answers with null.
    selection.Give(team == listTeams.end() ? nullptr : *team);
}

void TeamPickerPopup::Hide() {
    GamePopup::Hide();
    selection.Dismiss();
}

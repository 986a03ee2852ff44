#include "TeamPickerPopup.h"
#include "NumberExtensions.h"
#include "SoccerTeam.h"
#include "TeamUiUtils.h"

Question<std::shared_ptr<SoccerTeam>>::Awaiter TeamPickerPopup::Show(TeamList teams, bool shouldFilterForTrade) {
    listTeams = std::move(teams);
    std::ranges::stable_sort(listTeams, [](const auto& a, const auto& b) { return a->City.compare(b->City, Qt::CaseInsensitive) < 0; });
    std::vector<TeamPickerRow> next;
    for (const auto& team : listTeams) {
        const QString money = GetString("trade_team_payroll", NumberExtensions::ToMoney(team->moneyForFreeAgents()),
                                        NumberExtensions::ToMoney(team->TransferMoney));
        next.push_back({team->Id, team->City, TeamUiUtils::GetTeamLogo(*team), money, shouldFilterForTrade && !team->EconomyIsRebuilding});
    }
    rows.Set(std::move(next));
    GamePopup::Show();
    return selection.Ask();
}

void TeamPickerPopup::OnTeamClick(const QString& teamId) {
    GamePopup::Hide();
    const auto team = std::ranges::find(listTeams, teamId, &SoccerTeam::Id);
    selection.Give(team == listTeams.end() ? nullptr : *team);
}

void TeamPickerPopup::Hide() {
    GamePopup::Hide();
    selection.Dismiss();
}

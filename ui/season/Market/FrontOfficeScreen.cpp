#include "FrontOfficeScreen.h"
#include "ChallengesEngine.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "NumberExtensions.h"
#include "ScreenManager.h"
#include "SoccerSeason.h"
#include "TeamUiUtils.h"

using NumberExtensions::ToMoney;

void FrontOfficeScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack) ChallengesEngine::GetInstance().AccomplishStarterChallenge(2);
    UpdateUi();
    SendEvent("EVENT_FANS");
}

void FrontOfficeScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    totalBudget = ToMoney(coachTeam->TeamMoney());
    usedBudget = GetString("money_total_used_formatter", ToMoney(coachTeam->currentPayroll()));
    usedShare = coachTeam->TeamMoney() > 0 ? coachTeam->currentPayroll() / coachTeam->TeamMoney() : 1;
    freeAgentsBudget = ToMoney(coachTeam->moneyForFreeAgents());
    extensionsBudget = ToMoney(coachTeam->moneyForExtension());
    transferBudget = ToMoney(coachTeam->TransferMoney);
    coachName = GetString("coaching_coach_formatter", coachTeam->CoachName);
    coachingStyle = GetStringArray("coaching_styles").value(coachTeam->CoachingStyle);
    fansCard = FansCard(*season, *coachTeam);
    emit Changed();
}

void FrontOfficeScreen::OnEditBudgetClick() {
    const double money = co_await budgetDialog.Show(*coachTeam);
    if (money <= 0) co_return;
    coachTeam->AddMoneyFromPayrollToTransferMoney(money);
    SaveSeason(false);
    UpdateUi();
}

void FrontOfficeScreen::OnEditTeamClick() {
    const bool isEdited = co_await teamSheet.Edit(coachTeam);
    if (!isEdited) co_return;
    ScreenManager->SetClubColor(ColorUtils::ParseColor(coachTeam->Color));
    UpdateUi();
}

void FrontOfficeScreen::OnEditCoachesClick() {
    const bool isEdited = co_await coachesSheet.Edit(coachTeam);
    if (isEdited) UpdateUi();
}

void FrontOfficeScreen::OnEditCoachingStyleClick() {
    if (HasGameInProgress()) {
        ToastWithTranslation("coaching_team_name_edit_error");
        co_return;
    }
    SendEvent("EVENT_COACHING_STRATEGY_CHANGE");
    const int style = co_await picker.Show(GetString("coaching_style"), GetStringArray("coaching_styles"), coachTeam->CoachingStyle);
    if (style < 0) co_return;
    coachTeam->CoachingStyle = style;
    UpdateUi();
    co_await SaveSeasonAsync(false);
    SendEvent("EVENT_COACHING_STRATEGY_CHANGE_VALIDATE");
}

void FrontOfficeScreen::OnOpenStrategyPickerClick() {
    const bool isConfirmed = co_await strategyPicker.Show(coachTeam);
    if (isConfirmed) SaveSeason(false);
}

void FrontOfficeScreen::OnDisplayWatchListClick() {
    SendEvent("EVENT_WATCH_LIST");
    const auto& watched = DataContainer::Instance().GetWatchList();
    std::vector<std::pair<std::shared_ptr<SoccerTeam>, std::shared_ptr<SoccerPlayer>>> found;
    QStringList names;
    auto teams = season->ListTeams;
    teams.push_back(season->GetFreeAgentsTeam());
    for (auto& team : teams)
        for (auto& player : team->ListPlayers) {
            if (!std::ranges::count(watched, player->Id)) continue;
            found.push_back({team, player});
            names << player->Name + " (" + (team->IsFreeAgentsTeam() ? GetString("free_agent") : team->teamCompleteName()) + ")";
        }
    if (found.empty()) {
        ToastWithTranslation("watch_list_empty");
        co_return;
    }
    const int index = co_await picker.Show(GetString("watch_list"), names, -1);
    if (index < 0) co_return;
    const auto& [team, player] = found[index];
    SeePlayerDetails(team.get(), player.get(), team->IsFreeAgentsTeam());
}

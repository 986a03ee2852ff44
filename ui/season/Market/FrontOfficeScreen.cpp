/*
 * Shows the club's money, fans and staff, and lets the user change the budget, names, style and
 * tactics through sheets and pickers. UpdateUi copies the club's state into the properties and
 * signals once at the end. The editing handlers are coroutines: they open a sheet, wait for its
 * answer, leave if nothing was chosen, and otherwise refresh the screen, some of them after
 * storing the change themselves. The watch list instead ends in a move to the player's page.
 */
#include "FrontOfficeScreen.h"
#include "ChallengesEngine.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "MinorTeam.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "TeamUiUtils.h"

using NumberExtensions::ToMoney;

void FrontOfficeScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack) ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_FRONT_OFFICE);
    // Runs on the way back too, as the club's figures may have changed in the meantime.
    UpdateUi();
    SendEvent("EVENT_FANS");
}

void FrontOfficeScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    totalBudget = ToMoney(coachTeam->TeamMoney());
    usedBudget = GetString("money_total_used_formatter", ToMoney(coachTeam->currentPayroll()));
    // A club without money counts as fully used, which also avoids dividing by zero; a payroll of
    // 60 out of 80 gives 0.75.
    usedShare = coachTeam->TeamMoney() > 0 ? coachTeam->currentPayroll() / coachTeam->TeamMoney() : 1;
    freeAgentsBudget = ToMoney(coachTeam->moneyForFreeAgents());
    extensionsBudget = ToMoney(coachTeam->moneyForExtension());
    transferBudget = season->Rules().HasTransferMoney ? ToMoney(coachTeam->GetTransferMoney()) : QString();
    const QString& coach = coachTeam->CoachName;        // one without a name is called "coach"
    // The test ignores case, so "Coach 7" and "coach 7" both skip the formatter.
    coachName = coach.startsWith("coach", Qt::CaseInsensitive) ? StringExtensions::UcFirst(coach) : GetString("coaching_coach_formatter", coach);
    coachingStyle = GetStringArray("coaching_styles").value(coachTeam->CoachingStyle);
    hasPlays = ScreenManager->HasScreen("Clubhouse/StrategiesDashboard");
    fansCard = FansCard(*season, *coachTeam);
    emit Changed();
}

void FrontOfficeScreen::OnEditBudgetClick() {
    const double money = co_await budgetDialog.Show(*coachTeam);
    // Dismissing the sheet gives 0, so nothing is moved or saved.
    if (money <= 0) co_return;
    coachTeam->AddMoneyFromPayrollToTransferMoney(money);
    SaveSeason(false);
    UpdateUi();
}

void FrontOfficeScreen::OnEditTeamClick() {
    const bool isEdited = co_await teamSheet.Edit(coachTeam);
    if (!isEdited) co_return;
    // The club may have a new color, and the one the ScreenManager holds must follow it.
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
    const int style = co_await picker.Show(GetString("coaching_style"), GetStringArray("coaching_styles"), coachTeam->CoachingStyle,
                                           GetStringArray("coaching_styles_hints"));
    if (style < 0) co_return;
    coachTeam->CoachingStyle = style;
    UpdateUi();
    // The new style is shown before the save is awaited, and the event goes out after it.
    co_await SaveSeasonAsync(false);
    SendEvent("EVENT_COACHING_STRATEGY_CHANGE_VALIDATE");
}

// A match that stands keeps its own tactics and would bring them back.
void FrontOfficeScreen::OnOpenStrategyPickerClick() {
    if (HasGameInProgress()) {
        ToastWithTranslation("coaching_team_name_edit_error");
        co_return;
    }
    const bool isConfirmed = co_await strategyPicker.Show(coachTeam);
    if (!isConfirmed) co_return;
    SaveSeason(false);
    UpdateUi();
}

void FrontOfficeScreen::OnDisplayWatchListClick() {
    SendEvent("EVENT_WATCH_LIST");
    const auto& watched = DataContainer::Instance().GetWatchList();
    // Names and pages grow side by side, so the index chosen among the names also finds the page.
    std::vector<PlayerDetailsArgs> pages;
    QStringList names;
    // page comes by value: it carries the team or the flags of one list, and just the player's id
    // changes from row to row.
    const auto add = [&](const auto& players, const QString& club, PlayerDetailsArgs page) {
        for (auto& player : players) {
            if (!std::ranges::count(watched, player->Id)) continue;
            page.PlayerId = player->Id;
            pages.push_back(page);
            names << player->Name + " (" + club + ")";
        }
    };
    for (auto& team : season->GetListTeams()) add(team->GetListAllPlayers(), team->teamCompleteName(), {.TeamId = team->Id});
    add(season->GetFreeAgentsTeam()->GetListAllPlayers(), GetString("free_agent"), {.IsFreeAgents = true});
    if (const auto minorTeam = DataContainer::Instance().GetMinorTeam())
        add(minorTeam->GetListPlayers(), GetString("youth_player"), {.TeamId = coachTeam->Id, .IsMinorTeam = true});
    if (pages.empty()) {
        ToastWithTranslation("watch_list_empty");
        co_return;
    }
    const int index = co_await picker.Show(GetString("watch_list"), names, -1);
    if (index >= 0) NavigateToScreen("Lineup/PlayerDetails", pages[index]);
}

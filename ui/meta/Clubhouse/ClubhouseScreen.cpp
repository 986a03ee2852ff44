#include "ClubhouseScreen.h"
#include "DataContainer.h"
#include "INeverendingEngine.h"
#include "LeagueRules.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"

namespace {

// Students do without some offices.
bool IsProfessional(const Season& season) { return !season.IsCollegeMode(); }

// What each door leads to, and who finds it closed. The bonus is no screen of its own.
struct Entry {
    const char *label, *icon, *screen;
    bool isBlockedByTutorial, isLockedForMyPlayer;
    void (*open)(ClubhouseScreen&);
    bool (*isThere)(const Season&) = [](const Season&) { return true; };           // in this league
};

constexpr Entry ENTRIES[] = {
    {"clubhouse_front_office", "business_center", "Clubhouse/FrontOffice", false, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/FrontOffice"); }},
    {"clubhouse_university", "account_balance", "Clubhouse/University", false, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/University"); },
     [](const Season&) { return UniversityEngine::GetInstance().IsManagingUniversity(); }},
    {"clubhouse_roster", "groups", "Lineup/Lineup", false, false,
     [](auto& screen) { screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = screen.coachTeam->Id, .IsRosterMode = true}); }},
    {"clubhouse_minor_team", "child_care", "Clubhouse/MinorTeam", true, true, [](auto& screen) { screen.NavigateToScreen("Clubhouse/MinorTeam"); }, IsProfessional},
    {"clubhouse_trades", "swap_horiz", "Clubhouse/Trades", true, true, [](auto& screen) { screen.OnTradesClick(); }, IsProfessional},
    {"clubhouse_free_agents", "person_add", "Lineup/Lineup", true, true,
     [](auto& screen) { screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.IsFreeAgents = true}); }},
    {"clubhouse_search", "search", "Clubhouse/Search", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Search"); }},
    {"clubhouse_stadium", "stadium", "Stadium/StadiumMain", true, false, [](auto& screen) { screen.OnStadiumClick(); },
     [](const Season& season) { return season.Rules().DoClubsRunStadiums; }},
    {"clubhouse_draft", "how_to_reg", "Clubhouse/Draft", false, false, [](auto& screen) { screen.OpenDraftScreen(); },
     [](const Season& season) { return season.HasDraft(); }},
    {"clubhouse_scouting", "travel_explore", "Scouting/Scouting", false, true, [](auto& screen) { screen.OnInternationalScoutingClick(); },
     [](const Season& season) { return season.Rules().HasScoutsAbroad(); }},
    {"clubhouse_prodigy", "child_care", "Clubhouse/Prodigy", true, true, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Prodigy"); },
     [](const Season& season) { return IsProfessional(season) && ProdigyEngine::GetInstance().IsInvited(*DataContainer::Instance().GetPlayer(), *season.SeasonConfig); }},
    {"clubhouse_session", "map", "Session/SessionLevelSelection", true, true, [](auto& screen) { screen.NavigateToScreen("Session/SessionLevelSelection"); },
     [](const Season&) { return !DataContainer::Instance().SessionMapMetadatas->ListMetadatas.empty(); }},
    {"clubhouse_street", "sports_basketball", "Clubhouse/Blacktop", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Blacktop"); }},
    {"clubhouse_awards", "emoji_events", "Clubhouse/Awards", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Awards"); }},
    {"clubhouse_hall_of_fame", "star", "Clubhouse/Hof", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Hof"); }, IsProfessional},
    {"daily_bonus_title", "card_giftcard", nullptr, true, true, [](auto& screen) { screen.GetDailyBonus()->Show(); }},
    {"clubhouse_rivalry", "whatshot", "Clubhouse/Rivalry", false, true, [](auto& screen) { screen.OnRivalryClick(); },
     [](const Season& season) { return IsProfessional(season) && DataContainer::Instance().GetNeverendingEngine().HasStory(); }},
};

std::vector<const Entry*> ListOpenEntries(const Season& season) {
    std::vector<const Entry*> entries;
    for (auto& entry : ENTRIES)
        if ((!entry.screen || ScreenManager::HasScreen(entry.screen)) && entry.isThere(season)) entries.push_back(&entry);
    return entries;
}

}

void ClubhouseScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    std::vector<ClubhouseRow> rows;
    for (auto* entry : ListOpenEntries(*season)) rows.push_back({GetString(entry->label), entry->icon, entry->screen});
    cells.Set(std::move(rows));
    emit Changed();
}

void ClubhouseScreen::OnCellClick(int index) {
    const Entry& entry = *ListOpenEntries(*season)[index];
    if (entry.isBlockedByTutorial && IsTutorialInProgress()) ToastWithTranslation("tutorial_feature_blocked");
    else if (entry.isLockedForMyPlayer && IsInMyPlayerMode()) ToastWithTranslation("my_player_feature_locked");
    else entry.open(*this);
}

void ClubhouseScreen::OnTradesClick() {
    if (!season->AreTradesOpen()) ToastWithTranslation("trades_closed");
    else NavigateToScreen(DataContainer::Instance().getListTradeOffers().empty() ? "Clubhouse/Trades" : "Clubhouse/TradesList");
}

// A single player may leave the stadium to others.
void ClubhouseScreen::OnStadiumClick() {
    const auto player = IsInMyPlayerMode() ? MyPlayerEngine::GetInstance().GetPlayer() : nullptr;
    if (player && player->DoesNotWantToManageStadium) ToastWithTranslation("my_player_feature_locked");
    else NavigateToScreen("Stadium/StadiumMain");
}

void ClubhouseScreen::OnRivalryClick() {
    const auto player = DataContainer::Instance().GetPlayer();
    if (!season->HasRivalries() || player->IsMorvaneDisabled) ToastWithTranslation("rivalry_error_disabled");
    else if (DataContainer::Instance().GetNeverendingEngine().HasStartedMorvaneChapter(*player)) NavigateToScreen("Clubhouse/Rivalry");
    else if (coachTeam->hasAward(SportsTeam::AWARD_CORWIN_AWARD)) ToastWithTranslation("rivalry_locked_open_soon");
    else if (const auto rival = season->GetTeamById(coachTeam->RivalTeamId)) Toast(GetString("rivalry_locked_rival", rival->CoachName, coachTeam->RivalryWins, coachTeam->RivalryLosses));
    else ToastWithTranslation("rivalry_locked");
}

void ClubhouseScreen::OnInternationalScoutingClick() {
    if (season->IsInternationalScoutingOpen() || season->IsOffseason) NavigateToScreen("Scouting/Scouting");
    else Toast(GetString("international_time_period", season->Rules().ScoutingDay + 1));
}

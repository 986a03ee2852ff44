/*
 * Builds the clubhouse menu from one fixed table of doors. On each visit the table is filtered by
 * league and by the screens that exist, and what remains becomes the rows, each with a reason if
 * its door is shut. A click comes back as a row index, which is looked up in the same filtered
 * list to run that entry's open function. The rivalry door has a step of its own, since it may
 * lead to a message in place of a screen.
 */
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

// What each door leads to, and who finds it shut. The bonus is no screen of its own.
struct Entry {
    // ListOpenEntries tests the screen name, but open alone decides where a click goes: the trades
    // entry names Clubhouse/Trades and still opens Clubhouse/TradesList when offers are waiting. A
    // null screen skips the test.
    const char *label, *icon, *screen;
    // Both flags leave the door on show but shut, with a reason in its row.
    bool isBlockedByTutorial, isLockedForMyPlayer;
    void (*open)(ClubhouseScreen&);
    // A false answer drops the row altogether, unlike the flags above and whyShut, which only shut
    // it.
    bool (*isThere)(const Season&) = [](const Season&) { return true; };           // in this league
    // An empty text means open. It is asked last, when neither flag has already given a reason.
    QString (*whyShut)(const ClubhouseScreen&) = [](const ClubhouseScreen&) { return QString(); };
};

// The order here is the order of the rows. The two booleans after the screen name are
// isBlockedByTutorial and isLockedForMyPlayer, so in a new entry they mustn't be swapped.
constexpr Entry ENTRIES[] = {
    {"clubhouse_front_office", "business_center", "Clubhouse/FrontOffice", false, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/FrontOffice"); }},
    {"clubhouse_university", "account_balance", "Clubhouse/University", false, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/University"); },
     [](const Season&) { return UniversityEngine::GetInstance().IsManagingUniversity(); }},
    {"clubhouse_roster", "groups", "Lineup/Lineup", false, false,
     [](auto& screen) { screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = screen.coachTeam->Id, .IsRosterMode = true}); }},
    {"clubhouse_minor_team", "child_care", "Clubhouse/MinorTeam", true, true, [](auto& screen) { screen.NavigateToScreen("Clubhouse/MinorTeam"); }, IsProfessional},
    {"clubhouse_trades", "swap_horiz", "Clubhouse/Trades", true, true,
     [](auto& screen) { screen.NavigateToScreen(DataContainer::Instance().getListTradeOffers().empty() ? "Clubhouse/Trades" : "Clubhouse/TradesList"); }, IsProfessional,
     [](auto& screen) { return screen.season->AreTradesOpen() ? "" : screen.GetString("trades_closed"); }},
    {"clubhouse_free_agents", "person_add", "Lineup/Lineup", true, true,
     [](auto& screen) { screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.IsFreeAgents = true}); }},
    {"clubhouse_search", "search", "Clubhouse/Search", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Search"); }},
    {"clubhouse_stadium", "stadium", "Stadium/StadiumMain", true, false, [](auto& screen) { screen.NavigateToScreen("Stadium/StadiumMain"); },
     [](const Season& season) { return season.Rules().DoClubsRunStadiums; },
     [](auto& screen) { return MyPlayerEngine::GetInstance().LeavesStadiumToClub(*screen.season) ? screen.GetString("clubhouse_for_coach") : ""; }},
    {"clubhouse_draft", "how_to_reg", "Clubhouse/Draft", false, false, [](auto& screen) { screen.OpenDraftScreen(); },
     [](const Season& season) { return season.HasDraft(); }},
    {"clubhouse_scouting", "travel_explore", "Scouting/Scouting", false, true, [](auto& screen) { screen.NavigateToScreen("Scouting/Scouting"); },
     [](const Season& season) { return season.Rules().HasScoutsAbroad(); },
     [](auto& screen) {
         const Season& season = *screen.season;
         // The text gets the day plus one: a ScoutingDay of 4 is passed as 5. In the offseason the
         // door is open whatever the day.
         return season.IsInternationalScoutingOpen() || season.IsOffseason ? "" : screen.GetString("international_time_period", season.Rules().ScoutingDay + 1);
     }},
    {"clubhouse_prodigy", "child_care", "Clubhouse/Prodigy", true, true, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Prodigy"); },
     [](const Season& season) { return IsProfessional(season) && ProdigyEngine::GetInstance().IsInvited(*DataContainer::Instance().GetPlayer(), *season.SeasonConfig); }},
    {"clubhouse_session", "map", "Session/SessionLevelSelection", true, true, [](auto& screen) { screen.NavigateToScreen("Session/SessionLevelSelection"); },
     [](const Season&) { return !DataContainer::Instance().SessionMapMetadatas->ListMetadatas.empty(); }},
    {"clubhouse_street", "sports_basketball", "Clubhouse/Blacktop", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Blacktop"); }},
    {"clubhouse_awards", "emoji_events", "Clubhouse/Awards", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Awards"); }},
    {"clubhouse_hall_of_fame", "star", "Clubhouse/Hof", true, false, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Hof"); }, IsProfessional},
    {"daily_bonus_title", "card_giftcard", nullptr, true, true, [](auto& screen) { screen.GetDailyBonus()->Show(); }},
    {"clubhouse_rivalry", "whatshot", "Clubhouse/Rivalry", false, true, [](auto& screen) { screen.OnRivalryClick(); },
     [](const Season& season) { return IsProfessional(season) && DataContainer::Instance().GetNeverendingEngine().HasStory(); },
     [](auto& screen) { return !screen.season->HasRivalries() || DataContainer::Instance().GetPlayer()->IsMorvaneDisabled ? screen.GetString("rivalry_error_disabled") : ""; }},
    {"zoderurivu", "sports_baseball", "Clubhouse/Zoderurivu", false, true, [](auto& screen) { screen.NavigateToScreen("Clubhouse/Zoderurivu"); },
     [](const Season& season) { return season.HasRivalries() && DataContainer::Instance().GetNeverendingEngine().HasStartedZoderurivuChapter(*DataContainer::Instance().GetPlayer()); }},
};

// Keeps the order of the table and returns pointers into it. The table is constant and lives as
// long as the program, so nobody has to free them. OnNavigateTo and OnCellClick both go through
// here, which is what makes a row index and an entry match.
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
    for (auto* entry : ListOpenEntries(*season)) {
        // The first reason that applies wins: the tutorial, then the player mode, then the entry's
        // own. A free agents door during the tutorial therefore says so even in player mode, and
        // once both are over it is open, having no whyShut of its own.
        const QString reason = entry->isBlockedByTutorial && IsTutorialInProgress() ? GetString("clubhouse_after_tutorial")
                               : entry->isLockedForMyPlayer && IsInMyPlayerMode()   ? GetString("clubhouse_for_coach")
                                                                                    : entry->whyShut(*this);
        // The bonus has a null screen, which becomes an empty QString in its row.
        rows.push_back({GetString(entry->label), entry->icon, entry->screen, reason});
    }
    cells.Set(std::move(rows));
    emit Changed();
}

void ClubhouseScreen::OnCellClick(int index) {
    // A row with a reason does nothing when clicked. For the others the list is built anew, so it
    // must come out as it did when the rows were made; whatever adds or drops an entry while this
    // screen is up has to refresh the cells too.
    if (cells[index].whyShut.isEmpty()) ListOpenEntries(*season)[index]->open(*this);
}

// Until somebody worse has noticed him there is only a word about his rival.
void ClubhouseScreen::OnRivalryClick() {
    auto& container = DataContainer::Instance();
    // RivalryScreen makes the same check on arrival and finishes at once if the chapter hasn't
    // started, so the two conditions must stay alike.
    if (container.GetNeverendingEngine().HasStartedMorvaneChapter(*container.GetPlayer())) return NavigateToScreen("Clubhouse/Rivalry");
    const auto rival = season->GetTeamById(coachTeam->RivalTeamId);
    // The award is looked at first, so a coach who has it reads that text even if he has a rival.
    // Without the award a known rival is named with the wins and losses against him, and a null
    // rival leaves the general text.
    notice.Show(GetString("clubhouse_rivalry"), coachTeam->hasAward(SportsTeam::AWARD_CORWIN_AWARD) ? GetString("rivalry_locked_open_soon")
                                                : rival ? GetString("rivalry_locked_rival", rival->CoachName, coachTeam->RivalryWins, coachTeam->RivalryLosses)
                                                        : GetString("rivalry_locked"));
}

/*
 * Fills a club's trophy shelf with its record and one row per kind of award. OnNavigateTo first
 * settles whose shelf it is, then UpdateUi gathers the rows from the fixed table, the two cups and
 * the stadium's rankings. For the coach's own club, awards already won also unlock achievements.
 * The chosen team is kept, so coming back shows the same shelf with fresh numbers.
 */
#include "AwardsScreen.h"
#include "Awarder.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "TeamUiUtils.h"

namespace {

// Those who have won it for the club, also if they have left, or who play for it now.
int CountPlayers(const SportsTeam& team, LeagueDay::Event award, int everWon) {
    const Awarder& awarder = Sport::Current().GetAwarder();
    const auto players = team.GetListAllPlayers();
    // The larger number and not the sum, since a player who won it here and stayed would count
    // twice. With 2 in the club's counter and 3 present holders the result is 3; with 4 and 1 it
    // is 4.
    return std::max(everWon, int(std::ranges::count_if(players, [&](auto& player) { return awarder.CountTitles(*player, award) > 0; })));
}

// count is a plain function pointer, so the lambdas in the table can't capture anything and get
// all they need from the team.
struct Trophy {
    const char *name, *icon;
    int (*count)(const SportsTeam&);
};

// The rows appear in this order, and each is shown even when its count is 0.
constexpr Trophy SHELF[] = {
    {"awards_cup", "emoji_events", [](auto& team) { return team.GetAwardsCount(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION); }},
    {"awards_league", "leaderboard", [](auto& team) { return team.GetAwardsCount(SportsTeam::AWARD_CONFERENCE_CHAMPION); }},
    {"awards_halvard", "workspace_premium", [](auto& team) { return team.GetAwardsCount(SportsTeam::AWARD_HALVARD_AWARD); }},
    {"awards_corwin", "diamond", [](auto& team) { return team.GetAwardsCount(SportsTeam::AWARD_CORWIN_AWARD); }},
    {"awards_coach_year", "sports", [](auto& team) { return team.GetAwardsCount(SportsTeam::AWARD_COACH_YEAR); }},
    {"awards_mvp", "star", [](auto& team) { return CountPlayers(team, LeagueDay::MostValuable, team.MvpCount); }},
    {"awards_roty", "bolt", [](auto& team) { return CountPlayers(team, LeagueDay::RookieOfYear, team.RookieYearCount); }},
    {"awards_all_stars", "groups", [](auto& team) {
         const auto players = team.GetListAllPlayers();
         // Counts who is at that level at present, so the number can also go down.
         return int(std::ranges::count(players, SportsPlayer::PLAYER_LEVEL_ALL_STAR, &SportsPlayer::PlayerLevel));
     }},
};

// Indexed by the ranking's own value, so the order must follow that enum, and a new ranking needs
// an icon here.
constexpr const char* STADIUM_ICONS[] = {"stadium", "restaurant", "local_mall", "family_restroom", "luggage", "museum"};

}

void AwardsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // On the way back the team chosen before stays, and the challenge isn't reported a second
    // time.
    if (!fromBack) {
        const auto* wanted = std::any_cast<AwardsArgs>(&args);
        // Without AwardsArgs it is the coach's own club; an id the season doesn't know gives null.
        selectedTeam = wanted ? season->GetTeamById(wanted->TeamId) : coachTeam;
        // Has to leave here, as UpdateUi reads the team without asking whether there is one.
        if (!selectedTeam) return Finish();
        isCoachTeam = selectedTeam == coachTeam;
        ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_TROPHIES);
    }
    UpdateUi();
    // Comes after the shelf is filled and runs on the way back too, but not for other clubs.
    if (isCoachTeam) UnlockAchievements();
}

void AwardsScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*selectedTeam);
    coachName = selectedTeam->CoachName;
    wins = selectedTeam->OverallWins, ties = selectedTeam->OverallTies, losses = selectedTeam->OverallLosses;
    // Comes from the player's profile, whichever club is on show.
    seasonsCount = DataContainer::Instance().GetPlayer()->SeasonsCount;
    std::vector<TrophyRow> rows;
    for (auto& trophy : SHELF) rows.push_back({GetString(trophy.name), trophy.icon, trophy.count(*selectedTeam)});
    // Unlike the shelf above, these two cups get a row only when they have been won at least once.
    if (const int cups = selectedTeam->GetAwardsCount(SportsTeam::AWARD_WORLD_CUP)) rows.push_back({GetString("awards_world_cup"), "public", cups});
    if (const int cups = selectedTeam->GetAwardsCount(SportsTeam::AWARD_ALUMNI_CUP)) rows.push_back({GetString("awards_alumni_cup"), "school", cups});
    const auto* stadium = StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(selectedTeam->Id);
    // A club may have no stadium. Once its stadium has a single award, each ranking gets a row,
    // also those at 0.
    if (stadium && !stadium->ListAwards.empty()) {
        const QStringList names = GetStringArray("stadium_award_names");
        for (const auto ranking : StadiumEngine::GetInstance().GetRankings())
            rows.push_back({names.value(ranking), STADIUM_ICONS[ranking], stadium->GetAwardsCount(StadiumEngine::GetAward(ranking))});
    }
    trophies.Set(std::move(rows));
    emit Changed();
}

void AwardsScreen::UnlockAchievements() {
    constexpr std::pair<int, Achievement::Number> ACHIEVEMENTS[] = {{SportsTeam::AWARD_HALVARD_AWARD, Achievement::HALVARD}, {SportsTeam::AWARD_CORWIN_AWARD, Achievement::CORWIN},
                                                               {SportsTeam::AWARD_COACH_YEAR, Achievement::COACH_OF_THE_YEAR}};
    // Every award is checked on its own, so several can be unlocked in one visit.
    for (const auto& [award, achievement] : ACHIEVEMENTS)
        if (coachTeam->hasAward(award)) UnlockAchievement(achievement, true);
}

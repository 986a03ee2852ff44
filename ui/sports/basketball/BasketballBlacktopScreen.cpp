/*
 * Lists the street teams that the user's club can challenge and opens a game against the one
 * clicked. The list is built anew on each arrival, from the current season, and a team that can't
 * be played stays in it with the reason in place of its description.
 */
#include "BasketballBlacktopScreen.h"
#include "BasketballDataContainer.h"
#include "BasketballSeason.h"
#include "BlacktopGame.h"
#include "BlacktopTeams.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "TeamUiUtils.h"

void BasketballBlacktopScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    const auto league = BasketballDataContainer::Instance().GetSeason();
    // Without a season there is no club to compare with.
    if (!league) return Finish();
    const auto club = league->GetTeamById(coachTeam->Id);
    std::vector<BlacktopRow> rows;
    for (auto& team : BlacktopTeams::Get().ListTeams) {
        BlacktopRow row{team.Id, team.GetFullName(), team.Description, "", team.Image, ColorUtils::ParseColor(team.TeamColor)};
        // The bench is the user's own club, so it wears its crest and colour. The comma keeps both
        // assignments under the if.
        if (team.Type == BlacktopTeam::Bench) row.crest = TeamUiUtils::GetTeamLogo(*club), row.color = ColorUtils::ParseColor(club->Color);
        row.canPlay = BlacktopGame::CanBePlayed(*league, *club, team);
        if (!row.canPlay) row.description = GetString("street_too_few");
        rows.push_back(row);
    }
    opponents.Set(std::move(rows));
    picture = TeamUiUtils::GetStreet(club->City, club->Color);
    emit Changed();
}

void BasketballBlacktopScreen::OnTeamClick(int id) { NavigateToScreen("Game/BlacktopGame", BlacktopArgs{.TeamId = id}); }

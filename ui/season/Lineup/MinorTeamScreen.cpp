/*
 * Sums up the youth team's season and lists its players with their training. All of it is worked
 * out again in UpdateUi, and an edit of the team's name or crest leads back there through Refresh.
 */
#include "MinorTeamScreen.h"
#include "ChallengesEngine.h"
#include "NavigationArgs.h"
#include "MinorTeam.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "SportTables.h"
#include "Strings.h"

void MinorTeamScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMinorTeamScreen::OnNavigateTo(args, fromBack);
    // Coming back from another screen doesn't count as a visit.
    if (!fromBack) ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_MINOR_TEAM);
}

void MinorTeamScreen::UpdateUi() {
    record = QString("%1–%2").arg(minorTeam->Wins).arg(minorTeam->Losses);
    // Before the first game there is no percentage, and the rank is a dash.
    const bool hasPlayed = minorTeam->Wins + minorTeam->Losses > 0;
    percentage = hasPlayed ? SportTables::ToText(minorTeam->WinningPercentage(), SportTables::Average) : "";
    // The coach's team isn't among the AI teams, hence the one more: 7 of them make a division of
    // 8.
    rank = hasPlayed ? GetString("minor_team_rank", Strings::getOrdinalFor(minorTeam->GetDivisionRank()), int(minorTeam->ListAiTeams.size()) + 1) : "–";
    // The order matters: a team without players gets the hint whatever its record, and as many
    // wins as losses count as winning.
    advice = GetString(minorTeam->GetListPlayers().empty() ? "minor_team_hint"
                       : !hasPlayed ? "minor_team_advice_new"
                       : minorTeam->Losses > minorTeam->Wins ? "minor_team_advice_losing" : "minor_team_advice_winning");
    coach = minorTeam->GetCurrentCoach().Name;

    auto sorted = minorTeam->GetListPlayers();
    std::ranges::stable_sort(sorted, {}, [&](auto& player) { return Sport::Current().Tables().PositionOf(*player); });
    std::vector<LineupRow> rows;
    for (auto& player : sorted) {
        LineupRow& row = rows.emplace_back(*player, minorTeam->Color, false, false);
        // Overrides what the row found out for itself, so nobody here is marked as a starter.
        row.isPlaying = false;
        // Whoever can't be trained, or is past rookie, keeps -1 and so has no progress.
        if (!minorTeam->CanPlayerBeTrained(*player) || player->PlayerLevel != SportsPlayer::PLAYER_LEVEL_ROOKIE) continue;
        const auto progress = minorTeam->MapPlayerIdAndTraining.find(player->Id);
        // No entry yet means 0. Otherwise whole percents up to 100: 30 of a lesson's 40 give 75,
        // and 50 of 40 stay at 100.
        row.training = progress == minorTeam->MapPlayerIdAndTraining.end() ? 0 : std::min(100 * progress->second / minorTeam->GetTrainingOfLesson(*player), 100);
    }
    players.Set(std::move(rows));
}

void MinorTeamScreen::SelectPlayer(const QString& playerId) {
    // Goes by the coach's own team id; the flag says that the player is in its youth team.
    NavigateToScreen("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = coachTeam->Id, .PlayerId = playerId, .IsMinorTeam = true});
}

void MinorTeamScreen::OnEditClick() {
    const bool isEdited = co_await editSheet.Edit(minorTeam);
    if (isEdited) Refresh();
}

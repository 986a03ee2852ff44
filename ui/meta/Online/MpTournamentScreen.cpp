/*
 * Runs the weekly tournament on top of the shared contest flow. A visit first shows the tournament
 * saved last time, then Load brings the current profile, tournament and ranking and UpdateUi
 * redraws. The other methods answer the base's questions about rules, opponent, result and end.
 */
#include "MpTournamentScreen.h"
#include "ChallengesEngine.h"
#include "MpFranchises.h"
#include "MpMatch.h"
#include "NavigationArgs.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "Strings.h"
#include "TeamUiUtils.h"

namespace {

constexpr int TOURNAMENT_MAX_ENERGY = 2;

}

void MpTournamentScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpContestScreen::OnNavigateTo(args, fromBack);
    // The saved tournament gives the screen something to show while Load is waiting. Coming back
    // keeps the one in memory, though Load still runs.
    if (!fromBack) currentTournament = PondleService::Instance().GetTournamentInfo();
    UpdateUi();
    Load();
}

Background MpTournamentScreen::Load() {
    try {
        // The profile comes first, since it decides whether the user may stay here at all.
        co_await LoadUserInfo();
        // He was in the last one, and has to enter this one first.
        if (!currentMpProfile.isRegisteredForTournament) {
            ToastWithTranslation("mp_live_closed");
            Finish();
            co_return;
        }
        const QString sessionId = co_await GetSessionId();
        currentTournament = co_await PondleApi::GetTournamentInfo(sessionId);
        // Saved for the next visit, which starts from it.
        PondleService::Instance().SaveTournamentInfo(*currentTournament);
        co_await LoadRanking();
    } catch (const std::exception& error) {
        // After an error the code goes on to UpdateUi, which shows whatever had arrived by then.
        OnError(error, "tournament_load_error");
    }
    UpdateUi();
}

void MpTournamentScreen::UpdateUi() {
    // Without a tournament the list is empty, and the texts below fall back to the general ones.
    const auto modifiers = currentTournament ? currentTournament->GetModifiers() : std::vector<int>();
    title = currentTournament ? currentTournament->title : GetString("tournament_title");
    // Only the first modifier is described, even if there are more. The modifier is a position in
    // the string array, and one beyond its end gives an empty text.
    rule = modifiers.empty() ? GetString("mp_tournament_modifiers_none") : GetStringArray("mp_saga_modifiers_descriptions").value(modifiers.front());
    energyLabel = GetString("tournament_rank_formatter", currentMpProfile.tournamentEnergy, TOURNAMENT_MAX_ENERGY);

    const auto* franchise = MpFranchises::All().GetFranchiseById(currentMpProfile.franchiseId);
    // A franchise's id is also its index in franchisePoints. With 8 entries the ids 0 to 7 have a
    // place there; a higher one keeps the plain hint.
    const bool isRanked = franchise && currentTournament && franchise->Id < int(currentTournament->franchisePoints.size());
    franchiseName = franchise ? franchise->Name : GetString("mp_league_no_franchise");
    franchiseCrest = franchise ? TeamUiUtils::GetTeamLogo(franchise->Logo, franchise->Color) : "";
    franchiseHint = GetString("tournament_franchise_hint");
    if (isRanked) {
        const auto& ranking = currentTournament->franchisePoints[std::size_t(franchise->Id)];
        // A ranking of 0 counts as none yet, and the hint set above stays.
        if (ranking.ranking > 0) franchiseHint = GetString("mp_franchise_ranking_formatter", Strings::getOrdinalFor(ranking.ranking), ranking.points);
    }
    emit Changed();
}

// Gives up to two lines: the time left and, while energy is below its maximum, the time to the
// next reset. With 1 of 2 both can appear, with 2 of 2 just the first. An empty time drops its
// line.
QString MpTournamentScreen::GetEndLabel() const {
    const QString end = GetTimeLeft(GetEnd());
    const QString reset = currentTournament && currentMpProfile.tournamentEnergy < TOURNAMENT_MAX_ENERGY ? GetTimeLeft(currentTournament->NextResetTime) : "";
    QStringList labels;
    if (!end.isEmpty()) labels << GetString("tournament_end_label_formatter", end);
    if (!reset.isEmpty()) labels << GetString("tournament_next_reset_label_formatter", reset);
    return labels.join('\n');
}

// Who has none chooses one.
void MpTournamentScreen::OnFranchiseClick() {
    if (currentMpProfile.franchiseId < 0) NavigateToScreen("MP/MpJoinFranchise");
    else NavigateToScreen("MP/MpFranchise", MpFranchiseArgs{currentMpProfile.franchiseId});
}

SoccerGameConfig MpTournamentScreen::GetGameConfig() const {
    // With no tournament known, the match gets the rules for an empty list of modifiers.
    return MpMatch::Rules(currentTournament ? currentTournament->GetModifiers() : std::vector<int>());
}

MpTournamentScreen::Opponent MpTournamentScreen::FindOpponent(const QString& sessionId) const { return PondleApi::PlayTournamentGame(sessionId); }

MpTournamentScreen::Answer MpTournamentScreen::TellResult(const QString& sessionId, const QString& opponentTag, int homeScore, int visitorScore) const {
    return PondleApi::OnContestGamePlayed(sessionId, opponentTag, homeScore, visitorScore);
}

void MpTournamentScreen::OnGamePlayed(bool hasWon) {
    // Counts for a defeat as well; a win merely sends a second event.
    ChallengesEngine::GetInstance().AddProgressToChallengesOfType(ChallengeModel::PLAY_CONTEST_GAMES, 1, true);
    SendEvent("EVENT_TOURNAMENT_PLAY");
    if (hasWon) SendEvent("EVENT_TOURNAMENT_PLAY_WIN");
}

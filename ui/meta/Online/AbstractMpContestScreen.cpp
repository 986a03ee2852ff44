/*
 * Runs one match of an online competition from click to result, and reads the user's place in the
 * ranking. A click passes the checks for time and energy, finds an opponent, plays the match on
 * this device and reports the score; the result is shown once the server has accepted it. Derived
 * screens supply the rules, the opponent and the report.
 */
#include "AbstractMpContestScreen.h"
#include "Clock.h"
#include "NavigationArgs.h"
#include "PondleApi.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"
#include "Strings.h"

void AbstractMpContestScreen::OnLeaderboardClick() { NavigateToScreen("MP/MpPlayfabLeaderboard", MpLeaderboardArgs{GetLeaderboardId()}); }

void AbstractMpContestScreen::OnPlayGameClick() {
    // A second click during a request would play a second match.
    if (IsLoading()) co_return;
    if (GetEnd() <= Clock::NowMs()) {
        ToastWithTranslation("mp_live_closed");
        Finish();
        co_return;
    }
    StartLoading(GetString("mp_play_loading", coachTeam->Name));
    try {
        // The energy known here may be old, so the server is asked before the user is turned away.
        // The second check uses what it has answered.
        if (GetEnergy() <= 0) co_await LoadUserInfo();          // it may have come back meanwhile
        if (GetEnergy() <= 0) {
            HideLoading();
            ToastWithTranslation("mp_energy_error");
            co_return;
        }
        const QString sessionId = co_await GetSessionId();
        const auto opponent = co_await FindOpponent(sessionId);
        const auto result = PlayAgainst(opponent, GetGameConfig());
        const int home = result.Score->FinalHomeTeamScore, visitor = result.Score->FinalVisitorTeamScore;
        const auto answer = co_await TellResult(sessionId, opponent.gamerTag, home, visitor);
        HideLoading();
        // A refused result doesn't count: the score isn't shown, OnGamePlayed isn't called and the
        // screen closes.
        if (!answer.success) {
            ToastWithTranslation("mp_result_too_late");
            Finish();
            co_return;
        }
        // The user's club is the home team, so 2:1 is won, 1:2 lost and 1:1 drawn.
        resultLabel = GetString(home > visitor ? "mp_result_won" : home < visitor ? "mp_result_lost" : "mp_result_drawn", home, visitor, answer.Points);
        OnGamePlayed(home > visitor);
        ShowResult(result);
    } catch (const std::exception& error) {
        OnError(error, "mp_play_game_error");
    }
}

// Leaves place and points as they were when the user isn't in the ranking. It catches nothing, so
// a failed request reaches the caller, and it emits no Changed.
QCoro::Task<> AbstractMpContestScreen::LoadRanking() {
    const QString sessionId = co_await GetSessionId();
    const auto ranking = co_await PondleApi::GetLeaderboardData(sessionId, GetLeaderboardId());
    const auto own = std::ranges::find(ranking, currentMpProfile.gamerTag, &PondleUser::gamerTag);
    if (own == ranking.end()) co_return;
    rankLabel = Strings::getOrdinalFor(own->Rank);
    points = own->Score;
}

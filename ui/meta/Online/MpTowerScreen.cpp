/*
 * Leads the user up a tower of clubs, one match at a time. PondleApi answers a match with its
 * finished score, so OnPlayClick just stages the journey, tells the result and reloads the tower.
 * When the profile says a choice is due, the bonus dialog comes before the next match, and
 * OnDecisionClick pays for the pick. UpdateUi derives the shown fields from the tower and the
 * profile.
 */
#include "MpTowerScreen.h"
#include "ColorUtils.h"
#include "Delay.h"
#include "NavigationArgs.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "SoccerTeam.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "TimeUtils.h"

namespace {

// Decisions are numbered 0 to 2, and PriceKey turns 1 into "mp_tower_bonus_price_1".
constexpr int DECISIONS = 3, TRAVEL_TIME = 2500;

QString PriceKey(int decision) { return QString("mp_tower_bonus_price_%1").arg(decision); }

}

void MpTowerScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    // The stored tower fills the screen until Load has a newer one.
    tower = PondleService::Instance().GetTowerInfo();
    UpdateUi();
    Load();
}

Background MpTowerScreen::Load() {
    try {
        co_await LoadTowerInfo();
    } catch (const std::exception& error) {
        OnError(error, "tournament_load_error");
    }
}

// Lets its exceptions through: Load and OnPlayClick each report them with a message of their own.
QCoro::Task<> MpTowerScreen::LoadTowerInfo() {
    co_await LoadUserInfo();
    const QString sessionId = co_await GetSessionId();
    tower = co_await PondleApi::GetTowerData(sessionId);
    PondleService::Instance().SaveTower(*tower);
    UpdateUi();
}

void MpTowerScreen::UpdateUi() {
    const MpTowerLevel level = tower ? tower->CurrentLevel : MpTowerLevel();
    // The profile counts from 0 and the label from 1: towerLevel 0 is shown as the first floor.
    const int floor = currentMpProfile.towerLevel + 1;
    // A level without a team name marks the end of the tower. An unknown tower doesn't count as
    // the top, although its default level may have no name either.
    isAtTheTop = tower && level.TeamName.isEmpty();
    // At the top there is no next club, so opponent and background keep their last values.
    if (!isAtTheTop) {
        opponent = {.name = level.GetTeamName(), .crest = TeamUiUtils::GetTeamLogo(level.TeamLogo, level.TeamColor), .color = ColorUtils::ParseColor(level.TeamColor)};
        background = TeamUiUtils::GetTeamBackground(level.TeamCity, level.TeamColor);
    }
    levelLabel = GetString("tower_level", Strings::getOrdinalFor(floor));
    energyLabel = QString::number(currentMpProfile.towerEnergy);
    money = currentMpProfile.towerMoney;
    // The order matters: a choice that is due hides the hint about missing energy, as it also
    // comes first in OnPlayClick.
    help = GetString(currentMpProfile.hasTowerChoiceToMake    ? "tower_help_choice"
                     : currentMpProfile.towerEnergy == 0      ? "tower_help_rest"
                     : QString::number(floor).contains('9') ? "tower_help_next_step"
                                                              : "tower_help");
    // Cleared first, because UpdateUi runs several times per visit and would otherwise append
    // three more prices each time.
    prices.clear();
    for (int decision = 0; decision < DECISIONS; ++decision) prices << PlayfabService::Instance().GetTitleDataValue(PriceKey(decision));
    emit Changed();
}

QString MpTowerScreen::GetEndLabel() const {
    const QString end = tower ? GetTimeLeft(tower->EndTowerModeTs) : "";
    return end.isEmpty() ? end : GetString("tower_end_label_formatter", end);
}

// A time of 0 stands for no club sent, and gives the hint instead of a date.
QString MpTowerScreen::GetClubSentLabel() const {
    const qint64 sent = PondleService::Instance().GetTimeOfClub();
    return sent == 0 ? GetString("mp_save_lineup_hint") : GetString("tower_club_sent", TimeUtils::TimestampToDateTime(double(sent)).toString("d MMMM, HH:mm"));
}

void MpTowerScreen::OnPlayClick() {
    // The awaits below let further clicks in; this keeps a second one from starting another match.
    if (IsLoading()) co_return;
    if (currentMpProfile.hasTowerChoiceToMake) {
        bonusDialog.Show();
        co_return;
    }
    StartLoading(GetString("mp_play_loading", coachTeam->Name));
    try {
        if (currentMpProfile.towerEnergy <= 0) co_await LoadUserInfo();         // it may have come back meanwhile
        if (currentMpProfile.towerEnergy <= 0) {
            // Loading must end before the notice, since this way out reaches neither of the other
            // places that end it.
            HideLoading();
            OnMoneyClick();
            co_return;
        }
        const QString sessionId = co_await GetSessionId();
        const auto result = co_await PondleApi::PlayTowerGame(sessionId);
        // The match is already decided here. The crest is still that of the club just played,
        // because LoadTowerInfo replaces the opponent later.
        travelDialog.Show(GetString("tower_title"), result, opponent.crest);
        co_await Delay(TRAVEL_TIME);
        travelDialog.Hide();
        const QString goals = QString("%1–%2").arg(result.homeTeamScore).arg(result.visitorTeamScore);
        if (result.IsPlayerWin()) Toast(GetString("mp_game_win", result.GetLoserCity(), goals));
        else Toast(GetString("mp_game_loss", result.GetWinnerCity(), goals));
        SendEvent("EVENT_TOWER_GAME");
        if (result.IsPlayerWin()) SendEvent("EVENT_TOWER_GAME_WIN");
        // Comes after the result has been told, so the next floor doesn't give it away during the
        // journey.
        co_await LoadTowerInfo();
        HideLoading();
    } catch (const std::exception& error) {
        OnError(error, "mp_play_game_error");
    }
}

void MpTowerScreen::OnDecisionClick(int index) {
    if (IsLoading()) co_return;
    bonusDialog.Hide();
    // Spares a request when the known money is too little. The answer below has the last word, and
    // its refusal gives the same message.
    if (currentMpProfile.towerMoney < PlayfabService::Instance().GetTitleDataValueAsInt(PriceKey(index), 0)) {
        ToastWithTranslation("tower_trip_decisions_error_price");
        co_return;
    }
    StartLoading(GetString("tower_trip_decisions_loading"));
    try {
        const QString sessionId = co_await GetSessionId();
        const auto answer = co_await PondleApi::PickTowerBonus(sessionId, index);
        if (answer.Error) {
            HideLoading();
            ToastWithTranslation("tower_trip_decisions_error_price");
            co_return;
        }
        SendEvent("EVENT_TOWER_TRIP_DECISION");
        // Reloads the profile alone, for the money, the energy and the choice that is no longer
        // due. UpdateUi has to follow it, or the old figures would stay on screen.
        co_await LoadUserInfo();
        HideLoading();
        UpdateUi();
        ShowBonus(answer);
    } catch (const std::exception& error) {
        OnError(error, "mp_play_game_error");
    }
}

void MpTowerScreen::ShowBonus(const MpTowerBonusResponse& bonus) {
    const QString title = GetString("tower_trip_bonus");
    // One message at most: energy goes before the multiplier, so a bonus of 2 energy with a
    // multiplier of 3 tells just of the energy.
    if (bonus.EnergyBonus > 0) notice.Show(title, GetString("tower_trip_bonus_energy", bonus.EnergyBonus));
    else if (bonus.Multiplier > 0) notice.Show(title, GetString("tower_trip_bonus_multiplier", bonus.Multiplier));
    else ToastWithTranslation("tower_trip_bonus_none");
}

// Also called by OnPlayClick when there is no energy left, so the event counts those cases too.
void MpTowerScreen::OnMoneyClick() {
    notice.Show(GetString("tower_money"), GetString("tower_money_hint"));
    SendEvent("EVENT_TOWER_MONEY_CLICK");
}

void MpTowerScreen::OnLeaderboardClick() { NavigateToScreen("MP/MpPlayfabLeaderboard", MpLeaderboardArgs{"towerPoints"}); }

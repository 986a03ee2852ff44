/*
 * Leads the user from a first talk through an offer to the record of the games. OnNavigateTo
 * closes the screen unless the sport has the right engine and the chapter has begun. UpdateUi then
 * picks the page by whether the player has accepted, and ShowRecord works out the standing.
 * Accepting, refusing and retrying each change the player and save him before the screen moves on.
 */
#include "ZoderurivuScreen.h"
#include "BaseballNeverendingEngine.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "PlayerProfile.h"

void ZoderurivuScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // The cast gives null for any other kind of engine, and the next line tests that before using
    // it.
    neverendingEngine = dynamic_cast<const BaseballNeverendingEngine*>(&DataContainer::Instance().GetNeverendingEngine());
    if (!neverendingEngine || !neverendingEngine->HasStartedZoderurivuChapter(*DataContainer::Instance().GetPlayer())) return Finish();
    // Set before UpdateUi, because ShowRecord compares the games played with it.
    games = BaseballNeverendingEngine::CHALLENGES;
    UpdateUi();
}

void ZoderurivuScreen::UpdateUi() {
    if (DataContainer::Instance().GetPlayer()->HasAcceptedToPlayZoderurivu) ShowRecord();
    else {
        page = FirstDialog;
        firstDialog = neverendingEngine->GetZoderurivuFirstDialog(*coachTeam);
    }
    emit Changed();
}

// What he says changes with every few games.
void ZoderurivuScreen::ShowRecord() {
    constexpr int WARM = 4, LATE = 7;
    const auto& player = *DataContainer::Instance().GetPlayer();
    const int played = player.GetZoderurivuGamesPlayed();
    page = Record;
    wins = player.ZoderurivuWins, losses = player.ZoderurivuLoses;
    record = GetString("dash_formatter", wins, losses);
    canRetry = neverendingEngine->HasLostZoderurivuChapter(player);
    // Needs canRetry from the line above: all games played is a win only if the chapter isn't
    // lost.
    isWon = played >= games && !canRetry;
    // Messages 0 to 4 follow the games played, and from the fourth game on, a record that is not
    // positive moves one further. After 5 games, 3 wins to 2 give 1 and 2 to 3 give 2; after 7
    // games, 3 to 4 give 4.
    const int message = isWon ? 5 : canRetry ? 6 : played < WARM ? 0 : (played < LATE ? 1 : 3) + (wins <= losses);
    ambience = GetStringArray("zoderurivu_record_messages").value(message);
    if (isWon) UnlockAchievement(Achievement::LAMPS, true);
}

void ZoderurivuScreen::OnContinueFirstDialogClick() {
    // Not saved: whoever leaves before accepting starts again with the first dialog.
    page = Offer;
    emit Changed();
}

void ZoderurivuScreen::OnAcceptToPlayZoderurivu() {
    DataContainer::Instance().GetPlayer()->AcceptsToPlayZoderurivuChapter();
    DataContainer::Instance().SavePlayer();
    FxManager::Instance().PlaySound(FxManager::ZODERURIVU_CLICK);
    UpdateUi();
}

void ZoderurivuScreen::OnRefuseToPlayZoderurivu() {
    DataContainer::Instance().GetPlayer()->DisableZoderurivu();
    DataContainer::Instance().SavePlayer();
    ToastWithTranslation("zoderurivu_refuse_success");
    Finish();
}

void ZoderurivuScreen::OnRetryZoderurivuClick() {
    neverendingEngine->RetryZoderurivuChapter(*DataContainer::Instance().GetPlayer());
    DataContainer::Instance().SavePlayer();
    FxManager::Instance().PlaySound(FxManager::ZODERURIVU_CLICK);
    UpdateUi();
}

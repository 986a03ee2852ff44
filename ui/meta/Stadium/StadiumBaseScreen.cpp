/*
 * Finds the club's ground for the screens built on this one and does their buying chores.
 * OnNavigateTo sets the stadium and then calls UpdateUi, so a derived screen can count on it
 * there. Without a stadium the screen closes itself and UpdateUi isn't called.
 */
#include "StadiumBaseScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IAnalyticsSender.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Strings.h"

void StadiumBaseScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    stadium = Engine().StadiumContainer.GetStadiumByTeamId(coachTeam->Id);
    if (stadium) UpdateUi();
    else Finish();
}

QCoro::Task<bool> StadiumBaseScreen::BuildExtension() {
    const int price = stadium->GetExtensionPrice();
    const QString question = GetString("stadium_upgrade_question", ToMoney(price)), consequence = GetString("stadium_upgrade_consequence");
    const QString verb = GetString("stadium_upgrade_build");
    const bool isWanted = co_await confirmPopup.Show(question, verb, consequence);
    // Tested after the answer, because the money may have changed while the question was open.
    if (!isWanted || !stadium->CanPayExtension()) co_return false;
    stadium->BuildExtension(Engine().StadiumData);
    SavePurchase(price, "EVENT_STADIUM_BUILD_EXTENSION");
    FxManager::Instance().PlaySound(FxManager::TRAINING);
    UnlockAchievement(Achievement::EXTENSION, true);
    co_return true;
}

// Takes nothing from the money itself. The caller changes the stadium first, so that the save
// holds the purchase.
void StadiumBaseScreen::SavePurchase(double price, const QString& event) {
    SaveListStadiums();
    DataContainer::Instance().AnalyticsSender->OnStadiumMoneySpent(float(price));
    SendEvent(event);
}

QString StadiumBaseScreen::ToMoney(double thousands) { return Strings::FormatKNumber(thousands); }

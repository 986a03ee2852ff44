/*
 * Sums up the ground on one page and leads on to the screens for its parts. UpdateUi reads the
 * stadium, the season and the engines afresh, fills the texts and flags in three steps and emits
 * Changed once at the end. Each step sets its own fields back to empty or to a default, so nothing
 * stale survives when a feature or a game is absent. The click handlers check what stands in the
 * way before they navigate or buy, and refresh after a change made here.
 */
#include "StadiumMainScreen.h"
#include "ExpeditionEngine.h"
#include "GroundNews.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

// The base class goes first, and stadium is still tested afterwards because it may be null even
// then.
void StadiumMainScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    StadiumBaseScreen::OnNavigateTo(args, fromBack);
    if (stadium && stadium->GetAwardsCount(Stadium::AWARD_BEST_BALLPARK) > 0) UnlockAchievement(Achievement::BEST_GROUND, true);
}

void StadiumMainScreen::UpdateUi() {
    name = stadium->Name;
    // Size counts from zero, the shown level from one: size 0 is level 1. The picture and the
    // bonus below use the shown level.
    level = stadium->Size + 1;
    picture = TeamUiUtils::GetStadium(level, coachTeam->Color);
    seats = NumberExtensions::ToGrouped(stadium->GetMaxAttendance());
    // The percentage equals the level, so level 3 reads "+3%"; without the refresh rule there is
    // no bonus text.
    bonus = season->Rules().DoGroundsRefresh ? QString("+%1%").arg(level) : "";
    ShowLastGame();
    ShowWhatStands();
    ShowWhatWaits();

    canGrow = stadium->CanBuildExtension();
    canPayUpgrade = stadium->CanPayExtension();
    upgradeShare = stadium->Money / stadium->GetExtensionPrice();
    // Both texts take the same two values, the price and the seats after the extension, which adds
    // 10,000: a ground of 30,000 is promised 40,000.
    upgradeText = GetString(canPayUpgrade ? "stadium_upgrade_ready" : "stadium_upgrade_saving", ToMoney(stadium->GetExtensionPrice()),
                            NumberExtensions::ToGrouped(stadium->GetMaxAttendance() + 10'000));
    emit Changed();
}

// Starts from the texts for a ground without a game, so each way out leaves the three fields
// consistent.
void StadiumMainScreen::ShowLastGame() {
    lastGame.clear(), lastMoney.clear();
    lastCrowd = GetString("stadium_attendance_no_game");
    if (stadium->ListSeasonAttendances.empty()) return;
    lastCrowd = GetString("stadium_attendance_formatter", NumberExtensions::ToGrouped(stadium->ListSeasonAttendances.back()));
    // Attendance and earnings are two lists read at the same end, so they must grow together; only
    // the first is tested for being empty.
    lastMoney = ToMoney(stadium->ListSeasonEarnings.back());
    const std::shared_ptr<GameDay> day = season->GetGameDayById(stadium->LastGameGameDayId);
    // If the day is not found, the loop runs over an empty list: crowd and money stay, but the
    // score line is left blank.
    for (auto& game : day ? day->GetGames() : std::vector<std::shared_ptr<GameScore>>()) {
        const auto visitor = season->GetTeamById(game->visitorTeamId);
        // The score is written with the coach's team first as the home side, and only if the
        // visitor is found in this season.
        if (game->id == stadium->LastGameGamescoreId && visitor)
            lastGame = QString("%1 %2 – %3 %4").arg(coachTeam->City).arg(game->GetHomeTeamScore()).arg(game->GetVisitorTeamScore()).arg(visitor->City);
    }
}

void StadiumMainScreen::ShowWhatStands() {
    const auto owned = Engine().GetListStadiumShops(*stadium);
    // The last id in ListShops is taken as the one under construction. With an empty list 0 is
    // sought instead, and the check against end() covers a search without result.
    const auto newest = std::ranges::find(owned, stadium->ListShops.empty() ? 0 : stadium->ListShops.back(), &StadiumShop::Id);
    building = stadium->IsBuilding && newest != owned.end() ? GetString("stadium_building", (*newest)->Name) : "";

    const int count = Engine().CountShops(*stadium), room = stadium->GetMaxShopsCount();
    const bool isFull = count >= room, canHaveSpots = stadium->UnlockedShopsSpots < Stadium::MAX_EXTRA_SPOTS;
    shops = owned.empty() ? GetString("stadium_shops_no_shop") : GetString(isFull ? "stadium_shops_full" : "stadium_shops_subtitle", count, room);
    const int price = Engine().GetShopExtraSpotPrice(*stadium);
    // A further spot is offered only once all present ones are taken and the limit of extra spots
    // is not yet reached; otherwise the price stays empty.
    spotPrice = isFull && canHaveSpots ? ToMoney(price) : "";
    canPaySpot = stadium->Money > price;

    const int beauties = Engine().CountDecorations(*stadium);
    decorations = beauties == 0 ? GetString("stadium_decorations_none") : GetString("stadium_decorations_subtitle", beauties);
    menu = stadium->ListFoodItems.empty() ? GetString("stadium_menu_empty")
                                          : GetString("stadium_menu_subtitle", int(stadium->ListFoodItems.size()), StadiumFood::MAX_FOOD_ON_MENU);
    canAddEvent = !stadium->UpcomingEvent;
    // What is coming up goes before what was last held, and only a ground with neither gets the
    // third text.
    event = stadium->UpcomingEvent ? GetString("stadium_events_hint_coming_up", stadium->UpcomingEvent->EventAttractionName)
            : stadium->LastEvent   ? GetString("stadium_events_hint", stadium->LastEvent->EventAttractionName)
                                   : GetString("stadium_events_hint_no_last_event");
}

void StadiumMainScreen::ShowWhatWaits() {
    // Cleared first, because each of the three is filled only where the sport has the feature;
    // empty means it has not.
    kitchen.clear(), monuments.clear(), museum.clear();
    if (Engine().AreChefsAvailable()) {
        // News takes precedence. Only when there is none does the line fall back to the chef's
        // name or the empty kitchen.
        kitchen = GroundNews::OfKitchen(*season, *coachTeam);
        if (kitchen.isEmpty()) kitchen = stadium->Chef ? GetString("kitchen_cooks", stadium->Chef->GetCompleteName()) : GetString("kitchen_empty");
    }
    if (!Engine().StadiumData.ListSouvenirMetadatas.empty()) {
        const int count = int(Engine().StadiumContainer.GetListSouvenirs().size());
        monuments = GroundNews::OfMonuments(*stadium);
        if (monuments.isEmpty()) monuments = count > 0 ? GetString("souvenirs_count", count) : GetString("souvenirs_none");
    }
    auto& expeditions = ExpeditionEngine::GetInstance();
    // Leaves museum empty. Anything added below this line would be skipped too wherever
    // expeditions are off.
    if (!expeditions.AreExpeditionsEnabled()) return;
    const auto* current = expeditions.GetCurrentExpedition();
    museum = GroundNews::OfMuseum();
    if (museum.isEmpty())
        museum = !current ? GetString("museum_nobody_digs") : GetString(current->HasPlayedAllSteps() ? "museum_comes_home" : "museum_digs", current->City);
}

// Tells the coach the reason itself, so callers need only stop on true. A game in progress is
// named before construction work.
bool StadiumMainScreen::IsBusy() {
    if (HasGameInProgress()) Toast(GetString("stadium_error_game_progress", stadium->Name));
    else if (stadium->IsBuilding) ToastWithTranslation("stadium_shop_already_building");
    else return false;
    return true;
}

void StadiumMainScreen::OnRenameClick() {
    constexpr int SHORTEST = 2, LONGEST = 48;
    const QString title = GetString("stadium_rename_title"), hint = GetString("stadium_rename_hint");
    const auto typed = co_await nameSheet.Show(title, hint, "", stadium->Name, SHORTEST, LONGEST);
    // A null string means the sheet was dismissed, which is not the same as an empty one.
    if (typed.isNull()) co_return;
    // The exchange sets the new name and returns the old, so the stadiums are saved only if the
    // name really changed.
    if (std::exchange(stadium->Name, typed) != typed) SaveListStadiums();
    UnlockAchievement(Achievement::OWN_NAME, true);
    UpdateUi();
}

void StadiumMainScreen::OnUpgradeClick() {
    // The base class asks and builds; only a finished purchase calls for a refresh.
    const bool isBuilt = co_await BuildExtension();
    if (isBuilt) UpdateUi();
}

void StadiumMainScreen::OnAddShopClick() {
    if (IsBusy()) return;
    // With no room left, the message depends on whether extra spots can still be unlocked or the
    // limit is reached.
    if (Engine().CountShops(*stadium) < stadium->GetMaxShopsCount()) NavigateToScreen("Stadium/StadiumShops");
    else ToastWithTranslation(stadium->UnlockedShopsSpots < Stadium::MAX_EXTRA_SPOTS ? "stadium_max_shops_error" : "stadium_max_spots_error");
}

void StadiumMainScreen::OnAddDecorationClick() {
    if (!IsBusy()) NavigateToScreen("Stadium/StadiumShops", StadiumShopsArgs{.IsDecorationsMode = true});
}

void StadiumMainScreen::OnUnlockShopSpotClick() {
    // Asked before buying, so that the amount recorded is the one this spot cost and not the price
    // of the next.
    const int price = Engine().GetShopExtraSpotPrice(*stadium);
    if (!Engine().BuyExtraSpot(*stadium)) return;
    SavePurchase(price, "EVENT_STADIUM_SHOP_SPOT");
    UpdateUi();
}

void StadiumMainScreen::OnAddEventClick() {
    // Construction does not block an event, so IsBusy is not used here; only a game in progress
    // does.
    if (HasGameInProgress()) Toast(GetString("stadium_error_game_progress", stadium->Name));
    else if (canAddEvent) NavigateToScreen("Stadium/StadiumEvents");
    else ToastWithTranslation("stadium_event_already_booked");
}

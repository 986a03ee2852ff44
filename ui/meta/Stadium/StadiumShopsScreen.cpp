/*
 * Offers shops or decorations for sale and carries out the purchase. The navigation arguments
 * choose the mode, and the mode then decides the list, the texts, the events and the achievements.
 * UpdateUi builds the rows; OnShopClick gets only an id back from them and checks everything again
 * before it builds, saves, rewards and closes the screen.
 */
#include "StadiumShopsScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IPersonaEngine.h"
#include "LeagueRules.h"
#include "NavigationArgs.h"
#include "Season.h"

void StadiumShopsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    const auto* wanted = std::any_cast<StadiumShopsArgs>(&args);
    // Arguments of another type leave the mode as it was. It is set before the base takes over, so
    // that an UpdateUi run from there already sees it.
    if (wanted) isDecorationMode = wanted->IsDecorationsMode;
    StadiumBaseScreen::OnNavigateTo(args, fromBack);
    SendEvent(isDecorationMode ? "SCREEN_STADIUM_DECORATIONS" : "SCREEN_STADIUM_SHOPS");
}

// The dearest first.
void StadiumShopsScreen::UpdateUi() {
    title = GetString(isDecorationMode ? "stadium_new_decoration" : "stadium_new_shop");
    auto offered = Engine().GetShopsToBuild(*stadium, isDecorationMode);
    // Sorted by level and not by the computed price; shops of one level keep the engine's order.
    std::ranges::stable_sort(offered, std::greater(), &StadiumShop::Level);
    std::vector<StadiumRow> rows;
    for (auto* shop : offered) {
        QStringList foods;
        for (const int id : shop->ListUnlockedFoods)
            if (const auto* food = Engine().StadiumData.GetFoodById(id)) foods << food->Name;
        QString gain = GetString("stadium_shop_revenue", ToMoney(Engine().GetShopRevenue(*shop) * season->Rules().HomeMatchMoney));
        // Levels start at zero here, so a shop of level 0 gets one star and one of level 2 gets
        // three.
        if (!shop->IsDecoration()) gain.prepend(QString("★").repeated(shop->Level + 1) + " ");
        if (!foods.isEmpty()) gain += "\n" + GetString("stadium_shop_foods", foods.join(", "));
        const double price = Engine().GetShopPrice(*stadium, *shop);
        // What is too dear is still listed, and only canPay tells it apart. A price equal to the
        // money counts as payable, as it does in OnShopClick.
        rows.push_back({.id = shop->Id,
                        .icon = shop->IsDecoration() ? "local_florist" : shop->Type == StadiumShop::TYPE_FOOD ? "restaurant" : "local_mall",
                        .name = shop->Name,
                        .description = shop->Description,
                        .gain = gain,
                        .price = ToMoney(price),
                        .canPay = price <= stadium->Money});
    }
    shops.Set(std::move(rows));
    emit Changed();
}

void StadiumShopsScreen::OnShopClick(int id) {
    // Asked for again, since the rows may be older than the stadium's present state; an id no
    // longer on offer is passed over without a message.
    const auto offered = Engine().GetShopsToBuild(*stadium, isDecorationMode);
    const auto found = std::ranges::find(offered, id, &StadiumShop::Id);
    if (found == offered.end()) return;
    const StadiumShop& shop = **found;
    // Worked out once before building, so the amount compared with the money is also the one given
    // to BuildShop and SavePurchase.
    const double price = Engine().GetShopPrice(*stadium, shop);
    if (stadium->IsBuilding) return ToastWithTranslation("stadium_shop_already_building");
    // Only shops use up places; decorations skip this limit.
    if (!isDecorationMode && Engine().CountShops(*stadium) >= stadium->GetMaxShopsCount()) return ToastWithTranslation("stadium_max_shops_error");
    if (price > stadium->Money) return ToastWithTranslation("stadium_new_shop_error_money");

    stadium->BuildShop(shop, price);
    DataContainer::Instance().GetPersonaEngine().AddShopMessage(stadium->Name, shop.Name, isDecorationMode);
    SavePurchase(price, isDecorationMode ? "EVENT_STADIUM_DECORATION_CREATION" : "EVENT_STADIUM_SHOP_CREATION");
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::OPEN_SHOP);
    // Must follow BuildShop, because it counts what the stadium has by now.
    UnlockAchievements();
    FxManager::Instance().PlaySound(FxManager::PURCHASE);
    Toast(GetString("stadium_new_shop_success", shop.Name));
    Finish();
}

void StadiumShopsScreen::UnlockAchievements() {
    // Each entry holds for one mode only, and its count is the least that is needed.
    static constexpr struct { bool isDecoration; int count; Achievement::Number achievement; } ACHIEVEMENTS[] = {
        {false, 6, Achievement::HIGH_STREET}, {true, 4, Achievement::GARDEN}, {false, 26, Achievement::SHOPPING_TOWN}, {true, 8, Achievement::PARK}};
    const int count = isDecorationMode ? Engine().CountDecorations(*stadium) : Engine().CountShops(*stadium);
    // There is no stop at the first hit: 26 shops reach both the entry for 6 and the one for 26,
    // while 7 reach only the first.
    for (auto& [isDecoration, needed, achievement] : ACHIEVEMENTS)
        if (isDecoration == isDecorationMode && count >= needed) UnlockAchievement(achievement, true);
}

/*
 * Offers the items of the day and sells one of them. The offer is fetched when the player is found
 * and then kept, so that the rows and the purchase rest on the same list.
 */
#include "MyPlayerItemsStoreScreen.h"
#include "FxManager.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"

using NumberExtensions::ToGrouped;

void MyPlayerItemsStoreScreen::OnPlayerFound() {
    itemsOfToday = MyPlayerEngine::GetInstance().GetItemsOfToday(MyPlayerEngine::Rules().GetPosition(*selectedPlayer));
}

void MyPlayerItemsStoreScreen::UpdateUi() {
    std::vector<ItemRow> rows;
    for (auto& item : itemsOfToday) {
        rows.emplace_back(item, GetStringArray(WordsOf("my_player_skills")));
        // The size is 1 right after the first row went in, so only the first item gets the deal.
        // OnItemClick finds the same item by begin(); if the two rules differed, the price shown
        // would not be the price asked.
        rows.back().price = rows.back().isOwned ? QString() : GetString("my_player_items_price", ToGrouped(item.GetPrice(rows.size() == 1)));
    }
    items.Set(std::move(rows));
}

void MyPlayerItemsStoreScreen::OnItemClick(QString id) {
    const auto found = std::ranges::find(itemsOfToday, id, &MyPlayerItem::Id);
    if (found == itemsOfToday.end()) co_return;
    // A copy, so that nothing after the wait for the popup depends on the iterator.
    const MyPlayerItem item = *found;
    const bool hasDeal = found == itemsOfToday.begin();
    // With 300 points and a price of 450, left is -150: the toast names 150 and nothing is bought.
    // A left of exactly 0 is enough.
    const int price = item.GetPrice(hasDeal), left = franchisePlayer->FranchisePoints - price;
    if (left < 0) {
        Toast(GetString("my_player_items_buy_error_money", ToGrouped(-left)));
        co_return;
    }
    const bool isSure = co_await confirm.Show(GetString("my_player_items_question", item.Name, ToGrouped(price)), GetString("my_player_items_buy"),
                                              GetString("my_player_items_left", ToGrouped(left)));
    // BuyItem runs only after a yes, as the condition stops at the first true part. If it refuses,
    // the screen stays open.
    if (!isSure || !MyPlayerEngine::GetInstance().BuyItem(*season, item, hasDeal)) co_return;
    SendEvent("EVENT_MY_PLAYER_BUY_ITEM");
    FxManager::Instance().PlaySound(FxManager::TRAINING);
    Toast(GetString("my_player_items_buy_success", item.Name));
    Finish();
}

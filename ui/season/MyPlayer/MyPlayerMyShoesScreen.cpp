/*
 * Shows the items the player owns and how many there are for his position, and equips the one
 * clicked.
 */
#include "MyPlayerMyShoesScreen.h"
#include "MyPlayerEngine.h"

void MyPlayerMyShoesScreen::UpdateUi() {
    std::vector<ItemRow> rows;
    for (auto& item : MyPlayerEngine::GetInstance().GetListOwnedItems()) rows.emplace_back(item, GetStringArray(WordsOf("my_player_skills")));
    // Stable, so that the engine's order holds within both groups: A, B worn and C become B, A, C.
    std::ranges::stable_partition(rows, &ItemRow::isWorn);
    collected = GetString("my_player_items_collected", int(rows.size()), int(MyPlayerEngine::GetInstance().GetItemsFor(MyPlayerEngine::Rules().GetPosition(*selectedPlayer)).size()));
    items.Set(std::move(rows));
}

void MyPlayerMyShoesScreen::OnItemClick(const QString& id) {
    if (const auto* item = GetMetadata().GetItemById(id)) MyPlayerEngine::GetInstance().EquipItem(*season, *item);
    Refresh();
}

/*
 * Keeps the user's balances and item counts in a wallet that is loaded at the first need and then
 * stays in memory, and sells him items from a catalogue read once at construction. A purchase
 * looks the item up, checks price, balance and ownership, and only then changes the wallet and
 * saves it. AddCurrency touches the memory alone, so whoever calls it from outside has to follow
 * with SaveWallet.
 */
#include "EconomicsEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "JsonConverter.h"

#include <algorithm>

SAVED(Currency, Id, Name, Icon, Description)
SAVED(InventoryItemDefinition, Id, Name, Icon, Description, ListTags, IsStorable, IsStackable, CanBeSold, Prices)
SAVED(InventoryItemDefinitions, ListCurrencies, ListItems)
SAVED(Wallet, MapCurrencyIdAndMoney, MapItemIdAndCount)

namespace {

constexpr const char* PREFS_WALLET = "PREFS_WALLET";
constexpr bool OF_USER = false;

// A key that isn't there counts as zero, and looking for it doesn't enter it in the map.
template <class Value> Value ValueOf(const OrderedMap<QString, Value>& map, const QString& key) {
    const auto entry = map.find(key);
    return entry == map.end() ? Value{} : entry->second;
}

}

// No value means that this currency doesn't buy the item, which is not the same as a price of 0.
std::optional<qint64> InventoryItemDefinition::GetPriceByCurrency(const QString& currencyId) const {
    const auto price = Prices.find(currencyId);
    return price == Prices.end() ? std::nullopt : std::optional(price->second);
}

const InventoryItemDefinition* InventoryItemDefinitions::GetItemById(const QString& id) const {
    const auto item = std::ranges::find(ListItems, id, &InventoryItemDefinition::Id);
    return item == ListItems.end() ? nullptr : &*item;
}

EconomicsEngine& EconomicsEngine::GetInstance() {
    static EconomicsEngine engine;
    return engine;
}

EconomicsEngine::EconomicsEngine() : Items(JsonConverter::FromResFile<InventoryItemDefinitions>("Data/config/SagaItems")) {}

Wallet& EconomicsEngine::GetWallet() {
    if (!currentWallet) currentWallet = DataContainer::Instance().DataSaver->Load<Wallet>(PREFS_WALLET, OF_USER);
    return *currentWallet;
}

void EconomicsEngine::SaveWallet() { DataContainer::Instance().DataSaver->Save(PREFS_WALLET, GetWallet(), OF_USER); }

qint64 EconomicsEngine::GetCurrencyAmount(const QString& id) { return ValueOf(GetWallet().MapCurrencyIdAndMoney, id); }
int EconomicsEngine::GetItemsCount(const QString& id) { return ValueOf(GetWallet().MapItemIdAndCount, id); }
void EconomicsEngine::AddCurrency(const QString& id, qint64 bonus) { GetWallet().MapCurrencyIdAndMoney[id] += bonus; }

std::vector<InventoryItemDefinition> EconomicsEngine::GetShopItemsForTag(const QString& tag) const {
    // A copy, so the erasing below leaves the catalogue whole.
    auto items = Items.ListItems;
    std::erase_if(items, [&](auto& item) { return !item.CanBeSold || !std::ranges::count(item.ListTags, tag); });
    return items;
}

bool EconomicsEngine::PurchaseItem(const QString& itemId, const QString& currencyId) {
    const auto* item = Items.GetItemById(itemId);
    const auto price = item ? item->GetPriceByCurrency(currencyId) : std::nullopt;
    // An unknown item has no price either, so the first test also keeps the null item from being
    // read further on. A balance equal to the price is enough.
    if (!price || GetCurrencyAmount(currencyId) < *price || (!item->IsStackable && GetItemsCount(itemId) > 0)) return false;
    AddCurrency(currencyId, -*price);
    // What isn't storable costs its price but leaves no count behind.
    if (item->IsStorable) ++GetWallet().MapItemIdAndCount[itemId];
    SaveWallet();
    return true;
}

bool EconomicsEngine::UseItem(const QString& id) {
    if (GetItemsCount(id) == 0) return false;
    --GetWallet().MapItemIdAndCount[id];
    SaveWallet();
    return true;
}

#pragma once
#include "OrderedMap.h"

#include <QString>

#include <optional>
#include <vector>

struct Currency {
    QString Id, Name, Icon, Description;
};

struct InventoryItemDefinition {
    QString Id, Name, Icon, Description;
    std::vector<QString> ListTags;                      // the sections of a store that have it
    bool IsStorable = true;                             // else it is used up when it is bought
    bool IsStackable = true;                            // one may own several
    bool CanBeSold = true;
    OrderedMap<QString, qint64> Prices;                 // by currency; one of them is paid

    std::optional<qint64> GetPriceByCurrency(const QString& currencyId) const;
};

struct InventoryItemDefinitions {
    std::vector<Currency> ListCurrencies;
    std::vector<InventoryItemDefinition> ListItems;

    const InventoryItemDefinition* GetItemById(const QString& id) const;
};

struct Wallet {
    OrderedMap<QString, qint64> MapCurrencyIdAndMoney;
    OrderedMap<QString, int> MapItemIdAndCount;
};

// The user's own money and what he has bought with it, whichever of his games is open.
class EconomicsEngine {
public:
    const InventoryItemDefinitions Items;

    static EconomicsEngine& GetInstance();
    EconomicsEngine();

    qint64 GetCurrencyAmount(const QString& id);
    int GetItemsCount(const QString& id);
    void AddCurrency(const QString& id, qint64 bonus);  // isn't saved by itself
    void SaveWallet();

    std::vector<InventoryItemDefinition> GetShopItemsForTag(const QString& tag) const;
    bool PurchaseItem(const QString& itemId, const QString& currencyId);
    bool UseItem(const QString& id);                    // false: he has none

private:
    Wallet& GetWallet();

    std::optional<Wallet> currentWallet;
};

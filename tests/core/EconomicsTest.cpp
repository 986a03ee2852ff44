/*
 * Follows a wallet of 90 tokens through a run of purchases, then through a second EconomicsEngine
 * made after a league has been founded. The steps depend on their order: each purchase draws on
 * what the ones before it left, and the later engine must find the scarf that the first one
 * bought.
 */
#include "EconomicsEngine.h"
#include "GameTest.h"

class EconomicsTest : public GameTest {};

TEST_F(EconomicsTest, AWalletIsTheUsersWhateverHePlays) {
    EconomicsEngine engine;
    engine.AddCurrency("tokens", 90);
    EXPECT_FALSE(engine.PurchaseItem("scarf", "pennants")) << "it has no such price";
    EXPECT_FALSE(engine.PurchaseItem("nothing", "tokens"));
    EXPECT_TRUE(engine.PurchaseItem("scarf", "tokens"));
    EXPECT_FALSE(engine.PurchaseItem("scarf", "tokens")) << "one is enough";
    EXPECT_TRUE(engine.PurchaseItem("song", "tokens"));
    EXPECT_TRUE(engine.PurchaseItem("song", "tokens"));
    EXPECT_EQ(engine.GetItemsCount("song"), 0) << "it has been sung";
    EXPECT_FALSE(engine.PurchaseItem("thermos", "tokens")) << "nothing is left";

    FoundLeague();
    EconomicsEngine later;
    EXPECT_EQ(later.GetCurrencyAmount("tokens"), 0);
    EXPECT_TRUE(later.UseItem("scarf"));
    EXPECT_FALSE(later.UseItem("scarf"));
    EXPECT_EQ(later.GetShopItemsForTag("club").size(), 3) << "the mug isn't for sale";
    // Each currency that a price names must be listed exactly once: a count of 0 means an unknown
    // id, 2 a doubled one.
    for (auto& item : later.Items.ListItems)
        for (auto& [currency, price] : item.Prices) EXPECT_EQ(std::ranges::count(later.Items.ListCurrencies, currency, &Currency::Id), 1) << qPrintable(item.Id);
}

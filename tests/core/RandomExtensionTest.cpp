/*
 * Checks the random helpers by statistics over many rolls, and the choice of a maximum by fixed
 * cases. The generator is shared and seeded, so the random tests get the same rolls on each run.
 */
#include "ListExtensions.h"

#include <gtest/gtest.h>

#include <map>
#include <set>

class RandomExtensionTest : public testing::Test {
protected:
    // The fixture is built anew for each test, so a test's rolls don't depend on which tests ran
    // before it.
    RandomExtensionTest() { RandomExtension::Seed(11); }

    static constexpr int ROLLS = 100'000;
};

TEST_F(RandomExtensionTest, BothEndsOfARangeComeUpAsOftenAsTheRest) {
    std::map<int, int> rolls;
    for (int i = 0; i < ROLLS; ++i) ++rolls[RandomExtension::NextInt(-2, 3)];
    EXPECT_EQ(rolls.size(), 6u);
    // Both bounds belong to the range, so -2 to 3 has six values. Each should come up about 16,666
    // times, give or take 1,000.
    for (auto [roll, count] : rolls) EXPECT_NEAR(count, ROLLS / 6, ROLLS / 100) << roll;
    EXPECT_EQ(RandomExtension::NextInt(5, 4), 5);
}

TEST_F(RandomExtensionTest, BellShapedRollsKeepToTheMiddle) {
    int middle = 0;
    for (int i = 0; i < ROLLS; ++i) {
        const int roll = RandomExtension::RollGaussianD100();
        ASSERT_TRUE(roll >= 0 && roll <= 100) << roll;
        middle += roll >= 34 && roll <= 66;
    }
    // A bell curve has about 68% of its values within one standard deviation of the middle: here
    // 68,000 rolls, give or take 1,000.
    EXPECT_NEAR(middle, ROLLS * 0.68, ROLLS / 100);
}

TEST_F(RandomExtensionTest, IdsDifferAndRepeatWithTheSeed) {
    std::set<QString> ids;
    for (int i = 0; i < 1000; ++i) ids.insert(RandomExtension::GenerateId());
    EXPECT_EQ(ids.size(), 1000u);
    // The fixture began with this same seed, so the next id must be the first one put into the
    // set.
    RandomExtension::Seed(11);
    EXPECT_TRUE(ids.contains(RandomExtension::GenerateId()));
}

TEST_F(RandomExtensionTest, ShufflingReachesEveryOrder) {
    std::set<std::vector<int>> orders;
    for (int i = 0; i < 200; ++i) {
        std::vector<int> list = {1, 2, 3};
        ListExtensions::Shuffle(list);
        orders.insert(list);
    }
    // Three items have 3! = 6 orders. With 200 fair shuffles the chance of missing one is
    // negligible.
    EXPECT_EQ(orders.size(), 6u);
}

TEST(ListExtensions, OnlyPositiveValuesWinAndTheFirstOfEqualOnes) {
    using Names = std::vector<std::pair<char, double>>;
    // Without a value above 0 the result is a default pair, whose char is 0. Of b and c, both with
    // 5, the earlier one wins. NaN compares false with everything, so it must not block the 1 that
    // follows it.
    const std::pair<Names, char> CASES[] = {
        {{}, 0}, {{{'a', 0}, {'b', -1}}, 0}, {{{'a', 3}, {'b', 5}, {'c', 5}}, 'b'}, {{{'a', std::nan("")}, {'b', 1}}, 'b'},
    };
    for (auto& [names, winner] : CASES)
        EXPECT_EQ(ListExtensions::MaxByOrDefault(names, [](auto& name) { return name.second; }).first, winner);
}

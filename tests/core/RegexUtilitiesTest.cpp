/*
 * Checks by example which e-mail addresses and picture addresses are accepted.
 */
#include "RegexUtilities.h"

#include <gtest/gtest.h>

TEST(RegexUtilitiesTest, KnowsAddressesOfPeopleAndPictures) {
    for (const char* good : {"coach@herons.example", "a.b+c@münchen.example"}) EXPECT_TRUE(RegexUtilities::IsValidEmail(good)) << good;
    for (const char* bad : {"", " ", "coach", "coach@herons", "co ach@herons.example", "@herons.example", "a@b@herons.example"})
        EXPECT_FALSE(RegexUtilities::IsValidEmail(bad)) << bad;

    for (const char* good : {"default/man_3", "https://a.example/x.png", "https://a.example/x.jpg"})
        EXPECT_TRUE(RegexUtilities::ValidateImageUrl(good)) << good;
    // Close neighbours of the good ones: http instead of https, jpeg instead of jpg, and a path
    // that starts with a slash, where default/man_3 has none.
    for (const char* bad : {"http://a.example/x.png", "https://a.example/x.jpeg", "/etc/x.png", ""})
        EXPECT_FALSE(RegexUtilities::ValidateImageUrl(bad)) << bad;
}

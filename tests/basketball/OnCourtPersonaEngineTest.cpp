/*
 * Checks how often a play on the court gets a remark, and how the sample texts are filled with
 * names. A play may set a text, which then stays until OnTextDisplayed takes it away, so each test
 * has to clear it before it can expect another.
 */
#include "BasketballPlayer.h"
#include "OnCourtPersonaEngine.h"

#include <gtest/gtest.h>

class OnCourtPersonaEngineTest : public testing::Test {
protected:
    OnCourtPersonaEngineTest() { attacker.Name = "Hollis", defender.Name = "Tarn"; }

    // How often of a hundred plays somebody has something to say.
    int Percent(const auto& play) {
        constexpr int PLAYS = 10'000;
        int told = 0;
        for (int i = 0; i < PLAYS; ++i) {
            play();
            told += engine.GetTextToDisplay().has_value();
            // Called after silent plays as well, so that each play starts without a text.
            engine.OnTextDisplayed();
        }
        return int(std::lround(100.0 * told / PLAYS));
    }

    BasketballPlayer attacker, defender;
    OnCourtPersonaEngine engine{{{{1, "OPLAYER over DPLAYER", PersonaCourtSample::DUNK},
                                  {2, "OPLAYER from afar, DPLAYER", PersonaCourtSample::THREE},
                                  {3, "OPLAYER loses it to DPLAYER", PersonaCourtSample::STEALS},
                                  {4, "DPLAYER says no", PersonaCourtSample::BLOCKS}}}, 1};
};

TEST_F(OnCourtPersonaEngineTest, RarePlaysAreTalkedAbout) {
    // Over 10,000 plays chance moves a share by about half a point at most, so a margin of 1 is
    // wide enough.
    EXPECT_NEAR(Percent([&] { engine.OnDunk(attacker, defender); }), 9, 1);
    EXPECT_NEAR(Percent([&] { engine.OnThreePointer(attacker); }), 14, 1);
    EXPECT_NEAR(Percent([&] { engine.OnSteal(attacker, defender); }), 74, 1);
    EXPECT_NEAR(Percent([&] { engine.OnBlock(attacker, defender); }), 89, 1);
}

TEST_F(OnCourtPersonaEngineTest, OneLineAtATimeNamesWhoItIsAbout) {
    while (!engine.GetTextToDisplay()) engine.OnSteal(attacker, defender);
    // As long as a text waits, further plays are ignored.
    for (int i = 0; i < 100; ++i) engine.OnBlock(attacker, defender);
    EXPECT_EQ(*engine.GetTextToDisplay(), "<b>Hollis</b> loses it to <b>Tarn</b>");
    EXPECT_EQ(engine.GetFeaturedPlayerId(), defender.Id);
    engine.OnTextDisplayed();
    while (!engine.GetTextToDisplay()) engine.OnThreePointer(attacker);
    // A three-pointer names no defender, and his placeholder becomes nothing.
    EXPECT_EQ(*engine.GetTextToDisplay(), "<b>Hollis</b> from afar, ");
    EXPECT_EQ(engine.GetFeaturedPlayerId(), attacker.Id);
}

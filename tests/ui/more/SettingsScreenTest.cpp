/*
 * Tests the settings screen: switches that outlast a restart, what hockey offers, going back to
 * the backup, and promo codes. The tests change something by tapping and then read it from the
 * settings or from the season. Season() is asked for each time, because restarting, restoring and
 * founding a league put another season in place.
 */
#include "DataContainer.h"
#include "FullDisk.h"
#include "GameSettings.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"

class SettingsScreenTest : public ScreenTest {
protected:
    void Enter() {
        screens->DisplayScene("MainMenuScene");
        Settle();
        Tap("ContinueButton"), Tap("Skip");
    }
    static SoccerSeason& Season() { return *SoccerDataContainer::Instance().GetSeason(); }
};

TEST_F(SettingsScreenTest, KeepsWhatIsSwitched) {
    FoundLeague();
    Enter();
    Tap("More"), Tap("SettingsButton");
    for (auto* toggle : {"SlowGameToggle", "ReminderToggle", "InjuriesToggle", "TradeLettersToggle"}) Tap(toggle);
    RestartProgram();
    // Two of the switches live in the program's settings and two in the season, so both must have
    // been saved.
    EXPECT_TRUE(QuindrelComponent::GetGameSettings().HasEnabledSlowGames);
    EXPECT_FALSE(QuindrelComponent::GetGameSettings().HasEnabledDailyBonusNotifications);
    EXPECT_TRUE(dynamic_cast<SoccerSeasonConfig&>(*Season().SeasonConfig).AreInjuriesEnabled);
    EXPECT_FALSE(Season().IsAcceptingTradeNotifications);
}

// A game that is stuck can be reported all the same.
TEST_F(SettingsScreenTest, HockeyStaysOffline) {
    FoundLeague(GameType::Hockey);
    Open("More/Settings");
    EXPECT_TRUE(Shows("SlowGameToggle"));
    EXPECT_FALSE(Shows("ServerAddress"));
    for (auto* door : {"BugReportButton", "RestoreCloudButton"}) EXPECT_TRUE(Shows(door)) << door;
}

TEST_F(SettingsScreenTest, GoesBackToWhenTheGameWasOpenedAsOftenAsOneLikes) {
    FoundLeague()->CurrentDay = 3;
    // This save on day 3 is the state to which both evenings must return.
    DataContainer::Instance().SaveSeason(true);
    Enter();
    // Each evening plays on to day 8, until home shows no open card, and goes back. The second
    // round shows that restoring doesn't use up the backup. A failure ends the inner loop, which
    // would otherwise wait for ever.
    for (int evening = 1; evening <= 2; ++evening) {
        while ((Season().CurrentDay < 8 || CurrentName() != "NextGameScreen" || Shows("Choice0")) && !HasFailure()) GoOn();
        Tap("More"), Tap("SettingsButton"), Tap("RestoreBackupButton");
        SavePicture("SettingsGoBack");
        Tap("Cancel");
        // Cancelling must leave the game where it was.
        EXPECT_EQ(Season().CurrentDay, 8);
        ExpectWarning("Restoring backup");
        Tap("RestoreBackupButton"), Tap("Go back");
        ASSERT_EQ(CurrentName(), "NextGameScreen");
        Tap("Skip");
        EXPECT_EQ(Season().CurrentDay, 3) << "evening " << evening;
    }
}

TEST_F(SettingsScreenTest, APromoCodeCountsOnceInAllGames) {
    // Returns by how much the first club's training points have grown: 100 for a code that counts,
    // 0 for one that doesn't.
    const auto redeem = [&](const QString& code) {
        const int before = Season().ListTeams[0]->TrainingPoints;
        Open("More/Settings");
        Tap("PromoCodesButton");
        Type("PromoCodeInput", code);
        Tap("PromoCodeButton");
        screens->GoBack(false, {});
        return Season().ListTeams[0]->TrainingPoints - before;
    };
    FoundLeague();
    EXPECT_EQ(redeem("kickoff"), 0) << "capitals count";
    for (const char* warning : {"Can't write", "Not saved"}) ExpectWarning(warning);
    {
        // Space is short until the closing brace. The small record of used codes would fit and the
        // season wouldn't, so the code must stay unused; it still pays 100 below.
        const FullDisk disk(10'000);
        EXPECT_EQ(redeem("KICKOFF"), 0) << "the code would find room, its points don't";
    }
    EXPECT_EQ(redeem("KICKOFF"), 100);
    EXPECT_EQ(redeem("KICKOFF"), 0);
    // A new league starts without the points, but the code remains used.
    FoundLeague();
    EXPECT_EQ(redeem("KICKOFF"), 0);
}

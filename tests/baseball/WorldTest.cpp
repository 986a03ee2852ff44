/*
 * Lets the league's players go out to places and checks whom a place admits, what it gives and
 * what is told of it. Both tests replace the engine's worldMetadatas with a single place, call
 * SimulateWorld and read the effect: the first from the players' morale through Visit, the second
 * from the messages in the feed. Probabilities are set to 0 or 100 to take chance out of the
 * outcome.
 */
#include "BaseballTest.h"
#include "IPersonaEngine.h"
#include "WillEngine.h"
#include "WorldEngine.h"

#include <QRegularExpression>

class WorldTest : public BaseballTest {
protected:
    WorldEngine& engine = WorldEngine::GetInstance();
    std::shared_ptr<BaseballSeason> season = FoundBaseballLeague();

    int SumMorale() const {
        int sum = 0;
        for (auto& player : season->GetAllListPlayers()) sum += player->Morale;
        return sum;
    }
    // By how much everybody's spirits have risen after a hundred days at a place where nothing else happens.
    int Visit(const WorldPlace& place) {
        // A fixed start makes visits comparable, for several follow one another in a test: two
        // players at 11 and the rest at 10 give a result of 2.
        for (auto& player : season->GetAllListPlayers()) player->Morale = 10;
        engine.worldMetadatas = {1, {place}};
        for (int day = 0; day < 100; ++day) engine.SimulateWorld(*season);
        return SumMorale() - 10 * int(season->GetAllListPlayers().size());
    }
};

TEST_F(WorldTest, APlaceLetsInWhomItLikes) {
    const WorldPlaceAction soup{"eating soup", {}, 100, {{.RewardValueType = RandomEventReward::MORALE, .RewardValue = 1}}};
    season->IsPreseason = true;
    EXPECT_EQ(Visit({"", "", 0, {}, {soup}}), 0) << "spring is for training";
    season->IsPreseason = false;
    // Soup gives 1 point of morale, so 90 asks for ninety meals in a hundred days.
    constexpr int MOSTLY = 90;
    EXPECT_GE(Visit({"", "", 0, {}, {soup}}), MOSTLY);
    EXPECT_EQ(Visit({"", "", 100, {}, {soup}}), 0);
    EXPECT_EQ(Visit({"", "", 0, {}, {}}), 0);
    EXPECT_EQ(Visit({"", "", 0, {"dog"}, {soup}}), 0);
    WorldPlaceAction withDog = soup;
    withDog.ListConditionTraits = {"dog"};
    EXPECT_EQ(Visit({"", "", 0, {}, {withDog}}), 0);
    // The whole league gets the trait, since the engine picks who goes out. This comes last
    // because the trait stays and would spoil the refusals above.
    for (auto& team : season->ListTeams)
        for (auto& player : team->GetListAllPlayers())
            WillEngine::GetInstance().AddTraitToPlayer(*player, *team, *WillEngine::GetInstance().GetTraitMetadataById("dog"));
    EXPECT_GE(Visit({"", "", 0, {"dog"}, {withDog}}), MOSTLY);
}

// Each of the real places gives what it promises, and what is told of it has no token left.
TEST_F(WorldTest, WhatIsToldIsWhole) {
    // A copy, since the metadata is replaced by one place at a time below.
    const auto places = engine.worldMetadatas.ListPlaces;
    ASSERT_EQ(places.size(), 8);
    for (auto& team : season->ListTeams)
        for (auto& player : team->GetListAllPlayers()) player->Name = "Herman O'Team", player->Gender = SportsPlayer::GENDER_FEMALE;
    auto& feed = DataContainer::Instance().GetPersonaEngine();
    for (auto place : places) {
        EXPECT_EQ(place.ListActions.size(), 3);
        place.ProbabilityToDoNothing = 0;
        for (auto& action : place.ListActions) {
            for (auto& reward : action.ListRewards) {
                EXPECT_TRUE(reward.RewardValueType != RandomEventReward::TRAIT || WillEngine::GetInstance().GetTraitMetadataById(reward.RewardStringValue));
                for (const auto ofUser : {RandomEventReward::ZODERURIVU_CHALLENGE, RandomEventReward::MY_PLAYER_TP, RandomEventReward::MY_PLAYER_FRIEND,
                                          RandomEventReward::POSTMAN_MESSAGE})
                    EXPECT_NE(reward.RewardValueType, ofUser) << "most who go out are strangers to the user";
            }
            action.ProbabilityThatItWorks = 100;
            action.ListConditionTraits.clear();
        }
        engine.worldMetadatas = {30, {place}};
        engine.SimulateWorld(*season);
    }
    int told = 0;
    for (auto& message : feed.GetListMessages()) {
        // The search stops before the apostrophe, so it finds the name however that sign is
        // written.
        told += message.Content.contains("Herman O");
        static const QRegularExpression TOKEN("[A-Z]{3,}");
        // Tags are cut from a copy first, as capitals inside them are no tokens. Then three
        // capitals in a row count as a leftover: HER would fail, the O'T in the name does not.
        EXPECT_FALSE(QString(message.Content).remove(QRegularExpression("<[^>]*>")).contains(TOKEN)) << qPrintable(message.Content);
    }
    EXPECT_GT(told, 8);
}

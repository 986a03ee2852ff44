/*
 * Writes each listed record type in binary and in JSON, reads both back and compares the results
 * with the original. It is one typed test, run once for each type in the list, so a record is
 * covered by being added there.
 */
#include "AchievementsEngine.h"
#include "ChallengesEngine.h"
#include "EpicEngine.h"
#include "ExpeditionEngine.h"
#include "INeverendingEngine.h"
#include "BaseTavrelEngine.h"
#include "MinorTeam.h"
#include "MpProgression.h"
#include "MyPlayerEngine.h"
#include "PlayerGoalsEngine.h"
#include "PostmanMessage.h"
#include "ProdigyEngine.h"
#include "RandomEvent.h"
#include "Saved.h"
#include "Scenario.h"
#include "ScoutingEngine.h"
#include "SessionMap.h"
#include "SoccerInGameMessages.h"
#include "SoccerMinorTeam.h"
#include "StadiumEngine.h"
#include "UniversityEngine.h"
#include "VoskEngine.h"
#include "WillEngine.h"
#include "WorldEngine.h"

#include <gtest/gtest.h>

// Holds nothing, but a typed suite needs a fixture template that takes the type under test.
template <class Record> class RecordsTest : public testing::Test {};

using Records = testing::Types<
    Npc, GenericNpc, RetiredEmployee, PostmanMessage, PersonaMessage, PersonaCommentator, TavrelArticle, VoskMetadata,
    SoccerInGameMessages, ProceduralTextMetadata,
    Continent, ScoutingMetadata, Scout, ScoutingReport, UniversityMetadatas, UniversityData, MyUniversityData, MinorCoach, AiMinorTeam, SoccerMinorTeam,
    IdleGeneratorsData, MyFranchisePlayer, MyPlayerMetadata, ProdigyMetadata, ProdigyCharacter,
    Stadium, StadiumData, ChallengeModels, Achievements, EpicTiersMetadata, EpicTiersProgression, PlayerGoalGenericMetadatas,
    PlayerGoalMetadatas, PlayerGoalData, Challenge, NeverendingData, WillData, WorldMetadatas, ExpeditionsData,
    ScenarioMetadatas, SessionMapMetadatas, SessionMapState, RandomEventSavedData,
    SagaProgression, BattlePassProgression>;
// A type in the list must be default-constructible, and both SavedBinary and SavedJson must be
// able to write and read it.
TYPED_TEST_SUITE(RecordsTest, Records);

// New ones draw ids, names and ages of their own: what is read must replace them all.
TYPED_TEST(RecordsTest, ComeBackAsTheyWere) {
    const TypeParam record{};
    TypeParam binary{}, json{};
    // If a read fails there is nothing worth comparing, hence ASSERT here and EXPECT below.
    ASSERT_TRUE(SavedBinary::Read(SavedBinary::Write(record), binary));
    ASSERT_TRUE(SavedJson::Read(SavedJson::Write(record), json));
    // Comparing JSON text spares the records an equality operator. The binary copy is compared
    // this way too, so a field that only the binary form loses still shows up, as long as JSON
    // writes it.
    EXPECT_EQ(SavedJson::Write(binary), SavedJson::Write(record));
    EXPECT_EQ(SavedJson::Write(json), SavedJson::Write(record));
}

/*
 * Breaks one field of a stored session map or college cup at a time and checks that the engines
 * then hand back nothing instead of the broken record. Map damages go into a copy that is written
 * through the data saver and read by the next Load, while cup damages hit the live cup, which is
 * saved and read again after a restart. A last case gives a club a university id that is not to be
 * found. Every test begins with a freshly founded league.
 */
#include "BaseballTest.h"
#include "BaseballWorldCup.h"
#include "IDataSaver.h"
#include "MyPlayerEngine.h"
#include "SessionMapEngine.h"
#include "SoccerTeam.h"
#include "UniversityEngine.h"
#include "WorldCupEngine.h"

// Records that can be read, but not played on: the game goes on without them.
class DamagedRecordsTest : public BaseballTest {
protected:
    static IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }
    std::shared_ptr<Season> season = FoundLeague(GameType::Baseball);
    // Must stay below season, since fields are initialised in order of declaration and this one
    // reads it.
    std::shared_ptr<SportsTeam> club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
};

TEST_F(DamagedRecordsTest, AnotherMapCanBeEntered) {
    const std::pair<const char*, void (*)(SessionMap&)> DAMAGES[] = {
        {"a match without a club", [](auto& map) { map.ListLevels.back().Team = nullptr; }},
        {"a club of another sport", [](auto& map) { map.ListLevels[0].Team = std::make_shared<SoccerTeam>("Leeds", "Lamplighters", "#112233"); }},
        {"a stop beyond the end", [](auto& map) { map.ListLevels.back().LeafLevel = 1'000'000; }},
        {"more stops than can be drawn", [](auto& map) { map.ListLevels.insert(map.ListLevels.begin(), 100'000, {.IsHealNode = true}); }},
        {"a map of another version", [](auto& map) { map.MetadataId = "gone"; }}};
    const auto& metadata = DataContainer::Instance().SessionMapMetadatas->ListMetadatas[0];
    for (auto& [name, damage] : DAMAGES) {
        SCOPED_TRACE(name);
        // Entering costs points, so they are refilled for each damage. Enter also has to succeed
        // while the damaged map of the pass before is still stored.
        club->TrainingPoints = 100;
        ASSERT_TRUE(SessionMapEngine::Enter(metadata, *club));
        // A copy, so the damage reaches the next Load only through the Save below.
        auto map = *SessionMapEngine::Load();
        damage(map);
        Saver().Save("PREFS_SESSION_MAP", map, true);
        EXPECT_FALSE(SessionMapEngine::Load());
    }
}

TEST_F(DamagedRecordsTest, TheCollegeCupBeginsAnew) {
    const std::pair<const char*, void (*)(BaseballWorldCup&)> DAMAGES[] = {
        {"nobody's university", [](auto& cup) { cup.CoachedContinentIdByPlayer = 99; }},
        {"a team is missing", [](auto& cup) { cup.ListTeams[3] = nullptr; }},
        {"a day is missing", [](auto& cup) { cup.listGameDays[0] = nullptr; }}};
    auto& cups = WorldCupEngine::GetInstance();
    MyPlayerEngine::GetInstance().StartCareer(*season, *club, {.Name = "Tolvanen"});
    for (auto& [name, damage] : DAMAGES) {
        SCOPED_TRACE(name);
        const auto cup = cups.CreateStudentsCup(*season);
        cup->StartCup();
        damage(dynamic_cast<BaseballWorldCup&>(*cup));
        cups.SaveWorldCup();
        RestartProgram();
        // The season from before the restart is stale, and the next pass creates its cup from this
        // one.
        season = DataContainer::Instance().GetSeason();
        EXPECT_FALSE(cups.GetCurrentStudentsCup());
    }
}

TEST_F(DamagedRecordsTest, WhoRunsAUniversityThatIsGoneIsFree) {
    auto& engine = UniversityEngine::GetInstance();
    // A hundred wins keep the club's record from being the reason for a refusal, so the last check
    // depends on the lost university alone.
    club->OverallWins = 100;
    const auto& weakest = *engine.GetRankedListUniversities().back();
    engine.CoachTakesOwnership(*club, 99, DataContainer::Instance().GetPersonaEngine());
    EXPECT_FALSE(engine.IsManagingUniversity());
    EXPECT_TRUE(engine.CanTakeOwnership(weakest, *club));
}

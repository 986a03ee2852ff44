/*
 * Raises a prodigy once as a pitcher and once as a shortstop. The first test plays every year up
 * to the last, spends his points, restarts the program and finally moves him into the club's
 * squad. The second skips the years, builds players from three skill levels and checks that both
 * rating and hit probability follow them.
 */
#include "BaseballGameHelper.h"
#include "BaseballTest.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "Sport.h"

#include <set>

class ProdigyTest : public BaseballTest, public testing::WithParamInterface<const char*> {};

// From high school into the roster, with the program ended after each year.
TEST_P(ProdigyTest, GrowsUpAndJoinsTheClub) {
    auto& engine = ProdigyEngine::GetInstance();
    FoundBaseballLeague();
    const auto container = []() -> DataContainer& { return DataContainer::Instance(); };        // another one after each restart
    // The invitation depends on the number of seasons, and the profile is saved so that the
    // restarts below don't undo it.
    container().GetPlayer()->SeasonsCount = 2;
    container().SavePlayer();
    ASSERT_TRUE(engine.IsInvited(*container().GetPlayer(), *container().GetSeason()->SeasonConfig));
    engine.CreateCharacter(GetParam(), "Milo", "Tarn");

    for (int year = 0; year <= ProdigyCharacter::LAST_YEAR; ++year) {
        // Fetched anew each year, as the restart at the end of the pass replaces the character.
        auto& character = *engine.GetCharacter();
        EXPECT_EQ(character.Level, year);
        while (!engine.IsYearOver()) {
            engine.SimulateGame();
            // A match has no draw.
            EXPECT_NE(character.LastGameResult->HomeScore, character.LastGameResult->VisitorScore);
            if (const auto* event = engine.GenerateEventIfNeeded()) engine.ApplyChoice(event->ListChoices[0]);
            // Points go to training first, and what is left to the skills. Both loops stop as soon
            // as the engine refuses, and the second also at the year's highest level.
            while (character.ProdigyPoints >= 80 && engine.DoTraining(1)) {}
            for (int skill = 0; skill < ProdigyCharacter::SKILLS; ++skill)
                while (character.GetSkill(skill) < ProdigyEngine::GetMaxSkillLevel(year) && engine.TrainPlayer(skill, 1)) {}
        }
        for (int skill = 0; skill < ProdigyCharacter::SKILLS; ++skill) EXPECT_LE(character.GetSkill(skill), ProdigyEngine::GetMaxSkillLevel(year));
        const auto& events = character.ListPreviousEventsId;
        // Only the first year is held to this; later on events may come back.
        EXPECT_TRUE(year > 0 || std::set(events.begin(), events.end()).size() == events.size()) << "there is enough to happen for a year";
        // The restart falls between the end of a year and the start of the next, so the finished
        // year itself has to be stored.
        RestartProgram();
        ASSERT_TRUE(engine.GetCharacter());
        if (year < ProdigyCharacter::LAST_YEAR) engine.StartNextYear(nullptr, "");
    }
    EXPECT_GT(engine.GetCharacter()->Skill1, 60);
    ASSERT_TRUE(engine.IsProdigyCareerOver());
    const auto club = container().GetSeason()->GetTeamById(container().getPlayerTeamId());
    // The number and not the list, because the squad is read again after the restart.
    const auto players = club->GetListAllPlayers().size();
    engine.EndProdigy(*club, *container().GetPlayer());
    RestartProgram();
    const auto squad = container().GetSeason()->GetTeamById(container().getPlayerTeamId())->GetListAllPlayers();
    ASSERT_EQ(squad.size(), players + 1);
    // The family name given at creation is the name he bears in the squad.
    const auto joined = std::ranges::find(squad, QString("Tarn"), [](auto& player) { return player->Name; });
    ASSERT_NE(joined, squad.end());
    EXPECT_GT((*joined)->GetPlayerRating(), 60);
    EXPECT_EQ(std::dynamic_pointer_cast<BaseballPlayer>(*joined)->IsPitcher(), QString(GetParam()) == "P");
    EXPECT_FALSE(engine.GetCharacter());
    EXPECT_FALSE(engine.IsInvited(*container().GetPlayer(), *container().GetSeason()->SeasonConfig)) << "one in a game";
}

// The better he was raised the better he is, on his page and on the diamond.
TEST_P(ProdigyTest, WhatHeHasLearntDecides) {
    // The opponents stay the same for all three skills, so only the prodigy's own level can move
    // the probability.
    const auto batter = BaseballBatter::GenerateBatter("", BaseballBatter::FirstBase, SportsPlayer::PLAYER_LEVEL_NORMAL, 1);
    const auto pitcher = BaseballPitcher::GeneratePitcher("", SportsPlayer::PLAYER_LEVEL_NORMAL, true, 1);
    int rating = 0;
    double hits = 0;
    for (const int skill : {1, 50, 100}) {
        const ProdigyCharacter character{.Position = GetParam(), .Skill1 = skill, .Skill2 = skill, .Skill3 = skill, .Skill4 = skill};
        const auto grown = Sport::Current().MakeProdigy(character);
        const auto* thrower = dynamic_cast<const BaseballPitcher*>(grown.get());
        // Negated for a pitcher, who is better the fewer hits he allows, so that a larger value
        // means a better player in both cases.
        const double chance = thrower ? -BaseballGameHelper::GetHitProbability({*batter, batter->preferedPosition, *thrower})
                                      : BaseballGameHelper::GetHitProbability({dynamic_cast<const BaseballBatter&>(*grown), BaseballBatter::ShortStop, *pitcher});
        // Level 1 has nothing before it and only sets the yardstick. From 1 to 50 and from 50 to
        // 100 the rating must gain more than 8 points.
        EXPECT_TRUE(skill == 1 || (grown->GetPlayerRating() > rating + 8 && chance > hits)) << skill;
        rating = grown->GetPlayerRating(), hits = chance;
    }
}

INSTANTIATE_TEST_SUITE_P(Kinds, ProdigyTest, testing::Values("P", "SS"));

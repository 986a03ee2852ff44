/*
 * Checks the maps themselves, the special rules of their matches, and an evening's way from the
 * entry to the victory page. Generated maps are examined stop by stop, and match rules are
 * measured over many games against a plain configuration. The evening is restarted at every stop,
 * so the map, the player's state and the season each have to be stored by then. The last test
 * enters with a squad too small for a match.
 */
#include "BaseballGameScore.h"
#include "BaseballTest.h"
#include "IDataSaver.h"
#include "PlayerProfile.h"
#include "Saved.h"
#include "SessionMapEngine.h"

#include <map>
#include <set>

class SessionMapTest : public BaseballTest {
protected:
    static const TeamData& Names() { return DataContainer::Instance().GetTeamData(); }
    // Asked anew at each call, since a restart replaces the player. It may be used only while he
    // has a map state.
    static SessionMapState& State() { return *DataContainer::Instance().GetPlayer()->SessionMapState; }
};

TEST_F(SessionMapTest, RowsWidenAndNarrowAndEveryStopIsReached) {
    // The narrow cases matter most: two rows must be 2 stops and the boss, one row is the boss
    // alone, and a width of 0 still gives one stop a row.
    const struct { int widest, rows, mostInRow; } MAPS[] = {{2, 10, 4}, {3, 6, 9}, {2, 2, 2}, {2, 1, 1}, {0, 4, 1}};
    for (auto& wanted : MAPS) for (int drawn = 0; drawn < 50; ++drawn) {
        SessionMapMetadata metadata;
        metadata.MaxLeavesLevel = wanted.widest;
        // Equal limits fix the number of rows, which is otherwise open.
        metadata.MinLeavesLevelsNumber = metadata.MaxLeavesLevelsNumber = wanted.rows;
        SessionMap map = metadata.GenerateSessionMap(Names());
        std::vector<int> sizes(wanted.rows), beds(wanted.rows);
        // Counts the ways into each stop. The check below relies on ListLevels being sorted by
        // row, so that parents have been counted before their children come up.
        std::map<QString, int> ways;
        for (auto& level : map.ListLevels) {
            ++sizes[level.LeafLevel];
            beds[level.LeafLevel] += level.IsHealNode;
            EXPECT_EQ(level.IsHealNode, !level.Team);
            EXPECT_EQ(level.IsBossNode, level.LeafLevel == wanted.rows - 1);
            EXPECT_EQ(level.ListChildrenIds.empty(), level.IsBossNode);
            EXPECT_TRUE(level.LeafLevel == 0 || ways[level.NodeId] > 0) << "nobody gets there";
            // Without a current stop, only the first row can be entered.
            EXPECT_EQ(map.IsPlayable(level, {}), level.LeafLevel == 0);
            for (auto& next : level.ListChildrenIds) {
                ++ways[next];
                EXPECT_EQ(map.GetLevelByNodeId(next)->LeafLevel, level.LeafLevel + 1);
            }
        }
        EXPECT_EQ(sizes.back(), 1);
        EXPECT_TRUE(wanted.rows == 1 || sizes[wanted.rows - 2] == std::max(1, wanted.widest));
        EXPECT_LE(*std::ranges::max_element(sizes), wanted.mostInRow);
        // Beds may not stand in the first two rows, nor in two rows running.
        for (int row = 0; row < wanted.rows; ++row) EXPECT_TRUE(beds[row] == 0 || (row >= 2 && beds[row - 1] == 0));
    }
}

// What a map's match changes, against the same clubs without it.
TEST_F(SessionMapTest, AMatchHasRulesOfItsOwn) {
    const auto home = MakeClub("Boston"), visitor = MakeClub("Denver");
    struct Sum { int hits = 0, homeruns = 0, ofCatchers = 0, steals = 0, attempts = 0, userWins = 0; };
    const auto play = [&](const BaseballGameConfig& config) {
        Sum sum;
        for (int match = 0; match < 600; ++match) {
            BaseballGame game(home, visitor, config);
            game.PlayToEnd();
            // The user's club is the visitor, so a defeat of the home side is his win.
            sum.userWins += !game.HasHomeTeamWon();
            for (auto* side : {&game.Home, &game.Visitor})
                for (auto& [id, line] : BaseballBoxscore(side->HitResults).Batters) {
                    sum.hits += line.Hits, sum.homeruns += line.Homeruns, sum.steals += line.Steals, sum.attempts += line.StealsAttempts;
                    // Catchers' hits are counted apart, because the position bonus is for them
                    // only.
                    if (id == side->FindFielder(BaseballBatter::Catcher)->Id) sum.ofCatchers += line.Hits;
                }
        }
        return sum;
    };
    // Set on both clubs before the first run, so the plain matches are played with the same
    // strategy as the changed ones.
    home->stealStrategy = visitor->stealStrategy = 5;
    // Starts from a fresh configuration each time, so just one rule differs from the plain run.
    const auto with = [&](auto change) {
        BaseballGameConfig config;
        config.UserTeamId = visitor->Id;
        change(config);
        return play(config);
    };
    const Sum plain = with([](auto&) {});
    EXPECT_GT(with([](auto& config) { config.ContactBonus = 4; }).hits, 1.08 * plain.hits);
    EXPECT_LT(with([](auto& config) { config.PitchingBonus = 4; }).hits, 0.92 * plain.hits);
    EXPECT_GT(with([](auto& config) { config.PowerBonus = 200; }).homeruns, 1.2 * plain.homeruns);
    EXPECT_GT(with([](auto& config) { config.PositionBonus = "C", config.PositionBonusValue = 10; }).ofCatchers, 1.1 * plain.ofCatchers);
    EXPECT_LT(with([](auto& config) { config.IsExtremeMode = true; }).userWins, 0.8 * plain.userWins);
    const Sum stealing = with([](auto& config) { config.StealBonus = 30; });
    // Compares the share of steals that succeed, as a bonus could also change how often they are
    // tried. The cast avoids a division of integers.
    EXPECT_GT(double(stealing.steals) / stealing.attempts, 1.03 * plain.steals / plain.attempts);
}

// A whole evening, with the program ended at every stop. The season sees nothing of it but the points.
TEST_F(SessionMapTest, AnEveningGoesOnWhereItWas) {
    auto season = FoundBaseballLeague();
    const auto maps = *DataContainer::Instance().SessionMapMetadatas;
    const auto club = [&] { return season->GetTeamById(DataContainer::Instance().getPlayerTeamId()); };
    // One point short is refused, and the exact price is enough.
    club()->TrainingPoints = maps.EntryPrice - 1;
    EXPECT_FALSE(SessionMapEngine::Enter(maps.ListMetadatas[0], *club()));
    club()->TrainingPoints = maps.EntryPrice;
    EXPECT_FALSE(SessionMapEngine::Enter(maps.ListMetadatas[1], *club())) << "the first one comes first";
    ASSERT_TRUE(SessionMapEngine::Enter(maps.ListMetadatas[0], *club()));
    club()->listBatters[0]->InjuryDays = 5;
    // The injury has to be stored, or the first restart would heal him.
    DataContainer::Instance().SaveSeason(false);

    const QString hurt = club()->listBatters[0]->Id;
    // Matches are random and a defeat must not end the evening, so he gets lives to spare.
    State().AddLives(7);
    DataContainer::Instance().SavePlayer();
    while (!State().HasWon) {
        ASSERT_FALSE(State().HasLost());
        // A copy of the state, because the original is replaced by the restart.
        const auto before = *DataContainer::Instance().GetPlayer()->SessionMapState;
        RestartProgram();
        season = BaseballDataContainer::Instance().GetSeason();
        EXPECT_EQ(std::tuple(State().Lives, State().CurrentNodeId), std::tuple(before.Lives, before.CurrentNodeId));
        auto map = SessionMapEngine::Load();
        ASSERT_TRUE(map);
        // Any playable stop will do, and the first is taken. After a defeat the loop comes round
        // and tries again.
        auto& level = *std::ranges::find_if(map->ListLevels, [&](auto& one) { return map->IsPlayable(one, State().CurrentNodeId); });
        if (level.IsHealNode) {
            SessionMapEngine::Rest(level);
            continue;
        }
        SessionMapEngine::GenerateFullTeamForLevel(*map, level, *season);
        const QByteArray opponent = SavedJson::Write(level.Team);
        // The opponent is drawn on arrival and stored at once, so the map read from the saver
        // already holds the same team.
        EXPECT_EQ(SavedJson::Write(SessionMapEngine::Load()->GetLevelByNodeId(level.NodeId)->Team), opponent) << "who waits there waits there tomorrow";

        const int points = club()->TrainingPoints;
        // The whole season as text, so that a change anywhere in it would show.
        const QByteArray league = SavedJson::Write(std::shared_ptr<::Season>(season));
        if (level.IsBossNode) DataContainer::Instance().GetPlayer()->SessionMapState->AddLives(10);
        const auto match = SessionMapEngine::Play(*map, level, *club());
        EXPECT_FALSE(match.Visitor->GetPlayerById(hurt)) << "he stays at home";
        EXPECT_EQ(club()->TrainingPoints - points, State().HasWon ? maps.ListMetadatas[0].WinReward : 0);
        // The reward is the one change allowed, so it is taken out for the comparison and put back
        // afterwards.
        club()->TrainingPoints = points;
        EXPECT_EQ(SavedJson::Write(std::shared_ptr<::Season>(season)), league);
        club()->TrainingPoints = points + (State().HasWon ? maps.ListMetadatas[0].WinReward : 0);
    }
    // Closed on the victory page: the points are there, and the map is still to be left.
    const int points = club()->TrainingPoints;
    RestartProgram();
    season = BaseballDataContainer::Instance().GetSeason();
    EXPECT_EQ(club()->TrainingPoints, points);
    EXPECT_TRUE(State().HasWon);
    // Winning alone doesn't close the map. Finish does, and it also opens the second one, which
    // was refused at the start.
    SessionMapEngine::Finish(*SessionMapEngine::Load());
    RestartProgram();
    EXPECT_FALSE(SessionMapEngine::Load());
    EXPECT_FALSE(SessionMapEngine::IsLocked(DataContainer::Instance().SessionMapMetadatas->ListMetadatas[1]));
}

// A summer's squad has gaps, and a map doesn't wait for contracts.
TEST_F(SessionMapTest, StrangersHelpOutWhereNobodyIsLeft) {
    const auto season = FoundBaseballLeague();
    const auto club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
    ASSERT_TRUE(SessionMapEngine::Enter(DataContainer::Instance().SessionMapMetadatas->ListMetadatas[0], *club));
    auto map = SessionMapEngine::Load();
    // The opponent is made while the squad is still full, so only the user's side has gaps.
    SessionMapEngine::GenerateFullTeamForLevel(*map, map->ListLevels[0], *season);
    // One batter and one pitcher are all that is left.
    club->SetListAllPlayers({club->listBatters[3], club->listPitchers[7]});
    const auto match = SessionMapEngine::Play(*map, map->ListLevels[0], *club);
    std::set<int> positions;
    for (auto& batter : match.Visitor->BattingLineup()) positions.insert(batter->currentPosition);
    // Nine different positions and none of them the bench, so every gap was filled.
    EXPECT_EQ(positions.size(), 9);
    EXPECT_FALSE(positions.contains(BaseballBatter::Bench));
    // The strangers play this match only and don't join the club.
    EXPECT_EQ(club->GetListAllPlayers().size(), 2);
}

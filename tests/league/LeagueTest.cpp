/*
 * Runs the same checks on every registered sport and on a toy sport: years of play, saving and
 * restarting, equal seeds, injuries, retirement, moving coaches and changing between saved games.
 * The tests work through VoEngine and read the results from the season and the shared
 * DataContainer. A year has a fixed order: days until the season is complete, then
 * StartNextSeason, then EndOffseason, after which the squads must be whole again. What a step may
 * change is copied before it. The tests at the end look at crests and at how cities are shared
 * out.
 */
#include "DataContainer.h"
#include "GameSaves.h"
#include "GameTest.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "JsonConverter.h"
#include "LeagueServices.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "RetiredPlayer.h"
#include "Season.h"
#include "SportTables.h"
#include "SportsSeasonHistory.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "TeamData.h"
#include "ToySport.h"
#include "VoEngine.h"

#include <QCoreApplication>
#include <QCryptographicHash>
#include <QProcess>
#include <QSet>

// What must hold in every league, whatever is played.
class LeagueTest : public GameTest, public testing::WithParamInterface<GameType> {
protected:
    // The flag is static and so outlives a test; it is set again for each one, before any league
    // is founded.
    LeagueTest() { Season::HasAssistant = true; }

    static void FinishDay(Season& season) {
        const int day = season.CurrentDay;
        const bool wasPreseason = season.IsPreseason;
        VoEngine::FinishGameDay(season, true);
        // A day must move CurrentDay by one or end the preseason. Otherwise the loops that wait
        // for the end of a season would never stop.
        ASSERT_TRUE(season.CurrentDay == day + 1 || (wasPreseason && !season.IsPreseason)) << "day " << day << " wasn't finished";
    }

    static void CheckClubs(Season& season) {
        const LeagueRules& rules = season.Rules();
        QSet<QString> players;
        std::vector<int> clubs(rules.Conferences);
        // A copy, so the free agents can be added for the search without joining the league. They
        // count when a man is sought in two places, but needn't be playable and belong to no
        // conference.
        auto teams = season.GetListTeams();
        teams.push_back(season.GetFreeAgentsTeam());
        for (auto& team : teams) {
            SCOPED_TRACE(qPrintable(team->ToString()));
            for (auto& player : team->GetListAllPlayers()) {
                EXPECT_FALSE(players.contains(player->Id)) << qPrintable(player->Name) << " is in two clubs";
                players.insert(player->Id);
            }
            if (team->IsFreeAgentsTeam()) continue;
            EXPECT_TRUE(team->IsPlayable({}, {}));
            ++clubs.at(team->Conference);
        }
        // Conferences must be equally large: 30 clubs in 2 conferences would mean 15 in each.
        EXPECT_EQ(clubs, std::vector(rules.Conferences, rules.Clubs / rules.Conferences));
    }

    // As many as the club can spare.
    static Season::PlayerList SendDown(MinorTeam& minorTeam, SportsTeam& club, std::size_t count) {
        // May end up shorter than count, because SendDown refuses men the club needs. Whoever
        // depends on the number has to check it.
        Season::PlayerList sent;
        for (auto& player : club.GetListAllPlayers())
            if (sent.size() < count && minorTeam.SendDown(club, player)) sent.push_back(player);
        for (auto& player : sent) player->CurrentContract = std::make_shared<SportsContract>(5, 1, false, false);
        return sent;
    }

    // Maps players to clubs. Two such maps, taken at different times, show who has moved.
    static QHash<QString, QString> WhoPlaysWhere(const Season& season) {
        QHash<QString, QString> clubs;
        for (auto& team : season.GetListTeams())
            for (auto& player : team->GetListAllPlayers()) clubs[player->Id] = team->Id;
        return clubs;
    }
};

TEST_P(LeagueTest, SixYearsStayHealthy) {
    const auto season = FoundLeague(GetParam());
    const auto player = DataContainer::Instance().GetPlayer();
    for (int year = 1; year <= 6; ++year) {
        SCOPED_TRACE(year);
        // Taken before the first day of the year, so what changes until the season is complete
        // happened during play and not in the summer.
        const auto before = WhoPlaysWhere(*season);
        while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
        CheckClubs(*season);
        for (auto& player : season->GetAllListPlayers())
            EXPECT_FALSE(season->Rules().BigSigningMoney > 0 && player->CurrentContract && player->CurrentContract->IsRestrictedByFa) << "is news for a second winter";
        int moves = 0;
        // Whoever had no club before gets his present one as the default and doesn't count, so a
        // signed free agent is no move. What remains went from one club to another.
        for (auto [playerId, club] : WhoPlaysWhere(*season).asKeyValueRange()) moves += before.value(playerId, club) != club;
        const bool doClubsTrade = std::ranges::count(season->Rules().Calendar, LeagueDay::Trades, &LeagueDay::What) > 0;
        // A league with trading days must see between 1 and 130 moves, and one without them
        // exactly none.
        EXPECT_TRUE(doClubsTrade ? moves > 0 && moves <= 130 : moves == 0) << moves << " players were traded";
        int wins = 0, losses = 0;
        for (auto* stats : season->GetListTeamsStats()) wins += stats->Wins, losses += stats->Loses;
        EXPECT_EQ(wins, losses);
        EXPECT_GT(wins, 0);
        EXPECT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));
        EXPECT_TRUE(season->GetPlayerById(season->GetSeasonMvpId()));

        VoEngine::StartNextSeason(*season, *season->GetTeamById(player->TeamId));
        // Each year adds one entry to the history, neither none nor two.
        EXPECT_EQ(int(DataContainer::Instance().GetSeasonHistory().size()), year);
        // Kept before the offseason runs, to see afterwards whether at least one of them has found
        // a club.
        const auto freeAgents = season->GetFreeAgentsTeam()->GetListAllPlayers();
        VoEngine::AdvanceOffseason(*season);
        VoEngine::EndOffseason(*season);
        EXPECT_TRUE(season->IsPreseason);
        CheckClubs(*season);
        if (!freeAgents.empty()) {
            const auto hasWork = [&](auto& player) { return season->GetPlayerTeamById(player->Id) != nullptr; };
            EXPECT_TRUE(std::ranges::any_of(freeAgents, hasWork)) << "nobody finds a club";
        }
    }
}

TEST_P(LeagueTest, EverythingIsAsItWasAfterARestart) {
    const auto season = FoundLeague(GetParam());
    for (int day = 0; day < 9; ++day) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    const QString before = JsonConverter::ToJson(season), results = JsonConverter::ToJson(season->GetGameDay(8));
    RestartProgram();
    const auto restored = DataContainer::Instance().GetSeason();
    ASSERT_TRUE(restored);
    EXPECT_TRUE(before == JsonConverter::ToJson(restored)) << "the season has changed";
    EXPECT_TRUE(results == JsonConverter::ToJson(restored->GetGameDay(8))) << "the results have changed";
    // The restored season must also be able to go on, not merely look the same.
    FinishDay(*restored);
}

// Whoever plays it: Qt's hashes, for one, are others in each process.
TEST_P(LeagueTest, TheSameSeedGivesTheSameSeason) {
    // Has to match the suite, the test below and the sport's name. After a renaming the filter
    // finds nothing, and the check for an empty answer fails.
    const QString year = QString("Sports/LeagueTest.DISABLED_PlaysAYear/%1").arg(Sport::GetName(GetParam()));
    const auto play = [&] {
        QProcess child;
        // Starts this same program again, with the flag that lets a disabled test run.
        child.start(QCoreApplication::applicationFilePath(), {"--gtest_also_run_disabled_tests", "--gtest_filter=" + year});
        EXPECT_TRUE(child.waitForFinished(120'000));
        // Cuts the hash out of the test's output: what follows the first "season ", up to the end
        // of the line.
        return QString::fromUtf8(child.readAll()).section("season ", 1).section('\n', 0, 0);
    };
    const QString season = play();
    // Two runs that both failed would agree with each other, so an empty answer is ruled out
    // first.
    EXPECT_FALSE(season.isEmpty());
    EXPECT_EQ(play(), season);
}

// Meant to be started by the test above. The prefix keeps it out of ordinary runs, and it prints a
// hash because a whole season would be long to pass on.
TEST_P(LeagueTest, DISABLED_PlaysAYear) {
    const auto season = FoundLeague(GetParam());
    while (!season->IsSeasonComplete()) FinishDay(*season);
    std::cout << "season " << QCryptographicHash::hash(JsonConverter::ToJson(season).toUtf8(), QCryptographicHash::Md5).toHex().constData() << "\n";
}

TEST_P(LeagueTest, LongInjuriesAreLonger) {
    const auto season = FoundLeague(GetParam());
    if (season->DaysInSeason() < 2 * season->Rules().DaysWithoutInjuries) GTEST_SKIP() << "nobody gets hurt in so short a season";
    season->AreInjuriesEnabled = true;
    // The calendar stays in the middle of the season while the injuries of 2000 days are drawn,
    // and no match is played.
    season->CurrentDay = season->DaysInSeason() / 2;
    const auto countDays = [&](bool areHard) {
        season->SeasonConfig->AreHardInjuriesEnabled = areHard;
        int days = 0;
        for (int day = 0; day < 2000; ++day) {
            season->ManageInjuries(LeagueServices::Current());
            // Adds up the days and heals the man at once, so no injury is counted twice and
            // everybody can be hurt again in the next turn.
            for (auto& player : season->GetAllListPlayers()) days += std::exchange(player->InjuryDays, 0);
        }
        return days;
    };
    // The margin of 1.3 asks for a clear difference, more than chance would give over so many
    // draws.
    EXPECT_GT(countDays(true), 1.3 * countDays(false));
}

// Yesterday's figures stay with their club, wherever the men go.
TEST_P(LeagueTest, AMatchKeepsWhoHasLeft) {
    const auto season = FoundLeague(GetParam());
    FinishDay(*season);
    const auto club = season->GetListTeams()[0], other = season->GetListTeams()[1];
    // Holds on to the day's games, since game refers into this list. The search relies on the club
    // having played on day 0.
    const auto yesterday = season->GetGameDay(0)->GetGames();
    const auto& game = **std::ranges::find_if(yesterday, [&](auto& game) { return game->IsPlayedBy(club->Id); });
    // Collects all that is told of the club in this match: scorers, box score and praise. It asks
    // the tables anew each time, so a second call shows whether the answer depends on today's
    // squad.
    const auto tell = [&] {
        const SportTables& tables = Sport::Current().Tables();
        QStringList told{tables.Scorers(game, *club)};
        for (auto& table : tables.Boxscore(game, *club, game.homeTeamId == club->Id))
            for (auto& line : table.Lines) told << line.Name + line.Values.join(' ');
        for (auto& praise : tables.NotablePlayers(game, *club)) told << praise.PlayerId + praise.Text;
        return told;
    };
    const QStringList before = tell();
    // Each man leaves before he joins the other club, so he is never in both.
    for (auto& player : club->GetListAllPlayers()) club->ReleasePlayer(*player), other->AddNewPlayer(player, false);
    EXPECT_EQ(tell(), before);
}

// All sports but soccer, which has youngsters in its place.
class AffiliateTest : public LeagueTest {};

INSTANTIATE_TEST_SUITE_P(Sports, AffiliateTest, testing::Values(GameType::Hockey, GameType::Basketball, GameType::Baseball, GameType::Football),
                         [](auto& sport) { return Sport::GetName(sport.param).toStdString(); });

// Whoever has been sent down learns and recovers there, and ends his career as everybody does.
TEST_P(AffiliateTest, TeachesAndHeals) {
    constexpr int DAYS = 7, OLD = 44;
    const auto season = FoundLeague(GetParam());
    const auto minorTeam = DataContainer::Instance().GetMinorTeam();
    ASSERT_TRUE(minorTeam);
    auto& club = *season->GetListTeams()[0];
    const auto sentDown = SendDown(*minorTeam, club, 3);
    ASSERT_EQ(sentDown.size(), 3);
    const auto rookie = sentDown[0], patient = sentDown[1], veteran = sentDown[2];
    rookie->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ROOKIE;
    rookie->TrainingBonus = -1;             // the first lesson takes one win
    MinorCoach coach;
    // Both bonuses are set, so the rookie's lessons don't depend on what he plays.
    coach.BatterBonus = coach.PitchingBonus = 100;
    minorTeam->RecruitCoach(coach);
    patient->InjuryDays = DAYS, patient->Energy = 0;
    for (int day = 1; day <= DAYS; ++day) {
        FinishDay(*season);
        // One day heals one day: 6 are left after the first and 0 after the seventh, just as for
        // men in the club.
        EXPECT_EQ(patient->InjuryDays, DAYS - day);
    }
    EXPECT_EQ(patient->Energy, 100);

    while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    EXPECT_GT(rookie->TrainingBonus, -1);
    // Set before StartNextSeason, which decides who retires. He must be gone from the minor team
    // and stand exactly once among the retired.
    veteran->Age = OLD;
    VoEngine::StartNextSeason(*season, club);
    EXPECT_FALSE(minorTeam->GetPlayerById(veteran->Id));
    EXPECT_EQ(std::ranges::count(DataContainer::Instance().GetListRetiredPlayers(), veteran->Id, &RetiredPlayer::Id), 1);
}

// A coach takes his name along, and nothing else: the year, the affiliate and whoever plays there are his old club's.
TEST_P(LeagueTest, ACoachMovesAlone) {
    constexpr int OLD = 44;
    auto& container = DataContainer::Instance();
    const auto season = FoundLeague(GetParam());
    season->SeasonConfig->IsCoachCareerMode = true;
    const auto former = season->GetListTeams()[0], next = season->GetListTeams()[1];
    const auto minorTeam = container.GetMinorTeam();
    // Men are sent down where reserves have contracts; elsewhere the affiliate is taken as it is.
    // Without one the list of youngsters stays empty.
    if (minorTeam && season->Rules().DoReservesHaveContracts) SendDown(*minorTeam, *former, 3);
    const auto youngsters = minorTeam ? minorTeam->GetListPlayers() : Season::PlayerList();
    while (!season->IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    // Read before the move, because afterwards both clubs have another coach.
    const QString coach = former->CoachName;
    // He belongs to the new club, so his farewell is something the coach should hear on arrival.
    const auto veteran = next->GetListAllPlayers()[0];
    veteran->Age = OLD;
    // A post about the old club, which has to be gone after the move.
    container.GetPersonaEngine().AddGenericMessage({}, "About his old club");

    // The second club ends its year and the third argument is where the coach goes. The history
    // therefore names the former club, while the user's club is already the next one.
    VoEngine::StartNextSeason(*season, *former, next.get());
    const auto talksOf = [&](const QString& text) {
        return std::ranges::any_of(container.GetPersonaEngine().GetListMessages(), [&](auto& post) { return post.Content.contains(text); });
    };
    EXPECT_FALSE(talksOf("About his old club"));
    EXPECT_EQ(talksOf(veteran->Name), GetParam() == GameType::Baseball || GetParam() == GameType::Football) << "the others have no words for a farewell";
    EXPECT_EQ(container.GetSeasonHistory().back()->CoachTeamId, former->Id);
    EXPECT_EQ(container.getPlayerTeamId(), next->Id);
    EXPECT_EQ(next->CoachName, coach);
    EXPECT_NE(former->CoachName, coach);
    // The old club gets back whoever played in its affiliate; nobody follows the coach.
    for (auto& player : youngsters) EXPECT_EQ(season->GetPlayerTeamById(player->Id), former) << qPrintable(player->Name);
    EXPECT_EQ(std::ranges::count(container.GetListRetiredPlayers(), veteran->Id, &RetiredPlayer::Id), 1) << "he comes in time to say goodbye";
    VoEngine::EndOffseason(*season);
    CheckClubs(*season);
}

// What is for coaches only differs from sport to sport. Veterans write that they may stop, but nobody writes to himself.
TEST_P(LeagueTest, ASinglePlayerHearsWhatConcernsHim) {
    // Which letters a single player may expect in each sport. A sport that isn't listed here ends
    // the test early.
    const struct { GameType sport; bool fromVeterans, fromUniversities; } CASES[] = {
        {GameType::Soccer, true, false}, {GameType::Basketball, true, true}, {GameType::Baseball, false, false}, {GameType::Football, false, false}};
    const auto* expected = std::ranges::find(CASES, GetParam(), [](auto& one) { return one.sport; });
    if (expected == std::end(CASES)) return;            // it has no such career
    constexpr int OLD = 41;
    const std::shared_ptr config = Sport::Of(GetParam()).MakeConfig();
    // Set before the league is founded, because the config is handed over there.
    config->IsMyFranchisePlayerMode = true;
    const auto season = FoundLeague(GetParam(), config);
    const auto club = season->GetListTeams()[0];
    auto& career = MyPlayerEngine::GetInstance();
    career.StartCareer(*season, *club, {.Name = "Quillfeather", .Position = MyPlayerEngine::Rules().GetPositions()[0]});
    // Everybody in the club gets the same age and an invented name, so a letter from a veteran is
    // known by its sender.
    for (auto& player : club->GetListAllPlayers()) player->Age = OLD, player->Name = "Old Tarnwick";
    while (!season->IsInPlayoffs()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));

    const auto letters = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
    const auto has = [&](const auto& fits) { return std::ranges::any_of(letters, fits); };
    EXPECT_EQ(has([](auto& letter) { return letter.sender == "Old Tarnwick"; }), expected->fromVeterans);
    EXPECT_EQ(has([](auto& letter) { return letter.tag == "University"; }), expected->fromUniversities);
    EXPECT_FALSE(has([](auto& letter) { return letter.sender == "Quillfeather"; }));
}

// A game of another sport is in the list too, opens with its own league, and is found again when the list is lost.
TEST_P(LeagueTest, EachGameIsOfItsSport) {
    auto& container = DataContainer::Instance();
    const GameType other = GetParam() == GameType::Soccer ? ToySport::TYPE : GameType::Soccer;
    // The id is read after the league has been founded, as declarations run from left to right, so
    // it is the id of this game and not of an earlier one.
    const QString club = FoundLeague(GetParam())->GetListTeams()[0]->Id, game = GameSaves::GetLastGameSaveId();
    FoundLeague(other);
    const QString otherGame = GameSaves::GetLastGameSaveId();

    // Choosing a saved game must bring back its sport and its league together, in both directions.
    GameSaves::SetGameSaveId(game);
    EXPECT_EQ(Sport::CurrentType(), GetParam());
    EXPECT_EQ(container.GetSeason()->GetListTeams()[0]->Id, club);
    GameSaves::SetGameSaveId(otherGame);
    EXPECT_EQ(Sport::CurrentType(), other);

    RestartProgram();
    EXPECT_EQ(Sport::CurrentType(), other) << "the last game's";
    // With the list gone, the sport of each game has to be found out from what else was saved.
    LoseRecord("PREFS_GAME_SAVES");
    RestartProgram();
    EXPECT_EQ(GameSaves::GetSport(game), GetParam());
    EXPECT_EQ(GameSaves::GetSport(otherGame), other);
}

// The inner parentheses make this one argument with a comma operator: Open runs first, and then
// All is asked for the sports.
INSTANTIATE_TEST_SUITE_P(Sports, LeagueTest, testing::ValuesIn((ToySport::Open(), Sport::All())),
                         [](auto& sport) { return Sport::GetName(sport.param).toStdString(); });

class CrestTest : public GameTest {};

TEST_F(CrestTest, TheUsersIsNobodyElses) {
    const auto found = [&](GameType type, SeasonConfig::SpecialGameMode mode) {
        SCOPED_TRACE(qPrintable(Sport::GetName(type)));
        // Every league gets a save of its own, and the sport is chosen in it before the config and
        // the team are made.
        GameSaves::AddNewSave();
        GameSaves::ChooseSport(type);
        const auto config = Sport::Current().MakeConfig();
        config->SpecialSelectedGameMode = mode;
        for (const char* crest : {"pine", "bridge", "anchor"}) {            // of towns, and of names
            const auto team = Sport::Current().MakeTeam("Marrick", "Lamplighters", "#c8102e");
            team->Logo = crest;
            const auto season = VoEngine::FoundLeague(team, config, false);
            // The user's club counts itself, so 1 means that no other club wears the same crest.
            EXPECT_EQ(std::ranges::count(season->GetListTeams(), team->Logo, &SportsTeam::Logo), 1) << crest;
        }
    };
    for (const GameType type : Sport::All()) found(type, {});
    found(GameType::Baseball, SeasonConfig::College);
}

// Two conferences are the halves of the list of cities, three its thirds.
TEST(Cities, LieInConferencesFromWestToEast) {
    // A sport whose rules the test can change between two counts. GetCities is asked again each
    // time and so follows the new number of conferences.
    class Rink : public ToySport {
    public:
        LeagueRules rules;
        const LeagueRules& GetRules(const SeasonConfig&) const override { return rules; }
    } sport;
    const auto count = [&](int conference) { return std::ranges::count(sport.GetCities({}), conference, &City::conference); };
    // There is no fixture here, so the type is set by hand and the container is reset at the end
    // for the tests that follow.
    DataContainer::Instance().Type = ToySport::TYPE;
    sport.rules.Conferences = 2;
    // The 33 cities don't divide evenly by two, and the odd one goes to the west: 17 and 16. Three
    // conferences get 11 each.
    EXPECT_EQ(count(SportsTeam::CONFERENCE_WEST), 17);
    EXPECT_EQ(count(SportsTeam::CONFERENCE_EAST), 16);
    sport.rules.Conferences = 3;
    for (const int conference : {SportsTeam::CONFERENCE_WEST, SportsTeam::CONFERENCE_CENTRAL, SportsTeam::CONFERENCE_EAST}) EXPECT_EQ(count(conference), 11);
    EXPECT_EQ(sport.GetCities({}).back().conference, SportsTeam::CONFERENCE_EAST);
    DataContainer::Reset();
}

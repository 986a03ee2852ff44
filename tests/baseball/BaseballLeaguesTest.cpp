/*
 * Founds leagues from the built-in scenarios, from roster files and from the default setup, and
 * plays them or their spring cups to the end. Found() turns a scenario into a running season, and
 * Write() puts roster files where FindScenarios() looks for them. Saves, sport and data are
 * reached through global objects, so a save must exist and baseball be chosen before cities or
 * teams are asked for.
 */
#include "BaseballCustomRoster.h"
#include "BaseballTest.h"
#include "BaseballWorldCup.h"
#include "GameSaves.h"
#include "PlayerProfile.h"
#include "Scenario.h"
#include "Sport.h"
#include "WorldCupEngine.h"

#include <QDir>

// Leagues with rules or players of their own, and what is played in spring.
class BaseballLeaguesTest : public BaseballTest {
protected:
    BaseballLeaguesTest() { Season::HasAssistant = true; }

    // Needs a town that the sport's cities contain, as the result of the search is used directly;
    // a team forced by the scenario takes precedence over the town. The config is a deep copy, so
    // setting ScenarioId leaves the scenario unchanged.
    static std::shared_ptr<BaseballSeason> Found(const Scenario& scenario, const QString& town = "Vancouver") {
        GameSaves::AddNewSave();
        GameSaves::ChooseSport(GameType::Baseball);
        const auto config = DeepCopy(scenario.SeasonConfig);
        config->ScenarioId = scenario.Id;
        const auto cities = Sport::Current().GetCities(*config);
        const auto city = std::ranges::find(cities, config->IsForcingTeam ? config->ForcedTeam : town, &City::name);
        const auto team = Sport::Current().MakeTeam(city->name, "Lamplighters", city->color);
        team->Conference = city->conference;
        return std::dynamic_pointer_cast<BaseballSeason>(VoEngine::FoundLeague(team, config, false));
    }
    // The file is closed when the function returns, so its content is complete before anything
    // reads it. A failed ASSERT_TRUE leaves only this helper, not the test that called it.
    static void Write(const QString& name, const QString& json) {
        QDir().mkpath(BaseballCustomRoster::GetFolder());
        QFile file(BaseballCustomRoster::GetFolder() + name);
        ASSERT_TRUE(file.open(QFile::WriteOnly));
        file.write(json.toUtf8());
    }
};

TEST_F(BaseballLeaguesTest, EachScenarioHasALeagueThatIsPlayed) {
    const auto scenarios = DataContainer::Instance().ScenarioMetadatas->ListScenarios;
    ASSERT_FALSE(scenarios.empty());
    for (auto& scenario : scenarios) {
        SCOPED_TRACE(qPrintable(scenario.Name));
        const auto season = Found(scenario);
        for (auto& club : season->ListTeams) {
            EXPECT_TRUE(club->IsPlayable({}, {}));
            const auto legends = std::ranges::count_if(club->GetListAllPlayers(), [](auto& player) { return player->IsLegendary(); });
            // The count is compared with the flag itself: one legend in each club when the mode is
            // on, none otherwise.
            EXPECT_EQ(legends, season->SeasonConfig->IsSuperLegendsMode);
        }
        while (!season->IsSeasonComplete()) FinishDay(*season);
        EXPECT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));
    }
}

// A roster of the user's own is taken whole, or not at all.
TEST_F(BaseballLeaguesTest, AFileMakesALeague) {
    // The %1 is filled with the address of the picture, so the first two files differ in nothing
    // else. Age 12 lies below what a player may have and must come out as 17.
    const QString club = R"({"Version": 1, "ListTeams": [{"City": "Boston", "OverrideCityName": "Old Boston", "Name": "Kettles", "Color": "1f5fb0",
        "ListBatters": [{"Name": "Quill", "Age": 12, "Position": 3, "Stat1": 7, "Stat2": 7, "Stat3": 7, "Stat4": 60, "Avatar": "%1"}],
        "ListPitchers": [{"Name": "Marrow", "Stat1": 7, "Stat2": 6, "Stat3": 6, "Stat4": 70, "IsStarter": true}]}]})";
    Write("good.json", club.arg("https://example.org/quill.png"));
    // The same club as the good one, but with a picture over http, which is enough to refuse the
    // whole file.
    Write("picture.json", club.arg("http://example.org/quill.png"));
    Write("broken.json", "{\"ListTeams\": [{\"City\": ");
    // Well-formed, but 500 batters are too many for one club.
    QStringList crowd;
    for (int i = 0; i < 500; ++i) crowd << "{\"Name\": \"Quill\"}";
    Write("crowd.json", "{\"ListTeams\": [{\"City\": \"Boston\", \"ListBatters\": [" + crowd.join(',') + "]}]}");
    Write("elsewhere.json", R"({"ListTeams": [{"City": "Bostom"}]})");
    // As many clubs as there are places, one of them the user's.
    QStringList clubs;
    // Ten places in each of three conferences. The first ten cities of each are taken, and the
    // counter simply runs below zero for the rest.
    int places[3] = {10, 10, 10};
    for (auto& city : Sport::Current().GetCities({}))
        if (places[city.conference]-- > 0) clubs << QString(R"({"City": "%1", "Name": "Kettles"})").arg(city.name);
    Write("full.json", "{\"ListTeams\": [" + clubs.join(',') + "]}");

    const auto found = BaseballCustomRoster::FindScenarios();
    ASSERT_EQ(found.size(), 6u);
    for (auto& scenario : found) {
        SCOPED_TRACE(qPrintable(scenario.Name + " " + scenario.Problem));
        // Only two of the six files have no problem to report; founding a league from one of the
        // others must throw.
        EXPECT_EQ(scenario.Problem.isEmpty(), scenario.Name == "good" || scenario.Name == "full");
        if (!scenario.Problem.isEmpty()) { EXPECT_ANY_THROW(Found(scenario)); }
    }
    // The scenarios are expected in the order of their file names: broken, crowd, elsewhere, full,
    // good, picture. So 3 is the full one and 4 the good one. The user's own Lamplighters take one
    // of the 30 places, which leaves 29 Kettles.
    EXPECT_EQ(std::ranges::count(Found(found[3])->ListTeams, QString("Kettles"), [](auto& team) { return team->Name; }), 29);
    const auto season = Found(found[4]);
    const auto boston = std::ranges::find(season->ListTeams, QString("Old Boston"), [](auto& team) { return team->City; });
    ASSERT_NE(boston, season->ListTeams.end());
    // The override replaces the city's name, and the colour gets the # that the file leaves out.
    EXPECT_EQ((*boston)->ToString() + (*boston)->Color, "Old Boston Kettles#1f5fb0");
    const auto quill = std::dynamic_pointer_cast<BaseballBatter>((*boston)->getPlayerByName("Quill"));
    ASSERT_TRUE(quill);
    EXPECT_EQ(quill->Age, 17);
    EXPECT_EQ(quill->preferedPosition, BaseballBatter::ShortStop);
    EXPECT_EQ(quill->PlayerLevel, SportsPlayer::PLAYER_LEVEL_ALL_STAR);
    EXPECT_TRUE((*boston)->getPlayerByName("Marrow"));
}

TEST_F(BaseballLeaguesTest, ACoachIsWantedWhereHisBaseballIsPlayed) {
    // The wanted numbers are compared in order, not as a set. With the same steal strategy of 3
    // the styles lead to different teams, and the row with two awards is wanted by four teams
    // instead of one.
    const struct { int style, steals; std::vector<int> awards, wanted; } CASES[] = {
        {BaseballTeam::COACHING_FOCUS_PITCHERS, 3, {}, {3}},
        {BaseballTeam::COACHING_FOCUS_HR, 4, {SportsTeam::AWARD_WORLD_CUP, SportsTeam::AWARD_HALVARD_AWARD}, {5, 0, 2, 4}},
        {BaseballTeam::COACHING_FOCUS_DEFENSE, 3, {}, {3}},         // somebody always does
        {BaseballTeam::COACHING_TEAM_BUILDING, 3, {}, {0}}};
    for (auto& [style, steals, awards, wanted] : CASES) {
        // A new club for each row, so the awards of one don't count in the next.
        BaseballTeam club("Boston", "Lanterns", "");
        club.CoachingStyle = style, club.stealStrategy = steals;
        for (const int award : awards) club.AddAwardTitle(award);
        EXPECT_EQ(BaseballWorldCup().GetListInterestedTeamsForCoach(club), wanted);
    }
}

// Six about equally strong selections; the title stands on the page of whoever lent his likeness, and on the shelf of the coach.
TEST_F(BaseballLeaguesTest, TwoCupsArePlayedInSpring) {
    const auto season = FoundBaseballLeague();
    auto& engine = WorldCupEngine::GetInstance();
    // The mean rating of a team's players; every selection must come within 4 points of the
    // strongest.
    const auto strength = [](auto& team) {
        double sum = 0;
        for (auto& player : team->GetListAllPlayers()) sum += player->GetPlayerRating();
        return sum / double(team->GetListAllPlayers().size());
    };
    season->IsPreseason = true;
    for (const bool isForNations : {true, false}) {
        SCOPED_TRACE(isForNations);
        // In the first round both counters are 0 and the cup of nations must come first. In the
        // second it is two seasons away, which leaves the alumni cup.
        season->SeasonsBeforeWorldCup = isForNations ? 0 : 2;
        season->SeasonsBeforeAlumniCup = 0;
        ASSERT_TRUE(engine.IsOpen(*season));
        EXPECT_EQ(engine.IsForNations(*season), isForNations);
        auto cup = engine.CreateWorldCup(*season);
        const auto teams = cup->GetListTeams();
        ASSERT_EQ(teams.size(), 6u);
        for (auto& team : teams) EXPECT_GT(strength(team), strength(*std::ranges::max_element(teams, {}, strength)) - 4);
        EXPECT_FALSE(cup->GetListInterestedTeamsForCoach(*season->ListTeams[0]).empty());
        cup->AcceptToCoachTeam(3);
        cup->StartCup();
        // Saved and loaded again after the start, so all days are played on the restored cup and
        // not on the object made above.
        engine.SaveWorldCup();
        engine.RestartGame();
        cup = engine.GetCurrentWorldCup();
        ASSERT_TRUE(cup);
        while (cup->CurrentStep != WorldCup::FINISHED) engine.PlayDay(*season);

        int champions = 0;
        // Counts who in the league holds the title, to be set against the champions whose ids
        // belong to the league. The comparison is made for the nations only.
        for (auto& player : season->GetAllListPlayers()) champions += player->HasTitle({BaseballPlayer::TITLE_WORLD_CUP});
        int lent = 0;
        for (auto& player : cup->GetTeamById(cup->ChampionTeamId)->GetListAllPlayers()) lent += season->GetPlayerById(player->Id) != nullptr;
        if (isForNations) { EXPECT_EQ(champions, lent); }
        const int award = isForNations ? SportsTeam::AWARD_WORLD_CUP : SportsTeam::AWARD_ALUMNI_CUP;
        // The award must be there if the coached team won and be absent if it didn't. Each cup has
        // its own award, so the first round can't disturb the second.
        EXPECT_EQ(season->ListTeams[0]->hasAward(award), cup->ChampionTeamId == cup->GetCoachTeam()->Id);
        engine.DeleteWorldCup(*season);
    }
    EXPECT_FALSE(engine.IsOpen(*season));
}

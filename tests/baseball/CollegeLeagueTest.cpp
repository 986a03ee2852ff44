/*
 * Takes the league of the "campus" scenario through a year, its draft and its summer, and checks
 * the rules that set it apart from a professional one. The fixture founds the league, and the
 * tests reach season, club and letters through the DataContainer. Students leave by age or draft,
 * freshmen fill their places, and three divisions of ten exchange their best and worst.
 */
#include "BaseballTest.h"
#include "ChallengesEngine.h"
#include "IPostmanEngine.h"
#include "NumberExtensions.h"
#include "PostmanMessage.h"
#include "Scenario.h"
#include "UniversityEngine.h"

#include <QRegularExpression>

#include <map>

// The universities' league, as its scenario opens it.
class CollegeLeagueTest : public BaseballTest {
protected:
    CollegeLeagueTest() {
        const Scenario scenario = *DataContainer::Instance().ScenarioMetadatas->GetScenarioById("campus");
        // A deep copy, so that setting the id and playing the season leave the scenario itself as
        // it was.
        const auto config = DeepCopy(scenario.SeasonConfig);
        config->ScenarioId = scenario.Id;
        FoundLeague(GameType::Baseball, config);
    }

    // Asks the container at each call, so after RestartProgram it gives the season which is there
    // then.
    static std::shared_ptr<BaseballSeason> GetSeason() { return std::dynamic_pointer_cast<BaseballSeason>(DataContainer::Instance().GetSeason()); }
    static std::shared_ptr<BaseballTeam> GetTeam() { return GetSeason()->GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // The pointer leads into the list of letters, so it is good while that list stays unchanged.
    // It is null when no letter has this text.
    static const PostmanMessage* FindLetter(const QString& part) {
        const auto& letters = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
        const auto letter = std::ranges::find_if(letters, [&](auto& letter) { return letter.body.contains(part); });
        return letter == letters.end() ? nullptr : &*letter;
    }

    static void ExpectStudentsOnly() {
        std::map<int, int> divisions;
        for (auto& team : GetSeason()->ListTeams) {
            SCOPED_TRACE(qPrintable(team->ToString()));
            ++divisions[team->Conference];
            EXPECT_TRUE(team->ListOpenPlaces().empty());
            EXPECT_TRUE(team->IsPlayable({}, {}));
            for (auto& player : team->GetListAllPlayers()) {
                EXPECT_TRUE(player->Age >= Season::COLLEGE_MIN_AGE && player->Age < Season::COLLEGE_MAX_AGE) << player->Age;
                ASSERT_TRUE(player->CurrentContract);
                // A contract lasts until the student reaches the age limit, so in his last year he
                // has one year left.
                EXPECT_EQ(player->CurrentContract->remainingDuration, Season::COLLEGE_MAX_AGE - player->Age);
            }
        }
        EXPECT_EQ(divisions, (std::map<int, int>{{0, 10}, {1, 10}, {2, 10}}));
    }
};

TEST_F(CollegeLeagueTest, AYearBringsGraduatesADraftAndFreshmen) {
    ExpectStudentsOnly();
    EXPECT_EQ(GetTeam()->Conference, 2);
    EXPECT_EQ(NumberExtensions::ToMoney(4.2), "€4.2k");
    while (!GetSeason()->IsSeasonComplete()) FinishDay(*GetSeason(), true);
    EXPECT_TRUE(FindLetter("<br/>30. "));                               // whom the professionals may call
    const auto& university = *UniversityEngine::GetInstance().GetMyUniversityData();
    ASSERT_EQ(university.ListYears.size(), 1u) << "nobody has judged his year";
    EXPECT_GE(university.ListYears[0].Ranking, 20) << "he plays in the third division";
    EXPECT_TRUE(FindLetter(QString("%1 out of ten").arg(university.Reputation))) << "he doesn't know how he was judged";

    // The best of all is twenty: he'll be called before he has finished.
    const auto star = GetTeam()->listBatters[0];
    star->Age = 19;
    // Has to match his new age, as he stays a student for three more years if nobody calls him.
    star->CurrentContract->remainingDuration = 3;
    star->CareerFigures.Hits = star->CareerFigures.AtBat / 2;
    star->CareerFigures.Homeruns = star->CareerFigures.Hits / 3;
    star->SeasonFigures = {};
    // Comes after all the changes above, so that whatever it derives fits the better career and
    // not the old one.
    star->OnPlayerGenerated();
    const auto season = GetSeason();
    // Their names are kept before the year turns, because afterwards they are no longer in the
    // club.
    std::vector<QString> seniors;
    for (auto& player : GetTeam()->GetListAllPlayers())
        if (player->Age == Season::COLLEGE_MAX_AGE - 1) seniors.push_back(player->Name);
    VoEngine::StartNextSeason(*season, *GetTeam());
    ASSERT_GT(star->GetPlayerRating(), 90);
    for (int week = 0; week < 3; ++week) VoEngine::AdvanceOffseason(*season);

    const auto* letter = FindLetter("leaves early");
    ASSERT_TRUE(letter) << "his coach doesn't know that he has lost him";
    EXPECT_TRUE(letter->body.contains(star->Name)) << qPrintable(letter->body);
    for (auto& name : seniors) EXPECT_TRUE(letter->body.contains(name)) << qPrintable(name);
    EXPECT_FALSE(GetTeam()->HasPlayer(*star));
    // Each drafted player stands in the letter with his number, as in "1st pick" or "12th pick",
    // so counting these gives the players the university has lost to the draft.
    EXPECT_EQ(university.ListYears[0].DraftedPlayers, letter->body.count(QRegularExpression("\\d\\w\\w pick")));

    // Another run of the program, and the summer goes on: as many come as have left.
    RestartProgram();
    std::size_t places = 0;
    for (auto& team : GetSeason()->ListTeams) places += team->ListOpenPlaces().size();
    EXPECT_EQ(NumberExtensions::ToMoney(4.2), "€4.2k");
    EXPECT_GT(places, 100u);
    const auto freshmen = GetSeason()->GetFreeAgentsTeam()->GetListAllPlayers();
    // There is one freshman for each open place in the whole league, no more and no fewer.
    EXPECT_EQ(freshmen.size(), places);
    // He bids all he may spend, so the freshman has no reason to prefer another club.
    freshmen[0]->ListOfferedContract.push_back(std::make_shared<SportsContract>(1, GetTeam()->moneyForFreeAgents(), false, false, GetTeam()->Id, 5000));
    for (int week = 0; week < 5 && !freshmen[0]->ListOfferedContract.empty(); ++week) VoEngine::AdvanceOffseason(*GetSeason());     // he may think about it
    EXPECT_TRUE(GetTeam()->HasPlayer(*freshmen[0]));
    VoEngine::EndOffseason(*GetSeason());
    while (GetSeason()->IsPreseason) FinishDay(*GetSeason());
    ExpectStudentsOnly();
    FinishDay(*GetSeason());
}

// Nobody else is the coach there.
TEST_F(CollegeLeagueTest, AnotherCoachIsntOnOffer) {
    auto& engine = UniversityEngine::GetInstance();
    for (int draw = 0; draw < 20; ++draw) {
        // Emptied each time, so that the offers are drawn anew. Twenty draws make it unlikely that
        // a forbidden one stays hidden by luck.
        engine.GetMyUniversityData()->ListAvailablePolicies.clear();
        for (auto* policy : engine.GetMyUniversityOffers().first) EXPECT_NE(policy->Type, MyUniversityPolicy::FireCoach);
    }
}

// Their ballparks are nobody's business there, and a task about one could never be done.
TEST_F(CollegeLeagueTest, AsksNobodyToLookAfterABallpark) {
    auto& engine = ChallengesEngine::GetInstance();
    for (int draw = 0; draw < 20; ++draw) {
        EXPECT_TRUE(std::ranges::none_of(engine.ListChallenges, &Challenge::IsStadiumRelated));
        engine.ResetChallenges();
    }
}

// It goes by the tables, from the top of the first division to the bottom of the last.
TEST_F(CollegeLeagueTest, TheBestOfADivisionMoveUp) {
    const auto season = GetSeason();
    std::map<int, std::vector<QString>> tables;
    for (auto& team : season->ListTeams) {
        // The size is read before the club is added, so the first of a division gets 30 wins, the
        // next 29 and the tenth 21. The table is thus in order without sorting.
        season->GetTeamStatsById(team->Id)->Wins = 30 - int(tables[team->Conference].size());
        tables[team->Conference].push_back(team->Id);
    }
    season->CollegeChangeDivisions();
    for (auto& [division, teams] : tables)
        for (int place = 0; place < 10; ++place) {
            // The first two move up unless they are in the top division, the last two down unless
            // they are in the lowest. From division 1, places 0 and 1 go to 0 and places 8 and 9
            // to 2, so each division keeps its ten clubs.
            const int moved = place < 2 && division > 0 ? -1 : place > 7 && division < 2 ? 1 : 0;
            EXPECT_EQ(season->GetTeamById(teams[place])->Conference, division + moved) << division << ", " << place;
        }
}

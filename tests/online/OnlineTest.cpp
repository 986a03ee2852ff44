#include "DataContainer.h"
#include "GameTest.h"
#include "JsonConverter.h"
#include "MpMatch.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

// The game's own calls to the real program that keeps the other coaches.
class OnlineTest : public GameTest {
protected:
    // Passes errors on, for which QCoro::waitFor would wait for ever.
    template <class T> static T Await(QCoro::Task<T> task) {
        std::exception_ptr error;
        const auto answer = QCoro::waitFor(Answered(std::move(task), error));
        if (error) std::rethrow_exception(error);
        return *answer;
    }

    template <class T> static QCoro::Task<std::optional<T>> Answered(QCoro::Task<T> task, std::exception_ptr& error) {
        try {
            co_return co_await task;
        } catch (...) {
            error = std::current_exception();
        }
        co_return std::nullopt;
    }

    static PlayfabService& Backend() { return PlayfabService::Instance(); }
    static void LogIn() {
        QCoro::waitFor(Backend().LogIn());
        ASSERT_TRUE(Backend().IsLoggedIn());
    }
    static PondleUser Me() { return *Await(PondleApi::GetUserAccount(Backend().GetSessionId())); }

    // As the login screen does.
    std::shared_ptr<SoccerTeam> Join() {
        const auto season = FoundLeague();
        const auto club = season->getTeamById(DataContainer::Instance().getPlayerTeamId());
        LogIn();
        PondleService::Instance().SaveUserAccount(Await(PondleApi::Login(Backend().GetSessionId(), Backend().GetGamerTag())));
        const QString strategies = JsonConverter::ToJson(club->GetStrategies());
        EXPECT_TRUE(Await(PondleApi::SaveTeam(Backend().GetSessionId(), JsonConverter::ToJson(club), strategies)).success);
        return club;
    }

    static bool PlayRanked(const std::shared_ptr<SoccerTeam>& club) {
        const auto opponent = Await(PondleApi::PlayRankedGame(Backend().GetSessionId()));
        const auto game = MpMatch::Prepare(club, MpMatch::ReadClub(opponent.TeamAsJson));
        const auto score = MpMatch::Play(*game);
        const auto answer = Await(PondleApi::OnRankedGamePlayed(Backend().GetSessionId(), opponent.gamerTag, score->FinalHomeTeamScore, score->FinalVisitorTeamScore));
        EXPECT_EQ(answer.Points > 0, game->HomeScore > game->VisitorScore);
        return game->HomeScore > game->VisitorScore;
    }
};

TEST_F(OnlineTest, ACoachJoinsPlaysUntilHisEnergyIsGoneAndFindsEverythingAgain) {
    const auto club = Join();
    int wins = 0;
    for (int match = 0; match < 10; ++match) wins += PlayRanked(club);
    const auto played = Me();
    EXPECT_EQ(played.energy, 0);
    EXPECT_EQ(played.Wins, wins);
    EXPECT_GE(wins, 5);
    EXPECT_GT(played.Elo, 700);
    EXPECT_THROW(Await(PondleApi::PlayRankedGame(Backend().GetSessionId())), std::exception);

    const QString tag = Backend().GetGamerTag();
    OnlineWorld::Instance().Close();
    Backend().EndSession();
    RestartProgram();
    LogIn();
    EXPECT_EQ(Backend().GetGamerTag(), tag);
    EXPECT_EQ(Me().Elo, played.Elo);
    EXPECT_EQ(Me().TeamName, club->Name);
}

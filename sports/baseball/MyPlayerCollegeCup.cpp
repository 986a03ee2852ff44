/*
 * Builds a short cup around the user's own player, who takes part as an all-star copy in the first
 * club. The other clubs are made of generated players, and their records are rolled rather than
 * played. Index 0 is his club throughout: GenerateTeams puts it there, and AcceptToCoachTeam and
 * LetHimStart count on it. LetHimStart has to run before each match, so it follows both the setup
 * and every PlayGame, which rotates the starters.
 */
#include "MyPlayerCollegeCup.h"
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "UniversityEngine.h"

SAVED(MyPlayerCollegeCup)

namespace {

std::shared_ptr<BaseballPlayer> CopyOf(const SportsPlayer& player) {
    // The type is tested so that the whole pitcher or batter is copied, not just the part they
    // share.
    if (const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player)) return std::make_shared<BaseballPitcher>(DeepCopy(*pitcher));
    return std::make_shared<BaseballBatter>(DeepCopy(dynamic_cast<const BaseballBatter&>(player)));
}

std::shared_ptr<BaseballTeam> GenerateTeam(const UniversityMetadata& university) {
    auto& container = DataContainer::Instance();
    const auto team = std::make_shared<BaseballTeam>("", UniversityEngine::GetInstance().GetUniversityName(university), university.Color);
    team->Logo = university.Logo;
    team->FillEmptyPlayerSpots(container.GetListLastNames());
    return team;
}

}

// His own university first, then five others. The year's games are behind them all: his team has had a good one.
void MyPlayerCollegeCup::GenerateTeams(const Season& season, const ScoutingMetadata&) {
    constexpr int GAMES = 11, FEWEST_WINS = 8, MOST_WINS_OF_OTHERS = 9;
    const auto players = season.GetAllListPlayers();
    const auto player = std::ranges::find(players, true, &SportsPlayer::IsMyFranchisePlayer);
    if (player == players.end()) throw std::runtime_error("Nobody is there to play for a university");
    auto universities = UniversityEngine::GetInstance().UniversityMetadatas.ListMetadatas;
    // The order matters: shuffling makes the rivals random, the stable partition then moves his
    // university to the front, and the cut comes last so that it can't remove him.
    ListExtensions::Shuffle(universities);
    std::ranges::stable_partition(universities, [&](auto& university) { return university.Id == (*player)->UniversityId; });
    universities.resize(std::min<std::size_t>(universities.size(), US_CONTINENT_ID + 1));
    for (auto& university : universities) {
        const auto team = ListTeams.emplace_back(GenerateTeam(university));
        // True for the first club only, as long as ListTeams was empty at the start.
        const bool isOwn = ListTeams.size() == 1;
        if (isOwn) {
            const auto star = CopyOf(**player);
            star->BecomesAllStar();
            team->AddNewPlayer(star, false);
        }
        for (auto& other : team->GetListAllPlayers()) other->Gender = season.GetPlayersGender();
        team->ApplyEnergyBonus(100);
        team->OrganizePositions();

        SportsTeamStats& record = ListTeamStats.emplace_back(team->Id);
        // His team has at least 8 wins: 8 wins of 11 games leave 3 losses.
        record.Wins = isOwn ? RandomExtension::NextInt(FEWEST_WINS, GAMES) : RandomExtension::NextInt(0, MOST_WINS_OF_OTHERS);
        record.Loses = GAMES - record.Wins;
    }
    AcceptToCoachTeam(0);
    LetHimStart();
}

void MyPlayerCollegeCup::PlayGame(GameScore& game) const {
    BaseballWorldCup::PlayGame(game);
    LetHimStart();
}

// A pitcher won't get another week like this one: he starts every game.
void MyPlayerCollegeCup::LetHimStart() const {
    auto& pitchers = ListTeams[0]->listPitchers;
    const auto star = std::ranges::find(pitchers, true, &SportsPlayer::IsMyFranchisePlayer);
    // Moves him to the front and the pitchers before him one place back: A, B, star, C becomes
    // star, A, B, C. A batter isn't in this list, so nothing moves for him.
    if (star != pitchers.end()) std::rotate(pitchers.begin(), star, star + 1);
    ListTeams[0]->ApplyEnergyBonus(100);
}

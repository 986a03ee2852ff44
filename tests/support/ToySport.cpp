/*
 * Plays a league in which a match weighs the average ratings of two teams against one roll of the
 * dice and books the result in the score and in the players. ToySport hands out the parts (teams,
 * season, rules, tables, awarder), and the shared base classes call into them. The state of a year
 * lives in ToySeason, where ToyAwarder leaves the id of the elected player for GetSeasonMvpId to
 * return. Open has to run before the sport can be chosen.
 */
#include "ToySport.h"
#include "Awarder.h"
#include "DataContainer.h"
#include "GameDayOf.h"
#include "ListExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SeasonOf.h"
#include "SportTables.h"
#include "SportsSeasonHistory.h"
#include "TeamOf.h"

class ToyPlayer : public SportsPlayer {
public:
    int Skill = 50, SeasonWins = 0;

    int GetPlayerPrice() const override { return Skill / 10; }
    // Each level of training adds two, and the sum is held within 1 to 99: Skill 95 with a
    // TrainingBonus of 4 would make 103 and counts as 99. Skill itself stays untouched, so price,
    // merit and retirement don't notice the training.
    int GetPlayerRating() const override { return std::clamp(Skill + 2 * TrainingBonus, 1, 99); }
    bool IsReadyForRetirement() const override { return Age > 34; }
    bool ShouldRetireBecauseOfPerformance() const override { return Skill < 20; }
    bool IsMvp() const override { return false; }
    void EvolvePlayerIfNeeded() override {}
    void CheckForTitles() override {}
    bool IsPlayingAtPosition(const QString&) const override { return true; }
    void FinishGame(bool hasTeamWon, bool, int) override { ++SeasonGames, SeasonWins += hasTeamWon; }
    bool IsHot() const override { return false; }
    bool IsCold() const override { return false; }
    bool HasReceivedSixthStarTraining() const override { return false; }
    int GetGeneralTrainingLevel() const override { return TrainingBonus; }
    double GetSeasonMerit() const override { return SeasonWins * Skill; }
    double GetMeritOfWeek() const override { return Skill; }
    void StartNewWeek() override {}
    void UpdatePlayerAfterSeason(bool fromPreSeason) override {
        SportsPlayer::UpdatePlayerAfterSeason(fromPreSeason);
        SeasonWins = 0;
        // Up to 27 he gains two, from 28 on he loses two. No limit is kept here; GetPlayerRating
        // does that when it reads the value.
        Skill += Age < 28 ? 2 : -2;
    }
};

class ToyTeam : public TeamOf<ToyPlayer> {
public:
    static constexpr std::size_t SQUAD = 8;

    std::vector<Need> listTeamNeeds() const override { return {{"", ListPlayers.size() < 2 * SQUAD ? 1 : 0}}; }
    void OrganizePositions() override {}
    void ChangeStrategy() override {}
    int CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const override {
        // How many the club would be short of eight after the trade: with 8 players, 2 sent and 1
        // received, 10 - 9 = 1. Both sums become int before the subtraction, as unsigned ones
        // would wrap around instead of falling below 0.
        return std::max(0, int(SQUAD + sent.size()) - int(ListPlayers.size() + received.size()));
    }
    void FillEmptyPlayerSpots(const std::vector<QString>& lastNames) override {
        // Only the size of ListPlayers ends this loop, so it relies on AddNewPlayer putting the
        // player in there.
        while (ListPlayers.size() < SQUAD) {
            const auto player = std::make_shared<ToyPlayer>();
            player->Name = ListExtensions::Sample(lastNames);
            player->Skill = RandomExtension::NextInt(30, 90);
            AddContractToPlayerAtTeamGen(*player);
            AddNewPlayer(player, false);
        }
    }
    void GenerateTeam(const Rosters&, const SeasonConfig&) override { FillEmptyPlayerSpots(DataContainer::Instance().GetListLastNames()); }
    double Strength() const {
        double sum = 0;
        for (auto& player : ListPlayers) sum += player->GetPlayerRating();
        // An average, so a larger squad isn't stronger for its size. It needs at least one player,
        // since 0.0 / 0.0 is not a number.
        return sum / double(ListPlayers.size());
    }
};

class ToyScore : public GameScore {
public:
    int Home = 0, Visitor = 0;

    // There is no flag for it: 0 to 0 means still to be played, so a draw can't be expressed.
    bool HasBeenPlayed() const override { return Home != Visitor; }
    int GetHomeTeamScore() const override { return Home; }
    int GetVisitorTeamScore() const override { return Visitor; }
    void Copy(const ToyScore& other) { *this = other; }
};

class ToyDay : public GameDayOf<ToyScore> {};

class ToySeason : public SeasonOf<ToyTeam, SportsTeamStats, ToyDay> {
public:
    std::shared_ptr<ToyTeam> freeAgentsTeam;
    std::vector<QString> SemiFinals;
    QString MvpPlayerId;

    void PlayGame(GameScore& game) override {
        auto& score = dynamic_cast<ToyScore&>(game);
        const auto home = GetTeamById(game.homeTeamId), visitor = GetTeamById(game.visitorTeamId);
        // Equal teams give a threshold of 50; an average of 60 at home against 50 gives 80. Only
        // the winner then gets points, at least 1, while the loser stays at 0, which is what
        // HasBeenPlayed relies on.
        const bool hasHomeWon = RandomExtension::RollD100() <= 50 + 3 * (home->Strength() - visitor->Strength());
        (hasHomeWon ? score.Home : score.Visitor) = RandomExtension::NextInt(1, 9);
        for (auto& player : home->ListPlayers) player->FinishGame(hasHomeWon, true, 0);
        for (auto& player : visitor->ListPlayers) player->FinishGame(!hasHomeWon, true, 0);
    }
    // Pointers to the season's own lists, the earlier round first, so what is written through them
    // is what gets saved.
    std::vector<std::vector<QString>*> GetPlayoffsRounds() override { return {&SemiFinals, &ListPlayoffsFinaleTeamIds}; }
    bool IsPlayerWorthyOfTheHall(const SportsPlayer& player) const override { return player.GetPlayerRating() > 90; }
    QString GetSeasonMvpId() const override { return MvpPlayerId; }

protected:
    std::shared_ptr<ToyTeam>& FreeAgents() override { return freeAgentsTeam; }
};

SAVED(ToyPlayer, ListSeasonWars, Skill, SeasonWins)
SAVED(ToyTeam, ListPlayers)
UNSAVED(ToyTeam, PointsAllowed, PointsScored, MvpCount, RookieYearCount)
SAVED(ToyScore, Home, Visitor)
SAVED(ToyDay, listGameScores)
SAVED(ToySeason, ListTeams, ListTeamsStats, freeAgentsTeam, SemiFinals, CurrentPlayoffsStep, MvpPlayerId)
UNSAVED(ToySeason, IsAcceptingTradeNotifications)

namespace {

// The left-handed aren't compared with the others.
class ToyTables : public SportTables {
    QStringList Kinds() const override { return {"left", "right"}; }
    // Even numbers are 0 and odd ones 1, in the order of Kinds: number 7 is "right".
    int KindOf(const SportsPlayer& player) const override { return player.JerseyNumber % 2; }
};

class ToyAwarder : public Awarder {
    bool HasWinnerOfEachKind(LeagueDay::Event award) const override { return award == LeagueDay::MostValuable; }
    int GetTitle(LeagueDay::Event, const SportsPlayer&) const override { return 1; }
    double GetCoachScore(Season& season, const SportsTeam& team) const override { return season.GetTeamStatsById(team.Id)->Wins; }
    void OnElected(Season& season, LeagueDay::Event, const SportsPlayer& winner, SportsTeam&) const override {
        // One id is kept, so a later election replaces it.
        dynamic_cast<ToySeason&>(season).MvpPlayerId = winner.Id;
    }
};

}

void ToySport::Open() {
    static ToySport sport;
    const auto types = All();
    // Several tests may call Open in one run; the sport is entered once. It is static because the
    // registry goes on using this very object.
    if (!std::ranges::count(types, TYPE)) Add(TYPE, sport);
}

const LeagueRules& ToySport::GetRules(const SeasonConfig&) const {
    // Returned by reference, hence static, and the same for every config. The vote on day 13 falls
    // before the 14 days are over, and PlayoffsWins has two entries, as GetPlayoffsRounds has two
    // rounds.
    static const LeagueRules rules = {.Clubs = 8, .PreseasonDays = 2, .SeasonDays = 14, .DraftDay = LeagueRules::NEVER, .Calendar = {},
                                      .Votes = {{13, LeagueDay::MostValuable}}, .PlayoffsClubs = 4, .PlayoffsWins = {2, 3}, .FullSquad = 12};
    return rules;
}

const SportTables& ToySport::Tables() const {
    static const ToyTables tables;
    return tables;
}

const Awarder& ToySport::GetAwarder() const {
    static const ToyAwarder awarder;
    return awarder;
}

std::shared_ptr<SportsTeam> ToySport::MakeTeam(const QString& city, const QString& name, const QString& color) const {
    // Comes without players; GenerateTeam or FillEmptyPlayerSpots brings them.
    const auto team = std::make_shared<ToyTeam>();
    team->City = city, team->Name = name, team->Color = color;
    return team;
}

std::shared_ptr<Season> ToySport::MakeSeason() const { return std::make_shared<ToySeason>(); }

std::shared_ptr<SportsSeasonHistory> ToySport::DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const {
    return std::make_shared<SportsSeasonHistory>(year, season.PlayoffsChampionTeamId, false, coachTeam.Id, 0, 0);
}

std::shared_ptr<SeasonStatsHistory> ToySport::DescribePlayers(Season&, const SportsTeam&, int) const { return std::make_shared<SeasonStatsHistory>(); }

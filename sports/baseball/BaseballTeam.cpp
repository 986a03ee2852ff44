/*
 * Builds and keeps a baseball club's squad, and works out from it the club's strength, its needs
 * and the men it lacks. Nearly all of this reads two shared lists, whose order is the line-up, so
 * whatever changes them must keep that order meaningful. New men enter through AddNewPlayer
 * without a place; GenerateTeam therefore fills the squad first, from existing players, students
 * or random ones, and calls OrganizePositions last. The remaining methods adjust the strategies
 * and pay for a batter's change of position.
 */
#include "BaseballTeam.h"
#include "BaseballGameConsts.h"
#include "DataContainer.h"
#include "LeagueRules.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "Season.h"
#include "SeasonConfig.h"

SAVED(BaseballTeam, listBatters, listPitchers, stealStrategy, pitchingStrategy, draftBattersStrategy, draftPitchersStrategy, teamStrategyLearner,
      MvpBattersCount, MvpPitchersCount, CloserYearCount, MipBattersCount, RookieYearCount, PointsAllowed, PointsScored, MvpCount)

using namespace BaseballGameConsts;

namespace {

// Two men for each place, but one catcher and one shortstop.
constexpr BaseballBatter::PositionType SQUAD[] = {
    BaseballBatter::FirstBase, BaseballBatter::FirstBase, BaseballBatter::SecondBase, BaseballBatter::SecondBase, BaseballBatter::ThirdBase,
    BaseballBatter::ThirdBase, BaseballBatter::RightField, BaseballBatter::RightField, BaseballBatter::CenterField, BaseballBatter::CenterField,
    BaseballBatter::LeftField, BaseballBatter::LeftField, BaseballBatter::Catcher, BaseballBatter::ShortStop};
// Together with the fourteen batters of SQUAD, a generated club aims at 23 men.
constexpr int SQUAD_PITCHERS = 9;

// Goes by the present role and not by IsStarter, which CountMissingPlayers reads instead.
bool IsReliever(const std::shared_ptr<BaseballPitcher>& pitcher) { return !pitcher->IsInRotation(); }

// Counts who is at home at a position, wherever he stands in the present line-up.
int CountAt(const BaseballTeam::BatterList& batters, int position) { return int(std::ranges::count(batters, position, &BaseballBatter::preferedPosition)); }

}

BaseballTeam::BaseballTeam() : draftBattersStrategy(RandomExtension::NextInt(0, 5)), draftPitchersStrategy(RandomExtension::NextInt(0, 5)) {}

// Delegates to the default constructor because the two draft strategies have no initial value in
// the class and would otherwise stay unset.
BaseballTeam::BaseballTeam(const QString& city, const QString& teamName, const QString& color) : BaseballTeam() {
    City = city;
    Name = teamName;
    Color = color;
}

// Batters come before pitchers. The list is new but shares the players, so a change made to one of
// them through it reaches the squad.
SportsTeam::PlayerList BaseballTeam::GetListAllPlayers() const {
    SportsTeam::PlayerList players(listBatters.begin(), listBatters.end());
    players.insert(players.end(), listPitchers.begin(), listPitchers.end());
    return players;
}

void BaseballTeam::SetListAllPlayers(const SportsTeam::PlayerList& players) {
    // The old batters are kept because FillLineup compares them, place by place, with the new list
    // to see who has left the nine.
    const BatterList former = std::exchange(listBatters, CastList<BaseballBatter>(players));
    listPitchers = CastList<BaseballPitcher>(players);
    // The rotation must be one unbroken block at the front, since RotateStarters takes the first
    // man outside it as the start of the bullpen. Being stable, the partition keeps the order
    // within both groups.
    std::ranges::stable_partition(listPitchers, &BaseballPitcher::IsInRotation, [](auto& pitcher) -> auto& { return *pitcher; });
    if (!IsFreeAgentsTeam()) FillLineup(former);
}

// Whoever comes begins on the bench or behind the others.
void BaseballTeam::AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) {
    // Whoever is here already is left alone, or a second call would send a man of the nine to the
    // bench.
    if (!newPlayer || HasPlayer(*newPlayer)) return;
    // A position brought from another club must go before he joins: two men could otherwise hold
    // the same place, and getBatterByPosition would find only the first.
    if (const auto batter = std::dynamic_pointer_cast<BaseballBatter>(newPlayer)) batter->currentPosition = BaseballBatter::Bench;
    if (const auto pitcher = std::dynamic_pointer_cast<BaseballPitcher>(newPlayer)) pitcher->IsSetAsReliever = pitcher->IsSetAsCloser = false;
    SportsTeam::AddNewPlayer(newPlayer, organizesLineup);
}

std::shared_ptr<BaseballPlayer> BaseballTeam::GetPlayerById(const QString& playerId) const {
    if (const auto batter = getBatterById(playerId)) return batter;
    return getPitcherById(playerId);
}

// Gives null if nobody stands there. Many may share the bench, so asking for Bench gives the first
// substitute in the list.
std::shared_ptr<BaseballBatter> BaseballTeam::getBatterByPosition(PositionType position) const {
    const auto batter = std::ranges::find(listBatters, position, &BaseballBatter::currentPosition);
    return batter == listBatters.end() ? nullptr : *batter;
}

BaseballTeam::BatterList BaseballTeam::BattingLineup() const {
    // A club with too few batters gets a shorter line-up, not an error.
    return {listBatters.begin(), listBatters.begin() + std::min<std::size_t>(listBatters.size(), BATTING_LINEUP_COUNT)};
}

// Filters a copy and keeps its order, so the first man in the result is the next to start.
BaseballTeam::PitcherList BaseballTeam::ListStarters() const {
    PitcherList starters = listPitchers;
    std::erase_if(starters, IsReliever);
    return starters;
}

BaseballTeam::PitcherList BaseballTeam::ListRelievers() const {
    PitcherList relievers = listPitchers;
    std::erase_if(relievers, std::not_fn(IsReliever));
    return relievers;
}

// Averages the fielders at the places where they stand now, not where they are at home. The
// designated hitter doesn't field and is left out of sum and count. The division drops the
// fraction: eight fielders with 563 in all give 70.
int BaseballTeam::TeamDefenseRating() const {
    if (listBatters.size() < BATTING_LINEUP_COUNT) return 0;
    int sum = 0, fielders = 0;
    for (auto& batter : BattingLineup()) {
        if (batter->currentPosition == BaseballBatter::DesignatedHitter) continue;
        sum += batter->GetRealDefenseRating(batter->currentPosition);
        ++fielders;
    }
    return fielders == 0 ? 0 : sum / fielders;
}

int BaseballTeam::GetProjectedWins() const {
    double wars = 0;
    for (auto& player : GetListAllPlayers()) {
        const double projected = player->GetProjectedWar();
        // A projection of 0 is replaced by the player's level plus one. Projections of 2.5 and 0,
        // the latter at level 1, add up to 4.5 and so to 9 wins.
        wars += projected == 0 ? player->PlayerLevel + 1 : projected;
    }
    return int(2 * wars);
}

// By who is there: nobody at all is worst, and of three men at a place none is missed.
std::vector<SportsTeam::Need> BaseballTeam::listTeamNeeds() const {
    constexpr double NOBODY = 2, HIGHEST = 2.5;
    // The more the ratings fall short of what is wanted, the greater the need, up to HIGHEST.
    // Players on international contracts are passed over; more than the given number of others
    // makes the need 0.
    const auto need = [&](const auto& players, const auto& isThere, int most, int wanted) {
        int sum = 0, count = 0;
        for (auto& player : players) {
            if (!isThere(*player) || (player->CurrentContract && player->CurrentContract->isInternational)) continue;
            sum += player->GetPlayerRating();
            ++count;
        }
        return count == 0 ? NOBODY : count > most ? 0 : std::min(HIGHEST, (wanted - sum) / 100.0);
    };
    std::vector<Need> needs;
    for (int position = 0; position < BaseballBatter::POSITIONS_COUNT; ++position) {
        const auto isThere = [&](const BaseballBatter& batter) { return batter.preferedPosition == position; };
        // A lone man is measured against 200, a pair against 100: one rated 70 leaves a need of
        // 1.3, while two rated 70 and 60 give -0.3.
        needs.push_back({BaseballBatter::POSITIONS_LIST[position], need(listBatters, isThere, 2, CountAt(listBatters, position) > 1 ? 100 : 200)});
    }
    // Below the ideal number the need is that of an empty place, however good the pitchers are.
    // Only from there on do ratings count, against 350.
    const bool needsStarters = int(ListStarters().size()) < IDEAL_STARTERS_COUNT, needsRelievers = int(ListRelievers().size()) < IDEAL_RELIEVERS_COUNT;
    needs.push_back({BaseballPitcher::STARTER_POSITION_LETTERS,
                     needsStarters ? NOBODY : need(listPitchers, [](auto& pitcher) { return pitcher.IsInRotation(); }, 4, 350)});
    needs.push_back({BaseballPitcher::RELIEVER_POSITION_LETTERS,
                     needsRelievers ? NOBODY : need(listPitchers, [](auto& pitcher) { return !pitcher.IsInRotation(); }, 5, 350)});
    return needs;
}

// Twelve men who bat, and enough arms to start and to relieve.
int BaseballTeam::CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const {
    int batters = 0, starters = 0, pitchers = 0;
    // Counts the squad as it would be after the exchange: a man received adds one, a man sent
    // takes one away. A starter who works in the bullpen still counts as a starter, as he could go
    // back.
    const auto count = [&](const SportsPlayer& player, int sign) {
        const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
        (pitcher ? pitchers : batters) += sign;
        if (pitcher && pitcher->IsStarter) starters += sign;
    };
    for (auto& player : GetListAllPlayers()) count(*player, 1);
    for (auto& player : received) count(*player, 1);
    for (auto& player : sent) count(*player, -1);
    const int missingStarters = std::max(0, MIN_STARTERS_COUNT - starters);
    // A new starter also fills a gap among the pitchers, so the larger shortage counts, not the
    // sum: two starters and three pitchers missing make three men. Missing batters are added on
    // top.
    return std::max(0, MIN_BATTERS_COUNT - batters) + std::max(missingStarters, MIN_STARTERS_COUNT + MIN_RELIEVERS_COUNT - pitchers);
}

bool BaseballTeam::IsPlayerWorthyOfExtension(const SportsPlayer& player, const LeagueRules& rules) const {
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    // The pitcher himself is still in these counts. With relievers exactly at the minimum, losing
    // him would leave too few, hence <= there. Whoever isn't needed for numbers is judged by the
    // common rules.
    if (pitcher && (pitcher->IsStarter ? int(ListStarters().size()) < IDEAL_STARTERS_COUNT : int(ListRelievers().size()) <= MIN_RELIEVERS_COUNT)) return true;
    return SportsTeam::IsPlayerWorthyOfExtension(player, rules);
}

void BaseballTeam::GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) {
    constexpr double MIN_MONEY = 150, MONEY_ABOVE_PAYROLL = 5, COLLEGE_MONEY = 140;
    const auto& lastNames = DataContainer::Instance().GetListLastNames();
    if (config.IsCollegeMode()) {
        // The oldest student is a year short of COLLEGE_MAX_AGE, so his contract in MakeStudent
        // has at least one year. Free agents all start at the lowest age.
        const int oldest = IsFreeAgentsTeam() ? Season::COLLEGE_MIN_AGE : Season::COLLEGE_MAX_AGE - 1;
        for (auto& place : ListOpenPlaces()) AddNewPlayer(MakeStudent(place, RandomExtension::NextInt(Season::COLLEGE_MIN_AGE, oldest)), false);
        // The club can pay everybody it has and keeps a little over: a payroll of 160 gives 165,
        // one of 100 gives 140.
        SetTeamMoney(std::max(currentPayroll() + MONEY_ABOVE_PAYROLL, COLLEGE_MONEY));
        return OrganizePositions();
    }
    if (!config.IsUsingRandomRosters) AddExistingPlayersToTeam(existingPlayers);
    // Starts at the number of batters already there, whatever their positions: with ten, only two
    // left fielders, a catcher and a shortstop are added. Places still without a man are left to
    // FillEmptyPlayerSpots.
    for (std::size_t i = listBatters.size(); i < std::size(SQUAD); ++i) AddRandomBatter(lastNames, SQUAD[i], SportsPlayer::GetRandomPlayerLevel());
    int starters = int(ListStarters().size());
    while (int(listPitchers.size()) < SQUAD_PITCHERS)
        AddRandomPitcher(lastNames, starters++ < IDEAL_STARTERS_COUNT, SportsPlayer::GetRandomPlayerLevel());
    // Set before the stop-gaps arrive, so their contracts don't raise the sum.
    SetTeamMoney(std::max(currentPayroll() + MONEY_ABOVE_PAYROLL, MIN_MONEY));
    FillEmptyPlayerSpots(lastNames);
    OrganizePositions();
}

// Two men for each place, and nine pitchers. Who plays elsewhere fills a place, too.
std::vector<QString> BaseballTeam::ListOpenPlaces() const {
    std::vector<QString> open;
    int wanted[BaseballBatter::POSITIONS_COUNT] = {};
    // A place is open from the first mention in SQUAD that exceeds the men at home there: with one
    // first baseman, the first mention is filled and the second is open.
    for (const auto position : SQUAD)
        if (++wanted[position] > CountAt(listBatters, position)) open.push_back(BaseballBatter::POSITIONS_LIST[position]);
    // No more places stay open than batters are missing from fourteen. Thirteen batters with three
    // first basemen, but no catcher or shortstop, leave two places open; only the catcher's, which
    // comes first in SQUAD, is kept.
    open.resize(std::min<std::size_t>(open.size(), std::max(0, int(std::size(SQUAD)) - int(listBatters.size()))));
    int starters = int(ListStarters().size());
    for (int pitchers = int(listPitchers.size()); pitchers < SQUAD_PITCHERS; ++pitchers)
        open.push_back(starters++ < IDEAL_STARTERS_COUNT ? BaseballPitcher::STARTER_POSITION_LETTERS : BaseballPitcher::RELIEVER_POSITION_LETTERS);
    return open;
}

// Whoever is older than a freshman has grown since he came.
std::shared_ptr<BaseballPlayer> BaseballTeam::MakeStudent(const QString& place, int age) {
    const QString name = ListExtensions::Sample(DataContainer::Instance().GetListLastNames());
    const bool isStarter = place == BaseballPitcher::STARTER_POSITION_LETTERS;
    std::shared_ptr<BaseballPlayer> student;
    if (isStarter || place == BaseballPitcher::RELIEVER_POSITION_LETTERS) student = BaseballPitcher::GeneratePitcher(name, SportsPlayer::PLAYER_LEVEL_ROOKIE, isStarter);
    else {
        // An index in POSITIONS_LIST is also the PositionType, so the place must be given in the
        // letters of that list, as ListOpenPlaces does.
        const auto position = std::ranges::find(BaseballBatter::POSITIONS_LIST, place, [](const char* letters) { return QString(letters); });
        student = BaseballBatter::GenerateBatter(name, PositionType(position - std::begin(BaseballBatter::POSITIONS_LIST)), SportsPlayer::PLAYER_LEVEL_ROOKIE);
    }
    student->Age = age;
    // Each year in college moves a point from Potential to PotentialBonus, until none is left: two
    // years turn a Potential of 5 into 3 and add 2 to the bonus.
    for (int year = Season::COLLEGE_MIN_AGE; year < age && student->Potential > 0; ++year) --student->Potential, ++student->PotentialBonus;
    if (age > Season::COLLEGE_MIN_AGE) student->PlayerLevel = SportsPlayer::PLAYER_LEVEL_NORMAL;
    // Comes last because the price is asked of the finished student. The contract runs out when he
    // reaches COLLEGE_MAX_AGE.
    student->CurrentContract = std::make_shared<SportsContract>(Season::COLLEGE_MAX_AGE - age, student->GetPlayerPrice(), false, false);
    return student;
}

// Stop-gaps, who won't get any better. One comes for each place where nobody is at home.
void BaseballTeam::FillEmptyPlayerSpots(const std::vector<QString>& lastNames) {
    // Writes into the player's contract, so it may only be given somebody who has one.
    const auto asStopGap = [](const std::shared_ptr<BaseballPlayer>& player) {
        player->Potential = 0;
        player->CurrentContract->IsScrubContract = true;
    };
    const auto addBatter = [&](PositionType position) {
        asStopGap(AddRandomBatter(lastNames, position, SportsPlayer::PLAYER_LEVEL_ROOKIE, SportsPlayer::ROOKIE_LEVEL_COEFF));
    };
    // Positions come before numbers: a club with enough batters but no catcher still gets one. The
    // designated hitter needs no man of his own.
    for (int position = 0; position < BaseballBatter::DesignatedHitter; ++position)
        while (CountAt(listBatters, position) == 0) addBatter(PositionType(position));
    while (int(listBatters.size()) < MIN_BATTERS_COUNT) addBatter(SQUAD[RandomExtension::NextInt(0, int(std::size(SQUAD)) - 1)]);
    const auto addPitchers = [&](bool isStarter, int missing) {
        constexpr double GOOD_ERA = 4.5;
        for (; missing > 0; --missing) {
            const auto pitcher = AddRandomPitcher(lastNames, isStarter, SportsPlayer::PLAYER_LEVEL_ROOKIE, SportsPlayer::ROOKIE_LEVEL_COEFF);
            // A lower ERA is better, so a stop-gap who turns out at 4.2 is made worse, while one
            // at 4.8 stays as he is.
            if (pitcher->Era() < GOOD_ERA) pitcher->MakeReallyBad();
            asStopGap(pitcher);
        }
    };
    // A shortage of zero or less adds nobody.
    addPitchers(true, MIN_STARTERS_COUNT - int(ListStarters().size()));
    addPitchers(false, MIN_RELIEVERS_COUNT - int(ListRelievers().size()));
}

std::shared_ptr<BaseballBatter> BaseballTeam::AddRandomBatter(const std::vector<QString>& lastNames, PositionType position, int level, double coeff) {
    const auto batter = BaseballBatter::GenerateBatter(ListExtensions::Sample(lastNames), position, level, coeff);
    // The first batter sets the gender for everybody generated after him.
    if (!listBatters.empty()) batter->Gender = listBatters[0]->Gender;
    AddContractToPlayerAtTeamGen(*batter);
    // Passes false because men are added in series; the caller organizes the line-up once, when
    // all have come.
    AddNewPlayer(batter, false);
    return batter;
}

std::shared_ptr<BaseballPitcher> BaseballTeam::AddRandomPitcher(const std::vector<QString>& lastNames, bool isStarter, int level, double coeff) {
    const auto pitcher = BaseballPitcher::GeneratePitcher(ListExtensions::Sample(lastNames), level, isStarter, coeff);
    // The gender comes from the batters, which is why GenerateTeam adds them before the pitchers.
    if (!listBatters.empty()) pitcher->Gender = listBatters[0]->Gender;
    AddContractToPlayerAtTeamGen(*pitcher);
    AddNewPlayer(pitcher, false);
    return pitcher;
}

// Only sure runners go, so that three of four arrive in any club: it takes more to make a coach bold.
void BaseballTeam::UpdateStealsStrategy() {
    BatterFigures team;
    for (auto& batter : listBatters) team += batter->SeasonFigures;
    // Without any attempts the club is taken to succeed at 65 percent, which gives the middle
    // strategy, 3. With 41 steals in 50 attempts it is 82 percent, and so 4.
    const double success = team.StealsAttempts == 0 ? 65 : 100.0 * team.Steals / team.StealsAttempts;
    stealStrategy = success >= 85 ? 5 : success >= 80 ? 4 : success >= 65 ? 3 : success >= 60 ? 2 : 1;
}

// Each year starters whom a computer's coach has sent to the bullpen may try again.
void BaseballTeam::ChangeStrategy() {
    // The closer loses his mark as well, and stays without it until SetCloser names one again.
    for (auto& pitcher : listPitchers) pitcher->IsSetAsReliever = pitcher->IsSetAsCloser = false;
}

// The taste in prospects belongs to the coach, so both draft strategies are drawn anew, as in the
// constructor. The strategies for steals and pitching aren't touched here.
void BaseballTeam::ChangeCoach(const QString& newCoachName) {
    SportsTeam::ChangeCoach(newCoachName);
    draftBattersStrategy = RandomExtension::NextInt(0, 5);
    draftPitchersStrategy = RandomExtension::NextInt(0, 5);
}

bool BaseballTeam::ChangeBatterPosition(BaseballBatter& batter, PositionType newPosition) {
    const int price = batter.GetChangePositionPrice();
    // Every refusal comes before the payment, so a failed change costs nothing. A price equal to
    // the points at hand can still be paid.
    if (batter.HasChangedPosition || price > TrainingPoints || newPosition == batter.preferedPosition) return false;
    AddTrainingPoints(-price);
    batter.ChangePosition(newPosition);
    return true;
}

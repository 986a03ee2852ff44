/*
 * Runs a monthly climb in which a coach's club meets one fixed ladder of clubs, and each win lifts
 * him a level. Competitor.Wins is both the number of clubs beaten and the index of the next one,
 * so playing and describing read the level from it. Climb books a win for players and rivals
 * alike, and after each tenth raises a flag that blocks Play until PickBonus clears it. Entries
 * and energy come from Competition, the ladder from a resource file, the matches from World.
 */
#include "Tower.h"
#include "Clock.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "JsonConverter.h"
#include "MpMatch.h"
#include "RandomExtension.h"
#include "SoccerTeam.h"
#include "TimeUtils.h"

#include <QTimeZone>

namespace {

constexpr int ENERGY = 5, STAGE = 10, POINTS = 10, MONEY = 10;
constexpr double WEAKEST = 0.75, STRONGEST = 1.2;
constexpr const char* LEGEND = "legend";

// The values are the numbers PickBonus accepts and the indices of BONUS_PRICES, so both must keep
// the same order.
enum Bonus : int { Free, TwoEnergies, DoublePoints };

const std::vector<MpTowerLevel>& Levels() {
    static const auto levels = JsonConverter::FromResFile<std::vector<MpTowerLevel>>("Data/online/tower");
    return levels;
}

bool IsAtTheTop(const Competitor& competitor) { return competitor.Wins >= int(Levels().size()); }

}

Tower::Tower(World& world)
    : Competition(world, {.Record = "WORLD_TOWER", .Energy = ENERGY, .EnergyPeriod = qint64(TimeUtils::DAY_MS), .MatchesOfRivals = 4,
                          .Title = MpHistoryEntry::TYPE_TOWER, .LastPosition = &PondleUser::towerLastPosition, .HasNotified = &PondleUser::TowerHasNotified}) {}

// Counts months in UTC: May 2024 gives 24292, which GetStart splits again into 2024 and month 4 +
// 1.
int Tower::GetNumber(qint64 time) const {
    const QDate day = QDateTime::fromMSecsSinceEpoch(time).toUTC().date();
    return day.year() * 12 + day.month() - 1;
}
qint64 Tower::GetStart(int number) const { return QDate(number / 12, number % 12 + 1, 1).startOfDay(QTimeZone::utc()).toMSecsSinceEpoch(); }

void Tower::Describe(PondleUser& user, const CoachAccount& account) const {
    user.towerEnergy = GetEnergy(account);
    const auto competitor = Find(account);
    if (!competitor) return;
    user.towerLevel = competitor->Wins;
    user.towerMoney = competitor->Money;
    user.hasTowerChoiceToMake = competitor->HasChoiceToMake;
}

// At the top nobody is left to be played.
MpTower Tower::Describe(const CoachAccount& account) const {
    const auto competitor = Find(account);
    const std::size_t level = competitor ? std::size_t(competitor->Wins) : 0;
    MpTower tower{.IsEnabled = true, .EndTowerModeTs = GetEnd()};
    if (level < Levels().size()) tower.CurrentLevel = Levels()[level];
    if (level + 1 < Levels().size()) tower.NextLevel = Levels()[level + 1];
    return tower;
}

// A club is made when its level is first met and then kept, because MakeClub draws its players at
// random. The level must be below Levels().size(), so callers ask IsAtTheTop first. With fifty
// levels, level 0 has strength 0.75 and level 49 has 1.2.
const Tower::Club& Tower::GetClub(int level) {
    clubs.resize(Levels().size());
    Club& club = clubs[std::size_t(level)];
    const auto& [id, name, city, teamName, color, logo] = Levels()[std::size_t(level)];
    if (!club) club = World::MakeClub({.City = city, .Name = teamName, .Logo = logo, .Color = color}, WEAKEST + (STRONGEST - WEAKEST) * level / double(clubs.size() - 1));
    return club;
}

MpGameScore Tower::Play(const CoachAccount& account) {
    Competitor& competitor = Enter(account);
    if (competitor.HasChoiceToMake) throw World::Refusal("He has a choice to make first");
    if (IsAtTheTop(competitor)) throw World::Refusal("He is at the top");
    const auto own = world.GetClub(competitor.Tag), other = GetClub(competitor.Wins);
    if (!own) throw World::Refusal("He has to send his club anew");
    // Taken after the checks above, so that a match they refuse costs nothing.
    UseEnergy(competitor);
    const auto [ownScore, otherScore] = World::Play(own, other, MpMatch::Rules());
    MpGameScore score{.id = RandomExtension::GenerateId(), .homeTeamId = own->Id, .homeTeamCity = own->City, .homeTeamName = own->Name, .visitorTeamId = other->Id,
                      .visitorTeamCity = other->City, .visitorTeamName = other->Name, .homeTeamScore = ownScore, .visitorTeamScore = otherScore};
    score.homeTeam.Logo = own->Logo, score.visitorTeam.Logo = other->Logo;
    ++competitor.Matches;
    const int before = competitor.Points;
    if (score.IsPlayerWin()) Climb(competitor, Clock::NowMs());
    score.EarnedPoints = competitor.Points - before;
    Save();
    return score;
}

void Tower::Climb(Competitor& competitor, qint64 time) {
    // The doubling is tested before Wins rises: chosen after 10 wins, DoubleBelow is 20, and the
    // 11th to the 20th win bring 20 points each.
    AddPoints(competitor, competitor.Wins < competitor.DoubleBelow ? 2 * POINTS : POINTS, time);
    competitor.Money += MONEY;
    // With fifty levels the flag comes up at 10, 20, 30 and 40 wins, but not at 50, where no stage
    // is left to use a bonus.
    competitor.HasChoiceToMake = ++competitor.Wins % STAGE == 0 && !IsAtTheTop(competitor);
}

MpTowerBonusResponse Tower::PickBonus(const CoachAccount& account, int bonus) {
    Competitor& competitor = Enter(account);
    if (!competitor.HasChoiceToMake || bonus < Free || bonus > DoublePoints) throw World::Refusal("There is no such choice to make");
    MpTowerBonusResponse answer;
    answer.success = competitor.Money >= BONUS_PRICES[bonus];
    answer.Error = !answer.success;
    // With too little money the choice stays open and nothing has changed, so he can still pick a
    // cheaper one.
    if (answer.Error) return answer;
    competitor.Money -= BONUS_PRICES[bonus];
    competitor.HasChoiceToMake = false;
    if (bonus == Free) answer.EnergyBonus = RandomExtension::NextInt(1, 3) == 1;
    if (bonus == TwoEnergies) answer.EnergyBonus = 2;
    if (bonus == DoublePoints) answer.Multiplier = 2, competitor.DoubleBelow = competitor.Wins + STAGE;
    GiveEnergy(competitor, answer.EnergyBonus);
    answer.TowerMoney = competitor.Money;
    answer.TowerEnergy = competitor.Energy;
    Save();
    return answer;
}

// Every other one goes for the points.
void Tower::PlayRival(Competitor& rival, qint64 time) {
    if (IsAtTheTop(rival)) return;
    const auto [ownScore, otherScore] = World::Play(world.GetClub(rival.Tag), GetClub(rival.Wins), MpMatch::Rules());
    if (ownScore <= otherScore) return;
    Climb(rival, time);
    // The exchange stands first so that the flag is cleared whichever way the rival goes. He
    // decides at once and pays no price.
    if (std::exchange(rival.HasChoiceToMake, false) && rival.PerDay % 2 == 0) rival.DoubleBelow = rival.Wins + STAGE;
}

QString Tower::GetName() const { return DataContainer::Instance().StringProvider->GetString("tower_title"); }

void Tower::GivePrize(CoachAccount& player, int place) {
    Competition::GivePrize(player, place);
    if (place == 1) World::GiveItem(player, LEGEND, GetName(), place);
}

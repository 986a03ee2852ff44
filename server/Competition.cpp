/*
 * Runs competitions that follow one another by the clock, each with a number. GoOn ends the old
 * one, gives out prizes and titles and starts the next, so it has to be called before the rest is
 * used. Rivals play their matches only when somebody asks for the ranking or the competition ends;
 * people draw an opponent, pay with energy and hand in the result. The competitors lie in one
 * vector, and byTag keeps their positions, so both must change together.
 */
#include "Competition.h"
#include "Clock.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "TimeUtils.h"

#include <ranges>

SAVED(Competitor, Tag, PerDay, Points, Wins, Matches, Since, Energy, EnergyPeriod, Opponent, Money, DoubleBelow, HasChoiceToMake)
SAVED(Standing, Number, Competitors)

namespace {

constexpr int REMEMBERED = 8;           // competitions that went by while nobody asked, and have a winner all the same
constexpr std::size_t FAVOURITES = 10, LONGEST_RANKING = 200;
constexpr std::pair<int, const char*> PRIZES[] = {{1, "training_500"}, {10, "training_300"}, {30, "training_100"}};

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

// Of equals the first to have his points is ahead.
bool IsAhead(const Competitor* one, const Competitor* other) {
    // Points are compared the other way round, so more comes first; of Since and Tag the smaller
    // does. Tags differ, so no two competitors are ever equal.
    return std::tie(other->Points, one->Since, one->Tag) < std::tie(one->Points, other->Since, other->Tag);
}

}

// Whose record is lost has left, and who came in his place takes part.
Competition::Competition(World& world, const Rules& rules) : world(world), rules(rules) {
    const auto saved = Saver().Load<Standing>(rules.Record, false);
    standing.Number = saved.Number;
    for (auto& competitor : saved.Competitors)
        if (world.FindByTag(competitor.Tag) && !byTag.contains(competitor.Tag)) Add(competitor);
    // With a negative number none has begun; GoOn adds the rivals when it starts one.
    if (standing.Number >= 0) AddRivals();
}

Competitor& Competition::Add(const Competitor& competitor) {
    // The size before adding is the new position. Adding may move the vector, so references from
    // earlier calls must not be used afterwards.
    byTag[competitor.Tag] = standing.Competitors.size();
    return standing.Competitors.emplace_back(competitor);
}

void Competition::AddRivals() {
    // Rivals have at least one match a day. A PerDay of 0 marks a person in GoOn and PlayRivals.
    for (auto& coach : world.GetClubs())
        if (coach->IsRival() && !Find(*coach)) Add({.Tag = coach->User.gamerTag, .PerDay = RandomExtension::NextInt(1, rules.MatchesOfRivals)});
}

void Competition::Save() const { Saver().Save(rules.Record, standing, false); }

// A clock that was a little ahead, and has been set right, ends nothing.
void Competition::GoOn() {
    const qint64 time = Clock::NowMs();
    const int now = GetNumber(time);
    if (standing.Number == now || standing.Number == GetNumber(time + qint64(TimeUtils::DAY_MS))) return;
    const IDataSaver::Together together(Saver());
    const bool hasPlayers = std::ranges::any_of(standing.Competitors, [](auto& competitor) { return competitor.PerDay == 0 && competitor.Matches > 0; });
    if (hasPlayers) End();
    // The old one is skipped if End has given its title. With number 3, now 20 and 8 remembered,
    // the loop runs from 12 to 19.
    for (int missed = std::max(standing.Number + hasPlayers, now - REMEMBERED); missed < now; ++missed)
        world.AddTitle(ListExtensions::Sample(world.GetFavourites(FAVOURITES))->User.gamerTag, rules.Title, GetTitle(missed), GetStart(missed + 1));
    standing = {now};
    // The positions belong to the old vector. AddRivals looks them up through Find, so they have
    // to go first.
    byTag.clear();
    AddRivals();
    Save();
}

void Competition::End() {
    // Rivals catch up to the end and no further, even if GoOn comes days later.
    PlayRivals(GetEnd());
    const auto ranking = Rank(standing.Competitors.size());
    for (std::size_t i = 0; i < ranking.size(); ++i) {
        const auto coach = world.FindByTag(ranking[i]->Tag);
        // Rivals get no prize but keep their place: a person behind three of them is fourth.
        if (coach->IsRival() || ranking[i]->Matches == 0) continue;
        GivePrize(*coach, int(i) + 1);
        if (rules.LastPosition) coach->User.*rules.LastPosition = int(i) + 1, coach->User.*rules.HasNotified = false;
        world.Save(*coach);
    }
    // The title goes to the first, rival or not. There is one, as GoOn calls this only when a
    // person has played.
    world.AddTitle(ranking.front()->Tag, rules.Title, GetTitle(standing.Number), GetEnd());
}

void Competition::GivePrize(CoachAccount& player, int place) {
    // The limits rise, so the first that fits is the best prize: place 1 gets the first, 2 to 10
    // the second, 11 to 30 the third, and 31 none.
    const auto prize = std::ranges::find_if(PRIZES, [&](auto& prize) { return place <= prize.first; });
    if (prize != std::end(PRIZES)) World::GiveItem(player, prize->second, GetName(), place);
}

void Competition::PlayRivals(qint64 until) {
    const qint64 start = GetStart(standing.Number);
    bool havePlayed = false;
    for (auto& rival : standing.Competitors) {
        if (rival.PerDay == 0 || !world.GetClub(rival.Tag)) continue;
        const qint64 pause = qint64(TimeUtils::DAY_MS) / rival.PerDay;
        // The count of matches tells where to go on, so none is played twice. With 4 a day the
        // pause is six hours; after 2 matches the next is due 18 hours from the start.
        for (qint64 time = start + (rival.Matches + 1) * pause; time <= until; time += pause) {
            ++rival.Matches;
            PlayRival(rival, time);
            havePlayed = true;
        }
    }
    if (havePlayed) Save();
}

// The best, in their order.
std::vector<const Competitor*> Competition::Rank(std::size_t count) const {
    std::vector<const Competitor*> ranking;
    for (auto& competitor : standing.Competitors) ranking.push_back(&competitor);
    const auto last = ranking.begin() + std::ptrdiff_t(std::min(count, ranking.size()));
    std::ranges::partial_sort(ranking, last, IsAhead);
    ranking.erase(last, ranking.end());
    return ranking;
}

std::vector<PondleUser> Competition::GetRanking() {
    PlayRivals(Clock::NowMs());
    std::vector<PondleUser> rows;
    // The list is sorted, so the first one without points ends it.
    for (auto* competitor : Rank(LONGEST_RANKING) | std::views::take_while(&Competitor::Points)) {
        PondleUser& user = rows.emplace_back(world.Describe(*world.FindByTag(competitor->Tag)));
        user.Rank = int(rows.size());
        user.Score = competitor->Points;
    }
    return rows;
}

const Competitor* Competition::Find(const CoachAccount& account) const {
    const auto found = byTag.find(account.User.gamerTag);
    return found == byTag.end() ? nullptr : &standing.Competitors[*found];
}

Competitor& Competition::Enter(const CoachAccount& account) {
    if (!account.User.HasTeam || account.User.gamerTag.isEmpty()) throw World::Refusal("He has sent no club");
    const auto known = byTag.find(account.User.gamerTag);
    return known == byTag.end() ? Add({.Tag = account.User.gamerTag}) : standing.Competitors[*known];
}

qint64 Competition::GetPeriod() const { return Clock::NowMs() / rules.EnergyPeriod; }

int Competition::GetEnergy(const CoachAccount& account) const {
    const auto competitor = Find(account);
    // Energy from an earlier period counts as full again, without being written.
    return competitor && competitor->EnergyPeriod == GetPeriod() ? competitor->Energy : rules.Energy;
}

void Competition::GiveEnergy(Competitor& competitor, int energy) const {
    if (competitor.EnergyPeriod != GetPeriod()) competitor.Energy = rules.Energy;
    competitor.EnergyPeriod = GetPeriod();
    competitor.Energy += energy;
}

void Competition::UseEnergy(Competitor& competitor) const {
    // Giving nothing still refills the energy if a new period has begun.
    GiveEnergy(competitor, 0);
    if (competitor.Energy == 0) throw World::Refusal("No energy is left");
    --competitor.Energy;
}

// Who was drawn waits for his result: asked again, he is still the one, unless he can't be played any more.
PondleUser Competition::DrawOpponent(const CoachAccount& account) {
    Competitor& competitor = Enter(account);
    if (!world.GetClub(competitor.Opponent)) {
        const QString other = SampleOther(competitor);
        if (other.isEmpty()) throw World::Refusal("Nobody else has a club");
        // Only a first draw costs energy; a replacement for someone who can't be played is free.
        // Drawing comes before paying, so finding nobody costs nothing.
        if (competitor.Opponent.isEmpty()) UseEnergy(competitor);
        competitor.Opponent = other;
        Save();
    }
    return world.DescribeWithClub(*world.FindByTag(competitor.Opponent));
}

// Who can't be played gives way to the next one.
QString Competition::SampleOther(const Competitor& competitor) {
    // Reads the position from the address, so the competitor must be the one in the vector, not a
    // copy.
    const std::size_t own = std::size_t(&competitor - standing.Competitors.data()), others = standing.Competitors.size() - 1;
    const std::size_t drawn = others > 0 ? std::size_t(RandomExtension::NextInt(int(others) - 1)) : 0;
    for (std::size_t i = 0; i < others; ++i) {
        // Steps round the circle from the one after him and never lands on himself. Of 5 with own
        // 3 and drawn 2, the positions are 1, 2, 4, 0.
        const QString& tag = standing.Competitors[(own + 1 + (drawn + i) % others) % (others + 1)].Tag;
        if (world.GetClub(tag)) return tag;
    }
    return {};
}

Competitor* Competition::TakeResult(const CoachAccount& account, const QString& opponentTag) {
    Competitor& competitor = Enter(account);
    if (competitor.Opponent.isEmpty() || competitor.Opponent != opponentTag.toUpper()) return nullptr;
    // Clearing the opponent makes a result count once: the same report sent again finds nobody and
    // gets null.
    competitor.Opponent = QString();
    ++competitor.Matches;
    return &competitor;
}

void Competition::AddPoints(Competitor& competitor, int points, qint64 time) {
    // A match without points leaves Since alone, so equals are still ordered by their last gain.
    if (points <= 0) return;
    competitor.Points += points;
    competitor.Since = time;
}

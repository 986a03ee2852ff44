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
constexpr std::size_t FAVOURITES = 10;
constexpr std::pair<int, const char*> PRIZES[] = {{1, "training_500"}, {10, "training_300"}, {30, "training_100"}};

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

}

Competition::Competition(World& world, const Rules& rules)
    : world(world), standing(Saver().Load<Standing>(rules.Record, false)), rules(rules) {}

void Competition::Save() const { Saver().Save(rules.Record, standing, false); }

void Competition::GoOn() {
    const int now = GetNumber(Clock::NowMs());
    if (standing.Number == now) return;
    const IDataSaver::Together together(Saver());
    const bool hasPlayers = std::ranges::any_of(standing.Competitors, [](auto& competitor) { return competitor.PerDay == 0 && competitor.Matches > 0; });
    if (hasPlayers) End();
    for (int missed = std::max(standing.Number + hasPlayers, now - REMEMBERED); missed < now; ++missed)
        world.AddTitle(ListExtensions::Sample(world.GetFavourites(FAVOURITES))->User.gamerTag, rules.Title, GetTitle(missed), GetStart(missed + 1));
    standing = {now};
    for (auto& coach : world.GetClubs())
        if (coach->IsRival()) standing.Competitors.push_back({.Tag = coach->User.gamerTag, .PerDay = RandomExtension::NextInt(1, rules.MatchesOfRivals)});
    Save();
}

void Competition::End() {
    PlayRivals(GetEnd());
    const auto ranking = Rank();
    for (std::size_t i = 0; i < ranking.size(); ++i) {
        const auto coach = world.FindByTag(ranking[i].Tag);
        if (!coach || coach->IsRival() || ranking[i].Matches == 0) continue;
        GivePrize(*coach, int(i) + 1);
        if (rules.LastPosition) coach->User.*rules.LastPosition = int(i) + 1, coach->User.*rules.HasNotified = false;
        world.Save(*coach);
    }
    world.AddTitle(ranking.front().Tag, rules.Title, GetTitle(standing.Number), GetEnd());
}

void Competition::GivePrize(CoachAccount& player, int place) {
    const auto prize = std::ranges::find_if(PRIZES, [&](auto& prize) { return place <= prize.first; });
    if (prize != std::end(PRIZES)) World::GiveItem(player, prize->second);
}

void Competition::PlayRivals(qint64 until) {
    const qint64 start = GetStart(standing.Number);
    for (auto& rival : standing.Competitors | std::views::filter(&Competitor::PerDay)) {
        const qint64 pause = qint64(TimeUtils::DAY_MS) / rival.PerDay;
        for (qint64 time = start + (rival.Matches + 1) * pause; time <= until; time += pause) {
            ++rival.Matches;
            PlayRival(rival, time);
        }
    }
}

std::vector<Competitor> Competition::Rank() const {
    auto ranking = standing.Competitors;
    std::ranges::sort(ranking, {}, [](auto& competitor) { return std::tuple(-competitor.Points, competitor.Since, competitor.Tag); });
    return ranking;
}

std::vector<PondleUser> Competition::GetRanking() {
    PlayRivals(Clock::NowMs());
    Save();
    std::vector<PondleUser> rows;
    for (auto& competitor : Rank() | std::views::take_while([](auto& competitor) { return competitor.Points > 0; })) {
        const auto coach = world.FindByTag(competitor.Tag);
        if (!coach) continue;
        PondleUser& user = rows.emplace_back(world.Describe(*coach));
        user.Rank = int(rows.size());
        user.Score = competitor.Points;
    }
    return rows;
}

const Competitor* Competition::Find(const CoachAccount& account) const {
    const auto found = std::ranges::find(standing.Competitors, account.User.gamerTag, &Competitor::Tag);
    return found == standing.Competitors.end() ? nullptr : &*found;
}

Competitor& Competition::Enter(const CoachAccount& account) {
    if (!account.User.HasTeam) throw World::Refusal("He has sent no club");
    const auto known = std::ranges::find(standing.Competitors, account.User.gamerTag, &Competitor::Tag);
    return known == standing.Competitors.end() ? standing.Competitors.emplace_back(Competitor{.Tag = account.User.gamerTag}) : *known;
}

qint64 Competition::GetPeriod() const { return Clock::NowMs() / rules.EnergyPeriod; }

int Competition::GetEnergy(const CoachAccount& account) const {
    const auto competitor = Find(account);
    return competitor && competitor->EnergyPeriod == GetPeriod() ? competitor->Energy : rules.Energy;
}

void Competition::GiveEnergy(Competitor& competitor, int energy) const {
    if (competitor.EnergyPeriod != GetPeriod()) competitor.Energy = rules.Energy;
    competitor.EnergyPeriod = GetPeriod();
    competitor.Energy += energy;
}

void Competition::UseEnergy(Competitor& competitor) const {
    GiveEnergy(competitor, 0);
    if (competitor.Energy == 0) throw World::Refusal("No energy is left");
    --competitor.Energy;
}

// Who was drawn waits for his result: asked again, he is still the one.
PondleUser Competition::DrawOpponent(const CoachAccount& account) {
    Competitor& competitor = Enter(account);
    auto opponent = world.FindByTag(competitor.Opponent);
    if (!opponent) {
        UseEnergy(competitor);
        competitor.Opponent = SampleOther(competitor).Tag;
        opponent = world.FindByTag(competitor.Opponent);
        Save();
    }
    return world.DescribeWithClub(*opponent);
}

const Competitor& Competition::SampleOther(const Competitor& competitor) const {
    const int own = int(&competitor - standing.Competitors.data()), last = int(standing.Competitors.size()) - 1;
    const int drawn = RandomExtension::NextInt(last - 1);
    return standing.Competitors[std::size_t(drawn < own ? drawn : drawn + 1)];
}

Competitor* Competition::TakeResult(const CoachAccount& account, const QString& opponentTag) {
    Competitor& competitor = Enter(account);
    if (competitor.Opponent.isEmpty() || competitor.Opponent != opponentTag.toUpper()) return nullptr;
    competitor.Opponent = QString();
    ++competitor.Matches;
    return &competitor;
}

void Competition::AddPoints(Competitor& competitor, int points, qint64 time) {
    if (points <= 0) return;
    competitor.Points += points;
    competitor.Since = time;
}

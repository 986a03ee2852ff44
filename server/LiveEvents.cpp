/*
 * Cuts each week into two competitions, takes an event for each from a list that starts over at
 * its end, and turns scores into points by that event's own rule. A player's score counts only
 * once TakeResult has accepted it, and is saved here. A rival's match is played by the world under
 * the same event and leaves the saving to its caller.
 */
#include "LiveEvents.h"
#include "Clock.h"
#include "JsonConverter.h"
#include "TimeUtils.h"

namespace {

constexpr int ENERGY = 5;
constexpr qint64 DAY = qint64(TimeUtils::DAY_MS);
constexpr qint64 FIRST_MONDAY = 4 * DAY;        // 5 January 1970
constexpr int THURSDAY = 3;

const LiveEvent& EventOf(int number) {
    static const auto events = JsonConverter::FromResFile<std::vector<LiveEvent>>("Data/online/events");
    return events[std::size_t(number) % events.size()];
}

}

LiveEvents::LiveEvents(World& world)
    : Competition(world, {.Record = "WORLD_EVENT", .Energy = ENERGY, .EnergyPeriod = DAY, .MatchesOfRivals = 4, .Title = MpHistoryEntry::TYPE_WEEKLY}) {}

int LiveEvents::GetNumber(qint64 time) const {
    const int day = int((time - FIRST_MONDAY) / DAY);
    // Day 10 after the first Monday is a Thursday: 10 / 7 * 2 + 1 = 3, and GetStart(3) leads back
    // to day 7 + 3. The two must stay each other's inverse.
    return day / 7 * 2 + (day % 7 >= THURSDAY);
}
qint64 LiveEvents::GetStart(int number) const { return FIRST_MONDAY + (number / 2 * 7 + number % 2 * THURSDAY) * DAY; }
QString LiveEvents::GetTitle(int number) const { return EventOf(number).Name; }

void LiveEvents::Describe(PondleUser& user, const CoachAccount& account) const {
    const auto competitor = Find(account);
    user.LiveEventEnergy = GetEnergy(account);
    user.LiveEventPoints = competitor ? competitor->Points : 0;
}

LiveEvent LiveEvents::Describe() const {
    // A copy, since the list behind EventOf is shared by all calls.
    LiveEvent event = EventOf(standing.Number);
    event.IsEnabled = true;
    event.MaxEnergy = ENERGY;
    event.endDateTs = GetEnd() / 1000;
    return event;
}

std::optional<int> LiveEvents::OnPlayed(const CoachAccount& account, const QString& opponentTag, int ownScore, int otherScore) {
    Competitor* const competitor = TakeResult(account, opponentTag);
    if (!competitor) return std::nullopt;
    const int points = EventOf(standing.Number).GetPoints(ownScore, otherScore);
    competitor->Wins += ownScore > otherScore;
    AddPoints(*competitor, points, Clock::NowMs());
    Save();
    return points;
}

void LiveEvents::PlayRival(Competitor& rival, qint64 time) {
    const auto& event = EventOf(standing.Number);
    const auto [ownScore, otherScore] = world.Play(rival.Tag, SampleOther(rival), event.GameConfig);
    AddPoints(rival, event.GetPoints(ownScore, otherScore), time);
}

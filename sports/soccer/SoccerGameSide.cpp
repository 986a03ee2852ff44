/*
 * Finds who of a side stands nearest to a spot, and which line of the match report is his. The
 * constructor takes a snapshot of the line-up and notes where players already have a line; StatsOf
 * adds a missing one on first use. Since places holds indexes, the same report must be passed in
 * throughout, and the players must outlive the raw pointers.
 */
#include "SoccerGameSide.h"
#include "RandomExtension.h"
#include "SoccerTeam.h"

SoccerGameSide::SoccerGameSide(const SoccerTeam& team, const SoccerStatsByPlayer& report) : places(team.ListPlayers.size(), -1) {
    onPitch.reserve(11);
    for (int number = 0; number < int(places.size()); ++number) {
        SoccerPlayer& player = *team.ListPlayers[number];
        if (player.IsOnPitch()) onPitch.push_back({&player, player.CurrentLineupPosition, player.CurrentLineupWing, number});
        if (const auto known = report.find(player.Id); known != report.end()) places[number] = int(known - report.begin());
    }
}

// On that line, the nearest wing; one of several by chance. With nobody on the line, who is nearest to it.
SoccerPlayer* SoccerGameSide::FindNearest(WingPosition wing, PositionType line) const {
    constexpr int A_LINE = 10;          // further than any wing
    std::array<SoccerPlayer*, 8> nearest;
    int count = 0, best = std::numeric_limits<int>::max();
    for (auto& man : onPitch) {
        // Two lines and one wing away is 21, one line and one wing away is 11: the line weighs
        // more than the wing.
        const int distance = A_LINE * std::abs(man.line - line) + std::abs(man.wing - wing);
        if (distance == 0) return man.player;
        if (distance < best) best = distance, count = 0;
        if (distance == best && count < int(nearest.size())) nearest[count++] = man.player;
    }
    // An empty pitch gives null, and a lone candidate takes no roll.
    if (count <= 1) return count == 0 ? nullptr : nearest[0];
    return nearest[RandomExtension::NextInt(count - 1)];
}

SoccerPlayer* SoccerGameSide::FindKeeper() const {
    for (auto& man : onPitch)
        if (man.player->IsGoalie()) return man.player;
    // Without a goalie on the pitch, whoever is nearest to the centre of defence stands in.
    return FindNearest(SoccerPlayer::PureCenter, SoccerPlayer::Defense);
}

int SoccerGameSide::Count(PositionType line) const { return int(std::ranges::count(onPitch, line, &Man::line)); }

SoccerGameStats& SoccerGameSide::StatsOf(const SoccerPlayer& player, SoccerStatsByPlayer& report) {
    // Compared by address, so a copy of a player isn't found and ends in the exception.
    for (auto& man : onPitch)
        if (man.player == &player) return StatsOf(player, man.number, report);
    throw std::invalid_argument("He isn't on the pitch: " + player.Id.toStdString());
}

SoccerGameStats& SoccerGameSide::StatsOf(const SoccerPlayer& player, int number, SoccerStatsByPlayer& report) {
    int& place = places[number];
    if (place >= 0) return report.AtPlace(place);
    // Taken before Add, while the size is still the index that the new line will get.
    place = int(report.size());
    return report.Add(player.Id, {player.Id, player.Position});
}

#pragma once
#include "SoccerGameStats.h"

class SoccerTeam;

// A side's squad by numbers: who stands where, and which line of the report is whose. Made anew when the line-up changes.
class SoccerGameSide {
public:
    using PositionType = SoccerPlayer::PositionType;
    using WingPosition = SoccerPlayer::WingPosition;
    struct Man {
        SoccerPlayer* player;
        PositionType line;
        WingPosition wing;
        int number;                                 // in the squad
    };

    SoccerGameSide() = default;
    explicit SoccerGameSide(const SoccerTeam& team, const SoccerStatsByPlayer& report = {});

    bool IsEmpty() const { return onPitch.empty(); }
    const std::vector<Man>& OnPitch() const { return onPitch; }
    SoccerPlayer* FindNearest(WingPosition wing, PositionType line) const;
    SoccerPlayer* FindKeeper() const;               // none only without any player
    int Count(PositionType line) const;

    SoccerGameStats& StatsOf(const SoccerPlayer& player, SoccerStatsByPlayer& report);
    SoccerGameStats& StatsOf(const SoccerPlayer& player, int number, SoccerStatsByPlayer& report);

private:
    std::vector<Man> onPitch;
    std::vector<int> places;                        // in the report, by number; -1 while there is nothing to report
};

/*
 * Holds the table of soccer badges together with the numbers that limit who gets one.
 */
#pragma once
#include "SoccerPlayer.h"

// A special ability, and whose position can have it.
struct SoccerBadge {
    SoccerPlayer::BadgeType BadgeType = SoccerPlayer::LONG_RANGE_SHOOT;
    QString Name, Description, Image;
    SoccerPlayer::PositionType Position = SoccerPlayer::Goalkeeper;
};

struct SoccerBadges {
    int ProbabilityToGetBadge = 0, MinRatingToGetBadge = 0;
    std::vector<SoccerBadge> ListBadges;

    // Points into ListBadges, so changing that list can invalidate the result.
    const SoccerBadge* GetBadgeByType(SoccerPlayer::BadgeType badge) const;
    std::vector<SoccerBadge> GetAvailableBadgesByPosition(SoccerPlayer::PositionType position) const;
};

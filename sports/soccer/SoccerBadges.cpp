/*
 * Looks badges up in the loaded list, by type or by position, and lists the fields of both structs
 * for SAVED.
 */
#include "SoccerBadges.h"
#include "Saved.h"

SAVED(SoccerBadge, BadgeType, Name, Description, Image, Position)
SAVED(SoccerBadges, ProbabilityToGetBadge, MinRatingToGetBadge, ListBadges)

const SoccerBadge* SoccerBadges::GetBadgeByType(SoccerPlayer::BadgeType badge) const {
    const auto found = std::ranges::find(ListBadges, badge, &SoccerBadge::BadgeType);
    return found == ListBadges.end() ? nullptr : &*found;
}

std::vector<SoccerBadge> SoccerBadges::GetAvailableBadgesByPosition(SoccerPlayer::PositionType position) const {
    // Filters a copy, so ListBadges itself keeps the badges of the other positions.
    std::vector<SoccerBadge> badges = ListBadges;
    std::erase_if(badges, [&](auto& badge) { return badge.Position != position; });
    return badges;
}

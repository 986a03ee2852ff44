#pragma once
#include "Sport.h"

// The smallest sport there can be, with two conferences and series of matches: each player has one skill, and the better club
// mostly wins. It tries what all leagues share.
class ToySport : public Sport {
public:
    static constexpr GameType TYPE = GameType::Racing;
    static void Open();                                 // from then on it can be chosen

    const LeagueRules& GetRules(const SeasonConfig& config) const override;
    const Awarder& GetAwarder() const override;
    const SportTables& Tables() const override;
    std::shared_ptr<SportsTeam> MakeTeam(const QString& city, const QString& name, const QString& color) const override;
    std::shared_ptr<Season> MakeSeason() const override;
    std::shared_ptr<SportsSeasonHistory> DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const override;
    std::shared_ptr<SeasonStatsHistory> DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const override;
};

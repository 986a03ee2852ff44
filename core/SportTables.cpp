/*
 * Holds the answers that sports share unless they override them, and the static helpers that
 * filter, sort and format for the screens. The helpers fetch the current sport's tables
 * themselves, so a static Rank or RatingsOf still reaches the overridden KindOf, Skills and
 * HasPlayedEnough. Labels come from the string provider, which VoEngine::Start has to set before
 * these tables are asked for texts.
 */
#include "SportTables.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "MinorTeam.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "Sport.h"
#include "SportsSeasonHistory.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"

namespace {

QString Text(const char* key) { return DataContainer::Instance().StringProvider->GetString(key); }

}

// Count and Millions cut off the fraction, so 7.9 shows as 7. Average drops the leading zero,
// 0.312 becoming .312, but from 0.9995 on the value rounds to 1.000 and its first digit has to
// stay.
QString SportTables::ToText(double value, Format format) {
    switch (format) {
    case Percentage: return QString::number(NumberExtensions::WholePercent(value)) + "%";
    case Decimal: return NumberExtensions::ToSimplePercentageString(value);
    case Millions: return QString::number(int(value)) + "M";
    case TwoDecimals: return NumberExtensions::ToDoublePercentageString(value);
    case Average: return NumberExtensions::ToPercentageString(value).mid(value < 0.9995 ? 1 : 0);
    default: return NumberExtensions::ToGrouped(int(value));
    }
}

int SportTables::RatingOf(const SportsPlayer& player) const {
    const int rating = player.GetPlayerRating();
    return rating > 0 ? rating : UNKNOWN;
}

// Cut to the number of columns for his kind, so a course that follows the listed skills gets no
// rating here. With fewer skills than columns the list is simply shorter.
QList<int> SportTables::RatingsOf(const SportsPlayer& player) {
    const SportTables& tables = Sport::Current().Tables();
    const qsizetype columns = tables.SkillColumns(tables.KindOf(player)).size();
    QList<int> ratings;
    for (auto& skill : tables.Skills(player))
        if (ratings.size() < columns) ratings << skill.Rating;
    return ratings;
}

bool SportTables::HasPlayedEnough(const Season& season, const SportsPlayer& player) const {
    return season.CurrentDay <= 9 || season.HasPlayedEnough(player);
}

// Works on a copy of the season's list. A player needs at least one try a match: after 20 games 19
// tries leave him out, and without a game he still needs one. A ranking's own Counts replaces
// HasPlayedEnough altogether, its allowance for the first days included.
std::vector<std::shared_ptr<SportsPlayer>> SportTables::Rank(const Season& season, const Ranking& ranking) {
    const SportTables& tables = Sport::Current().Tables();
    auto players = season.GetAllListPlayers();
    std::erase_if(players, [&](auto& player) {
        return (ranking.Kind != ANY && tables.KindOf(*player) != ranking.Kind) ||
               (ranking.Tries && ranking.Tries(*player) < std::max(1, player->SeasonGames)) ||
               !(ranking.Counts ? ranking.Counts(season, *player) : tables.HasPlayedEnough(season, *player));
    });
    // Lowest first is done by turning the sign: 2.1 and 3.4 become -2.1 and -3.4, so 2.1 leads.
    // Equal values keep the order of the season's list.
    std::ranges::stable_sort(players, std::greater(), [&](auto& player) { return ranking.IsLowestFirst ? -ranking.Value(*player) : ranking.Value(*player); });
    return players;
}

std::vector<std::shared_ptr<SportsTeam>> SportTables::Rank(const Season& season, const TeamRanking& ranking) {
    auto teams = season.GetListTeams();
    std::ranges::stable_sort(teams, std::greater(), [&](auto& team) { return ranking.IsLowestFirst ? -ranking.Value(*team) : ranking.Value(*team); });
    return teams;
}

// The club's own squad is asked first, then the whole league, then the minor team; null means that
// none of them has him.
std::shared_ptr<SportsPlayer> SportTables::FindWhoPlayed(const SportsTeam& team, const QString& playerId) {
    if (const auto player = team.GetPlayerById(playerId)) return player;
    auto& container = DataContainer::Instance();
    const auto season = container.GetSeason();
    const auto player = season ? season->GetPlayerById(playerId) : nullptr;
    return player || !container.GetMinorTeam() ? player : container.GetMinorTeam()->GetPlayerById(playerId);
}

// Values sort downwards, so age is negated to put the youngest first: -19 comes before -34.
// Without a contract the salary he asks for stands in.
std::vector<SportTables::Order> SportTables::SearchOrders(int) const {
    const auto wages = [](const SportsPlayer& player) { return player.CurrentContract ? player.CurrentContract->money : player.GetAskedSalary(); };
    return {{Text("search_sort_salary"), wages},
            {Text("search_sort_rating"), [](auto& player) { return double(player.GetPlayerRating()); }},
            {Text("search_sort_age"), [](auto& player) { return -double(player.Age); }},
            {Text("search_sort_name"), nullptr}};
}

std::vector<SportTables::Tag> SportTables::SearchTags() const {
    return {{Text("search_veterans"), [](auto& player) { return player.Age > 30; }},
            {Text("search_low_contract"), [](auto& player) { return player.CurrentContract && player.CurrentContract->money <= 5; }}};
}

QString SportTables::LineupInText(const SportsTeam& team) const {
    QString text = team.teamCompleteName() + "\n";
    for (auto& player : team.GetListAllPlayers())
        text += QString("%1 (%2), %3\n").arg(player->Name, PlayerUiHelper::GetPlayerPositionAcronym(*player)).arg(player->GetPlayerRating());
    return text;
}

int SportTables::EnergyOf(const SportsPlayer& player) const { return player.Energy; }

std::vector<SportTables::Column> SportTables::Standings() const {
    const QStringList labels = DataContainer::Instance().StringProvider->GetStringArray("standings_columns");
    return {{labels.value(0), [](auto& stats) { return QString::number(stats.Wins); }},
            {labels.value(1), [](auto& stats) { return QString::number(stats.Loses); }},
            {labels.value(2), [](auto& stats) { return ToText(stats.Percentage(), Average); }}};
}

QString SportTables::Record(const SportsTeamStats& stats) const { return QString("%1–%2").arg(stats.Wins).arg(stats.Loses); }

QString SportTables::CoachRecord(const SportsSeasonHistory& year) const {
    return DataContainer::Instance().StringProvider->GetString("history_record_without_draws", year.CoachWins, year.CoachLoses);
}

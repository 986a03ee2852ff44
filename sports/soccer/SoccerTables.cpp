/*
 * Turns soccer players, seasons and games into the neutral rows, columns and rankings that
 * SportTables defines, so that a screen can show them without knowing soccer. Input comes as base
 * types and is cast to the soccer ones; labels come from text arrays and are matched to values by
 * index, so a change to a list here must be matched in its texts. Most methods return finished
 * values, but tactics and instructions return callbacks that read and change the live team or
 * player. The rankings, orders and tags also return functions, to be applied to players or teams
 * later.
 */
#include "SoccerTables.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "SoccerDataContainer.h"
#include "SoccerGameScore.h"
#include "SoccerSeasonHistory.h"
#include "SoccerTeam.h"
#include "StringExtensions.h"
#include "TableTexts.h"

#include <ranges>

using namespace TableTexts;

namespace {

// Throws std::bad_cast if the player is of another sport, as Match does for a game.
const SoccerPlayer& Footballer(const SportsPlayer& player) { return dynamic_cast<const SoccerPlayer&>(player); }
const SoccerGameScore& Match(const GameScore& game) { return dynamic_cast<const SoccerGameScore&>(game); }

// A figure of soccer players as one of players.
template <class Value> auto Of(const Value& value) {
    // Captures the wrapped function by copy, because the result is stored in tables that outlive
    // this call.
    return [value](const SportsPlayer& player) { return value(Footballer(player)); };
}

// Takes a ratio, not a percentage, and rounds halves to the even number: 0.125 becomes 12% and
// 0.375 becomes 38%.
QString Rounded(double ratio) { return QString::number(NumberExtensions::RoundHalfToEven(ratio * 100)) + "%"; }

// Of a season: a player's running one and one that is over have the same figures.
QStringList ForOutfield(const auto& season) {
    // The order must follow the texts of "player_figures", as Join pairs names and values by
    // position. The template serves both SoccerPlayer and SoccerPlayerHistory, so each needs these
    // members under the same names.
    return {Whole(season.SeasonGoals), Whole(season.SeasonAssists), OneDecimal(season.SeasonXg), Whole(season.SeasonShots),
            Rounded(season.GetSeasonShootingPercentage()), Rounded(season.GetSeasonPassingCompletion()),
            OneDecimal(season.GetSeasonInterceptionsPerGame()), Whole(season.SeasonFouls), Whole(season.SeasonYellowCards),
            Whole(season.SeasonRedCards)};
}

QStringList ForGoalie(const auto& season) {
    // Follows the order of "player_figures_goalie". A keeper's SeasonGoals are the goals he let
    // in.
    return {Whole(season.SeasonGoals), Whole(season.GetGoalieSeasonShotsOnTarget()), Whole(season.SeasonStops),
            Percent(season.GetSeasonSavePercentage()), Whole(season.GoalieSeasonWins), Whole(season.GoalieSeasonDraws),
            Whole(season.GoalieSeasonLoses), Whole(season.GoalieSeasonCleanSheets), Percent(season.GetSeasonCleanSheetPercentage())};
}

// Lists the career values in the same order as ForGoalie and ForOutfield list the season's, since
// Join puts the two side by side.
QStringList CareerOf(const SoccerPlayer& player) {
    if (player.IsGoalie())
        return {Whole(player.Goals()), Whole(player.GetGoalieShotsOnTarget()), Whole(player.Stops()), Percent(player.GetSavePercentage()),
                Whole(player.GoalieWins()), Whole(player.GoalieDraws()), Whole(player.GoalieLoses()), Whole(player.GoalieCleanSheets()),
                Percent(player.GetCleanSheetPercentage())};
    // The empty text holds the place of the interceptions per game, which have no career value
    // here. Without it the fouls and cards would slide one row up.
    return {Whole(player.Goals()), Whole(player.Assists()), OneDecimal(player.GetxG()), Whole(player.Shots()),
            Rounded(player.GetCareerShootingPercentage()), Rounded(player.GetCareerPassingCompletion()), "", Whole(player.Fouls()),
            Whole(player.YellowCards()), Whole(player.RedCards())};
}

// The names decide how many rows there are. A list that is too short gives empty cells, which is
// why a caller without career values can pass an empty one.
std::vector<SportTables::Figure> Join(bool isGoalie, const QStringList& season, const QStringList& career) {
    std::vector<SportTables::Figure> figures;
    for (const QString& name : Texts(isGoalie ? "player_figures_goalie" : "player_figures")) {
        // The size before the push is the index of the row being added.
        const auto i = qsizetype(figures.size());
        figures.push_back({name, season.value(i), career.value(i)});
    }
    return figures;
}

enum Counted { Everybody, FieldPlayers, Goalies };

// Stat is a pointer to the member to add up. For FieldPlayers the inner comparison is false, so
// only players whose IsGoalie() is false pass; for Goalies it is the reverse.
template <auto Stat, Counted counted = Everybody> double SumOf(const SportsTeam& team) {
    double sum = 0;
    for (auto& player : dynamic_cast<const SoccerTeam&>(team).ListPlayers)
        if (counted == Everybody || player->IsGoalie() == (counted == Goalies)) sum += (*player).*Stat;
    return sum;
}

// Makes a column that prints one counter of SoccerTeamStats, picked at compile time by the member
// pointer.
template <auto Stat> SportTables::Column Counter(const QString& label) {
    return {label, [](const SportsTeamStats& stats) { return QString::number(dynamic_cast<const SoccerTeamStats&>(stats).*Stat); }};
}

// In the order in which they are shown: their texts, their choices, and where the choice is kept.
template <auto Member> SportTables::Tactic TacticOf(SoccerTeam& team, const QString& texts, const char* choices) {
    using Choice = std::remove_reference_t<decltype(team.GetStrategies().*Member)>;
    // A choice travels as an int and is cast to the type of the strategy, so the texts must stand
    // in the order of its values, starting at 0. Both callbacks hold the team by reference and
    // write straight into it, so the Tactic must not outlive the team.
    return {Strings().GetString(texts + "_title"), Strings().GetString(texts + "_description"), Texts(choices),
            [&team] { return int(team.GetStrategies().*Member); }, [&team](int choice) { team.GetStrategies().*Member = Choice(choice); }};
}

}

QStringList SoccerTables::Kinds() const { return Texts("search_positions"); }
int SoccerTables::KindOf(const SportsPlayer& player) const { return Footballer(player).IsGoalie() ? Goalkeeper : FieldPlayer; }
int SoccerTables::PositionOf(const SportsPlayer& player) const { return Footballer(player).Position; }

std::vector<SportTables::Skill> SoccerTables::Skills(const SportsPlayer& sportsPlayer) const {
    constexpr int HOPE = 5;                             // everybody seems able to grow a little
    const SoccerPlayer& player = Footballer(sportsPlayer);
    std::vector<Skill> skills;
    // The ceiling is the present rating plus the potential not yet used up by training, plus HOPE,
    // and at most 100. Rating 60, potential 20 and level 5 give 60 + 20 - 5 + 5 = 80; rating 90,
    // potential 15 and level 2 would give 108 and are cut to 100.
    const auto add = [&](const char* name, SoccerPlayer::TrainingType type, int rating, int potential) {
        const int level = player.GetTrainingLevel(type);
        skills.push_back({Text(name), rating, std::min(100, rating + potential - level + HOPE), level, player.GetNextTrainingLevelPriceOf(type),
                          player.CanBeTrained(type)});
    };
    // Goalkeeping has no training type of its own: a keeper uses the shooting one, so its level
    // and price are those of TrainShooting.
    if (player.IsGoalie()) add("soccer_skills_goalie", SoccerPlayer::TrainShooting, player.GetGoalKeepingRating(false), player.PotentialGoalkeeping);
    else add("soccer_skills_shooting", SoccerPlayer::TrainShooting, player.GetShootingRating(false), player.PotentialShooting);
    add("soccer_skills_assists", SoccerPlayer::TrainPassing, player.GetPassingRating(false), player.PotentialPassing);
    add("soccer_skills_technicality", SoccerPlayer::TrainTechnicity, player.GetTechnicityRating(false), player.PotentialTechnicity);
    add("soccer_skills_defense", SoccerPlayer::TrainDefense, player.GetDefenseRating(false), player.PotentialDefense);
    return skills;
}

// Same order as Skills, with only the first heading depending on the kind. SearchOrders refers to
// these columns by index.
QStringList SoccerTables::SkillColumns(int kind) const {
    return {Text(kind == Goalkeeper ? "soccer_skills_goalie_short" : "soccer_skills_shooting_short"), Text("soccer_skills_assists_short"),
            Text("soccer_skills_technicality_short"), Text("soccer_skills_defense_short")};
}

std::vector<SportTables::Figure> SoccerTables::Figures(const SportsPlayer& sportsPlayer) const {
    const SoccerPlayer& player = Footballer(sportsPlayer);
    return Join(player.IsGoalie(), player.IsGoalie() ? ForGoalie(player) : ForOutfield(player), CareerOf(player));
}

std::vector<SportTables::Figure> SoccerTables::Figures(const AbstractPlayerHistory& line) const {
    const auto& history = dynamic_cast<const SoccerPlayerHistory&>(line);
    // The history line is not asked for a position; a season with at least one stop is shown with
    // the keeper's figures, any other with the field player's.
    const bool isGoalie = history.SeasonStops > 0;
    return Join(isGoalie, isGoalie ? ForGoalie(history) : ForOutfield(history), {});
}

std::vector<SportTables::Figure> SoccerTables::Worth(const Season& season, const SportsPlayer& sportsPlayer) const {
    const SoccerPlayer& player = Footballer(sportsPlayer);
    // The third value, used elsewhere for the career, stays empty for these figures.
    std::vector<Figure> figures{{Text("war"), OneDecimal(player.GetSeasonWar(season.CurrentDay)), ""}};
    const double projected = player.GetProjectedWar();
    // A projection of exactly 0 gets no row, so the list has two or three entries.
    if (projected != 0) figures.push_back({Text("player_details_advanced_war"), OneDecimal(projected), ""});
    figures.push_back({Text("player_details_advanced_average_game_rating"), OneDecimal(player.GetAverageGameRating()), ""});
    return figures;
}

QString SoccerTables::CareerInBrief(const SportsPlayer& sportsPlayer) const {
    const SoccerPlayer& player = Footballer(sportsPlayer);
    if (!player.IsGoalie()) return Strings().GetString("hof_figures", player.Goals(), player.Assists());
    return Strings().GetString("hof_figures_goalie", player.Stops(), NumberExtensions::WholePercent(player.GetSavePercentage()), player.GoalieWins(), player.GoalieLoses(), player.GoalieCleanSheets());
}

SportTables::Talent SoccerTables::TalentOf(const SportsPlayer& player) const {
    const auto& badges = Footballer(player).ListBadges;
    // Only the first badge is shown. A player without badges, or a badge type that is not found,
    // gives an empty Talent.
    const auto* badge = badges.empty() ? nullptr : SoccerDataContainer::Instance().SoccerBadges.GetBadgeByType(badges[0]);
    return badge ? Talent{badge->Name, badge->Description, badge->Image} : Talent();
}

bool SoccerTables::IsPlaying(const SportsPlayer& player) const { return Footballer(player).IsOnPitch(); }
int SoccerTables::InjuryMalus(const SportsPlayer& player) const { return Footballer(player).GetInjuryMalus(); }

std::vector<SportTables::Ranking> SoccerTables::Rankings() const {
    // The two text lists run at different paces: there are seven labels but only five leader
    // titles, as shots and passing completion have an empty one. The save percentage thus takes
    // label 6 and leader title 4.
    const QStringList labels = Texts("ranking_players"), leaders = Texts("season_leaders");
    // Restricted to field players, because a keeper's counter holds goals let in. The percentage
    // rankings further down carry a second function with the attempts behind the ratio, such as
    // shots for the shooting percentage.
    return {{labels.value(0), leaders.value(0), Of([](auto& player) { return double(player.SeasonGoals); }), Count, FieldPlayer},
            {labels.value(1), "", Of([](auto& player) { return double(player.SeasonShots); })},
            {labels.value(2), leaders.value(1), Of([](auto& player) { return player.GetSeasonShootingPercentage(); }), Percentage, FieldPlayer,
             Of([](auto& player) { return double(player.SeasonShots); })},
            {labels.value(3), leaders.value(2), Of([](auto& player) { return double(player.SeasonAssists); })},
            {labels.value(4), "", Of([](auto& player) { return player.GetSeasonPassingCompletion(); }), Percentage, ANY,
             Of([](auto& player) { return double(player.SeasonPassesAttempts); })},
            {labels.value(5), leaders.value(3), Of([](auto& player) { return player.SeasonXg; }), Decimal},
            {labels.value(6), leaders.value(4), Of([](auto& player) { return player.GetSeasonSavePercentage(); }), Percentage, Goalkeeper,
             Of([](auto& player) { return double(player.GetGoalieSeasonShotsOnTarget()); })}};
}

std::vector<SportTables::TeamRanking> SoccerTables::TeamRankings() const {
    const QStringList labels = Texts("ranking_teams"), names = Texts("season_team_rankings");
    // The goals counter serves twice: over field players it gives goals scored, and over keepers,
    // in the fifth entry, goals let in. That fifth entry is also the one with the trailing true.
    return {{labels.value(0), names.value(0), SumOf<&SoccerPlayer::SeasonGoals, FieldPlayers>},
            {labels.value(1), names.value(1), SumOf<&SoccerPlayer::SeasonAssists>},
            {labels.value(2), names.value(2), SumOf<&SoccerPlayer::SeasonXg>, Decimal},
            {labels.value(3), names.value(3), SumOf<&SoccerPlayer::SeasonStops>},
            {labels.value(4), "", SumOf<&SoccerPlayer::SeasonGoals, Goalies>, Count, true},
            {labels.value(5), "", [](auto& team) { return double(team.Popularity()); }, Millions}};
}

std::vector<SportTables::Order> SoccerTables::SearchOrders(int kind) const {
    // A player without a contract is ordered by the salary he asks for. Age is negated, so that 20
    // gives -20 and ranks above 30. The order by name has no number to give, hence the null
    // function, which a caller must test for before calling.
    const Order wages{Text("search_sort_salary"), [](auto& player) { return player.CurrentContract ? player.CurrentContract->money : player.GetAskedSalary(); }},
        age{Text("search_sort_age"), [](auto& player) { return -double(player.Age); }}, name{Text("search_sort_name"), nullptr};
    // The number is the index of the matching column in SkillColumns and has to change along with
    // it. Orders that are not about a skill leave it out.
    const auto bySkill = [](const char* label, const auto& rating, int skill) { return Order{Text(label), Of(rating), skill}; };
    // Keepers get a shorter list that starts with goalkeeping, while the one for field players
    // starts with wages.
    if (kind == Goalkeeper)
        return {bySkill("soccer_skills_goalie", [](auto& player) { return double(player.GetGoalKeepingRating(false)); }, 0), wages, age, name};
    return {wages,
            bySkill("soccer_skills_shooting", [](auto& player) { return double(player.GetShootingRating(false)); }, 0),
            bySkill("soccer_skills_assists", [](auto& player) { return double(player.GetPassingRating(false)); }, 1),
            bySkill("soccer_skills_technicality", [](auto& player) { return double(player.GetTechnicityRating(false)); }, 2),
            bySkill("soccer_skills_defense", [](auto& player) { return double(player.GetDefenseRating(false)); }, 3),
            {Text("search_sort_xg"), Of([](auto& player) { return player.SeasonXg; })},
            {Text("search_sort_position"), Of([](auto& player) { return -double(player.Position); })},
            age,
            name};
}

std::vector<SportTables::Tag> SoccerTables::SearchTags() const {
    // The position is captured by value because the inner function is returned and used after this
    // call has ended.
    const auto at = [](SoccerPlayer::PositionType position) { return [position](auto& player) { return Footballer(player).Position == position; }; };
    // The age limit includes 23 while the rating must exceed 59. Veterans start at 31, and a
    // player without a contract never counts as having a low one.
    return {{Text("search_young_talents"), [](auto& player) { return player.Age <= 23 && player.GetPlayerRating() > 59; }},
            {Text("search_veterans"), [](auto& player) { return player.Age > 30; }},
            {Text("search_low_contract"), [](auto& player) { return player.CurrentContract && player.CurrentContract->money <= 5; }},
            {Text("soccer_position_forwards"), at(SoccerPlayer::Attack)},
            {Text("soccer_position_middle"), at(SoccerPlayer::Middle)},
            {Text("soccer_position_defense"), at(SoccerPlayer::Defense)}};
}

std::vector<SportTables::Column> SoccerTables::Standings() const {
    const QStringList labels = Texts("standings_columns");
    // Three columns read a stored counter; the points are computed by GetSeasonPoints, so they
    // need a function of their own.
    return {Counter<&SoccerTeamStats::Wins>(labels.value(0)), Counter<&SoccerTeamStats::Ties>(labels.value(1)),
            Counter<&SoccerTeamStats::Loses>(labels.value(2)), {labels.value(3), [](auto& stats) { return QString::number(stats.GetSeasonPoints()); }}};
}

QString SoccerTables::Record(const SportsTeamStats& stats) const {
    // Wins, ties, losses, in that order: 12 wins, 4 ties and 6 losses read 12–4–6. Ties exist only
    // after the cast, while the other two come from the base type.
    return QString("%1–%2–%3").arg(stats.Wins).arg(dynamic_cast<const SoccerTeamStats&>(stats).Ties).arg(stats.Loses);
}

QString SoccerTables::CoachRecord(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const SoccerSeasonHistory&>(past);
    return Strings().GetString("history_record", year.CoachWins, year.CoachTies, year.CoachLoses);
}

std::vector<SportTables::Winner> SoccerTables::Winners(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const SoccerSeasonHistory&>(past);
    // The second part of each pair is the id of the winner's team; the name is stored apart from
    // it.
    return {{Text("history_stats_mvp"), year.MvpName, year.MvpAndTeamId.second},
            {Text("history_stats_roy"), year.RotyName, year.RotyAndTeamId.second},
            {Text("history_stats_goal"), year.GoalYearName, year.GoalYearAndTeamId.second}};
}

std::vector<SportTables::Feat> SoccerTables::Feats(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const SoccerSeasonHistory&>(past);
    std::vector<Feat> feats;
    // A maximum of 0 means that nobody has the feat, so no entry is made.
    if (year.MostGoals > 0) feats.push_back({Text("records_most_goals"), double(year.MostGoals), year.GoalsChampionName, year.GoalsChampionAndTeamId.second});
    if (year.MostAssists > 0)
        feats.push_back({Text("records_most_assists"), double(year.MostAssists), year.AssistsChampionName, year.AssistsChampionAndTeamId.second});
    // Every team gives three entries, not just the best one, so picking the record is left to the
    // caller. The trailing true accompanies the goals let in, where the lowest number is the feat.
    for (auto& team : year.ListTeamStats) {
        feats.push_back({Text("records_most_points"), double(team.GetSeasonPoints()), "", team.TeamId});
        feats.push_back({Text("records_most_team_goals"), double(team.GoalsScored), "", team.TeamId});
        feats.push_back({Text("records_fewest_conceded"), double(team.GoalsTaken), "", team.TeamId, true});
    }
    return feats;
}

std::vector<SportTables::Comparison> SoccerTables::Summary(const GameScore& game) const { return Compare(Match(game)); }

// Takes the calculator interface and not a finished score, so anything that implements it can be
// compared. The first value is the home team's, the second the visitors'; the bool passed to the
// counters is true for home.
std::vector<SportTables::Comparison> SoccerTables::Compare(const ISoccerGameStatsCalculator& game) {
    return {{Text("game_summary_score"), double(game.GetHomeTeamScore()), double(game.GetVisitorTeamScore())},
            {Text("game_summary_shots"), double(game.GetShotsCount(true)), double(game.GetShotsCount(false))},
            {Text("game_summary_shots_goal"), double(game.GetShotsOnGoal(true)), double(game.GetShotsOnGoal(false))},
            {Text("game_summary_xg"), game.GetXg(true), game.GetXg(false), Decimal},
            {Text("game_summary_fouls"), double(game.GetFouls(true)), double(game.GetFouls(false))},
            {Text("game_summary_cards_y"), double(game.GetYellowCards(true)), double(game.GetYellowCards(false))},
            {Text("game_summary_cards_r"), double(game.GetRedCards(true)), double(game.GetRedCards(false))}};
}

// The field players by line and name, then the keepers.
std::vector<SportTables::Table> SoccerTables::Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const {
    std::vector<std::pair<std::shared_ptr<SportsPlayer>, const SoccerGameStats*>> played;
    // Keeps only those who really took part and whom FindWhoPlayed can still find. The address of
    // the line is stored, so the statistics are not copied.
    for (auto& [playerId, line] : Match(game).GetTeamStats(isHome))
        if (const auto player = line.HasPlayed() ? FindWhoPlayed(team, playerId) : nullptr) played.push_back({player, &line});
    // Sorted by name first and by position second: the second sort is stable and so keeps the
    // names in order within each position. Swapping the two would break up the positions.
    std::ranges::stable_sort(played, [](auto& left, auto& right) { return left.first->Name.localeAwareCompare(right.first->Name) < 0; });
    std::ranges::stable_sort(played, {}, [](auto& one) { return Footballer(*one.first).Position; });

    Table field{Text("player_name"), Texts("boxscore_field_columns"), {}}, keepers{Text("boxscore_keepers"), Texts("boxscore_keeper_columns"), {}};
    for (auto& [player, stats] : played) {
        const bool isGoalie = Footballer(*player).IsGoalie();
        const QString mark = OneDecimal(stats->GetGameScoreAsSoccerRating());
        // Goals and shots share one cell, so 2 goals from 5 shots read 2/5.
        QStringList values{QString("%1/%2").arg(stats->Goals).arg(stats->Shots), Whole(stats->Assists),
                           Whole(NumberExtensions::WholePercent(stats->PassingSuccessPercentage())), mark};
        // A keeper's goals are those he let in, so they get a cell of their own and the shots are
        // left out. The blank first value keeps the row at four cells like the others.
        if (isGoalie) values = {"", Whole(stats->Goals), Whole(stats->Stops), mark};
        (isGoalie ? keepers : field).Lines.push_back({player->Id, player->Name + " (" + PlayerUiHelper::GetPlayerPositionAcronym(*player) + ")", values});
    }
    return {field, keepers};
}

QString SoccerTables::Scorers(const GameScore& game, const SportsTeam& team) const {
    QStringList scorers;
    for (auto& [playerId, line] : Match(game).GetTeamStats(team.Id)) {
        const auto player = FindWhoPlayed(team, playerId);
        // Keepers are skipped because their Goals are the ones they conceded; listing them would
        // credit them to the wrong side.
        if (!player || line.Position == SoccerPlayer::Goalkeeper || line.Goals == 0) continue;
        // One goal shows the bare name; from two on the text adds the number.
        scorers << (line.Goals == 1 ? player->Name : Strings().GetString("result_scorer", player->Name, line.Goals));
    }
    return scorers.join(", ");
}

// One who attacked and another who defended.
std::vector<SportTables::Praise> SoccerTables::NotablePlayers(const GameScore& game, const SportsTeam& team) const {
    const SoccerGameScore& match = Match(game);
    const auto& lines = match.GetTeamStats(team.Id);
    // Walks the ranking from the top and stops at the first player who is worthy and can be found.
    // The result points into lines, so it is valid only while those are, and every ranked id must
    // have a line there, as at() throws otherwise.
    const auto firstOf = [&](const std::vector<QString>& ranking, const auto& isWorthy) -> const SoccerGameStats* {
        const auto best = std::ranges::find_if(ranking, [&](auto& id) { return isWorthy(lines.at(id)) && FindWhoPlayed(team, id); });
        return best == ranking.end() ? nullptr : &lines.at(*best);
    };
    std::vector<Praise> praised;
    const auto praise = [&](const SoccerGameStats* line, SoccerPlayer::PositionType place) {
        // Nobody worthy means no entry, so the result holds zero, one or two players.
        if (!line) return;
        // Works on a copy, so that the changed position reaches only Describe and not the record
        // of the game.
        SoccerGameStats seen = *line;
        seen.Position = place;                          // an attacker, too, may have won the most balls
        praised.push_back({line->PlayerId, Describe(seen)});
    };
    const auto* attacker = firstOf(match.GetRankedListAttackers(team.Id), [](auto& line) { return line.Goals + line.Assists + line.Shots > 0; });
    // Comparing addresses keeps one player from being praised twice: if the attacker also leads
    // the defenders, the next in that ranking is taken. This works because both pointers refer to
    // the same collection, so the line has to be taken by reference.
    const auto* defender = firstOf(match.GetRankedListDefenders(team.Id), [&](auto& line) { return line.Interceptions > 0 && &line != attacker; });
    praise(attacker, SoccerPlayer::Attack);
    praise(defender, SoccerPlayer::Defense);
    return praised;
}

// Builds a short sentence from at most three figures that are not 0, the most telling for the
// position first. An attacker with 0 goals, 1 assist, 4 shots, 30 passes and 2 fouls gets assists,
// shots and passes; the fouls no longer fit.
QString SoccerTables::Describe(const SoccerGameStats& line) {
    constexpr std::size_t SHOWN = 3;
    struct Told {
        const char* text;
        int value;
    };
    // Goals appears twice under different texts, since the same counter means goals scored for a
    // field player and goals let in for a keeper.
    const Told goals{"figure_goals", line.Goals}, assists{"figure_assists", line.Assists}, shots{"figure_shots", line.Shots},
        ballsWon{"figure_balls_won", line.Interceptions}, passes{"figure_passes", line.PassesAttempted}, saves{"figure_saves", line.Stops},
        letIn{"figure_let_in", line.Goals}, fouls{"figure_fouls", line.Fouls};
    // Indexed by position, with the keeper at 0, then defense, middle and attack. The order within
    // a row is the order of importance.
    const std::vector<Told> byPosition[] = {
        {saves, letIn, passes}, {ballsWon, goals, assists, passes, fouls}, {goals, assists, passes, ballsWon, fouls}, {goals, assists, shots, passes, fouls}};

    QStringList told;
    // The clamp keeps an odd position inside the table. The value itself is the filter, so a 0 is
    // dropped before the three are counted. The completed passes go along with every figure,
    // because for passes the value holds only the attempts.
    for (auto& [text, value] : byPosition[std::clamp<int>(line.Position, 0, 3)] | std::views::filter(&Told::value) | std::views::take(SHOWN))
        told << Strings().GetString(text, value, line.PassesCompleted);
    return told.isEmpty() ? Text("figure_none") : StringExtensions::UcFirst(told.join(", "));
}

std::vector<SportTables::Tactic> SoccerTables::Tactics(SportsTeam& sportsTeam) const {
    using Strategies = SoccerGameStrategies;
    auto& team = dynamic_cast<SoccerTeam&>(sportsTeam);
    // The first key leads to the title and description, the second to the list of choices. They
    // are the same in all rows but the last, where the choices have a name of their own.
    return {TacticOf<&Strategies::OffenseStrategy>(team, "strategy_offense", "strategy_offense"),
            TacticOf<&Strategies::OffensePacingStrategy>(team, "strategy_offense_pacing", "strategy_offense_pacing"),
            TacticOf<&Strategies::LongRangShootingStrategy>(team, "strategy_offense_long_range", "strategy_offense_long_range"),
            TacticOf<&Strategies::PassingStrategy>(team, "strategy_passing", "strategy_passing"),
            TacticOf<&Strategies::TackleStrategy>(team, "strategy_tackles", "strategy_tackles"),
            TacticOf<&Strategies::GoaliePassingStrategy>(team, "strategy_goalie_passing", "strategy_goalie_passing"),
            TacticOf<&Strategies::PressingStrategy>(team, "strategy_pressing", "strategy_pressing"),
            TacticOf<&Strategies::MidFieldMovingFrequency>(team, "strategy_move_midfielder", "strategy_midfielders_moving")};
}

std::vector<SportTables::Tactic> SoccerTables::Instructions(SportsPlayer& sportsPlayer) const {
    auto& player = dynamic_cast<SoccerPlayer&>(sportsPlayer);
    // Keepers have no individual instructions.
    if (player.IsGoalie()) return {};
    const auto strategies = player.GetApplicableStrategies();
    QStringList choices;
    // The text is looked up by the value of the strategy, but a choice is its place in this
    // player's list: if the list holds strategies 0 and 3, choice 1 stands for strategy 3.
    for (const auto strategy : strategies) choices << Texts("player_strategies").value(strategy);
    // The list is local and so is copied into both callbacks, while the player is held by
    // reference and must outlive them. Reading gives the size of the list when the current
    // strategy is not in it; writing a choice beyond the list throws.
    return {{Text("player_details_strategy"), "", choices,
             [&player, strategies] { return int(std::ranges::find(strategies, player.Strategy) - strategies.begin()); },
             [&player, strategies](int choice) { player.Strategy = strategies.at(choice); }}};
}

// From left to right. The lines bend, so that the names of neighbours have room.
std::vector<SportTables::Formation> SoccerTables::Lineup(const SportsTeam& team) const {
    // One row for each line from the keeper to the attack, one column for each wing. Values grow
    // towards the opposing goal, and the outer places of a row are shifted a little from the
    // middle ones.
    constexpr double ALONG[][5] = {{0.08, 0.08, 0.08, 0.08, 0.08}, {0.33, 0.28, 0.28, 0.28, 0.33}, {0.62, 0.57, 0.52, 0.57, 0.62}, {0.82, 0.87, 0.87, 0.87, 0.82}};
    Formation eleven;
    for (auto& player : dynamic_cast<const SoccerTeam&>(team).GetListPlayingPlayers()) {
        // Must be 0 to 4, as it is the column in ALONG. It also gives the place across the pitch:
        // wing 0 is at 0.12, wing 2 in the centre at 0.5, wing 4 at 0.88.
        const int wing = player->CurrentLineupWing;
        eleven.Places.push_back({player->Id, ALONG[std::clamp<int>(player->CurrentLineupPosition, 0, 3)][wing], 0.12 + 0.19 * wing});
    }
    return {eleven};
}

// The eleven, then the bench, with what each can do.
QString SoccerTables::LineupInText(const SportsTeam& team) const {
    // A copy of the list, so that sorting leaves the team's own order as it is.
    auto players = dynamic_cast<const SoccerTeam&>(team).ListPlayers;
    // false sorts before true, so the negated flag puts those on the pitch first; within each
    // group the lineup position decides.
    std::ranges::stable_sort(players, {}, [](auto& player) { return std::pair(!player->IsOnPitch(), player->CurrentLineupPosition); });
    QString text = team.teamCompleteName() + "\nName, KICK., PASS., TECH., DEF.\n";
    for (auto& player : players) {
        const QString bench = player->IsOnPitch() ? "" : " (Bench)";
        // Keepers get a single rating in place of the four that the heading names.
        if (player->IsGoalie()) text += QString("%1%2, GK: %3\n").arg(player->Name, bench).arg(player->GoalkeeperRating);
        else
            text += QString("%1 (%2)%3, %4,%5 %6, %7\n")
                        .arg(player->Name, PlayerUiHelper::GetPlayerPositionAcronym(*player), bench)
                        .arg(player->GetShootingRating(false)).arg(player->GetPassingRating(false))
                        .arg(player->GetTechnicityRating(false)).arg(player->GetDefenseRating(false));
    }
    return text;
}

/*
 * Translates hockey data into the generic rows, columns and rankings that the tables are made of.
 * Methods receive base-class players, teams, scores and histories, cast them to the hockey types
 * and pair the values with localized label lists by index. The order of values in the code must
 * therefore match the order of the texts. Most results are finished strings or numbers, but
 * rankings, search orders, tags and standings carry functions to be called later, and tactics
 * carry functions that change the club itself.
 */
#include "HockeyTables.h"
#include "HockeyGameScore.h"
#include "HockeySeasonHistory.h"
#include "HockeyStatsEngine.h"
#include "HockeyTeam.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "StringExtensions.h"
#include "TableTexts.h"

#include <ranges>

using namespace TableTexts;

namespace {

using Figures = HockeyFigures;

// A reference cast throws std::bad_cast on a player of another sport instead of giving null.
// Inside HockeyTables the calls need the leading ::, because there Skater alone means the kind of
// player.
const HockeyPlayer& Skater(const SportsPlayer& player) { return dynamic_cast<const HockeyPlayer&>(player); }
const HockeyGameScore& Match(const GameScore& game) { return dynamic_cast<const HockeyGameScore&>(game); }

// Wraps a hockey-specific getter as a function on the base player. The getter is captured by copy
// because the result outlives this call, and the conversion to double lets counts and ratios share
// one type.
template <class Value> auto Of(const Value& value) {
    return [value](const SportsPlayer& player) { return double(value(Skater(player))); };
}
template <int Figures::*figure> auto OfSeason() {
    return Of([](auto& player) { return player.SeasonFigures.*figure; });
}

// A skill as it counts in a match: each step of training is a point more.
int Trained(int rating, const HockeyPlayer& player, SportsPlayer::SportsTrainingType type) { return std::clamp(rating + player.GetTrainingLevel(type), 0, 99); }

// Below 1 the first character, the leading zero, is cut off; a perfect ratio keeps its first digit
// because there it carries the value.
QString Saved(double ratio) { return NumberExtensions::ToPercentageString(ratio).mid(ratio < 1 ? 1 : 0); }        // .915, as they say it

// What goalkeepers and what skaters are asked about, of one season or of all.
QStringList Told(const Figures& figures, bool isGoalie, double games, double shares) {
    // These values have no names of their own; Join matches them by index, nine for a goalkeeper
    // and ten for a skater. Adding or moving one means changing the text list in the same place.
    if (isGoalie)
        return {Whole(figures.Wins), Whole(figures.Loses), Whole(figures.ShotsAgainst()), Whole(figures.Saves), Saved(figures.SavePercentage()),
                NumberExtensions::ToDoublePercentageString(NumberExtensions::Ratio(figures.GoalsAgainst, games)), Whole(figures.Shutouts),
                Whole(figures.QualityStarts), OneDecimal(shares)};
    return {Whole(figures.Goals), Whole(figures.Assists), Whole(figures.Points()), Whole(figures.Shots), Percent(figures.ShootingPercentage()),
            Whole(figures.Blocks), Whole(figures.Hits), Whole(figures.PenaltiesTime), Percent(figures.FaceoffWinPercentage()), OneDecimal(shares)};
}

// The list of names decides how many rows there are. A value that is missing at an index becomes
// an empty string, so an empty career list simply leaves that column blank.
std::vector<SportTables::Figure> Join(bool isGoalie, const QStringList& season, const QStringList& career) {
    std::vector<SportTables::Figure> figures;
    for (const QString& name : Texts(isGoalie ? "player_figures_goalie" : "player_figures")) {
        // The size before the push is the index of the current name.
        const auto i = qsizetype(figures.size());
        figures.push_back({name, season.value(i), career.value(i)});
    }
    return figures;
}

// Adds up a season figure over the players on the club's list now. The figure is a template
// argument, so each use is a plain function that fits straight into a ranking.
template <int Figures::*figure> double SumOf(const SportsTeam& team) {
    double sum = 0;
    for (auto& player : dynamic_cast<const HockeyTeam&>(team).ListPlayers) sum += player->SeasonFigures.*figure;
    return sum;
}

// Both functions capture the strategy by reference: the first reads the club's present choice as
// an index into the texts, the second writes the new index straight back. Units count from 0 in
// the code and from 1 in the titles.
template <class Choice> SportTables::Tactic TacticOf(const char* titles, int unit, const char* choices, Choice& choice) {
    return {Strings().GetString(titles, unit + 1), "", Texts(choices), [&choice] { return int(choice); }, [&choice](int next) { choice = Choice(next); }};
}

}

QStringList HockeyTables::Kinds() const { return Texts("search_positions"); }
int HockeyTables::KindOf(const SportsPlayer& player) const { return ::Skater(player).IsGoalie() ? Goalkeeper : Skater; }
int HockeyTables::PositionOf(const SportsPlayer& player) const { return ::Skater(player).Position; }

// Four things can be trained step by step, defence on a course that one takes once. A goalkeeper trains his saves.
std::vector<SportTables::Skill> HockeyTables::Skills(const SportsPlayer& sportsPlayer) const {
    const HockeyPlayer& player = ::Skater(sportsPlayer);
    const QStringList names = Texts(player.IsGoalie() ? "hockey_skills_goalie" : "hockey_skills");
    std::vector<Skill> skills;
    const auto add = [&](int rating, SportsPlayer::SportsTrainingType type) {
        // The shown rating includes the training and stops at 99: a rating of 97 with three steps
        // gives 99, not 100.
        const int trained = Trained(rating, player, type);
        // The name is found by how many skills are already in the list, so the add calls must run
        // in the order of the texts.
        skills.push_back({names.value(qsizetype(skills.size())), trained, trained, player.GetTrainingLevel(type), player.GetNextTrainingLevelPrice(type),
                          player.CanTrain(type)});
    };
    if (player.IsGoalie()) {
        add(player.GetGoalieSavesRating(), SportsPlayer::Stat1);
        // Durability comes with a rating only, without a level or a price, since goalkeepers have
        // just one skill that is trained in steps.
        skills.push_back({names.value(1), player.GetGoalieDurabilityRating(), player.GetGoalieDurabilityRating()});
        return skills;
    }
    add(player.GetShootingRating(), SportsPlayer::Stat1);
    add(player.GetAssistsRating(), SportsPlayer::Stat2);
    add(player.GetBlocksRating(), SportsPlayer::Stat3);
    add(player.GetHitsRating(), SportsPlayer::Stat4);
    // Index 4 is the defence course, the same number that sends HockeySeason::TrainSkill past its
    // four steps. Its level is the flag itself, 0 or 1. Whether the course is open depends here
    // only on not having taken it; the club's points are checked when training is asked for.
    skills.push_back({names.value(4), player.GetDefenseRating(), player.GetDefenseRating(), player.HasTrainedDefense, player.GetDefenseTrainingPrice(),
                      !player.HasTrainedDefense, Strings().GetString("defense_course_hint", player.Name)});
    return skills;
}

QStringList HockeyTables::SkillColumns(int kind) const { return Texts(kind == Goalkeeper ? "hockey_skills_goalie_short" : "hockey_skills_short"); }

std::vector<SportTables::Figure> HockeyTables::Figures(const SportsPlayer& sportsPlayer) const {
    const HockeyPlayer& player = ::Skater(sportsPlayer);
    const bool isGoalie = player.IsGoalie();
    // The season fills the first column and the career the second. Each gets its own number of
    // games, because a goalkeeper's goals against are divided by it.
    return Join(isGoalie, Told(player.SeasonFigures, isGoalie, player.SeasonGames, player.GetSeasonPs()),
                Told(player.AllFigures(), isGoalie, player.PlayedGames(), player.GetPs()));
}

std::vector<SportTables::Figure> HockeyTables::Figures(const AbstractPlayerHistory& line) const {
    const auto& history = dynamic_cast<const HockeyPlayerHistory&>(line);
    // A goalkeeper is recognised by the shots he faced that season; one who faced none is listed
    // with the skaters' figures.
    const bool isGoalie = history.Figures.ShotsAgainst() > 0;
    return Join(isGoalie, Told(history.Figures, isGoalie, history.SeasonGames, history.SeasonPs), {});
}

std::vector<SportTables::Figure> HockeyTables::Worth(const Season& season, const SportsPlayer& sportsPlayer) const {
    // The value depends on how far the season has come, so the current day goes in. The empty
    // string leaves the career column blank.
    return {{Text("war"), OneDecimal(::Skater(sportsPlayer).GetSeasonWar(season.CurrentDay)), ""}};
}

QString HockeyTables::CareerInBrief(const SportsPlayer& sportsPlayer) const {
    const HockeyPlayer& player = ::Skater(sportsPlayer);
    const HockeyFigures career = player.AllFigures();
    // Goalkeepers are summed up by shutouts, skaters by goals and assists.
    return player.IsGoalie() ? Strings().GetString("hof_figures_goalie", career.Shutouts) : Strings().GetString("hof_figures", career.Goals, career.Assists);
}

bool HockeyTables::IsPlaying(const SportsPlayer& player) const { return ::Skater(player).LineupPlace != HockeyPlayer::BENCH; }

std::vector<SportTables::Ranking> HockeyTables::Rankings() const {
    // The two lists don't run in step: points have no leader title, so from hits on the leaders'
    // index is one behind the labels', 2 against 3. The save percentage is limited to goalkeepers
    // and brings their shots against as a second function.
    const QStringList labels = Texts("ranking_players"), leaders = Texts("season_leaders");
    return {{labels.value(0), leaders.value(0), OfSeason<&HockeyFigures::Goals>()},
            {labels.value(1), leaders.value(1), OfSeason<&HockeyFigures::Assists>()},
            {labels.value(2), "", Of([](auto& player) { return player.SeasonFigures.Points(); })},
            {labels.value(3), leaders.value(2), OfSeason<&HockeyFigures::Hits>()},
            {labels.value(4), leaders.value(3), OfSeason<&HockeyFigures::Blocks>()},
            {labels.value(5), leaders.value(4), Of([](auto& player) { return player.SeasonFigures.SavePercentage(); }), Percentage, Goalkeeper,
             Of([](auto& player) { return player.SeasonFigures.ShotsAgainst(); })}};
}

std::vector<SportTables::TeamRanking> HockeyTables::TeamRankings() const {
    const QStringList labels = Texts("ranking_teams"), names = Texts("season_team_rankings");
    // Uses the engine's average over the club's goalkeepers, which is built on AllFigures, whereas
    // the sums below use the current season.
    const auto saves = [](auto& team) { return HockeyStatsEngine::GetAverageSavesPercentageInTeam(dynamic_cast<const HockeyTeam&>(team)); };
    return {{labels.value(0), names.value(0), SumOf<&HockeyFigures::Goals>},
            {labels.value(1), names.value(1), SumOf<&HockeyFigures::Assists>},
            {labels.value(2), names.value(2), SumOf<&HockeyFigures::Shots>},
            {labels.value(3), names.value(3), SumOf<&HockeyFigures::Blocks>},
            {labels.value(4), "", SumOf<&HockeyFigures::Hits>},
            {labels.value(5), "", saves, Percentage},
            {labels.value(6), "", [](auto& team) { return double(team.Popularity()); }, Millions}};
}

std::vector<SportTables::Order> HockeyTables::SearchOrders(int kind) const {
    // Starts from the orders common to all sports and puts the hockey skills in among them.
    std::vector<Order> orders = SportTables::SearchOrders(kind);
    const QStringList names = Texts(kind == Goalkeeper ? "hockey_skills_goalie" : "hockey_skills");
    // The first two common orders stay in front, so at least two must exist. Skills have to be
    // added in rising order: skill 0 goes to index 2, skill 1 to index 3, and the common orders
    // from the third on move behind them, to index 7 for skaters and 4 for goalkeepers.
    const auto add = [&](int skill, const auto& rating) { orders.insert(orders.begin() + 2 + skill, {names.value(skill), Of(rating), skill}); };
    if (kind == Goalkeeper) {
        // Sorting uses the trained rating, so the order agrees with the number that Skills shows.
        add(0, [](auto& player) { return Trained(player.GetGoalieSavesRating(), player, SportsPlayer::Stat1); });
        add(1, [](auto& player) { return player.GetGoalieDurabilityRating(); });
    } else {
        add(0, [](auto& player) { return Trained(player.GetShootingRating(), player, SportsPlayer::Stat1); });
        add(1, [](auto& player) { return Trained(player.GetAssistsRating(), player, SportsPlayer::Stat2); });
        add(2, [](auto& player) { return Trained(player.GetBlocksRating(), player, SportsPlayer::Stat3); });
        add(3, [](auto& player) { return Trained(player.GetHitsRating(), player, SportsPlayer::Stat4); });
        // Defence is taken as it is, like durability above, because neither is trained in steps.
        add(4, [](auto& player) { return player.GetDefenseRating(); });
    }
    return orders;
}

std::vector<SportTables::Tag> HockeyTables::SearchTags() const {
    std::vector<Tag> tags = SportTables::SearchTags();
    // Both limits are inclusive: a player of 23 rated 75 is a young talent, one of 24 rated 90
    // isn't. The tag goes in front of the common ones, while the positions below are put at the
    // end.
    tags.insert(tags.begin(), {Text("search_young_talents"), [](auto& player) { return player.Age <= 23 && player.GetPlayerRating() >= 75; }});
    const QStringList positions = Texts("player_positions");
    // Relies on the position numbers being consecutive and matching the indexes of the texts. Each
    // tag copies its position, as the loop variable is gone by the time the tag is used.
    for (int position = HockeyPlayer::LeftWing; position <= HockeyPlayer::Defense; ++position)
        tags.push_back({positions.value(position), [position](auto& player) { return ::Skater(player).Position == position; }});
    return tags;
}

std::vector<SportTables::Column> HockeyTables::Standings() const {
    const QStringList labels = Texts("standings_columns");
    // Builds a column function from a hockey getter: the base stats are cast first, so that a
    // column can reach overtime losses, and the result is turned into text.
    const auto of = [](const auto& value) { return [value](const SportsTeamStats& stats) { return Whole(value(dynamic_cast<const HockeyTeamStats&>(stats))); }; };
    // Loses holds every defeat, so the second column takes out those in overtime: 32 losses with 8
    // in overtime show as 24 and 8.
    return {{labels.value(0), of([](auto& stats) { return stats.Wins; })},
            {labels.value(1), of([](auto& stats) { return stats.Loses - stats.OvertimeLoses; })},
            {labels.value(2), of([](auto& stats) { return stats.OvertimeLoses; })},
            {labels.value(3), of([](auto& stats) { return stats.GetSeasonPoints(); })}};
}

QString HockeyTables::Record(const SportsTeamStats& stats) const {
    const int overtime = dynamic_cast<const HockeyTeamStats&>(stats).OvertimeLoses;
    // With 50 wins and 32 losses, 8 of them in overtime, this reads 50–24–8, and the three numbers
    // add up to the games played.
    return QString("%1–%2–%3").arg(stats.Wins).arg(stats.Loses - overtime).arg(overtime);
}

std::vector<SportTables::Winner> HockeyTables::Winners(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const HockeySeasonHistory&>(past);
    // The second half of each pair is the club's id. An award nobody won gives an empty name and
    // an empty id.
    return {{Text("history_stats_mvp"), year.MvpName, year.MvpAndTeamId.second},
            {Text("history_stats_goals"), year.GoalsChampionName, year.GoalsChampionAndTeamId.second},
            {Text("history_stats_saves"), year.SavesChampionName, year.SavesChampionAndTeamId.second}};
}

std::vector<SportTables::Feat> HockeyTables::Feats(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const HockeySeasonHistory&>(past);
    // The figures come as numbers rather than text, each with the player who reached it and his
    // club at the time.
    std::vector<Feat> feats{{Text("records_most_goals"), double(year.MostGoals), year.GoalsChampionName, year.GoalsChampionAndTeamId.second},
                            {Text("records_most_assists"), double(year.MostAssists), year.AssistsChampionName, year.AssistsChampionAndTeamId.second},
                            {Text("records_most_blocks"), double(year.MostBlocks), year.BlocksChampionName, year.BlocksChampionAndTeamId.second},
                            {Text("records_most_saves"), double(year.MostSaves), year.SavesChampionName, year.SavesChampionAndTeamId.second}};
    // Points belong to a club, so the player's name is empty and every club in that year's table
    // contributes one entry.
    for (auto& team : year.ListTeamStats) feats.push_back({Text("records_most_points"), double(team.GetSeasonPoints()), "", team.TeamId});
    return feats;
}

std::vector<SportTables::Comparison> HockeyTables::Summary(const GameScore& game) const {
    const HockeyGameScore& match = Match(game);
    const QStringList labels = Texts("game_summary");
    // The order must follow the labels in game_summary, because each row finds its label by its
    // own index.
    constexpr int HockeyFigures::*COMPARED[] = {&HockeyFigures::Goals, &HockeyFigures::Shots, &HockeyFigures::Blocks, &HockeyFigures::Hits,
                                                &HockeyFigures::FaceoffWins, &HockeyFigures::PenaltiesTime};
    std::vector<Comparison> rows;
    // The home side's sum comes first, the visitors' second.
    for (const auto figure : COMPARED)
        rows.push_back({labels.value(qsizetype(rows.size())), double(match.GetSum(true, figure)), double(match.GetSum(false, figure))});
    return rows;
}

// Forwards and defencemen by points, then the goalkeepers.
std::vector<SportTables::Table> HockeyTables::Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const {
    // A copy on purpose: the lines are filtered and sorted below, and the stored score must stay
    // as it is.
    auto lines = Match(game).GetTeamStats(isHome);
    // Besides those who didn't play, lines whose player can't be found are dropped, which is what
    // allows the loop below to use the player without a check.
    std::erase_if(lines, [&](auto& line) { return !line.HasPlayed || !FindWhoPlayed(team, line.PlayerId); });
    // False sorts before true, so defencemen follow the others; the minus signs put the highest
    // first. A forward with 1 point stands above a defenceman with 3, and of two forwards with 2
    // points the one with more goals leads. Goalkeepers are mixed in with the forwards until the
    // loop separates them.
    std::ranges::stable_sort(lines, {}, [](auto& line) { return std::tuple(line.Position == HockeyPlayer::Defense, -line.Points(), -line.Goals); });
    Table skaters{Text("player_name"), Texts("boxscore_field_columns"), {}}, goalies{Text("boxscore_keepers"), Texts("boxscore_keeper_columns"), {}};
    for (auto& line : lines) {
        const bool isGoalie = line.Position == HockeyPlayer::Goalie;
        const auto player = FindWhoPlayed(team, line.PlayerId);
        // Both kinds fill five cells. A goalkeeper's first two are blank, so that his three
        // figures stand in the last columns.
        const QStringList values = isGoalie ? QStringList{"", "", Whole(line.GoalsAgainst), Whole(line.Saves), Saved(line.SavePercentage())}
                                            : QStringList{Whole(line.Goals), Whole(line.Assists), Whole(line.Shots), Whole(line.Blocks), Whole(line.Hits)};
        (isGoalie ? goalies : skaters).Lines.push_back({line.PlayerId, player->Name + " (" + PlayerUiHelper::GetPlayerPositionAcronym(*player) + ")", values});
    }
    return {skaters, goalies};
}

QString HockeyTables::Scorers(const GameScore& game, const SportsTeam& team) const {
    QStringList scorers;
    // The side is decided by comparing ids: a club that isn't the home one is taken for the
    // visitor.
    for (auto& line : Match(game).GetTeamStats(team.Id == game.homeTeamId)) {
        // Without a goal nobody is looked up. A scorer who can't be found gives null as well and
        // is left out of the text.
        const auto player = line.Goals == 0 ? nullptr : FindWhoPlayed(team, line.PlayerId);
        // One goal shows the bare name; from two on the count is added.
        if (player) scorers << (line.Goals == 1 ? player->Name : Strings().GetString("result_scorer", player->Name, line.Goals));
    }
    return scorers.join(", ");
}

// One who attacked, and another who defended or stood in goal.
std::vector<SportTables::Praise> HockeyTables::NotablePlayers(const GameScore& game, const SportsTeam& team) const {
    // Kept by reference because the search returns pointers into this list.
    const auto& lines = Match(game).GetTeamStats(team.Id == game.homeTeamId);
    // Finds the line with the highest value, skipping the one already chosen. The comparison
    // starts at 0 and is strict, so a value of 0 or less is never picked, the first of equals
    // wins, and null means nobody stood out.
    const auto best = [&](const auto& value, const HockeyGameStats* other) {
        const HockeyGameStats* found = nullptr;
        for (auto& line : lines)
            if (&line != other && FindWhoPlayed(team, line.PlayerId) && value(line) > (found ? value(*found) : 0)) found = &line;
        return found;
    };
    std::vector<Praise> praised;
    const auto* attacker = best([](auto& line) { return double(line.GetWeightedPoints()); }, nullptr);
    // Anyone with saves is judged by them: 30 saves and 2 goals let in give 15 - 6 = 9, while 20
    // saves and 4 let in give -2 and no praise. The others count by defence points. Passing the
    // attacker keeps one player from being praised twice.
    const auto* defender = best([](auto& line) { return line.Saves > 0 ? 0.5 * line.Saves - 3.0 * line.GoalsAgainst : line.GetDefensePoints(); }, attacker);
    // Either may be null, so the result has between zero and two entries.
    for (const auto* line : {attacker, defender})
        if (line) praised.push_back({line->PlayerId, Describe(*line)});
    return praised;
}

// Puts a player's match into a short sentence: the figures that matter for his position, in order
// of interest, without the zeros and at most three.
QString HockeyTables::Describe(const HockeyGameStats& line) {
    constexpr std::size_t SHOWN = 3;
    // Pairs a text key with its number; inside this function it hides the helper of the same name.
    struct Told {
        const char* text;
        int value;
    };
    const bool isGoalie = line.Position == HockeyPlayer::Goalie, isDefender = line.Position == HockeyPlayer::Defense;
    const Told goals{"figure_goals", line.Goals}, assists{"figure_assists", line.Assists}, shots{"figure_shots", line.Shots},
        blocks{"figure_blocks", line.Blocks}, hits{"figure_hits", line.Hits}, saves{"figure_saves", line.Saves}, letIn{"figure_let_in", line.GoalsAgainst};
    // The order decides what is left out. A forward with 1 goal, no assists, 5 shots, 2 blocks and
    // 3 hits is told by goals, shots and blocks; the hits no longer fit.
    const auto all = isGoalie ? std::vector{saves, letIn} : isDefender ? std::vector{blocks, goals, assists, hits} : std::vector{goals, assists, shots, blocks, hits};
    QStringList told;
    // Zeros are filtered out before the three are taken, so they don't use up a place.
    for (auto& [text, value] : all | std::views::filter(&Told::value) | std::views::take(SHOWN)) told << Strings().GetString(text, value);
    // With nothing to tell, a fixed text takes the place of an empty sentence.
    return told.isEmpty() ? Text("figure_none") : StringExtensions::UcFirst(told.join(", "));
}

std::vector<SportTables::Tactic> HockeyTables::Tactics(SportsTeam& sportsTeam) const {
    // The tactics point into this club's own strategy lists. They must not be used once the club
    // is gone or the lists have been resized.
    auto& team = dynamic_cast<HockeyTeam&>(sportsTeam);
    std::vector<Tactic> tactics;
    // The size of the list sets the number of lines offered, and the same goes for the pairs
    // below.
    for (int line = 0; line < int(team.listOffenseStrategies.size()); ++line)
        tactics.push_back(TacticOf("hockey_line", line, "hockey_offense", team.listOffenseStrategies[line]));
    for (int pair = 0; pair < int(team.listDefenseStrategies.size()); ++pair)
        tactics.push_back(TacticOf("hockey_pair", pair, "hockey_defense", team.listDefenseStrategies[pair]));
    return tactics;
}

// Four lines and three pairs, each by itself on the rink, and the goalkeeper with the first of them.
std::vector<SportTables::Formation> HockeyTables::Lineup(const SportsTeam& sportsTeam) const {
    const auto& team = dynamic_cast<const HockeyTeam&>(sportsTeam);
    std::vector<Formation> units;
    // Collects one unit from consecutive lineup places. The reference to the new unit is good only
    // until the next one is appended, so it is used within this call alone.
    const auto addUnit = [&](const QString& title, int firstPlace, int size, double along) {
        Formation& unit = units.emplace_back(Formation{title, {}});
        // An empty place is skipped, but the others keep their spots, since the position across
        // comes from the place and not from the player count: three stand at 1/6, 1/2 and 5/6, a
        // pair at 0.25 and 0.75, and one alone at 0.5.
        for (int i = 0; i < size; ++i)
            if (const auto player = team.GetPlayerAt(firstPlace + i)) unit.Places.push_back({player->Id, along, (i + 0.5) / size});
    };
    // Forwards take the first places, three to a line, so the line with index 2 holds places 6, 7
    // and 8.
    for (int line = 0; line < HockeyGameConsts::LINES_COUNT; ++line) addUnit(Strings().GetString("hockey_line", line + 1), 3 * line, 3, 0.75);
    // Defencemen follow two by two from FIRST_DEFENDER, so the second pair begins two places after
    // it.
    for (int pair = 0; pair < HockeyGameConsts::PAIRS_COUNT; ++pair)
        addUnit(Strings().GetString("hockey_pair", pair + 1), HockeyTeam::FIRST_DEFENDER + 2 * pair, 2, 0.35);
    // The goalkeeper is added last as a unit of one; his 0.05 along the rink puts him behind the
    // pairs at 0.35 and the lines at 0.75.
    addUnit(Text("boxscore_keepers"), HockeyTeam::GOAL, 1, 0.05);
    return units;
}

/*
 * Turns football players, clubs, matches and past years into the labelled rows that the general
 * tables show. A player's position is first reduced to a kind, and that kind selects the skills,
 * figures and column titles that belong to him. Rankings and search orders are handed over as
 * functions, to be called later on whichever players or clubs are compared. Labels come from text
 * arrays and are matched to values by index alone, so a row moved or added in the code needs the
 * same change in its texts.
 */
#include "FootballTables.h"
#include "FootballDataContainer.h"
#include "FootballHistory.h"
#include "PlayerUiHelper.h"
#include "StringExtensions.h"
#include "TableTexts.h"

#include <numeric>
#include <ranges>

using namespace TableTexts;

namespace {

using Stats = FootballFigures;
using Man = FootballPlayer;

// The three casts work on references, so an object of another sport throws std::bad_cast instead
// of giving null.
const Man& Footballer(const SportsPlayer& player) { return dynamic_cast<const Man&>(player); }
const FootballTeam& Club(const SportsTeam& team) { return dynamic_cast<const FootballTeam&>(team); }
const FootballGameScore& Match(const GameScore& game) { return dynamic_cast<const FootballGameScore&>(game); }

// The order of the tests matters. Linemen lie in the middle of the attack's numbers, so they must
// be picked out before the test against DefensiveEnd, which then leaves backs, wide receivers and
// tight ends as runners.
int KindAt(Man::PositionType position) {
    return position == Man::Quarterback                                   ? FootballTables::Passers
           : position >= Man::Center && position <= Man::Tackle          ? FootballTables::Linemen
           : position < Man::DefensiveEnd                                ? FootballTables::Runners
           : position < Man::Kicker                                      ? FootballTables::Defenders
                                                                         : FootballTables::Kickers;
}

// Wraps a function of a footballer as one of any SportsPlayer that returns a double. The function
// is captured by copy, since the wrapper is used long after this call has ended.
template <class Value> auto Of(const Value& value) {
    return [value](const SportsPlayer& player) { return double(value(Footballer(player))); };
}
// The figure is a template argument, so the inner function has nothing to capture.
template <int Stats::*figure> auto OfSeason() {
    return Of([](auto& player) { return player.SeasonFigures.*figure; });
}
// Adds up the men who are in the club now: one who leaves takes his figures of the season with
// him.
template <int Stats::*figure> double SumOf(const SportsTeam& team) {
    double sum = 0;
    for (auto& player : Club(team).ListPlayers) sum += player->SeasonFigures.*figure;
    return sum;
}

// The whole average of those who have such a rating.
template <class List, class Value> double AverageOf(const List& players, const Value& value) {
    // Whole numbers on purpose: 70, 75 and 76 make 221 / 3 = 73. A rating of 0 means that the man
    // does not belong to the group, and he does not weigh on the average; when nobody belongs, the
    // result is 0.
    int sum = 0, count = 0;
    for (auto& player : players)
        if (const int rating = value(*player); rating > 0) sum += rating, ++count;
    return count == 0 ? 0 : sum / count;
}

// All three arrays are indexed by kind, so their order has to be that of the numbers Passers to
// Kickers in FootballTables.
constexpr const char *SKILLS[] = {"football_skills_passer", "football_skills_runner", "football_skills_line", "football_skills_defense", "football_skills_kicker"},
                     *SHORT_SKILLS[] = {"football_skills_passer_short", "football_skills_runner_short", "football_skills_line_short",
                                        "football_skills_defense_short", "football_skills_kicker_short"},
                     *FIGURES[] = {"player_figures_passer", "player_figures_runner", "player_figures_line", "player_figures_defense", "player_figures_kicker"};

// A man's ratings, in the order of his trainings; who chases passers has a third one.
std::vector<int> CareerRatings(const Man& player) {
    // Stretches the scale so that 80 is already the top: 60 shows as 75, 79 as 98, and 80 would be
    // 100 but is cut to 99.
    const auto shown = [](int rating) { return std::clamp(rating * 100 / 80, 0, 99); };
    switch (KindAt(player.playerPosition)) {
    case FootballTables::Passers: return {shown(player.GetPassingRating()), shown(player.GetLongPassingRating()), shown(player.getRunningRating())};
    case FootballTables::Runners: return {shown(player.getReceivingRating()), shown(player.GetLongReceivingRating()), shown(player.getRunningRating())};
    // Running comes before passing, here and for defenders. These ratings are shown unstretched,
    // and the second argument keeps an injury from lowering them.
    case FootballTables::Linemen: return {player.GetOffensiveRatingForPlay(true, true), player.GetOffensiveRatingForPlay(false, true)};
    case FootballTables::Defenders:
        return {player.GetDefensiveRatingForPlay(true, true), player.GetDefensiveRatingForPlay(false, true), shown(player.getSacksRating())};
    // Kickers have a single rating, for field goals or for punts, depending on which of the two
    // positions it is.
    default: return {shown(player.playerPosition == Man::Kicker ? player.getFieldGoalRating() : player.getPuntRating())};
    }
}

// Each step of training shows as a point, however little it adds to his yards.
std::vector<int> RatingsAt(const Man& player) {
    constexpr SportsPlayer::SportsTrainingType STEPS[] = {SportsPlayer::Stat1, SportsPlayer::Stat2, SportsPlayer::Stat3};
    // Without any training the ratings can be taken as they are, which spares the copy of the
    // player.
    if (std::ranges::none_of(STEPS, [&](auto step) { return player.GetTrainingLevel(step) != 0; })) return CareerRatings(player);
    // A copy is stripped of its training, and the real player stays untouched.
    Man untrained = player;
    // All three go to zero, or the steps added below would count twice. A skill of 70 without
    // training and with three steps shows as 73, whatever the formulas would make of those steps.
    untrained.TrainingBonus = untrained.TrainingBonusStats2 = untrained.TrainingBonusStats3 = 0;
    auto ratings = CareerRatings(untrained);
    // Ratings and trainings share their index, so a man may not have more trainings than
    // CareerRatings returns values for him.
    for (int i = 0; i < player.CountTrainings(); ++i) ratings[i] = std::clamp(ratings[i] + player.GetTrainingLevel(STEPS[i]), 0, 99);
    return ratings;
}

// The values must stand in the order of the names in FIGURES for the same kind. Linemen fall to
// the default, as nothing but their matches is counted.
QStringList Told(const Stats& figures, int kind, int games) {
    switch (kind) {
    case FootballTables::Passers:
        return {QString("%1/%2").arg(figures.PassingMade).arg(figures.PassingAttempts), Percent(figures.PassingPercentage()), Whole(figures.PassingYards),
                OneDecimal(figures.YardsPerPass()), Whole(figures.PassingTouchdowns), Whole(figures.PassingInterceptions), Whole(figures.PassingSacks),
                Whole(figures.RushingYards), Whole(games)};
    case FootballTables::Runners:
        return {QString("%1/%2").arg(figures.Receptions).arg(figures.ReceivingTargets), Whole(figures.ReceivingYards), OneDecimal(figures.YardsPerReception()),
                Whole(figures.RushingAttempts), Whole(figures.RushingYards), OneDecimal(figures.YardsPerRush()), Whole(figures.Touchdowns()), Whole(games)};
    case FootballTables::Defenders: return {Whole(figures.DefenseTackles), Whole(figures.DefenseSacks), Whole(figures.DefenseInterceptions), Whole(games)};
    case FootballTables::Kickers:
        return {QString("%1/%2").arg(figures.FgMade).arg(figures.FgAttempts), Percent(figures.FieldGoalPercentage()), Whole(figures.PuntsMade),
                OneDecimal(figures.YardsPerPunt()), Whole(games)};
    default: return {Whole(games)};
    }
}

std::vector<SportTables::Figure> Join(const Stats& season, int kind, int games) {
    const QStringList told = Told(season, kind, games);
    std::vector<SportTables::Figure> figures;
    // The names decide how many rows there are. The number of rows so far is the index of the next
    // value, and a name without a value gets an empty one.
    for (const QString& name : Texts(FIGURES[kind])) figures.push_back({name, told.value(qsizetype(figures.size())), ""});
    return figures;
}

}

QStringList FootballTables::Kinds() const { return Texts("search_positions"); }
int FootballTables::KindOf(const SportsPlayer& player) const { return KindAt(Footballer(player).playerPosition); }

// After his first year everybody knows what a man can do.
int FootballTables::RatingOf(const SportsPlayer& player) const {
    // A rookie's rating is withheld here, so tables that ask through this method cannot give it
    // away.
    return player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE ? UNKNOWN : SportTables::RatingOf(player);
}

int FootballTables::PositionOf(const SportsPlayer& player) const { return Footballer(player).playerPosition; }

std::vector<SportTables::Skill> FootballTables::Skills(const SportsPlayer& sportsPlayer) const {
    const Man& player = Footballer(sportsPlayer);
    const QStringList names = Texts(SKILLS[KindOf(player)]);
    std::vector<Skill> skills;
    for (const int rating : RatingsAt(player)) {
        // The number of skills so far is at once the index of the name, of the rating and of the
        // training.
        const int i = int(skills.size());
        const auto type = SportsPlayer::SportsTrainingType(i);
        // Ratings beyond his trainings, such as a third one that he cannot train, are listed
        // without level or price.
        if (i < player.CountTrainings()) skills.push_back({names.value(i), rating, rating, player.GetTrainingLevel(type), player.GetNextTrainingLevelPrice(type), player.CanTrain(type)});
        else skills.push_back({names.value(i), rating, rating});
    }
    return skills;
}

QStringList FootballTables::SkillColumns(int kind) const { return Texts(SHORT_SKILLS[kind]); }

std::vector<SportTables::Figure> FootballTables::Figures(const SportsPlayer& player) const {
    return Join(Footballer(player).SeasonFigures, KindOf(player), player.SeasonGames);
}

// A past year brings its own position and number of matches, so the columns fit that line without
// a look at the player.
std::vector<SportTables::Figure> FootballTables::Figures(const AbstractPlayerHistory& line) const {
    const auto& history = dynamic_cast<const FootballPlayerHistory&>(line);
    return Join(history.Figures, KindAt(history.Position), history.SeasonGames);
}

QString FootballTables::CareerInBrief(const SportsPlayer& player) const { return Strings().GetString("hof_figures", int(player.PlayedGames()), player.CupTitles); }

bool FootballTables::IsPlaying(const SportsPlayer& player) const {
    const auto season = FootballDataContainer::Instance().GetSeason();
    const auto team = season ? season->GetPlayerTeamById(player.Id) : nullptr;
    // Before there is a season, or for a man without a club, the answer is no.
    if (!team) return false;
    const int position = Footballer(player).playerPosition;
    // The first men in the club's list for a position are taken to be those on the field. Where
    // two are needed, places has fallen to 0 when the third is reached, so he is not playing.
    for (int places = FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(position); auto& other : team->GetListPlayersAtPosition(position))
        if (places-- > 0 && other->Id == player.Id) return true;
    return false;
}

// Each entry takes its label by number. Those with an empty second text have no title among the
// season's leaders, which has texts for the first four alone.
std::vector<SportTables::Ranking> FootballTables::Rankings() const {
    const QStringList labels = Texts("ranking_players"), leaders = Texts("season_leaders");
    return {{labels.value(0), leaders.value(0), OfSeason<&Stats::PassingYards>()},
            {labels.value(1), leaders.value(1), OfSeason<&Stats::RushingYards>()},
            {labels.value(2), leaders.value(2), OfSeason<&Stats::ReceivingYards>()},
            {labels.value(3), leaders.value(3), OfSeason<&Stats::FgMade>()},
            {labels.value(4), "", Of([](auto& player) { return player.SeasonFigures.Touchdowns() + player.SeasonFigures.PassingTouchdowns; })},
            {labels.value(5), "", OfSeason<&Stats::DefenseSacks>()},
            {labels.value(6), "", OfSeason<&Stats::DefenseInterceptions>()}};
}

std::vector<SportTables::TeamRanking> FootballTables::TeamRankings() const {
    const QStringList labels = Texts("ranking_teams"), names = Texts("season_team_rankings");
    const auto rating = [](const Man& player) { return player.GetPlayerRating(); };
    // The 0 for other men is what makes AverageOf leave them out; the same goes for the defence
    // below.
    const auto offenseLine = [](const Man& player) { return player.IsLineman() ? player.getOffenseRating() : 0; };
    const auto defenseLine = [](const Man& player) { return player.isDefensive() ? player.getDefenseRating() : 0; };
    // The second text has its own numbering: the attack and the defence stand in places 6 and 7
    // but use names 2 and 3.
    return {{labels.value(0), names.value(0), SumOf<&Stats::PassingYards>},
            {labels.value(1), names.value(1), SumOf<&Stats::RushingYards>},
            {labels.value(2), "", SumOf<&Stats::ReceivingYards>},
            {labels.value(3), "", SumOf<&Stats::FgMade>},
            {labels.value(4), "", [=](auto& team) { return AverageOf(Club(team).ListPlayers, offenseLine); }},
            {labels.value(5), "", [=](auto& team) { return AverageOf(Club(team).ListPlayers, defenseLine); }},
            {labels.value(6), names.value(2), [=](auto& team) { return AverageOf(Club(team).GetListPlayersOnOffense(), rating); }},
            {labels.value(7), names.value(3), [=](auto& team) { return AverageOf(Club(team).GetListPlayersOnDefense(), rating); }},
            {labels.value(8), "", [](auto& team) { return double(team.Popularity()); }, Millions}};
}

std::vector<SportTables::Order> FootballTables::SearchOrders(int kind) const {
    std::vector<Order> orders = SportTables::SearchOrders(kind);
    // Skills without a short column title are cut off, so that orders and columns agree in number.
    for (int skill = 0; auto& name : Texts(SKILLS[kind]).mid(0, SkillColumns(kind).size())) {
        // The index is captured by value because the loop goes on changing it. at() throws for a
        // man with fewer ratings, so these orders suit lists of this one kind.
        const auto rating = [skill](const SportsPlayer& player) { return double(RatingsAt(Footballer(player)).at(skill)); };
        // Goes in behind the first two general orders, which must therefore exist; adding the
        // index keeps the skills in their own sequence.
        orders.insert(orders.begin() + 2 + skill, {name, rating, skill});
        ++skill;
    }
    return orders;
}

std::vector<SportTables::Tag> FootballTables::SearchTags() const {
    std::vector<Tag> tags = SportTables::SearchTags();
    // Put at the very front. Both limits are included: a man of 23 rated 75 is a talent.
    tags.insert(tags.begin(), {Text("search_young_talents"), [](auto& player) { return player.Age <= 23 && player.GetPlayerRating() >= 75; }});
    const QStringList positions = Texts("player_positions");
    // The names follow the order of PositionType, and each tag keeps its own copy of the number.
    for (int position = 0; position < Man::POSITIONS; ++position)
        tags.push_back({positions.value(position), [position](auto& player) { return Footballer(player).playerPosition == position; }});
    return tags;
}

std::vector<SportTables::Winner> FootballTables::Winners(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const FootballHistory&>(past);
    return {{Text("history_stats_mvp"), year.Mvp.Name, year.Mvp.TeamId},
            {Text("history_stats_passing"), year.Passing.Name, year.Passing.TeamId},
            {Text("history_stats_rushing"), year.Rushing.Name, year.Rushing.TeamId}};
}

// One year yields three feats of players and one feat per club for its wins. The club's has an
// empty name, as no single man achieved it.
std::vector<SportTables::Feat> FootballTables::Feats(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const FootballHistory&>(past);
    std::vector<Feat> feats{{Text("records_most_passing"), double(year.Passing.Count), year.Passing.Name, year.Passing.TeamId},
                            {Text("records_most_rushing"), double(year.Rushing.Count), year.Rushing.Name, year.Rushing.TeamId},
                            {Text("records_most_receiving"), double(year.Receiving.Count), year.Receiving.Name, year.Receiving.TeamId}};
    for (auto& team : year.ListTeamStats) feats.push_back({Text("records_most_wins"), double(team.Wins), "", team.TeamId});
    return feats;
}

std::vector<SportTables::Comparison> FootballTables::Summary(const GameScore& game) const {
    const FootballGameScore& match = Match(game);
    const auto &home = match.GetFigures(true), &visitor = match.GetFigures(false);
    const QStringList labels = Texts("game_summary");
    std::vector<Comparison> rows;
    // The label is chosen by how many rows there are already, so the calls below must keep the
    // order of the game_summary texts.
    const auto add = [&](double ofHome, double ofVisitor) { rows.push_back({labels.value(qsizetype(rows.size())), ofHome, ofVisitor}); };
    add(home.TotalYards(), visitor.TotalYards());
    add(home.PassingYards, visitor.PassingYards);
    add(home.RushingYards, visitor.RushingYards);
    add(home.Plays(), visitor.Plays());
    // Sacks and interceptions are summed over the lines of the side that made them, not over the
    // side that suffered them.
    add(match.GetSum(true, &Stats::DefenseSacks), match.GetSum(false, &Stats::DefenseSacks));
    add(match.GetSum(true, &Stats::DefenseInterceptions), match.GetSum(false, &Stats::DefenseInterceptions));
    return rows;
}

// Who threw, who gained yards, who stopped them, who kicked.
std::vector<SportTables::Table> FootballTables::Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const {
    const auto& lines = Match(game).GetTeamStats(isHome);
    const QStringList titles = Texts("boxscore_tables");
    std::vector<Table> tables;
    // Merit decides who is listed and in what order, and values fills his cells. Each call appends
    // one table and takes the next title.
    const auto add = [&](const char* columns, const auto& merit, const auto& values) {
        constexpr std::size_t NAMED = 8;
        std::vector<const FootballGameStats*> named;
        // A merit of exactly 0 keeps a man out, while a negative one does not. Lines whose player
        // can no longer be found are dropped too, which lets the loop below use him without asking
        // again.
        for (auto& line : lines)
            if (merit(line) != 0 && FindWhoPlayed(team, line.PlayerId)) named.push_back(&line);
        std::ranges::stable_sort(named, std::greater(), [&](auto* line) { return merit(*line); });
        // The title is looked up before the table is appended, so the first table gets title 0.
        // The reference holds because no further table is added while it is in use.
        Table& table = tables.emplace_back(Table{titles.value(qsizetype(tables.size())), Texts(columns), {}});
        // Cut after sorting, so the eight with the highest merit remain.
        for (auto* line : named | std::views::take(NAMED)) {
            const auto player = FindWhoPlayed(team, line->PlayerId);
            table.Lines.push_back({line->PlayerId, player->Name + " (" + PlayerUiHelper::GetPlayerPositionAcronym(*player) + ")", values(*line)});
        }
    };
    add("boxscore_passing_columns", [](auto& line) { return line.PassingAttempts; }, [](auto& line) {
        return QStringList{QString("%1/%2").arg(line.PassingMade).arg(line.PassingAttempts), Whole(line.PassingTouchdowns), Whole(line.PassingInterceptions),
                           Whole(line.PassingYards)};
    });
    // Yards are whole numbers, so the added half keeps the sum away from 0: three runs for no gain
    // count 0.5 and are listed, and a loss of 1 counts -0.5.
    const auto gained = [](auto& line) { return line.Receptions + line.RushingAttempts == 0 ? 0 : line.GainedYards() + 0.5; };  // if only to lose it again
    add("boxscore_gained_columns", gained, [](auto& line) {
        return QStringList{Whole(line.ReceivingYards), Whole(line.RushingYards), Whole(line.Touchdowns()), Whole(line.GainedYards())};
    });
    // Four tackles, one sack and one interception make 4 + 3 + 5 = 12.
    add("boxscore_defense_columns", [](auto& line) { return line.DefenseTackles + 3 * line.DefenseSacks + 5 * line.DefenseInterceptions; }, [](auto& line) {
        // Empty cells at the front bring each row to four, the number the passing and gaining
        // tables have.
        return QStringList{"", Whole(line.DefenseInterceptions), Whole(line.DefenseSacks), Whole(line.DefenseTackles)};
    });
    // Attempts count, not goals, so a kicker who missed his one try still appears.
    add("boxscore_kicking_columns", [](auto& line) { return line.FgAttempts + line.PuntsMade; }, [](auto& line) {
        return QStringList{"", "", Whole(line.PuntsMade), QString("%1/%2").arg(line.FgMade).arg(line.FgAttempts)};
    });
    return tables;
}

// Who carried or caught it over the line, then the kicker.
QString FootballTables::Scorers(const GameScore& game, const SportsTeam& team) const {
    // A copy, since lines are removed and sorted below. A club that is not the host is taken for
    // the visitor.
    auto lines = Match(game).GetTeamStats(team.Id == game.homeTeamId);
    // A touchdown is worth 7 to the one who scored it, and a passer gets nothing for his throw.
    // With one touchdown a man has 7 points, with three field goals 9.
    const auto points = [](const FootballGameStats& line) { return 7 * line.Touchdowns() + 3 * line.FgMade; };
    std::erase_if(lines, [&](auto& line) { return points(line) == 0 || !FindWhoPlayed(team, line.PlayerId); });
    // Sorted downwards by a pair, in which true comes before false: men without a field goal lead,
    // and points decide within each group. Scores of 14, 7 and a kicker's 9 appear as 14, 7, 9.
    std::ranges::stable_sort(lines, std::greater(), [&](auto& line) { return std::pair(line.FgMade == 0, points(line)); });
    QStringList scorers;
    for (auto& line : lines) scorers << Strings().GetString("result_scorer", FindWhoPlayed(team, line.PlayerId)->Name, points(line));
    return scorers.join(", ");
}

// One who gained yards, and another of the defence.
std::vector<SportTables::Praise> FootballTables::NotablePlayers(const GameScore& game, const SportsTeam& team) const {
    const auto& lines = Match(game).GetTeamStats(team.Id == game.homeTeamId);
    // The first man has to beat 0, so when nobody did anything of value the result is null. Of
    // equals the earlier line stays. The pointer leads into the match's own lines, which is why
    // they are held by reference.
    const auto best = [&](const auto& value) {
        const FootballGameStats* found = nullptr;
        for (auto& line : lines)
            if (FindWhoPlayed(team, line.PlayerId) && value(line) > (found ? value(*found) : 0)) found = &line;
        return found;
    };
    std::vector<Praise> praised;
    // Attackers are compared by their score of the match, defenders by the same weights as in the
    // box score. A null result is skipped, so there may be two men, one or none.
    for (const auto* line : {best([](auto& line) { return line.Position < Man::DefensiveEnd ? line.GameScore : 0; }),
                             best([](auto& line) { return line.DefenseTackles + 3 * line.DefenseSacks + 5 * line.DefenseInterceptions; })})
        if (line) praised.push_back({line->PlayerId, Describe(*line)});
    return praised;
}

// Tells up to three things a man did, as one phrase. The order of the list is the order of
// importance: with 90 yards received, 5 run, a touchdown and a tackle, the tackle is left out.
QString FootballTables::Describe(const FootballGameStats& line) {
    constexpr std::size_t SHOWN = 3;
    struct Told {
        const char* text;
        int value;
    };
    // Touchdowns thrown and scored are added together here, unlike in the list of scorers.
    const Told all[] = {{"figure_passing", line.PassingYards}, {"figure_receiving", line.ReceivingYards}, {"figure_rushing", line.RushingYards},
                        {"figure_touchdowns", line.PassingTouchdowns + line.Touchdowns()}, {"figure_field_goals", line.FgMade},
                        {"figure_interceptions", line.DefenseInterceptions}, {"figure_sacks", line.DefenseSacks}, {"figure_tackles", line.DefenseTackles}};
    QStringList told;
    for (auto& [text, value] : all | std::views::filter([](auto& figure) { return figure.value > 0; }) | std::views::take(SHOWN))
        told << Strings().GetString(text, value);
    // The pieces are joined first and the capital is set once, at the start of the whole phrase.
    return told.isEmpty() ? Text("figure_none") : StringExtensions::UcFirst(told.join(", "));
}

std::vector<SportTables::Tactic> FootballTables::Tactics(SportsTeam& sportsTeam) const {
    auto& team = dynamic_cast<FootballTeam&>(sportsTeam);
    // The choice is a reference to the club's own field, and both functions keep hold of it.
    // Picking a tactic thus changes the club at once, and the club must outlive the returned list.
    const auto tactic = [](const char* title, const char* choices, int& choice) {
        // The hints are found by name: a new array of choices needs a second one with this ending.
        const QByteArray hints = QByteArray(choices) + "_hints";
        return Tactic{Text(title), "", Texts(choices), [&choice] { return choice; }, [&choice](int next) { choice = next; }, Texts(hints.constData())};
    };
    return {tactic("football_offense_title", "football_offense", team.CoachingOffenseStrategy),
            tactic("football_defense_title", "football_defense", team.CoachingDefenseStrategy)};
}

// Returns one place for each position given, in the same order. A position must lie between 0 and
// 14, because it is used as an index unchecked.
std::vector<std::pair<double, double>> FootballTables::Formation(const std::vector<int>& positions) {
    using Places = std::vector<std::pair<double, double>>;
    // One row per position, in the order of PositionType, with as many places as men are expected
    // there.
    static const Places PLACES[Man::POSITIONS] = {{{5, 0.5}}, {{7.5, 0.56}}, {{5, 0.42}}, {{1, 0.5}}, {{1, 0.43}, {1, 0.57}}, {{1.4, 0.36}, {1.4, 0.64}},
                                                  {{1, 0.08}, {2.5, 0.92}, {3, 0.2}}, {{1.2, 0.73}}, {{1, 0.32}, {1, 0.68}}, {{1, 0.44}, {1, 0.56}},
                                                  {{5, 0.5}, {4.5, 0.3}, {4.5, 0.7}}, {{4, 0.08}, {4, 0.92}}, {{13, 0.36}, {12, 0.64}}, {{7, 0.5}}, {{7, 0.5}}};
    std::vector<int> met(Man::POSITIONS);
    Places places;
    for (const int position : positions) {
        const auto& there = PLACES[position];
        // Counts men of the same position: the first guard gets 0.43, the second 0.57.
        const int number = met[position]++;
        // Whoever finds no place left is lined up at 6. A third guard has number 2 and stands at
        // 0.15 + 0.2 = 0.35.
        places.push_back(number < int(there.size()) ? there[number] : std::pair(6.0, 0.15 + 0.1 * number));
    }
    return places;
}

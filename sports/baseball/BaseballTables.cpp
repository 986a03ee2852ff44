/*
 * Supplies the screens with baseball's contents: skills, figures, rankings, search filters,
 * records, match reports, line-ups and roster columns, all in the general SportTables types.
 * Players, clubs, seasons and games arrive as base types and are cast to their baseball classes
 * first. Labels come from text lists and are matched to values by position, so the order of
 * entries in the code must follow the order in the texts. Match reports are built from the
 * recorded hits of each side, where the pitching and the errors of one side are found in the hits
 * of the other.
 */
#include "BaseballTables.h"
#include "BaseballRatingHelper.h"
#include "BaseballSeasonHistory.h"
#include "BaseballStatsEngine.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "StringExtensions.h"
#include "TableTexts.h"

using namespace TableTexts;
using NumberExtensions::ToDoublePercentageString;

namespace {

// As they stand in Rankings().
enum RankingNumber : int { AverageRanking, HitsRanking, RunsRanking, HomerunsRanking, ObpRanking, SluggingRanking, OpsRanking, RbiRanking, StealsRanking,
                           StartersEraRanking, RelieversEraRanking, StrikeoutsRanking, WhipRanking, WinsRanking, SavesRanking, WalksRanking };

// These casts are to references and throw std::bad_cast on the wrong type. AsBatter must not be
// given a pitcher, nor AsPitcher a batter; where either can come, a pointer cast decides first.
const BaseballPlayer& Player(const SportsPlayer& player) { return dynamic_cast<const BaseballPlayer&>(player); }
const BaseballBatter& AsBatter(const SportsPlayer& player) { return dynamic_cast<const BaseballBatter&>(player); }
const BaseballPitcher& AsPitcher(const SportsPlayer& player) { return dynamic_cast<const BaseballPitcher&>(player); }
const BaseballGameScore& Match(const GameScore& game) { return dynamic_cast<const BaseballGameScore&>(game); }

template <class Value> auto OfBatter(const Value& value) {
    // The function is copied into the result, which is kept in a table long after this call is
    // over. Turning whole numbers into double gives all of them one signature.
    return [value](const SportsPlayer& player) { return double(value(AsBatter(player))); };
}
template <class Value> auto OfPitcher(const Value& value) {
    return [value](const SportsPlayer& player) { return double(value(AsPitcher(player))); };
}
template <class Value> auto OfClub(const Value& value) {
    return [value](const SportsTeam& team) { return double(value(dynamic_cast<const BaseballTeam&>(team))); };
}

// From the scouts' scale, which ends at 80, to the one of all players' pages.
int OutOfHundred(int rating) { return std::clamp(rating * 100 / 80, 1, 99); }

// The order is that of the names in "player_figures", which Join pairs with these by position.
QStringList Told(const BatterFigures& figures) {
    return {BaseballTables::Rate(figures.Average()), BaseballTables::Rate(figures.Obp()), BaseballTables::Rate(figures.SluggingAverage()),
            BaseballTables::Rate(figures.Ops()), Whole(figures.AtBat), Whole(figures.Hits), Whole(figures.Homeruns), Whole(figures.Runs), Whole(figures.Rbi),
            Whole(figures.Walks), QString("%1/%2").arg(figures.Steals).arg(figures.StealsAttempts), OneDecimal(figures.RunsCreated())};
}

QStringList Told(const PitcherFigures& figures, bool isStarter) {
    // Both roles give nine texts with the record first; a starter's is wins and losses, a
    // reliever's saves out of attempts. The name list picked by FigureNames must fit the same
    // role.
    const QString record = isStarter ? QString("%1–%2").arg(figures.Wins).arg(figures.Loses) : QString("%1/%2").arg(figures.Saves).arg(figures.SavesAttempts);
    return {record, ToDoublePercentageString(figures.Era()), ToDoublePercentageString(figures.Whip()), BaseballTables::Innings(figures), Whole(figures.Hits),
            Whole(figures.Strikeouts), Whole(figures.Walks), OneDecimal(figures.K9()), OneDecimal(figures.Bb9())};
}

const char* FigureNames(bool isPitcher, bool isStarter) { return !isPitcher ? "player_figures" : isStarter ? "player_figures_starter" : "player_figures_reliever"; }

std::vector<SportTables::Figure> Join(const char* names, const QStringList& season, const QStringList& career) {
    std::vector<SportTables::Figure> figures;
    // The names decide how many rows there are. value() gives an empty text past the end, so a
    // list left empty, as for the career in a history line, shows as blanks.
    for (const QString& name : Texts(names)) {
        const auto i = qsizetype(figures.size());
        figures.push_back({name, season.value(i), career.value(i)});
    }
    return figures;
}

template <class Choice> SportTables::Tactic TacticOf(int number, const char* choices, const char* hints, Choice& choice, int first = 0) {
    // Both functions hold a reference to the club's own setting, so a tactic must not outlive its
    // team. With first = 1 a stored 1 is shown as choice 0, and picking choice 2 stores 3.
    return {Texts("baseball_tactics").value(number), "", Texts(choices), [&choice, first] { return int(choice) - first; },
            [&choice, first](int next) { choice = Choice(next + first); }, Texts(hints)};
}

}

QString BaseballTables::Innings(const PitcherFigures& figures) {
    // The digit after the point counts outs, not tenths: 20 outs are 6.2, and 18 are plain 6.
    const int innings = figures.Outs / 3, outs = figures.Outs % 3;
    return outs == 0 ? Whole(innings) : QString("%1.%2").arg(innings).arg(outs);
}

QString BaseballTables::Hand(const BaseballPlayer& player) {
    const auto* batter = dynamic_cast<const BaseballBatter*>(&player);
    // Switch hitters take the third text; everybody else's hand is itself the index.
    return Texts("hands").value(batter && batter->IsSwitchHitter ? 2 : player.hand);
}

QString BaseballTables::Rate(double value) { return ToText(value, Average); }
// The invisible word joiner after the point keeps a rate such as .300 from being broken across two
// lines.
QString BaseballTables::WithWholeRates(QString sentence) { return sentence.replace(" .", " .\u2060"); }

QStringList BaseballTables::Kinds() const { return Texts("search_positions"); }
int BaseballTables::KindOf(const SportsPlayer& player) const { return Player(player).IsPitcher() ? Pitcher : Batter; }

int BaseballTables::PositionOf(const SportsPlayer& player) const {
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    // Pitchers are numbered after the batters' positions, starters first and relievers one
    // further. SearchTags counts through "player_positions" with the same numbers.
    return pitcher ? BaseballBatter::POSITIONS_COUNT + !pitcher->IsStarter : AsBatter(player).preferedPosition;
}

// Three are trained step by step, the glove by a course. A fielder can learn another position once: to catch takes a youth, and to bat alone no lesson.
std::vector<SportTables::Skill> BaseballTables::Skills(const SportsPlayer& sportsPlayer) const {
    using namespace BaseballRatingHelper;
    const BaseballPlayer& player = Player(sportsPlayer);
    // One list names all the skills of a role, so what is pushed first gets the first name.
    const QStringList names = Texts(player.IsPitcher() ? "baseball_skills_pitcher" : "baseball_skills");
    std::vector<Skill> skills;
    const auto add = [&](int rating, SportsPlayer::SportsTrainingType type) {
        // Training is added after the change of scale: a rating of 60 with three levels gives 75 +
        // 3 = 78. The sum is capped at 99 again, since training can lift it above.
        const int trained = std::min(99, OutOfHundred(rating) + player.GetTrainingLevel(type));
        // The name is picked by how many skills are there already, so the three calls below must
        // keep the order of the texts.
        skills.push_back({names.value(qsizetype(skills.size())), trained, trained, player.GetTrainingLevel(type), player.GetNextTrainingLevelPrice(type), player.CanTrain(type)});
    };
    if (player.IsPitcher()) {
        const BaseballPitcher& pitcher = AsPitcher(player);
        add(GetStuffRating(pitcher), BaseballPlayer::MainTraining);
        add(GetStrikeoutsRating(pitcher), BaseballPlayer::Power);
        add(GetCommandRating(pitcher), BaseballPlayer::SpeedOrCommand);
    } else {
        const BaseballBatter& batter = AsBatter(player);
        add(GetHittingRating(batter), BaseballPlayer::MainTraining);
        add(GetPowerRating(batter), BaseballPlayer::Power);
        add(GetSpeedRating(batter), BaseballPlayer::SpeedOrCommand);
    }
    // Taken as it stands, without OutOfHundred and without levels to add; the course is either
    // done or not, shown as 1 or 0.
    const int defense = std::min(99, player.DefenseRating);
    skills.push_back({names.value(Defense), defense, defense, int(player.HasTrainedDefense), player.GetDefenseTrainingPrice(), !player.HasTrainedDefense,
                      Strings().GetString("defense_course_hint", player.Name), {}});
    // Pitchers get no such entry, so their list is one shorter.
    if (const auto* batter = dynamic_cast<const BaseballBatter*>(&player)) {
        const QStringList positions = Texts("player_positions");
        // The list of choices starts at position 0, so the index chosen is the position's number.
        // It ends before Catcher, which leaves out that one and those after it.
        skills.push_back({names.value(Position), 0, 0, int(batter->HasChangedPosition), batter->GetChangePositionPrice(), !batter->HasChangedPosition,
                          Strings().GetString("position_course_hint", player.Name, positions.value(batter->preferedPosition).toLower()), positions.mid(0, BaseballBatter::Catcher)});
    }
    return skills;
}

QStringList BaseballTables::SkillColumns(int kind) const { return Texts(kind == Pitcher ? "baseball_skills_pitcher_short" : "baseball_skills_short"); }

std::vector<SportTables::Figure> BaseballTables::Figures(const SportsPlayer& player) const {
    if (const auto* batter = dynamic_cast<const BaseballBatter*>(&player)) return Join(FigureNames(false, false), Told(batter->SeasonFigures), Told(batter->AllFigures()));
    const BaseballPitcher& pitcher = AsPitcher(player);
    // The role he has now decides the names and the record for season and career alike.
    return Join(FigureNames(true, pitcher.IsStarter), Told(pitcher.SeasonFigures, pitcher.IsStarter), Told(pitcher.AllFigures(), pitcher.IsStarter));
}

std::vector<SportTables::Figure> BaseballTables::Figures(const AbstractPlayerHistory& line) const {
    const auto& history = dynamic_cast<const BaseballPlayerHistory&>(line);
    if (history.SeasonGames == 0) return {};            // nothing tells what he would have done
    // Judged by the figures of that year, not by what the player is today: outs recorded make him
    // a pitcher, and a win or a loss a starter.
    const bool isPitcher = history.Pitching.Outs > 0, isStarter = history.Pitching.Wins + history.Pitching.Loses > 0;
    return Join(FigureNames(isPitcher, isStarter), isPitcher ? Told(history.Pitching, isStarter) : Told(history.Batting), {});
}

std::vector<SportTables::Figure> BaseballTables::Worth(const Season& season, const SportsPlayer& sportsPlayer) const {
    const BaseballPlayer& player = Player(sportsPlayer);
    const auto& baseball = dynamic_cast<const BaseballSeason&>(season);
    // The yardstick depends on the role: runs per nine innings for a pitcher, runs per out for a
    // batter. Passing the wrong one to GetSeasonWar would give a number on another scale.
    const double average = player.IsPitcher() ? BaseballStatsEngine::GetAverageRuns9Average(baseball) : BaseballStatsEngine::GetAverageRunsPerOut(baseball);
    std::vector<Figure> worth{{Text("war"), OneDecimal(player.GetSeasonWar(average)), ""}};
    // A projection of exactly zero is taken as none, and its row is left out.
    if (const double projected = player.GetProjectedWar(); projected != 0) worth.push_back({Text("war_projected"), OneDecimal(projected), ""});
    return worth;
}

std::vector<int> BaseballTables::ComparedRankings(const SportsPlayer& player) const {
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    // The numbers are places in Rankings(). Pitchers need their role looked at, because the two
    // ERA rankings count starters and relievers apart.
    if (!pitcher) return {AverageRanking, ObpRanking, HomerunsRanking, StealsRanking, OpsRanking};
    if (pitcher->IsStarter) return {StartersEraRanking, WhipRanking, StrikeoutsRanking, WalksRanking, WinsRanking};
    return {RelieversEraRanking, WhipRanking, StrikeoutsRanking, WalksRanking, SavesRanking};
}

QString BaseballTables::CareerInBrief(const SportsPlayer& player) const {
    // The rate stands inside a sentence here and could be split at a line's end; the pitchers'
    // sentence gets whole numbers and needs no such care.
    if (const auto* batter = dynamic_cast<const BaseballBatter*>(&player))
        return WithWholeRates(Strings().GetString("hof_figures", Rate(batter->Average()), batter->AllFigures().Homeruns));
    const PitcherFigures career = AsPitcher(player).AllFigures();
    return Strings().GetString("hof_figures_pitcher", career.Wins, career.Strikeouts);
}

std::vector<std::shared_ptr<SportsPlayer>> BaseballTables::PlaysLike(const Season& season, const SportsPlayer& player) const {
    constexpr std::size_t SHOWN = 3;
    const auto similar = BaseballStatsEngine::GetListSimilarPlayers(dynamic_cast<const BaseballSeason&>(season), Player(player), SHOWN);
    // All three or none: with two matches the result is empty.
    if (similar.size() < SHOWN) return {};
    return {similar.begin(), similar.end()};
}

SportTables::Talent BaseballTables::TalentOf(const SportsPlayer& player) const {
    // Indexed by the archetype itself, hence the empty entry at 0 for none. The text lists have no
    // such entry, so they are read at archetype - 1.
    constexpr const char* ICONS[] = {"", "fitness_center", "gps_fixed", "directions_run", "stars", "shield", "my_location"};
    const bool isPitcher = Player(player).IsPitcher();
    const auto archetype = Player(player).GetPlayerArchetype();
    if (archetype == BaseballPlayer::None) return {};
    return {Texts(isPitcher ? "pitcher_archetypes" : "batter_archetypes").value(archetype - 1),
            Texts(isPitcher ? "pitcher_archetypes_hints" : "batter_archetypes_hints").value(archetype - 1), ICONS[archetype]};
}

bool BaseballTables::IsPlaying(const SportsPlayer& player) const {
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    // For a pitcher it is his place in the rotation that counts; a batter plays if he has a
    // position other than the bench.
    return pitcher ? pitcher->IsInRotation() : AsBatter(player).currentPosition != BaseballBatter::Bench;
}

bool BaseballTables::HasPlayedEnough(const Season& season, const SportsPlayer& player) const {
    const auto& baseball = dynamic_cast<const BaseballSeason&>(season);
    const auto* batter = dynamic_cast<const BaseballBatter*>(&player);
    return batter ? BaseballStatsEngine::IsEligible(baseball, *batter) : BaseballStatsEngine::IsEligible(baseball, AsPitcher(player));
}

std::vector<SportTables::Ranking> BaseballTables::Rankings() const {
    // Labels, titles and RankingNumber run parallel to the calls of add below. A ranking put in
    // the middle shifts all that follow, and ComparedRankings would point at the wrong ones.
    const QStringList labels = Texts("ranking_players"), titles = Texts("season_leaders");
    std::vector<Ranking> rankings;
    // Returns the new entry so that its Counts can be set in the same statement. The reference
    // must not be kept: the next add may move the whole vector.
    const auto add = [&](OfPlayer value, Format shown, PlayerKind kind, bool isLowestFirst = false) -> Ranking& {
        const auto number = qsizetype(rankings.size());
        return rankings.emplace_back(labels.value(number), titles.value(number), std::move(value), shown, kind, nullptr, isLowestFirst);
    };
    // For totals such as wins and saves, which can be compared however little a man has pitched.
    const auto everybody = [](const Season&, const SportsPlayer&) { return true; };
    const auto who = [this](bool isStarter) {
        // The role is copied, as the parameter is gone when this runs, but the tables object is
        // held by pointer and must outlive the rankings.
        return [=, this](const Season& season, const SportsPlayer& player) { return AsPitcher(player).IsStarter == isStarter && HasPlayedEnough(season, player); };
    };
    add(OfBatter([](auto& b) { return b.SeasonAverage(); }), Average, Batter);
    add(OfBatter([](auto& b) { return b.SeasonFigures.Hits; }), Count, Batter);
    add(OfBatter([](auto& b) { return b.SeasonFigures.Runs; }), Count, Batter);
    add(OfBatter([](auto& b) { return b.SeasonFigures.Homeruns; }), Count, Batter);
    add(OfBatter([](auto& b) { return b.SeasonObp(); }), Average, Batter);
    add(OfBatter([](auto& b) { return b.SeasonSluggingAverage(); }), Average, Batter);
    add(OfBatter([](auto& b) { return b.SeasonOps(); }), Average, Batter);
    add(OfBatter([](auto& b) { return b.SeasonFigures.Rbi; }), Count, Batter);
    add(OfBatter([](auto& b) { return b.SeasonFigures.Steals; }), Count, Batter);
    // One value serves two rankings, which differ in whom they count: a reliever with a low ERA
    // doesn't appear among the starters.
    const OfPlayer era = OfPitcher([](auto& p) { return p.SeasonEra(); });
    add(era, TwoDecimals, Pitcher, true).Counts = who(true);
    add(era, TwoDecimals, Pitcher, true).Counts = who(false);
    add(OfPitcher([](auto& p) { return p.SeasonFigures.Strikeouts; }), Count, Pitcher).Counts = everybody;
    add(OfPitcher([](auto& p) { return p.SeasonWhip(); }), TwoDecimals, Pitcher, true);
    add(OfPitcher([](auto& p) { return p.SeasonFigures.Wins; }), Count, Pitcher).Counts = everybody;
    add(OfPitcher([](auto& p) { return p.SeasonFigures.Saves; }), Count, Pitcher).Counts = everybody;
    add(OfPitcher([](auto& p) { return p.SeasonFigures.Bb9(); }), TwoDecimals, Pitcher, true);
    return rankings;
}

std::vector<SportTables::TeamRanking> BaseballTables::TeamRankings() const {
    using namespace BaseballStatsEngine;
    const QStringList labels = Texts("ranking_teams"), names = Texts("season_team_rankings");
    // Takes the figure as a pointer to member, so that runs, home runs and steals share one loop
    // over the club's batters.
    const auto sum = [](int BatterFigures::*figure) {
        return OfClub([figure](auto& team) {
            int total = 0;
            for (auto& batter : team.listBatters) total += batter->SeasonFigures.*figure;
            return total;
        });
    };
    // Four of the ten have a title in "season_team_rankings", at 0 to 3; the label's number and
    // the title's therefore part ways, as with 5 and 3 for the starters' ERA. The last flag puts
    // the lowest first.
    return {{labels.value(0), names.value(0), OfClub(GetTeamSeasonBattingAverageAverage), Average},
            {labels.value(1), names.value(1), sum(&BatterFigures::Runs)},
            {labels.value(2), names.value(2), sum(&BatterFigures::Homeruns)},
            {labels.value(3), "", sum(&BatterFigures::Steals)},
            {labels.value(4), "", OfClub(BaseballStatsEngine::GetSeasonOps), Average},
            {labels.value(5), names.value(3), OfClub([](auto& team) { return GetAverageEra(team.ListStarters()); }), TwoDecimals, true},
            {labels.value(6), "", OfClub([](auto& team) { return GetAverageEra(team.ListRelievers()); }), TwoDecimals, true},
            {labels.value(7), "", [](auto& team) { return double(team.PointsAllowed); }, Count, true},
            {labels.value(8), "", OfClub([](auto& team) { return team.TeamDefenseRating(); })},
            {labels.value(9), "", [](auto& team) { return double(team.Popularity()); }, Millions}};
}

std::vector<SportTables::Order> BaseballTables::SearchOrders(int kind) const {
    // The general orders come first and must be at least two, because the skills are inserted from
    // the third place on.
    std::vector<Order> orders = SportTables::SearchOrders(kind);
    const QStringList names = Texts(kind == Pitcher ? "baseball_skills_pitcher" : "baseball_skills");
    // The number serves three times: as index of the name, as index into Skills(player), and as
    // the distance from the first insertion, which keeps the skills in their own order. Each
    // comparison value builds the player's whole skill list, since the rating is computed there.
    for (int skill = Contact; skill <= Defense; ++skill)
        orders.insert(orders.begin() + 2 + skill, {names.value(skill), [this, skill](auto& player) { return double(Skills(player)[skill].Rating); }, skill});
    return orders;
}

std::vector<SportTables::Tag> BaseballTables::SearchTags() const {
    std::vector<Tag> tags = SportTables::SearchTags();
    // Put in front of the general tags, while the hand and the positions go behind them. A man of
    // 23 with a potential of 3 just qualifies.
    tags.insert(tags.begin(), {Text("search_young_talents"), [](auto& player) { return player.Age <= 23 && player.Potential >= 3; }});
    tags.push_back({Text("left_hand"), [](auto& player) { return Player(player).hand == BaseballPlayer::HAND_LEFT; }});
    const QStringList positions = Texts("player_positions");
    // Runs past the batters' positions to those of the pitchers, as PositionOf numbers both in one
    // row. The number is copied into each filter, since the loop's variable changes.
    for (int position = 0; position < int(positions.size()); ++position)
        tags.push_back({positions[position], [this, position](auto& player) { return PositionOf(player) == position; }});
    return tags;
}

std::vector<SportTables::Winner> BaseballTables::Winners(const SportsSeasonHistory& past) const {
    // Names and team ids are read from the year's own record, so no player or club has to be
    // looked up.
    const auto& year = dynamic_cast<const BaseballSeasonHistory&>(past);
    // Puts the winning value behind the title, as in "Home runs (45)" for a title of "Home runs".
    const auto with = [](const char* text, const QString& value) { return Text(text) + " (" + value + ")"; };
    return {{Text("history_stats_mvp"), year.BatterMvpName, year.BatterMvpAndTeamId.second},
            {Text("history_stats_mvp_pitcher"), year.PitcherMvpName, year.PitcherMvpAndTeamId.second},
            {with("history_stats_homeruns", Whole(year.MostHomeruns)), year.HomerunsChampionName, year.HomerunsChampionAndTeamId.second},
            {with("history_stats_average", Rate(year.BestAvg)), year.AvgChampionName, year.AvgChampionAndTeamId.second},
            {with("history_stats_era", ToDoublePercentageString(year.BestEra)), year.EraChampionName, year.EraChampionAndTeamId.second},
            {with("history_stats_strikeouts", Whole(year.MostStrikeouts)), year.StrikeoutsChampionName, year.StrikeoutsChampionAndTeamId.second}};
}

// Of a season, then of a career.
std::vector<SportTables::Feat> BaseballTables::Feats(const SportsSeasonHistory& past) const {
    using History = BaseballSeasonHistory;
    const auto& year = dynamic_cast<const History&>(past);
    std::vector<Feat> feats;
    const auto add = [&](const char* text, double value, const QString& name, const QString& teamId, Format shown = Count, bool isLowestBest = false) {
        // An empty name means that nobody holds this one, and it is left out instead of being
        // shown with a value of nobody's.
        if (!name.isEmpty()) feats.push_back({Text(text), value, name, teamId, isLowestBest, shown});
    };
    const auto note = [&](const char* text, History::HistoryType type, Format shown = Count) {
        // A year needn't hold a record of each type; a null pointer skips it. Of the types noted
        // here, the career ERA is the one where the lowest is best.
        if (const auto* record = year.GetRecordByType(type)) add(text, record->RecordValue, record->PlayerName, record->TeamId, shown, type == History::CareerEra);
    };
    add("records_most_homeruns", year.MostHomeruns, year.HomerunsChampionName, year.HomerunsChampionAndTeamId.second);
    add("records_best_average", year.BestAvg, year.AvgChampionName, year.AvgChampionAndTeamId.second, Average);
    add("records_best_ops", year.BestOps, year.OpsChampionName, year.OpsChampionAndTeamId.second, Average);
    note("records_most_doubles", History::BatterDoubles);
    note("records_most_triples", History::BatterTriples);
    add("records_most_steals", year.MostSteals, year.StealsChampionName, year.StealsChampionAndTeamId.second);
    note("records_best_batter_war", History::BatterWar, Decimal);
    add("records_best_era", year.BestEra, year.EraChampionName, year.EraChampionAndTeamId.second, TwoDecimals, true);
    add("records_best_whip", year.BestWhip, year.WhipChampionName, year.WhipChampionAndTeamId.second, TwoDecimals, true);
    add("records_best_bb9", year.BestBb9, year.Bb9ChampionName, year.Bb9ChampionAndTeamId.second, Decimal, true);
    add("records_most_strikeouts", year.MostStrikeouts, year.StrikeoutsChampionName, year.StrikeoutsChampionAndTeamId.second);
    note("records_most_pitcher_wins", History::Wins);
    note("records_best_game_score", History::PitcherGameScore);
    note("records_best_pitcher_war", History::PitcherWar, Decimal);
    // Goes past add on purpose: a club's wins have no player, and add would drop the entry for its
    // empty name. Each club of the year gets one.
    for (auto& team : year.ListTeamStats) feats.push_back({Text("records_most_wins"), double(team.Wins), "", team.TeamId});
    note("records_career_homeruns", History::CareerHr);
    note("records_career_hits", History::CareerHits);
    note("records_career_steals", History::CareerSteals);
    note("records_career_ops", History::CareerOps, Average);
    note("records_career_strikeouts", History::CareerK);
    note("records_career_wins", History::CareerWins);
    note("records_career_saves", History::CareerSaves);
    note("records_career_era", History::CareerEra, TwoDecimals);
    return feats;
}

std::vector<SportTables::Comparison> BaseballTables::Summary(const GameScore& game) const {
    const BaseballBoxscore home(Match(game).HomeHitResults), visitor(Match(game).VisitorHitResults);
    const QStringList labels = Texts("game_summary");
    std::vector<Comparison> rows;
    // Calls the same count twice with the sides swapped, so each one is written from the view of
    // "own" against "other". The label is again taken by the number of rows so far.
    const auto add = [&](const auto& count) { rows.push_back({labels.value(qsizetype(rows.size())), double(count(home, visitor)), double(count(visitor, home))}); };
    const auto sum = [](int BatterFigures::*figure) {
        return [figure](const BaseballBoxscore& own, const BaseballBoxscore&) {
            int total = 0;
            for (auto& [id, line] : own.Batters) total += line.*figure;
            return total;
        };
    };
    for (const auto figure : {&BatterFigures::Hits, &BatterFigures::Homeruns, &BatterFigures::Walks, &BatterFigures::Strikeouts, &BatterFigures::Steals}) add(sum(figure));
    // Errors happen while the opponent bats and so stand in his boxscore. The order of the
    // arguments makes this the home side's own errors in the first column.
    add([](auto&, auto& other) { return other.CountErrors(); });
    return rows;
}

// Runs, inning by inning, then all of them, hits and errors. A half that wasn't needed stays blank.
SportTables::Table BaseballTables::PeriodByPeriod(const GameScore& game) const {
    const BaseballGameScore& match = Match(game);
    // At least nine columns, even for a shorter game; a game of 11 innings gets 11.
    const int innings = std::max(9, match.InningsCount());
    Table table;
    for (int inning = 1; inning <= innings; ++inning) table.Columns << Whole(inning);
    table.Columns << Texts("line_score_columns");
    // Tells the table that the last three columns are totals: runs, hits and errors.
    table.TotalsCount = 3;
    const BaseballBoxscore home(match.HomeHitResults), visitor(match.VisitorHitResults);
    // The visitors bat first and stand on top.
    for (const bool isHome : {false, true}) {
        const GameHits& hits = match.GetHitResults(isHome);
        QStringList values;
        // If the home side leads after the top of the ninth, it has 8 halves recorded, and its
        // ninth is blank where a 0 would claim that it was played.
        for (int inning = 1; inning <= innings; ++inning) values << (inning > int(hits.size()) ? "" : Whole(BaseballGameScore::GetRunsScoredInInning(hits, inning)));
        // Hits come from the side's own boxscore, errors from the other's, as in Summary.
        values << Whole(match.GetTeamScore(isHome)) << Whole((isHome ? home : visitor).CountHits()) << Whole((isHome ? visitor : home).CountErrors());
        table.Lines.push_back({isHome ? match.homeTeamId : match.visitorTeamId, "", values});
    }
    return table;
}

// Each half-inning in a few sentences, the first one first.
std::vector<SportTables::Chapter> BaseballTables::Retell(const GameScore& game) const {
    const BaseballGameScore& match = Match(game);
    const auto season = DataContainer::Instance().GetSeason();
    std::vector<Chapter> chapters;
    // Within an inning the visitors' half goes first. The check against the recorded halves skips
    // a bottom that wasn't played and keeps TellInning from reading past the end.
    for (int inning = 1; inning <= match.InningsCount(); ++inning)
        for (const bool isHome : {false, true})
            if (const GameHits& hits = match.GetHitResults(isHome); inning <= int(hits.size()))
                chapters.push_back({GetHalfTitle(inning, isHome), TellInning(hits, inning, [&](auto& id) { return season->GetPlayerById(id); })});
    return chapters;
}

QString BaseballTables::GetHalfTitle(int inning, bool isHome) { return Strings().GetString(isHome ? "diamond_bottom" : "diamond_top", inning); }

QString BaseballTables::TellHits(const std::vector<GameHit>& hits, const PlayerOfId& find, QString pitcherId) {
    const auto nameOf = [&](const QString& id) {
        // A player who can't be found, or an entry without an id, still gets a text, so an old
        // game can be retold after a man has left the data.
        const auto player = id.isEmpty() ? nullptr : find(id);
        return player ? player->Name : Text("boxscore_unknown");
    };
    const QStringList texts = Texts("hit_results");
    QStringList told;
    // Remembers the last home run's hitter through the loop, and so relies on the home run
    // standing before the runs it brings in.
    for (QString homerunBy; auto& hit : hits) {
        if (hit.result == GameHit::HOMERUN) homerunBy = hit.hitterId;
        // Leaves out what the reader knows already: a pitcher who was on the mound before, and the
        // run of the man who hit the home run. With one man on base, a home run is told once and
        // then just the runner's run. std::exchange also notes the new pitcher for the next
        // comparison.
        const bool isKnown = hit.result == GameHit::PITCHING ? std::exchange(pitcherId, hit.hitterId) == hit.hitterId : hit.result == GameHit::RUN && hit.hitterId == homerunBy;
        // Results whose text is empty or lacking are passed over in silence.
        if (const QString text = texts.value(hit.result); !text.isEmpty() && !isKnown) told << StringExtensions::Format(text, nameOf(hit.hitterId), nameOf(hit.fielderId));
    }
    return told.isEmpty() ? QString() : told.join(". ") + '.';
}

QString BaseballTables::TellInning(const GameHits& hits, int inning, const PlayerOfId& find) {
    QString pitcherId;
    // Looks through the earlier innings for the last pitcher named, so that the same man isn't
    // announced again. The inning counts from 1 and must have been recorded.
    for (int before = 0; before < inning - 1; ++before)
        for (auto& hit : hits[before])
            if (hit.result == GameHit::PITCHING) pitcherId = hit.hitterId;
    return TellHits(hits[inning - 1], find, pitcherId);
}

// Batters in the order in which they came to bat, pitchers as they came to the mound.
std::vector<SportTables::Table> BaseballTables::Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const {
    const BaseballGameScore& match = Match(game);
    // A side's pitchers are found in what the opponents did at bat.
    const BaseballBoxscore batting(match.GetHitResults(isHome)), pitching(match.GetHitResults(!isHome));
    const QStringList decisions = Texts("boxscore_decisions");          // won, lost, saved
    Table batters{Text("boxscore_batters"), Texts("boxscore_batter_columns"), {}}, pitchers{Text("boxscore_pitchers"), Texts("boxscore_pitcher_columns"), {}};
    for (auto& [id, line] : batting.Batters)
        if (const auto player = FindWhoPlayed(team, id)) {
            // A substitute is shown with the position letter of the man he came in for; without
            // one found, with his own.
            const auto replaced = FindWhoPlayed(team, line.ReplacedId);
            batters.Lines.push_back({id, QString("%1 (%2)").arg(player->Name, Player(replaced ? *replaced : *player).GetPositionLetter()),
                                     {Whole(line.AtBat), Whole(line.Runs), Whole(line.Hits), Whole(line.Rbi), Whole(line.Walks), Whole(line.Strikeouts), Whole(line.Homeruns)}});
        }
    for (auto& [id, line] : pitching.Pitchers) {
        const auto player = FindWhoPlayed(team, id);
        if (!player) continue;
        // For a starter the comparison itself is the index: if the home side won, its starter gets
        // 0 (won) and the visitors' starter 1 (lost). A reliever gets 2 with the save, otherwise
        // -1 and no mark.
        const int decision = line.IsStarter ? match.HasHomeTeamWon() != isHome : id == match.SavedById ? 2 : -1;
        // Before the game is over nobody has won yet, so the names stay without a decision.
        const QString name = decision < 0 || !match.HasBeenPlayed() ? player->Name : QString("%1 (%2)").arg(player->Name, decisions.value(decision));
        pitchers.Lines.push_back({id, name, {Innings(line), Whole(line.Hits), Whole(line.AllRuns()), Whole(line.Walks), Whole(line.Homeruns), Whole(line.Strikeouts)}});
    }
    return {batters, pitchers};
}

// Who hit home runs.
QString BaseballTables::Scorers(const GameScore& game, const SportsTeam& team) const {
    QStringList scorers;
    const BaseballBoxscore batting(Match(game).GetHitResultsForTeam(team.Id));
    for (auto& [id, line] : batting.Batters) {
        // Batters without a home run aren't looked up at all, and a scorer who can't be found is
        // left out.
        const auto player = line.Homeruns == 0 ? nullptr : FindWhoPlayed(team, id);
        if (player) scorers << (line.Homeruns == 1 ? player->Name : Strings().GetString("result_scorer", player->Name, line.Homeruns));
    }
    return scorers.isEmpty() ? QString() : Strings().GetString("result_homeruns", scorers.join(", "));
}

// Who did most at bat, and who started.
std::vector<SportTables::Praise> BaseballTables::NotablePlayers(const GameScore& game, const SportsTeam& team) const {
    const BaseballBoxscore batting(Match(game).GetHitResultsForTeam(team.Id)), pitching(Match(game).GetPitchingResultsForTeam(team.Id));
    std::vector<Praise> praised;
    // The boxscore names an id; nobody is praised if no player is found for it.
    if (const auto batter = FindWhoPlayed(team, batting.GetNotableBatter())) praised.push_back({batter->Id, Describe(batting.GetBatter(batter->Id))});
    // The first entry is the man who opened the game on the mound. A game without pitching so far
    // has none, hence the check.
    if (!pitching.Pitchers.empty())
        if (const auto& [id, line] = *pitching.Pitchers.begin(); FindWhoPlayed(team, id)) praised.push_back({id, Describe(line)});
    return praised;
}

QString BaseballTables::Describe(const BatterGameStats& line) {
    struct Feat {
        const char* text;
        int value;
    };
    // Hits and at-bats are told in any case, even 0 of 4.
    QStringList told{Strings().GetString("figure_hits", line.Hits, line.AtBat)};
    // Listed by weight, because at most two join the hits: with a home run, 3 RBI and a run, the
    // run is dropped. Zeros take up no place.
    for (auto& [text, value] : {Feat{"figure_homeruns", line.Homeruns}, {"figure_rbi", line.Rbi}, {"figure_runs", line.Runs}, {"figure_steals", line.Steals}, {"figure_walks", line.Walks}})
        if (value > 0 && told.size() < 3) told << Strings().GetString(text, value);
    return told.join(", ");
}

QString BaseballTables::Describe(const PitcherGameStats& line) {
    return Strings().GetString("figure_pitching", Innings(line), line.Hits, line.AllRuns(), line.Strikeouts);
}

std::vector<SportTables::Tactic> BaseballTables::Tactics(SportsTeam& sportsTeam) const {
    // Not const, as picking a choice writes straight into this team's settings.
    auto& team = dynamic_cast<BaseballTeam&>(sportsTeam);
    return {TacticOf(0, "baseball_styles", "coaching_styles_hints", team.CoachingStyle),
            TacticOf(1, "baseball_stealing", "baseball_stealing_hints", team.stealStrategy, 1),
            TacticOf(2, "baseball_pitching", "baseball_pitching_hints", team.pitchingStrategy)};
}

// The nine in the field, and who starts next on the mound.
std::vector<SportTables::Formation> BaseballTables::Lineup(const SportsTeam& sportsTeam) const {
    // Indexed by currentPosition, as fractions of the field. The order must follow the positions'
    // enum: the first entry and the third, at 0.87 and 0.13, mirror each other.
    constexpr std::pair<double, double> PLACES[] = {{0.37, 0.87}, {0.59, 0.69}, {0.37, 0.13}, {0.81, 0.85}, {0.92, 0.5}, {0.81, 0.15}, {0.59, 0.31}, {0.15, 0.5}, {0.15, 0.87}};
    const auto& team = dynamic_cast<const BaseballTeam&>(sportsTeam);
    Formation nine{Text("lineup"), {}};
    for (auto& batter : team.BattingLineup())
        if (batter->currentPosition != BaseballBatter::Bench) nine.Places.push_back({batter->Id, PLACES[batter->currentPosition].first, PLACES[batter->currentPosition].second});
    // The mound has no entry in PLACES, as pitchers have no batting position. A club without
    // pitchers shows the fielders alone.
    if (!team.listPitchers.empty()) nine.Places.push_back({team.listPitchers[0]->Id, 0.37, 0.5});
    return {nine};
}

// In the order in which a choice is kept.
std::vector<BaseballTables::RosterColumn> BaseballTables::RosterColumns(PlayerKind kind) {
    using namespace BaseballRatingHelper;
    const QStringList labels = Texts(kind == Pitcher ? "roster_columns_pitcher" : "roster_columns");
    std::vector<RosterColumn> columns;
    // The label goes by the column's number, and that number is also how a choice is kept. A new
    // column belongs at the end of its list and of the texts; in the middle it would change what
    // players have chosen.
    const auto add = [&](const std::function<QString(const SportsPlayer&)>& value) { columns.push_back({labels.value(qsizetype(columns.size())), value}); };
    // Wraps a function on batters into one on players. The columns of one kind must be used with
    // players of that kind, or the cast throws.
    const auto batter = [&](const auto& value) { add([value](auto& player) { return value(AsBatter(player)); }); };
    const auto pitcher = [&](const auto& value) { add([value](auto& player) { return value(AsPitcher(player)); }); };
    const auto wages = [](const SportsPlayer& player) { return NumberExtensions::ToMoney(player.ContractFormatted()); };
    const auto years = [](const SportsPlayer& player) {
        const auto& contract = player.CurrentContract;
        // Without a contract the cell is blank; in the last weeks "<1" stands where the whole
        // years would mislead.
        return !contract ? "" : PlayerUiHelper::IsInLastWeeks(*contract) ? "<1" : Whole(contract->remainingDuration);
    };
    // Pitchers have a list and an order of their own, so the numbers of the two kinds don't match:
    // column 0 is the ERA here and the batting average below.
    if (kind == Pitcher) {
        pitcher([](auto& p) { return ToDoublePercentageString(p.SeasonEra()); });
        pitcher([](auto& p) { return Whole(p.SeasonFigures.Strikeouts); });
        pitcher([](auto& p) { return ToDoublePercentageString(p.SeasonWhip()); });
        pitcher([](auto& p) { return OneDecimal(p.SeasonFigures.K9()); });
        pitcher([](auto& p) { return OneDecimal(p.SeasonFigures.Bb9()); });
        pitcher([](auto& p) { return ToDoublePercentageString(p.SeasonFigures.Fip()); });
        pitcher(Hand);
        add([](auto& player) { return Whole(player.Age); });
        add(wages);
        add(years);
        // The scouts' ratings are shown as letters, without the training that Skills adds.
        pitcher([](auto& p) { return QString(GetRatingLetter(GetStuffRating(p))); });
        pitcher([](auto& p) { return QString(GetRatingLetter(GetStrikeoutsRating(p))); });
        pitcher([](auto& p) { return QString(GetRatingLetter(GetCommandRating(p))); });
        return columns;
    }
    batter([](auto& b) { return Rate(b.SeasonAverage()); });
    batter([](auto& b) { return Rate(b.SeasonOps()); });
    batter([](auto& b) { return Rate(b.SeasonWoba()); });
    batter([](auto& b) { return Rate(b.SeasonObp()); });
    batter([](auto& b) { return Rate(b.SeasonSluggingAverage()); });
    batter([](auto& b) { return Whole(b.SeasonFigures.Homeruns); });
    batter([](auto& b) { return Whole(b.SeasonFigures.Steals); });
    batter([](auto& b) { return Whole(b.DefenseRating); });
    batter([](auto& b) { return Whole(b.SeasonFigures.AtBat); });
    batter([](auto& b) { return Whole(b.SeasonFigures.Hits); });
    batter([](auto& b) { return Whole(b.SeasonFigures.Runs); });
    batter(Hand);
    add([](auto& player) { return Whole(player.Age); });
    batter([](auto& b) { return Whole(b.SeasonFigures.DoubleHits); });
    batter([](auto& b) { return Whole(b.SeasonFigures.TripleHits); });
    add(wages);
    add(years);
    // Letters for the same three ratings that Skills starts with, in the same order.
    batter([](auto& b) { return QString(GetRatingLetter(GetHittingRating(b))); });
    batter([](auto& b) { return QString(GetRatingLetter(GetPowerRating(b))); });
    batter([](auto& b) { return QString(GetRatingLetter(GetSpeedRating(b))); });
    return columns;
}

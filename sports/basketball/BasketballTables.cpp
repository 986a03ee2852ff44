/*
 * Turns basketball data into the general rows, rankings, filters and choices that SportTables
 * describes. General players, clubs and matches come in, are cast to their basketball types, and
 * go out as texts, numbers or functions to be called later. Many rows find their label by their
 * index, so the order of the pushes and the order of the text lists must change together. Most
 * methods only read; the tactics, though, hand out setters that write straight into the club.
 */
#include "BasketballTables.h"
#include "BasketGameConsts.h"
#include "BasketHistory.h"
#include "BasketballDataContainer.h"
#include "BasketballSeason.h"
#include "BasketballStatsEngine.h"
#include "PlayerUiHelper.h"
#include "StringExtensions.h"
#include "TableTexts.h"

#include <ranges>

using namespace TableTexts;

namespace {

using Stats = BasketballFigures;

// A reference cast, so a player of another sport throws std::bad_cast, and those who call this
// need no check for null.
const BasketballPlayer& Basketballer(const SportsPlayer& player) { return dynamic_cast<const BasketballPlayer&>(player); }
const BasketballGameScore& Match(const GameScore& game) { return dynamic_cast<const BasketballGameScore&>(game); }

// Makes a function of a general player out of one that needs a basketball player, with its result
// as a double. The inner function is captured by copy, because the result is stored and called
// long after the argument is gone.
template <class Value> auto Of(const Value& value) {
    return [value](const SportsPlayer& player) { return double(value(Basketballer(player))); };
}
template <class Value> auto OfClub(const Value& value) {
    return [value](const SportsTeam& team) { return double(value(dynamic_cast<const BasketballTeam&>(team))); };
}

// What players are asked about, of one season or of all.
QStringList Told(const Stats& figures, double games) {
    // Divided as doubles, so 45 points in 2 games are told as 22.5 and not as 22.
    const auto perGame = [&](int count) { return OneDecimal(NumberExtensions::Ratio(count, games)); };
    // Figures pairs these ten values with its names by index, so a value added or moved here needs
    // the same change in the player_figures texts.
    return {perGame(figures.Points()), perGame(figures.Rebounds()), perGame(figures.Assists), perGame(figures.Steals), perGame(figures.Blocks),
            perGame(figures.Turnovers), Percent(figures.FieldGoalPercentage()), Percent(figures.ThreePointersPercentage()),
            Percent(figures.FreeThrowsPercentage()), Whole(int(games))};
}

}

SportsPlayer::SportsTrainingType BasketballTables::TrainingOf(int skill) {
    // Whatever isn't named falls to Shooting, threes and the defence course too. That is why
    // TrainSkill sorts the course out before it asks here.
    return skill == Rebounds ? BasketballPlayer::Rebounds : skill == Passing ? BasketballPlayer::Assists
           : skill == Defense ? BasketballPlayer::Defense : BasketballPlayer::Shooting;
}

// After his first year everybody knows what a man can do.
int BasketballTables::RatingOf(const SportsPlayer& player) const {
    return player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE ? UNKNOWN : SportTables::RatingOf(player);
}

// The enum's own number, from 0 for PointGuard to 4 for Center.
int BasketballTables::PositionOf(const SportsPlayer& player) const { return Basketballer(player).Position; }

// Four are trained step by step; threes are a gift. The defence course one takes once.
std::vector<SportTables::Skill> BasketballTables::Skills(const SportsPlayer& sportsPlayer) const {
    const BasketballPlayer& player = Basketballer(sportsPlayer);
    const QStringList names = Texts("basketball_skills");
    std::vector<Skill> skills;
    const auto add = [&](int skill, int rating) {
        const auto type = TrainingOf(skill);
        // The training level goes on top of the bare rating and the sum is kept from 0 to 99: 97
        // with 4 levels shows 99, and -3 with 1 level shows 0.
        const int level = player.GetTrainingLevel(type), trained = std::clamp(rating + level, 0, 99);
        skills.push_back({names.value(skill), trained, trained, level, player.GetNextTrainingLevelPrice(type), player.CanTrain(type)});
    };
    add(Shooting, player.GetShootingRating());
    const int threes = std::max(0, player.Get3PtsShootingRating());
    // With no level, price or leave to train given, those fields keep their defaults. Only the
    // lower end is cut, so a rating of -4 shows as 0.
    skills.push_back({names.value(Threes), threes, threes});
    add(Rebounds, player.GetReboundsRating());
    add(Passing, player.GetPassingRating());
    // The rating without training, because add puts the level on top; GetDefenseRatingWithTraining
    // would count it twice.
    add(Defense, player.GetDefenseRating());
    // The course has no rating, hence the zeros, and its level is 0 or 1 for not taken or taken.
    // Whether the club can pay isn't looked at here; TrainSkill checks that when it is bought.
    skills.push_back({names.value(DefenseCourse), 0, 0, player.HasTrainedDefense, player.GetDefenseTrainingPrice(), !player.HasTrainedDefense,
                      Strings().GetString("defense_course_hint", player.Name)});
    return skills;
}

QStringList BasketballTables::SkillColumns(int) const { return Texts("basketball_skills_short"); }

std::vector<SportTables::Figure> BasketballTables::Figures(const SportsPlayer& sportsPlayer) const {
    const BasketballPlayer& player = Basketballer(sportsPlayer);
    // The career column takes in the running season, both in its figures and in its games;
    // dividing all figures by earlier games alone would make the averages too high.
    const QStringList season = Told(player.SeasonFigures, player.SeasonGames), career = Told(player.AllFigures(), player.PlayedGames());
    std::vector<Figure> figures;
    for (const QString& name : Texts("player_figures")) {
        // The size before the push is the index of the row being made. The texts decide how many
        // rows there are, and a name without a value gets empty strings, since value() doesn't
        // fail past the end.
        const auto i = qsizetype(figures.size());
        figures.push_back({name, season.value(i), career.value(i)});
    }
    return figures;
}

std::vector<SportTables::Figure> BasketballTables::Worth(const Season&, const SportsPlayer& player) const {
    // Efficiency is worked out for the season alone, so the career column stays empty.
    return {{Text("player_efficiency"), OneDecimal(Basketballer(player).GetSeasonEfficiency()), ""}};
}

QString BasketballTables::CareerInBrief(const SportsPlayer& player) const {
    const Stats career = Basketballer(player).AllFigures();
    // Totals, not averages, with the running season in them.
    return Strings().GetString("hof_figures", career.Points(), career.Rebounds());
}

bool BasketballTables::IsPlaying(const SportsPlayer& player) const {
    const auto season = BasketballDataContainer::Instance().GetSeason();
    // Without a season nobody is playing. The first men of a club's list count as its starters, so
    // the order of ListPlayers matters here; take copes with a shorter list. Players are compared
    // by Id, so a copy of a starter is recognised as well.
    return season && std::ranges::any_of(season->ListTeams, [&](auto& team) {
        return std::ranges::any_of(team->ListPlayers | std::views::take(BasketGameConsts::STARTERS_COUNT), [&](auto& starter) { return starter->Id == player.Id; });
    });
}

std::vector<SportTables::Ranking> BasketballTables::Rankings() const {
    const QStringList labels = Texts("ranking_players"), leaders = Texts("season_leaders");
    // The functions are called when a ranking is drawn up, so they see the figures of that moment.
    // Threes are ranked by percentage and so carry the attempts along, which tell one lucky shot
    // from a hundred.
    return {{labels.value(0), leaders.value(0), Of([](auto& player) { return player.GetSeasonPtsPerGame(); }), Decimal},
            {labels.value(1), leaders.value(1), Of([](auto& player) { return player.SeasonFigures.ThreePointersPercentage(); }), Percentage, ANY,
             Of([](auto& player) { return player.SeasonFigures.ThreePointersAttempts; })},
            {labels.value(2), leaders.value(2), Of([](auto& player) { return player.GetSeasonReboundsPerGame(); }), Decimal},
            {labels.value(3), leaders.value(3), Of([](auto& player) { return player.GetSeasonAssistsPerGame(); }), Decimal},
            {labels.value(4), leaders.value(4), Of([](auto& player) { return player.GetSeasonStealsPerGame(); }), Decimal},
            {labels.value(5), leaders.value(5), Of([](auto& player) { return player.GetSeasonBlocksPerGame(); }), Decimal}};
}

std::vector<SportTables::TeamRanking> BasketballTables::TeamRankings() const {
    using namespace BasketballStatsEngine;
    const QStringList labels = Texts("ranking_teams"), names = Texts("season_team_rankings");
    // Turns one figure into a function of a club, which adds up the whole roster again on each
    // call. These are season totals, unlike the two percentages below, which are means over the
    // players.
    const auto sum = [](const auto& figure) { return OfClub([figure](auto& team) { return figure(GetTeamFigures(team)); }); };
    // Only the first four have a name from season_team_rankings; steals, blocks and popularity
    // leave it blank. Popularity needs no cast, as the general club has it.
    return {{labels.value(0), names.value(0), OfClub(GetTeamFieldGoalPercentage), Percentage},
            {labels.value(1), names.value(1), OfClub(GetTeam3FieldGoalPercentage), Percentage},
            {labels.value(2), names.value(2), sum([](const Stats& figures) { return figures.Rebounds(); })},
            {labels.value(3), names.value(3), sum([](const Stats& figures) { return figures.Assists; })},
            {labels.value(4), "", sum([](const Stats& figures) { return figures.Steals; })},
            {labels.value(5), "", sum([](const Stats& figures) { return figures.Blocks; })},
            {labels.value(6), "", [](auto& team) { return double(team.Popularity()); }, Millions}};
}

std::vector<SportTables::Order> BasketballTables::SearchOrders(int kind) const {
    std::vector<Order> orders = SportTables::SearchOrders(kind);
    const QStringList names = Texts("basketball_skills");
    // The first two general orders stay in front, and each skill goes in behind them at its own
    // number, pushing the other general orders back. The calls below must therefore run from the
    // lowest skill number up; out of turn, a place could lie beyond the end of the list.
    const auto add = [&](int skill, const auto& rating) { orders.insert(orders.begin() + 2 + skill, {names.value(skill), Of(rating), skill}); };
    add(Shooting, [](auto& player) { return player.GetShootingRating(); });
    add(Threes, [](auto& player) { return player.Get3PtsShootingRating(); });
    add(Rebounds, [](auto& player) { return player.GetReboundsRating(); });
    add(Passing, [](auto& player) { return player.GetPassingRating(); });
    // Nothing adds the training level afterwards, as Skills does, so here the rating has to
    // contain it already.
    add(Defense, [](auto& player) { return player.GetDefenseRatingWithTraining(); });
    return orders;
}

std::vector<SportTables::Tag> BasketballTables::SearchTags() const {
    std::vector<Tag> tags = SportTables::SearchTags();
    // Goes before the general tags. Both limits are inclusive: a man of 23 rated 75 is found, one
    // of 24 or one rated 74 is not.
    tags.insert(tags.begin(), {Text("search_young_talents"), [](auto& player) { return player.Age <= 23 && player.GetPlayerRating() >= 75; }});
    const QStringList positions = Texts("player_positions");
    // The position is captured by copy, since the filter is used after this loop has ended; a
    // reference to the counter would dangle.
    for (int position = 0; position < BasketballPlayer::POSITIONS; ++position)
        tags.push_back({positions.value(position), [position](auto& player) { return Basketballer(player).Position == position; }});
    return tags;
}

std::vector<SportTables::Winner> BasketballTables::Winners(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const BasketHistory&>(past);
    // Names and clubs come from the history itself, so nobody has to be looked up among today's
    // players.
    return {{Text("history_stats_mvp"), year.Mvp.Name, year.Mvp.TeamId}, {Text("history_stats_points"), year.Points.Name, year.Points.TeamId}};
}

std::vector<SportTables::Feat> BasketballTables::Feats(const SportsSeasonHistory& past) const {
    const auto& year = dynamic_cast<const BasketHistory&>(past);
    std::vector<Feat> feats{{Text("records_most_scored"), double(year.Points.Count), year.Points.Name, year.Points.TeamId},
                            {Text("records_most_rebounds"), double(year.Rebounds.Count), year.Rebounds.Name, year.Rebounds.TeamId},
                            {Text("records_most_assists"), double(year.Assists.Count), year.Assists.Name, year.Assists.TeamId}};
    // Each club's wins become a feat of their own, not just the highest, and carry no player's
    // name. With 30 clubs that makes 33 feats for a year.
    for (auto& team : year.ListTeamStats) feats.push_back({Text("records_most_wins"), double(team.Wins), "", team.TeamId});
    return feats;
}

std::vector<SportTables::Comparison> BasketballTables::Summary(const GameScore& game) const {
    const Stats home = Match(game).GetSum(true), visitor = Match(game).GetSum(false);
    const QStringList labels = Texts("game_summary");
    std::vector<Comparison> rows;
    const auto add = [&](const auto& value, Format format) {
        // The label is the one at the number of rows made so far, so the calls below must keep the
        // order of the game_summary texts. One getter serves both sides, which keeps the two
        // columns comparable.
        rows.push_back({labels.value(qsizetype(rows.size())), double(value(home)), double(value(visitor)), format});
    };
    add([](auto& side) { return side.ShootingPercentage(); }, Percentage);
    add([](auto& side) { return side.ThreePointersMade; }, Count);
    add([](auto& side) { return side.FreeThrowsMade; }, Count);
    add([](auto& side) { return side.Rebounds(); }, Count);
    add([](auto& side) { return side.Assists; }, Count);
    add([](auto& side) { return side.Steals; }, Count);
    add([](auto& side) { return side.Blocks; }, Count);
    return rows;
}

// Who started, then the bench; the scorers first.
std::vector<SportTables::Table> BasketballTables::Boxscore(const GameScore& game, const SportsTeam& team, bool isHome) const {
    // A copy, so that dropping and sorting lines doesn't touch the match.
    auto lines = Match(game).GetTeamStats(isHome);
    // A starter stays even if he has no playing time; others must have played. Lines whose player
    // FindWhoPlayed doesn't find go too, and must go now, because the loop below uses the player
    // without a check.
    std::erase_if(lines, [&](auto& line) { return (!line.HasPlayed() && !line.IsStarter) || !FindWhoPlayed(team, line.PlayerId); });
    // Pairs compare their first part first, and false comes before true: a starter with 4 points
    // stands above a substitute with 20. The minus puts higher scores first within each group, and
    // equals keep their order.
    std::ranges::stable_sort(lines, {}, [](auto& line) { return std::pair(!line.IsStarter, -line.PointsMade()); });
    Table table{Text("player_name"), Texts("boxscore_field_columns"), {}};
    for (auto& line : lines) {
        const auto player = FindWhoPlayed(team, line.PlayerId);
        // Threes aren't part of FieldGoalsMade and are added to it: 5 twos and 2 threes from 15
        // shots read 7/15.
        table.Lines.push_back({line.PlayerId, player->Name + " (" + PlayerUiHelper::GetPlayerPositionAcronym(*player) + ")",
                               {Whole(line.Rebounds()), Whole(line.Assists),
                                QString("%1/%2").arg(line.FieldGoalsMade + line.ThreePointersMade).arg(line.Shots()), Whole(line.PointsMade())}});
    }
    return {table};
}

QString BasketballTables::Scorers(const GameScore& game, const SportsTeam& team) const {
    constexpr std::size_t NAMED = 3;
    auto lines = Match(game).GetTeamStats(team.Id == game.homeTeamId);
    // Leaves out the scoreless, and those FindWhoPlayed doesn't find, whose names couldn't be read
    // below. If nobody remains, the text is empty.
    std::erase_if(lines, [&](auto& line) { return line.PointsMade() == 0 || !FindWhoPlayed(team, line.PlayerId); });
    // Sorted from the most points down before three are taken; among equals the one listed first
    // is named first.
    std::ranges::stable_sort(lines, std::greater(), &BasketGameStats::PointsMade);
    QStringList scorers;
    for (auto& line : lines | std::views::take(NAMED)) scorers << Strings().GetString("result_scorer", FindWhoPlayed(team, line.PlayerId)->Name, line.PointsMade());
    return scorers.join(", ");
}

// One who scored, and another who did everything else.
std::vector<SportTables::Praise> BasketballTables::NotablePlayers(const GameScore& game, const SportsTeam& team) const {
    // The pointers found below point into this list and are compared by address, so it must stay
    // alive and unchanged until the return.
    const auto& lines = Match(game).GetTeamStats(team.Id == game.homeTeamId);
    const auto best = [&](const auto& value, const BasketGameStats* other) {
        const BasketGameStats* found = nullptr;
        // The bar starts at 0 and must be beaten, so a man with nothing is never chosen, and on a
        // tie the earlier line stays.
        for (auto& line : lines)
            if (&line != other && FindWhoPlayed(team, line.PlayerId) && value(line) > (found ? value(*found) : 0)) found = &line;
        return found;
    };
    const auto* scorer = best([](auto& line) { return line.PointsMade(); }, nullptr);
    // Assists, steals and blocks weigh double: 8 rebounds and 4 assists make 16 and beat 15
    // rebounds alone. The scorer is passed over, so that one man isn't praised twice; if nobody
    // scored, nobody is passed over.
    const auto* worker = best([](auto& line) { return line.Rebounds() + 2 * (line.Assists + line.Steals + line.Blocks); }, scorer);
    std::vector<Praise> praised;
    for (const auto* line : {scorer, worker})
        if (line) praised.push_back({line->PlayerId, Describe(*line)});
    return praised;
}

QString BasketballTables::Describe(const BasketGameStats& line) {
    constexpr std::size_t SHOWN = 3;
    // Within this method the name means this pair of text and number and hides the function Told
    // above.
    struct Told {
        const char* text;
        int value;
    };
    // The order is the order of importance, since only the first three that aren't zero are told.
    const Told all[] = {{"figure_points", line.PointsMade()}, {"figure_rebounds", line.Rebounds()}, {"figure_assists", line.Assists},
                        {"figure_steals", line.Steals}, {"figure_blocks", line.Blocks}};
    QStringList told;
    // The filter takes a number as true unless it is 0. With 12 points, no rebounds, 4 assists, 1
    // steal and 2 blocks, he is told with points, assists and the steal; the blocks no longer fit.
    for (auto& [text, value] : all | std::views::filter(&Told::value) | std::views::take(SHOWN)) told << Strings().GetString(text, value);
    return told.isEmpty() ? Text("figure_none") : StringExtensions::UcFirst(told.join(", "));
}

// First and second thoughts in attack and defence, who plays in each quarter, and who decides it.
std::vector<SportTables::Tactic> BasketballTables::Tactics(SportsTeam& sportsTeam) const {
    // The getters and setters made below refer to this club's own fields. The tactics must not
    // outlive it, and a choice takes effect in it at once.
    auto& team = dynamic_cast<BasketballTeam&>(sportsTeam);
    const QStringList titles = Texts("basketball_tactics"), rotations = Texts("basketball_rotations"), hints = Texts("basketball_rotation_hints");
    std::vector<Tactic> tactics;
    const auto add = [&](const QStringList& choices, const std::function<int()>& get, const std::function<void(int)>& set, const QStringList& meanings) {
        // Titles go by the number of tactics made so far, so the calls at the end must follow the
        // order of the basketball_tactics texts.
        tactics.push_back({titles.value(qsizetype(tactics.size())), "", choices, get, set, meanings});
    };
    const auto addStrategy = [&](int& strategy, bool isOffense) {
        QStringList names, descriptions;
        // Strategy ids run from 1 without a gap, and their names are listed in that order.
        for (int id = 1; id <= (isOffense ? BasketballGameStrategies::OFFENSES : BasketballGameStrategies::DEFENSES); ++id) {
            const auto& row = BasketballGameStrategies::Get().GetStrategyById(id, isOffense);
            names << row.Name;
            descriptions << row.Description;
        }
        // Choices count from 0 and ids from 1, hence the shift both ways: strategy 3 shows as
        // choice 2, and picking choice 0 stores 1. The captured reference leads to the club's
        // field, not to the parameter, so it holds after addStrategy has returned.
        add(names, [&strategy] { return strategy - 1; }, [&strategy](int choice) { strategy = choice + 1; }, descriptions);
    };
    const auto addRotation = [&](BasketballTeam::RotationStrategy& rotation) {
        // The enum's number is the choice itself, with no shift, so the rotation texts and hints
        // must stand in the enum's order.
        add(rotations, [&rotation] { return int(rotation); }, [&rotation](int choice) { rotation = BasketballTeam::RotationStrategy(choice); }, hints);
    };
    addStrategy(team.MainOffenseStrategy, true);
    addStrategy(team.SecondaryOffenseStrategy, true);
    addStrategy(team.MainDefenseStrategy, false);
    addStrategy(team.SecondaryDefenseStrategy, false);
    addRotation(team.FirstQuarterRotationStrategy);
    addRotation(team.SecondQuarterRotationStrategy);
    addRotation(team.ThirdQuarterRotationStrategy);
    addRotation(team.FourthQuarterRotationStrategy);
    // Choice 1 turns manual substitutions on, and any other number turns them off.
    add(Texts("basketball_subs"), [&team] { return int(team.HasManualSubsEnabled); }, [&team](int choice) { team.HasManualSubsEnabled = choice == 1; },
        Texts("basketball_subs_hints"));
    return tactics;
}

// Five around the far basket: guards far from it, the centre under it.
std::vector<SportTables::Formation> BasketballTables::Lineup(const SportsTeam& sportsTeam) const {
    // Shares of the floor's length and width, one pair for each of GetStarters in its order. There
    // are five, so it must not give more men than that.
    constexpr std::pair<double, double> PLACES[] = {{0.58, 0.5}, {0.7, 0.16}, {0.7, 0.84}, {0.88, 0.26}, {0.88, 0.62}};
    Formation five;
    for (auto& player : dynamic_cast<const BasketballTeam&>(sportsTeam).GetStarters()) {
        // The number of men already placed is the index of the next: the first stands at 0.58 and
        // 0.5, the fourth at 0.88 and 0.26. Fewer starters simply leave the last places empty.
        const auto& [along, across] = PLACES[five.Places.size()];
        five.Places.push_back({player->Id, along, across});
    }
    return {five};
}

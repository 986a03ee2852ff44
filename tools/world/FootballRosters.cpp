/*
 * Writes a football league as JSON text, one array of players for each city. Squad lists the
 * positions to fill and PlayerLine generates a man for each, whose figures and ratings go out as
 * they were generated, without being stretched to his age. The strength of a club acts twice: on
 * the odds of a high level, and on which of two draws is kept. The dice for the choices made here
 * and RandomExtension have different seeds, and the latter is set before any player is generated.
 */
#include "FootballPlayer.h"
#include "FootballTeam.h"
#include "RandomExtension.h"
#include "World.h"

// Abilities as the game draws them for newcomers; strong clubs had a better hand.

namespace {

constexpr const char* CULTURES = "American English African Celtic Spanish German Italian French";
constexpr int HOME_SHARE = 45;

Dice dice(20270105);

// One for each place on the field, the kickers, and a second man who could start anywhere else.
std::vector<int> Squad() {
    constexpr int SECONDS[] = {FootballPlayer::Quarterback, FootballPlayer::WideReceiver, FootballPlayer::Linebacker, FootballPlayer::Safety};
    std::vector<int> squad;
    // The numbers come from FootballTeam, so the size of a squad follows its rules for the field,
    // plus the one man added below.
    for (int position = 0; position < FootballPlayer::POSITIONS; ++position)
        for (int i = 0; i < FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(position); ++i) squad.push_back(position);
    squad.push_back(SECONDS[dice.NextInt(0, 3)]);
    return squad;
}

QString PlayerLine(const QString& name, const QString& town, int position, double strength) {
    const int roll = dice.NextInt(1, 100);
    const bool isYoung = roll > 88;
    // One roll decides the level, and the 12 results above 88 are taken for rookies first. At
    // strength 1 rolls to 7 are all-stars and to 24 elite, at 0 the limits are 4 and 16, at -1
    // they are 1 and 8.
    const int level = isYoung ? SportsPlayer::PLAYER_LEVEL_ROOKIE : roll <= 4 + 3 * strength ? SportsPlayer::PLAYER_LEVEL_ALL_STAR
                                                                : roll <= 16 + 8 * strength ? SportsPlayer::PLAYER_LEVEL_ELITE
                                                                                            : SportsPlayer::PLAYER_LEVEL_NORMAL;
    // Both draws share name, position and level, so a second one changes only how good he is
    // within his level.
    const auto draw = [&] { return FootballPlayer::GenerateStarter(name, FootballPlayer::PositionType(position), level); };
    auto player = draw();
    // The further a club is from the middle, the likelier a second draw: 35 percent at strength
    // 0.5, none at 0. A strong club then keeps the better man, a weak one the worse; on equal
    // ratings the weak club takes the second.
    if (dice.NextInt(1, 100) <= 70 * std::abs(strength))
        if (const auto other = draw(); (other->GetPlayerRating() > player->GetPlayerRating()) == (strength > 0)) player = other;
    // The age is set after the choice, since the man chosen may be the second one.
    player->Age = isYoung ? dice.NextInt(20, 22) : dice.NextInt(22, 30) + dice.NextInt(0, 5);

    QStringList figures;
    const auto& ability = player->CareerFigures;
    const std::pair<const char*, int> FIGURES[] = {
        {"PassingAttempts", ability.PassingAttempts}, {"PassingMade", ability.PassingMade}, {"PassingYards", ability.PassingYards},
        {"PassingSacks", ability.PassingSacks}, {"ReceivingTargets", ability.ReceivingTargets}, {"Receptions", ability.Receptions},
        {"ReceivingYards", ability.ReceivingYards}, {"RushingAttempts", ability.RushingAttempts}, {"RushingYards", ability.RushingYards},
        {"DefenseInterceptions", ability.DefenseInterceptions}, {"DefenseSacks", ability.DefenseSacks}, {"FgAttempts", ability.FgAttempts},
        {"FgMade", ability.FgMade}, {"FgYards", ability.FgYards}, {"PuntsMade", ability.PuntsMade}, {"PuntsYards", ability.PuntsYards}};
    // Figures of zero are left out, so a kicker's line doesn't carry the passing figures he lacks.
    for (auto& [figure, value] : FIGURES)
        if (value > 0) figures << QString("\"%1\": %2").arg(figure).arg(value);
    QString line;
    const std::pair<const char*, int> RATINGS[] = {{"offensiveLinePassingRating", player->offensiveLinePassingRating},
                                                   {"offensiveLineRunningRating", player->offensiveLineRunningRating},
                                                   {"defensiveLinePassingRating", player->defensiveLinePassingRating},
                                                   {"defensiveLineRunningRating", player->defensiveLineRunningRating}};
    // Each rating brings its own comma, which works because OriginCity always follows, even when
    // no rating is written.
    for (auto& [rating, value] : RATINGS)
        if (value > 0) line += QString("\"%1\": %2, ").arg(rating).arg(value);
    // %5 stands here twice and one arg fills both, so initial and career games are equal.
    return QString(R"({"Name": "%1", "Age": %2, "playerPosition": %3, "PlayerLevel": %4, "InitialGames": %5, "CareerGames": %5, )")
               .arg(name).arg(player->Age).arg(position).arg(level).arg(player->InitialGames) +
           line + QString(R"("OriginCity": "%1", "CareerFigures": {%2}})").arg(town, figures.join(", "));
}

}

QString FootballRosters(const std::vector<City>& cities, const std::vector<Culture>& allCultures) {
    RandomExtension::Seed(20270106);
    NamePool names(dice, allCultures, CULTURES, HOME_SHARE);
    const auto ranks = DrawRanks(dice, cities.size());
    QStringList clubs;
    for (std::size_t i = 0; i < cities.size(); ++i) {
        const double strength = 1 - 2.0 * ranks[i] / double(cities.size());        // from 1 down to -1
        QStringList lines;
        for (const int position : Squad()) {
            const auto [name, town] = names.Draw(dice);
            lines << "        " + PlayerLine(name, town, position, strength);
        }
        clubs << "    \"" + cities[i].name + "\": [\n" + lines.join(",\n") + "\n    ]";
    }
    return "{\n" + clubs.join(",\n") + "\n}\n";
}

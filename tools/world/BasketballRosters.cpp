/*
 * Writes a basketball league as JSON text, one array of players for each city. Squad decides how
 * many men a club has at each position, and PlayerLine generates each of them, gives him an age
 * and stretches his career to the games a man of that age has played. Names come from one pool for
 * the whole league, so clubs are built in turn from what the earlier ones left. RandomExtension
 * must be seeded before the first player is generated, as it is at the start of BasketballRosters.
 */
#include "BasketballPlayer.h"
#include "RandomExtension.h"
#include "World.h"

#include <array>

// Careers, from which the game reckons what everybody can do.

namespace {

constexpr const char* CULTURES = "American English French Slavic Spanish German";
constexpr int HOME_SHARE = 60, SEASON = 82;

Dice dice(20261224);

struct Role {
    int position, rank;             // the first of his position starts
};

// Two or three men for each position. Every other club has a gap: one position with a single man.
std::vector<Role> Squad(bool hasGap) {
    // Both shapes come to 13 men: 3 + 3 + 3 + 2 + 2 here, or four threes and a single man when
    // there is a gap.
    std::array men = {3, 3, 3, 2, 2};
    if (hasGap) {
        men.fill(3);
        men[dice.NextInt(0, 4)] = 1;
    }
    std::vector<Role> squad;
    for (int position = 0; position < int(men.size()); ++position)
        for (int rank = 0; rank < men[position]; ++rank) squad.push_back({position, rank});
    return squad;
}

QString PlayerLine(const QString& name, const QString& town, const Role& role, double strength, int starRank) {
    constexpr double COEFFS[] = {1.0, 0.96, 0.92}, STARS[] = {1.15, 1.1};
    // A starter is never young, and a star can't be either, so the roll is made only for the
    // bench.
    const bool isStar = starRank < int(std::size(STARS)), isYoung = !isStar && role.rank > 0 && dice.NextInt(1, 100) <= 30;
    const int level = isYoung ? SportsPlayer::PLAYER_LEVEL_ROOKIE : isStar ? SportsPlayer::PLAYER_LEVEL_ALL_STAR - starRank : SportsPlayer::PLAYER_LEVEL_NORMAL;
    // COEFFS is indexed by rank, so a fourth man at a position would need a fourth entry. The best
    // star of a club at strength 1 gets 1.15 + 0.02, give or take 0.03.
    const double talent = (isStar ? STARS[starRank] : isYoung ? 1 : COEFFS[role.rank]) + 0.02 * strength + dice.NextInt(-3, 3) / 100.0;
    const auto player = BasketballPlayer::GeneratePlayer(name, BasketballPlayer::PositionType(role.position), level, talent);
    player->Age = isYoung ? dice.NextInt(18, 21) : std::clamp(27 + dice.NextInt(-4, 4) + dice.NextInt(-3, 3), 22, 35);

    // A man of 30 has 10 * 0.85 * 82 = 697 games, a young one 20 to 70. This needs the age set
    // just above, not the one he was generated with.
    const double games = isYoung ? dice.NextInt(20, 70) : (player->Age - 20) * 0.85 * SEASON, length = games / player->InitialGames;
    const auto& career = player->CareerFigures;
    QStringList figures;
    // One factor for all the figures keeps their proportions: shots made can't outgrow the
    // attempts by being stretched.
    const auto add = [&](const char* figure, int value) { figures << QString("\"%1\": %2").arg(figure).arg(int(std::lround(value * length))); };
    add("FieldGoalsAttempts", career.FieldGoalsAttempts), add("FieldGoalsMade", career.FieldGoalsMade);
    add("ThreePointersAttempts", career.ThreePointersAttempts), add("ThreePointersMade", career.ThreePointersMade);
    add("FreeThrowsAttempts", career.FreeThrowsAttempts), add("FreeThrowsMade", career.FreeThrowsMade);
    add("OffensiveRebounds", career.OffensiveRebounds), add("DefensiveRebounds", career.DefensiveRebounds);
    add("Assists", career.Assists), add("Steals", career.Steals), add("Blocks", career.Blocks), add("Turnovers", career.Turnovers);
    return QString(R"({"Name": "%1", "Age": %2, "Position": %3, "PlayerLevel": %4, "InitialGames": %5, )")
               .arg(name).arg(player->Age).arg(role.position).arg(level).arg(std::lround(games)) +
           QString(R"("OriginCity": "%1", "CareerFigures": {%2}})").arg(town, figures.join(", "));
}

}

QString BasketballRosters(const std::vector<City>& cities, const std::vector<Culture>& allCultures) {
    RandomExtension::Seed(20261224);
    NamePool names(dice, allCultures, CULTURES, HOME_SHARE);
    const auto ranks = DrawRanks(dice, cities.size());
    QStringList clubs;
    for (std::size_t i = 0; i < cities.size(); ++i) {
        const double strength = 1 - 2.0 * ranks[i] / double(cities.size());        // from 1 down to -1
        // These are position numbers, one for each entry of men in Squad, so that the search for a
        // starter's position below succeeds.
        std::vector<int> starters = {0, 1, 2, 3, 4};                               // the first of them is a star, if the club has one
        Shuffle(dice, starters);
        const int firstStar = strength > 0.2 ? 0 : 1;
        QStringList lines;
        for (const Role& role : Squad(i % 2 == 0)) {
            // Only the first man of a position can be a star; 9 lies past the end of STARS. In a
            // club that begins with rank 1 the second starter gets 2 and is an ordinary man.
            const int starRank = role.rank > 0 ? 9 : firstStar + int(std::ranges::find(starters, role.position) - starters.begin());
            const auto [name, town] = names.Draw(dice);
            lines << "        " + PlayerLine(name, town, role, strength, starRank);
        }
        clubs << "    \"" + cities[i].name + "\": [\n" + lines.join(",\n") + "\n    ]";
    }
    return "{\n" + clubs.join(",\n") + "\n}\n";
}

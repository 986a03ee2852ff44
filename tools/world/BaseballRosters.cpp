/*
 * Writes a baseball league as JSON text, one array of player objects for each city, batters first
 * and pitchers after them. For each man a name comes from a pool shared by the clubs, TalentOf
 * settles level, age and seasons, and a generated career is stretched to those seasons before it
 * becomes a line. The choices made here come from one file-wide dice, so a draw added, dropped or
 * moved changes what is drawn after it. RandomExtension is seeded apart from it, before the first
 * player is generated.
 */
#include "BaseballBatter.h"
#include "BaseballPitcher.h"
#include "RandomExtension.h"
#include "World.h"

// Careers, from which the game reckons what everybody can do: a batter for each place and five more, five starters and four relievers.

namespace {

// The first culture is the home one and gets HOME_SHARE percent of the draws, the others share the
// rest. Each word must match the name of a culture handed in.
constexpr const char* CULTURES = "American Spanish English Japanese Korean Italian";
constexpr int HOME_SHARE = 55, SEASON = 82;
constexpr int BATTERS = 14, STARTERS = 5, PITCHERS = 9;

Dice dice(20270401);

// Who plays there by rights, then a second catcher and whoever else the club has kept.
std::vector<int> Positions() {
    // The number of Catcher serves as a length here, so others holds just the positions numbered
    // below it.
    std::vector<int> positions(BaseballBatter::POSITIONS_COUNT), others(BaseballBatter::Catcher);
    for (int i = 0; i < int(positions.size()); ++i) positions[i] = i;
    for (int i = 0; i < int(others.size()); ++i) others[i] = i;
    Shuffle(dice, others);
    positions.push_back(BaseballBatter::Catcher);
    // With nine places and the second catcher there are ten already, so 14 - 10 = 4 of the
    // shuffled others follow. There must be at least that many of them.
    positions.insert(positions.end(), others.begin(), others.begin() + BATTERS - int(positions.size()));
    return positions;
}

struct Talent {
    int level;
    double coeff;
    int age;
    double seasons;                 // that he has played
};

// Two men of a club stand out, the weaker one's less so; some of the reserves are young.
Talent TalentOf(int starRank, bool isReserve, double strength) {
    constexpr double STARS[] = {1.26, 1.12};
    // A rank past the end of STARS means no star, which is why callers pass 9. Youth is rolled for
    // only when the man is a reserve and no star.
    const bool isStar = starRank < int(std::size(STARS)), isYoung = !isStar && isReserve && dice.NextInt(1, 100) <= 45;
    // The rolls for a grown man span 20 to 34, so only the lower bound ever takes effect.
    const int age = isYoung ? dice.NextInt(18, 21) : std::clamp(27 + dice.NextInt(-4, 4) + dice.NextInt(-3, 3), 22, 35);
    const double coeff = (isStar ? STARS[starRank] : isYoung ? 0.97 : isReserve ? 0.95 : 1.01) + 0.02 * strength + dice.NextInt(-3, 3) / 100.0;
    const int level = isYoung ? SportsPlayer::PLAYER_LEVEL_ROOKIE : isStar ? SportsPlayer::PLAYER_LEVEL_ALL_STAR - starRank : SportsPlayer::PLAYER_LEVEL_NORMAL;
    // A man of 30 has (30 - 20) * 0.85 = 8.5 seasons behind him, a young one 0.2 to 0.6.
    return {level, coeff, age, isYoung ? dice.NextInt(20, 60) / 100.0 : (age - 20) * 0.85};
}

// Batters and pitchers share this object; own carries the fields of one kind and must not end in a
// comma, as one follows it here. A rookie's 0.2 seasons would round to 0, hence the floor of 1.
QString Line(const BaseballPlayer& player, const Talent& talent, const QString& town, double games, const QString& own, const QStringList& figures) {
    return QString(R"({%1"Name": "%2", "Age": %3, "PlayerLevel": %4, "SeasonsCount": %5, "InitialGames": %6, "hand": %7, "DefenseRating": %8, )")
               .arg(player.IsPitcher() ? R"("$type": "BaseballPitcher", )" : "", player.Name).arg(talent.age).arg(talent.level)
               .arg(std::max(1, int(std::lround(talent.seasons)))).arg(std::lround(games)).arg(player.hand).arg(player.DefenseRating) +
           QString(R"(%1, "OriginCity": "%2", "CareerFigures": {%3}})").arg(own, town, figures.join(", "));
}

// Years in the league have changed what a newcomer's career looks like: batters run better and strike out more, and each has his own power.
QString BatterLine(const std::pair<QString, QString>& man, int position, const Talent& talent) {
    constexpr double RUNS = 1.15, EXTRA_BASES = 1.08, STRIKEOUTS = 1.25;
    const auto player = BaseballBatter::GenerateBatter(man.first, BaseballBatter::PositionType(position), talent.level, talent.coeff);
    player->DefenseRating = std::clamp(58 + dice.NextInt(-20, 20) + dice.NextInt(-20, 20), 20, 99);
    // The counts are multiplied by his games over the generated ones: 8.5 seasons make 8.5 * 82 *
    // 0.9 = 627.3 games, which against 300 is a length of about 2.1. The floor of 1.0 keeps a
    // career without games from dividing by zero.
    const double games = talent.seasons * SEASON * 0.9, length = games / std::max(1.0, player->InitialGames);
    const BatterFigures& career = player->CareerFigures;
    QStringList figures;
    const auto add = [&](const char* figure, double value) { figures << QString("\"%1\": %2").arg(figure).arg(int(std::lround(value * length))); };
    add("AtBat", career.AtBat), add("Hits", career.Hits), add("DoubleHits", career.DoubleHits * EXTRA_BASES);
    figures << QString("\"TripleHits\": %1").arg(int(career.Hits * length * dice.NextInt(8, 28) / 1000.0));       // too few in a short career to count
    // The roll of 60 to 140 percent is the man's own power: 100 home runs end up between 65 and
    // 151.
    add("Homeruns", career.Homeruns * EXTRA_BASES * dice.NextInt(60, 140) / 100), add("Runs", career.Runs * RUNS), add("Rbi", career.Rbi);
    add("Walks", career.Walks), add("Strikeouts", career.Strikeouts * STRIKEOUTS);
    add("StealsAttempts", career.StealsAttempts), add("Steals", career.Steals);
    const QString own = QString(R"("preferedPosition": %1%2)").arg(position).arg(player->IsSwitchHitter ? R"(, "IsSwitchHitter": true)" : "");
    return Line(*player, talent, man.second, games, own, figures);
}

// … and pitchers have been hit, the starters most.
QString PitcherLine(const std::pair<QString, QString>& man, bool isStarter, const Talent& talent) {
    constexpr double HOMERUNS = 1.4, WALKS = 1.2, STRIKEOUTS = 0.8;
    const double hits = isStarter ? 1.05 : 0.97, runs = isStarter ? 1.1 : 0.98;
    const int INNINGS = isStarter ? 112 : 38;               // a season
    const auto player = BaseballPitcher::GeneratePitcher(man.first, talent.level, isStarter, talent.coeff);
    const PitcherFigures& career = player->CareerFigures;
    // Pitchers are stretched by innings, not games: a starter of 4 seasons has 448, so a generated
    // career of 224 is doubled.
    const double length = talent.seasons * INNINGS / career.Innings(), games = talent.seasons * (isStarter ? 16 : 30);
    QStringList figures;
    // Unlike the add for batters this one doesn't scale, so length is multiplied in by the caller
    // and wins or saves, already reckoned from games, go in as they are.
    const auto add = [&](const char* figure, double value) { figures << QString("\"%1\": %2").arg(figure).arg(int(std::lround(value))); };
    add("Outs", career.Outs * length), add("Hits", career.Hits * length * hits), add("Runs", career.Runs * length * runs), add("Homeruns", career.Homeruns * length * HOMERUNS);
    add("Walks", career.Walks * length * WALKS), add("Strikeouts", career.Strikeouts * length * STRIKEOUTS);
    // An ERA of 3.3 is an even chance and each run less adds 0.08, so 2.3 gives 0.58. The bounds
    // are met at 5.8 and 0.55.
    const double success = std::clamp(0.5 + (3.3 - career.Era()) * 0.08, 0.3, 0.72);
    // Wins and losses split the games: 64 at 0.58 become 37 and 27. A reliever has a chance to
    // save in 30 percent of his.
    if (isStarter) add("Wins", games * success), add("Loses", games * (1 - success));
    else add("Saves", games * 0.3 * success), add("SavesAttempts", games * 0.3);
    return Line(*player, talent, man.second, games, QString(R"("IsStarter": %1)").arg(isStarter ? "true" : "false"), figures);
}

}

QString BaseballRosters(const std::vector<City>& cities, const std::vector<Culture>& allCultures) {
    RandomExtension::Seed(20270401);
    NamePool names(dice, allCultures, CULTURES, HOME_SHARE);
    const auto ranks = DrawRanks(dice, cities.size());
    QStringList clubs;
    for (std::size_t i = 0; i < cities.size(); ++i) {
        const double strength = 1 - 2.0 * ranks[i] / double(cities.size());        // from 1 down to -1
        // Clubs at 0.2 or below begin with rank 1, so they miss the best star and only one of
        // their batters stands out. Of 30 clubs, rank 11 gives 0.27 and still passes.
        const int firstStar = strength > 0.2 ? 0 : 1;
        std::vector<int> stars(BaseballBatter::POSITIONS_COUNT);                   // the first of them is the best, if the club has one
        for (int place = 0; place < int(stars.size()); ++place) stars[place] = place;
        Shuffle(dice, stars);
        const auto positions = Positions();
        QStringList lines;
        for (int man = 0; man < BATTERS; ++man) {
            const bool isReserve = man >= BaseballBatter::POSITIONS_COUNT;
            // A regular is sure to be in the shuffled list, and his place there, counted from
            // firstStar, is his rank.
            const int starRank = isReserve ? 9 : firstStar + int(std::ranges::find(stars, man) - stars.begin());
            lines << "        " + BatterLine(names.Draw(dice), positions[man], TalentOf(starRank, isReserve, strength));
        }
        // The first pitcher takes the club's first star rank. TalentOf treats the fifth as a
        // reserve like the relievers, though he still starts.
        for (int man = 0; man < PITCHERS; ++man)
            lines << "        " + PitcherLine(names.Draw(dice), man < STARTERS, TalentOf(man == 0 ? firstStar : 9, man >= STARTERS - 1, strength));
        clubs << "    \"" + cities[i].name + "\": [\n" + lines.join(",\n") + "\n    ]";
    }
    return "{\n" + clubs.join(",\n") + "\n}\n";
}

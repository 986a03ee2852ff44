/*
 * Writes a hockey league as JSON text, one array of players for each city. Unlike a generated
 * career, a man's figures are made up here: Career reckons them from his line, seasons and club,
 * the player object works out its stats from them, and LevelOf reads the level from the rating.
 * The clubs are kept as lists of finished lines until MakeGaps has traded men between them, and
 * only then joined. Squad, the choice of stars and MakeGaps all rely on the same order of men.
 */
#include "HockeyPlayer.h"
#include "World.h"

// Careers, from which the game reckons what everybody can do.

namespace {

using Position = HockeyPlayer::PositionType;

constexpr const char* CULTURES = "American English French Celtic Nordic Slavic German";
constexpr int HOME_SHARE = 35;
constexpr int SEASON = 82;

Dice dice(20261215);

// The three dice add up to 3 at most and are halved, so the result strays up to one and a half
// spreads: Around(0, 8) lies between -12 and 12.
int Around(double middle, double spread) {              // three dice: mostly near the middle
    const auto die = [&] { return dice.NextInt(-100, 100) / 100.0; };
    return int(std::lround(middle + spread * (die() + die() + die()) / 2));
}

// What men of a line or pair do in a season: the first is the best, the last sits in the stands.
constexpr int POINTS[] = {68, 50, 37, 27, 19}, BLOCKS[] = {130, 110, 92};
constexpr int STAR_POINTS = 90, STAR_BLOCKS = 168;

struct Role {
    Position position;
    int line;
};

// The order is fixed: forwards at 0 to 14 with the centre second in each line, defenders at 15 to
// 20, goalies at 21 and 22. Five lines and three pairs also match the lengths of POINTS and
// BLOCKS, which are indexed by line.
std::vector<Role> Squad() {
    std::vector<Role> squad;
    for (int line = 0; line < 5; ++line)
        for (const auto position : {HockeyPlayer::LeftWing, HockeyPlayer::Center, HockeyPlayer::RightWing}) squad.push_back({position, line});
    for (int pair = 0; pair < 3; ++pair)
        for (int i = 0; i < 2; ++i) squad.push_back({HockeyPlayer::Defense, pair});
    squad.push_back({HockeyPlayer::Goalie, 0});
    squad.push_back({HockeyPlayer::Goalie, 1});
    return squad;
}

HockeyFigures Career(const Role& role, double seasons, double strength, bool isStar) {
    HockeyFigures career;
    // Turns a figure for one season into a whole career, and keeps an unlucky roll from making it
    // negative.
    const auto counted = [&](double perSeason) { return std::max(0, int(std::lround(perSeason * seasons))); };
    if (role.position == HockeyPlayer::Goalie) {
        const int shots = counted(1900 - 900 * role.line);
        // Goals against are what is left of the shots, so the two always add up: 1900 shots at
        // 0.902 give 1713 saves and 187 goals.
        const double stopped = (isStar ? 0.922 : role.line == 0 ? 0.902 : 0.889) + 0.005 * strength + Around(0, 8) / 1000.0;
        career.Saves = int(shots * stopped);
        career.GoalsAgainst = shots - career.Saves;
        career.Wins = counted(isStar ? 42 : role.line == 0 ? 32 : 12);
        career.Loses = counted(role.line == 0 ? 24 : 13);
        career.Shutouts = counted(role.line == 0 ? 4 : 1);
        return career;
    }
    const bool isDefender = role.position == HockeyPlayer::Defense;
    // Defenders score 34, 27 or 20 by pair before the roll; being a star changes only their
    // blocks. A star forward of a club at strength 1 starts from 90 * 1.06 = 95.4.
    const double points = isDefender ? 34 - 7 * role.line + Around(0, 9) : (isStar ? STAR_POINTS : POINTS[role.line]) * (1 + 0.06 * strength) + Around(0, 8);
    // Assists are the remainder, so goals and assists add up to the rounded points. A centre with
    // 68 points in one season has 26 goals and 42 assists.
    career.Goals = counted(points * (isDefender ? 0.22 : role.position == HockeyPlayer::Center ? 0.38 : 0.45));
    career.Assists = counted(points) - career.Goals;
    // Shots follow from goals and a rolled percentage: 26 goals at 12 percent make 216. The
    // percentage can't reach zero, as a defender's lies between 4 and 10 and a forward's is at
    // least 8.
    career.Shots = int(career.Goals * 100 / (isDefender ? Around(7, 2) : std::max(8, Around(12, 3))));
    career.Blocks = isDefender ? counted((isStar ? STAR_BLOCKS : BLOCKS[role.line]) * (1 + 0.05 * strength) + Around(0, 14)) : counted(Around(38, 14));
    career.Hits = counted(Around(90, 35));
    if (!isDefender) {
        const int faceoffs = counted(role.position == HockeyPlayer::Center ? 900 : 60);
        // Whole numbers throughout, so the product comes before the division: 900 * 51 / 100 = 459
        // won and 441 lost.
        career.FaceoffWins = faceoffs * Around(role.position == HockeyPlayer::Center ? 51 : 46, 5) / 100;
        career.FaceoffLosses = faceoffs - career.FaceoffWins;
    }
    career.PenaltiesTime = counted(Around(32, 18));
    return career;
}

// Players who count as defensive need 94 for an all-star and 88 for elite, the others 90 and 84.
int LevelOf(const HockeyPlayer& player) {
    const int rating = player.GetPlayerRating(), allStar = player.IsDefensivePlayer() ? 94 : 90;
    return rating >= allStar ? SportsPlayer::PLAYER_LEVEL_ALL_STAR : rating >= allStar - 6 ? SportsPlayer::PLAYER_LEVEL_ELITE : SportsPlayer::PLAYER_LEVEL_NORMAL;
}

QString PlayerLine(const QString& name, const QString& town, const Role& role, double strength, bool isStar) {
    const bool isYoung = !isStar && role.line >= 2 && dice.NextInt(1, 100) <= 35;
    HockeyPlayer player;
    player.Position = role.position;
    player.Age = isYoung ? dice.NextInt(18, 21) : std::clamp(Around(27.5, 8), 21, 36);
    // At 30 he has 9 to 11 years, times 0.9, so 8.1 to 9.9 seasons; the cap of 14 years makes 12.6
    // the most.
    const double seasons = isYoung ? dice.NextInt(4, 10) / 10.0 : std::clamp(player.Age - 20 + dice.NextInt(-1, 1), 1, 14) * 0.9;
    player.InitialGames = std::round(SEASON * seasons * (role.position == HockeyPlayer::Goalie ? (role.line == 0 ? 0.72 : 0.32) : 1));
    // A young man gets the figures of the line above his own: one of the fifth line is reckoned
    // with 27 points, not 19. His line is at least 2 here, so the index stays valid.
    player.CareerFigures = Career(isYoung ? Role{role.position, role.line - 1} : role, seasons, strength, isStar);      // he has yet to show it
    player.goalieDurability = std::clamp(Around(role.line == 0 ? 62 : 45, 20), 20, 95);
    // Comes after position, games and figures are filled in and before LevelOf asks for the
    // rating.
    player.CalculateBaseStats();
    const int level = isYoung ? SportsPlayer::PLAYER_LEVEL_ROOKIE : LevelOf(player);

    QStringList figures;
    const auto add = [&](const char* figure, int value) {
        if (value > 0) figures << QString("\"%1\": %2").arg(figure).arg(value);
    };
    const auto& career = player.CareerFigures;
    add("Goals", career.Goals), add("Assists", career.Assists), add("Shots", career.Shots), add("Blocks", career.Blocks), add("Hits", career.Hits);
    add("FaceoffWins", career.FaceoffWins), add("FaceoffLosses", career.FaceoffLosses), add("PenaltiesTime", career.PenaltiesTime);
    add("Saves", career.Saves), add("GoalsAgainst", career.GoalsAgainst), add("Wins", career.Wins), add("Loses", career.Loses), add("Shutouts", career.Shutouts);
    return QString(R"({"Name": "%1", "Age": %2, "Position": %3, "PlayerLevel": %4, "InitialGames": %5, "goalieDurability": %6, )")
               .arg(name).arg(player.Age).arg(role.position).arg(level).arg(player.InitialGames).arg(player.goalieDurability) +
           QString(R"("OriginCity": "%1", "CareerFigures": {%2}})").arg(town, figures.join(", "));
}

// Some clubs have let their defenders go for forwards, and others the other way round: they will want to talk.
void MakeGaps(std::vector<QStringList>& clubs) {
    constexpr int CENTRE = 1, FIRST_DEFENDER = 15, LAST_DEFENDER = 20;
    // Of 30 clubs, 0 and 2, 4 and 6 and so on up to 24 and 26 trade, seven pairs in all; the odd
    // ones are left alone.
    for (std::size_t i = 0; i + 2 < clubs.size(); i += 4) {
        QStringList &lacksDefence = clubs[i], &lacksCentres = clubs[i + 2];
        for (int man = 0; man < 3; ++man) {
            // Best goes for worst: 15, 16, 17 against 20, 19, 18, and below the centres of the
            // first three lines against those of the fifth, fourth and third. Men change places
            // only with men of their own position, so the numbers stay the same and a gap is one
            // of quality.
            std::swap(lacksDefence[FIRST_DEFENDER + man], lacksCentres[LAST_DEFENDER - man]);
            std::swap(lacksCentres[CENTRE + 3 * man], lacksDefence[CENTRE + 3 * (4 - man)]);
        }
    }
}

}

QString HockeyRosters(const std::vector<City>& cities, const std::vector<Culture>& allCultures) {
    NamePool names(dice, allCultures, CULTURES, HOME_SHARE);
    const auto ranks = DrawRanks(dice, cities.size());
    std::vector<QStringList> clubs;
    for (std::size_t i = 0; i < cities.size(); ++i) {
        const double strength = 1 - 2.0 * ranks[i] / double(cities.size());        // from 1 down to -1
        const auto squad = Squad();
        // These are places in the order of Squad. After the shuffle a club above the middle keeps
        // two of the three, any other just one.
        std::vector<int> stars = {dice.NextInt(0, 2), 15 + dice.NextInt(0, 1), 21};             // of the first line, the first pair, in goal
        Shuffle(dice, stars);
        stars.resize(strength > 0 ? 2 : 1);
        QStringList lines;
        for (int player = 0; player < int(squad.size()); ++player) {
            const auto [name, town] = names.Draw(dice);
            lines << "        " + PlayerLine(name, town, squad[player], strength, std::ranges::count(stars, player) > 0);
        }
        clubs.push_back(lines);
    }
    MakeGaps(clubs);
    QStringList rosters;
    for (std::size_t i = 0; i < cities.size(); ++i) rosters << "    \"" + cities[i].name + "\": [\n" + clubs[i].join(",\n") + "\n    ]";
    return "{\n" + rosters.join(",\n") + "\n}\n";
}

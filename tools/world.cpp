// Writes the rosters of all countries, and the last names that newcomers get, from names.txt and the rules below.
// The game reads what stands in Data: run this only to make a new world.
#include "Dice.h"
#include "Folder.h"
#include "JsonConverter.h"
#include "SoccerPlayer.h"
#include "SoccerTeamData.h"
#include "world/World.h"

#include <QFile>
#include <QSet>
#include <QTextStream>

#include <numeric>

namespace {

using Position = SoccerPlayer::PositionType;

// Who plays where: the first culture is at home there and has its share, in per cent, before all draw for the rest.
struct League {
    const char* country;
    // The home culture also takes part in the draw for the rest. England has nine cultures, so
    // English names come to 55 + 45 / 9 = 60 per cent and each other culture to 5, as long as none
    // runs out of names.
    int homeShare;
    const char* cultures;
};

constexpr League LEAGUES[] = {
    {"England", 55, "English Celtic French African Nordic Spanish Dutch Slavic Brazilian"},
    {"Spain", 55, "Spanish Argentine Brazilian French African Arabic Italian Slavic"},
    {"Germany", 60, "German Slavic Nordic Dutch African Japanese French Korean"},
    {"Italy", 55, "Italian Slavic Argentine African French Brazilian Dutch"},
    {"France", 55, "French African Arabic Brazilian Slavic Spanish Celtic"},
    {"Brazil", 65, "Brazilian Argentine Spanish Italian African"},
    {"Japan", 75, "Japanese Korean Brazilian Slavic Dutch"},
    {"United States", 55, "American English Spanish Celtic Italian German Argentine African Korean"},
};

// Both start from fixed numbers, so a draw from dice that is added, dropped or moved changes all
// that is drawn from it afterwards.
Dice dice(20261101), talents(20261102);         // with dice of their own the talented change nobody else

// Both ends can be drawn, and the list must not be empty.
template <class List> auto& Pick(List& list) { return list[dice.NextInt(0, int(list.size()) - 1)]; }
int Around(double middle, int spread) {                 // three dice: mostly near the middle
    // Three draws are added and halved, so the result can lie one and a half times the spread from
    // the middle: Around(60, 5) gives 53 to 68.
    return int(std::lround(middle + (dice.NextInt(-spread, spread) + dice.NextInt(-spread, spread) + dice.NextInt(-spread, spread)) / 2.0));
}

// A paragraph for each culture: "English: its towns" and, from the next line on, its last names.
std::vector<Culture> ReadCultures(const QString& path) {
    QFile file(path);
    if (!file.open(QFile::ReadOnly)) throw std::runtime_error("Can't read " + path.toStdString());
    std::vector<Culture> cultures;
    // Trimming keeps blank lines at the file's end from becoming part of a name. Line breaks among
    // the last names turn into spaces, so a line has to end with its comma for the split to work.
    for (auto& paragraph : QString::fromUtf8(file.readAll()).trimmed().split("\n\n")) {
        const int colon = int(paragraph.indexOf(": ")), lineEnd = int(paragraph.indexOf('\n'));
        cultures.push_back({paragraph.left(colon), paragraph.mid(colon + 2, lineEnd - colon - 2).split(", "),
                            paragraph.mid(lineEnd + 1).replace('\n', ' ').split(", ")});
    }
    return cultures;
}

struct Role {
    Position position;
    bool isStarter;
};

// What a player of this quality brings, by position: shooting, passing, technicity, defence, goalkeeping.
constexpr int SHAPES[][5] = {{-48, -18, -30, -36, 10}, {-20, -6, -8, 5, -52}, {-6, 4, 2, -6, -52}, {4, -5, 2, -26, -52}};
// The index of the rating that counts most for each position, which is also the highest offset of
// its row in SHAPES.
constexpr int SPECIALITY[] = {4, 3, 1, 0};
// Ordinary players are held to STAR - 1, so at first only a star's speciality reaches this.
constexpr int STAR = 81;

// One of three places is drawn, so a badge that stands twice is twice as likely.
constexpr SoccerPlayer::BadgeType BADGES[][3] = {
    {SoccerPlayer::LONG_RANGE_STOP, SoccerPlayer::LONG_RANGE_STOP, SoccerPlayer::LONG_RANGE_STOP},
    {SoccerPlayer::AGGRESSIVE_DEFENDER, SoccerPlayer::AGGRESSIVE_DEFENDER, SoccerPlayer::LONG_PASSER},
    {SoccerPlayer::OFFENSIVE_MID, SoccerPlayer::OFFENSIVE_MID, SoccerPlayer::FREE_KICK_SPECIALIST},
    {SoccerPlayer::LONG_RANGE_SHOOT, SoccerPlayer::ROULETTE_MAN, SoccerPlayer::CLUTCH_SHOOTER}};

// Some stars have one great gift, most others do everything well; good players come close to them.
int TalentOf(const Role& role, bool isStar) {
    // Drawn before anything is decided, so each call takes this roll. 0 means no talent. Of the
    // starters outside goal 8 in 100 get 70 to 75; of the stars there 40 keep their one gift, 45
    // get 75 to 79 and 15 get 86 to 88.
    const int roll = talents.NextInt(1, 100);
    if (role.position == SoccerPlayer::Goalkeeper || !role.isStarter) return 0;
    if (!isStar) return roll <= 8 ? talents.NextInt(70, 75) : 0;
    return roll <= 40 ? 0 : roll <= 85 ? talents.NextInt(75, 79) : talents.NextInt(86, 88);
}

// Better in all but goalkeeping, until he is rated so high.
void RaiseTo(int rating, Position position, int (&ratings)[5]) {
    // Only a rating above STAR may lift single ratings to 90; otherwise they stop at 80. The
    // rounds are enough to bring all four to the limit, so the loop ends even if the rating is
    // never reached.
    const int limit = rating > STAR ? 90 : STAR - 1;
    SoccerPlayer player;
    player.Position = position;
    for (int round = 0; round < limit; ++round) {
        player.ShootingRating = ratings[0], player.PassingRating = ratings[1], player.TechnicityRating = ratings[2], player.DefenseRating = ratings[3];
        if (player.GetPlayerRating() >= rating) return;
        for (int i = 0; i < 4; ++i) ratings[i] = std::min(ratings[i] + 1, limit);
    }
}

QString PlayerLine(const QString& name, const Culture& culture, const Role& role, double strength, bool isStar) {
    const bool isYoung = !isStar && dice.NextInt(1, 100) <= (role.isStarter ? 10 : 30);
    const int age = isYoung ? dice.NextInt(17, 20) : std::clamp(Around(role.isStarter ? 26.5 : 26, 7), 20, 35);
    // At a strength of 63 a young starter gets 72, a young reserve 67, another starter 65.5 and
    // another reserve 58. The reserve keepers lose 3 more below.
    double quality = strength + (isYoung ? role.isStarter ? 9 : 4 : role.isStarter ? 2.5 : -5);         // a talent's is what he can become
    quality += role.position == SoccerPlayer::Goalkeeper && !role.isStarter ? -3 : 0;
    int ratings[5];
    // The offsets for the position are added before the spread, and the clamp keeps all within 5
    // to 80. Only then does a star get 81 to 87 in his speciality.
    for (int i = 0; i < 5; ++i) ratings[i] = std::clamp(Around(quality + SHAPES[role.position][i], 5), 5, STAR - 1);
    int& speciality = ratings[SPECIALITY[role.position]];
    if (isStar) speciality = dice.NextInt(STAR, STAR + 6);

    const bool hasBadge = speciality >= 70 && dice.NextInt(1, 100) <= 30;
    const int badge = BADGES[role.position][dice.NextInt(0, 2)];
    if (const int talent = isYoung ? 0 : TalentOf(role, isStar)) {
        // All-round talent takes the place of the one gift: a speciality of 85 falls to 80, then
        // four ratings rise together until the overall rating is reached. The badge was decided
        // before, by the old speciality.
        speciality = std::min(speciality, STAR - 1);
        RaiseTo(talent, role.position, ratings);
    }
    // Decided last, as RaiseTo may have changed the speciality: above 84 is an all-star, 76 to 84
    // elite. The young are rookies whatever their ratings.
    const int level = isYoung ? SportsPlayer::PLAYER_LEVEL_ROOKIE : speciality > STAR + 3 ? SportsPlayer::PLAYER_LEVEL_ALL_STAR
                                                                  : speciality > STAR - 6  ? SportsPlayer::PLAYER_LEVEL_ELITE
                                                                                           : SportsPlayer::PLAYER_LEVEL_NORMAL;
    return QString(R"({"Name": "%1", "Age": %2, "Position": %3, "PreferredWing": %4, "PlayerLevel": %5, "Gender": 0, )")
               .arg(name).arg(age).arg(role.position).arg(dice.NextInt(0, 2)).arg(level) +
           QString(R"("ShootingRating": %1, "PassingRating": %2, "TechnicityRating": %3, "DefenseRating": %4, "GoalkeeperRating": %5, )")
               .arg(ratings[0]).arg(ratings[1]).arg(ratings[2]).arg(ratings[3]).arg(ratings[4]) +
           (hasBadge ? QString(R"("ListBadges": [%1], )").arg(badge) : "") +
           QString(R"("OriginCity": "%1"})").arg(Pick(culture.towns));
}

std::vector<Role> Squad() {
    // Always 11 starters, in the formation 4-3-3, and 7 to 11 others, so a squad has 18 to 22
    // players.
    std::vector<Role> squad;
    const auto add = [&](Position position, int starters, int others) {
        for (int i = 0; i < starters + others; ++i) squad.push_back({position, i < starters});
    };
    add(SoccerPlayer::Goalkeeper, 1, dice.NextInt(1, 2));
    add(SoccerPlayer::Defense, 4, dice.NextInt(2, 3));
    add(SoccerPlayer::Middle, 3, dice.NextInt(2, 3));
    add(SoccerPlayer::Attack, 3, dice.NextInt(2, 3));
    return squad;
}

void Write(const QString& path, const QString& text) {
    QFile file(path);
    if (!file.open(QFile::WriteOnly)) throw std::runtime_error("Can't write " + path.toStdString());
    file.write(text.toUtf8());
}

QString Roster(const SoccerCountry& country, const std::vector<Culture>& allCultures) {
    const auto league = std::ranges::find(LEAGUES, country.Name, [](auto& entry) { return QString(entry.country); });
    if (league == std::end(LEAGUES)) throw std::runtime_error("Who plays in " + country.Name.toStdString() + "?");
    std::vector<Culture> cultures;              // each name is given once in a country
    // The cultures are copied, so names used up here are there again for the next country. Each
    // name in LEAGUES must be the name of a paragraph in names.txt.
    for (auto& name : QString(league->cultures).split(' ')) {
        cultures.push_back(*std::ranges::find(allCultures, name, &Culture::name));
        Shuffle(dice, cultures.back().lastNames);
    }

    const auto ranks = DrawRanks(dice, country.ListCities.size());
    QStringList clubs;
    for (std::size_t i = 0; i < country.ListCities.size(); ++i) {
        // Rank 0 gives 64, rank 2 gives 63.7, rank 3 only 62.55 and rank 19 gives 60.15: a slow
        // slope with a step behind the first three.
        const double strength = 63 - 0.15 * ranks[i] + (ranks[i] < 3 ? 1 : 0);
        const auto squad = Squad();
        const int stars = ranks[i] < 6 ? dice.NextInt(1, 2) : ranks[i] < 12 ? dice.NextInt(0, 1) : 0;
        QSet<int> starred;
        // The set drops a player drawn twice, so this goes on until there are enough different
        // starters.
        while (starred.size() < stars) {
            const int player = dice.NextInt(0, int(squad.size()) - 1);
            if (squad[player].isStarter) starred.insert(player);
        }
        QStringList lines;
        for (int player = 0; player < int(squad.size()); ++player) {
            // Draws again when a culture has no names left, as takeLast uses each up. The
            // country's cultures together must have more names than its clubs have players, or
            // this would not end.
            Culture* culture = nullptr;
            while (!culture || culture->lastNames.isEmpty()) culture = dice.NextInt(1, 100) <= league->homeShare ? &cultures[0] : &Pick(cultures);
            lines << "        " + PlayerLine(culture->lastNames.takeLast(), *culture, squad[player], strength, starred.contains(player));
        }
        clubs << "    \"" + country.ListCities[i].name + "\": [\n" + lines.join(",\n") + "\n    ]";
    }
    return "{\n" + clubs.join(",\n") + "\n}\n";
}

}

std::vector<int> DrawRanks(Dice& dice, std::size_t clubs) {
    std::vector<int> ranks(clubs);
    std::iota(ranks.begin(), ranks.end(), 0);
    // A shuffle in which each place reaches back at most 9, so the order of the list still counts:
    // place 12 can get rank 3 at best, and rank 0 falls to one of the first ten. Clubs near the
    // front can drop further, as a high number may be passed forward several times.
    for (int i = int(ranks.size()) - 1; i > 0; --i) std::swap(ranks[i], ranks[dice.NextInt(std::max(0, i - 9), i)]);
    return ranks;
}

int main(int argc, char** argv) {
    const QCoreApplication app(argc, argv);
    const QString sources = AskForFolder(app, "A new world: the rosters of all countries, and the last names that newcomers get.",
                                         "The folder of the game's sources, whose Data is written anew.") + "/";
    const auto cultures = ReadCultures(sources + "tools/names.txt");
    // The country's name becomes the file's name: United States is written to
    // players_united_states.json.
    for (auto& country : JsonConverter::FromResFile<SoccerTeamData>("Data/soccer/teams").ListCountries)
        Write(sources + "Data/soccer/Rosters/players_" + QString(country.Name).toLower().replace(' ', '_') + ".json", Roster(country, cultures));
    const auto cities = JsonConverter::FromResFile<TeamData>("Data/teams").listCities;
    Write(sources + "Data/hockey/rosters.json", HockeyRosters(cities, cultures));
    Write(sources + "Data/basketball/rosters.json", BasketballRosters(cities, cultures));
    Write(sources + "Data/football/rosters.json", FootballRosters(cities, cultures));
    Write(sources + "Data/baseball/rosters.json", BaseballRosters(cities, cultures));
    QStringList lastNames;
    // These are the full lists, since the rosters of soccer took names from copies only.
    for (auto& culture : cultures) lastNames << culture.lastNames;
    lastNames.sort();
    Write(sources + "Data/lastnames.json", "[\"" + lastNames.join("\",\n\"") + "\"]\n");
}

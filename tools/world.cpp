// Writes the rosters of all countries, and the last names that newcomers get, from word lists and rules.
// The game reads what stands in Data: run this only to make a new world.
#include "Dice.h"
#include "JsonConverter.h"
#include "OrderedMap.h"
#include "SoccerPlayer.h"
#include "SoccerTeamData.h"

#include <QFile>
#include <QSet>
#include <QTextStream>

#include <numeric>

namespace {

using Position = SoccerPlayer::PositionType;

// Names of one language: each beginning goes with each ending. A player comes from one of its towns.
struct Culture {
    const char *name, *beginnings, *endings, *towns;
};

constexpr Culture CULTURES[] = {
    {"English", "Ash Black Brad Brom Cald Carl Clif Craw Dal Dun El Fair Farn Hal Hart Hather Kel Lang Lin Mar Mel Nor Oak Pem Rad Red Shel Staf Swin "
                   "Thorn Wal West Whit Win Wool", "ton ley ford wood well field worth by ham bridge more shaw combe wick croft",
     "Barnsley,Exeter,Lincoln,Preston,Swindon,Carlisle,Ipswich,Crewe"},
    {"Spanish", "Aguil Albar Barr Cabr Cald Carr Cast Cerv Corr Esp Figu Fuent Garr Herr Lar Mald Mend Mir Mont Mor Nav Ort Palm Quint Riv Rob Sald Sant "
                   "Segov Sol Tor Val Vel Vill Zam", "eda ero illo ares ano era ales ez oso ena erón ada uela",
     "Gijón,Cádiz,Huesca,León,Lugo,Albacete,Elche,Soria"},
    {"German", "Acker Baum Berg Birk Brand Buch Dorn Eichen Eisen Feld Finken Gold Hagen Hart Heid Hirsch Hoch Holz Kalten Kirch Korn Linden Loh Mühl Ober "
                  "Rosen Roth Schön Silber Stein Stern Tannen Wald Weiden Winter", "mann bach berg hauer meier feld stein hofer kamp brecht thaler inger horst",
     "Ulm,Trier,Passau,Jena,Siegen,Bamberg,Celle,Worms"},
    {"Italian", "Albert Anton Barb Bell Bern Bertol Bonav Calv Cant Capp Carl Casal Cerr Cost Damian Fabr Ferr Font Galv Gass Grand Guid Lomb Mancin Martell "
                   "Mont Mor Nard Orland Pell Perr Pozz Rav Salv Sart Tav Ven Vital Zan", "ini etti oni elli ucci aro ese ardi otti acci",
     "Lucca,Novara,Matera,Ravenna,Foggia,Asti,Terni,Como"},
    {"French", "Beau Bel Bois Bour Char Clair Cour Des Four Gail Gran Mar Mire Mont Per Pont Ren Roch Rous Saint Tour Val Ver Vill Lam Gar Fau Mau",
     "champ lain court ville val vigne lard rand neau lier guet sard dier seau chet bert don", "Tours,Caen,Pau,Troyes,Nîmes,Amiens,Limoges,Vannes"},
    {"Brazilian", "Adr Bet Cac Dalv Dod Fel Gab Gild Jair Jand Juc Leand Luc Marc Maur Nen Nild Ped Reg Rom Tad Tiag Vald Wand Zec Eriv Clau Ald",
     "inho ão inha ito elson eco uca aldo ivan ilson inei", "Olinda,Santarém,Pelotas,Ilhéus,Sorocaba,Niterói,Juazeiro,Bauru"},
    {"Argentine", "Arri Barra Bena Beru Caste Etche Figue Galle Goye Iri Larra Mendi Olava Pere Salda Urqui Zaba Zubi", "garay guren zabal verry berri ondo rreta nza lde",
     "Rosario,Salta,Mendoza,Quilmes,Tandil,Paraná,Trelew,Azul"},
    {"Japanese", "Aki Ao Asa Fuji Fuku Hana Hase Haya Hira Hoshi Ichi Ishi Iwa Kami Kita Kuro Matsu Mina Miya Mori Naga Naka Nishi Oka Saka Shima Shira Sugi "
                    "Taka Take Tani Toku Tomo Uchi Yama Yoshi", "mura moto yama hara da zawa kawa no shima gaki naga guchi se maki saki",
     "Kofu,Akita,Toyama,Kochi,Mito,Iwaki,Tottori,Himeji"},
    {"Nordic", "Berg Bjørk Dahl Ek Falk Gran Hag Hed Holm Kjell Lind Lund Malm Nord Ros Sand Sjö Skog Söder Stor Sund Tall Vest Vik", "ström lund qvist gren berg dahl mark stad vik sen",
     "Bergen,Umeå,Aarhus,Tromsø,Turku,Växjö,Odense,Bodø"},
    {"Slavic", "Antol Bogd Bork Dobr Drag Gor Hrast Jank Jur Kov Krasn Kub Lazar Lub Mal Mirk Nov Obrad Pav Petr Rad Rak Sav Slav Stan Stoj Vid Vuk Zor", "ović ić ov ski ak anov enko",
     "Split,Brno,Novi Sad,Lublin,Plovdiv,Košice,Lviv,Maribor"},
    {"Dutch", "van·der·Meer van·den·Broek de·Graaf ten·Have van·Dalen Hoek Brink Veen Dijk Kuip Molen Haak Vis Ros Boer Water Land", ";stra;man;ers;enburg;hof;sma;huis",
     "Breda,Zwolle,Leiden,Assen,Delft,Ghent,Ostend,Sneek"},
    {"African", "Aba Ade Ako Ama Bako Diaba Diko Eke Faye Gue Kama Kone Loua Mbe Nde Nko Oba Oku Sako Sera Tano Toba Wasi Yeba Zoma", "dou ssane koye lamba bango rou nguele jimi kembe bayo wole te",
     "Bamako,Kumasi,Dakar,Lagos,Douala,Abidjan,Lusaka,Kigali"},
    {"Arabic", "Ben El Bou", "haddou mansour zerrouk chenna talbi kassem nasri farouk slimane amrani yahia rachidi khelif sabri", "Rabat,Tunis,Oran,Alexandria,Fez,Sfax,Annaba,Tangier"},
    {"Korean", "Seo Han Yang Shin Moon Bae Nam Yoo Hong Ahn Jeon Ryu Min Chae", "", "Busan,Daegu,Jeonju,Ulsan,Suwon,Jeju"},
    {"Celtic", "Mac O'", "Allen Brannan Carrick Dougall Farlan Garvey Ilroy Kenna Lachlan Mahon Nulty Rory Shane Tavish Gowan Clary", "Galway,Perth,Cork,Swansea,Dundee,Sligo,Wrexham,Stirling"},
    {"American", "Abern Brax Calla Dens Emer Fitz Garri Hollo Jarr Keller Lath Merri Nash Pres Quin Ramsey Sumner Tanner Vaughn Whit Ander Bran Cole Dough Ellis Hudd Jack Law Lang Mill Nel Park Rich Rob Stephen Thomp Wat Wheat", "son way sen ett man ston field dale", "Tulsa,Boise,Tampa,Omaha,Toledo,Calgary,Fresno,Albany"},
};

// Who plays where: the first culture is at home there.
constexpr std::pair<const char*, const char*> PLAYERS_OF[] = {
    {"England", "English Celtic French African Nordic Spanish Dutch Slavic Brazilian"},
    {"Spain", "Spanish Argentine Brazilian French African Arabic Italian Slavic"},
    {"Germany", "German Slavic Nordic Dutch African Japanese French Korean"},
    {"Italy", "Italian Slavic Argentine African French Brazilian Dutch"},
    {"France", "French African Arabic Brazilian Slavic Spanish Celtic"},
    {"Brazil", "Brazilian Argentine Spanish Italian African"},
    {"Japan", "Japanese Korean Brazilian Slavic Dutch"},
    {"United States", "American English Spanish Celtic Italian German Argentine African Korean"},
};

// Too well known, or kept for the story.
const QSet<QString> RESERVED{"Morvane", "Talbrook", "Free Agents", "Special", "Walford", "Beaumont", "Vittelli", "Lucinho", "Marcinho", "Bergkamp", "Vidić"};

Dice dice(20260801);

template <class List> auto& Pick(const List& list) { return list[dice.NextInt(0, int(list.size()) - 1)]; }
int Around(double middle, int spread) {                 // three dice: mostly near the middle
    return int(std::lround(middle + (dice.NextInt(-spread, spread) + dice.NextInt(-spread, spread) + dice.NextInt(-spread, spread)) / 2.0));
}

std::vector<QString> NamesOf(const Culture& culture) {
    const QString endings = culture.endings;
    std::vector<QString> names;
    for (QString beginning : QString(culture.beginnings).split(' '))
        for (auto& ending : endings.split(endings.contains(';') ? ';' : ' ')) {
            if (beginning.contains(QChar(0xB7))) {                 // a whole name
                names.push_back(QString(beginning).replace(QChar(0xB7), ' '));
                break;
            }
            if (beginning.endsWith(ending, Qt::CaseInsensitive) && !ending.isEmpty()) continue;      // "Feldfeld"
            const bool isDoubled = !ending.isEmpty() && beginning.back().toLower() == ending[0].toLower() && !ending[0].isUpper();
            const QString name = beginning + ending.mid(isDoubled);
            if (name.size() >= 3 && name.size() <= 12 && !RESERVED.contains(name)) names.push_back(name);
        }
    for (int i = int(names.size()) - 1; i > 0; --i) std::swap(names[i], names[dice.NextInt(0, i)]);
    return names;
}

struct Role {
    Position position;
    bool isStarter;
};

// What a player of this quality brings, by position: shooting, passing, technicity, defence, goalkeeping.
constexpr int SHAPES[][5] = {{-48, -18, -30, -36, 10}, {-20, -6, -8, 5, -52}, {-6, 4, 2, -6, -52}, {4, -5, 2, -26, -52}};
constexpr int SPECIALITY[] = {4, 3, 1, 0};
constexpr int STAR = 81;

constexpr SoccerPlayer::BadgeType BADGES[][3] = {
    {SoccerPlayer::LONG_RANGE_STOP, SoccerPlayer::LONG_RANGE_STOP, SoccerPlayer::LONG_RANGE_STOP},
    {SoccerPlayer::AGGRESSIVE_DEFENDER, SoccerPlayer::AGGRESSIVE_DEFENDER, SoccerPlayer::AGGRESSIVE_DEFENDER},
    {SoccerPlayer::OFFENSIVE_MID, SoccerPlayer::LONG_PASSER, SoccerPlayer::FREE_KICK_SPECIALIST},
    {SoccerPlayer::LONG_RANGE_SHOOT, SoccerPlayer::ROULETTE_MAN, SoccerPlayer::CLUTCH_SHOOTER}};

QString PlayerLine(const QString& name, const Culture& culture, const Role& role, double strength, bool isStar) {
    const bool isYoung = !isStar && dice.NextInt(1, 100) <= (role.isStarter ? 10 : 30);
    const int age = isYoung ? dice.NextInt(17, 20) : std::clamp(Around(role.isStarter ? 26.5 : 26, 5), 20, 35);
    double quality = strength + (isYoung ? role.isStarter ? 9 : 4 : role.isStarter ? 2.5 : -5);         // a talent's is what he can become
    quality += role.position == SoccerPlayer::Goalkeeper && !role.isStarter ? -3 : 0;
    int ratings[5];
    for (int i = 0; i < 5; ++i) ratings[i] = std::clamp(Around(quality + SHAPES[role.position][i], 5), 5, STAR - 1);
    int& speciality = ratings[SPECIALITY[role.position]];
    if (isStar) speciality = dice.NextInt(STAR, STAR + 8);

    const int level = isYoung ? SportsPlayer::PLAYER_LEVEL_ROOKIE : speciality > STAR + 3 ? SportsPlayer::PLAYER_LEVEL_ALL_STAR
                                                                  : speciality > STAR - 6  ? SportsPlayer::PLAYER_LEVEL_ELITE
                                                                                           : SportsPlayer::PLAYER_LEVEL_NORMAL;
    const bool hasBadge = speciality >= 70 && dice.NextInt(1, 100) <= 30;
    const int badge = BADGES[role.position][dice.NextInt(0, 2)];
    return QString(R"({"Name": "%1", "Age": %2, "Position": %3, "PreferredWing": %4, "PlayerLevel": %5, "Gender": 0, )")
               .arg(name).arg(age).arg(role.position).arg(dice.NextInt(0, 2)).arg(level) +
           QString(R"("ShootingRating": %1, "PassingRating": %2, "TechnicityRating": %3, "DefenseRating": %4, "GoalkeeperRating": %5, )")
               .arg(ratings[0]).arg(ratings[1]).arg(ratings[2]).arg(ratings[3]).arg(ratings[4]) +
           (hasBadge ? QString(R"("ListBadges": [%1], )").arg(badge) : "") +
           QString(R"("OriginCity": "%1"})").arg(Pick(QString(culture.towns).split(',')));
}

std::vector<Role> Squad() {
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

QString Roster(const SoccerCountry& country) {
    const auto players = std::ranges::find(PLAYERS_OF, country.Name, [](auto& entry) { return QString(entry.first); });
    if (players == std::end(PLAYERS_OF)) throw std::runtime_error("Who plays in " + country.Name.toStdString() + "?");
    std::vector<const Culture*> cultures;
    OrderedMap<QString, std::vector<QString>> names;            // each once in a country
    for (auto& name : QString(players->second).split(' ')) {
        cultures.push_back(std::ranges::find(CULTURES, name, [](auto& entry) { return QString(entry.name); }));
        names[name] = NamesOf(*cultures.back());
    }

    std::vector<int> ranks(country.ListCities.size());              // who is strong isn't told by the size of the city
    std::iota(ranks.begin(), ranks.end(), 0);
    for (int i = int(ranks.size()) - 1; i > 0; --i) std::swap(ranks[i], ranks[dice.NextInt(std::max(0, i - 9), i)]);

    QStringList clubs;
    QSet<QString> taken;
    for (std::size_t i = 0; i < country.ListCities.size(); ++i) {
        const double strength = 64.5 - 0.3 * ranks[i] + (ranks[i] < 3 ? 1 : 0);
        const auto squad = Squad();
        const int stars = ranks[i] < 6 ? dice.NextInt(1, 2) : ranks[i] < 12 ? dice.NextInt(0, 1) : 0;
        QSet<int> starred;
        while (starred.size() < stars) {
            const int player = dice.NextInt(0, int(squad.size()) - 1);
            if (squad[player].isStarter) starred.insert(player);
        }
        QStringList lines;
        for (int player = 0; player < int(squad.size()); ++player) {
            const Culture* culture = nullptr;
            std::vector<QString>* left = nullptr;
            while (!left || left->empty() || taken.contains(left->back())) {
                if (left && !left->empty()) left->pop_back();
                culture = dice.NextInt(1, 100) <= 62 ? cultures[0] : Pick(cultures);
                left = &names[culture->name];
            }
            taken.insert(left->back());
            lines << "        " + PlayerLine(left->back(), *culture, squad[player], strength, starred.contains(player));
            left->pop_back();
        }
        clubs << "    \"" + country.ListCities[i].name + "\": [\n" + lines.join(",\n") + "\n    ]";
    }
    return "{\n" + clubs.join(",\n") + "\n}\n";
}

}

int main(int argc, char** argv) {
    if (argc != 2) {
        QTextStream(stderr) << "usage: world DIR, the folder of the data\n";
        return 1;
    }
    const QString data = QString(argv[1]) + "/";
    for (auto& country : JsonConverter::FromResFile<SoccerTeamData>("Data/teams").ListCountries)
        Write(data + "Rosters/players_" + QString(country.Name).toLower().replace(' ', '_') + ".json", Roster(country));
    QStringList lastNames;
    for (auto& culture : CULTURES) {
        const auto names = NamesOf(culture);
        for (std::size_t i = 0; i < std::min<std::size_t>(names.size(), 60); ++i) lastNames << '"' + names[i] + '"';
    }
    lastNames.sort();
    lastNames.removeDuplicates();
    Write(data + "lastnames.json", "[" + lastNames.join(",\n") + "]\n");
}

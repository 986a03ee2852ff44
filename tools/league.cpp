// A league without a window: founds one, plays on, prints what is saved, and measures matches.
#include "Clock.h"
#include "DataContainer.h"
#include "GameConsts.h"
#include "GameSaves.h"
#include "GameSettings.h"
#include "GlobalPlayerProfile.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "PlayerProfile.h"
#include "PostmanMessage.h"
#include "RetiredPlayer.h"
#include "SaveManager.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SoccerSeasonHistory.h"
#include "SoccerStatsEngine.h"
#include "SoccerTeamData.h"
#include "Stadium.h"
#include "VoEngine.h"
#include "TimeUtils.h"
#include "TradeOffer.h"
#include "league/Matches.h"

#include <QCommandLineParser>
#include <QCoreApplication>
#include <QElapsedTimer>
#include <QHash>
#include <QTextStream>

#include <ranges>

namespace {

constexpr qint64 FIRST_DAY = 1'785'578'400'000;        // 1 August 2026, 10:00 UTC

QTextStream out(stdout);
QCommandLineParser arguments;

double Ms(const QElapsedTimer& timer) { return double(timer.nsecsElapsed()) / 1e6; }
QString Fixed(double value, int digits = 1) { return QString::number(value, 'f', digits); }

// With a seed, chance and time repeat themselves: the clock goes on where the game was left. Each time has dice of its own, or
// new players would get the ids of those who were drawn the last time.
void StartEngine() {
    QElapsedTimer timer;
    timer.start();
    qputenv("XDG_DATA_HOME", arguments.value("data").toUtf8());
    if (!SaveManager::Claim()) throw std::runtime_error("This folder is open in another program: close that first");
    VoEngine::Start(GameType::Soccer);
    if (arguments.isSet("seed")) {
        const auto games = GameSaves::GetListGameSaves();
        Clock::Set(games.empty() ? FIRST_DAY : qint64(games.back().LastModificationDate));
        RandomExtension::Seed(arguments.value("seed").toULongLong() + (games.empty() ? 0 : quint64(Clock::NowMs())));
    }
    QTextStream(stderr) << "engine started in " << Fixed(Ms(timer)) << " ms\n";
}

std::shared_ptr<SoccerSeason> OpenLeague() {
    StartEngine();
    const auto season = SoccerDataContainer::Instance().GetSeason();
    if (!season || !DataContainer::Instance().GetPlayer()) throw std::runtime_error("There is no league in this folder: found one first");
    return season;
}

void Found() {
    StartEngine();
    if (DataContainer::Instance().GetPlayer()) throw std::runtime_error("There is a league in this folder already");
    const auto& data = SoccerDataContainer::Instance().GetSoccerTeamData();
    const QString wanted = arguments.value("country");
    const auto country = wanted.isEmpty() ? data.ListCountries.begin() : std::ranges::find(data.ListCountries, wanted, &SoccerCountry::Name);
    if (country == data.ListCountries.end()) throw std::runtime_error("No league is played in " + wanted.toStdString());

    QElapsedTimer timer;
    timer.start();
    auto& container = DataContainer::Instance();
    GameSaves::AddNewSave();
    const City city = ListExtensions::Sample(country->ListCities);
    const auto team = std::make_shared<SoccerTeam>(city.name, ListExtensions::Sample(data.getListTeamNames()), city.color);
    team->Logo = city.logo;
    team->CoachName = ListExtensions::Sample(container.GetListLastNames());
    const auto config = std::make_shared<SoccerSeasonConfig>();
    config->CountryId = country->Id;
    config->AreAutoPortraitsEnabled = true;
    config->IsHardMode = arguments.value("difficulty") == "hard";
    config->IsExtremeMode = arguments.value("difficulty") == "extreme";
    VoEngine::FoundLeague(team, config, false);
    SaveManager::Written().waitForFinished();
    out << team->teamCompleteName() << " of " << country->Name << ", founded in " << Fixed(Ms(timer)) << " ms\n";
}

QString NameOf(SoccerSeason& season, const QString& playerId) {
    const auto player = season.GetPlayerById(playerId);
    const auto team = season.GetPlayerTeamById(playerId);
    return player ? player->Name + (team ? " (" + team->City + ")" : "") : "nobody";
}

void PrintTable(SoccerSeason& season) {
    out << "\n     club                              W  D  L    goals   pts   Elo  rating  age  squad  payroll  funds\n";
    for (int rank = 1; auto& team : season.GetStandings()) {
        const auto& stats = *season.GetTeamStatsById(team->Id);
        double rating = 0, age = 0;
        for (auto& player : team->ListPlayers) rating += player->GetPlayerRating(), age += player->Age;
        const auto players = double(team->ListPlayers.size());
        out << QString("%1  %2 %3 %4 %5  %6  %7  %8  %9").arg(rank++, 3).arg((team->City + " " + team->Name).left(30), -31)
                   .arg(stats.Wins, 3).arg(stats.Ties, 2).arg(stats.Loses, 2)
                   .arg(QString("%1:%2").arg(stats.GoalsScored).arg(stats.GoalsTaken), 7).arg(stats.GetSeasonPoints(), 4)
                   .arg(team->Elo, 4).arg(Fixed(rating / players), 6)
            << QString("  %1  %2  %3  %4\n").arg(Fixed(age / players)).arg(players, 4).arg(Fixed(team->currentPayroll()), 7)
                   .arg(Fixed(team->TransferMoney), 5);
    }
}

void PrintHonours(SoccerSeason& season) {
    const auto champion = season.GetTeamById(season.PlayoffsChampionTeamId);
    const auto coach = season.GetTeamById(season.CoachYearTeamId);
    const auto scorer = SoccerStatsEngine::GetBestGoalsPlayer(season);
    out << "\nchampion           " << (champion ? champion->ToString() : "none") << "\nplayer of the year " << NameOf(season, season.MvpPlayerId)
        << "\nrookie of the year " << NameOf(season, season.RotyPlayerId) << "\nkeeper of the year " << NameOf(season, season.GoalYearPlayerId)
        << "\nplayer of the cup  " << NameOf(season, season.CupMvpPlayerId) << "\ntop scorer         " << NameOf(season, scorer->Id) << ", "
        << scorer->SeasonGoals << " goals\ncoach of the year  " << (coach ? coach->CoachName + " (" + coach->City + ")" : "nobody") << "\n";
}

using ClubsOfPlayers = QHash<QString, QString>;

ClubsOfPlayers WhoPlaysWhere(const SoccerSeason& season) {
    ClubsOfPlayers clubs;
    for (auto& team : season.ListTeams)
        for (auto& player : team->ListPlayers) clubs[player->Id] = team->City;
    return clubs;
}

void PrintTransfers(const SoccerSeason& season, const ClubsOfPlayers& before) {
    std::vector<std::pair<std::shared_ptr<SoccerPlayer>, QString>> moved;
    for (auto& team : season.ListTeams)
        for (auto& player : team->ListPlayers)
            if (const auto from = before.find(player->Id); from != before.end() && *from != team->City) moved.emplace_back(player, team->City);
    std::ranges::stable_sort(moved, std::greater(), [](auto& move) { return move.first->GetPlayerRating(); });
    out << "\nplayers who changed clubs: " << moved.size() << "\n";
    for (auto& [player, to] : moved | std::views::take(12))
        out << QString("  %1 %2  %3 to %4\n").arg(player->GetPlayerRating()).arg(player->Name, -14).arg(before[player->Id], to);
}

// What a supporter would notice over the years, in one line.
struct Health {
    static constexpr int STAR = 75;
    int matches = 0, goals = 0, draws = 0;

    void Count(SoccerSeason& season) {
        if (const auto today = season.GetLastGameDay())
            for (auto& game : today->listGameScores)
                if (game->HasBeenPlayed()) {
                    ++matches;
                    goals += game->FinalHomeTeamScore + game->FinalVisitorTeamScore;
                    draws += game->FinalHomeTeamScore == game->FinalVisitorTeamScore;
                }
    }

    static void PrintHeading() {
        out << "\nyear  champion              goals draws | rating  best  worst  keepers  age | squads  lines  payroll      funds        | "
               "free  stars  idle | top scorer         player of the year     ms\n";
    }

    void Print(SoccerSeason& season, int year, double ms) const {
        double rating = 0, age = 0, players = 0;
        int stars = 0;
        std::vector<double> clubs, payrolls, funds, squads, lines, keepers;
        for (auto& team : season.ListTeams) {
            double sum = 0, keeper = 0;
            for (auto& player : team->ListPlayers) {
                sum += player->GetPlayerRating(), age += player->Age;
                if (player->IsGoalie()) keeper = std::max<double>(keeper, player->GetPlayerRating());
                stars += player->GetPlayerRating() >= STAR;
            }
            for (const auto line : {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack})
                lines.push_back(double(team->GetListPlayersAtPosition(line).size()));
            rating += sum, players += double(team->ListPlayers.size());
            clubs.push_back(sum / double(team->ListPlayers.size()));
            keepers.push_back(keeper);
            payrolls.push_back(team->currentPayroll());
            funds.push_back(team->TransferMoney);
            squads.push_back(double(team->ListPlayers.size()));
        }
        const auto range = [](const std::vector<double>& values) {
            const auto [low, high] = std::ranges::minmax(values);
            return Fixed(low, 0) + "-" + Fixed(high, 0);
        };
        const auto& free = season.GetFreeAgentsTeam()->ListPlayers;
        const auto idle = std::ranges::count_if(free, [](auto& player) { return player->GetPlayerRating() >= STAR; });
        const auto withGoals = [](const std::shared_ptr<SoccerPlayer>& player) {
            return player ? QString("%1 %2").arg(player->Name.left(14)).arg(player->SeasonGoals) : "nobody";
        };
        const auto champion = season.GetTeamById(season.PlayoffsChampionTeamId);
        out << QString("%1  %2 %3 %4% | %5 %6 %7 %8 %9").arg(year, 4).arg((champion ? champion->City : "none").left(20), -21)
                   .arg(Fixed(double(goals) / matches, 2), 5).arg(Fixed(100.0 * draws / matches, 0), 4).arg(Fixed(rating / players), 6)
                   .arg(Fixed(std::ranges::max(clubs)), 5).arg(Fixed(std::ranges::min(clubs)), 6).arg(range(keepers), 8).arg(Fixed(age / players), 4)
            << QString(" | %1 %2 %3 %4 | %5 %6 %7").arg(range(squads), 6).arg(range(lines), 6).arg(range(payrolls), 8).arg(range(funds), 12)
                   .arg(free.size(), 4).arg(stars, 6).arg(idle, 5)
            << QString(" | %1  %2 %3\n").arg(withGoals(SoccerStatsEngine::GetBestGoalsPlayer(season)), -17)
                   .arg(withGoals(season.GetPlayerById(season.MvpPlayerId)), -18).arg(Fixed(ms, 0), 6);
        out.flush();
    }
};

void Play() {
    const auto season = OpenLeague();
    auto& container = DataContainer::Instance();
    auto& player = *container.GetPlayer();
    SoccerSeason::HasAssistant = true;
    int days = arguments.value("days").toInt();
    const int seasons = arguments.value("seasons").toInt(), lastSeason = player.SeasonsCount + seasons;
    const bool shouldSave = !arguments.isSet("unsaved");
    if (days <= 0 && seasons <= 0) throw std::runtime_error("Say how long: --days N or --seasons N");
    if (seasons > 1) Health::PrintHeading();

    QElapsedTimer all, year, day;
    all.start(), year.start();
    double longestDay = 0;
    Health health;
    const auto clubs = WhoPlaysWhere(*season);
    while (seasons > 0 ? player.SeasonsCount < lastSeason : days-- > 0) {
        day.start();
        Clock::Advance(arguments.isSet("seed") ? TimeUtils::DAY_MS : 0);
        if (season->IsOffseason && season->OffseasonDay < GameConsts::OFFSEASON_MIN_DAYS - 1) VoEngine::AdvanceOffseason(*season);
        else if (season->IsOffseason) VoEngine::EndOffseason(*season);
        else if (season->IsSeasonComplete()) {
            if (seasons == 1) {
                PrintTable(*season);
                PrintHonours(*season);
                PrintTransfers(*season, clubs);
            } else health.Print(*season, player.SeasonsCount, Ms(year));
            health = {}, year.start();
            VoEngine::StartNextSeason(*season, *season->GetTeamById(player.TeamId));
        } else {
            const int today = season->CurrentDay;
            const bool wasPreseason = season->IsPreseason;
            VoEngine::FinishGameDay(*season, shouldSave);
            if (season->CurrentDay == today) throw std::runtime_error("The day could not be finished");
            if (!wasPreseason) health.Count(*season);
        }
        longestDay = std::max(longestDay, Ms(day));
    }
    GameSaves::UpdateGameSaveMetadata(container.DataSaver->GetCurrentGameId(), *season, *season->GetTeamById(player.TeamId));
    SaveManager::Written().waitForFinished();
    out << "\nplayed in " << Fixed(Ms(all), 0) << " ms, the longest day in " << Fixed(longestDay) << " ms\n";
}

template <class Record, bool isOfGame = true> QString Json(const QString& key) {
    return JsonConverter::ToJson(DataContainer::Instance().DataSaver->Load<Record>(key, isOfGame));
}

void Show() {
    const QString key = arguments.positionalArguments().value(1);
    constexpr bool OF_USER = false;
    static const std::pair<const char*, QString (*)(const QString&)> RECORDS[] = {
        {"PREFS_GAME_SAVES", Json<std::vector<GameSaveMetadata>, OF_USER>},
        {"PREFS_LAST_GAME_SAVE", Json<QString, OF_USER>},
        {"PREFS_PLAYER_GLOBAL", Json<std::shared_ptr<GlobalPlayerProfile>, OF_USER>},
        {"PREFS_SETTINGS", Json<GameSettings, OF_USER>},
        {"PREFS_CUSTOM_COLORS", Json<std::vector<CustomColor>, OF_USER>},
        {"PREFS_SEASON_HISTORY", Json<std::vector<std::shared_ptr<SportsSeasonHistory>>>},
        {"PREFS_SEASON_STATS_HISTORY_", Json<std::shared_ptr<SoccerSeasonStatsHistory>>},
        {"PREFS_SEASON", Json<std::shared_ptr<SoccerSeason>>},
        {"PREFS_GAMEDAY", Json<std::shared_ptr<GameDay>>},
        {"PREFS_CURRENT_GAME", Json<std::shared_ptr<SoccerGame>>},
        {"PREFS_PLAYER", Json<std::shared_ptr<PlayerProfile>>},
        {"PREFS_MINOR_TEAM", Json<std::shared_ptr<MinorTeam>>},
        {"PREFS_POSTMAN", Json<std::vector<PostmanMessage>>},
        {"PREFS_TRADE_OFFERS", Json<std::vector<TradeOffer>>},
        {"PREFS_TRADE_HISTORY", Json<std::vector<TransactionHistory>>},
        {"PREFS_RETIRED_PLAYERS", Json<std::vector<RetiredPlayer>>},
        {"PREFS_WATCH_LIST", Json<std::vector<QString>>},
        {"PREFS_STADIUMS", Json<std::vector<Stadium>>},
        {"PREFS_AVATARS", Json<OrderedMap<QString, QString>>},
    };
    const auto record = std::ranges::find_if(RECORDS, [&](auto& entry) { return key.startsWith(entry.first); });
    if (record == std::end(RECORDS)) throw std::runtime_error("No record is called " + key.toStdString());
    StartEngine();
    const QString json = record->second(key);
    if (json == "null") throw std::runtime_error("There is no " + key.toStdString() + " in this folder");
    out << json << "\n";
}

void Match() {
    StartEngine();
    const int games = std::max(1, arguments.value("games").toInt());
    if (arguments.isSet("tactics")) PrintTactics(games, out);
    else PrintMatches(games, out);
}

}

int main(int argc, char** argv) {
    QCoreApplication app(argc, argv);
    QCoreApplication::setApplicationName("Quindrel");
    arguments.setApplicationDescription("A league without a window.\n\n"
                                        "  league found --data DIR [--country NAME] [--difficulty LEVEL] [--seed N]\n"
                                        "  league play --data DIR (--days N | --seasons N) [--seed N]\n"
                                        "  league show --data DIR KEY\n"
                                        "  league match --data DIR --games N [--tactics] [--seed N]");
    arguments.addOptions({{"data", "What XDG_DATA_HOME is to the game.", "DIR"},
                          {"seed", "Repeats chance and time.", "N"},
                          {"sport", "Which one: soccer.", "NAME", "soccer"},
                          {"country", "Where the league is played.", "NAME"},
                          {"difficulty", "How hard it is for the founded club: regular, hard or extreme.", "LEVEL", "regular"},
                          {"days", "How many days to play.", "N"},
                          {"seasons", "How many seasons to play.", "N"},
                          {"games", "How many matches to play.", "N", "1000"},
                          {"tactics", "Plays that many with each tactic, and tells what it does."},
                          {"unsaved", "Doesn't save each day."}});
    arguments.addPositionalArgument("command", "found, play, show or match.");
    arguments.addHelpOption();
    arguments.process(app);

    const std::pair<const char*, void (*)()> COMMANDS[] = {{"found", Found}, {"play", Play}, {"show", Show}, {"match", Match}};
    const auto command = std::ranges::find(COMMANDS, arguments.positionalArguments().value(0), [](auto& entry) { return QString(entry.first); });
    if (command == std::end(COMMANDS) || !arguments.isSet("data")) arguments.showHelp(1);
    try {
        if (arguments.value("sport") != "soccer") throw std::runtime_error("This sport is not there yet");
        command->second();
    } catch (const std::exception& error) {
        out << error.what() << "\n";
        return 1;
    }
    return 0;
}

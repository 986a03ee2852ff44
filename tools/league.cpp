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
#include "Scenario.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerSeasonConfig.h"
#include "Sport.h"
#include "SportsSeasonHistory.h"
#include "SoccerTeamData.h"
#include "Stadium.h"
#include "TransactionHistory.h"
#include "VoEngine.h"
#include "TimeUtils.h"
#include "TradeOffer.h"
#include "league/LeagueMatches.h"
#include "league/Matches.h"
#include "league/Report.h"
#include "league/Scenarios.h"

#include <QCommandLineParser>
#include <QCoreApplication>
#include <QElapsedTimer>
#include <QTextStream>

#include <ranges>

namespace {

constexpr qint64 FIRST_DAY = 1'785'578'400'000;        // 1 August 2026, 10:00 UTC

QTextStream out(stdout);
// Filled in main before a command runs; the commands read their options from here instead of
// taking parameters.
QCommandLineParser arguments;

double Ms(const QElapsedTimer& timer) { return double(timer.nsecsElapsed()) / 1e6; }

GameType ChooseSport() {
    const auto sports = Sport::All();
    // Without the option the name is soccer, so the error below is for names that no sport
    // carries.
    const auto sport = std::ranges::find(sports, arguments.value("sport"), Sport::GetName);
    if (sport == sports.end()) throw std::runtime_error("This sport is not there yet");
    return *sport;
}

// With a seed, chance and time repeat themselves: the clock goes on where the game was left. Each time has dice of its own, or
// new players would get the ids of those who were drawn the last time.
void StartEngine() {
    QElapsedTimer timer;
    timer.start();
    // The folder has to be named before it is claimed and before the engine starts, as both work
    // in it.
    qputenv("XDG_DATA_HOME", arguments.value("data").toUtf8());
    if (!SaveManager::Claim()) throw std::runtime_error("This folder is open in another program: close that first");
    VoEngine::Start();
    if (arguments.isSet("seed")) {
        const auto games = GameSaves::GetListGameSaves();
        Clock::Set(games.empty() ? FIRST_DAY : qint64(games.back().LastModificationDate));
        // In an empty folder, --seed 7 gives dice of 7. Later the time just set on the clock is
        // added, so the same seed in the same folder repeats a run, but the run after it differs.
        RandomExtension::Seed(arguments.value("seed").toULongLong() + (games.empty() ? 0 : quint64(Clock::NowMs())));
    }
    // Goes to the error stream, so that the output holds just the result, such as the JSON of a
    // record.
    QTextStream(stderr) << "engine started in " << Fixed(Ms(timer)) << " ms\n";
}

// Starts the engine and asks for both a season and a player profile. Play relies on this and uses
// the two without checking them again.
std::shared_ptr<Season> OpenLeague() {
    StartEngine();
    const auto season = DataContainer::Instance().GetSeason();
    if (!season || !DataContainer::Instance().GetPlayer()) throw std::runtime_error("There is no league in this folder: found one first");
    return season;
}

// Soccer is played in countries.
std::shared_ptr<SeasonConfig> ChooseLeague() {
    // A scenario comes with its own settings, so the country is not looked at when both are given.
    if (arguments.isSet("scenario")) {
        const auto* scenario = DataContainer::Instance().ScenarioMetadatas->GetScenarioById(arguments.value("scenario"));
        if (!scenario) throw std::runtime_error("This sport has no such scenario");
        // The copy keeps the list of scenarios as it was, since the id and later the difficulty
        // are written into these settings.
        const auto config = DeepCopy(scenario->SeasonConfig);
        config->ScenarioId = scenario->Id;
        return config;
    }
    if (Sport::CurrentType() != GameType::Soccer) return std::make_shared<SeasonConfig>();
    const auto& countries = SoccerDataContainer::Instance().GetSoccerTeamData().ListCountries;
    const QString wanted = arguments.value("country");
    // Without a name the first country is taken. An unknown name, or an empty list, ends in the
    // error below.
    const auto country = wanted.isEmpty() ? countries.begin() : std::ranges::find(countries, wanted, &SoccerCountry::Name);
    if (country == countries.end()) throw std::runtime_error("No league is played in " + wanted.toStdString());
    const auto config = std::make_shared<SoccerSeasonConfig>();
    config->CountryId = country->Id;
    return config;
}

// Founds a club with a name, a town and a coach drawn by chance. It stops if the folder already
// has a player profile, so a league is never founded over another.
void Found() {
    StartEngine();
    auto& container = DataContainer::Instance();
    if (container.GetPlayer()) throw std::runtime_error("There is a league in this folder already");

    QElapsedTimer timer;
    timer.start();
    GameSaves::AddNewSave();
    // The sport comes before the league, because the choice of the league looks at the current
    // sport and its scenarios.
    GameSaves::ChooseSport(ChooseSport());
    const auto config = ChooseLeague();
    config->AreAutoPortraitsEnabled = true;
    // Each of the two words sets one flag, so both can't be on together; other words leave both
    // off.
    config->IsHardMode = arguments.value("difficulty") == "hard";
    config->IsExtremeMode = arguments.value("difficulty") == "extreme";
    // Name, colour, logo and conference are taken from the same draw, so they belong together. The
    // settings are passed on, since the towns to draw from are asked for with them.
    const City city = ListExtensions::Sample(Sport::Current().GetCities(*config));
    const auto team = Sport::Current().MakeTeam(city.name, ListExtensions::Sample(container.GetTeamData().getListTeamNames()), city.color);
    team->Logo = city.logo;
    team->Conference = city.conference;
    team->CoachName = ListExtensions::Sample(container.GetListLastNames());
    VoEngine::FoundLeague(team, config, false);
    out << team->teamCompleteName() << ", founded in " << Fixed(Ms(timer)) << " ms\n";
}

void Play() {
    const auto season = OpenLeague();
    auto& container = DataContainer::Instance();
    auto& player = *container.GetPlayer();
    Season::HasAssistant = true;
    // A missing option or one that isn't a number becomes 0, and the check below then asks for a
    // length.
    int days = arguments.value("days").toInt();
    // The count at which to stop: a player in season 3 with --seasons 2 goes on until the count is
    // 5. The last season is therefore finished, reported and followed by the start of the next.
    const int seasons = arguments.value("seasons").toInt(), lastSeason = player.SeasonsCount + seasons;
    const bool shouldSave = !arguments.isSet("unsaved");
    if (days <= 0 && seasons <= 0) throw std::runtime_error("Say how long: --days N or --seasons N");
    const auto report = Report::Of(Sport::CurrentType(), *season, out);
    if (seasons > 1) report->PrintHeading();

    QElapsedTimer all, year, day;
    all.start(), year.start();
    double longestDay = 0;
    // Each round is one day, or one step between seasons. Seasons go before days: if both are
    // given, the days are neither counted down nor looked at.
    while (seasons > 0 ? player.SeasonsCount < lastSeason : days-- > 0) {
        day.start();
        // With a seed the clock moves by exactly one day a round, so the dates repeat as well;
        // without one nothing is added.
        Clock::Advance(arguments.isSet("seed") ? TimeUtils::DAY_MS : 0);
        // The offseason moves on day by day until one day short of its minimum, and the next round
        // ends it. With a minimum of 10, days 0 to 8 are advanced and day 9 is the end.
        if (season->IsOffseason && season->OffseasonDay < GameConsts::OFFSEASON_MIN_DAYS - 1) VoEngine::AdvanceOffseason(*season);
        else if (season->IsOffseason) VoEngine::EndOffseason(*season);
        else if (season->IsSeasonComplete()) {
            // The report comes before the next season is started, as that works on the same season
            // object. A single season gets the full table, otherwise each takes a line.
            if (seasons == 1) report->PrintSeason();
            else report->PrintYear(player.SeasonsCount, Ms(year));
            // Set back before the next season is started, so the time this takes counts for the
            // new year.
            year.start();
            VoEngine::StartNextSeason(*season, *season->GetTeamById(player.TeamId));
        } else {
            const int today = season->CurrentDay;
            // Kept from before the day is finished, because finishing it may end the preseason. A
            // day that began in the preseason isn't counted in the report.
            const bool wasPreseason = season->IsPreseason;
            VoEngine::FinishGameDay(*season, shouldSave);
            // The day has to move on, or a run over seasons would go on for ever with the same
            // one.
            if (season->CurrentDay == today) throw std::runtime_error("The day could not be finished");
            if (!wasPreseason) report->CountDay();
        }
        longestDay = std::max(longestDay, Ms(day));
    }
    // Brings the entry in the list of saves up to date once, after the last day, also when the
    // days themselves weren't saved.
    GameSaves::UpdateGameSaveMetadata(container.DataSaver->GetCurrentGameId(), *season, *season->GetTeamById(player.TeamId));
    SaveManager::Flush();
    // Asked after the flush, when the waiting data has had its chance to reach the disk.
    if (!container.DataSaver->IsWritten()) throw std::runtime_error("There is no room for it on the disk");
    out << "\nplayed in " << Fixed(Ms(all), 0) << " ms, the longest day in " << Fixed(longestDay) << " ms\n";
}

// Reads a record as the type it was saved with and turns it into JSON. For each type it has the
// same signature, so one table can hold them all as plain function pointers.
template <class Record, bool isOfGame = true> QString Json(const QString& key) {
    return JsonConverter::ToJson(DataContainer::Instance().DataSaver->Load<Record>(key, isOfGame));
}

void Show() {
    // The word after the command. If it is missing the key is empty, matches no record and ends in
    // the error below.
    const QString key = arguments.positionalArguments().value(1);
    constexpr bool OF_USER = false;
    // The first entry that the key begins with is taken, so longer names must stand before shorter
    // ones that they contain. PREFS_SEASON_HISTORY would be read as a Season if PREFS_SEASON came
    // first, and PREFS_PLAYER_GLOBAL stands before PREFS_PLAYER for the same reason.
    static const std::pair<const char*, QString (*)(const QString&)> RECORDS[] = {
        {"PREFS_GAME_SAVES", Json<std::vector<GameSaveMetadata>, OF_USER>},
        {"PREFS_LAST_GAME_SAVE", Json<QString, OF_USER>},
        {"PREFS_PLAYER_GLOBAL", Json<std::shared_ptr<GlobalPlayerProfile>, OF_USER>},
        {"PREFS_SETTINGS", Json<GameSettings, OF_USER>},
        {"PREFS_CUSTOM_COLORS", Json<std::vector<CustomColor>, OF_USER>},
        {"PREFS_SEASON_HISTORY", Json<std::vector<std::shared_ptr<SportsSeasonHistory>>>},
        {"PREFS_SEASON_STATS_HISTORY_", Json<std::shared_ptr<SeasonStatsHistory>>},
        {"PREFS_SEASON", Json<std::shared_ptr<Season>>},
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
    // Started after the name has been checked, so a wrong key fails at once and doesn't claim the
    // folder.
    StartEngine();
    // The whole key is passed on, not just the matching beginning, so what follows
    // PREFS_SEASON_STATS_HISTORY_ still tells which record is meant.
    const QString json = record->second(key);
    if (json == "null") throw std::runtime_error("There is no " + key.toStdString() + " in this folder");
    out << json << "\n";
}

// Makes a save and chooses the sport itself, so no league needs to be founded first.
void Scenarios() {
    StartEngine();
    GameSaves::AddNewSave();
    GameSaves::ChooseSport(ChooseSport());
    // Zero, a negative number or a word that is no number still plays one match.
    PrintScenarios(std::max(1, arguments.value("games").toInt()), out);
}

// Soccer's are measured more closely, between clubs of all countries. The others' are those of the league in the folder.
void Match() {
    StartEngine();
    const int games = std::max(1, arguments.value("games").toInt());
    const bool areTacticsAsked = arguments.isSet("tactics");
    // Soccer returns here and so needs no league in the folder; the other sports go on and take
    // the clubs of the season.
    if (Sport::CurrentType() == GameType::Soccer) return areTacticsAsked ? PrintTactics(games, out) : PrintMatches(games, out);
    const auto season = DataContainer::Instance().GetSeason();
    if (!season) throw std::runtime_error("There is no league in this folder: found one first");
    areTacticsAsked ? PrintTactics(*season, games, out) : PrintMatches(*season, games, out);
}

}

int main(int argc, char** argv) {
    QCoreApplication app(argc, argv);
    QCoreApplication::setApplicationName("Quindrel");
    arguments.setApplicationDescription("A league without a window.\n\n"
                                        "  league found --data DIR [--sport NAME] [--country NAME] [--scenario ID] [--difficulty LEVEL] [--seed N]\n"
                                        "  league play --data DIR (--days N | --seasons N) [--seed N]\n"
                                        "  league show --data DIR KEY\n"
                                        "  league match --data DIR --games N [--tactics] [--seed N]\n"
                                        "  league scenarios --data DIR --games N [--sport NAME] [--seed N]");
    arguments.addOptions({{"data", "What XDG_DATA_HOME is to the game.", "DIR"},
                          {"seed", "Repeats chance and time.", "N"},
                          {"sport", "Which one: soccer, hockey, basketball, football or baseball.", "NAME", "soccer"},
                          {"country", "Where the league is played.", "NAME"},
                          {"scenario", "With its rules.", "ID"},
                          {"difficulty", "How hard it is for the founded club: regular, hard or extreme.", "LEVEL", "regular"},
                          {"days", "How many days to play.", "N"},
                          {"seasons", "How many seasons to play.", "N"},
                          {"games", "How many matches to play.", "N", "1000"},
                          {"tactics", "Plays that many with each tactic, and tells what it does."},
                          {"unsaved", "Doesn't save each day."}});
    arguments.addPositionalArgument("command", "found, play, show, match or scenarios.");
    arguments.addHelpOption();
    // For --help or an unknown option this ends the program itself, so no command is reached.
    arguments.process(app);

    const std::pair<const char*, void (*)()> COMMANDS[] = {{"found", Found}, {"play", Play}, {"show", Show}, {"match", Match}, {"scenarios", Scenarios}};
    // Without a command the name is empty and matches none of them.
    const auto command = std::ranges::find(COMMANDS, arguments.positionalArguments().value(0), [](auto& entry) { return QString(entry.first); });
    // Each command works in a folder, so this one option is asked for here. Showing the help ends
    // the program, so the entry used below is a real one.
    if (command == std::end(COMMANDS) || !arguments.isSet("data")) arguments.showHelp(1);
    // The commands throw a sentence for the user when they can't go on. It is printed and the
    // program returns 1, which a script can tell from success.
    try {
        command->second();
    } catch (const std::exception& error) {
        out << error.what() << "\n";
        return 1;
    }
    return 0;
}

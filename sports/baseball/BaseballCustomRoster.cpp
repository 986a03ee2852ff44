/*
 * Turns a roster file of the user's into a scenario: finds the files, reads and checks them, makes
 * the players and changes the clubs. FindScenarios lists each file under an id made of PREFIX and
 * its name, and Read leads from that id back to the file, or throws with the reason why it can't
 * be used. From a roster that has been read come the players by city, and ChangeClubs then alters
 * the season's clubs. It looks players up by name, so they have to be in their clubs by then.
 */
#include "BaseballCustomRoster.h"
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "JsonConverter.h"
#include "RandomExtension.h"
#include "SaveManager.h"
#include "Scenario.h"
#include "Sport.h"
#include "StringExtensions.h"
#include "VoEngine.h"

#include <QDir>
#include <QRegularExpression>

SAVED(BaseballCustomRosterPlayer, Id, Name, Age, Avatar, Jersey, Position, Stat1, Stat2, Stat3, Stat4, IsStarter)
SAVED(BaseballCustomRosterTeam, City, OverrideCityName, Name, Logo, Color, CustomLogoUrl, ListBatters, ListPitchers)
SAVED(BaseballCustomRoster, Version, ListTeams)

namespace {

// FindScenarios puts it before the file name, IsCustom knows a roster by it, and Read cuts it off
// again by its length.
constexpr const char* PREFIX = "roster:";

QString Say(const char* what, const QString& about = {}) { return DataContainer::Instance().StringProvider->GetString(what, about); }

int ConvertGradeToRating(int grade) {
    constexpr std::pair<int, int> BANDS[] = {{1, 20}, {20, 30}, {30, 40}, {50, 60}, {60, 70}, {70, 80}, {80, 90}, {90, 99}};
    // The grade is the index of its band: 4 draws a rating between 50 and 60. A grade outside 0 to
    // 7 falls into the first band. As the rating is drawn, the same file makes somewhat different
    // players each time.
    const auto [least, most] = BANDS[grade >= 1 && grade < int(std::size(BANDS)) ? grade : 0];
    return RandomExtension::NextInt(least, most);
}

BaseballBatter::PositionType GetBatterPositionFromIndex(int index) {
    using enum BaseballBatter::PositionType;
    // A file counts positions in another order than PositionType, so its number can't simply be
    // cast: 3 is the shortstop here, but right field in the enum. An index out of range means
    // first base.
    constexpr BaseballBatter::PositionType POSITIONS[] = {FirstBase, SecondBase, ThirdBase, ShortStop, LeftField, CenterField, RightField, Catcher, DesignatedHitter};
    return POSITIONS[index >= 0 && index < int(std::size(POSITIONS)) ? index : 0];
}

void UpdatePlayerFromModData(const BaseballCustomRosterPlayer& data, BaseballPlayer& player) {
    // FindProblem doesn't look at the numbers, so they are brought into range here. A jersey left
    // at -1 becomes 0.
    player.Age = std::clamp(data.Age, 17, 45);
    player.JerseyNumber = std::clamp(data.Jersey, 0, 99);
    const int first = ConvertGradeToRating(data.Stat1), second = ConvertGradeToRating(data.Stat2), third = ConvertGradeToRating(data.Stat3);
    // The first three go in as drawn ratings; the glove is on a scale up to 99 already and is
    // taken as it is.
    player.UpdateFromFranchisePlayer(first, second, third, std::clamp(data.Stat4, 0, 99), 0);
}

}

int BaseballCustomRosterPlayer::GetPlayerLevel() const {
    // Clamped, so that one huge number can't make a star. Grades of 6, 6 and 6 with a glove of 50
    // give 270 + 50 = 320, just an all-star; 4, 4 and 4 with 70 give 250, an elite player; the
    // defaults give 185, a normal one.
    const int sum = 15 * (std::clamp(Stat1, 0, 7) + std::clamp(Stat2, 0, 7) + std::clamp(Stat3, 0, 7)) + std::clamp(Stat4, 0, 99);
    return sum >= 320 ? SportsPlayer::PLAYER_LEVEL_ALL_STAR : sum >= 240 ? SportsPlayer::PLAYER_LEVEL_ELITE : SportsPlayer::PLAYER_LEVEL_NORMAL;
}

QString BaseballCustomRoster::GetFolder() { return SaveManager::DetermineSavePath("Rosters"); }
bool BaseballCustomRoster::IsCustom(const QString& scenarioId) { return scenarioId.startsWith(PREFIX); }

// Somebody else may have written it: nothing of it is used before all of it has been looked at.
QString BaseballCustomRoster::FindProblem() const {
    constexpr std::size_t CLUBS = 40, BATTERS = 16, PITCHERS = 10;
    constexpr int LONGEST_NAME = 40;
    static const QRegularExpression COLOR("^#?[0-9a-fA-F]{6}$");
    // Up to one character counts as no picture; ChangeClubs likewise uses a logo's address only
    // from two characters on.
    const auto isPicture = [](const QString& address) { return address.size() <= 1 || VoEngine::ValidateImageUrl(address); };
    if (ListTeams.empty()) return Say("roster_error_empty");
    if (ListTeams.size() > CLUBS) return Say("roster_error_clubs", QString::number(ListTeams.size()));
    const auto cities = Sport::Of(GameType::Baseball).GetCities({});
    for (auto& team : ListTeams) {
        if (team.City.isEmpty()) return Say("roster_error_city");
        // The city is the key by which players and clubs are matched later, so one that the league
        // doesn't know would lead nowhere.
        if (!std::ranges::count(cities, team.City, &City::name)) return Say("roster_error_unknown_city", team.City);
        if (team.ListBatters.size() > BATTERS || team.ListPitchers.size() > PITCHERS) return Say("roster_error_players", team.City);
        if (!team.Color.isEmpty() && !COLOR.match(team.Color).hasMatch()) return Say("roster_error_color", team.City);
        if (!isPicture(team.CustomLogoUrl)) return Say("roster_error_picture", team.City);
        // The message shows just the first 40 characters of a name that is too long.
        for (auto* name : {&team.City, &team.OverrideCityName, &team.Name, &team.Logo})
            if (name->size() > LONGEST_NAME) return Say("roster_error_name", name->left(LONGEST_NAME));
        for (auto* players : {&team.ListBatters, &team.ListPitchers})
            for (auto& player : *players) {
                if (player.Name.isEmpty() || player.Name.size() > LONGEST_NAME) return Say("roster_error_name", team.City);
                if (!isPicture(player.Avatar)) return Say("roster_error_picture", player.Name);
            }
    }
    // An empty text tells Read that nothing is wrong.
    return {};
}

BaseballCustomRoster BaseballCustomRoster::Read(const QString& scenarioId) {
    constexpr qint64 LARGEST = 2'000'000;
    // Only the last part of the path is kept: "roster:../other.json" means other.json in the
    // roster folder, and nothing outside it.
    const QString name = QFileInfo(scenarioId.mid(int(std::strlen(PREFIX)))).fileName();      // of this folder
    QFile file(GetFolder() + name);
    // It throws, so each step below runs only if those before it went well.
    const auto refuse = [](const QString& why) { throw std::runtime_error(why.toStdString()); };
    if (!file.open(QFile::ReadOnly)) refuse(Say("roster_error_file"));
    // Asked before readAll, so that a huge file isn't loaded first.
    if (file.size() > LARGEST) refuse(Say("roster_error_size"));
    BaseballCustomRoster roster;
    if (!SavedJson::Read(file.readAll(), roster)) refuse(Say("roster_error_json"));
    // Callers get a roster only after this check, which is why the methods that use it don't
    // repeat it.
    if (const QString problem = roster.FindProblem(); !problem.isEmpty()) refuse(problem);
    return roster;
}

std::vector<Scenario> BaseballCustomRoster::FindScenarios() {
    std::vector<Scenario> found;
    QDir().mkpath(GetFolder());         // so that whoever looks for it finds it
    for (auto& file : QDir(GetFolder()).entryInfoList({"*.json"}, QDir::Files, QDir::Name)) {
        Scenario scenario{.Id = PREFIX + file.fileName(), .Name = file.completeBaseName(), .Background = "epic_game_background"};
        const auto config = std::make_shared<BaseballSeasonConfig>();
        config->CanPlayMpMode = false;
        config->IsModdedConfig = true;
        config->ModName = scenario.Name;
        scenario.SeasonConfig = config;
        try {
            // The whole file is read and checked just for this line. A failure ends up in Problem,
            // so a bad file stays in the list with its reason and doesn't keep the others out.
            scenario.Description = Say("roster_description", QString::number(Read(scenario.Id).ListTeams.size()));
        } catch (const std::exception& error) {
            scenario.Problem = QString::fromUtf8(error.what());
        }
        found.push_back(scenario);
    }
    return found;
}

// The first entry of a city counts.
SportsTeam::Rosters BaseballCustomRoster::TransformModDataIntoListExistingPlayers() const {
    SportsTeam::Rosters rosters;
    for (auto& team : ListTeams) {
        // Asked before the brackets below, which create the entry. ChangeClubs skips a repeated
        // city too, so players and names come from the same entry.
        if (rosters.contains(team.City)) continue;
        auto& players = rosters[team.City];
        for (auto& data : team.ListBatters) {
            const auto batter = BaseballBatter::GenerateBatter(data.Name, GetBatterPositionFromIndex(data.Position), data.GetPlayerLevel());
            batter->preferedPosition = GetBatterPositionFromIndex(data.Position);        // of others some are hitters alone
            // Only after generating him, because given skills are worked out from the at-bats,
            // hits and steal attempts of his made-up career.
            UpdatePlayerFromModData(data, *batter);
            players.push_back(batter);
        }
        for (auto& data : team.ListPitchers) {
            const auto pitcher = BaseballPitcher::GeneratePitcher(data.Name, data.GetPlayerLevel(), data.IsStarter);
            UpdatePlayerFromModData(data, *pitcher);
            players.push_back(pitcher);
        }
    }
    return rosters;
}

// Its names and colours, and pictures for those who bring one. The user's own club keeps what he has called it.
void BaseballCustomRoster::ChangeClubs(BaseballSeason& season) const {
    auto& container = DataContainer::Instance();
    QSet<QString> seen;
    for (auto& data : ListTeams) {
        const auto team = std::ranges::find(season.ListTeams, data.City, [](auto& club) { return club->City; });
        // A city without a club in this season is passed over.
        if (seen.contains(data.City) || team == season.ListTeams.end()) continue;
        seen.insert(data.City);
        BaseballTeam& club = **team;
        // Pictures are stored by the player's id, which the file doesn't know; hence the search by
        // name in the club. Who isn't found there gets none.
        for (auto* players : {&data.ListBatters, &data.ListPitchers})
            for (auto& player : *players)
                if (const auto real = player.Avatar.isEmpty() ? nullptr : club.getPlayerByName(player.Name)) container.AddNewAvatar(real->Id, player.Avatar, false);
        if (data.Logo.size() > 1) club.Logo = data.Logo;
        if (data.CustomLogoUrl.size() > 1) club.CustomLogoUrl = data.CustomLogoUrl;
        // The first club is the user's. It has taken pictures and logo by now, but skips the
        // colour and the names below.
        if (club.Id == season.ListTeams[0]->Id) continue;
        // FindProblem accepts a colour with or without the '#', so it is added where it lacks.
        if (!data.Color.isEmpty()) club.Color = data.Color.startsWith('#') ? data.Color : "#" + data.Color;
        // Without another name for the city, or with a club name that can't be used, the club
        // keeps its present one.
        season.RenameTeam(club, data.OverrideCityName.isEmpty() ? club.City : data.OverrideCityName, SportsTeam::CanBeCalled(data.Name) ? data.Name : club.Name);
    }
    // Once for all clubs, after the last picture has been handed over.
    container.SavePlayerAvatars();
}

/*
 * Leads a new coach from sport to country to city to the details of his club, and then founds the
 * league. The step field says which page is up; the click handlers move it on and Finish moves it
 * back, skipping countries where the sport has none. A scenario may jump ahead to its own town.
 * OnValidateClick checks the form, and Found builds team and config, creates the league and moves
 * on to the next game.
 */
#include "CreateTeamScreen.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "Delay.h"
#include "GameSaves.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "Saved.h"
#include "Scenario.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SoccerSeasonConfig.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

namespace {

// Stands for a city the user names himself. OnCityClick falls back to it for a name that isn't in
// the list.
const City CUSTOM_CITY{"Custom", "", "#002244", 0};

const QString& CustomLogo() { return DataContainer::Instance().GetTeamData().listTeamNames[0].logo; }

}

// Who comes back without a scenario has changed his mind about the one he had.
void CreateTeamScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    if (fromBack) {
        // Given a pointer, any_cast answers null for arguments of another type and doesn't throw,
        // so any other return counts as no scenario.
        const auto* picked = std::any_cast<ScenarioPickResult>(&args);
        return OnScenarioPicked(picked ? picked->ScenarioId : QString());
    }
    std::vector<CityRow> rows;
    for (const GameType type : Sport::All()) rows.push_back({Sport::GetName(type), Sport::GetLabel(type), "", "", Sport::GetIcon(type)});
    sports.Set(std::move(rows));
    emit Changed();
}

// One step back; from the first one to the main menu, without leaving a game that has no club.
void CreateTeamScreen::Finish(bool) {
    const Scenario* scenario = GetScenario();
    if (scenario && scenario->SeasonConfig->IsForcingTeam) {        // it is played there or not at all
        // The step goes back first, because OnScenarioPicked emits Changed and the page should
        // then see both the new step and the dropped scenario.
        step = Sport::Current().GetCountries().isEmpty() ? Cities : Countries;
        OnScenarioPicked({});
        return;
    }
    const bool hasCountries = !Sport::Current().GetCountries().isEmpty(), hasChoice = Sport::All().size() > 1;
    // Details goes back to Cities, and Cities to Countries where there are some. Otherwise the way
    // leads to Sports, but only if there is more than one sport; with a single one the first page
    // falls through to the main menu below.
    if (step == Details || (step == Cities && hasCountries) || (step > Sports && hasChoice)) {
        step = step == Details ? Cities : step == Cities && hasCountries ? Countries : Sports;
        emit Changed();
        return;
    }
    auto& container = DataContainer::Instance();
    GameSaves::DeleteGameSave(GameSaves::GetLastGameSaveId());
    container.RestartGame();
    ScreenManager->DisplayScene("MainMenuScene");
}

void CreateTeamScreen::OnSportClick(const QString& name) {
    const auto types = Sport::All();
    const auto type = std::ranges::find(types, name, Sport::GetName);
    if (type == types.end()) return;
    // Chosen before ShowCountries, which asks Sport::Current() for its countries.
    GameSaves::ChooseSport(*type);
    ShowCountries();
    emit Changed();
}

// Where there is one league for all, its cities are next.
void CreateTeamScreen::ShowCountries() {
    // A country borrows the colour of its first city, so each one needs at least one city.
    std::vector<CityRow> rows;
    for (const QString& country : Sport::Current().GetCountries())
        rows.push_back({country, country, "", TeamUiUtils::GetCountryBackground(country, ListCities(country)[0].color)});
    const bool hasCountries = !rows.empty();
    countries.Set(std::move(rows));
    step = Countries;
    // The empty name stands for the whole league; OnCountryClick then moves the step on to Cities.
    if (!hasCountries) OnCountryClick({});
}

std::vector<City> CreateTeamScreen::ListCities(const QString& country) const {
    const Sport& sport = Sport::Current();
    // A throwaway config, made just to ask which cities belong to the country.
    const auto config = sport.MakeConfig();
    sport.SetCountry(*config, country);
    return sport.GetCities(*config);
}

// Looked up by id on each call; null means that no scenario is chosen, and callers test for it.
const Scenario* CreateTeamScreen::GetScenario() const { return DataContainer::Instance().ScenarioMetadatas->GetScenarioById(scenarioId); }
// On the first page that asks where.
bool CreateTeamScreen::HasScenarios() const {
    const Step first = Sport::Current().GetCountries().isEmpty() ? Cities : Countries;
    return step == first && !DataContainer::Instance().ScenarioMetadatas->ListScenarios.empty();
}
// Without a scenario the options are open; with one, its config decides. MakeConfig asks the same
// question before it applies the sheet.
bool CreateTeamScreen::CanConfigure() const { return !GetScenario() || GetScenario()->SeasonConfig->CanConfigureSave; }

// One that is about a certain town leads there at once.
void CreateTeamScreen::OnScenarioPicked(const QString& id) {
    scenarioId = id;
    const Scenario* scenario = GetScenario();
    scenarioName = scenario ? scenario->Name : "";
    QStringList everywhere = Sport::Current().GetCountries();
    // One empty name makes the loop below run once for a sport without countries.
    if (everywhere.isEmpty()) everywhere << QString();
    if (scenario && scenario->SeasonConfig->IsForcingTeam)
        for (const QString& country : everywhere)
            if (std::ranges::count(ListCities(country), scenario->SeasonConfig->ForcedTeam, &City::name) > 0) {
                // The country comes first, since OnCityClick searches the cities of
                // selectedCountry and would otherwise take the forced town for a custom one.
                OnCountryClick(country);
                OnCityClick(scenario->SeasonConfig->ForcedTeam);
                Toast(GetString("scenarios_forced_team", selectedCity.name));
            }
    emit Changed();
}

void CreateTeamScreen::OnCountryClick(const QString& country) {
    selectedCountry = country;
    auto list = ListCities(country);
    // Sorted before the custom city is put on top, so that one stays first whatever its label.
    std::ranges::sort(list, {}, &City::name);
    std::vector<CityRow> rows{{CUSTOM_CITY.name, GetString("create_team_custom_city"), TeamUiUtils::GetTeamLogo(CustomLogo(), CUSTOM_CITY.color),
                               TeamUiUtils::GetTeamBackground("epic_game_background", CUSTOM_CITY.color)}};
    for (auto& city : list)
        rows.push_back({city.name, city.name, TeamUiUtils::GetTeamLogo(city.logo, city.color), TeamUiUtils::GetTeamBackground(city.name, city.color)});
    cities.Set(std::move(rows));
    step = Cities;
    emit Changed();
}

void CreateTeamScreen::OnCityClick(const QString& name) {
    const auto list = ListCities(selectedCountry);
    const auto city = std::ranges::find(list, name, &City::name);
    // Any name not found here counts as custom, not just the one in CUSTOM_CITY.
    selectedCity = city == list.end() ? CUSTOM_CITY : *city;
    if (!IsCustomCity()) selectedCustomColor = {};      // a town has its own, and nothing there to change it
    step = Details;
    emit Changed();
}

QString CreateTeamScreen::GetPreview() const {
    const QString city = IsCustomCity() ? teamCity : selectedCity.name;
    // "Oslo" and "Bears" give "Oslo Bears". Without a team name the city stands alone, and without
    // a city the preview is empty even if the team has a name.
    return city.isEmpty() || teamName.isEmpty() ? city : city + " " + teamName;
}

QString CreateTeamScreen::GetLogo() const {
    // A logo picked by hand wins, also over that of a known city.
    return !selectedCustomLogo.isEmpty() ? selectedCustomLogo : IsCustomCity() ? CustomLogo() : selectedCity.logo;
}

QString CreateTeamScreen::GetCrest() const { return TeamUiUtils::GetTeamLogo(GetLogo(), GetColorCode()); }

QString CreateTeamScreen::GetBackground() const {
    return IsCustomCity() ? TeamUiUtils::GetCountryBackground(selectedCountry, GetColorCode())
                          : TeamUiUtils::GetTeamBackground(selectedCity.name, GetColorCode());
}

QColor CreateTeamScreen::GetColor() const { return ColorUtils::ParseColor(GetColorCode()); }

void CreateTeamScreen::OnSelectLogoClick() {
    const QString logo = co_await logoPicker.Show(GetColorCode(), false);
    // An empty answer keeps the logo there was.
    if (!logo.isEmpty()) selectedCustomLogo = logo;
    emit Changed();
}

void CreateTeamScreen::OnSelectColorClick() {
    const auto colors = DataContainer::Instance().GetTeamData().GetSortedListColors();
    QStringList names, crests;
    // Names and crests are filled in the order of colors, so the picked index fits all three.
    for (auto& color : colors) names << color.name, crests << TeamUiUtils::GetTeamLogo(GetLogo(), color.code);
    const QStringList noHints;
    const int index = co_await colorPicker.Show(GetString("create_team_color"), names, int(names.indexOf(selectedCustomColor.name)), noHints, crests);
    if (index >= 0) selectedCustomColor = colors[index];
    emit Changed();
}

void CreateTeamScreen::OnConfigureClick() {
    // Opening the sheet is enough: from then on OnValidateClick doesn't ask for the mode.
    hasSelectedGameMode = true;
    configureSheet.Show();
}

void CreateTeamScreen::OnForceMyPlayerModeClick() {
    ToastWithTranslation("my_player_creation_hint");
    configureSheet.SelectedGameMode = ConfigureGameSheet::MY_PLAYER;
    // The mode was set directly on the sheet, so its labels have to be told.
    emit configureSheet.Changed();
    OnConfigureClick();
}

// What is missing is told at its field.
bool CreateTeamScreen::IsComplete() {
    // All three problems are worked out before anything is returned, so the user sees them
    // together. The city is checked only where he types it himself.
    cityProblem = IsCustomCity() && Strings::CleanInput(teamCity).isEmpty() ? GetString("create_team_error_city") : "";
    nameProblem = SportsTeam::CanBeCalled(Strings::CleanInput(teamName)) ? "" : GetString("create_team_error_name");
    coachProblem = Strings::CleanInput(coachName).isEmpty() ? GetString("create_team_error_coach") : "";
    emit Changed();
    // God mode and the player mode exclude each other. This belongs to no single field, hence the
    // toast.
    const bool isContradiction = configureSheet.isGodMode && configureSheet.SelectedGameMode == ConfigureGameSheet::MY_PLAYER;
    if (isContradiction) ToastWithTranslation("create_team_error_my_player_god");
    return !isContradiction && (cityProblem + nameProblem + coachProblem).isEmpty();
}

// Who hasn't looked at the options is asked once which kind of game he wants.
void CreateTeamScreen::OnValidateClick() {
    // isFounding turns away a second click while the first is still waiting to found the league.
    if (isFounding || !IsComplete()) co_return;
    if (!hasSelectedGameMode && !isWaitingForModeSelection && !GetScenario()) {
        // Set before the question and not reset here, so it comes once. Who closes the picker
        // stays on the form, and his next click goes ahead with the mode as it stands.
        isWaitingForModeSelection = true;
        const bool isPicked = co_await configureSheet.PickGameMode();
        if (!isPicked) co_return;
    }
    // Checked again, because the mode just picked may clash with god mode.
    if (!IsComplete()) co_return;
    isFounding = true;
    emit Changed();
    co_await Delay(32);                                 // the veil is drawn first
    Found();
    // Reached after a failed founding too, since Found catches the exception itself; the form can
    // then be used again.
    isFounding = false;
    emit Changed();
}

std::shared_ptr<SportsTeam> CreateTeamScreen::MakeTeam() const {
    const auto& data = DataContainer::Instance().GetTeamData();
    City city = selectedCity;
    const QString cityName = IsCustomCity() ? Strings::CleanInput(teamCity) : city.name;
    if (IsCustomCity())                                 // a city the game knows keeps its colour
        if (const auto known = std::ranges::find(data.listCities, cityName, &City::name); known != data.listCities.end()) city = *known;
    const auto team = Sport::Current().MakeTeam(cityName, Strings::CleanInput(teamName), city.color);
    team->CoachName = Strings::CleanInput(coachName);
    team->Logo = GetLogo();
    team->Conference = city.conference;
    // Comes last, so a colour picked by hand beats that of a known city.
    if (!selectedCustomColor.code.isEmpty()) team->Color = selectedCustomColor.code;
    return team;
}

// A scenario brings its options with it.
std::shared_ptr<SeasonConfig> CreateTeamScreen::MakeConfig() const {
    const Scenario* scenario = GetScenario();
    // A deep copy, because the sheet and the country are written into it and the scenario's own
    // config must stay as it is for the next game.
    const auto config = scenario ? DeepCopy(scenario->SeasonConfig) : Sport::Current().MakeConfig();
    if (CanConfigure()) configureSheet.FillConfig(*config);
    Sport::Current().SetCountry(*config, selectedCountry);
    // Set once more outside the condition, so the portrait choice counts even where a scenario
    // closes the other options.
    config->AreAutoPortraitsEnabled = configureSheet.arePortraitsEnabled;
    if (scenario) config->ScenarioId = scenario->Id;
    return config;
}

void CreateTeamScreen::Found() {
    const auto team = MakeTeam();
    const auto config = MakeConfig();
    std::shared_ptr<Season> season;
    try {
        const auto* options = dynamic_cast<const SoccerSeasonConfig*>(config.get());
        // A soccer config answers for itself, as a scenario may have fixed its injuries; for other
        // sports the sheet's switch is passed on directly.
        season = VoEngine::FoundLeague(team, config, options ? options->AreInjuriesEnabled : configureSheet.areInjuriesEnabled);
    } catch (const std::exception& error) {
        Logger::LogException(error);
        ToastWithTranslation("create_team_error_league");
        // Nothing below has happened yet: no events are sent, no save is copied and the screen
        // stays where it is.
        return;
    }
    if (config->IsHardMode) SendEvent("EVENT_HARD_MODE");
    if (config->IsExtremeMode) SendEvent("EVENT_EXTREME_MODE");
    if (season->AreInjuriesEnabled) SendEvent("EVENT_ENABLE_INJURIES");
    SendEvent(config->IsChallengeMode           ? "EVENT_MODE_CHALLENGE"
              : config->IsCoachCareerMode       ? "EVENT_MODE_CAREER"
              : config->IsMyFranchisePlayerMode ? "EVENT_MODE_MY_PLAYER"
                                                : "EVENT_MODE_REGULAR");
    DataContainer::Instance().DataSaver->CopySaveFolder();      // so that one can go back in the first evening, too
    ScreenManager->GoBack(false, {});
    ScreenManager->LoadScreen("NextGame", {}, true);
}

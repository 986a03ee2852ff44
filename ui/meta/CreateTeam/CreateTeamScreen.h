/*
 * Holds the state of founding a club in four steps and hands it to QML. The lists, the sheet and
 * the pickers are members reached through constant pointers, while the other properties share one
 * Changed signal, so a single emit refreshes them together. Taps arrive through the invokable
 * methods, and the choices stay in the private fields, from which the const Make methods build the
 * team and its season configuration.
 */
#pragma once
#include "AbstractScreen.h"
#include "ConfigureGameSheet.h"
#include "Rows.h"
#include "Sport.h"
#include "TeamData.h"
#include "TeamLogoPicker.h"

// Forward declarations are enough here, since the header uses these types only through pointers
// and shared pointers.
class SportsTeam;
struct Scenario;

// Sports, countries and cities are listed with this same row type, so one QML delegate can draw
// the three lists.
struct CityRow {
    Q_GADGET
    QML_VALUE_TYPE(cityRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString background MEMBER background)
    Q_PROPERTY(QString icon MEMBER icon)
public:
    QString name, label, crest, background, icon;
    // Compares the five strings, so a row with the same name but another crest counts as changed.
    bool operator==(const CityRow&) const = default;
};

// Founds a club: its sport, once there are several, and country, if its league has some; its city, then who it is and what kind of
// game it will be.
class CreateTeamScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CreateTeamScreen::Step step MEMBER step NOTIFY Changed)
    Q_PROPERTY(RowsModel* sports READ GetSports CONSTANT)
    Q_PROPERTY(RowsModel* countries READ GetCountries CONSTANT)
    Q_PROPERTY(RowsModel* cities READ GetCities CONSTANT)
    Q_PROPERTY(QString country MEMBER selectedCountry NOTIFY Changed)
    Q_PROPERTY(bool isCustomCity READ IsCustomCity NOTIFY Changed)
    Q_PROPERTY(QString teamCity MEMBER teamCity NOTIFY Changed)
    Q_PROPERTY(QString teamName MEMBER teamName NOTIFY Changed)
    Q_PROPERTY(QString coachName MEMBER coachName NOTIFY Changed)
    Q_PROPERTY(QString cityProblem MEMBER cityProblem NOTIFY Changed)
    Q_PROPERTY(QString nameProblem MEMBER nameProblem NOTIFY Changed)
    Q_PROPERTY(QString coachProblem MEMBER coachProblem NOTIFY Changed)
    Q_PROPERTY(QString preview READ GetPreview NOTIFY Changed)
    Q_PROPERTY(QString crest READ GetCrest NOTIFY Changed)
    Q_PROPERTY(QString background READ GetBackground NOTIFY Changed)
    Q_PROPERTY(QColor color READ GetColor NOTIFY Changed)
    Q_PROPERTY(QString colorName READ GetColorName NOTIFY Changed)
    Q_PROPERTY(QString scenario MEMBER scenarioName NOTIFY Changed)
    Q_PROPERTY(bool hasScenarios READ HasScenarios NOTIFY Changed)
    Q_PROPERTY(bool hasMyPlayer READ HasMyPlayer NOTIFY Changed)
    Q_PROPERTY(bool canConfigure READ CanConfigure NOTIFY Changed)
    Q_PROPERTY(bool isFounding MEMBER isFounding NOTIFY Changed)
    Q_PROPERTY(ConfigureGameSheet* configureSheet READ GetConfigureSheet CONSTANT)
    Q_PROPERTY(TeamLogoPicker* logoPicker READ GetLogoPicker CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* colorPicker READ GetColorPicker CONSTANT)
public:
    // The values follow the order of the steps, from 0 for Sports to 3 for Details. Q_ENUM lets
    // QML use the names.
    enum Step : int { Sports, Countries, Cities, Details };
    Q_ENUM(Step)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::MAIN; }
    QString GetScreenNameForAnalytics() const override { return "SCREEN_TEAM_CREATION"; }
    void Finish(bool shouldEnablePreviousScreen) override;
    bool HasWayBack() const override { return true; }

    Q_INVOKABLE void OnSportClick(const QString& name);
    Q_INVOKABLE void OnCountryClick(const QString& name);
    Q_INVOKABLE void OnCityClick(const QString& name);
    // Only opens the list. The id chosen there travels back as a ScenarioPickResult.
    Q_INVOKABLE void OnSelectScenarioClick() { NavigateToScreen("Creation/Scenarios"); }
    Q_INVOKABLE void OnSelectLogoClick();
    Q_INVOKABLE void OnSelectColorClick();
    Q_INVOKABLE void OnConfigureClick();
    Q_INVOKABLE void OnForceMyPlayerModeClick();
    Q_INVOKABLE void OnValidateClick();

    // These getters give out addresses of members: the pointers stay the same while the rows
    // change, and they are valid only as long as the screen lives.
    RowsModel* GetSports() { return &sports; }
    RowsModel* GetCountries() { return &countries; }
    RowsModel* GetCities() { return &cities; }
    ConfigureGameSheet* GetConfigureSheet() { return &configureSheet; }
    TeamLogoPicker* GetLogoPicker() { return &logoPicker; }
    GenericStringPickerPopup* GetColorPicker() { return &colorPicker; }

private:
    bool IsCustomCity() const { return selectedCity.IsCustom(); }
    QString GetPreview() const;
    QString GetLogo() const;
    QString GetCrest() const;
    QString GetBackground() const;
    // A colour picked by the user wins as soon as it has a code; until then the colour of the
    // chosen city is used.
    QString GetColorCode() const { return selectedCustomColor.code.isEmpty() ? selectedCity.color : selectedCustomColor.code; }
    QColor GetColor() const;
    // Unlike GetColorCode, this does not fall back on the city, so it names nothing but the picked
    // colour.
    QString GetColorName() const { return selectedCustomColor.name; }
    void OnScenarioPicked(const QString& id);
    const Scenario* GetScenario() const;
    bool HasScenarios() const;
    // The rules themselves serve as the flag: a sport that has none gives false. It depends on the
    // current sport and on no field of the screen, hence static.
    static bool HasMyPlayer() { return Sport::Current().GetMyPlayerRules(); }
    bool CanConfigure() const;
    bool IsComplete();                                  // or says why not
    void ShowCountries();
    std::vector<City> ListCities(const QString& country) const;
    std::shared_ptr<SportsTeam> MakeTeam() const;
    std::shared_ptr<SeasonConfig> MakeConfig() const;
    void Found();

    Step step = Sports;
    Rows<CityRow> sports, countries, cities;
    City selectedCity;
    // QML sees the scenario by its name only; scenarioId is kept on the C++ side to find it again.
    QString selectedCountry, selectedCustomLogo, teamCity, teamName, coachName, cityProblem, nameProblem, coachProblem, scenarioId, scenarioName;
    TeamColor selectedCustomColor;
    bool hasSelectedGameMode = false, isWaitingForModeSelection = false, isFounding = false;
    // Members are destroyed in reverse order, so the sheet and the two pickers go before the
    // fields declared above them.
    ConfigureGameSheet configureSheet{this};
    TeamLogoPicker logoPicker{this};
    GenericStringPickerPopup colorPicker{this};
};

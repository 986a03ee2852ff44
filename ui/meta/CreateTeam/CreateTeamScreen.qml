pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.CreateTeam

ScreenPage {
    id: page

    readonly property bool isNaming: screen.step === CreateTeamScreen.Details

    screen: screen
    title: [Texts.Get("create_team_sport"), Texts.Get("create_team_country"), screen.country === "" ? Texts.Get("create_team_country") : screen.country, ""][screen.step]
    scrolls: isNaming
    hasBand: isNaming
    clubColor: screen.color
    picture: screen.background
    foot: ActionBar {
        visible: page.isNaming
        height: visible ? implicitHeight : 0

        AppButton {
            objectName: "ConfigureButton"
            visible: screen.canConfigure
            kind: AppButton.Quiet
            iconName: "tune"
            text: Texts.Get("create_team_options")
            onClicked: screen.OnConfigureClick()
        }

        AppButton {
            objectName: "ValidateButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            busy: screen.isFounding
            text: Texts.Get("create_team_found")
            onClicked: screen.OnValidateClick()
        }
    }

    CreateTeamScreen { id: screen }

    ListCard {
        listName: "Sports"
        visible: screen.step === CreateTeamScreen.Sports
        model: screen.sports
        delegate: ListCell {
            id: sport

            required property cityRow row

            width: ListView.view?.width ?? 0
            objectName: row.name
            text: row.label
            chevron: true
            leading: IconDisc { name: sport.row.icon }
            onClicked: screen.OnSportClick(row.name)
        }
    }

    Card {
        visible: screen.hasScenarios
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ListCell {
            objectName: "ScenariosButton"
            anchors.fill: parent
            opens: "Creation/Scenarios"
            text: screen.scenario === "" ? Texts.Get("scenarios_title") : screen.scenario
            detail: Texts.Get(screen.scenario === "" ? "scenarios_hint" : "scenarios_selected_hint")
            chevron: true
            leading: IconDisc { name: "flag" }
            onClicked: screen.OnSelectScenarioClick()
        }
    }

    ListCard {
        listName: "Countries"
        visible: screen.step === CreateTeamScreen.Countries
        model: screen.countries
        delegate: PlaceCell { onClicked: screen.OnCountryClick(row.name) }
    }

    ListCard {
        listName: "Cities"
        visible: screen.step === CreateTeamScreen.Cities
        model: screen.cities
        delegate: PlaceCell { onClicked: screen.OnCityClick(row.name) }
    }

    RowLayout {
        visible: page.isNaming
        spacing: Theme.s4

        Crest { source: screen.crest; size: 84 }

        AppText {
            objectName: "TeamPreview"
            Layout.fillWidth: true
            text: screen.preview === "" ? Texts.Get("new_club") : screen.preview
            font: Theme.headline
            color: page.tone
            fontSizeMode: Text.Fit
            minimumPixelSize: Theme.heading.pixelSize
            wrapMode: Text.Wrap
            maximumLineCount: 2
        }
    }

    Card {
        visible: page.isNaming
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Field {
                objectName: "CityName"
                visible: screen.isCustomCity
                name: Texts.Get("create_team_city_name")
                placeholder: Texts.Get("create_team_city_example")
                text: screen.teamCity
                problem: screen.cityProblem
                onEdited: {
                    screen.teamCity = text;
                    screen.cityProblem = "";
                }
            }

            Field {
                objectName: "TeamName"
                name: Texts.Get("create_team_team_name")
                placeholder: Texts.Get("create_team_team_example")
                text: screen.teamName
                problem: screen.nameProblem
                onEdited: {
                    screen.teamName = text;
                    screen.nameProblem = "";
                }
            }

            Field {
                objectName: "CoachName"
                name: Texts.Get("create_team_coach_name")
                placeholder: Texts.Get("create_team_coach_example")
                text: screen.coachName
                problem: screen.coachProblem
                onEdited: {
                    screen.coachName = text;
                    screen.coachProblem = "";
                }
            }

            RowLayout {
                spacing: Theme.s2

                AppButton {
                    objectName: "SelectLogoButton"
                    Layout.fillWidth: true
                    Layout.fillHeight: true
                    Layout.preferredWidth: 1
                    kind: AppButton.Quiet
                    text: Texts.Get("create_team_logo")
                    onClicked: screen.OnSelectLogoClick()
                }

                AppButton {
                    objectName: "SelectColorButton"
                    Layout.fillWidth: true
                    Layout.fillHeight: true
                    Layout.preferredWidth: 1
                    visible: screen.isCustomCity
                    kind: AppButton.Quiet
                    text: screen.colorName === "" ? Texts.Get("create_team_color") : screen.colorName
                    onClicked: screen.OnSelectColorClick()
                }
            }
        }
    }

    Notice { visible: page.isNaming && text !== ""; iconName: "flag"; text: screen.scenario }

    AppButton {
        objectName: "MyPlayerButton"
        visible: page.isNaming && screen.scenario === "" && screen.hasMyPlayer
        Layout.fillWidth: true
        kind: AppButton.Plain
        iconName: "person"
        text: screen.configureSheet.isMyPlayer ? screen.configureSheet.gameModeLabel : Texts.Get("my_player_shortcut")
        onClicked: screen.OnForceMyPlayerModeClick()
    }

    ConfigureGameSheetView { sheet: screen.configureSheet }
    StringPickerView { picker: screen.configureSheet.picker }
    StringPickerView { picker: screen.colorPicker }
    TeamLogoPickerView { picker: screen.logoPicker }
    LoadingVeil { icon: screen.ball; shown: screen.isFounding; text: Texts.Get("create_team_founding") }
}

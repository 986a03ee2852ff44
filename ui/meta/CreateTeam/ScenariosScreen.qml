pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.CreateTeam

ScreenPage {
    screen: screen
    title: Texts.Get("scenarios_title")

    ScenariosScreen { id: screen }

    Card {
        visible: scenarios.count > 0
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                id: scenarios

                model: screen.scenarios

                ListCell {
                    id: cell

                    required property scenarioRow row

                    text: cell.row.name
                    detail: cell.row.limit
                    chevron: true
                    leading: Image {
                        width: 104
                        height: 60
                        source: cell.row.background + "&round=20"
                        sourceSize { width: 104; height: 60 }
                    }
                    onClicked: screen.OnScenarioClick(cell.row.id)
                }
            }
        }
    }

    AppText {
        objectName: "FolderHint"
        Layout.fillWidth: true
        visible: screen.folder !== ""
        text: Texts.Get("roster_folder_hint") + "\n" + screen.folder
        color: Theme.inkSoft
        font: Theme.label
        wrapMode: Text.WrapAnywhere
    }

    ScenarioDetailsView {
        scenario: screen.details
        acceptText: Texts.Get("scenarios_select")
        onAccepted: screen.OnSelectScenarioClick()
    }
}

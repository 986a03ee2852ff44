pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel

PopupView {
    id: view

    required property ScenarioDetails scenario

    popup: scenario
    title: scenario.name
    message: scenario.description
    rejectText: acceptText === "" ? Texts.Get("close") : "Cancel"

    ColumnLayout {
        spacing: Theme.s2

        component Condition: RowLayout {
            property alias icon: icon.name
            property alias text: label.text

            spacing: Theme.s2

            Icon { id: icon; size: 20 }
            AppText { id: label; Layout.fillWidth: true; font: Theme.labelStrong; wrapMode: Text.Wrap }
        }

        Condition { visible: text !== ""; icon: "schedule"; text: view.scenario.limit }

        Repeater {
            model: view.scenario.conditions

            Condition {
                required property string modelData

                icon: "flag"
                text: modelData
            }
        }
    }
}

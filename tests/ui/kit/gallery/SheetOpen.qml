import QtQuick.Layouts
import kit

AppPage {
    title: "Transfers"

    Toast { Layout.fillWidth: true; text: "Line-up saved" }
    Toast { Layout.fillWidth: true; text: "The draft opens on day 20. Until then look at the universities and mark whom you like." }

    BottomSheet {
        shown: true
        title: "Halvorsund"

        ColumnLayout {
            spacing: 0

            ListCell { text: "Make captain"; leading: Icon { name: "shield" } }
            ListCell { text: "Rest him"; detail: "Back to full energy by Saturday"; leading: Icon { name: "bolt" } }
        }
    }
}

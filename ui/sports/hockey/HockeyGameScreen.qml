pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.hockey

MatchPage {
    match: screen
    shape: 60 / 26
    scoreWidth: 124
    controls: IconButton { objectName: "LinesButton"; iconName: "tune"; text: Texts.Get("rink_exchange"); fill: Theme.sunken; onClicked: screen.OnLinesClick() }

    HockeyGameScreen { id: screen }

    RinkView { Layout.fillWidth: true; raised: true; game: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Action"; Layout.fillWidth: true; text: screen.action; font: Theme.heading; horizontalAlignment: Text.AlignHCenter }

            RowLayout {
                spacing: Theme.s2

                component OnIce: AppText { Layout.fillWidth: true; Layout.preferredWidth: 1; font: Theme.label; color: Theme.inkSoft }

                OnIce { objectName: "HomeLine"; text: screen.homeLine }
                AppText { objectName: "Shots"; text: screen.shots; font: Theme.labelStrong }
                OnIce { text: screen.awayLine; horizontalAlignment: Text.AlignRight }
            }

            PenaltyBox { model: screen.penalties }

            Meter { Layout.fillWidth: true; value: screen.progress }
        }
    }

    MatchReportView { match: screen }

    SheetView {
        popup: screen.linesSheet
        title: Texts.Get("rink_exchange")

        ColumnLayout {
            spacing: Theme.s3

            HockeyLinesView { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4; lines: screen.lines }
            AppText { Layout.leftMargin: Theme.s4; text: screen.lines.othersTitle; font: Theme.labelStrong }
            HockeyBench { lines: screen.lines }
        }
    }

    StringPickerView { picker: screen.lines.picker }
}

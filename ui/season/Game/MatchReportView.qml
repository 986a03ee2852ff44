import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

// What has been told of a match, and what both sides have done. A sport's own chart stands above the report.
ColumnLayout {
    id: view

    required property AbstractMatchScreen match
    default property alias chart: chart.data

    spacing: Theme.s4

    TabStrip { labels: Texts.GetAll("match_tabs"); current: view.match.gameTab; onClicked: index => view.match.OnChangeGameTab(index) }

    Card {
        visible: view.match.gameTab === 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            ColumnLayout { id: chart; visible: children.length > 0; spacing: Theme.s3 }
            MatchEventsView { model: view.match.events }
        }
    }

    Card {
        visible: view.match.gameTab === 1

        StatsSummaryView { anchors.fill: parent; model: view.match.stats; homeColor: view.match.home.color; awayColor: view.match.away.color }
    }
}

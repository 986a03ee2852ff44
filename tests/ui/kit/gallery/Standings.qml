pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

AppPage {
    title: "First Division"
    scrolls: false

    TabStrip { labels: ["Table", "Matches", "Scorers"] }

    ListCard {
        listName: "Table"
        model: 16
        delegate: ListCell {
            required property int index

            width: ListView.view.width
            text: index + 1 + ". Port Elwin Herons"
            highlighted: index === 3
            leading: Crest { size: 28; source: "image://art/gfx/teams/ic_team_simple_" + (index % 12 + 1) + "?club=" + ["2346d6", "b3202c", "f2c230"][index % 3] }
            trailing: AppText { text: "28"; font: Theme.figure }
        }
    }
}

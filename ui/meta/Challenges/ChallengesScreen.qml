pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Challenges

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("challenge_title")
    scrolls: false
    actions: Tag {
        Accessible.name: Texts.Get("training_points") + " " + text
        iconName: "fitness_center"
        text: Texts.Group(screen.trainingPoints)
        font: Theme.labelStrong
        fill: Theme.card
    }

    ChallengesScreen { id: screen }

    ScenarioCard { scenario: screen.scenario }

    TabStrip {
        objectName: "Tabs"
        labels: screen.tabs
        current: screen.tab
        onClicked: index => screen.OnTabClick(index)
    }

    AppText {
        objectName: "TimeLeft"
        Layout.fillWidth: true
        visible: text !== ""
        text: screen.timeLeft
        font: Theme.label
        color: Theme.inkSoft
        horizontalAlignment: Text.AlignHCenter

        Timer { running: true; repeat: true; onTriggered: screen.Changed() }
    }

    ListCard {
        listName: "Challenges"
        model: screen.challenges
        delegate: ChallengeCell { onCollected: screen.OnCollectClick(row.id) }
        empty: EmptyState {
            readonly property string texts: screen.tab === ChallengesScreen.Starter ? "challenge_starter_done" : "challenge_done"

            Layout.fillWidth: true
            iconName: "done_all"
            title: Texts.Get(texts + "_title")
            message: Texts.Get(texts)
        }
    }

    ScenarioDetailsView { scenario: screen.scenario }
}

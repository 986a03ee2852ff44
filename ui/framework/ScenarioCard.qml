import kit
import Quindrel

// The scenario that is played: a way to read again what has to be reached.
Card {
    id: card

    required property ScenarioDetails scenario

    visible: scenario.name !== ""
    horizontalPadding: 0
    verticalPadding: Theme.s2

    ListCell {
        objectName: "ScenarioCell"
        anchors.fill: parent
        text: card.scenario.name
        detail: card.scenario.limit
        chevron: true
        leading: IconDisc { name: "flag" }
        onClicked: card.scenario.OnReadClick()
    }
}

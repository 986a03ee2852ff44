pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Scouting

ScreenPage {
    id: page

    readonly property bool hasArrived: screen.state === ScoutingProspectsScreen.Arrived

    screen: screen
    title: hasArrived ? screen.club.name : Texts.Get("international_pick_next_game_button")
    crest: hasArrived ? screen.club.crest : ""
    hasBand: hasArrived
    clubColor: screen.club.color
    foot: ActionBar {
        visible: screen.state !== ScoutingProspectsScreen.Choosing
        height: visible ? implicitHeight : 0

        AppButton {
            objectName: "WelcomeButton"
            Layout.fillWidth: true
            visible: page.hasArrived
            kind: AppButton.Next
            text: Texts.Get("player_arrival_welcome")
            onClicked: screen.Finish()
        }

        UndoButton {
            objectName: "UndoButton"
            Layout.fillWidth: true
            visible: screen.state === ScoutingProspectsScreen.Undoable
            text: screen.undoText
            duration: screen.undoDuration
            onClicked: screen.OnUndoClick()
        }
    }

    ScoutingProspectsScreen { id: screen }

    AppText {
        Layout.fillWidth: true
        visible: !page.hasArrived
        text: Texts.Get("international_prospect_draft_hint")
        color: Theme.inkSoft
        lineHeight: 1.2
        wrapMode: Text.Wrap
    }

    Repeater {
        model: page.hasArrived ? null : screen.prospects

        ProspectCell {
            canBePicked: screen.state === ScoutingProspectsScreen.Choosing
            onPicked: screen.OnProspectClick(row.id)
        }
    }

    ArrivalCard {
        visible: page.hasArrived
        portrait: screen.picked.portrait
        shirt: screen.club.color
        name: screen.picked.name
        detail: screen.picked.subtitle
        rating: screen.picked.rating
        isScouted: true
        hint: Texts.Get("international_prospect_picked")
    }

    Confetti { falls: page.hasArrived; clubColor: screen.club.color }
}

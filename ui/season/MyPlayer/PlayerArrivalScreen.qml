import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.MyPlayer

ScreenPage {
    screen: screen
    title: screen.club.name
    crest: screen.club.crest
    hasBand: true
    clubColor: screen.club.color
    picture: screen.background
    foot: ActionBar {
        AppButton {
            objectName: "WelcomeButton"
            Layout.fillWidth: true
            kind: AppButton.Next
            text: Texts.Get("player_arrival_welcome")
            onClicked: screen.Finish()
        }
    }

    PlayerArrivalScreen { id: screen }

    ArrivalCard {
        portrait: screen.portrait
        shirt: screen.club.color
        nickname: screen.nickname
        name: screen.name
        detail: screen.position
        rating: screen.rating
        hint: Texts.Get("player_arrival_hint")
    }

    Confetti { falls: true; clubColor: screen.club.color }
}

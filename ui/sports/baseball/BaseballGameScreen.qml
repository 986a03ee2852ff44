pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game
import Quindrel.baseball

MatchPage {
    match: screen
    shape: 124 / 106
    controls: [
        IconButton {
            objectName: "MoundButton"
            visible: !screen.isOwnAtBat
            enabled: !screen.isOver
            iconName: "glove"
            text: Texts.Get("diamond_mound")
            fill: Theme.sunken
            onClicked: screen.OnMoundVisitClick()
        },
        IconButton {
            objectName: "PinchHitterButton"
            visible: screen.isOwnAtBat
            enabled: !screen.isOver
            iconName: "bat"
            text: Texts.Get("diamond_pinch")
            fill: Theme.sunken
            onClicked: screen.OnPinchHitterClick()
        }
    ]

    BaseballGameScreen { id: screen }

    BaseballFieldView {
        Layout.fillWidth: true
        raised: true
        field: screen.field
        moment: screen.moment
        score: screen.score
        homeColor: screen.home.color
        awayColor: screen.away.color
    }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Item {
                Layout.fillWidth: true
                implicitHeight: Theme.scaled(40)

                AppText {
                    objectName: "Action"
                    anchors.fill: parent
                    text: screen.action
                    font: Theme.heading
                    fontSizeMode: Text.Fit
                    minimumPixelSize: Theme.label.pixelSize
                    horizontalAlignment: Text.AlignHCenter
                    wrapMode: Text.Wrap
                    maximumLineCount: 2
                }

                MessageCard { anchors.fill: parent; message: screen.message; crest: screen.messageCrest }
            }

            RowLayout {
                spacing: Theme.s3

                DuelCard { objectName: "Pitcher"; man: screen.pitcher; onClicked: screen.OnPlayerClick(man.id) }
                DuelCard { objectName: "Batter"; man: screen.batter; isRight: true; onClicked: screen.OnPlayerClick(man.id) }
            }

            AppButton {
                objectName: "NextBatterButton"
                visible: screen.isPaused && !screen.isOver
                Layout.fillWidth: true
                kind: AppButton.Quiet
                text: Texts.Get("diamond_next_play")
                onClicked: screen.OnNextBatterClick()
            }
        }
    }

    Card { PeriodScoreView { objectName: "LineScore"; anchors.fill: parent; model: screen.lineScore } }

    MatchReportView { match: screen }

    SubstitutePickerView { picker: screen.picker }
}

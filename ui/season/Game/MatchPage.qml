import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Game

// The page of the user's match: its score, its breaks and how it goes on. Each sport brings its ground, what happens there and
// what the coach can do about it.
ScreenPage {
    id: page

    required property AbstractMatchScreen match
    property alias controls: controls.data
    property alias scoreWidth: fixture.scoreWidth
    property real shape: 105 / 68 // of the ground: as long as so many widths
    readonly property real room: height - Theme.scaled(300) // for the ground, between the score above and the buttons below

    lead: room * shape

    screen: match
    subtitle: match.occasion
    hasBand: true
    clubColor: Theme.ink
    actions: IconButton {
        objectName: "BoxscoreButton"
        iconName: "bar_chart"
        text: Texts.Get("boxscore")
        tone: page.tone
        opens: "Game/Boxscore"
        onClicked: page.match.OnBoxscoreClick()
    }
    foot: ActionBar {
        RowLayout { id: controls; spacing: Theme.s2 }

        AppButton {
            objectName: "PauseButton"
            Layout.fillWidth: true
            iconName: page.match.isOver ? "" : page.match.isPaused ? "play_arrow" : "pause"
            text: Texts.Get(page.match.isOver ? "match_to_result" : page.match.isPaused ? "match_resume" : "match_pause")
            onClicked: page.match.OnPauseOrResumeClick()
        }

        IconButton { objectName: "SkipButton"; iconName: "skip_next"; text: Texts.Get("match_skip"); fill: Theme.sunken; onClicked: page.match.OnSkipGameClick() }
    }

    MatchFixture {
        id: fixture

        home: page.match.home
        away: page.match.away
        tone: page.tone
        score: page.match.score
        period: page.match.period
        clock: page.match.clock
        onScoreChanged: if (page.match.moment.title !== "") flash()
    }

    MatchBreakView { pause: page.match.matchBreak; onAccepted: page.match.OnBreakOverClick() }
}

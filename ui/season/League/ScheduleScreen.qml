pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.League

ScreenPage {
    screen: screen
    title: Texts.Get("schedule")
    scrolls: false

    ScheduleScreen { id: screen }

    Stepper {
        value: screen.dayLabel
        canLess: screen.hasPreviousDay
        canMore: screen.hasNextDay
        onLess: screen.OnPreviousDayClick()
        onMore: screen.OnNextDayClick()
    }

    ListCard {
        listName: "Games"
        model: screen.games
        delegate: ScoreboardCell { onClicked: screen.OnGameScoreClick(row.id) }
        empty: EmptyState {
            Layout.fillWidth: true
            iconName: "event"
            title: Texts.Get("schedule_empty_title")
            message: Texts.Get("schedule_empty")
        }
    }
}

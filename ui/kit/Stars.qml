pragma ComponentBehavior: Bound

import QtQuick

// How often something was trained, of five times.
Row {
    id: stars

    property int level

    Repeater {
        model: 5

        Icon {
            required property int index

            size: 20
            name: index < stars.level ? "star" : "star_border"
            color: index < stars.level ? Theme.ink : Theme.inkFaint
        }
    }
}

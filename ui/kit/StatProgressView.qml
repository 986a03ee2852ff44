import QtQuick
import QtQuick.Layouts

// A skill: how good he is, and how good he can become.
RowLayout {
    id: skill

    property string name
    property int rating
    property int potential

    Layout.fillWidth: true
    spacing: Theme.s3

    ColumnLayout {
        spacing: 6

        AppText {
            Layout.fillWidth: true
            text: skill.name
        }

        Meter {
            Layout.fillWidth: true
            value: skill.rating
            reach: skill.potential
        }
    }

    RatingBadge { value: skill.rating }
}

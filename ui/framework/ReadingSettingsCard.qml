import QtQuick.Layouts
import kit
import Quindrel

// For the settings: how large the text is, and how much moves.
Card {
    horizontalPadding: 0
    verticalPadding: Theme.s3

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s2

        AppText {
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s4
            text: Texts.Get("reading_text_size")
            font: Theme.heading
        }

        TabStrip {
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            labels: Texts.GetAll("reading_text_sizes")
            current: Math.round((ReadingSettings.textScale - 1) / 0.15)
            onClicked: index => ReadingSettings.textScale = 1 + index * 0.15
        }

        Toggle {
            objectName: "LessMotion"
            text: Texts.Get("reading_less_motion")
            checked: ReadingSettings.hasLessMotion
            onToggled: ReadingSettings.hasLessMotion = checked
        }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

Sheet {
    Sheet.Group {
        name: "Type"

        AppText { text: "Headline 30"; font: Theme.headline }
        AppText { text: "Title 21"; font: Theme.title }
        AppText { text: "Heading 16"; font: Theme.heading }
        AppText { text: "Body 15, for reading" }

        RowLayout {
            spacing: Theme.s4

            AppText { text: "Label 13"; font: Theme.label }
            AppText { text: "Caption 12"; font: Theme.caption; color: Theme.inkSoft }
            AppText { text: "Micro 11"; font: Theme.micro; color: Theme.inkSoft }
        }

        AppText { Layout.fillWidth: true; text: "<img src=\"x\"> & <b>Tom</b>, as typed" }
    }

    Sheet.Group {
        name: "Buttons"

        AppButton { Layout.fillWidth: true; kind: AppButton.Next; iconName: "play_arrow"; text: "Next step" }

        Flow {
            Layout.fillWidth: true
            spacing: Theme.s2

            AppButton { text: "Solid" }
            AppButton { kind: AppButton.Quiet; text: "Quiet" }
            AppButton { kind: AppButton.Plain; text: "Plain" }
            AppButton { kind: AppButton.Danger; text: "Sell" }
            AppButton { enabled: false; text: "Disabled" }
            AppButton { busy: true; text: "Saving" }
            AppButton { opens: "Nowhere"; text: "Leads nowhere" }
            IconButton { iconName: "tune"; text: "Tactics"; fill: Theme.sunken }
            IconButton { iconName: "mail_outline"; text: "Inbox"; badge: 3 }
            IconButton { iconName: "delete"; text: "Delete"; enabled: false }
            AppButton { down: true; text: "Pressed" }
        }

        AppButton { Layout.fillWidth: true; text: "Offer a new contract until June 2031 with a bonus for every goal"; iconName: "edit" }
    }

    Sheet.Group {
        name: "Choices"

        TabStrip { labels: ["Table", "Matches", "Scorers"] }

        Flow {
            Layout.fillWidth: true
            spacing: Theme.s2

            Chip { text: "All"; checked: true }
            Chip { text: "Defenders" }
            Chip { text: "4-3-3"; opensMenu: true }
            Chip { text: "Off"; enabled: false }
            Chip { width: 120; text: "Longer than its place"; opensMenu: true }
        }

        Stepper { value: "€4.2m"; canLess: false }
    }

    Sheet.Group {
        name: "Forms"

        Field { name: "Name of the club"; text: "Marenport" }
        Field { name: "City"; placeholder: "Where they play" }
        Field { name: "Coach"; text: "X"; problem: "A name has 2 to 16 letters." }
        Field { enabled: false; text: "Cannot be changed" }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Toggle { text: "Sound"; checked: true }
            Toggle { text: "Slow matches"; detail: "One action a second, for reading along" }
            Toggle { text: "Injuries"; enabled: false }
        }
    }
}

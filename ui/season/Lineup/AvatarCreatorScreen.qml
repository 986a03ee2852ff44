pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Lineup

ScreenPage {
    id: page

    screen: screen
    title: screen.name
    scrolls: false
    actions: IconButton {
        objectName: "RandomPortraitButton"
        iconName: "casino"
        text: Texts.Get("avatar_random")
        onClicked: screen.OnPickRandomPortraitClick()
    }
    foot: ActionBar {
        AppButton { objectName: "SaveAvatarButton"; Layout.fillWidth: true; text: Texts.Get("avatar_save"); onClicked: screen.OnSaveClick() }
    }

    AvatarCreatorScreen { id: screen }

    Portrait { Layout.alignment: Qt.AlignHCenter; size: Math.min(200, page.height * 0.25); source: screen.portrait }

    ChipRow {
        objectName: "Categories"
        model: screen.categories
        delegate: Chip {
            required property int index
            required property string modelData

            text: modelData
            checkable: false
            checked: index === screen.category
            onClicked: screen.OnCategorySelected(index)
        }
    }

    GridView {
        id: grid

        objectName: "FaceParts"
        Layout.fillWidth: true
        Layout.fillHeight: true
        cellWidth: width / Math.floor(width / 84)
        cellHeight: 88
        clip: true
        Keys.forwardTo: [scrolling]
        model: screen.items
        delegate: PressedPortrait {
            width: grid.cellWidth
            height: grid.cellHeight
            onClicked: screen.OnItemSelected(index)
        }

        Scrolling { id: scrolling; view: grid }
    }

    SheetView {
        popup: screen.previewPopup
        title: Texts.Get("avatar_ready")

        ColumnLayout {
            spacing: Theme.s4

            Portrait { Layout.alignment: Qt.AlignHCenter; size: 160; source: screen.readyPortrait }

            RowLayout {
                Layout.margins: Theme.s4
                spacing: Theme.s2

                AppButton { objectName: "RefreshPreviewButton"; kind: AppButton.Quiet; text: Texts.Get("avatar_another"); onClicked: screen.OnPickRandomPortraitClick() }
                AppButton { objectName: "ValidatePreviewButton"; Layout.fillWidth: true; text: Texts.Get("avatar_take"); onClicked: screen.OnValidatePreviewClick() }
            }
        }
    }
}

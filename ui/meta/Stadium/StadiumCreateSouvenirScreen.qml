pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: Texts.Get("souvenirs_create")
    scrolls: false

    StadiumCreateSouvenirScreen { id: screen }

    StadiumTill { money: screen.money }

    ListCard {
        listName: "Souvenirs"
        model: screen.souvenirs
        delegate: StadiumCell { onClicked: screen.OnSouvenirClick(row.id) }
        empty: EmptyState { Layout.fillWidth: true; iconName: "emoji_events"; title: Texts.Get("souvenirs_empty"); message: Texts.Get("souvenirs_empty_hint") }
    }

    PopupView {
        popup: screen.createPopup
        title: screen.popupTitle
        message: Texts.Get("souvenirs_popup_hint")
        acceptText: screen.buildText
        onAccepted: screen.OnValidateSouvenirClick()

        ColumnLayout {
            spacing: 0

            Repeater {
                model: screen.types

                ListCell {
                    id: type

                    required property int index
                    required property string modelData

                    objectName: "MonumentType" + index
                    text: modelData
                    highlighted: index === screen.selectedType
                    leading: IconDisc { name: screen.typeIcons[type.index] }
                    onClicked: screen.OnSouvenirTypeClick(index)
                }
            }
        }
    }
}

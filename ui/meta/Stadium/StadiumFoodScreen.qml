pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: Texts.Get("stadium_menu")
    actions: IconButton {
        objectName: "FoodHelpButton"
        iconName: "help_outline"
        text: Texts.Get("stadium_food_help")
        opens: "More/Help"
        onClicked: screen.OnHelpClick()
    }

    StadiumFoodScreen { id: screen }

    Card {
        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                visible: !screen.isEmpty
                spacing: Theme.s4

                StadiumMood { objectName: "FansMood"; name: Texts.Get("stadium_food_fans"); mood: screen.fansMood }
                StadiumMood { objectName: "FamilyMood"; name: Texts.Get("stadium_food_families"); mood: screen.familyMood }
            }

            AppText { Layout.fillWidth: true; text: screen.trends; font: Theme.label; color: Theme.inkSoft; lineHeight: 1.2; wrapMode: Text.Wrap }
        }
    }

    Card {
        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: screen.menu

                ListCell {
                    id: food

                    required property stadiumFoodRow row

                    objectName: "Food"
                    hoverEnabled: false
                    focusPolicy: Qt.NoFocus
                    text: row.name
                    detail: row.note
                    leading: IconDisc { name: food.row.icon }
                    trailing: IconButton {
                        objectName: "RemoveFoodButton"
                        iconName: "close"
                        text: Texts.Get("stadium_food_remove")
                        onClicked: screen.OnRemoveFoodClick(food.row.id)
                    }
                }
            }

            EmptyState {
                visible: screen.isEmpty
                Layout.fillWidth: true
                Layout.margins: Theme.s6
                iconName: "restaurant_menu"
                title: Texts.Get("stadium_food_empty_title")
                message: Texts.Get("stadium_food_empty")
            }

            AppButton {
                objectName: "AddFoodButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: Theme.s2
                text: Texts.Get("stadium_food_add")
                onClicked: screen.OnAddFoodClick()
            }
        }
    }

    StringPickerView { picker: screen.picker }
}

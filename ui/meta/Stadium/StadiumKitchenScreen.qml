pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    id: page

    screen: screen
    title: Texts.Get("kitchen")

    StadiumKitchenScreen { id: screen }

    Card {
        visible: screen.chef.id === ""

        EmptyState { anchors.fill: parent; iconName: "soup_kitchen"; title: Texts.Get("kitchen_empty"); message: Texts.Get("kitchen_empty_hint") }
    }

    PersonCard { objectName: "OwnChef"; visible: screen.chef.id !== ""; row: screen.chef }

    Card {
        objectName: "Show"
        visible: screen.show !== StadiumKitchenScreen.NoShow

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                AppText { Layout.fillWidth: true; text: screen.showName; font: Theme.title }
                Tag { visible: text !== ""; text: screen.round; fill: Theme.volt }
            }

            AppText { objectName: "Story"; Layout.fillWidth: true; text: screen.story; font: Theme.body; lineHeight: 1.2; wrapMode: Text.Wrap }

            Repeater {
                model: screen.show === StadiumKitchenScreen.Choice ? screen.meals : null

                StadiumCell {
                    Layout.fillWidth: true
                    Layout.leftMargin: -Theme.s4
                    Layout.rightMargin: -Theme.s4
                    objectName: "Meal" + row.id
                    onClicked: screen.OnMealClick(row.id)
                }
            }

            AppText { objectName: "Judgement"; Layout.fillWidth: true; visible: screen.show === StadiumKitchenScreen.Grades && text !== ""; text: screen.judgement; font: Theme.body; lineHeight: 1.2; wrapMode: Text.Wrap }

            Repeater {
                model: screen.show === StadiumKitchenScreen.Grades ? screen.grades : null

                RowLayout {
                    id: place

                    required property int index
                    required property chefGradeRow row

                    Layout.minimumHeight: Theme.touch
                    spacing: Theme.s3

                    AppText { Layout.preferredWidth: Theme.scaled(24); text: place.row.grade; font: Theme.figure; horizontalAlignment: Text.AlignRight }

                    ColumnLayout {
                        spacing: 2

                        AppText { Layout.fillWidth: true; text: place.row.name; font: place.row.isOwn ? Theme.heading : Theme.body }
                        AppText { Layout.fillWidth: true; text: place.row.meal; font: Theme.label; color: Theme.inkSoft }
                    }

                    Tag { visible: place.row.goesHome; text: Texts.Get("kitchen_goes_home"); iconName: "logout" }
                }
            }

            AppButton {
                objectName: "ShowButton"
                Layout.fillWidth: true
                visible: screen.show !== StadiumKitchenScreen.Choice
                kind: AppButton.Next
                text: Texts.GetAll("kitchen_show_steps")[screen.show]
                onClicked: {
                    if (screen.show === StadiumKitchenScreen.Invitation) screen.OnStartClick();
                    else if (screen.show === StadiumKitchenScreen.Watching) screen.OnMealClick(-1);
                    else if (screen.show === StadiumKitchenScreen.Grades) screen.OnNextRoundClick();
                    else screen.OnCloseClick();
                }
            }
        }
    }

    SectionTitle {
        text: Texts.Get("kitchen_market")

        Tag { iconName: "fitness_center"; text: Texts.Group(screen.trainingPoints) }
    }

    Repeater {
        model: screen.market

        PersonCard {
            required property int index

            objectName: "Chef" + index
            onActed: screen.OnRecruitClick(row.id)
        }
    }

    ConfirmPopupView { confirm: screen.confirmPopup; danger: false }
}

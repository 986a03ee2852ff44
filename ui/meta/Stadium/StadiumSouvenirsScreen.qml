pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Stadium

ScreenPage {
    screen: screen
    title: Texts.Get("souvenirs")

    StadiumSouvenirsScreen { id: screen }

    Timer { running: screen.building !== ""; repeat: true; interval: 1000; onTriggered: screen.OnSecondPassed() }

    Notice { objectName: "Building"; text: screen.building; iconName: "construction" }

    Repeater {
        model: screen.sections

        Card {
            id: place

            required property int index
            required property souvenirSectionRow modelData

            horizontalPadding: 0
            verticalPadding: Theme.s2

            ColumnLayout {
                anchors.fill: parent
                spacing: 0

                AppText { Layout.fillWidth: true; Layout.leftMargin: Theme.s4; Layout.topMargin: Theme.s2; text: place.modelData.name; font: Theme.title }

                Repeater {
                    model: place.modelData.ids

                    ListCell {
                        id: monument

                        required property int index
                        required property string modelData

                        text: place.modelData.names[index]
                        detail: place.modelData.details[index]
                        leading: IconDisc { name: place.modelData.icons[monument.index] }
                        chevron: true
                        onClicked: screen.OnSouvenirClick(modelData)
                    }
                }

                ListCell {
                    objectName: "AddSouvenir" + place.index
                    visible: place.modelData.hasRoom
                    text: Texts.Get("souvenirs_add")
                    leading: IconDisc { name: "add" }
                    chevron: true
                    onClicked: screen.OnAddSouvenirClick(place.index)
                }
            }
        }
    }
}

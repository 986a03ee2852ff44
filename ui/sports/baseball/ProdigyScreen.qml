pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

ScreenPage {
    id: page

    readonly property bool isDressing: screen.step !== ProdigyScreen.Creation && screen.tab === 2

    screen: screen
    title: screen.step === ProdigyScreen.Creation ? Texts.Get("prodigy") : screen.name
    hasBand: screen.step !== ProdigyScreen.Creation
    lead: hasBand ? 1 : 0 // what the tabs show stays beside him

    ProdigyScreen { id: screen }

    component Rows: Card {
        id: list

        property var rows: []
        property string names
        signal picked(int index)

        horizontalPadding: 0
        verticalPadding: Theme.s2

        ColumnLayout {
            anchors.fill: parent
            spacing: 0

            Repeater {
                model: list.rows

                ListCell {
                    id: cell

                    required property int index
                    required property prodigyRow modelData

                    objectName: list.names + index
                    text: modelData.name
                    detail: modelData.detail
                    leading: IconDisc { name: cell.modelData.icon }
                    trailing: AppText { visible: text !== ""; text: cell.modelData.action; font: Theme.labelStrong; color: cell.modelData.canAct ? Theme.ink : Theme.bad }
                    onClicked: list.picked(index)
                }
            }
        }
    }

    // Creation
    Card {
        visible: screen.step === ProdigyScreen.Creation

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            Image {
                Layout.fillWidth: true
                Layout.preferredHeight: width * 0.4
                source: screen.ground === "" ? "" : screen.ground + "&round=10"
                sourceSize { width: width; height: height }
                fillMode: Image.PreserveAspectCrop
            }

            AppText { Layout.fillWidth: true; text: Texts.Get("prodigy_intro"); font: Theme.body; lineHeight: 1.3; wrapMode: Text.Wrap }
            Field { id: firstName; objectName: "FirstName"; name: Texts.Get("prodigy_first_name"); problem: screen.problem }
            Field { id: lastName; objectName: "LastName"; name: Texts.Get("prodigy_last_name") }
            AppText { text: Texts.Get("prodigy_position"); font: Theme.heading }

            Flow {
                Layout.fillWidth: true
                spacing: Theme.s2

                Repeater {
                    model: screen.positions

                    Chip {
                        required property int index
                        required property string modelData

                        text: modelData
                        checkable: false
                        checked: index === screen.position
                        onClicked: screen.OnPositionClick(index)
                    }
                }
            }

            AppButton { objectName: "CreateButton"; Layout.fillWidth: true; kind: AppButton.Next; text: Texts.Get("prodigy_create"); onClicked: screen.OnCreateClick(firstName.text, lastName.text) }
        }
    }

    Card {
        visible: screen.step !== ProdigyScreen.Creation
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                Portrait { source: screen.portrait; size: 64 }
                AppText { Layout.fillWidth: true; text: screen.subtitle; font: Theme.heading; wrapMode: Text.Wrap }
            }

            RowLayout {
                spacing: Theme.s3

                Stat { name: Texts.Get("prodigy_games"); value: screen.games }
                Stat { name: screen.figureName; value: screen.figure }
                Stat { name: Texts.Get("prodigy_fame"); value: screen.fame }
            }
        }
    }

    TabStrip {
        visible: screen.step !== ProdigyScreen.Creation
        labels: Texts.GetAll("prodigy_tabs")
        current: screen.tab
        onClicked: index => screen.OnTabClick(index)
    }

    // Game by game, and what happens in between
    Card {
        visible: screen.step !== ProdigyScreen.Creation && screen.tab === 0

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { objectName: "Result"; Layout.fillWidth: true; visible: screen.step === ProdigyScreen.Play; text: screen.result; font: Theme.heading; wrapMode: Text.Wrap }
            RowLayout {
                visible: screen.step === ProdigyScreen.Play && screen.figures.length > 0

                Repeater {
                    model: screen.figures

                    Stat {
                        required property string modelData

                        name: modelData.replace(/\d+/, "")
                        value: parseInt(modelData)
                    }
                }
            }

            AppText { Layout.fillWidth: true; visible: screen.step === ProdigyScreen.Play && text !== ""; text: screen.line; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; visible: screen.step === ProdigyScreen.Event; text: screen.title; font: Theme.heading; wrapMode: Text.Wrap }
            AppText { objectName: "Story"; Layout.fillWidth: true; visible: text !== ""; text: screen.story; font: Theme.body; lineHeight: 1.3; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; visible: screen.step !== ProdigyScreen.Event && text !== ""; text: screen.title; font: Theme.heading; wrapMode: Text.Wrap }
            AppButton { objectName: "PlayGameButton"; visible: screen.step === ProdigyScreen.Play; Layout.fillWidth: true; kind: AppButton.Next; text: Texts.Get("prodigy_play"); onClicked: screen.OnPlayClick(false) }
            AppButton { objectName: "PlayOnButton"; visible: screen.step === ProdigyScreen.Play; Layout.fillWidth: true; kind: AppButton.Quiet; text: Texts.Get("prodigy_play_on"); onClicked: screen.OnPlayClick(true) }
            AppButton { objectName: "LessonsButton"; visible: screen.step === ProdigyScreen.Play && text !== ""; Layout.fillWidth: true; kind: AppButton.Plain; text: screen.lessons; onClicked: screen.OnTabClick(1) }
            AppButton { objectName: "JoinButton"; visible: screen.step === ProdigyScreen.End; Layout.fillWidth: true; kind: AppButton.Next; text: Texts.Get("prodigy_join"); onClicked: screen.OnJoinClick() }
        }
    }

    Rows {
        visible: screen.tab === 0 && (screen.step === ProdigyScreen.Event || screen.step === ProdigyScreen.Summer || screen.step === ProdigyScreen.University)
        names: "ProdigyChoice"
        rows: screen.choices
        onPicked: index => screen.OnChoiceClick(index)
    }

    // Lessons
    Card {
        visible: screen.step !== ProdigyScreen.Creation && screen.tab === 1

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            RowLayout {
                Stat { name: Texts.Get("prodigy_skill_points"); value: Texts.Group(screen.skillPoints) }
                Stat { name: Texts.Get("prodigy_points"); value: Texts.Group(screen.points) }
            }

            TabStrip { objectName: "Quantities"; labels: ["+1", "+5", "+10"]; current: screen.quantity; onClicked: index => screen.OnQuantityClick(index) }

            Repeater {
                model: screen.skills

                RowLayout {
                    id: skill

                    required property int index
                    required property prodigyRow modelData

                    spacing: Theme.s3

                    ColumnLayout {
                        spacing: Theme.s1

                        AppText { Layout.fillWidth: true; text: skill.modelData.name; font: Theme.heading }
                        Meter { Layout.fillWidth: true; value: skill.modelData.value }
                        AppText { Layout.fillWidth: true; text: skill.modelData.detail; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
                    }

                    AppButton { objectName: "LearnButton" + skill.index; visible: text !== ""; enabled: skill.modelData.canAct; kind: AppButton.Quiet; text: skill.modelData.action; onClicked: screen.OnLearnClick(skill.index) }
                }
            }
        }
    }

    SectionTitle { visible: screen.step !== ProdigyScreen.Creation && screen.tab === 1; text: Texts.Get("prodigy_training") }
    Rows { visible: screen.step !== ProdigyScreen.Creation && screen.tab === 1; names: "Training"; rows: screen.trainings; onPicked: index => screen.OnTrainClick(index) }

    // Equipment
    EquipmentShelf { visible: page.isDressing; title: Texts.Get("prodigy_wearing"); names: "Worn"; items: screen.worn }
    EquipmentShelf { visible: page.isDressing && screen.owned.length > 0; title: Texts.Get("prodigy_owned"); names: "Owned"; items: screen.owned; onPicked: id => screen.OnEquipClick(id) }

    EquipmentShelf {
        visible: page.isDressing
        title: Texts.Get("prodigy_shop")
        note: Texts.Get("prodigy_points") + " " + Texts.Group(screen.points)
        empty: Texts.Get("prodigy_shop_empty")
        names: "Shop"
        items: screen.shop
        action: screen.refreshText
        onPicked: id => screen.OnBuyClick(id)
        onActed: screen.OnRefreshClick()
    }
}

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

// A piece of equipment on the colour of its rarity; rays stand behind the two best kinds.
Rectangle {
    id: box

    required property equipmentRow item
    readonly property bool isEmpty: item.rarity < 0
    signal clicked

    implicitHeight: column.implicitHeight + Theme.s2 + Theme.s3
    radius: Theme.radiusCard
    color: isEmpty ? "transparent" : Theme.card
    border { width: isEmpty ? 2 : 0; color: Theme.line }

    Shadow { visible: !box.isEmpty; radius: Theme.radiusCard; depth: 3 }

    ColumnLayout {
        id: column

        anchors { fill: parent; margins: Theme.s2; bottomMargin: Theme.s3 }
        spacing: Theme.s1

        Rectangle {
            Layout.fillWidth: true
            Layout.bottomMargin: Theme.s1
            implicitHeight: 116
            radius: Theme.radiusControl
            color: box.isEmpty ? Theme.sunken : Theme.rarities[box.item.rarity]

            Image {
                objectName: "Halo"
                anchors.centerIn: parent
                visible: box.item.rarity >= 3
                source: visible ? "image://art/gfx/glyphs/rays?club=" + ("" + Theme.mix(parent.color, Theme.card, 0.6)).slice(-6) : ""
                sourceSize { width: 112; height: 112 }
            }

            Image {
                anchors.centerIn: parent
                visible: !box.isEmpty
                source: box.item.picture
                sourceSize { width: 100; height: 100 }
            }

            Icon { anchors.centerIn: parent; visible: box.isEmpty; name: "add"; size: 36; color: Theme.inkFaint }

            Tag {
                objectName: "DiscountBadge"
                anchors { right: parent.right; top: parent.top; margins: Theme.s2 }
                visible: box.item.fullPrice !== ""
                text: Texts.Get("prodigy_discount")
                fill: Theme.ink
                tone: Theme.inverse
            }
        }

        component Line: AppText {
            Layout.fillWidth: true
            Layout.leftMargin: Theme.s1
            Layout.rightMargin: Theme.s1
            visible: text !== ""
            wrapMode: Text.Wrap
        }

        Line { text: box.isEmpty ? "" : Texts.GetAll("prodigy_rarities")[box.item.rarity]; font: Theme.micro; color: Theme.inkSoft }
        Line { text: box.item.name; font: box.isEmpty ? Theme.label : Theme.labelStrong; color: box.isEmpty ? Theme.inkSoft : Theme.ink }
        Line { text: box.item.effects; font: Theme.caption; color: Theme.inkSoft }
        Line { text: box.item.fullPrice; font: Theme.caption; color: Theme.good }
        Item { Layout.fillHeight: true }

        AppButton {
            objectName: "EquipmentButton"
            Layout.fillWidth: true
            Layout.topMargin: Theme.s1
            visible: text !== ""
            enabled: box.item.canAct
            kind: AppButton.Quiet
            text: box.item.action
            onClicked: box.clicked()
        }
    }
}

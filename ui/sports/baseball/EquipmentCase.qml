import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.baseball

// A piece of equipment on the colour of its rarity; rays stand behind the two best kinds.
ColumnLayout {
    id: box

    required property equipmentRow item
    readonly property bool isEmpty: item.rarity < 0
    signal clicked

    spacing: 2

    Rectangle {
        id: place

        Layout.fillWidth: true
        Layout.bottomMargin: Theme.s1
        implicitHeight: 120
        radius: Theme.radiusControl
        color: box.isEmpty ? Theme.sunken : Theme.rarities[box.item.rarity]

        Image {
            objectName: "Halo"
            anchors.centerIn: parent
            visible: box.item.rarity >= 3
            source: visible ? "image://art/gfx/glyphs/rays?club=" + ("" + Theme.mix(place.color, Theme.card, 0.6)).slice(-6) : ""
            sourceSize { width: 116; height: 116 }
        }

        Image {
            anchors.centerIn: parent
            visible: !box.isEmpty
            source: box.item.picture
            sourceSize { width: 104; height: 104 }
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
        visible: text !== ""
        font: Theme.caption
        color: Theme.inkSoft
        wrapMode: Text.Wrap
    }

    Line { text: box.isEmpty ? "" : Texts.GetAll("prodigy_rarities")[box.item.rarity]; font: Theme.micro }
    Line { text: box.item.name; font: box.isEmpty ? Theme.label : Theme.labelStrong; color: box.isEmpty ? Theme.inkSoft : Theme.ink }
    Line { text: box.item.effects }
    Line { text: box.item.fullPrice; color: Theme.good }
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

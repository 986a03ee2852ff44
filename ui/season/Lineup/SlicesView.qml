pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import QtQuick.Templates as T
import kit
import Quindrel
import Quindrel.Lineup

// How close a player comes to whoever leads the league: a slice for each figure, as long as his share of it.
ColumnLayout {
    id: view

    property var slices: []
    property color fill
    property real grown: 0
    signal clicked(int index)

    function grow() {
        grown = 0;
        growing.restart();
    }

    spacing: Theme.s3
    onVisibleChanged: if (visible) grow()
    onSlicesChanged: grow()

    NumberAnimation { id: growing; target: view; property: "grown"; to: 1; duration: 2 * Theme.slow; easing.type: Easing.OutBack }

    AppText { Layout.fillWidth: true; text: Texts.Get("player_compared"); font: Theme.labelStrong }

    RowLayout {
        spacing: Theme.s4

        Canvas {
            id: pie

            readonly property real share: 2 * Math.PI / Math.max(1, view.slices.length)

            implicitWidth: 148
            implicitHeight: 148
            onPaint: {
                const context = getContext("2d"), radius = width / 2;
                context.reset();
                const slice = (index, length, color) => {
                    context.beginPath();
                    context.moveTo(radius, radius);
                    context.arc(radius, radius, length, (index - 0.25) * share - Math.PI / 2, (index + 0.75) * share - Math.PI / 2);
                    context.closePath();
                    context.fillStyle = color;
                    context.fill();
                    context.lineWidth = 3;
                    context.strokeStyle = Theme.card;
                    context.stroke();
                };
                view.slices.forEach((row, index) => {
                    slice(index, radius, Theme.sunken);
                    slice(index, Math.max(8, radius * view.grown * row.ratio), Theme.surfaceOf(view.fill));
                });
            }

            TapHandler {
                onTapped: event => {
                    const angle = Math.atan2(event.position.y - pie.height / 2, event.position.x - pie.width / 2) + Math.PI / 2 + pie.share / 4;
                    view.clicked(Math.floor((angle + 2 * Math.PI) % (2 * Math.PI) / pie.share));
                }
            }

            Connections {
                target: view
                function onGrownChanged() {
                    pie.requestPaint();
                }
            }
        }

        ColumnLayout {
            spacing: 0

            Repeater {
                model: view.slices

                Slice {
                    onClicked: view.clicked(index)
                }
            }
        }
    }

    component Slice: T.AbstractButton {
        id: slice

        required property int index
        required property sliceRow modelData

        Layout.fillWidth: true
        implicitHeight: Theme.scaled(34)
        text: modelData.name + " " + modelData.value
        objectName: "Slice" + index

        background: Item {
            StateLayer { control: slice; sound: Sounds.Menu; radius: Theme.radiusMark }
        }

        contentItem: RowLayout {
            AppText { Layout.fillWidth: true; text: slice.modelData.name; font: Theme.label; color: Theme.inkSoft }
            AppText { text: slice.modelData.value; font: Theme.figure }
        }
    }
}

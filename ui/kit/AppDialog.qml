pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit

// One question, one clear answer. The title asks, the accept button repeats the verb.
// What the question needs beside its message goes in as a child. Where there is no room for all of it, it scrolls.
Modal {
    id: dialog

    property string title
    property string message
    property string acceptText
    property string rejectText: "Cancel"
    property bool danger: false
    default property Component body
    signal accepted
    signal refused // by its button
    signal rejected // by that, the back key or a press beside it

    onDismissed: rejected()

    Item {
        Rectangle {
            anchors.centerIn: parent
            width: Math.min(Theme.scaled(340), parent.width - 2 * Theme.s4)
            height: Math.min(column.implicitHeight + 2 * Theme.s6, parent.height - 2 * Theme.s4)
            radius: Theme.radiusSheet
            color: Theme.card
            opacity: dialog.openness
            scale: 0.96 + 0.04 * dialog.openness
            Keys.forwardTo: reading.interactive ? [scrolling] : []

            Shadow {
                radius: Theme.radiusSheet
                depth: 6
            }

            MouseArea {
                anchors.fill: parent
                hoverEnabled: true
            }

            ColumnLayout {
                id: column

                anchors { fill: parent; margins: Theme.s6 }
                spacing: Theme.s2

                AppText {
                    Layout.fillWidth: true
                    text: dialog.title
                    font: Theme.title
                    wrapMode: Text.Wrap
                }

                Flickable {
                    id: reading

                    Layout.fillWidth: true
                    Layout.fillHeight: true
                    visible: dialog.message !== "" || body.item !== null
                    implicitHeight: texts.implicitHeight
                    contentHeight: texts.implicitHeight
                    boundsBehavior: Flickable.StopAtBounds
                    interactive: contentHeight > height
                    clip: interactive

                    Scrolling { id: scrolling; view: reading }

                    ColumnLayout {
                        id: texts

                        width: parent.width
                        spacing: Theme.s2

                        AppText {
                            Layout.fillWidth: true
                            visible: text !== ""
                            text: dialog.message
                            color: Theme.inkSoft
                            lineHeight: 1.25
                            wrapMode: Text.Wrap
                        }

                        Lazy {
                            id: body

                            Layout.fillWidth: true
                            visible: item !== null
                            content: dialog.body
                        }
                    }
                }

                RowLayout {
                    visible: dialog.rejectText !== "" || dialog.acceptText !== ""
                    Layout.topMargin: Theme.s4
                    spacing: Theme.s2

                    AppButton {
                        Layout.fillWidth: true
                        Layout.fillHeight: true
                        Layout.preferredWidth: 1
                        visible: text !== ""
                        focus: text !== "" && (dialog.danger || dialog.acceptText === "") // what cannot be taken back is not done by a stray key
                        kind: AppButton.Quiet
                        sound: Sounds.Menu
                        text: dialog.rejectText
                        onClicked: {
                            dialog.refused();
                            dialog.rejected();
                        }
                    }

                    AppButton {
                        Layout.fillWidth: true
                        Layout.fillHeight: true
                        Layout.preferredWidth: 1
                        visible: text !== ""
                        focus: text !== "" && !dialog.danger
                        kind: dialog.danger ? AppButton.Danger : AppButton.Solid
                        text: dialog.acceptText
                        onClicked: dialog.accepted()
                    }
                }
            }
        }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.basketball

SheetView {
    id: view

    required property TimeoutSheet timeout
    readonly property bool isReplacing: timeout.replaceTitle !== ""
    signal tacticsClicked

    popup: timeout
    title: isReplacing ? timeout.replaceTitle : Texts.Get("game_timeout")

    ColumnLayout {
        spacing: Theme.s2

        RowLayout {
            Layout.leftMargin: Theme.s4
            Layout.rightMargin: Theme.s4
            visible: !view.isReplacing
            spacing: Theme.s4

            AppText {
                objectName: "RemainingDuration"
                Layout.preferredWidth: Theme.scaled(44)
                text: view.timeout.remainingDuration
                font: Theme.headline
                color: view.timeout.remainingDuration > 5 ? Theme.ink : Theme.bad
            }

            AppText { Layout.fillWidth: true; text: view.timeout.hint; font: Theme.label; color: Theme.inkSoft; wrapMode: Text.Wrap }
        }

        ColumnLayout {
            spacing: 0

            Repeater {
                model: view.timeout.players

                ListCell {
                    id: cell

                    required property timeoutRow row

                    objectName: row.id
                    text: row.name
                    detail: row.detail
                    leading: Portrait { size: 40; source: cell.row.portrait; shirt: view.timeout.shirt }
                    trailing: [
                        Column {
                            anchors.verticalCenter: parent?.verticalCenter
                            spacing: 3

                            AppText { width: Theme.scaled(44); text: cell.row.energy; font: Theme.caption; color: Theme.inkSoft; horizontalAlignment: Text.AlignRight }
                            Meter { width: Theme.scaled(44); height: 4; value: cell.row.energy; fill: Theme.energyFill(value) }
                        },
                        RatingBadge { anchors.verticalCenter: parent?.verticalCenter; value: cell.row.rating }
                    ]
                    onClicked: view.timeout.OnPlayerClick(row.id)
                }
            }
        }

        ListCell {
            objectName: "ReplaceDropdown"
            visible: view.isReplacing
            text: Texts.Get("game_timeout_replace_other_players")
            leading: IconDisc { name: "groups" }
            chevron: true
            onClicked: view.timeout.OnOtherPlayersClick()
        }

        RowLayout {
            Layout.margins: Theme.s4
            spacing: Theme.s2

            AppButton {
                objectName: "TimeoutTacticsButton"
                visible: !view.isReplacing
                kind: AppButton.Quiet
                iconName: "tune"
                text: Texts.Get("strategies_title")
                onClicked: view.tacticsClicked()
            }

            AppButton {
                objectName: "ValidateButton"
                Layout.fillWidth: true
                kind: view.isReplacing ? AppButton.Quiet : AppButton.Solid
                text: Texts.Get(view.isReplacing ? "game_timeout_back" : "game_timeout_done")
                onClicked: view.isReplacing ? view.timeout.HidePlayerSelection() : view.timeout.Hide()
            }
        }
    }
}

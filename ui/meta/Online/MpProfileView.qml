pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Online

PopupView {
    id: view

    required property MpProfilePopup profile

    popup: profile
    title: profile.coach.club
    message: profile.name
    rejectText: ""
    acceptText: Texts.Get("close")
    onAccepted: profile.Hide()

    ColumnLayout {
        spacing: Theme.s4

        ClubBand {
            Layout.fillWidth: true
            Layout.topMargin: Theme.s1
            implicitHeight: 88
            clubColor: view.profile.color
            picture: view.profile.background

            Crest { anchors.centerIn: parent; source: view.profile.coach.crest; size: 64 }
        }

        Flow {
            Layout.fillWidth: true
            visible: view.profile.coach.titles.length > 0
            spacing: Theme.s1

            Repeater {
                model: view.profile.coach.titles

                Tag {
                    required property string modelData

                    text: modelData
                    fill: Theme.volt
                }
            }
        }

        RowLayout {
            spacing: Theme.s3

            RankMark { level: view.profile.level }

            ColumnLayout {
                spacing: Theme.s1

                AppText { Layout.fillWidth: true; text: view.profile.rankLabel; font: Theme.heading }
                Meter { Layout.fillWidth: true; visible: !view.profile.isVisitorMode; value: 100 * view.profile.progress }
                AppText {
                    Layout.fillWidth: true
                    visible: text !== ""
                    text: view.profile.isVisitorMode ? view.profile.coach.leagueName : view.profile.nextRank
                    font: Theme.label
                    color: Theme.inkSoft
                }
            }
        }

        RowLayout {
            spacing: Theme.s3

            Stat { name: Texts.Get("mp_profile_record"); value: view.profile.record }
            Stat { visible: view.profile.worldRank > 0; name: Texts.Get("mp_profile_world"); value: Texts.Group(view.profile.worldRank) }
        }

        AppButton {
            objectName: "ProfileTagButton"
            Layout.fillWidth: true
            kind: AppButton.Quiet
            iconName: "content_copy"
            text: view.profile.coach.tag
            onClicked: view.profile.OnTagClick()
        }
    }
}

pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Draft

ScreenPage {
    id: page

    readonly property MyUniversityDesk desk: screen.desk
    readonly property bool isDeciding: desk.task === MyUniversityDesk.Budget
    readonly property bool isMine: isDeciding || desk.task === MyUniversityDesk.Result
    readonly property bool showsYear: isMine && (screen.tab === 0 || !screen.hasCoach)
    readonly property bool showsPlace: !showsYear

    screen: screen
    title: screen.name
    hasBand: true
    clubColor: screen.color
    crest: screen.crest
    picture: screen.background
    actions: IconButton {
        objectName: "EditButton"
        visible: screen.canEdit
        iconName: "edit"
        text: Texts.Get("university_edit")
        tone: page.tone
        onClicked: screen.OnEditClick()
    }

    foot: ActionBar {
        visible: page.showsYear && page.isDeciding
        height: visible ? implicitHeight : 0

        AppButton { objectName: "DecideButton"; Layout.fillWidth: true; kind: AppButton.Next; text: Texts.Get("university_decide"); onClicked: page.desk.OnDecideClick() }
    }

    UniversityScreen { id: screen }

    Card {
        raised: true

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s4

            AppText { Layout.fillWidth: true; text: "“" + screen.motto + "”"; font: Theme.heading; wrapMode: Text.Wrap }

            RowLayout {
                Stat { name: Texts.Get("university_ranking"); value: screen.ranking }
                Stat { name: Texts.Get("university_champion_titles"); value: screen.titles }
                Stat { name: Texts.Get("university_drafted"); value: screen.drafted }
            }

            ColumnLayout {
                visible: page.isMine
                spacing: Theme.s2

                RowLayout {
                    AppText { Layout.fillWidth: true; text: Texts.Get("university_reputation"); font: Theme.label; color: Theme.inkSoft }
                    AppText { objectName: "Reputation"; text: page.desk.reputationLabel; font: Theme.labelStrong }
                }

                Meter { Layout.fillWidth: true; to: 10; value: page.desk.reputation; fill: page.desk.isInDanger ? Theme.bad : Theme.ink }
                AppText { Layout.fillWidth: true; text: page.desk.goal; font: Theme.label; color: page.desk.isInDanger ? Theme.bad : Theme.inkSoft; wrapMode: Text.Wrap }
            }
        }
    }

    // Whoever is wanted here answers first.
    Card {
        visible: page.desk.task === MyUniversityDesk.Offer

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            AppText { Layout.fillWidth: true; text: Texts.Get("university_offer_title"); font: Theme.title; wrapMode: Text.Wrap }
            AppText { Layout.fillWidth: true; text: page.desk.offer; lineHeight: 1.2; wrapMode: Text.Wrap }
            AppButton { objectName: "AcceptButton"; Layout.fillWidth: true; Layout.topMargin: Theme.s1; kind: AppButton.Next; text: Texts.Get("university_accept"); onClicked: page.desk.OnAcceptClick() }
            AppButton { objectName: "DeclineButton"; Layout.fillWidth: true; kind: AppButton.Quiet; text: Texts.Get("university_decline"); onClicked: page.desk.OnDeclineClick() }
        }
    }

    TabStrip { visible: page.isMine && screen.hasCoach; labels: Texts.GetAll("university_tabs"); current: screen.tab; onClicked: index => screen.tab = index }

    component Section: SectionTitle {
        property string rest

        Tag { visible: page.isDeciding; text: parent.rest; font: Theme.labelStrong }
    }

    Section { visible: page.showsYear; text: Texts.Get(page.isDeciding ? "university_budget" : "university_result"); rest: page.desk.collegePoints }
    MyUniversityPurposes { visible: page.showsYear; desk: page.desk }

    Section { visible: policies.visible; text: Texts.Get(page.isDeciding ? "university_policies" : "university_tried"); rest: page.desk.collegePoints }
    MyUniversityOffers { id: policies; visible: page.showsYear && count > 0; desk: page.desk; model: page.desk.policies; onPicked: id => page.desk.OnPolicyClick(id) }

    Section { visible: buildings.visible; text: Texts.Get(page.isDeciding ? "university_buildings" : "university_built"); rest: page.desk.facilityPoints }
    MyUniversityOffers { id: buildings; visible: page.showsYear && count > 0; desk: page.desk; model: page.desk.buildings; onPicked: id => page.desk.OnBuildingClick(id) }

    SectionTitle { visible: years.visible; text: Texts.Get("university_years") }
    MyUniversityYears { id: years; visible: page.showsYear && count > 0; model: page.desk.years }

    Card {
        visible: page.showsPlace && screen.hasCoach

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            RowLayout {
                spacing: Theme.s3

                Portrait { source: screen.portrait; shirt: screen.color; size: 48 }

                ColumnLayout {
                    spacing: 2

                    AppText { objectName: "Coach"; Layout.fillWidth: true; text: screen.coach; font: Theme.heading }
                    AppText { Layout.fillWidth: true; text: screen.coachYears; font: Theme.label; color: Theme.inkSoft }
                }
            }

            RowLayout {
                spacing: Theme.s3

                AppText { objectName: "CoachStatus"; Layout.fillWidth: true; text: screen.coachStatus; font: Theme.labelStrong }
                Stars { level: screen.friendship }
            }

            AppText { Layout.fillWidth: true; text: Texts.Get("university_specialties"); font: Theme.label; color: Theme.inkSoft }

            Flow {
                Layout.fillWidth: true
                spacing: Theme.s2

                Repeater {
                    model: screen.specialties

                    Tag {
                        required property string modelData
                        readonly property bool isSecret: modelData === ""

                        iconName: isSecret ? "lock_outline" : "check"
                        text: isSecret ? Texts.Get("university_specialty_secret") : modelData
                        tone: isSecret ? Theme.inkSoft : Theme.ink
                    }
                }
            }

            AppButton {
                objectName: "FriendshipButton"
                Layout.fillWidth: true
                text: Texts.Get("university_improve_friendship")
                onClicked: screen.OnImproveFriendshipClick()
            }
        }
    }

    Card {
        visible: page.showsPlace || !screen.hasCoach

        ColumnLayout {
            anchors.fill: parent
            spacing: Theme.s3

            Image {
                Layout.fillWidth: true
                Layout.preferredHeight: width * 0.4
                source: screen.background === "" ? "" : screen.background + "&round=10"
                sourceSize { width: width; height: height }
            }

            AppText { Layout.fillWidth: true; text: screen.description; lineHeight: 1.2; wrapMode: Text.Wrap }
        }
    }

    AppButton {
        objectName: "LeaveButton"
        visible: page.isMine && page.showsPlace && page.desk.canLeave
        Layout.fillWidth: true
        kind: AppButton.Quiet
        text: Texts.Get("university_leave")
        onClicked: page.desk.OnLeaveClick()
    }

    ConfirmPopupView { confirm: page.desk.confirm }

    SheetView {
        popup: screen.friendshipDialog
        title: Texts.Get("university_improve_friendship")

        ColumnLayout {
            spacing: Theme.s4

            AppText {
                Layout.fillWidth: true
                Layout.leftMargin: Theme.s4
                Layout.rightMargin: Theme.s4
                text: screen.friendshipHint
                lineHeight: 1.2
                wrapMode: Text.Wrap
            }

            AppButton {
                objectName: "ValidateFriendshipButton"
                enabled: screen.canPay
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: 0
                text: Texts.Get(screen.canPay ? "university_call" : "university_too_few_points")
                onClicked: screen.OnValidateFriendshipClick()
            }
        }
    }

    SheetView {
        popup: screen.editDialog
        title: screen.name

        ColumnLayout {
            spacing: Theme.s4

            component TextField: Field { Layout.leftMargin: Theme.s4; Layout.rightMargin: Theme.s4 }

            TextField { objectName: "UniversityName"; name: Texts.Get("player_rename_name"); text: screen.editedName; onEdited: screen.editedName = text }
            TextField { objectName: "UniversityMotto"; name: Texts.Get("university_motto"); text: screen.editedMotto; onEdited: screen.editedMotto = text }
            TextField {
                objectName: "UniversityDescription"
                name: Texts.Get("university_description")
                text: screen.editedDescription
                onEdited: screen.editedDescription = text
            }

            AppButton {
                objectName: "ValidateEditionButton"
                Layout.fillWidth: true
                Layout.margins: Theme.s4
                Layout.topMargin: 0
                text: Texts.Get("player_rename_save")
                onClicked: screen.OnValidateEditionClick()
            }
        }
    }
}

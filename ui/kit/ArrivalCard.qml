import QtQuick
import QtQuick.Layouts

// Somebody who joins the club.
Card {
    id: card

    property string portrait
    property color shirt
    property string nickname
    property string name
    property string detail
    property int rating
    property bool isScouted: false
    property string hint

    raised: true

    component Line: AppText { Layout.fillWidth: true; visible: text !== ""; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }

    ColumnLayout {
        anchors.fill: parent
        spacing: Theme.s2

        Portrait { Layout.alignment: Qt.AlignHCenter; size: 140; source: card.portrait; shirt: card.shirt }
        Line { text: card.nickname; color: Theme.inkSoft }
        AppText { Layout.fillWidth: true; text: card.name; font: Theme.headline; fontSizeMode: Text.HorizontalFit; horizontalAlignment: Text.AlignHCenter }
        Line { text: card.detail; font: Theme.label }
        RatingBadge { Layout.alignment: Qt.AlignHCenter; size: RatingBadge.Large; value: card.rating; isScouted: card.isScouted }
        Line { Layout.topMargin: Theme.s2; text: card.hint }
    }
}

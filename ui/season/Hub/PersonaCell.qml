import QtQuick
import QtQuick.Layouts
import kit
import Quindrel
import Quindrel.Hub

// A post: who says what, and how many like it. Some ask a question, some lead to an article.
Item {
    id: cell

    required property personaRow row
    signal playerClicked(string id)
    signal articleClicked

    objectName: "PersonaCell"
    Layout.fillWidth: true
    implicitHeight: Math.max(picture.height, post.implicitHeight)

    Item {
        id: picture

        width: 40
        height: 40

        Crest { visible: cell.row.isFromClub; source: visible ? cell.row.picture : "" }
        Portrait { visible: !cell.row.isFromClub; size: 40; source: visible ? cell.row.picture : "" }
    }

    // As wide as there is room: in a row of a layout, its height would stay that of a narrow text.
    ColumnLayout {
        id: post

        anchors { left: picture.right; right: parent.right; leftMargin: Theme.s3 }
        spacing: 2

        RowLayout {
            spacing: Theme.s1

            Item {
                Layout.fillWidth: true
                implicitHeight: author.implicitHeight

                AppText {
                    id: author

                    width: Math.min(implicitWidth, parent.width - verified.width - Theme.s2)
                    text: cell.row.author
                    font: Theme.labelStrong
                }

                Icon {
                    id: verified

                    visible: cell.row.isVerified
                    anchors { left: author.right; leftMargin: Theme.s1; verticalCenter: author.verticalCenter }
                    size: 16
                    name: "verified"
                    color: Theme.textOf(Theme.club)
                }
            }

            Icon {
                size: 14
                name: cell.row.likes > 84 ? "whatshot" : cell.row.likes > 55 ? "favorite" : "favorite_border"
                color: cell.row.likes > 55 ? Theme.bad : Theme.inkSoft
            }
            AppText { text: cell.row.likes + "k"; font: Theme.label; color: Theme.inkSoft }
        }

        LetterText {
            objectName: "PostText"
            Layout.fillWidth: true
            body: cell.row.content
            lineHeight: 1.2
            onLinkActivated: link => cell.playerClicked(link)
        }

        component Choice: ColumnLayout {
            id: choice

            property string text
            property int share

            Layout.fillWidth: true
            Layout.topMargin: Theme.s1
            spacing: 2

            RowLayout {
                AppText { Layout.fillWidth: true; text: choice.text; font: Theme.label }
                AppText { text: choice.share + "%"; font: Theme.labelStrong }
            }
            Meter { Layout.fillWidth: true; value: choice.share }
        }

        Choice { visible: cell.row.isPoll; text: cell.row.choice1; share: cell.row.share1 }
        Choice { visible: cell.row.isPoll; text: cell.row.choice2; share: 100 - cell.row.share1 }

        AppButton {
            objectName: "ReadArticleButton"
            Layout.leftMargin: -Theme.s4
            visible: cell.row.articleId !== ""
            opens: "Inbox/Tavrel"
            kind: AppButton.Plain
            font: Theme.labelStrong
            text: Texts.Get("news_read_article")
            onClicked: cell.articleClicked()
        }
    }
}

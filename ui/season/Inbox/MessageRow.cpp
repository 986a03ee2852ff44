#include "MessageRow.h"
#include "BasePostmanEngine.h"

#include <QHash>
#include <QRegularExpression>

namespace {

QString IconOf(const QString& tag) {
    using Postman = BasePostmanEngine;
    static const QHash<QString, QString> ICONS = {
        {Postman::UNIVERSITY_TAG, "school"},
        {Postman::BALLPARK_TAG, "stadium"},
        {Postman::BALLPARK_AWARDS_TAG, "stadium"},
        {Postman::DRAFT_TAG, "how_to_vote"},
        {Postman::DRAFT_RANKINGS_TAG, "how_to_vote"},
        {Postman::TRADES_TAG, "swap_horiz"},
        {Postman::FREE_AGENCY_TAG, "person_add"},
    };
    return ICONS.value(tag);
}

}

MessageRow::MessageRow(const PostmanMessage& message)
    : id(message.id), sender(message.sender), letter(message.sender.left(1).toUpper()), icon(IconOf(message.tag)), subject(message.subject),
      body(ToStyledText(message.body)), isRead(message.IsRead), hasArticle(message.IsNews && !message.tag.isEmpty() && !message.tagId.isEmpty()) {}

QString ToStyledText(const QString& body) {
    static const QRegularExpression FOREIGN("<(?!/?[bi]>|br/?>|link=player/[0-9a-zA-Z-]+>|/link>)"), LINK("<link=player/([^>]*)>");
    return QString(body).replace(FOREIGN, "&lt;").replace(LINK, "<a href=\"\\1\">").replace("</link>", "</a>").replace("\n", "<br/>");
}

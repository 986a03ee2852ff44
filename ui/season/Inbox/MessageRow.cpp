#include "MessageRow.h"
#include "PostmanMessage.h"

#include <QHash>
#include <QRegularExpression>

MessageRow::MessageRow(const PostmanMessage& message)
    : id(message.id), sender(message.sender), letter(message.sender.left(1).toUpper()), subject(message.subject), body(ToStyledText(message.body)),
      isRead(message.IsRead) {
    static const QHash<QString, QString> ICONS = {{"University", "school"}, {"Ballpark", "stadium"}, {"Ballpark Awards", "stadium"},
                                                  {"Draft", "how_to_vote"}, {"Draft Rankings", "how_to_vote"}, {"Trades", "swap_horiz"},
                                                  {"Free agency", "person_add"}};
    icon = ICONS.value(message.tag);
}

QString ToStyledText(const QString& body) {
    static const QRegularExpression FOREIGN("<(?!/?b>|br/?>|link=player/[0-9a-zA-Z-]+>|/link>)"), LINK("<link=player/([^>]*)>");
    return QString(body).replace(FOREIGN, "&lt;").replace(LINK, "<a href=\"\\1\">").replace("</link>", "</a>").replace("\n", "<br/>");
}

/*
 * Turns a postman's message into the row that the lists and the letter screen show.
 */
#include "MessageRow.h"
#include "BasePostmanEngine.h"
#include "StyledText.h"

#include <QHash>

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
    // A tag that is not in the table gives an empty name.
    return ICONS.value(tag);
}

}

// A leading "The " is skipped for the initial: "The Daily Post" gives D, "Anna" gives A, and an
// empty sender gives an empty letter.
MessageRow::MessageRow(const PostmanMessage& message)
    : id(message.id), sender(message.sender), letter(message.sender.mid(message.sender.startsWith("The ") ? 4 : 0, 1).toUpper()), icon(IconOf(message.tag)), subject(message.subject),
      body(ToStyledText(message.body)), isRead(message.IsRead), hasArticle(message.IsNews && !message.tag.isEmpty() && !message.tagId.isEmpty()) {}

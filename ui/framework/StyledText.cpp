/*
 * Escapes each opening angle bracket that doesn't begin known markup, then turns links and line
 * breaks into HTML.
 */
#include "StyledText.h"

#include <QRegularExpression>

QString ToStyledText(const QString& body) {
    static const QRegularExpression FOREIGN("<(?!/?[bi]>|br/?>|link=player/[0-9a-zA-Z-]+>|/link>)"), LINK("<link=player/([^>]*)>");
    // Escaping comes first: done later, it would also escape the anchors put in here.
    return QString(body).replace(FOREIGN, "&lt;").replace(LINK, "<a href=\"\\1\">").replace("</link>", "</a>").replace("\n", "<br/>");
}

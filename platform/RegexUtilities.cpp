/*
 * Judges addresses by their form alone, without asking whether anything answers there.
 */
#include "RegexUtilities.h"

#include <QRegularExpression>
#include <QUrl>

bool RegexUtilities::IsValidEmail(const QString& email) {
    const QString domain = email.section('@', 1);
    // Domains with other letters are checked in their ASCII form; one that can't be converted
    // comes back empty and is refused.
    const QString ascii = QString::fromLatin1(QUrl::toAce(domain));
    static const QRegularExpression address(R"(^[^@\s]+@[^@\s]+\.[^@\s]+$)");
    return !ascii.isEmpty() && address.match(email.section('@', 0, 0) + '@' + ascii).hasMatch();
}

bool RegexUtilities::ValidateImageUrl(const QString& url) {
    return url.startsWith("default/") || (url.startsWith("https://") && (url.endsWith(".jpg") || url.endsWith(".png")));
}

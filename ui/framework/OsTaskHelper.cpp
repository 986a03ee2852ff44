/*
 * Hands links and texts to the desktop through Qt; sharing is copying followed by a toast.
 */
#include "OsTaskHelper.h"
#include "QuindrelComponent.h"

#include <QClipboard>
#include <QDesktopServices>
#include <QGuiApplication>
#include <QUrl>

void OsTaskHelper::OpenLink(const QString& url) {
    QDesktopServices::openUrl(QUrl(url));
}

void OsTaskHelper::CopyToClipboard(const QString& text) {
    QGuiApplication::clipboard()->setText(text);
}

void OsTaskHelper::ShareText(const QString& title, const QString& text, const QString& messageKey) {
    // Replaces what the clipboard held, with the title on a line above the text.
    CopyToClipboard(title + "\n" + text);
    QuindrelComponent::ToastWithTranslation(messageKey);
}

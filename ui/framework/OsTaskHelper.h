#pragma once
#include <QString>

// What the desktop does for the game.
namespace OsTaskHelper {
void OpenLink(const QString& url); // a page in the browser, or a "mailto:" in the mail program
void CopyToClipboard(const QString& text);
void ShareText(const QString& title, const QString& text, const QString& messageKey = "share_copied"); // ready to be pasted anywhere
}

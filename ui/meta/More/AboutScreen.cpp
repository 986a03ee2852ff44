/*
 * Tells the application's version, and gathers the last exceptions into one text, with "---"
 * before each, to share as a bug report.
 */
#include "AboutScreen.h"
#include "Logger.h"
#include "OsTaskHelper.h"

#include <QCoreApplication>

QString AboutScreen::GetVersion() const { return GetString("about_version", QCoreApplication::applicationVersion()); }

void AboutScreen::OnHiddenExportExceptionsClick() {
    QString text = GetString("about_exceptions") + "\n";
    for (const QString& exception : ExceptionHandler::ListLastExceptions()) text += "---" + exception + "\n";
    OsTaskHelper::ShareText(GetString("send_bug_report_title"), text);
}

#include "AboutScreen.h"
#include "HelpMessages.h"
#include "Logger.h"
#include "OsTaskHelper.h"

#include <QCoreApplication>

QString AboutScreen::GetVersion() const { return GetString("about_version", QCoreApplication::applicationVersion()); }

void AboutScreen::Read(const QString& page) {
    const auto pages = HelpMessages::Read("AboutPages");
    if (const auto* found = pages.GetByReference(page)) NavigateToScreen("More/Article", *found);
}

void AboutScreen::OnHiddenExportExceptionsClick() {
    QString text = GetString("about_exceptions") + "\n";
    for (const QString& exception : ExceptionHandler::ListLastExceptions()) text += "---" + exception + "\n";
    OsTaskHelper::ShareText(GetString("send_bug_report_title"), text);
}

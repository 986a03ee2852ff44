/*
 * Copies the page it is given into its fields and puts its example on the clipboard.
 */
#include "ArticleScreen.h"
#include "OsTaskHelper.h"

void ArticleScreen::OnNavigateTo(INavigationArgs args, bool) {
    const auto* message = std::any_cast<HelpMessage>(&args);
    // Without a page, as on a bare return, what was shown before stays.
    if (!message) return;
    title = message->GetTitle();
    paragraphs = message->GetText().split("\n\n");
    example = message->Example;
    emit Changed();
}

void ArticleScreen::OnCopyClick() {
    OsTaskHelper::CopyToClipboard(example);
    ToastWithTranslation("share_copied");
}
